namespace Vardeen.Ui.Menus;

/// <summary>The menus that the display opens over the world.</summary>
internal static class WorldMenus
{
    private const int Centred = 2, CentredLeft = 4;
    private const int FirstHorse = 62, LastHorse = 66, NoHorse = -1;

    public static void main(GameScreen screen)
    {
        var player = GameScreen.player;
        player.resetMove();
        player.leaveRoad();
        player.resetAction();
        var items = new mVector<iCommand>("Main menu");
        items.addElement(screen.cmdChucNang);
        if (Player.party != null)
        {
            items.addElement(screen.cmdParty);
        }

        if (player.typePk == 0 || GameScreen.ObjFocus?.typePk == 0)
        {
            items.addElement(screen.cmdGiaotiep);
        }

        items.addElement(screen.cmdChangeMap);
        GameCanvas.menu2.startAt(items, Centred, T.menuChinh, false, null);
        Menu2.isHelp = GameScreen.help.setStep_Next(1, 9) || GameScreen.help.setStep_Next(6, 2);
    }

    public static void functions(GameScreen screen)
    {
        var isKilling = GameScreen.player.typePk == 0;
        var items = new mVector<iCommand>("Functions");
        items.addElement(screen.cmdListFriend);
        if (!isKilling)
        {
            items.addElement(screen.cmdSetPk);
        }

        items.addElement(named(screen.cmdSetDoSat, isKilling, T.dosat));
        addAuto(items, screen);
        if (GameScreen.help.Step >= 0)
        {
            items.addElement(screen.cmdEndHelp);
        }

        GameCanvas.menu2.startAt(items, Centred, T.chucnang, false, null);
    }

    public static void auto(GameScreen screen)
    {
        var items = new mVector<iCommand>("Auto-play");
        addAuto(items, screen);
        items.addElement(screen.cmdAutoBuff);
        items.addElement(named(screen.cmdShowAuto, PaintInfoGameScreen.isShowInfoAuto, T.showAuto));
        GameCanvas.menu2.startAt(items, Centred, T.auto, false, null);
    }

    /// <summary>The colours under which players fight each other, with their badges. The first takes the colour off.</summary>
    public static void colours()
    {
        var items = new mVector<iCommand>("Fighting colours");
        for (var i = GameScreen.player.typePk == -1 ? 1 : 0; i < T.mColorPk.Length; i++)
        {
            var colour = i == 0 ? -1 : i;
            var item = new iCommand(T.mColorPk[i], () => GlobalService.gI().set_Pk(colour));
            if (i > 0 && AvMain.fraPk is { imgFrame: not null } badges)
            {
                item.setFraCaption(badges, 3, 3 * i);
            }

            items.addElement(item);
        }

        GameCanvas.menu2.startAt(items, CentredLeft, T.setPk, false, null);
    }

    /// <summary>Lines to say at once.</summary>
    public static void quickChat()
    {
        var items = new mVector<iCommand>("Quick chat");
        foreach (var line in T.mQuickChat)
        {
            items.addElement(new iCommand(line, () =>
            {
                GameScreen.player.strChatPopup = line;
                GlobalService.gI().chatPopup(line);
            }));
        }

        GameCanvas.menu2.startAt(items, CentredLeft, T.chat, false, null);
    }

    public static void horses(mVector<Item> horses)
    {
        var items = new mVector<iCommand>("Horses");
        foreach (var horse in horses)
        {
            var id = horse.Id;
            items.addElement(new iCommand(horse.itemName, () => GlobalService.gI().Use_Potion(id)));
        }

        GameCanvas.menu2.startAt(items, Centred, T.TuseNgua, false, null);
    }

    /// <summary>The icons of the quick bar.</summary>
    public static mVector<iCommand> quick(GameScreen screen)
    {
        var items = new mVector<iCommand>("Quick bar");
        add(T.TuseNgua, 10, ride);
        add(T.mevent, 0, static () => GameCanvas.mevent.open(null));
        add(T.listFriend, 1, screen.cmdListFriend.perform);
        if (Player.party != null)
        {
            add(T.party, 7, screen.cmdParty.perform);
        }

        add(T.auto, 2, screen.doMenuAuto);
        add(T.setPk, 3, colours);
        add(T.naptien, 9, static () => AppMidlet.openUrl(EntrySettings.SupportChat));
        add("Mốc nạp", 9, static () =>
        {
            GlobalService.gI().topupMilestone(0, 0);
            GameCanvas.start_Ok_Dialog(T.pleaseWait);
        });
        add(T.dosat, 4, screen.cmdSetDoSat.perform);
        var isLarge = Main.level != 1 && mGraphics.zoomLevel > 1;
        add(isLarge ? T.changeScrennSmall : T.normalScreen, 5, static () => GameCanvas.start_Left_Dialog(T.changeSizeScreen, new iCommand(T.select, resize)));
        add(T.logout, 8, Main.exit2);
        return items;

        void add(string caption, int icon, Action action) => items.addElement(QuickBar.entry(items.size(), caption, icon, action));
    }

    private static void addAuto(mVector<iCommand> items, GameScreen screen)
    {
        items.addElement(named(screen.cmdAutoFire, Player.isAutoFire >= 0, T.autoFire));
        items.addElement(named(screen.cmdAutoItem, Player.autoItem != null, T.autoItem));
        items.addElement(named(screen.cmdAutoMPHP, Player.isAutoHPMP, T.autoHP));
    }

    /// <summary>A switch is named after what choosing it does.</summary>
    private static iCommand named(iCommand command, bool isOn, string what)
    {
        command.caption = $"{(isOn ? T.off : T.on)} {what.Trim()}";
        return command;
    }

    private static void ride()
    {
        if (GameScreen.player.typeMount != NoHorse)
        {
            // Whoever gets off loses the horse.
            var answers = new mVector<iCommand>("Getting off");
            answers.addElement(new iCommand(T.yes, static () =>
            {
                GlobalService.gI().useMount(NoHorse);
                GameCanvas.end_Dialog();
            }));
            answers.addElement(new iCommand(T.cancel, GameCanvas.end_Dialog));
            GameCanvas.start_Select_Dialog(T.textHoiXuongNgua, answers);
            return;
        }

        var owned = new mVector<Item>("Horses");
        foreach (var item in Item.VecInvetoryPlayer)
        {
            if (item.ItemCatagory == MainObject.CAT_POTION && item.Id is >= FirstHorse and <= LastHorse)
            {
                owned.addElement(item);
            }
        }

        if (owned.size() == 0)
        {
            GameCanvas.start_Ok_Dialog(T.khongcongua);
        }
        else
        {
            GameScreen.gI().doMenuUseNgua(owned);
        }
    }

    /// <summary>The size of the window changes with the next start.</summary>
    private static void resize()
    {
        Rms.saveRMSInt(RecordNames.ScreenLevel, mGraphics.zoomLevel > 1 ? 1 : 0);
        Main.exit();
    }
}
