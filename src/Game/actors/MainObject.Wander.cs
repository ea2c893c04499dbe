/*
 * Gives speeds to whatever moves without a walk's target check, and answers who is near or in
 * view. Strollers get a speed from their facing, thrown monsters a vector away from the killer,
 * and picked-up items a speed and a number of steps. The item's flight is planned once by
 * setVx_Vy_Item, after which update moves it by vx and vy.
 */
namespace Vardeen.Actors;

// Strolling monsters and pets, thrown monsters, items on their way to a pocket, and who is near or in view.
public partial class MainObject
{
    private const int Near = 30, FlatFlight = 5, HighFlight = 20, Hop = 18;
    private const int MonsterNotThrown = 7;

    /// <summary>Sets the speed along the facing.</summary>
    public void setSpeed(int max)
    {
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (0, max),
            DIR_UP => (0, -max),
            DIR_LEFT => (-max, 0),
            DIR_RIGHT => (max, 0),
            _ => (vx, vy),
        };
    }

    /// <summary>Sets a speed that strays from the facing a little; strollers always look left or right.</summary>
    public void setSpeedInDirection(int max)
    {
        var stray = CRes.random_Am_0(3);
        var speed = Math.Abs(stray) > 1 ? max - 1 : max;
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (stray, speed),
            DIR_UP => (stray, -speed),
            DIR_LEFT => (-speed, stray),
            DIR_RIGHT => (speed, stray),
            _ => (vx, vy),
        };
        // Only a stroller without sideways speed may pause here.
        if (vx == 0 && CRes.random(3) == 0)
        {
            time = 0;
            stopAndStand();
        }

        // A vx of 0 looks left, also after the pause above, so the next call starts from a
        // sideways facing.
        Direction = vx > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    /// <summary>Throws a killed monster away from who killed it.</summary>
    public static void startDeadFly(MainMonster? m, int attacker, int typeDie)
    {
        if (m == null || get_Object(attacker, CAT_PLAYER) is not { } killer)
        {
            return;
        }

        // This type drops where it stands instead of being thrown.
        if (m.typeMonster == MonsterNotThrown)
        {
            m.startDeadFly(0, 0, FlatFlight, 0);
            return;
        }

        int dx = 2 * (m.x - killer.x), dy = 2 * (m.y - killer.y);
        var reach = typeDie == 2 ? 16 : 20;
        // Shrinks both parts by a third until the throw is within reach, which roughly keeps its
        // direction. A monster 15 to the right starts with dx 30 and ends at 20, or at 13 for
        // typeDie 2.
        while (getDistance(dx, dy) > reach)
        {
            dx = dx * 2 / 3;
            dy = dy * 2 / 3;
        }

        switch (typeDie)
        {
            case 1:
                // Doubled after the limit, so this throw goes up to twice as far.
                m.startDeadFly(2 * dx, 2 * dy, FlatFlight, 0);
                break;
            case 2:
                m.startDeadFly(dx, dy, HighFlight, Hop);
                break;
            default:
                m.startDeadFly(dx, dy, FlatFlight, 0);
                break;
        }
    }

    /// <summary>Sends a ground item to the one who picked it up.</summary>
    public void setVx_Vy_Item(int xto, int yto)
    {
        toX = xto;
        toY = yto;
        var dx = xto == x ? 1 : xto - x;
        var dy = yto == y ? 1 : yto - y;
        var step = vMax + getVmount();
        // At least one step, which also keeps the divisions below from dividing by zero. A
        // distance of 100 at step 10 takes 10 steps; a dx of 66 then gives vx 6 and covers 60, as
        // fractions are dropped.
        timeHuyKill = step == 0 ? 1 : Math.Max(getDistance(dx, dy) / step, 1);
        vx = dx / timeHuyKill;
        vy = dy / timeHuyKill;
    }

    public static bool isInScreen(MainObject obj)
    {
        var camera = MainScreen.cameraMain;
        // The margin is larger below, because y is at the feet and a figure standing under the
        // edge still reaches up into view.
        return obj.x >= camera.xCam - obj.wOne && obj.x <= camera.xCam + GameCanvas.w + obj.wOne
            && obj.y >= camera.yCam - obj.hOne && obj.y <= camera.yCam + GameCanvas.h + 3 * obj.hOne / 2;
    }

    public bool setIsInScreen(int x, int y, int wOne, int hOne)
    {
        var camera = MainScreen.cameraMain;
        return x >= camera.xCam - wOne && x <= camera.xCam + wOne + GameCanvas.w
            && y >= camera.yCam - hOne / 2 && y <= camera.yCam + 3 * hOne / 2 + GameCanvas.h;
    }

    /// <summary>The other characters that stand close by.</summary>
    public mVector<MainObject> vectorObjectNear()
    {
        var near = new mVector<MainObject>("MainObject vec");
        for (var i = 0; i < GameScreen.Vecplayers.size(); i++)
        {
            // Measures from this actor's feet to the middle of the other's body. The player is
            // left out even when another actor asks.
            if (GameScreen.Vecplayers.elementAt(i) is { typeObject: CAT_PLAYER } other && other != this && other != GameScreen.player
                && getDistance(x, y, other.x, other.y - other.hOne / 2) <= Near)
            {
                near.addElement(other);
            }
        }

        return near;
    }
}
