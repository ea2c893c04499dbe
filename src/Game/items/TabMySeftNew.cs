/*
 * Sets up a tab whose kind is fixed to EQUIP.
 */
namespace Vardeen.Items;

public partial class TabMySeftNew : MainTabNew
{
    public TabMySeftNew(string name)
    {
        typeTab = EQUIP;
        nameTab = name;
    }
}
