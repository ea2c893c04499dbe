/*
 * Sets up a tab whose kind the caller chooses through type.
 */
namespace Vardeen.Items;

public partial class TabConfig : MainTabNew
{
    public TabConfig(string name, mVector<iCommand> list, sbyte type)
    {
        typeTab = type;
        nameTab = name;
    }
}
