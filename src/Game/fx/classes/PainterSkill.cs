/*
 * Lists how each painter's skill looks: which beast, which ink, how it flies and how the ink
 * splashes. PainterSight picks an entry by skill index and, at each paint, fills in a Beast on the
 * straight path to the target. It then lets fly change that Beast, draws it, and calls splash for
 * each target hit. Beast numbers here and in flight.draw index PainterSight.Beasts, so both lists
 * must keep their order.
 */
using static Vardeen.Fx.Classes.PainterSight;
using static Vardeen.Fx.Classes.TimedSight;

namespace Vardeen.Fx.Classes;

/// <summary>One of the painter's skills: its beast, the colour of its ink, how the beast flies and how the ink splashes.</summary>
internal sealed record PainterSkill(int beast, int ink, PainterSkill.Flying fly, Action<Splash> splash)
{
    private const int Ink = 0x9E2EFF;

    /// <summary>
    /// The beast comes in by reference with its values already set, so a flight changes only what
    /// differs and the rest stands. Action cannot take such parameters, hence a delegate of its
    /// own.
    /// </summary>
    public delegate void Flying(in Flight flight, ref Beast beast);

    /// <summary>By the skill's column.</summary>
    public static readonly PainterSkill[] all =
    [
        new(0, Ink, straight, static to =>
        {
            for (var l = -1; l <= 1; l++)
            {
                to.spark(to.x + 6 * l, to.y + 2.1f * l, 18 + 11 * to.spread, 1.7f, 18 * l);
            }
        }),
        new(8, Ink, prowl, static to =>
        {
            for (var l = 0; l < 4; l++)
            {
                to.spark(to.x, to.y, 16 + 14 * to.spread, 2, 32 * l - 48);
            }
        }),
        new(1, 0xDB1F9E, static (in Flight flight, ref Beast beast) =>
        {
            // The leap is highest, 36 pixels, at half the progress and zero at both ends, so start
            // and landing stay in place.
            beast.y -= 36 * MathF.Sin(MathF.PI * flight.p);
            beast.size += 12;
        }, static to => star(to, 0, 22, 1.8f)),
        new(2, 0xB87AFF, static (in Flight flight, ref Beast beast) =>
        {
            beast.x = flight.sx + flight.travel * flight.dx;
            // Starts 70 above the painter and dives: with travel at 1 the two 70s cancel out and
            // it is at the target's height. The recoil of the default path is dropped.
            beast.y = flight.sy - 70 + flight.travel * (flight.dy + 70);
            beast.angle = lean(in beast, -22);
        }, static to =>
        {
            for (var l = -2; l <= 2; l++)
            {
                to.spark(to.x + 8 * l, to.y - 25 + 22 * to.spread + 3 * Math.Abs(l), 20, 1.5f, 72 + 9 * (l + 2));
            }
        }),
        new(3, 0x5C2EEB, static (in Flight flight, ref Beast beast) =>
        {
            // Two full waves in the skill's life; the tilt follows the same wave as the height.
            var wave = MathF.Sin(4 * MathF.PI * flight.p);
            beast.y += 17 * wave;
            beast.angle = 8 * wave;
        }, static to =>
        {
            for (var l = 0; l < 9; l++)
            {
                // Turned by 90, the sparks lie along the ellipse. The radius grows with l and the
                // start angle with the spread, which makes a spiral that winds outwards.
                to.ray(150 * to.spread + 40 * l, 8 * to.spread + 8 + 2.2f * l, 0.6f, 9, 1.4f, 90);
            }
        }),
        new(9, 0x8514B8, static (in Flight flight, ref Beast beast) =>
        {
            beast.y += 12 * MathF.Sin(MathF.PI * flight.p);
            beast.size += 28 * smooth(flight.p);
            beast.angle = lean(in beast, 4);
        }, static to => star(to, 22.5f, 28, 2.5f)),
        new(5, 0x6B52F2, static (in Flight flight, ref Beast beast) =>
        {
            (beast.x, beast.y) = (flight.tx, flight.ty + 5);
            // This beast stands on the target from the start, so it swells only from 96 to 124 and
            // needs no mirroring.
            beast.size = 96 + 28 * flight.swell;
            beast.mirror = false;
        }, static to =>
        {
            for (var l = 0; l < 8; l++)
            {
                to.ray(45 * l, 10 + 18 * to.spread, 0.58f, 13, 2.2f, 90);
            }
        }),
        new(7, Ink, pack, static to =>
        {
            for (var k = 0; k < 4; k++)
            {
                // The four corners move inwards as the ink spreads, from a radius of 30 to 9, and
                // the second ray crosses the first at a right angle.
                to.ray(45 + 90 * k, 30 - 21 * to.spread, 0.48f, 14, 2.4f);
                to.ray(45 + 90 * k, 30 - 21 * to.spread, 0.48f, 10, 1.5f, 90, 0.72f);
            }
        }),
        new(10, 0x945CFF, static (in Flight flight, ref Beast beast) =>
        {
            beast.y -= 30 * MathF.Sin(MathF.PI * flight.p);
            beast.size += 16;
            beast.angle = lean(in beast, -5);
        }, static to =>
        {
            for (var j = 0; j < 3; j++)
            {
                float y = to.y - 4 - 5 * j, across = 0.45f * (12 + 8 * j), length = 16 + 7 * to.spread;
                // The two sides mirror each other: an angle of -62 on the left answers to -118 on
                // the right, and both open by 10 for each pair.
                to.spark(to.x - across, y, length, 1.8f, 10 * j - 62);
                to.spark(to.x + across, y, length, 1.8f, -118 - 10 * j);
            }
        }),
        guard(), guard(), guard(), guard(), guard(),
        new(7, Ink, straight, ring),
        new(4, Ink, straight, ring),
        new(7, Ink, straight, ring),
        new(6, 0xFF3DB8, static (in Flight flight, ref Beast beast) =>
        {
            beast.x = flight.sx + flight.travel * flight.dx;
            beast.y -= 48 * MathF.Sin(MathF.PI * flight.p);
            beast.size += 24;
            beast.angle = lean(in beast, -14);
        }, static to =>
        {
            for (var l = 0; l < 8; l++)
            {
                // Angles from 205 to 331 lie above the target, as y grows downwards, so the rays
                // form an arch over it.
                to.ray(205 + 18 * l, 6 + 25 * to.spread, 1, 10 + 8 * to.spread, 1.6f, -90);
            }
        }),
        new(7, Ink, straight, ring),
        new(4, 0x6B14FF, static (in Flight flight, ref Beast beast) =>
        {
            beast.size += 34 * smooth(flight.p);
            beast.angle = lean(in beast, 10 * MathF.Sin(MathF.PI * flight.p));
        }, static to =>
        {
            for (var i = 0; i < 10; i++)
            {
                to.ray(190 * to.spread + 58 * i, 7 * to.spread + 5 + 2.6f * i, 0.64f, 11, 1.6f, 72);
            }
        }),
        new(11, 0xD62EFF, circle, static to =>
        {
            for (var l = 0; l < 8; l++)
            {
                // Odd rays are longer and reach further out, 31 against 24 at full spread.
                to.ray(45 * l + 22.5f, 6 + to.spread * (18 + 7 * (l % 2)), 0.72f, 12 + 5 * (l % 2), 2);
            }
        }),
        guard(),
        new(11, Ink, follow, ring),
    ];

    /// <summary>A beast that turns around the painter, who strengthens or protects.</summary>
    private static PainterSkill guard() => new(5, Ink, static (in Flight flight, ref Beast beast) =>
    {
        (beast.x, beast.y) = (flight.sx, flight.sy + 4);
        beast.size = 98 + 7 * MathF.Sin(0.8f * flight.age);
        // The beast spins by 2.2 degrees a tick, whichever way the target lies.
        beast.angle = 2.2f * flight.age;
        beast.mirror = false;
    }, ring);

    /// <summary>
    /// Leaves the beast on the path and at the size that PainterSight.paint has set.
    /// </summary>
    private static void straight(in Flight flight, ref Beast beast)
    {
    }

    private static void prowl(in Flight flight, ref Beast beast)
    {
        beast.y += 9 * MathF.Sin(2 * MathF.PI * flight.p);
        // Painted during the flight, before the beast itself, so this faint copy lies beneath it.
        flight.draw(8, beast.x - 25 * flight.dir, beast.y + 12, beast.size * 0.72f, beast.alpha * 0.24f);
    }

    /// <summary>Two others run along.</summary>
    private static void pack(in Flight flight, ref Beast beast)
    {
        var (dir, travel) = (flight.dir, flight.travel);
        // One runs from behind the painter to just short of the target, above the line; the other
        // starts ahead, ends beyond the target and keeps below.
        flight.draw(0, mix(flight.sx - 34 * dir, flight.tx - 25 * dir, travel), mix(flight.sy - 16, flight.ty - 18, travel), 82, flight.fade * 0.6f);
        flight.draw(1, mix(flight.sx + 30 * dir, flight.tx + 24 * dir, travel), mix(flight.sy + 17, flight.ty + 15, travel), 88, flight.fade * 0.56f);
        beast.size = 112 + 22 * smooth(flight.p);
    }

    /// <summary>Four others close in on the target from all sides.</summary>
    private static void circle(in Flight flight, ref Beast beast)
    {
        var closing = smooth(0.12f, 0.7f, flight.p);
        // The ring tightens from 76 to 30 while it turns by 210 degrees over the whole skill.
        var radius = 76 - 46 * closing;
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = turn(210 * flight.p + 90 * i);
            flight.draw(i switch { 0 => 2, 1 => 4, 2 => 6, _ => 7 }, flight.tx + radius * cosine, flight.ty + 0.48f * radius * sine, 68 + 10 * closing,
                flight.fade * 0.5f, cosine < 0);
        }

        (beast.x, beast.y) = (flight.tx, flight.ty);
        beast.size = 122 + 24 * flight.swell;
        beast.mirror = false;
    }

    /// <summary>Three others go through the target, one after the other.</summary>
    private static void follow(in Flight flight, ref Beast beast)
    {
        for (var k = 0; k < 3; k++)
        {
            // Each starts 0.06 after the one before: the first runs from 0.1 to 0.7, the last from
            // 0.22 to 0.82. They end 18, 31 and 44 beyond the target.
            var way = smooth(0.1f + 0.06f * k, 0.7f + 0.06f * k, flight.p);
            flight.draw(k, mix(flight.sx - flight.dir * (24 + 18 * k), flight.tx + flight.dir * (18 + 13 * k), way),
                mix(flight.sy + 17 * (k - 1), flight.ty + 15 * (k - 1), way), 72 + 6 * k, flight.fade * 0.52f);
        }

        beast.size = 108;
    }

    /// <summary>
    /// A mirrored picture needs the opposite angle to tilt the same way relative to its flight.
    /// </summary>
    private static float lean(in Beast beast, float angle) => beast.mirror ? -angle : angle;

    private static void star(in Splash to, float first, float reach, float width)
    {
        for (var l = 0; l < 8; l++)
        {
            // The low flatness of 0.36 squeezes the star into a wide ellipse.
            to.ray(45 * l + first, 7 + to.spread * reach, 0.36f, 8 + 12 * to.spread, width);
        }
    }

    private static void ring(Splash to)
    {
        for (var l = 0; l < 6; l++)
        {
            // Each further target turns its ring by 17 degrees, so neighbours do not splash alike.
            to.ray(17 * to.index + 60 * l, 12 + 24 * to.spread, 0.55f, 9, 1.5f);
        }
    }
}
