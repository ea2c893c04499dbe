/*
 * Checks the search for roads between two tiles, on small drawn maps and against a slow search
 * written out here. A road comes back as shorts, with the column in the high byte and the row in
 * the low one, from the goal back to the start. Null means that the two are neighbours, and an
 * array one longer than the limit means that no road was found. The helper text turns a road into
 * readable pairs for comparing.
 */
namespace Vardeen.Game.Tests.World;

public sealed class RoadSearchTests : WorldTests
{
    [Theory]
    [InlineData(0, 0, 1, 1, "1,1 0,1 0,0")]
    [InlineData(0, 0, 3, 0, "3,0 3,1 3,2 2,2 1,2 0,2 0,1 0,0")]
    public void RoadsRunFromTheirSecondTileToTheirFirst(int xF, int yF, int xTo, int yTo, string road)
    {
        setMap("..#.", "..#.", "....");
        Assert.Equal(road, text(GameScreen.gI().updateFindRoad(xF, yF, xTo, yTo, 20)));
    }

    [Fact]
    public void NeighboursNeedNoRoad()
    {
        setMap("..");
        Assert.Null(GameScreen.gI().updateFindRoad(0, 0, 1, 0, 20));
    }

    /// <summary>
    /// From column 0 to 4 the road has 5 tiles, so a limit of 5 is just enough. With a limit of 4
    /// the failed search has length 5 as well, so only a comparison with the limit tells the two
    /// apart.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 4, 0, 5, true)]
    [InlineData(0, 0, 4, 0, 4, false)]
    [InlineData(0, 0, 6, 0, 20, false)]
    [InlineData(0, 0, 90, 0, 20, false)]
    [InlineData(-3, 0, 4, 0, 20, false)]
    public void RoadsEndAtTheirLimitAndAtWalls(int xF, int yF, int xTo, int yTo, int maxSize, bool isFound)
    {
        setMap(".....#.");
        var road = GameScreen.gI().updateFindRoad(xF, yF, xTo, yTo, maxSize)!;
        Assert.Equal(isFound ? 5 : maxSize + 1, road.Length);
    }

    [Fact]
    public void ARoadIsFoundOnceWhatBlockedItHasGone()
    {
        setMap("...", "...");
        const int barrier = 36, tile = 24;
        // Pixel 36 lies in column 1, and a height of 2 closes both rows. The goal is cut off until
        // freeBlock is called with the same values.
        map.setBlockNPC(barrier, tile, 1, 2);
        Assert.Equal(21, find().Length);
        map.freeBlock(barrier, tile, 1, 2);
        Assert.Equal(3, find().Length);

        static short[] find() => GameScreen.gI().updateFindRoad(0, 0, 2, 0, 20)!;
    }

    /// <summary>Players know the roads that their characters take, so quicker ways to search must find the same ones.</summary>
    [Fact]
    public void RoadsAreThoseOfAScanOfTheWholeMap()
    {
        // A fixed seed gives the same 300 maps on each run, so a difference can be found again.
        var random = new Random(7);
        for (var i = 0; i < 300; i++)
        {
            int width = random.Next(3, 30), height = random.Next(3, 30), walls = random.Next(0, 45);
            setMap([.. Enumerable.Range(0, height).Select(_ => string.Concat(Enumerable.Range(0, width).Select(_ => random.Next(100) < walls ? '#' : '.')))]);
            (var xF, var yF, var xTo, var yTo) = (random.Next(width), random.Next(height), random.Next(width), random.Next(height));
            // The same tile and direct neighbours are left out, as the game's search gives no road
            // for them while scan would.
            if (Math.Abs(xF - xTo) + Math.Abs(yF - yTo) > 1)
            {
                Assert.Equal(text(scan(xF, yF, xTo, yTo, 40)), text(GameScreen.gI().updateFindRoad(xF, yF, xTo, yTo, 40)));
            }
        }
    }

    /// <summary>
    /// The mask undoes the sign that a short gets from a column of 128 or more.
    /// </summary>
    private static string text(short[]? road) => road == null ? "" : string.Join(' ', road.Select(tile => $"{tile >> 8 & 255},{tile & 255}"));

    /// <summary>Grows the best tile of the whole map until the goal is reached.</summary>
    private static short[] scan(int xF, int yF, int xTo, int yTo, int maxSize)
    {
        (int x, int y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];
        var marks = new Dictionary<(int x, int y), int>();
        for (var x = 0; x < map.mapW; x++)
        {
            for (var y = 0; y < map.mapH; y++)
            {
                // -1 is a wall and 0 a tile not yet reached. Any other mark is the number of tiles
                // from the start, which itself has 1.
                marks[(x, y)] = map.mapType[x + y * map.mapW] == LoadMap.T_MAP_STAND ? -1 : 0;
            }
        }

        int left((int x, int y) tile) => Math.Abs(tile.x - xTo) + Math.Abs(tile.y - yTo);
        IEnumerable<(int, int)> around((int x, int y) tile, int mark) =>
            sides.Select(side => (tile.x + side.x, tile.y + side.y)).Where(next => marks.GetValueOrDefault(next, -1) == mark);

        var current = (x: xF, y: yF);
        marks[current] = 1;
        for (var length = 2; length <= maxSize; length++)
        {
            // Made into a list before marking, because around reads the marks only as it is gone
            // through.
            var reached = around(current, 0).ToList();
            reached.ForEach(tile => marks[tile] = length);
            // The reached tile nearest to the goal goes on. In a dead end a place far outside
            // stands in, so that any tile still open beats it below.
            current = reached.Count > 0 ? reached.MinBy(left) : (1000, 1000);
            foreach ((var tile, var mark) in marks)
            {
                // Goes back to an earlier tile if its mark plus its distance to the goal is
                // smaller and it still has free neighbours. Only strictly smaller sums count, so
                // the first in the order of columns wins a tie.
                if (mark >= 2 && mark + left(tile) < left(current) + length && around(tile, 0).Any())
                {
                    (current, length) = (tile, mark);
                }
            }

            if (current.x == 1000)
            {
                break;
            }

            if (current == (xTo, yTo))
            {
                var road = new List<(int x, int y)> { current };
                while (marks[road[^1]] > 1)
                {
                    // Each mark was set from a neighbour with a mark one lower, so there is a way
                    // back down to 1.
                    road.Add(around(road[^1], marks[road[^1]] - 1).First());
                }

                return [.. road.Select(tile => (short)(tile.x << 8 | tile.y))];
            }
        }

        // Zeros, one more than the limit. The comparison goes by text, so the game's search must
        // fail with the same array.
        return new short[maxSize + 1];
    }
}
