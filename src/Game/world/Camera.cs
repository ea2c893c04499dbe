namespace Vardeen.World;

/// <summary>A view's offset into a larger plane. It glides to its target by an eighth of the way each step.</summary>
public class Camera
{
    private const int ShipDockMap = 19;

    public int xCam, yCam, xTo, yTo, xLimit, yLimit, cmdx, cmdy;

    public void setAll(int xLimit, int yLimit, int xCam, int yCam)
    {
        setLimits(xLimit, yLimit);
        setCameraWithLim(xCam, yCam);
    }

    public void setAllTo(int xLimit, int yLimit, int xCam, int yCam)
    {
        setLimits(xLimit, yLimit);
        moveCamera(xCam, yCam);
    }

    public void setCameraWithLim(int xCam, int yCam)
    {
        this.xCam = xTo = Math.Clamp(xCam, 0, xLimit);
        this.yCam = yTo = Math.Clamp(yCam, 0, yLimit);
    }

    public void moveCamera(int xTo, int yTo)
    {
        this.xTo = xTo;
        this.yTo = yTo;
    }

    public void UpdateCamera()
    {
        // The view waits for the ship, except that it looks up from its dock.
        if (GameScreen.player is { useShip: true })
        {
            if (GameCanvas.loadmap.idMap != ShipDockMap || yCam == 0)
            {
                return;
            }

            yTo = 0;
        }

        glide(ref xCam, xTo, ref cmdx);
        glide(ref yCam, yTo, ref cmdy);
        xCam = Math.Clamp(xCam, 0, xLimit);
        yCam = Math.Clamp(yCam, 0, yLimit);
    }

    /// <summary>The view of character creation: it may swing past its sides.</summary>
    public void UpdateCameraCreate()
    {
        glide(ref xCam, xTo, ref cmdx);
        glide(ref yCam, yTo, ref cmdy);
        yCam = Math.Clamp(yCam, 0, yLimit);
    }

    private void setLimits(int xLimit, int yLimit)
    {
        this.xLimit = Math.Max(xLimit, 0);
        this.yLimit = Math.Max(yLimit, 0);
    }

    /// <summary>Moves by whole units and carries the rest in sixteenths, so that slow approaches arrive exactly.</summary>
    private static void glide(ref int current, int target, ref int carry)
    {
        if (current == target)
        {
            return;
        }

        var sixteenths = carry + 2 * (target - current);
        current += sixteenths >> 4;
        carry = sixteenths & 15;
    }
}
