/*
 * Dresses an actor from one message. charWearing reads the worn pieces, the pet and the fashion in
 * that order, and changes the actor only once the whole message has proved readable and long
 * enough; otherwise refuseClothes decides what happens. For the player's own character
 * setOwnClothes goes further and rebuilds Item.VecEquipPlayer, the gems, the glows and
 * GameScreen.pet.
 */
using System.Globalization;

namespace Vardeen.Handlers;

// What an actor wears.
public partial class ReadMessenge
{
    /// <summary>
    /// Empty slots count too, since each has an entry in the list: 11 entries pass even if some are
    /// empty, 10 are refused.
    /// </summary>
    private const int FewestSlots = 11;
    private const int SnowPrints = 67, Glow = 71;
    private const int UsualPetFrames = 6;

    /// <summary>Kind of the glow by kind of the item: armour, trousers, hat.</summary>
    private static readonly int[] glows = [1, 2, 0];

    private sealed record Worn(sbyte slot, sbyte part, MainItem? item);

    private sealed record WornPet(PetItem item, sbyte kind);

    public void charWearing(Message message)
    {
        var r = message.reader();
        if (findPlayer(r) is not { } actor)
        {
            return;
        }

        var worn = r.readAll(r.readByte(), readWorn);
        var pet = readWornPet(r);
        var fashion = readFashion(r);
        if (r.hasError || worn.Length < FewestSlots)
        {
            refuseClothes(actor);
            return;
        }

        // The index is the place in the message, not the slot that a piece names; an empty one
        // gives -1. The pet's part is written over the entry at I_PET, which must lie below the
        // length.
        var wearing = Array.ConvertAll(worn, static piece => piece.part);
        if (pet != null)
        {
            wearing[MainTemplateItem.I_PET] = pet.kind;
        }

        actor.isFootSnow = Array.Exists(worn, static piece =>
            piece.slot == MainTemplateItem.I_GIAY && Array.Exists(piece.item!.mInfo, static info => info.id == SnowPrints));
        // Has to come before setOwnClothes, which adds the glows of the new pieces; later it would
        // wipe them out.
        actor.removeAllEffCharWearing();
        actor.setWearingEquip(wearing);
        actor.idPartFashion = fashion;
        if (actor == GameScreen.player)
        {
            setOwnClothes(GameScreen.player, worn, pet?.item);
        }
    }

    private static Worn readWorn(myReader r)
    {
        var slot = r.readByte();
        // An empty slot is this one byte and nothing more. Reading on would eat the start of the
        // next entry.
        if (slot < 0)
        {
            return new Worn(slot, -1, null);
        }

        var name = r.readUTF();
        sbyte clazz = r.readByte(), kind = r.readByte();
        var image = r.readShort();
        sbyte part = r.readByte(), tier = r.readByte();
        var level = r.readShort();
        var color = r.readByte();
        var attributes = r.readAll(r.readByte(), readAttribute);
        // The last byte of the entry is read inside this call, as isLock; without that read the
        // following entries would shift.
        var item = MainItem.MainItem_Item(
            slot, name, image, tier, color, clazz, MainObject.CAT_ITEM, attributes, kind, false, -1, 0, level, 0, 0, 0, 0, isLock: r.readByte());
        return new Worn(slot, part, item);
    }

    private static WornPet? readWornPet(myReader r)
    {
        var slot = r.readByte();
        if (slot < 0)
        {
            return null;
        }

        var name = r.readUTF();
        var clazz = r.readByte();
        short level = r.readShort(), experience = r.readShort();
        // The icon has several uses: it goes into the pet item twice and is also the kind that
        // charWearing puts among the worn parts.
        sbyte icon = r.readByte(), image = r.readByte(), frames = r.readByte(), color = r.readByte();
        var age = r.readInt();
        short growth = r.readShort(), maxGrowth = r.readShort();
        short strength = r.readShort(), agility = r.readShort(), health = r.readShort(), spirit = r.readShort(), most = r.readShort();
        var attributes = r.readAll(r.readByte(), static r => new MainInfoItem(r.readUnsignedByte(), r.readLong(), r.readLong()));
        var pet = new PetItem(slot, name, icon, color, clazz, MainObject.CAT_PET, attributes, MainTemplateItem.TYPE_PET, level, icon, frames, image);
        pet.setInfoPet(age, growth, strength, agility, health, spirit, maxGrowth, most, experience);
        if (r.readByte() == 1)
        {
            var minutes = r.readInt();
            // The time comes as text. Digits with an optional leading sign are taken, so "-5"
            // gives -5, while "1 700" or a number too big for a long gives 0.
            pet.setTimeUser(minutes, long.TryParse(r.readUTF(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var since) ? since : 0);
        }

        return new WornPet(pet, icon);
    }

    private static void setOwnClothes(Player player, Worn[] worn, PetItem? pet)
    {
        // Emptied first, so that a piece or gem missing from the message doesn't linger from the
        // last one.
        Item.VecEquipPlayer.clear();
        player.setGems([]);
        foreach (var (slot, _, item) in worn)
        {
            if (item == null)
            {
                continue;
            }

            Item.VecEquipPlayer.put(slot, item);
            if (slot == MainTemplateItem.I_VUKHI)
            {
                player.setGems([.. Enumerable.Range(0, item.moreContenGem.size()).Select(i => (short)item.moreContenGem.elementAt(i)!.idImage)]);
            }

            foreach (var info in item.mInfo)
            {
                // The cast to uint checks both bounds at once: -1 turns into a huge number and
                // fails. Kind 1 gives glow 2, and kind 3 gives none.
                if (info.id == Glow && (uint)item.type_Only_Item < (uint)glows.Length)
                {
                    player.addEffectCharWearing(glows[item.type_Only_Item], info.value);
                }
            }
        }

        // The old pet must leave the list while GameScreen.pet still refers to it.
        GameScreen.Vecplayers.removeElement(GameScreen.pet);
        GameScreen.pet = player.pet == -1 ? null : Pet.createPet(player, player.pet, pet?.nFrameImgPet ?? UsualPetFrames, pet?.petImageId ?? 0);
        GameScreen.addPlayer(GameScreen.pet);
        if (pet == null)
        {
            return;
        }

        Item.VecEquipPlayer.put(pet.Id, pet);
        // Each message makes a new PetItem, so an open pet dialog would go on showing the old one.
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
            actor.isRemove = true;
            return;
        }

        Session_ME.gI().close();
        MsgDialog.askToLoginAgain();
        actor.resetAction();
    }
}
