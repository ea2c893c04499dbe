using Vardeen.PracticeServer.Goods;
using static Vardeen.PracticeServer.Tables.AttributeIds;

namespace Vardeen.PracticeServer.Tables;

/// <summary>A piece as it is drawn: the picture's list names it. The class is -1 when everyone may wear it.</summary>
public sealed record PieceEntry(int icon, sbyte kind, short look, sbyte clazz, sbyte tier, string name);

/// <summary>All equipment there is: who may wear a piece, from which level on, what it does, with gems or without, and what it costs.</summary>
public sealed class EquipmentTable(PieceEntry[] pieces, MaterialEntry[] materials)
{
    private const int LevelsOfTier = 10, BasePrice = 150;
    private const int Gloves = 3, Ring = 4, MostExtras = 3;

    /// <summary>Resistances, dodging, critical hits and health, in hundredths of a percent.</summary>
    private static readonly byte[] extras = [16, 33, 17, 31, 18, 29, 19];

    public PieceEntry? find(Thing thing) =>
        thing.category == ActorKind.Equipment ? Array.Find(pieces, piece => piece.kind == thing.id && piece.look == thing.look) : null;

    /// <summary>What a smith has for a class, by kinds of equipment.</summary>
    public IEnumerable<Thing> offered(sbyte clazz, sbyte[] kinds, int tiers) =>
        from kind in kinds
        from piece in pieces
        where piece.kind == kind && piece.tier < tiers && piece.look <= sbyte.MaxValue && (piece.clazz == clazz || piece.clazz == -1)
        select thingOf(piece);

    /// <summary>The same for another class, if a piece is made for one.</summary>
    public Thing counterpartOf(Thing thing, sbyte clazz)
    {
        var kind = isWeapon(thing) ? ItemTables.weapons[clazz] : thing.id;
        return find(thing) is { clazz: >= 0 } own && own.clazz != clazz
            && Array.Find(pieces, piece => piece.kind == kind && piece.clazz == clazz && piece.tier == own.tier) is { } other
            ? thing with { id = other.kind, look = (sbyte)other.look }
            : thing;
    }

    public int levelOf(Thing thing) => 1 + LevelsOfTier * (find(thing)?.tier ?? 0);

    public long priceOf(Thing thing)
    {
        var tier = 1 + (find(thing)?.tier ?? 0);
        return BasePrice * tier * tier * (1 + thing.colour) * (isWeapon(thing) ? 2 : 1);
    }

    /// <summary>What a piece adds to whoever wears it. Each tier adds a quarter to armour, and a tenth to what hits.</summary>
    public IEnumerable<(byte id, long value)> attributesOf(Thing thing)
    {
        var tier = find(thing)?.tier ?? 0;
        var sums = new Dictionary<byte, long>
        {
            [isWeapon(thing) || thing.id is Gloves or Ring ? Damage : Defence] = isWeapon(thing) ? (10 + 20 * tier + 8 * thing.colour) * (10 + thing.tier) / 10
                : thing.id is Gloves or Ring ? (4 + 5 * tier + 2 * thing.colour) * (10 + thing.tier) / 10
                : (8 + 10 * tier + 4 * thing.colour) * (4 + thing.tier) / 4,
        };
        for (var i = 0; i < Math.Min(MostExtras, 1 + thing.colour); i++)
        {
            sums[extras[(thing.id + i) % extras.Length]] = 50 * (1 + tier + thing.colour - i / 2);
        }

        foreach (var gem in materials.Where(static material => material.adds > 0))
        {
            var count = (thing.sockets ?? []).Count(socket => socket == gem.id);
            if (count > 0)
            {
                sums[gem.attribute] = sums.GetValueOrDefault(gem.attribute) + count * gem.adds;
            }
        }

        return sums.Select(static sum => (sum.Key, sum.Value));
    }

    private static bool isWeapon(Thing thing) => thing.id >= ItemTables.FirstWeapon;

    private static Thing thingOf(PieceEntry piece) => new(ActorKind.Equipment, piece.kind, (sbyte)piece.look, piece.tier);
}
