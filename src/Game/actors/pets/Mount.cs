/*
 * Shows a standing mount that sways between two frames and takes no focus lift.
 */
namespace Vardeen.Actors.Pets;

/// <summary>A mount without rider that decorates the map.</summary>
public sealed class Mount : MainObject
{
    private const int Breath = 6;

    public Mount(sbyte type, sbyte dir, int x, int y) : base(0, CAT_MOUNT, "", x, y)
    {
        typeMount = type;
        Direction = dir;
    }

    public override void update()
    {
        // Ticks 0 to 5 give frame 0, 6 to 11 frame 1.
        frame = GameCanvas.gameTick / Breath % 2;
        base.update();
    }

    public override int? focusLift() => null;

    public override void paint(mGraphics g)
    {
        // Without a ride, or with kind -1, not even the shadow is painted.
        if (ride is not { kind: not -1 })
        {
            return;
        }

        g.drawImage(shadow, x, y - 8, Middle, mGraphics.isTrue);
        ride.paint(g, 0);
    }
}
