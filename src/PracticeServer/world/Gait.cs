using Vardeen.Actors;
using Vardeen.World;

namespace Vardeen.PracticeServer.World;

/// <summary>How somebody gets about: by the same steps as at clients, so that everyone has them at the same place.</summary>
public sealed class Gait : Steering
{
    /// <summary>Steps of a client in one of the world's.</summary>
    private const double ClientSteps = 7.5;

    /// <summary>Steps of a client that haven't been taken yet.</summary>
    private double steps;

    /// <summary>Lets a step of the world pass: tells how many a client takes meanwhile.</summary>
    public int goOn()
    {
        steps += ClientSteps;
        var whole = (int)steps;
        steps -= whole;
        return whole;
    }

    /// <summary>The place after one step on the way, if the ground lets it; none once it has come. Nothing stops whom no ground is given for.</summary>
    public (short x, short y)? step((short x, short y) from, (short x, short y) to, int speed, int lossInWater, Terrain? terrain)
    {
        var (vx, vy) = stepTo(to.x - from.x, to.y - from.y, speed);
        if ((vx, vy) == (0, 0))
        {
            return null;
        }

        var tile = terrain?.typeAt(from.x + vx, from.y + vy) ?? TileKinds.Open;
        if (isHeldUp(tile == TileKinds.Blocked))
        {
            return from;
        }

        var loss = tile == TileKinds.Wet ? lossInWater : 0;
        return ((short)(from.x + vx - loss * Math.Sign(vx)), (short)(from.y + vy - loss * Math.Sign(vy)));
    }
}
