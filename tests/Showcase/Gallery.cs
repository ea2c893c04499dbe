/*
 * Puts the interface's dialogs, menus and windows behind buttons and paints fixed samples of
 * frames and lettering beside them. The constructor creates the sample player, then registers each
 * button through add, which works out its place and wraps its action in an Opener for iCommand.
 * Pointer input goes to the buttons and the text field, while keys and updates go to the field
 * alone. What a button opens is built when it is pressed and mostly lands in static game state
 * such as GameCanvas.currentDialog or Player.party.
 */
namespace Vardeen.Showcase;

/// <summary>Every piece of the interface to look at and to try.</summary>
public sealed class Gallery : MainScreen
{
    /// <summary>
    /// The first eight buttons fill the left column from top to bottom. Later ones run to the right
    /// from its foot, five to a row, and each further row lies above the one before, which leaves
    /// the upper right free for the field and the painted samples.
    /// </summary>
    private const int Column = 70, FirstRow = 40, ColumnWidth = 80, RowHeight = 34, RowsInColumn = 8, ColumnsInRow = 5;

    private readonly mVector<iCommand> buttons = new();
    private readonly TField field = new(150, 44, 200);

    public Gallery()
    {
        // This replaces the static player for the whole game, not just for this screen.
        GameScreen.player = new Player(1, 0, "Thạch Sanh", 0, 0) { hp = 70, maxHp = 100 };
        add("Message", () => GameCanvas.start_Ok_Dialog("Chào mừng bạn đến với làng Vardeen. Hãy nghỉ chân bên đầm sen trước khi lên đường."));
        add("Question", () => GameCanvas.start_Left_Dialog("Bạn có muốn mua Thanh Long Đao với giá 12.500 xu?", new iCommand("Mua", -1)));
        add("Waiting", () => GameCanvas.start_Wait_Dialog("Xin chờ một chút...", new iCommand("Hủy", -1)));
        add("Long text", () => GameCanvas.start_Show_Dialog(string.Concat(Enumerable.Repeat("Ngày xưa, dưới chân núi đá vôi có một ngôi làng nhỏ.\n", 20)), "Truyện kể"));
        add("Form", openForm);
        add("Menu", openMenu);
        add("Window", openWindow);
        add("Party", openParty);
        add("Quest", () => GameCanvas.start_Quest_Dialog(
            "Trưởng làng nhờ bạn mang ba bó đuốc lên hang đá vôi trước khi trời tối, rồi trở về báo tin.", "Thắp sáng hang đá", 1, 0, 1));
        add("Sound", GameCanvas.start_Volume_Dialog);
        add("Potions", GameCanvas.start_Auto_HPMP_Dialog);
        add("Shortcuts", GameCanvas.menu2.setAt_Quick);
        add("Amount", openAmount);
        add("Signs", () => new SignPage(SignPage.signs()).Show(this));
        add("Lands", () => new SignPage(SignPage.lands(0)).Show(this));
        add("Far lands", () => new SignPage(SignPage.lands(1)).Show(this));
        field.setFocus(true);
    }

    public override void update() => field.update();

    public override void updatekey() => field.updatekey();

    public override void updatePointer()
    {
        // The loop does not stop at a button that was hit: each one sees the pointer, and so does
        // the field after them.
        for (var i = 0; i < buttons.size(); i++)
        {
            buttons.elementAt(i)!.updatePointer();
        }

        field.updatePointer();
    }

    public override void keyPress(int keyCode) => field.keyPressed(keyCode);

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        // The background covers the whole screen, so it has to come before everything else that is
        // painted here.
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0x4F6B58, g);
        for (var i = 0; i < buttons.size(); i++)
        {
            buttons.elementAt(i)!.paint(g, 0, 0);
        }

        field.paint(g);
        paintFormList(g, 160, 100, 140, 120, "Bảng danh sách");
        paintTabNew(g, 330, 100, 150, 120, true, 2);
        paintDialog(g, 380, 40, 100, 40, 1);
        Font3dWhite(g, "Chữ trắng", 430, 52, mFont.CENTER);
        FontBorderColor(g, "Chữ viền xanh", 405, 130, mFont.CENTER, MainTabNew.COLOR_GREEN);
        Font3dColor(g, "Chữ vàng", 405, 150, mFont.CENTER, MainTabNew.COLOR_YELLOW);
        base.paint(g);
    }

    private void add(string caption, Action open)
    {
        // The position follows from the number of buttons added so far, so the order of the calls
        // in the constructor is the order on the screen.
        var button = new iCommand(caption, new Opener(open));
        var index = buttons.size();
        // Zero for the first eight buttons, then 1, 2, 3 and so on along the rows to the right.
        var beside = Math.Max(0, index - RowsInColumn + 1);
        // Integer division rounds toward zero, so (0 - 1) / 5 is 0 and the left column needs no
        // case of its own.
        var above = (beside - 1) / ColumnsInRow;
        var row = Math.Min(index, RowsInColumn - 1) - above;
        // Index 7 gives beside 0 and row 7, so it stands at 70, 278. Index 13 gives beside 6,
        // above 1 and row 6, so it starts the second row at 150, 244.
        button.setPos(Column + (beside - above * ColumnsInRow) * ColumnWidth, FirstRow + row * RowHeight, PaintInfoGameScreen.fraButton, caption);
        buttons.addElement(button);
    }

    private static void openForm() => GameCanvas.start_More_Input_Dialog(
        ["Tên nhân vật", "Số lượng", "Lời nhắn"], new iCommand("OK", 1), 0, 0, "Gửi thư", ["Thạch Sanh", "1", ""], 0);

    private static void openAmount()
    {
        // This dialog is set up by hand and put into GameCanvas.currentDialog directly, after its
        // contents are complete.
        var dialog = new InputDialog();
        dialog.setinfoSmallNew("Mua mấy bình máu?", new iCommand("Mua", -1), true, 1, 50, "Cửa hàng", "vàng");
        GameCanvas.currentDialog = dialog;
    }

    private static void openMenu()
    {
        var rows = new mVector<iCommand>();
        foreach (var caption in (string[])["Nói chuyện", "Mua bán", "Kết bạn", "Mời vào đội", "Xem thông tin", "Thách đấu", "Giao dịch", "Theo sau", "Bang hội", "Chặn"])
        {
            rows.addElement(new iCommand(caption, -1));
        }

        GameCanvas.menu2.startAt(rows, 2, "Thạch Sanh", false, null);
    }

    private static void openParty()
    {
        // Each press starts a new party, so the two members added below do not pile up when the
        // dialog is opened again.
        Player.party = new MainParty("Thạch Sanh", 24, 0, 0);
        Player.party.addObjParty("Lý Thông", 22, 0, 0);
        Player.party.addObjParty("Quỳnh Nga", 31, 0, 1);
        GameCanvas.start_Party_Dialog();
    }

    /// <summary>
    /// Not static like the other openers, because the window is shown with this gallery as its
    /// argument.
    /// </summary>
    private void openWindow()
    {
        var tabs = new mVector<MainTabNew>();
        tabs.addElement(new MainTabNew { nameTab = "Hành trang", typeTab = MainTabNew.INVENTORY });
        tabs.addElement(new MainTabNew { nameTab = "Trang bị", typeTab = MainTabNew.EQUIP });
        tabs.addElement(new MainTabNew { nameTab = "Kỹ năng", typeTab = MainTabNew.SKILLS });
        var window = new TabScreenNew();
        window.addMoreTab(tabs);
        window.Show(this);
    }

    private sealed class Opener(Action open) : IAction
    {
        public void perform() => open();
    }
}
