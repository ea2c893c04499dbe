using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Clothes, hats and weapons in a square of 40 pixels, drawn by the same hands that dress the characters.</summary>
public static class Apparel
{
    /// <summary>How a class's weapon lies in its square: its size, and how far its grip is from the middle.</summary>
    private static readonly (double size, double grip)[] weapons = [(1, 15), (1, 12), (0.9, 25), (0.95, 9), (0.86, 28), (0.86, 30)];

    /// <summary>A coat as it hangs: nobody's hands in the sleeves.</summary>
    public static void coat(Canvas canvas, Outfit outfit)
    {
        var hung = outfit with { glove = outfit.sleeve, grip = Grip.Blade, isHung = true };
        var worn = PartSheet.blank();
        Tailor.body(worn, Facing.Down, 0, hung);
        fit(canvas, worn, front => Tailor.body(front, Facing.Down, 0, hung));
    }

    /// <summary>Draws what characters wear in the middle of the square, as large as it may be.</summary>
    private static void fit(Canvas canvas, Canvas worn, Action<Canvas> draw)
    {
        var box = Box.around(worn);
        var size = Math.Clamp(Math.Min(39.0 / (box.width * 2), 39.0 / (box.height * 2)), 0.76, 0.92);
        draw(canvas.view(20 - (box.x * 2 + box.width - PartSheet.FEET_X) * size, 20 - (box.y * 2 + box.height - PartSheet.FEET_Y) * size, size));
        canvas.view(0, 0, 1);
    }

    public static void trousers(Canvas canvas, Outfit outfit, int tier)
    {
        canvas.layer(front =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                var leg = Shape.polygon(20, 8, 20 + side * 13, 8, 20 + side * 15, 37, 20 + side * 4, 37, 20 + side * 0.5, 18);
                front.body(leg, outfit.trousers, 6, side < 0 ? 0.4 : -0.3);
                front.glaze(Shape.curve(1.4, 1, 20 + side * 7, 14, 20 + side * 9, 24, 20 + side * 8, 31).within(leg), outfit.trousers[1]);
                // A braid down the seam and a patch on the knee show whose trousers they are.
                front.glaze(Shape.stroke(2.6, 2.6, 20 + side * 12, 8, 20 + side * 13.6, 32).within(leg), outfit.cloth[2]);
                if (tier == 0)
                {
                    front.glaze(Shape.star(20 + side * 7.6, 22.6, 3.6, 2.6, 4).within(leg), outfit.cloth[side < 0 ? 3 : 2]);
                }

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
        // The better the set, the more is sewn on: a sash, guards for the knees, a skirt of plates.
        if (tier is 1 or 2)
        {
            canvas.part(Shape.blob(12, 9.5, 18, 10, 17, 19, 14, 24, 11, 18), outfit.cloth, 3, 0.3);
        }

        foreach (var side in new[] { -1, 1 })
        {
            if (tier >= 2)
            {
                canvas.part(Shape.blob(20 + side * 9, 19.4, 20 + side * 13.4, 22, 20 + side * 12.6, 27, 20 + side * 9.4, 29.4, 20 + side * 6, 27, 20 + side * 5, 22), outfit.cloth, 3, 0.3);
                canvas.fill(Shape.circle(20 + side * 9.2, 24, 1.4), outfit.trim[3]);
            }

            if (tier == 3)
            {
                canvas.part(Shape.polygon(20 + side * 3, 10, 20 + side * 14, 9, 20 + side * 16, 18, 20 + side * 9, 20.4, 20 + side * 3, 17), outfit.cloth, 3, 0.4);
                canvas.part(Shape.stroke(1.8, 1.8, 20 + side * 4, 16.6, 20 + side * 9, 19, 20 + side * 15, 17), outfit.trim, 1.6, 0.5);
            }
        }
    }

    public static void hat(Canvas canvas, int index)
    {
        // A hat ends anywhere between brow and crown, so that its own middle is looked for.
        var worn = PartSheet.blank();
        Hats.show(worn, index);
        var box = Box.around(worn);
        var size = Math.Min(37.0 / (box.width * 2), 36.0 / (box.height * 2));
        Hats.show(canvas.view(20 - (box.x * 2 + box.width - PartSheet.FEET_X) * size, 20 - (box.y * 2 + box.height - PartSheet.FEET_Y) * size, size), index);
        canvas.view(0, 0, 1);
        if (index >= 8)
        {
            // Masters of the brush and the spear wear the same cuts in many colours; a rosette tells the ranks apart.
            var rank = new[] { Dyes.scarlet, Dyes.azure, Dyes.moss, Dyes.gold }[(index - 8) % 16 / 4];
            canvas.part(Shape.polygon(28, 30, 31, 30, 30, 38, 26.6, 37).and(Shape.polygon(31, 30, 34, 29, 37, 36, 33, 37.6)), rank, 2, -0.2);
            canvas.part(Shape.star(31, 27.6, 6.6, 4.6, 8), rank, 3, 0.3);
            canvas.part(Shape.circle(31, 27.6, 2.2), Dyes.cream, 2, 0.4);
        }
    }

    /// <summary>A weapon lying aslant; a long shaft runs out of the corner, so that its head can be seen.</summary>
    public static void weapon(Canvas canvas, int clazz, int rank)
    {
        if (rank == 2)
        {
            Shine.light(canvas, 20, 20, 20, 20, Palette.jade[3], 0.7);
            canvas.glint(8, 9, 5);
            canvas.glint(33, 30, 4);
        }

        if (rank == 3)
        {
            foreach ((var x, var y, var size) in new[] { (9.0, 33.0, 11), (16, 27, 13), (23, 20, 13), (30, 13, 12) })
            {
                SkillPlate.flame(canvas, x - 2, y, size, size + 6, x / 40);
            }
        }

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
