namespace Vardeen.Features.Forms;

/// <summary>The shapes that the player can take. Not drawn yet: it closes with its first step.</summary>
public sealed class HenshinDialog(short[] henshinIds, bool[] owned, short[] fragments, short activeHenshin) : MainDialog
{
    internal readonly short[] henshinIds = henshinIds;
    internal readonly bool[] owned = owned;
    internal readonly short[] fragments = fragments;
    internal readonly short activeHenshin = activeHenshin;
}
