using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Players who go together; the first of them leads.</summary>
public sealed class Party
{
    public const sbyte Founded = 0, Invited = 1, Members = 2, Removed = 3, Disbanded = 4, Left = 5;

    private readonly List<Character> members = [];

    public Party(Character leader) => add(leader);

    public IReadOnlyList<Character> all => members;

    public Character leader => members[0];

    public void add(Character character)
    {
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
        foreach (var visitor in server.visitors.Where(visitor => members.Contains(visitor.character)))
        {
            visitor.send(PARTY, write);
        }
    }

    private void write(myWriter w)
    {
        w.writeByte(Members);
        w.writeByte(members.Count);
        foreach (var member in members)
        {
            w.writeUTF(member.name);
            w.writeShort(member.level);
            w.writeByte(member.map);
            w.writeByte(member.zone);
        }
    }
}
