/*
 * Checks in the running game that the manor's coins reach the purse and that a horse is used up by
 * riding it. Requests go out by the game's service, live gives the server time, and then the
 * game's state is compared with the character's bag or manor.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Manors;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What signs say of a player's own animals happens.</summary>
[Collection("game")]
public sealed class EstateTests : LivedTests
{
    private const short Estate = 99, BrownHorse = 62, WhiteHorse = 63;

    [Fact]
    public void TheCoinThatTheManorCountsIsInThePurse()
    {
        (character.map, character.x, character.y) = (Estate, 15 * LoadMap.wTile, 26 * LoadMap.wTile);
        enterWorld(Account, 1);
        live(1);
        var coins = Player.accountCoin;
        live(100);
        var counted = ManorFeature.manorOf(server.visitors.Single()).dailyCoins;
        Assert.True(counted > 0);
        // The purse has to grow by exactly what the manor counted, so a coin counted but not paid
        // fails here.
        Assert.Equal(coins + counted, Player.accountCoin);
    }

    [Fact]
    public void AHorseIsLostWithItsRide()
    {
        enterWorld(Account, 1);
        live(1);
        GlobalService.gI().Use_Potion(BrownHorse);
        live(1);
        // Mounting takes the horse out of the bag at once, not when the ride ends.
        Assert.Equal((0, 0), (GameScreen.player.typeMount, character.bag.count(Thing.potion(BrownHorse))));

        // Nobody loses one horse by sitting down on another.
        GlobalService.gI().Use_Potion(WhiteHorse);
        live(1);
        // The second horse is refused while the first is ridden: the mount stays 0 and the white
        // one stays in the bag.
        Assert.Equal((0, 1), (GameScreen.player.typeMount, character.bag.count(Thing.potion(WhiteHorse))));
        GlobalService.gI().useMount(-1);
        live(1);
        // Getting off doesn't put the brown horse back.
        Assert.Equal((-1, null), (GameScreen.player.typeMount, Item.getItemInventory(MainObject.CAT_POTION, BrownHorse)));
    }
}
