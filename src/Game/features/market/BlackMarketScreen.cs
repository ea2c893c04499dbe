namespace Vardeen.Features.Market;

/// <summary>
/// The open market, where players sell to each other for Coin while they do something else. Every page that the server
/// sends is shown; it decides what is sold.
/// </summary>
public sealed class BlackMarketScreen : MainScreen
{
    private const int WidestWindow = 400, HighestWindow = 280, Paper = 0xD8BA89;

    private readonly int x, y, w, h;
    private readonly OfferList market;
    private readonly MarketBag bag;
    private OfferPanel? detail;
    private bool isBagFocused;
    private string owner = "";

    private BlackMarketScreen()
    {
        w = Math.Min(GameCanvas.w - 20, WidestWindow);
        h = Math.Min(GameCanvas.h - iCommand.hButtonCmd, HighestWindow);
        x = (GameCanvas.w - w) / 2;
        // The soft keys need their place under the window.
        y = Math.Max(0, Math.Min((GameCanvas.h - h) / 2, GameCanvas.h - iCommand.hButtonCmd - h));
        market = new OfferList(x + 8, y + 25, w / 2 - 11, h - 45);
        bag = new MarketBag(x + w / 2 + 2, y + 25, w / 2 - 10, h - 45);
        bag.update();
        right = new iCommand(T.close, keyBack);
        focus(isBag: false);
    }

    /// <summary>Where notices end: what stands under the offers gives way to them, the buttons of an offer don't.</summary>
    internal int bottom => detail?.yButtons ?? y + h;

    internal static void show(MarketPage page)
    {
        if (GameCanvas.currentScreen is not BlackMarketScreen screen)
        {
            if (GameCanvas.currentScreen is Buy_Sell_Screen)
            {
                return;
            }

            screen = new BlackMarketScreen();
            screen.Show(GameCanvas.currentScreen);
        }

        screen.owner = page.clanOwner == ""
            ? $"Chợ Trời tự do (Thuế: {page.tax}%)"
            : $"Chợ Trời thuộc sở hữu của Bang Hội {page.clanOwner} (Thuế: {page.tax}%)";
        screen.market.show(page);
        screen.detail = null;
    }

    public override void keyBack()
    {
        // A second click isn't meant for what appears now.
        GameCanvas.dropInput();
        if (detail != null)
        {
            detail = null;
        }
        else
        {
            TabScreenNew.showAgain(lastScreen);
        }
    }

    public override void update()
    {
        lastScreen?.update();
        bag.update();
        detail?.update();
        center!.caption = isBagFocused ? T.sell : market.isOwn ? OfferPanel.TakeBack : T.buy;
    }

    public override void updatePointer()
    {
        base.updatePointer();
        detail?.updatePointer();
        if (!GameCanvas.isPointerSelect)
        {
            return;
        }

        if (detail != null)
        {
            if (detail.tapBuy())
            {
                buy();
            }
            else if (detail.tapClose())
            {
                keyBack();
            }
        }
        else if (market.tap(look))
        {
            focus(isBag: false);
        }
        else if (bag.tap())
        {
            focus(isBag: true);
        }
    }

    /// <summary>Down leads to the offers and left to the bag; there the arrows go from one to the next.</summary>
    public override void updatekey()
    {
        bool up = ListKeys.up(), down = ListKeys.down(), left = ListKeys.left(), right = ListKeys.right();
        if (detail != null)
        {
            detail = down || left ? null : detail;
        }
        else if (isBagFocused ? down : left)
        {
            focus(!isBagFocused);
        }
        else if (isBagFocused && (left || right))
        {
            bag.move(right ? 1 : -1);
        }
        else if (!isBagFocused && (up || down))
        {
            market.move(down ? 1 : -1);
        }
        else if (!isBagFocused && right)
        {
            market.nextCategory();
        }

        base.updatekey();
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        GameCanvas.resetTrans(g);
        if (detail != null)
        {
            detail.paint(g);
        }
        else
        {
            paintDialogNew(g, x, y, w, h, 0);
            fill(x + 6, y + 22, w - 12, h - 28, Paper, g);
            mFont.tahoma_7b_yellow.drawString(g, "CHỢ TRỜI", x + w / 4, y + 8, mFont.CENTER, mGraphics.isFalse);
            market.paint(g, !isBagFocused);
            bag.paint(g, isBagFocused);
            if (!GameScreen.infoGame.hasNotices)
            {
                mFont.tahoma_7_black.drawString(g, owner, x + w / 2, y + h - 18, mFont.CENTER, mGraphics.isFalse);
            }
        }

        base.paint(g);
    }

    private void focus(bool isBag)
    {
        isBagFocused = isBag;
        center = isBag ? new iCommand(T.sell, sell) : new iCommand(T.buy, buy);
    }

    private void look(MainItem item)
    {
        GameCanvas.dropInput();
        detail = new OfferPanel(item, x, y, w, h);
    }

    private void buy()
    {
        if (detail != null)
        {
            // Nobody buys the same thing twice while the answer is on its way.
            detail.ask(() =>
            {
                detail = null;
                market.unselect();
            });
        }
        else if (market.selectedItem is { } item)
        {
            look(item);
        }
    }

    private void sell()
    {
        if (bag.selectedItem is { } item)
        {
            GlobalService.gI().Send_BlackMarket_Sell(bag.category, item.Id, 1);
        }
    }
}
