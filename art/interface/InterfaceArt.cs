/*
 * Hands one gallery to the add methods of eleven picture groups in turn; a group left off this
 * list is not registered from here.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

/// <summary>Pictures of panels, bars, buttons and icons.</summary>
public static class InterfaceArt
{
    public static void add(Gallery gallery)
    {
        Panels.add(gallery);
        Bars.add(gallery);
        Buttons.add(gallery);
        Icons.add(gallery);
        Slots.add(gallery);
        Marks.add(gallery);
        Controls.add(gallery);
        Emblems.add(gallery);
        Ground.add(gallery);
        Boards.add(gallery);
        WorldChart.add(gallery);
    }
}
