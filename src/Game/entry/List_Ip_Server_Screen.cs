/*
 * Builds one row for each entry of GameCanvas.listServer and moves the player to the server of the
 * chosen row. Row i carries i as its subIndex, which commandPointer stores as
 * GameCanvas.IndexServer before it hands over to the login screen. MainList keeps the scroll
 * offset and the marked row, which paint reads.
 */
namespace Vardeen.Entry;

/// <summary>Lists the servers; a tap moves the player to one.</summary>
public class List_Ip_Server_Screen : MainScreen
{
    private const int CmdChoose = 0;
    private const int SelectedColor = 0xC7B59C;

    private readonly int x, y, w, h, hItem = GameCanvas.hCommand;
    private readonly mVector<iCommand> vecChoice = new("List_Ip_Server_Screen vecChoice");
    private readonly MainList list;

    public List_Ip_Server_Screen()
    {
        LogoScreen.getServerList(LogoScreen.strListserver, false);
        var rows = GameCanvas.listServer.Length;
        w = Math.Min(GameCanvas.w - 20, 180);
        // At most four fifths of the canvas height; the rest becomes the scroll range. Ten rows of
        // 20 on a height of 200 give h = 160 and leave 40 to scroll.
        h = Math.Min(rows * hItem, GameCanvas.h / 5 * 4);
        x = GameCanvas.hw - w / 2;
        // Half a row below the middle, because the title takes one more row above y: title and
        // list together are centred.
        y = GameCanvas.hh + hItem / 2 - h / 2;
        for (var i = 0; i < rows; i++)
        {
            vecChoice.addElement(new iCommand(GameCanvas.listServer[i][0], CmdChoose, i, this));
        }

        list = new MainList(x, y, w, h, hItem, rows, rows * hItem - h, -1, vecChoice);
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index != CmdChoose)
        {
            return;
        }

        // Also ends an attempt that is still under way, else the next login would follow it to the old server.
        Session_ME.gI().close();
        // Set before Show, whose captions read listServer at this index, and before
        // checkLoginAgain, which gives up if the saved server is another one.
        GameCanvas.IndexServer = (sbyte)subIndex;
        GameCanvas.login.Show();
        GameCanvas.isVN_Eng = true;
        LogoScreen.setChangeLang();
        LoginScreen.isPaintHotLine = !Usa_Server.isUsa_server;
        GameCanvas.login.checkLoginAgain(GameCanvas.IndexServer);
    }

    public override void keyBack() => GameCanvas.login.Show();

    public override void update()
    {
        list.updateMenu();
        if (list.value >= vecChoice.size())
        {
            list.value = -1;
        }

        BackGround.updateSky();
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        BackGround.paint(g);
        paintFormList(g, x, y - hItem, w, hItem + h, T.listserver);
        g.setClip(x, y, w, h);
        g.translate(0, -list.cmx);
        // The mark is drawn first, so that the caption lies over it.
        if (list.value >= 0)
        {
            g.setColor(SelectedColor);
            g.fillRect(x + 5, y + list.value * hItem + hItem / 2 - 11, w - 10, 22, mGraphics.isTrue);
        }

        for (var i = 0; i < vecChoice.size(); i++)
        {
            mFont.tahoma_7b_white.drawString(g, vecChoice.elementAt(i)!.caption, x + w / 2, y + hItem / 2 + i * hItem - 6, mFont.CENTER, mGraphics.isTrue);
            if (i > 0)
            {
                g.setColor(color[4]);
                g.fillRect(x + 8, y + hItem * i - 1, w - 16, 1, mGraphics.isTrue);
            }
        }

        LoginScreen.paintAgeNotice(g);
    }
}
