namespace Vardeen.Hud;

// What passes over the screen for a while.
public partial class PaintInfoGameScreen
{
    private const string AgeNotice = "18+ Chơi quá 180 phút mỗi ngày sẽ hại sức khỏe.";
    private const int SettleSpeed = 3, RoomInTitle = 240;

    private readonly NoticeStrip toEveryone = new(mFont.tahoma_7_yellow), toPlayer = new(mFont.tahoma_7b_white);
    private readonly NoticeBox box = new();
    private readonly NameBanner name = new();
    private readonly InvitationBanner invitation = new();

    /// <summary>How far the strips have made way for the name banner and the counters.</summary>
    private int lowered;

    /// <summary>The server notice on show.</summary>
    public string? strInfoServer => toEveryone.text;

    /// <summary>The personal notice that scrolls by.</summary>
    public string? strInfoCharServer => toPlayer.text;

    /// <summary>The short notice in the middle.</summary>
    public string? strInfoCharCline => box.text;

    /// <summary>The chat window covers all places for notices. It shows the server's itself, and the player's own wait.</summary>
    internal static bool isChatOpen => GameCanvas.subDialog == GameCanvas.msgchat && !isOverDialog;

    /// <summary>A large dialog covers them all, too, and may be what a refusal is about: it has them over its title.</summary>
    internal static bool isOverDialog => GameCanvas.currentDialog is FeatureDialog;

    /// <summary>Top of the first notice over the world.</summary>
    internal int yNotices => yBeginNotices + lowered;

    private static int yBeginNotices => GameCanvas.h / 4 - 30;

    public void showNotice(string text) => box.show(text);

    public void clearNotices()
    {
        GameScreen.VecInfoServer.removeAllElements();
        GameScreen.VecInfoChar.removeAllElements();
        toEveryone.clear();
        toPlayer.clear();
        box.clear();
    }

    public void updateEvent() => invitation.update(EventScreen.vecEventShow);

    public void updateInfoServer()
    {
        if (toEveryone.update(GameScreen.VecInfoServer) && !string.IsNullOrWhiteSpace(strInfoServer))
        {
            GameCanvas.msgchat.addNewChat(T.tinden, T.text2kenhthegioi, strInfoServer, ChatDetail.TYPE_SERVER, false);
        }
    }

    public void updateInfoCharServer()
    {
        if (!isChatOpen)
        {
            toPlayer.update(GameScreen.VecInfoChar);
        }
    }

    public void updateInfoChar()
    {
        if (!isChatOpen)
        {
            box.update();
        }

        var top = bottomOfCounters();
        name.update(top);
        var room = Math.Max(0, Math.Max(name.bottom + 2, top) - yBeginNotices);
        lowered += Math.Clamp(room - lowered, -SettleSpeed, room);
    }

    /// <summary>Duels, arenas and sieges count at the top of the middle, where notices have to leave room.</summary>
    private int bottomOfCounters()
    {
        if (GameCanvas.currentScreen != GameCanvas.game)
        {
            return 0;
        }

        var bottom = GameScreen.isShowHoiSinh ? TitleBoxes.bottom + 2
            : isMapchienthanh() ? SiegeHolder.Bottom
            : isMapArena(GameCanvas.loadmap.idMap) ? Math.Max(WorldHud.ClockBottom, battleReturn.bottom)
            : 0;
        bottom = Math.Max(bottom, WorldHud.LinesBottom);
        foreach (var countdown in GameScreen.vecTimecountDown)
        {
            bottom = Math.Max(bottom, countdown.bottom);
        }

        return bottom;
    }

    public void paintShowEvent(mGraphics g) => invitation.paint(g);

    public void paintInfoChar(mGraphics g)
    {
        if (isChatOpen)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        // Windows reach higher than that; there is room under them.
        var isUnderWindow = GameCanvas.currentScreen != GameCanvas.game;
        var bottom = GameCanvas.currentScreen is BlackMarketScreen market ? market.bottom : GameCanvas.h;
        var y = isOverDialog ? 2 : isUnderWindow ? bottom - NoticeStrip.Step * countNotices() : yNotices;
        // The cross beside the title stays free.
        var room = isOverDialog ? RoomInTitle : GameCanvas.w;
        if (toEveryone.text != null)
        {
            toEveryone.paint(g, y, room);
            y += NoticeStrip.Step;
        }

        if (toPlayer.text != null)
        {
            toPlayer.paint(g, y, room);
            y += NoticeStrip.Step;
        }

        if (box.text != null)
        {
            box.paint(g, y);
        }
    }

    internal bool hasNotices => countNotices() > 0;

    private int countNotices() => (toEveryone.text != null ? 1 : 0) + (toPlayer.text != null ? 1 : 0) + (box.text != null ? 1 : 0);

    public static void setNameMap()
    {
        var map = GameCanvas.loadmap.idMap;
        var place = WorldMapScreen.namePos is { } places && (uint)map < (uint)places.Length ? places[map] : "map";
        GameScreen.infoGame.name.show(place, $"- {T.Area}{LoadMap.getAreaPaint()} -");
    }

    public void paintNameMap(mGraphics g) => name.paint(g);

    public void setNameServer(string name) => this.name.show(name, "");

    public void paintNameServer(mGraphics g, string name) => this.name.paint(g);

    /// <summary>The notice about playing time: over the quick slots, or between the health panel and a window that covers them.</summary>
    public static void paintinfo18plush(mGraphics g, bool isInWorld = false)
    {
        if (paint18plush == 0)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        var width = mFont.tahoma_7_white.getWidth(AgeNotice);
        var (x, y) = !isInWorld ? (0, 0)
            : GameCanvas.currentScreen == GameCanvas.game ? (GameCanvas.hw - width / 2, yPaintSkill - 34)
            : (0, GameCanvas.h / 5 - 14);
        g.fillRect(x, y, width, 12, 0, 60, mGraphics.isFalse);
        mFont.tahoma_7_white.drawString(g, AgeNotice, x, y, mFont.LEFT, mGraphics.isFalse);
    }
}
