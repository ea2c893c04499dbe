/*
 * Turns keys and pointer gestures on a scrolling ListNew into performing commands of a vector
 * whose order matches the rows. The owner calls updateMenu once per step: it moves the camera,
 * reads the input and then counts down a chosen row's delay. The confirm key skips that delay.
 */
namespace Vardeen.Ui;

/// <summary>A scrolling list of commands: a tap or the confirm key performs a row.</summary>
public sealed class MainList
{
    // The lit row stays to be seen before the screen changes.
    private const int TapDelay = 5;

    private readonly ListNew list;
    private readonly mVector<iCommand> vecCmd;
    private int waitToPerform;

    public MainList(int x, int y, int maxW, int maxH, int itemH, int maxSize, int limX, int value, mVector<iCommand> vec)
    {
        list = new ListNew(x, y, maxW, maxH, itemH, maxSize, limX) { selectsByPointer = true, value = value };
        vecCmd = vec;
    }

    /// <summary>Selected row, -1 for none.</summary>
    public int value
    {
        get => list.value;
        set => list.value = value;
    }

    public int cmx => list.cmx;

    public void updateMenu()
    {
        list.moveCamera();
        updateMenuKey();
        // Runs after the gesture is read, so a tap's 5 is already 4 at the end of its own step and
        // the row is performed four steps later, while a hold's 1 reaches 0 at once. The row is
        // looked up only then, so a selection moved meanwhile decides which command runs.
        if (waitToPerform > 0 && --waitToPerform == 0 && vecCmd.elementAt(value) is { } cmd)
        {
            cmd.performRow();
        }
    }

    private void updateMenuKey()
    {
        if (ListKeys.up() || ListKeys.left())
        {
            list.moveSelection(-1, true);
        }
        else if (ListKeys.down() || ListKeys.right())
        {
            list.moveSelection(1, true);
        }

        if (ListKeys.confirm() && vecCmd.elementAt(value) is { } cmd)
        {
            cmd.performRow();
        }

        switch (list.update_Pos_UP_DOWN())
        {
            case Gesture.Tap:
                waitToPerform = TapDelay;
                break;
            case Gesture.Hold:
                waitToPerform = 1;
                break;
        }
    }
}
