using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Small animals of villages and ponds, seen from the side, looking right.</summary>
public static class Animals
{
    private static readonly Ramp fur = new(Palette.PLUM, Palette.red[3], Palette.fire[3], Palette.BUBBLE, Palette.CREAM);
    private static readonly Ramp plumage = new(Palette.PLUM, Palette.skin[1], Palette.skin[2], Palette.skin[3], Palette.CREAM);

    private static readonly Ramp coat = new(Palette.PLUM, Palette.timber[2], Palette.timber[3], Palette.timber[4], Palette.earth[4]);

    /// <summary>Sitting, croaking, leaping, then three steps of splash and ring.</summary>
    public static void frog(Canvas canvas, int pose)
    {
        if (pose > 2)
        {
            var size = (pose - 2) / 3.0;
            if (pose < 5)
            {
                foreach (var side in new[] { -1.0, -0.3, 0.4, 1 })
                {
                    canvas.fill(Shape.stroke(4, 1.6, 24 + side * 8, 34, 24 + side * 15 * size * 1.6, 30 - 18 * (1 - size) * (1.4 - Math.Abs(side))), Palette.water[5]);
                }
            }

            canvas.fill(Shape.ellipse(24, 35, 22 * size, 5 * size).minus(Shape.ellipse(24, 35, 22 * size - 2.5, 5 * size - 1.4)), Palette.water[4], 1.1 - 0.3 * size);
            return;
        }

        if (pose == 2)
        {
            canvas.layer(leap =>
            {
                leap.body(Shape.stroke(5, 3, 16, 24, 3, 34), Palette.leaf, 2);
                leap.body(Shape.blob(8, 26, 18, 13, 34, 9, 38, 15, 28, 22, 14, 29), Palette.leaf, 5, 0.3);
                leap.body(Shape.stroke(4, 2.5, 30, 18, 39, 23), Palette.leaf, 2);
                leap.body(Shape.circle(32, 9, 3.6), Palette.leaf, 2, 0.6);
            }, Palette.leaf[0]);
            canvas.fill(Shape.circle(33, 9, 1.5), Palette.PLUM);
            return;
        }

        canvas.layer(sitting =>
        {
            sitting.body(Shape.blob(8, 37, 10, 26, 20, 19, 32, 19, 37, 25, 33, 36), Palette.leaf, 6, 0.3);
            if (pose == 1)
            {
                sitting.body(Shape.circle(34, 30, 6.4), Palette.earth, 4, 1);
            }

            sitting.body(Shape.blob(6, 38, 9, 28, 19, 28, 21, 38), Palette.leaf, 4);
            sitting.body(Shape.stroke(4, 4, 29, 30, 30, 37), Palette.leaf, 2);
            sitting.body(Shape.circle(30, 18, 4), Palette.leaf, 3, 0.6);
        }, Palette.leaf[0]);
        canvas.fill(Shape.circle(31, 17.5, 1.7), Palette.PLUM);
        canvas.fill(Shape.stroke(1.2, 1.2, 29, 25, 37, 24.5), Palette.leaf[0]);
    }

    /// <summary>Looking up, bending, pecking.</summary>
    public static void hen(Canvas canvas, int pose)
    {
        (double x, double y) head = pose switch { 0 => (35.0, 13.0), 1 => (39, 25), _ => (39, 37) };
        canvas.layer(bird =>
        {
            bird.fill(Shape.stroke(2, 2, 20, 36, 19, 46, 23, 46).and(Shape.stroke(2, 2, 27, 36, 27, 46, 31, 46)), Palette.fire[3]);
            bird.body(Shape.blob(2, 10, 9, 14, 14, 22, 8, 28, 3, 20), plumage, 4, -0.6);
            bird.body(Shape.blob(6, 24, 16, 21, 28, 20, 36, 26, 33, 37, 21, 41, 10, 36), plumage, 7);
            bird.body(Shape.stroke(13, 8, 30, 27, head.x, head.y), plumage, 4);
            bird.body(Shape.circle(head.x, head.y, 5), plumage, 4, 0.3);
            bird.fill(Shape.polygon(head.x + 4, head.y - 2, head.x + 9.5, head.y + 1.5, head.x + 4, head.y + 2.5), Palette.fire[3]);
            bird.fill(Shape.circle(head.x - 2, head.y - 5.5, 2.4).and(Shape.circle(head.x + 1.4, head.y - 6, 2.4)).and(Shape.circle(head.x + 3, head.y + 5, 2)), Palette.red[2]);
        }, Palette.PLUM);
        canvas.fill(Shape.blob(12, 28, 22, 26, 28, 30, 20, 35), Palette.skin[1]);
        canvas.fill(Shape.circle(head.x + 1.6, head.y - 0.6, 1.2), Palette.PLUM);
    }

    /// <summary>Sitting, then licking a raised paw in two steps.</summary>
    public static void cat(Canvas canvas, int pose)
    {
        var nod = pose == 2 ? 2.5 : 0;
        canvas.layer(animal =>
        {
            animal.body(Shape.curve(6, 4, 14, 50, 3, 48, 4, 38 - pose, 9, 34), fur, 3);
            animal.body(Shape.blob(12, 53, 11, 40, 18, 28, 29, 27, 34, 36, 34, 53), fur, 7);
            animal.body(pose == 0 ? Shape.stroke(5, 5, 30, 38, 31, 51) : Shape.stroke(5, 5, 30, 38, 38, 36, 37, 29 + nod), fur, 3, 0.4);
            animal.body(Shape.polygon(21, 17 + nod, 22, 5 + nod, 29, 13 + nod).and(Shape.polygon(30, 13 + nod, 37, 5 + nod, 38, 17 + nod)), fur, 3);
            animal.body(Shape.ellipse(29.5, 20 + nod, 10, 8.4), fur, 5, 0.2);
        }, Palette.PLUM);
        foreach (var x in new[] { 27.0, 34.0 })
        {
            canvas.fill(pose == 0 ? Shape.circle(x, 19, 1.4) : Shape.stroke(1.2, 1.2, x - 1.6, 19 + nod, x + 1.6, 19 + nod), Palette.PLUM);
        }

        canvas.fill(Shape.circle(31, 23 + nod, 1.1), Palette.lotus[1]);
        foreach (var y in new[] { 35.0, 41, 47 })
        {
            canvas.fill(Shape.stroke(2, 1, 13, y, 19, y + 1), Palette.red[3]);
        }
    }

    /// <summary>Two steps of running, stretched and gathered, and no mouse at all.</summary>
    public static void mouse(Canvas canvas, int pose)
    {
        if (pose == 2)
        {
            return;
        }

        var gather = pose == 0 ? 0 : 1.4;
        canvas.layer(tail => tail.fill(Shape.curve(2.2, 1.4, 9, 15, 5, 16 - gather, 2.5, 12 + gather, 1.5, 9), Palette.lotus[2]), Palette.PLUM);
        canvas.layer(animal =>
        {
            animal.fill(pose == 0
                ? Shape.stroke(2.2, 2, 11, 18, 7, 21).and(Shape.stroke(2.2, 2, 22, 18, 26, 21))
                : Shape.stroke(2.2, 2, 12, 18, 15, 22).and(Shape.stroke(2.2, 2, 21, 18, 18, 22)), Palette.lotus[2]);
            animal.body(Shape.blob(7, 17, 8, 11 - gather, 13, 8 - gather, 20, 9.5, 26, 13, 30, 17, 27, 19, 18, 20, 10, 20), coat, 5, 0.2);
            animal.glaze(Shape.blob(12, 20, 20, 17.5, 29, 18, 24, 22), Palette.earth[4]);
            animal.fill(Shape.circle(30, 16.6, 1.2), Palette.lotus[1]);
        }, Palette.PLUM);
        canvas.layer(ear =>
        {
            ear.body(Shape.circle(20.5, 8.5, 3.6), coat, 3, 0.4);
            ear.fill(Shape.circle(20.8, 9, 1.7), Palette.lotus[2]);
        }, Palette.PLUM);
        canvas.fill(Shape.circle(25, 13.4, 1.3), Palette.PLUM);
        canvas.put(24, 12, 0xFFFFFFFF);
    }
}
