namespace Vardeen.Fx.Motion;

/// <summary>
/// Sheets of bullets hold three views, which are turned and mirrored into 24 directions: 12 points right, 6 down, 0 left
/// and 18 up.
/// </summary>
public static class Bullets
{
    private const int Directions = 24, Right = 12, Sector = 15, Views = 3;

    private static readonly sbyte[] mImageBullet = [0, 0, 2, 1, 1, 2];
    private static readonly sbyte[] mXoayBullet = [2, 2, 3, 3, 3, 4, 5, 5, 5, 5, 5, 1, 0, 0, 0, 0, 0, 7, 6, 6, 6, 6, 6, 2];

    /// <summary>The direction of a heading in degrees, 0 to the right and 90 down.</summary>
    public static int setFrameAngle(int goc) =>
        goc is <= Sector or > 360 - Sector ? Right : (Right + Directions - goc / Sector) % Directions;

    /// <summary>Turns a picture that points right into the main direction of a movement.</summary>
    public static int turn(int vx, int vy) => Math.Abs(vx) >= Math.Abs(vy)
        ? vx < 0 ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE
        : vy < 0 ? mGraphics.TRANS_ROT270 : mGraphics.TRANS_ROT90;

    /// <summary>Draws a bullet in its direction; the tick moves its animation on.</summary>
    public static void paint_Bullet(mGraphics g, FrameImage? sheet, int direction, int tick, int x, int y)
    {
        if (sheet is { nFrame: > 0 })
        {
            var frames = sheet.nFrame / Views;
            var frame = frames == 0 ? tick : tick % frames + mImageBullet[direction % mImageBullet.Length] * frames;
            sheet.drawFrameEffectSkill(frame, x, y, mXoayBullet[direction], mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }
}
