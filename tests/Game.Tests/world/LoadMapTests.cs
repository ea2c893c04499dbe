/*
 * Checks how the map reads its tiles, decoration templates and decorations from bytes, and which
 * tiles then block the way. Tests hand small byte arrays or rows of letters to the shared map and
 * look at getTile or at the list from blocked. Two more tests cover the texts for durations and
 * countdowns.
 */
namespace Vardeen.Game.Tests.World;

public sealed class LoadMapTests : WorldTests
{
    private const int Free = LoadMap.T_MAP_NORMAL, Blocked = LoadMap.T_MAP_STAND, Water = LoadMap.T_MAP_SLOW;

    /// <summary>
    /// In set 0 the digits 3 and 4 slow the player down, while in set 10 one walks there freely. 0
    /// and 5 block in both.
    /// </summary>
    [Theory]
    [InlineData(0, "01345", Blocked, Free, Water, Water, Blocked)]
    [InlineData(10, "01345", Blocked, Free, Free, Free, Blocked)]
    public void TilesOfOldAndNewSetsTellWhereOneMayWalk(int set, string row, params int[] kinds)
    {
        map.loadmap(tiles(set, row));
        // getTile takes pixels, so the 5 is a point inside the tile. isWaterTile takes columns and
        // rows.
        Assert.Equal(kinds, Enumerable.Range(0, row.Length).Select(column => map.getTile(column * Side + 5, 5)));
        Assert.Equal(set == 10, map.isWaterTile(3, 0) && !map.isWaterTile(2, 0));
    }

    [Theory]
    [InlineData(-1, 5)]
    [InlineData(5, -1)]
    [InlineData(2 * Side, 5)]
    [InlineData(5, 2 * Side)]
    public void BeyondTheMapNobodyWalks(int x, int y)
    {
        setMap("..", "..");
        Assert.Equal(Blocked, map.getTile(x, y));
    }

    [Fact]
    public void DecorationsStandInOrderAndBlockTheirTiles()
    {
        map.load_Table_Map(table(86));
        setMap("....", "....", "....");
        // The last has a number that no template has.
        map.load_ItemMap([0, 3, 0, 1, 0, 2, 0, 2, 0, 0, 0, 0, 0, 0, 3, 0, 0, 3, 0, 1]);
        Assert.Equal([(0, 0), (85, 1), (1, 2)], all(LoadMap.mItemMap).Select(item => ((int)item.IDItem, item.y / Side)));
        // Number 1 blocks (2+1, 2-2) = (3,0) and number 85 blocks (3, 1+1) = (3,2). Number 0
        // blocks nothing.
        Assert.Equal("(3,0) (3,2)", blocked());
    }

    [Fact]
    public void PeopleBlockTheTilesAtTheirFeet()
    {
        setMap(".....", ".....", ".....");
        map.setBlockNPC(2 * Side, Side, 3, 2);
        // Three tiles wide around column 2, and two high from the row of the feet upwards.
        Assert.Equal("(1,0) (2,0) (3,0) (1,1) (2,1) (3,1)", blocked());

        setMap(".....", ".....", ".....");
        map.setBlockNPC_Server(0, Side, 3, 1);
        // From column 0 with width 3, columns 1 and 2 are blocked and column 0 stays open.
        Assert.Equal("(1,1) (2,1)", blocked());
    }

    [Fact]
    public void TheYardOfTheEstateStaysOpen()
    {
        map.idMap = 99;
        setMap(50, 40, '#');
        map.setBlockNPC(40 * Side, 30 * Side, 3, 3);
        // The map is all walls, so on map 99 the same call opens the tile at its centre. Column 36
        // lies outside the width of 3 and stays blocked.
        Assert.Equal((Free, Blocked), (map.getTile(40 * Side, 30 * Side), map.getTile(36 * Side, 30 * Side)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(11)]
    public void TheGroundOfTheEstateComesIntoViewWithAnyTiles(int set)
    {
        map.idMap = 99;
        map.loadmap(tiles(set, fullRows(50, 40)));
        map.update();
        Assert.True(GroundSquares.totalImageMap.elementAt(0)!.isShow);
    }

    [Fact]
    public void CutDescriptionsDoNoHarm()
    {
        sbyte[] whole = tiles(11, "12345", "12345"), items = [0, 1, 0, 0, 0, 0, 0, 0, 127, 127, 1, 65, 1, 66], templates = table(3);
        // Cuts each description at every length from 0 to 16. The tiles take 13 bytes and the
        // decorations 14, so both are also read whole.
        for (var length = 0; length < 17; length++)
        {
            map.load_Table_Map(templates[..Math.Min(length, templates.Length)]);
            map.loadmap(whole[..Math.Min(length, whole.Length)]);
            map.load_ItemMap(items[..Math.Min(length, items.Length)]);
            Assert.InRange(LoadMap.mItemMap.size(), 0, 3);
        }

        // A whole map must still load after all the cut ones.
        map.loadmap(whole);
        Assert.Equal(Free, map.getTile(4 * Side, Side));
    }

    /// <summary>
    /// 187 seconds are 3 minutes and 7 seconds, and 3600 are 1 hour and 0 minutes. The second
    /// number gets no leading zero.
    /// </summary>
    [Theory]
    [InlineData(45, "45")]
    [InlineData(7, "0:7")]
    [InlineData(187, "3:7")]
    [InlineData(3600, "1:0")]
    public void DurationsShowTheirLargestUnits(int seconds, string text) => Assert.Equal(text, LoadMap.converSecon2hours(seconds));

    [Theory]
    [InlineData(999, "")]
    [InlineData(9_999, "09s")]
    [InlineData(307_000, "05:07")]
    [InlineData(6_000_000, "100:00")]
    public void CountdownsShowWhatIsLeft(int millis, string text) =>
        Assert.Equal(text, LoadMap.getTimeCountDown(machine.clock.utcMillis + millis - 10_000, 10));

    /// <summary>Templates without picture. Every one blocks its own tile, except the last of them all, which blocks none.</summary>
    private static sbyte[] table(int count)
    {
        var writer = new myWriter();
        writer.writeShort(count);
        for (var i = 0; i < count; i++)
        {
            writer.writeShort(i);
            writer.writeByte(0);
            writer.writeShort(0);
            writer.writeShort(0);
            // Template 0 has no blocked tile. Template 1 has one at (1,-2) from its place, and the
            // others have one at (0,1), just below it.
            writer.writeByte(i == 0 ? 0 : 1);
            if (i > 0)
            {
                writer.writeByte(i == 1 ? 1 : 0);
                writer.writeByte(i == 1 ? -2 : 1);
            }
        }

        return writer.getData()!;
    }

    private static IEnumerable<T> all<T>(mVector<T> list) where T : class => Enumerable.Range(0, list.size()).Select(i => list.elementAt(i)!);

    /// <summary>
    /// Goes through mapType row by row, so the places come out sorted by row and then by column.
    /// The index is column + row * mapW.
    /// </summary>
    private static string blocked() =>
        string.Join(' ', map.mapType.Select((kind, i) => (kind, i)).Where(cell => cell.kind == Blocked).Select(cell => $"({cell.i % map.mapW},{cell.i / map.mapW})"));
}
