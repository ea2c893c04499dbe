/*
 * Keeps one tile type for each cell of a map in a flat array, row after row. The constructor fills
 * it from the map's cells, then marks those under decorations and drawn villagers as Blocked;
 * typeAt looks a type up by pixel. Both go through indexOf, so cells outside the map are skipped
 * when blocking and read as Blocked.
 */
using Vardeen.PracticeServer.Villagers;
using Vardeen.World;

namespace Vardeen.PracticeServer.World;

/// <summary>Where one may walk on a map: its tiles, less those that something or somebody stands on.</summary>
public sealed class Terrain
{
    private readonly GameMap map;
    private readonly int[] types;

    public Terrain(GameMap map, TileKinds kinds, List<DecorationRecord> templates)
    {
        this.map = map;
        types = [.. map.cellsInOrder.Select(kinds.typeOf)];
        foreach (var (template, column, row) in map.placed)
        {
            foreach (var cell in templates[template].blocked)
            {
                block(column + cell[0], row + cell[1]);
            }
        }

        foreach (var villager in map.villagers.OfType<DrawnVillager>())
        {
            block(villager.at[0], villager.at[1] - 1);
        }
    }

    /// <summary>
    /// Division rounds toward zero, so x = -1 would land in column 0; the sign checks keep it
    /// Blocked.
    /// </summary>
    public int typeAt(int x, int y) => indexOf(x / GameMap.TileSize, y / GameMap.TileSize) is { } tile && x >= 0 && y >= 0 ? types[tile] : TileKinds.Blocked;

    private void block(int column, int row)
    {
        if (indexOf(column, row) is { } tile)
        {
            types[tile] = TileKinds.Blocked;
        }
    }

    private int? indexOf(int column, int row) => (uint)column < (uint)map.width && (uint)row < (uint)map.height ? column + row * map.width : null;
}
