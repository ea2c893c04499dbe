namespace Vardeen.Items;

public partial class TabShopNew : MainTabNew
{
    public const sbyte UPDATE_PET_EAT = 2;
}
