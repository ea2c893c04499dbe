/*
 * Holds the table of class skills and the functions that paint them. JobSkillEffect picks an entry
 * by class and rank, takes its sheet and life from it, and calls its paint with a new Brush at
 * each draw. The paint functions keep no state: they work out places, sizes and angles from the
 * brush's age, then add layers, orbiting sparks and rays. Way gives the travelling skills their
 * path, and the two spear skills share paintThrust.
 */
using static Vardeen.Fx.Classes.TimedSight;
using Brush = Vardeen.Fx.Classes.JobSkillEffect.Brush;

namespace Vardeen.Fx.Classes;

/// <summary>What a class's own skill looks like, and for how many ticks.</summary>
internal sealed record JobSight(string sheet, int frames, int life, int color, Action<Brush> paint)
{
    /// <summary>It stays on the caster.</summary>
    public bool isOnCaster { get; init; }

    /// <summary>Its frames build up and then repeat, rather than run through once.</summary>
    public bool isHeld { get; init; }
}

/// <summary>The own skills of the classes: two for each, one after the other.</summary>
internal static class JobSights
{
    private const int Holy = 0xFFB829, Shadow = 0xB82EFF, Frost = 0x33C7FF, Moon = 0x52E6FF, Ink = 0xAD2EFF, Gold = 0xFFC729;

    /// <summary>How far ahead a skill without a target goes.</summary>
    private const int Step = 70, Shot = 110;

    /// <summary>
    /// The position is the lookup key, twice the class number plus one for a rank above 1: class 1
    /// at rank 2 gives entry 3. An entry inserted in the middle would shift the later ones to other
    /// classes or ranks.
    /// </summary>
    public static readonly JobSight[] all =
    [
        new("holy_shield_sheet", 8, 160, Holy, paintShield) { isOnCaster = true, isHeld = true },
        new("judgment_sword_sheet", 8, 28, Holy, paintFallingSword),
        new("shadow_step_sheet", 8, 20, Shadow, paintShadowStep) { isOnCaster = true },
        new("night_assassination_sheet", 8, 28, Shadow, paintAssassination),
        new("astral_burst_sheet", 8, 20, Frost, paintAstralBurst),
        new("ice_meteor_sheet", 8, 28, Frost, paintMeteor),
        new("moon_arrow_sheet", 8, 20, Moon, paintMoonArrow),
        new("arrow_rain_sheet", 8, 28, Moon, paintArrowRain),
        new("hoasu_chimera_anim", 4, 32, Ink, static brush => paintGreatBeast(brush, 24, 12, 14, 13)),
        new("hoasu_dragon_anim", 4, 40, Ink, static brush => paintGreatBeast(brush, 42, 18, 20, 18)),
        new("thuongsi_skill_10_anim", 6, 32, Gold, static brush =>
        {
            paintThrust(brush, 9, 48, 126);
            brush.burst(brush.x, brush.y + 8, 16, 8, 11);
        }),
        new("thuongsi_skill_11_anim", 6, 40, Gold, static brush =>
        {
            var reach = paintThrust(brush, 12, 62, 142);
            // The second, fainter spear follows 18 pixels behind the first and 7 lower, once the
            // first is on its way.
            if (brush.age > 6)
            {
                paintSpear(brush, reach - 18, 7, 110, 0.48f);
            }

            brush.burst(brush.x, brush.y + 8, 22, 10, 15);
        }),
    ];

    public static void load() => Array.ForEach(all, static look => SkillSheets.get(look.sheet));

    private static void paintShield(Brush brush)
    {
        // The sine is moved from -1..1 to 0..1, so the shield's main layer breathes between 91 and
        // 100, about once in 11 ticks.
        var (age, beat) = (brush.age, (MathF.Sin(0.55f * brush.age) + 1) / 2);
        var size = 91 + 9 * beat;
        brush.layer(brush.x, brush.y, size + 14, 2.2f * age, 0.22f);
        // Turns against the layer beneath it, and more slowly, so the two do not move as one
        // picture.
        brush.layer(brush.x, brush.y, size, -1.3f * age, 0.88f);
        brush.layer(brush.x, brush.y, size - 10, 0, 0.22f + 0.25f * beat);
        brush.orbit(brush.x, brush.y, 50, 10, 4.2f, 0.72f);
    }

    private static void paintFallingSword(Brush brush)
    {
        // Passes 1 before it settles: at age 4.5 it is about 1.09, which puts the sword some 8
        // pixels below its resting place. At age 0 the sword is 90 above.
        var fallen = easeOutBack(brush.age / 9);
        brush.layer(brush.x, brush.y - 90 + 90 * fallen, 98 + 8 * fallen, 0, 0.95f);
        if (brush.age >= 7)
        {
            // The ring starts at age 7, before the sword has settled at 9, and grows from 54 to
            // 130 by age 16.
            var spread = smooth((brush.age - 7) / 9);
            var size = 54 + 76 * spread;
            brush.layer(brush.x, brush.y + 13, size, 4 * brush.age, 0.58f * (1 - 0.45f * spread));
            brush.layer(brush.x, brush.y + 13, size - 18, -5 * brush.age, 0.34f);
        }

        brush.burst(brush.x, brush.y + 10, 14, 7, 8);
    }

    private static void paintShadowStep(Brush brush)
    {
        var way = Way.of(brush.effect, Step);
        var gone = 11 * smooth(brush.age / 8.5f);
        // Counts down so that the faintest copy is painted first and the leading one ends on top.
        for (var k = 3; k >= 0; k--)
        {
            // Each copy trails the one ahead by 1.7 of 11 parts. Early on the share is negative,
            // and at holds that copy at the start. When the leader arrives, the last copy is at
            // (11 - 5.1) / 11, about 0.54 of the way, and stays there.
            var (x, y) = way.at((gone - 1.7f * k) / 11);
            brush.layer(x, y, 80 - 7 * k, 0, 0.9f - 0.2f * k, brush.effect.isMirrored);
        }

        var (headX, headY) = way.at(gone / 11);
        brush.orbit(headX, headY, 28, 7, 10, 0.65f);
    }

    private static void paintAssassination(Brush brush)
    {
        // The size doubles from 58 to 116 and overshoots a little on the way, as the falling sword
        // does.
        var (age, size) = (brush.age, 58 + 58 * easeOutBack(brush.age / 9));
        brush.layer(brush.x, brush.y, size, 14 * age, 0.82f);
        brush.layer(brush.x - 10, brush.y + 3, size - 12, -18 * age, 0.55f, true);
        brush.layer(brush.x + 9, brush.y - 4, size - 22, 24 * age, 0.38f);
        brush.orbit(brush.x, brush.y, 0.42f * size, 12, 13, 0.75f);
        brush.burst(brush.x, brush.y, 16, 8, 10);
    }

    private static void paintAstralBurst(Brush brush)
    {
        var age = brush.age;
        // Grows in two stages, from 34 to 82 by age 8 and on to 137 by age 16; the third layer and
        // the rays come in around the change.
        var size = 34 + 48 * smooth(age / 8) + 55 * smooth((age - 8) / 8);
        brush.layer(brush.x, brush.y, size + 15, 11 * age, 0.28f);
        brush.layer(brush.x, brush.y, size, -17 * age, 0.92f);
        if (age > 7)
        {
            brush.layer(brush.x, brush.y, size - 24, 25 * age, 0.62f);
        }

        brush.orbit(brush.x, brush.y, 0.48f * size, 12, 8, 0.72f);
        brush.burst(brush.x, brush.y, 16, 8, 9);
    }

    private static void paintMeteor(Brush brush)
    {
        var isMirrored = brush.effect.isMirrored;
        // The share of the fall still to go. The meteor starts 105 above and 95 to the side the
        // caster faces, and lands at age 9.
        var left = 1 - smooth(brush.age / 9);
        brush.layer(brush.x + (isMirrored ? -95 : 95) * left, brush.y - 105 * left, 102, isMirrored ? -20 : 20, 0.95f, isMirrored);
        if (brush.age >= 8)
        {
            var size = 62 + 82 * smooth((brush.age - 8) / 10);
            brush.layer(brush.x, brush.y + 10, size, 5 * brush.age, 0.58f);
            brush.layer(brush.x, brush.y + 10, size - 20, -7 * brush.age, 0.36f);
        }

        brush.burst(brush.x, brush.y + 9, 18, 8, 10);
    }

    private static void paintMoonArrow(Brush brush)
    {
        var way = Way.of(brush.effect, Shot);
        var gone = 12 * smooth(brush.age / 8);
        for (var k = 3; k >= 0; k--)
        {
            // As in paintShadowStep, copies that would lie before the start are held there by at.
            var (x, y) = way.at((gone - 1.8f * k) / 12);
            brush.layer(x, y, 86 - 8 * k, 0, 0.94f - 0.21f * k, brush.effect.isMirrored);
        }

        // The rays burst at the end of the path, which without a target is 110 ahead of the
        // caster, not at the brush's own point.
        var (endX, endY) = way.at(1);
        brush.burst(endX, endY, 10, 7, 7);
    }

    private static void paintArrowRain(Brush brush)
    {
        const int height = 58;
        // Each layer falls 8.5 a tick and wraps after 58, about every 7 ticks. At age 10 the fall
        // is 85, so the first layer is 27 below the top. The offsets 34 and 17 keep the three from
        // wrapping together.
        var fallen = 8.5f * brush.age;
        var top = brush.y - 54;
        brush.layer(brush.x, top + fallen % height, 118, 0, 0.9f);
        brush.layer(brush.x - 31, top + (fallen + 34) % height, 91, 0, 0.48f);
        brush.layer(brush.x + 32, top + (fallen + 17) % height, 84, 0, 0.34f);
        if (brush.age > 9)
        {
            brush.layer(brush.x, brush.y + 8, 72 + 58 * smooth((brush.age - 9) / 11), 3 * brush.age, 0.3f);
        }

        brush.orbit(brush.x, brush.y, 62, 14, 5.5f, 0.6f);
        brush.burst(brush.x, brush.y + 8, 18, 9, 13);
    }

    private static void paintGreatBeast(Brush brush, int growth, int sparks, int rays, int duration)
    {
        var size = 118 + growth * smooth(brush.age / 9);
        // Fades over the last 10 ticks, from age 22 for a life of 32. Brush.layer multiplies its
        // own fade of 5 ticks on top, and the rays are not dimmed by this value.
        var seen = 1 - smooth(brush.effect.life - 10, brush.effect.life, brush.age);
        brush.layer(brush.x, brush.y - 9, size, 0, seen, brush.effect.isMirrored);
        brush.layer(brush.x, brush.y + 10, size + 28, 2.2f * brush.age, 0.25f * seen);
        brush.orbit(brush.x, brush.y, 0.48f * size, sparks, 4.2f, 0.78f * seen);
        brush.burst(brush.x, brush.y + 8, rays, 9, duration);
    }

    /// <summary>A spear that is thrust and drawn back; gives how far it is out.</summary>
    private static float paintThrust(Brush brush, int rise, int length, int size)
    {
        // With a life of 32 and a rise of 9, the spear is fully out at age 9, starts back at 21
        // and is home at 29, three ticks before the end.
        var reach = length * (smooth(brush.age / rise) - smooth(brush.effect.life - 11, brush.effect.life - 3, brush.age));
        paintSpear(brush, reach, 0, size, 0.96f);
        return reach;
    }

    private static void paintSpear(Brush brush, float reach, int dy, int size, float alpha)
    {
        // The spear is placed from the caster, since the brush's point lies on the aim for these
        // skills; the rays therefore burst there while the spear leaves the caster.
        var caster = brush.effect.source;
        var isMirrored = brush.effect.isMirrored;
        brush.layer(caster.x + (isMirrored ? -reach : reach), caster.y - 0.5f * caster.hOne + dy, size, 0, alpha, isMirrored);
    }

    /// <summary>Shoots a little beyond 1 before it settles there.</summary>
    private static float easeOutBack(float t)
    {
        // At t = 0 this is -1 and the result 1 - 2.70158 + 1.70158 = 0; at t = 0.5 the result is
        // about 1.09; at t = 1 it is exactly 1.
        var left = Math.Clamp(t, 0, 1) - 1;
        return 1 + 2.70158f * left * left * left + 1.70158f * left * left;
    }

    /// <summary>From the middle of the caster to that of the target, even if it has gone; without one, straight ahead.</summary>
    private readonly record struct Way(float x, float y, float toX, float toY)
    {
        public static Way of(JobSkillEffect effect, int ahead)
        {
            var (caster, y) = (effect.source, middleOf(effect.source));
            return effect.target is { } target
                ? new Way(caster.x, y, target.x, middleOf(target))
                : new Way(caster.x, y, caster.x + (effect.isMirrored ? -ahead : ahead), y);
        }

        /// <summary>
        /// The clamp lets callers pass shares below 0 for copies that have not set out yet.
        /// </summary>
        public (float x, float y) at(float share) => (mix(x, toX, Math.Clamp(share, 0, 1)), mix(y, toY, Math.Clamp(share, 0, 1)));
    }
}
