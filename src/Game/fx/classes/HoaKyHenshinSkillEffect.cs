/*
 * Paints one blow of a transformed hero over 18 to 28 ticks and repeats a smaller picture on
 * further targets. The constructor takes the form's three sheets and pairs a painter with its life
 * by skill index. At each paint, draw turns the age into a progress from 0 to 1 and an opacity,
 * and hands both to the chosen painter and to paintFurtherTargets.
 */
namespace Vardeen.Fx.Classes;

/// <summary>A skill of a hero in one of the three great forms: the form's blow on the hero, and its echo on everyone it hits.</summary>
public sealed class HoaKyHenshinSkillEffect : TimedSight
{
    private const int Frames = 4, MostTargets = 8, LongestDash = 52;

    private readonly mVector<MainObject>? targets;
    private readonly mImage? attackImage, dashImage, ultimateImage;
    private readonly FormSheets form;
    private readonly Action<mGraphics, float, float> paintBlow;

    /// <summary>
    /// Index 17 is matched as a dash and 7 as an ultimate; 18 is still an attack, since only
    /// indices above it join the ultimates.
    /// </summary>
    public HoaKyHenshinSkillEffect(MainObject source, MainObject? target, mVector<MainObject>? targets, int skillIndex) : base(source, target)
    {
        this.targets = targets;
        form = FormSheets.of(source);
        (attackImage, dashImage, ultimateImage) = (form.attack, form.dash, form.ultimate);
        (paintBlow, lifeTicks) = skillIndex switch
        {
            1 or 8 or 17 => ((Action<mGraphics, float, float>)paintDash, 18),
            7 or > 18 => (paintUltimate, 28),
            _ => (paintAttack, 20),
        };
    }

    protected override void draw(mGraphics g)
    {
        var p = Math.Clamp(age() / lifeTicks, 0, 1);
        // Fades in over the first tenth of the life and out from 0.78 on.
        var alpha = p < 0.1f ? smooth(p / 0.1f) : 1 - smooth(0.78f, 1, p);
        paintBlow(g, p, alpha);
        paintFurtherTargets(g, p, alpha);
    }

    private void paintAttack(mGraphics g, float p, float alpha)
    {
        var (angle, isMirrored, _, _) = direction();
        // The picture only hints at the direction: an angle of 60 is cut to 35 and drawn as 12.25
        // degrees.
        var lean = 0.35f * Math.Clamp(leanOf(angle, isMirrored), -35, 35);
        draw(g, attackImage, p, source.x, source.y - 30, (112 + 16 * MathF.Sin(MathF.PI * p)) * 0.65f, lean, alpha, isMirrored);
        paintEmbers(g, p, source.x, source.y - 30, angle, alpha);
        if (p > 0.42f)
        {
            // The echo on the target runs at double speed, so it starts at 0.42 and is complete at
            // 0.92.
            var q = Math.Min(2 * (p - 0.42f), 1);
            draw(g, attackImage, q, aim.x, middleOf(aim), 47, lean, (1 - smooth(0.62f, 1, q)) * alpha * 0.72f, isMirrored);
        }
    }

    private void paintDash(mGraphics g, float p, float alpha)
    {
        var (angle, isMirrored, dx, dy) = direction();
        var distance = MathF.Sqrt(dx * dx + dy * dy);
        // At a distance of 1 or less there is no usable direction and a division by zero
        // threatens, so the dash goes the way the caster faces.
        var (ux, uy) = distance > 1 ? (dx / distance, dy / distance) : (isMirrored ? -1 : 1, 0);
        // Moves at most 52 * 0.48, about 25 pixels, and covers less than half the way to a near
        // target, so the picture stops short of it.
        var step = smooth(p / 0.7f) * Math.Min(distance, LongestDash) * 0.48f;
        float x = source.x + step * ux, y = source.y - 27 + step * uy;
        draw(g, dashImage, p, x, y, (128 + 18 * MathF.Sin(MathF.PI * p)) * 0.65f, leanOf(angle, isMirrored), alpha, isMirrored);
        paintEmbers(g, p, x, y, angle, alpha);
    }

    private void paintUltimate(mGraphics g, float p, float alpha)
    {
        float x = source.x, y = source.y - 40, size = (146 + 20 * smooth(p / 0.65f)) * 0.65f;
        draw(g, ultimateImage, p, x, y, size, 0, alpha, false);
        // The faint mirrored copy lags by 0.15; starting after 0.2 keeps its progress above zero.
        if (p > 0.2f)
        {
            draw(g, ultimateImage, p - 0.15f, x, y + 3, 0.88f * size, 0, 0.24f * alpha, true);
        }

        // An angle of -90 points up, so the embers trail below the picture.
        paintEmbers(g, p, x, y, -90, alpha);
        if (p > 0.48f)
        {
            var (angle, isMirrored, _, _) = direction();
            var q = Math.Min((p - 0.48f) / 0.42f, 1);
            draw(g, attackImage, q, aim.x, middleOf(aim), 53, 0.18f * leanOf(angle, isMirrored), (1 - smooth(0.65f, 1, q)) * alpha, isMirrored);
        }
    }

    private void paintFurtherTargets(mGraphics g, float p, float alpha)
    {
        if (targets == null || p < 0.46f)
        {
            return;
        }

        var q = Math.Min((p - 0.46f) / 0.46f, 1);
        // Index 0 gets no echo here, so the limit of 8 leaves at most seven. Null entries and
        // removed targets are passed over.
        for (var i = 1; i < Math.Min(targets.size(), MostTargets); i++)
        {
            if (targets.elementAt(i) is { isRemove: false } further)
            {
                var isOdd = i % 2 == 1;
                draw(g, attackImage, q, further.x, middleOf(further), 42, isOdd ? 12 : -12, 0.6f * alpha, isOdd);
            }
        }
    }

    /// <summary>Six embers that trail behind a point.</summary>
    private void paintEmbers(mGraphics g, float p, float x, float y, float angle, float alpha)
    {
        var (sine, cosine) = turn(angle);
        for (var i = 0; i < 6; i++)
        {
            // The first ember starts 10 behind the point and the last 45; all drift 16 further by
            // the end.
            var back = 16 * p + 10 + 7 * i;
            var side = MathF.Sin(1.7f * i + 0.42f * age()) * (i % 2 == 0 ? 4 : 7);
            g.drawVfxParticle(x - cosine * back - sine * side, y - sine * back + cosine * side, 2.8f + i % 3,
                i % 2 == 0 ? form.evenEmbers : form.oddEmbers, (0.55f - 0.055f * i) * alpha);
        }
    }

    /// <summary>The way from the caster's feet to the target's, and its angle.</summary>
    private (float angle, bool isMirrored, float dx, float dy) direction()
    {
        float dx = aim.x - source.x, dy = aim.y - source.y;
        // When both points coincide, the caster's facing replaces dx for the angle and the
        // mirroring, but the returned dx stays unchanged.
        var ahead = Math.Abs(dx) + Math.Abs(dy) < 1 ? (source.Direction == MainObject.DIR_LEFT ? -1 : 1) : dx;
        // A target to the left and slightly below may give 170 degrees with mirroring; leanOf then
        // makes it -10, because the mirrored picture already looks left.
        return (MathF.Atan2(dy, ahead) * (180 / MathF.PI), ahead < 0, dx, dy);
    }

    /// <summary>The angle for a picture that looks to the right, or is mirrored already.</summary>
    private static float leanOf(float angle, bool isMirrored) => isMirrored ? angle - MathF.CopySign(180, angle) : angle;

    /// <summary>
    /// A progress of 0.5 gives frame 2; a progress of 1 would give 4, so it is held at 3.
    /// </summary>
    private static void draw(mGraphics g, mImage? sheet, float progress, float x, float y, float size, float angle, float alpha, bool isMirrored) =>
        drawFrame(g, sheet, Math.Clamp((int)(Frames * progress), 0, Frames - 1), Frames, x, y, size, angle, alpha, isMirrored);
}
