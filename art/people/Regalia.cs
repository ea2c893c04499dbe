/*
 * Builds drawing functions for the ornaments that an `Outfit` carries in its `behind`, `sewn` and
 * `shoulders`. A call fixes only the materials; the drawing happens later, when the returned
 * function gets a canvas and a facing. Coordinates start at the spot where the wearer stands, with
 * y negative upwards, so the shoulders are near -37 and the girdle near -23. No piece is told the
 * pose, so it looks the same in each drawing of a facing. Later strokes cover earlier ones, which
 * makes the order inside a piece, and of the pieces given to `all`, part of the design.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Ornaments of the grandest clothes. Each call gives a piece of an outfit in the materials asked for.</summary>
public static class Regalia
{
    private delegate void Piece(Canvas canvas, Facing facing);

    /// <summary>
    /// Fits a drawing that needs only canvas and facing to the signature that `Outfit` expects,
    /// dropping the outfit.
    /// </summary>
    private static Action<Canvas, Facing, Outfit> piece(Piece draw) => (canvas, facing, _) => draw(canvas, facing);

    /// <summary>
    /// Middle of the chest: in a side view it moves 3 towards the side the wearer looks to.
    /// </summary>
    private static double middle(Facing facing) => facing == Facing.Left ? -3 : 0;

    /// <summary>Several pieces, one over the other.</summary>
    public static Action<Canvas, Facing, Outfit> all(params Action<Canvas, Facing, Outfit>[] pieces) => (canvas, facing, outfit) =>
    {
        // The order given is the order of painting, so the last piece lies on top; with no pieces
        // nothing is drawn.
        foreach (var next in pieces)
        {
            next(canvas, facing, outfit);
        }
    };

    /// <summary>The part of a cape that shows past the wearer; `back` is the rest, for those who see it from behind.</summary>
    public static Action<Canvas, Facing, Outfit> cape(Ramp cloth) => piece((canvas, facing) =>
    {
        // Seen from behind, the whole cape is the work of `back`. An outfit needs both functions
        // to have a cape in every facing.
        if (facing != Facing.Up)
        {
            // Facing left, the cape hangs behind the body, to the right of it: at its widest it
            // runs from x 2 to 22, against -19 to 19 from the front.
            double x = facing == Facing.Left ? 12 : 0, half = facing == Facing.Left ? 7 : 16;
            canvas.layer(front =>
            {
                var fall = Shape.blob(x - half * 0.55, -39, x + half * 0.55, -39, x + half, -22, x + half + 3, -4, x + half * 0.4, -1.5, x - half * 0.4, -1.5, x - half - 3, -4, x - half, -22);
                front.body(fall, cloth, 6, -0.3);
                // The shape minus itself moved up by 2.2 leaves just a strip along the lower edge,
                // which becomes the golden hem.
                front.glaze(fall.minus(fall.move(0, -2.2)), Dyes.gold[3]);
                // The gap is cut last, so that it goes through cloth and hem alike. It reaches 4
                // below the ground because a stride puts a foot as low as 3.
                if (facing == Facing.Down)
                {
                    // Legs are drawn before everything that the body wears.
                    front.cut(Shape.polygon(-10, -16, 10, -16, 11.5, 4, -11.5, 4));
                }
            }, Dyes.OUTLINE);
        }
    });

    public static Action<Canvas, Facing, Outfit> back(Ramp cloth, Action<Canvas>? sign = null) => piece((canvas, facing) =>
    {
        if (facing == Facing.Up)
        {
            canvas.layer(front =>
            {
                var fall = Shape.blob(-9, -39, 9, -39, 15, -24, 18, -5, 7, -2, -7, -2, -18, -5, -15, -24);
                front.body(fall, cloth, 7, 0.2);
                front.glaze(Shape.curve(1.3, 1, -5, -34, -8, -20, -9, -4), cloth[1]);
                front.glaze(Shape.curve(1.3, 1, 5, -34, 8, -20, 9, -4), cloth[1]);
                front.glaze(fall.minus(fall.move(0, -2.4)), Dyes.gold[3]);
                // The sign comes after folds and hem, so it lies over them, and in the same layer
                // as the cloth. Signs are drawn around x 0 and y -16, the lower middle of the
                // cape.
                sign?.Invoke(front);
            }, Dyes.OUTLINE);
        }
    });

    public static void sun(Canvas canvas)
    {
        canvas.fill(Shape.star(0, -16, 6, 3.6, 8), Dyes.gold[4]);
        canvas.fill(Shape.circle(0, -16, 2.2), Dyes.scarlet[2]);
    }

    /// <summary>
    /// The second circle is moved right and up by more than the difference of the radii, so it
    /// breaks through the edge and leaves a crescent open to the upper right.
    /// </summary>
    public static void moon(Canvas canvas) => canvas.fill(Shape.circle(0, -17, 5.4).minus(Shape.circle(2.6, -18.4, 4.6)), Dyes.gold[4]);

    public static void lotus(Canvas canvas)
    {
        // The outer petals come first and the upright one last, so that each inner petal overlaps
        // its neighbours further out.
        foreach (var turn in new[] { -58.0, 58, -30, 30, 0 })
        {
            var petal = Shape.blob(0, -11, -2.6, -16, 0, -21, 2.6, -16).turn(turn, 0, -12);
            // A slightly larger, darker petal underneath leaves a rim of 0.7, which keeps
            // overlapping petals apart.
            canvas.fill(petal.grow(0.7), Dyes.pink[1]);
            canvas.fill(petal, turn == 0 ? Dyes.pink[3] : Dyes.pink[2]);
        }
    }

    /// <summary>Rows of small plates laced together, with a polished disc over the heart.</summary>
    public static Action<Canvas, Facing, Outfit> lamellar(Ramp metal, Ramp disc) => piece((canvas, facing) =>
    {
        for (var row = 0; row < 7; row++)
        {
            for (var column = -4; column <= 4; column++)
            {
                // Odd rows move by 2.1, half a plate, so that the joints are staggered: column 0
                // is at x 0 in row 0 and at 2.1 in row 1. Rows are 4.3 apart and plates 4.4 high,
                // which leaves no gap between them.
                double x = column * 4.2 + row % 2 * 2.1, y = -40 + row * 4.3;
                canvas.glaze(Shape.box(x - 2.1, y, 4.2, 4.4), metal[1]);
                canvas.glaze(Shape.box(x - 1.4, y, 3, 3.4, 1), metal[3]);
                canvas.glaze(Shape.box(x - 1.4, y, 1.5, 1.3), metal[4]);
            }
        }

        // Painted after the plates, since it has to cover those between y -25.5 and -20.
        girdle(canvas, facing, Dyes.leather, Dyes.gold);
        if (facing != Facing.Up)
        {
            canvas.fill(Shape.circle(middle(facing), -31.5, 5.6), metal[0]);
            canvas.body(Shape.circle(middle(facing), -31.5, 4.8), disc, 3.5, 0.5);
            canvas.fill(Shape.ellipse(middle(facing) - 1.4, -33, 1.3, 0.9), Palette.WHITE);
        }
    });

    /// <summary>
    /// Paints at once instead of returning a function, as other pieces call it in the middle of
    /// their own drawing. They do so after the cloth it must cover. The lighter band leaves a dark
    /// edge of 0.7 above and 1.2 below, and the buckle is missing from behind.
    /// </summary>
    public static void girdle(Canvas canvas, Facing facing, Ramp cloth, Ramp buckle)
    {
        canvas.glaze(Shape.box(-18, -25.5, 36, 5.5), cloth[0]);
        canvas.glaze(Shape.box(-18, -24.8, 36, 3.6), cloth[3]);
        if (facing != Facing.Up)
        {
            canvas.fill(Shape.circle(middle(facing), -22.8, 4.2), cloth[0]);
            canvas.body(Shape.circle(middle(facing), -22.8, 3.5), buckle, 2.6, 0.6);
        }
    }

    /// <summary>Shoulder guards that end in a horn.</summary>
    public static Action<Canvas, Facing, Outfit> horns(Ramp metal, Ramp gem) => piece((canvas, facing) =>
    {
        // From the side a single guard is seen, marked by 0. For -1 and 1 the number is both the
        // side of the body and the direction in which the horn leans.
        int[] sides = facing == Facing.Left ? [0] : [-1, 1];
        foreach (var side in sides)
        {
            double x = side == 0 ? 3 : side * 12.5, lean = side == 0 ? 1 : side;
            // The horn goes first so that the guard covers its root. On the side -1 it runs from x
            // -15.5 out to -23; facing left it points right, to the wearer's back.
            canvas.layer(front => front.body(Shape.curve(5.5, 1.2, x + lean * 3, -34, x + lean * 9, -37, x + lean * 10.5, -44), Dyes.gold, 2.5, 0.3), Dyes.OUTLINE);
            canvas.layer(front =>
            {
                front.body(Shape.ellipse(x, -33, 8, 6.2), metal, 4.5, 0.3);
                front.glaze(Shape.curve(1.8, 1.8, x - 8, -31, x, -28.4, x + 8, -31), Dyes.gold[4]);
                front.body(Shape.circle(x, -34, 2.5), gem, 2, 0.6);
            }, Dyes.OUTLINE);
        }
    });

    /// <summary>Flat shoulder pieces with a fringe.</summary>
    public static Action<Canvas, Facing, Outfit> epaulettes(Ramp metal) => piece((canvas, facing) =>
    {
        double[] places = facing == Facing.Left ? [3] : [-12, 12];
        foreach (var x in places)
        {
            canvas.layer(front =>
            {
                for (var i = -2; i <= 2; i++)
                {
                    // Strands spread from 2.8 apart at the top to 3.2 at the ends, and take turns
                    // in two shades. Their tops are hidden by the plate painted after them.
                    front.fill(Shape.stroke(2, 1.6, x + i * 2.8, -34, x + i * 3.2, -27.5), metal[i % 2 == 0 ? 3 : 2]);
                }

                front.body(Shape.ellipse(x, -35, 7.2, 3.4), metal, 3, 0.5);
            }, Dyes.OUTLINE);
        }
    });

    /// <summary>A collar of fur or feathers.</summary>
    public static Action<Canvas, Facing, Outfit> ruff(Ramp fur) => piece((canvas, facing) => canvas.layer(front =>
    {
        var half = facing == Facing.Left ? 9 : 12.5;
        for (var i = -3; i <= 3; i++)
        {
            // The square makes the row sag: the middle tuft is at y -33.6, the outermost at -36.5.
            // At most 4.2 apart with a radius of 4, the tufts overlap into one collar.
            front.body(Shape.circle(i * half / 3, -36.5 + (9 - i * i) * 0.32, 4), fur, 3, 0.3);
        }
    }, Dyes.OUTLINE));

    /// <summary>A scarf whose ends fly behind.</summary>
    public static Action<Canvas, Facing, Outfit> streamers(Ramp cloth) => (canvas, facing, outfit) =>
    {
        // No ends are drawn from behind. This piece does without the `piece` helper because it has
        // to read isHung from the outfit.
        if (facing == Facing.Up)
        {
            return;
        }

        (var upper, var lower) = outfit.isHung
            ? (Shape.curve(6, 8, 7, -37, 17, -34, 19, -20, 18, -8), Shape.curve(6, 8, -7, -37, -17, -34, -19, -20, -18, -13))
            : facing == Facing.Left
                ? (Shape.curve(6, 10, 4, -37, 16, -37, 24, -29, 34, -30), Shape.curve(5, 8, 4, -35, 14, -30, 20, -21, 29, -18))
                : (Shape.curve(6, 9, 7, -37, 20, -35, 25, -27, 33, -25), Shape.curve(5, 8, 7, -35, 17, -28, 20, -18, 27, -13));
        // A hung scarf has one end on each side whatever the facing; when it flies, both ends
        // trail to the right. The lower end is painted over the upper.
        canvas.layer(front =>
        {
            front.body(upper, cloth, 3.5, 0.3);
            front.body(lower, cloth, 3.5, -0.2);
        }, Dyes.OUTLINE);
    };

    /// <summary>
    /// A thick band around the neck; its two loose ends hang down the back and are drawn only in
    /// the view from behind.
    /// </summary>
    public static Action<Canvas, Facing, Outfit> muffler(Ramp cloth) => piece((canvas, facing) => canvas.layer(front =>
    {
        front.body(Shape.ellipse(0, -37, facing == Facing.Left ? 10.5 : 12.5, 5.8), cloth, 4, 0.2);
        front.glaze(Shape.curve(1.2, 1, -10, -38, 0, -35, 10, -38), cloth[1]);
        if (facing == Facing.Up)
        {
            front.body(Shape.curve(5, 10, -1, -36, -5, -27, -4, -18, -9, -9), cloth, 3.5, 0);
            front.body(Shape.curve(5, 9, 1, -36, 6, -28, 6, -20, 11, -13), cloth, 3.5, 0.3);
        }
    }, Dyes.OUTLINE));

    /// <summary>Straps that cross over the chest, with a sign where they meet.</summary>
    public static Action<Canvas, Facing, Outfit> straps(Ramp strap, Ramp sign) => piece((canvas, facing) =>
    {
        var x = middle(facing);
        foreach (var side in new[] { -1, 1 })
        {
            // With the sides swapped, the two strokes run from opposite shoulders and cross near y
            // -31.6, which is why the star sits at -32. The wide dark stroke leaves an edge of 0.9
            // on each side of the light one.
            canvas.glaze(Shape.stroke(4.4, 4.4, x - side * 10, -40, x + side * 9, -24), strap[1]);
            canvas.glaze(Shape.stroke(2.6, 2.6, x - side * 10, -40, x + side * 9, -24), strap[3]);
        }

        // Covers the lower ends of the straps at y -24. The star and the hanging tab follow and
        // stay uncovered.
        girdle(canvas, facing, strap, sign);
        canvas.fill(Shape.star(x, -32, 5.4, 2.2, 4), strap[0]);
        canvas.fill(Shape.star(x, -32, 4.2, 1.8, 4), sign[4]);
        canvas.body(Shape.polygon(x - 6, -20, x + 6, -20, x + 4, -10, x, -6, x - 4, -10), strap, 3, 0.3);
        canvas.glaze(Shape.stroke(1.2, 1.2, x, -19, x, -9), sign[4]);
    });

    /// <summary>A long front panel over a robe strewn with signs.</summary>
    public static Action<Canvas, Facing, Outfit> strewn(Ramp panel, Ramp sign, int rays) => piece((canvas, facing) =>
    {
        // The places are set by hand to look scattered. They come first, so the panel covers those
        // in its way, while from behind they all show.
        foreach ((var x, var y) in new[] { (-11.0, -9.0), (11.0, -10.0), (-9.0, -17.0), (9.5, -18.0), (-4.0, -12.0), (3.5, -15.0), (-7.0, -32.0), (7.0, -31.0) })
        {
            canvas.glaze(Shape.star(x, y, 2.8, 1.1, rays), sign[4]);
        }

        if (facing != Facing.Up)
        {
            var x = middle(facing) * 1.6;
            canvas.glaze(Shape.polygon(x - 3.5, -22, x + 3.5, -22, x + 5.5, 0, x - 5.5, 0), sign[3]);
            canvas.glaze(Shape.polygon(x - 2.2, -22, x + 2.2, -22, x + 4, 0, x - 4, 0), panel[3]);
            canvas.glaze(Shape.star(x, -12, 3.4, 1.4, rays), sign[4]);
        }

        // The border comes after the panel so that it runs across it without a break.
        canvas.glaze(Shape.box(-22, -6, 44, 2.4), sign[3]);
        canvas.glaze(Shape.box(-22, -6, 44, 1.1), sign[4]);
        girdle(canvas, facing, panel, sign);
    });

    /// <summary>A hem of leaping flames or waves.</summary>
    public static Action<Canvas, Facing, Outfit> flames(Ramp fire, Ramp girdleCloth) => piece((canvas, facing) =>
    {
        for (var i = -4; i <= 4; i++)
        {
            // Tall and low flames take turns, 17 and 13. Each is 6.8 wide at the foot but only 4.6
            // from the next, so the feet merge into a closed hem.
            double x = i * 4.6, high = i % 2 == 0 ? 17 : 13;
            canvas.glaze(Shape.blob(x - 3.4, -2, x - 2.6, -8, x + 1, -high, x + 2.6, -8, x + 3.4, -2), fire[2]);
            canvas.glaze(Shape.blob(x - 2, -2, x - 1.4, -6, x + 0.6, -high + 4, x + 1.6, -6, x + 2, -2), fire[4]);
        }

        if (facing != Facing.Up)
        {
            var x = middle(facing);
            // A sash over the chest, only in front. Its lower end at y -26 goes under the girdle.
            canvas.glaze(Shape.stroke(2.4, 2.4, x - 5, -40, x + 5, -26), fire[1]);
            canvas.glaze(Shape.stroke(1.3, 1.3, x - 5, -40, x + 5, -26), fire[4]);
        }

        girdle(canvas, facing, girdleCloth, Dyes.gold);
    });

    /// <summary>A short open coat with two rows of buttons over a bright shirt.</summary>
    public static Action<Canvas, Facing, Outfit> frock(Ramp shirt, Ramp metal) => piece((canvas, facing) =>
    {
        double x = facing == Facing.Left ? -5 : 0;
        if (facing != Facing.Up)
        {
            // The opening is narrowest at the waist. The metal shape is drawn a little wider than
            // the shirt over it, leaving a trim of about 1.3 on both sides.
            canvas.glaze(Shape.polygon(x - 5.5, -41, x + 5.5, -41, x + 3, -22, x + 6, 0, x - 6, 0, x - 3, -22), metal[3]);
            canvas.glaze(Shape.polygon(x - 4.2, -41, x + 4.2, -41, x + 1.8, -22, x + 4.6, 0, x - 4.6, 0, x - 1.8, -22), shirt[3]);
            foreach (var at in new[] { x - 7.5, x + 7.5 })
            {
                for (var i = 0; i < 3; i++)
                {
                    // The rows sit at y -35, -30.5 and -26, so the last button touches the
                    // girdle's upper edge; a fourth would vanish beneath it.
                    canvas.fill(Shape.circle(at, -35 + i * 4.5, 1.3), metal[4]);
                }
            }
        }

        canvas.glaze(Shape.box(-20, -10, 40, 1.8), metal[3]);
        girdle(canvas, facing, Dyes.leather, metal);
    });
}
