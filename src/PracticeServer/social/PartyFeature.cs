/*
 * Turns party messages into changes of Party and tells those concerned. handle picks the case;
 * join, leave and end change the membership first and send afterwards, so that the lists sent out
 * are already right. Whoever has no visitor can't be asked and joins at once. After each settled
 * event the parties of all visitors are renewed, which sends something only where a member's level
 * or place has changed.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Parties: players found them, invite others, leave and end them. The server's own players gladly come along.</summary>
internal static class PartyFeature
{
    private const sbyte Accept = 2;

    public static void register(GameServer server)
    {
        server.onMap(PARTY, (visitor, r) => handle(server, visitor, r));
        server.arrived += visitor => greet(server, visitor);
        server.settled += () =>
        {
            foreach (var party in server.visitors.Select(static visitor => visitor.character.party).OfType<Party>().Distinct())
            {
                party.renew(server);
            }
        };
        server.onWord("nhom", (visitor, _) => visitor.invite(PARTY, Party.Invited, server.someBot(visitor).name));
    }

    private static void handle(GameServer server, Visitor visitor, myReader r)
    {
        var character = visitor.character;
        var party = character.party;
        // False without a party, as null is no character; the cases below can thus rely on a party
        // whenever this is true.
        var isLeader = party?.leader == character;
        // A name is read only inside the guards of the types that carry one. The reader moves on
        // with it, so no type may read it twice.
        switch (r.readByte())
        {
            case Party.Founded when party == null:
                // The constructor makes the character a member and sets its party, so the object
                // needn't be kept here.
                _ = new Party(character);
                visitor.send(PARTY, w => w.writeByte(Party.Founded));
                break;
            case Party.Invited when server.partnerFor(visitor, r.readUTF()) is { } guest:
                invite(server, visitor, guest);
                break;
            case Accept when server.partnerFor(visitor, r.readUTF()) is { } host:
                // The one who accepts joins the host, and a host without a party founds one by
                // this.
                join(server, host.party ?? new Party(host), character);
                break;
            // Leaders can't remove themselves this way; they leave or disband.
            case Party.Removed when isLeader && party!.all.FirstOrDefault(isNamed(r.readUTF())) is { } member && member != character:
                leave(server, party, member, Party.Removed);
                break;
            case Party.Disbanded when isLeader:
                end(server, party!);
                break;
            // Must stand before the general case: a leader who is alone ends the party and hears
            // that it is disbanded, not that they left.
            case Party.Left when isLeader && party!.all.Count == 1:
                end(server, party);
                break;
            case Party.Left when party != null:
                // If the leader goes while others remain, the next member leads.
                leave(server, party, character, Party.Left);
                break;
        }
    }

    /// <summary>Whoever comes back may still think of a party that has ended meanwhile.</summary>
    private static void greet(GameServer server, Visitor visitor)
    {
        // A party is shown to all its members again, as the others' view may have changed too.
        // Without one, a list of 0 members clears what the client remembers.
        if (visitor.character.party is { } party)
        {
            party.tell(server);
        }
        else
        {
            visitor.send(PARTY, static w =>
            {
                w.writeByte(Party.Members);
                w.writeByte(0);
            });
        }
    }

    private static Func<Character, bool> isNamed(string name) => member => member.name == name;

    private static void invite(GameServer server, Visitor visitor, Character other)
    {
        if (server.visitorNamed(other.name) is { } guest)
        {
            guest.invite(PARTY, Party.Invited, visitor.character.name);
        }
        else
        {
            join(server, visitor.character.party ?? new Party(visitor.character), other);
        }
    }

    private static void join(GameServer server, Party party, Character character)
    {
        // Somebody already in this party is skipped, or add would put them at the end of the line.
        if (character.party != party)
        {
            // Taken before add, which overwrites it; the former party then learns that it has one
            // member fewer.
            var before = character.party;
            party.add(character);
            before?.tell(server);
            party.tell(server);
        }
    }

    private static void leave(GameServer server, Party party, Character member, sbyte how)
    {
        party.remove(member);
        // The one who goes gets only the reason, since tell no longer reaches them.
        server.visitorNamed(member.name)?.send(PARTY, w => w.writeByte(how));
        party.tell(server);
    }

    private static void end(GameServer server, Party party)
    {
        // Walks a copy, because remove changes the list behind all.
        foreach (var member in party.all.ToArray())
        {
            party.remove(member);
            server.visitorNamed(member.name)?.send(PARTY, w => w.writeByte(Party.Disbanded));
        }
    }
}
