/*
 * Plays the open market against the practice server: buying, selling and taking an offer back,
 * with checks on the coins and the bag at the end. Each test enters the world and calls open,
 * which waits for the visitor before asking for the market. Keys drive the screens as a player
 * would, and the server's word "muatranh" buys an offer as a rival so that offers vanish or sales
 * are paid.
 */
using Vardeen.Features.Market;
using Vardeen.PracticeServer.Goods;

namespace Vardeen.Game.Tests.Features;

/// <summary>The open market, against the practice server.</summary>
[Collection("game")]
public sealed class MarketTests : PracticeTests
{
    [Fact]
    public void AnOfferIsBoughtOnceAndOneThatIsGoneCostsNothing()
    {
        enterWorld("bahiepsi");
        open();
        var coins = Player.accountCoin;
        press(Key.Down);
        press(Key.Return);
        press(Key.Return);
        // The rival buys while the confirmation is still open, so the Return below confirms an
        // offer that no longer exists. It must be refused with the coins unchanged.
        server.inTurn(() => server.words["muatranh"](server.visitors.First(), []));
        Assert.NotNull(GameCanvas.currentDialog);
        press(Key.Return);
        play(() => text.Contains("người khác mua", StringComparison.Ordinal));
        Assert.Equal(coins, Player.accountCoin);
        press(Key.Return);

        press(Key.Down);
        press(Key.Return);
        press(Key.Return);
        press(Key.Return);
        // A hurried player goes on pressing before the answer has come.
        press(Key.Return);
        // The extra press falls between the order and its answer, and must not open another
        // question.
        Assert.Null(GameCanvas.currentDialog);
        play(() => Player.accountCoin < coins);

        // Whoever has just left may come back at once.
        press(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
        open();
    }

    [Fact]
    public void WhatIsSoldIsWhatWasChosenWhateverLeavesTheBag()
    {
        enterWorld("bahiepsi");
        open();
        press(Key.Left);
        press(Key.Right);
        press(Key.Right);
        var pieces = Item.VecInvetoryPlayer;
        // The second piece of equipment is the chosen one. Removing the first moves it up a place,
        // so a choice remembered by position would now point at something else.
        var chosen = Enumerable.Range(0, pieces.size()).Select(i => pieces.elementAt(i)!).Where(item => item.ItemCatagory == MainObject.CAT_ITEM).ElementAt(1);
        pieces.removeElement(Enumerable.Range(0, pieces.size()).Select(i => pieces.elementAt(i)!).First(item => item.ItemCatagory == MainObject.CAT_ITEM));
        press(Key.Return);
        play(() => GameCanvas.subDialog != null);
        press(Key.Return);
        // Compared by reference, so another piece with the same properties does not count as the
        // chosen one.
        play(() => !Enumerable.Range(0, pieces.size()).Any(i => pieces.elementAt(i) == chosen));
        Assert.IsType<BlackMarketScreen>(GameCanvas.currentScreen);
    }

    [Fact]
    public void WhoeverSellsIsPaid()
    {
        enterWorld("bahiepsi");
        open();
        var character = server.visitors.Single().character;
        GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_POTION, 11, 3);
        play(() => GameCanvas.subDialog != null);
        press(Key.Return);
        // Three of the potions leave the bag when they are offered and 17 remain, so the character
        // started with 20.
        play(() => character.bag.count(Thing.potion(11)) == 17);
        // Read after the offer is placed and before the rival buys, so the 19 is the payment
        // alone.
        var coins = character.coins;
        server.inTurn(() => server.words["muatranh"](server.visitors.Single(), []));
        play(() => Player.accountCoin == coins + 19);
    }

    [Fact]
    public void OnesOwnOfferIsTakenBackInItsOwnWords()
    {
        enterWorld("bahiepsi");
        open();
        var character = server.visitors.Single().character;
        // Both are read before the offer is made, because at the end the potions must be back and
        // the coins the same.
        var (coins, things) = (character.coins, character.bag.count(Thing.potion(11)));
        GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_POTION, 11, 3);
        play(() => GameCanvas.subDialog != null);
        press(Key.Return);
        // What is answered next comes after the offers.
        Player.PointArena = -1;
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        play(() => Player.PointArena >= 0);
        press(Key.Down);
        // The caption of the middle command shows that the selected offer is the player's own, so
        // the presses below take it back and do not buy it.
        play(() => GameCanvas.currentScreen!.center!.caption == "Lấy về");
        press(Key.Return);
        press(Key.Return);
        Assert.Matches("lấy về .+ Không mất Coin", text);
        press(Key.Return);
        play(() => character.bag.count(Thing.potion(11)) == things);
        Assert.Equal(coins, character.coins);
    }

    private static string text => string.Join(' ', GameCanvas.currentDialog?.strinfo ?? []);

    private void open()
    {
        // The request is sent only once the server has a visitor, as the client may show the world
        // earlier than that.
        play(() => server.visitors.Any());
        GlobalService.gI().Send_BlackMarket_Action(0, 0, 0);
        play(() => GameCanvas.currentScreen is BlackMarketScreen);
    }
}
