/*
 * Sets up a tab whose kind is fixed to MY_INFO.
 */
namespace Vardeen.Items;

public partial class TabInfoChar : MainTabNew
{
    public TabInfoChar(string name)
    {
        typeTab = MY_INFO;
        nameTab = name;
    }
}
