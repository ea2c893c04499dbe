/*
 * Maps a class number from 0 to 5 to its hair, eyes, hats, weapon type, weapon folder and item
 * class. Classes 4 and 5 have hair and hat ids of their own, which the Native lookups translate
 * through tables into the part that is drawn, while other ids pass through unchanged. Everything
 * is static and works from fixed tables, so no call depends on an earlier one. Tables indexed by
 * class must keep the order of the class numbers.
 */
namespace Vardeen.Actors;

/// <summary>What the six character classes look like and may use.</summary>
public static class ClassDefinitions
{
    public const int CLASS_COUNT = 6, HOA_SU = 4, THUONG_SI = 5;
    public const int HOA_SU_HAIR_BASE = 56, THUONG_SI_HAIR_BASE = 64, NEW_CLASS_HAIR_COUNT = 8;
    /// <summary>
    /// Hat ids of the newer classes run downwards: -16 to -31 for class 4 and -32 to -47 for class
    /// 5.
    /// </summary>
    public const int HOA_SU_HAT_FIRST = -16, THUONG_SI_HAT_FIRST = -32, NEW_CLASS_HAT_COUNT = 16;
    public const int HOA_SU_HAT_SAMPLE_PROXY = 148, THUONG_SI_HAT_SAMPLE_PROXY = 164, NEW_CLASS_HAT_PROXY_CONTIGUOUS_LAST = 172;
    public const int THUONG_SI_HAT_PROXY_SECOND_FIRST = 208, THUONG_SI_HAT_PROXY_LAST = 214;

    private const int EquipmentTypes = 18, NoSlot = -2, WeaponSlot = 0;
    private const int ItemsOfAll = 4, ItemsOfHoaSu = 5, ItemsOfThuongSi = 6;

    private static readonly int[] HOA_SU_NATIVE_HAIR = [2, 7, 10, 14, 26, 30, 36, 41];
    private static readonly int[] THUONG_SI_NATIVE_HAIR = [0, 4, 8, 12, 16, 24, 34, 39];
    private static readonly int[] HOA_SU_NATIVE_HAT = [148, 149, 150, 151, 152, 153, 154, 155, 156, 157, 158, 159, 160, 161, 162, 163];
    /// <summary>
    /// The position is the distance from the first id, so hat -41 is entry 9, part 208. The parts
    /// jump from 172 to 208, which is why the proxy test needs two ranges.
    /// </summary>
    private static readonly int[] THUONG_SI_NATIVE_HAT = [164, 165, 166, 167, 168, 169, 170, 171, 172, 208, 209, 210, 211, 212, 213, 214];
    /// <summary>
    /// Indexed by class, and not in rising order: class 2 has type 11 and class 3 has type 10.
    /// </summary>
    private static readonly int[] weaponItemTypes = [8, 9, 11, 10, 12, 17];
    private static readonly string[] weaponFolders = ["kiem/", "songkiem/", "phapsu/", "sung/", "but/", "thuong/"];

    public static bool IsValid(int clazz) => clazz is >= 0 and < CLASS_COUNT;

    /// <summary>The older class whose looks a class borrows.</summary>
    public static int VisualBaseClass(int clazz) => clazz switch
    {
        HOA_SU => 2,
        THUONG_SI => 0,
        _ => clazz,
    };

    public static int DefaultHair(int clazz) => clazz switch
    {
        HOA_SU => HOA_SU_HAIR_BASE,
        THUONG_SI => THUONG_SI_HAIR_BASE,
        _ => clazz,
    };

    /// <summary>
    /// Goes by the borrowed looks, so class 4 gets eye 10 and class 5 eye 8.
    /// </summary>
    public static int DefaultEye(int clazz) => VisualBaseClass(clazz) + 8;

    public static int DefaultHead(int clazz) => 0;

    public static int HairStyleCount(int clazz) => isNewClass(clazz) ? NEW_CLASS_HAIR_COUNT : 2;

    /// <summary>The place of a hair among the styles of a class.</summary>
    public static int HairStyleIndex(int clazz, int hair) => wrap(hair - firstHair(clazz), HairStyleCount(clazz));

    /// <summary>
    /// Any index is accepted, because it wraps: for class 4, index 8 gives hair 56 again and -1
    /// gives 63.
    /// </summary>
    public static int HairStyleAt(int clazz, int index) => firstHair(clazz) + wrap(index, HairStyleCount(clazz));

    /// <summary>The body part that draws a hair; the newer classes share those of the others.</summary>
    public static int NativeHairPart(int hair) => hair switch
    {
        >= HOA_SU_HAIR_BASE and < HOA_SU_HAIR_BASE + NEW_CLASS_HAIR_COUNT => HOA_SU_NATIVE_HAIR[hair - HOA_SU_HAIR_BASE],
        >= THUONG_SI_HAIR_BASE and < THUONG_SI_HAIR_BASE + NEW_CLASS_HAIR_COUNT => THUONG_SI_NATIVE_HAIR[hair - THUONG_SI_HAIR_BASE],
        _ => hair,
    };

    public static bool IsNewClassHatPart(int part) => part is <= HOA_SU_HAT_FIRST and > THUONG_SI_HAT_FIRST - NEW_CLASS_HAT_COUNT;

    public static bool IsNewClassHatProxyPart(int part) =>
        part is (>= HOA_SU_HAT_SAMPLE_PROXY and <= NEW_CLASS_HAT_PROXY_CONTIGUOUS_LAST)
            or (>= THUONG_SI_HAT_PROXY_SECOND_FIRST and <= THUONG_SI_HAT_PROXY_LAST);

    /// <summary>The body part that draws a hat.</summary>
    public static int NativeHatPart(int part) => part switch
    {
        <= HOA_SU_HAT_FIRST and > HOA_SU_HAT_FIRST - NEW_CLASS_HAT_COUNT => HOA_SU_NATIVE_HAT[HOA_SU_HAT_FIRST - part],
        <= THUONG_SI_HAT_FIRST and > THUONG_SI_HAT_FIRST - NEW_CLASS_HAT_COUNT => THUONG_SI_NATIVE_HAT[THUONG_SI_HAT_FIRST - part],
        _ => part,
    };

    public static int WeaponItemType(int clazz) => IsValid(clazz) ? weaponItemTypes[clazz] : -1;

    public static bool IsWeaponType(int type) => Array.IndexOf(weaponItemTypes, type) >= 0;

    /// <summary>
    /// An invalid class falls back to the folder of class 0, whereas WeaponItemType answers -1.
    /// </summary>
    public static string WeaponFolder(int clazz) => weaponFolders[IsValid(clazz) ? clazz : 0];

    public static int PlayerClassFromItemClass(int itemClass) => itemClass switch
    {
        ItemsOfHoaSu => HOA_SU,
        ItemsOfThuongSi => THUONG_SI,
        _ => itemClass,
    };

    public static bool IsUniversalItemClass(int itemClass) => itemClass == ItemsOfAll;

    /// <summary>
    /// The universal test is needed besides the mapping: item class 4 would pass through unchanged
    /// and match only player class 4.
    /// </summary>
    public static bool CanUseItem(int playerClass, int itemClass) =>
        IsUniversalItemClass(itemClass) || PlayerClassFromItemClass(itemClass) == playerClass;

    /// <summary>Completes a table of equipment slots by item type with the weapons of the newer classes.</summary>
    public static int[] NormalizeEquipmentSlots(int[]? source)
    {
        source ??= [];
        // At least 18 entries, so that types 12 and 17 exist below even when the source is short
        // or null.
        var slots = new int[Math.Max(EquipmentTypes, source.Length)];
        // Filled before the copy, so only types that the source lacks keep -2.
        Array.Fill(slots, NoSlot);
        source.CopyTo(slots, 0);
        // Written after the copy, so these two override whatever the source says.
        slots[weaponItemTypes[HOA_SU]] = WeaponSlot;
        slots[weaponItemTypes[THUONG_SI]] = WeaponSlot;
        return slots;
    }

    private static bool isNewClass(int clazz) => clazz is HOA_SU or THUONG_SI;

    /// <summary>
    /// Older classes share hairs in pairs: 0 and 1 start at hair 0, 2 and 3 at hair 2.
    /// </summary>
    private static int firstHair(int clazz) => isNewClass(clazz) ? DefaultHair(clazz) : clazz / 2 * 2;

    /// <summary>
    /// The second remainder brings negative indices into range: -1 of 8 gives -1, then 7.
    /// </summary>
    private static int wrap(int index, int count) => (index % count + count) % count;
}
