/*
 * Checks what the map and its backdrop send to the screen, by counting and comparing the quads
 * that one paint leaves there. Pictures are put into the packaged files under the names that the
 * painting code asks for, before the map is set. The helper quads runs one paint and returns its
 * quads.
 */
namespace Vardeen.Game.Tests.World;

public sealed class MapPaintTests : WorldTests
{
    private readonly mGraphics g = new();

    [Fact]
    public void TheGroundIsOneBatchHoweverFullThePagesAre()
    {
        for (var i = 1; i <= 72; i++)
        {
            machine.files.packaged[$"res/x2/Tile/tile0/tile0_{i:00}.png"] = TestPictures.picture(48, 48);
        }

        machine.files.packaged["res/x2/tilewater0.png"] = TestPictures.picture(48, 480);
        // A large picture takes up room on the texture pages first. The tiles that come after it
        // must still share one page.
        _ = new Image(new Pixels(2000, 1900, new byte[2000 * 1900 * 4]));
        setMap("12345678", "87654321");
        LoadMapScreen.isNextMap = true;
        Assert.Single(quads(() => map.paint(g)).Select(quad => quad.page).Distinct());
        // Two rows of eight tiles give 16 quads, one for each tile.
        Assert.Equal(16, quads(() => map.paint(g)).Count);
    }

    [Fact]
    public void WaterTakesTurnsWithItsSecondFrame()
    {
        machine.files.packaged["res/x2/Tile/tile0/tile0_03.png"] = TestPictures.picture(48, 48);
        machine.files.packaged["res/x2/tilewater0.png"] = TestPictures.picture(48, 480);
        setMap("33");
        LoadMapScreen.isNextMap = true;
        // At tick 0 the first tile shows its second frame, at 7 neither does, and at 8 the second
        // tile does, so neighbours take turns.
        Assert.Equal("10 10 00 01 01", string.Join(' ', new[] { 0, 6, 7, 8, 13 }.Select(framesAt)));

        // 1 for each tile that shows its second frame.
        string framesAt(int tick)
        {
            // At tick 7 both tiles show their first frame, which makes its left edge in the
            // texture the measure for the other ticks.
            GameCanvas.gameTick = 7;
            var still = quads(() => map.paint(g))[0].a.u;
            GameCanvas.gameTick = tick;
            return string.Concat(quads(() => map.paint(g)).Select(quad => quad.a.u == still ? '0' : '1'));
        }
    }

    [Theory]
    [InlineData(1, 20)]
    [InlineData(2, -50)]
    [InlineData(3, 100)]
    [InlineData(9, 300)]
    public void BackdropsOfAnyHeightHaveCloudsThatComeBack(sbyte type, short height)
    {
        setMap(60, 1);
        machine.files.packaged["res/x2/bg/may0.png"] = machine.files.packaged["res/x2/bg/may1.png"] = TestPictures.picture(100, 50);
        var backdrop = new MapBackGround();
        backdrop.setBackGround(type, height);
        var clouds = quads(() => backdrop.paint(g)).Count;
        // Long enough for clouds to drift a long way. Something must still be painted afterwards.
        for (var i = 0; i < 2000; i++)
        {
            backdrop.updateCloud();
        }

        Assert.InRange(clouds, 1, 20);
        Assert.NotEmpty(quads(() => backdrop.paint(g)));
    }

    [Fact]
    public void APlainSkyStaysWhenThePlayerAsksForMore()
    {
        setMap(60, 1);
        GameCanvas.lowGraphic = true;
        var backdrop = new MapBackGround();
        backdrop.setBackGround(1, 300);
        // The choice is made in setBackGround. Turning the setting off later must not make paint
        // look for parts that were not set up, so it stays at one quad.
        GameCanvas.lowGraphic = false;
        Assert.Single(quads(() => backdrop.paint(g)));
    }

    private List<Quad> quads(Action paint)
    {
        machine.screen.quads.Clear();
        paint();
        g.reset();
        // A copy, because the next call clears the screen's own list.
        return [.. machine.screen.quads];
    }
}
