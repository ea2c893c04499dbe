/*
 * Builds the world's buttons and the rows of another player's menu, and carries out what they
 * stand for. Commands come in two sorts: some hold a delegate, others a number that commandPointer
 * or commandMenu turns into an action. The rows of the other player's menu act on Menu2.objSelect,
 * while talking, stalls and companions go by ObjFocus. Much of the work is a request to the server
 * through GlobalService, sometimes with a waiting dialog meanwhile.
 */
namespace Vardeen.World;

// Buttons of the world, and the rows of another player's menu. Other views show them too.
public partial class GameScreen
{
    /// <summary>The server's form that buys gems: its answer carries two empty texts more than it has fields.</summary>
    public const int ID_DLG_BUY_KC = -32059;

    /// <summary>
    /// These numbers belong to commandPointer and the next row's to commandMenu. The two sets
    /// overlap, so 1 means OpenMenu in the first and AskAbout in the second; a command must go to
    /// the right method.
    /// </summary>
    private const int Interact = 0, OpenMenu = 1, ChangeArea = 13, Duel = 20, AskCart = 27, OpenStall = 30, AskCompanion = 31;
    private const int Befriend = 0, AskAbout = 1, TalkTo = 2, InviteToParty = 3, Trade = 7, InviteToClan = 15;

    private const int CartOffice = -56, FirstCompanion = 1000;

    public readonly iCommand cmdGiaotiep, cmdMenu, cmdThachDau, cmdInfoVantieu, cmdplayerStore, cmdinfoMiNuong;

    /// <summary>These act on whoever is chosen in the menu.</summary>
    public readonly iCommand cmdAddfriend, cmdInfoChar, cmdChat, cmdMoiParty, cmdBuy_Sell, cmdAddMemClan;

    /// <summary>Rows of the menus over the world.</summary>
    public readonly iCommand cmdParty, cmdSetPk, cmdSetDoSat, cmdListFriend, cmdAutoFire, cmdAutoItem, cmdAutoMPHP;
    public readonly iCommand cmdAutoBuff, cmdShowAuto, cmdEndHelp, cmdQuickChat;

    public GameScreen()
    {
        // The command fields are still null here, so the HUD's constructor may keep this screen
        // but can't use its commands yet.
        hud = new WorldHud(this);
        cmdParty = new iCommand(T.party, static () =>
        {
            // The party is looked up when the button is pressed, not when it is built, and without
            // one nothing happens.
            if (Player.party != null)
            {
                GameCanvas.start_Party_Dialog();
            }
        });
        cmdSetPk = new iCommand(T.setPk, WorldMenus.colours);
        cmdSetDoSat = new iCommand(T.dosat, switchKilling);
        cmdListFriend = new iCommand(T.listFriend, showFriends);
        cmdAutoFire = new iCommand(T.autoFire, switchAutoFire);
        cmdAutoItem = new iCommand(T.autoItem, switchAutoItem);
        cmdAutoMPHP = new iCommand(T.autoHP, switchAutoPotions);
        cmdAutoBuff = new iCommand(T.autoBuff, GameCanvas.start_Auto_Buff);
        cmdShowAuto = new iCommand(T.showAuto, static () =>
        {
            PaintInfoGameScreen.isShowInfoAuto = !PaintInfoGameScreen.isShowInfoAuto;
            MainRMS.setSaveTouch();
        });
        cmdEndHelp = new iCommand(T.endHelp, static () => help.end());
        cmdQuickChat = new iCommand(T.chat, WorldMenus.quickChat);
        cmdGiaotiep = new iCommand(T.giaotiep, Interact, this);
        cmdMenu = new iCommand(T.menu, OpenMenu, this);
        cmdThachDau = new iCommand(T.thachdau, Duel, this);
        cmdInfoVantieu = new iCommand(T.info, AskCart, this);
        cmdplayerStore = new iCommand(T.gianHang, OpenStall, this);
        cmdinfoMiNuong = new iCommand(T.info, AskCompanion, this);
        cmdAddfriend = new iCommand(T.addFriend, Befriend);
        cmdInfoChar = new iCommand(T.info, AskAbout);
        cmdChat = new iCommand(T.trochuyen, TalkTo);
        cmdMoiParty = new iCommand(T.moiParty, InviteToParty);
        cmdBuy_Sell = new iCommand(T.buySell, Trade);
        cmdAddMemClan = new iCommand(T.addmemclan, InviteToClan);
    }

    public void setCaptionCmd()
    {
        // A command keeps the caption it was built with, so a change of the texts in T shows on
        // these only once they are assigned again.
        cmdGiaotiep.caption = T.giaotiep;
        cmdMenu.caption = T.menu;
        cmdParty.caption = T.party;
        cmdSetPk.caption = T.setPk;
        cmdListFriend.caption = T.listFriend;
        cmdAutoBuff.caption = T.autoBuff;
        cmdEndHelp.caption = T.endHelp;
        cmdQuickChat.caption = T.chat;
        cmdThachDau.caption = T.thachdau;
        cmdInfoVantieu.caption = cmdInfoChar.caption = T.info;
        cmdAddfriend.caption = T.addFriend;
        cmdChat.caption = T.trochuyen;
        cmdMoiParty.caption = T.moiParty;
        cmdBuy_Sell.caption = T.buySell;
        cmdAddMemClan.caption = T.addmemclan;
    }

    public override void commandPointer(int index, int subIndex)
    {
        // A case whose condition fails falls through to nothing, so a duel without a chosen rival,
        // or a stall whose keeper no longer sells, ends without a request.
        switch (index)
        {
            case Interact:
                interact();
                break;
            case OpenMenu:
                openCharacter();
                break;
            case ChangeArea:
                GlobalService.gI().Change_Area(subIndex);
                break;
            case Duel when Menu2.objSelect is { } rival:
                GlobalService.gI().Thach_Dau(0, rival.name);
                break;
            case AskCart:
                GlobalService.gI().Dynamic_Menu(CartOffice, 0, 0);
                break;
            case OpenStall when ObjFocus is { } keeper && keeper.isSelling():
                GlobalService.gI().do_Buy_Sell_Item(1, null, "", keeper.ID, 0, 0);
                break;
            case AskCompanion when ObjFocus is { } companion && companion.isMiNuong():
                // The server gets the actor's id moved up by 1000: companion 5 is asked for as
                // 1005.
                GlobalService.gI().RequestInfo_MiNuong(0, (short)(companion.ID + FirstCompanion));
                break;
        }
    }

    /// <summary>Performs a row of another player's menu.</summary>
    public override void commandMenu(int index, int sub)
    {
        // Every row needs a chosen actor; its name alone identifies it to the calls below.
        if (Menu2.objSelect is not { name: var name })
        {
            return;
        }

        switch (index)
        {
            case Befriend:
                GlobalService.gI().Friend(0, name);
                break;
            case AskAbout:
                GlobalService.gI().Re_Info_Other_Object(name, 0);
                break;
            case TalkTo:
                GameCanvas.msgchat.addNewChat(name, "", "", ChatDetail.TYPE_CHAT, true);
                GameCanvas.start_Chat_Dialog();
                break;
            case InviteToParty:
                GlobalService.gI().Party(1, name);
                break;
            case Trade:
                GlobalService.gI().Buy_Sell(0, name, 0, 0, 0);
                break;
            case InviteToClan:
                GlobalService.gI().Add_And_AnS_MemClan(MainClan.INVITE_CLAN, name);
                break;
        }
    }

    public void doMenuAuto() => WorldMenus.auto(this);

    public void doMenuUseNgua(mVector<Item> horses) => WorldMenus.horses(horses);

    /// <summary>Begins a stall, with nothing in it yet.</summary>
    public void doSellItem()
    {
        // Emptying comes first, so that the window opens on a bare stall. do_Show_SellItem alone
        // leaves the goods as they are and so suits a stall already running.
        StallCommands.emptyStall();
        do_Show_SellItem();
    }

    /// <summary>Shows the player's stall beside the bag.</summary>
    public void do_Show_SellItem()
    {
        GameCanvas.end_Dialog();
        GoodsWindow.show(0,
            new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVEN_AND_STORE, T.tabhanhtrang, -1, TabShopNew.NORMAL),
            new TabShopNew(Item.VecItemSell, MainTabNew.SELLITEM, T.gianHang, -1, TabShopNew.NORMAL));
    }

    /// <summary>Asks which areas this map has; they come as a menu.</summary>
    public void doArea()
    {
        GlobalService.gI().Request_Area();
        // The areas arrive later, so this notice stands in until then. ChangeArea in
        // commandPointer takes the chosen area as subIndex.
        GameCanvas.start_Left_Dialog(T.danglaydulieu, new iCommand(T.close, -1));
    }

    /// <summary>Opens the character's window; whoever keeps a stall looks after that.</summary>
    private void openCharacter()
    {
        GameCanvas.end_Dialog();
        if (player.isSelling())
        {
            do_Show_SellItem();
            return;
        }

        // The window opens at once, without waiting for the answer to the request that follows.
        GameCanvas.AllInfo.Show(this);
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
    }

    private static void showFriends()
    {
        // A friend list already loaded is shown from memory. Otherwise it is requested, and a
        // waiting dialog is shown instead.
        if (List_Server.isLoadFriend)
        {
            List_Server.gI().show(List_Server.FRIEND, List_Server.vecMyFriend, T.listFriend, List_Server.NotPaged);
            return;
        }

        GlobalService.gI().Friend(4, "");
        GameCanvas.start_Left_Dialog(T.pleaseWait, new iCommand(T.cancel, -1));
    }

    private static void switchKilling()
    {
        // A typePk of 0 means killing is on: leaving it sends -1 at once, while entering it sends
        // 0 only after the player has confirmed. typePk itself isn't touched here; just the
        // request goes out.
        if (player.typePk == 0)
        {
            GlobalService.gI().set_Pk(-1);
            return;
        }

        GameCanvas.start_Left_Dialog(T.hoibatdosat, new iCommand(T.nameOf(T.on), static () =>
        {
            GlobalService.gI().set_Pk(0);
            GameCanvas.end_Top_Dialog();
        }));
    }

    private static void switchAutoFire()
    {
        // A negative isAutoFire stands for off; zero and above count as on.
        if (Player.isAutoFire < 0)
        {
            player.dofire_();
        }
        else
        {
            Player.fight.turnOff();
        }
    }

    private static void switchAutoItem()
    {
        if (Player.autoItem != null)
        {
            // This only marks the running collector for removal. The field stays set here, so
            // pressing again before it is cleared marks it once more instead of opening the
            // dialog.
            Player.autoItem.isremove = true;
        }
        else
        {
            GameCanvas.start_Auto_Item_Dialog();
        }
    }

    private static void switchAutoPotions()
    {
        if (Player.isAutoHPMP)
        {
            // Turning off takes effect and is saved straight away; turning on goes through the
            // dialog, so nothing is saved here.
            Player.isAutoHPMP = false;
            MainRMS.setSaveAuto();
        }
        else
        {
            GameCanvas.start_Auto_HPMP_Dialog();
        }
    }

    /// <summary>Talks to the chosen actor, whoever it is; one that the player fights isn't talked to.</summary>
    private void interact()
    {
        GameCanvas.end_Dialog();
        if (player.isSelling())
        {
            do_Show_SellItem();
            return;
        }

        if (ObjFocus is not { } actor)
        {
            return;
        }

        // A stall comes before everything else about the actor. Of the rest, only players are put
        // to setFirePlayer: the test short-circuits, so an actor of another kind is talked to
        // without that call, and a player only when it returns false.
        if (actor.isSelling())
        {
            cmdplayerStore.perform();
        }
        else if (actor.typeObject != MainObject.CAT_PLAYER || !player.setFirePlayer(actor))
        {
            actor.GiaoTiep();
            if (Player.isAutoFire == 1)
            {
                player.setCurAutoFire();
            }

            player.leaveRoad();
            player.resetAction();
            timePaintCmdGiaotiep = 0;
        }
    }
}
