/*
 * Reads lists of players or clans for List_Server, and one player's details for Info_Other_Player.
 * Both read the whole message into local objects first and hand them to the screen only if nothing
 * was cut short. Clan rows are dressed up as MainObject, so that one list can show both kinds.
 */
namespace Vardeen.Handlers;

/// <summary>Lists of people and clans, and one of them in full.</summary>
internal static class ListMessages
{
    public static void List_Serverz(Message message)
    {
        var r = message.reader();
        var type = r.readByte();
        var title = r.readUTF();
        var page = r.readByte();
        var total = r.readInt();
        // The type picks the row reader, because clan rows are laid out differently. The count is
        // unsigned, so up to 255 rows fit.
        var rows = r.readAll<MainObject>(r.readUnsignedByte(), type == List_Server.LIST_CLAN ? readClanRow : FriendRecord.readListed);
        if (r.hasError)
        {
            return;
        }

        // There is nothing to show, but nothing to wait for either.
        if (rows.Length == 0)
        {
            GameCanvas.end_Dialog();
            return;
        }

        var list = List_Server.gI();
        // Ranks the real rows only, before the row of dots joins them.
        list.rank(rows, page, total);
        var people = new mVector<MainObject>([.. rows], "List_Server rows");
        if (total > rows.Length && type is (List_Server.LIST_TOP or List_Server.LIST_CLAN or List_Server.LIST_THI_DAU))
        {
            // The dots go in before the last row: with 10 rows of 50 in total they get index 9,
            // and the tenth row moves to 10.
            people.insertElementAt(new MainObject(0, MainObject.CAT_PLAYER, "...", 0, 0) { hang = -1 }, rows.Length - 1);
        }

        list.show(type, people, title, page);
    }

    /// <summary>Another player's details, which open a screen of their own. Nobody on the map changes.</summary>
    public static void other_player_info(Message message)
    {
        var r = message.reader();
        var id = r.readShort();
        var who = new MainObject(id, MainObject.CAT_PLAYER, r.readName(), 0, 0) { clazz = CharacterMessages.classOf(r.readByte()) };
        who.figure.setInfo(r.readByte(), r.readByte(), r.readByte());
        who.Lv = r.readShort();
        who.health.tell(r.readLong());
        who.maxHp = r.readLong();
        (who.typePk, who.pointPk) = (r.readByte(), r.readShort());
        var worn = WornItemRecord.readAll(r);
        who.myClan = ClanRecord.readWithoutId(r);
        // The name follows the clan record only if there is a clan; reading it regardless would
        // shift the pet and all after it.
        if (who.myClan != null)
        {
            who.myClan.name = r.readName();
        }

        var pet = WornPetRecord.read(r, isTimed: false);
        var mode = r.readByte();
        // Checked before the static fields of the screen are touched, so a bad message leaves the
        // last view intact.
        if (r.hasError || worn.Length < WornItemRecord.FewestSlots)
        {
            return;
        }

        who.figure.setWearingEquip(Array.ConvertAll(worn, static piece => piece.part));
        Info_Other_Player.vecEquipShow.clear();
        foreach (var (slot, _, item) in worn)
        {
            if (item != null)
            {
                // Here the last value tells whether the owner sells it.
                (item.can_sell_for_other_player, item.isLock) = (item.isLock, 0);
                Info_Other_Player.vecEquipShow.put(slot, item);
            }
        }

        if (pet != null)
        {
            // The pet is filed under its item's id, not under a slot as the worn pieces are.
            Info_Other_Player.vecEquipShow.put(pet.item.Id, pet.item);
            who.figure.pet = pet.kind;
        }

        // Set even when null, so that the pet of the player viewed before disappears.
        Info_Other_Player.showPet = pet?.item;
        Info_Other_Player.showObject = who;
        (GameCanvas.info_other_player ??= new Info_Other_Player()).init(mode);
    }

    /// <summary>A clan stands in its list as somebody who belongs to it.</summary>
    private static MainObject readClanRow(myReader r)
    {
        var name = r.readName();
        var id = r.readInt();
        var icon = r.readShort();
        return new MainObject(0, MainObject.CAT_PLAYER, name, 0, 0)
        {
            myClan = new MainClan(id, icon, r.readName(), MainClan.THANH_VIEN_MOI) { name = name, slogan = r.readChat() },
        };
    }
}
