/*
 * Handles what the server tells about clans, chosen by the first byte of the message. Cards go
 * through changeCard, which either shows a whole card or replaces one part of the own clan's
 * record. changeMember updates an actor on the map and the list of members, and changeStore keeps
 * the clan's shared potions. The parts read their fields first and change state only if the reader
 * has no error.
 */
namespace Vardeen.Handlers;

/// <summary>Clans: their cards, their members, and what they keep together.</summary>
internal static class ClanMessages
{
    /// <summary>
    /// Sent instead of an actor's id when there is nobody on the map to change; the list of members
    /// is updated all the same.
    /// </summary>
    private const short NobodyNear = 32000;

    public static void Clan(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case MainClan.INVITE_CLAN:
                SocialMessages.invite(r, MainEvent.MOI_VAO_CLAN, T.loimoivaoclan);
                break;
            case MainClan.MEMBER_DETAIL:
                showContribution(r);
                break;
            case MainClan.CLAN_DETAIL:
                // The wait ends before the message is read, so that a broken answer cannot leave
                // the player waiting.
                GameCanvas.endWait(Cmd_Message.CLAN);
                changeCard(r);
                break;
            case MainClan.UPDATE_INFO_CLAN_OBJ:
                GameCanvas.endWait(Cmd_Message.CLAN);
                changeMember(r);
                break;
            case MainClan.ERROR_CREATE_NAME:
                GameCanvas.start_Ok_Dialog(r.readUTF());
                break;
            case MainClan.INVENTORY_CLAN:
                changeStore(r);
                break;
            // Without a clan the message is ignored. The time of arrival is stored with the
            // minutes, so that the remaining time can be worked out.
            case MainClan.X2_XP_CLAN when GameScreen.player?.myClan != null:
                var (kind, minutes) = (r.readByte(), r.readShort());
                if (!r.hasError)
                {
                    (Player.typeX2, Player.timeX2, Player.timeSetX2) = (kind, minutes, GameCanvas.timeNow);
                }

                break;
        }
    }

    private static void showContribution(myReader r)
    {
        var name = r.readName();
        var level = r.readShort();
        var rank = MainClan.getNameChucVu(r.readByte());
        var (coin, gems) = (r.readLong(), r.readInt());
        if (!r.hasError)
        {
            GameCanvas.start_Ok_Dialog(
                $"{name} - {T.level}{level}\n{T.chucvu}{rank}\n{T.donggopclan}: {coin} {T.coin}, {gems} {T.gem}");
        }
    }

    private static void changeCard(myReader r)
    {
        const int whole = 0, funds = 1, rules = 2, slogan = 3;
        var view = r.readByte();
        var part = r.readByte();
        // Comes before the test for an own clan, because a card may also be shown to a player who
        // has none.
        if (part == whole)
        {
            showCard(r, view);
            return;
        }

        if (GameScreen.player?.myClan is not { } clan)
        {
            return;
        }

        switch (part)
        {
            // The reading happens in the guard, which runs only once the part has matched. "is
            // var" accepts any value, so the guard fails only on a read error, and the record then
            // stays as it was.
            case funds when (r.readLong(), r.readInt()) is var money && !r.hasError:
                (clan.coin, clan.gold) = money;
                break;
            case rules when r.readUTF() is var text && !r.hasError:
                clan.noiquy = text;
                break;
            case slogan when r.readChat() is var text && !r.hasError:
                clan.slogan = text;
                break;
        }

        Clan_Screen.isUpdateThongTin = true;
    }

    private static void showCard(myReader r, sbyte view)
    {
        var card = ClanCardRecord.read(r);
        if (r.hasError)
        {
            return;
        }

        var isOwn = view == Clan_Screen.MY_CLAN;
        // The own card is filled into the existing record. For another clan null is passed, which
        // keeps the own record out of it.
        var clan = card.fill(isOwn ? GameScreen.player.myClan : null);
        if (isOwn)
        {
            GameScreen.player.myClan = clan;
        }

        GameCanvas.clan ??= new Clan_Screen();
        GameCanvas.clan.setInfoClan(clan, isOwn ? Clan_Screen.MY_CLAN : Clan_Screen.VIEW_CLAN);
        // With the founding of a clan the shop of emblems has done its service.
        GameCanvas.clan.Show(GameCanvas.currentScreen == GameCanvas.shopNpc ? GameCanvas.game : GameCanvas.currentScreen);
    }

    /// <summary>Somebody has joined a clan, left it, or has another rank: on the map, and in the list of members.</summary>
    private static void changeMember(myReader r)
    {
        var id = r.readShort();
        var name = r.readName();
        var clanId = r.readInt();
        // With -1 the message ends after the clan's id; reading the tag, icon and rank would run
        // past the end.
        var hasLeft = clanId == -1;
        // These values stand for somebody who has left. The rank among them still reaches the list
        // of members at the end.
        var clan = (tag: "", icon: (short)-1, rank: (sbyte)MainClan.DA_ROI_CLAN);
        if (!hasLeft)
        {
            r.readUTF();
            clan = (r.readName(), r.readShort(), r.readByte());
        }

        if (r.hasError)
        {
            return;
        }

        if (id != NobodyNear && MainObject.get_Object(id, MainObject.CAT_PLAYER) is { } actor)
        {
            if (hasLeft)
            {
                // The record is marked and not dropped. A later entry into a clan sees the mark
                // and builds a new record instead of joining the old one.
                actor.myClan?.isRemove = true;
            }
            else if (actor.myClan is { isRemove: false } known)
            {
                known.join(clanId, clan.icon, clan.tag, clan.rank);
            }
            else
            {
                actor.myClan = new MainClan(clanId, clan.icon, clan.tag, clan.rank);
            }
        }

        // Goes by name and outside the test above, so members who are not on the map get their new
        // rank too.
        List_Server.gI().setRank(name, clan.rank);
    }

    private static void changeStore(myReader r)
    {
        const int put = 0, remove = 2, all = 3;
        var store = Item.VecClanInvetory;
        switch (r.readByte())
        {
            case put:
                var (id, count) = (r.readShort(), r.readShort());
                if (r.hasError)
                {
                    return;
                }

                if (Item.getItemVec(MainObject.CAT_POTION, id, store) is { } known)
                {
                    // The count is the new total, not an addition: with 5 in store, a message of 8
                    // gives 8.
                    known.numPotion = count;
                }
                else if (GoodsRecord.potion(id, count, 0, 0) is { } potion)
                {
                    store.addElement(potion);
                }

                break;
            // The id is read in the guard, so a message that breaks off removes nothing.
            case remove when r.readShort() is var gone && !r.hasError:
                store.removeElement(Item.getItemVec(MainObject.CAT_POTION, gone, store));
                break;
            case all:
                var potions = r.readAll(r.readShort(), static r => GoodsRecord.potion(r.readShort(), r.readShort(), 0, 0));
                // Checked before the store is emptied, so a list that was cut short leaves the old
                // content.
                if (r.hasError)
                {
                    return;
                }

                store.removeAllElements();
                // Potions that could not be made come back as null, and OfType drops them.
                foreach (var potion in potions.OfType<Item>())
                {
                    store.addElement(potion);
                }

                // Only the full list opens the window; single changes alter the store without
                // showing it.
                GoodsWindow.show(0, new TabShopNew(store, MainTabNew.CLAN_INVENTORY, T.tabBangHoi, -1, TabShopNew.NORMAL));
                break;
        }
    }
}
