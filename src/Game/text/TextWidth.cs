namespace Vardeen.Text;

/// <summary>The width of a text, measured again only when the text or its font changes.</summary>
internal struct TextWidth
{
    private mFont? font;
    private string? text;
    private int width;

    public int of(mFont font, string text)
    {
        if (font != this.font || !ReferenceEquals(text, this.text))
        {
            (this.font, this.text) = (font, text);
            width = font.getWidth(text);
        }

        return width;
    }
}
