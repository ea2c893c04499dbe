/*
 * Carries a pet's item fields, its look, its growth and its lifetime. The constructor sorts the
 * attributes, describes them if there are any and picks petAttack. Growth and lifetime come
 * separately through setInfoPet and setTimeUser, which only store values and do not build the
 * description again.
 */
namespace Vardeen.Items;

/// <summary>A pet in the bag, worn, or at its keeper's.</summary>
public partial class PetItem : Item
{
    private const int LastAttack = 6;

    /// <summary>
    /// Finds both the picture, through ObjectData, and the frame data in Pet.PET_DATA.
    /// </summary>
    public readonly sbyte petImageId;

    /// <summary>Rows of the pet's picture.</summary>
    public readonly sbyte nFrameImgPet;

    /// <summary>One of the pet kinds.</summary>
    public readonly int type;
    public short experience;
    public int age;
    public short growpoint, maxgrow, maxtiemnang;
    public readonly MainInfoItem? petAttack;

    /// <summary>Strength, agility, health and spirit.</summary>
    public short[] mvaluetiemnang = new short[4];

    public PetItem(int ID, string itemName, int iconId, int itemNameColor, int classTypeEquipment, int catagory, MainInfoItem[] mainInfo, int type,
        int level, int petType, sbyte frameNumberImg, sbyte petImageId)
    {
        Id = ID;
        itemNameExcludeLv = this.itemName = itemName;
        imageId = iconId;
        colorNameItem = itemNameColor;
        classcharItem = classTypeEquipment;
        ItemCatagory = catagory;
        // The sorted array has to be in mInfo before setContentItem runs and before petAttack is
        // searched for.
        mInfo = CRes.selectionSort(mainInfo);
        type_Only_Item = type;
        LvItem = level;
        this.type = petType;
        nFrameImgPet = frameNumberImg;
        this.petImageId = petImageId;
        IdTem = -1;
        IndexSort = SortEquipment;
        if (mainInfo.Length > 0)
        {
            setContentItem();
        }

        // Takes the last entry in sorted order whose id is at most 6 and whose value is above 0;
        // null when none fits, as with an empty list.
        petAttack = Array.FindLast(mInfo, static info => info.id <= LastAttack && info.value > 0);
    }

    public void setInfoPet(int age, short growPoint, short str, short agi, short hea, short spi, short maxgrow, short maxtiemnang, short experience)
    {
        this.age = age;
        growpoint = growPoint;
        this.maxgrow = maxgrow;
        this.maxtiemnang = maxtiemnang;
        this.experience = experience;
        // The order fixes the meaning of each index: 0 strength, 1 agility, 2 health, 3 spirit.
        mvaluetiemnang = [str, agi, hea, spi];
    }

    /// <summary>Sets for how many minutes the pet stays, and from when on.</summary>
    public void setTimeUser(int timeDefault, long currentTime)
    {
        timeDefaultItemFashion = timeDefault;
        currentTimeItemFashion = currentTime;
    }
}
