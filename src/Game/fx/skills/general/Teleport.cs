/*
 * Shows an arrival in a column of light from the top of the screen down to `y`, and switches the
 * caster's `isTanHinh` on the way. `step` flips that flag near the end of `life`, then clears it,
 * and meanwhile lets drops fall. `base.step()` is held back while a drop is left, so the effect
 * can outlast its life of 8. `paint` works from `f` and the drops alone.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Somebody arrives in a column of light, and flickers before it stands there.</summary>
public sealed class Teleport(EffectSkill effect) : SkillKind(effect)
{
    private const int Fall = 30, HalfWidth = 9, Edge = 0x9078D0, White = 0xFFFFFF, Flicker = 3;

    private readonly List<Point> drops = [];
    private FrameImage? ring, drop;

    public override bool? showsDamage => false;

    private static int top => MainScreen.cameraMain.yCam;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_TELE);
        y = caster!.y + caster.ysai;
        life = 8;
        ring = new FrameImage(65);
        drop = new FrameImage(94);
    }

    public override void step()
    {
        if (f >= life)
        {
            // Three flips, at `f` 5, 6 and 7, would leave the flag opposite to how it began, so it
            // is set outright.
            caster?.statuses.isTanHinh = false;
        }
        else
        {
            if (f >= life - Flicker)
            {
                caster?.statuses.isTanHinh ^= true;
            }

            if (f % 3 == 1)
            {
                // Starts a whole number of falls above `y` and just beyond the top edge: with `y`
                // 200 and `top` 50 it is 200 - 150 - 30 = 20, and six falls of 30 end exactly at
                // 200.
                var start = y - (y - top) / Fall * Fall - Fall;
                drops.Add(new Point(x, start) { vy = Fall });
                drops.Add(new Point(x, start + 3) { vy = Fall });
            }
        }

        foreach (var point in drops)
        {
            point.update();
        }

        // A drop exactly at `y` stays for one more step; its twin, 3 pixels lower, goes first.
        drops.RemoveAll(point => point.y > y);
        if (drops.Count == 0)
        {
            base.step();
        }
    }

    public override void paint(mGraphics g)
    {
        if (f < 2)
        {
            // Half the height at step 0, all of it at step 1.
            paintColumn(g, HalfWidth, (y - top) / 2 * (f + 1));
        }
        else if (f <= 7)
        {
            // Narrows in pairs of steps: the half width is 9, then 6, then 3.
            paintColumn(g, HalfWidth - (f - 2) / 2 * 3, y - top);
        }

        if (f is >= 2 and <= 10)
        {
            draw(g, ring, (f - 2) / 3 + 3, x, y + 5, Standing);
        }

        foreach (var point in drops)
        {
            draw(g, drop, f > 7 ? 1 : 0, point.x, point.y + 4, Standing);
        }
    }

    private void paintColumn(mGraphics g, int half, int height)
    {
        g.setColor(White);
        g.fillRect(x - half, top, 2 * half, height, mGraphics.isTrue);
        g.setColor(Edge);
        g.fillRect(x - half - 1, top, 2, height, mGraphics.isTrue);
        g.fillRect(x + half, top, 2, height, mGraphics.isTrue);
    }
}
