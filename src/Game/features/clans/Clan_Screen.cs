/*
 * Shows a clan's name, emblem, standing, funds, slogan, badges and rules as one scrolling card
 * over the previous screen. A caller passes the clan to setInfoClan before the first paint,
 * because paint reads lines[0], which updateShow fills. While the card is up, update lays the
 * texts out again whenever the shared flag isUpdateThongTin is set, and paint draws the stored
 * lines shifted by the list's scroll. For the player's own clan the left command opens a menu
 * whose entries send requests to the server or ask for input first; these menus take the clan from
 * the player, not from the card.
 */
namespace Vardeen.Features.Clans;

/// <summary>The card of a clan. The player's own clan is run from here too.</summary>
public sealed class Clan_Screen : MainScreen
{
    public const int MY_CLAN = 0, VIEW_CLAN = 1;

    /// <summary>
    /// Side and LargeSide are pixels, while LongText counts characters of the slogan or the rules.
    /// </summary>
    private const int Side = 180, LargeSide = 220, LongText = 100;
    private const int BadgeRow = 20, Left = 5, EmblemX = 75, TagX = 86;

    /// <summary>The clan's funds, slogan or rules have changed.</summary>
    public static bool isUpdateThongTin = true;

    private readonly iCommand cmdClose, cmdMenu, cmdMembers;
    /// <summary>
    /// Rebuilt by updateShow in drawing order. Entry 0 must stay the emblem's row, because paint
    /// sets the emblem and the short name at its height.
    /// </summary>
    private readonly List<Line> lines = [];
    /// <summary>
    /// An empty clan stands here until setInfoClan, so that the field is never null.
    /// </summary>
    private MainClan clanShow = new(0, -1, "", 0);
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);
    private int side = Side;
    private int xbegin, ybegin, wScreen, hScreen, yBadges;

    /// <summary>A text of the card, at its place below the title.</summary>
    private readonly record struct Line(mFont font, string text, int y);

    public Clan_Screen()
    {
        cmdClose = new iCommand("", keyBack);
        cmdMenu = new iCommand(T.menu, openMenu);
        cmdMembers = new iCommand(T.thanhvien, () => ClanCommands.listMembers("", clanShow.IdClan).perform());
        // Runs last, because init places the three commands and they must exist by then.
        init(Side);
    }

    /// <summary>
    /// Top of the scrolled area, one hCommand below the card's upper edge. The heights kept in
    /// lines and yBadges count from here.
    /// </summary>
    private int yText => ybegin + GameCanvas.hCommand;

    private static int step => GameCanvas.hText;

    public static void initStatics() => isUpdateThongTin = true;

    /// <summary>Takes a clan to show, and what the player may do with it.</summary>
    public void setInfoClan(MainClan clan, int type)
    {
        clanShow = clan;
        // updateShow carries the old scroll position over to the new list, so it is cleared first;
        // otherwise a new clan would open at the place where the last one was left.
        list.cmx = list.cmtoX = 0;
        updateShow();
        // Any other type leaves the card without a left command, which is why updatekey tests for
        // null.
        left = type switch
        {
            MY_CLAN => cmdMenu,
            VIEW_CLAN => cmdMembers,
            _ => null,
        };
        right = cmdClose;
    }

    public override void keyBack() => TabScreenNew.showAgain(lastScreen);

    public override void update()
    {
        lastScreen?.update();
        // The flag is static, so whoever changes the clan's data needs no reference to this
        // screen. updateShow clears it, and one change costs one layout.
        if (isUpdateThongTin)
        {
            updateShow();
        }

        list.moveCamera();
    }

    public override void updatekey()
    {
        // One key step moves the card by one text row. Up wins when both keys are reported.
        list.scrollBy(ListKeys.up() ? -step : ListKeys.down() ? step : 0);
        if (ListKeys.confirm())
        {
            left?.perform();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        list.update_Pos_UP_DOWN();
        base.updatePointer();
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        // When another screen is current, the call ends after the screen behind has been painted.
        if (GameCanvas.currentScreen != this)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        paintFormList(g, xbegin, ybegin, wScreen, hScreen, T.clan);
        // The clip keeps scrolled text off the title and the button. The translation follows it,
        // so everything below is drawn in the card's own coordinates; list.cmx is a vertical
        // distance here, despite its X.
        g.setClip(xbegin, yText + 2, wScreen, list.maxH);
        g.translate(xbegin, yText - list.cmx);
        Font3dWhite(g, mFont.tahoma_7b_white.fit(clanShow.name, wScreen - 2 * Left), wScreen / 2, 6, mFont.CENTER);
        ClanTag.paintEmblem(g, clanShow, EmblemX, lines[0].y + 6);
        mFont.tahoma_7b_white.drawString(g, clanShow.shortName, TagX, lines[0].y, mFont.LEFT, mGraphics.isTrue);
        foreach (var line in lines)
        {
            line.font.drawString(g, line.text, Left, line.y, mFont.LEFT, mGraphics.isTrue);
        }

        // Badge i lies i * 20 pixels below yBadges, in the room that updateShow has left free
        // between the funds and the rules.
        for (var i = 0; i < clanShow.mthanhtich.Length; i++)
        {
            paintBadge(g, clanShow.mthanhtich[i], yBadges + i * BadgeRow);
        }

        base.paint(g);
    }

    private static void paintBadge(mGraphics g, MainThanhTichClan badge, int y)
    {
        g.drawImage(ObjectData.getImageIconArCheClan(badge.id).img, Left + 9, y + 5, MainObject.Middle, mGraphics.isTrue);
        mFont.tahoma_7_yellow.drawString(g, badge.count, Left + 16, y + 4, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, badge.title, Left + 24, y, mFont.LEFT, mGraphics.isTrue);
    }

    private void init(int size)
    {
        side = size;
        // At least 20 pixels of the canvas stay free in both directions: a canvas 176 wide gives a
        // card of 156, not 180.
        wScreen = Math.Min(size, GameCanvas.w - 20);
        hScreen = Math.Min(size, GameCanvas.h - 20);
        xbegin = GameCanvas.hw - wScreen / 2;
        ybegin = GameCanvas.hh - hScreen / 2;
        var button = ybegin + hScreen - iCommand.hButtonCmd / 2 - 4;
        // Both commands share one place, since setInfoClan makes at most one of them the left
        // command.
        cmdMenu.setPos(xbegin + wScreen / 2, button, PaintInfoGameScreen.fraButton, cmdMenu.caption);
        cmdMembers.setPos(xbegin + wScreen / 2, button, PaintInfoGameScreen.fraButton, cmdMembers.caption);
        cmdClose.setPos(xbegin + wScreen - 12, ybegin + 10, PaintInfoGameScreen.fraCloseMenu, "");
    }

    /// <summary>Lays the texts out. A clan with much to say gets a larger card, and so does every one after it.</summary>
    private void updateShow()
    {
        isUpdateThongTin = false;
        // Must come before the texts are wrapped, because init changes wScreen, which sets the
        // wrapping width. A slogan of 101 characters is enough, one of 100 is not. The test on
        // side keeps init from running again once the card is large.
        if (side < LargeSide && Math.Max(clanShow.slogan.Length, clanShow.noiquy.Length) > LongText)
        {
            init(LargeSide);
        }

        lines.Clear();
        // Leaves a row and a half for the name, which paint draws at height 6. The local functions
        // below move y on as they add rows, so the order of the calls is the order on the card.
        var y = step + step / 2 + 2;
        var (bold, plain) = (mFont.tahoma_7b_white, mFont.tahoma_7_white);
        add(bold, T.bieutuong);
        // ptLv holds tenths of a percent: 457 is shown as 45,7%.
        add(bold, $"{T.level}{clanShow.Lv} +{clanShow.ptLv / 10},{clanShow.ptLv % 10}%    {T.hang}: {clanShow.hang}");
        add(bold, $"{T.soluong}{clanShow.numMem}/{clanShow.maxMem}");
        add(bold, $"{T.mChucVuClan[0]}: {clanShow.nameThuLinh}");
        addAll(clanShow.slogan);
        add(bold, $"{T.quyxu}: {MainItem.getDotNumber(clanShow.coin)}");
        add(bold, $"{T.quyngoc}: {MainItem.getDotNumber(clanShow.gold)}");
        yBadges = y + 5;
        // Three badges take 3 * 20 + 5 = 65 pixels. Without badges nothing is reserved, and the
        // rules follow the funds directly.
        y += clanShow.mthanhtich.Length > 0 ? clanShow.mthanhtich.Length * BadgeRow + 5 : 0;
        addAll(clanShow.noiquy);

        var height = hScreen - GameCanvas.hCommand - iCommand.hButtonCmd - 5;
        // The list is built anew because its limit depends on the text's height, but the scroll
        // position is kept so that an update doesn't throw the reader back to the top. With y 230
        // and a height of 120 the limit is 114, and a target of 150 is drawn back to 114. A text
        // that fits gives a negative difference, so the clamp uses 0.
        list = new ListNew(xbegin, yText, wScreen, height, 0, 0, y + 4 - height) { cmx = list.cmx, cmtoX = Math.Clamp(list.cmtoX, 0, Math.Max(0, y + 4 - height)) };

        void add(mFont font, string text)
        {
            // Texts get the card's width less 5 pixels on either side, 170 on a card of 180.
            lines.Add(new Line(font, font.fit(text, wScreen - 2 * Left), y));
            y += step;
        }

        void addAll(string text)
        {
            // An empty slogan or empty rules take no row at all.
            foreach (var line in text.Length == 0 ? [] : plain.splitFontArray(text, wScreen - 2 * Left))
            {
                add(plain, line);
            }
        }
    }

    private void openMenu()
    {
        if (ownClan() is not { } clan)
        {
            return;
        }

        var rows = new mVector<iCommand>("Clan_Screen menu");
        rows.addElement(ClanCommands.listMembers(T.xemdanhsach, clan.IdClan));
        rows.addElement(ClanCommands.contribution(T.donggopclan, GameScreen.player.name));
        rows.addElement(new iCommand(T.chattoanbang, static () => PeopleCommands.talkTo(T.tabBangHoi)));
        if (clan.getChucNang())
        {
            rows.addElement(new iCommand(T.chucnang, openFunctions));
            rows.addElement(new iCommand(T.hanhtrangbang, static () =>
            {
                GlobalService.gI().InvenClan(MainClan.INVENTORY_CLAN);
                GameCanvas.startWaitFor(Cmd_Message.CLAN);
            }));
        }

        rows.addElement(new iCommand(T.gop + T.coin, () => askAmount(T.nhapsoxumuongop, T.gop + T.coin, MainClan.GOP_XU)));
        rows.addElement(new iCommand(T.gop + T.gem, () => askAmount(T.nhapsoluongmuongop, T.gop + T.gem, MainClan.GOP_NGOC)));
        // The leader gets no entry for leaving.
        if (clan.chucvu != MainClan.THU_LINH)
        {
            rows.addElement(new iCommand(T.roiclan, () => GameCanvas.start_Left_Dialog(T.hoiroiClan, new iCommand(T.roiclan, leave))));
        }

        GameCanvas.menu2.startAt(rows, 2, T.chucnang, false, null);
    }

    private void openFunctions()
    {
        // Time passes between opening the menu and choosing here, so membership is checked again.
        if (ownClan() is not { } clan)
        {
            return;
        }

        // Members who don't lead go straight to the member list; the entries below are the
        // leader's.
        if (clan.chucvu != MainClan.THU_LINH)
        {
            ClanCommands.listMembers("", clan.IdClan).perform();
            return;
        }

        var rows = new mVector<iCommand>("Clan_Screen functions");
        rows.addElement(ClanCommands.listMembers(T.phonghacap, clan.IdClan));
        rows.addElement(new iCommand(T.doiSlogan, static () => askText(T.slogan, MainClan.CLAN_SLOGAN)));
        rows.addElement(new iCommand(T.doiNoiquy, static () => askText(T.noiquy, MainClan.CLAN_NOIQUY)));
        rows.addElement(new iCommand(T.doithongbao, static () => askText(T.thongbao, MainClan.THONG_BAO)));
        GameCanvas.menu2.startAt(rows, 2, T.chucnang, false, null);
    }

    /// <summary>The player's clan; whoever has left it meanwhile is told, and leaves its card.</summary>
    private MainClan? ownClan()
    {
        // The pattern fails both for a player without a clan and for a clan marked as removed.
        // Callers must stop on null, as the card is closed by then.
        if (GameScreen.player.myClan is { isRemove: false } clan)
        {
            return clan;
        }

        keyBack();
        GameCanvas.start_Ok_Dialog(T.bankhongconclan);
        return null;
    }

    private void leave()
    {
        // Sends the player's own name and closes the card without waiting for an answer.
        GlobalService.gI().Delete_Mem_Clan(MainClan.REMOVE_MEM, GameScreen.player.name);
        keyBack();
    }

    private static void askAmount(string question, string title, int fund) => ask(question, title, T.gop.Trim(), isNum: true, text =>
    {
        // Empty text, letters, zero, negative numbers and anything above 2,147,483,647 send no
        // request.
        if (int.TryParse(text, out var amount) && amount > 0)
        {
            GlobalService.gI().gop_Xu_Luong_Clan(fund, amount);
            GameCanvas.startWaitFor(Cmd_Message.CLAN);
        }
    });

    private static void askText(string what, int change) => ask(T.nhapthongtindoi, $"{T.change} {what}", T.change, isNum: false, text =>
    {
        GlobalService.gI().Change_Slo_NoiQuy_Clan(change, text);
        GameCanvas.startWaitFor(Cmd_Message.CLAN);
    });

    private static void ask(string question, string title, string caption, bool isNum, Action<string> answer)
    {
        var dialog = new InputDialog();
        // The text is read when the button is pressed, not when the dialog is built, so the
        // command captures the dialog itself.
        dialog.setinfo(question, new iCommand(caption, () => answer(dialog.tfInput.text)), isNum, title);
        GameCanvas.currentDialog = dialog;
    }
}
