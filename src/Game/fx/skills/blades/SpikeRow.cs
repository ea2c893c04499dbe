/*
 * Raises six spikes in a line from the caster's side through the target. cast lays out all of them
 * at once and gives each its starting step in fRe; step fires the dust burst at that moment and
 * paint shows the spike from then on. Nothing is added or moved later, so the row does not follow
 * a fleeing target.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>Spikes that break out of the ground one after the other, toward the target and past it.</summary>
public sealed class SpikeRow(EffectSkill effect, int image, bool isGrowing) : SkillKind(effect)
{
    private const int Count = 6, Distance = 18, Short = 50, Near = 60, Thorns = 5, Early = 3;

    private readonly List<Point> spikes = [];
    private FrameImage? sheet, dust;

    public override void cast()
    {
        life = 20;
        effect.timeAddNum = 4;
        effect.indexSound = mSound.SOUND_2KIEM_LV3_GAIDOC;
        sheet = new FrameImage(image);
        dust = new FrameImage(75);
        y = caster!.y;
        int dx = target!.x - x, dy = target.y - y;
        var heading = CRes.angle(dx, dy);
        var distance = MainObject.getDistance(dx, dy);
        // A target 100 away gives a start of 50 and spikes at 68, 86, 104 and so on to 158. One 40
        // away gives 18, 36, 54 and on to 108.
        var start = distance > Near ? distance - Short : 0;
        for (var i = 0; i < Count; i++)
        {
            var far = start + (i + 1) * Distance;
            // Halving i makes the spikes come in pairs, at steps 0, 1 and 2.
            spikes.Add(new Point(x + CRes.cos(heading) * far / 1000, y + CRes.sin(heading) * far / 1000)
            {
                fRe = i / 2,
                frame = CRes.random(Thorns),
            });
        }
    }

    public override void step()
    {
        foreach (var spike in spikes)
        {
            if (f == spike.fRe)
            {
                burst(EffectEnd.END_KIEM_NUC_DAT_2, spike.x, spike.y - 5);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        var trans = effect.Direction == MainObject.DIR_LEFT ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE;
        foreach (var spike in spikes)
        {
            var age = f - spike.fRe;
            // A spike is seen for ages 0 to 17. The last pair starts at step 2 and so goes at step
            // 19, just within a life of 20.
            if (age < 0 || age > life - Early)
            {
                continue;
            }

            if (dust is { nFrame: > 0 })
            {
                draw(g, dust, (spike.fRe + f / 3) % dust.nFrame, spike.x, spike.y + 4, Standing, trans);
            }

            // A growing spike takes frames 0 up to 8 and back to 0; the other kind keeps the frame
            // drawn for it in cast.
            draw(g, sheet, isGrowing ? Math.Min(age, life - Early - age) : spike.frame, spike.x, spike.y, Standing, trans);
        }
    }
}
