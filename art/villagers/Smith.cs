/*
 * Draws a smith hammering a glowing blade, one step of a repeating round at a time. The table of
 * blows drives him: hands puts the right arm where it says, hold hangs the hammer and the fist on
 * the same point, and the sparks and the white heat follow the steps that land. The work method
 * paints only the anvil and reads nothing of his body, since VillagerArt also lists the anvil as a
 * tool for stalls.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Strong arms, a leather apron, and a blade that takes shape on the anvil.</summary>
public sealed class Smith : Villager
{
    /// <summary>
    /// One entry for each of Villager.STEPS. The hand is lowest at steps 2 and 6, y -25 with the
    /// hammer almost level; 3 and 7 are the rebound, and the others lift it again.
    /// </summary>
    private static readonly (double x, double y, double turn)[] blows =
        [(20, -38, -62), (20, -42, -72), (20, -25, -2), (20, -26, -8), (20, -33, -45), (20, -42, -72), (20, -25, -2), (20, -27, -12)];

    public override string name => "Chú Hùng";
    public override string trade => "Thợ rèn";

    public override Outfit outfit { get; } = new("smith", Grip.Blade, new(14.5, 11.5, 12, 12), Clothes.tan, Dyes.leather, Clothes.tan, Dyes.night, Dyes.night)
    {
        glove = Clothes.tan,
        sewn = static (canvas, _, outfit) => Clothes.apron(canvas, outfit.trim, 9),
    };

    public override Ramp skin => Clothes.tan;
    public override Ramp brows => Dyes.ink;

    public override Hands hands(int step) => new(-18, -20, blows[step].x, blows[step].y);

    public override void hair(Canvas canvas) => Hairs.topknot(canvas, Facing.Down, Dyes.ink);

    public override void wear(Canvas canvas)
    {
        Clothes.beard(canvas, Dyes.ink, -31);
        Clothes.headband(canvas, Dyes.scarlet);
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        (var x, var y, var turn) = blows[step];
        layer(canvas, front => front.body(Shape.stroke(3, 3, x - 4, y, x + 14, y).turn(turn, x, y), Dyes.leather, 2, 0.8));
        layer(canvas, front => front.body(Shape.box(x + 11, y - 7.5, 8, 15, 1.5).turn(turn, x, y), Dyes.steel, 4, 0));
        grip(canvas, x, y);
        if (step is 2 or 3 or 6 or 7)
        {
            sparks(canvas, isStruck: step is 2 or 6);
        }
    }

    public override (double x, double half) shade => (36, 17);

    public override void work(Canvas canvas, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.box(26, -9, 20, 13, 2), Dyes.leather, 5, 0);
            front.fill(Shape.ellipse(36, -8, 10, 3), Dyes.leather[4]);
        });
        layer(canvas, front => front.body(Shape.polygon(24, -19, 45, -19, 52, -16.5, 45, -13.5, 40, -12, 42, -7, 29, -7, 31, -12, 24, -14), Dyes.steel, 4, -0.2));
        var isStruck = step is 2 or 6;
        // The glow needs the position of the feet added, while the shapes around it count from the
        // feet.
        canvas.glow(PartSheet.FEET_X + 37, PartSheet.FEET_Y - 20, 12, 6, 0xFFA63D, 0.5, 3);
        canvas.fill(Shape.stroke(3.6, 3, 29, -20, 47, -20), Dyes.scarlet[2]);
        canvas.fill(Shape.stroke(2, 1.6, 31, -20.4, 45, -20.4), isStruck ? Palette.WHITE : 0xFFE36Bu);
    }

    private static void sparks(Canvas canvas, bool isStruck)
    {
        double far = isStruck ? 9 : 15;
        foreach (var turn in new[] { -165, -135, -100, -60, -25 })
        {
            // The turns are negative and C# keeps that sign in a remainder: -165 % 7 is -4, so
            // this spark flies 5 at the blow and 11 one step later.
            double angle = turn * Math.PI / 180, reach = far + turn % 7;
            double x = 36 + Math.Cos(angle) * reach, y = -22 + Math.Sin(angle) * reach;
            canvas.fill(Shape.star(x, y, isStruck ? 3.2 : 2, 1, 4, turn), isStruck ? 0xFFE36Bu : 0xFFA63Du);
        }
    }
}
