/*
 * Handles drawing, keys and taps for a fixed number of setting rows, while the derived class
 * supplies names, values, stepping and what Ok does. A derived class opens itself through open,
 * which sizes the dialog by the number of rows. No value is stored here: paint asks for label and
 * value each time, so a change shows at the next paint.
 */
namespace Vardeen.Ui.Panels;

/// <summary>Rows of settings whose values the player steps through.</summary>
public abstract class SettingsPanel(MsgDialog dialog, int rows) : DialogPanel(dialog)
{
    /// <summary>
    /// The row that the pointer marks and that the left and right keys change.
    /// </summary>
    private int chosen;

    /// <summary>The name of a row's setting.</summary>
    protected abstract string label(int row);

    /// <summary>Null for a row that says everything in its name.</summary>
    protected abstract string? value(int row);

    /// <summary>Steps a value back (-1) or forward (1). A tap can only step forward, so after the last value it starts again.</summary>
    protected abstract void change(int row, int by, bool isTap);

    /// <summary>
    /// Ok runs this alone, so the override has to store the settings and close the dialog itself.
    /// </summary>
    protected abstract void confirm();

    protected void open(string title, int width)
    {
        this.title = title;
        // The extra row is the title's, matching the row + 1 in yRow.
        centre(Math.Min(GameCanvas.w, width), hPlus + (rows + 1) * GameCanvas.hCommand - 5);
        dialog.addButton(new iCommand("Ok", confirm));
        dialog.setPosCmdNew(0);
        dialog.addCloseImage();
    }

    public override void paint(mGraphics g)
    {
        paintForm(g);
        for (var row = 0; row < rows; row++)
        {
            paintRow(g, label(row), value(row), x + 20, yRow(row));
        }

        paintPointer(g, x + 18, yRow(chosen) + 6);
    }

    public override void updateKeys()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        chosen = AvMain.resetSelect(chosen + by, rows - 1, true);
        by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        // A step of 0 mustn't reach change: PotionsPanel would take it for a step back and set its
        // order to 0.
        if (by != 0)
        {
            change(chosen, by, false);
        }
    }

    public override void updatePointer()
    {
        for (var row = 0; row < rows; row++)
        {
            // The area starts 4 above the text and spans the whole width, so a tap anywhere along
            // the row counts.
            if (GameCanvas.takeTap(x, yRow(row) - 4, w, 20))
            {
                chosen = row;
                change(row, 1, true);
                playTap();
            }
        }
    }

    private int yRow(int row) => y + (row + 1) * GameCanvas.hCommand + 11;

    private static void paintRow(mGraphics g, string label, string? value, int x, int y)
    {
        var font = mFont.tahoma_7_white;
        font.drawString(g, label, x, y, mFont.LEFT, mGraphics.isFalse);
        if (value == null)
        {
            return;
        }

        // x moves along as each piece is drawn. A label that ends in a space already has its gap;
        // others get 3 pixels.
        x += font.getWidth(label) + (label.EndsWith(' ') ? 0 : 3);
        font.drawString(g, "< ", x, y, mFont.LEFT, mGraphics.isFalse);
        x += font.getWidth("< ");
        mFont.tahoma_7_yellow.drawString(g, value, x, y, mFont.LEFT, mGraphics.isFalse);
        font.drawString(g, " >", x + font.getWidth(value), y, mFont.LEFT, mGraphics.isFalse);
    }
}
