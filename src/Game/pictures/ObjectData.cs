/*
 * Serves the pictures of items, monsters, NPCs and other game objects by short id, from one table
 * per catalogue. The getters go through find, which makes an empty MainImage on the first lookup,
 * tries the package and then the saved record, and otherwise asks the server through
 * GlobalService. receive is the way back: it turns a server id into a table and a local id, fills
 * the entry there and queues the bytes for SaveImageRMS. The tables are static and belong to other
 * classes; initStatics empties them.
 */
namespace Vardeen.Pictures;

/// <summary>
/// The catalogue of game-object pictures. A lookup answers at once; the picture comes from the package, from an
/// earlier download, or from the server, which knows every picture by the offset of its catalogue plus its id.
/// </summary>
public static class ObjectData
{
    public const short ITEMMAP = 0, MONSTER = 1000, ITEM = 2000, NPC = 3000, POTION = 4000, QUEST_ITEM = 5000;
    public const short MATERIAL = 5500, SKILL = 6000, ICON_CLAN = 7000, ICON_ARCHE_CLAN = 9500, CAPCHAR = 9999;
    /// <summary>
    /// ITEM_2 is a lower bound, not an offset: server ids from 13000 up are items again, and ITEM
    /// is still what gets subtracted from them.
    /// </summary>
    public const short ICON_PET = 10000, IMAGE_PET = 10200, IMAGE_MOUNT = 10700, ITEM_2 = 13000;

    /// <summary>
    /// Counted in lookups that found no picture, not in time, so a picture that is drawn more often
    /// is asked for again sooner.
    /// </summary>
    private const int LookupsToAskAgain = 200;
    private const int FirstShopIcon = 500;

    public static MainImage getImagePartItemMap(short id) =>
        find(GameScreen.HashImageItemMap, id, ITEMMAP, static id => packaged("tree/" + id));

    /// <summary>
    /// Monsters 220 and 221 skip the saved record: if the package lacks them, they are asked from
    /// the server even when an earlier run stored them.
    /// </summary>
    public static MainImage getImagePartMonster(short id) =>
        find(MainMonster.HashImageMonster, id, MONSTER, static id => packaged("mons/" + id), isKept: id is not (220 or 221));

    /// <summary>
    /// For event items both local sources are switched off, since either could hold an outdated
    /// picture. The table still keeps the entry, so only the first lookup and the repeats in find
    /// reach the server.
    /// </summary>
    public static MainImage getImageItem(short id) =>
        isDrawnByServer(id)
            ? find(Item.HashImageItem, id, ITEM, static _ => null, isKept: false)
            : find(Item.HashImageItem, id, ITEM, static id => packaged("icon/icon_" + id));

    public static MainImage getImagePartNPC(short id) =>
        find(GameScreen.HashImageNPC, id, NPC, static id => Image.createImage("npc_server" + id) is { } image ? new mImage(image) : null);

    /// <summary>
    /// File numbers start at 1 and have at least two digits: id 0 reads potionIcon_01, id 9 reads
    /// potionIcon_10.
    /// </summary>
    public static MainImage getImagePotion(short id) =>
        find(Item.HashImagePotion, id, POTION, static id => packaged("potion/potionIcon_" + (id + 1).ToString("00")));

    public static MainImage getImageQuestItem(short id) =>
        find(Item.HashImageQuestItem, id, QUEST_ITEM, static id => packaged("iconq/" + id));

    public static MainImage getImageMaterial(short id) =>
        find(Item.HashImageMaterial, id, MATERIAL, static id => packaged("material/" + id));

    public static MainImage getImageSkill(short id) =>
        find(Skill.hashImageSkill, id, SKILL, static id => packaged("skill/iconSkill_" + id.ToString("00")));

    /// <summary>
    /// Ids from 500 up are shop icons, numbered from 0 in their own folder: 499 reads iconclan/499,
    /// 500 reads iconclan/shop/0.
    /// </summary>
    public static MainImage getImageIconClan(short id) =>
        find(Item.HashImageIconClan, id, ICON_CLAN, static id => packaged(id < FirstShopIcon ? "iconclan/" + id : "iconclan/shop/" + (id - FirstShopIcon)));

    public static MainImage getImageIconArCheClan(short id) =>
        find(Item.HashImageIconArcheClan, id, ICON_ARCHE_CLAN, static id => packaged("iconclan/huyhieu/" + id));

    public static MainImage getImageIconPet(short id) =>
        find(Item.HashImagePetIcon, id, ICON_PET, static id => packaged("pet/icon/icon_pet_" + id));

    public static MainImage getImagePet(short id) =>
        find(Pet.HashImagePet, id, IMAGE_PET, static id => packaged("pet/" + id));

    public static MainImage getImageMount(short id) =>
        find(Item.HashImageMount, id, IMAGE_MOUNT, static id => packaged("mount/" + id));

    /// <summary>Takes a picture that the server sent, and keeps it for the next run.</summary>
    public static void receive(short serverId, sbyte[] picture)
    {
        var img = mImage.createImage(picture);
        // Bytes that give no picture are neither shown nor saved. The entry stays empty, so the
        // count in find leads to another request.
        if (img == null)
        {
            Machine.log.error("loadImage return null id=" + serverId + " size=" + picture.Length);
            return;
        }

        // Must come before the catalogue search: 9999 lies above ICON_ARCHE_CLAN and would
        // otherwise be stored as icon 499 there.
        if (serverId == CAPCHAR)
        {
            MainObject.imgCapchar = img;
            return;
        }

        // The first row whose lower bound fits wins. Server id 15320 meets the ITEM_2 row and
        // gives item 13320; 1012 falls through to MONSTER and gives monster 12.
        var (_, offset, images) = Array.Find(catalogues(), catalogue => serverId >= catalogue.first);
        var id = serverId - offset;
        var entry = images.get(id);
        if (entry == null)
        {
            entry = new MainImage();
            images.put(id, entry);
        }

        // Filling the existing entry, not replacing it, lets callers that already hold it see the
        // picture without another lookup.
        entry.img = img;
        SaveImageRMS.vecSaveImage.addElement(new idSaveImage(serverId, picture));
    }

    /// <summary>
    /// Clears the tables in place. An entry that a caller still holds is filled no more, because
    /// receive then makes a new one.
    /// </summary>
    public static void initStatics()
    {
        foreach (var (_, _, images) in catalogues())
        {
            images.clear();
        }
    }

    /// <summary>The first server id of each catalogue, from the last on, and the offset that its pictures have there.</summary>
    private static (short first, short offset, mHashTable<int, MainImage> images)[] catalogues() =>
    [
        (ITEM_2, ITEM, Item.HashImageItem),
        (IMAGE_MOUNT, IMAGE_MOUNT, Item.HashImageMount),
        (IMAGE_PET, IMAGE_PET, Pet.HashImagePet),
        (ICON_PET, ICON_PET, Item.HashImagePetIcon),
        (ICON_ARCHE_CLAN, ICON_ARCHE_CLAN, Item.HashImageIconArcheClan),
        (ICON_CLAN, ICON_CLAN, Item.HashImageIconClan),
        (SKILL, SKILL, Skill.hashImageSkill),
        (MATERIAL, MATERIAL, Item.HashImageMaterial),
        (QUEST_ITEM, QUEST_ITEM, Item.HashImageQuestItem),
        (POTION, POTION, Item.HashImagePotion),
        (NPC, NPC, GameScreen.HashImageNPC),
        (ITEM, ITEM, Item.HashImageItem),
        (MONSTER, MONSTER, MainMonster.HashImageMonster),
        (short.MinValue, ITEMMAP, GameScreen.HashImageItemMap),
    ];

    /// <summary>
    /// Never returns null, but the entry's img may be null until the server answers. The table is
    /// keyed by the local id, while the saved record and the request use the id with its offset.
    /// </summary>
    private static MainImage find(mHashTable<int, MainImage> images, short id, short offset, Func<short, mImage?> load, bool isKept = true)
    {
        var entry = images.get(id);
        if (entry == null)
        {
            entry = new MainImage();
            images.put(id, entry);
            var serverId = (short)(id + offset);
            entry.img = load(id) ?? (isKept ? mImage.loadImageRMS(RecordNames.Picture + serverId) : null);
            if (entry.img == null)
            {
                GlobalService.gI().load_image(serverId);
            }
        }

        // The first, empty lookup counts too. Resetting the count spaces the requests out for as
        // long as no picture arrives.
        if (entry.img == null && ++entry.timeImageNull >= LookupsToAskAgain)
        {
            entry.timeImageNull = 0;
            GlobalService.gI().load_image((short)(id + offset));
        }

        return entry;
    }

    private static mImage? packaged(string name) => mImage.createImage("/resLocal/" + name + ".png");

    // Event items, whose pictures the server changes under the same id.
    private static bool isDrawnByServer(short id) => id is 13320 or 13345 or (>= 13382 and <= 13385) or (>= 15387 and <= 15406);
}
