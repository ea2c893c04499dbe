namespace Vardeen.World;

// Where one may walk.
public partial class LoadMap
{
    // The yard of the estate stays open, whatever stands there.
    private const int YardLeft = 37, YardRight = 46, YardTop = 27, YardBottom = 33;

    /// <summary>What tiles were before they were blocked, and by how many things.</summary>
    private readonly Dictionary<int, (int type, int count)> blocked = [];

    /// <summary>How often something that stood in the way has gone.</summary>
    public int timesOpened { get; private set; }

    /// <summary>What an actor at that point of the map stands on.</summary>
    public int getTile(int xset, int yset)
    {
        int column = xset / wTile, row = yset / wTile;
        if (idMap == Estate && column is >= YardLeft and <= YardRight && row is >= YardTop and <= YardBottom)
        {
            return T_MAP_NORMAL;
        }

        return xset >= 0 && yset >= 0 && column < mapW && row < mapH ? mapType[column + row * mapW] : T_MAP_STAND;
    }

    /// <summary>Whether a point of a water tile is wet: the half of a shore that lies against dry ground isn't.</summary>
    public bool isUnderWater(int x, int y)
    {
        const int half = wTile / 2 - 1;
        return getTile(x, y) == T_MAP_SLOW && getTile(x - half, y) != T_MAP_NORMAL && getTile(x + half, y) != T_MAP_NORMAL
            && getTile(x, y - half) != T_MAP_NORMAL && getTile(x, y + half) != T_MAP_NORMAL;
    }

    public int getIndex(int xset, int yset) => xset / wTile + yset / wTile * mapW;

    public void Block_TileMap_Item(int indexW, int indexH, int[][] mb)
    {
        foreach (var cell in mb)
        {
            block(indexW + cell[0], indexH + cell[1]);
        }

        ApplyEstateCollisionOverrides();
    }

    /// <summary>Blocks the tiles around a character's feet.</summary>
    public void setBlockNPC(int x, int y, int w, int h)
    {
        int left = x / wTile - w / 2, top = y / wTile - h / 2;
        for (var i = 0; i < w * h; i++)
        {
            block(left + i / h, top + i % h);
        }

        ApplyEstateCollisionOverrides();
    }

    /// <summary>Opens the tiles that <see cref="setBlockNPC"/> blocked, but for those where something else still stands.</summary>
    public void freeBlock(int x, int y, int w, int h)
    {
        int left = x / wTile - w / 2, top = y / wTile - h / 2;
        for (var i = 0; i < w * h; i++)
        {
            free(left + i / h, top + i % h);
        }
    }

    /// <summary>Blocks the tiles from a character's feet to the right.</summary>
    public void setBlockNPC_Server(int x, int y, int w, int h)
    {
        int left = x / wTile, top = y / wTile - h / 2;
        // The first columns stay open where the centred figure would reach beyond the map.
        for (var i = Math.Max(0, w / 2 - left); i < w; i++)
        {
            for (var j = 0; j < h; j++)
            {
                block(left + i, top + j);
            }
        }

        ApplyEstateCollisionOverrides();
    }

    public void ApplyEstateCollisionOverrides()
    {
        if (idMap != Estate)
        {
            return;
        }

        for (var row = YardTop; row <= Math.Min(YardBottom, mapH - 1); row++)
        {
            for (var column = YardLeft; column <= Math.Min(YardRight, mapW - 1); column++)
            {
                mapType[column + row * mapW] = T_MAP_NORMAL;
            }
        }
    }

    private void block(int column, int row)
    {
        if ((uint)column < (uint)mapW && (uint)row < (uint)mapH)
        {
            var tile = column + row * mapW;
            if (blocked.TryGetValue(tile, out var before))
            {
                blocked[tile] = before with { count = before.count + 1 };
            }
            else if (mapType[tile] != T_MAP_STAND)
            {
                blocked[tile] = (mapType[tile], 1);
            }

            mapType[tile] = T_MAP_STAND;
        }
    }

    private void free(int column, int row)
    {
        var tile = column + row * mapW;
        if ((uint)column >= (uint)mapW || (uint)row >= (uint)mapH || !blocked.TryGetValue(tile, out var before))
        {
            return;
        }

        if (before.count > 1)
        {
            blocked[tile] = before with { count = before.count - 1 };
            return;
        }

        blocked.Remove(tile);
        mapType[tile] = before.type;
        timesOpened++;
    }
}
