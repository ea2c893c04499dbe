/*
 * Keeps the three arrays and the active id as handed over; the arrays are not copied, so later
 * changes by the caller show here.
 */
namespace Vardeen.Features;

public sealed partial class HenshinDialog(short[] henshinIds, bool[] owned, short[] fragments, short activeHenshin) : MainDialog
{
    internal readonly short[] henshinIds = henshinIds;
    internal readonly bool[] owned = owned;
    internal readonly short[] fragments = fragments;
    internal readonly short activeHenshin = activeHenshin;
}
