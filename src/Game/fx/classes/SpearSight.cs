/*
 * Draws a spear skill purely from its progress, keeping no state between paints. Each paint
 * measures anew the way from caster to target as a Thrust, then takes one of three ways: the
 * lunge, three spears, or a single strike placed by the Pose that the spear's row computes. All of
 * them draw through drawSpear, which blends neighbouring frames, and add golden sparks. The skill
 * number picks the spear, and the spear picks both the strip and the row of poses, so the three
 * tables must stay aligned.
 */
using static Vardeen.Fx.Classes.TimedSight;

namespace Vardeen.Fx.Classes;

/// <summary>A spearman's skill: a spear that thrusts, swings or whirls toward the target, with golden sparks.</summary>
internal sealed class SpearSight : ClassSight
{
    /// <summary>
    /// The position in this array is the spear number used by the other two tables.
    /// SkillSheets.load goes through these names to load the strips ahead of the first cast.
    /// </summary>
    public static readonly string[] Spears = [.. Enumerable.Range(0, 12).Select(static index => $"thuongsi_skill_{index:00}_anim")];

    private const int Frames = 6, Gold = 0xFFB829, Longest = 68;

    /// <summary>A single lunge, whatever its spear.</summary>
    private const int Lunge = 1;

    /// <summary>The spear of each skill.</summary>
    private static readonly int[] spears = [0, 8, 2, 1, 3, 4, 5, 6, 9, 6, 6, 6, 6, 6, 5, 0, 3, 10, 6, 7, 11, 5, 7];

    /// <summary>Where each spear is, how large and how turned. The one without a row comes in threes.</summary>
    private static readonly Func<Thrust, Pose>?[] poses =
    [
        static to => to.ahead(),
        null,
        static to => new(30, 22, 88 + 20 * to.pulse(0.05f, 0.3f, 0.68f), (110 * smooth(0.06f, 0.31f, to.p) - 58) * (1 - smooth(0.42f, 0.72f, to.p))),
        static to => to.ahead(),
        static to =>
        {
            // Lift is 0 until 0.05, 1 at 0.29 and 0 again from 0.7. At its top the spear is 38
            // pixels along, 32 above the caster's middle and 106 large; the zero for down keeps
            // the target's height out of it.
            var lift = to.pulse(0.05f, 0.29f, 0.7f);
            return new(12 + 26 * lift, 0, 76 + 30 * lift, 46 * smooth(0.06f, 0.34f, to.p) - 22) { dy = 16 - 48 * lift };
        },
        static to => new(0, 0, 76 + 38 * to.pulse(0.03f, 0.34f, 0.76f), (to.ux < 0 ? -540 : 540) * smooth(0.04f, 0.62f, to.p)) { dy = 5 },
        static to => new(Math.Min(to.reach, 54), 0, 72 + 44 * to.pulse(0.2f, 0.32f, 0.68f), 0) { dy = -30 + 40 * smooth(0, 0.23f, to.p), isLevel = true },
        static to => Pose.level(Math.Min(to.reach, 52), 70 + 46 * smooth(0, 0.26f, to.p) * (1 - smooth(0.31f, 0.72f, to.p))),
        static to => to.ahead() with { hasTrail = false },
        static to => to.thrust(9, 0.78f, 28, 68 + 46 * to.push),
        static to => Pose.level(Math.Min(to.reach, 46), 66 + 50 * smooth(0, 0.25f, to.p) * (1 - smooth(0.3f, 0.72f, to.p))),
        static to => to.thrust(8, 0.8f, 30, 70 + 50 * to.push),
    ];

    private readonly int skill, spear;

    /// <summary>
    /// The skill must be an index of the spears table, 0 to 22; any other number throws here.
    /// </summary>
    public SpearSight(NewClassSkillEffect effect, int skill) : base(effect, Spears[spears[skill]], Frames) =>
        (this.skill, spear) = (skill, spears[skill]);

    public override int motionTicks => 20;

    public override void paint(mGraphics g, float p)
    {
        var to = aim(p);
        // The first 6% of the motion fades the spear in, on top of the effect's own fade.
        var alpha = effect.fade() * smooth(0, 0.06f, p);
        if (skill == Lunge)
        {
            paintLunge(g, to, alpha);
        }
        else if (poses[spear] is { } place)
        {
            paintStrike(g, to, place(to), alpha);
        }
        else
        {
            paintThree(g, to, alpha);
        }
    }

    /// <summary>The frame as a number that goes on evenly, so that two frames can blend.</summary>
    private static float frameAt(float progress) => Math.Clamp(progress, 0, 1) switch
    {
        < 0.12f and var p => smooth(0, 0.12f, p),
        < 0.3f and var p => 1 + smooth(0.12f, 0.3f, p),
        < 0.38f and var p => 2 + smooth(0.3f, 0.38f, p),
        < 0.52f => 3,
        < 0.78f and var p => 3 + smooth(0.52f, 0.78f, p),
        var p => 4 + smooth(0.78f, 1, p),
    };

    private Thrust aim(float p)
    {
        MainObject source = effect.source, aim = effect.aim;
        float x = source.x, y = middleOf(source), dx = aim.x - x, dy = middleOf(aim) - y, distance = MathF.Sqrt(dx * dx + dy * dy);
        // Caster and aim can share a place, as when the aim is the caster itself. The facing then
        // gives the direction, which also avoids a division by zero.
        if (distance < 1)
        {
            (dx, dy, distance) = (source.Direction == MainObject.DIR_LEFT ? -1 : 1, 0, 1);
        }

        // The direction has length 1, and only the reach is capped: a target 100 pixels to the
        // right gives (1, 0) and 68.
        return new Thrust(p, x, y, dx / distance, dy / distance, Math.Min(distance, Longest));
    }

    private void drawSpear(mGraphics g, float progress, float x, float y, float size, float angle, float alpha, bool isMirrored = false)
    {
        var value = frameAt(progress);
        var frame = Math.Clamp((int)value, 0, Frames - 1);
        // The last frame has no successor to blend with. At progress 0.21 the value is 1.5, so
        // frames 1 and 2 are each drawn at half strength.
        var blend = frame == Frames - 1 ? 0 : smooth(value - frame);
        if (blend <= 0.01f)
        {
            drawSprite(g, frame, x, y, size, angle, alpha, isMirrored);
            return;
        }

        drawSprite(g, frame, x, y, size, angle, alpha * (1 - blend), isMirrored);
        drawSprite(g, frame + 1, x, y, size, angle, alpha * blend, isMirrored);
    }

    private void paintLunge(mGraphics g, in Thrust to, float alpha)
    {
        var push = to.pulse(0.02f, 0.24f, 0.72f);
        var size = 66 + 52 * push;
        var (x, y) = to.at(mix(6, Math.Max(0.82f * to.reach, 30), push));
        // The after-image lags in both animation and place, and is drawn first so that the spear
        // covers it.
        drawSpear(g, Math.Max(to.p - 0.06f, 0), x - 16 * to.ux, y - 16 * to.uy, 0.88f * size, to.angle, 0.2f * push * alpha);
        drawSpear(g, to.p, x, y, size, to.angle, alpha);
        g.drawVfxSpark(x - 0.3f * size * to.ux, y - 0.3f * size * to.uy, 18 + 0.32f * size, 1.5f, to.angle, Gold, 0.55f * push * alpha);
    }

    private void paintStrike(mGraphics g, in Thrust to, in Pose pose, float alpha)
    {
        var (x, y) = (to.x + to.ux * pose.along, to.y + to.uy * (pose.down ?? pose.along) + pose.dy);
        // A level spear ignores the direction's angle, so it is mirrored below when the target is
        // to the left.
        var angle = pose.isLevel ? 0 : to.angle + pose.turn;
        if (pose.hasTrail && to.push > 0.01f)
        {
            drawSpear(g, Math.Max(to.p - 0.06f, 0), x - 14 * to.ux, y - 14 * to.uy, 0.9f * pose.size, angle, 0.18f * to.push * alpha);
            g.drawVfxSpark(x - 0.3f * pose.size * to.ux, y - 0.3f * pose.size * to.uy, 14 + 0.3f * pose.size, 1.35f, angle, Gold, 0.45f * to.push * alpha);
        }

        drawSpear(g, to.p, x, y, pose.size, angle, alpha, pose.isLevel && to.ux < 0);
        paintBurst(g, to, x + 0.31f * pose.size * to.ux, y + 0.31f * pose.size * to.uy, alpha);
    }

    private void paintBurst(mGraphics g, in Thrust to, float x, float y, float alpha)
    {
        // Ten sparks go to skills 17 and 19 to 22, five to the rest. The count must stay above 1,
        // because the fan divides by count - 1.
        var count = spear is 7 or > 9 || skill >= 19 ? 10 : 5;
        for (var i = 0; i < count; i++)
        {
            // The fan spans 64 degrees about the thrust: five sparks stand at -32, -16, 0, 16 and
            // 32.
            var angle = to.angle - 32 + 64f * i / (count - 1);
            var radius = 4 + to.recoil * (10 + 3 * (i % 3));
            var (sine, cosine) = turn(angle);
            g.drawVfxSpark(x + radius * cosine, y + radius * sine, 5 * to.recoil + 5 + 2 * (i % 2), 1.2f, angle, Gold, 0.82f * to.recoil * alpha);
        }
    }

    /// <summary>Three spears side by side, one after the other.</summary>
    private void paintThree(mGraphics g, in Thrust to, float alpha)
    {
        for (var k = 0; k < 3; k++)
        {
            // The spears start at 0.03, 0.105 and 0.18 and have faded out by 0.54, 0.63 and 0.72.
            float start = 0.03f + 0.075f * k, end = 0.4f + 0.09f * k;
            var push = smooth(start, 0.19f + 0.075f * k, to.p) * (1 - smooth(0.19f + 0.075f * k, end, to.p));
            var seen = alpha * smooth(start, start + 0.04f, to.p) * (1 - smooth(end, end + 0.14f, to.p));
            float size = 58 + 36 * push, side = 7 * (k - 1);
            // The lunge is measured along the thrust; the next step shifts it sideways by -7, 0 or
            // 7 pixels along the perpendicular (-uy, ux).
            var (x, y) = to.at(mix(7, Math.Max(0.7f * to.reach, 24), push));
            (x, y) = (x - to.uy * side, y + to.ux * side);
            // Progress is rescaled to this spear's own span, so each plays the whole strip despite
            // its later start.
            drawSpear(g, (to.p - start) / (end + 0.14f - start), x, y, size, to.angle, (0.34f + 0.66f * push) * seen);
            g.drawVfxSpark(x + 0.34f * size * to.ux, y + 0.34f * size * to.uy, 9 + 13 * push, 1.2f, to.angle, Gold, 0.55f * push * seen);
        }
    }

    /// <summary>Where a spear is from its bearer: so far toward the target, or with its own share of the way down.</summary>
    private readonly record struct Pose(float along, float? down, float size, float turn)
    {
        /// <summary>
        /// Pixels added to the height after the direction is applied; positive is down.
        /// </summary>
        public float dy { get; init; }

        /// <summary>It lies level, to one side or the other.</summary>
        public bool isLevel { get; init; }

        /// <summary>An after-image and a spark follow it.</summary>
        public bool hasTrail { get; init; }

        public static Pose level(float along, float size) => new(along, null, size, 0) { isLevel = true };
    }

    /// <summary>A thrust at a progress from 0 to 1: from where, in which direction and how far at most.</summary>
    private readonly struct Thrust(float p, float x, float y, float ux, float uy, float reach)
    {
        public readonly float p = p, x = x, y = y, ux = ux, uy = uy, reach = reach;
        /// <summary>
        /// In degrees, with 0 to the right and 90 down, since y grows downward.
        /// </summary>
        public readonly float angle = MathF.Atan2(uy, ux) * (180 / MathF.PI);

        /// <summary>How far the spear is thrust, and how strongly it springs back.</summary>
        public readonly float push = smooth(0.05f, 0.27f, p) * (1 - smooth(0.27f, 0.7f, p)), recoil = smooth(0.18f, 0.29f, p) * (1 - smooth(0.29f, 0.5f, p));

        /// <summary>
        /// Rises from 0 at start to 1 at peak and returns to 0 at end. The bounds must ascend.
        /// </summary>
        public float pulse(float start, float peak, float end) => smooth(start, peak, p) * (1 - smooth(peak, end, p));

        public (float x, float y) at(float length) => (x + ux * length, y + uy * length);

        public Pose ahead() => thrust(8, 0.72f, 25, (62 + 50 * push) * (1 + 0.06f * recoil), 3 * recoil);

        /// <summary>
        /// The shortest length keeps a thrust visible at close range: for ahead, a reach of 68
        /// gives about 49 pixels at full push, while a reach of 20 gives 25 instead of 14.
        /// </summary>
        public Pose thrust(float rest, float share, float shortest, float size, float back = 0) =>
            new(mix(rest, Math.Max(share * reach, shortest), push) - back, null, size, 0) { hasTrail = true };
    }
}
