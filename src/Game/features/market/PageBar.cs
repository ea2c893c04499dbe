/*
 * Holds the page number of a list, draws it between two buttons and turns taps into steps. Pages
 * count from 0 inside and from 1 in the text. takeTap doesn't turn the page: the owner passes the
 * new number to set. With fewer than two pages nothing is drawn and no tap is taken.
 */
namespace Vardeen.Features.Market;

/// <summary>Two buttons with the number of the page between them, for lists of more than one page.</summary>
internal sealed class PageBar(int x, int y)
{
    public const int Width = 166, Height = 16;

    private const int Button = 58, Next = 108, Middle = 83;
    private const int Usable = 0xA89982, Unusable = 0x8E8C87, Edge = 0x706354;

    private string text = "";

    public int page { get; private set; }

    public int pages { get; private set; } = 1;

    public void set(int page, int pages)
    {
        // Comes first, since Clamp throws when its upper bound is below 0. set(7, 3) gives page 2
        // and the text 3/3.
        pages = Math.Max(1, pages);
        page = Math.Clamp(page, 0, pages - 1);
        if (text == "" || page != this.page || pages != this.pages)
        {
            (this.page, this.pages) = (page, pages);
            text = $"{page + 1}/{pages}";
        }
    }

    /// <summary>Whether there is a page that many further on.</summary>
    public bool has(int step) => page + step >= 0 && page + step < pages;

    /// <summary>How many pages a tap turns: 0 without one.</summary>
    public int takeTap()
    {
        if (pages < 2 || !GameCanvas.takeTap(x, y, Width, Height))
        {
            return 0;
        }

        // A tap between the buttons, such as at x + 80, is used up but turns nothing, as does a
        // button with no page behind it.
        var step = GameCanvas.px <= x + Button ? -1 : GameCanvas.px >= x + Next ? 1 : 0;
        return has(step) ? step : 0;
    }

    public void paint(mGraphics g)
    {
        if (pages < 2)
        {
            return;
        }

        paintButton(g, x, "Quay lại", has(-1));
        paintButton(g, x + Next, "Kế tiếp", has(1));
        mFont.tahoma_7b_black.drawString(g, text, x + Middle, y + 3, mFont.CENTER, mGraphics.isFalse);
    }

    private void paintButton(mGraphics g, int left, string caption, bool isUsable)
    {
        AvMain.fill(left, y, Button, Height, isUsable ? Usable : Unusable, g);
        g.setColor(Edge);
        g.drawRect(left, y, Button, Height, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, caption, left + Button / 2, y + 3, mFont.CENTER, mGraphics.isFalse);
    }
}
