/*
 * Holds the members in order of joining and a snapshot, told, of what they last heard of each
 * other. tell takes a new snapshot and sends it, while renew does so only if something differs.
 * add and remove stay silent, so callers must call tell afterwards.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Players who go together; the first of them leads.</summary>
public sealed class Party
{
    public const sbyte Founded = 0, Invited = 1, Members = 2, Removed = 3, Disbanded = 4, Left = 5;

    private readonly List<Character> members = [];

    /// <summary>What its members know of each other.</summary>
    private (string name, short level, short map, sbyte zone)[] told = [];

    public Party(Character leader) => add(leader);

    public IReadOnlyList<Character> all => members;

    /// <summary>
    /// Once the leader is removed, the next in line leads. Needs at least one member.
    /// </summary>
    public Character leader => members[0];

    public void add(Character character)
    {
        // Leaves the former party first, so nobody is in two. Adding a present member would move
        // them to the end.
        character.party?.members.Remove(character);
        character.party = this;
        members.Add(character);
    }

    public void remove(Character character)
    {
        character.party = null;
        members.Remove(character);
    }

    /// <summary>Shows every member who belongs to it now.</summary>
    public void tell(GameServer server)
    {
        // Must precede the sending, because write reads the snapshot and not the members.
        told = describe();
        foreach (var visitor in server.visitors.Where(visitor => members.Contains(visitor.character)))
        {
            visitor.send(PARTY, write);
        }
    }

    /// <summary>Tells them again once somebody has risen, or gone elsewhere.</summary>
    public void renew(GameServer server)
    {
        if (!told.SequenceEqual(describe()))
        {
            tell(server);
        }
    }

    private (string name, short level, short map, sbyte zone)[] describe() => [.. members.Select(static member => (member.name, member.level, member.map, member.zone))];

    private void write(myWriter w)
    {
        w.writeByte(Members);
        w.writeByte(told.Length);
        foreach (var (name, level, map, zone) in told)
        {
            w.writeUTF(name);
            w.writeShort(level);
            w.writeByte(map);
            w.writeByte(zone);
        }
    }
}
