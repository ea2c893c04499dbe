namespace Vardeen.Items;

public partial class TabShopNew : MainTabNew
{
    public const sbyte UPDATE_PET_EAT = 2, INVEN_FOOD_PET = 9;

    /// <summary>The pet that the tab's food is for.</summary>
    public PetItem? petCur;

    public TabShopNew(mVector<Item> vec, sbyte typeShop, string nametab, int idTab, sbyte isTypeShop)
    {
        typeTab = typeShop;
        nameTab = nametab;
    }
}
