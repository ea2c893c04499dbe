/*
 * Tests what comes of one player turning to another: buying what is worn, duels, friendships, and
 * the way to the clan screen. Each test calls enter first, which picks a character, keeps its
 * server-side object in self and brings the client into the world. The tests then act through key
 * presses or GlobalService, wait with play, and compare the client's screens with the server's
 * data in self. What the client has no part in, such as a death in a duel, is brought about
 * through server.inTurn.
 */
using Vardeen.PracticeServer.Clans;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What two players begin when one looks at the other: a purchase, a duel, a friendship.</summary>
[Collection("game")]
public sealed class ProfileTests : PracticeTests
{
    private const string Seller = "tieulong";
    /// <summary>
    /// Key of the one worn piece that these tests buy, as vecEquipShow counts them.
    /// </summary>
    private const int Hat = 6;

    /// <summary>
    /// The server's own object for the player, set by enter. Its purse, map and life can be read
    /// without asking the client.
    /// </summary>
    private Character self = null!;

    [Fact]
    public void WhatSomebodyWearsIsBoughtByKeysAndOnlyOnce()
    {
        enter(1);
        var (purse, things) = (self.bag.gold, self.bag.things.Count);
        look(Info_Other_Player.VIEW);
        Assert.Equal(1, Info_Other_Player.vecEquipShow.get(Hat)!.can_sell_for_other_player);
        Assert.Equal(0, Info_Other_Player.vecEquipShow.get(0)!.can_sell_for_other_player);
        // Seven presses, for cell from -1 to 5, bring the cursor to cell 6, as the first press
        // only reaches cell 0.
        for (var cell = -1; cell < Hat; cell++)
        {
            press(Key.Right);
        }

        press(Key.Return);
        GameCanvas.menu2.menuItems.elementAt(0)!.perform();
        play(() => GameCanvas.currentDialog != null);
        // Choosing the menu entry only raises the question. Gold may change hands no sooner than
        // the second Return.
        Assert.Equal(purse, self.bag.gold);
        press(Key.Return);
        play(() => Info_Other_Player.vecEquipShow.get(Hat) == null);
        Assert.Equal((GameCanvas.info_other_player, things + 1), (GameCanvas.currentScreen, self.bag.things.Count));
        Assert.True(self.bag.gold < purse);

        purse = self.bag.gold;
        // Sends the purchase of the same piece directly, since the screen no longer shows it. The
        // server has to refuse by itself and leave the purse alone.
        GlobalService.gI().do_Buy_Sell_Item(5, null, "", Info_Other_Player.showObject!.ID, Hat, 0);
        play(() => GameCanvas.currentDialog != null);
        Assert.Equal(purse, self.bag.gold);
        GameCanvas.end_Dialog();
        press(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void AnAcceptedDuelIsFoughtForItsStake()
    {
        server.haste = 50;
        enter(1);
        var (purse, map) = (self.bag.gold, self.map);
        look(Info_Other_Player.THACH_DAU);
        press(Key.Return);
        // Being on the duel map is not enough: the client must also be back on the game screen and
        // have been given side 0.
        play(() => GameCanvas.currentScreen == GameCanvas.game && LoadMap.typeMap == LoadMap.MAP_THACH_DAU && GameScreen.player.typePk == 0);
        server.inTurn(() =>
        {
            // The duel's zone holds one bot, the rival. Single fails if anybody else is there.
            var rival = server.visitorNamed(self.name)!.zone.bots.Single();
            rival.life.die();
        });
        play(() => self.map == map && LoadMap.typeMap == LoadMap.MAP_NORMAL && server.visitorNamed(self.name) != null);
        // The winner gains the stake of 500, so a purse of 1000 becomes 1500, and is on no side
        // again.
        Assert.Equal((purse + 500, -1), (self.bag.gold, self.side));
    }

    [Theory]
    [InlineData("tihon", true)]
    [InlineData("lanhuong", false)]
    public void WhoeverIsMetOnTheRingCanBeFoughtUntilItIsOver(string rival, bool isWon)
    {
        server.haste = 50;
        enter(1);
        GlobalService.gI().Thach_Dau(0, rival);
        play(() => GameCanvas.currentDialog != null);
        Assert.Contains("500 vàng", string.Join(' ', GameCanvas.currentDialog!.strinfo!));
        press(Key.Return);
        // find gives null until the rival has appeared, and the pattern then fails, so the wait
        // goes on until the rival is there, has side 0 and may be attacked.
        play(() => LoadMap.typeMap == LoadMap.MAP_THACH_DAU && find(rival) is { typePk: 0 } met && FightRules.mayAttack(GameScreen.player, met));
        server.inTurn(() =>
        {
            // All mana is spent first, so that the full values checked at the end can only come
            // from a restoration, whoever wins.
            self.life.spend(self.life.mana);
            (isWon ? server.visitorNamed(self.name)!.zone.bots.Single() : self).life.die();
        });
        play(() => LoadMap.typeMap == LoadMap.MAP_NORMAL && server.visitorNamed(self.name) != null);
        var player = GameScreen.player;
        Assert.Equal((-1, self.life.most, self.life.mostMana), (player.typePk, player.hp, player.mp));
    }

    [Fact]
    public async Task WhoeverLosesTheConnectionLosesTheDuelAndFindsTheWayBack()
    {
        server.haste = 50;
        using var guest = await WirePlayer.enter(server, "luyentap");
        enter(1);
        // Two characters are in the world, and the one that is not the player's belongs to the
        // guest.
        var rival = server.visitors.Select(visitor => visitor.character).First(other => other != self);
        // The rival's place is noted before the duel moves it, to be compared after the connection
        // is gone.
        var (purse, home) = (self.bag.gold, (rival.map, rival.x, rival.y));
        guest.send(Cmd_Message.THACH_DAU, w =>
        {
            w.writeByte(1);
            w.writeUTF(self.name);
        });
        play(() => self.duel != null && rival.map == self.map && LoadMap.typeMap == LoadMap.MAP_THACH_DAU);
        // Cuts the connection in the middle of the duel. The using declaration disposes of the
        // guest once more at the end of the test, so Dispose has to bear a second call.
        guest.Dispose();
        play(() => self.bag.gold == purse + 500 && LoadMap.typeMap == LoadMap.MAP_NORMAL);
        Assert.Equal(home, (rival.map, rival.x, rival.y));
    }

    [Fact]
    public void AFriendshipCanEndAndBeginAgain()
    {
        enter(1);
        const int request = 0, refuse = 2, end = 3;
        // Refuses where nobody has asked. The request after it must still lead to exactly one
        // friend.
        GlobalService.gI().Friend(refuse, Seller);
        GlobalService.gI().Friend(request, Seller);
        play(() => List_Server.vecMyFriend.size() == 1);
        GlobalService.gI().Friend(end, Seller);
        GlobalService.gI().Friend(request, Seller);
        // A friendship is kept on both sides, so both lists must hold one entry and not a second
        // one from the renewed request.
        play(() => server.world.botNamed(Seller)!.friends.Count == 1 && self.friends.Count == 1);
        GlobalService.gI().Friend(4, "");
        play(() => GameCanvas.currentScreen == List_Server.gI());
        Assert.Equal(1, List_Server.vecMyFriend.size());
    }

    [Fact]
    public void AFounderReturnsToTheWorldAndFindsTheClanInTheShortcuts()
    {
        enter(1);
        Assert.DoesNotContain(T.clan, captions());
        // The shop is opened first, so that founding the clan has to lead away from a shop screen
        // and Escape from there back into the world.
        server.inTurn(() => new EmblemShop("Biểu tượng").begin(server.visitorNamed(self.name)!, 0));
        play(() => GameCanvas.shopNpc != null && GameCanvas.currentScreen == GameCanvas.shopNpc);
        server.inTurn(() => ClanFeature.found(server.visitorNamed(self.name)!, 2, "Trăng Sao", "sao"));
        play(() => GameCanvas.clan != null && GameCanvas.currentScreen == GameCanvas.clan);
        press(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);

        GameCanvas.menu2.setAt_Quick();
        // The position in captions is used as the position in the quick menu, so both have to list
        // the commands in the same order.
        GameCanvas.menu2.menuItems.elementAt(captions().IndexOf(T.clan))!.perform();
        play(() => GameCanvas.currentScreen == GameCanvas.clan);
    }

    /// <summary>
    /// Looks among the actors that the client knows at this moment, and gives null if none has the
    /// name.
    /// </summary>
    private static MainObject? find(string name)
    {
        foreach (var other in GameScreen.Vecplayers)
        {
            if (other.name == name)
            {
                return other;
            }
        }

        return null;
    }

    private static List<string?> captions()
    {
        var captions = new List<string?>();
        foreach (var command in Shortcuts.offered())
        {
            captions.Add(command.caption);
        }

        return captions;
    }

    /// <summary>Enters the world with one of the account's characters.</summary>
    private void enter(int character)
    {
        // Removes the characters before the wanted one, so that it becomes the first: with 1, the
        // second character moves to index 0. This has to happen before the world is entered, and
        // it changes the account for the rest of the test.
        var characters = server.world.accounts["bahiepsi"].characters;
        characters.RemoveRange(0, character);
        self = characters[0];
        enterWorld("bahiepsi");
        play(() => server.visitorNamed(self.name) != null && Item.VecInvetoryPlayer.size() > 0);
    }

    /// <summary>
    /// Asks to see the seller in the given view and returns once the profile is the current screen,
    /// so that key presses reach it.
    /// </summary>
    private void look(int view)
    {
        GlobalService.gI().Re_Info_Other_Object(Seller, view);
        play(() => GameCanvas.info_other_player != null && GameCanvas.currentScreen == GameCanvas.info_other_player);
    }
}
