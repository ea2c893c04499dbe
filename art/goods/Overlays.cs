/*
 * Paints wearable ornaments as sprite sheets and serves them under numbers that count up from
 * `FIRST`. `add` registers the pictures and `list` reports the same numbers with their fields, so
 * both must run through `all` and the two extras after it in one order. For an entry of `all`,
 * `draw` calls its layer painters by beat, facing and pose, while `cloud` and `plate` fill
 * canvases of their own. All three end in `pack`, which crops the canvases into one atlas and
 * places the pieces relative to the feet. In the painters y grows downwards, so what lies above
 * the feet is negative.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Effects.Templates;

namespace Vardeen.Art.Goods;

/// <summary>
/// Fashion that is drawn over or instead of a part of its wearer, one of each kind. It comes from the server, with
/// frames for the six poses of each facing: down, up and left.
/// </summary>
public static class Overlays
{
    /// <summary>
    /// The eight entries of `all` take 201 to 208, the cloud 209 and the plate 210. Putting an
    /// entry into `all` moves the numbers of everything after it, the cloud and the plate included.
    /// </summary>
    public const int FIRST = 201;

    /// <summary>
    /// `drawingOfFrame` must have as many entries, since `draw` reads it with frames 0 to 5.
    /// </summary>
    private const int FRAMES = 6;

    /// <summary>
    /// This order is the order of the frames in a sheet, for `draw` as well as for `cloud`.
    /// </summary>
    private static readonly Facing[] facings = [Facing.Down, Facing.Up, Facing.Left];
    /// <summary>
    /// Frames 0 and 1 show the same drawing and can differ only by the sway. `draw` caps the value
    /// at `drawings - 1`, so three drawings give 0, 0, 1, 2, 2, 2 and a single one gives 0
    /// throughout.
    /// </summary>
    private static readonly int[] drawingOfFrame = [0, 0, 1, 2, 3, 4];

    /// <summary>Draws one layer of one pose; `beat` counts the rounds of an overlay that moves by itself.</summary>
    private delegate void Layer(Canvas canvas, Facing facing, int drawing, int beat);

    /// <summary>One kind of fashion: the field that carries its number, and what lies behind and in front of the wearer.</summary>
    private sealed record Fashion(string field, string name, Layer? back, Layer? front)
    {
        /// <summary>
        /// Each beat repeats all 18 frames, so three beats make a sheet of 54. The painter receives
        /// 0 to `beats - 1`, and must have a shape for every one of them.
        /// </summary>
        public int beats { get; init; } = 1;

        /// <summary>Legs and clouds keep to the ground while the body breathes.</summary>
        public bool isGrounded { get; init; }

        /// <summary>How many drawings of a pose differ: all of them, or only the first.</summary>
        public int drawings { get; init; } = 1;
    }

    /// <summary>
    /// `with` changes a copy, so the wardrobe keeps its own outfit 8, and whatever isn't named here
    /// still comes from it. The robe and the boots both use this outfit, which keeps their colours
    /// matched when they are worn together.
    /// </summary>
    private static readonly Outfit emperor = Wardrobe.outfits[8] with
    {
        cloth = Dyes.gold,
        trim = Dyes.scarlet,
        sleeve = Dyes.gold,
        trousers = Dyes.scarlet,
        boots = Dyes.night,
    };

    /// <summary>
    /// The three empty delegates replace what outfit 0 has in those places, so that none of its
    /// ornaments show on the fur.
    /// </summary>
    private static readonly Outfit panda = Wardrobe.outfits[0] with
    {
        cloth = Dyes.snow,
        trim = Dyes.snow,
        sleeve = Dyes.night,
        trousers = Dyes.night,
        boots = Dyes.night,
        glove = Dyes.night,
        coat = new Coat(13, 12, 14, 9),
        sewn = static (_, _, _) => { },
        shoulders = static (_, _, _) => { },
        behind = static (_, _, _) => { },
    };

    /// <summary>
    /// `drawings` has to suit the painter. The painters that ignore `drawing` keep the default 1
    /// and share a canvas between poses, while those that hand it on to `Tailor` need 5, or the
    /// later poses would repeat an earlier one.
    /// </summary>
    private static readonly Fashion[] all =
    [
        new("idWeaPon", "Thanh quang kiếm", null, lightBlade) { drawings = 3 },
        new("idPhiPhong", "Phi phong long vân", capeBehind, capeFront) { beats = 2 },
        new("idHair", "Tóc lửa", null, fireHair) { beats = 3 },
        new("idBody", "Long bào", null, (canvas, facing, drawing, _) => Tailor.body(canvas, facing, drawing, emperor)) { drawings = 5 },
        new("idLeg", "Hài rồng", null, (canvas, facing, drawing, _) => Tailor.legs(canvas, facing, drawing, emperor)) { drawings = 5, isGrounded = true },
        new("idBienhinh", "Gấu trúc", null, pandaSuit) { drawings = 5 },
        new("idWing", "Cánh tiên hoa", petalWings, null) { beats = 3 },
        new("idMatna", "Mặt nạ cáo", null, foxMask),
    ];

    public static void add(Gallery gallery)
    {
        for (var i = 0; i < all.Length; i++)
        {
            // The lambda needs a variable of its own for each round. Had it captured `i`, which
            // the whole loop shares, a call after the loop would look for `all[8]` and fail.
            var fashion = all[i];
            gallery.serve($"/effects/113/{FIRST + i}", () => draw(fashion));
        }

        // The two extras follow `all` directly, in the order in which `list` appends `idHorse` and
        // `idName`. Swapping them in one place alone would give the field of one the picture of
        // the other.
        gallery.serve($"/effects/113/{FIRST + all.Length}", cloud);
        gallery.serve($"/effects/113/{FIRST + all.Length + 1}", plate);
    }

    /// <summary>What the server has to know: which number goes into which field of whom it dresses.</summary>
    public static IEnumerable<(int id, string field, string name)> list() =>
        all.Select(fashion => (fashion.field, fashion.name)).Append(("idHorse", "Mây ngũ sắc")).Append(("idName", "Bảng vàng phượng hoàng")).Select((entry, i) => (FIRST + i, entry.Item1, entry.Item2));

    /// <summary>
    /// Goes through beats, then facings, then poses, and that nesting is the frame order of the
    /// sheet: frame 2 of facing Up in beat 1 is number 18 + 6 + 2 = 26. `canvases` holds the
    /// distinct pictures, while `frames` holds references to them by index, with a shift for each.
    /// </summary>
    private static Sheet draw(Fashion fashion)
    {
        var canvases = new List<Canvas>();
        var frames = new List<List<(int drawn, bool isBehind, int x, int y)>>();
        for (var beat = 0; beat < fashion.beats; beat++)
        {
            foreach (var facing in facings)
            {
                // Remembers what is painted for one beat and one facing. It starts empty for each
                // facing because its key names neither, and a cache that lived longer would return
                // the picture of another side.
                var drawn = new Dictionary<(int drawing, bool isBehind), int>();
                for (var frame = 0; frame < FRAMES; frame++)
                {
                    var drawing = Math.Min(drawingOfFrame[frame], fashion.drawings - 1);
                    (var x, var y) = fashion.isGrounded ? (0, 0) : Pose.sway(facing, frame);
                    // The sway is kept as a shift of the part and not painted into the canvas,
                    // which lets frames 0 and 1 use one picture at two places.
                    var parts = new List<(int, bool, int, int)>();
                    foreach ((var layer, var isBehind) in new[] { (fashion.back, true), (fashion.front, false) })
                    {
                        // A kind without this layer adds no part at all, so a frame may consist of
                        // one part or two.
                        if (layer == null)
                        {
                            continue;
                        }

                        if (!drawn.TryGetValue((drawing, isBehind), out var index))
                        {
                            var canvas = PartSheet.blank();
                            layer(canvas, facing, drawing, beat);
                            // The index is taken before the canvas is added, when the count is
                            // still the place it will get.
                            drawn[(drawing, isBehind)] = index = canvases.Count;
                            canvases.Add(canvas);
                        }

                        parts.Add((index, isBehind, x, y));
                    }

                    frames.Add(parts);
                }
            }
        }

        return pack([.. canvases], [.. frames.Select(parts => parts.ToArray())], 5);
    }

    /// <summary>
    /// Crops each canvas to its box, packs the boxes into an atlas of the given number of columns
    /// and turns the references into parts. The index in `drawn` counts for `canvases`, `boxes` and
    /// `places` alike, so the three must stay in the same order.
    /// </summary>
    private static Sheet pack(Canvas[] canvases, (int drawn, bool isBehind, int x, int y)[][] frames, int columns)
    {
        Box[] boxes = [.. canvases.Select(Box.around)];
        (var atlas, var places) = Box.pack(canvases, boxes, columns);
        // A crop loses its place on the canvas, so the corner of its box is measured from the feet
        // again. The feet are halved to match the boxes, but the shifts are added whole: a sway of
        // 1 is one unit of the sheet, not of the painters.
        Part[][] parts = [.. frames.Select(frame => frame.Select(part => new Part(part.drawn, boxes[part.drawn].x - PartSheet.FEET_X / 2 + part.x, boxes[part.drawn].y - PartSheet.FEET_Y / 2 + part.y, part.isBehind)).ToArray())];
        // The last list names the frames 0, 1, 2 and so on, which means that they play in the
        // order in which they were built.
        return new Sheet(atlas, layered([.. boxes.Select((box, i) => (places[i].x, places[i].y, box.width, box.height))], parts, [.. Enumerable.Range(0, frames.Length)]));
    }

    /// <summary>A sword of light, longer than the one it hides.</summary>
    private static void lightBlade(Canvas canvas, Facing facing, int drawing, int beat)
    {
        (var x, var y, _, _) = Pose.hands(Grip.Blade, facing, drawing);
        // The sword is painted upright round its grip at 0, 0, then `stamp` brings it to the hand.
        // The angle is picked by the number behind `Facing`, so the three angles depend on the
        // order of that enum.
        Weapons.stamp(canvas, static (front, _) =>
        {
            front.body(Shape.polygon(-4.6, -8, -5.4, -40, 0, -52, 5.4, -40, 4.6, -8), new Ramp(Palette.water[0], Palette.water[2], Palette.water[4], Palette.water[5], Palette.WHITE), 4, 0.8);
            front.fill(Shape.stroke(2, 1, 0, -10, 0, -46), Palette.WHITE);
            // Guard, grip and gem come after the blade to cover its lower end, which reaches down
            // to -8.
            front.body(Shape.curve(5, 2, 0, -7, -8, -9, -13, -16).and(Shape.curve(5, 2, 0, -7, 8, -9, 13, -16)), Dyes.gold, 2, 0.4);
            front.body(Shape.stroke(4.4, 4.4, 0, -5, 0, 7), Dyes.violet, 2, 0.2);
            front.body(Shape.circle(0, -8, 3.4), Dyes.violet, 3, 0.8);
        }, 0, x, y, new[] { -32, 32, -48 }[(int)facing], Palette.water[0]);
    }

    private static void capeBehind(Canvas canvas, Facing facing, int drawing, int beat)
    {
        // With two beats the wind is 0 or 4. Seen from the left the far hem moves from 27 to 31,
        // and from the front both sides widen by 2.
        double wind = beat * 4;
        // From behind, the cape hides its wearer and so belongs to `capeFront`. Painting it here
        // too would let a second cape show behind.
        if (facing == Facing.Up)
        {
            return;
        }

        canvas.layer(front => front.body(facing == Facing.Left
            ? Shape.blob(0, -39, 10, -36, 23 + wind, -16, 27 + wind, -4, 16, -3, 5, -8, 0, -20)
            : Shape.blob(-12, -38, 12, -38, 20, -18, 24 + wind * 0.5, -3, 10, -5, 0, -2, -10, -5, -24 - wind * 0.5, -3, -20, -18), Dyes.scarlet, 7, -0.6), Dyes.OUTLINE);
    }

    private static void capeFront(Canvas canvas, Facing facing, int drawing, int beat)
    {
        double wind = beat * 4;
        if (facing == Facing.Up)
        {
            canvas.layer(front =>
            {
                var cape = Shape.blob(-12, -39, 12, -39, 18, -20, 23 + wind * 0.5, -2, 8, -4, 0, -1, -8, -4, -23 - wind * 0.5, -2, -18, -20);
                front.body(cape, Dyes.scarlet, 8, 0.2);
                // Cutting a shrunken cape out of the whole one leaves a rim 2.4 wide. The box
                // keeps of it what lies below -16, so the hem gets a gold border and the shoulders
                // don't.
                front.glaze(cape.minus(cape.grow(-2.4)).within(Shape.box(-40, -16, 80, 30)), Dyes.gold[3]);
                front.glaze(Shape.curve(3, 1.4, -7, -12, -9, -20, 1, -21, 6, -26, 0, -31, -6, -28).within(cape), Dyes.gold[3]);
                front.glaze(Shape.circle(-6, -28, 2.8).and(Shape.curve(1.6, 1, 6, -18, 9, -13, 5, -10)), Dyes.gold[4]);
            }, Dyes.OUTLINE);
            return;
        }

        // From the front and the left, the cloth hangs in `capeBehind`, and what remains here is
        // the collar with its clasp, moved by 3 towards the face in the side view.
        double x = facing == Facing.Left ? -3 : 0;
        canvas.layer(front => front.body(Shape.curve(6, 6, x - 11, -36, x, -33, x + 11, -36), Dyes.cream, 3, 0.2), Dyes.OUTLINE);
        canvas.layer(front => front.body(Shape.circle(x - 1, -33, 3.4), Dyes.gold, 3, 0.5), Dyes.OUTLINE);
    }

    /// <summary>Hair that burns upwards, round the brow and over the back of the head.</summary>
    private static void fireHair(Canvas canvas, Facing facing, int drawing, int beat)
    {
        double side = facing == Facing.Left ? 3 : 0;
        // Three rows of flames, one on top of the other, each shorter and narrower than the last,
        // so that the outer colours stay visible round the inner ones.
        for (var layer = 0; layer < 3; layer++)
        {
            for (var i = 0; i < 9; i++)
            {
                // `at` runs from -1 to 1 across the head. A middle flame with `lick` at 0 is 29
                // tall in the first row, 22 in the second and 15 in the third, and the outermost
                // start at 20. Dividing the beat by 3 spreads one full wave over the three beats,
                // so the last leads back into the first; another number of beats would need
                // another divisor.
                double at = (i - 4) / 4.0, lick = Math.Sin((beat / 3.0 + i * 0.31) * 2 * Math.PI), tall = (29 + 5 * lick - 9 * at * at) * (1 - 0.24 * layer);
                double foot = side + at * 19, tip = foot + at * 7 + (facing == Facing.Left ? 9 : 0) + 2.4 * lick;
                // The integer division makes the colours 1, 2 and 4, a larger step for the
                // innermost row.
                canvas.fill(Shape.curve(11 - 2.6 * layer, 1, foot, -60 - 6 * (1 - at * at), (foot + tip) / 2, -64 - tall * 0.5, tip, -62 - tall), Palette.fire[layer + 1 + layer / 2]);
            }
        }

        // The cap comes after the flames and covers their roots. From behind it reaches down to
        // the neck, while the other two shapes leave the face open.
        var cap = facing switch
        {
            Facing.Up => Shape.blob(-21, -60, 0, -73, 21, -60, 19, -45, 0, -38, -19, -45),
            Facing.Down => Shape.blob(-21, -52, -20, -66, 0, -74, 20, -66, 21, -52, 15, -61, 6, -58, 0, -63, -7, -58, -15, -61),
            _ => Shape.blob(-17, -58, -14, -68, 3, -74, 19, -66, 22, -48, 14, -40, 8, -50, 6, -58, -4, -59, -10, -62),
        };
        canvas.layer(front =>
        {
            front.body(cap, new Ramp(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.fire[2], Palette.fire[3]), 6, 0.5);
            front.glaze(Shape.curve(2, 1, -12, -64, -4, -69, 5, -70), Palette.fire[4]);
        }, Palette.RIM_DEEP);
    }

    /// <summary>A whole panda, whose open jaws leave the wearer's eyes free.</summary>
    private static void pandaSuit(Canvas canvas, Facing facing, int drawing, int beat)
    {
        // Legs, body, ears and head are painted from back to front, so the head hides the neck of
        // the suit and the lower part of the ears.
        Tailor.legs(canvas, facing, drawing, panda);
        Tailor.body(canvas, facing, drawing, panda);
        double x = facing == Facing.Left ? 1 : 0;
        void layer(Shape shape, Ramp ramp, double depth, double tone) => canvas.layer(front => front.body(shape, ramp, depth, tone), Dyes.OUTLINE);
        // In the side view one ear is enough, set towards the back of the head.
        foreach (var ear in facing == Facing.Left ? new[] { 12.0 } : [-17.0, 17])
        {
            layer(Shape.circle(x + ear, -73, 8), Dyes.night, 4, 0);
        }

        layer(facing == Facing.Left ? Shape.blob(-21, -55, -15, -72, 3, -78, 20, -70, 24, -54, 17, -40, 0, -36, -15, -40) : Shape.blob(-24, -54, -18, -72, 0, -79, 18, -72, 24, -54, 17, -40, 0, -36, -17, -40), Dyes.snow, 8, 0);
        // From behind there is a tail in place of a face, hence the early return.
        if (facing == Facing.Up)
        {
            layer(Shape.circle(0, -16, 5), Dyes.snow, 4, 0);
            return;
        }

        if (facing == Facing.Left)
        {
            canvas.fill(Shape.ellipse(-9, -67, 5, 4).turn(-20, -9, -67), Dyes.night[1]);
            canvas.fill(Shape.circle(-10, -67, 1.4), Palette.WHITE);
            layer(Shape.polygon(-21, -62, -4, -61, 4, -50, 0, -40, -14, -38, -20, -46), Dyes.skin, 5, 0.3);
            canvas.fill(Shape.ellipse(-20, -65, 3, 2), Palette.PLUM);
            return;
        }

        // `side` mirrors position and tilt together, which makes the patches slope outwards alike.
        // The white dot sits 1 nearer the middle than its patch.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.fill(Shape.ellipse(side * 9, -68, 5, 4).turn(side * 25, side * 9, -68), Dyes.night[1]);
            canvas.fill(Shape.circle(side * 8, -68, 1.5), Palette.WHITE);
        }

        canvas.fill(Shape.ellipse(0, -65, 3, 2), Palette.PLUM);
        // The open jaws are a patch in the colour of skin painted over the head, not a hole in it.
        layer(Shape.blob(-16, -58, 0, -62, 16, -58, 15, -46, 8, -39, 0, -38, -8, -39, -15, -46), Dyes.skin, 5, 0.3);
        layer(Shape.ellipse(0, -20, 8, 8), Dyes.cream, 5, 0.3);
    }

    /// <summary>Four petals behind the shoulders, that open and close.</summary>
    private static void petalWings(Canvas canvas, Facing facing, int drawing, int beat)
    {
        // Has one entry for each of the three beats of this kind, so raising `beats` in `all`
        // needs another entry here.
        var open = new[] { 0.0, 10, 20 }[beat];
        // In the side view the wearer looks left, so the one pair of petals that is drawn points
        // right, away from the back.
        int[] sides = facing == Facing.Left ? [1] : [-1, 1];
        foreach (var side in sides)
        {
            // A positive angle points down. The lower petal goes from 24 to 34 degrees and the
            // upper from -38 to -18, so the gap between them shrinks from 62 to 52 as they sink.
            // The pink one comes second and overlaps the violet.
            foreach ((var turn, var length, var ramp) in new[] { (24.0 + open * 0.5, 30.0, Dyes.violet), (-38 + open, 44, Dyes.pink) })
            {
                double angle = turn * Math.PI / 180, x = side * 4, y = -31;
                (double, double) path(double at) => (x + side * Math.Cos(angle) * length * at, y + Math.Sin(angle) * length * at);
                canvas.layer(petal =>
                {
                    // The width is zero at both ends of the petal. The power of 1.3 moves the
                    // widest place from the middle to about 0.59 of the length, which makes the
                    // petal fuller towards its tip.
                    var shape = Strokes.band(path, at => length * 0.5 * Math.Sin(Math.PI * Math.Pow(at, 1.3)));
                    petal.body(shape, ramp, 6, 0.3);
                    petal.glaze(Strokes.band(path, at => 2 * (1 - at) + 0.8), ramp[1]);
                    (var tipX, var tipY) = path(0.74);
                    petal.glaze(Shape.circle(tipX, tipY, 3.4).within(shape), Dyes.gold[4]);
                }, Dyes.OUTLINE);
            }
        }
    }

    private static void foxMask(Canvas canvas, Facing facing, int drawing, int beat)
    {
        // From behind nothing of the mask is visible but its ribbon.
        if (facing == Facing.Up)
        {
            canvas.fill(Shape.curve(2, 2, -19, -55, 0, -53, 19, -55), Dyes.scarlet[2]);
            return;
        }

        var isSide = facing == Facing.Left;
        double x = isSide ? -7 : 0;
        canvas.layer(front =>
        {
            // Ears and face share one layer and thus one outline, with no line between them. The
            // face is painted last and covers the feet of the ears.
            foreach (var ear in isSide ? new[] { -1.0, 9 } : [-13.0, 13])
            {
                front.body(Shape.polygon(x + ear - 6, -62, x + ear + (isSide ? 2 : Math.Sign(ear) * 3), -79, x + ear + 6, -62), Dyes.snow, 3, 0);
                front.fill(Shape.polygon(x + ear - 2.4, -64, x + ear + (isSide ? 2 : Math.Sign(ear) * 2), -74, x + ear + 3, -64), Dyes.scarlet[2]);
            }

            front.body(isSide
                ? Shape.blob(-21, -53, -19, -64, -6, -67, 7, -62, 8, -50, -4, -43, -17, -41, -25, -45)
                : Shape.blob(-19, -60, 0, -66, 19, -60, 17, -50, 6, -42, 0, -38, -6, -42, -17, -50), Dyes.snow, 6, 0.2);
        }, Dyes.OUTLINE);
        foreach (var eye in isSide ? new[] { -13.0, -1 } : [-8.5, 8.5])
        {
            // The sign mirrors the eyes: the left one at -8.5 runs from -3.5 near the nose up to
            // -14.5 at the temple. In the side view both lean the same way, as they belong to one
            // profile.
            double lean = isSide ? -1 : Math.Sign(eye);
            canvas.fill(Shape.polygon(eye - lean * 5, -51, eye - lean * 1, -55, eye + lean * 6, -57, eye + lean * 2, -51.6), Palette.PLUM);
            canvas.fill(Shape.stroke(1.6, 1, eye - lean * 2, -57, eye + lean * 6, -60), Dyes.scarlet[2]);
        }

        canvas.fill(isSide ? Shape.circle(-23, -46, 2) : Shape.ellipse(0, -42.4, 2.4, 1.7), Palette.PLUM);
        canvas.fill(isSide ? Shape.polygon(-12, -63, -8, -66, -6, -60) : Shape.polygon(-3, -63, 3, -63, 0, -57), Dyes.scarlet[2]);
        canvas.fill(isSide ? Shape.stroke(1.2, 1, -12, -46, -3, -47) : Shape.stroke(1.2, 1, -14, -49, -7, -46).and(Shape.stroke(1.2, 1, 14, -49, 7, -46)), Dyes.scarlet[2]);
    }

    /// <summary>Rose, gold, jade, azure and violet, each from its shaded side to its light.</summary>
    private static readonly Ramp[] hues =
    [
        new(Palette.lotus[1], Palette.lotus[2], Palette.lotus[3], Palette.CREAM), new(Palette.brass[2], Palette.fire[3], Palette.fire[4], Palette.CREAM),
        new(Palette.jade[2], Palette.jade[3], Palette.jade[4], Palette.WHITE), new(Palette.water[2], Palette.water[3], Palette.water[4], Palette.water[5]),
        new(Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.lotus[3]),
    ];

    /// <summary>A cloud to ride on, of five colours: seven frames for each facing, the far puffs behind the rider and the near ones before.</summary>
    private static Sheet cloud()
    {
        // Seven frames share three drawings. With two canvases for each drawing, a facing takes
        // six canvases and the sheet 18.
        const int frames = 7, drawings = 3;
        var canvases = new List<Canvas>();
        var parts = new List<(int, bool, int, int)[]>();
        foreach (var facing in facings)
        {
            // The canvases of all facings lie in one list, so the parts below count from here: 0,
            // 6 and 12.
            var first = canvases.Count;
            for (var i = 0; i < drawings * 2; i++)
            {
                var canvas = PartSheet.blank();
                var isBehind = i % 2 == 0;
                // `i / 2` drops the remainder, so the back and front canvas of one drawing get the
                // same step: 0, a third or two thirds of a turn. The swelling therefore closes its
                // circle after three drawings.
                double step = i / 2 * 2 * Math.PI / drawings, wide = facing == Facing.Left ? 40 : 30;
                if (facing == Facing.Left && isBehind)
                {
                    // A tail of five shrinking puffs, from 8 down to 2.8, trails to the right of a
                    // rider who looks left. It goes on the back canvas before the other puffs,
                    // which cover its start.
                    Billows.cloud(canvas, Enumerable.Range(0, 5).Select(tail =>
                        new Billows.Lobe(PartSheet.FEET_X + 46 + tail * 7, PartSheet.FEET_Y - 8 - 3 * Math.Sin(step + tail), 8 - tail * 1.3)), hues[1], low: 0);
                }

                // From the ends inwards, so that the middle ones stand in front; what lies behind shows other colours.
                foreach (var lobe in new[] { 0, 4, 1, 3, 2 })
                {
                    // The middle lobe in front has a size of 11 and the end ones 7.6, give or take
                    // 1 for the swelling. The factor 1.9 puts neighbours out of step, so they
                    // don't all swell at once.
                    double at = (lobe - 2) / 2.0, size = (isBehind ? 11 : 10) * (1.1 - 0.34 * at * at) + Math.Sin(step + lobe * 1.9);
                    double x = PartSheet.FEET_X + at * wide, y = PartSheet.FEET_Y - (isBehind ? 14 : 6) + 2 * at * at;
                    // A shift of 2 gives the back lobes other colours than those in front of them,
                    // and the remainder wraps it round: lobe 4 takes hue 1.
                    Billows.cloud(canvas, [new(x, y, size, lobe), new(x - size * 0.7, y + 2, size * 0.7, lobe), new(x + size * 0.8, y + 1, size * 0.66, lobe)],
                        hues[(lobe + (isBehind ? 2 : 0)) % hues.Length], low: 0);
                }

                canvas.outline(Palette.dawn[1]);
                canvases.Add(canvas);
            }

            for (var frame = 0; frame < frames; frame++)
            {
                // The drawings go 0, 1, 2, 0, 1, 2, 0 and the shift goes 0, 1, 0, 1, 0, 1, 0. Both
                // parts take the same shift, or the halves of the cloud would slide apart.
                int drawing = frame % drawings, rise = frame < 2 ? frame : frame % 2;
                parts.Add([(first + drawing * 2, true, 0, rise), (first + drawing * 2 + 1, false, 0, rise)]);
            }
        }

        return pack([.. canvases], [.. parts], 4);
    }

    /// <summary>A golden board between two phoenix wings, that gleams over its bearer's name.</summary>
    private static Sheet plate()
    {
        // The plate has no facings and its sheet is just these six frames. The waves and the gleam
        // below are measured for that number.
        const int frames = 6;
        var canvases = new Canvas[frames];
        for (var i = 0; i < frames; i++)
        {
            var canvas = canvases[i] = PartSheet.blank();
            // From the line that the game gives, a name's upper edge is some ninety pixels up.
            canvas.view(PartSheet.FEET_X, PartSheet.FEET_Y - 96, 1);
            foreach (var side in new[] { -1, 1 })
            {
                for (var feather = 0; feather < 4; feather++)
                {
                    // The wave makes one full turn in six frames, and each feather follows the one
                    // before by a fifth of a turn, so the motion ripples through the wing.
                    var lift = feather * 4 + 1.6 * Math.Sin((i / 6.0 + feather * 0.2) * 2 * Math.PI);
                    canvas.layer(front => front.body(Shape.curve(7, 1.4, side * 26, 4 - feather * 2, side * 38, -lift, side * (54 - feather * 4), -8 - lift), feather % 2 == 0 ? Dyes.amber : Dyes.scarlet, 3, 0.4), Dyes.OUTLINE);
                }
            }

            // The board comes after the wings and hides the roots of the feathers, which start at
            // 26 while the wood reaches to about 33.
            canvas.layer(board =>
            {
                var wood = Shape.blob(-30, -7, 0, -9, 30, -7, 33, 0, 30, 8, 0, 10, -30, 8, -33, 0);
                board.body(wood, Dyes.gold, 4, 0.3);
                board.body(wood.grow(-3.4), Dyes.scarlet, 4, -0.2);
                // The gleam starts at -44 and moves 17 a frame, up to 41. There it is past the
                // right end of the wood, and `within` leaves nothing of it, so the board rests for
                // a moment before the next pass.
                double gleam = -44 + i * 17;
                board.glaze(Shape.polygon(gleam, 12, gleam + 8, -12, gleam + 14, -12, gleam + 6, 12).within(wood), Dyes.gold[4], 0.6);
            }, Dyes.OUTLINE);
            // Gem and stars are painted after the gleam, which therefore passes beneath them.
            canvas.layer(gem => gem.body(Shape.polygon(0, -6, 7, 0, 0, 7, -7, 0), Dyes.azure, 4, 0.7), Dyes.OUTLINE);
            canvas.fill(Shape.star(-18, 0.5, 4.4, 2, 5).and(Shape.star(18, 0.5, 4.4, 2, 5)), Dyes.gold[4]);
        }

        return pack(canvases, [.. Enumerable.Range(0, frames).Select(i => new[] { (i, false, 0, 0) })], 3);
    }
}
