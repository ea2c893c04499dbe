/*
 * Drops arrows from above the view onto the targets for 20 steps. addVolley makes the arrows, step
 * moves them and counts how long they have stuck, and paint draws flying ones as lines and landed
 * ones with the optional picture. Low graphics makes fewer volleys, smaller ones and no bursts.
 * After the last volley the effect stays until arrows is empty.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Volleys of arrows that fall onto every target. Some of them leave a burst, and all stick in the ground for a moment if they have a picture for it.</summary>
public class ArrowRain(EffectSkill effect, int color, int hit, int stuckImage = -1) : SkillKind(effect)
{
    private const int MostSteps = 8, StuckSteps = 1;

    private readonly List<Point_Focus> arrows = [];
    private FrameImage? stuck;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_2KIEM_LV5_MUADOC;
        effect.timeAddNum = 11;
        life = 20;
        stuck = stuckImage < 0 ? null : new FrameImage(stuckImage);
        addVolley();
    }

    public override void step()
    {
        foreach (var arrow in arrows)
        {
            if (arrow.hasArrived)
            {
                // A landed arrow is no longer moved, so its count is raised by hand; the removal
                // below depends on it.
                arrow.f++;
                continue;
            }

            arrow.update_Vx_Vy();
            if (arrow.hasArrived && !GameCanvas.lowGraphic && CRes.random(4) == 0)
            {
                burst(hit, arrow.x, arrow.y);
            }
        }

        // Removal waits until after the loop because a list cannot be changed while foreach walks
        // it.
        arrows.RemoveAll(static arrow => arrow.f > arrow.fRe + StuckSteps);
        if (f < life)
        {
            if (!GameCanvas.lowGraphic || GameCanvas.gameTick % 2 == 0)
            {
                addVolley();
            }
        }
        else if (arrows.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var arrow in arrows)
        {
            if (arrow.hasArrived)
            {
                draw(g, stuck, arrow.f - arrow.fRe, arrow.x, arrow.y - arrow.vy / 2, anchor: 0);
                continue;
            }

            g.setColor(color);
            // Two lines from the same point, one pixel apart at the lower end, make a thin wedge.
            g.drawLine(arrow.x, arrow.y, arrow.x + 6, arrow.y + 8, mGraphics.isFalse);
            g.drawLine(arrow.x, arrow.y, arrow.x + 5, arrow.y + 8, mGraphics.isFalse);
        }
    }

    private void addVolley()
    {
        var top = MainScreen.cameraMain.yCam - CRes.random(10, 20);
        // The places are asked for again with each volley, so later arrows go to where the targets
        // are then.
        foreach (var point in pointsAtTargets())
        {
            for (var i = CRes.random(1, GameCanvas.lowGraphic ? 3 : 4); i > 0; i--)
            {
                int toX = point.x + CRes.random_Am_0(30), toY = point.y + CRes.random_Am_0(10) + 8;
                // The floor on speed keeps long falls short: a drop of 240 needs at least 30 a
                // step to take 8 steps.
                var speed = Math.Max(CRes.random(14, 18), (toY - top) / MostSteps);
                // The start is moved 70 to the left, which gives the arrows their slant to the
                // right.
                arrows.Add(new Point_Focus(point.x + CRes.random_Am_0(15) - 70, top, toX, toY, speed));
            }
        }
    }
}
