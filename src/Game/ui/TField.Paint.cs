namespace Vardeen.Ui;

public sealed partial class TField
{
    private const int TextGapX = 8, CaretRoom = 12;
    private const int BlinkPaints = 60, DarkPaints = 13;

    // What is painted, kept until the text or the caret changes.
    private string? shownText;
    private int shownCaret;
    private string paintedText = "";
    private int paintedFrom, caretX;
    private int timeFocus;

    public override void paint(mGraphics g)
    {
        refresh();
        timeFocus = (timeFocus + 1) % BlinkPaints;
        paintRectText(g, x, y, width, height + 2, isFocus);

        var isEmpty = text.Length == 0;
        var font = isEmpty && !isFocus ? mFont.tahoma_8b_brown : mFont.tahoma_8b_black;
        var yText = y + height / 2 - 5 + (inputType == INPUT_TYPE_PASSWORD && !isEmpty ? 3 : 0);
        font.drawString(g, isEmpty ? strnull : paintedText, x + TextGapX, yText, mFont.LEFT, mGraphics.isTrue);
        if (isFocus && timeFocus >= DarkPaints)
        {
            g.setColor(0);
            g.fillRect(x + TextGapX - 1 + caretX, y + height / 2 - 7, 1, 14, mGraphics.isTrue);
        }
    }

    // Cuts the text to the characters that fit, so that the caret is among them.
    private void refresh()
    {
        if (ReferenceEquals(shownText, text) && shownCaret == caretPos)
        {
            return;
        }

        shownText = text;
        shownCaret = caretPos;

        var font = mFont.tahoma_8b_black;
        var whole = inputType == INPUT_TYPE_PASSWORD ? new string('*', text.Length) : text;
        var room = width - CaretRoom;
        // The caret isn't left of the picture nor right of it, and no room stays empty while there is more on the left.
        paintedFrom = Math.Clamp(paintedFrom, caretPos - font.fontS.lettersThatFit(whole, caretPos, room, isBackwards: true), caretPos);
        paintedFrom = Math.Min(paintedFrom, whole.Length - font.fontS.lettersThatFit(whole, whole.Length, room, isBackwards: true));
        var end = Math.Max(caretPos, paintedFrom + font.fontS.lettersThatFit(whole, paintedFrom, room));
        paintedText = whole[paintedFrom..end];
        caretX = font.getWidth(whole[paintedFrom..caretPos]);
    }
}
