using static Vardeen.PracticeServer.Tables.AttributeIds;

namespace Vardeen.PracticeServer.Pets;

/// <summary>A tame animal, with its keeper or beside its owner. Food lets it grow.</summary>
public sealed class Pet(short id, string name, sbyte icon)
{
    private const short MostGrowth = 100, MostPower = 50;

    public short id { get; } = id;

    /// <summary>Its picture, and what clients know it by.</summary>
    public sbyte icon { get; } = icon;

    public short growth { get; private set; } = 20;

    /// <summary>How hard it strikes: from one number to the other.</summary>
    public (int least, int most) bite => (10 + growth, 15 + 2 * growth);

    /// <summary>What it adds to whoever it goes with.</summary>
    public IEnumerable<(byte id, long value)> blessings => [(Dodge, 50 + growth)];

    public bool isFull => growth == MostGrowth;

    public void eat(int worth) => growth = (short)Math.Min(MostGrowth, growth + worth);

    /// <summary>As one of the keeper's.</summary>
    public void write(myWriter w)
    {
        w.writeUTF(name);
        w.writeByte(4);
        w.writeShort(id);
        writeBody(w);
    }

    /// <summary>As one that is worn.</summary>
    public void writeWorn(myWriter w)
    {
        w.writeByte(5);
        w.writeUTF(name);
        w.writeByte(4);
        writeBody(w);
    }

    private void writeBody(myWriter w)
    {
        w.writeShort(1 + growth / 10);
        w.writeShort(growth % 10 * 100);
        w.writeByte(icon);
        w.writeByte(icon);
        w.writeByte(3);
        w.writeByte(icon % 4);
        w.writeInt(30 + growth);
        w.writeShort(growth);
        w.writeShort(MostGrowth);
        for (var i = 0; i < 4; i++)
        {
            w.writeShort(growth / (3 + i));
        }

        w.writeShort(MostPower);
        w.writeByte(1 + blessings.Count());
        w.writeByte(Damage);
        w.writeLong(bite.least);
        w.writeLong(bite.most);
        foreach (var (id, value) in blessings)
        {
            w.writeByte(id);
            w.writeLong(value);
            w.writeLong(0);
        }
    }
}
