/*
 * Packs a tile set and its water frames into one picture, 16 cells to a row, with the ground tiles
 * first and the water after them. The static load builds the pixels and notes which cells were
 * filled; drawTile and drawWater then turn a number into a cell and leave unfilled ones out.
 */
namespace Vardeen.World;

/// <summary>The tiles of one set and the second frames of its water, side by side in one picture, so that the ground is one batch.</summary>
internal sealed class TileSheet
{
    private const int Columns = 16, WaterRows = 10;

    private readonly mImage image;
    private readonly int tiles;
    private readonly bool[] isDrawn;

    private TileSheet(Pixels sheet, int tiles, bool[] isDrawn)
    {
        image = new mImage(new Image(sheet));
        this.tiles = tiles;
        this.isDrawn = isDrawn;
    }

    /// <summary>Loads a set. Pictures that are missing draw nothing.</summary>
    public static TileSheet load(int set, int tiles)
    {
        var side = LoadMap.wTile * mGraphics.zoomLevel;
        var folder = mImage.res + "/x" + mGraphics.zoomLevel;
        var water = Image.loadPixels($"{folder}/tilewater{set}");
        // The water picture has ten frames to a column, and a column narrower than a tile does not
        // count. With a side of 24, a width of 48 gives 2 * 10 = 20 frames.
        var waterFrames = water == null ? 0 : water.width / side * WaterRows;
        // Rounds up, so that a last row that is only partly used still gets its space: 120 frames
        // need (120 + 15) / 16 = 8 rows.
        int frames = tiles + waterFrames, rows = (frames + Columns - 1) / Columns;
        var sheet = new Pixels(Columns * side, rows * side, new byte[Columns * rows * side * side * 4]);
        var isDrawn = new bool[frames];
        for (var i = 0; i < tiles; i++)
        {
            if (Image.loadPixels($"{folder}/Tile/tile{set}/tile{set}_{i + 1:00}") is { } tile)
            {
                isDrawn[i] = copy(tile, 0, 0, sheet, i, side);
            }
        }

        for (var i = 0; i < waterFrames; i++)
        {
            // Frames run down each column before the next: frame 13 is taken from column 1, row 3.
            isDrawn[tiles + i] = copy(water!, i / WaterRows * side, i % WaterRows * side, sheet, tiles + i, side);
        }

        return new TileSheet(sheet, tiles, isDrawn);
    }

    public void drawTile(mGraphics g, int tile, int x, int y)
    {
        if ((uint)tile < (uint)tiles)
        {
            draw(g, tile, x, y);
        }
    }

    public void drawWater(mGraphics g, int frame, int x, int y) => draw(g, tiles + frame, x, y);

    private void draw(mGraphics g, int frame, int x, int y)
    {
        // In logical units, whereas load measures its cells in pixels with the zoom level
        // included.
        const int side = LoadMap.wTile;
        if ((uint)frame < (uint)isDrawn.Length && isDrawn[frame])
        {
            g.drawRegion(image, frame % Columns * side, frame / Columns * side, side, side, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
        }
    }

    /// <summary>
    /// Copies one cell and tells whether it got anything. A source smaller than the cell fills only
    /// its upper left part, and the rest keeps its zero bytes.
    /// </summary>
    private static bool copy(Pixels from, int left, int top, Pixels to, int frame, int side)
    {
        int width = Math.Min(side, from.width - left), height = Math.Min(side, from.height - top);
        if (width <= 0 || height <= 0)
        {
            return false;
        }

        int toLeft = frame % Columns * side, toTop = frame / Columns * side;
        for (var row = 0; row < height; row++)
        {
            // Goes row by row because the two pictures differ in width; each pixel takes four
            // bytes.
            from.rgba.AsSpan(((top + row) * from.width + left) * 4, width * 4)
                .CopyTo(to.rgba.AsSpan(((toTop + row) * to.width + toLeft) * 4));
        }

        return true;
    }
}
