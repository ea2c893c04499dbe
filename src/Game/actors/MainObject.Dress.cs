/*
 * Turns lists of worn things into the part numbers that the painting reads. The same things come
 * in two layouts, by item type for setWearingListChar and by equipment slot for setWearingEquip,
 * and each has its own indexes. In both, -1 for body or leg becomes a bare part of the class, so
 * clazz must be set before either is called.
 */
namespace Vardeen.Actors;

// From the server's lists of worn things to body parts.
public partial class MainObject
{
    private const int WornBody = 0, WornLeg = 1, WornHat = 2, WornWing = 7;
    /// <summary>
    /// The layouts must not be mixed: index 7 is the wing in the list above, but the leg here.
    /// </summary>
    private const int SlotWeapon = 0, SlotBody = 1, SlotPet = 5, SlotHat = 6, SlotLeg = 7, SlotWing = 10;
    private const int FirstOpenEye = 8;

    /// <summary>Takes a list by item type. One that is too short leaves the rest as worn.</summary>
    public void setWearingListChar(sbyte[]? wearing)
    {
        // No list clears head, eyes and hair as well, which setWearingEquip leaves alone.
        if (wearing == null)
        {
            weaponType = hat = head = body = leg = eye = hair = wing = pet = -1;
            return;
        }

        var bare = ClassDefinitions.VisualBaseClass(clazz);
        if (wearing.Length > WornBody)
        {
            body = wearing[WornBody] == -1 ? bare : wearing[WornBody];
        }

        if (wearing.Length > WornLeg)
        {
            leg = wearing[WornLeg] == -1 ? bare : wearing[WornLeg];
        }

        if (wearing.Length > WornHat)
        {
            hat = ClassDefinitions.NativeHatPart(wearing[WornHat]);
        }

        if (wearing.Length > WornWing)
        {
            wing = wearing[WornWing];
            // The weapon's index depends on the class, so it is checked against the length before
            // use.
            var weapon = ClassDefinitions.WeaponItemType(clazz);
            weaponType = weapon >= 0 && weapon < wearing.Length ? wearing[weapon] : -1;
        }
    }

    /// <summary>Takes a list by equipment slot.</summary>
    public void setWearingEquip(sbyte[]? wearing)
    {
        // No list means a bare body here, with weapon 0 and not -1.
        if (wearing == null)
        {
            hat = wing = pet = -1;
            body = leg = clazz;
            weaponType = 0;
            return;
        }

        // The highest index read is SlotWing, so a list needs at least 11 entries.
        body = wearing[SlotBody] == -1 ? clazz : wearing[SlotBody];
        leg = wearing[SlotLeg] == -1 ? clazz : wearing[SlotLeg];
        hat = ClassDefinitions.NativeHatPart(wearing[SlotHat]);
        wing = wearing[SlotWing];
        weaponType = wearing[SlotWeapon] == -1 ? 0 : wearing[SlotWeapon];
        pet = wearing[SlotPet];
    }

    public void setInfo(int head, int eye, int hair)
    {
        this.head = head;
        this.hair = hair;
        // Eye numbers below 8 are moved up by 8: 3 becomes 11, while 9 stays 9.
        this.eye = EyeMain = eye < FirstOpenEye ? eye + FirstOpenEye : eye;
    }

    public bool isPremiumHenshin() => idImageHenshin is >= PREMIUM_HENSHIN_HOA_KY and <= PREMIUM_HENSHIN_TORVIK;

    /// <summary>Whether the actor plays a role in the escort event.</summary>
    public bool isPkVantieu() => typePk is TYPE_PK_THUONG_GIA or TYPE_PK_CUOP or TYPE_PK_HIEP_SY;

    /// <summary>
    /// Until idMaterialHopNguyenLieu is set, the answer is false for any id and each call logs an
    /// error.
    /// </summary>
    public static bool isMaHopNguyenLieu(int id)
    {
        if (idMaterialHopNguyenLieu == null)
        {
            Machine.log.error("----Err mainobj:-- isMaHopNguyenLieu");
            return false;
        }

        return Array.IndexOf(idMaterialHopNguyenLieu, (short)id) >= 0;
    }
}
