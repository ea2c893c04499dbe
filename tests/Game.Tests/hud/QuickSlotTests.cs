/*
 * Checks the quick slots, from saving and loading to use by key, tap and ring, and the rest times
 * of skills. The constructor sets 90 of 100 health and full mana, so a health potion helps and a
 * mana potion does not, and registers the potion templates. bag and potion hand in what the server
 * would send. paint is more than drawing here, as slots are refilled or cleared by it, and drunk
 * counts the requests sent, not the health gained.
 */
namespace Vardeen.Game.Tests.Hud;

public class QuickSlotTests : HandlerTests
{
    private const int Mana = 14, Health = 11, LargeHealth = 13;
    private static readonly (int id, sbyte kind)[] templates = [(Health, 0), (LargeHealth, 0), (Mana, 1)];

    private readonly mGraphics g = new();

    public QuickSlotTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100) { hp = 90, maxHp = 100, mp = 50, maxMp = 50, Lv = 20 };
        GameScreen.addPlayer(GameScreen.player);
        TestMap.setMap(20, 12);
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
        machine.clock.utcMillis += 300;
        foreach (var (id, kind) in templates)
        {
            MainTemplateItem.hashPotionTem.put(id, new MainTemplateItem((short)id, 0, 20, "Bình " + id, "", kind, 0, 0, 100, true));
        }
    }

    private static HotKey[] page => Player.mhotkey[Player.levelTab];

    [Fact]
    public void TheRecordComesBackAsItWasSaved()
    {
        page[0].setHotKey(7, HotKey.SKILL, 0);
        Player.mhotkey[2][9].setHotKey(Mana, HotKey.POTION, 1);
        TabSkillsNew.saveSkill();
        var record = new myReader(requests.sent[^1].getData());
        Assert.Equal((0, 0, 120), (record.readByte(), record.readByte(), record.readShort()));
        var bytes = record.readBytes(120);

        // Loading null puts back the defaults, with slot 0 empty, so the 7 found afterwards can
        // only come from the saved bytes.
        TabSkillsNew.loadSkill(null);
        Assert.Equal((HotKey.NULL, HotKey.SKILL), (page[0].type, page[2].type));
        TabSkillsNew.loadSkill(bytes);
        Assert.Equal((7, HotKey.SKILL), (page[0].id, page[0].type));
        Assert.Equal((Mana, HotKey.POTION, 1), (Player.mhotkey[2][9].id, Player.mhotkey[2][9].type, Player.mhotkey[2][9].typePotion));
    }

    [Fact]
    public void APotionSlotWaitsForTheBagAndThenTakesTheNextOfItsKind()
    {
        page[4].setHotKey(Health, HotKey.POTION, 0);
        // No inventory has come yet, so the slot is kept; the empty bag that arrives at the end
        // does clear it.
        paint();
        Assert.Equal(Health, page[4].id);

        bag((Health, 1), (LargeHealth, 3));
        paint();
        Assert.Equal(Health, page[4].id);

        // The last one is drunk.
        potion(Health, sub: 0, 100, 95, 5);
        paint();
        Assert.Equal(LargeHealth, page[4].id);
        Assert.Equal(95, GameScreen.player.hp);

        bag();
        paint();
        Assert.Equal(HotKey.NULL, page[4].type);
    }

    [Fact]
    public void APotionIsDrunkWhenItHelpsAndNotTwiceAtOnce()
    {
        bag((Health, 5), (Mana, 5));
        page[4].setHotKey(Health, HotKey.POTION, 0);
        page[3].setHotKey(Mana, HotKey.POTION, 1);
        // Digits count from 1, so Digit4 uses slot 3. Mana is full at 50 of 50, and nothing is
        // sent.
        key(Key.Digit4);
        Assert.Equal(0, drunk());
        key(Key.Digit5);
        // No answer has been handed in, so health is still 90 and only the wait stops this second
        // press.
        key(Key.Digit5);
        Assert.Equal(1, drunk());

        machine.clock.utcMillis += 2100;
        step();
        key(Key.Digit5);
        Assert.Equal(2, drunk());
    }

    [Fact]
    public void AChallengeTakesItsDigitsFromTheCellsWhateverLiesThere()
    {
        var bee = TestMonsters.create(3);
        bee.typeBoss = MainObject.MON_CAPCHAR;
        GameScreen.ObjFocus = bee;
        page[3].setHotKey(Mana, HotKey.POTION, 1);
        click(cell(3), PaintInfoGameScreen.yPaintSkill);
        var answer = Assert.Single(sent(Cmd_Message.MONSTER_CAPCHAR));
        // Cell 3 gives the digit 3 + 1 = 4.
        Assert.Equal(4, new myReader(answer.getData()).readByte());

        // This call starts a page turn when no challenge is in focus; here timeChange has to stay
        // 0.
        GameScreen.infoGame.selectPointer(2);
        Assert.Equal(0, PaintInfoGameScreen.timeChange);
    }

    [Fact]
    public void APageTurnsOnceHoweverHurriedTheHand()
    {
        GameScreen.infoGame.selectPointer(2);
        GameScreen.infoGame.selectPointer(2);
        // The turn takes six steps, five here and one below, and the second call adds no second
        // page.
        step(5);
        Assert.Equal(0, Player.levelTab);
        step();
        Assert.Equal((1, 0), (Player.levelTab, PaintInfoGameScreen.timeChange));
    }

    [Fact]
    public void ASkillRestsAsLongAsTheServerSays()
    {
        receive(Cmd_Message.SKILL_COOLDOWN, (sbyte)3, 1500);
        receive(Cmd_Message.SKILL_COOLDOWN, (sbyte)99, 1500);
        machine.clock.utcMillis += 1000;
        // The clock is turned back an hour, yet only the 1000 ms that passed count: 1500 - 1000 =
        // 500.
        machine.clock.set(by: -3_600_000);
        GameScreen.player.updateDelaySkill();
        Assert.Equal((500, 1500), (Player.timeDelaySkill[3].value, Player.timeDelaySkill[3].limit));

        // Long idle timers stay just past their flash.
        machine.clock.utcMillis += 100L * 24 * 3600 * 1000;
        GameScreen.player.updateDelaySkill();
        // A hundred days are 8,640,000,000 ms, more than an int holds; the value must neither wrap
        // nor sink without end.
        Assert.InRange(Player.timeDelaySkill[3].value, -200, -149);
    }

    [Fact]
    public void TheRingUsesItsSlotsAndThePadWalks()
    {
        PaintInfoGameScreen.isLevelPoint = false;
        bag((Health, 5));
        page[9].setHotKey(Health, HotKey.POTION, 0);
        paint();
        click(GameCanvas.w - 35 - 88, GameCanvas.h - 45 + 26);
        Assert.Equal(1, drunk());

        var x = GameScreen.player.x;
        // Held for four steps, 30 to the right of x = 50. The pad moves the player directly, so no
        // road is made, unlike a tap on the ground.
        press(50 + 30, GameCanvas.h - 50);
        step(4);
        release(50 + 30, GameCanvas.h - 50);
        step();
        Assert.True(GameScreen.player.x > x);
        Assert.Null(GameScreen.player.posTransRoad);
    }

    /// <summary>
    /// Cells lie 32 pixels apart and the tap goes 10 into one: index 3 gives xPaintSkill + 106.
    /// </summary>
    private static int cell(int index) => PaintInfoGameScreen.xPaintSkill + 32 * index + 10;

    private int drunk() => sent(Cmd_Message.USE_POTION).Count();

    private void paint()
    {
        GameScreen.infoGame.paintPoiterAll(g);
        g.reset();
    }

    private static void bag(params (int id, int count)[] potions)
    {
        // The last value is the number of entries, and four values follow for each. Called without
        // arguments, bag sends 0 and so an empty inventory.
        var values = new List<object> { (sbyte)0, MainObject.CAT_POTION, 10L, 5, MainObject.CAT_POTION, (sbyte)potions.Length };
        foreach (var (id, count) in potions)
        {
            values.AddRange([(short)id, (short)count, (sbyte)1, (sbyte)1]);
        }

        receive(Cmd_Message.CHAR_INVENTORY, [.. values]);
    }

    private static void potion(int id, sbyte sub, long most, long left, long change) =>
        receive(Cmd_Message.USE_POTION, MainObject.CAT_PLAYER, (short)1, (short)id, sub, most, left, change);
}
