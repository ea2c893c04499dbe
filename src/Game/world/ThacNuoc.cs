/*
 * Animates one waterfall tile by stepping through frames that lie below one another in a picture.
 * The pictures are shared by all tiles and loaded at the first paint after initStatics has dropped
 * them.
 */
namespace Vardeen.World;

/// <summary>A tile of a waterfall.</summary>
public sealed class ThacNuoc(int idtile, int x, int y)
{
    private const int Pictures = 9, Frames = 4, StepsPerFrame = 4;

    private static mImage?[]? allImgThac;

    private readonly int idImgThac = idtile;
    private int indexTile;

    public static void initStatics() => allImgThac = null;

    public void update()
    {
        // Moves on every fourth game tick, so the four frames repeat after 16 ticks.
        if (GameCanvas.gameTick % StepsPerFrame == 0)
        {
            indexTile = (indexTile + 1) % Frames;
        }
    }

    public void paint(mGraphics g)
    {
        allImgThac ??= load();
        g.drawRegion(allImgThac[idImgThac], 0, LoadMap.wTile * indexTile, LoadMap.wTile, LoadMap.wTile, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
    }

    private static mImage?[] load()
    {
        var pictures = new mImage?[Pictures];
        for (var i = 0; i < Pictures; i++)
        {
            pictures[i] = mImage.createImage($"/tilethac{i}.png");
        }

        return pictures;
    }
}
