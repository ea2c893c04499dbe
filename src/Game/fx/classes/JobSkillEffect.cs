namespace Vardeen.Fx.Classes;

/// <summary>One of the two skills that belong to a class alone: layers of its picture, sparks around them, and rays where it lands.</summary>
public sealed class JobSkillEffect : TimedSight
{
    private readonly JobSight? look;
    private readonly mImage? sheet;

    public JobSkillEffect(MainObject source, MainObject? target, int clazz, int rank) : base(source, target)
    {
        var index = 2 * clazz + (rank > 1 ? 1 : 0);
        if ((uint)index >= (uint)JobSights.all.Length)
        {
            isRemove = true;
            return;
        }

        look = JobSights.all[index];
        sheet = SkillSheets.get(look.sheet);
        lifeTicks = look.life;
    }

    internal float life => lifeTicks;

    internal bool isMirrored => source.Direction == MainObject.DIR_LEFT;

    public override void update()
    {
        base.update();
        isRemove |= mImage.isEmpty(sheet);
    }

    protected override void draw(mGraphics g)
    {
        if (look != null && !mImage.isEmpty(sheet))
        {
            var anchor = look.isOnCaster ? source : aim;
            look.paint(new Brush(this, g, age(), anchor.x, middleOf(anchor)));
        }
    }

    private int frameAt(float age)
    {
        if (!look!.isHeld)
        {
            return Math.Min((int)(look.frames * Math.Clamp(age / lifeTicks, 0, 1)), look.frames - 1);
        }

        // It builds up, stays for a while, and goes out.
        return age < 14 ? Math.Min((int)(age / 2), 6) : age > lifeTicks - 6 ? 7 : 3 + (int)(age / 2.5f) % 4;
    }

    /// <summary>Draws one frame of the skill: its age, and the middle of whom it is on.</summary>
    internal readonly struct Brush(JobSkillEffect effect, mGraphics g, float age, int x, int y)
    {
        public readonly float age = age;
        public readonly int x = x, y = y;
        public readonly JobSkillEffect effect = effect;

        /// <summary>Draws the picture once; it comes and goes gently.</summary>
        public void layer(float x, float y, float size, float angle, float alpha, bool mirror = false)
        {
            var seen = smooth(age / 2.5f) * (1 - smooth(effect.lifeTicks - 5, effect.lifeTicks, age));
            drawFrame(g, effect.sheet, effect.frameAt(age), effect.look!.frames, x, y, size, angle, alpha * seen, mirror);
        }

        /// <summary>Sparks that circle around a point, every other one backwards.</summary>
        public void orbit(float x, float y, float radius, int count, float speed, float alpha)
        {
            for (var i = 0; i < count; i++)
            {
                var beat = 0.55f + 0.45f * MathF.Sin(0.8f * age + 1.73f * i);
                var angle = 360f * i / count + age * speed * (i % 2 == 1 ? -0.72f : 1);
                var (sine, cosine) = turn(angle);
                var distance = (0.62f + 0.38f * beat) * radius;
                g.drawVfxSpark(x + cosine * distance, y + 0.62f * sine * distance, 3.5f + 6 * beat, 1.2f + beat, angle, effect.look!.color,
                    (0.35f + 0.65f * beat) * alpha);
            }
        }

        /// <summary>Rays that burst from a point for a while.</summary>
        public void burst(float x, float y, int rays, float begin, float duration)
        {
            var t = (age - begin) / duration;
            if (t is <= 0 or >= 1)
            {
                return;
            }

            var reach = 9 + 58 * (1 - (1 - t) * (1 - t));
            for (var i = 0; i < rays; i++)
            {
                var angle = 360f * i / rays + (i % 2 == 1 ? -7 : 8);
                var (sine, cosine) = turn(angle);
                g.drawVfxSpark(x + cosine * reach, y + 0.55f * sine * reach, 15 - 8 * t, 2.6f - t, angle, effect.look!.color, 0.9f * (1 - t));
            }
        }
    }
}
