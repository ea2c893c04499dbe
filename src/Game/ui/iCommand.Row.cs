namespace Vardeen.Ui;

public partial class iCommand
{
    /// <summary>Performs the command as a row of a list or menu. The gesture that chose it ends here and taps nothing else.</summary>
    public void performRow()
    {
        if (action != null)
        {
            action.perform();
        }
        else if (Pointer != null)
        {
            Pointer.commandPointer(indexMenu, subIndex);
        }
        else
        {
            GameCanvas.currentScreen?.commandMenu(indexMenu, subIndex);
        }
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        GameCanvas.isPointerEnd = true;
        GameCanvas.isPointerSelect = false;
        mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
    }
}
