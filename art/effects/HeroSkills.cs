/*
 * Paints one picture of a hero's skill for a given move and phase. fire, fairy and warrior hand
 * draw a hero, two ramps and a trail, and draw lays the picture down from back to front: rays for
 * the ultimate, the trail, the sweep of the weapon, the figure, and embers on top. The figure
 * takes its pose from stances and is put together by stand on a canvas of its own. Figures in
 * attack and dash are mirrored, but trails and sweeps are not, so these are placed as they appear
 * in the finished picture.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Effects;

/// <summary>The heroes of legend as their skills paint them, a square of 192 each: larger than life, and full of light.</summary>
public static class HeroSkills
{
    /// <summary>
    /// The order counts: draw uses the value as the index of the outer list in stances.
    /// </summary>
    public enum Move
    {
        Attack,
        Dash,
        Ultimate,
    }

    /// <summary>
    /// Each move has this many stances, and draw keeps as many wing beats, so a phase must lie
    /// between 0 and 3.
    /// </summary>
    public const int PHASES = 4;

    /// <summary>
    /// Stances give limbs before this enlargement, so any point of the body sought on the picture
    /// must be multiplied by it, as draw does for the far hand.
    /// </summary>
    private const double SIZE = 1.25;

    /// <summary>
    /// Where the feet stand on the picture, how far body and head lean, and the limbs in the units of the people's
    /// skeleton. The weapon is in the near hand; from the front that is the left one of the picture.
    /// </summary>
    private sealed record Stance(
        double x, double y, double lean, double nod, (double x, double y) nearHand, (double x, double y) farHand,
        (double x, double y) nearFoot, (double x, double y) farFoot, double weapon);

    // Attack and dash look to the left, as people are drawn, and are mirrored.
    private static readonly Stance[][] stances =
    [
        [
            new(90, 158, 6, -4, (21, -44), (-17, -29), (10, 1), (-8, 0), 48),
            new(104, 158, -2, 0, (-21, -47), (8, -24), (11, 1), (-10, 0), -12),
            new(118, 158, -13, 8, (-26, -29), (14, -26), (13, 0), (-13, 1), -78),
            new(118, 158, -12, 8, (-24, -18), (15, -28), (13, 0), (-13, 1), -102),
        ],
        [
            new(92, 158, -12, 8, (19, -27), (-17, -28), (11, 0), (-11, 1), 88),
            new(148, 138, -50, 30, (-21, -45), (15, -25), (8, 1), (-5, -2), -38),
            new(152, 132, -56, 34, (-22, -45), (16, -27), (9, 2), (-6, -1), -34),
            new(125, 158, -18, 12, (-27, -32), (15, -29), (14, 0), (-13, 1), -70),
        ],
        [
            new(96, 164, 0, 0, (-15, -24), (15, -24), (-7, 1), (7, 1), -16),
            new(96, 154, 0, 0, (-24, -38), (24, -38), (-6, 2), (6, -1), -14),
            new(96, 156, 0, 0, (-27, -47), (27, -47), (-5, 4), (5, 1), -12),
            new(96, 154, 0, 0, (-27, -50), (27, -50), (-5, 5), (5, 2), -10),
        ],
    ];

    /// <summary>
    /// Six shades are needed, as the sweep and the embers reach up to index 5.
    /// </summary>
    private static readonly Ramp gold = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);
    private static readonly Ramp green = new(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM);

    /// <summary>The crowned spirit trails flames from back and feet.</summary>
    public static void fire(Canvas canvas, Move move, int phase) => draw(canvas, Legend.fire, move, phase, Palette.fire, Palette.fire, () =>
    {
        if (move == Move.Ultimate)
        {
            // Two fans stream to the left and right, both slightly upwards, and lengthen from 62
            // to 89 over the phases. The second is one phase ahead so that the sides do not
            // flicker alike.
            flames(canvas, 90, 118, 62 + phase * 9, 205, phase, 6, 44, 26);
            flames(canvas, 102, 118, 62 + phase * 9, -25, phase + 1, 6, 44, 26);
            return;
        }

        // Only the middle phases of the dash are in flight; then the flames are longer and stream
        // almost level to the left, behind a hero who flies to the right.
        var isFlying = move == Move.Dash && phase is 1 or 2;
        flames(canvas, isFlying ? 84 : 78, isFlying ? 112 : 128, isFlying ? 78 : 58, isFlying ? 168 : 205, phase, 5, 32, 28);
    });

    public static void fairy(Canvas canvas, Move move, int phase) => draw(canvas, Legend.fairy, move, phase, green, Palette.fire, static () => { });

    public static void warrior(Canvas canvas, Move move, int phase) => draw(canvas, Legend.warrior, move, phase, gold, gold, static () => { });

    private static void draw(Canvas canvas, Legend hero, Move move, int phase, Ramp light, Ramp sparks, Action trail)
    {
        var isFront = move == Move.Ultimate;
        if (isFront)
        {
            glory(canvas, phase, sparks);
        }

        trail();
        swing(canvas, move, phase, light);
        // A separate canvas lets the figure be mirrored without turning the light and the sweep
        // already painted.
        var figure = new Canvas(canvas.width, canvas.height);
        var stance = stances[(int)move][phase];
        figure.part(stance.x, stance.y, stance.lean, SIZE, () => stand(figure, hero, stance, isFront ? Facing.Down : Facing.Left, new[] { 0.0, 9, -4, 5 }[phase]));
        canvas.draw(isFront ? figure : figure.mirrored(), 0, 0);
        if (isFront)
        {
            // Finds the raised far hand from the feet. Lean is left out, which holds because it is
            // 0 in each ultimate stance, and the front view is not mirrored. In phase 0 the hand
            // is at x = 96 + 15 * 1.25 = 114.75.
            double x = stance.x + stance.farHand.x * SIZE, y = stance.y + stance.farHand.y * SIZE - 5;
            Shine.light(canvas, x, y, 20, 20, sparks[3], 0.8);
            canvas.fill(Billows.jagged(x, y, 7 + phase * 2, 3 + phase * 0.5, 7, phase), sparks[4]);
            canvas.fill(Shape.circle(x, y, 3.4), Palette.WHITE);
        }

        embers(canvas, phase, sparks, 231);
    }

    /// <summary>
    /// Builds the body about its feet at the origin, from the farthest part to the nearest, so
    /// moving a call changes what covers what.
    /// </summary>
    private static void stand(Canvas canvas, Legend hero, Stance stance, Facing facing, double beat)
    {
        var outfit = hero.outfit;
        // Where arms and legs join the body, left or right of its middle. From the front they
        // spread evenly; from the side they sit close together.
        int near = facing == Facing.Down ? -10 : 3, far = facing == Facing.Down ? 10 : -5, hip = facing == Facing.Down ? -5 : 2;
        if (hero.isFairy)
        {
            Legend.wings(canvas, facing, beat);
        }

        outfit.behind(canvas, facing, outfit);
        Tailor.arm(canvas, far, stance.farHand.x, stance.farHand.y, outfit, facing == Facing.Down ? 0 : -0.6);
        Tailor.leg(canvas, facing, -hip, stance.farFoot.x, stance.farFoot.y, outfit, facing == Facing.Down ? 0 : -0.7);
        Tailor.leg(canvas, facing, hip, stance.nearFoot.x, stance.nearFoot.y, outfit, 0);
        canvas.layer(front => Tailor.torso(front, facing, 0, outfit), Dyes.OUTLINE);
        // Moves the origin to the neck, turns by the nod, and moves back, so the head tips about
        // the neck and not about the feet. As 39 is one more than 38, an upright head sits one
        // unit lower.
        canvas.part(0, -38, stance.nod, 1, () => canvas.part(0, 39, 0, 1, () =>
        {
            Faces.head(canvas, facing, hero.isFairy, hero.skin);
            hero.hair(canvas, facing);
            Faces.gaze(canvas, facing, hero.iris);
            hero.hat(canvas, facing);
        }));
        // Comes before the near arm, so that the hand closes over the grip.
        canvas.part(stance.nearHand.x, stance.nearHand.y, stance.weapon, 1, () => canvas.layer(front => hero.weapon(front, 0), Dyes.OUTLINE));
        Tailor.arm(canvas, near, stance.nearHand.x, stance.nearHand.y, outfit, 0.2);
        outfit.shoulders(canvas, facing, outfit);
    }

    private static void swing(Canvas canvas, Move move, int phase, Ramp ramp)
    {
        // Phase 0 only draws back for the blow, and the ultimate has no sweep.
        if (move == Move.Ultimate || phase is 0)
        {
            return;
        }

        (double, double) path(double at)
        {
            if (move == Move.Dash)
            {
                return (16 + 160 * at, 110 + 16 * Math.Sin(at * 2.6));
            }

            // The arc starts at the upper left and passes over the top to the right, ending at
            // -80, 20 or 76 degrees in phases 1 to 3.
            var angle = (-150 + at * (phase == 1 ? 70 : phase == 2 ? 170 : 226)) * Math.PI / 180;
            return (102 + Math.Cos(angle) * 84, 92 + Math.Sin(angle) * 78);
        }

        double thick = phase == 2 ? 24 : 13, from = phase == 3 ? 0.45 : 0;
        // Zero at both ends and widest about two thirds along, so the band swells towards its
        // leading end. `at` must not fall below `from`: a negative number to the power of 1.7 is
        // not a number.
        double swell(double at) => thick * Math.Sin(Math.PI * Math.Pow((at - from) / (1 - from), 1.7));
        canvas.fill(Strokes.band(path, at => swell(at) + 4, from), ramp[2], 0.55);
        canvas.fill(Strokes.band(path, swell, from), ramp[3], 0.9);
        canvas.fill(Strokes.band(path, at => swell(at) * 0.5, from + 0.05), ramp[5]);
    }

    private static void embers(Canvas canvas, int phase, Ramp ramp, int seed)
    {
        for (var i = 0; i < 18; i++)
        {
            // Embers climb 0.17 * 150 = 25.5 pixels a phase and come in again from below. Adding 1
            // keeps the remainder positive: a noise of 0.1 in phase 3 gives 0.59, not -0.41. Phase
            // enters the noise for size, so they twinkle.
            double x = 14 + 164 * Noise.at(seed, i), y = 20 + 150 * ((Noise.at(seed + 1, i) + 1 - phase * 0.17) % 1), size = 2 + 3.4 * Noise.at(seed + 2, i, phase);
            canvas.fill(Shape.star(x, y, size, size * 0.34, 4), ramp[i % 3 + 3]);
        }
    }

    /// <summary>Rays and a ring of light behind one who rises.</summary>
    private static void glory(Canvas canvas, int phase, Ramp ramp)
    {
        // The limit keeps the light, 1.1 times as large, inside the canvas: at a height of 192,
        // phase 3 gets 86 instead of 91.
        double x = canvas.width / 2.0, y = canvas.height / 2.0, size = Math.Min(40 + phase * 17, y / 1.1 - 1);
        Shine.light(canvas, x, y, size * 1.1, size * 1.1, ramp[3], 0.75);
        for (var i = 0; i < 12 && phase > 0; i++)
        {
            double angle = (i * 30 + phase * 9) * Math.PI / 180, far = size * (i % 2 == 0 ? 1 : 0.78);
            canvas.fill(Shape.polygon(x + Math.Cos(angle - 0.09) * 26, y + Math.Sin(angle - 0.09) * 26, x + Math.Cos(angle) * far, y + Math.Sin(angle) * far, x + Math.Cos(angle + 0.09) * 26, y + Math.Sin(angle + 0.09) * 26), ramp[4], 0.6);
        }

        canvas.fill(Shape.ring(x, y, size * 0.72, 3), ramp[4], 0.85);
    }

    /// <summary>Flames streaming away from the way it moves.</summary>
    private static void flames(Canvas canvas, double x, double y, double reach, double degrees, int phase, int count, double spread, double thick)
    {
        for (var layer = 0; layer < 3; layer++)
        {
            for (var i = 0; i < count; i++)
            {
                // Spreads the flames evenly from -1 to 1 across the fan; a single flame goes
                // straight, which also avoids dividing by zero.
                double side = count == 1 ? 0 : (double)i / (count - 1) * 2 - 1, angle = (degrees + side * spread) * Math.PI / 180;
                double length = reach * (0.72 + 0.28 * Math.Sin(phase * 2.1 + i * 1.9)) * (1 - 0.26 * layer), wave = 0.3 * Math.Sin(phase * 1.7 + i * 2.3);
                // Each layer is shorter and thinner than the one beneath, so the darker shades
                // stay as a border. The shades are 1, 2 and 4; the wave bends only the middle, so
                // tips keep their direction.
                canvas.fill(Shape.curve(thick * (1 - 0.24 * layer), 1, x, y, x + Math.Cos(angle + wave) * length * 0.55, y + Math.Sin(angle + wave) * length * 0.55, x + Math.Cos(angle) * length, y + Math.Sin(angle) * length), Palette.fire[layer + 1 + (layer == 2 ? 1 : 0)]);
            }
        }
    }
}
