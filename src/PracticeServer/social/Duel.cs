/*
 * Runs one duel from the first checks to the way home. begin finds a free ring and builds both
 * sides through enter; goOn, called again and again, waits until both have arrived, starts the
 * countdown and later looks for a loser. end moves the stake and, after a pause, lets leave take
 * both back. The flags hasBegun, isFought and isOver only turn from false to true, and isOver can
 * come before the other two.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Two characters who fight each other on a ring of their own, for a stake. Whoever falls or leaves has lost.</summary>
public sealed class Duel
{
    public const short Stake = 500;

    private const int Fighters = 1, Countdown = 1, SecondsToBegin = 5, Apart = 2, StepsToStrike = 5;
    private const sbyte AgainstEveryone = 0;
    private static readonly TimeSpan farewell = TimeSpan.FromSeconds(4);

    private readonly GameServer server;
    private readonly Zone ring;
    private readonly Side[] sides;
    private bool hasBegun, isFought, isOver;

    /// <summary>Steps since the server's player struck by itself.</summary>
    private int steps;

    /// <summary>
    /// Both enter on the same row, two columns to either side of the ring's start, so with a start
    /// at column 10 they stand at 8 and 12.
    /// </summary>
    private Duel(GameServer server, Zone ring, Character one, Character other)
    {
        (this.server, this.ring) = (server, ring);
        sides = [enter(one, -Apart), enter(other, Apart)];
    }

    /// <summary>Somebody who fights, and where to return to.</summary>
    private sealed record Side(Character who, sbyte colour, short map, sbyte zone, short x, short y);

    /// <summary>Why two can't fight each other now, or null.</summary>
    public static string? refuse(Character one, Character other) =>
        new[] { one, other }.Select(static who =>
            who.bag.gold < Stake ? $"{who.name} không có đủ {Stake} vàng để đặt cược."
            : who.isDead ? $"{who.name} đang bị hạ gục."
            : who.duel != null ? $"{who.name} đang đấu với người khác."
            : who.trade != null ? $"{who.name} đang bận giao dịch."
            : null).FirstOrDefault(static refusal => refusal != null);

    /// <summary>Takes both to a free ring, or tells why not.</summary>
    public static string? begin(GameServer server, Character one, Character other)
    {
        if (refuse(one, other) is { } refusal)
        {
            return refusal;
        }

        // A ring is free without bots and without an online character in its zone. Bots are
        // cleared only after the farewell, so a ring with one stays taken until then.
        var ring = server.world.zones.FirstOrDefault(zone =>
            zone.map.id == GameWorld.DuelRing && zone.bots.Count == 0 && !server.online.Any(player => player.character is { } who && who.map == GameWorld.DuelRing && who.zone == zone.number));
        if (ring == null)
        {
            return "Các võ đài đều đang có người đấu.";
        }

        var duel = new Duel(server, ring, one, other);
        // Uses the sides' characters, not the arguments, because enter replaces a server-played
        // character with a new bot.
        foreach (var side in duel.sides)
        {
            side.who.duel = duel;
        }

        return null;
    }

    /// <summary>Looks whether both have come, and then whether one has lost.</summary>
    public void goOn()
    {
        if (isOver)
        {
            return;
        }

        // Comes before the other cases so that a fall or a departure counts in every phase, even
        // during the countdown. If both are down at once, the first side loses.
        if (Array.Find(sides, side => side.who.isDead || !isHere(side.who)) is { } loser)
        {
            end(loser);
        }
        else if (!hasBegun && sides.All(side => ring.people.Contains(side.who)))
        {
            hasBegun = true;
            foreach (var visitor in ring.visitors)
            {
                announce(visitor);
            }

            // The duel may end within these five seconds, which is why fight looks at isOver
            // again.
            server.after(TimeSpan.FromSeconds(SecondsToBegin), fight);
        }
        else if (isFought)
        {
            // DuelFeature calls this every half second, so five steps leave at least 2.5 seconds
            // between strikes. The count is reset only when a strike succeeds; otherwise the next
            // step tries again.
            steps++;
            foreach (var bot in ring.bots)
            {
                bot.turnOn(ring.visitors[0].character);
                if (steps >= StepsToStrike && FightFeature.strikeBack(ring.visitors[0], bot))
                {
                    steps = 0;
                }
            }
        }
    }

    /// <summary>Whoever isn't played any more has lost, and begins where they came from the next time.</summary>
    public void quit(Character who)
    {
        // The character must be one of the two sides, as a caller going through its duel field
        // ensures.
        var side = Array.Find(sides, side => side.who == who)!;
        if (!isOver)
        {
            end(side);
        }

        // Whoever quits goes home at once. The leave that end has scheduled then finds the duel
        // field cleared and does nothing more for them.
        leave(side);
    }

    private void fight()
    {
        if (!isOver)
        {
            isFought = true;
            Array.ForEach(sides, side => take(side, AgainstEveryone));
        }
    }

    /// <summary>Both fight each other whatever their levels, and everyone who sees them is told so.</summary>
    private void take(Side side, sbyte colour) => FightFeature.take(server.world.zoneOf(side.who), side.who, colour, playerOf(side.who));

    private void announce(Visitor visitor)
    {
        visitor.send(INFO_MI_NUONG, w =>
        {
            w.writeByte(Fighters);
            Array.ForEach(sides, side => w.writeShort(side.who.id));
        });
        visitor.send(COMPETITION, w =>
        {
            w.writeByte(Countdown);
            w.writeByte(SecondsToBegin);
        });
    }

    private Side enter(Character who, int apart)
    {
        // Columns and rows of the map, not the finer positions that x and y hold.
        var (column, row) = (ring.map.start[0] + apart, ring.map.start[1]);
        if (playerOf(who) is not { } player)
        {
            // Whoever the server plays goes on with their day, too.
            who = BotFeature.make(server.world, ring, new BotEntry(
                who.name, who.clazz, who.hair, who.eye, who.level, who.worn, [[column, row]], who.head, clan: who.clan));
            ring.bots.Add((Bot)who);
            // A bot's place of return is the ring itself, as it is removed from there when the
            // duel is over.
            return new Side(who, who.side, ring.map.id, ring.number, who.x, who.y);
        }

        // Must be recorded before the zone is overwritten below, or there would be no way back.
        var side = new Side(who, who.side, who.map, who.zone, who.x, who.y);
        player.leaveMap();
        who.zone = ring.number;
        TravelFeature.go(player, who, ring.map, column, row, isTeleport: true, isDuel: true);
        return side;
    }

    private void end(Side lost)
    {
        // Set first, so that neither a later goOn nor the delayed fight acts on a finished duel.
        isOver = true;
        var (loser, winner) = (lost.who, (lost == sides[0] ? sides[1] : sides[0]).who);
        // Gold may have been spent since the duel began: a loser with 300 left pays 300, and the
        // winner gets just that.
        var stake = Math.Min(Stake, loser.bag.gold);
        pay(loser, -stake, $"Bạn đã thua {winner.name}, và mất {stake} vàng.");
        pay(winner, stake, $"Bạn đã thắng {loser.name}, và được {stake} vàng!");
        // Gives both their former colours back, undoing what fight set.
        Array.ForEach(sides, side => take(side, side.colour));
        // Both stay on the ring for four seconds. Clearing the bots afterwards is what makes the
        // ring free for others.
        server.after(farewell, () =>
        {
            Array.ForEach(sides, leave);
            ring.bots.Clear();
        });
    }

    private void pay(Character who, long gold, string text)
    {
        who.bag.gold += gold;
        if (playerOf(who) is { } player)
        {
            who.bag.showHead(player);
            player.notify(text);
        }
    }

    /// <summary>Brings a player who is still here back to where they came from. Who lost the connection finds themselves there.</summary>
    private void leave(Side side)
    {
        var who = side.who;
        // Has to be worked out before the duel field is cleared, since it depends on it. A
        // character who already belongs to another duel, or has gone elsewhere, is left alone.
        var isStillHere = who.duel == this && isOnRing(who);
        who.duel = who.duel == this ? null : who.duel;
        if (!isStillHere)
        {
            return;
        }

        // Without a session nobody has to be sent through a journey, so the old place is written
        // straight into the character.
        if (playerOf(who) is not { } player)
        {
            (who.map, who.zone, who.x, who.y) = (side.map, side.zone, side.x, side.y);
            return;
        }

        // The loser may still be down, and is revived before the journey home.
        HealthFeature.revive(ring, who);
        SheetFeature.values(player, who);
        player.leaveMap();
        who.zone = side.zone;
        // go takes a column and a row, so the recorded position is divided by the tile size; the
        // remainder within the tile is lost.
        TravelFeature.go(player, who, server.world.maps[side.map], side.x / GameMap.TileSize, side.y / GameMap.TileSize, isTeleport: true);
    }

    /// <summary>
    /// Before the start it is enough that a player is online and assigned to the ring, since they
    /// may still be loading it. Afterwards they must be among its people, or they count as gone.
    /// </summary>
    private bool isHere(Character who) => hasBegun ? ring.people.Contains(who) : who is Bot || (playerOf(who) != null && isOnRing(who));

    private bool isOnRing(Character who) => who.map == GameWorld.DuelRing && who.zone == ring.number;

    /// <summary>
    /// Null for a character whom the server plays, and for a player whose session is no longer
    /// online.
    /// </summary>
    private PlayerSession? playerOf(Character who) => server.online.FirstOrDefault(player => player.character == who);
}
