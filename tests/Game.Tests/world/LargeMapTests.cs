/*
 * Checks the large map, its stored picture and the world map. The helper show sets up a map of a
 * given size and opens the large map, which grows over several steps to full size and shrinks
 * again when pressed. Sizes are in tiles, while the player's position is in units of Side to a
 * tile.
 */
namespace Vardeen.Game.Tests.World;

public sealed class LargeMapTests : WorldTests
{
    private static MiniMapFull_Screen large => MiniMapFull_Screen.gI();

    public LargeMapTests() => player.health.tell(player.maxHp = 100);

    [Fact]
    public void ItGrowsOverTheWorldAndAnyPressShrinksItAgain()
    {
        show(80, 40);
        Assert.Equal((25, 20), (large.maxX, large.maxY));
        press(10, 10);
        // A press while the map is still growing doesn't close it. With the five steps below,
        // growing has had six steps, and shrinking gets six as well.
        step();
        Assert.Same(large, GameCanvas.currentScreen);
        release(10, 10);
        step(5);
        Assert.Equal((80, 40), (large.maxX, large.maxY));
        press(10, 10);
        step(6);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        // The finger is lifted when the game is already back, and that must not count as a choice
        // in the world.
        release(10, 10);
        step();
        Assert.False(GameCanvas.isPointerSelect);
    }

    [Fact]
    public void AMapLargerThanTheScreenIsSeenAroundThePlayer()
    {
        (player.x, player.y) = (100 * Side, 10 * Side);
        show(125, 120);
        step(20);
        // Only 91 of the 120 rows fit. With the player in row 10 the view stays at the top.
        Assert.Equal((125, 91, 0), (large.maxX, large.maxY, large.miniCamera.yCam));
        player.y = 118 * Side;
        step();
        // Each tile is 3 units high, so the 29 hidden rows make 87 the lowest position, reached
        // near the bottom edge.
        Assert.Equal(3 * (120 - 91), large.miniCamera.yCam);
    }

    [Fact]
    public void AMapWhoseTilesHaveChangedGetsANewPicture()
    {
        show(30, 20);
        waitForRecord();
        var first = machine.files.records["minimapfull0_30_20"];
        // The record's name holds only the size, so a map of equal size with other tiles has to
        // overwrite the same record.
        show(30, 20, '#');
        waitForRecord(first);
        Assert.NotEqual(first, machine.files.records["minimapfull0_30_20"]);
    }

    [Theory]
    [InlineData(5, 58, 238, 5)]
    [InlineData(46, 0, 0, 46)]
    [InlineData(200, 1, 1, 46)]
    public void TheWorldIsShownAtThePlayersMap(int id, int x, int y, int pointed)
    {
        map.idMap = id;
        var world = MapScr.gI();
        // Map 200 has no place of its own here and points to 46.
        world.Show();
        // Without its picture the world begins in the middle of the screen.
        Assert.Equal((x, y, pointed), (world.mfx - GameCanvas.hw, world.mfy - GameCanvas.hh, world.mpoint));
    }

    private static void show(int width, int height, char letter = '.')
    {
        TestMap.setMap(width, height, letter);
        // The small map must take its size from the new map before the large one opens.
        GameCanvas.minimap.setSize();
        large.Show();
    }

    /// <summary>
    /// Waits until the record exists or, if old is given, until it differs from old. Rms.update is
    /// called in each round, and the short sleep leaves time for work on other threads. After 3000
    /// rounds, at least 30 seconds, it returns without a word, and the caller's next check fails.
    /// </summary>
    private void waitForRecord(byte[]? old = null)
    {
        bool isAwaited() => !machine.files.records.TryGetValue("minimapfull0_30_20", out var record) || old?.AsSpan().SequenceEqual(record) == true;
        for (var i = 0; i < 3000 && isAwaited(); i++)
        {
            Rms.update();
            Thread.Sleep(10);
        }
    }
}
