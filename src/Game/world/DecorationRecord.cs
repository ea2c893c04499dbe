namespace Vardeen.World;

/// <summary>What may stand on a map: its picture, where that starts, and the tiles that it blocks, as column and row from its own.</summary>
public sealed record DecorationRecord(short image, short dx, short dy, int[][] blocked)
{
    /// <summary>Reads those of a table; one that is cut short keeps what was whole.</summary>
    public static List<DecorationRecord> readAll(myReader table)
    {
        int count = table.readShort();
        var all = new List<DecorationRecord>();
        while (all.Count < count)
        {
            var image = table.readShort();
            table.readByte();
            short dx = table.readShort(), dy = table.readShort();
            var blocked = new int[Math.Max((int)table.readByte(), 0)][];
            for (var i = 0; i < blocked.Length; i++)
            {
                blocked[i] = [table.readByte(), table.readByte()];
            }

            if (table.hasError)
            {
                break;
            }

            all.Add(new DecorationRecord(image, dx, dy, blocked));
        }

        return all;
    }
}
