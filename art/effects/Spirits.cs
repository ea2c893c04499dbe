/*
 * Draws four animated figures onto a Canvas by stacking shapes from back to front, so the order of
 * the calls decides what covers what. `fire`, `fairy` and `warrior` look up a Pose by move and
 * phase, while `shadow` works out its own from a step number. From the joints, `limb` builds arms
 * and legs, `part` paints each solid piece on a layer of its own, and `swing`, `flames`, `glory`
 * and `embers` add light around them. The tables and ramps at the top are shared and only read;
 * what changes is the canvas passed in.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// Heroes of legend, a square of 192 each: a spirit of fire, a fairy of the woods, an imperial warrior and a running
/// shadow. They share a skeleton, and are told apart by what grows on it.
/// </summary>
public static class Spirits
{
    /// <summary>
    /// The numeric values pick the row of `poses`, so the order here must match the order of the
    /// rows there.
    /// </summary>
    public enum Move
    {
        Attack,
        Dash,
        /// <summary>
        /// This move is seen from the front: shoulders, hips and faces are laid out evenly about
        /// the middle, while the other two moves are seen from the side, facing right.
        /// </summary>
        Ultimate,
    }

    /// <summary>
    /// Each row of `poses` has this many entries, and so do the `beat` and `wind` arrays further
    /// down. Raising the number means extending them all.
    /// </summary>
    public const int PHASES = 4;

    /// <summary>Where the joints are. The near side is the one turned to us.</summary>
    private sealed record Pose(
        (double x, double y) hip, (double x, double y) chest, (double x, double y) head,
        (double x, double y) nearHand, (double x, double y) farHand, (double x, double y) nearFoot, (double x, double y) farFoot, double weapon = 0);

    /// <summary>
    /// The first index is the move, the second the phase. Points are in pixels with y growing
    /// downwards, so a head at 54 is above a foot at 168. The last number turns the weapon, in
    /// degrees: the attack goes from -150 through -78 and 12 to 62, and `swing` draws an arc that
    /// roughly follows these angles.
    /// </summary>
    private static readonly Pose[][] poses =
    [
        [
            new((88, 112), (80, 82), (82, 54), (44, 66), (104, 92), (104, 168), (62, 166), -150),
            new((92, 112), (92, 80), (98, 53), (74, 51), (122, 84), (118, 168), (60, 168), -78),
            new((98, 116), (110, 88), (122, 64), (143, 84), (96, 108), (136, 168), (58, 170), 12),
            new((98, 118), (110, 92), (120, 68), (136, 124), (88, 106), (134, 168), (60, 170), 62),
        ],
        [
            new((78, 124), (90, 98), (102, 76), (74, 118), (112, 112), (98, 168), (46, 168), -160),
            new((76, 112), (104, 96), (126, 82), (136, 104), (90, 122), (68, 150), (28, 134), 4),
            new((72, 108), (104, 96), (128, 86), (145, 96), (96, 124), (54, 138), (20, 122), 0),
            new((86, 118), (104, 92), (118, 70), (140, 96), (88, 110), (126, 168), (44, 164), 18),
        ],
        [
            new((96, 128), (96, 102), (96, 78), (106, 112), (86, 112), (112, 172), (80, 172), -90),
            new((96, 114), (96, 84), (96, 57), (132, 92), (60, 92), (108, 162), (84, 164), -84),
            new((96, 106), (96, 76), (96, 48), (148, 60), (44, 60), (106, 156), (86, 160), -80),
            new((96, 104), (96, 74), (96, 46), (142, 48), (50, 48), (104, 156), (88, 160), -76),
        ],
    ];

    private static readonly Ramp flesh = new(Palette.RIM_COPPER, Palette.skin[2], Palette.skin[3], Palette.CREAM, Palette.CREAM);
    /// <summary>
    /// It has six colours because the warrior hands it to `swing` and `embers`, which read up to
    /// index 5.
    /// </summary>
    private static readonly Ramp gold = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);
    private static readonly Ramp ember = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.fire[2], Palette.fire[3], Palette.fire[4]);
    private static readonly Ramp magma = new(Palette.RIM_DEEP, Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.fire[2]);
    private static readonly Ramp hair = new(Palette.RIM_DEEP, Palette.red[1], Palette.roof[2], Palette.roof[3], Palette.BUBBLE);

    /// <summary>
    /// The body is painted first and `more` afterwards on the same layer, so the details lie over
    /// the body. The edge colour belongs to the layer, which is why details added through `more`
    /// get no outline call of their own.
    /// </summary>
    private static void part(Canvas canvas, Shape shape, Ramp ramp, double depth = 5, double tone = 0.2, Action<Canvas>? more = null, uint edge = Palette.PLUM) => canvas.layer(front =>
    {
        front.body(shape, ramp, depth, tone);
        more?.Invoke(front);
    }, edge);

    /// <summary>A limb of two bones, that bends to one side.</summary>
    private static (Shape limb, double x, double y) limb((double x, double y) root, (double x, double y) end, double bend, double thick, double thin)
    {
        // The tiny addend keeps the divisions below finite when root and end coincide; the joint
        // then falls on the root.
        double dx = end.x - root.x, dy = end.y - root.y, length = Math.Sqrt(dx * dx + dy * dy) + 1e-9;
        // The joint is the midpoint, pushed `bend` pixels at right angles to the line from root to
        // end. For a leg straight down from (0, 0) to (0, 10), a bend of -9 puts the knee at (9,
        // 5), which is forward in the side views. Bone lengths are not fixed: the limb stretches
        // to whatever end it is given.
        double x = (root.x + end.x) / 2 - dy / length * bend, y = (root.y + end.y) / 2 + dx / length * bend;
        // Both strokes have the mean thickness at the joint, so they meet without a step. The
        // joint is returned too, so that callers can set a knee plate or boot on it.
        return (Shape.stroke(thick, (thick + thin) / 2, root.x, root.y, x, y).melt(Shape.stroke((thick + thin) / 2, thin, x, y, end.x, end.y), 2), x, y);
    }

    /// <summary>
    /// The phase must be 0 to 3; anything else throws an IndexOutOfRangeException.
    /// </summary>
    private static Pose poseOf(Move move, int phase) => poses[(int)move][phase];

    /// <summary>
    /// From the front the shoulders stand 17 either side of the chest; from the side they almost
    /// coincide, with the near one slightly behind. A side-view chest at (80, 82) gives a near
    /// shoulder at (75, 75) and a far one at (86, 75).
    /// </summary>
    private static (double x, double y) shoulder(Pose pose, Move move, bool isNear) => move == Move.Ultimate
        ? (pose.chest.x + (isNear ? 17 : -17), pose.chest.y - 8)
        : (pose.chest.x + (isNear ? -5 : 6), pose.chest.y - 7);

    /// <summary>
    /// Splits the hips by the same rule as the shoulders, only closer together and without a change
    /// of height.
    /// </summary>
    private static (double x, double y) hip(Pose pose, Move move, bool isNear) => move == Move.Ultimate
        ? (pose.hip.x + (isNear ? 8 : -8), pose.hip.y)
        : (pose.hip.x + (isNear ? -2 : 3), pose.hip.y);

    private static void face(Canvas canvas, double x, double y, bool isFront, uint iris)
    {
        // Offsets from the middle of the head. In the side view both are positive, which turns the
        // face to the right.
        double[] eyes = isFront ? [-5.5, 5.5] : [4.0, 11];
        foreach (var at in eyes)
        {
            canvas.fill(Shape.ellipse(x + at, y + 2, 2.1, 3), Palette.PLUM);
            canvas.fill(Shape.circle(x + at, y + 2.6, 1.3), iris);
            // Lies just above the eye and slopes the same way over both, so it is not mirrored in
            // the front view.
            canvas.fill(Shape.stroke(1.6, 1.4, x + at - 2.6, y - 3, x + at + 2.4, y - 2), Palette.PLUM);
        }

        canvas.fill(Shape.stroke(1.4, 1.2, x + (isFront ? -2 : 6), y + 8.4, x + (isFront ? 2 : 10), y + 8.2), Palette.red[1]);
    }

    /// <summary>
    /// Paints the trail of a blow as three bands on one path, from wide and see-through to narrow
    /// and solid, so each brighter band must come after the one it lies in.
    /// </summary>
    private static void swing(Canvas canvas, Pose pose, Move move, int phase, Ramp ramp)
    {
        // In phase 0 of the attack the weapon still stands at -150 degrees, where the arc begins,
        // so nothing has been swept yet.
        if (move == Move.Ultimate || phase is 0)
        {
            return;
        }

        (double, double) path(double at)
        {
            if (move == Move.Dash)
            {
                // Crosses the picture from x 16 to 176 while sagging in the middle. With the chest
                // at y 96, it starts at 84, dips to 118 and ends near 101.
                return (16 + 160 * at, pose.chest.y - 12 + 34 * Math.Sin(at * 2.6));
            }

            // The arc starts at -150 degrees and ends at -80, 20 or 76 for phases 1, 2 and 3,
            // close to the weapon angles of the attack poses. Change the two together, or the
            // trail parts from the blade.
            var angle = (-150 + at * (phase == 1 ? 70 : phase == 2 ? 170 : 226)) * Math.PI / 180;
            return (102 + Math.Cos(angle) * 84, 92 + Math.Sin(angle) * 78);
        }

        // In the last phase the trail begins at 0.45 of the arc, so its oldest part is already
        // gone.
        double thick = phase == 2 ? 24 : 13, from = phase == 3 ? 0.45 : 0;
        // The width is zero at both ends, and the power of 1.7 moves the widest point to about two
        // thirds of the way, nearer the leading end. Below `from` the base would be negative and
        // give NaN, so the bands are handed `from`, or slightly more, as well.
        double swell(double at) => thick * Math.Sin(Math.PI * Math.Pow((at - from) / (1 - from), 1.7));
        canvas.fill(Strokes.band(path, at => swell(at) + 4, from), ramp[2], 0.55);
        canvas.fill(Strokes.band(path, swell, from), ramp[3], 0.9);
        canvas.fill(Strokes.band(path, at => swell(at) * 0.5, from + 0.05), ramp[5]);
    }

    /// <summary>
    /// Uses `seed` and the two numbers after it for separate noise. The callers keep their seeds
    /// ten apart, so the figures do not share values.
    /// </summary>
    private static void embers(Canvas canvas, int phase, Ramp ramp, int seed)
    {
        for (var i = 0; i < 18; i++)
        {
            // Column and starting height ignore the phase, so each spark keeps its place and
            // climbs 25.5 pixels per phase, wrapping round to the bottom. The added 1 matters
            // because `%` keeps the sign in C#: up to 0.51 is taken off by phase 3.
            double x = 14 + 164 * Noise.at(seed, i), y = 20 + 150 * ((Noise.at(seed + 1, i) + 1 - phase * 0.17) % 1), size = 2 + 3.4 * Noise.at(seed + 2, i, phase);
            // Picks colours 3 to 5, so the ramp needs six entries.
            canvas.fill(Shape.star(x, y, size, size * 0.34, 4), ramp[i % 3 + 3]);
        }
    }

    /// <summary>Rays and a ring of light behind one who rises.</summary>
    private static void glory(Canvas canvas, Pose pose, int phase, Ramp ramp)
    {
        // It stays within the picture.
        double x = pose.chest.x, y = pose.chest.y, size = Math.Min(40 + phase * 17, Math.Min(y, canvas.height - y) / 1.1 - 1);
        // The light reaches 1.1 times `size`, which is why the limit above divides by 1.1. In
        // phase 3 the chest is at y 74: 40 + 51 = 91 is cut to about 66.3, and the light reaches
        // 72.9, short of the top edge. Only the height is checked; the poses used here have the
        // chest at x 96, the middle of a picture 192 wide.
        Shine.light(canvas, x, y, size * 1.1, size * 1.1, ramp[3], 0.75);
        // The phase test sits in the loop condition, so phase 0 has light and ring but no rays.
        // The later phases turn the rays by 9 degrees each.
        for (var i = 0; i < 12 && phase > 0; i++)
        {
            double angle = (i * 30 + phase * 9) * Math.PI / 180, far = size * (i % 2 == 0 ? 1 : 0.78);
            // A thin triangle with its base 26 pixels from the chest and its tip at `far`; every
            // other ray is shorter.
            canvas.fill(Shape.polygon(x + Math.Cos(angle - 0.09) * 26, y + Math.Sin(angle - 0.09) * 26, x + Math.Cos(angle) * far, y + Math.Sin(angle) * far, x + Math.Cos(angle + 0.09) * 26, y + Math.Sin(angle + 0.09) * 26), ramp[4], 0.6);
        }

        canvas.fill(Shape.ring(x, y, size * 0.72, 3), ramp[4], 0.85);
    }

    /// <summary>Flames streaming away from the way it moves.</summary>
    private static void flames(Canvas canvas, double x, double y, double reach, double degrees, int phase, int count, double spread, double thick)
    {
        // All tongues of one layer are drawn before the next, so no outer flame covers the hotter
        // core of its neighbour.
        for (var layer = 0; layer < 3; layer++)
        {
            for (var i = 0; i < count; i++)
            {
                // `side` runs from -1 to 1 across the fan. Five tongues at 188 degrees with a
                // spread of 30 point to 158, 173, 188, 203 and 218. A single tongue is handled
                // apart, since 0 / 0 would make the angle NaN.
                double side = count == 1 ? 0 : (double)i / (count - 1) * 2 - 1, angle = (degrees + side * spread) * Math.PI / 180;
                // The outer layer varies between 0.44 and 1 times `reach`. `wave` bends only the
                // middle of the tongue, so the tip stays on its angle.
                double length = reach * (0.72 + 0.28 * Math.Sin(phase * 2.1 + i * 1.9)) * (1 - 0.26 * layer), wave = 0.3 * Math.Sin(phase * 1.7 + i * 2.3);
                // The three layers take colours 1, 2 and 4, skipping 3 so that the core stands
                // out.
                canvas.fill(Shape.curve(thick * (1 - 0.24 * layer), 1, x, y, x + Math.Cos(angle + wave) * length * 0.55, y + Math.Sin(angle + wave) * length * 0.55, x + Math.Cos(angle) * length, y + Math.Sin(angle) * length), Palette.fire[layer + 1 + (layer == 2 ? 1 : 0)]);
            }
        }
    }

    /// <summary>The spirit of fire: a body of embers in golden armour, whose hair and cloak are flames.</summary>
    public static void fire(Canvas canvas, Move move, int phase)
    {
        var pose = poseOf(move, phase);
        var isFront = move == Move.Ultimate;
        // The direction in which the flames stream, in degrees. With y growing downwards, 188 and
        // 215 point left, behind a figure that faces right, and 90 points straight down.
        double back = move switch { Move.Dash => 188, Move.Attack => 215, _ => 90 };
        if (isFront)
        {
            glory(canvas, pose, phase, ember);
            flames(canvas, pose.chest.x - 6, pose.chest.y, 66 + phase * 9, 205, phase, 6, 44, 26);
            // 205 and -25 mirror each other about the upright. The phase is one ahead here, so the
            // two sides do not flicker alike.
            flames(canvas, pose.chest.x + 6, pose.chest.y, 66 + phase * 9, -25, phase + 1, 6, 44, 26);
        }

        flames(canvas, pose.hip.x, pose.hip.y - 8, isFront ? 58 : 72, back, phase, 5, 30, 28);
        swing(canvas, pose, move, phase, Palette.fire);
        // The far side goes first, so that the near leg covers it. The near arm is left out of
        // this loop, as it has to come after the torso and head.
        foreach (var isNear in new[] { false, true })
        {
            (double x, double y) foot = isNear ? pose.nearFoot : pose.farFoot, hand = isNear ? pose.nearHand : pose.farHand;
            (var leg, var kneeX, var kneeY) = limb(hip(pose, move, isNear), foot, isFront ? (isNear ? -3 : 3) : -9, 17, 9);
            part(canvas, leg, magma, 6, isNear ? 0.4 : -0.5, front => front.glaze(Shape.stroke(2.4, 1.4, kneeX, kneeY - 12, kneeX + 1, kneeY, foot.x, foot.y), Palette.fire[3]), Palette.RIM_DEEP);
            part(canvas, Shape.ellipse(kneeX, kneeY, 6.5, 7.5), gold, 4, isNear ? 0.4 : -0.4, edge: Palette.RIM_DEEP);
            flames(canvas, foot.x, foot.y - 2, 19, isFront ? 90 : back, phase, 3, 40, 12);
            if (!isNear)
            {
                // Drawn before the torso, which then covers the shoulder end. In the front view
                // the arms have opposite bends, because the direction to the hand is mirrored and
                // the elbows would otherwise go different ways.
                part(canvas, limb(shoulder(pose, move, false), hand, isFront ? -8 : 7, 12, 8).limb, magma, 5, -0.4, edge: Palette.RIM_DEEP);
                fist(canvas, hand, phase);
            }
        }

        part(canvas, Shape.stroke(isFront ? 34 : 27, 19, pose.chest.x, pose.chest.y - 4, pose.hip.x, pose.hip.y), magma, 9, 0.2, edge: Palette.RIM_DEEP);
        double cx = pose.chest.x, cy = pose.chest.y;
        part(canvas, isFront ? Shape.blob(cx - 19, cy - 13, cx, cy - 9, cx + 19, cy - 13, cx + 15, cy + 8, cx, cy + 15, cx - 15, cy + 8) : Shape.blob(cx - 13, cy - 13, cx + 4, cy - 14, cx + 15, cy - 6, cx + 13, cy + 7, cx, cy + 13, cx - 11, cy + 7), gold, 8, 0.2, front =>
        {
            front.fill(Shape.star(cx + (isFront ? 0 : 3), cy, 8, 3, 4), Palette.fire[2]);
            front.fill(Shape.star(cx + (isFront ? 0 : 3), cy, 5, 2, 4), Palette.WHITE);
        }, Palette.RIM_DEEP);
        part(canvas, Shape.stroke(7, 7, pose.hip.x - 10, pose.hip.y - 6, pose.hip.x + 10, pose.hip.y - 6), gold, 3, 0.3, edge: Palette.RIM_DEEP);
        // Comes before the head, which hides the roots of the flames. They point up in the front
        // view and to the left from the side.
        flames(canvas, pose.head.x, pose.head.y - 4, 44, isFront ? -90 : back - 24, phase, 6, 40, 21);
        part(canvas, Shape.ellipse(pose.head.x, pose.head.y, 13.5, 15), ember, 9, 0.9, edge: Palette.RIM_DEEP);
        part(canvas, isFront
            ? Shape.polygon(pose.head.x - 16, pose.head.y - 2, pose.head.x - 18, pose.head.y - 22, pose.head.x - 7, pose.head.y - 11, pose.head.x, pose.head.y - 27, pose.head.x + 7, pose.head.y - 11, pose.head.x + 18, pose.head.y - 22, pose.head.x + 16, pose.head.y - 2, pose.head.x, pose.head.y - 6)
            : Shape.polygon(pose.head.x - 14, pose.head.y - 2, pose.head.x - 15, pose.head.y - 20, pose.head.x - 4, pose.head.y - 13, pose.head.x + 7, pose.head.y - 28, pose.head.x + 9, pose.head.y - 12, pose.head.x + 16, pose.head.y - 5), gold, 4, 0.4, edge: Palette.RIM_DEEP);
        // The same offsets as in `face`, but written out here, so a change there does not move
        // these eyes.
        foreach (var eye in isFront ? new[] { -5.5, 5.5 } : [4.0, 11])
        {
            canvas.fill(Shape.polygon(pose.head.x + eye - 3.4, pose.head.y, pose.head.x + eye + 3.4, pose.head.y + 1, pose.head.x + eye, pose.head.y + 5), Palette.WHITE);
        }

        // Follows the head so that a raised hand passes in front of it.
        part(canvas, limb(shoulder(pose, move, true), pose.nearHand, isFront ? 8 : 7, 13, 9).limb, magma, 5, 0.4, edge: Palette.RIM_DEEP);
        // From the side only the near shoulder gets a plate, because the far one lies behind the
        // torso.
        foreach (var isNear in isFront ? new[] { false, true } : [true])
        {
            (var x, var y) = shoulder(pose, move, isNear);
            part(canvas, Shape.blob(x - 10, y + 5, x - 9, y - 7, x, y - 12, x + 9, y - 7, x + 10, y + 5), gold, 5, 0.5, edge: Palette.RIM_DEEP);
        }

        fist(canvas, pose.nearHand, phase);
        embers(canvas, phase, Palette.fire, 231);
    }

    /// <summary>
    /// The order matters: the disc and its white core hide the point where the flames start.
    /// </summary>
    private static void fist(Canvas canvas, (double x, double y) hand, int phase)
    {
        Shine.light(canvas, hand.x, hand.y, 22, 22, Palette.fire[3], 0.8);
        flames(canvas, hand.x, hand.y, 21, -90, phase, 5, 80, 13);
        canvas.fill(Shape.circle(hand.x, hand.y, 7), Palette.fire[4]);
        canvas.fill(Shape.circle(hand.x, hand.y, 4), Palette.WHITE);
    }

    /// <summary>The fairy of the woods: wings of leaves, a dress of petals, a blade of living wood.</summary>
    public static void fairy(Canvas canvas, Move move, int phase)
    {
        var pose = poseOf(move, phase);
        var isFront = move == Move.Ultimate;
        if (isFront)
        {
            glory(canvas, pose, phase, Palette.fire);
        }

        // Degrees by which the wings open or close in each phase; it also stirs the ends of the
        // hair in the side view.
        var beat = new[] { 0.0, 9, -5, 6 }[phase];
        // The front view has wings on both sides, mirrored through the sign of `side`; from the
        // side there is one set, behind the back.
        foreach (var side in isFront ? new[] { -1, 1 } : [-1])
        {
            for (var i = 0; i < 3; i++)
            {
                // `beat` is taken from the top leaf, added to the bottom one and leaves the middle
                // still. From the front, 9 turns -52, -12 and 28 into -61, -12 and 37, which opens
                // the fan; -5 closes it.
                double degrees = (isFront ? -52 + i * 40 : move == Move.Dash ? -4 + i * 24 : -34 + i * 34) + beat * (i - 1), length = i == 1 ? 62 : i == 0 ? 74 : 48;
                double x = pose.chest.x + side * 3, y = pose.chest.y - 4;
                (double, double) path(double at) => (x + side * Math.Cos(degrees * Math.PI / 180) * length * at, y + Math.Sin(degrees * Math.PI / 180) * length * at - 7 * Math.Sin(Math.PI * at));
                // The width falls to zero at both ends, and the power of 0.8 puts the widest point
                // at about 0.42, nearer the root.
                var leaf = Strokes.band(path, at => length * 0.46 * Math.Sin(Math.PI * Math.Pow(at, 0.8)));
                canvas.layer(wing =>
                {
                    wing.body(leaf, Palette.leaf, 9, 0.9 - 0.3 * i);
                    wing.glaze(Strokes.band(path, at => 2.4 * (1 - at) + 0.8), Palette.leaf[1]);
                    // Four veins start at 0.19 to 0.76 of the leaf and aim 0.22 further on. The
                    // last aims at 0.98, so more veins at this spacing would run past the tip.
                    for (var vein = 1; vein < 5; vein++)
                    {
                        (var vx, var vy) = path(vein * 0.19);
                        (var nx, var ny) = path(vein * 0.19 + 0.22);
                        // Each vein forks to both sides of the midrib, and `within` keeps it from
                        // sticking out of the leaf.
                        wing.glaze(Shape.stroke(1.2, 1, vx, vy, nx, ny - length * 0.15).and(Shape.stroke(1.2, 1, vx, vy, nx, ny + length * 0.15)).within(leaf), Palette.leaf[4]);
                    }

                    (var tipX, var tipY) = path(0.78);
                    wing.glaze(Shape.circle(tipX, tipY, 5).within(leaf), Palette.fire[3]);
                    wing.glaze(Shape.circle(tipX, tipY, 2.6).within(leaf), Palette.red[2]);
                }, Palette.leaf[0]);
            }
        }

        // A sixth colour is added to the leaf greens because `swing` draws the core of the trail
        // with index 5.
        swing(canvas, pose, move, phase, new Ramp(Palette.leaf[0], Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM));
        // Pixels by which movement drags hair and skirt to the left; the front view hangs
        // straight.
        double sweep = move == Move.Dash ? -30 : isFront ? 0 : -12;
        part(canvas, isFront
            ? Shape.blob(pose.head.x - 12, pose.head.y - 10, pose.head.x + 12, pose.head.y - 10, pose.head.x + 22, pose.head.y + 22, pose.head.x + 28, pose.head.y + 46, pose.head.x, pose.head.y + 30, pose.head.x - 28, pose.head.y + 46, pose.head.x - 22, pose.head.y + 22)
            : Shape.curve(25, 3, pose.head.x - 4, pose.head.y, pose.head.x - 18 + sweep * 0.4, pose.head.y + 14, pose.head.x - 30 + sweep, pose.head.y + 22 + beat * 0.4, pose.head.x - 46 + sweep, pose.head.y + 14 + beat), hair, 8, 0);
        part(canvas, limb(shoulder(pose, move, false), pose.farHand, isFront ? -8 : 6, 9, 6).limb, flesh, 4, -0.3);
        foreach (var isNear in new[] { false, true })
        {
            var foot = isNear ? pose.nearFoot : pose.farFoot;
            (var leg, var kneeX, var kneeY) = limb(hip(pose, move, isNear), foot, isFront ? (isNear ? -2 : 2) : -7, 14, 6.5);
            part(canvas, leg, flesh, 5, isNear ? 0.2 : -0.6);
            part(canvas, Shape.stroke(9, 7, (kneeX + foot.x) / 2, (kneeY + foot.y) / 2, foot.x, foot.y).and(Shape.ellipse(foot.x + (isFront ? 0 : 4), foot.y + 1, 7, 4)), Palette.leaf, 4, isNear ? 0.2 : -0.6);
        }

        for (var i = 0; i < 7; i++)
        {
            // The middle petal hangs lowest, the outer ones 9 pixels higher, and odd ones 3 lower
            // than that curve. In a dash the hem shifts 16.5 pixels left and rises by 9.
            double side = (i - 3) / 3.0, foot = pose.hip.x + side * 25 + sweep * 0.55, low = pose.hip.y + 33 - Math.Abs(side) * 9 - Math.Abs(sweep) * 0.3 + (i % 2 * 3);
            part(canvas, Shape.blob(pose.hip.x + side * 6, pose.hip.y - 10, pose.hip.x + side * 18 + 7, (pose.hip.y + low) / 2, foot, low, pose.hip.x + side * 18 - 8, (pose.hip.y + low) / 2), i % 2 == 0 ? Palette.red : Palette.leaf, 5, 0.4);
        }

        // Painted after the petals to hide their upper ends; the belt then covers the seam.
        part(canvas, Shape.stroke(isFront ? 25 : 21, 14, pose.chest.x, pose.chest.y - 2, pose.hip.x, pose.hip.y - 6), Palette.leaf, 7, 0.2);
        part(canvas, Shape.stroke(7, 7, pose.hip.x - 6, pose.hip.y - 9, pose.hip.x + 6, pose.hip.y - 9), gold, 3, 0.4);
        part(canvas, Shape.stroke(8, 8, pose.chest.x, pose.chest.y - 10, (pose.chest.x + pose.head.x) / 2, (pose.chest.y + pose.head.y) / 2), flesh, 3, -0.2);
        part(canvas, Shape.ellipse(pose.head.x, pose.head.y, 13, 14.5), flesh, 8, 0.4);
        face(canvas, pose.head.x, pose.head.y, isFront, Palette.leaf[2]);
        part(canvas, isFront
            ? Shape.blob(pose.head.x - 15, pose.head.y + 6, pose.head.x - 15, pose.head.y - 12, pose.head.x, pose.head.y - 19, pose.head.x + 15, pose.head.y - 12, pose.head.x + 15, pose.head.y + 6, pose.head.x + 10, pose.head.y - 6, pose.head.x, pose.head.y - 9, pose.head.x - 10, pose.head.y - 6)
            : Shape.blob(pose.head.x - 13, pose.head.y + 12, pose.head.x - 17, pose.head.y - 8, pose.head.x - 4, pose.head.y - 19, pose.head.x + 12, pose.head.y - 13, pose.head.x + 14, pose.head.y - 4, pose.head.x + 4, pose.head.y - 7, pose.head.x - 4, pose.head.y), hair, 6, 0.3);
        // The ear follows the fringe so that it pokes out through the hair, pointing backwards.
        if (!isFront)
        {
            part(canvas, Shape.polygon(pose.head.x - 6, pose.head.y - 1, pose.head.x - 19, pose.head.y - 7, pose.head.x - 5, pose.head.y + 6), flesh, 3, 0.3);
        }

        for (var i = -2; i <= 2; i++)
        {
            // The square of `i` makes an arch: the outermost flowers sit 5.6 pixels below the
            // middle one, following the head.
            double x = pose.head.x + i * 6 - (isFront ? 0 : 1), y = pose.head.y - 15 + i * i * 1.4;
            // `-1 % 2` is -1 in C#, not 1, but the test is against 0, so the colours still
            // alternate on both sides.
            part(canvas, Shape.star(x, y, 4.6, 2.4, 5), i % 2 == 0 ? Palette.lotus : gold, 2, 0.5);
        }

        part(canvas, limb(shoulder(pose, move, true), pose.nearHand, isFront ? 8 : 6, 10, 6.5).limb, flesh, 4, 0.3);
        // From the front the hands hold light instead of a blade, so the weapon angle of those
        // poses plays no part for this figure.
        if (isFront)
        {
            foreach ((var x, var y) in new[] { pose.nearHand, pose.farHand })
            {
                Shine.light(canvas, x, y, 18, 18, Palette.fire[4], 0.9);
                canvas.fill(Billows.jagged(x, y, 11, 4, 7, phase), Palette.CREAM);
            }
        }
        else
        {
            // The weapon is laid out pointing right from the hand, and `blade` turns it. The
            // flower is last in the list so that it covers the join.
            blade(canvas, pose, (x, y) =>
            {
                var thorn = Shape.blob(x, y - 3, x + 16, y - 10, x + 33, y - 9, x + 46, y + 2, x + 30, y + 3, x + 14, y + 5, x, y + 3);
                return [(thorn, Palette.leaf, 0.7), (Shape.stroke(5, 5, x - 12, y, x + 8, y), Palette.earth, 0.2), (Shape.star(x + 6, y, 7, 3.4, 5), Palette.lotus, 0.4)];
            });
        }

        embers(canvas, phase, Palette.fire, 241);
    }

    /// <summary>Draws a weapon along the arm's own direction.</summary>
    private static void blade(Canvas canvas, Pose pose, Func<double, double, (Shape shape, Ramp ramp, double tone)[]> pieces)
    {
        (var x, var y) = pose.nearHand;
        // The pieces are made around the hand and turned about it by the pose's own weapon angle,
        // which is not worked out from the arm. Their order in the array is the order of painting.
        foreach ((var shape, var ramp, var tone) in pieces(x, y))
        {
            part(canvas, shape.turn(pose.weapon, x, y), ramp, 5, tone);
        }

        // The hand goes over the grip, so that it seems to close around it.
        part(canvas, Shape.circle(x, y, 5), flesh, 3, 0.4);
    }

    /// <summary>The imperial warrior: gold scales, plates of jade, a crescent blade on a long shaft.</summary>
    public static void warrior(Canvas canvas, Move move, int phase)
    {
        var pose = poseOf(move, phase);
        var isFront = move == Move.Ultimate;
        if (isFront)
        {
            glory(canvas, pose, phase, gold);
        }

        // Pixels by which cape and plume blow back; a dash adds 24 to the value of its phase.
        var wind = new[] { 0.0, 6, 12, 4 }[phase] + (move == Move.Dash ? 24 : 0);
        // The cape is first of the body's pieces, so all else lies over it. From the side, wind
        // also lifts it: in dash phase 2 it is 36, and the far corner goes from y 142 to about
        // 113.
        part(canvas, isFront
            ? Shape.blob(pose.chest.x - 18, pose.chest.y - 12, pose.chest.x + 18, pose.chest.y - 12, pose.chest.x + 40 + wind, pose.hip.y + 40, pose.chest.x + 14, pose.hip.y + 50, pose.chest.x - 14, pose.hip.y + 50, pose.chest.x - 40 - wind, pose.hip.y + 40)
            : Shape.blob(pose.chest.x - 2, pose.chest.y - 13, pose.chest.x - 18, pose.chest.y - 8, pose.chest.x - 44 - wind, pose.chest.y + 26 - wind * 0.3, pose.chest.x - 52 - wind, pose.hip.y + 34 - wind * 0.8, pose.chest.x - 32 - wind * 0.5, pose.hip.y + 30 - wind * 0.4, pose.hip.x - 4, pose.hip.y + 10), Palette.red, 10, 0, front =>
            front.glaze(Shape.stroke(2, 2, pose.chest.x - 8, pose.chest.y, pose.chest.x - 36 - wind, pose.hip.y + 24), Palette.red[1]));
        swing(canvas, pose, move, phase, gold);
        part(canvas, limb(shoulder(pose, move, false), pose.farHand, isFront ? -8 : 7, 13, 10).limb, Palette.jade, 5, -0.4);
        part(canvas, Shape.circle(pose.farHand.x, pose.farHand.y, 6), gold, 4, -0.2);
        foreach (var isNear in new[] { false, true })
        {
            var foot = isNear ? pose.nearFoot : pose.farFoot;
            (var leg, var kneeX, var kneeY) = limb(hip(pose, move, isNear), foot, isFront ? (isNear ? -3 : 3) : -8, 19, 11);
            part(canvas, leg, Palette.jade, 6, isNear ? 0 : -0.7);
            part(canvas, Shape.stroke(13, 11, kneeX, kneeY, foot.x, foot.y - 4), gold, 5, isNear ? 0.1 : -0.7);
            part(canvas, Shape.blob(foot.x - 8, foot.y - 5, foot.x + (isFront ? 8 : 5), foot.y - 6, foot.x + (isFront ? 9 : 15), foot.y + 4, foot.x - 8, foot.y + 4), gold, 4, isNear ? 0.2 : -0.6);
            // Covers the join between the leg and the greave, so it has to follow both.
            part(canvas, Shape.ellipse(kneeX, kneeY, 7.5, 8), Palette.jade, 4, isNear ? 0.8 : 0);
        }

        part(canvas, Shape.stroke(isFront ? 38 : 30, 22, pose.chest.x, pose.chest.y - 3, pose.hip.x, pose.hip.y - 2), gold, 9, 0, front =>
        {
            for (var i = 0; i < 24; i++)
            {
                // Four rows of six scales, with odd rows shifted by half a scale. Number 7 is the
                // second in the second row, at 8 left of and 13 above the hip.
                double x = pose.hip.x - 20 + i % 6 * 8 + i / 6 % 2 * 4, y = pose.hip.y - 18 + i / 6 * 5;
                // The box starts at the ring's centre, so only the lower half of each ring
                // remains, like the rim of a scale.
                front.glaze(Shape.ring(x, y, 3.4, 1.2).within(Shape.box(x - 5, y, 10, 5)), gold[1]);
            }
        });
        double cx = pose.chest.x, cy = pose.chest.y;
        part(canvas, isFront ? Shape.blob(cx - 17, cy - 13, cx, cy - 10, cx + 17, cy - 13, cx + 14, cy + 6, cx, cy + 13, cx - 14, cy + 6) : Shape.blob(cx - 10, cy - 13, cx + 6, cy - 13, cx + 14, cy - 5, cx + 11, cy + 7, cx, cy + 11, cx - 9, cy + 5), Palette.jade, 7, 0.5, front =>
            front.glaze(Shape.circle(cx + (isFront ? 0 : 3), cy - 1, 5), Palette.RIM_GOLD));
        for (var i = 0; i < 4; i++)
        {
            // `side` takes the values -1, -1/3, 1/3 and 1; it places the plates and also flares
            // their lower edges outwards.
            double side = (i - 1.5) / 1.5, x = pose.hip.x + side * 12 - (move == Move.Dash ? 8 : 0);
            part(canvas, Shape.polygon(x - 6, pose.hip.y - 3, x + 6, pose.hip.y - 3, x + side * 4 + 7, pose.hip.y + 24, x + side * 4 - 7, pose.hip.y + 24), i % 2 == 0 ? gold : Palette.jade, 4, 0.2);
        }

        part(canvas, Shape.stroke(8, 8, pose.hip.x - 12, pose.hip.y - 4, pose.hip.x + 12, pose.hip.y - 4), Palette.red, 3, 0.3);
        part(canvas, Shape.circle(pose.hip.x + (isFront ? 0 : 6), pose.hip.y - 4, 5), gold, 4, 0.6);
        double hx = pose.head.x, hy = pose.head.y;
        // Drawn ahead of the head and helmet, which hide its root.
        part(canvas, Shape.curve(12, 2, hx - 2, hy - 20, hx - 14, hy - 34, hx - 34 - wind, hy - 30 + wind * 0.4, hx - 46 - wind, hy - 14), Palette.red, 5, 0.3);
        part(canvas, Shape.ellipse(hx, hy, 13, 14.5), flesh, 8, 0.2);
        face(canvas, hx, hy, isFront, Palette.jade[2]);
        canvas.fill(isFront ? Shape.polygon(hx - 5, hy + 11, hx + 5, hy + 11, hx, hy + 22) : Shape.polygon(hx + 2, hy + 11, hx + 11, hy + 10, hx + 8, hy + 22), Palette.wood[1]);
        part(canvas, isFront
            ? Shape.blob(hx - 17, hy + 9, hx - 17, hy - 10, hx, hy - 22, hx + 17, hy - 10, hx + 17, hy + 9, hx + 13, hy - 4, hx, hy - 7, hx - 13, hy - 4)
            : Shape.blob(hx - 12, hy + 14, hx - 17, hy - 8, hx - 4, hy - 22, hx + 12, hy - 15, hx + 17, hy - 5, hx + 4, hy - 6, hx - 3, hy + 2), gold, 6, 0.3);
        part(canvas, isFront ? Shape.polygon(hx - 5, hy - 9, hx, hy - 27, hx + 5, hy - 9) : Shape.polygon(hx + 4, hy - 9, hx + 12, hy - 26, hx + 14, hy - 8), Palette.jade, 3, 0.8);
        part(canvas, limb(shoulder(pose, move, true), pose.nearHand, isFront ? 8 : 7, 14, 11).limb, Palette.jade, 5, 0.1);
        foreach (var isNear in isFront ? new[] { false, true } : [true])
        {
            (var x, var y) = shoulder(pose, move, isNear);
            part(canvas, Shape.blob(x - 13, y + 7, x - 12, y - 6, x, y - 12, x + 12, y - 6, x + 13, y + 7, x, y + 4), gold, 6, 0.4, front => front.glaze(Shape.circle(x, y - 3, 3.6), Palette.jade[3]));
        }

        // The shaft reaches 66 pixels behind the hand and the blade 46 ahead. The collar comes
        // after both to cover where they meet, and the pommel closes the other end.
        blade(canvas, pose, (x, y) =>
        [
            (Shape.stroke(5, 5, x - 66, y, x + 8, y), Palette.red, 0.2),
            (Shape.blob(x + 4, y + 3, x + 10, y - 10, x + 26, y - 17, x + 46, y - 10, x + 33, y - 3, x + 30, y + 6, x + 13, y + 8), Palette.stone, 1.2),
            (Shape.blob(x + 1, y - 5, x + 11, y - 7, x + 15, y, x + 11, y + 7, x + 1, y + 5), gold, 0.5),
            (Shape.polygon(x - 73, y, x - 65, y - 5, x - 59, y, x - 65, y + 5), gold, 0.4),
        ]);
        embers(canvas, phase, gold, 251);
    }

    /// <summary>A runner of smoke and violet light; eight steps make one round.</summary>
    public static void shadow(Canvas canvas, int step)
    {
        // Eight steps turn the legs once, and the body bobs twice in that time, once for each
        // foot. The streaks below read `step` itself, so they repeat only if the caller keeps it
        // within 0 to 7.
        double turn = step * Math.PI / 4, bob = 3 * Math.Cos(turn * 2);
        (double x, double y) foot(double lag) => (84 + 46 * Math.Cos(turn + lag), 150 + 18 * Math.Min(0.55, Math.Sin(turn + lag)) + (Math.Sin(turn + lag) < 0 ? 16 * Math.Sin(turn + lag) : 0));
        // The feet are half a round apart, and each hand swings against the foot of its side: at
        // step 0 the near foot is at x 130 and the near hand at 76. On the ground a foot moves
        // left at a height capped at 159.9, which flattens its path; in the air it rises to 116.
        var pose = new Pose((84, 112 + bob), (104, 86 + bob), (122, 64 + bob), (112 - 36 * Math.Cos(turn), 108 + bob), (112 + 36 * Math.Cos(turn), 104 + bob), foot(0), foot(Math.PI));
        for (var i = 0; i < 9; i++)
        {
            double y = 50 + i * 12, start = 4 + 30 * Noise.at(261, i, step), length = 44 + 36 * Noise.at(262, i);
            // Streaks of speed, painted first so that they stay behind the runner; their width is
            // zero at both ends.
            canvas.fill(Strokes.band(at => (start + length * at, y + 3 * Math.Sin(at * 5 + step)), at => 9 * Math.Sin(Math.PI * at)), Palette.purple[i % 2 + 1], 0.55);
        }

        // Gives the runner's dark pieces one ramp, depth and violet edge, so that they read as a
        // single body.
        void smoke(Shape shape, double tone) => part(canvas, shape, InkBeasts.ink, 7, tone, edge: Palette.purple[3]);
        smoke(limb(shoulder(pose, Move.Dash, false), pose.farHand, 8, 12, 7).limb, -0.6);
        // Both legs start from the same hip point, without the near and far shift that the other
        // figures use.
        smoke(limb(pose.hip, pose.farFoot, -12, 17, 8).limb, -0.6);
        smoke(limb(pose.hip, pose.nearFoot, -12, 18, 8).limb, 0.2);
        smoke(Shape.stroke(28, 20, pose.chest.x, pose.chest.y, pose.hip.x, pose.hip.y), 0);
        for (var i = 0; i < 3; i++)
        {
            var wave = 7 * Math.Sin(turn + i * 1.3);
            // Three trails start at the chest and end at a fixed x of 20, while `wave` moves their
            // points up and down by turns. The offset of 1.3 keeps them from waving together.
            smoke(Shape.curve(14, 2, pose.chest.x - 2, pose.chest.y - 12 + i * 7, 74, 74 + i * 9 + wave, 46, 66 + i * 13 - wave, 20, 72 + i * 15 + wave), 0.2);
        }

        smoke(Shape.blob(pose.head.x - 15, pose.head.y + 14, pose.head.x - 17, pose.head.y - 8, pose.head.x - 4, pose.head.y - 19, pose.head.x + 12, pose.head.y - 12, pose.head.x + 19, pose.head.y + 4, pose.head.x + 8, pose.head.y + 15), 0.3);
        canvas.fill(Shape.polygon(pose.head.x + 1, pose.head.y - 1, pose.head.x + 15, pose.head.y + 2, pose.head.x + 6, pose.head.y + 6), Palette.lotus[2]);
        canvas.fill(Shape.polygon(pose.head.x + 5, pose.head.y + 1, pose.head.x + 14, pose.head.y + 2.4, pose.head.x + 8, pose.head.y + 5), Palette.WHITE);
        smoke(limb(shoulder(pose, Move.Dash, true), pose.nearHand, 8, 12, 7).limb, 0.4);
        (var bx, var by) = pose.nearHand;
        // Always points right and is not turned with the arm. The hand gets no further than x 148,
        // so the tip stays at 186 or less.
        part(canvas, Shape.polygon(bx - 2, by - 4, bx + 30, by - 2, bx + 38, by + 4, bx - 2, by + 4), Palette.purple, 4, 1, edge: Palette.PLUM);
    }
}
