/*
 * Fills the popup menu with commands for auto-play, fighting colours, ready-made chat lines and
 * horses. Each method builds a fresh list and hands it to the shared menu, replacing nothing
 * itself. Apart from the auto-play entries, which belong to the game screen, the commands are made
 * here and send their request to the server when chosen.
 */
namespace Vardeen.Ui.Menus;

/// <summary>The menus that the display opens over the world.</summary>
internal static class WorldMenus
{
    private const int Centred = 2, CentredLeft = 4;

    public static void auto(GameScreen screen)
    {
        var items = new mVector<iCommand>("Auto-play");
        // The on or off state in these captions is read once, as the menu opens. The buff command
        // below keeps its own caption.
        items.addElement(named(screen.cmdAutoFire, Player.isAutoFire >= 0, T.autoFire));
        items.addElement(named(screen.cmdAutoItem, Player.autoItem != null, T.autoItem));
        items.addElement(named(screen.cmdAutoMPHP, Player.isAutoHPMP, T.autoHP));
        items.addElement(screen.cmdAutoBuff);
        items.addElement(named(screen.cmdShowAuto, PaintInfoGameScreen.isShowInfoAuto, T.showAuto));
        GameCanvas.menu2.startAt(items, Centred, T.auto, false, null);
    }

    /// <summary>The colours under which players fight each other, with their badges. The first takes the colour off.</summary>
    public static void colours()
    {
        var items = new mVector<iCommand>("Fighting colours");
        // Entry 0 takes the colour off, so it is skipped when the player has none.
        for (var i = GameScreen.player.typePk == -1 ? 1 : 0; i < T.mColorPk.Length; i++)
        {
            // A copy for each pass. The loop variable is shared by the lambdas, so capturing it
            // would make them all send its final value.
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
                // Shown over the player at once, without waiting for the server.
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
            // Read now, so the command keeps the id that the horse had when the menu was built.
            var id = horse.Id;
            items.addElement(new iCommand(horse.itemName, () => GlobalService.gI().Use_Potion(id)));
        }

        GameCanvas.menu2.startAt(items, Centred, T.TuseNgua, false, null);
    }

    /// <summary>
    /// Changes the command it is given and returns that same object, so the new caption also shows
    /// wherever else the command is used.
    /// </summary>
    private static iCommand named(iCommand command, bool isOn, string what)
    {
        command.caption = T.switchOf(what, isOn);
        return command;
    }
}
