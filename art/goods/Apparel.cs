using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Clothes, hats and weapons in a square of 40 pixels, drawn by the same hands that dress the characters.</summary>
public static class Apparel
{
    /// <summary>How a class's weapon lies in its square: its size, and how far its grip is from the middle.</summary>
    private static readonly (double size, double grip)[] weapons = [(1, 15), (1, 12), (0.9, 25), (0.95, 9), (0.86, 28), (0.86, 30)];

    /// <summary>A coat as it hangs: nobody's hands in the sleeves.</summary>
    public static void coat(Canvas canvas, Outfit outfit) =>
        Tailor.body(canvas.view(20, 40, 0.92), Facing.Down, 0, outfit with { glove = outfit.sleeve, grip = Grip.Blade });

    public static void trousers(Canvas canvas, Outfit outfit)
    {
        canvas.layer(front =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                Shape leg = Shape.polygon(20, 8, 20 + side * 13, 8, 20 + side * 15, 37, 20 + side * 4, 37, 20 + side * 0.5, 18);
                front.body(leg, outfit.trousers, 6, side < 0 ? 0.4 : -0.3);
                front.glaze(Shape.curve(1.4, 1, 20 + side * 7, 14, 20 + side * 9, 24, 20 + side * 8, 31).within(leg), outfit.trousers[1]);
                front.glaze(Shape.polygon(20 + side * 3, 32, 20 + side * 17, 32, 20 + side * 17, 38, 20 + side * 3, 38).within(leg), outfit.boots[2]);
                front.glaze(Shape.polygon(20 + side * 3, 31, 20 + side * 17, 31, 20 + side * 17, 33, 20 + side * 3, 33).within(leg), outfit.trim[3]);
            }
            front.fill(Shape.stroke(1.4, 1.4, 20, 11, 20, 20), outfit.trousers[0]);
        }, Palette.PLUM);
        canvas.layer(belt =>
        {
            belt.body(Shape.box(5.5, 4, 29, 6.5, 2), outfit.boots, 3, 0.3);
            belt.body(Shape.box(16, 3, 8, 8, 2), outfit.trim, 3, 0.5);
        }, Palette.PLUM);
        if (outfit.isFine)
        {
            canvas.layer(cloth => cloth.body(Shape.blob(12, 9.5, 18, 10, 17, 19, 14, 24, 11, 18), outfit.cloth, 3, 0.3), Palette.PLUM);
        }
    }

    public static void hat(Canvas canvas, int index)
    {
        // A hat ends anywhere between brow and crown, so that its own middle is looked for.
        Canvas worn = PartSheet.blank();
        Hats.show(worn, index);
        var box = Box.around(worn);
        double size = Math.Min(37.0 / (box.width * 2), 36.0 / (box.height * 2));
        Hats.show(canvas.view(20 - (box.x * 2 + box.width - PartSheet.FEET_X) * size, 20 - (box.y * 2 + box.height - PartSheet.FEET_Y) * size, size), index);
    }

    /// <summary>A weapon lying aslant; a long shaft runs out of the corner, so that its head can be seen.</summary>
    public static void weapon(Canvas canvas, int clazz, int rank)
    {
        if (clazz == 1)
        {
            aslant(canvas, clazz, rank, -45);
        }
        aslant(canvas, clazz, rank, 45);
    }

    private static void aslant(Canvas canvas, int clazz, int rank, double degrees)
    {
        var upright = new Canvas(canvas.width, canvas.height);
        upright.aim(degrees);
        upright.view(20, 20 + weapons[clazz].grip, weapons[clazz].size).layer(front => Weapons.toolOf(clazz)(front, rank), Palette.PLUM);
        canvas.draw(upright, 0, 0);
    }
}
