/*
 * Holds the drawings that icons share. Most methods take just a canvas, so they can be handed to
 * stamp, which scales the square of 32, runs the drawing on a layer and adds the plum outline;
 * those with a further argument need a lambda around them. Inside a drawing, later calls cover
 * earlier ones, so the order runs from back to front, and a nested layer gives a front part its
 * own outline against what lies behind. Shapes are combined before they are drawn: and joins two,
 * minus cuts one out of the other, within keeps the overlap.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>
/// Things that icons show, drawn in a square of 32. One drawing serves every icon that shows the thing,
/// at whatever size.
/// </summary>
public static class Symbols
{
    /// <summary>Draws a symbol with its outline into a square of the canvas.</summary>
    public static void stamp(Canvas canvas, Action<Canvas> symbol, double x, double y, double size)
    {
        // Moves and scales the canvas itself: with size 16 the scale is 0.5, and the symbol's
        // centre (16, 16) lands 8 pixels right of x and below y.
        canvas.view(x, y, size / 32).layer(symbol, Palette.PLUM);
        // Puts back the plain view, not the one the caller had, so a caller with a view of its own
        // must set it again after stamping.
        canvas.view(0, 0, 1);
    }

    public static void bag(Canvas canvas)
    {
        canvas.body(Shape.blob(11, 11, 21, 11, 28, 20, 26, 29, 6, 29, 4, 20), Palette.earth, 7);
        canvas.body(Shape.polygon(9, 3, 13, 5, 16, 2, 19, 5, 23, 3, 20, 11, 12, 11), Palette.earth, 3);
        canvas.body(Shape.box(9, 9, 14, 4, 2), Palette.red, 2);
        canvas.body(Shape.circle(16, 20, 4), Palette.brass, 3);
    }

    public static void clanBag(Canvas canvas)
    {
        // Sack and neck use the same points as in bag. A change of outline there has to be
        // repeated here if the two are to stay a pair.
        canvas.body(Shape.blob(11, 11, 21, 11, 28, 20, 26, 29, 6, 29, 4, 20), Palette.jade, 7);
        canvas.body(Shape.polygon(9, 3, 13, 5, 16, 2, 19, 5, 23, 3, 20, 11, 12, 11), Palette.jade, 3);
        canvas.body(Shape.box(9, 9, 14, 4, 2), Palette.brass, 2);
        canvas.body(Shape.polygon(11, 16, 21, 16, 21, 22, 16, 26, 11, 22), Palette.red, 3);
    }

    /// <summary>
    /// Also serves as an equipment slot picture, where belt and stud take the same wood colour as
    /// the plate because neither is plum.
    /// </summary>
    public static void armour(Canvas canvas)
    {
        var chest = Shape.polygon(6, 4, 12, 3, 16, 7, 20, 3, 26, 4, 30, 11, 25, 14, 24, 28, 16, 30, 8, 28, 7, 14, 2, 11);
        canvas.body(chest, Palette.stone, 5);
        canvas.body(Shape.box(8, 20, 16, 3), Palette.brass, 2);
        canvas.body(Shape.circle(16, 14, 3), Palette.red, 2.5);
    }

    public static void person(Canvas canvas)
    {
        canvas.body(Shape.blob(3, 31, 5, 22, 16, 18, 27, 22, 29, 31, 16, 34), Palette.jade, 5);
        canvas.body(Shape.ellipse(16, 13, 6.5, 7.5), Palette.skin, 5);
        // The hat comes last and hides the head above about y 13, leaving the lower half of the
        // face in view.
        canvas.body(Shape.polygon(0.5, 12, 16, 1, 31.5, 12, 16, 13), Palette.earth, 4, 0.5);
    }

    public static void sword(Canvas canvas) => blade(canvas, 1);

    public static void swords(Canvas canvas)
    {
        blade(canvas, -1);
        // The second sword needs its own layer: without the plum line round it, the two blades
        // would run into each other where they cross.
        canvas.layer(front => blade(front, 1), Palette.PLUM);
    }

    public static void scroll(Canvas canvas)
    {
        canvas.body(Shape.box(7, 4, 19, 24, 1), Palette.earth, 2, 1.3);
        // The rolls are wider than the sheet and cover its upper and lower ends, so they follow
        // it.
        canvas.body(Shape.box(3, 2, 26, 6, 3), Palette.earth, 3);
        canvas.body(Shape.box(3, 25, 26, 6, 3), Palette.earth, 3);
        foreach (var y in new[] { 11.0, 15.0, 19.0 })
        {
            // The last line of writing, at y 19, is cut to 7 so that it looks like the end of a
            // paragraph.
            canvas.fill(Shape.box(10, y, y > 18 ? 7 : 12, 2), Palette.wood[3]);
        }
    }

    public static void speech(Canvas canvas)
    {
        // The tail is joined to the ellipse first, so that both are shaded as one body with no
        // seam.
        var balloon = Shape.ellipse(16, 13.5, 14, 11).and(Shape.polygon(7, 20, 16, 22, 6, 31));
        canvas.body(balloon, Palette.dusk, 4, 1.4);
        foreach (var x in new[] { 9.5, 16, 22.5 })
        {
            canvas.fill(Shape.circle(x, 13.5, 2.2), Palette.PLUM);
        }
    }

    public static void coin(Canvas canvas)
    {
        canvas.body(Shape.circle(16, 16, 14), Palette.brass, 4);
        canvas.fill(Shape.ring(16, 16, 10, 1.6), Palette.brass[1]);
        canvas.fill(Shape.box(12, 12, 8, 8), Palette.brass[1]);
        // This square shares its right and lower edges, at 20, with the one beneath, which leaves
        // a strip of 1.5 at the top and left as the rim of the hole.
        canvas.fill(Shape.box(13.5, 13.5, 6.5, 6.5), Palette.RIM_DARK);
    }

    public static void coins(Canvas canvas)
    {
        // Each pile is listed from the bottom up, 4.5 apart, because every coin has to cover the
        // one below. The darker ellipse 2 lower is the coin's edge and must precede its face.
        foreach ((var x, var y) in new[] { (10.0, 27.0), (10, 22.5), (21.5, 27), (21.5, 22.5), (21.5, 18), (21.5, 13.5) })
        {
            canvas.fill(Shape.ellipse(x, y + 2, 9, 4), Palette.brass[1]);
            canvas.body(Shape.ellipse(x, y, 9, 4), Palette.brass, 3, 0.5);
        }

        canvas.body(Shape.circle(10, 9, 7.5), Palette.brass, 3);
        canvas.fill(Shape.box(7.5, 6.5, 5, 5), Palette.RIM_DARK);
    }

    /// <summary>A box with a bow, on coins.</summary>
    public static void gift(Canvas canvas)
    {
        foreach ((var x, var y) in new[] { (9.5, 27.5), (22.5, 27.5) })
        {
            canvas.fill(Shape.ellipse(x, y + 1.6, 8.5, 3.6), Palette.brass[1]);
            canvas.body(Shape.ellipse(x, y, 8.5, 3.6), Palette.brass, 3, 0.5);
        }

        // Box and bow form one layer, so the plum line runs round the whole gift and sets it off
        // from the coins behind.
        canvas.layer(box =>
        {
            box.body(Shape.box(5, 13, 22, 13, 1), Palette.purple, 4, 0.2);
            box.body(Shape.box(3, 8.5, 26, 6, 1), Palette.purple, 3, 0.8);
            // The ribbon spans y 8.5 to 26, over lid and box alike, and therefore follows both.
            box.body(Shape.box(13.5, 8.5, 5, 17.5), Palette.fire, 2, 0.8);
            box.body(Shape.blob(16, 8, 11, 1, 5, 3, 8, 8), Palette.fire, 3, 0.6);
            box.body(Shape.blob(16, 8, 21, 1, 27, 3, 24, 8), Palette.fire, 3, 0.6);
        }, Palette.PLUM);
    }

    public static void gem(Canvas canvas)
    {
        // The whole outline is filled first so that nothing behind the gem shows along the edges
        // where facets meet. The facets are flat fills, from water[5] at the upper left to
        // water[2] at the lower right.
        canvas.fill(Shape.polygon(9, 4, 23, 4, 30, 12, 16, 29, 2, 12), Palette.water[3]);
        canvas.fill(Shape.polygon(9, 4, 16, 4, 11, 12, 2, 12), Palette.water[5]);
        canvas.fill(Shape.polygon(16, 4, 23, 4, 30, 12, 21, 12), Palette.water[3]);
        canvas.fill(Shape.polygon(16, 4, 21, 12, 11, 12), Palette.water[4]);
        canvas.fill(Shape.polygon(2, 12, 11, 12, 16, 29), Palette.water[4]);
        canvas.fill(Shape.polygon(11, 12, 21, 12, 16, 29), Palette.water[3]);
        canvas.fill(Shape.polygon(21, 12, 30, 12, 16, 29), Palette.water[2]);
    }

    public static void gear(Canvas canvas)
    {
        var wheel = Shape.circle(16, 16, 9.5);
        for (var i = 0; i < 8; i++)
        {
            // One tooth is drawn at the top and turned in steps of 45 degrees about the centre.
            // Its foot at y 8 lies inside the wheel, whose top is at 6.5, so tooth and wheel join
            // without a gap.
            wheel = wheel.and(Shape.polygon(12.6, 8, 13.8, 1.6, 18.2, 1.6, 19.4, 8).turn(i * 45, 16, 16));
        }

        // The hole is cut from the finished wheel, so shading follows the inner edge as well.
        canvas.body(wheel.minus(Shape.circle(16, 16, 4)), Palette.stone, 3);
    }

    public static void stall(Canvas canvas)
    {
        canvas.body(Shape.box(5, 13, 22, 17), Palette.earth, 3);
        canvas.fill(Shape.box(8, 17, 16, 7), Palette.wood[1]);
        canvas.body(Shape.circle(12, 22, 2.6), Palette.red, 2);
        canvas.body(Shape.circle(18, 22, 2.6), Palette.leaf, 2);
        for (var i = 0; i < 5; i++)
        {
            // Stripes are 5.6 wide below and 4.6 above, so the awning narrows upwards: stripe 1
            // runs from 7.6 to 13.2 at the bottom and from 9.1 to 13.7 at the top. The circle's
            // radius of 2.8 is half the lower width and rounds off the stripe. Even stripes are
            // red, so both ends are.
            var x = 2 + i * 5.6;
            canvas.body(Shape.polygon(4.5 + i * 4.6, 3, 9.1 + i * 4.6, 3, x + 5.6, 12, x, 12).and(Shape.circle(x + 2.8, 12, 2.8)),
                i % 2 == 0 ? Palette.red : Palette.stone, 2, i % 2 == 0 ? 0 : 1.5);
        }
    }

    public static void chest(Canvas canvas)
    {
        canvas.body(Shape.box(3, 14, 26, 15, 2), Palette.earth, 3);
        // The lid is a rounded box kept only above y 14, which leaves the upper corners round and
        // the lower edge flat. The dark seam then covers the join.
        canvas.body(Shape.box(3, 5, 26, 14, 7).within(Shape.box(0, 0, 32, 14)), Palette.earth, 4);
        canvas.fill(Shape.box(3, 13, 26, 2), Palette.wood[0]);
        foreach (var x in new[] { 5.5, 23 })
        {
            canvas.body(Shape.box(x, 5.5, 3.5, 23.5), Palette.brass, 2);
        }

        canvas.body(Shape.box(13, 11, 6, 8, 1), Palette.brass, 2);
        canvas.fill(Shape.circle(16, 15, 1.3), Palette.PLUM);
    }

    public static void anvil(Canvas canvas)
    {
        canvas.body(Shape.polygon(1, 15, 8, 14, 30, 14, 30, 19, 21, 21, 20, 25, 25, 30, 7, 30, 12, 25, 11, 21, 5, 19), Palette.stone, 3);
        canvas.body(Shape.stroke(3.5, 3.5, 12, 10, 26, 3), Palette.earth, 2);
        // The hammer head is turned by -27 degrees to sit square on the handle, which rises 7 over
        // a run of 14, or about 26.6 degrees.
        canvas.body(Shape.box(5, 4, 9, 8, 1).turn(-27, 9, 8), Palette.stone, 3, -0.5);
    }

    public static void grid(Canvas canvas)
    {
        for (var i = 0; i < 4; i++)
        {
            var ramp = i switch { 0 => Palette.red, 1 => Palette.brass, 2 => Palette.jade, _ => Palette.water };
            // The remainder gives the column and the whole division the row: i 2 lands at (3, 17).
            // Squares of 12 placed 14 apart leave a gap of 2.
            canvas.body(Shape.box(3 + i % 2 * 14, 3 + i / 2 * 14, 12, 12, 2.5), ramp, 3);
        }
    }

    public static void paw(Canvas canvas)
    {
        canvas.body(Shape.blob(16, 14, 24, 21, 22, 28, 16, 26, 10, 28, 8, 21), Palette.earth, 5, 0.4);
        foreach ((var x, var y, var turn) in new[] { (5.0, 15.0, -25.0), (11.5, 7, -8), (20.5, 7, 8), (27, 15, 25) })
        {
            // Each toe turns about its own centre, so the angle changes its lean but not its
            // place.
            canvas.body(Shape.ellipse(x, y, 3.4, 4.8).turn(turn, x, y), Palette.earth, 3, 0.4);
        }
    }

    public static void shield(Canvas canvas)
    {
        var plate = Shape.blob(16, 2, 22, 4.5, 28, 5, 28, 16, 23, 25, 16, 30.5, 9, 25, 4, 16, 4, 5, 10, 4.5);
        canvas.body(plate, Palette.brass, 3);
        // Shrinking the same plate keeps the brass rim equally wide all round, and a change to the
        // points carries over to both.
        canvas.body(plate.grow(-3.5), Palette.red, 4);
        canvas.body(Shape.star(16, 15, 6.5, 2.8, 5), Palette.brass, 2);
    }

    public static void skull(Canvas canvas)
    {
        // Unlike and, melt rounds the join between skull and jaw, so the cheeks have no sharp
        // corner.
        canvas.body(Shape.ellipse(16, 13, 12, 11).melt(Shape.box(10, 19, 12, 10, 2), 4), Palette.stone, 5, 1.3);
        canvas.fill(Shape.ellipse(11, 14.5, 3.4, 3.8), Palette.PLUM);
        canvas.fill(Shape.ellipse(21, 14.5, 3.4, 3.8), Palette.PLUM);
        canvas.fill(Shape.polygon(16, 18, 18, 22, 14, 22), Palette.PLUM);
        foreach (var x in new[] { 12.6, 15.3, 18.0 })
        {
            // The gaps between the teeth are centred on 13.3, 16 and 18.7, and run to y 30, one
            // past the jaw, so they are open below.
            canvas.fill(Shape.box(x, 25, 1.4, 5), Palette.PLUM);
        }
    }

    public static void heart(Canvas canvas)
    {
        canvas.body(Shape.blob(16, 9, 21, 3.5, 28.5, 6, 29, 14, 22, 23, 16, 29.5, 10, 23, 3, 14, 3.5, 6, 11, 3.5), Palette.red, 6);
        canvas.fill(Shape.ellipse(9.5, 9.5, 2.6, 2), Palette.lotus[3]);
    }

    /// <summary>
    /// What appears is a cup: a brass bowl with a ring at each side as handles, a stem and a red
    /// foot.
    /// </summary>
    public static void laurel(Canvas canvas)
    {
        canvas.body(Shape.polygon(8, 3, 24, 3, 22, 14, 16, 19, 10, 14), Palette.brass, 4);
        canvas.body(Shape.ring(7.5, 8, 4, 2.2).and(Shape.ring(24.5, 8, 4, 2.2)), Palette.brass, 2);
        canvas.body(Shape.box(14, 17, 4, 8), Palette.brass, 2);
        canvas.body(Shape.box(8, 24, 16, 5, 1), Palette.red, 2);
    }

    public static void envelope(Canvas canvas)
    {
        canvas.body(Shape.box(2, 6, 28, 21, 2), Palette.earth, 3, 1.4);
        canvas.fill(Shape.stroke(1.6, 1.6, 3, 8, 16, 18, 29, 8), Palette.earth[1]);
        canvas.fill(Shape.stroke(1.2, 1.2, 3, 26, 12, 16), Palette.earth[2]);
        canvas.fill(Shape.stroke(1.2, 1.2, 29, 26, 20, 16), Palette.earth[2]);
        // The seal is placed on the point of the flap at (16, 18) and covers the bend in its line,
        // so it comes last.
        canvas.body(Shape.circle(16, 18, 4.2), Palette.red, 3);
    }

    public static void friends(Canvas canvas)
    {
        bust(canvas, 11, 12, Palette.jade);
        // The heart lies over the figure's shoulder, and its layer supplies the line that parts
        // them.
        canvas.layer(front => front.body(
            Shape.blob(23, 17, 26, 13.5, 30.5, 16, 29, 22, 23, 27.5, 17, 22, 15.5, 16, 20, 13.5), Palette.red, 4), Palette.PLUM);
    }

    public static void party(Canvas canvas)
    {
        bust(canvas, 8.5, 9, Palette.water);
        bust(canvas, 23.5, 9, Palette.red);
        // The third figure stands 5 lower and in front, so it is layered after the two behind it.
        canvas.layer(front => bust(front, 16, 14, Palette.jade), Palette.PLUM);
    }

    public static void trade(Canvas canvas)
    {
        canvas.body(Shape.polygon(2, 10, 11, 2, 11, 6.5, 28, 6.5, 28, 13.5, 11, 13.5, 11, 18), Palette.leaf, 3);
        // This arrow is the first one given a half turn about (16, 16): each coordinate is 32 less
        // its partner, so (2, 10) becomes (30, 22). Move both together.
        canvas.body(Shape.polygon(30, 22, 21, 30, 21, 25.5, 4, 25.5, 4, 18.5, 21, 18.5, 21, 14), Palette.brass, 3);
    }

    public static void flag(Canvas canvas) => banner(canvas, Palette.red, 0);

    /// <summary>A flag on its pole, the cloth waving in steps.</summary>
    public static void banner(Canvas canvas, Ramp ramp, int step)
    {
        // Steps 0 and 1 have their own offsets and any other value gives the third pose. With step
        // 1 the upper edge is at y 6 for x 15 and at 2.5 for x 22. The points at x 7 take no
        // offset, so the cloth stays fixed to the pole.
        double a = step == 0 ? 0 : step == 1 ? 2 : -2, b = step == 0 ? 2.5 : step == 1 ? -2.5 : 0;
        canvas.body(Shape.blob(7, 4, 15, 4 + a, 22, 5 + b, 30, 3 + a, 30, 18 + b, 22, 20 + a, 15, 18 + b, 7, 19), ramp, 4);
        canvas.body(Shape.box(3.5, 2, 3.6, 29, 1), Palette.earth, 2);
    }

    public static void door(Canvas canvas)
    {
        canvas.body(Shape.box(5, 2, 18, 28, 1), Palette.earth, 3);
        canvas.fill(Shape.box(8, 5, 12, 25), Palette.wood[0]);
        canvas.body(Shape.polygon(30, 17, 21, 9, 21, 14, 11, 14, 11, 20, 21, 20, 21, 25), Palette.leaf, 3);
    }

    /// <summary>
    /// Shows a screen on a foot, with a slanting arrow that has a head at both ends.
    /// </summary>
    public static void window(Canvas canvas)
    {
        canvas.body(Shape.box(2, 4, 28, 20, 2), Palette.stone, 3);
        canvas.fill(Shape.box(5, 7, 22, 14), Palette.water[1]);
        canvas.fill(Shape.polygon(5, 7, 16, 7, 5, 18), Palette.water[2]);
        canvas.body(Shape.polygon(12, 24, 20, 24, 24, 30, 8, 30), Palette.stone, 2);
        canvas.fill(Shape.stroke(1.8, 1.8, 12, 16.5, 20, 11.5), Palette.WHITE);
        // The two heads mirror each other through (16, 14), the middle of the glass, so (23, 9)
        // answers to (9, 19).
        canvas.fill(Shape.polygon(23, 9, 17, 9.5, 22, 14.5).and(Shape.polygon(9, 19, 15, 18.5, 10, 13.5)), Palette.WHITE);
    }

    public static void lotus(Canvas canvas)
    {
        foreach (var side in new[] { -1.0, 1.0 })
        {
            canvas.body(Shape.blob(16, 24, 16 + side * 15, 13, 16 + side * 12, 24), Palette.lotus, 4, -0.4);
            canvas.body(Shape.blob(16, 25, 16 + side * 4, 14, 16 + side * 11, 7, 16 + side * 10, 19), Palette.lotus, 4);
        }

        // The middle petal covers the inner edges of the side petals, and the leaf after it hides
        // the point where they all meet.
        canvas.body(Shape.blob(16, 3, 21.5, 14, 16, 26, 10.5, 14), Palette.lotus, 5, 0.5);
        canvas.body(Shape.blob(4, 25, 16, 23, 28, 25, 16, 30), Palette.leaf, 3);
    }

    public static void horse(Canvas canvas)
    {
        canvas.body(Shape.blob(14, 3, 18, 6, 25, 13, 27, 18, 22, 20, 17, 16.5, 18, 22, 23, 30, 7, 30, 6, 19, 9, 9), Palette.earth, 5);
        canvas.body(Shape.curve(6, 3, 14, 5, 8, 11, 5, 19, 4, 28), Palette.red, 3);
        // The ear follows the mane because the mane begins at its foot and would otherwise cover
        // it.
        canvas.body(Shape.polygon(13, 7, 14, 0.5, 18, 6), Palette.earth, 2);
        canvas.fill(Shape.circle(18, 11, 1.4), Palette.PLUM);
        canvas.fill(Shape.stroke(1.5, 1.5, 15, 16, 21, 11, 24, 18), Palette.brass[3]);
    }

    public static void auto(Canvas canvas)
    {
        // Two wedges open gaps in the ring, at the right above the middle and at the left below
        // it. The arrowheads are joined on afterwards, since they reach into those gaps and would
        // be cut away too.
        var arc = Shape.ring(16, 16, 12, 4).minus(Shape.polygon(16, 16, 34, 2, 34, 16)).minus(Shape.polygon(16, 16, -2, 30, -2, 16));
        canvas.body(arc.and(Shape.polygon(28.5, 16.5, 22, 9, 32, 7)).and(Shape.polygon(3.5, 15.5, 10, 23, 0, 25)), Palette.leaf, 3);
        // At a scale of 0.7 and an offset of 5, the centre of the sword falls on 16.2, near enough
        // the middle of the ring.
        canvas.layer(front => blade(front.inner(5, 5, 0.7), 1), Palette.PLUM);
    }

    public static void flame(Canvas canvas)
    {
        canvas.body(Shape.blob(17, 1, 20, 9, 27, 16, 25, 27, 16, 30.5, 7, 27, 5, 17, 10, 12, 12, 15, 13, 7), Palette.red, 5, 0.6);
        canvas.body(Shape.blob(16, 14, 21, 21, 20, 28, 16, 29.5, 12, 28, 11, 21), Palette.fire, 4, 0.6);
    }

    public static void drop(Canvas canvas)
    {
        canvas.body(Shape.blob(16, 1, 19, 10, 26, 19, 23, 28, 16, 30.5, 9, 28, 6, 19, 13, 10), Palette.leaf, 6);
        canvas.fill(Shape.ellipse(12, 20, 1.8, 3.4), Palette.leaf[4]);
    }

    public static void snow(Canvas canvas)
    {
        var flake = Shape.circle(16, 16, 3);
        for (var i = 0; i < 6; i++)
        {
            // One arm with its two twigs is joined first and then turned as a whole, in steps of
            // 60 degrees.
            flake = flake.and(Shape.stroke(3.6, 3, 16, 16, 16, 3).and(Shape.stroke(2.8, 2.2, 16, 9, 11.5, 4.5))
                .and(Shape.stroke(2.8, 2.2, 16, 9, 20.5, 4.5)).turn(i * 60, 16, 16));
        }

        canvas.body(flake, Palette.water, 2, 1.6);
    }

    public static void lightning(Canvas canvas) =>
        canvas.body(Shape.polygon(19, 1, 6, 17, 14, 17, 10, 31, 26, 12, 18, 12, 23, 1), Palette.fire, 3, 1);

    public static void lantern(Canvas canvas)
    {
        canvas.fill(Shape.box(15, 0, 2, 6), Palette.RIM_DARK);
        canvas.body(Shape.ellipse(16, 14, 12, 9), Palette.red, 7, 0.3);
        foreach (var reach in new[] { 4.0, 9.0 })
        {
            // The inner ellipse is taller than the outer, 10 against 9, so only the sides remain
            // as ribs. For a reach of 4 they lie at x 12 to 13.1 and 18.9 to 20 at mid height.
            canvas.fill(Shape.ellipse(16, 14, reach, 9).minus(Shape.ellipse(16, 14, reach - 1.1, 10)), Palette.red[1]);
        }

        canvas.body(Shape.box(10, 3.5, 12, 3, 1).and(Shape.box(10, 21.5, 12, 3, 1)), Palette.brass, 2);
        canvas.body(Shape.stroke(3.5, 5, 16, 25, 16, 29), Palette.fire, 2);
    }

    public static void turning(Canvas canvas)
    {
        // The ring is trimmed to its upper arc before the arrowhead is joined, because the head
        // lies partly outside the trimming polygon and would lose its tip.
        var half = Shape.ring(16, 16, 10, 5).within(Shape.polygon(16, 16, -6, 16, -6, -10, 30, -10, 24, 8))
            .and(Shape.polygon(21, 14.5, 30.5, 13, 26, 3));
        canvas.body(half, Palette.leaf, 3);
        // The same shape after a half turn gives the other arrow, so both change together.
        canvas.body(half.turn(180, 16, 16), Palette.brass, 3);
    }

    public static void crosshair(Canvas canvas)
    {
        var sight = Shape.ring(16, 16, 9.5, 3.4);
        for (var i = 0; i < 4; i++)
        {
            // The bar is centred on x 16 and crosses the top of the ring. Turning it by 90 degrees
            // each time gives the other three.
            sight = sight.and(Shape.box(14.3, 1, 3.4, 9).turn(i * 90, 16, 16));
        }

        canvas.body(sight, Palette.stone, 2, 1.5);
        canvas.body(Shape.circle(16, 16, 2.8), Palette.red, 2);
    }

    /// <summary>A house with a curved tile roof.</summary>
    public static void house(Canvas canvas, Ramp roof)
    {
        canvas.body(Shape.box(6, 15, 20, 15), Palette.earth, 3, 0.7);
        canvas.fill(Shape.box(13, 20, 6, 10), Palette.wood[1]);
        // The roof has a layer of its own, so a plum line parts its eaves from the walls.
        canvas.layer(top => top.body(Shape.blob(1, 14, 7, 10, 11, 4, 21, 4, 25, 10, 31, 14, 25, 17, 16, 16.5, 7, 17), roof, 4), Palette.PLUM);
        foreach (var x in new[] { 11.5, 16, 20.5 })
        {
            // The tile lines spread from the ridge to the eaves: 11.5 starts at x 12.85 and ends
            // at 8.8, while 16 stays upright. Taking roof[1] keeps them in the colour of the given
            // ramp.
            canvas.fill(Shape.stroke(1, 1, 16 + (x - 16) * 0.7, 5, 16 + (x - 16) * 1.6, 15), roof[1]);
        }
    }

    /// <summary>An exclamation or question mark, filling the height of the square.</summary>
    public static void mark(Canvas canvas, Ramp ramp, bool question)
    {
        var stem = question
            ? Shape.curve(6.5, 6.5, 8.5, 10, 11, 5, 16, 4, 22, 6, 23, 11, 17, 15.5, 16, 20)
            : Shape.stroke(8.5, 5, 16, 5, 16, 19);
        canvas.body(stem, ramp, 3.5, 0.4);
        // Both stems end near y 20 and the dot begins at 23.9, which keeps them apart; a longer
        // stem would close the gap.
        canvas.body(Shape.circle(16, 27.5, 3.6), ramp, 3, 0.4);
    }

    /// <summary>
    /// The point given is the centre of the head, and the robe hangs from there down to y + 17.
    /// </summary>
    private static void bust(Canvas canvas, double x, double y, Ramp robe)
    {
        canvas.body(Shape.blob(x - 8, y + 17, x - 6, y + 8, x, y + 5.5, x + 6, y + 8, x + 8, y + 17), robe, 4);
        canvas.body(Shape.circle(x, y, 5.2), Palette.skin, 4);
        // The hair is a circle slightly larger than the head, 5.6 against 5.2, kept only from y -
        // 2 upwards so that the face stays free.
        canvas.fill(Shape.circle(x, y, 5.6).within(Shape.box(x - 8, y - 8, 16, 6)), Palette.wood[0]);
    }

    private static void blade(Canvas canvas, int side)
    {
        // Mirrors about the middle of the square: 30 stays 30 for side 1 and becomes 2 for side
        // -1. Other values would stretch or flatten the sword.
        double at(double x) => 16 + side * (x - 16);
        canvas.body(Shape.polygon(at(30), 2, at(29), 9, at(13), 24, at(8), 19, at(23), 3), Palette.stone, 3, 0.8);
        canvas.fill(Shape.stroke(1, 1, at(27), 5, at(12), 20), Palette.stone[2]);
        // Guard, grip and pommel follow the blade in this order, each covering the end of the one
        // before.
        canvas.body(Shape.stroke(4.2, 4.2, at(5), 15.5, at(16.5), 27), Palette.brass, 2);
        canvas.body(Shape.stroke(4, 4, at(8), 24, at(3.5), 28.5), Palette.red, 2);
        canvas.body(Shape.circle(at(3.5), 28.5, 2.4), Palette.brass, 2);
    }
}
