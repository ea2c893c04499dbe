using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>What a player has handed to a smith, and how the smith tells of it.</summary>
public sealed class Anvil
{
    public const sbyte Success = 3, Failure = 4;

    private const int Refusal = 3;

    public Thing? piece { get; set; }
    public Thing? charm { get; set; }

    /// <summary>What a transfer takes the tier from, and what it gives it to.</summary>
    public Thing? from { get; set; }
    public Thing? to { get; set; }

    /// <summary>The wings that are to be made.</summary>
    public Thing? wings { get; set; }

    /// <summary>What the player draws for.</summary>
    public Thing? prize { get; set; }

    /// <summary>The result of the next works, whatever the odds; for whoever tries the game.</summary>
    public sbyte? fate { get; set; }

    /// <summary>Gives everything back: whoever comes to a smith begins anew.</summary>
    public void empty() => piece = charm = from = to = null;

    public sbyte work(int percent) => fate ?? (Random.Shared.Next(100) < percent ? Success : Failure);

    public static void refuse(Visitor visitor, string text) => visitor.send(REBUILD_ITEM, w =>
    {
        w.writeByte(Refusal);
        w.writeUTF(text);
    });

    /// <summary>
    /// Takes money and materials for a work. What it makes anew needs a place in the bag. The player is told what is missing,
    /// and keeps everything then.
    /// </summary>
    public static bool take(Visitor visitor, Thing? product, long gold, int gems, params (Thing thing, int count)[] needs)
    {
        var bag = visitor.character.bag;
        var tables = visitor.player.server.world.items;
        var missing = Array.Find(needs, need => bag.count(need.thing) < need.count);
        if (missing.thing != null || bag.gold < gold || bag.gems < gems)
        {
            refuse(visitor, missing.thing != null ? $"Mi còn thiếu {tables.nameOf(missing.thing)}." : bag.gold < gold ? "Mi không đủ vàng." : "Mi không đủ ngọc.");
            return false;
        }

        if (product != null && !bag.hasRoomForAll([product], bag.freedBy(needs)))
        {
            refuse(visitor, "Hành trang của mi đã đầy.");
            return false;
        }

        bag.gold -= gold;
        bag.gems -= gems;
        foreach (var (thing, count) in needs.Where(static need => need.count > 0))
        {
            bag.put(visitor.player, thing, -count);
        }

        bag.showHead(visitor.player);
        return true;
    }

    public static void writeNeeds(myWriter w, (Thing thing, int count)[] needs)
    {
        w.writeByte(needs.Length);
        foreach (var (thing, count) in needs)
        {
            w.writeShort(thing.id);
            w.writeShort(count);
        }
    }
}
