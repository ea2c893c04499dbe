namespace Vardeen.Hud.Controls;

/// <summary>The player drags the view over the map; some time after the last drag it returns.</summary>
internal sealed class ViewDrag
{
    private const int Start = 36, StepsToReturn = 40;

    /// <summary>Where the press began that the view goes by.</summary>
    private (int x, int y) start;

    public void update()
    {
        if (!PaintInfoGameScreen.isLevelPoint || GameCanvas.currentScreen != GameCanvas.game)
        {
            return;
        }

        // A hurried hand drags before a step has seen it press.
        if (start != (GameCanvas.pxLast, GameCanvas.pyLast) || (GameCanvas.isPointerDown && !GameCanvas.isPointerMove))
        {
            start = (GameCanvas.pxLast, GameCanvas.pyLast);
            (GameScreen.xCur, GameScreen.yCur) = (MainScreen.cameraMain.xCam, MainScreen.cameraMain.yCam);
            GameScreen.xMoveCam = GameScreen.yMoveCam = 0;
        }

        if (GameCanvas.isPointerMove)
        {
            var (dx, dy) = (GameCanvas.px - GameCanvas.pxLast, GameCanvas.py - GameCanvas.pyLast);
            GameScreen.isMoveCamera |= Math.Abs(dx) > Start || Math.Abs(dy) > Start;
            (GameScreen.xMoveCam, GameScreen.yMoveCam) = (dx, dy);
            GameScreen.timeResetCam = StepsToReturn;
        }
    }
}
