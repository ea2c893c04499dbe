/*
 * Makes new wings and raises owned ones under REBUILD_WING. offer stores the wings to be made in
 * visitor.anvil.wings and shows their recipe, and a later Create request makes those, whatever id
 * it names. Put shows the recipe of owned wings and Upgrade raises them. Nothing is rolled here:
 * once Anvil.take has the price, the work succeeds, and finish reports it.
 */
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>Makes wings of materials, and makes them better.</summary>
internal static class WingFeature
{
    private const int Recipe = 0, Window = 1, WingIn = 2, Refusal = 4, Done = 5, Reset = 6;
    private const int Create = 1, Put = 2, Upgrade = 3;

    public static void register(GameServer server) => server.onMap(REBUILD_WING, serve);

    /// <summary>Shows what new wings take, and the window where they are made.</summary>
    public static void offer(Visitor visitor, Thing wings)
    {
        visitor.anvil.wings = wings;
        tellRecipe(visitor, wings);
        open(visitor, visitor.player.server.world.items.nameOf(wings));
    }

    public static void open(Visitor visitor, string title) => visitor.send(REBUILD_WING, w =>
    {
        w.writeByte(Window);
        w.writeUTF(title);
    });

    public static void reset(Visitor visitor) => visitor.send(REBUILD_WING, static w => w.writeByte(Reset));

    private static void serve(Visitor visitor, myReader r)
    {
        // The number in the middle is not used, but it must be read to reach the id behind it.
        var (step, _, id) = (r.readByte(), r.readInt(), r.readShort());
        var bag = visitor.character.bag;
        var owned = bag.find(ActorKind.Equipment, id);
        // Create is judged by the offered wings, the other steps by the owned ones. With neither,
        // the level is 0.
        var level = (step == Create ? visitor.anvil.wings : owned) is { } wanted ? visitor.player.server.world.items.pieces.levelOf(wanted) : 0;
        switch (step)
        {
            // Stands before the cases that take the price, so a player of too low a level pays
            // nothing.
            case Create or Upgrade when visitor.character.level < level:
                refuse(visitor, $"Mi phải đạt cấp {level} đã.");
                break;
            case Create when visitor.anvil.wings is { } wings:
                if (Anvil.take(visitor, wings, priceOf(visitor, wings), 0, needs(wings)))
                {
                    bag.put(visitor.player, wings);
                    // The last thing in the bag is taken to be the new wings, so this must follow
                    // put directly.
                    finish(visitor, bag.things[^1], "Đôi cánh mới đã xong!");
                }

                break;
            case Put when owned != null:
                tellRecipe(visitor, owned);
                visitor.send(REBUILD_WING, w =>
                {
                    w.writeByte(WingIn);
                    w.writeShort(id);
                });
                break;
            case Upgrade when owned is { tier: >= UpgradePrice.Tiers }:
                refuse(visitor, "Đôi cánh này đã đến cấp cao nhất.");
                break;
            // The price is taken inside the guard, so the test for the highest tier must stay
            // above it. If take refuses, no case is left to match and its own message is the
            // answer.
            case Upgrade when owned != null && Anvil.take(visitor, null, priceOf(visitor, owned), 0, needs(owned)):
                var better = bag.change(visitor.player, owned, owned with { tier = (sbyte)(owned.tier + 1) });
                finish(visitor, better, $"Cánh đã lên cấp {better.tier}!");
                break;
        }
    }

    /// <summary>
    /// Used for level and tier. What take finds missing is told through Anvil.refuse, under
    /// REBUILD_ITEM instead.
    /// </summary>
    private static void refuse(Visitor visitor, string text) => visitor.send(REBUILD_WING, w =>
    {
        w.writeByte(Refusal);
        w.writeUTF(text);
    });

    /// <summary>What the shop says that they cost.</summary>
    private static long priceOf(Visitor visitor, Thing wings) => visitor.player.server.world.items.priceOf(wings);

    /// <summary>Iron, wood, silk, feathers of upgrades and crystal, more for better wings.</summary>
    private static (Thing, int)[] needs(Thing wings) => [.. new short[] { 0, 2, 3, 4, 5 }.Select((id, place) => (Thing.material(id), 1 + wings.tier + (wings.look + place) % 3))];

    private static void tellRecipe(Visitor visitor, Thing wings) => visitor.send(REBUILD_WING, w =>
    {
        var tables = visitor.player.server.world.items;
        w.writeByte(Recipe);
        w.writeInt(wings.look);
        w.writeUTF(tables.nameOf(wings));
        w.writeInt((int)priceOf(visitor, wings));
        w.writeShort(tables.pieces.levelOf(wings));
        // The smith is quick.
        w.writeInt(0);
        // Wings of tier 2 and look 4 need 4, 5, 3, 4 and 5 of the materials 0, 2, 3, 4 and 5.
        Anvil.writeNeeds(w, needs(wings));
    });

    private static void finish(Visitor visitor, Thing wings, string text)
    {
        // Ends the offer, so another Create needs a new one first.
        visitor.anvil.wings = null;
        visitor.send(REBUILD_WING, w =>
        {
            w.writeByte(Done);
            w.writeUTF(text);
            w.writeShort(wings.serial);
        });
    }
}
