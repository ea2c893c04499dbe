/*
 * Paints the pets by code and registers each with the gallery under its index in the table. A
 * drawn pet is a method that takes a canvas and a cell from 0 to 5, looks up the wing angle or leg
 * reach of that cell, and lays shapes from back to front, so that later ones cover earlier ones.
 * Cell 5 is the blow. The firefly goes another way: its bodies and leaves lie on one atlas, and
 * frames and sequences put them together. The painters share only tables that nothing here writes
 * to, so no cell depends on another having been drawn.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Effects.Templates;

namespace Vardeen.Art.Goods;

/// <summary>
/// Small companions that look to the left: two cells of rest, three of walking or of a beat of the wings, and the blow.
/// </summary>
public static class Pets
{
    /// <summary>How a pet gets about: the numbers are the game's own.</summary>
    public enum Move
    {
        /// <summary>
        /// The values follow from the order, 0 for Walk up to 3 for Tool, so a new kind belongs at
        /// the end; one put in between would renumber those after it.
        /// </summary>
        Walk,
        Fly,
        FlyAndLand,
        Tool,
    }

    /// <summary>
    /// The painters' coordinates run to about twice SIDE: the wolf's tail reaches x 62 and its paws
    /// stand on y 60. The tables below have one entry for each of the six cells, so a further cell
    /// needs an entry in both.
    /// </summary>
    private const int SIDE = 32, ROWS = 3;

    /// <summary>Lift of the wings in degrees, by cell.</summary>
    private static readonly double[] beats = [8, -6, -44, -8, 34, -50];

    /// <summary>How far the near fore, far fore, near hind and far hind leg reach forwards, by cell.</summary>
    private static readonly (int nearFore, int farFore, int nearHind, int farHind)[] strides = [(0, 2, 0, 2), (0, 2, 0, 2), (7, -5, -6, 5), (0, 3, 2, -2), (-6, 7, 6, -6), (11, 8, -7, -3)];

    /// <summary>
    /// The position of a pet is its number in the gallery's path, so reordering the table or
    /// inserting in the middle gives other pets a new path. A null draw marks a pet built from
    /// parts rather than cells.
    /// </summary>
    public static readonly (string name, Move move, Action<Canvas, int>? draw)[] all =
    [
        ("Cú mèo", Move.Fly, owl),
        ("Dơi con", Move.Fly, bat),
        ("Sói con", Move.Walk, wolf),
        ("Đại bàng", Move.FlyAndLand, eagle),
        ("Khỉ con", Move.Walk, monkey),
        ("Rồng con", Move.Fly, dragon),
        ("Đom đóm máy", Move.Tool, null),
    ];

    /// <summary>
    /// Reads only the position and the draw entry of each pet; name and move play no part in what
    /// is served.
    /// </summary>
    public static void add(Gallery gallery)
    {
        for (int i = 0; i < all.Length; i++)
        {
            // The pattern both tests for null and keeps the painter in a local, so the branch
            // below gets a painter that is not null. The last entry, with null, falls through to
            // the firefly.
            if (all[i].draw is { } draw)
            {
                gallery.serve($"/pets/{i}", SIDE, SIDE, 2, ROWS, draw);
            }
            else
            {
                gallery.serve($"/pets/{i}", firefly);
            }
        }
    }

    /// <summary>
    /// Layers a dark ellipse, a smaller iris moved 0.3 left and 0.5 down, and a gleam at the upper
    /// left, which together make the eye look ahead. The order matters, as the dark ellipse would
    /// hide the other two.
    /// </summary>
    private static void eye(Canvas canvas, double x, double y, double size, uint iris, bool isFierce)
    {
        canvas.fill(Shape.ellipse(x, y, size, size * 1.15), Palette.PLUM);
        canvas.fill(Shape.ellipse(x - 0.3, y + 0.5, size * 0.62, size * 0.7), iris);
        canvas.gleam(x - size * 0.35, y - size * 0.4, 1.1);
        if (isFierce)
        {
            // The brow sinks towards the left, the way the pet looks. For size 4 at (15, 22) it
            // runs from (10.5, 20) to (19, 16.4).
            canvas.fill(Shape.stroke(2, 1.6, x - size - 0.5, y - size * 0.5, x + size, y - size * 1.4), Palette.PLUM);
        }
    }

    /// <summary>Feathers that turn about the shoulder.</summary>
    private static void wing(Canvas canvas, double x, double y, double degrees, double length, Ramp ramp, Ramp tips, double tone)
    {
        // Counts down so that the longest feather, i = 0, is laid last and overlaps the shorter
        // ones.
        for (int i = 4; i >= 0; i--)
        {
            // Fans the feathers 13 degrees apart and shortens each by a tenth. With degrees 8 and
            // length 24, feather 4 is turned by 50 and reaches 14.4, while feather 0 is turned by
            // -2 and reaches the full 24.
            double turn = degrees + i * 13 - 10, reach = length * (1 - 0.1 * i);
            Shape feather = Shape.curve(8, 3, x, y, x + reach * 0.6, y - 2, x + reach, y + 2).turn(turn, x, y);
            canvas.group(front =>
            {
                front.body(feather, ramp, 3, tone);
                // The coloured tip gets the same turn about the same shoulder as its feather and
                // is only then clipped to it; clipped before turning, it would miss the feather.
                front.glaze(Shape.circle(x + reach, y + 2, length * 0.2).turn(turn, x, y).within(feather), tips[2]);
            });
        }
        // Laid after the feathers, because it hides the point where they all meet.
        canvas.part(Shape.ellipse(x + 3, y, 7, 5).turn(degrees, x, y), ramp, 4, tone + 0.4);
    }

    /// <summary>
    /// Draws two feet, the second 8 to the right of the first. In the blow each stretches 12 to the
    /// left with a second talon below; otherwise it is a short stroke 5 down.
    /// </summary>
    private static void claws(Canvas canvas, double x, double y, bool strikes)
    {
        foreach (double foot in new[] { x, x + 8 })
        {
            canvas.part(strikes ? Shape.curve(3.4, 2, foot, y, foot - 7, y + 3, foot - 12, y).and(Shape.curve(3, 1, foot - 7, y + 3, foot - 11, y + 6)) : Shape.stroke(3, 2.4, foot, y, foot - 2, y + 5), Dyes.gold, 2, 0.2);
        }
    }

    private static void owl(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        // The far wing comes first, so that the body covers its root, and is turned 16 degrees
        // further than the near one; at the same angle the near wing would hide most of it.
        wing(canvas, 38, 32, beats[cell] - 16, 22, Dyes.leather, Dyes.straw, 0);
        canvas.part(Shape.blob(42, 42, 52, 46, 58, 55, 50, 55, 42, 50), Dyes.leather, 4, 0.2);
        claws(canvas, 29, 52, strikes);
        canvas.part(Shape.blob(22, 32, 36, 26, 47, 36, 45, 50, 32, 56, 21, 49), Dyes.leather, 8, 0.7);
        canvas.fill(Shape.blob(20, 40, 28, 36, 33, 44, 29, 53, 22, 49), Dyes.straw[4]);
        foreach ((double x, double y) in new[] { (25.0, 42.0), (28, 46), (24, 47) })
        {
            canvas.fill(Shape.polygon(x - 1.8, y, x + 1.8, y, x, y + 2), Dyes.leather[3]);
        }
        // The head follows the body and belly because it overlaps them, and the eyes and beak must
        // follow the head in turn.
        canvas.group(head =>
        {
            head.body(Shape.polygon(13, 12, 11, 2, 21, 9).and(Shape.polygon(31, 8, 41, 2, 39, 14)), Dyes.leather, 3, 0.6);
            head.body(Shape.ellipse(25, 21, 17, 14), Dyes.leather, 7, 0.7);
            head.glaze(Shape.circle(18, 22, 8).and(Shape.circle(31, 22, 8)), Dyes.straw[4]);
        });
        eye(canvas, 18, 22, 5.6, Dyes.gold[3], strikes);
        eye(canvas, 31, 22, 5.6, Dyes.gold[3], false);
        // Only the tip of the beak moves: it drops from y 31 to 34 in the blow.
        canvas.part(Shape.polygon(21, 25, 27, 25, 23, strikes ? 34 : 31), Dyes.amber, 2, 0.4);
        wing(canvas, 36, 36, beats[cell], 24, Dyes.leather, Dyes.straw, 0.7);
    }

    /// <summary>
    /// Keeps the order of the owl, with a far wing that is shorter, 26 against 29, and 18 degrees
    /// apart from the near one.
    /// </summary>
    private static void eagle(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        wing(canvas, 36, 32, beats[cell] - 18, 26, Dyes.leather, Dyes.night, -0.2);
        canvas.part(Shape.polygon(44, 42, 60, 46, 61, 52, 58, 56, 44, 51), Dyes.snow, 4, 0);
        claws(canvas, 28, 51, strikes);
        canvas.part(Shape.blob(18, 33, 32, 28, 47, 38, 48, 48, 34, 54, 21, 47), Dyes.leather, 8, 0.3);
        // The beak reaches x 15 while the head begins at 9, so the head, laid next, covers the
        // joint.
        canvas.part(Shape.blob(4, 20, 1, 27, 5, 33, 11, 27, 15, 21), Dyes.gold, 4, 0.2);
        canvas.group(head =>
        {
            head.body(Shape.blob(9, 20, 15, 10, 27, 9, 34, 18, 35, 30, 30, 40, 25, 36, 21, 42, 16, 34, 11, 31), Dyes.snow, 7, 0.2);
            head.glaze(Shape.stroke(1.3, 1, 29, 22, 30, 32).and(Shape.stroke(1.3, 1, 23, 28, 23, 36)), Dyes.snow[1]);
        });
        // Seen from the side, it shows a single eye, which is fierce in every cell; the blow shows
        // only in the claws and the wings.
        eye(canvas, 17, 21, 3.6, Dyes.amber[4], true);
        wing(canvas, 34, 36, beats[cell], 29, Dyes.leather, Dyes.night, 0.5);
    }

    private static void bat(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        // A wing of skin instead of feathers. It is drawn at rest from the shoulder (x, 33) and
        // then turned about that point, so a change to the outline needs no thought for the angle.
        void membrane(double x, double degrees, double tone) => canvas.group(front =>
        {
            Shape skin = Shape.polygon(x, 33, x + 9, 20, x + 27, 16, x + 29, 30, x + 22, 29, x + 19, 38, x + 12, 33, x + 6, 41).turn(degrees, x, 33);
            front.body(skin, Dyes.violet, 5, tone);
            // The finger bones start from the same corners as the skin, get the same turn and are
            // clipped to the skin, so they stay on it at each angle.
            front.glaze(Shape.stroke(2, 1.2, x, 33, x + 9, 20, x + 27, 16).and(Shape.stroke(1.4, 1, x + 9, 20, x + 20, 37)).and(Shape.stroke(1.4, 1, x + 9, 20, x + 12, 33)).turn(degrees, x, 33).within(skin), Dyes.violet[0]);
        });
        membrane(33, beats[cell] - 14, -0.8);
        membrane(35, beats[cell], 0);
        // Both ears are laid before the head, whose ellipse covers their lower ends.
        foreach (double x in new[] { 13.0, 29 })
        {
            canvas.group(ear =>
            {
                ear.body(Shape.blob(x, 21, x - 5, 8, x - 2, 1, x + 7, 7, x + 9, 20), Dyes.violet, 4, -0.2);
                ear.glaze(Shape.blob(x + 1, 19, x - 2, 9, x + 4, 9, x + 6, 18), Dyes.pink[2]);
            });
        }
        canvas.part(Shape.ellipse(30, 42, 10, 11), Dyes.violet, 6, -0.2);
        canvas.part(Shape.ellipse(23, 29, 16, 14), Dyes.violet, 8, 0);
        eye(canvas, 15, 28, 4.2, Dyes.scarlet[3], strikes);
        eye(canvas, 28, 28, 4.2, Dyes.scarlet[3], false);
        canvas.fill(Shape.ellipse(19, 33, 2.4, 1.6), Dyes.pink[2]);
        canvas.fill(strikes ? Shape.ellipse(20, 39, 6, 3.6) : Shape.curve(1.4, 1.4, 14, 37, 20, 39, 26, 36), Palette.PLUM);
        // The fangs come after the mouth and are the same in each cell, so they must fit both the
        // closed line and the open ellipse.
        canvas.fill(Shape.polygon(15, 37, 18, 37.6, 16.6, 41).and(Shape.polygon(22, 37.8, 25, 37, 23.8, 41)), Palette.WHITE);
    }

    /// <summary>
    /// Draws one fore and one hind leg, near or far. The caller invokes it twice, with the far pair
    /// before the body and the near pair after it; y is the ground the paws stand on.
    /// </summary>
    private static void paws(Canvas canvas, int cell, Ramp ramp, bool isNear, double y = 60)
    {
        (int nearFore, int farFore, int nearHind, int farHind) = strides[cell];
        // Only the near fore leg is raised, and only in the blow. There fore is 11 and lift 9, so
        // with y at 60 the pad lands at (13.6, 49.2).
        double fore = isNear ? nearFore : farFore, hind = isNear ? nearHind : farHind, tone = isNear ? 0.1 : -0.7, lift = cell == 5 && isNear ? 9 : 0;
        // Reach is taken away from x, since forwards is to the left. The hip stays at 46 while the
        // knee follows by 0.3 of the reach and the foot by all of it, which bends the leg.
        canvas.part(Shape.curve(8.6, 6, 46, y - 16, 48 - hind * 0.3, y - 8, 46 - hind, y - 3).and(Shape.ellipse(44.6 - hind, y - 1.8, 4.6, 2.8)), ramp, 3, tone);
        canvas.part(Shape.curve(7.6, 6, 28, y - 16, 27 - fore * 0.6, y - 9 - lift * 0.5, 26 - fore, y - 3 - lift).and(Shape.ellipse(24.6 - fore, y - 1.8 - lift, 4.6, 2.8)), ramp, 3, tone);
    }

    private static void wolf(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        // Sinks body and head by one in the second resting cell and the middle walking cell. The
        // paws get no bob, so they keep to the ground. In the blow bob is 0, which is why the
        // shapes of the open mouth leave it out.
        double bob = cell is 1 or 3 ? 1 : 0;
        paws(canvas, cell, Dyes.steel, isNear: false);
        canvas.part(Shape.blob(48, 43, 54, 33 + bob * 3, 62, 30 + bob * 4, 62, 38, 55, 47), Dyes.steel, 4, 0);
        canvas.part(Shape.blob(22, 42, 32, 36 + bob, 48, 38, 54, 46, 48, 53, 26, 53), Dyes.steel, 7, -0.2);
        paws(canvas, cell, Dyes.steel, isNear: true);
        canvas.part(Shape.polygon(10, 17 + bob, 9, 3 + bob, 21, 11 + bob).and(Shape.polygon(26, 10 + bob, 37, 3 + bob, 36, 19 + bob)), Dyes.steel, 3, -0.3);
        canvas.fill(Shape.polygon(12, 13 + bob, 11.4, 7 + bob, 17, 11 + bob).and(Shape.polygon(30, 11 + bob, 35, 7 + bob, 34, 15 + bob)), Dyes.pink[2]);
        canvas.group(head =>
        {
            head.body(Shape.blob(7, 22 + bob, 13, 12 + bob, 24, 9 + bob, 35, 14 + bob, 40, 27 + bob, 35, 36 + bob, 24, 40 + bob, 12, 38 + bob, 5, 31 + bob), Dyes.steel, 8, -0.2);
            head.glaze(Shape.blob(6, 28 + bob, 15, 25 + bob, 24, 29 + bob, 36, 29 + bob, 32, 37 + bob, 22, 41 + bob, 10, 37 + bob), Dyes.snow[3]);
        });
        eye(canvas, 13, 24 + bob, 3.6, Dyes.gold[3], strikes);
        eye(canvas, 26, 24 + bob, 3.6, Dyes.gold[3], false);
        canvas.fill(Shape.ellipse(15, 30.6 + bob, 3.2, 2.3), Palette.PLUM);
        // Must come after the muzzle glaze, which spans this place. The teeth below lie on the
        // open mouth and are therefore drawn only with it.
        canvas.fill(strikes ? Shape.ellipse(17, 36, 5, 3) : Shape.curve(1.3, 1.3, 11, 34 + bob, 16, 35.6 + bob, 21, 34 + bob), strikes ? Palette.red[1] : Palette.PLUM);
        if (strikes)
        {
            canvas.fill(Shape.polygon(13, 34, 16, 34, 14.6, 37).and(Shape.polygon(18, 34, 21, 34, 19.6, 37)), Palette.WHITE);
        }
        canvas.part(Shape.curve(4, 4, 20, 41 + bob, 28, 42.6 + bob, 36, 38 + bob), Dyes.scarlet, 2, 0.3);
        canvas.part(Shape.circle(25, 44 + bob, 2.8), Dyes.gold, 2, 0.6);
    }

    private static void monkey(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        // The arms use only the near fore reach: one value swings both, in opposite directions.
        double bob = cell is 1 or 3 ? 1 : 0, reach = strides[cell].nearFore;
        canvas.part(Shape.curve(4.6, 3.4, 42, 50, 54, 54, 60, 44 + bob * 2, 56, 33, 50, 36 + bob), Dyes.copper, 2, -0.2);
        foreach (bool isNear in new[] { false, true })
        {
            // One value moves both legs, with opposite signs, so the far hind entry is not read.
            // In cell 2 it is -6, which puts the near foot at 40.8 and the far one at 23.2; in
            // cell 4 the feet pass each other, at 31.2 and 32.8.
            double step = (isNear ? -1 : 1) * strides[cell].nearHind * 0.8, foot = (isNear ? 36 : 28) + step;
            canvas.part(Shape.stroke(8, 6, isNear ? 36 : 30, 49, foot, 57).and(Shape.ellipse(foot - 2, 58.6, 5, 2.8)), Dyes.copper, 3, isNear ? 0.1 : -0.6);
        }
        // The far arm goes under the body and the shirt, the near arm over them. In the blow both
        // hands rise, this one from y 50 to 26.
        canvas.part(Shape.curve(6, 5, 25, 41, 17 - reach * 0.5, strikes ? 36 : 46, 14 - reach * 0.6, strikes ? 26 : 50), Dyes.copper, 3, -0.5);
        canvas.part(Shape.ellipse(32, 45, 11, 10), Dyes.copper, 6, 0);
        canvas.part(Shape.polygon(23, 39, 42, 38, 43, 50, 35, 52, 33, 45, 30, 52, 22, 50), Dyes.scarlet, 4, 0.2);
        canvas.part(Shape.curve(6.4, 5, 38, 41, 42 + reach * 0.4, 47, 37 + reach * 0.8, strikes ? 34 : 52), Dyes.copper, 3, 0.2);
        foreach (double x in new[] { 7.0, 42 })
        {
            canvas.part(Shape.circle(x, 23 + bob, 5), Dyes.copper, 3, 0);
            canvas.fill(Shape.circle(x, 23 + bob, 2.5), Dyes.skin[3]);
        }
        canvas.group(head =>
        {
            head.body(Shape.blob(22, 4 + bob, 26, 1 + bob, 27, 6 + bob, 37, 11 + bob, 41, 23 + bob, 35, 35 + bob, 24, 38 + bob, 13, 35 + bob, 7, 23 + bob, 12, 10 + bob), Dyes.copper, 7, 0);
            head.glaze(Shape.circle(17, 21 + bob, 6.6).and(Shape.circle(28, 21 + bob, 6.6)).and(Shape.ellipse(22, 30 + bob, 10, 7)), Dyes.skin[3]);
        });
        canvas.fill(Shape.ellipse(17, 21.6 + bob, 2.3, 3.1).and(Shape.ellipse(28, 21.6 + bob, 2.3, 3.1)), Palette.PLUM);
        canvas.gleam(16.4, 20.4 + bob, 1);
        canvas.gleam(27.4, 20.4 + bob, 1);
        canvas.fill(strikes ? Shape.ellipse(21, 32, 5, 3.4) : Shape.curve(1.4, 1.4, 15, 30.4 + bob, 21, 33 + bob, 27, 30.4 + bob), Palette.RIM_DEEP);
        if (strikes)
        {
            // The staff exists only in the blow and is laid last, over the face and the raised far
            // arm.
            canvas.part(Shape.stroke(3.6, 3.6, 4, 34, 22, 13), Palette.bamboo, 2, 0.2);
        }
    }

    /// <summary>
    /// Takes the same cells 0 to 5 as the others; being public, it can also be called from outside,
    /// and a cell beyond that range fails at the wing table.
    /// </summary>
    public static void dragon(Canvas canvas, int cell)
    {
        bool strikes = cell == 5;
        // Unlike the bat's, this wing takes the height of its shoulder too, because the two wings
        // sit at y 36 and 40.
        void membrane(double x, double y, double degrees, double tone) => canvas.group(front =>
        {
            Shape skin = Shape.polygon(x, y, x + 8, y - 15, x + 25, y - 17, x + 23, y - 5, x + 17, y - 6, x + 14, y + 3, x + 8, y - 1).turn(degrees, x, y);
            front.body(skin, Dyes.amber, 5, tone);
            front.glaze(Shape.stroke(2.2, 1.4, x, y, x + 8, y - 15, x + 25, y - 17).and(Shape.stroke(1.4, 1, x + 8, y - 15, x + 14, y + 2)).turn(degrees, x, y).within(skin), Dyes.jade[1]);
        });
        membrane(36, 36, beats[cell] - 14, -0.5);
        canvas.part(Shape.curve(11, 2, 42, 48, 53, 54, 60, 47, 57, 40), Dyes.jade, 4, 0);
        canvas.part(Shape.polygon(57, 42, 52, 36, 58, 33, 62, 38), Dyes.amber, 2, 0.4);
        canvas.part(Shape.blob(21, 40, 34, 32, 47, 40, 47, 51, 33, 57, 22, 51), Dyes.jade, 7, 0.3);
        canvas.fill(Shape.blob(21, 44, 28, 41, 33, 48, 30, 55, 23, 51), Dyes.cream[2]);
        canvas.lines(Dyes.cream[0], 1, (22, 46, 31, 45), (23, 50, 32, 49.4));
        foreach (double x in new[] { 25.0, 36 })
        {
            canvas.part(Shape.ellipse(x, 56, 5, 3), Dyes.jade, 2, 0);
        }
        membrane(34, 40, beats[cell], 0.3);
        canvas.part(Shape.curve(5, 1.2, 30, 12, 38, 7, 40, 1).and(Shape.curve(5, 1.2, 20, 11, 24, 5, 23, 0)), Dyes.cream, 3, 0.2);
        canvas.group(head =>
        {
            head.body(Shape.blob(3, 28, 8, 21, 14, 12, 27, 9, 38, 16, 39, 29, 31, 38, 16, 38, 5, 35), Dyes.jade, 8, 0.3);
            head.glaze(Shape.blob(3, 31, 13, 31, 24, 35, 30, 38, 14, 39, 4, 35), Dyes.cream[2]);
        });
        canvas.fill(Shape.circle(6, 27.6, 1).and(Shape.circle(10, 26.6, 1)), Palette.PLUM);
        eye(canvas, 15, 22, 4, Dyes.amber[3], strikes);
        eye(canvas, 28, 22, 4, Dyes.amber[3], false);
        // Each spine stands 3 to the right of the one before and 7 lower, starting at (35, 13),
        // (38, 20) and (41, 27), which follows the back of the head.
        for (int i = 0; i < 3; i++)
        {
            canvas.part(Shape.polygon(35 + i * 3, 13 + i * 7, 43 + i * 2, 12 + i * 7, 39 + i * 2, 20 + i * 7), Dyes.amber, 2, 0.3);
        }
        // The flame runs from the mouth past the left edge, to x -4. The smaller inner flame is
        // laid over the larger one.
        if (strikes)
        {
            canvas.fill(Shape.ellipse(8, 34, 5, 2.6), Palette.red[1]);
            canvas.fill(Shape.blob(8, 33, 0, 27, -4, 34, 0, 42), Palette.fire[2]);
            canvas.fill(Shape.blob(8, 34, 1, 31, -2, 35, 2, 39), Palette.fire[4]);
        }
    }

    /// <summary>A brass firefly on a whirring leaf, put together from parts: a body seen from before and behind, and three turns of the leaf.</summary>
    private static Sheet firefly()
    {
        // Sizes are halves of canvas pixels: the atlas is 192 by 66, with bodies 48 pixels apart
        // in the top row and leaves below from y 48. The piece rectangles use the halved sizes, so
        // the second leaf is (24, 24, 24, 9). Bodies come first in that list, as 0 to 3, and
        // leaves follow as 4 to 6, which is why a frame adds bodies to its turn.
        const int body = 24, leafHeight = 9, turns = 3, bodies = 4;
        var atlas = new Canvas(body * 2 * bodies, (body + leafHeight) * 2);
        for (int i = 0; i < bodies; i++)
        {
            var piece = new Canvas(body * 2, body * 2);
            // Body 0 looks towards us, 1 away, and 2 and 3 towards us with charge 1 and 2.
            brass(piece, isAway: i == 1, charge: i < 2 ? 0 : i - 1);
            atlas.draw(piece, i * body * 2, 0);
        }
        for (int i = 0; i < turns; i++)
        {
            var piece = new Canvas(body * 2, leafHeight * 2);
            // Narrowing the leaf from 22 to 14 to 6 about the fixed stem at x 24 makes it look as
            // if it spins.
            double wide = new[] { 22, 14, 6 }[i];
            piece.part(Shape.stroke(2.4, 2.4, 24, 7, 24, 17), Dyes.gold, 1.4, 0.3);
            piece.part(Shape.ellipse(24 - wide / 2, 6, wide / 2, 3.2).and(Shape.ellipse(24 + wide / 2, 6, wide / 2, 3.2)), Dyes.moss, 2, 0.5);
            atlas.draw(piece, i * body * 2, body * 2);
        }
        atlas.settle();
        (int, int, int, int)[] pieces =
        [
            .. Enumerable.Range(0, bodies).Select(i => (i * body, 0, body, body)),
            .. Enumerable.Range(0, turns).Select(i => (i * body, body, body, leafHeight)),
        ];
        // It hovers six units above its spot, which is how the game knows that it flies.
        Part[] frame(int shown, int turn, int bob) => [new(bodies + turn, -body / 2, -6 - body - leafHeight + 3 + bob), new(shown, -body / 2, -6 - body + bob)];
        // With bob 0 the body spans -30 to -6 and the leaf -36 to -27, so they overlap by three
        // units and stay joined. The sequences below name frames by position: 0 to 2 look towards
        // us, 3 to 5 away, 6 to 8 strike.
        Part[][] frames = [frame(0, 0, 0), frame(0, 1, 0), frame(0, 2, -1), frame(1, 0, 0), frame(1, 1, 0), frame(1, 2, -1), frame(2, 0, 0), frame(3, 1, 1), frame(3, 2, 1)];
        // Going 0, 1, 2, 1 lets the leaf widen again without a jump when the sequence repeats. The
        // blow shows charge 1 twice, charge 2 three times, then charge 1. It serves both ways of
        // looking, so the firefly shows its face even when it strikes turned away.
        byte[] toward = [0, 1, 2, 1], away = [3, 4, 5, 4], blow = [6, 6, 7, 8, 7, 6];
        // Standing, walking, striking and falling, once for each way it can look.
        return new Sheet(atlas, animated(pieces, frames, [toward, toward, blow, toward, away, away, blow, away]));
    }

    /// <summary>
    /// Draws on a square of 48. Charge runs from 0 to 2 and raises the glow from 0.5 through 0.75
    /// to 1; the glow comes first, so the brass lies over it.
    /// </summary>
    public static void brass(Canvas canvas, bool isAway, int charge)
    {
        Shine.light(canvas, 30, 34, 17, 13, Palette.fire[4], 0.5 + 0.25 * charge);
        canvas.part(Shape.blob(25, 22, 38, 22, 45, 32, 40, 42, 28, 42), charge > 0 ? new Ramp(Palette.RIM_DARK, Palette.fire[3], Palette.fire[4], Palette.CREAM, Palette.WHITE) : Dyes.amber, 6, 0.5);
        canvas.lines(Palette.RIM_COPPER, 1.4, (33, 22.6, 32, 41.4), (38.6, 24, 38, 41));
        canvas.part(Shape.circle(18, 22, 14), Dyes.gold, 7, 0.2);
        canvas.part(Shape.stroke(2.4, 2, 12, 34, 9, 41).and(Shape.stroke(2.4, 2, 20, 36, 18, 43)), Dyes.copper, 1.6, 0.2);
        // From behind there is a hatch instead of the lens, and the early return leaves out all
        // that belongs to the face. Charge then shows only in the glow and the lamp.
        if (isAway)
        {
            canvas.part(Shape.box(12, 16, 13, 11, 2), Dyes.copper, 3, 0.2);
            canvas.lines(Palette.RIM_COPPER, 1.3, (14.6, 20, 22.6, 20), (14.6, 23.4, 22.6, 23.4));
            return;
        }
        canvas.part(Shape.circle(13, 21, 7.6), Dyes.copper, 3, 0.2);
        // The lens turns white at the first charge and its core fiery only at the second, so the
        // blow builds up in steps.
        canvas.fill(Shape.circle(13, 21, 5), charge > 0 ? Palette.WHITE : Palette.water[4]);
        canvas.fill(Shape.circle(12, 21, 2.4), charge > 1 ? Palette.fire[4] : Palette.water[1]);
        canvas.gleam(10.6, 18.6, 1.2);
        foreach ((double x, double y) in new[] { (25.0, 13.0), (28, 22), (25, 31) })
        {
            canvas.fill(Shape.circle(x, y, 1.1), Palette.RIM_COPPER);
        }
        if (charge == 2)
        {
            canvas.fill(Shape.polygon(8, 21, 0, 16, 0, 26), Palette.CREAM, 0.8);
        }
    }
}
