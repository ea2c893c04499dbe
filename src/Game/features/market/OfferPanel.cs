/*
 * Shows one offer as scrolling text with two buttons under it. The constructor turns the offer
 * into lines once and works out from their number how far the text can scroll. updatePointer and
 * update drive the scrolling, and paint shifts the text by it. The panel doesn't act on its
 * buttons: tapBuy and tapClose only report a hit, and the owner then calls ask, which sends the
 * request after the player confirms.
 */
namespace Vardeen.Features.Market;

/// <summary>All that is known of one offer, with a button to buy it, or to take back one's own.</summary>
internal sealed class OfferPanel
{
    private const int Buy = 2, Frame = 10, TextTop = 25, TextBottom = 45, HeadHeight = 36, ButtonWidth = 55, ButtonHeight = 16;
    private const int Paper = 0x4B3428, Edge = 0x706354, BuyColor = 0x55FF55, CloseColor = 0xA89982;

    public const string TakeBack = "Lấy về";

    private readonly int x, y, w, h;
    private readonly MainItem item;
    private readonly (string text, mFont font)[] lines;
    private readonly ListNew scroll;

    public OfferPanel(MainItem item, int x, int y, int w, int h)
    {
        (this.item, this.x, this.y, this.w, this.h) = (item, x, y, w, h);
        lines = [.. describe(item)];
        var height = HeadHeight + lines.Length * GameCanvas.hText;
        // The last argument is how much of the text doesn't fit. With h 200 the view is 130 high;
        // ten lines of 12 under the head make 156, so 26 are left to scroll.
        scroll = new ListNew(x + Frame, y + TextTop, w - 2 * Frame, textHeight, GameCanvas.hText, lines.Length, height - textHeight);
    }

    private string verb => isOwn(item) ? TakeBack : "Mua";

    private int middle => x + w / 2;

    public int yButtons => y + h - 27;

    private int textHeight => h - TextTop - TextBottom;

    /// <summary>Whoever takes back their own offer pays nothing.</summary>
    public static bool isOwn(MainItem item) => item.nameSeller == GameScreen.player.name;

    public void ask(Action buyer)
    {
        var id = item.marketId;
        var price = isOwn(item) ? "Không mất Coin" : $"Giá: {MainItem.getDotNumber(item.priceItem)} Coin";
        // Taking back sends the same Buy action as buying; only the wording differs. Nothing is
        // sent unless the player confirms.
        GameCanvas.start_Left_Dialog($"Xác nhận {verb.ToLowerInvariant()}\n{item.itemName}\n{price} ?", new iCommand(verb, () =>
        {
            // Closed before buyer runs, so that a dialog opened by buyer isn't the one that gets
            // closed.
            GameCanvas.end_Top_Dialog();
            buyer();
            GlobalService.gI().Send_BlackMarket_Action(Buy, id, 0);
        }));
    }

    /// <summary>
    /// The offsets -100 here and +45 in tapClose are repeated in paint and have to change with it.
    /// </summary>
    public bool tapBuy() => GameCanvas.takeTap(middle - 100, yButtons, ButtonWidth, ButtonHeight);

    public bool tapClose() => GameCanvas.takeTap(middle + 45, yButtons, ButtonWidth, ButtonHeight);

    public void updatePointer() => scroll.update_Pos_UP_DOWN();

    public void update() => scroll.moveCamera();

    public void paint(mGraphics g)
    {
        AvMain.paintDialogNew(g, x + Frame, y + 5, w - 2 * Frame, h - 10, 0);
        AvMain.fill(x + 16, y + 21, w - 32, h - 32, Paper, g);
        mFont.tahoma_7b_yellow.drawString(g, "CHI TIẾT VẬT PHẨM", middle, y + 9, mFont.CENTER, mGraphics.isFalse);
        g.setClip(x + 18, y + TextTop, w - 36, textHeight);
        // cmx is used as a vertical distance: scrolled by 26, the text starts 26 higher, and the
        // clip hides what sticks out.
        paintText(g, y + TextTop - scroll.cmx);
        GameCanvas.resetTrans(g);
        paintButton(g, middle - 100, BuyColor, verb);
        paintButton(g, middle + 45, CloseColor, "Đóng");
    }

    private static IEnumerable<(string, mFont)> describe(MainItem item)
    {
        // Above all whose class it is for.
        for (var i = 0; i < item.mPlusContent?.Length; i++)
        {
            // Colours may be missing or fewer than the lines: with three lines and two colours the
            // third line takes colour 0.
            yield return (item.mPlusContent[i], ItemPopup.fontOf(item.mPlusColor?.ElementAtOrDefault(i) ?? 0));
        }

        for (var i = 0; i < item.mcontent?.Length; i++)
        {
            yield return (item.mcontent[i], ItemPopup.fontOf(item.mColor?.ElementAtOrDefault(i) ?? 0));
        }

        yield return ($"Giá bán: {MainItem.getDotNumber(item.priceItem)} Coin", mFont.tahoma_7_yellow);
        yield return ("Người bán: " + item.nameSeller, mFont.tahoma_7_white);
        if (item.numPotion > 1)
        {
            yield return ($"Số lượng: {item.numPotion}", mFont.tahoma_7_white);
        }
    }

    private void paintText(mGraphics g, int top)
    {
        item.paintItem(g, x + 36, top + 17, 30, 0, 0);
        MainTabNew.setTextColorName(item.colorNameItem).drawString(g, item.itemName, x + 58, top + 10, mFont.LEFT, mGraphics.isTrue);
        g.setColor(Edge);
        g.fillRect(x + 18, top + 33, w - 41, 1, mGraphics.isTrue);
        for (var i = 0; i < lines.Length; i++)
        {
            // HeadHeight keeps the lines clear of the picture, the name and the rule at 33. The
            // constructor counts the same height into the scrolling.
            lines[i].font.drawString(g, lines[i].text, x + 23, top + HeadHeight + i * GameCanvas.hText, mFont.LEFT, mGraphics.isTrue);
        }
    }

    private void paintButton(mGraphics g, int left, int color, string caption)
    {
        AvMain.fill(left, yButtons, ButtonWidth, ButtonHeight, color, g);
        g.setColor(Edge);
        g.drawRect(left, yButtons, ButtonWidth, ButtonHeight, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, caption, left + ButtonWidth / 2, yButtons + 3, mFont.CENTER, mGraphics.isFalse);
    }
}
