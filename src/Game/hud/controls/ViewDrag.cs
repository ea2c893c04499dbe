namespace Vardeen.Hud.Controls;

/// <summary>The player drags the view over the map; some time after the last drag it returns.</summary>
internal static class ViewDrag
{
    private const int Start = 36, StepsToReturn = 40;

    public static void update()
    {
        if (!PaintInfoGameScreen.isLevelPoint || GameCanvas.currentScreen != GameCanvas.game)
        {
            return;
        }

        if (GameCanvas.isPointerMove)
        {
            var (dx, dy) = (GameCanvas.px - GameCanvas.pxLast, GameCanvas.py - GameCanvas.pyLast);
            GameScreen.isMoveCamera |= Math.Abs(dx) > Start || Math.Abs(dy) > Start;
            (GameScreen.xMoveCam, GameScreen.yMoveCam) = (dx, dy);
            GameScreen.timeResetCam = StepsToReturn;
        }
        else if (GameCanvas.isPointerDown)
        {
            (GameScreen.xCur, GameScreen.yCur) = (MainScreen.cameraMain.xCam, MainScreen.cameraMain.yCam);
            GameScreen.xMoveCam = GameScreen.yMoveCam = 0;
        }
    }
}
