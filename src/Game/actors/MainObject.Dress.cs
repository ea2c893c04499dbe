namespace Vardeen.Actors;

// From the server's lists of worn things to body parts.
public partial class MainObject
{
    private const int WORN_BODY = 0, WORN_LEG = 1, WORN_HAT = 2, WORN_WING = 7;
    private const int SLOT_WEAPON = 0, SLOT_BODY = 1, SLOT_PET = 5, SLOT_HAT = 6, SLOT_LEG = 7, SLOT_WING = 10;
    private const int FIRST_OPEN_EYE = 8;

    /// <summary>Takes a list by item type. One that is too short leaves the rest as worn.</summary>
    public void setWearingListChar(sbyte[]? wearing)
    {
        if (wearing == null)
        {
            weaponType = hat = head = body = leg = eye = hair = wing = pet = -1;
            return;
        }

        var bare = ClassDefinitions.VisualBaseClass(clazz);
        if (wearing.Length > WORN_BODY)
        {
            body = wearing[WORN_BODY] == -1 ? bare : wearing[WORN_BODY];
        }

        if (wearing.Length > WORN_LEG)
        {
            leg = wearing[WORN_LEG] == -1 ? bare : wearing[WORN_LEG];
        }

        if (wearing.Length > WORN_HAT)
        {
            hat = ClassDefinitions.NativeHatPart(wearing[WORN_HAT]);
        }

        if (wearing.Length > WORN_WING)
        {
            wing = wearing[WORN_WING];
            var weapon = ClassDefinitions.WeaponItemType(clazz);
            weaponType = weapon >= 0 && weapon < wearing.Length ? wearing[weapon] : -1;
        }
    }

    /// <summary>Takes a list by equipment slot.</summary>
    public void setWearingEquip(sbyte[]? wearing)
    {
        if (wearing == null)
        {
            hat = wing = pet = -1;
            body = leg = clazz;
            weaponType = 0;
            return;
        }

        body = wearing[SLOT_BODY] == -1 ? clazz : wearing[SLOT_BODY];
        leg = wearing[SLOT_LEG] == -1 ? clazz : wearing[SLOT_LEG];
        hat = ClassDefinitions.NativeHatPart(wearing[SLOT_HAT]);
        wing = wearing[SLOT_WING];
        weaponType = wearing[SLOT_WEAPON] == -1 ? 0 : wearing[SLOT_WEAPON];
        pet = wearing[SLOT_PET];
    }

    public void setInfo(int head, int eye, int hair)
    {
        this.head = head;
        this.hair = hair;
        this.eye = EyeMain = eye < FIRST_OPEN_EYE ? eye + FIRST_OPEN_EYE : eye;
    }

    public bool isPremiumHenshin() => idImageHenshin is >= PREMIUM_HENSHIN_HOA_KY and <= PREMIUM_HENSHIN_TORVIK;

    /// <summary>Whether the actor plays a role in the escort event.</summary>
    public bool isPkVantieu() => typePk is TYPE_PK_THUONG_GIA or TYPE_PK_CUOP or TYPE_PK_HIEP_SY;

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
