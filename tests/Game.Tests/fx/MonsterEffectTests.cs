/*
 * Steps single effects of monsters, towers and cannons by hand and checks how long they last, whom
 * they hit and what they do to the actor that bears them. cast builds an effect from the boss to a
 * list of targets, place puts one on the victim for a time, and play steps it to its end while
 * moving the clock. The layers of EffectManager aren't stepped here, so the bursts an effect
 * leaves stay there and can be counted afterwards.
 */
namespace Vardeen.Game.Tests.Fx;

/// <summary>What monsters, towers and cannons do, and the statuses that they leave behind.</summary>
public sealed class MonsterEffectTests : WorldTests
{
    private readonly MainObject boss, victim;

    public MonsterEffectTests()
    {
        LoadMapScreen.isNextMap = true;
        // The effects read the time from GameCanvas, so it must agree with the machine's clock
        // before the first one is made.
        GameCanvas.timeNow = machine.clock.utcMillis;
        setMap(20, 12);
        boss = add(2, 100, 100, MainObject.CAT_MONSTER);
        victim = add(3, 160, 100);
        boss.maxHp = victim.maxHp = 50;
        boss.health.tell(50);
        victim.health.tell(50);
    }

    private static int count(int burst) =>
        Enumerable.Range(0, EffectManager.hiEffects.size()).Count(i => EffectManager.hiEffects.elementAt(i) is EffectEnd end && end.typeEffect == burst);

    private EffectSkill cast(int type, params MainObject[] targets)
    {
        var records = new mVector<Object_Effect_Skill>();
        foreach (var target in targets)
        {
            records.addElement(Object_Effect_Skill.hit((short)target.ID, target.typeObject, 5, 45));
        }

        return new EffectSkill(type, new Object_Effect_Skill((short)boss.ID, boss.typeObject), records, 0);
    }

    private EffectSkill place(int type, int time) => new(type, victim.x, victim.y, time, (short)victim.ID, victim.typeObject);

    /// <summary>
    /// Returns the number of updates until the effect is removed, 50 ms apart, and throws after 299
    /// so that an endless effect can't hang the run.
    /// </summary>
    private int play(MainEffect effect)
    {
        for (var steps = 1; steps < 300; steps++)
        {
            machine.clock.utcMillis += 50;
            GameCanvas.timeNow = machine.clock.utcMillis;
            effect.update();
            if (effect.isRemove)
            {
                return steps;
            }
        }

        throw new InvalidOperationException("It never ends.");
    }

    /// <summary>The numbers of a ring come later than its end between walls.</summary>
    [Theory]
    [InlineData(EffectSkill.EFF_BOSS_SOI_2)]
    [InlineData(EffectSkill.EFF_BOSS_CUA_2)]
    [InlineData(EffectSkill.EFF_ICE_NOVA)]
    public void ARingStopsAtWallsAndStillHits(int type)
    {
        var free = play(cast(type, victim));
        Assert.Equal(1, GameScreen.VecNum.size());
        setMap(20, 12, '#');
        // The same cast between walls must end at least 5 steps sooner than in the open, and its
        // number must still come, which makes two in all.
        Assert.InRange(play(cast(type, victim)), 1, free - 5);
        Assert.Equal(2, GameScreen.VecNum.size());
    }

    [Fact]
    public void StingsLeaveOutTheDeadAndHitWhenTheLastHasLanded()
    {
        var dead = add(4, 160, 140);
        var last = add(5, 40, 100);
        dead.Action = MainObject.AC_DIE;
        var stings = cast(EffectSkill.EFF_BOSS_ONG_1, victim, dead, last);
        for (var i = 0; i < 10; i++)
        {
            stings.update();
        }

        // Two of three targets get a sting, as the dead one is left out. The boss faces left
        // because the last target, at 40, stands left of its own 100.
        Assert.Equal((2, MainObject.DIR_LEFT), (count(EffectEnd.END_KILL_SUNG_LV2), boss.Direction));
        // The numbers come from the records, so the dead target has one as well. All three are
        // there after 10 updates, and the 35 that remain add none.
        Assert.Equal(3, GameScreen.VecNum.size());
        Assert.Equal(35, play(stings));
        Assert.Equal(3, GameScreen.VecNum.size());
    }

    [Fact]
    public void APillarsBeamGoesRoundOnceAndBurnsItsTargets()
    {
        Assert.InRange(play(cast(EffectSkill.EFF_TRU_THANH_1, victim, player)), 21, 23);
        Assert.Equal(2, count(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG));
    }

    [Fact]
    public void ACannonShotRisesBeforeItFallsAndHitsSixteenPlaces()
    {
        // The shot is aimed at its own starting point, so x stays at 100 and the first update
        // shows in y alone.
        var shot = new EffectSkill(100, 100, 100, 200, 1);
        shot.update();
        Assert.Equal((100, true), (shot.x, shot.y < 100));
        play(shot);
        Assert.Equal((100, 16), (shot.x, count(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG)));
    }

    [Theory]
    [InlineData(EffectSkill.EFF_BOSS_DE_2)]
    [InlineData(EffectSkill.EFF_BOSS_Medusa2)]
    [InlineData(EffectSkill.EFF_BOSS_84_NO)]
    [InlineData(EffectSkill.EFF_BOSS_NO)]
    public void AMarkLastsAsLongAsItsStatus(int type)
    {
        victim.vx = 4;
        var mark = place(type, 5);
        // Placing the mark stops the victim at once, before any update.
        Assert.Equal(0, victim.vx);
        for (var i = 0; i < 250; i++)
        {
            // The clock stands still and the status isn't updated, so 250 updates alone must not
            // end the mark. Freeing the status ends it at the next one.
            mark.update();
        }

        Assert.False(mark.isRemove);
        victim.statuses.free();
        Assert.Equal(1, play(mark));
    }

    [Fact]
    public void AnAuraLastsItsSecondsAndNeverHolds()
    {
        foreach (var type in new[] { EffectSkill.EFF_NHANBAN_LV2, EffectSkill.EFF_BUFF_MO_BANGHOI })
        {
            // Two seconds at 50 ms a step are 40 steps.
            Assert.Equal(40, play(place(type, 2)));

            EffectManager.lowEffects.addElement(place(type, 2));
            // A second aura of the same kind on the same actor prolongs the first instead of
            // joining it. The new time replaces the old: 3 seconds give 60 steps, where a sum of 5
            // would give 100.
            GameScreen.checkAddEff(type, victim.x, victim.y, 3, (short)victim.ID, victim.typeObject, 0, 0, addLow: true);
            Assert.Equal((1, false), (EffectManager.lowEffects.size(), victim.statuses.isBinded));
            Assert.Equal(60, play(EffectManager.lowEffects.elementAt(0)!));
            EffectManager.lowEffects.reMoveAll();
        }

        victim.isRemove = true;
        // On an actor that has been removed, the effect is over as soon as it is made.
        Assert.True(place(EffectSkill.EFF_NHANBAN_LV2, 2).isRemove);
    }

    [Fact]
    public void AGhostTakesItsMonsterAlong()
    {
        Assert.Equal(17, play(new EffectSkill(EffectSkill.EFF_KILL_GHOST, boss.x, boss.y - 70, 200, (short)boss.ID, 0)));
        Assert.Equal((true, MainObject.AC_DIE), (boss.isStop, boss.Action));
    }
}
