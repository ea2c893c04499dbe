namespace Vardeen.PracticeServer.Villagers;

/// <summary>One who looks like a player, and is described when a client asks. `worn` goes by kind of equipment, as for players.</summary>
public sealed record Companion(
    sbyte id, int[] at, string name, short level, int health, sbyte head, sbyte eye, sbyte hair, Dictionary<sbyte, sbyte> worn) : Villager(id, at)
{
    public void write(myWriter w)
    {
        w.writeShort(id);
        w.writeUTF(name);
        w.writeLong(health);
        w.writeLong(health);
        w.writeShort(level);
        w.writeShort(x);
        w.writeShort(y);
        w.writeByte(0);
        w.writeByte(0);
        w.writeUTF("");
        // Made of body parts.
        w.writeShort(-1);
        w.writeByte(head);
        w.writeByte(eye);
        w.writeByte(hair);
        w.writeByte(worn.Count);
        foreach (var (kind, look) in worn)
        {
            w.writeByte(kind);
            w.writeByte(look);
        }
        // In no clan.
        w.writeShort(-1);
    }
}
