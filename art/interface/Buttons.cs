/*
 * Draws keys in two frames, with index 1 as the pressed one. Blank buttons get a plate and studs
 * from blank, closing keys a plate and a mark from cross, and the pressed flag is passed on to
 * Trim.plate. A blank button also sinks by two pixels, so whatever is drawn on it has to move
 * along.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Blank buttons, close and back keys; the second frame is the pressed one.</summary>
public static class Buttons
{
    public static void add(Gallery gallery)
    {
        gallery.add("/point/button", 80, 30, 2, (canvas, pressed) => blank(canvas, pressed == 1, 9));
        gallery.add("/point/button2", 60, 19, 2, (canvas, pressed) => blank(canvas, pressed == 1, 7));
        gallery.add("/point/buttonback", 57, 30, 2, (canvas, pressed) =>
        {
            blank(canvas, pressed == 1, 9);
            // Follows the two pixels by which the pressed plate sinks.
            var y = pressed == 1 ? 32 : 30;
            // On a canvas of its own the arrow can be outlined without the button being outlined
            // too.
            var arrow = new Canvas(114, 60);
            arrow.body(Shape.polygon(30, y, 52, y - 15, 52, y - 6, 84, y - 6, 84, y + 6, 52, y + 6, 52, y + 15), Palette.brass, 4);
            arrow.outline(Palette.wood[0]);
            canvas.draw(arrow, 0, 0);
        });
        gallery.add("/point/close", 14, 14, 2, (canvas, pressed) => cross(canvas, pressed == 1, Shape.box(0, 0, 28, 28, 6)));
        gallery.add("/point/closemenu", 21, 21, 2, (canvas, pressed) => cross(canvas, pressed == 1, Shape.circle(21, 21, 21)));
    }

    /// <summary>
    /// Centre and radius both come from the width, so the canvas should be square.
    /// </summary>
    public static void round(Canvas canvas, bool pressed)
    {
        var middle = canvas.width / 2.0;
        Trim.plate(canvas, Shape.circle(middle, middle, middle), Palette.wood[1], Palette.wood[3], Palette.wood[4], pressed);
    }

    private static void blank(Canvas canvas, bool pressed, double corner)
    {
        // On a canvas 60 high the plate spans 0 to 58 at rest, with the shadow showing below, and
        // 2 to 60 when pressed.
        var shape = Shape.box(0, pressed ? 2 : 0, canvas.width, canvas.height - 2, corner);
        if (!pressed)
        {
            canvas.fill(shape.move(0, 2), Palette.wood[0]);
        }

        Trim.plate(canvas, shape, Palette.RIM_DARK, Palette.RIM_COPPER, Palette.brass[1], pressed);
        studs(canvas, shape);
    }

    private static void studs(Canvas canvas, Shape shape)
    {
        // Taken from the shape and not the canvas, so the studs sink with the plate.
        var y = (shape.top + shape.bottom) / 2;
        foreach (var x in new[] { shape.left + 11, shape.right - 11 })
        {
            canvas.fill(Shape.polygon(x - 5, y, x, y - 7, x + 5, y, x, y + 7), Palette.RIM_DARK);
            canvas.body(Shape.polygon(x - 3.2, y, x, y - 4.8, x + 3.2, y, x, y + 4.8), Palette.brass, 2.5);
        }
    }

    private static void cross(Canvas canvas, bool pressed, Shape shape)
    {
        Trim.plate(canvas, shape, Palette.RIM_DEEP, Palette.red[1], Palette.red[2], pressed);
        // Shares of the width let one routine serve both keys: 28 pixels give a reach of 4.76, 42
        // give 7.14.
        double middle = canvas.width / 2.0, reach = canvas.width * 0.17, thick = canvas.width * 0.12;
        var mark = new Canvas(canvas.width, canvas.height);
        mark.fill(Shape.stroke(thick, thick, middle - reach, middle - reach, middle + reach, middle + reach), Palette.CREAM);
        mark.fill(Shape.stroke(thick, thick, middle - reach, middle + reach, middle + reach, middle - reach), Palette.CREAM);
        mark.outline(Palette.RIM_DEEP);
        canvas.draw(mark, 0, 0);
    }
}
