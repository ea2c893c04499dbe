/*
 * Draws an innkeeper who holds a tray with a teapot and two cups, with steam rising over one of
 * them. hold paints from back to front: tray, spout and handle, pot, cups, steam and finally the
 * hands. Only the steam depends on step.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Round and merry, with tea that is always hot.</summary>
public sealed class Innkeeper : Villager
{
    public override string name => "Cô Đào";
    public override string trade => "Chủ quán trọ";

    public override Outfit outfit { get; } = new("innkeeper", Grip.Staff, new(12.5, 12, 15, 5), Dyes.pink, Dyes.cream, Dyes.pink, Dyes.night, Dyes.scarlet)
    {
        sewn = static (canvas, _, _) => Clothes.apron(canvas, Dyes.cream, 7),
    };

    public override Eyes eyes => Eyes.Laughing;
    public override Hands hands(int step) => new(-15, -20, 15, -20);

    public override void hair(Canvas canvas) => Hairs.buns(canvas, Facing.Down, Dyes.chestnut);

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.ellipse(0, -20, 20, 4.5), Dyes.leather, 3, 0.3);
            front.glaze(Shape.ellipse(0, -21, 17, 2.8), Dyes.leather[4]);
        });
        layer(canvas, front =>
        {
            // Spout and handle come before the pot so that its body covers the places where they
            // join.
            front.body(Shape.curve(3.4, 2, 5, -26, 10, -29, 11, -33), Dyes.azure, 2, 0);
            front.fill(Shape.ring(-8, -27, 4, 2), Dyes.azure[2]);
        });
        layer(canvas, front =>
        {
            front.body(Shape.blob(-7, -22, -8, -28, -4, -32, 4, -32, 8, -28, 7, -22), Dyes.azure, 4, 0.3);
            front.fill(Shape.box(-8, -27.5, 16, 1.6), Dyes.snow[3]);
            front.body(Shape.circle(0, -33.5, 1.8), Dyes.gold, 1.5, 0.5);
        });
        foreach (var x in new[] { -14.0, 14.0 })
        {
            layer(canvas, front =>
            {
                front.body(Shape.blob(x - 3.4, -26, x + 3.4, -26, x + 2.4, -21, x - 2.4, -21), Dyes.snow, 2, 0);
                front.fill(Shape.ellipse(x, -25.5, 2.4, 0.9), Dyes.moss[3]);
            });
        }

        for (var i = 0; i < 2; i++)
        {
            // The two puffs are four steps apart, and the remainder sends each back to the cup
            // after its climb. With eight steps, step 6 puts them at 6 and 2.
            double rise = (step + i * 4) % Villager.STEPS, x = 15 + Math.Sin(rise) * 1.5;
            // Each unit of rise lifts a puff by 1.8 and takes 0.08 from its opacity, so 7 leaves
            // 0.19. Past 9 the opacity would fall below zero, which limits how long the loop can
            // be.
            canvas.fill(Shape.curve(2.6, 1.4, x, -31 - rise * 1.8, x + 2, -34 - rise * 1.8, x, -37 - rise * 1.8), Palette.WHITE, 0.75 - rise * 0.08);
        }

        // The hands close near the tray's ends at -20 and 20, and are painted last so that they
        // lie over its rim.
        grip(canvas, -19, -19.5);
        grip(canvas, 19, -19.5);
    }
}
