namespace Vardeen.World;

/// <summary>
/// Best-first search on the tiles of the map, by tiles walked plus tiles left. Of equals the latest neighbour wins, then the
/// leftmost tile, then the topmost.
/// </summary>
internal sealed class RoadSearch
{
    private const int MaxSteps = 1000, LongestRoad = 127;
    private const int Blocked = -1, Free = 0;

    private static readonly (int x, int y)[] neighbours = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>Tiles that may lead on, by their score and then by their place.</summary>
    private readonly PriorityQueue<int, int> open = new();

    /// <summary>How many tiles into its way each tile was reached, column by column.</summary>
    private int[] marks = [];
    private int width, height, goalX, goalY;

    /// <summary>The last search that failed. Walkers ask again and again, but only what opens the map changes the answer.</summary>
    private (int[] map, int timesOpened, int xF, int yF, int xTo, int yTo, int maxSize)? failed;

    public short[]? find(LoadMap map, int xF, int yF, int xTo, int yTo, int maxSize)
    {
        if (CRes.setDis(xF, yF, xTo, yTo) <= 1)
        {
            return null;
        }

        var search = (map.mapType, map.timesOpened, xF, yF, xTo, yTo, maxSize);
        if (failed == search || !isInside(map, xF, yF) || !isInside(map, xTo, yTo))
        {
            return new short[maxSize + 1];
        }

        clear(map);
        goalX = xTo;
        goalY = yTo;
        var length = walk(xF, yF, maxSize);
        if (length == 0)
        {
            failed = search;
            return new short[maxSize + 1];
        }

        return trace(length);
    }

    private static bool isInside(LoadMap map, int x, int y) => (uint)x < (uint)map.mapW && (uint)y < (uint)map.mapH;

    private void clear(LoadMap map)
    {
        open.Clear();
        width = map.mapW;
        height = map.mapH;
        if (marks.Length < map.limitMap)
        {
            marks = new int[map.limitMap];
        }

        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++)
            {
                marks[x * height + y] = map.mapType[x + y * width] is LoadMap.T_MAP_STAND or LoadMap.T_MAP_NULL ? Blocked : Free;
            }
        }
    }

    /// <summary>Marks tiles from the start until the goal is reached. Returns how many tiles the way has, or 0.</summary>
    private int walk(int startX, int startY, int maxSize)
    {
        var current = startX * height + startY;
        marks[current] = 1;
        var length = 2;
        for (var step = 0; step < MaxSteps && length <= maxSize && length < LongestRoad; step++)
        {
            int next = expand(current, length), best = next < 0 ? int.MaxValue : score(next);
            if (nextOpen() is var tile and >= 0 && score(tile) < best)
            {
                next = tile;
            }

            if (next < 0)
            {
                return 0;
            }

            current = next;
            length = marks[current];
            if (current == goalX * height + goalY)
            {
                return length;
            }

            length++;
        }

        return 0;
    }

    /// <summary>Reaches the free neighbours of a tile and returns the one nearest to the goal, or -1.</summary>
    private int expand(int tile, int mark)
    {
        var nearest = -1;
        foreach (var (x, y) in neighbours)
        {
            var neighbour = at(tile / height + x, tile % height + y);
            if (neighbour >= 0 && marks[neighbour] == Free)
            {
                marks[neighbour] = mark;
                open.Enqueue(neighbour, score(neighbour) << 16 | neighbour);
                if (nearest < 0 || score(neighbour) < score(nearest))
                {
                    nearest = neighbour;
                }
            }
        }

        return nearest;
    }

    /// <summary>The best tile that still has a free neighbour, or -1. Neighbours never become free again.</summary>
    private int nextOpen()
    {
        while (open.TryPeek(out var tile, out _))
        {
            foreach (var (x, y) in neighbours)
            {
                var neighbour = at(tile / height + x, tile % height + y);
                if (neighbour >= 0 && marks[neighbour] == Free)
                {
                    return tile;
                }
            }

            open.Dequeue();
        }

        return -1;
    }

    private short[] trace(int length)
    {
        var road = new short[length];
        var tile = goalX * height + goalY;
        for (var i = 0; i < length; i++)
        {
            road[i] = (short)(tile / height << 8 | tile % height);
            foreach (var (x, y) in neighbours)
            {
                var before = at(tile / height + x, tile % height + y);
                if (before >= 0 && marks[before] == marks[tile] - 1)
                {
                    tile = before;
                    break;
                }
            }
        }

        return road;
    }

    private int score(int tile) => marks[tile] + CRes.setDis(tile / height, tile % height, goalX, goalY);

    private int at(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height ? x * height + y : -1;
}
