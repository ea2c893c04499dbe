namespace Vardeen.Actors.Figures;

/// <summary>The mount under a rider.</summary>
public sealed class Ride(MainObject actor)
{
    private const int StepOfDust = 4;

    /// <summary>-1 while the rider is on foot.</summary>
    public sbyte kind = -1;

    /// <summary>Offset of the mount's picture.</summary>
    public int xMount, yMount;

    /// <summary>Frame of the mount's sheet, and the step of its walking cycle.</summary>
    public sbyte frameMount, fMount;

    /// <summary>Animation step of a mount that is worn as fashion.</summary>
    public int frameThuCuoi;

    /// <summary>Added to the rider's step.</summary>
    public int speed() => kind >= 0 && kind < MountTemplate.speed.Length ? MountTemplate.speed[kind] : 0;

    public bool isFlying() => kind >= 0 && kind < MountTemplate.Arr_Fly.Length && MountTemplate.Arr_Fly[kind] == 1;

    public void update()
    {
        if (kind == -1)
        {
            return;
        }

        if (FashionEffects.getEffMatNa(actor.ownFigure?.idHorse ?? -1) is { } horse)
        {
            if (GameCanvas.gameTick % 5 == 0)
            {
                var frames = horse.listFrame.size();
                frameThuCuoi = (frameThuCuoi + 1) % (frames > 20 ? frames / 21 : 1);
            }

            return;
        }

        if (actor.Action == MainObject.AC_STAND)
        {
            standMounted();
        }
        else if (actor.Action == MainObject.AC_MOVE)
        {
            walkMounted();
        }
    }

    /// <summary>Whether the mount's frame covers the rider.</summary>
    public bool isFramePaintMount_Truoc() =>
        kind != -1 && frameMount != -1 && Array.IndexOf(rowOf(MountTemplate.FRAME_VE_TRUOC), frameMount) >= 0;

    /// <summary>Paints the mount, <paramref name="dy"/> below where its rider stands.</summary>
    public void paint(mGraphics g, int dy) =>
        FrameImage.getFrameImageMount(kind, 3, 5, 0)
            .drawFrameNew(frameMount, actor.x + xMount, actor.y + yMount - actor.ysai - actor.dy + dy, actor.mirror(), MainObject.Feet, g);

    private void standMounted()
    {
        var (firstFrame, offset, lift) = actor.Direction switch
        {
            MainObject.DIR_RIGHT => (0, 2, 1),
            MainObject.DIR_LEFT => (0, 0, 0),
            MainObject.DIR_UP => (10, 4, 2),
            _ => (5, 6, 3),
        };
        frameMount = (sbyte)(actor.frame == 1 ? firstFrame + 1 : firstFrame);
        placeMount(offset, entry(rowOf(MountTemplate.DY_CHAR_STAND), lift));
    }

    private void walkMounted()
    {
        // Frames of a cycle run 2, 3, 4 from the column's top; the lift of frame 3 comes first.
        var (cycle, firstFrame, offset, lift) = actor.Direction switch
        {
            MainObject.DIR_RIGHT => (MountTemplate.FRAME_MOVE_LR, 0, 3, 3),
            MainObject.DIR_LEFT => (MountTemplate.FRAME_MOVE_LR, 0, 1, 0),
            MainObject.DIR_UP => (MountTemplate.FRAME_MOVE_UP, 10, 5, 6),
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
        if (fMount == StepOfDust && !isFlying())
        {
            raiseDust();
        }
    }

    private void raiseDust()
    {
        switch (actor.Direction)
        {
            case MainObject.DIR_RIGHT:
                addDust(-11, -5, MainObject.DIR_RIGHT);
                break;
            case MainObject.DIR_LEFT:
                addDust(19, -5, MainObject.DIR_LEFT);
                break;
            case MainObject.DIR_UP:
                addDust(-14, -7, MainObject.DIR_RIGHT);
                addDust(16, -7, MainObject.DIR_LEFT);
                break;
            default:
                addDust(-15, -10, MainObject.DIR_RIGHT);
                addDust(17, -10, MainObject.DIR_LEFT);
                break;
        }
    }

    private void addDust(int dx, int dy, int direction) => GameScreen.addEffectEndKill_Direction(EffectEnd.END_MOUNT_DUST, actor.x + dx, actor.y + dy, direction, MainObject.OnGround);

    private void placeMount(int offset, int lift)
    {
        xMount = entry(rowOf(MountTemplate.dx), offset);
        yMount = entry(rowOf(MountTemplate.dy), offset);
        actor.dyMount = lift;
    }

    /// <summary>The mount's row of a table; empty for a mount that the server didn't describe.</summary>
    private sbyte[] rowOf(sbyte[][] table) => kind >= 0 && kind < table.Length ? table[kind] : [];

    private static int entry(sbyte[] row, int index) => index < row.Length ? row[index] : 0;
}
