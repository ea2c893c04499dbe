/*
 * Bursts are played step by step until they remove themselves, and the number of steps is compared
 * with what their type should take. play does this for most tests; the tests of holds move the
 * clock instead, since those end by time. What a burst leaves behind is looked up in shared lists,
 * TabRebuildItem.vecEffRe and EffectManager.hiEffects.
 */
using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

public sealed class BurstTests : WorldTests
{
    /// <summary>
    /// A type without a picture of its own, which must still end, after a single step.
    /// </summary>
    private const int NotDrawn = 8;

    private static int play(EffectEnd burst)
    {
        var steps = 0;
        // There is no upper bound, so a burst that fails to remove itself hangs the test instead
        // of failing it.
        while (!burst.isRemove)
        {
            burst.update();
            steps++;
        }

        Assert.True(burst.isStop);
        return steps;
    }

    /// <summary>
    /// Equal bounds ask for an exact length; the two types with a span may vary from run to run.
    /// </summary>
    [Theory]
    [InlineData(NotDrawn, 1, 1)]
    [InlineData(EffectEnd.END_DIE_MONSTER, 10, 10)]
    [InlineData(EffectEnd.END_PHAO_HOA, 13, 13)]
    [InlineData(EffectEnd.END_ROCK, 12, 15)]
    [InlineData(EffectEnd.END_EFF_KIEM_LV6, 75, 85)]
    public void ABurstLastsItsSteps(int type, int least, int most) => Assert.InRange(play(new EffectEnd(type, 50, 50)), least, most);

    [Fact]
    public void AnEffectPictureIsPlayedOnce() => Assert.Equal(7, play(new EffectEnd(EffectEnd.END_ENY, 65, 50, 50)));

    /// <summary>
    /// More sparks take longer, 41 steps for one and 56 for six, yet 0 is not the shortest and runs
    /// for 81.
    /// </summary>
    [Theory]
    [InlineData(EffectEnd.END_REBUILD, 0, 202)]
    [InlineData(EffectEnd.END_EFF_A_DEN_B, 0, 22)]
    [InlineData(EffectEnd.END_REPLACE_PLUS, 0, 81)]
    [InlineData(EffectEnd.END_REPLACE_PLUS, 1, 41)]
    [InlineData(EffectEnd.END_REPLACE_PLUS, 6, 56)]
    public void LightsFindTheirWayToAnotherCell(int type, int sparks, int steps)
    {
        Assert.Equal(steps, play(new EffectEnd(type, 50, 50, 150, 50, sparks)));
        var follow = TabRebuildItem.vecEffRe;
        // END_REPLACE_PLUS leaves three follow-up effects in the shared list, whatever the number
        // of sparks.
        Assert.Equal(type == EffectEnd.END_REPLACE_PLUS ? 3 : 0, follow.size());
    }

    [Theory]
    [InlineData(EffectEnd.END_EFF_NUT_DAT_BIND, 7000)]
    [InlineData(EffectEnd.END_EFF_DONG_BANG, 5000)]
    [InlineData(EffectEnd.END_EFF_Medusa_VongTron, 5000)]
    public void AHoldLastsUntilItsTime(int type, int millis)
    {
        // Each mark is told to end in 5,000 ms. END_EFF_NUT_DAT_BIND holds for 2,000 longer, so it
        // is tested at 7,000.
        var mark = new EffectEnd(type, 50, 50, machine.clock.utcMillis + 5000);
        machine.clock.utcMillis += millis;
        mark.update();
        Assert.Equal((false, -1), (mark.isRemove, mark.levelPaint));
        // At the very millisecond of its end the mark still stands; one later it is gone.
        machine.clock.utcMillis++;
        mark.update();
        Assert.True(mark.isRemove);
        Assert.Equal(type == EffectEnd.END_EFF_DONG_BANG ? 1 : 0, EffectManager.hiEffects.size());
    }

    [Theory]
    [InlineData(EffectEnd.END_ROCK, true)]
    [InlineData(EffectEnd.END_PHAO_BANG, true)]
    [InlineData(EffectEnd.END_XUYEN_GIAP, false)]
    public void LowGraphicsLeaveOutTheDetails(int type, bool isLeftOut)
    {
        GameCanvas.lowGraphic = true;
        // Checked without an update: a detail left out is already removed when its constructor
        // returns.
        Assert.Equal(isLeftOut, new EffectEnd(type, 50, 50).isRemove);
    }

    [Fact]
    public void StonesSplashIntoWater()
    {
        // The whole 20 by 20 map is filled with tile 3, so the stones meet water wherever they
        // land.
        map.loadmap(tiles(0, [.. Enumerable.Repeat(new string('3', 20), 20)]));
        LoadMapScreen.isNextMap = true;
        play(new EffectEnd(EffectEnd.END_ROCK, 200, 200));
        var splashes = EffectManager.hiEffects;
        Assert.InRange(splashes.size(), 3, 6);
        Assert.Equal(EffectEnd.END_WATER_ROCK, splashes.elementAt(0)!.typeEffect);
    }
}
