namespace Vardeen.Actors.Monsters;

/// <summary>Who or what players escort along the server's roads, with its owner's name overhead.</summary>
public abstract class Escorted : MainMonster
{
    private const int Columns = 3, Rows = 5;

    private static readonly sbyte[][][] walking = [strips(3, 4), strips(4, 4)];
    private static readonly sbyte[][] standing = [pair(5, 11, 10), pair(10, 10, 11), pair(0, 10, 11), pair(0, 10, 11)];

    /// <summary>Heavy animals lift their feet more slowly, and cast their shadow lower.</summary>
    private readonly bool isHeavy;

    /// <summary>The cell that is shown, and the step of its strip.</summary>
    private int shown, step;

    /// <summary>The speed that the server gave, and the present one, which grows once it has fallen behind.</summary>
    private int usualSpeed, speed;

    protected Escorted(int ID, CatalogyMonster entry, int x, int y, bool isHeavy) : base(ID, entry, x, y)
    {
        this.isHeavy = isHeavy;
        ysai = 0;
    }

    /// <summary>Shift of shadow and ripple when it looks to the right.</summary>
    protected abstract int xwater { get; }

    protected abstract int labelRise { get; }

    protected abstract string labelText { get; }

    public override void setspeedVantieu(int vmax) => vMax = usualSpeed = speed = vmax;

    public override void update()
    {
        base.update();
        updateMonsterAction();
        setMove(moveType.MonWater, tileAt(x + vx, y + vy));
        if (!Canmove() || statuses.isBinded)
        {
            return;
        }

        askForInfo();
        if (vx == 0 && vy == 0)
        {
            Action = AC_STAND;
        }

        if (usualSpeed > 0)
        {
            keepPace();
        }
    }

    public override void paint(mGraphics g)
    {
        if (!statuses.isDongBang && picture() != null)
        {
            yEffAuto = hOne / 2;
            var shift = Direction switch
            {
                DIR_RIGHT => xwater,
                DIR_LEFT => -xwater,
                _ => 0,
            };
            if (!isWater)
            {
                g.drawImage(shadow1, x + shift, y - ysai - (isHeavy ? 7 : 11), Middle, mGraphics.isFalse);
            }

            paintCell(g, shown, x, y + dyWater - ysai - dy, mirror());
            if (isWater)
            {
                FigurePainter.paintRipple(g, this, x + shift, y + dyWater - 8);
            }
        }

        Label.drawLabel(g, mFont.tahoma_7_white, labelText, x, y + (statuses.isDongBang ? 0 : 5) - hOne - labelRise, mFont.CENTER);
        base.paint(g);
    }

    protected override (int columns, int rows) grid() => (Columns, Rows);

    private void updateMonsterAction()
    {
        if (Action is AC_STAND or AC_MOVE)
        {
            var strip = (Action == AC_STAND ? standing : walking[isHeavy ? 1 : 0])[Direction];
            step = (step + 1) % strip.Length;
            shown = strip[step];
        }
    }

    /// <summary>Hurries from the first time on that it falls back; at each stride there is a shorter step.</summary>
    private void keepPace()
    {
        if (getDistance(x, y, toX, toY) is >= 3 * LoadMap.wTile and <= 4 * LoadMap.wTile)
        {
            speed = usualSpeed + 1;
        }

        vMax = speed > 1 && shown is 3 or 8 or 13 ? speed - 1 : speed;
    }

    /// <summary>Strides down, up and sideways: four cells, the last one held longer or not.</summary>
    private static sbyte[][] strips(int steps, int lastSteps)
    {
        var side = stride(2);
        return [stride(7), stride(12), side, side];

        sbyte[] stride(sbyte first) =>
        [
            .. Enumerable.Repeat(first, steps), .. Enumerable.Repeat((sbyte)(first + 1), steps),
            .. Enumerable.Repeat((sbyte)(first + 2), steps), .. Enumerable.Repeat((sbyte)(first - 1), lastSteps),
        ];
    }

    private static sbyte[] pair(sbyte first, int steps, int nextSteps) =>
        [.. Enumerable.Repeat(first, steps), .. Enumerable.Repeat((sbyte)(first + 1), nextSteps)];
}
