/*
 * Feeds input to the popup menu, one step at a time. An open box takes over both halves of the
 * step; otherwise updateMenu scrolls and performs a row chosen earlier, and then updateMenuKey
 * reads keys and gestures. A pointer choice only sets waitToPerform, which the next updateMenu
 * counts down, whereas the confirm key performs at once.
 */
namespace Vardeen.Ui;

public sealed partial class Menu2
{
    public override void takeInput()
    {
        updateMenu();
        updateMenuKey();
    }

    public void updateMenu()
    {
        if (box != null)
        {
            box.update();
            return;
        }

        rows.moveCamera();
        if (waitToPerform > 0 && --waitToPerform == 0)
        {
            performSelected();
            return;
        }

        updatePointer();
    }

    public void updateMenuKey()
    {
        if (box != null)
        {
            box.updateKeys();
            return;
        }

        if (isGiaotiep)
        {
            updateFocus();
        }

        if (ListKeys.up() || ListKeys.left())
        {
            rows.moveSelection(-1, true);
        }
        else if (ListKeys.down() || ListKeys.right())
        {
            rows.moveSelection(1, true);
        }
        else if (ListKeys.confirm() || ListKeys.leftSoft())
        {
            performSelected();
            return;
        }

        if (rows.update_Pos_UP_DOWN() != Gesture.None)
        {
            // One step later, so that the chosen row is seen.
            waitToPerform = 1;
        }
        else if (GameCanvas.isPointerSelect && !GameCanvas.isPoint(menuX - 5, menuY - hPlus - 5, w + 10, hPlus + menuH + 10))
        {
            doCloseMenu();
            return;
        }

        updatekey();
    }

    private void performSelected()
    {
        // Closes before performing, so that a command that opens another menu isn't closed again
        // by this one. With nothing selected the menu just closes.
        isShowMenu = false;
        if (menuSelectedItem >= 0)
        {
            // The last row reaches down to the frame.
            menuItems.elementAt(Math.Min(menuSelectedItem, menuItems.size() - 1))?.performRow();
        }
    }

    // Left and right, or the arrows of the band, choose among the actors.
    private void updateFocus()
    {
        var by = 0;
        // Centres a 28 pixel square on the actor band: with rows of 32 it spans menuY - 30 to
        // menuY - 2.
        var y = menuY + GameCanvas.hCommand + menuW / 2 - hPlus - 14;
        if (ListKeys.left())
        {
            by = -1;
        }
        else if (ListKeys.right())
        {
            by = 1;
        }
        else if (GameCanvas.takeTap(menuX - 1, y, 28, 28))
        {
            by = -1;
        }
        else if (GameCanvas.takeTap(menuX + w - 27, y, 28, 28))
        {
            by = 1;
        }

        if (by != 0)
        {
            SelectFocus = resetSelect(SelectFocus + by, vecFocus!.size() - 1, true);
            // Must follow SelectFocus, since the band paints its name and avatar from objSelect.
            objSelect = vecFocus.elementAt(SelectFocus);
        }
    }
}
