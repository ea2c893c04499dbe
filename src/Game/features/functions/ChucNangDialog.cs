/*
 * Lays out a table of functions as buttons in three columns and runs the act of the tapped one. An
 * act sends a chat word or a request to the server, or opens another dialog on the spot. The
 * number of an entry ties its button to its act, and two of the numbers also pick a painter of
 * their own: the top-up button glows, and the mailbox button carries an icon and a count of unread
 * mail.
 */
namespace Vardeen.Features.Functions;

/// <summary>Every function of the game in one menu. Most of them are words that the server answers with menus of its own.</summary>
public sealed class ChucNangDialog : ButtonSheet
{
    private const int Vip = 20, Mailbox = 15;
    private const int MostShown = 99, BadgeColour = 0xD62922, GoldColour = 0xFFD35A;

    private static readonly int[] glow = [0xA94805, 0xF08A16, 0xFFF0A8, 0xF08A16];

    /// <summary>
    /// The order here is the order of the buttons. The numbers needn't follow it, but each must be
    /// unique, because commandPointer runs the first entry whose number matches.
    /// </summary>
    private static readonly (string caption, int action, Action act)[] functions =
    [
        ("VIP", Vip, static () => askAndWait(static () => GlobalService.gI().topupMilestone(0, 0))),
        ("Đua Top", 2, static () => GlobalService.gI().chatPopup("duatop")),
        ("Giftcode", 3, static () => askAndWait(static () => GlobalService.gI().giftcodeCatalog(0, ""))),
        ("ĐẶC QUYỀN", 4, static () => GlobalService.gI().chatPopup("muavip")),
        ("Điểm Danh", 5, static () => GlobalService.gI().chatPopup("diemdanh")),
        ("Vượt Tháp", 6, static () => GlobalService.gI().chatPopup("vuotthap")),
        ("Bảng Xếp Hạng", 7, static () => GlobalService.gI().chatPopup("bxh")),
        ("Tele Map", 8, static () => GlobalService.gI().chatPopup("telemap")),
        ("Săn Boss", 10, static () => GlobalService.gI().chatPopup("sanboss")),
        ("Hóa Hình", 14, static () => GlobalService.gI().chatPopup("hoahinh")),
        ("Hồn Hoàn", 11, static () => GlobalService.gI().requestUpgradeConfig(HonHoanDialog.Config)),
        ("Danh Hiệu", 12, static () => GlobalService.gI().requestUpgradeConfig(DanhHieuDialog.Config)),
        ("Nhiệm Vụ", 13, static () => GlobalService.gI().chatPopup("nhiemvu")),
        ("HỘP THƯ", Mailbox, static () => GlobalService.gI().chatPopup("mailbox")),
        ("Pháp Bảo", 16, static () => GameCanvas.currentDialog = new DragonFlagDialog()),
        ("Auto", 17, static () => GameCanvas.currentDialog = new AutoMenuDialog()),
        ("Đột Phá Cảnh Giới", 18, static () => GlobalService.gI().chatPopup("chuyensinh")),
        ("Chợ Đen", 19, static () => GlobalService.gI().Send_BlackMarket_Action(0, 0, 0)),
        ("Thăng Cấp Nghề", 21, static () => GlobalService.gI().chatPopup("thangcapnghe")),
        ("Đổi Class", 22, static () => GlobalService.gI().chatPopup("doiclass")),
        ("TRADE COIN", 23, static () => GlobalService.gI().chatPopup("tradecoin")),
    ];

    /// <summary>
    /// Both pictures are shared by all instances and kept once created, so opening the menu again
    /// doesn't create them anew.
    /// </summary>
    private static mImage? topupMenuButtonImage, mailboxMenuIcon;

    private AmountText unread;

    public ChucNangDialog() : base("CHỨC NĂNG", 300, 300, columns: 3, rowHeight: 35)
    {
        topupMenuButtonImage ??= mImage.createImage("/interface/topup_menu_button.png");
        mailboxMenuIcon ??= mImage.createImage("/interface/mailbox_icon.png");
        foreach (var (caption, action, _) in functions)
        {
            cells.Add(new iCommand(caption, action, this));
        }

        place(30);
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdClose)
        {
            // When no number matches, Array.Find gives a default tuple whose act is null, so the
            // tap does nothing.
            GameCanvas.end_Top_Dialog();
        }
        else if (Array.Find(functions, function => function.action == index).act is { } act)
        {
            // The menu closes before the act runs. An act may put up a dialog of its own, and
            // closing the top one afterwards would take that away instead.
            GameCanvas.end_Top_Dialog();
            act();
        }
    }

    protected override void paintButton(mGraphics g, iCommand button)
    {
        if (button.indexMenu == Vip)
        {
            paintTopUp(g, button);
            return;
        }

        if (button.indexMenu == Mailbox)
        {
            paintMailbox(g, button);
        }
        else
        {
            base.paintButton(g, button);
        }
    }

    /// <summary>
    /// Sends the request, then covers the screen with a wait message. It is for the entries whose
    /// request is followed by a wait; the others run without one.
    /// </summary>
    private static void askAndWait(Action ask)
    {
        ask();
        GameCanvas.start_Ok_Dialog(T.pleaseWait);
    }

    /// <summary>Its picture is its caption.</summary>
    private void paintTopUp(mGraphics g, iCommand button)
    {
        // A button's xCmd and yCmd are taken as its middle: with a width of 300 the button is (300
        // - 40) / 3 = 86 wide and begins 43 to the left, and 15 is half its height.
        int width = (wDia - 40) / 3, x = button.xCmd - width / 2, y = button.yCmd - 15;
        const int height = 30;
        // Without the picture a plain box with a gold edge takes its place; the glow below is
        // drawn in both cases.
        if (topupMenuButtonImage?.image is { } picture)
        {
            fill(x, y, width, height, 0x160B04, g);
            g.drawRegionScale(topupMenuButtonImage, 0, 0, picture.getWidth(), picture.getHeight(), x, y, width, height, 0, mGraphics.isTrue);
        }
        else
        {
            fill(x, y, width, height, 0x17100B, g);
            outline(g, x, y, width, height, GoldColour);
        }

        // Each colour lasts four ticks and the round sixteen: tick 9 gives 9 / 4 % 4 = 2, the
        // palest colour, which also gets a second line just inside the first.
        var phase = GameCanvas.gameTick / 4 % glow.Length;
        outline(g, x, y, width, height, glow[phase]);
        if (phase == 2)
        {
            outline(g, x + 1, y + 1, width - 2, height - 2, GoldColour);
        }
    }

    private void paintMailbox(mGraphics g, iCommand button)
    {
        button.paintbutton(g, button.xCmd, button.yCmd);
        // The shift makes room for the icon, which is painted at the left end of the button.
        paintCaption(g, button, shift: 6);
        if (mailboxMenuIcon?.image is { } picture)
        {
            g.drawRegionScale(mailboxMenuIcon, 0, 0, picture.getWidth(), picture.getHeight(), button.xCmd - 39, button.yCmd - 11, 20, 20, 0, mGraphics.isTrue);
        }

        if (MailboxDialog.unreadCount > 0)
        {
            fill(button.xCmd + 26, button.yCmd - 19, 17, 13, BadgeColour, g);
            // The badge is narrow, so 99 is still written out and 100 becomes "99+".
            var count = MailboxDialog.unreadCount > MostShown ? "99+" : unread.plain(MailboxDialog.unreadCount);
            mFont.tahoma_7b_white.drawString(g, count, button.xCmd + 34, button.yCmd - 18, mFont.CENTER, mGraphics.isTrue);
        }
    }
}
