using static Vardeen.Fx.Classes.TimedSight;

namespace Vardeen.Fx.Classes;

/// <summary>A painter's skill: a beast of ink leaps from the painter at the target, and ink splashes from everyone it hits.</summary>
internal sealed class PainterSight : ClassSight
{
    public static readonly string[] Beasts =
        [.. new[] { "wolf", "tiger", "eagle", "serpent", "dragon", "tortoise", "phoenix", "qilin", "direwolf", "bear", "stag", "chimera" }
            .Select(static name => $"hoasu_{name}_anim")];

    private const int Frames = 4, MostSplashes = 8;

    private readonly int skill;
    private readonly PainterSkill look;

    public PainterSight(NewClassSkillEffect effect, int skill) : base(effect, Beasts[PainterSkill.all[skill].beast], Frames) =>
        (this.skill, look) = (skill, PainterSkill.all[skill]);

    public override int motionTicks => isGreat ? 40 : 32;

    public override int restTicks => 2;

    private bool isGreat => skill is 7 or > 18;

    public override void paint(mGraphics g, float p)
    {
        MainObject source = effect.source, aim = effect.aim;
        float sx = source.x, sy = middleOf(source), tx = aim.x, ty = middleOf(aim);
        float travel = smooth(0.1f, 0.72f, p), grown = smooth(0, 0.22f, p), swell = smooth(0.68f, 0.86f, p);
        var recoil = 0.035f * swell * (1 - smooth(0.76f, 0.92f, p));
        var flight = new Flight(g, p, effect.age(), effect.fade(), sx, sy, tx, ty, travel, swell);
        var beast = new Beast
        {
            x = sx + (travel - recoil) * flight.dx,
            y = sy + (travel - recoil) * flight.dy,
            size = (54 + 56 * grown) * (1 + 0.09f * swell),
            alpha = flight.fade * grown,
            mirror = flight.dx < 0,
        };
        look.fly(in flight, ref beast);
        drawSprite(g, flight.frame, beast.x, beast.y, beast.size, beast.angle, beast.alpha, beast.mirror);
        splash(g, p, flight.fade * 0.78f);
        paintInk(g, in flight);
    }

    private void splash(mGraphics g, float p, float alpha)
    {
        if (p < 0.66f || effect.targets is not { } targets)
        {
            return;
        }

        var spread = smooth(0.66f, 0.84f, p);
        for (var i = 0; i < Math.Min(targets.size(), MostSplashes); i++)
        {
            if (targets.elementAt(i) is { isRemove: false } target)
            {
                look.splash(new Splash(g, target.x, middleOf(target), spread, look.ink, alpha, i));
            }
        }
    }

    /// <summary>Drops of ink that turn around the target.</summary>
    private void paintInk(mGraphics g, in Flight flight)
    {
        var count = isGreat ? 8 : 5;
        var flat = skill switch { 3 => 0.32f, 5 => 0.72f, _ => 0.55f };
        var spread = smooth(flight.p);
        var spin = (skill % 2 == 0 ? 5 : -5) * flight.age;
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = turn(360f * i / count + spin + 13 * skill);
            var radius = 8 + spread * (18 + 4 * (i % 3));
            g.drawVfxParticle(flight.tx + radius * cosine, flight.ty + flat * radius * sine, 4 + 1.5f * (i % 3), look.ink, flight.fade * 0.3f);
        }
    }

    /// <summary>How the beast is drawn in this frame.</summary>
    internal struct Beast
    {
        public float x, y, size, angle, alpha;
        public bool mirror;
    }

    /// <summary>Where a skill is on its way from the painter (s) to the target (t).</summary>
    internal readonly struct Flight(
        mGraphics g, float p, float age, float fade, float sx, float sy, float tx, float ty, float travel, float swell)
    {
        public readonly float p = p, age = age, fade = fade, sx = sx, sy = sy, tx = tx, ty = ty, travel = travel, swell = swell;

        public float dx => tx - sx;
        public float dy => ty - sy;

        /// <summary>-1 to the left, 1 to the right.</summary>
        public int dir => dx < 0 ? -1 : 1;

        public int frame => p switch { < 0.18f => 0, < 0.4f => 1, < 0.68f => 2, _ => 3 };

        /// <summary>Draws another beast beside the skill's own.</summary>
        public void draw(int beast, float x, float y, float size, float alpha) => draw(beast, x, y, size, alpha, dx < 0);

        public void draw(int beast, float x, float y, float size, float alpha, bool mirror) =>
            drawFrame(g, SkillSheets.get(Beasts[beast]), frame, Frames, x, y, size, 0, alpha, mirror);
    }

    /// <summary>Ink that splashes from one of those whom a skill hits: where, how far by now, and how many were hit before.</summary>
    internal readonly struct Splash(mGraphics g, float x, float y, float spread, int ink, float alpha, int index)
    {
        public readonly float x = x, y = y, spread = spread;
        public readonly int index = index;

        public void spark(float x, float y, float length, float width, float angle, float strength = 1) =>
            g.drawVfxSpark(x, y, length, width, angle, ink, alpha * strength);

        /// <summary>A spark on an ellipse around the middle, along the ray or turned from it.</summary>
        public void ray(float angle, float radius, float flat, float length, float width, float turned = 0, float strength = 1)
        {
            var (sine, cosine) = turn(angle);
            spark(x + radius * cosine, y + flat * radius * sine, length, width, angle + turned, strength);
        }
    }
}
