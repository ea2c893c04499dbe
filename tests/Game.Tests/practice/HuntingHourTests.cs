using System.Diagnostics;
using Microsoft.Extensions.Time.Testing;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.World;

namespace Vardeen.Game.Tests.Practice;

/// <summary>An hour of auto-play, which game and server live through as fast as they can.</summary>
[Collection("game")]
public sealed class HuntingHourTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const int Loot = 3, Revive = 4, Health = 7, Return = 13, Reconnect = 14;
    private const int StepMillis = 33, StepsToAsk = 10, MinuteMillis = 60_000, DayMillis = 86_400_000;
    private const short Forest = 7, Donkey = 127;

    private readonly FakeTimeProvider serverTime = new();

    protected override TimeProvider time => serverTime;

    private PracticeServer.World.Character character => server.world.accounts[Account].characters[1];

    private Zone zone => server.world.zoneOf(character);

    [Fact]
    public void TheHuntGoesOnAfterWhateverHappens()
    {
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
            live(1);
        }

        Assert.NotEqual(firstBoss, boss.id);
        Assert.Equal(Bag.Places, character.bag.things.Count);

        die(boss);
        hunt(10);

        Player.isAutoRevive = false;
        die(boss);
        live(1);
        Assert.Equal(0, Player.isAutoFire);
        GlobalService.gI().gohome(0);
        Player.isAutoRevive = true;
        hunt(14);

        server.online.Single().leave();
        hunt(15);
        Assert.Equal((1, (int)Forest), (Player.isAutoFire, GameCanvas.loadmap.idMap));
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
        live(1);
        var before = character.honours.kills;
        live(minutes - 1);
        Assert.True(character.honours.kills > before, $"Nothing was hunted any more: {tellWhere()}");
    }

    private string tellWhere() => $"the player at {GameScreen.player.x}, {GameScreen.player.y} ({character.x}, {character.y}), doing {GameScreen.player.Action}, "
        + $"health {GameScreen.player.hp} ({character.life.health}), hunting {Player.isAutoFire} for {GameScreen.ObjFocus?.name} "
        + $"at {GameScreen.ObjFocus?.x}, {GameScreen.ObjFocus?.y}, health {GameScreen.ObjFocus?.hp}, behind {GameCanvas.currentDialog} on {GameCanvas.currentScreen}";

    private void live(int minutes)
    {
        for (int millis = 0, step = 0; millis < minutes * MinuteMillis; millis += StepMillis, step++)
        {
            machine.clock.utcMillis += StepMillis;
            serverTime.Advance(TimeSpan.FromMilliseconds(StepMillis));
            AppCanvas.update();
            session.update();
            SaveImageRMS.run();
            if (GameCanvas.currentScreen != GameCanvas.game)
            {
                // A way in takes more than one answer.
                Thread.Sleep(1);
            }
            else if (step % StepsToAsk == 0)
            {
                hearOut();
            }
        }
    }

    /// <summary>Waits until the server has answered all that it was asked, as it would in so much time.</summary>
    private void hearOut()
    {
        Player.PointArena = -1;
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        var patience = Stopwatch.StartNew();
        while (Player.PointArena == -1 && session.isConnected())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20), "The server has fallen silent");
            session.update();
            Thread.Yield();
        }
    }
}
