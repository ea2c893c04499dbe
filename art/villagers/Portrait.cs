/*
 * Paints the upper part of any villager as a larger still picture. draw asks the villager for its
 * posed hands, skin, eyes, clothes and belongings, and paints them from back to front on an
 * enlarged view; face supplies a more detailed face. The order of calls decides what covers what,
 * so a moved call changes the picture even though it compiles.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Villagers;

/// <summary>A villager down to the waist, as they look out over the box with their words.</summary>
public static class Portrait
{
    public const int WIDTH = 90, HEIGHT = 100;

    private const double SCALE = 2.55, WAIST = 15;
    private const uint LASH = 0x2A171C;

    public static Canvas draw(Villager villager)
    {
        // The figure's zero line is put 15 × 2.55 = 38.25 pixels below the lower edge, so the
        // picture is cut off at y -15.
        var canvas = new Canvas(WIDTH * Gallery.SCALE, HEIGHT * Gallery.SCALE).view(WIDTH, HEIGHT * Gallery.SCALE + WAIST * SCALE, SCALE);
        canvas.pen = 2;
        var outfit = villager.outfit;
        var hands = villager.posed;
        villager.carryPosed(canvas);
        outfit.behind(canvas, Facing.Down, outfit);
        Clothes.upper(canvas, outfit, hands);
        Faces.head(canvas, Facing.Down, isElf: false, villager.skin);
        villager.hair(canvas);
        face(canvas, villager.eyes, villager.skin);
        Clothes.brows(canvas, villager.brows);
        villager.wear(canvas);
        // An arm in front is painted here, after the head and what is worn, so that it covers
        // them, but before holdPosed, so that the held things and the grip still lie over it.
        if (hands.isRightInFront)
        {
            Tailor.arm(canvas, 10, hands.rightX, hands.rightY, outfit, 0);
        }

        villager.holdPosed(canvas, hands);
        canvas.settle();
        return canvas;
    }

    private static void face(Canvas canvas, Eyes eyes, Ramp skin)
    {
        var iris = Faces.resting[0].iris;
        foreach (var side in new[] { -1, 1 })
        {
            double x = side * 8;
            // The cheeks come before the tests on eyes, whose continue would otherwise skip them.
            canvas.fill(Shape.ellipse(side * 12, -44.2, 3.4, 1.8), 0xE69468, 0.55);
            if (eyes == Eyes.Laughing)
            {
                canvas.fill(Shape.curve(1.5, 1.5, x - 4.2, -49, x - 2.5, -52.4, x, -53.4, x + 2.5, -52.4, x + 4.2, -49), LASH);
                continue;
            }

            if (eyes == Eyes.Closed)
            {
                canvas.fill(Shape.curve(1.4, 1.4, x - 4.2, -51.5, x - 2, -49.4, x, -48.8, x + 2, -49.4, x + 4.2, -51.5), LASH);
                continue;
            }

            var white = Shape.ellipse(x, -51, 4.1, 5);
            canvas.fill(white, Palette.WHITE);
            // The iris is clipped to the white of the eye and moved 0.3 towards the nose on both
            // sides. The darker-to-lighter steps below it keep the same clip and shift.
            canvas.fill(Shape.ellipse(x - side * 0.3, -50.8, 3.3, 4.8).within(white), iris[0]);
            canvas.fill(Shape.ellipse(x - side * 0.3, -48.8, 2.5, 2.6).within(white), iris[1]);
            canvas.fill(Shape.ellipse(x - side * 0.3, -47.9, 1.7, 1.5).within(white), iris[2]);
            // The glints are not multiplied by side, so they fall on the same side of both eyes,
            // as from one light; the lashes are mirrored.
            canvas.fill(Shape.circle(x - 1.4, -52.8, 1.3), Palette.WHITE);
            canvas.fill(Shape.circle(x + 1.3, -49, 0.6), Palette.WHITE);
            canvas.fill(Shape.curve(1.2, 1.8, x - side * 4, -53.6, x, -56.3, x + side * 3.4, -54.8, x + side * 4.6, -52.4), LASH);
            if (eyes == Eyes.Girl)
            {
                canvas.fill(Shape.curve(1.6, 0.8, x + side * 3.4, -54.6, x + side * 6, -55.8), LASH);
                canvas.fill(Shape.curve(1.2, 0.7, x + side * 4, -53, x + side * 6.3, -53.2), LASH);
            }
        }

        canvas.fill(Shape.ellipse(0.3, -46.2, 1, 0.6), skin[1], 0.8);
        // Only laughing eyes get an open mouth. The others, closed ones included, get a thin
        // curved line.
        if (eyes == Eyes.Laughing)
        {
            var mouth = Shape.blob(-3.6, -43.4, 0, -42.8, 3.6, -43.4, 2, -40.2, -2, -40.2);
            canvas.fill(mouth.grow(0.7), 0x8C2233);
            canvas.fill(Shape.ellipse(0, -40.8, 1.9, 1), 0xF2724A);
        }
        else
        {
            canvas.fill(Shape.curve(1, 1, -2.8, -42.4, 0, -41.3, 2.8, -42.4), 0x8C2233);
        }
    }
}
