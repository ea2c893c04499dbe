/*
 * Keeps friendships, which are stored twice: each character has the other in its friends list.
 * handle sorts requests by type, answer decides between asking and sealing, and befriend writes
 * one direction, so it is called once each way. Code that changes one list must change the other
 * too.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Friendships. The server's own players accept every one.</summary>
internal static class FriendFeature
{
    private const sbyte Request = 0, Accept = 1, End = 3, List = 4;

    public static void register(GameServer server)
    {
        server.onMap(FRIEND, (visitor, r) => handle(server, visitor, r.readByte(), r.readUTF()));
        server.onWord("ketban", (visitor, _) => visitor.invite(FRIEND, Request, server.someBot(visitor).name));
    }

    private static void handle(GameServer server, Visitor visitor, sbyte type, string name)
    {
        if (type == List)
        {
            // Sends the whole list: a title, a byte, the number of friends and then one
            // PersonEntry for each.
            visitor.send(FRIEND, w =>
            {
                w.writeByte(List);
                w.writeUTF("Bạn bè");
                w.writeByte(0);
                w.writeByte(visitor.character.friends.Count);
                visitor.character.friends.ForEach(friend => PersonEntry.write(w, server, friend));
            });
        }
        else if (type == End && visitor.character.friends.Find(friend => friend.name == name) is { } lost)
        {
            // Both directions go together, or one would still list the other.
            visitor.character.friends.Remove(lost);
            lost.friends.Remove(visitor.character);
        }
        else if (type is Request or Accept && server.partnerFor(visitor, name) is { } other)
        {
            answer(server, visitor, type, other);
        }
    }

    private static void answer(GameServer server, Visitor visitor, sbyte type, Character other)
    {
        var (self, guest) = (visitor.character, server.visitorNamed(other.name));
        // Looking in one list is enough, since both are filled and emptied together.
        if (self.friends.Contains(other))
        {
            visitor.notify($"{other.name} đã là bạn của bạn.");
        }
        else if (type == Accept || guest == null)
        {
            // Reached by an acceptance, or at once when the other has no visitor and so can't be
            // asked.
            befriend(server, self, other);
            befriend(server, other, self);
        }
        else
        {
            guest.invite(FRIEND, Request, self.name);
        }
    }

    private static void befriend(GameServer server, Character character, Character friend)
    {
        character.friends.Add(friend);
        // Only a character with a visitor hears of the new friend; the list is changed either way.
        server.visitorNamed(character.name)?.send(FRIEND, w =>
        {
            w.writeByte(Accept);
            PersonEntry.write(w, server, friend);
        });
    }
}
