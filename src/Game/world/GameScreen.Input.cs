namespace Vardeen.World;

// Keys and taps. The world asleep takes only what wakes it.
public partial class GameScreen
{
    public override void keyPress(int keyCode)
    {
        if (isSleepMode)
        {
            wake();
        }
    }

    public override void updatekey()
    {
        if (isSleepMode)
        {
            return;
        }

        if (!Player.isLockKey)
        {
            base.updatekey();
        }

        if (!EstateView.UpdateFishingLock())
        {
            player.updateKey();
        }
    }

    public override void updatePointer()
    {
        if (isSleepMode)
        {
            if (GameCanvas.isPointerClick || GameCanvas.isPointerDown)
            {
                wake();
            }

            return;
        }

        if (timePaintCmdGiaotiep > 0)
        {
            cmdGiaotiep.updatePointer();
        }

        base.updatePointer();
        infoGame.updatePoiterAll();
    }

    private static void wake()
    {
        isSleepMode = GameCanvas.isPointerClick = GameCanvas.isPointerDown = false;
        GameCanvas.clearAll();
    }
}
