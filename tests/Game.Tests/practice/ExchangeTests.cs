/*
 * Trades between the game, which plays one side by its screen and keys, and a partner on a bare
 * connection, who acts by tell. Every test starts with meet, which fills own, other and partner
 * and leaves the trade screen open. Then come offers, a lock from each side and an agreement from
 * each side, in that order. wealth adds up both sides before and after, so anything lost or made
 * changes the sum.
 */
using Vardeen.PracticeServer.Goods;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A trade between the game and another player: whatever way it goes, nothing is lost and nothing is made.</summary>
[Collection("game")]
public sealed class ExchangeTests : PracticeTests
{
    /// <summary>
    /// The first byte of each trade message; the game's own agreement uses the same number.
    /// </summary>
    private const sbyte Begin = 1, Put = 2, Lock = 4, Agree = 5, CallOff = 6, Money = 7;
    private const short Potion = 11;

    /// <summary>
    /// Set by meet, so they can't be used before it. These are the server's characters, not what
    /// the game shows.
    /// </summary>
    private Character own = null!, other = null!;
    private WirePlayer partner = null!;

    /// <summary>
    /// Null while no trade is open, which is how the tests see that one has ended.
    /// </summary>
    private static Buy_Sell_Screen? trade => GameCanvas.buy_sell;

    public override async Task DisposeAsync()
    {
        partner.Dispose();
        await base.DisposeAsync();
    }

    [Fact]
    public async Task ThingsAndMoneyChangeHandsOnlyTogether()
    {
        await meet();
        // The sum of both sides can't show who gained, so the own coins are kept apart: 70 given
        // leave the sum alone but raise these by 70.
        var (before, money) = (wealth(), own.coins);
        var sword = own.bag.things.First(thing => thing.category == MainObject.CAT_ITEM);
        var things = other.bag.count(Thing.potion(Potion));
        offer(Item.getItemInventory(MainObject.CAT_ITEM, sword.serial)!);
        tell(Put, w =>
        {
            w.writeByte(MainObject.CAT_POTION);
            w.writeShort(Potion);
        });
        tell(Money, w => w.writeInt(70));
        play(() => trade!.moneyBuySell[Buy_Sell_Screen.Partner] == 70);

        // Agreeing takes two locks.
        tell(Agree);
        lockOwn();
        tell(Lock);
        // A lock of 2 means that both sides are locked. The left command, gone since the own lock,
        // is back for agreeing.
        play(() => trade!.typeLock == 2 && trade.left != null);
        // This comes after both locks and mustn't keep the agreement below from going through.
        tell(Put, w =>
        {
            w.writeByte(MainObject.CAT_POTION);
            w.writeShort(14);
        });
        tell(Agree);
        // The value is 1 once the partner has agreed, and 0 once the game's own side has.
        play(() => trade!.typeActionBuySell == 1);
        GlobalService.gI().Buy_Sell(Agree, "", 0, 0, 0);
        play(() => trade == null);
        Assert.Equal((GameCanvas.game, before), (GameCanvas.currentScreen, wealth()));
        Assert.Equal((money + 70, 0), (own.coins, other.bag.count(Thing.potion(Potion))));
        // The sword is known again by its id, look and colour, not by its serial. The partner must
        // have had potions at first, or having none left would prove nothing.
        Assert.True(things > 0 && other.bag.things.Any(thing => (thing.id, thing.look, thing.colour) == (sword.id, sword.look, sword.colour)));
        play(() => Player.accountCoin == own.coins && Item.getItemInventory(MainObject.CAT_POTION, Potion)!.numPotion == own.bag.count(Thing.potion(Potion)));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(3, false)]
    public async Task ATradeThatIsCalledOffChangesNothing(int stage, bool isByPartner)
    {
        await meet();
        var before = (wealth(), own.bag.things.Count);
        offer(Item.getItemInventory(MainObject.CAT_POTION, Potion)!);
        // Stages build on each other: 0 has only an offer, 1 adds the own lock, 2 the partner's, 3
        // the own agreement. Stage 2 so passes the first two conditions.
        if (stage > 0)
        {
            lockOwn();
            play(() => own.trade != null && trade!.typeLock == 1);
        }

        if (stage > 1)
        {
            tell(Lock);
            play(() => trade!.typeLock == 2);
        }

        if (stage > 2)
        {
            GlobalService.gI().Buy_Sell(Agree, "", 0, 0, 0);
            play(() => trade!.typeActionBuySell == 0);
        }

        if (isByPartner)
        {
            // Its connection is lost in half of the cases.
            if (stage % 2 == 0)
            {
                tell(CallOff);
            }
            else
            {
                // Stages 1 and 3 end here. DisposeAsync disposes of the partner once more, so that
                // has to bear a second call.
                partner.Dispose();
            }
        }
        else
        {
            trade!.keyBack();
        }

        // The trade has to end on the game's screen and for both characters on the server, whoever
        // called it off.
        play(() => trade == null && own.trade == null && other.trade == null);
        // A swap would leave the sum as it was, so the number of own things is compared as well.
        Assert.Equal((GameCanvas.game, before), (GameCanvas.currentScreen, (wealth(), own.bag.things.Count)));
    }

    /// <summary>A place that is given away is free for what comes.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task AFullBagTakesNoMoreThanItGives(bool givesOne)
    {
        await meet();
        server.inTurn(() =>
        {
            // Fills the bag to its last place, so that it can only take something if something
            // leaves.
            while (other.bag.things.Count < other.bag.places)
            {
                other.bag.put(new Thing(MainObject.CAT_ITEM, 4));
            }
        });
        var before = (wealth(), own.bag.things.Count, other.bag.things.Count);
        offer(Item.getItemInventory(MainObject.CAT_ITEM, own.bag.things.First(static thing => thing.category == MainObject.CAT_ITEM).serial)!);
        if (givesOne)
        {
            tell(Put, w =>
            {
                w.writeByte(MainObject.CAT_ITEM);
                w.writeShort(other.bag.things[^1].serial);
            });
        }

        lockOwn();
        tell(Lock);
        play(() => trade!.typeLock == 2 && trade.left != null);
        tell(Agree);
        play(() => trade!.typeActionBuySell == 1);
        GlobalService.gI().Buy_Sell(Agree, "", 0, 0, 0);
        play(() => trade == null && GameCanvas.currentDialog != null);
        // Both cases leave the counts alone: one thing for one thing, or no trade at all. The
        // dialog's text tells them apart.
        Assert.Equal(before, (wealth(), own.bag.things.Count, other.bag.things.Count));
        Assert.Equal(!givesOne, string.Join(' ', GameCanvas.currentDialog!.strinfo!).Contains($"Hành trang của {other.name} đã đầy", StringComparison.Ordinal));
    }

    private async Task meet()
    {
        partner = await WirePlayer.enter(server, "luyentap");
        enterWorld("bahiepsi");
        // Both have to be on the map and the game must have its bag before the partner can begin a
        // trade.
        play(() => server.online.All(player => player.isOnMap) && Item.VecInvetoryPlayer.size() > 0);
        own = server.world.accounts["bahiepsi"].characters[0];
        other = server.online.First(player => player.character != own).character!;
        tell(Begin, w => w.writeUTF(own.name));
        // The whole bag has to be listed, since offer finds a thing by its place in the list.
        play(() => trade != null && GameCanvas.currentScreen == trade && Item.VecInvetoryPlayer.size() == own.bag.things.Count);
    }

    /// <summary>
    /// Writes the type and then what write adds: Begin a name, Put a category and a number, Money
    /// an amount. Lock, Agree and CallOff carry nothing more.
    /// </summary>
    private void tell(sbyte type, Action<myWriter>? write = null) => partner.send(Cmd_Message.BUY_SELL, w =>
    {
        w.writeByte(type);
        write?.Invoke(w);
    });

    /// <summary>Goes to an item by keys, and offers it.</summary>
    private void offer(Item item)
    {
        // Moves one place for each press: a thing at index 3 takes three, the first takes none.
        // The item has to be in the list.
        for (var place = Item.VecInvetoryPlayer.indexOf(item); place > 0; place--)
        {
            press(Key.Right);
        }

        press(Key.Return);
        play(() => server.online.Any(player => player.character == own));
    }

    private void lockOwn()
    {
        // The left command opens a menu whose first entry locks. The command is gone afterwards,
        // until the partner has locked too.
        trade!.left!.perform();
        machine.clock.utcMillis += 1000;
        GameCanvas.menu2.menuItems!.elementAt(0)!.perform();
        Assert.Null(trade.left);
    }

    /// <summary>Everything that the two own, with their money.</summary>
    private (long, int) wealth() => (own.coins + other.coins, total(own) + total(other));

    private static int total(Character who) => who.bag.things.Sum(thing => who.bag.count(thing));
}
