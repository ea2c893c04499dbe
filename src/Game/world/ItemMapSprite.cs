namespace Vardeen.World;

/// <summary>A square of a map's ground picture. It is loaded when it is first seen, and let go of some time after the last.</summary>
public sealed class ItemMapSprite
{
    private const int IdleSeconds = 360;

    public string path = "";

    /// <summary>Place on the map.</summary>
    public int x, y;

    /// <summary>Size in device pixels.</summary>
    public int wimg, himg;

    public mImage? img;

    /// <summary>The second at which it was last seen.</summary>
    public int timeRemove;
    public bool isShow, isLoadOK;

    public void update()
    {
        var camera = MainScreen.cameraMain;
        var now = (int)(mSystem.currentTimeMillis() / 1000);
        isShow = isPaint(x, x + wimg, camera.xCam, camera.xCam + GameCanvas.w, y, y + himg, camera.yCam, camera.yCam + GameCanvas.h);
        if (isShow)
        {
            timeRemove = now;
        }

        if (isLoadOK && now - timeRemove > IdleSeconds)
        {
            img = null;
            isLoadOK = false;
        }
    }

    public void paint(mGraphics g)
    {
        if (!isShow)
        {
            return;
        }

        if (img != null)
        {
            g.drawImagaByDrawTexture(img, x, y);
        }
        else
        {
            img = mSystem.loadImageByPNG(path, ref timeRemove, ref isLoadOK);
        }
    }

    public static bool isPaint(int x1, int xw1, int x2, int xw2, int y1, int yh1, int y2, int yh2) =>
        CRes.ktvc(x1, xw1, x2, xw2, y1, yh1, y2, yh2);
}
