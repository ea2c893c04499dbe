/*
 * Checks when a skill effect tells its hit to the target's health and when it shows the number,
 * for shots, orbs, stones, drains, volleys and statuses. Tests either build an effect with cast
 * and step it with play, or go through GameScreen.addEffectKill, which decides itself what to
 * create. The health a hit leaves is applied when the effect is made, while the number waits for
 * the arrival. Results are read from the shared lists, GameScreen.VecNum for numbers and
 * EffectManager.hiEffects for bursts, so they add up within a test.
 */
using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

public sealed class SkillEffectTests : WorldTests
{
    /// <summary>
    /// NotDrawn is a kind of effect, passed to cast; the other three are the typeEffect of a number
    /// and are compared with colours.
    /// </summary>
    private const int NotDrawn = 5, Usual = 6, Own = 7, Mana = 4;

    private readonly MainObject other, monster;

    public SkillEffectTests()
    {
        LoadMapScreen.isNextMap = true;
        other = add(2, 100, 100);
        monster = add(3, 160, 100, MainObject.CAT_MONSTER);
        monster.maxHp = 50;
        monster.health.tell(50);
        other.health.tell(50);
    }

    /// <summary>
    /// Tells the kind of each number shown so far, in order, so its length is also the count of
    /// numbers.
    /// </summary>
    private static int[] colours => [.. Enumerable.Range(0, GameScreen.VecNum.size()).Select(static i => GameScreen.VecNum.elementAt(i)!.typeEffect)];

    private static int[] bursts => [.. Enumerable.Range(0, EffectManager.hiEffects.size()).Select(static i => EffectManager.hiEffects.elementAt(i)).OfType<EffectEnd>().Select(static burst => burst.typeEffect)];

    /// <summary>
    /// Health is set to left whatever the damage, so the two needn't agree. An extra other than 0
    /// adds one further effect with a value of 3 to the hit.
    /// </summary>
    private static EffectSkill cast(int type, MainObject from, MainObject to, long damage = 0, long left = 50, int variant = 0, int extra = 0)
    {
        var target = Object_Effect_Skill.hit((short)to.ID, to.typeObject, damage, left);
        if (extra != 0)
        {
            (target.mEffTypePlus, target.mEff_HP_Plus) = ([extra], [3]);
        }

        var targets = new mVector<Object_Effect_Skill>();
        targets.addElement(target);
        return new EffectSkill(type, new Object_Effect_Skill((short)from.ID, from.typeObject), targets, variant);
    }

    /// <summary>
    /// A deadly hit: 30 damage with no health left.
    /// </summary>
    private static mVector<Object_Effect_Skill> targetsOf(MainObject actor)
    {
        var targets = new mVector<Object_Effect_Skill>();
        targets.addElement(Object_Effect_Skill.hit((short)actor.ID, actor.typeObject, 30, 0));
        return targets;
    }

    /// <summary>Steps the effect until it ends, and tells how many steps it took.</summary>
    private static int play(MainEffect effect)
    {
        // The clock isn't moved, so an effect that waits for the time would run into the limit of
        // 299 updates.
        for (var steps = 1; steps < 300; steps++)
        {
            effect.update();
            if (effect.isRemove)
            {
                return steps;
            }
        }

        throw new InvalidOperationException("It never ends.");
    }

    [Fact]
    public void AKindThatIsNotDrawnStillHitsAndIsLoggedOnce()
    {
        // A kind without a picture ends at its first update, but both hits count and both show a
        // number. Only the log line is held back the second time.
        Assert.Equal(1, play(cast(NotDrawn, other, monster, 20, 30)));
        Assert.Equal(1, play(cast(NotDrawn, other, monster, 20, 10)));
        Assert.Equal((10, 2), (monster.hp, colours.Length));
        Assert.Single(machine.log.lines, static line => line.EndsWith("isn't drawn yet", StringComparison.Ordinal));

        // A light that hits nobody mustn't show a miss, let alone kill.
        play(cast(NotDrawn, other, monster, 0, 0));
        Assert.Equal((10, 2), (monster.hp, colours.Length));
    }

    [Theory]
    [InlineData(EffectSkill.EFF_BUFF, 10, 7)]
    [InlineData(EffectSkill.EFF_FOCUS, 0, 7)]
    [InlineData(EffectSkill.EFF_FOCUS, 1, 9)]
    public void ALightLastsItsStepsAndHurtsNobody(int type, int variant, int steps)
    {
        Assert.Equal(steps, play(cast(type, other, monster, 0, 0, variant)));
        Assert.Equal((50, MainObject.AC_STAND), (monster.hp, monster.Action));
        Assert.Empty(colours);
    }

    [Fact]
    public void AShotArrivesInWholeStepsAndOnlyThenShowsItsDamage()
    {
        var shot = cast(EffectSkill.EFF_PS_AND_SUNG_LV1, other, monster, 20, 30);
        // The two stand 60 apart, which is four whole steps of 15.
        Assert.Equal((15, 0), (shot.vx, shot.vy));
        // The health has fallen before the shot has moved; number, flinch and burst wait for the
        // arrival.
        Assert.Equal(30, monster.hp);
        shot.update();
        Assert.Empty(colours);

        // With the update above, the flight takes five updates in all.
        Assert.Equal(4, play(shot));
        Assert.Equal([Usual], colours);
        Assert.Equal(MainObject.AC_HIT, monster.Action);
        Assert.Equal([EffectEnd.END_FAR_NEAR], bursts);
    }

    [Fact]
    public void AnOrbFollowsItsTarget()
    {
        var orb = cast(EffectSkill.EFF_NORMAL, other, monster, 20, 0);
        // The hit leaves no health, so the monster counts as dead from the start, and the orb must
        // still find it at the place it is moved to.
        Assert.Equal(MainObject.AC_DIE, monster.Action);
        monster.x = 60;
        monster.y = 180;
        Assert.InRange(play(orb), 5, 40);
        Assert.InRange(orb.x, 45, 75);
        Assert.InRange(orb.y, 150, 195);
    }

    [Fact]
    public void AStoneFallsOntoEveryTargetAndTheLastOneEndsIt()
    {
        var further = add(4, 300, 180, MainObject.CAT_MONSTER);
        var targets = targetsOf(monster);
        // This record gives its damage by hpShow alone, without passing through hit.
        targets.addElement(new Object_Effect_Skill((short)further.ID, further.typeObject) { hpShow = 30 });
        Assert.InRange(play(new EffectSkill(EffectSkill.EFF_STONE_DROP_MORE, new Object_Effect_Skill((short)other.ID, other.typeObject), targets, 0)), 22, 25);
        var layer = EffectManager.hiEffects;
        (int, int)[] impacts = [.. Enumerable.Range(0, layer.size()).Select(i => layer.elementAt(i)!).Where(static burst => burst.typeEffect == EffectEnd.END_NUC_DAT).Select(static burst => (burst.x, burst.y))];
        // The stones burst in the order of the targets, 5 above the spot where each one stands:
        // 100 becomes 95 and 180 becomes 175.
        Assert.Equal([(160, 95), (300, 175)], impacts);
        Assert.Equal(2, colours.Length);
    }

    [Theory]
    [InlineData(EffectSkill.EFF_HUT_HP)]
    [InlineData(EffectSkill.EFF_HUT_MP)]
    public void WhatIsDrainedFliesToTheCasterWithoutANumber(int type)
    {
        var orb = cast(type, other, monster, 20, 30);
        // The orb starts at the victim, at 160, and flies back to the caster at 100. The loss of
        // health is counted at once here too.
        Assert.Equal((160, 30), (orb.x, monster.hp));
        play(orb);
        Assert.InRange(orb.x, 80, 120);
        Assert.Empty(colours);
    }

    [Fact]
    public void WhoArrivesByTeleportIsSeenInTheEnd()
    {
        // The caster starts out hidden, and the effect must lift this by its end, or he would stay
        // unseen.
        other.statuses.isTanHinh = true;
        play(cast(EffectSkill.EFF_TELEPORT, other, other));
        Assert.False(other.statuses.isTanHinh);
    }

    [Fact]
    public void AHitOutOfSightCountsToo()
    {
        (other.x, monster.x) = (4000, 4060);
        // The distance is 60 as in the shot above, but so far from the view the effect takes a
        // single update and shows its number straight away.
        var shot = cast(EffectSkill.EFF_SPEED, other, monster, 20, 30);
        Assert.Equal(30, monster.hp);
        Assert.Equal((1, 1), (play(shot), colours.Length));

        // hitUnseen needs no effect at all: it kills and shows the number by itself.
        EffectSkill.hitUnseen(new Object_Effect_Skill((short)other.ID, other.typeObject), targetsOf(monster));
        Assert.Equal((MainObject.AC_DIE, 2), (monster.Action, colours.Length));
    }

    [Theory]
    [InlineData(EffectSkill.EFF_KIEM_LV3)]
    [InlineData(EffectSkill.EFF_SUNG_RAIN_ROCKET)]
    [InlineData(EffectSkill.EFF_SUNG_RAIN_LIGHTNING)]
    [InlineData(EffectSkill.EFF_2KIEM_LV2)]
    [InlineData(EffectSkill.EFF_2KIEM_LV4)]
    public void AHitThatACrowdHidesCountsToo(int type)
    {
        const int battlefield = 54, crowd = 21;
        GameCanvas.loadmap.idMap = battlefield;
        for (var i = 0; i < crowd; i++)
        {
            // The plain effects fill the low layer, so that on this map addEffectKill drops the
            // new effect.
            EffectManager.addLowEffect(new MainEffect());
        }

        GameScreen.addEffectKill(type, other.ID, other.typeObject, targetsOf(monster));
        Assert.DoesNotContain(Enumerable.Range(0, EffectManager.hiEffects.size()), static i => EffectManager.hiEffects.elementAt(i) is EffectSkill);
        // Without an effect the hit must still kill, and the caster must not be left hidden by a
        // skill that never plays.
        Assert.Equal((MainObject.AC_DIE, false), (monster.Action, other.statuses.isTanHinh));
    }

    [Theory]
    [InlineData(EffectSkill.EFF_BIG_SWORD_115)]
    [InlineData(EffectSkill.EFF_BIG_SWORD_115_2)]
    [InlineData(EffectSkill.EFF_SMALL_SWORD_115_2)]
    public void AVolleyShowsItsNumbersOnce(int type)
    {
        GameScreen.addEffectKill(type, other.ID, other.typeObject, targetsOf(monster));
        for (var i = 0; i < 300; i++)
        {
            // addEffectKill chooses the layers, so both are stepped. A volley may consist of
            // several effects with the same targets, of which just one may show the number.
            EffectManager.hiEffects.updateAll();
            EffectManager.lowEffects.updateAll();
        }

        Assert.Single(colours);
    }

    /// <summary>The message of the own hit has told everything already.</summary>
    [Fact]
    public void ThePlayersOwnHitShowsNothingTwice()
    {
        play(cast(EffectSkill.EFF_SPEED, player, monster, 20, 0));
        // The record would leave 0 health, yet the monster keeps its 50, because an effect cast by
        // the player applies nothing.
        Assert.Equal((50, 0), (monster.hp, colours.Length));
    }

    [Theory]
    [InlineData(4, EffectSkill.EFF_STAR)]
    [InlineData(5, EffectSkill.EFF_PHAN_DAMAGE)]
    [InlineData(3, EffectSkill.EFF_XP)]
    public void AFurtherEffectOfAHitIsAnEffectOfItsOwn(int extra, int type)
    {
        player.maxHp = 100;
        player.health.tell(90);
        other.health.tell(90);
        // The hit leaves the player 70 health. The value of 3 that comes with the further effect
        // is for show and changes neither his health nor the caster's 90.
        play(cast(EffectSkill.EFF_SPEED, other, player, 20, 70, extra: extra));
        var further = Assert.IsType<EffectSkill>(EffectManager.hiEffects.elementAt(0));
        Assert.Equal(type, further.typeEffect);
        Assert.InRange(play(further), 5, 70);
        Assert.Equal((70, 90), (player.hp, other.hp));
    }

    [Fact]
    public void WhatThePlayerGainsIsShown()
    {
        play(cast(EffectSkill.EFF_XP, player, player, 5, 100, variant: 1));
        Assert.Equal([Mana], colours);
    }

    [Fact]
    public void AMissIsToldInThePlayersOwnColour()
    {
        // No damage on a living target is a miss, and it gets a number as well.
        play(cast(EffectSkill.EFF_SPEED, other, player, 0, 100));
        Assert.Equal([Own], colours);
    }

    [Fact]
    public void AStatusEndsWithTheActorsOwnAndCanBeProlonged()
    {
        other.vx = 4;
        var sleep = new EffectSkill(EffectSkill.EFF_PET_OWL, other.x, other.y, 5, (short)other.ID, other.typeObject);
        // Sleep stops the actor at once and is timed on his statuses: 5 seconds become 5000 ms
        // from now.
        Assert.Equal((true, 0, machine.clock.utcMillis + 5000), (other.statuses.isSleep, other.vx, other.statuses.timeSleep));
        for (var i = 0; i < 300; i++)
        {
            sleep.update();
        }

        // The new time counts from now and replaces the old one, so it is 9000 and not 14,000. The
        // 300 updates before it didn't move the clock.
        sleep.setTimeRemove(9);
        Assert.Equal((false, machine.clock.utcMillis + 9000), (sleep.isRemove, other.statuses.timeSleep));
        // The effect follows the actor's flag: once that is cleared it ends at the next update,
        // however much time is left.
        other.statuses.isSleep = false;
        Assert.Equal(1, play(sleep));
        Assert.Empty(colours);
    }
}
