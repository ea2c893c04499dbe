namespace Vardeen.Ui;

/// <summary>Base of what the canvas shows in its two dialog slots.</summary>
public class MainDialog : AvMain
{
    public int xDia, yDia, wDia, hDia;
    public int type;
    public string[]? strinfo;

    /// <summary>A dialog that leaves this as it is has nothing to show, and must not keep the input from the game.</summary>
    public override void update() => closeDialog();

    public override void takeInput() => update();

    /// <summary>Empties the upper slot, or the lower one when that is the one in use.</summary>
    public static void closeDialog()
    {
        if (GameCanvas.currentDialog != null)
        {
            GameCanvas.currentDialog = null;
        }
        else
        {
            GameCanvas.subDialog = null;
        }
    }
}
