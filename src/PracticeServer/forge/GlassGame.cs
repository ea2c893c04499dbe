/*
 * Plays the game of five glasses under MINI_GAME. The talk shows the rewards, Begin stores the
 * chosen one as visitor.anvil.prize, and Pick settles the game and gives the prize if the glass
 * was right. Begin and Pick are two requests, and the prize on the anvil is what joins them.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Forge;

/// <summary>A game at the fair: a reward goes under one of five glasses, which are shuffled.</summary>
public sealed record GlassGameTalk(Thing[] rewards) : Talk
{
    protected override void send(Visitor visitor, int villager) => GlassGame.show(visitor, rewards);
}

internal static class GlassGame
{
    private const int List = 0, Begin = 1, Pick = 2, Others = 5, Inspect = 6, Glasses = 5;

    public static void register(GameServer server) => server.onMap(MINI_GAME, serve);

    public static void show(Visitor visitor, Thing[] rewards) => visitor.send(MINI_GAME, w =>
    {
        w.writeByte(List);
        w.writeByte(rewards.Length);
        foreach (var thing in rewards)
        {
            write(w, visitor.player.server.world.items, thing);
        }
    });

    private static void serve(Visitor visitor, myReader r)
    {
        var step = r.readByte();
        if (step == Inspect)
        {
            BagFeature.inspect(visitor, r);
            return;
        }

        if (step == Others)
        {
            visitor.notify("Hôm nay máy chủ chưa có hoạt động nào khác.");
            return;
        }

        // The rewards live in the open talk, so the steps below get no answer unless the visitor
        // is in this game.
        if (visitor.talk is not GlassGameTalk game)
        {
            return;
        }

        if (step == List)
        {
            show(visitor, game.rewards);
            return;
        }

        // chosen is a place in the rewards for Begin but a glass for Pick. lucky is drawn anew for
        // each request.
        int chosen = r.readByte(), lucky = Random.Shared.Next(Glasses);
        if (step == Begin && chosen >= 0 && chosen < game.rewards.Length && BagFeature.hasRoom(visitor, game.rewards[chosen]))
        {
            visitor.anvil.prize = game.rewards[chosen];
            visitor.send(MINI_GAME, w =>
            {
                w.writeByte(Begin);
                w.writeByte(chosen);
                w.writeByte(lucky);
            });
        }
        else if (step == Pick && visitor.anvil.prize is { } prize)
        {
            // Cleared before the result is known, so one Begin allows one Pick, won or lost.
            visitor.anvil.prize = null;
            // A set fate overrules the draw. A forced loss points to the next glass, and the
            // remainder wraps it round: chosen 4 gives 0.
            lucky = visitor.anvil.fate switch
            {
                Anvil.Success => chosen,
                Anvil.Failure => (chosen + 1) % Glasses,
                _ => lucky,
            };
            var hasWon = lucky == chosen;
            visitor.send(MINI_GAME, w =>
            {
                w.writeByte(Pick);
                w.writeByte(hasWon ? 1 : 0);
                w.writeByte(lucky);
                w.writeByte(lucky);
            });
            if (!hasWon)
            {
                visitor.notify("Tiếc quá, ly này trống không!");
            }
            else if (BagFeature.hasRoom(visitor, prize))
            {
                visitor.character.bag.put(visitor.player, prize);
                visitor.notify($"Bạn trúng {visitor.player.server.world.items.nameOf(prize)}!");
            }
        }
    }

    private static void write(myWriter w, Tables.ItemTables tables, Thing thing)
    {
        w.writeByte(thing.category);
        if (thing.category != ActorKind.Equipment)
        {
            w.writeShort(thing.id);
            w.writeShort(1);
            return;
        }

        Store.writePiece(w, tables, thing);
        Store.writeAttributes(w, tables, thing);
    }
}
