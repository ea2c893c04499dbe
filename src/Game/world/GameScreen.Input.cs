namespace Vardeen.World;

// Keys and taps. The world asleep takes none.
public partial class GameScreen
{
    public override void keyPress(int keyCode)
    {
        if (!isFree())
        {
            return;
        }
        else if (keyCode == MyKeyMap.Tab)
        {
            GameCanvas.currentDialog = new ChucNangDialog();
        }
        else if (keyCode == MyKeyMap.Equal)
        {
            GameCanvas.currentDialog = new AutoConfigDialog();
        }
    }

    /// <summary>Nothing is left to close, so the shortcuts open: among them is the way out.</summary>
    public override void keyBack()
    {
        if (isFree())
        {
            GameCanvas.menu2.setAt_Quick();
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
            return;
        }

        if (timePaintCmdGiaotiep > 0)
        {
            cmdGiaotiep.updatePointer();
        }

        base.updatePointer();
        infoGame.updatePoiterAll();
    }

    /// <summary>Neither a lesson nor a talk holds the player.</summary>
    private static bool isFree() => !Player.isLockKey && player.currentQuest == null;

    /// <summary>False when the world was awake.</summary>
    internal static bool wake()
    {
        var wasAsleep = isSleepMode;
        isSleepMode = false;
        return wasAsleep;
    }
}
