/*
 * Draws a hairless head and the face that goes on it. A caller paints head first and the face
 * later, since nothing here restores a face that is covered. The methods eyes and mood choose
 * letter patterns and pass them to draw, glint and mouth, which hold the positions for a facing
 * and paint nothing from behind; gaze paints its own shapes instead. Shapes are placed relative to
 * the feet, with negative y upward, while patterns need PartSheet.FEET_X and FEET_Y added.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Heads without hair, and the expressions that are laid over them.</summary>
public static class Faces
{
    /// <summary>Eyes at rest, by part number: boys' black and blue, girls' black and blue.</summary>
    public static readonly (int id, string name, Ramp iris, bool isGirl)[] resting =
    [
        (8, "boy-black", new Ramp(0x2A171C, 0x47282A, 0x8F5A3A), false), (9, "boy-blue", new Ramp(0x1E2F5C, 0x2A5796, Palette.SKY_SEA), false),
        (10, "girl-black", new Ramp(0x2A171C, 0x47282A, 0x8F5A3A), true), (11, "girl-blue", new Ramp(0x1E2F5C, 0x2A5796, Palette.SKY_SEA), true),
    ];

    /// <summary>Expressions of a moment: asleep, striking, struck, exhausted, dizzy, cheerful.</summary>
    public static readonly string[] moods = ["closed", "fierce", "struck", "hurt", "dizzy", "cheerful"];

    /// <summary>
    /// Down and Up share one outline, because the skull carries no features of its own. A null
    /// complexion falls back to Dyes.skin.
    /// </summary>
    public static void head(Canvas canvas, Facing facing, bool isElf, Ramp? complexion = null) => canvas.layer(front =>
    {
        var skin = complexion ?? Dyes.skin;
        var ear = isElf ? 27 : 20.5;
        if (facing == Facing.Left)
        {
            // In profile the ear lies on the near side, so it is painted after the skull; the
            // other facings do it the other way round.
            front.body(Shape.blob(-15, -66, 0, -71, 14, -66, 17, -54, 13, -42, 0, -37.5, -12, -39, -18, -46, -18, -56), skin, 5, 0.35);
            front.body(isElf ? Shape.polygon(5, -52, 20, -60, 11, -45) : Shape.ellipse(8, -48, 4, 5), skin, 2.5, 0);
            return;
        }

        // Both ears come before the skull, which covers their inner ends: an elf's ear starts at
        // 14, inside the skull's half width of 18, and its tip stands out at 27.
        foreach (var side in new[] { -1, 1 })
        {
            front.body(isElf ? Shape.polygon(side * 14, -54, side * ear, -60, side * 16, -45) : Shape.ellipse(side * 17.5, -49, 3.5, 4.5), skin, 2.5, 0);
        }

        front.body(Shape.blob(-13, -67, 0, -71, 13, -67, 18, -55, 15.5, -44, 8, -39, 0, -37.5, -8, -39, -15.5, -44, -18, -55), skin, 5, 0.35);
    }, 0x6C4033);

    public static void eyes(Canvas canvas, Facing facing, Ramp iris, bool isGirl)
    {
        // Both patterns are ten rows of eight letters, and draw relies on that width when it
        // mirrors and trims them. A dot has no ink.
        string[] eye = isGirl
            ? ["..KKKKKK", ".KKKKKKK", "KKKddddK", "WddddddW", "WddddddW", "WddddddW", "WdddiidW", ".ddiiid.", ".diiiid.", "..iiii.."]
            : ["........", ".KKKKKK.", "KKKKKKKK", ".ddddddW", "WddddddW", "WddddddW", "WdddiidW", ".ddiiid.", ".diiiid.", "..iiii.."];
        // The glint has to follow draw, because it is white laid over the iris.
        draw(canvas, facing, eye, iris);
        glint(canvas, facing);
        mouth(canvas, facing, Mouth.Smile);
    }

    /// <summary>Eyes and mouth of a resolute hero, in strokes that can be enlarged.</summary>
    public static void gaze(Canvas canvas, Facing facing, Ramp iris)
    {
        // In profile the far eye, at -14, is the narrower one.
        foreach ((var x, var wide) in facing == Facing.Left ? new[] { (-14.0, 3.0), (-3.5, 3.9) } : [(-8.0, 4.0), (8.0, 4.0)])
        {
            // Each fill leaves a rim of the one below: with wide at 4, the half widths are 4.7 for
            // white, 3.8 for the dark iris and 2.8 for the light one.
            canvas.fill(Shape.ellipse(x, -50.5, wide + 0.7, 5.4), Palette.WHITE);
            canvas.fill(Shape.ellipse(x, -50.5, wide - 0.2, 5.4), iris[0]);
            canvas.fill(Shape.ellipse(x, -48, wide - 1.2, 2.6), iris[2]);
            canvas.fill(Shape.circle(x - 1, -52.6, 1.3), Palette.WHITE);
            // Points towards the nose, so that the brow starts low there and rises outwards: for x
            // = 8 and wide = 4 it runs from 4 at -54.2 to 13 at -57.
            var inner = facing == Facing.Left || x > 0 ? -1 : 1;
            canvas.fill(Shape.stroke(2.4, 2, x + inner * wide, -54.2, x - inner * (wide + 1), -57), Dyes.chestnut[0]);
        }

        canvas.fill(Shape.curve(1.4, 1.2, facing == Facing.Left ? -11 : -2.4, -42.6, facing == Facing.Left ? -9 : 0, -41.8, facing == Facing.Left ? -6.6 : 2.4, -42.8), Dyes.skin[0]);
    }

    /// <summary>
    /// Any name without an arm of its own gets the last face; "cheerful" is drawn that way, and so
    /// is a misspelt mood.
    /// </summary>
    public static void mood(Canvas canvas, Facing facing, string mood)
    {
        (var eye, var shape) = mood switch
        {
            "closed" => (new[] { "........", "........", "........", "........", "........", ".K....K.", ".KK..KK.", "..KKKK..", "........" }, Mouth.Smile),
            "fierce" => (["KK......", ".KKKK...", "..KKKKKK", ".ddddKKK", "WddddddW", "WddddddW", "WddddddW", "WddddidW", ".ddiiid.", "..iiii.."], Mouth.Shout),
            "struck" => (["........", "........", ".KK.....", "..KKK...", "....KKK.", "....KKK.", "..KKK...", ".KK.....", "........"], Mouth.Shout),
            "hurt" => ([".....KK.", "...KKK..", "........", "........", ".KKKKKK.", "KKKKKKKK", ".ddddddW", "WddddidW", "..diid.."], Mouth.Wavy),
            "dizzy" => (["........", "........", ".KKKKK..", "K.....K.", "K.KKK.K.", "K.K.K.K.", "K.K...K.", ".K.KKK..", "........"], Mouth.Wavy),
            _ => (["........", "........", "........", "..KKKK..", ".KKKKKK.", "KK....KK", "K......K", "........", "........"], Mouth.Open),
        };
        draw(canvas, facing, eye, resting[0].iris);
        if (mood == "fierce")
        {
            glint(canvas, facing);
        }

        mouth(canvas, facing, shape);
    }

    /// <summary>
    /// The method mouth draws Wavy through its default arm, so a new value would look wavy until it
    /// has an arm there.
    /// </summary>
    private enum Mouth
    {
        Smile,
        Open,
        Shout,
        Wavy,
    }

    /// <summary>The pattern is the eye on the right; its mirror image makes the other.</summary>
    private static void draw(Canvas canvas, Facing facing, string[] eye, Ramp iris)
    {
        (char, uint)[] inks = [('K', 0x2A171C), ('W', Palette.WHITE), ('d', iris[0]), ('i', iris[2])];
        string[] other = [.. eye.Select(row => new string([.. row.Reverse()]))];
        const int top = -56;
        int left = PartSheet.FEET_X, ground = PartSheet.FEET_Y;
        if (facing == Facing.Down)
        {
            blush(canvas, -12);
            blush(canvas, 12);
            // Eight columns from 4 and eight from -12 cover 4 to 12 and -12 to -4, which is
            // symmetric about the feet.
            canvas.pattern(left + 4, ground + top, eye, inks);
            canvas.pattern(left - 12, ground + top, other, inks);
        }
        else if (facing == Facing.Left)
        {
            blush(canvas, -3);
            canvas.pattern(left - 7, ground + top, eye, inks);
            // The far eye loses its first and last column, so it is six wide and looks
            // foreshortened.
            canvas.pattern(left - 17, ground + top, [.. other.Select(row => row[1..7])], inks);
        }
    }

    /// <summary>Light from the top left, the same in both eyes.</summary>
    private static void glint(Canvas canvas, Facing facing)
    {
        // Both places are two columns in from the left edge of their eye (4 + 2 and -12 + 2 from
        // the front). A glint within the pattern would be mirrored with it.
        int[] places = facing switch { Facing.Down => [-10, 6], Facing.Left => [-15, -5], _ => [] };
        foreach (var x in places)
        {
            canvas.pattern(PartSheet.FEET_X + x, PartSheet.FEET_Y - 53, ["ww", "ww", "ww"], ('w', Palette.WHITE));
        }
    }

    private static void blush(Canvas canvas, double x) => canvas.fill(Shape.ellipse(x, -44, 3, 1.6), 0xE69468, 0.55);

    private static void mouth(Canvas canvas, Facing facing, Mouth shape)
    {
        if (facing == Facing.Up)
        {
            return;
        }

        string[] rows = shape switch
        {
            Mouth.Smile => ["......", ".K..K.", "..KK.."],
            Mouth.Open => [".KKKK.", ".KRRK.", "..KK.."],
            Mouth.Shout => [".KKKK.", "KRRRRK", ".KRRK.", "..KK.."],
            _ => ["......", "K.KK.K", ".K..K."],
        };
        // Six columns from -3 are centred on the face. The empty first row of the closed mouths
        // sets them one row lower than the open ones under this same offset.
        canvas.pattern(PartSheet.FEET_X + (facing == Facing.Left ? -12 : -3), PartSheet.FEET_Y - 43, rows, ('K', 0x8C2233), ('R', 0xF2724A));
    }
}
