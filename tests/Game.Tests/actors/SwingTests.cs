/*
 * Steps a fighter through its attacks with updateActionPerson until its action leaves AC_FIRE, and
 * checks the frames shown or the steps counted. Both tests choose the pattern first and then call
 * beginFire.
 */
namespace Vardeen.Game.Tests.Actors;

public class SwingTests : ActorTests
{
    /// <summary>
    /// Each pair holds the body's frame and then the weapon's after one step: "44 44 44 44 54 55 56
    /// 57 00" is eight steps of attack and a ninth that ends it with both at 0.
    /// </summary>
    [Theory]
    [InlineData(0, SplashSkill.PLASH_MIN_4, "44 44 44 44 54 55 56 57 00")]
    [InlineData(3, SplashSkill.PLASH_SUNG_0, "54 54 44 45 46 47 00")]
    [InlineData(1, SplashSkill.PLASH_2KIEM_LV2_LV4, "44 44 44 44 54 55 56 57 58 59 00")]
    [InlineData(3, SplashSkill.PLASH_SUNG_MIN_6, "54 54 54 54 54 54 44 45 46 47 00")]
    [InlineData(5, SplashSkill.PLASH_MIN_4, "44 44 45 56 57 57 57 56 45 44 00")]
    [InlineData(5, SplashSkill.PLASH_MIN_16, "44 44 45 56 57 57 56 57 56 57 57 56 45 44 00")]
    public void AnAttackRunsItsFramesAndEnds(sbyte clazz, int pattern, string frames)
    {
        var fighter = characterAt(1, 1);
        fighter.clazz = clazz;
        fighter.casting.PlashNow.setPlash(pattern);
        fighter.beginFire();
        var seen = new List<string>();
        // The limit of 40 turns an attack that doesn't end into a failed comparison instead of a
        // hang.
        while (fighter.Action == MainObject.AC_FIRE && seen.Count < 40)
        {
            fighter.updateActionPerson();
            seen.Add($"{fighter.frame}{fighter.weapon_frame}");
        }

        Assert.Equal(frames, string.Join(' ', seen));
    }

    [Theory]
    [InlineData(SplashSkill.PLASH_BUFF)]
    [InlineData(SplashSkill.PLASH_KIEM_LV5)]
    [InlineData(SplashSkill.PLASH_SUNG_BAODAN)]
    [InlineData(SplashSkill.PLASH_SUNG_DAYDAN)]
    public void LongSkillsTakeThirtySteps(int pattern)
    {
        var fighter = characterAt(1, 1);
        fighter.casting.PlashNow.setPlash(pattern);
        fighter.beginFire();
        while (fighter.Action == MainObject.AC_FIRE)
        {
            fighter.updateActionPerson();
        }

        Assert.Equal(31, fighter.casting.fplash);
    }
}
