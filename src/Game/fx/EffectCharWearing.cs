namespace Vardeen.Fx;

/// <summary>A glint that a worn thing shows now and then.</summary>
public class EffectCharWearing(int type, int idimage)
{
    public const int TYPE_HAT_WEARING = 0, TYPE_ARMOR_WEARING = 1, TYPE_TROUSERS_WEARING = 2;

    private const int LongestPause = 10;

    /// <summary>What each kind of glint plays: its frames, and the steps for one of them on either side; 0 for a side without a glint.</summary>
    private static readonly (sbyte[] frames, int steps, int otherSteps, int dx, int dy)[] kinds =
    [
        ([0, 1, 2, 3, 4, 3, 2, 1, 0, 1, 2, 3, 4, 3, 2, 1, 0, 1, 2, 3, 4, 3, 2, 1, 0, 1, 2, 3, 4], 2, 4, 5, -25),
        ([0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3, 3, 0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3, 3], 1, 0, 0, -12),
        ([0, 0, 1, 1, 2, 2, 1, 3, 3, 3, 0, 0, 1, 1, 2, 2, 1, 3, 3, 3], 2, 3, 5, 0),
    ];

    public readonly int type = type, idimage = idimage;

    private int f, f1;

    /// <summary>Until then it neither plays nor shows.</summary>
    private long timepaint = mSystem.currentTimeMillis();

    /// <summary>A hat glints on one side at a time.</summary>
    private bool isOnLeft;

    private bool isPaused => mSystem.currentTimeMillis() <= timepaint;

    public void update()
    {
        if (isPaused || (uint)type >= (uint)kinds.Length)
        {
            return;
        }

        var (frames, steps, otherSteps, _, _) = kinds[type];
        if (GameCanvas.gameTick % steps == 0 && ++f >= frames.Length)
        {
            f = 0;
            var pause = CRes.random(LongestPause);
            timepaint = mSystem.currentTimeMillis() + pause * 1000;
            isOnLeft = pause % 2 == 1;
        }

        if (otherSteps > 0 && GameCanvas.gameTick % otherSteps == 0)
        {
            f1 = (f1 + 1) % frames.Length;
        }
    }

    /// <summary>Paints it on somebody who stands at a point.</summary>
    public void paint(mGraphics g, int x, int y)
    {
        var sizes = EffectSkill.arrInfoEff;
        if (isPaused || (uint)type >= (uint)kinds.Length || (uint)idimage >= (uint)sizes.Length || sizes[idimage] is not [> 0 and var width, > 0 and var height, ..])
        {
            return;
        }

        var sheet = ImageEffect.setImage(idimage);
        if (mImage.isEmpty(sheet))
        {
            return;
        }

        var (frames, _, _, dx, dy) = kinds[type];
        if (type != TYPE_HAT_WEARING || !isOnLeft)
        {
            draw(frames[f], x + dx);
        }

        if (type == TYPE_TROUSERS_WEARING || (type == TYPE_HAT_WEARING && isOnLeft))
        {
            draw(frames[f1], x - dx);
        }

        void draw(int frame, int x) =>
            g.drawRegion(sheet, 0, frame * height, width, height, mGraphics.TRANS_NONE, x, y + dy, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
    }
}
