namespace Vardeen.Fx.Skills.General;

/// <summary>Burning stones that fall out of the sky, one onto every target, with smoke behind them.</summary>
public class FallingStones(EffectSkill effect, int image = 30, int smokeImage = 31, int glowImage = 40, bool shakes = false) : SkillKind(effect)
{
    private const int Speed = 14, SmokeSteps = 7, Shake = 103;

    private readonly List<Stone> stones = [];
    private readonly List<Point> smoke = [];
    private FrameImage? sheet, smokeSheet, glow;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_KIEM_LV3;
        foreach (var point in pointsAtTargets())
        {
            drop(point.x, point.y, Speed);
        }
    }

    public override void step()
    {
        foreach (var stone in stones)
        {
            if (f == stone.steps)
            {
                land(stone.toX, stone.toY);
                if (shakes)
                {
                    shakeScreen(Shake);
                }
            }
            else if (f < stone.steps && CRes.random(2) == 0)
            {
                var (xLast, yLast) = stone.at(f - 1);
                smoke.Add(new Point(xLast, yLast));
            }
        }

        age(smoke, SmokeSteps);
        base.step();
    }

    public override void paint(mGraphics g)
    {
        foreach (var puff in smoke)
        {
            draw(g, smokeSheet, puff.f / 2, puff.x, puff.y);
        }

        foreach (var stone in stones)
        {
            if (f < stone.steps)
            {
                var (xNow, yNow) = stone.at(f);
                draw(g, glow, f % 2, xNow - 10, yNow - 13);
                draw(g, sheet, 0, xNow, yNow);
            }
        }
    }

    /// <summary>Lets one fall from beyond the left edge of the screen; the speed is how far it comes to the right with each step.</summary>
    protected void drop(int toX, int toY, int speed)
    {
        sheet ??= new FrameImage(image);
        smokeSheet ??= new FrameImage(smokeImage);
        glow ??= new FrameImage(glowImage);
        var across = Math.Abs(toX - MainScreen.cameraMain.xCam) + CRes.random(40);
        var stone = new Stone(toX, toY, across, across * 1000 / CRes.tan(CRes.random(20, 50)), Math.Max(across / speed, 1));
        stones.Add(stone);
        life = Math.Max(life, stone.steps);
    }

    /// <summary>What is seen where one hits the ground.</summary>
    protected virtual void land(int x, int y)
    {
        burst(EffectEnd.END_NUC_DAT, x, y - 5);
        burst(EffectEnd.END_ROCK, x, y + 5);
        burst(EffectEnd.END_KIEM_NUC_DAT_2, x, y + 10);
    }

    /// <summary>Where it lands and after how many steps, and how far away it begins.</summary>
    private readonly record struct Stone(int toX, int toY, int across, int height, int steps)
    {
        public (int x, int y) at(int step) => (toX - across * (steps - step) / steps, toY - height * (steps - step) / steps);
    }
}
