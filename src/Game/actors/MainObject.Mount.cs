namespace Vardeen.Actors;

// The mount under a rider.
public partial class MainObject
{
    private const int Dust = 55, StepOfDust = 4;

    /// <summary>How high the rider sits, and the offset of the mount's picture.</summary>
    public int dyMount, xMount, yMount;

    /// <summary>Frame of the mount's sheet, and the step of its walking cycle.</summary>
    public sbyte frameMount, fMount;

    /// <summary>Animation step of a mount that is worn as fashion.</summary>
    public int frameThuCuoi;

    public void resetMount()
    {
        A_Move = ArrMount1;
        dyMount = 0;
    }

    public virtual void updateMount()
    {
        if (typeMount == -1)
        {
            return;
        }

        if (getEffMatNa(idHorse) is { } horse)
        {
            if (GameCanvas.gameTick % 5 == 0)
            {
                var frames = horse.listFrame.size();
                frameThuCuoi = (frameThuCuoi + 1) % (frames > 20 ? frames / 21 : 1);
            }

            return;
        }

        A_Move = ArrMount;
        if (Action == AC_STAND)
        {
            standMounted();
        }
        else if (Action == AC_MOVE)
        {
            walkMounted();
        }
    }

    /// <summary>Whether the mount's frame covers the rider.</summary>
    public bool isFramePaintMount_Truoc() =>
        typeMount != -1 && frameMount != -1 && Array.IndexOf(rowOf(MountTemplate.FRAME_VE_TRUOC), frameMount) >= 0;

    private void standMounted()
    {
        var (firstFrame, offset, lift) = Direction switch
        {
            DIR_RIGHT => (0, 2, 1),
            DIR_LEFT => (0, 0, 0),
            DIR_UP => (10, 4, 2),
            _ => (5, 6, 3),
        };
        frameMount = (sbyte)(frame == 1 ? firstFrame + 1 : firstFrame);
        placeMount(offset, entry(rowOf(MountTemplate.DY_CHAR_STAND), lift));
    }

    private void walkMounted()
    {
        // Frames of a cycle run 2, 3, 4 from the column's top; the lift of frame 3 comes first.
        var (cycle, firstFrame, offset, lift) = Direction switch
        {
            DIR_RIGHT => (MountTemplate.FRAME_MOVE_LR, 0, 3, 3),
            DIR_LEFT => (MountTemplate.FRAME_MOVE_LR, 0, 1, 0),
            DIR_UP => (MountTemplate.FRAME_MOVE_UP, 10, 5, 6),
            _ => (MountTemplate.FRAME_MOVE_DOWN, 5, 7, 9),
        };
        var frames = rowOf(cycle);
        fMount = (sbyte)(fMount + 1 < frames.Length ? fMount + 1 : 0);
        frameMount = (sbyte)entry(frames, fMount);
        lift += (frameMount - firstFrame) switch
        {
            3 => 0,
            2 => 1,
            _ => 2,
        };
        placeMount(offset, entry(rowOf(MountTemplate.DY_CHAR_MOVE), lift));
        if (fMount == StepOfDust && !isMountFly())
        {
            raiseDust();
        }
    }

    private void raiseDust()
    {
        switch (Direction)
        {
            case DIR_RIGHT:
                addDust(-11, -5, DIR_RIGHT);
                break;
            case DIR_LEFT:
                addDust(19, -5, DIR_LEFT);
                break;
            case DIR_UP:
                addDust(-14, -7, DIR_RIGHT);
                addDust(16, -7, DIR_LEFT);
                break;
            default:
                addDust(-15, -10, DIR_RIGHT);
                addDust(17, -10, DIR_LEFT);
                break;
        }
    }

    private void addDust(int dx, int dy, int direction) => GameScreen.addEffectEndKill_Direction(Dust, x + dx, y + dy, direction, OnGround);

    private void placeMount(int offset, int lift)
    {
        xMount = entry(rowOf(MountTemplate.dx), offset);
        yMount = entry(rowOf(MountTemplate.dy), offset);
        dyMount = lift;
    }

    /// <summary>The mount's row of a table; empty for a mount that the server didn't describe.</summary>
    private sbyte[] rowOf(sbyte[][] table) => typeMount >= 0 && typeMount < table.Length ? table[typeMount] : [];

    private static int entry(sbyte[] row, int index) => index < row.Length ? row[index] : 0;
}
