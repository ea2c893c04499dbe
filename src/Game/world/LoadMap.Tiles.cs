/*
 * Holds the tile set in use and paints the visible part of the map with it. Reading a map calls
 * useTileSet, which replaces the sheet and the value ranges together, since both belong to one
 * set; paint and isWaterTile then judge the cells of mapPaint by those ranges.
 */
namespace Vardeen.World;

// The tile set in use, and the ground painted with it.
public partial class LoadMap
{
    private const int WaterCycle = 14;
    private const int Estate = 99;

    /// <summary>How many tiles each set has; later sets have <see cref="UsualTiles"/>.</summary>
    private static readonly int[] tileCounts = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 80, 80, 80, 80, 100, 100, 48, 48];
    private const int UsualTiles = 80;

    private static TileKinds kinds;

    public static int fStand => kinds.stand;
    public static int fWater => kinds.water;
    public static int fStartWater => kinds.startWater;
    public static int fEndWater => kinds.endWater;

    private static TileSheet? tiles;

    private static void resetTiles()
    {
        tiles = null;
        kinds = default;
    }

    private static void useTileSet(int set)
    {
        // Maps that share a set keep the loaded sheet.
        if (set == idTile)
        {
            return;
        }

        idTile = set;
        // Set 18 is the last in the table, with 48 tiles; set 19 gets 80.
        tiles = TileSheet.load(set, set < tileCounts.Length ? tileCounts[set] : UsualTiles);
        kinds = TileKinds.of(set, mImage.openFile("/tile_map_info_" + set));
    }

    /// <summary>Whether the water of a tile moves, as a player sees it.</summary>
    public bool isWaterTile(int tileX, int tileY) =>
        (uint)tileX < (uint)mapW && (uint)tileY < (uint)mapH && isWaterValue(mapPaint[tileX + tileY * mapW]);

    /// <summary>Paints the ground under the view.</summary>
    public void paint(mGraphics g)
    {
        // Until the estate has squares, it is painted from tiles like other maps.
        if (idMap == Estate && GroundSquares.totalImageMap.size() > 0)
        {
            for (var i = 0; i < GroundSquares.totalImageMap.size(); i++)
            {
                GroundSquares.totalImageMap.elementAt(i)!.paint(g);
            }

            return;
        }

        if (!LoadMapScreen.isNextMap || tiles == null)
        {
            return;
        }

        var camera = MainScreen.cameraMain;
        // Starts a tile before the view and stops at the map's edge; a column past mapW would show
        // the next row's cells.
        int left = Math.Max(0, camera.xCam / wTile - 1), right = Math.Min(mapW, left + maxX + 2);
        int top = Math.Max(0, camera.yCam / wTile - 1), bottom = Math.Min(mapH, top + maxY + 2);
        var firstWater = isTileMoi() ? fStartWater : fWater;
        // Runs from 0 to 13: even cells move at 0 to 6, odd ones at 8 to 13, and none at 7.
        var phase = GameCanvas.gameTick % WaterCycle;
        for (var row = top; row < bottom; row++)
        {
            for (var column = left; column < right; column++)
            {
                var value = mapPaint[column + row * mapW];
                // Neighbours take turns, so that the water moves like a chequerboard.
                var isTurn = (column + row) % 2 == 0 ? phase < WaterCycle / 2 : phase > WaterCycle / 2;
                if (isTurn && isWaterValue(value))
                {
                    tiles.drawWater(g, value - firstWater, column * wTile, row * wTile);
                }
                else
                {
                    // Tile values count from 1, pictures from 0, so value 1 draws picture 0.
                    tiles.drawTile(g, value - 1, column * wTile, row * wTile);
                }
            }
        }
    }

    /// <summary>
    /// The first range includes its end, while the second stops just before fStand.
    /// </summary>
    private static bool isWaterValue(int value) =>
        isTileMoi() ? fStartWater <= value && value <= fEndWater : fWater <= value && value < fStand;
}
