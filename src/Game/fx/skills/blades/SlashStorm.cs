/*
 * Paints a pair of great slashes, then covers the target with short moving lines. step ages the
 * lines, follows a living target and adds new lines while f is below life; after that it only
 * waits for cuts to empty before it ends. paint reads the same list, so a line is visible from the
 * step that adds it until its own fRe has passed.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>Two great slashes, and a storm of small ones that cut across the target.</summary>
public sealed class SlashStorm(EffectSkill effect) : SkillKind(effect)
{
    private const int SlashSteps = 6, LeastSpread = 20, Glow = 0xF8E050;

    private static readonly int[] colors = [0xFFFFF9, 0xF8F0C0, 0xFFFFF9];

    private readonly List<Line> cuts = [];
    private FrameImage? slashes;

    public override void cast()
    {
        life = 12;
        effect.timeAddNum = 5;
        effect.indexSound = mSound.SOUND_2KIEM_LV2;
        slashes = new FrameImage(51);
        (x, y) = (effect.toX, effect.toY);
    }

    public override void step()
    {
        foreach (var cut in cuts)
        {
            cut.update();
        }

        // Here fRe is the last step at which a line is kept, drawn at random for each line so that
        // they do not all vanish together.
        cuts.RemoveAll(static cut => cut.f > cut.fRe);
        if (f < life)
        {
            // The spread is set anew in each step: half the target's height while it lives,
            // otherwise 20 around the last known place.
            var spread = LeastSpread;
            if (hasTarget && target!.Action != MainObject.AC_DIE)
            {
                spread = target.hOne / 2;
                (x, y) = (target.x, target.y - spread);
            }

            for (var i = CRes.random(2, 4); i > 0; i--)
            {
                add(spread + 10);
            }
        }
        else if (cuts.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        // Two steps for each of the pictures 0, 1 and 2.
        if (f < SlashSteps)
        {
            draw(g, slashes, f / 2, x, y);
        }

        foreach (var cut in cuts)
        {
            g.setColor(cut.idColor);
            g.drawLine(cut.x0, cut.y0, cut.x1, cut.y1, mGraphics.isFalse);
            if (cut.is2Line)
            {
                g.setColor(Glow);
                g.drawLine(cut.x0 + 1, cut.y0 - 1, cut.x1 + 1, cut.y1 - 1, mGraphics.isFalse);
            }
        }
    }

    private void add(int spread)
    {
        int length = CRes.random(10, 24), from = CRes.random_Am_0(15), aside = CRes.random_Am_0(spread), speed = CRes.random_Am(6, 12);
        // The line is drawn outward from the centre. With a length of 12, a start of 5 ends at 17,
        // and a start of -5 ends at -17.
        var to = from + (from < 1 ? -length : length);
        var isUpright = effect.Direction is MainObject.DIR_DOWN or MainObject.DIR_UP;
        // The lines lie along the way the effect faces and move along their own length; aside
        // shifts them across it.
        var cut = isUpright
            ? new Line { x0 = x + aside, x1 = x + aside, y0 = y + from, y1 = y + to, vy = speed }
            : new Line { x0 = x + from, x1 = x + to, y0 = y + aside, y1 = y + aside, vx = speed };
        cut.fRe = CRes.random(2, 5);
        cut.is2Line = CRes.random(5) == 0;
        cut.idColor = colors[CRes.random(colors.Length)];
        cuts.Add(cut);
    }
}
