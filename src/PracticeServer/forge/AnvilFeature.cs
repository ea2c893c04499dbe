/*
 * Runs the smith's window where equipment is raised a tier and five of a material are combined
 * into its better kind. Requests come in under REBUILD_ITEM, and serve hands them on by their
 * step. Putting in and taking out change just the slots of visitor.anvil; the bag stays as it is
 * until upgrade or combine calls Anvil.take, which takes the whole price or refuses and takes
 * nothing. The roll of anvil.work comes after that, so a failure costs the price. Since a piece
 * rests on the anvil between requests, upgrade checks it against the bag again.
 */
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>Makes equipment better, tier by tier, and better materials of several.</summary>
internal static class AnvilFeature
{
    /// <summary>
    /// These number the steps of requests and of answers alike. 3 is left free because Anvil.refuse
    /// sends it as its own step under the same command.
    /// </summary>
    private const int In = 0, Out = 1, Upgrade = 2, MaterialIn = 4, Combine = 5, MaterialOut = 6;
    private const int Luck = 15, Combined = 5, CombinePrice = 500, CombineChance = 80;

    public static void register(GameServer server)
    {
        server.onMap(REBUILD_ITEM, serve);
        // With a number the word fixes the outcome of the visitor's next works; without one, fate
        // becomes null and the odds count again.
        server.onWord("ketqua", static (visitor, codes) => visitor.anvil.fate = codes.Length > 0 ? (sbyte)codes[0] : null, (Anvil.Success, Anvil.Failure));
        server.onWord("ren", static (visitor, _) =>
        {
            var materials = visitor.player.server.world.items.materials.Where(static material => material.id != 17).Select(static material => Thing.material(material.id)).ToList();
            if (BagFeature.hasRoom(visitor, materials))
            {
                materials.ForEach(material => visitor.character.bag.put(visitor.player, material, 30));
            }
        });
    }

    private static void serve(Visitor visitor, myReader r)
    {
        // The order of the reads is the order of the message. For Upgrade, kind is no category but
        // the way to pay: 1 means gems.
        var (step, id, kind) = (r.readByte(), r.readShort(), r.readByte());
        var thing = visitor.character.bag.find(kind, id);
        switch (step)
        {
            case In when thing != null:
                putIn(visitor, thing);
                break;
            case Out:
                takeOut(visitor, kind);
                break;
            case Upgrade:
                upgrade(visitor, isForGems: kind == 1);
                break;
            case MaterialIn when thing != null:
                describe(visitor, thing);
                break;
            case Combine when thing != null:
                combine(visitor, thing);
                break;
            case MaterialOut:
                visitor.send(REBUILD_ITEM, static w => w.writeByte(MaterialOut));
                break;
        }
    }

    private static void putIn(Visitor visitor, Thing thing)
    {
        var anvil = visitor.anvil;
        if (thing.tier >= UpgradePrice.Tiers)
        {
            Anvil.refuse(visitor, "Món này đã đến cấp cao nhất rồi.");
            return;
        }

        if (thing.category == ActorKind.Equipment)
        {
            anvil.piece = thing;
        }
        else
        {
            // Whatever is not equipment lands here as the charm, and percentOf adds Luck for it
            // whichever material it is.
            anvil.charm = thing;
        }

        show(visitor, thing);
    }

    /// <summary>Tells what lies on the anvil, and the chance that it has now.</summary>
    private static void show(Visitor visitor, Thing thing) => visitor.send(REBUILD_ITEM, w =>
    {
        w.writeByte(In);
        w.writeShort(thing.ownedId);
        w.writeByte(thing.category);
        w.writeUTF(chanceOf(visitor.anvil));
    });

    private static void takeOut(Visitor visitor, sbyte kind)
    {
        if (kind == ActorKind.Equipment)
        {
            visitor.anvil.piece = null;
        }
        else
        {
            visitor.anvil.charm = null;
        }

        visitor.send(REBUILD_ITEM, w =>
        {
            w.writeByte(Out);
            w.writeByte(kind);
            w.writeUTF(chanceOf(visitor.anvil));
        });
    }

    private static void upgrade(Visitor visitor, bool isForGems)
    {
        var (anvil, bag) = (visitor.anvil, visitor.character.bag);
        // The piece may have left the bag or changed since it was put in, so the bag's own piece
        // with that serial must still equal it.
        if (anvil.piece is not { } piece || bag.find(ActorKind.Equipment, piece.serial) != piece)
        {
            Anvil.refuse(visitor, "Trang bị đâu rồi?");
            return;
        }

        var price = UpgradePrice.of(piece.tier);
        var needs = price.needs(visitor.player.server.world.items.forge);
        var percent = percentOf(anvil);
        // No product is passed, as the piece keeps its place in the bag. The charm joins the needs
        // as one more material, so it is used up even when the work fails.
        if (!Anvil.take(visitor, null, isForGems ? 0 : price.gold, isForGems ? price.gems : 0, anvil.charm is { } charm ? [.. needs, (charm, 1)] : needs))
        {
            return;
        }

        var result = anvil.work(percent);
        if (result == Anvil.Success)
        {
            // From here on piece is the raised one, which the text, the anvil and the next chance
            // below rely on.
            piece = bag.change(visitor.player, piece, piece with { tier = (sbyte)(piece.tier + 1) });
        }

        anvil.charm = null;
        // A piece that has just gone from 14 to 15 leaves the anvil, so no further chance is shown
        // for it. A failed piece stays for another try.
        anvil.piece = piece.tier < UpgradePrice.Tiers ? piece : null;
        answer(visitor, Upgrade, result, result == Anvil.Success ? $"Thành công! Trang bị đã lên cấp {piece.tier}." : "Hỏng rồi! Trang bị vẫn còn nguyên, chỉ mất nguyên liệu.");
        if (anvil.piece != null)
        {
            // The client keeps the new chance until the result has been seen.
            show(visitor, piece);
        }
    }

    private static void describe(Visitor visitor, Thing material)
    {
        var tables = visitor.player.server.world.items;
        if (tables.materialOf(material.id).better is not { } better)
        {
            Anvil.refuse(visitor, "Thứ này ta không hợp được.");
            return;
        }

        visitor.send(REBUILD_ITEM, w =>
        {
            w.writeByte(MaterialIn);
            w.writeShort(material.id);
            w.writeShort(better);
            w.writeUTF($"Hợp {Combined} {tables.nameOf(material)} thành 1 {tables.materialOf(better).name}. Tỉ lệ {CombineChance}%, hỏng thì mất nguyên liệu.|{CombinePrice} vàng");
            w.writeByte(material.category);
        });
    }

    private static void combine(Visitor visitor, Thing material)
    {
        // The better kind is looked up first because take must know the product to check for a
        // place. take tells the player itself what is missing.
        if (visitor.player.server.world.items.materialOf(material.id).better is not { } better || !Anvil.take(visitor, Thing.material(better), CombinePrice, 0, (material, Combined)))
        {
            return;
        }

        var result = visitor.anvil.work(CombineChance);
        if (result == Anvil.Success)
        {
            visitor.character.bag.put(visitor.player, Thing.material(better));
        }

        answer(visitor, Combine, result, result == Anvil.Success
            ? $"Mi nhận được 1 {visitor.player.server.world.items.materialOf(better).name}."
            : "Lửa non quá, hỏng mất rồi!");
    }

    private static void answer(Visitor visitor, int step, sbyte result, string text) => visitor.send(REBUILD_ITEM, w =>
    {
        w.writeByte(step);
        w.writeByte(result);
        w.writeUTF(text);
    });

    /// <summary>
    /// At tier 0 a charm would make 95 + 15 = 110, hence the cap at 100. At tier 14 the chance is
    /// 25, or 40 with a charm.
    /// </summary>
    private static int percentOf(Anvil anvil) => Math.Min(100, UpgradePrice.of(anvil.piece?.tier ?? 0).chance + (anvil.charm != null ? Luck : 0));

    private static string chanceOf(Anvil anvil) => anvil.piece == null ? "" : $"{percentOf(anvil)}%";
}
