/*
 * Frames the screen with three pictures, for corner, horizontal and vertical edge, turned and
 * mirrored to serve all sides. paint sets the corners first and then fills the edges between them
 * by repeating the other two.
 */
namespace Vardeen.Hud.Panels;

/// <summary>The edges of the screen redden after a hit, the more the worse it was.</summary>
internal static class HitFlash
{
    private const int Corner = 0, Horizontal = 1, Vertical = 2, LightHit = 10;

    public static void paint(mGraphics g, bool isHeavy)
    {
        // A light hit pushes the frame 10 pixels out over every edge, so less of it is seen; a
        // heavy one shows its full depth.
        var (w, h, delta) = (GameCanvas.w, GameCanvas.h, isHeavy ? 0 : LightHit);
        var (cornerWidth, cornerHeight) = size(Corner);
        draw(Corner, mGraphics.TRANS_NONE, w - cornerWidth + delta, -delta);
        draw(Corner, mGraphics.TRANS_MIRROR_ROT180, w - cornerWidth + delta, h + delta - cornerHeight);
        draw(Corner, mGraphics.TRANS_MIRROR, -delta, -delta);
        draw(Corner, mGraphics.TRANS_ROT180, -delta, h + delta - cornerHeight);

        // A missing picture has no length to go on by.
        var (length, depth) = size(Horizontal);
        // Steps by the picture's own length, so the last piece may run into the corner.
        for (var x = cornerWidth; length > 1 && x <= w + delta - cornerWidth; x += length)
        {
            draw(Horizontal, mGraphics.TRANS_NONE, x - delta, -delta);
            draw(Horizontal, mGraphics.TRANS_MIRROR_ROT180, x - delta, h + delta - depth);
        }

        (depth, length) = size(Vertical);
        // Here the picture's height is the length to step by, hence the swapped order above.
        for (var y = cornerHeight; length > 1 && y <= h + delta - cornerHeight; y += length)
        {
            draw(Vertical, mGraphics.TRANS_NONE, -delta, y - delta);
            draw(Vertical, mGraphics.TRANS_MIRROR, w + delta - depth, y - delta);
        }

        void draw(int piece, int transform, int x, int y)
        {
            var (width, height) = size(piece);
            g.drawRegion(AvMain.imghitScr[piece], 0, 0, width, height, transform, x, y, 0, mGraphics.isFalse);
        }
    }

    private static (int width, int height) size(int piece) => (PaintInfoGameScreen.imgHitWidth[piece], PaintInfoGameScreen.imgHitHeight[piece]);
}
