/*
 * Moves a tier from one piece to another under REPLACE_PLUS_ITEM, for gems. Each In request fills
 * one side of visitor.anvil, then the client may ask the price or have the transfer done. Both
 * pieces stay in the bag meanwhile, so they are looked for there again before either step.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>Moves the tier of one piece to another, which may lose up to two on the way.</summary>
internal static class TransferFeature
{
    private const int In = 0, AskPrice = 1, Transfer = 2, Refusal = 3, MostLost = 2;

    public static void register(GameServer server) => server.onMap(REPLACE_PLUS_ITEM, serve);

    private static void serve(Visitor visitor, myReader r)
    {
        var (step, id) = (r.readByte(), r.readShort());
        var (anvil, bag) = (visitor.anvil, visitor.character.bag);
        if (step == In && bag.find(ActorKind.Equipment, id) is { } piece)
        {
            // The tier decides the side: a piece above tier 0 becomes the source, one at 0 the
            // target. The other side is kept.
            var isSource = piece.tier > 0;
            (anvil.from, anvil.to) = isSource ? (piece, anvil.to) : (anvil.from, piece);
            visitor.send(REPLACE_PLUS_ITEM, w =>
            {
                w.writeByte(In);
                w.writeShort(id);
                w.writeByte(isSource ? 1 : 0);
            });
            return;
        }

        if (anvil.from is not { } source || anvil.to is not { } target || !bag.things.Contains(source) || !bag.things.Contains(target))
        {
            say(visitor, Refusal, "Ta cần một món đã cường hóa và một món chưa cường hóa.");
        }
        else if (step == AskPrice)
        {
            visitor.send(REPLACE_PLUS_ITEM, w =>
            {
                w.writeByte(AskPrice);
                w.writeShort(priceOf(source));
            });
        }
        else if (step == Transfer && Anvil.take(visitor, null, 0, priceOf(source)))
        {
            // Next leaves out its upper bound, hence the + 1. A source of tier 7 gives 7, 6 or 5;
            // one of tier 1 still gives 1.
            var tier = (sbyte)Math.Max(1, source.tier - Random.Shared.Next(MostLost + 1));
            bag.change(visitor.player, source, source with { tier = 0 });
            bag.change(visitor.player, target, target with { tier = tier });
            (anvil.from, anvil.to) = (null, null);
            say(visitor, Transfer, $"Xong! Món mới đã nhận cấp {tier}.");
        }
    }

    private static int priceOf(Goods.Thing source) => 2 * source.tier;

    private static void say(Visitor visitor, int step, string text) => visitor.send(REPLACE_PLUS_ITEM, w =>
    {
        w.writeByte(step);
        w.writeUTF(text);
    });
}
