/*
 * Builds the commands for the shortcut bar from one fixed table, and holds the actions that need
 * more than a single call. Each time the bar is filled, the table is walked in order, entries
 * whose condition fails are left out, and captions are worked out afresh. The commands carry their
 * action with them, so performing one runs it directly. Several actions only open a dialog, whose
 * answer then sends the request or exits.
 */
namespace Vardeen.Ui.Menus;

/// <summary>What stands on the bar of shortcuts: a line for each, in its order.</summary>
internal static class Shortcuts
{
    private const int FirstHorse = 62, LastHorse = 66;

    /// <summary>
    /// Captions and conditions are functions because they depend on the player, clan, party and
    /// screen at the moment of asking; plain values would freeze at type initialisation. The order
    /// here is the order on the bar.
    /// </summary>
    private static readonly (Func<string> caption, int icon, Func<bool> isOffered, Action act)[] all =
    [
        (static () => GameScreen.player.typeMount == -1 ? T.TuseNgua : T.textXuongNgua, 10, always, ride),
        (static () => T.mevent, 0, always, static () => GameCanvas.mevent.open(null)),
        (static () => T.listFriend, 1, always, static () => GameScreen.gI().cmdListFriend.perform()),
        (static () => T.clan, 6, static () => ClanCommands.own() != null, static () => ClanCommands.own()?.perform()),
        (static () => T.party, 7, static () => Player.party != null, GameCanvas.start_Party_Dialog),
        (static () => T.auto, 2, always, static () => GameScreen.gI().doMenuAuto()),
        (static () => T.setPk, 3, always, WorldMenus.colours),
        (static () => T.naptien, 9, always, static () => AppMidlet.openUrl(EntrySettings.SupportChat)),
        (static () => "Mốc nạp", 11, always, askForMilestones),
        (static () => T.switchOf(T.dosat, GameScreen.player.typePk == 0), 4, always, static () => GameScreen.gI().cmdSetDoSat.perform()),
        (screenCaption, 5, always, askToResize),
        (static () => T.logout, 8, always, Main.exit2),
    ];

    public static mVector<iCommand> offered()
    {
        var commands = new mVector<iCommand>("Menu2 shortcuts");
        foreach (var (caption, icon, isOffered, act) in all)
        {
            if (isOffered())
            {
                // The subIndex serves as the icon's index, which QuickBar looks up, using icon 0
                // if it is out of range. It doesn't affect what is performed, because a command
                // with an action ignores it.
                commands.addElement(new iCommand(caption(), act) { subIndex = icon });
            }
        }

        return commands;
    }

    private static bool always() => true;

    /// <summary>Offers the horses in the bag, or to get off the one in use.</summary>
    private static void ride()
    {
        // A typeMount of -1 means that the player isn't riding.
        if (GameScreen.player.typeMount != -1)
        {
            askToGetOff();
            return;
        }

        var horses = new mVector<Item>("Horses");
        foreach (var item in Item.VecInvetoryPlayer)
        {
            // Both the category and the id range, 62 to 66 inclusive, must match.
            if (item.ItemCatagory == MainObject.CAT_POTION && item.Id is >= FirstHorse and <= LastHorse)
            {
                horses.addElement(item);
            }
        }

        if (horses.size() == 0)
        {
            GameCanvas.start_Ok_Dialog(T.khongcongua);
        }
        else
        {
            GameScreen.gI().doMenuUseNgua(horses);
        }
    }

    public static void askToGetOff()
    {
        var answers = new mVector<iCommand>("Dismount");
        answers.addElement(new iCommand(T.yes, static () =>
        {
            // Only sends the request; typeMount isn't changed here.
            GlobalService.gI().useMount(-1);
            GameCanvas.end_Top_Dialog();
        }));
        answers.addElement(MsgDialog.wayOut(T.cancel));
        GameCanvas.start_Select_Dialog(T.textHoiXuongNgua, answers);
    }

    private static void askForMilestones()
    {
        GlobalService.gI().topupMilestone(0, 0);
        GameCanvas.start_Ok_Dialog(T.pleaseWait);
    }

    /// <summary>
    /// Names the size to change to, not the present one.
    /// </summary>
    public static string screenCaption() => isSmall() ? T.normalScreen : T.changeScrennSmall;

    private static bool isSmall() => Main.level == 1 || mGraphics.zoomLevel == 1;

    /// <summary>The window takes its new size at the next start.</summary>
    public static void askToResize() => GameCanvas.start_Left_Dialog(T.changeSizeScreen, new iCommand(T.exit, static () =>
    {
        // Stored before the exit is asked for. A zoom level of 2 stores 1, and a zoom level of 1
        // stores 0.
        Rms.saveRMSInt(RecordNames.ScreenLevel, mGraphics.zoomLevel > 1 ? 1 : 0);
        Main.exit();
    }));
}
