namespace Vardeen.PracticeServer.World;

/// <summary>Effects that a character wears in place of clothes, -1 for none.</summary>
public sealed class Fashion
{
    private const int First = 201, None = -1;

    /// <summary>Which part each fashion is, from the first: the order in which a client is told of them.</summary>
    private static readonly int[] slots = [2, 1, 4, 7, 8, 9, 5, 0, 3, 6];

    private readonly short[] worn = [.. Enumerable.Repeat((short)None, slots.Length)];

    /// <summary>Puts one on; false if there is none of this number.</summary>
    public bool put(short id)
    {
        var isThere = (uint)(id - First) < (uint)slots.Length;
        if (isThere)
        {
            worn[slots[id - First]] = id;
        }

        return isThere;
    }

    public void takeOff() => Array.Fill(worn, (short)None);

    /// <summary>A mask and whether it is in front of the hat, then cloak, weapon, horse, hair, wings, name, body, legs and transformation.</summary>
    public void write(myWriter w)
    {
        w.writeShort(worn[0]);
        w.writeByte(1);
        foreach (var part in worn.Skip(1))
        {
            w.writeShort(part);
        }
    }
}
