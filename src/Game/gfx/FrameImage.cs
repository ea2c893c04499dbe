/*
 * Keeps a picture together with the size and number of its frames, and an Id that is -1 unless one
 * is assigned.
 */
namespace Vardeen.Gfx;

/// <summary>A picture cut into equal frames.</summary>
public partial class FrameImage
{
    public mImage? imgFrame;
    public int frameWidth, frameHeight, nFrame;
    public int Id = -1;

    public FrameImage(mImage? img, int width, int height)
    {
    }

    public FrameImage(int ID)
    {
    }

    public void drawFrame(int idx, int x, int y, int trans, int orthor, mGraphics g)
    {
    }

    public void drawFrame(int idx, int x, int y, int trans, mGraphics g)
    {
    }
}
