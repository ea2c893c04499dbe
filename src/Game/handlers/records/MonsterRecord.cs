namespace Vardeen.Handlers.Records;

/// <summary>A monster as the server describes it, after its id.</summary>
internal sealed class MonsterRecord
{
    // States that name a rank. Any other is the seconds after which a dead monster comes back.
    public const int DungeonBoss = -5, DungeonMonster = -4, Challenge = -3, Boss = -2;

    public int level, toX, toY, state;
    public long hp, maxHp, lifetime;
    public (int x, int y)? dungeon;
    public MainClan? clan;
    public string? name;
    public string owner = "";
    public bool isServerControl;
    public sbyte skill, speed, direction, colorName;

    /// <summary>Only those of a quest have a name here.</summary>
    public static MonsterRecord read(myReader r, bool isNamed)
    {
        var record = new MonsterRecord
        {
            level = r.readUnsignedByte(),
            toX = r.readShort(),
            toY = r.readShort(),
            hp = r.readLong(),
            maxHp = r.readLong(),
            skill = r.readByte(),
            state = r.readInt(),
        };
        if (record.state is DungeonBoss or DungeonMonster)
        {
            record.dungeon = (r.readShort(), r.readShort());
        }
        else if (record.state == Challenge)
        {
            r.readUTF();
        }

        record.clan = ClanRecord.read(r);
        record.name = isNamed ? r.readName() : null;
        record.isServerControl = r.readByte() == 1;
        record.speed = r.readByte();
        record.direction = r.readByte();
        record.owner = r.readName();
        record.lifetime = r.readLong();
        record.colorName = r.readByte();
        return record;
    }
}
