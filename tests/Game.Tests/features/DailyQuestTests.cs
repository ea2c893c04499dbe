/*
 * Lets the runner of daily quests work against the practice server and reads the result from the
 * character on the server: its prey, its remaining turns and its bag. A test enters the world, is
 * granted the extras by setting autoExpire or by a word to the server, starts the runner and steps
 * the game until the quest has moved on. Changes to the server's state during play are made inside
 * server.inTurn.
 */
using Vardeen.PracticeServer.Goods;

namespace Vardeen.Game.Tests.Features;

/// <summary>The runner of daily quests against the practice server.</summary>
[Collection("game")]
public sealed class DailyQuestTests : PracticeTests
{
    private const string Account = "bahiepsi";
    /// <summary>
    /// The turns a character has before any quest is handed in. A lower number shows that a hand-in
    /// was counted.
    /// </summary>
    private const int Turns = 5;

    [Fact]
    public void AQuestRunsToItsHandInEvenByWayOfTheVillage()
    {
        var quest = server.world.accounts[Account].characters[0].dailyQuest;
        enterWorld(Account);
        // A grant of 24 hours in milliseconds, so that it cannot run out during the quest.
        Player.autoExpire = mSystem.currentTimeMillis() + 86_400_000;
        AutoDailyQuestManager.StartAuto();
        GameCanvas.end_Dialog();
        play(() => quest.prey != null && !GameScreen.isMapLang && GameCanvas.currentScreen == GameCanvas.game);
        // Sends the character home in the middle of the hunt. Waiting for the village first makes
        // sure that the interruption has happened before the hand-in is awaited.
        GlobalService.gI().gohome(0);
        play(() => GameScreen.isMapLang);
        play(() => quest.turns < Turns);
        AutoDailyQuestManager.StopAuto();
        Assert.Equal((-1, ""), (Player.isAutoFire, Player.questWords));
    }

    /// <summary>The client leaves the fight to the server, which has promised it.</summary>
    [Fact]
    public void TheServersHuntDoesTheQuest()
    {
        var character = server.world.accounts[Account].characters[0];
        enterWorld(Account);
        play(() => server.visitors.Any());
        // The word to the server brings the grant, and the client knows of it only after an
        // answer, hence the wait before the button is pressed.
        server.inTurn(() => server.words["treomay"](server.visitors.Single(), []));
        play(() => AutoConfigDialog.isGranted);
        new AutoConfigDialog().commandPointer(19, -1);
        play(() => Player.isAutoTSQuai);
        AutoDailyQuestManager.StartAuto();
        GameCanvas.end_Dialog();
        play(() => character.dailyQuest.turns < Turns);
        // The quest has been handed in while the client's own attack was still off, so the kills
        // came from the server's hunt.
        Assert.Equal(-1, Player.isAutoFire);
    }

    [Fact]
    public void AFullBagEndsTheRunOnce()
    {
        var character = server.world.accounts[Account].characters[0];
        enterWorld(Account);
        Player.autoExpire = mSystem.currentTimeMillis() + 86_400_000;
        play(() => server.visitors.Any());
        server.inTurn(() =>
        {
            // Makes the quest ready to hand in and fills the bag in one turn of the server. Each
            // thing gets an id of its own, and the loop runs until the places are used up.
            character.dailyQuest.take(server.world.creatures.monsters[0]);
            while (!character.dailyQuest.isReady)
            {
                character.dailyQuest.count();
            }

            for (short id = 100; character.bag.things.Count < Bag.Places; id++)
            {
                character.bag.put(Thing.questItem(id));
            }
        });
        AutoDailyQuestManager.StartAuto();
        GameCanvas.end_Dialog();
        play(static () => GameCanvas.currentDialog != null);
        Assert.Equal(AutoDailyQuestState.STOPPED, AutoDailyQuestManager.currentState);
        Assert.Contains("hành trang", string.Join(' ', GameCanvas.currentDialog!.strinfo!), StringComparison.Ordinal);
        // The turns are untouched: a hand-in that fails for want of room must not use one up.
        Assert.Equal(Turns, character.dailyQuest.turns);
    }

    [Fact]
    public void TheMenuOfFunctionsHasTheQuestOfTheDay()
    {
        var quest = server.world.accounts[Account].characters[0].dailyQuest;
        enterWorld(Account);
        choose(1);
        play(() => quest.prey != null);
        choose(2);
        play(() => quest.prey == null);
        // Taking a quest in row 1 and giving it up in row 2 costs no turn.
        Assert.Equal(Turns, quest.turns);

        void choose(int row)
        {
            GlobalService.gI().chatPopup("nhiemvu");
            play(() => GameCanvas.menu2.isShowMenu);
            GameCanvas.menu2.menuItems!.elementAt(row)!.perform();
            // The menu is closed by hand, so that the next call waits for a newly opened one and
            // does not find this one still showing.
            GameCanvas.menu2.doCloseMenu();
        }
    }

    /// <summary>Whoever the character is, it is led to a pack of animals, out of reach of bosses.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    [InlineData(99)]
    public void TheServerAsksForWhatCanBeDone(byte level)
    {
        var character = server.world.accounts[Account].characters[0];
        character.level = level;
        enterWorld(Account);
        // The same two entries, 1 and 5, that the automatic runner sends when it starts.
        GlobalService.gI().Dynamic_Menu(-127, 1, 1);
        GlobalService.gI().Dynamic_Menu(-127, 1, 5);
        play(() => character.dailyQuest.prey != null && !server.world.zoneOf(character).map.isVillage);
        // Distance is the larger of the two differences, so the area is a square around the
        // character. A monster 140 to the side and 160 above counts as 160 away and is left out.
        var around = server.world.zoneOf(character).monsters
            .Where(monster => Math.Max(Math.Abs(monster.walk.x - character.x), Math.Abs(monster.walk.y - character.y)) < 150).ToArray();
        Assert.True(around.Count(monster => monster.kind == character.dailyQuest.prey) > 1);
        Assert.DoesNotContain(around, static monster => monster.spawn.isBoss);
    }
}
