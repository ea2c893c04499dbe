using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>A player who has sunk to the ground, and the lids that the game lays over the open eyes.</summary>
public static class Fallen
{
    public const int WIDTH = 28, HEIGHT = 42, LIDS_WIDTH = 14, LIDS_HEIGHT = 5;

    public static void draw(Canvas canvas)
    {
        // The whole figure is drawn standing at one point, and moved so that the lids meet the eyes.
        var figure = PartSheet.blank();
        void layer(Action<Canvas> draw) => figure.layer(draw, Dyes.OUTLINE);
        layer(front => front.body(Shape.blob(-12, -40, 12, -40, 17, -22, 18, -12, 0, -9, -18, -12, -17, -22), Dyes.cream, 6, 0));
        foreach (var side in new[] { -1, 1 })
        {
            layer(front =>
            {
                front.body(Shape.stroke(9, 9, side * 6, -19, side * 14, -14), Dyes.night, 4, 0.2);
                front.body(Shape.ellipse(side * 17, -14, 5.5, 5), Dyes.leather, 4, 0.6);
            });
            layer(front =>
            {
                front.body(Shape.circle(side * 8, -17, 3.6), Dyes.skin, 3, 0.4);
                front.body(Shape.curve(8, 7, side * 11, -35, side * 16, -26, side * 10, -20), Dyes.cream, 4, 0);
            });
        }

        Faces.head(figure, Facing.Down, isElf: false);
        Hairs.plain(figure, Facing.Down);
        Faces.mood(figure, Facing.Down, "hurt");
        canvas.draw(figure, canvas.width / 2 - PartSheet.FEET_X, canvas.height + 8 - PartSheet.FEET_Y);
    }

    public static void lids(Canvas canvas)
    {
        foreach (var x in new[] { 6.5, 21.5 })
        {
            canvas.fill(Shape.ellipse(x, 5, 5.5, 5.2), Dyes.skin[3]);
            canvas.fill(Shape.curve(1.8, 1.8, x - 4, 5, x, 7.5, x + 4, 5), 0x2A171C);
        }
    }
}
