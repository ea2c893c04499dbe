namespace Vardeen.Features.Lists;

/// <summary>People whom the server lists. So far the friends, to talk to.</summary>
public sealed class List_Server : MainScreen
{
    public const int FRIEND = 0;
    public const sbyte NotPaged = 99;

    private const int Width = 220, Height = 210, RowHeight = 30;
    private const int Online = 0x3FA34D, Offline = 0x8A8175;

    private static List_Server? me;

    /// <summary>The friends, kept between showings, and whether the server has sent them all.</summary>
    public static mVector<MainObject> vecMyFriend = new("List_Server vecMyFriend");
    public static bool isLoadFriend;

    public mVector<MainObject> vecListServer = vecMyFriend;
    public int typeList = FRIEND;
    public string nameList = "";
    public sbyte page = NotPaged;

    private readonly iCommand cmdClose;
    private readonly ListNew list;
    private readonly int x = GameCanvas.hw - Width / 2, y = GameCanvas.hh - Height / 2;
    private MainObject? selected;

    private List_Server()
    {
        cmdClose = new iCommand("", keyBack);
        cmdClose.setPos(x + Width - 12, y + 10, PaintInfoGameScreen.fraCloseMenu, "");
        list = new ListNew(x, yRows, Width, Height - GameCanvas.hCommand, RowHeight, 0, 0);
    }

    private int yRows => y + GameCanvas.hCommand;

    public static void initStatics()
    {
        me = null;
        vecMyFriend = new("List_Server vecMyFriend");
        isLoadFriend = false;
    }

    public static List_Server gI() => me ??= new List_Server();

    /// <summary>Fits the scrolling to the rows.</summary>
    public void updateList() => list.cmxLim = Math.Max(0, vecListServer.size() * RowHeight - list.maxH);

    /// <summary>Shows the list over the current screen. One that was opened from here has nothing to return to but the world.</summary>
    public override void Show()
    {
        var current = GameCanvas.currentScreen;
        if (current == this)
        {
            GameCanvas.end_Dialog();
            return;
        }

        Show(current?.lastScreen == this ? GameCanvas.game : current);
    }

    public override void keyBack() => TabScreenNew.showAgain(lastScreen);

    public override void update()
    {
        lastScreen?.update();
        list.moveCamera();
    }

    public override void updatekey()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0 && vecListServer.size() > 0)
        {
            var row = resetSelect(vecListServer.indexOf(selected) + by, vecListServer.size() - 1, true);
            selected = vecListServer.elementAt(row);
            list.cmtoX = Math.Clamp(RowHeight * (row + 1) - list.maxH / 2, 0, list.cmxLim);
        }

        if (ListKeys.confirm())
        {
            talk();
        }
    }

    public override void updatePointer()
    {
        list.update_Pos_UP_DOWN();
        cmdClose.updatePointer();
        if (GameCanvas.takeTap(x, yRows, Width, list.maxH))
        {
            selected = vecListServer.elementAt((GameCanvas.py - yRows + list.cmx) / RowHeight);
            talk();
        }
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        GameCanvas.resetTrans(g);
        paintFormList(g, x, y, Width, Height, nameList);
        g.setClip(x, yRows + 2, Width, list.maxH - 4);
        for (var i = 0; i < vecListServer.size(); i++)
        {
            paintPerson(g, vecListServer.elementAt(i)!, yRows + i * RowHeight - list.cmx);
        }

        GameCanvas.resetTrans(g);
        cmdClose.paint(g, cmdClose.xCmd, cmdClose.yCmd);
    }

    private void paintPerson(mGraphics g, MainObject person, int yRow)
    {
        if (person == selected)
        {
            g.setColor(SELECTED_COLOR);
            g.fillRect(x + 2, yRow + 1, Width - 4, RowHeight - 2, mGraphics.isTrue);
        }

        g.setColor(person.typeOnline == 1 ? Online : Offline);
        g.fillRect(x + 10, yRow + 7, 6, 6, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, person.name, x + 24, yRow + 2, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, person.villager.infoObject, x + 24, yRow + 14, mFont.LEFT, mGraphics.isTrue);
    }

    private void talk()
    {
        if (selected is { } person)
        {
            GameCanvas.msgchat.addNewChat(person.name, "", "", ChatDetail.TYPE_CHAT, true);
            GameCanvas.start_Chat_Dialog();
        }
    }
}
