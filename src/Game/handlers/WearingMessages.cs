/*
 * Dresses a player as the server tells, and keeps the items themselves when that player is one's
 * own. charWearing reads everything first and hands a message that is cut short or has too few
 * slots to refuseClothes, before anything on the actor has changed. Otherwise it replaces the
 * effects, parts and fashion of the actor, and for GameScreen.player setOwnClothes also refills
 * Item.VecEquipPlayer, the weapon's glow and the pet.
 */
namespace Vardeen.Handlers;

/// <summary>What an actor wears.</summary>
internal static class WearingMessages
{
    private const int Glow = 71;
    private const int UsualPetFrames = 6;

    public static void charWearing(Message message)
    {
        var r = message.reader();
        if (ActorReference.readPlayer(r) is not { } actor)
        {
            return;
        }

        var worn = WornItemRecord.readAll(r);
        var pet = WornPetRecord.read(r);
        var fashion = FashionRecord.readParts(r);
        if (r.hasError || worn.Length < WornItemRecord.FewestSlots)
        {
            refuseClothes(actor);
            return;
        }

        // Parts keep the order of the slots, so the pet's kind can be written over the entry at
        // I_PET.
        var wearing = Array.ConvertAll(worn, static piece => piece.part);
        if (pet != null)
        {
            wearing[MainTemplateItem.I_PET] = pet.kind;
        }

        // The old effects go before addGlints adds new ones, or they would pile up with each
        // message.
        actor.effects.removeAllEffCharWearing();
        addGlints(actor, worn);
        actor.figure.isFootSnow = Array.Exists(worn, static piece => piece.hasSnowPrints());
        actor.figure.setWearingEquip(wearing);
        actor.figure.idPartFashion = fashion;
        if (actor == GameScreen.player)
        {
            setOwnClothes(GameScreen.player, worn, pet?.item);
            GameScreen.help.wear();
        }
    }

    private static void addGlints(MainObject actor, WornItemRecord[] worn)
    {
        foreach (var (_, _, item) in worn)
        {
            foreach (var info in item?.mInfo ?? [])
            {
                if (info.id == Glow)
                {
                    actor.effects.addGlint(item!.type_Only_Item, info.value);
                }
            }
        }
    }

    private static void setOwnClothes(Player player, WornItemRecord[] worn, PetItem? pet)
    {
        Item.VecEquipPlayer.clear();
        // Emptied first, so that no gems of a former weapon glow on when the weapon's slot is now
        // empty.
        player.figure.glow.setGems([]);
        foreach (var (slot, _, item) in worn)
        {
            if (item == null)
            {
                continue;
            }

            Item.VecEquipPlayer.put(slot, item);
            if (slot == MainTemplateItem.I_VUKHI)
            {
                player.figure.glow.setGems([.. Enumerable.Range(0, item.moreContenGem.size()).Select(i => (short)item.moreContenGem.elementAt(i)!.idImage)]);
            }
        }

        // A figure whose pet is -1 gets none. One that has a pet but no pet item came with the
        // message falls back on 6 frames and image 0.
        PeopleMessages.changePet(
            player, player.figure.pet == -1 ? null : Pet.createPet(player, player.figure.pet, pet?.nFrameImgPet ?? UsualPetFrames, pet?.petImageId ?? 0));
        if (pet == null)
        {
            return;
        }

        Item.VecEquipPlayer.put(pet.Id, pet);
        // An open pet dialog on the equipment side would otherwise go on showing the former pet
        // object.
        if (GameCanvas.subDialog is MsgDialog { type: MsgDialog.PET_INFO } && MsgDialog.isInven_Equip == MsgDialog.EQUIP)
        {
            MsgDialog.pet = pet;
        }
    }

    /// <summary>The player can't play on without clothes; someone else isn't shown without them.</summary>
    private static void refuseClothes(MainObject actor)
    {
        if (actor != GameScreen.player)
        {
            // From now on ActorReference.readPlayer gives null for this actor.
            actor.isRemove = true;
            return;
        }

        Session_ME.gI().close();
        MsgDialog.askToLoginAgain();
        actor.resetAction();
    }
}
