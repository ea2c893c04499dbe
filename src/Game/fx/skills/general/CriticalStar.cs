/*
 * Flashes a star made of six thin triangles that share the tip `x`, `y`. `cast` moves to the hit
 * and builds the rays in opposite pairs through `addRay`, which gets the two outer corners from
 * `corner`; `paint` shows them on even game ticks. The corners are stored as finished coordinates,
 * so `x` and `y` must be set before the rays are built, and moving them later would shift the tip
 * alone.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>A star of six rays that flashes over a critical hit.</summary>
public sealed class CriticalStar(EffectSkill effect) : SkillKind(effect)
{
    private readonly List<(int x1, int y1, int x2, int y2, int color)> rays = [];

    public override bool? showsDamage => false;

    public override void cast()
    {
        life = CRes.random(5, 9);
        (x, y) = (effect.toX, effect.toY);
        // Three headings, 55, 115 and 175, start their rays somewhere in 5 to 55, 65 to 115 and
        // 125 to 175, so the pairs spread around the star.
        for (var heading = 55; heading <= 175; heading += 60)
        {
            var start = CRes.random(heading - 50, heading);
            var end = start + CRes.random_Am(4, 12);
            var length = CRes.random(20, 30);
            var color = EffectSkill.colorStar[0][CRes.random(3)];
            addRay(start, end, length, color);
            addRay(start + 180, end + 180, length + CRes.random_Am(3, 10), color);
        }
    }

    public override void paint(mGraphics g)
    {
        if (GameCanvas.gameTick % 2 != 0)
        {
            return;
        }

        foreach (var (x1, y1, x2, y2, color) in rays)
        {
            g.setColor(color);
            g.fillTriangle(x, y, x1, y1, x2, y2, mGraphics.isTrue);
        }
    }

    private void addRay(int start, int end, int length, int color)
    {
        var (x1, y1) = corner(start, length);
        var (x2, y2) = corner(end, length + CRes.random_Am(3, 10));
        rays.Add((x1, y1, x2, y2, color));
    }

    private (int x, int y) corner(int heading, int length)
    {
        // An opposite ray can start near 354, and its second corner may lie past a full turn, as
        // with 354 + 10 = 364.
        heading = CRes.fixangle(heading);
        return (x + CRes.sin(heading) * length / 1000, y + CRes.cos(heading) * length / 1000);
    }
}
