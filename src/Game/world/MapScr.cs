namespace Vardeen.World;

/// <summary>A picture of the world with a point for each map. The player is marked, and the map under the cursor is named.</summary>
public partial class MapScr : MainScreen
{
    private const int Margin = 10, CursorStep = 4, cmdH = 22, TapReach = 9, Reach = 10, TapOffset = 8;

    /// <summary>The view and the cursor may go as far as this.</summary>
    private const int Extent = 340, CursorRight = 320, CursorBottom = 300;

    // A name close to this one is moved out of its way.
    private const int LabelRise = 20, LabelHeight = 19, LabelRoom = 29, LabelNudge = 5;

    private static readonly (int right, int down)[] rim = [(-1, -1), (1, -1), (-1, 1), (1, 1)];

    private static MapScr? instance;

    private readonly Camera view = new();

    /// <summary>The world, while it is looked at.</summary>
    private mImage? imgMap;

    /// <summary>Where the picture begins when it is smaller than the screen.</summary>
    private int dx, dy;

    /// <summary>The cursor, and the map that it points at, -1 for none.</summary>
    public int mfx, mfy, mpoint = -1;

    private bool trans;
    private int lastX, lastY;

    public static MapScr gI() => instance ??= new MapScr();

    public static void initStatics() => instance = null;

    internal override bool isIdle => true;

    public override void Show()
    {
        center = new iCommand(T.close, close);
        base.Show();
        lastScreen = GameScreen.gI();
        imgMap = mImage.createImage("/wm.png");
        dx = Math.Max(0, (GameCanvas.w - (imgMap?.image?.getWidth() ?? 0)) / 2);
        dy = Math.Max(0, (GameCanvas.h - (imgMap?.image?.getHeight() ?? 0)) / 2);
        trans = false;
        var (x, y) = pointOf(GameCanvas.loadmap.idMap) ?? (1, 1);
        (mfx, mfy) = (x + dx, y + dy);
        view.setAll(Extent - GameCanvas.w, Extent - GameCanvas.h, 0, 0);
        lookAtCursor();
    }

    public override void keyBack() => close();

    public override void update() => GameScreen.gI().update();

    public override void updatekey()
    {
        base.updatekey();
        view.UpdateCamera();
        var (x, y) = (mfx, mfy);
        y = isHeld(2, GameCanvas.KEY_UP) ? Math.Max(dy - Margin, y - CursorStep) : y;
        y = isHeld(8, GameCanvas.KEY_DOWN) ? Math.Min(dy + CursorBottom, y + CursorStep) : y;
        x = isHeld(4, GameCanvas.KEY_LEFT) ? Math.Max(dx - Margin, x - CursorStep) : x;
        x = isHeld(6, GameCanvas.KEY_RIGHT) ? Math.Min(dx + CursorRight, x + CursorStep) : x;
        if ((x, y) != (mfx, mfy))
        {
            (mfx, mfy) = (x, y);
            lookAtCursor();
        }
    }

    public override void updatePointer()
    {
        base.updatePointer();
        if (GameCanvas.isPointerDown)
        {
            drag();
        }
        else if (trans)
        {
            trans = false;
            if (Math.Abs(GameCanvas.px - GameCanvas.pxLast) <= TapReach && Math.Abs(GameCanvas.py - GameCanvas.pyLast) <= TapReach)
            {
                (mfx, mfy) = (view.xCam + GameCanvas.pxLast - TapOffset, view.yCam + GameCanvas.pyLast - TapOffset);
                mpoint = findMapNearestPoint();
            }
        }
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0, g);
        g.translate(Margin - view.xCam, Margin - view.yCam);
        g.drawImage(imgMap, dx, dy, 0, mGraphics.isTrue);
        var here = GameCanvas.loadmap.idMap;
        var labelled = 0;
        if (pointOf(here) is var (x, y))
        {
            g.drawRegion(imgFocusMap, 0, GameCanvas.gameTick % 3 * 10, 10, 10, 0, x + dx, y + dy, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
            labelled = y - LabelRise;
            paintName(g, here, labelled);
        }

        if (pointOf(mpoint) is var (xPoint, yPoint))
        {
            if (mpoint != here)
            {
                paintName(g, mpoint, beside(yPoint, labelled));
            }

            g.drawRegion(MainTabNew.imgTab[5], 0, 0, 10, 10, 0, xPoint + dx - 9, yPoint + dy, 0, mGraphics.isTrue);
        }

        base.paint(g);
    }

    /// <summary>A name stands over its point, unless that of the player's map is there.</summary>
    private static int beside(int y, int labelled)
    {
        var line = y - LabelRise;
        if (labelled < line && line <= labelled + LabelRoom)
        {
            line = y + LabelRise;
        }

        return labelled - LabelHeight <= line && line < labelled ? line - LabelNudge : line;
    }

    /// <summary>Where a map lies on the picture of the world, if it does.</summary>
    public static (int x, int y)? pointOf(int map) => (uint)map < (uint)points.Length ? points[map] : null;

    private static bool isHeld(int digit, int arrow) => GameCanvas.keyMyHold[digit] || GameCanvas.keyMyHold[arrow];

    private void paintName(mGraphics g, int map, int line)
    {
        if ((uint)map >= (uint)T.mapName.Length)
        {
            return;
        }

        var x = points[map].x;
        var align = x < 100 ? mFont.LEFT : x <= 200 ? mFont.CENTER : mFont.RIGHT;
        // A black rim on every side keeps it readable over snow and sand.
        foreach (var (right, down) in rim)
        {
            mFont.tahoma_7b_black.drawString(g, T.mapName[map], x + dx + right, line + dy + down, align, mGraphics.isTrue);
        }

        mFont.tahoma_7b_yellow.drawString(g, T.mapName[map], x + dx, line + dy, align, mGraphics.isTrue);
    }

    private void lookAtCursor()
    {
        view.moveCamera(mfx - GameCanvas.hw, mfy - GameCanvas.hh);
        mpoint = findMapNearestPoint();
    }

    private int findMapNearestPoint() =>
        Array.FindIndex(points, point => Math.Abs(point.x + dx - mfx) < Reach && Math.Abs(point.y + dy - mfy) < Reach);

    private void drag()
    {
        if (trans)
        {
            view.setCameraWithLim(view.xCam + lastX - GameCanvas.px, view.yCam + lastY - GameCanvas.py);
        }
        else if (GameCanvas.py >= GameCanvas.h - cmdH)
        {
            return;
        }

        trans = true;
        (lastX, lastY) = (GameCanvas.px, GameCanvas.py);
    }

    private void close()
    {
        imgMap = null;
        GameScreen.gI().Show();
    }
}
