/*
 * Shows a scrolling list of settings and actions, where each row is an iCommand that does its own
 * work when chosen. The constructor makes the tab's own commands once, then init fills vecConfig
 * with the rows that apply and builds a new MainList over them. update compares the state
 * remembered in offered with the present one and runs init again when they differ, so rows come
 * and go while the tab is in use. Focus decides whether the list is updated, and list.value holds
 * the chosen row, -1 for none.
 */
namespace Vardeen.Tabs.Settings;

/// <summary>What the player can switch, and where help is. Some rows are only there when they mean something.</summary>
public class TabConfig : MainTabNew
{
    /// <summary>
    /// The focus band is lower than its row: (28 - 20) / 2 leaves 4 pixels above and below, of
    /// which the border takes one.
    /// </summary>
    private const int hItem = 28, WidestFocus = 130, Piece = 24, hFocus = 20;
    private const int AskForOthers = 5;

    private readonly iCommand cmdHelp, cmdShowClan, cmdChatWorld, cmdSoundSetting, cmdChangeScreen, cmdXuongNgua, cmdVongquay, cmdkhac, cmdHieuUng;
    private readonly mVector<iCommand> vecConfig = new("TabConfig rows");
    private readonly int wFocus;
    private MainList list = null!;
    /// <summary>
    /// The answers of now at the last init. Tuples compare by value, so one changed flag is enough
    /// to rebuild the rows.
    /// </summary>
    private (bool, bool, bool, bool, bool) offered;

    public TabConfig(string name, mVector<iCommand> list, sbyte type)
    {
        typeTab = type;
        nameTab = name;
        wFocus = Math.Min(WidestFocus, wblack - 2 * wOne5);
        cmdHelp = new iCommand(T.help, static () => GameCanvas.start_Show_Dialog(T.strhelp, T.help));
        cmdShowClan = new iCommand(T.clan, static () => ClanCommands.own()?.perform());
        cmdChatWorld = new iCommand(T.textkenhthegioi, WorldCall.begin);
        cmdSoundSetting = new iCommand(T.SetMusic, GameCanvas.start_Volume_Dialog);
        cmdChangeScreen = new iCommand("", Shortcuts.askToResize);
        cmdXuongNgua = new iCommand(T.textXuongNgua, Shortcuts.askToGetOff);
        cmdVongquay = new iCommand("", askAboutOthers);
        cmdkhac = new iCommand(T.khac, static () => GlobalService.gI().request_LotteryItems(AskForOthers, 0));
        cmdHieuUng = new iCommand("", () =>
        {
            MainObject.hideEff = (sbyte)(1 - MainObject.hideEff);
            nameSwitches();
        });
        // Must come after the commands are made, because init writes captions into them and puts
        // them in the list.
        init();
    }

    /// <summary>What decides which rows there are: the lessons, a clan, a party, sound, and a horse.</summary>
    private static (bool isLearning, bool hasClan, bool hasParty, bool hasSound, bool isRiding) now =>
        (GameScreen.help.Step >= 0, GameScreen.player?.myClan != null, Player.party != null, mSound.isEnableSound, GameScreen.player is { typeMount: not -1 });

    internal IEnumerable<string?> captions => Enumerable.Range(0, vecConfig.size()).Select(i => vecConfig.elementAt(i)!.caption);

    /// <summary>
    /// Empties the same vector and makes a new list, so the old list's choice and scrolling are
    /// lost.
    /// </summary>
    public override void init()
    {
        offered = now;
        nameSwitches();
        vecConfig.removeAllElements();
        var screen = GameCanvas.game;
        // This row and the party row belong to the game screen; add leaves them out when there is
        // no screen or no such command.
        add(screen?.cmdEndHelp, now.isLearning);
        add(cmdHelp);
        add(cmdShowClan, now.hasClan);
        add(screen?.cmdParty, now.hasParty);
        add(cmdChatWorld);
        add(cmdSoundSetting, now.hasSound);
        add(cmdChangeScreen, Main.isPC);
        add(cmdXuongNgua, now.isRiding);
        add(cmdVongquay);
        add(cmdkhac);
        add(cmdHieuUng);
        var count = vecConfig.size();
        // The seventh argument is the height the rows need beyond the box: nine rows in a box of
        // 200 give 9 * 28 - 200 = 52.
        list = new MainList(xBegin, yBegin, wblack, hblack, hItem, count, count * hItem - hblack, -1, vecConfig);
    }

    public override void update()
    {
        if (offered != now)
        {
            init();
        }

        if (Focus == INFO && GameCanvas.subDialog == null)
        {
            list.updateMenu();
            // A value past the last row counts as no choice, since paint would otherwise draw the
            // band below the rows.
            list.value = list.value >= vecConfig.size() ? -1 : list.value;
        }

        base.update();
    }

    public override void updatekey()
    {
        if (ListKeys.left() || ListKeys.right())
        {
            Focus = TAB;
            list.value = -1;
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (GameCanvas.isPointerDown && GameCanvas.isPoint(xBegin, yBegin, wblack, hblack))
        {
            Focus = INFO;
        }

        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        g.setClip(xBegin, yBegin, wblack, hblack);
        // cmx is a vertical offset here: the rows move up by it while the clip set before stays in
        // place.
        g.translate(0, -list.cmx);
        if (Focus == INFO && list.value >= 0)
        {
            paintChosen(g, yBegin + list.value * hItem + hItem / 2);
        }

        for (var i = 0; i < vecConfig.size(); i++)
        {
            var y = yBegin + i * hItem;
            mFont.tahoma_7b_white.drawString(g, vecConfig.elementAt(i)!.caption, xBegin + wblack / 2, y + hItem / 2 - 6, mFont.CENTER, mGraphics.isTrue);
            if (i > 0)
            {
                fill(xBegin + 8, y - 1, wblack - 16, 1, color[4], g);
            }
        }

        GameCanvas.resetTrans(g);
    }

    private void add(iCommand? row, bool isShown = true)
    {
        if (row != null && isShown)
        {
            vecConfig.addElement(row);
        }
    }

    /// <summary>A switch tells what it will do.</summary>
    private void nameSwitches()
    {
        // Captions are changed on the command objects themselves, so rows already in the list show
        // the new words at the next paint without another init.
        cmdVongquay.caption = GameScreen.isHideOderPlayer ? T.hiennguoichoi : T.annguoichoi;
        cmdHieuUng.caption = MainObject.hideEff == 1 ? T.bathieuung : T.tathieuung;
        cmdChangeScreen.caption = Shortcuts.screenCaption();
    }

    private void askAboutOthers()
    {
        var answers = new mVector<iCommand>("Other players");
        answers.addElement(new iCommand(T.yes, () =>
        {
            GameScreen.isHideOderPlayer = !GameScreen.isHideOderPlayer;
            nameSwitches();
            GameCanvas.end_Dialog();
        }));
        answers.addElement(new iCommand(T.no, GameCanvas.end_Dialog));
        GameCanvas.start_Select_Dialog(GameScreen.isHideOderPlayer ? T.hoihienguoichoi : T.hoiannguoichoi, answers);
    }

    private void paintChosen(mGraphics g, int middle)
    {
        var x = xBegin + (wblack - wFocus) / 2;
        fill(x - 1, middle - hFocus / 2 - 1, wFocus + 2, hFocus + 2, color[5], g);
        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, x, middle - hFocus / 2, wFocus, hFocus, 4);
            return;
        }

        // The last piece is pulled back to end at the band's edge and overlaps its neighbour: with
        // a width of 130 the pieces start at 0, 24, 48, 72, 96 and 106.
        for (var piece = 0; piece < wFocus; piece += Piece)
        {
            g.drawRegion(imgTab[8], 0, 0, Piece, hFocus, 0, x + Math.Min(piece, wFocus - Piece), middle - hFocus / 2, 0, mGraphics.isTrue);
        }
    }
}
