/*
 * Animation data is built by hand in two binary layouts, given to effects, and played by calling
 * update. template writes the layout EffectAuto is given here, layers the one for DataSkillEff and
 * DataEffect; they differ in their fields, so they can't be swapped. Effects look up shared data
 * by id in static tables, which some tests fill later to act as the server's answer. The last
 * tests cover directions and a beam that follows its target.
 */
using Vardeen.Game.Tests.World;

namespace Vardeen.Game.Tests.Fx;

public sealed class AnimationTests : WorldTests
{
    /// <summary>One piece of 16 by 16, one frame with the piece at (2, -2), and a run of so many steps.</summary>
    private static sbyte[] template(int steps)
    {
        var data = new DataOutputStream();
        foreach (var part in (int[])[1, 5, 0, 0, 16, 16])
        {
            data.writeByte(part);
        }

        data.writeShort(1);
        data.writeByte(1);
        data.writeShort(2);
        data.writeShort(-2);
        data.writeByte(5);
        data.writeShort(steps);
        // One short more than the number of steps is written.
        for (var i = 0; i < steps + 1; i++)
        {
            data.writeShort(0);
        }

        return data.toByteArray()!;
    }

    /// <summary>One piece; as many frames as there are offsets, each with the piece that high; shown in order.</summary>
    private static sbyte[] layers(params int[] heights)
    {
        var data = new DataOutputStream();
        foreach (var part in (int[])[1, 0, 0, 0, 12, 20])
        {
            data.writeByte(part);
        }

        data.writeShort(heights.Length);
        foreach (var height in heights)
        {
            data.writeByte(1);
            data.writeShort(4);
            data.writeShort(height);
            data.writeByte(0);
            data.writeByte(0);
            data.writeByte(0);
        }

        // The length of the run is a single byte here, while template writes it as a short.
        data.writeByte(heights.Length);
        for (var i = 0; i < heights.Length; i++)
        {
            data.writeShort(i);
        }

        return data.toByteArray()!;
    }

    [Fact]
    public void EffectsOfOneIdShareTheirFrames()
    {
        var one = new DataSkillEff(layers(0, 1, 2), 7, 0, 0);
        var other = new DataSkillEff(layers(0, 1, 2), 7, 9, 9);
        Assert.Equal(3, one.listFrame.size());
        Assert.Same(one.listFrame, other.listFrame);
        // The same id with other data gets frames of its own, so the sharing depends on the data
        // as well.
        Assert.NotSame(one.listFrame, new DataSkillEff(layers(0), 7, 0, 0).listFrame);
    }

    [Fact]
    public void MissingFramesAreAskedForOnceAndTakenWhenTheyCome()
    {
        var effect = new DataSkillEff([], 7, 0, 0);
        effect.update();
        effect.update();
        Assert.Equal(0, effect.listFrame.size());
        // The effect is not given the data itself. It has entered itself under id 7, and its next
        // update finds the frames there.
        DataSkillEff.ALL_DATA_EFFECT.get(7)!.data = layers(0, 1);
        effect.update();
        Assert.Equal(2, effect.listFrame.size());
    }

    [Fact]
    public void AnEffectThatPlaysOnceEndsWithItsLastFrame()
    {
        // With three frames, wantDetroy must still be false after two updates and be set by the
        // third.
        var effect = new DataSkillEff(7, 40, 50, layers(0, 1, 2));
        effect.update();
        effect.update();
        Assert.False(effect.wantDetroy);
        effect.update();
        Assert.True(effect.wantDetroy);
    }

    [Fact]
    public void WhereAnEffectIsLeftOutItsActorIsSeenAndNothingIsHeard()
    {
        const int fire = 0, replacesActor = 2;
        // The effect's end lies 5,000 ms ahead and the clock is not moved, so both runs of ten
        // updates fall within its life.
        var effect = new EffectAuto(fire, 100, 100, 0, 0, 1, 0, template(3), mSystem.currentTimeMillis() + 5000, replacesActor, 0, 0);
        Assert.True(effect.CanpaintByeffauto());
        GameCanvas.lowGraphic = true;
        GameCanvas.currentScreen = GameScreen.gI();
        // Sounds played before this point would spoil the check that the left-out effect is
        // silent.
        machine.sound.played.Clear();
        for (var i = 0; i < 10; i++)
        {
            effect.update();
        }

        Assert.False(effect.CanpaintByeffauto());
        Assert.Empty(machine.sound.played);
        // With full graphics the same effect is heard again, once in ten updates.
        GameCanvas.lowGraphic = false;
        for (var i = 0; i < 10; i++)
        {
            effect.update();
        }

        Assert.Single(machine.sound.played);
    }

    /// <summary>
    /// The piece is 20 high, so at -40 its lower edge is at -20, which becomes the flight height.
    /// At -21 the edge is at -1, too little to count as flying.
    /// </summary>
    [Theory]
    [InlineData(-40, -20)]
    [InlineData(-21, 0)]
    public void APetFliesWhenItsFirstFrameHangsInTheAir(int height, int flight) =>
        Assert.Equal(flight, new DataEffect(layers(height), 1, true).isFly);

    [Fact]
    public void AHiddenPassIsFollowedByTheNext()
    {
        var effect = new EffectAuto(900, 0, 0, 0, 0, 3, 5, template(3), loop: 0);
        for (var i = 0; i < 3; i++)
        {
            // Checked before each update, so an effect that ends before its third step fails too.
            Assert.False(effect.wantdestroy);
            effect.update();
        }

        Assert.True(effect.wantdestroy);
    }

    [Fact]
    public void AUselessRecordIsDroppedAndReplacedByTheServers()
    {
        CRes.saveRMS(RecordNames.EffectData + 901, [1, 2, 3]);
        // Given no data, the effect turns to the saved record. Three bytes can't be read as a
        // template, so the record is deleted and an entry is left waiting for the server's data.
        var effect = new EffectAuto(901, 0, 0, []);
        Assert.Null(CRes.loadRMS(RecordNames.EffectData + 901));
        EffectAuto.ALL_DATA_EFF_AUTO.get(901)!.data = template(2);
        // Painting comes first, before any update has run with the new data.
        effect.paint(new mGraphics());
        effect.update();
        Assert.True(effect.wantdestroy);
    }

    /// <summary>
    /// Directions fall by one for every 15 degrees and wrap at 24: 90 gives 12 - 6 = 6, and 270
    /// gives 12 - 18 + 24 = 18. From 346 on the heading counts as 0 again.
    /// </summary>
    [Theory]
    [InlineData(0, 12)]
    [InlineData(16, 11)]
    [InlineData(90, 6)]
    [InlineData(180, 0)]
    [InlineData(270, 18)]
    [InlineData(345, 13)]
    [InlineData(346, 12)]
    [InlineData(360, 12)]
    public void ABulletTurnsWithItsHeading(int heading, int direction) => Assert.Equal(direction, Bullets.setFrameAngle(heading));

    /// <summary>
    /// Here the numbers rise with the angle and there are 16 of them, so 90 degrees is 4. Direction
    /// 0 spans both ends of the circle, taking in 350 as well as 15.
    /// </summary>
    [Theory]
    [InlineData(15, 0)]
    [InlineData(16, 1)]
    [InlineData(90, 4)]
    [InlineData(345, 15)]
    [InlineData(350, 0)]
    public void AProjectileHeadTurnsWithItsAngle(int angle, int direction) => Assert.Equal(direction, Arrow.findDirIndexFromAngle(angle));

    [Fact]
    public void ABeamFollowsItsTargetAndTellsWhatItDid()
    {
        var target = add(2, 250, 180);
        GameScreen.startNewMagicBeam(15, player, target, 100, 100, -250, 163, 163, 24);
        var beam = GameScreen.arrowsUp.elementAt(0)!;
        // The bound keeps a beam that misses its end from hanging the test; the assertion after
        // the loop then fails instead.
        for (var i = 0; i < 61 && !beam.wantDestroy; i++)
        {
            beam.update();
        }

        Assert.True(beam.wantDestroy);
        Assert.Equal(EffectNum.COLOR_FIRE, GameScreen.VecNum.elementAt(0)!.typeEffect);
    }
}
