/*
 * Gives the looks and movements of a villager who holds a bowl and stirs a pot on a stove beside
 * him. One table of offsets moves the hand, the ladle and what floats in the pot, so they stay in
 * time. The stove is drawn by work, which Figure calls for the whole picture and also alone for a
 * picture without the villager. The ladle belongs to hold and lands over the pot, because Figure
 * lays the held things on the page after the work.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>Something is always on the fire, and always needs more stirring.</summary>
public sealed class Cook : Villager
{
    /// <summary>
    /// Sideways offset of the stirring, once to the right and back in eight steps. The step from -6
    /// to -5 at the end closes the loop.
    /// </summary>
    private static readonly double[] round = [-5, -2.5, 3, 6, 5, 2, -3, -6];

    public override string name => "Bác Quế";
    public override string trade => "Đầu bếp";

    public override Outfit outfit { get; } = new("cook", Grip.Staff, new(13, 11.5, 14, 8), Dyes.scarlet, Dyes.snow, Dyes.snow, Dyes.night, Dyes.night)
    {
        sewn = static (canvas, _, outfit) => Clothes.apron(canvas, outfit.trim, 7),
        shoulders = static (canvas, _, _) => canvas.layer(front =>
        {
            front.body(Shape.ellipse(0, -37.5, 10.5, 4), Dyes.scarlet, 3, 0.3);
            front.body(Shape.polygon(-5, -36, 5, -36, 0, -29), Dyes.scarlet, 2, 0.4);
        }, Dyes.OUTLINE),
    };

    public override Ramp brows => Dyes.chestnut;
    /// <summary>
    /// The hand takes 0.4 of the offset and the ladle's end 0.6 more, so the end swings through the
    /// whole of it: in step 3 the hand is at 23.4 and the end at 37.
    /// </summary>
    public override Hands hands(int step) => new(-18, -27, 21 + round[step] * 0.4, -32);
    public override Hands posed => new(-18, -27, 19, -30);

    public override void hair(Canvas canvas) => layer(canvas, front => Hairs.crown(front, Facing.Down, Dyes.chestnut));

    public override void wear(Canvas canvas)
    {
        Clothes.moustache(canvas, Dyes.chestnut, 10, -45);
        layer(canvas, front =>
        {
            // Three circles and a box are melted into one shape before shading, so that no seams
            // show between them. The band comes later in its own layer and covers the lower edge.
            front.body(Shape.circle(-12, -78, 9.5).melt(Shape.circle(12, -78, 9.5), 4).melt(Shape.circle(0, -81, 10), 4).melt(Shape.box(-17, -76, 34, 13, 3), 3), Dyes.snow, 8, 0.2);
            front.glaze(Shape.curve(1.4, 1, -7, -70, -8, -76, -5, -81), Dyes.snow[1]);
            front.glaze(Shape.curve(1.4, 1, 7, -70, 8, -76, 5, -81), Dyes.snow[1]);
        });
        layer(canvas, front => front.body(Shape.curve(6, 6, -19, -64, 0, -66, 19, -64), Dyes.snow, 3, -0.2));
    }

    public override void hold(Canvas canvas, Hands hands, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(-27, -34, -10, -34, -13, -26, -24, -26), Dyes.azure, 4, 0.2);
            front.glaze(Shape.stroke(1.2, 1.2, -27, -31, -10, -31), Palette.WHITE);
            // The white heap ends at the rim, y = -34, and so seems to lie in the bowl.
            front.body(Shape.blob(-26, -34, -22, -38, -16, -39, -11, -34), Dyes.snow, 3, 0.3);
        });
        grip(canvas, -18.5, -25);
        double x = hands.rightX, y = hands.rightY;
        layer(canvas, front => front.body(Shape.stroke(2.8, 2.8, x - 3, y - 8, x + 10 + round[step] * 0.6, y + 9.5), Dyes.leather, 2, 1));
        grip(canvas, x, y);
    }

    /// <summary>
    /// Centre and half width of the shadow under the stove. Figure also centres the picture of the
    /// work on this x, so it has to move with the shapes in work.
    /// </summary>
    public override (double x, double half) shade => (36, 19);

    public override void work(Canvas canvas, int step)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(24, -12, 48, -12, 50, 2, 46, 4, 26, 4, 22, 2), Palette.roof, 5, 0);
            front.fill(Shape.blob(30, 3, 30, -4, 36, -8, 42, -4, 42, 3), Dyes.OUTLINE);
        });
        // 0 in even steps and 2 in odd ones. The right tip takes it with the opposite sign, so it
        // rises while the others sink.
        double lick = step % 2 * 2;
        canvas.fill(Shape.blob(31, 2, 32, -4 + lick, 35, -1, 37, -7 + lick, 39, -1, 41, -3 - lick, 41, 2), 0xF2724A);
        canvas.fill(Shape.blob(33, 2, 35, -1, 37, -4 + lick, 39, 0, 39, 2), 0xFFE36B);
        layer(canvas, front =>
        {
            front.body(Shape.blob(20, -22, 52, -22, 50, -14, 43, -9, 29, -9, 22, -14), Dyes.night, 5, 0);
            front.fill(Shape.ellipse(36, -22, 15, 3.4), Dyes.amber[3]);
            // The gleam moves against the stirring and the bits drift by 0.4 of it, one each way,
            // so the soup seems to turn.
            front.fill(Shape.ellipse(36 - round[step], -22, 4, 1.3), Dyes.amber[4]);
            front.fill(Shape.circle(30 + round[step] * 0.4, -22, 1.4), Dyes.moss[3]);
            front.fill(Shape.circle(43 - round[step] * 0.4, -22.5, 1.4), Dyes.scarlet[2]);
        });
        for (var i = 0; i < 3; i++)
        {
            // Three wisps a third of the loop apart: in step 0 they have risen 0, 2.67 and 5.33.
            // The remainder sends each back to the pot, and opacity falls from 0.7 to 0.125 at
            // 7.67, so the jump back hardly shows.
            double rise = (step + i * 8 / 3.0) % Villager.STEPS, x = 31 + i * 6 + Math.Sin(rise + i) * 1.5;
            canvas.fill(Shape.curve(3.4, 1.6, x, -29 - rise * 3, x + 2.5, -33 - rise * 3, x, -37 - rise * 3), Palette.WHITE, 0.7 - rise * 0.075);
        }
    }
}
