/*
 * Builds the binary payloads of a login, field by field in wire order, so that tests can feed them
 * to the game without a server. The messages table pairs each command with its payload; short ones
 * are written out as bytes, longer ones come from builder methods that all go through write.
 * Nothing in a payload names its fields, so a value added, dropped or widened shifts everything
 * after it. The public builders take parameters for variants of a message, while the table uses
 * them mostly with their defaults.
 */
namespace Vardeen.Support;

/// <summary>What a server sends on the way into the world, in its order, but with the skills before the character.</summary>
public static class RecordedLogin
{
    /// <summary>
    /// Id ties the messages to one character: character(), clothes() and several short payloads
    /// carry it. All three also stand in sbyte lists, so a value above 127 wouldn't compile there.
    /// </summary>
    public const int Id = 7, Columns = 30, Rows = 20;

    /// <summary>
    /// The payloads are built once, when the class is initialised, and the same arrays are handed
    /// to every reader; a test that writes into one changes it for the next. Bytes are signed here,
    /// so -56 stands for 200.
    /// </summary>
    public static readonly (sbyte command, sbyte[] payload)[] messages =
    [
        (Cmd_Message.ITEM_TEMPLATE, templates()),
        (Cmd_Message.CATALORY_MONSTER, catalogue()),
        (Cmd_Message.NAME_SERVER, names()),
        (Cmd_Message.SAVE_RMS, [2, 0, 0]),
        (Cmd_Message.SAVE_RMS, [1, 0, 2, 9, 0]),
        (Cmd_Message.LIST_SKILL, skills((0, 1), (3, 5), (1, 5), (40, 1), (2, -1))),
        (Cmd_Message.MAIN_CHAR_INFO, character()),
        (Cmd_Message.CHAR_WEARING, clothes(11)),
        (Cmd_Message.SET_EXP, write(w => { w.writeShort(Id); w.writeShort(50); w.writeInt(1200); })),
        (Cmd_Message.LEVEL_UP, [0, Id, -56]),
        (Cmd_Message.USE_MOUNT, [0, 1, 0, Id]),
        (Cmd_Message.MONSTER_SKILL_INFO, [1, 4, 0, 0, 90]),
        (Cmd_Message.GET_ITEM_TEM, write(w => { w.writeShort(4); w.writeUTF("Áo vải"); w.write([0, 3, 4, 0, 8, 1, 0, 0, 0, 0, 9]); })),
        (Cmd_Message.GET_MATERITAL_TEMPLATE, write(w => writeMaterial(w, 12, "Đá xanh"))),
        (Cmd_Message.UPDATE_STATUS_AREA, write(w => { w.write([2, 1, 0, 2, 3]); w.writeUTF("Khu 1"); w.writeUTF("Khu 2"); })),
        (Cmd_Message.CHANGE_MAP, map()),
        (Cmd_Message.CHANGE_AREA, [2, 0, 6, 0, 7]),
    ];

    /// <summary>
    /// Gives fill a new writer and returns what it wrote, so no two payloads share a buffer.
    /// </summary>
    public static sbyte[] write(Action<myWriter> fill)
    {
        var w = new myWriter();
        fill(w);
        return w.getData()!;
    }

    /// <summary>Skills by id and the level that their first row needs; -1 for a skill without rows.</summary>
    public static sbyte[] skills(params (int id, int level)[] skills) => write(w =>
    {
        // The count goes first and has to agree with the entries that follow.
        w.writeByte(skills.Length);
        foreach (var (id, level) in skills)
        {
            w.writeByte(id);
            w.writeByte(1);
            w.writeUTF("Chém " + id);
            // Only id 3 becomes a buff, so the table's list of five skills holds both kinds.
            w.writeByte(id == 3 ? Skill.BUFF : Skill.ACTIVE);
            w.writeShort(60);
            w.writeUTF("Một nhát kiếm");
            // The last of these bytes is the number of rows: (2, -1) writes 0 and skips the block
            // below, (3, 5) writes 1 and one row that needs level 5.
            w.write([0, 0, (sbyte)(level < 0 ? 0 : 1)]);
            if (level >= 0)
            {
                w.writeShort(5);
                w.writeShort(level);
                w.writeInt(1000);
                w.writeInt(0);
                w.writeByte(0);
                w.write([0, 0, 0, 0, 0, 0]);
                w.write([1, 1]);
                w.writeLong(7);
                w.writeByte(1);
                w.writeShort(0);
            }

            // Written for a skill without rows too, since the next skill starts right after it.
            w.writeShort(300);
            w.writeByte(0);
        }
    });

    public static sbyte[] character(long hp = 90, int level = 3, bool isOld = false) => write(w =>
    {
        w.writeShort(Id);
        w.writeUTF("Thạch Sanh");
        w.writeLong(hp);
        w.writeLong(100);
        w.writeLong(40);
        w.writeLong(50);
        w.write([0, 0, 8, 0, 2, 17]);
        w.writeLong(1234);
        w.writeByte(24);
        w.writeLong(5);
        w.writeShort(level);
        w.writeShort(120);
        w.writeLong(2);
        w.writeInt(1);
        // Eight different values, so that one read from the wrong place can be noticed.
        for (var i = 1; i <= 8; i++)
        {
            w.writeLong(i);
        }

        // The length follows Player.MaxSkill, two bytes for each; the first four are 1 and the
        // rest 0.
        for (var i = 0; i < 2 * Player.MaxSkill; i++)
        {
            w.writeByte(i < 4 ? 1 : 0);
        }

        w.writeByte(-1);
        w.writeShort(0);
        w.writeShort(84);
        w.writeShort(3);
        w.writeInt(11);
        w.writeUTF("Lạc");
        w.writeByte(127);
        w.writeUTF("");
        w.writeLong(0);
        w.write([1, 0, 9, 0]);
        w.writeShort(-1);
        w.writeByte(1);
        for (var i = 0; i < 9; i++)
        {
            w.writeShort(-1);
        }

        w.writeByte(1);
        w.writeInt(8);
        w.write([2, 5]);
        w.writeLong(777);
        // An old payload ends after the 777, which lets a test feed the shorter form of the
        // message.
        if (!isOld)
        {
            w.write([3, 4, 1]);
            w.writeLong(5000);
            w.writeByte(1);
            w.writeLong(60_000);
            w.writeByte(2);
        }
    });

    /// <summary>A sword with a gem, shoes that leave prints, and a pet.</summary>
    public static sbyte[] clothes(int slots, bool isArmed = true) => write(w =>
    {
        w.writeShort(Id);
        // The number of slots is sent, and then each slot in turn, filled or empty.
        w.writeByte(slots);
        for (var slot = 0; slot < slots; slot++)
        {
            // Slot 8 is always filled and slot 0 only when armed; the others are empty.
            // clothes(11) therefore fills 0 and 8 and sends nine empty ones, and with isArmed
            // false ten.
            if (slot != 8 && (slot != 0 || !isArmed))
            {
                // An empty slot is this one byte, with no fields after it.
                w.writeByte(-1);
                continue;
            }

            // A filled slot starts with its own number, which can't be mistaken for the -1 of an
            // empty one.
            w.writeByte(slot);
            w.writeUTF("Món " + slot);
            w.write([4, 0, 0, 1, 6, 2, 0, 1, 0, 1]);
            w.writeByte(slot == 0 ? 4 : 67);
            w.writeLong(24);
            w.writeByte(1);
        }

        // The slots are done; from here on it is the pet.
        w.writeByte(5);
        w.writeUTF("Cú");
        w.write([4, 0, 2, 0, 3, 0, 0, 3, 1]);
        w.writeInt(30);
        for (var i = 0; i < 7; i++)
        {
            w.writeShort(10 + i);
        }

        w.write([1, 1]);
        w.writeLong(5);
        w.writeLong(9);
        w.writeByte(1);
        w.writeInt(60);
        // This number travels as text, unlike the longs around it.
        w.writeUTF("1700000000000");
        w.writeByte(0);
    });

    /// <summary>A meadow with an exit at each edge.</summary>
    public static sbyte[] map() => write(w =>
    {
        w.writeShort(2);
        w.writeShort(5);
        w.writeShort(5);
        w.writeShort(0);
        w.writeUTF("Làng Sen");
        // The length of the block that follows: three bytes of header and one for each tile, 3 +
        // 30 * 20 = 603. It is computed so that it stays right when Columns or Rows change.
        w.writeShort(3 + Columns * Rows);
        w.write([Columns, Rows, 0]);
        w.write([.. Enumerable.Repeat((sbyte)1, Columns * Rows)]);
        w.writeByte(-1);
        w.writeShort(4);
        w.write([0, 0, 0, 0]);
        w.writeByte(4);
        // A tile is 24 wide, so the map measures 720 by 480. The exits lie half a tile inside the
        // left, right, top and bottom edges, at x 12 and 708 and at y 12 and 468, each in the
        // middle of its side. The 4 written before must match their number.
        foreach (var (x, y) in new[] { (12, 240), (Columns * 24 - 12, 240), (360, 12), (360, Rows * 24 - 12) })
        {
            w.writeShort(x);
            w.writeShort(y);
            w.writeUTF("Đồng");
        }

        w.write([0, 1, 0, 1, 0]);
    });

    private static sbyte[] templates() => write(w =>
    {
        w.writeShort(1);
        w.writeShort(5);
        w.writeShort(1);
        w.writeLong(10);
        w.writeUTF("Bình máu");
        w.writeUTF("Hồi 50 máu");
        w.write([0, 0, 1, 0, 50, 1]);
        // Must match the five attributes that the loop writes.
        w.writeByte(5);
        for (var i = 0; i < 5; i++)
        {
            w.writeUTF("Thuộc tính " + i);
            w.writeByte(i);
            w.writeByte(i);
        }

        w.writeShort(1);
        // The id 2047 comes back in names().
        writeMaterial(w, 2047, "Đá đỏ");
        w.write(new sbyte[15]);
        w.write([1, 0, 1, 3, 2, 0, 1, 0, 2, 1, 1, -56]);
    });

    /// <summary>
    /// Shared by the template list and the message for a single material, so both keep the same
    /// layout.
    /// </summary>
    private static void writeMaterial(myWriter w, int id, string name)
    {
        w.writeShort(id);
        w.writeShort(1);
        w.writeLong(20);
        w.writeUTF(name);
        w.writeUTF("Nâng cấp");
        w.write([1, 0, 1, 0, 3, 1, 2]);
    }

    private static sbyte[] catalogue() => write(w =>
    {
        // The ids have gaps, and 130 is more than a signed byte holds, hence the shorts below.
        int[] monsters = [3, 5, 6, 7, 9, 130];
        w.writeShort(monsters.Length);
        foreach (var id in monsters)
        {
            w.writeShort(id);
            w.writeUTF("Quái " + id);
            // Above 127, so it stands in the signed payload as -56.
            w.writeByte(200);
            w.writeInt(100);
            w.writeByte(0);
        }

        for (var i = 0; i < 8; i++)
        {
            w.write([2, 2, 1, 1, 1, 1]);
        }

        w.write([2, 3, 4, 1, 0]);
        w.write([0, 0, 0, 1, 0, 100, 1, 5, 1, 2, 0, 2, 7, 7, 0, 1, 3, 9, 9, 4, 2, 1, 0]);
    });

    private static sbyte[] names() => write(w =>
    {
        w.writeByte(1);
        w.writeUTF("Làng Sen");
        w.writeByte(1);
        w.writeUTF("Sừng trâu");
        w.writeByte(1);
        // The same id as the material in templates().
        w.writeShort(2047);
        w.write([1, 1, 0, 0, 0, 50, 0, 2, 1, 2, 3, 4]);
    });
}
