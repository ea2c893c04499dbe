/*
 * Runs the estate, a map where a character tends plots, keeps animals and fishes. Requests arrive
 * as an action and a target, change the character's Manor, and are mostly answered with the whole
 * state. Ripening and biting need no timers: the Manor keeps the moments at which they are due,
 * and these are compared with the server's clock when somebody asks. Only the animals' gifts are
 * gathered by a regular round, and only for visitors who are on the estate.
 */
using System.Runtime.CompilerServices;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Manors;

/// <summary>Crops that ripen, animals that give something, and a pond with fish that bite.</summary>
internal static class ManorFeature
{
    private const short Estate = 99;
    private const int Tend = 0, Cast = 1, Reel = 2, Cancel = 3;
    private const int WholeState = 2, FishingEvent = 3, FarmWork = 4;
    private const int Sow = 1, Water = 2, Harvest = 3, LineOut = 1, Caught = 2, Over = 0;
    private const int UnusedNumbers = 8, Fish = 10, SecondsOfBite = 4, SecondsOfWater = 10, SecondsToLook = 12;

    /// <summary>
    /// Keys are held weakly, so a manor lasts as long as its character and needs no clearing away.
    /// </summary>
    private static readonly ConditionalWeakTable<Character, Manor> manors = [];

    private static double now(Visitor visitor) => visitor.player.server.millis / 1000.0;

    public static void register(GameServer server)
    {
        server.arrived += static visitor =>
        {
            if (isAtHome(visitor))
            {
                show(visitor);
            }
        };
        server.onMap(ESTATE, static (visitor, r) =>
        {
            var (action, target) = (r.readByte(), r.readByte());
            if (isAtHome(visitor))
            {
                act(visitor, action, target);
            }
        });
        server.every(TimeSpan.FromSeconds(3), () =>
        {
            foreach (var visitor in server.visitors.Where(isAtHome))
            {
                // An animal's gift is gathered once it has been ready for more than 12 seconds:
                // ready at 20, it is taken in the first round after 32. The state is sent only if
                // something came in.
                if (manorOf(visitor).gather(now(visitor), SecondsToLook))
                {
                    show(visitor);
                }
            }
        });
    }

    /// <summary>
    /// The manor is made at the first call for a character, and its first crops and animals are
    /// timed from that moment.
    /// </summary>
    public static Manor manorOf(Visitor visitor) => manors.GetValue(visitor.character, owner => new Manor(owner, now(visitor)));

    private static bool isAtHome(Visitor visitor) => visitor.zone.map.id == Estate;

    private static void act(Visitor visitor, int action, int target)
    {
        var manor = manorOf(visitor);
        // A plot outside 0 to 11, a reel without a line, or an unknown action matches no case and
        // changes nothing.
        switch (action)
        {
            case Tend when target is >= 0 and < Manor.Plots:
                tend(visitor, manor, target);
                break;
            // Without a line biteAt is null and the comparison false, so casting goes on. With a
            // bite at 103, a new cast is refused until 107 and then replaces the forgotten line.
            case Cast when now(visitor) < manor.biteAt + SecondsOfBite:
                visitor.notify("Bạn đang câu rồi.");
                break;
            case Cast when manor.bait == 0:
                visitor.player.notice("Bạn đã hết mồi câu. Thu hoạch mùa màng để có thêm.");
                break;
            case Cast:
                manor.bait--;
                manor.casts++;
                // The upper bound is exclusive, so a fish bites after 2, 3 or 4 seconds. The
                // client gets this in milliseconds.
                var seconds = Random.Shared.Next(2, 5);
                manor.biteAt = now(visitor) + seconds;
                tellFishing(visitor, LineOut, seconds * 1000, 0);
                show(visitor);
                break;
            case Reel when manor.biteAt is { } biteAt:
                // The line is cleared whatever comes of it, so one cast gives one catch at most.
                manor.biteAt = null;
                // Reeling has a second more than the bite lasts: a bite at 103 can be caught from
                // 103 up to and including 108.
                var isCaught = now(visitor) >= biteAt && now(visitor) <= biteAt + SecondsOfBite + 1;
                if (isCaught)
                {
                    manor.fishScales += 3;
                    manor.tokens++;
                    manor.learn(15);
                }

                tellFishing(visitor, isCaught ? Caught : Over, 0, Random.Shared.Next(Fish));
                visitor.notify(isCaught ? "Bạn đã câu được cá!" : "Kéo sớm quá, cá chạy mất rồi.");
                show(visitor);
                break;
            // The bait spent on the cast isn't given back, and no state is sent.
            case Cancel:
                manor.biteAt = null;
                break;
        }
    }

    /// <summary>An empty plot is sown, a ripe one harvested, and any other watered.</summary>
    private static void tend(Visitor visitor, Manor manor, int target)
    {
        var (crop, ripeAt) = manor.plots[target];
        // Emptiness has to be tested first: an empty plot has 0 as its time and would otherwise
        // pass for ripe.
        var work = crop < 0 ? Sow : ripeAt <= now(visitor) ? Harvest : Water;
        switch (work)
        {
            case Sow:
                var next = (sbyte)Random.Shared.Next(Manor.Crops);
                // Later crops take longer, from 40 seconds for crop 0 to 110 for crop 7.
                manor.plots[target] = (next, now(visitor) + Manor.growthOf(next));
                break;
            case Harvest:
                manor.plots[target] = (-1, 0);
                manor.bait++;
                manor.tokens += 2;
                manor.learn(20);
                break;
            default:
                // Changes the plot in the array itself. With 7 seconds left, watering puts the
                // time in the past, and the crop is ripe at once.
                manor.plots[target].ripeAt -= SecondsOfWater;
                break;
        }

        visitor.send(ESTATE, w =>
        {
            w.writeByte(FarmWork);
            w.writeByte(work);
            w.writeByte(target);
        });
        show(visitor);
    }

    private static void tellFishing(Visitor visitor, int kind, int value, int fish) => visitor.send(ESTATE, w =>
    {
        w.writeByte(FishingEvent);
        w.writeByte(kind);
        w.writeInt(value);
        w.writeByte(fish);
    });

    /// <summary>
    /// Clients read these by position, so order and widths have to stay as they are. The lists of
    /// plots and animals each begin with their length.
    /// </summary>
    private static void show(Visitor visitor) => visitor.send(ESTATE, w =>
    {
        var manor = manorOf(visitor);
        w.writeByte(WholeState);
        w.writeByte(manor.level);
        w.writeInt(manor.experience);
        w.writeInt(manor.nextLevel);
        for (var i = 0; i < UnusedNumbers; i++)
        {
            w.writeInt(0);
        }

        w.writeByte(Manor.Plots);
        foreach (var (crop, ripeAt) in manor.plots)
        {
            w.writeByte(crop);
            // The whole growing time goes along with the seconds left, which together tell how far
            // a crop has come.
            w.writeInt(crop < 0 ? 0 : Manor.growthOf(crop));
            w.writeInt(secondsUntil(visitor, ripeAt));
        }

        w.writeByte(manor.animals.Length);
        foreach (var (pen, species, readyAt) in manor.animals)
        {
            w.writeByte(pen);
            w.writeByte(species);
            w.writeInt(secondsUntil(visitor, readyAt));
        }

        w.writeInt(manor.bait);
        // Feed.
        w.writeInt(20);
        w.writeInt(manor.tokens);
        w.writeInt(manor.fishScales);
        w.writeInt(manor.dailyCoins);
        w.writeInt(manor.casts);
    });

    /// <summary>
    /// Rounds up, so 0.2 seconds left shows as 1, and 0 appears only when the time has really come.
    /// Times gone by count as 0 too.
    /// </summary>
    private static int secondsUntil(Visitor visitor, double time) => Math.Max(0, (int)Math.Ceiling(time - now(visitor)));
}
