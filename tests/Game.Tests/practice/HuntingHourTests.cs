/*
 * Plays about an hour of automatic hunting with client and server together, and checks that kills
 * keep coming after a full bag, two deaths and a lost connection. The one test strings these
 * events together on a single character, so the stages share its bag, the boss and the client's
 * switches, and their order matters. Between events, hunt lets time pass through live and compares
 * the server's count of kills.
 */
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.World;

namespace Vardeen.Game.Tests.Practice;

/// <summary>An hour of auto-play, which game and server live through as fast as they can.</summary>
[Collection("game")]
public sealed class HuntingHourTests : LivedTests
{
    private const int Loot = 3, Revive = 4, Health = 7, Return = 13, Reconnect = 14;
    private const int Minute = 60, DayMillis = 86_400_000;
    private const short Forest = 7, Donkey = 127;

    [Fact]
    public void TheHuntGoesOnAfterWhateverHappens()
    {
        // The right to hunt lasts a day on the game's clock, well past the hour, and is set with
        // the starting place before the player enters.
        server.world.accounts[Account].autoUntil = machine.clock.utcMillis + DayMillis;
        (character.map, character.x, character.y) = (Forest, 36 * LoadMap.wTile, 19 * LoadMap.wTile);
        var boss = zone.monsters.Single(static monster => monster.spawn.isBoss);
        var (firstBoss, cart) = (boss.id, bringCart(35, 19));
        enterWorld(Account, 1);
        play(() => Player.autoExpire > 0);
        foreach (var button in new[] { Loot, Health, Revive, Return, Reconnect })
        {
            new AutoConfigDialog().commandPointer(button, -1);
        }

        GameScreen.gI().cmdAutoFire.perform();
        hunt(20);
        // What monsters leave behind is a matter of luck.
        for (var more = 0; more < 40 && character.bag.things.Count < Bag.Places; more++)
        {
            live(Minute);
        }

        // The boss is the same object throughout, so a new id shows that it has fallen and come
        // back meanwhile.
        Assert.NotEqual(firstBoss, boss.id);
        Assert.Equal(Bag.Places, character.bag.things.Count);

        die(boss);
        hunt(10);

        Player.isAutoRevive = false;
        die(boss);
        live(Minute);
        // Without revival the death has ended the hunt, so the player must go home before hunting
        // can go on.
        Assert.Equal(0, Player.isAutoFire);
        GlobalService.gI().gohome(0);
        Player.isAutoRevive = true;
        hunt(14);

        server.online.Single().leave();
        hunt(15);
        Assert.Equal((1, (int)Forest), (Player.isAutoFire, GameCanvas.loadmap.idMap));
        // The cart stood one tile from the hunter's start, column 35 beside 36, and must not have
        // been taken for prey.
        Assert.Equal(cart.kind.health, cart.health);
    }

    /// <summary>The player's own cart stands in the middle of the hunt.</summary>
    private Monster bringCart(int column, int row)
    {
        var kind = server.world.creatures.monsters.Single(static kind => kind.id == Donkey);
        var cart = new Monster(server.world.newId(), kind, new Spawn(Donkey, [[column, row]], route: [], owner: character.name), new Walk([[column, row]], 1));
        zone.monsters.Add(cart);
        return cart;
    }

    private void die(Monster killer) => server.inTurn(() =>
    {
        character.life.die();
        FightFeature.tellDeath(zone, character, killer.id, MainObject.CAT_MONSTER);
    });

    private void hunt(int minutes)
    {
        live(Minute);
        // Counting starts after a minute in which the player may revive or reconnect. With minutes
        // at 1 no time would be left to count in, and the check would fail.
        var before = character.honours.kills;
        live((minutes - 1) * Minute);
        Assert.True(character.honours.kills > before, $"Nothing was hunted any more: {tellWhere()}");
    }

    /// <summary>
    /// Tells the client's view first and the server's in brackets, so that a failure shows where
    /// the two disagree.
    /// </summary>
    private string tellWhere() => $"the player at {GameScreen.player.x}, {GameScreen.player.y} ({character.x}, {character.y}), doing {GameScreen.player.Action}, "
        + $"health {GameScreen.player.hp} ({character.life.health}), hunting {Player.isAutoFire} for {GameScreen.ObjFocus?.name} "
        + $"at {GameScreen.ObjFocus?.x}, {GameScreen.ObjFocus?.y}, health {GameScreen.ObjFocus?.hp}, behind {GameCanvas.currentDialog} on {GameCanvas.currentScreen}";
}
