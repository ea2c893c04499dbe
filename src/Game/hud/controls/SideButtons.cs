namespace Vardeen.Hud.Controls;

/// <summary>The round buttons at the edges: character window, chat, next page of quick slots, next target, quick menu.</summary>
internal sealed class SideButtons(PaintInfoGameScreen hud)
{
    private const int Character = 0, Chat = 1, NextTarget = 3, FirstCode = 100;
    private const int LastNewcomer = 10, LongPressMillis = 500, FillDelayMillis = 99;

    /// <summary>When the chat button was pressed, -1 while it isn't, and how far its face has filled since.</summary>
    private long timeDownChat = -1;
    private int hClip;

    /// <summary>Whether the press on the chat button that is ending was a long one.</summary>
    public bool isLongPress => timeDownChat != -1 && mSystem.currentTimeMillis() - timeDownChat > LongPressMillis;

    /// <summary>The button at the pointer lights up, and the chat button begins to fill.</summary>
    public void update()
    {
        if (GameCanvas.isPointerSelect)
        {
            return;
        }

        var pressed = GameCanvas.isPointerDown ? at(4) : -1;
        if (pressed != -1)
        {
            PaintInfoGameScreen.press(FirstCode + pressed);
        }

        if (pressed != Chat)
        {
            endPress();
        }
        else if (timeDownChat == -1)
        {
            timeDownChat = mSystem.currentTimeMillis();
        }
    }

    public bool tap()
    {
        var button = at(2);
        if (button == -1)
        {
            return false;
        }

        GameCanvas.takeTap();
        hud.selectPointer(button);
        endPress();
        return true;
    }

    public void paint(mGraphics g)
    {
        for (var i = 0; i < PaintInfoGameScreen.imgOther.Length; i++)
        {
            if (!isThere(i) || (i == Character && GameScreen.player.Lv > LastNewcomer))
            {
                continue;
            }

            var (x, y) = (PaintInfoGameScreen.mPosOther[i][0], PaintInfoGameScreen.mPosOther[i][1]);
            var (w, h) = (PaintInfoGameScreen.mSizeImgOther[i][0], PaintInfoGameScreen.mSizeImgOther[i][1]);
            var isPressed = i != Chat && PaintInfoGameScreen.isPressed(FirstCode + i);
            g.drawRegion(PaintInfoGameScreen.imgOther[i], 0, isPressed ? h : 0, w, h, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
            if (i == Chat)
            {
                paintFill(g, x, y, w, h);
            }
        }
    }

    private void paintFill(mGraphics g, int x, int y, int w, int h)
    {
        if (timeDownChat == -1 || mSystem.currentTimeMillis() - timeDownChat <= FillDelayMillis)
        {
            return;
        }

        hClip = Math.Min(h, hClip + (GameCanvas.gameTick % 2 == 0 ? 1 : 0));
        g.drawRegion(PaintInfoGameScreen.imgOther[Chat], 0, h, w, hClip, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
    }

    private void endPress()
    {
        timeDownChat = -1;
        hClip = 0;
    }

    private static bool isThere(int button) => button != NextTarget || !PaintInfoGameScreen.isLevelPoint;

    private static int at(int margin)
    {
        for (var i = 0; i < PaintInfoGameScreen.mPosOther.Length; i++)
        {
            var (corner, size) = (PaintInfoGameScreen.mPosOther[i], PaintInfoGameScreen.mSizeImgOther[i]);
            if (isThere(i) && GameCanvas.isPoint(corner[0] - margin, corner[1] - margin, size[0] + 2 * margin, size[1] + 2 * margin))
            {
                return i;
            }
        }

        return -1;
    }
}
