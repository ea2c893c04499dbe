using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Goods;

/// <summary>What a character wears, by place. Others see the `looks` of the larger pieces.</summary>
public sealed class Wardrobe(Dictionary<sbyte, sbyte> looks)
{
    private const sbyte Gloves = 3, Shoes = 6;
    private const int RightRing = 9, LeftRing = 3, Ring = 4;

    private readonly Dictionary<int, Thing> pieces = [];
    private ItemTables? tables;

    public IReadOnlyDictionary<int, Thing> worn => pieces;

    /// <summary>Puts on what the character was described with.</summary>
    public void begin(ItemTables tables)
    {
        this.tables = tables;
        foreach (var (kind, look) in looks)
        {
            pieces[tables.equipmentOf(kind).slot] = new Thing(ActorKind.Equipment, kind, look);
        }
    }

    /// <summary>What some pieces add to whoever wears them.</summary>
    public IEnumerable<(byte id, long value)> attributesOf(IEnumerable<Thing> pieces) => tables == null ? [] : pieces.SelectMany(tables.pieces.attributesOf);

    /// <summary>The place for a piece; a ring may go to either hand.</summary>
    public static int placeOf(ItemTables tables, Thing piece, int wanted) =>
        piece.id == Ring && wanted is LeftRing or RightRing ? wanted : tables.equipmentOf(piece.id).slot;

    /// <summary>Changes whatever is made for one class for what another wears in its place.</summary>
    public void refit(ItemTables tables, sbyte clazz)
    {
        foreach (var (place, piece) in pieces.ToArray())
        {
            wear(tables.pieces.counterpartOf(piece, clazz), place);
        }
    }

    /// <summary>Takes a piece off, if there is one.</summary>
    public Thing? takeOff(int place)
    {
        if (pieces.Remove(place, out var old))
        {
            looks.Remove((sbyte)old.id);
        }

        return old;
    }

    /// <summary>Puts a piece on, and gives back the one that was there.</summary>
    public Thing? wear(Thing piece, int place)
    {
        var old = takeOff(place);
        pieces[place] = piece;
        if (piece.id is < Gloves or > Shoes)
        {
            looks[(sbyte)piece.id] = piece.look;
        }

        return old;
    }
}
