/*
 * Lays out and runs a conversation box at the bottom of the screen. The constructor measures the
 * speech first, because the height, the position, the running words and the answer grid all follow
 * from the line count. After that, each step advances the words and the grid, while keys move the
 * choice or perform it.
 */
namespace Vardeen.Ui.Menus;

/// <summary>Somebody speaks: the words come letter by letter, under the name and beside the portrait, over a grid of answers.</summary>
internal sealed class TalkBox : MenuBox
{
    private const int MostWidth = 300, Margin = 10, Gap = 20;

    public readonly RunWord words = new();

    private readonly ButtonGrid grid;
    private readonly int speakerId, archor;
    private readonly sbyte speakerKind;
    private readonly int x, y, w, h;

    public TalkBox(mVector<iCommand> answers, string speech, int speakerId, sbyte speakerKind, bool isQuest, int archor) : base(answers)
    {
        (this.speakerId, this.speakerKind, this.archor) = (speakerId, speakerKind, archor);
        w = Math.Min(GameCanvas.w - Margin, MostWidth);
        // Wrapped to the same width and font that the running words get below, so the box has room
        // for the full speech from the start.
        var lines = mFont.tahoma_7_white.splitFontArray(speech, w - 2 * Margin).Length;
        if (isQuest)
        {
            lines = Math.Max(lines, 2);
        }

        // Two answers share a row of 35 pixels: one or two take one row, three take two. With no
        // answers, -1 / 2 is 0, so one row is still reserved.
        h = ((answers.size() - 1) / 2 + 1) * (iCommand.hButtonCmd + 5) + GameCanvas.hText * (lines + 2) + 5;
        x = GameCanvas.hw - w / 2;
        y = GameCanvas.h - h - Margin;
        words.startDialogChain(speech, 0, x + Margin, y + GameCanvas.hText + Margin, w - 2 * Margin, mFont.tahoma_7_white);
        grid = new ButtonGrid(answers);
        grid.place(x + w / 2, y + h - iCommand.hButtonCmd + 7, Gap);
    }

    public override void update()
    {
        words.updateDlg();
        grid.updatePointer();
    }

    public override void updateKeys()
    {
        // Left and up win if an opposite key is also down.
        grid.choose(ListKeys.left() || ListKeys.up() ? -1 : ListKeys.right() || ListKeys.down() ? 1 : 0);
        if (ListKeys.confirm())
        {
            grid.performChosen();
        }
    }

    public override void paint(mGraphics g)
    {
        AvMain.paintDialog(g, x, y, w, h, 12);
        // Looked up at each repaint, so the box goes on without name and portrait when the speaker
        // can't be found.
        if (MainObject.get_Object(speakerId, speakerKind) is { } speaker)
        {
            speaker.paintBigAvatar(g, x + w - Margin, y);
            AvMain.Font3dWhite(g, speaker.name, x + 16, y + 8, mFont.LEFT);
        }

        words.paintText(g, archor);
        GameCanvas.resetTrans(g);
        grid.paint(g);
    }
}
