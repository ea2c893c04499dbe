namespace Vardeen.Hud.Notices;

/// <summary>
/// A click or a key that ordered something was heard, though its answer takes time. A wheel turns beside the pointer, or
/// where keys are used among the notices.
/// </summary>
internal static class WaitingSign
{
    private const int Size = 24, Height = 20, Width = 140, FromPointer = 20;
    private const int Wood = 0x2E1F18, Brass = 0xF2B52B;

    public static bool isNotice => isShown && GameCanvas.isPlayedByKeys;

    private static bool isShown => GlobalService.gI().isAwaited && GameCanvas.currentDialog is not MsgDialog;

    public static void paintAtPointer(mGraphics g)
    {
        if (isShown && !GameCanvas.isPlayedByKeys)
        {
            var (x, y) = (Math.Min(GameCanvas.xHover + FromPointer, GameCanvas.w - FromPointer), Math.Min(GameCanvas.yHover + FromPointer, GameCanvas.h - FromPointer));
            FeatureDialog.frame(g, x - Size / 2, y - Size / 2, Size, Size, Wood, Brass);
            paintWheel(g, x, y);
        }
    }

    public static void paintNotice(mGraphics g, int y)
    {
        var left = GameCanvas.hw - Width / 2;
        FeatureDialog.frame(g, left, y, Width, Height, Wood, Brass);
        paintWheel(g, left + Size / 2, y + Height / 2);
        mFont.tahoma_7_white.drawString(g, T.pleaseWait, GameCanvas.hw + Size / 4, y + 4, mFont.CENTER, mGraphics.isTrue);
    }

    private static void paintWheel(mGraphics g, int x, int y)
    {
        if (MsgDialog.fraWaiting is { nFrame: > 0 } wheel)
        {
            wheel.drawFrame(GameCanvas.gameTick % wheel.nFrame, x, y, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }
}
