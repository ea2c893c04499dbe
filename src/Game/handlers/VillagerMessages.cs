/*
 * Brings the villagers of a map up to date from the server's messages, both among the actors and
 * on the mini map. npcBig reads its whole list before place finds or creates an NPC for each
 * entry. npcServer handles NPCserver actors instead, which findStallKeeper looks up by their ID in
 * GameScreen.Vecplayers. newNPCInfo and updateHpNPC only change a villager who is already there
 * and not marked as removed.
 */
namespace Vardeen.Handlers;

/// <summary>The people of a map.</summary>
internal static class VillagerMessages
{
    /// <summary>
    /// The id of the villager beside whom place puts three horses.
    /// </summary>
    private const int HorseKeeper = -52;

    /// <summary>The villagers of a map, or news of them.</summary>
    public static void npcBig(Message message)
    {
        var r = message.reader();
        var villagers = r.readAll(r.readByte(), VillagerRecord.read);
        // An error here doesn't end the method: the villagers that were read before the cut are
        // still placed.
        if (r.hasError)
        {
            Machine.log.error($"The list of villagers was cut short after {villagers.Length}");
        }

        foreach (var info in villagers)
        {
            Guard.run("Villager", info, place);
        }
    }

    /// <summary>A villager whom the server describes whole.</summary>
    public static void npcServer(Message message)
    {
        var r = message.reader();
        var info = StallKeeperRecord.read(r);
        var id = r.readByte();
        if (r.hasError)
        {
            Machine.log.error("The description of a villager was cut short");
            return;
        }

        // A keeper with this ID is updated in place, so a repeated description doesn't add a
        // second actor.
        if (findStallKeeper(id) is { } known)
        {
            known.setInfo(info);
        }
        else
        {
            GameScreen.Vecplayers.addElement(new NPCserver(info) { ID = id });
        }

        if (info.idNPC != StallKeeper.Nobody)
        {
            MiniMap.addNPCMini(new NPCMini(info.idNPC, info.x, info.y));
        }
    }

    /// <summary>Answers what was asked about somebody who looks like a player.</summary>
    public static void newNPCInfo(Message message)
    {
        var r = message.reader();
        if (MainObject.get_Object(r.readShort(), MainObject.CAT_NPC) is not { isRemove: false } actor)
        {
            return;
        }

        var name = r.readName();
        long maxHp = r.readLong(), hp = r.readLong();
        short level = r.readShort(), x = r.readShort(), y = r.readShort();
        // These two bytes and the text are read only to move past them. Without these reads the
        // image and all that follows would be taken from the wrong place.
        r.readByte();
        r.readByte();
        r.readUTF();
        var image = r.readShort();
        // With an image, only the frames and the avatar are left to read. With -1, the villager is
        // made up of head, eyes, hair and clothes, and a clan follows.
        if (image != -1)
        {
            var frames = r.readByte();
            var avatar = r.readShort();
            // The actor is changed only after the last read has succeeded, so a message cut short
            // leaves the old description whole.
            if (!r.hasError)
            {
                describe();
                (actor.villager.numFrame, actor.villager.IdBigAvatar) = (frames, avatar);
            }

            return;
        }

        sbyte head = r.readByte(), eye = r.readByte(), hair = r.readByte();
        var worn = WornPartsRecord.read(r);
        var clan = ClanRecord.read(r);
        if (r.hasError)
        {
            return;
        }

        describe();
        actor.figure.setInfo(head, eye, hair);
        actor.figure.setWearingListChar(worn);
        actor.myClan = clan;

        // Shared by both kinds of look, and called only after hasError was checked. The life
        // effect is a tenth of the greatest life in whole numbers: 1250 gives 125, and 9 gives 0.
        // Place and destination become the same point.
        void describe()
        {
            actor.name = name;
            actor.health.tell(hp);
            (actor.maxHp, actor.hpEffect, actor.Lv) = (maxHp, maxHp / 10, level);
            (actor.x, actor.y) = (actor.toX, actor.toY) = (x, y);
            actor.villager.imageId = image;
            MiniMap.SetTypeNPC(actor);
        }
    }

    public static void updateHpNPC(Message message)
    {
        var r = message.reader();
        r.readByte();
        short hp = r.readShort(), maxHp = r.readShort();
        // The id comes last, after both life values, so it is read within the condition and
        // hasError is checked after it.
        if (MainObject.get_Object(r.readByte(), MainObject.CAT_NPC) is { isRemove: false } villager && !r.hasError)
        {
            villager.health.tell(hp);
            villager.maxHp = maxHp;
        }
    }

    private static void place(VillagerRecord info)
    {
        // Whoever was left behind on another map doesn't count.
        var villager = MainObject.get_Object(info.id, MainObject.CAT_NPC) is { isRemove: false } known
            ? known
            : new NPC(info.name, info.talkName, info.id, info.image, info.x, info.y, info.blockWidth, info.blockHeight, info.frames);
        // A new NPC got these values from its constructor already; they are set again for the sake
        // of one who was known before.
        villager.name = info.name;
        (villager.x, villager.y) = (info.x, info.y);
        villager.isShowHP = info.isLifeShown;
        MovementMessages.bringBack(villager);
        var look = villager.villager;
        (look.nameGiaotiep, look.imageId, look.IdBigAvatar) = (info.talkName, info.image, info.avatar);
        (look.infoObject, look.isPerson) = (info.information, info.isPerson);
        villager.typeObject = MainObject.CAT_NPC;
        GameScreen.addPlayer(villager);
        MiniMap.addNPCMini(new NPCMini(info.id, info.x, info.y));
        // The horses are added only while no other mount is about, so a repeated list doesn't
        // double them. With the keeper at (100, 200) they stand at (148, 210), (143, 196) and (82,
        // 207).
        if (info.id == HorseKeeper && !hasHorses())
        {
            GameScreen.Vecplayers.addElement(new Mount(MainObject.NGUA_NAU, MainObject.DIR_LEFT, info.x + 48, info.y + 10));
            GameScreen.Vecplayers.addElement(new Mount(MainObject.NGUA_CHIENGIAP, MainObject.DIR_DOWN, info.x + 43, info.y - 4));
            GameScreen.Vecplayers.addElement(new Mount(MainObject.NGUA_DO, MainObject.DIR_RIGHT, info.x - 18, info.y + 7));
        }
    }

    private static bool hasHorses()
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            // Any mount that isn't removed counts, not just the three that place adds.
            if (actor is Mount { isRemove: false })
            {
                return true;
            }
        }

        return false;
    }

    private static NPCserver? findStallKeeper(int id)
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor is NPCserver keeper && keeper.ID == id)
            {
                return keeper;
            }
        }

        return null;
    }
}
