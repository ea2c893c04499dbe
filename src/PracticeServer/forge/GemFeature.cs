/*
 * Serves the gem window under KHAM_NGOC: it sets gems into sockets, fuses five gems into a better
 * one and drills new sockets. serve finds the named piece or gem in the bag, and each work pays
 * through Anvil.take before it changes anything. Drilling alone rolls the odds; inlaying and
 * fusing succeed once they are paid.
 */
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>Sets gems into equipment, melts five into a better one, and drills the sockets.</summary>
internal static class GemFeature
{
    private const int Inlay = 0, Fuse = 1, Drill = 2;
    private const int Fused = 5, MostSockets = 3, DrillChance = 70;
    /// <summary>
    /// Marks two things: a gem place left blank in a request, and a drilled socket with no gem in
    /// it.
    /// </summary>
    private const short Empty = -1;

    public static void register(GameServer server) => server.onMap(KHAM_NGOC, serve);

    private static void serve(Visitor visitor, myReader r)
    {
        var (mode, id) = (r.readByte(), r.readShort());
        var bag = visitor.character.bag;
        switch (mode)
        {
            case Inlay when bag.find(ActorKind.Equipment, id) is { } piece:
                short[] gems = [r.readShort(), r.readShort(), r.readShort()];
                inlay(visitor, piece, Array.FindAll(gems, static gem => gem != Empty));
                break;
            case Fuse when bag.find(ActorKind.Material, id) is { } gem:
                fuse(visitor, gem);
                break;
            case Drill when bag.find(ActorKind.Equipment, id) is { } piece:
                drill(visitor, piece, Thing.material(r.readShort()));
                break;
            default:
                Anvil.refuse(visitor, "Món đó đâu rồi?");
                break;
        }
    }

    private static void inlay(Visitor visitor, Thing piece, short[] gems)
    {
        // Works on a copy, so the old piece keeps its sockets until change swaps in the new one. A
        // piece never drilled has null here and counts as having none.
        var sockets = piece.sockets?.ToArray() ?? [];
        if (sockets.Count(static socket => socket == Empty) < gems.Length)
        {
            Anvil.refuse(visitor, "Trang bị này không đủ lỗ trống. Hãy đục lỗ trước đã.");
            return;
        }

        // take checks each need by itself, so equal gems must be one need. Gems 7, 7, 9 become two
        // of 7 and one of 9; as separate needs, a single 7 would pass twice.
        if (!Anvil.take(visitor, null, 0, 0, [.. gems.GroupBy(static gem => gem).Select(static same => (Thing.material(same.Key), same.Count()))]))
        {
            return;
        }

        // Each gem goes into the first open socket: [12, -1, -1] with gems 7 and 9 becomes [12, 7,
        // 9]. The count above makes sure that IndexOf finds one.
        Array.ForEach(gems, gem => sockets[Array.IndexOf(sockets, Empty)] = gem);
        visitor.character.bag.change(visitor.player, piece, piece with { sockets = sockets });
        answer(visitor, Anvil.Success, "Ngọc đã nằm gọn trong trang bị!");
    }

    private static void fuse(Visitor visitor, Thing gem)
    {
        var tables = visitor.player.server.world.items;
        if (tables.materialOf(gem.id).better is not { } better)
        {
            Anvil.refuse(visitor, "Ngọc này đã là loại tốt nhất.");
        }
        else if (Anvil.take(visitor, Thing.material(better), 0, 0, (gem, Fused)))
        {
            visitor.character.bag.put(visitor.player, Thing.material(better));
            answer(visitor, Anvil.Success, $"Mi nhận được 1 {tables.materialOf(better).name}.", better);
        }
    }

    private static void drill(Visitor visitor, Thing piece, Thing charm)
    {
        // With null sockets the comparison is false, so a piece without any can be drilled.
        if (piece.sockets?.Length >= MostSockets)
        {
            Anvil.refuse(visitor, "Đục nữa thì vỡ mất!");
        }
        else if (Anvil.take(visitor, null, 0, 0, (charm, 1)))
        {
            var result = visitor.anvil.work(DrillChance);
            if (result == Anvil.Success)
            {
                visitor.character.bag.change(visitor.player, piece, piece with { sockets = [.. piece.sockets ?? [], Empty] });
            }

            answer(visitor, result, result == Anvil.Success ? "Đã có thêm một lỗ khảm." : "Mũi khoan trượt, bùa tan mất rồi.");
        }
    }

    private static void answer(Visitor visitor, sbyte result, string text, short product = -1) => visitor.send(KHAM_NGOC, w =>
    {
        w.writeByte(result);
        w.writeUTF(text);
        w.writeShort(product);
        w.writeByte(ActorKind.Material);
    });
}
