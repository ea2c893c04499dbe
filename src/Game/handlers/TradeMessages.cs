/*
 * Carries out the server's messages about a trade with another player. The first byte tells the
 * kind: an invitation goes to SocialMessages, a beginning opens a new Buy_Sell_Screen, and other
 * kinds go to the trade that GameCanvas.buy_sell holds. That field links one message to the next:
 * beginTrade sets it and endTrade clears it, so news that comes while no trade is open is dropped.
 */
namespace Vardeen.Handlers;

/// <summary>The trade with another player.</summary>
internal static class TradeMessages
{
    public static void Buy_Sell(Message message)
    {
        const int invited = 0, begun = 1;
        var r = message.reader();
        var type = r.readByte();
        if (r.hasError)
        {
            return;
        }

        switch (type)
        {
            case invited:
                SocialMessages.invite(r, MainEvent.BUY_SELL, T.loimoigiaodich);
                break;
            case begun:
                beginTrade(r.readName());
                break;
            default:
                // What comes after its end is of no use.
                if (GameCanvas.buy_sell is { } trade)
                {
                    changeTrade(trade, type, r);
                }

                break;
        }
    }

    private static void beginTrade(string partner)
    {
        GameCanvas.buy_sell = new Buy_Sell_Screen();
        GameCanvas.buy_sell.setinfoBuySell(partner);
        GameCanvas.buy_sell.Show(GameCanvas.currentScreen);
    }

    private static void changeTrade(Buy_Sell_Screen trade, sbyte type, myReader r)
    {
        const int put = 2, taken = 3, locked = 4, confirmed = 5, calledOff = 6, partnersMoney = 7, ownMoney = 8, said = 9;
        switch (type)
        {
            case put or taken:
                var side = r.readByte();
                // The item is read only when the side is Own or Partner, and hasError is looked at
                // last because reading the item can set it too. Putting in and taking out share
                // this call, which tells them apart by the type.
                if (side is Buy_Sell_Screen.Own or Buy_Sell_Screen.Partner && TradedItemRecord.read(r) is { } item && !r.hasError)
                {
                    trade.setmItemOther(item, type, side);
                }

                break;
            // A var pattern matches whatever was read, so it only serves to read the value within
            // the condition. The read takes place once the type fits, and a value that was cut
            // short leaves the trade unchanged.
            case locked when r.readByte() is var locks && !r.hasError:
                trade.setLock(locks);
                break;
            case confirmed when r.readByte() is var result && !r.hasError:
                confirmTrade(trade, result);
                break;
            case calledOff:
                endTrade(trade, T.huygiaodich);
                break;
            case partnersMoney when r.readInt() is var money && !r.hasError:
                trade.moneyBuySell[Buy_Sell_Screen.Partner] = money;
                break;
            case ownMoney when r.readInt() is var money && !r.hasError:
                trade.moneyBuySell[Buy_Sell_Screen.Own] = money;
                break;
            case said:
                trade.strchat[Buy_Sell_Screen.Partner] = r.readChat();
                break;
        }
    }

    private static void confirmTrade(Buy_Sell_Screen trade, sbyte result)
    {
        const int waiting = 0, partnerAgreed = 1, done = 2;
        switch (result)
        {
            case waiting:
                trade.waitForPartner();
                GameCanvas.start_Ok_Dialog(T.xinchogiaodich + trade.nameBuy + T.xacnhangiaodich);
                break;
            case partnerAgreed:
                trade.typeActionBuySell = result;
                break;
            case done:
                endTrade(trade, T.giaodichthanhcong);
                break;
        }
    }

    /// <summary>Returns to what lay under the trade, unless another screen shows by now.</summary>
    private static void endTrade(Buy_Sell_Screen trade, string text)
    {
        // Once this is cleared, later news of the trade finds nothing to change. The screen itself
        // is compared through the parameter, which still holds it.
        GameCanvas.buy_sell = null;
        if (GameCanvas.currentScreen == trade)
        {
            TabScreenNew.showAgain(trade.lastScreen);
        }

        GameCanvas.start_Ok_Dialog(text);
    }
}
