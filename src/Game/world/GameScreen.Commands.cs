namespace Vardeen.World;

// Buttons of the world, and the rows of another player's menu. Other views show them too.
public partial class GameScreen
{
    /// <summary>The server's form that buys gems: its answer carries two empty texts more than it has fields.</summary>
    public const int ID_DLG_BUY_KC = -32059;

    private const int Interact = 0, OpenMenu = 1, Duel = 20, AskCart = 27, OpenStall = 30, AskCompanion = 31;
    private const int Befriend = 0, AskAbout = 1, TalkTo = 2, InviteToParty = 3, Trade = 7, InviteToClan = 15;

    private const int CartOffice = -56, FirstCompanion = 1000;

    public readonly iCommand cmdGiaotiep, cmdMenu, cmdThachDau, cmdInfoVantieu, cmdplayerStore, cmdinfoMiNuong;

    /// <summary>These act on whoever is chosen in the menu.</summary>
    public readonly iCommand cmdAddfriend, cmdInfoChar, cmdChat, cmdMoiParty, cmdBuy_Sell, cmdAddMemClan;

    public GameScreen()
    {
        hud = new WorldHud(this);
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
        cmdGiaotiep.caption = T.giaotiep;
        cmdMenu.caption = T.menu;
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
        switch (index)
        {
            case Interact:
                interact();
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
                GlobalService.gI().RequestInfo_MiNuong(0, (short)(companion.ID + FirstCompanion));
                break;
        }
    }

    /// <summary>Performs a row of another player's menu.</summary>
    public override void commandMenu(int index, int sub)
    {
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

    /// <summary>Talks to the chosen actor, whoever it is; one that the player fights isn't talked to.</summary>
    private void interact()
    {
        GameCanvas.end_Dialog();
        if (player.isSelling() || ObjFocus is not { } actor)
        {
            return;
        }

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
