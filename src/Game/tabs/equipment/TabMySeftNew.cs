namespace Vardeen.Tabs.Equipment;

/// <summary>What the player wears, as a tab. Not drawn yet.</summary>
public class TabMySeftNew : MainTabNew
{
    /// <summary>The player's attributes with the item that is tried on; null until the server has told them.</summary>
    public static MainInfoItem[]? mItemInfo, mItemInfoShow;

    /// <summary>The resistances among them, as texts.</summary>
    public static readonly string[] meffskill = ["0", "0", "0", "0", "0", "0", "0"];

    private const int FirstResistance = 16;

    public static void preview(MainInfoItem[] attributes)
    {
        mItemInfo = attributes;
        mItemInfoShow = [.. attributes];
        Array.Fill(meffskill, "0");
        foreach (var info in attributes)
        {
            if ((uint)(info.id - FirstResistance) < (uint)meffskill.Length)
            {
                meffskill[info.id - FirstResistance] = MainItem.getNopercent(info.value);
            }
        }
    }

    public static void initPreview()
    {
        mItemInfo = mItemInfoShow = null;
        Array.Fill(meffskill, "0");
    }

    public TabMySeftNew(string name)
    {
        typeTab = EQUIP;
        nameTab = name;
    }
}
