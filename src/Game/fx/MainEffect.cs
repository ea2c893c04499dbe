namespace Vardeen.Fx;

/// <summary>
/// A short-lived sight of the world: it moves, is painted, and ends by itself. Here is what its list, the game screen and
/// every kind of effect know of it; pictures and particles belong to the kinds.
/// </summary>
public class MainEffect
{
    public int typeEffect;
    public int x, y, toX, toY, vx, vy;

    /// <summary>Steps lived, from 0.</summary>
    public int f;

    /// <summary>How long a lasting effect lives; its kind knows the unit. 0 for those that end by themselves.</summary>
    public int timeRemove;

    /// <summary>As of an actor.</summary>
    public int Direction;

    /// <summary>-1 paints under the actors, anything else over them.</summary>
    public int levelPaint;

    /// <summary>The actor that it marks or hits first.</summary>
    public MainObject? objBeKillMain;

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

    public virtual void removeEff() => isRemove = isStop = true;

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
