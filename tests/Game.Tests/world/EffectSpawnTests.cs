/*
 * Checks what GameScreen and EffectManager add to the world for skills, damage numbers, statuses
 * and sounds. Each test makes a request and then reads the static lists, or the sounds the test
 * machine has played. Sizes are compared exactly, so the tests rely on starting with empty lists.
 */
namespace Vardeen.Game.Tests.World;

public sealed class EffectSpawnTests : WorldTests
{
    [Fact]
    public void AVolleyIsOneEffectForAllAndOneForEach()
    {
        var targets = new mVector<Object_Effect_Skill>();
        for (short i = 2; i < 5; i++)
        {
            targets.addElement(new Object_Effect_Skill(i, MainObject.CAT_MONSTER));
        }

        LoadMapScreen.isNextMap = true;
        GameScreen.addEffectKill(118, 1, 0, targets);
        // Effect 118 on three targets becomes one effect of type 65 for the volley, followed by
        // one of type 62 for each target.
        Assert.Equal([65, 62, 62, 62], Enumerable.Range(0, 4).Select(i => EffectManager.hiEffects.elementAt(i)!.typeEffect));
        Assert.Equal(4, EffectManager.hiEffects.size());
    }

    [Fact]
    public void NumbersTakeThePlaceOfFinishedOnes()
    {
        for (var i = 0; i < 4; i++)
        {
            GameScreen.addEffectNum("5", i, 0, 0);
        }

        GameScreen.VecNum.elementAt(2)!.isStop = true;
        // The finished number at index 2 gives up its place, so the list stays at four and the new
        // x of 9 is found there.
        GameScreen.addEffectNum("7", 9, 0, 0);
        Assert.Equal((4, 9), (GameScreen.VecNum.size(), GameScreen.VecNum.elementAt(2)!.x));
    }

    [Theory]
    [InlineData(85, 0)]
    [InlineData(82, 1)]
    public void ASiegeShowsOnlyOnesOwnNumbers(int idMap, int shown)
    {
        map.idMap = idMap;
        // The number comes from actor 2. On map 85 it is left out, on map 82 it is shown.
        GameScreen.addEffectNum("5", 0, 0, 0, idFrom: 2);
        Assert.Equal(shown, GameScreen.VecNum.size());
    }

    [Fact]
    public void AStatusIsProlongedWhereItRuns()
    {
        var actor = add(2, 50, 60);
        (actor.vx, actor.toX) = (4, 90);
        // An effect of this type already runs on the actor, so the call below must reuse it and
        // the size stays 1. The actor also stops: its speed drops to 0 and its goal becomes its
        // own x, 50.
        EffectManager.addHiEffect(new MainEffect { typeEffect = EffectSkill.EFF_BOSS_Medusa2, objBeKillMain = actor });
        GameScreen.checkAddEff(EffectSkill.EFF_BOSS_Medusa2, 0, 0, 5, 2, 0, 9, 1, false);
        Assert.True(actor.statuses.isDongBang);
        Assert.Equal((0, 50, 1), (actor.vx, actor.toX, EffectManager.hiEffects.size()));
        // A different type on the same actor finds nothing to prolong and becomes a second effect.
        GameScreen.checkAddEff(EffectSkill.EFF_PET_OWL, 0, 0, 5, 2, 0, 9, 1, false);
        Assert.Equal(2, EffectManager.hiEffects.size());
    }

    [Fact]
    public void AnEffectThatAnotherAddsWaitsForTheNextStep()
    {
        var added = new MainEffect { vx = 1 };
        EffectManager.addLowEffect(new Spawner(added));
        EffectManager.lowEffects.updateAll();
        // The new effect would stand at x = 1 had it been updated in the pass that added it. The
        // size is 1 because the spawner removed itself.
        Assert.Equal((1, 0), (EffectManager.lowEffects.size(), added.x));
    }

    [Fact]
    public void OnlyAFewSoundsStartAtOnce()
    {
        for (var i = 0; i < 5; i++)
        {
            GameScreen.addSoundEff(mSound.SOUND_EFF_BIDANH);
        }

        // Five requests without a step between them give four sounds; the fifth is dropped.
        Assert.Equal(4, machine.sound.played.Count(sound => sound.id == mSound.SOUND_EFF_BIDANH));
    }

    /// <summary>
    /// Removes itself and adds another effect in the same update, so the list changes while it is
    /// being walked through.
    /// </summary>
    private sealed class Spawner(MainEffect added) : MainEffect
    {
        public override void update()
        {
            isRemove = true;
            EffectManager.addLowEffect(added);
        }
    }
}
