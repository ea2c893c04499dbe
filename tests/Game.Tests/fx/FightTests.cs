/*
 * Tests how an attack runs from a hotkey or a received hit to the request, the mana, the health
 * and the shown numbers. The constructor sets up a player with one learned skill, a monster as
 * focus and a recorder of sent requests. The player's own attacks start with setActionHotKey and
 * are judged by what the recorder holds; those of others are fed to ListKillNow.setFireSkill and
 * judged by the monster's health. In both cases step() moves the game on, so the asserts depend on
 * how many steps have passed. Skills are addressed by column, which must match their place in
 * vecPaintSkill.
 */
namespace Vardeen.Game.Tests.Fx;

/// <summary>Attacks, from the key to the hit, on a meadow of 30 by 12 tiles.</summary>
public sealed class FightTests : WorldTests
{
    private const int Slash = 0, Buff = 13;

    private readonly SentRequests requests;
    private readonly MainMonster monster;

    public FightTests()
    {
        requests = SentRequests.watch();
        TestMap.setMap(30, 12);
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
        Player.PointSucKhoe = 100;
        player.health.tell(100);
        (player.maxHp, player.mp) = (100, 50);
        // The monster can't walk, so the distances in the tests change through the player or the
        // fighter alone.
        monster = TestMonsters.create(MainMonster.MONSTER_WALK_CAN_NOT_MOVE, x: 200, y: 100);
        GameScreen.ObjFocus = monster;
        teach(Slash, Skill.ACTIVE, new LvSkill { mpLost = 5, delay = 2000 });
        TabSkillsNew.vecPaintSkill.elementAt(0)!.range = 50;
        Player.mhotkey[0][0].setHotKey(Slash, HotKey.SKILL, 0);
    }

    /// <summary>
    /// The query runs anew at each use, so it sees requests that were sent after the last look.
    /// </summary>
    private IEnumerable<Message> attacks => requests.sent.Where(static message => message.command is Cmd_Message.FIRE_MONSTER or Cmd_Message.FIRE_PK);

    /// <summary>
    /// Appends the skill and sets its level to 1. Columns must be taught in order, 0 before 1,
    /// because other code finds the skill by its index in the list.
    /// </summary>
    private static void teach(int column, sbyte kind, params LvSkill[] levels)
    {
        TabSkillsNew.vecPaintSkill.addElement(new Skill { Id = column, typeSkill = kind, range = 50, mLvSkill = levels });
        MainListSkill.setKill(0);
        Player.mCurentLvSkill[column] = 1;
    }

    /// <summary>
    /// Builds a hit of 30 damage on one target. The health it leaves is given outright by left and
    /// isn't worked out from the damage.
    /// </summary>
    private static mVector<Object_Effect_Skill> hitOn(MainObject target, long left)
    {
        var hits = new mVector<Object_Effect_Skill>();
        hits.addElement(Object_Effect_Skill.hit((short)target.ID, target.typeObject, 30, left));
        return hits;
    }

    private Other_Players addFighter(int x)
    {
        var fighter = new Other_Players(2, MainObject.CAT_PLAYER, "tấm", x, 100) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(fighter);
        return fighter;
    }

    /// <summary>Equipment may add more levels than a skill has.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    public void FromAfarThePlayerWalksUpAndStrikesOnce(int levelsOfEquipment)
    {
        // With 9 levels on top of level 1 the sum lies far beyond the single entry of mLvSkill,
        // yet cost and delay must still be those of that entry.
        Player.mPlusLvSkill[Slash] = levelsOfEquipment;
        player.setActionHotKey(0, false);
        // The skill only waits while the player walks: no mana is taken and nothing is sent until
        // the blow.
        Assert.Equal((50, true), (player.mp, player.casting.isWaiting()));
        Assert.Empty(attacks);
        for (var i = 0; i < 80; i++)
        {
            step();
            if (attacks.Any())
            {
                // The request first shows when the frame counter stands one past the frame of the
                // blow.
                Assert.Equal(MainListSkill.mFramePlash[MainListSkill.KILL_KIEM_LV1] + 1, player.casting.fplash);
                break;
            }
        }

        step(60);
        Assert.Equal([Slash, 1, 0, TestMonsters.Id], attacks.Single().getData()!);
        Assert.InRange(MainObject.getDistance(player.x, player.y, monster.x, monster.y), 20, 60);
        // One blow costs 50 - 5 = 45 mana and starts the delay of 2000, so the second press below
        // must add no request.
        Assert.Equal((45, 2000), (player.mp, Player.timeDelaySkill[Slash].limit));
        player.setActionHotKey(0, false);
        step(30);
        Assert.Single(attacks);
    }

    [Fact]
    public void ABlowWhoseTargetFallsFirstCostsNoMana()
    {
        // A distance of 30 is within the range of 50, so the swing starts without a walk and two
        // steps suffice to reach AC_FIRE.
        player.x = monster.x - 30;
        player.y = monster.y;
        player.setActionHotKey(0, false);
        step(2);
        Assert.Equal(MainObject.AC_FIRE, player.Action);
        // The target dies after the swing has begun but before the blow, which is where request
        // and mana are due.
        monster.Action = MainObject.AC_DIE;
        step(60);
        Assert.Empty(attacks);
        Assert.Equal(50, player.mp);
    }

    [Fact]
    public void BehindWallsATargetIsGivenUp()
    {
        // The twelve rows are alike, so the wall has no gap through which a road could lead.
        TestMap.setMap([.. Enumerable.Repeat("......##################......", 12)]);
        player.setActionHotKey(0, false);
        Assert.False(player.casting.isWaiting());
        Assert.Null(player.posTransRoad);
    }

    /// <summary>Whatever becomes of the sight of somebody else's hit, it counts once.</summary>
    [Theory]
    [InlineData("a plain one")]
    [InlineData("of a painter")]
    [InlineData("of the job")]
    [InlineData("of no known kind")]
    [InlineData("broken off")]
    [InlineData("replaced")]
    [InlineData("from behind a wall")]
    [InlineData("of one who dies on the way")]
    [InlineData("of one who leaves")]
    public void AHitOfAnotherCountsOnce(string what)
    {
        var fighter = addFighter(170);
        fighter.clazz = (sbyte)(what == "of a painter" ? ClassDefinitions.HOA_SU : MainObject.KIEMSI);
        if (what is "from behind a wall" or "of one who dies on the way")
        {
            // The wall fills the third column in all rows, between the fighter at 20 and the
            // monster at 200.
            TestMap.setMap([.. Enumerable.Repeat("..#...........................", 12)]);
            fighter.x = fighter.toX = 20;
        }

        var column = what switch { "of the job" => 21, "of no known kind" => 90, _ => 0 };
        fighter.casting.ListKillNow.setFireSkill(fighter, hitOn(monster, 60), column, -1);
        // One step lets the attack begin, so that what follows interrupts it rather than
        // preventing it.
        step();
        switch (what)
        {
            case "broken off":
                fighter.forceResetSkillAction();
                break;
            case "replaced":
                // The second attack takes the place of the first and aims at the player, so the
                // monster's 60 can only come from the attack that was cut short.
                fighter.casting.ListKillNow.setFireSkill(fighter, hitOn(player, 90), column, -1);
                break;
            case "of one who leaves":
                // The id travels as two bytes, here 0 and 2.
                new ReadMessenge().playerExit(new Message(Cmd_Message.PLAYER_EXIT, [0, (sbyte)fighter.ID]));
                break;
            case "of one who dies on the way":
                fighter.Action = MainObject.AC_DIE;
                break;
        }

        step(100);
        Assert.Equal(60, monster.hp);
        // Health that is set to 60 twice looks the same as once, so the numbers are counted to
        // catch a hit that is shown again. Slots of the list may be null and are left out.
        var numbers = Enumerable.Range(0, GameScreen.VecNum.size()).Count(static i => GameScreen.VecNum.elementAt(i) != null);
        Assert.InRange(numbers, 0, what == "replaced" ? 2 : 1);
    }

    [Fact]
    public void ASwingWithoutAnAttackHitsNobodyAgain()
    {
        var fighter = addFighter(170);
        fighter.casting.ListKillNow.setFireSkill(fighter, hitOn(monster, 60), 0, -1);
        step(60);
        // The health is moved away from the 60 of the first hit. A swing that replayed the old hit
        // would set it back to 60.
        monster.health.tell(35);
        fighter.beginFire();
        step(60);
        Assert.Equal((35, MainObject.AC_STAND), (monster.hp, fighter.Action));
    }

    [Fact]
    public void ABuffOfAnotherHurtsNobody()
    {
        var fighter = addFighter(170);
        foreach (var column in (int[])[Buff, 18])
        {
            // The record names the fighter as its own target with 0 health left, so counting it as
            // a hit would kill him.
            fighter.casting.ListKillNow.setFireSkill(fighter, hitOn(fighter, 0), column, 0);
            step(60);
        }

        Assert.Equal((100, false), (fighter.hp, fighter.Action == MainObject.AC_DIE));
    }

    [Theory]
    [InlineData("ready", true)]
    [InlineData("village", false)]
    [InlineData("unlearned", false)]
    [InlineData("resting", false)]
    [InlineData("just rested", true)]
    [InlineData("without mana", false)]
    [InlineData("on the brown horse", false)]
    [InlineData("on another horse", true)]
    [InlineData("pending", false)]
    public void ASkillCanBeUsedWhen(string what, bool isAllowed)
    {
        GameScreen.isMapLang = what == "village";
        Player.mCurentLvSkill[Slash] = what == "unlearned" ? 0 : 1;
        Player.timeDelaySkill[Slash].value = what == "resting" ? 1 : 0;
        // The skill costs 5 mana: having exactly 5 is enough, 4 is not.
        player.mp = what == "without mana" ? 4 : 5;
        player.typeMount = what switch { "on the brown horse" => 0, "on another horse" => 1, _ => -1 };
        player.casting.KillFire = what == "pending" ? Slash : -1;
        Assert.Equal(isAllowed, player.setDelaySkill(Slash, 0));
        // Asking for an unlearned skill also clears its hotkey.
        Assert.Equal(what == "unlearned" ? HotKey.NULL : HotKey.SKILL, Player.mhotkey[0][0].type);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(1, 30, 3)]
    [InlineData(3, 0, 3)]
    [InlineData(2, 200, 2)]
    [InlineData(9, 200, 5)]
    public void ASkillSpreadsAsItsLevelSays(sbyte count, short radius, int hit)
    {
        for (var i = 0; i < 5; i++)
        {
            // The neighbours stand at 215, 230, 245, 260 and 275, and the last is dead. The chosen
            // monster counts as a target too: a radius of 30 takes in 15 and 30 away, which makes
            // 3 even with a count of 1, while 9 within 200 finds only the 5 living.
            add(50 + i, 200 + 15 * (i + 1), 100, MainObject.CAT_MONSTER).isDie = i == 4;
        }

        (Player.mCurentLvSkill[1], GameScreen.ObjFocus) = (0, null);
        teach(1, Skill.ACTIVE, new LvSkill { nTarget = count, range_lan = radius });
        Assert.Equal(hit, player.setSkillLan(1, monster).size());
    }

    [Fact]
    public void ALevelTellsOnlyWhatItHas() =>
        Assert.Equal([$"{T.delay}1s", $"{T.tanghpdung}12%"], new LvSkill { delay = 1500, plus_Hp = 125 }.getinfo());
}
