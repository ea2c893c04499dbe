using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Pictures of panels, bars, buttons and icons.</summary>
public static class InterfaceArt
{
    public static void add(Gallery gallery)
    {
        gallery.add("/interface/lock", 8, 9, canvas =>
        {
            canvas.fill(Shape.ring(8, 7, 4, 2), Palette.stone[3]);
            canvas.body(Shape.box(2, 8, 12, 9, 1), Palette.brass, 3);
            canvas.rect(7, 11, 2, 3, Palette.PLUM);
            canvas.outline(Palette.PLUM);
        });
    }
}
