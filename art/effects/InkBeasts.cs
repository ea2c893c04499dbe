/*
 * Paints the animals listed in one table, each by a function that takes a canvas and a flag for
 * the striking pose. Four-legged ones share a skeleton that is handed measures, a head, a tail and
 * skin marks; the two birds share another, and the serpent and the dragon a routine for winding
 * bodies. Later strokes cover earlier ones, so the order of calls is the order from far to near
 * and must be kept. Heads are drawn around their own origin: the canvas is moved there and must be
 * moved back afterwards.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// Beasts painted with a wet brush, facing right: dark washes with a pale edge, as if the paper showed between them.
/// Each is drawn on a square of 192 in two poses, leaping and striking.
/// </summary>
public static class InkBeasts
{
    public const int SIZE = 192;

    /// <summary>
    /// True asks for the strike, false for the leap. The name becomes part of the path of a picture
    /// strip, so renaming an entry moves its strip. Each lambda builds its Body anew when it draws,
    /// and passes an empty tail where a beast has none, as for the bear.
    /// </summary>
    public static readonly (string name, Action<Canvas, bool> draw)[] all =
    [
        ("wolf", (c, strikes) => beast(c, strikes, new Body(15, 19, 9, 1), head => wolfHead(head, strikes), brushTail)),
        ("tiger", (c, strikes) => beast(c, strikes, new Body(19, 23, 12, 1) { marks = stripes }, head => tigerHead(head, strikes), ropeTail)),
        ("eagle", eagle),
        ("serpent", serpent),
        ("dragon", dragon),
        ("tortoise", tortoise),
        ("phoenix", phoenix),
        ("qilin", (c, strikes) => beast(c, strikes, new Body(17, 20, 8, 1.05) { marks = scales, hooves = true }, head => qilinHead(head, strikes), flameTail)),
        ("direwolf", (c, strikes) => beast(c, strikes, new Body(18, 26, 12, 1.05) { marks = bristles }, head => direHead(head, strikes), brushTail)),
        ("bear", (c, strikes) => beast(c, strikes, new Body(27, 29, 15, 0.92), head => bearHead(head, strikes), static (_, _, _) => { })),
        ("stag", (c, strikes) => beast(c, strikes, new Body(15, 19, 6.5, 1.12) { hooves = true, marks = spots }, head => stagHead(head, strikes), scutTail)),
        ("chimera", (c, strikes) => beast(c, strikes, new Body(20, 25, 12, 1) { extra = goatHead }, head => lionHead(head, strikes), snakeTail)),
    ];

    /// <summary>
    /// Steps are picked by number, here up to ink[5], and JobSkills takes its brush stroke and
    /// drops from the same ramp, so reordering the colours changes both.
    /// </summary>
    public static readonly Ramp ink = new(Palette.PLUM, Palette.PLUM, Palette.stone[0], 0x3D3E56, Palette.purple[1], Palette.purple[2]);
    private static readonly Ramp pale = new(Palette.PLUM, Palette.purple[2], Palette.purple[3], Palette.WHITE, Palette.WHITE);
    private const uint EDGE = 0xD79FEC;

    /// <summary>Girth at hip and chest, thickness of the legs, and their length.</summary>
    private sealed record Body(double hip, double chest, double leg, double length)
    {
        /// <summary>
        /// Swaps the round foot for a four-cornered hoof and also leaves out the claws.
        /// </summary>
        public bool hooves { get; init; }
        /// <summary>
        /// Runs inside the trunk's wash and receives the trunk's shape to clip against. The empty
        /// default lets beast call it without a test for null.
        /// </summary>
        public Action<Canvas, Shape> marks { get; init; } = static (_, _) => { };
        /// <summary>
        /// Receives a point on the back above the chest, in the coordinates of the whole beast and
        /// not of its head.
        /// </summary>
        public Action<Canvas, double, double> extra { get; init; } = static (_, _, _) => { };
    }

    /// <summary>One wash of ink: shaded, then streaked where the brush ran dry.</summary>
    private static void wash(Canvas canvas, Shape shape, double depth, double tone = 0, Action<Canvas>? more = null) => canvas.layer(front =>
    {
        front.body(shape, ink, depth, tone);
        // Shrinking the shape by 1.5 keeps the streaks off the rim, so the shading there stays
        // whole.
        front.paint(shape.grow(-1.5), (x, y) =>
        {
            // The mask drops the top byte, so a pixel outside the streaks is handed back as its
            // bare colour.
            var colour = front.get(x, y) & 0xFFFFFF;
            // The axes are slanted and stretched unequally. A step of 1 across and 0.35 down
            // leaves the second coordinate unchanged and moves the first by only 0.075, so the
            // noise draws out into long streaks along that slope.
            var dry = Noise.soft(7, (x + y * 0.35) / 15.0, (y - x * 0.35) / 2.3, 64, 256);
            // The higher limit has to be tested first: 0.85 gives ink[5], 0.75 gives ink[4], 0.1
            // gives ink[0], and 0.5 keeps the shaded colour.
            return dry > 0.8 ? ink[5] : dry > 0.72 ? ink[4] : dry < 0.16 ? ink[0] : colour;
        });
        // Marks come after the streaks, which would otherwise paint over them, but still within
        // the layer that gets the edge.
        more?.Invoke(front);
    }, EDGE);

    /// <summary>
    /// Sets the joints for the pose, then draws tail, far legs, trunk, near legs and head. Even
    /// legs are fore and odd ones hind; the first two are the far pair. Only hip, chest, skull and
    /// paws are fixed per pose, and everything else is worked out from them.
    /// </summary>
    private static void beast(Canvas canvas, bool strikes, Body body, Action<Canvas> head, Action<Canvas, double, double> tail)
    {
        (double x, double y) hip = strikes ? (58, 108) : (60, 104), chest = strikes ? (113, 90) : (112, 94), skull = strikes ? (147, 64) : (148, 72);
        (double x, double y)[] paws = strikes ? [(178, 90), (12, 150), (168, 118), (28, 162)] : [(176, 100), (16, 138), (166, 122), (34, 148)];
        // Placed up and back from the middle of the hip, still inside its circle, and drawn first,
        // so that the trunk hides the root of the tail.
        tail(canvas, hip.x - body.hip * 0.7, hip.y - body.hip * 0.4);
        for (var i = 0; i < 4; i++)
        {
            // The trunk goes in between the pairs: it covers the tops of the far legs, and the
            // near legs then lie over it.
            if (i == 2)
            {
                // Hip and chest are melted with a bar between them, then with a neck that reaches
                // almost to the skull, so the neck stretches by itself when the pose moves the
                // head.
                var trunk = Shape.circle(hip.x, hip.y, body.hip).melt(Shape.circle(chest.x, chest.y, body.chest), 8)
                    .melt(Shape.stroke(body.hip * 1.5, body.chest * 1.7, hip.x, hip.y, chest.x, chest.y), 8)
                    .melt(Shape.stroke(body.chest * 1.4, 22, chest.x + 4, chest.y - 4, skull.x - 4, skull.y + 4), 8);
                wash(canvas, trunk, 16, 0.1, front => body.marks(front, trunk));
                body.extra(canvas, chest.x - 12, chest.y - body.chest + 2);
            }

            // The index also shifts the roots, so that the legs of a pair don't start from one
            // point. The paw is then moved along the line from its root by the body's length: a
            // resting bear's first root is at x 116 and its target at 176, so 0.92 puts the paw at
            // 171.2.
            var isFore = i % 2 == 0;
            (double x, double y) root = isFore ? (chest.x + 4 - i * 2, chest.y + body.chest * 0.3) : (hip.x - 3 + i * 2, hip.y + body.hip * 0.2);
            (double x, double y) paw = (root.x + (paws[i].x - root.x) * body.length, root.y + (paws[i].y - root.y) * body.length);
            // Hind knees bend forwards, elbows backwards.
            double kneeX = (root.x + paw.x) / 2 + (isFore ? -3 : 8), kneeY = (root.y + paw.y) / 2 + (isFore ? 7 : 6);
            // Hind legs start thicker than forelegs, 2.4 against 1.7 times the leg measure, and
            // both taper to the same 0.72 at the paw.
            var leg = Shape.curve(body.leg * (isFore ? 1.7 : 2.4), body.leg * 0.72, root.x, root.y, kneeX, kneeY, paw.x, paw.y);
            var foot = body.hooves
                ? Shape.polygon(paw.x - 4, paw.y - 4, paw.x + 5, paw.y - 4, paw.x + 8, paw.y + 5, paw.x - 5, paw.y + 5)
                : Shape.ellipse(paw.x + 3, paw.y + 1, body.leg * 0.8, body.leg * 0.55);
            // Leg and foot are melted before the wash, so no edge runs between them. The lower
            // tone sets the far pair back from the near one.
            wash(canvas, leg.melt(foot, 4), body.leg * 0.8, i < 2 ? -0.8 : 0.2);
            // The hoof test sits in the loop's condition, so a hoofed beast draws none. The others
            // get three, spread up and down by a third of the leg's measure.
            for (var claw = -1; claw <= 1 && !body.hooves; claw++)
            {
                double cx = paw.x + 3 + body.leg * 0.6, cy = paw.y + 1 + claw * body.leg * 0.32;
                canvas.fill(Shape.curve(3, 0.8, cx, cy, cx + 4, cy + 1, cx + 6, cy + 4), Palette.WHITE);
            }
        }

        head(canvas.inner(skull.x, skull.y, 1));
        // Takes back the shift made for the head. The canvas keeps its origin between calls, so
        // whatever the caller drew next would otherwise land off its place.
        canvas.inner(-skull.x, -skull.y, 1);
    }

    /// <summary>
    /// Laid from large to small: glow, slanted iris, pupil. All scale with size, so the default 3
    /// gives a glow of 6 by 4.5 and a pupil of 1.26.
    /// </summary>
    private static void eye(Canvas canvas, double x, double y, double size = 3)
    {
        canvas.fill(Shape.ellipse(x, y, size * 2, size * 1.5), Palette.lotus[1]);
        canvas.fill(Shape.polygon(x - size * 1.7, y - size * 0.9, x + size * 1.5, y + size * 0.2, x, y + size), Palette.fire[4]);
        canvas.fill(Shape.circle(x + 0.5, y, size * 0.42), Palette.PLUM);
    }

    /// <summary>
    /// Each tooth is a triangle with its base at y. A positive length points it down from the upper
    /// jaw, a negative one up from the lower.
    /// </summary>
    private static void fangs(Canvas canvas, params (double x, double y, double length)[] teeth)
    {
        foreach ((var x, var y, var length) in teeth)
        {
            canvas.fill(Shape.polygon(x - 2.2, y, x + 2.2, y, x + 0.6, y + length), Palette.WHITE);
        }
    }

    /// <summary>Jaws to the right of the skull, open by `gape`.</summary>
    private static void jaws(Canvas canvas, double length, double thick, double gape)
    {
        // Only the lower jaw is drawn here, its tip lowered by the gape: a striking wolf, with
        // length 36 and gape 14, has it at about (31, 24). Call this before the skull's wash,
        // which must cover the hinge and the upper side of the mouth.
        wash(canvas, Shape.stroke(thick * 0.9, thick * 0.5, 2, 8, length * 0.86, 10 + gape), 5, -0.4);
        // A gape of 2 or less counts as shut, and no mouth, tongue or lower teeth appear. Wolf,
        // tiger, bear, stag and tortoise rest shut, while qilin, serpent and dragon show a little
        // of the mouth even at rest.
        if (gape > 2)
        {
            canvas.fill(Shape.polygon(4, 4, length * 0.95, 6, length * 0.82, 8 + gape * 0.7, 6, 9), Palette.red[1]);
            canvas.fill(Shape.curve(4, 2, 8, 9, length * 0.5, 8 + gape * 0.5, length * 0.74, 6 + gape * 0.5), Palette.lotus[2]);
            fangs(canvas, (length * 0.78, 9 + gape * 0.85, -8), (length * 0.56, 9 + gape * 0.7, -5));
        }
    }

    private static void ear(Canvas canvas, params double[] points) => wash(canvas, Shape.polygon(points), 4, 0.2);

    /// <summary>
    /// The origin is the middle of the skull. One ear and the ruff go behind the skull and the
    /// other ear in front of it, which gives the head its depth. The upper fangs stay visible with
    /// the mouth shut.
    /// </summary>
    private static void wolfHead(Canvas canvas, bool strikes)
    {
        ear(canvas, -14, -8, -18, -32, -2, -14);
        wash(canvas, Shape.polygon(-2, -14, -20, -12, -32, 0, -22, 2, -32, 14, -18, 13, -20, 26, -6, 18, 2, 24, 8, 10), 8, 0);
        jaws(canvas, 36, 12, strikes ? 14 : 2);
        wash(canvas, Shape.circle(0, 0, 15).melt(Shape.stroke(17, 9, 4, 0, 35, 3), 8), 9, 0.3);
        ear(canvas, -8, -10, -8, -36, 6, -12);
        canvas.fill(Shape.ellipse(38, 0.5, 3.4, 3), Palette.PLUM);
        fangs(canvas, (33, 6, 8), (24, 7, 5), (17, 7, 4));
        eye(canvas, 10, -4);
    }

    private static void direHead(Canvas canvas, bool strikes)
    {
        for (var i = 0; i < 6; i++)
        {
            // Each of the six tufts sits 9 lower than the last, from -16 to 29, and reaches
            // further back; the odd ones are 8 longer, which breaks up the outline. They come
            // before the wolf's head, which covers their roots.
            double back = i * 7, up = -16 + i * 9;
            wash(canvas, Shape.polygon(-6 - back * 0.4, up - 4, -34 - (i % 2) * 8, up - 14 + i * 4, -10, up + 10), 4, -0.2);
        }

        wolfHead(canvas, strikes);
        // Two pale slashes, drawn after the whole wolf's head so that they cross the eye as well.
        canvas.fill(Shape.stroke(1.8, 1, 8, -14, 15, -2).and(Shape.stroke(1.8, 1, 14, -12, 20, -1)), pale[2]);
    }

    /// <summary>
    /// The chimera's lion uses this head too, so a change made here shows on both beasts.
    /// </summary>
    private static void tigerHead(Canvas canvas, bool strikes)
    {
        wash(canvas, Shape.circle(-12, -17, 7), 4, -0.2);
        jaws(canvas, 27, 15, strikes ? 15 : 2);
        var skull = Shape.ellipse(0, -1, 20, 18).melt(Shape.ellipse(19, 4, 12, 9), 6);
        wash(canvas, skull, 10, 0.5, front =>
        {
            // Muzzle and stripes are cut to the skull, as their curves start outside it and would
            // otherwise stain the mane or the body behind.
            front.glaze(Shape.ellipse(19, 6, 11, 6.5).within(skull), pale[2]);
            front.glaze(Shape.curve(4, 1, -2, -20, 2, -12, 8, -10).and(Shape.curve(4, 1, -11, -17, -6, -8, 1, -6)).and(Shape.curve(4, 1, -20, -6, -10, -2, -4, 1)).and(Shape.curve(4, 1, -19, 5, -10, 6, -3, 8)).within(skull), Palette.PLUM);
        });
        wash(canvas, Shape.circle(-3, -19, 6.5), 4, 0.5);
        canvas.fill(Shape.ellipse(30, 0, 3.6, 3), Palette.PLUM);
        fangs(canvas, (25, 9, 11), (14, 10, 7));
        canvas.fill(Shape.stroke(1, 1, 22, 5, 42, -1).and(Shape.stroke(1, 1, 22, 7, 43, 7)), Palette.WHITE);
        eye(canvas, 12, -6);
    }

    private static void bearHead(Canvas canvas, bool strikes)
    {
        wash(canvas, Shape.circle(-14, -17, 8), 4, -0.2);
        jaws(canvas, 32, 15, strikes ? 14 : 2);
        wash(canvas, Shape.circle(0, 0, 21).melt(Shape.stroke(20, 13, 10, 4, 30, 6), 8), 11, 0.2);
        wash(canvas, Shape.circle(-1, -20, 7.5), 4, 0.4);
        canvas.fill(Shape.ellipse(35, 2.4, 4.6, 3.6), Palette.PLUM);
        fangs(canvas, (30, 11, 9), (20, 12, 6));
        eye(canvas, 13, -6, 2.5);
    }

    /// <summary>
    /// A main stem with three tines in front and one behind, joined into a single shape so that one
    /// edge runs round the whole antler and none crosses it at the forks.
    /// </summary>
    private static void antler(Canvas canvas, double x, double y, double lean, double tone)
    {
        var horn = Shape.curve(5.5, 2, x, y, x - 8 + lean, y - 18, x - 2 + lean, y - 36, x + 9 + lean, y - 46);
        foreach ((var up, var reach) in new[] { (12.0, 14.0), (24, 16), (36, 13) })
        {
            // Moves the root of a tine with the slant of the stem: with a lean of -6, the tine at
            // height 24 starts at x - 11 instead of x - 7.
            var at = x - 7 + lean * up / 36;
            horn = horn.and(Shape.curve(4, 1.2, at, y - up, at + reach * 0.7, y - up - 3, at + reach, y - up - 12));
        }

        horn = horn.and(Shape.curve(3.6, 1.2, x - 7 + lean, y - 26, x - 17 + lean, y - 32, x - 18 + lean, y - 42));
        canvas.layer(front => front.body(horn, pale, 2, tone), Palette.purple[1]);
    }

    private static void stagHead(Canvas canvas, bool strikes)
    {
        // The two antlers lean apart, -6 here and 4 for the near one, and stand on either side of
        // the skull's wash, with the darker tone for the far one.
        antler(canvas, -4, -10, -6, -0.6);
        wash(canvas, Shape.blob(-8, -6, -24, -10, -26, -2, -12, 2), 4, 0);
        jaws(canvas, 28, 8, strikes ? 4 : 1);
        wash(canvas, Shape.circle(0, 0, 12).melt(Shape.stroke(14, 8, 2, 1, 30, 7), 7), 7, 0.3);
        antler(canvas, 3, -9, 4, 0.4);
        canvas.fill(Shape.ellipse(33, 5, 2.4, 2), Palette.PLUM);
        eye(canvas, 8, -3, 2.4);
    }

    private static void qilinHead(Canvas canvas, bool strikes)
    {
        for (var i = 0; i < 6; i++)
        {
            // Locks start from 0.6 of their height, so six ends spread from -18 to 14 grow out of
            // a narrower neck. Odd locks reach 8 further back.
            double y = -16 + i * 8;
            canvas.layer(mane => mane.body(Shape.curve(11, 1, -4, y * 0.6, -18, y - 2, -32 - i % 2 * 8, y - 10), Palette.lotus, 4, 0.2), EDGE);
        }

        // The far horn; its twin follows the skull's wash, so the head stands between them.
        canvas.layer(horn => horn.body(Shape.curve(6, 1, -2, -10, -8, -26, -22, -38), pale, 3, 0.3), Palette.purple[1]);
        jaws(canvas, 32, 12, strikes ? 13 : 3);
        wash(canvas, Shape.circle(0, 0, 14).melt(Shape.stroke(16, 12, 4, 2, 32, 1), 7).melt(Shape.circle(33, -2, 6), 3), 8, 0.3);
        canvas.layer(horn => horn.body(Shape.curve(6, 1, 4, -10, 2, -26, -8, -42), pale, 3, 0.6), Palette.purple[1]);
        canvas.fill(Shape.curve(1.8, 0.8, 34, 2, 46, 6, 50, -4).and(Shape.curve(1.8, 0.8, 10, 16, 8, 26, 14, 34)), Palette.lotus[2]);
        fangs(canvas, (30, 6, 8), (20, 7, 5));
        eye(canvas, 11, -4);
    }

    private static void lionHead(Canvas canvas, bool strikes)
    {
        var mane = Billows.jagged(-4, 2, 40, 27, 13, 5);
        canvas.layer(front =>
        {
            front.body(mane, new Ramp(Palette.PLUM, Palette.RIM_DEEP, Palette.red[1], Palette.lotus[1], Palette.lotus[2]), 12, 0.1);
            for (var i = 0; i < 13; i++)
            {
                // Thirteen strands at equal angles around (-4, 2), the middle of the mane, running
                // from radius 16 to 30 and cut off where the jagged outline is nearer.
                var angle = i * 2 * Math.PI / 13 + 0.2;
                front.glaze(Shape.stroke(2, 1, -4 + Math.Cos(angle) * 16, 2 + Math.Sin(angle) * 16, -4 + Math.Cos(angle) * 30, 2 + Math.Sin(angle) * 30).within(mane), Palette.PLUM);
            }
        }, EDGE);
        tigerHead(canvas, strikes);
    }

    /// <summary>
    /// A second head for the back of a trunk, so it takes its place from the caller and doesn't
    /// move the origin. On a resting chimera it stands at (100, 71). Neck and horn come first, and
    /// the skull covers where they meet.
    /// </summary>
    private static void goatHead(Canvas canvas, double x, double y)
    {
        wash(canvas, Shape.curve(18, 12, x, y + 8, x - 6, y - 12, x + 2, y - 22), 6, -0.2);
        canvas.layer(horn => horn.body(Shape.curve(7, 1.4, x, y - 28, x - 12, y - 40, x - 26, y - 34, x - 24, y - 22), pale, 3, 0), Palette.purple[1]);
        wash(canvas, Shape.circle(x + 2, y - 22, 10).melt(Shape.stroke(12, 8, x + 4, y - 20, x + 20, y - 13), 5), 6, 0.2);
        wash(canvas, Shape.polygon(x + 12, y - 10, x + 18, y - 8, x + 10, y + 4), 3, 0);
        eye(canvas, x + 6, y - 24, 2);
    }

    /// <summary>
    /// Like the other tails, it starts a little to the right of the given root, inside the trunk,
    /// and grows to the left.
    /// </summary>
    private static void brushTail(Canvas canvas, double x, double y) => wash(canvas, Shape.blob(x + 8, y, x - 8, y - 12, x - 28, y - 14, x - 46, y - 2, x - 30, y + 4, x - 10, y + 8), 7, 0);

    private static void scutTail(Canvas canvas, double x, double y) => wash(canvas, Shape.blob(x + 4, y, x - 8, y - 12, x - 14, y - 8, x - 4, y + 8), 4, 0.4);

    /// <summary>
    /// The bands and the dark tip are passed as marks, so they are part of the tail's own layer and
    /// share its edge.
    /// </summary>
    private static void ropeTail(Canvas canvas, double x, double y) => wash(canvas, Shape.curve(9, 7, x + 4, y, x - 18, y - 2, x - 30, y - 18, x - 24, y - 36, x - 12, y - 40), 4, 0,
        front => front.glaze(Shape.stroke(4, 4, x - 14, y - 10, x - 14, y + 8).and(Shape.stroke(4, 4, x - 34, y - 14, x - 20, y - 10)).and(Shape.stroke(4, 4, x - 34, y - 28, x - 20, y - 28)).and(Shape.circle(x - 12, y - 40, 6)), Palette.PLUM));

    private static void flameTail(Canvas canvas, double x, double y)
    {
        for (var i = 0; i < 5; i++)
        {
            // The five flames fan upwards, their ends going from y + 14 to y - 34, while the tone
            // climbs from -0.4 to 0.4, so the topmost, drawn last, stands out.
            canvas.layer(front => front.body(Shape.curve(12, 1, x + 4, y, x - 12, y - 6 - i * 3, x - 30 - i % 2 * 8, y + 14 - i * 12), Palette.lotus, 4, 0.2 * i - 0.4), EDGE);
        }
    }

    /// <summary>
    /// The tortoise calls this as well, with a fixed root. The head is drawn over the end of the
    /// neck and moves with the same root.
    /// </summary>
    private static void snakeTail(Canvas canvas, double x, double y)
    {
        wash(canvas, Shape.curve(13, 8, x + 4, y, x - 18, y + 6, x - 32, y - 8, x - 20, y - 26, x - 26, y - 42), 5, 0);
        wash(canvas, Shape.blob(x - 36, y - 48, x - 26, y - 56, x - 8, y - 50, x - 10, y - 44, x - 24, y - 40), 5, 0.4);
        canvas.fill(Shape.stroke(1.6, 1, x - 9, y - 47, x, y - 46), Palette.red[2]);
        eye(canvas, x - 20, y - 50, 1.6);
    }

    private static void stripes(Canvas canvas, Shape trunk)
    {
        for (var i = 0; i < 7; i++)
        {
            // Stripes stand at fixed places on the canvas, from 46 to 124, and not relative to the
            // trunk. They run past its back, and the cut to the trunk gives them their length.
            double x = 46 + i * 13;
            canvas.glaze(Shape.curve(6, 1.2, x, 60, x + 4, 88, x - 3, 110).within(trunk), Palette.PLUM);
            canvas.glaze(Shape.curve(2.4, 1, x + 6, 66, x + 10, 92, x + 4, 108).within(trunk), EDGE);
        }
    }

    private static void bristles(Canvas canvas, Shape trunk)
    {
        for (var i = 0; i < 9; i++)
        {
            double x = 50 + i * 9;
            // Not cut to the trunk, unlike the marks of the other beasts, so the tufts rise above
            // the back and change its outline.
            canvas.fill(Shape.polygon(x, 96 - i, x - 16, 66 - i * 1.4, x + 12, 88 - i), ink[i % 2 + 1]);
            canvas.glaze(Shape.stroke(1.4, 1, x + 2, 90 - i, x - 10, 70 - i * 1.4), ink[5]);
        }

        // The trunk minus itself shrunk by 2 leaves a thin rim, laid over the roots of the tufts.
        canvas.glaze(trunk.minus(trunk.grow(-2)), ink[4]);
    }

    private static void scales(Canvas canvas, Shape trunk)
    {
        for (var i = 0; i < 60; i++)
        {
            // Five rows of twelve, every other row shifted by half a step. The divisions have to
            // stay whole: 13 is column 1 of row 1, which gives x 56 and y 82.
            double x = 44 + i % 12 * 8 + i / 12 % 2 * 4, y = 74 + i / 12 * 8;
            // The box leaves only the right-hand arc of each ring, which makes a scale of it; the
            // shrunken trunk keeps scales off the rim.
            canvas.glaze(Shape.ring(x, y, 4, 1.4).within(Shape.box(x - 1, y - 6, 7, 12)).within(trunk.grow(-3)), Palette.purple[2]);
        }
    }

    private static void spots(Canvas canvas, Shape trunk)
    {
        for (var i = 0; i < 16; i++)
        {
            // Two rows of eight, the second shifted by half a step; the noise lifts or lowers a
            // spot by a few pixels so that the rows don't look ruled.
            canvas.glaze(Shape.ellipse(46 + i % 8 * 10 + i / 8 * 5, 88 + i / 8 * 10 + 3 * Noise.at(8, i), 2.4, 2).within(trunk.grow(-2)), EDGE);
        }
    }

    /// <summary>A wing of feathers that fan out from the shoulder.</summary>
    private static void wing(Canvas canvas, double x, double y, double from, double to, double length, Ramp tips, double tone)
    {
        for (var row = 0; row < 2; row++)
        {
            // Nine long feathers first, then seven short ones over their roots.
            var count = row == 0 ? 9 : 7;
            for (var i = 0; i < count; i++)
            {
                // Dividing by count - 1 puts the first and last feathers exactly on the two
                // angles, which are in degrees; a row therefore needs at least two. Reach shrinks
                // by 42 percent on the way: with length 88, the first long feather measures 88 and
                // the last about 51.
                double at = (double)i / (count - 1), angle = (from + (to - from) * at) * Math.PI / 180, reach = length * (row == 0 ? 1 : 0.62) * (1 - 0.42 * at);
                double endX = x + Math.Cos(angle) * reach, endY = y + Math.Sin(angle) * reach, bend = 8 * (1 - at);
                // The middle point is pushed sideways from the straight line, by 8 for the first
                // feather and by nothing for the last, so the long ones curve most.
                var feather = Shape.curve(length * 0.14, 3, x + Math.Cos(angle) * 8, y + Math.Sin(angle) * 8, (x + endX) / 2 + bend * Math.Sin(angle), (y + endY) / 2 - bend * Math.Cos(angle), endX, endY);
                // The coloured tip is a circle around the end, cut to the feather. Rows use
                // tips[2] and tips[3], so the ramp passed in must reach that far.
                wash(canvas, feather, 4, tone + row * 0.4, front => front.glaze(Shape.circle(endX, endY, length * 0.16).within(feather), tips[row + 2]));
            }
        }

        // The shoulder comes last, to cover the point from which the feathers fan out.
        wash(canvas, Shape.ellipse(x, y, length * 0.17, length * 0.14), 6, tone + 0.4);
    }

    private static void eagle(Canvas canvas, bool strikes) => bird(canvas, strikes, Palette.purple, isPhoenix: false);

    private static void phoenix(Canvas canvas, bool strikes) => bird(canvas, strikes, Palette.lotus, isPhoenix: true);

    /// <summary>
    /// Draws far wing, tail, trunk, near wing, head and legs in that order. The flag changes the
    /// tail, adds a crest and decides whether the head is whitened, while the ramp colours only the
    /// wing tips.
    /// </summary>
    private static void bird(Canvas canvas, bool strikes, Ramp tips, bool isPhoenix)
    {
        double x = 96, y = strikes ? 104 : 100;
        (double from, double to) far = strikes ? (-62, -8) : (-50, 4), near = strikes ? (-112, -190) : (-128, -196);
        wing(canvas, x + 14, y - 10, far.from, far.to, 84, tips, -0.6);
        for (var i = 0; i < (isPhoenix ? 5 : 6); i++)
        {
            // Five plumes of the phoenix spread evenly around the middle, from -26 to 26; the six
            // of the eagle go from -14 to 21.
            double spread = (i - 2) * (isPhoenix ? 13 : 7);
            var plume = isPhoenix
                ? Shape.curve(9, 3, x - 14, y + 12, x - 44, y + 22 + spread * 0.8, x - 62, y + 44 + spread, x - 84 + i * i * 3, y + 30 + spread * 1.5)
                : Shape.curve(12, 6, x - 12, y + 12, x - 36, y + 26 + spread, x - 56, y + 34 + spread);
            wash(canvas, plume, 4, 0.1);
            if (isPhoenix)
            {
                // Repeats the last point of the plume's curve, so that the spot sits on its end.
                // Change both together. The square bends the row: for i from 0 to 4, x is 12, 15,
                // 24, 39 and 60.
                double tipX = x - 84 + i * i * 3, tipY = y + 30 + spread * 1.5;
                canvas.layer(front =>
                {
                    front.body(Shape.ellipse(tipX, tipY, 8, 6), Palette.lotus, 4, 0.2);
                    front.fill(Shape.circle(tipX, tipY, 3), Palette.fire[4]);
                }, EDGE);
            }
        }

        var trunk = Shape.ellipse(x, y, 32, 17).turn(-24, x, y).melt(Shape.stroke(22, 14, x + 16, y - 10, x + 40, y - 30), 8);
        wash(canvas, trunk, 10, 0.2);
        // The near angles run on past -180 on purpose. From -128 to -196 is a short sweep over the
        // back; writing the end as 164 would send the feathers round the other way.
        wing(canvas, x - 2, y - 6, near.from, near.to, 88, tips, 0);
        double headX = x + 44, headY = y - 34;
        if (isPhoenix)
        {
            for (var i = 0; i < 4; i++)
            {
                canvas.layer(crest => crest.body(Shape.curve(6, 1.4, headX - 2, headY - 6, headX - 10 - i * 4, headY - 20 + i * 4, headX - 18 - i * 5, headY - 30 + i * 11), Palette.lotus, 3, 0.3), EDGE);
            }
        }

        // Drawn ahead of the head, which covers its root. The lower half is added only in the
        // strike, and so the beak seems to open.
        canvas.layer(beak =>
        {
            beak.body(Shape.blob(headX + 8, headY - 7, headX + 20, headY - 5, headX + 27, headY + 3, headX + 25, headY + 12, headX + 20, headY + 5, headX + 8, headY + 6), Palette.brass, 4, 0.4);
            if (strikes)
            {
                beak.body(Shape.polygon(headX + 6, headY + 7, headX + 19, headY + 12, headX + 8, headY + 13), Palette.brass, 3, 0);
            }
        }, Palette.PLUM);
        wash(canvas, Shape.circle(headX, headY, 13), 8, 0.6, front =>
        {
            if (!isPhoenix)
            {
                // The first circle is wider than the head and so recolours all of it, streaks
                // included; the second leaves a lighter patch towards the back.
                front.glaze(Shape.circle(headX, headY, 14), pale[2]);
                front.glaze(Shape.circle(headX - 3, headY - 4, 9), pale[3]);
            }
        });
        eye(canvas, headX + 5, headY - 3, 2.6);
        foreach (var leg in new[] { 0.0, 14 })
        {
            double footX = x + (strikes ? 40 : 12) + leg, footY = y + (strikes ? 30 : 30) - leg * 0.4;
            canvas.layer(talon =>
            {
                talon.body(Shape.stroke(7, 5, x + 4 + leg, y + 12, footX, footY), Palette.brass, 3, 0);
                for (var i = -1; i <= 1; i++)
                {
                    talon.body(Shape.curve(4.4, 1, footX, footY, footX + 9, footY + i * 6, footX + 12, footY + 7 + i * 6), Palette.brass, 2, 0.3);
                }
            }, Palette.PLUM);
        }
    }

    /// <summary>A long body along a path, with a lighter belly and a row of marks on its back.</summary>
    private static void coil(Canvas canvas, Func<double, (double x, double y)> path, double thick, bool hasMane)
    {
        // Zero is the tail and one is the neck. The body begins at about 0.33 of the full
        // thickness, is thickest near 0.58 and still has about 0.65 where the head joins.
        double girth(double at) => thick * Math.Pow(Math.Sin(Math.PI * (0.08 + 0.72 * at)), 0.8);
        const int pieces = 26;
        // Drawn piece by piece, so that the later windings lie over the earlier ones.
        for (var i = 0; i < pieces; i++)
        {
            double from = (double)i / pieces, to = Math.Min(1, from + 2.2 / pieces);
            (var x, var y) = path(from + 0.5 / pieces);
            (var nextX, var nextY) = path(from + 0.7 / pieces);
            // Two close points give the direction of the path. It has to move between them, as the
            // length divides in the next line.
            double dx = nextX - x, dy = nextY - y, length = Math.Sqrt(dx * dx + dy * dy), size = girth(from + 0.5 / pieces);
            double upX = dy / length, upY = -dx / length;
            if (hasMane)
            {
                // The fin stands on the side to the left of travel, which is up while the body
                // runs to the right. Its points are set backwards along the path, so it leans
                // towards the tail.
                canvas.layer(fin => fin.body(Shape.polygon(x + upX * size * 0.3 - dx / length * 5, y + upY * size * 0.3 - dy / length * 5, x + upX * size * 0.95 - dx / length * 9, y + upY * size * 0.95 - dy / length * 9,
                    x + upX * size * 0.3 + dx / length * 7, y + upY * size * 0.3 + dy / length * 7), Palette.lotus, 3, 0.2), EDGE);
            }

            // Fins and edges of the whole body are finished before the ink of the second loop. The
            // ink then covers the middle of these wider bands, and the extra 2.4 is left as an
            // outline.
            canvas.fill(Strokes.band(path, at => girth(at) + 2.4, from, to), EDGE);
        }

        for (var i = 0; i < pieces; i++)
        {
            double from = (double)i / pieces, to = Math.Min(1, from + 1.5 / pieces);
            (double, double) offset(double at, double side)
            {
                (var x, var y) = path(at);
                (var nextX, var nextY) = path(at + 0.01);
                // Looks 0.01 ahead, so a path must also answer for values just above 1. The tiny
                // addend keeps the division defined.
                double dx = nextX - x, dy = nextY - y, length = Math.Sqrt(dx * dx + dy * dy) + 1e-9;
                return (x + dy / length * side * girth(at), y - dx / length * side * girth(at));
            }

            canvas.fill(Strokes.band(path, girth, from, to), ink[2]);
            // Negative sides lie towards the belly and positive ones towards the back, in parts of
            // the girth. Alternating two colours piece by piece gives the belly its plates.
            canvas.fill(Strokes.band(at => offset(at, -0.3), at => girth(at) * 0.34, from, to), i % 2 == 0 ? pale[1] : Palette.purple[1]);
            canvas.fill(Strokes.band(at => offset(at, 0.24), at => girth(at) * 0.26, from, to), ink[4]);
            canvas.fill(Strokes.band(at => offset(at, 0.36), at => girth(at) * 0.1, from, to), ink[5]);
            // Marks every other piece and passes over the thin end: at thickness 25 or 27 only the
            // very first piece is below the limit.
            if (i % 2 == 0 && girth(from) > 9)
            {
                (var x, var y) = path(from);
                canvas.fill(Shape.ring(x, y, girth(from) * 0.2, 1.3), ink[0]);
            }
        }
    }

    /// <summary>
    /// The path ends where the head belongs, so changing its formula moves the head too. At rest it
    /// ends near (108, 87), in the strike near (144, 62), where the sideways swing in y has faded
    /// to nothing.
    /// </summary>
    private static void serpent(Canvas canvas, bool strikes)
    {
        (double x, double y) path(double at) => strikes
            ? (22 + 116 * at + 14 * Math.Sin(at * 9), 142 - 80 * at * at + 22 * Math.Sin(at * 10 + 0.6) * (1 - at))
            : (20 + 112 * at + 24 * Math.Sin(at * 11), 140 - 66 * at + 16 * Math.Cos(at * 12));
        coil(canvas, path, 25, hasMane: false);
        (var x, var y) = path(1);
        canvas.inner(x + 4, y - 2, 1.1);
        wash(canvas, Shape.blob(-26, 20, -24, -8, -8, -20, 6, -12, 4, 10, -8, 24), 8, 0.1, front =>
            front.glaze(Shape.ellipse(-12, 4, 4, 7).and(Shape.ellipse(-20, 6, 2.6, 5)), EDGE));
        jaws(canvas, 30, 9, strikes ? 18 : 3);
        wash(canvas, Shape.blob(-10, -8, 4, -13, 20, -8, 33, 0, 30, 7, 8, 8, -8, 7), 7, 0.5);
        canvas.fill(Shape.curve(2, 1.4, 26, 9, 38, 12, 45, 7).and(Shape.curve(1.6, 1.2, 38, 12, 43, 13, 46, 15)), Palette.red[2]);
        fangs(canvas, (27, 6, 12), (18, 7, 6));
        eye(canvas, 10, -3, 2.8);
        // Undoes the move and the scale together. The shift is divided by 1.1 because it is now
        // measured in the enlarged units; the numbers must match those of the first call.
        canvas.inner(-(x + 4) / 1.1, -(y - 2) / 1.1, 1 / 1.1);
    }

    private static void dragon(Canvas canvas, bool strikes)
    {
        (double x, double y) path(double at) => strikes
            ? (18 + 100 * at + 18 * Math.Sin(at * 8.4), 128 - 60 * at + 34 * Math.Sin(at * 9.4 + 0.4) * (1 - at * 0.7))
            : (16 + 104 * at + 16 * Math.Sin(at * 9), 122 - 44 * at + 30 * Math.Cos(at * 9.6) * (1 - at * 0.6));
        // Legs hang from two points of the path, so they follow the body in both poses, and are
        // drawn first so that the coil hides their tops.
        foreach (var at in new[] { 0.34, 0.68 })
        {
            (var legX, var legY) = path(at);
            double footX = legX + 22, footY = legY + 30;
            wash(canvas, Shape.curve(13, 8, legX, legY, legX + 4, legY + 20, footX, footY), 4, -0.2);
            for (var i = -1; i <= 2; i++)
            {
                canvas.fill(Shape.curve(3.6, 0.8, footX, footY, footX + 8, footY + i * 5 - 2, footX + 11, footY + 5 + i * 5), Palette.WHITE);
            }
        }

        coil(canvas, path, 27, hasMane: true);
        (var x, var y) = path(1);
        canvas.inner(x + 3, y - 2, 1.12);
        for (var i = 0; i < 7; i++)
        {
            // Seven locks turn from -150 to 102 degrees around the skull, every other one 8
            // longer, and are covered at the root by the head that follows.
            double turn = -150 + i * 42, reach = 34 + i % 2 * 8, angle = turn * Math.PI / 180;
            canvas.layer(mane => mane.body(Shape.curve(12, 1, -4, 0, -8 + Math.Cos(angle) * reach * 0.5, Math.Sin(angle) * reach * 0.6, -14 + Math.Cos(angle) * reach, Math.Sin(angle) * reach - 4), Palette.lotus, 4, 0.1), EDGE);
        }

        canvas.layer(horn => horn.body(Shape.curve(7, 1.2, 0, -10, -14, -22, -34, -24).and(Shape.curve(4, 1, -14, -22, -18, -32, -28, -38)), pale, 3, 0.3), Palette.purple[1]);
        jaws(canvas, 37, 11, strikes ? 17 : 5);
        wash(canvas, Shape.circle(0, 0, 15).melt(Shape.stroke(16, 12, 4, 0, 34, 2), 6).melt(Shape.circle(36, -3, 7), 4), 8, 0.4);
        canvas.layer(horn => horn.body(Shape.curve(7, 1.2, 6, -10, -4, -26, -22, -36).and(Shape.curve(4, 1, -5, -27, -6, -36, -14, -44)), pale, 3, 0.6), Palette.purple[1]);
        canvas.fill(Shape.curve(2.4, 0.8, 38, 2, 50, 10, 44, 24, 52, 30).and(Shape.curve(2.4, 0.8, 36, -6, 48, -14, 44, -26, 50, -32)), Palette.lotus[2]);
        fangs(canvas, (36, 7, 10), (26, 8, 6), (18, 8, 5));
        canvas.fill(Shape.circle(40, -5, 1.6), Palette.PLUM);
        eye(canvas, 13, -5, 3.2);
        // Must mirror the move made before the mane, with the same offsets and 1.12.
        canvas.inner(-(x + 3) / 1.12, -(y - 2) / 1.12, 1 / 1.12);
    }

    private static void tortoise(Canvas canvas, bool strikes)
    {
        double lift = strikes ? -10 : 0;
        snakeTail(canvas, 52, 112);
        foreach ((var x, var y, var tone) in new[] { (138.0, 134.0, -0.8), (66.0, 138.0, -0.8), (126, 142, 0.2), (52, 146, 0.2) })
        {
            // Only what stands to the right of 100 is raised. The top of the leg stays at 122
            // under the shell, so in the strike a front leg shortens while its foot goes up by 10.
            var high = x > 100 ? lift : 0;
            wash(canvas, Shape.curve(26, 20, x - 8, 122, x, 132 + high, x + 6, y + 14 + high), 7, tone);
            for (var i = 0; i < 3; i++)
            {
                canvas.fill(Shape.curve(4, 1, x + 6 + i * 5, y + 20 + high, x + 10 + i * 5, y + 22 + high, x + 12 + i * 5, y + 27 + high), Palette.WHITE);
            }
        }

        // The neck rises with the head but starts at a fixed point, and the shell drawn next
        // covers that start.
        wash(canvas, Shape.curve(25, 19, 130, 112, 148, 106 + lift, 160, 92 + lift), 8, 0.1);
        var dome = Shape.blob(30, 122, 36, 92, 60, 68, 94, 60, 126, 72, 146, 100, 148, 122, 90, 130);
        wash(canvas, dome, 18, 0.1, front =>
        {
            foreach ((var x, var y, var size) in new[] { (92.0, 84.0, 17.0), (62, 94, 15), (121, 96, 15), (78, 112, 13), (106, 113, 13), (48, 114, 10), (134, 115, 10) })
            {
                // Six corners, 60 degrees apart, pressed to 0.8 of their height so that the plates
                // seem to lie on a rounded shell.
                var plate = Shape.polygon([.. Enumerable.Range(0, 6).SelectMany(i => new[] { x + Math.Cos(i * Math.PI / 3) * size, y + Math.Sin(i * Math.PI / 3) * size * 0.8 })]);
                front.glaze(plate.within(dome), ink[4]);
                // The plate minus itself shrunk by 2 is its border. It follows the fill, and every
                // layer is cut to the dome because the outer plates stick out.
                front.glaze(plate.minus(plate.grow(-2)).within(dome), EDGE);
                front.glaze(plate.scale(0.42, x, y).within(dome), ink[5]);
            }
        });
        // The rim closes the lower edge of the dome and lies over the tops of the legs.
        wash(canvas, Shape.curve(13, 13, 30, 122, 90, 132, 150, 121), 5, 0.5);
        canvas.inner(164, 86 + lift, 0.92);
        jaws(canvas, 20, 11, strikes ? 12 : 1);
        wash(canvas, Shape.circle(0, 0, 15).melt(Shape.ellipse(14, 3, 11, 8), 5), 8, 0.4);
        eye(canvas, 8, -4, 2.6);
        // Divides the shift by 0.92 for the same reason as with the serpent, so the canvas leaves
        // as it came.
        canvas.inner(-164 / 0.92, -(86 + lift) / 0.92, 1 / 0.92);
    }
}
