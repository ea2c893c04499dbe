/*
 * Pulls eight sparks into the weapon, again and again until `timeRemove` has passed. `cast` finds
 * the weapon, loads the sheet and lets `gather` fill the array; `step` moves the sparks and calls
 * `gather` anew when they are in. They are made and moved together, so the first one's `f` stands
 * for all. Before `cast` the array holds nulls, which is why `step` ends without a sheet.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Eight sparks that close in on the caster's weapon, again and again for its time.</summary>
public sealed class ClosingSparks(EffectSkill effect) : WeaponLight(effect)
{
    private const int Scale = 1000, Distance = 30, Speed = 4, Steps = 5, LastFrame = 3;

    private readonly Point[] sparks = new Point[8];
    private FrameImage? sheet;

    public override void cast()
    {
        goToWeapon();
        sheet = new FrameImage(caster!.clazz == MainObject.XATHU ? 6 : 10);
        gather();
    }

    public override void step()
    {
        if (sheet == null)
        {
            end();
            return;
        }

        if (sparks[0].f < Steps)
        {
            foreach (var spark in sparks)
            {
                spark.update();
                // A fifth more speed after each move: 4, 4.8, 5.76, 6.9 and 8.3 pixels come to
                // about 29.8 of the 30 in `Distance`.
                spark.vx += spark.vx / 5;
                spark.vy += spark.vy / 5;
            }
        }
        else if (GameCanvas.timeNow - effect.time > effect.timeRemove)
        {
            end();
        }
        else
        {
            gather();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var spark in sparks)
        {
            draw(g, sheet, Math.Min(spark.f, LastFrame), spark.x / Scale, spark.y / Scale);
        }
    }

    private void gather()
    {
        // The sparks stand 45 degrees apart, so a larger turn would only repeat a layout; the
        // highest angle stays below 360 (44 + 45 * 7 = 359).
        var phase = CRes.random(45);
        for (var i = 0; i < sparks.Length; i++)
        {
            int dx = CRes.sin(phase + 45 * i), dy = CRes.cos(phase + 45 * i);
            // Kept in thousandths of a pixel, so that the small gains in speed survive
            // whole-number division; `paint` divides by `Scale`.
            sparks[i] = new Point(x * Scale - dx * Distance, y * Scale - dy * Distance) { vx = dx * Speed, vy = dy * Speed };
        }
    }
}
