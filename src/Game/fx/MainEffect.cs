namespace Vardeen.Fx;

/// <summary>A short-lived sight of the world: it moves, is painted, and ends by itself.</summary>
public class MainEffect
{
    public bool isPaint = true;
    public int typeEffect, valueEffect, timeRemove;
    public int x, y, toX, toY, f, frame, ysai, Direction, vMax, vx, vy, hOne, subf, fRemove;

    /// <summary>-1 paints under the actors, anything else over them.</summary>
    public int levelPaint;
    public long timeBegin;
    public MainObject? objBeKillMain;
    public sbyte[]? nFrame, nSubFrame;
    public FrameImage? fraImgEff, fraImgSubEff, fraImgSub2Eff, fraImgSub3Eff;

    /// <summary>Finished: its list drops it.</summary>
    public bool isRemove;

    /// <summary>Stopped: its place may be used again.</summary>
    public bool isStop;

    public virtual void paint(mGraphics g)
    {
    }

    public virtual void update()
    {
        x += vx;
        y += vy;
    }

    public virtual void setObjFrom(short id, sbyte tem)
    {
    }

    public virtual void setTimeRemove(short time)
    {
    }

    public void setPosition(int x, int y, int xto, int yto)
    {
        this.x = x;
        this.y = y;
        toX = xto;
        toY = yto;
    }

    /// <summary>Whether a point lies in the view, widened by w and h on each side.</summary>
    public static bool isInScreen(int x, int y, int w, int h)
    {
        var camera = MainScreen.cameraMain;
        return camera.xCam - w <= x && x <= camera.xCam + GameCanvas.w + w
            && camera.yCam - h <= y && y <= camera.yCam + GameCanvas.h + h;
    }
}
