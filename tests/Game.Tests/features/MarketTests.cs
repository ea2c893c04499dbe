using Vardeen.Features.Market;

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
        key(Key.Down);
        key(Key.Return);
        key(Key.Return);
        server.inTurn(() => server.words["muatranh"](server.visitors.First(), []));
        Assert.NotNull(GameCanvas.currentDialog);
        key(Key.Return);
        play(() => text.Contains("người khác mua", StringComparison.Ordinal));
        Assert.Equal(coins, Player.accountCoin);
        key(Key.Return);

        key(Key.Down);
        key(Key.Return);
        key(Key.Return);
        key(Key.Return);
        // A hurried player goes on pressing before the answer has come, and then leaves.
        key(Key.Return);
        Assert.Null(GameCanvas.currentDialog);
        key(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
        play(() => Player.accountCoin < coins);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void WhatIsSoldIsWhatWasChosenWhateverLeavesTheBag()
    {
        enterWorld("bahiepsi");
        open();
        key(Key.Left);
        key(Key.Right);
        key(Key.Right);
        var pieces = Item.VecInvetoryPlayer;
        var chosen = Enumerable.Range(0, pieces.size()).Select(i => pieces.elementAt(i)!).Where(item => item.ItemCatagory == MainObject.CAT_ITEM).ElementAt(1);
        pieces.removeElement(Enumerable.Range(0, pieces.size()).Select(i => pieces.elementAt(i)!).First(item => item.ItemCatagory == MainObject.CAT_ITEM));
        key(Key.Return);
        play(() => GameCanvas.subDialog != null);
        key(Key.Return);
        play(() => !Enumerable.Range(0, pieces.size()).Any(i => pieces.elementAt(i) == chosen));
        Assert.IsType<BlackMarketScreen>(GameCanvas.currentScreen);
    }

    private static string text => string.Join(' ', GameCanvas.currentDialog?.strinfo ?? []);

    private void open()
    {
        play(() => server.visitors.Any());
        GlobalService.gI().Send_BlackMarket_Action(0, 0, 0);
        play(() => GameCanvas.currentScreen is BlackMarketScreen);
    }

    private void key(Key key)
    {
        machine.clock.utcMillis += 300;
        GameCanvas.keyPressed(MyKeyMap.map(key));
        GameCanvas.keyReleased(MyKeyMap.map(key));
        AppCanvas.update();
        AppCanvas.update();
    }
}
