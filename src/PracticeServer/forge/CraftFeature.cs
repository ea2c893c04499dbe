/*
 * Turns three of a material into its better kind, makes medals and raises their tier, under the
 * command HOP_RAC. Each request names its own thing, which serve finds in the bag, so unlike the
 * anvil's upgrade no slot is filled beforehand. Each work first pays through Anvil.take and then
 * rolls with visitor.anvil.work, whose result a set fate can decide. Both medal paths end by
 * sending the recipe again, so that the window shows what the next try needs.
 */
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>Makes materials of others, and medals, which can be made better.</summary>
internal static class CraftFeature
{
    /// <summary>
    /// These are the steps of requests, while the line below has numbers for answers. The two sets
    /// overlap: 3 asks for a medal but answers that one was tried, and 4 asks for an upgrade but
    /// answers with a recipe.
    /// </summary>
    private const int In = 0, Out = 1, Craft = 2, MakeMedal = 3, UpgradeMedal = 4;
    private const int MedalMade = 3, Recipe = 4, MedalUpgraded = 5;
    private const int Crafted = 3, CraftChance = 60, MedalChance = 85;
    private const sbyte Medal = 5;

    /// <summary>
    /// ForgeTalk writes the same list when it opens the medal window, so what is shown there and
    /// what makeMedal takes stay equal.
    /// </summary>
    public static readonly (Thing, int)[] medalNeeds = [(Thing.material(1), 2), (Thing.material(2), 1), (Thing.material(4), 3), (Thing.material(14), 1)];

    public static void register(GameServer server) => server.onMap(HOP_RAC, serve);

    private static void serve(Visitor visitor, myReader r)
    {
        var step = r.readByte();
        // This step is served before the id and category are read, because making a medal needs no
        // thing to be named.
        if (step == MakeMedal)
        {
            makeMedal(visitor);
            return;
        }

        var (id, category) = (r.readShort(), r.readByte());
        var thing = visitor.character.bag.find(category, id);
        switch (step)
        {
            // The order of the In cases matters: equipment is settled here, materials with a
            // better kind next, and the bare In catches what is left, a missing thing included.
            case In when thing is { category: ActorKind.Equipment }:
                if (thing.id == Medal)
                {
                    tellRecipe(visitor, needsOf(thing));
                }
                else
                {
                    Anvil.refuse(visitor, "Đây không phải huy chương. Vòng cổ mới nâng được.");
                }

                break;
            case In when thing != null && thing.category == ActorKind.Material && visitor.player.server.world.items.materialOf(id).better != null:
                visitor.send(HOP_RAC, w =>
                {
                    w.writeByte(In);
                    w.writeByte(Crafted);
                    w.writeShort(id);
                });
                break;
            case In:
                Anvil.refuse(visitor, "Thứ này ta không tạo được gì.");
                break;
            case Out:
                visitor.send(HOP_RAC, static w => w.writeByte(Out));
                break;
            case Craft when thing != null:
                craft(visitor, thing);
                break;
            case UpgradeMedal when thing is { id: Medal }:
                upgradeMedal(visitor, thing);
                break;
            // Craft and UpgradeMedal also end here when their guard fails, for example when the
            // thing is no longer in the bag.
            default:
                Anvil.refuse(visitor, "Món đó đâu rồi?");
                break;
        }
    }

    private static void craft(Visitor visitor, Thing material)
    {
        // Three of the material are the whole price, with no gold or gems. The product is passed
        // so that take refuses before anything is lost if the bag has no place.
        if (visitor.player.server.world.items.materialOf(material.id).better is not { } better || !Anvil.take(visitor, Thing.material(better), 0, 0, (material, Crafted)))
        {
            return;
        }

        var result = visitor.anvil.work(CraftChance);
        if (result == Anvil.Success)
        {
            visitor.character.bag.put(visitor.player, Thing.material(better));
        }

        visitor.send(HOP_RAC, w =>
        {
            w.writeByte(Craft);
            w.writeByte(result);
            w.writeUTF(result == Anvil.Success ? $"Mi nhận được 1 {visitor.player.server.world.items.materialOf(better).name}." : "Không thành rồi. Thử lại lần nữa xem!");
            // On a failure there is no product, and -1 goes out in place of its id.
            w.writeShort(result == Anvil.Success ? better : -1);
            w.writeByte(ActorKind.Material);
        });
    }

    private static void makeMedal(Visitor visitor)
    {
        var bag = visitor.character.bag;
        var medal = new Thing(ActorKind.Equipment, Medal, colour: 3);
        if (Anvil.take(visitor, medal, 0, 0, medalNeeds))
        {
            var result = visitor.anvil.work(MedalChance);
            if (result == Anvil.Success)
            {
                bag.put(visitor.player, medal);
            }

            visitor.send(HOP_RAC, w =>
            {
                w.writeByte(MedalMade);
                w.writeByte(result);
                w.writeUTF(result == Anvil.Success ? "Huy chương mới đã nằm trong túi của mi!" : "Khuôn nứt mất rồi, không thành huy chương.");
                if (result == Anvil.Success)
                {
                    w.writeByte(ActorKind.Equipment);
                    // Reads the last thing in the bag, so it counts on put adding the medal at the
                    // end and on nothing else being put in between.
                    Store.writeEquipment(w, visitor.player.server.world.items, bag.things[^1]);
                }
            });
        }

        tellRecipe(visitor, medalNeeds);
    }

    private static void upgradeMedal(Visitor visitor, Thing medal)
    {
        if (medal.tier >= UpgradePrice.Tiers)
        {
            Anvil.refuse(visitor, "Huy chương đã đến cấp cao nhất.");
        }
        else if (Anvil.take(visitor, null, 0, 0, needsOf(medal)))
        {
            var result = visitor.anvil.work(MedalChance);
            if (result == Anvil.Success)
            {
                // medal is replaced by the raised one, so the text, the serial and the recipe
                // below all speak of the new tier.
                medal = visitor.character.bag.change(visitor.player, medal, medal with { tier = (sbyte)(medal.tier + 1) });
            }

            visitor.send(HOP_RAC, w =>
            {
                w.writeByte(MedalUpgraded);
                w.writeByte(result);
                w.writeUTF(result == Anvil.Success ? $"Huy chương đã lên cấp {medal.tier}!" : "Không thành, nhưng huy chương vẫn còn nguyên.");
                w.writeShort(medal.serial);
            });
        }

        tellRecipe(visitor, needsOf(medal));
    }

    /// <summary>
    /// The price grows with the tier: at tier 2 it is three of material 1, three of material 4 and
    /// one of material 5.
    /// </summary>
    private static (Thing, int)[] needsOf(Thing medal) => [(Thing.material(1), 1 + medal.tier), (Thing.material(4), 1 + medal.tier), (Thing.material(5), 1)];

    private static void tellRecipe(Visitor visitor, (Thing, int)[] needs) => visitor.send(HOP_RAC, w =>
    {
        w.writeByte(Recipe);
        Anvil.writeNeeds(w, needs);
    });
}
