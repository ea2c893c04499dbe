/*
 * Registers the touch controls as named pictures, drawn on canvases twice as large as the sizes
 * passed in. The symbol keys go through key, the two fire buttons through ring, and the other
 * plates and the pad are drawn in place. Where there are two frames, the drawing code gets 0 at
 * rest and 1 when pressed, and turns that number into a colour or an offset.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Round keys over the world, the movement pad and the quick menu; second frames are pressed.</summary>
public static class Controls
{
    /// <summary>
    /// The place in this list becomes the number in the path: lantern is quick_0 and gift is
    /// quick_11, so an entry put in the middle renumbers those after it.
    /// </summary>
    private static readonly Action<Canvas>[] quick =
    [
        Symbols.lantern, Symbols.friends, Symbols.auto, Symbols.flag, Symbols.skull, Symbols.window, Symbols.shield,
        Symbols.party, Symbols.door, Symbols.coins, Symbols.horse, Symbols.gift,
    ];

    public static void add(Gallery gallery)
    {
        key(gallery, "/point/other_0", 25, Symbols.gear);
        key(gallery, "/point/other_1", 25, Symbols.speech);
        key(gallery, "/point/other_2", 25, Symbols.turning);
        key(gallery, "/point/other_3", 25, Symbols.crosshair);
        key(gallery, "/point/contact", 26, Symbols.speech);
        key(gallery, "/point/fgpass", 14, layer => Symbols.mark(layer, Palette.brass, question: true));
        for (var i = 0; i < quick.Length; i++)
        {
            key(gallery, $"/point/quick_{i}", 30, quick[i]);
        }

        gallery.add("/point/other_4", 40, 16, 2, (canvas, pressed) =>
        {
            Trim.plate(canvas, Shape.box(0, 0, 80, 44, 12), Palette.wood[1], Palette.wood[3], Palette.wood[4], pressed == 1);
            canvas.layer(arrow => arrow.body(Shape.polygon(40, 7, 52, 20, 45, 20, 45, 27, 35, 27, 35, 20, 28, 20), Palette.brass, 3), Palette.wood[0]);
        });
        gallery.add("/point/backquick", 40, 60, canvas => canvas.rect(0, 0, 80, 120, Palette.wood[1], 0.75));

        gallery.add("/point/fire_0", 50, 50, 2, (canvas, pressed) => ring(canvas, pressed == 1, 10, Palette.red));
        gallery.add("/point/fire_1", 50, 50, 2, (canvas, pressed) => ring(canvas, pressed == 1, 6, Palette.earth));
        gallery.add("/point/move_0", 92, 92, canvas =>
        {
            canvas.fill(Shape.circle(92, 92, 91), Palette.wood[1], 0.5);
            canvas.fill(Shape.ring(92, 92, 88, 5), Palette.brass[2], 0.85);
            canvas.fill(Shape.ring(92, 92, 26, 3), Palette.brass[2], 0.6);
            for (var i = 0; i < 4; i++)
            {
                // One arrow is built 60 to the right of the centre and turned round it by 0, 90,
                // 180 and 270 degrees.
                canvas.fill(padArrow(92 + 60, 92).turn(i * 90, 92, 92), Palette.CREAM, 0.45);
            }
        });
        gallery.add("/point/move_2", 32, 56, canvas =>
        {
            canvas.fill(padArrow(32, 56).grow(2), Palette.fire[3], 0.6);
            canvas.fill(padArrow(32, 56), Palette.CREAM);
        });
    }

    private static Shape padArrow(double x, double y) => Shape.polygon(x - 11, y - 20, x + 13, y, x - 11, y + 20, x - 5, y);

    private static void key(Gallery gallery, string path, int size, Action<Canvas> symbol) =>
        gallery.add(path, size, size, 2, (canvas, pressed) =>
        {
            Buttons.round(canvas, pressed == 1);
            // Centres the symbol: size 25 gives an inset of 10.5 and a side of 50 - 21 = 29.
            // Adding pressed sinks it by one pixel.
            var inset = size * 0.42;
            Symbols.stamp(canvas, symbol, inset, inset + pressed, size * 2 - 2 * inset);
        });

    private static void ring(Canvas canvas, bool pressed, double thickness, Ramp ramp)
    {
        // The radius shrinks as the band thickens, to keep it on the canvas of 100: thickness 10
        // gives 42, thickness 6 gives 44.
        var band = Shape.ring(50, 50, 48 - thickness / 2 - 1, thickness);
        canvas.fill(band.grow(2), Palette.wood[0]);
        canvas.body(band, pressed ? Palette.fire : ramp, thickness / 2, pressed ? 0.8 : 0.2);
        canvas.fill(Shape.circle(50, 50, 45 - thickness), Palette.wood[0], pressed ? 0.2 : 0.35);
    }
}
