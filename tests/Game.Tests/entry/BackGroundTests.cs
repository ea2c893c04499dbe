/*
 * Paints the scenery behind the entry screens and examines the quads that reach the screen, once
 * over many steps of moving clouds and once without any pictures.
 */
namespace Vardeen.Game.Tests.Entry;

public sealed class BackGroundTests : EntryTests
{
    private readonly mGraphics g = new();

    /// <summary>The belt moves on for ever, and no gap opens in it.</summary>
    [Fact]
    public void TheBeltOfCloudsHasNoEnd()
    {
        machine.files.packaged["res/x2/bg/cloud0.png"] = TestPictures.picture(240, 72);
        machine.clock.utcMillis += 60_000;
        BackGround.init();
        for (var i = 0; i < 500; i++)
        {
            BackGround.updateSky();
            machine.screen.quads.Clear();
            BackGround.paint_StaticCloud(g);
            g.reset();
            // The right end of what is covered so far. Quads come from left to right, so each must
            // begin at or before it: after one that ends at 240, a start at 241 would be a gap.
            var covered = 0f;
            foreach (var quad in machine.screen.quads.OrderBy(quad => quad.a.x))
            {
                Assert.True(quad.a.x <= covered, $"a gap at {covered} after {i} steps");
                covered = quad.c.x;
            }

            Assert.True(covered >= machine.screen.width);
        }
    }

    /// <summary>Without its pictures the scenery is plain sky and sea.</summary>
    [Fact]
    public void MissingPicturesLeaveNoHole()
    {
        BackGround.init();
        BackGround.paint(g);
        g.reset();
        Assert.Equal(machine.screen.height, machine.screen.quads.Max(quad => quad.c.y));
    }
}
