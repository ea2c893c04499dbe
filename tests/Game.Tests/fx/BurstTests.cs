using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

public sealed class BurstTests : WorldTests
{
    private const int NotDrawn = 8;

    private static int play(EffectEnd burst)
    {
        var steps = 0;
        while (!burst.isRemove)
        {
            burst.update();
            steps++;
        }

        Assert.True(burst.isStop);
        return steps;
    }

    [Theory]
    [InlineData(NotDrawn, 1, 1)]
    [InlineData(EffectEnd.END_DIE_MONSTER, 10, 10)]
    [InlineData(EffectEnd.END_PHAO_HOA, 13, 13)]
    [InlineData(EffectEnd.END_ROCK, 12, 15)]
    [InlineData(EffectEnd.END_EFF_KIEM_LV6, 75, 85)]
    public void ABurstLastsItsSteps(int type, int least, int most) => Assert.InRange(play(new EffectEnd(type, 50, 50)), least, most);

    [Fact]
    public void AnEffectPictureIsPlayedOnce() => Assert.Equal(7, play(new EffectEnd(EffectEnd.END_ENY, 65, 50, 50)));

    [Theory]
    [InlineData(EffectEnd.END_ROCK, true)]
    [InlineData(EffectEnd.END_PHAO_BANG, true)]
    [InlineData(EffectEnd.END_XUYEN_GIAP, false)]
    public void LowGraphicsLeaveOutTheDetails(int type, bool isLeftOut)
    {
        GameCanvas.lowGraphic = true;
        Assert.Equal(isLeftOut, new EffectEnd(type, 50, 50).isRemove);
    }

    [Fact]
    public void StonesSplashIntoWater()
    {
        map.loadmap(tiles(0, [.. Enumerable.Repeat(new string('3', 20), 20)]));
        LoadMapScreen.isNextMap = true;
        play(new EffectEnd(EffectEnd.END_ROCK, 200, 200));
        var splashes = EffectManager.hiEffects;
        Assert.InRange(splashes.size(), 3, 6);
        Assert.Equal(EffectEnd.END_WATER_ROCK, splashes.elementAt(0)!.typeEffect);
    }
}
