/*
 * Moves a homing shot towards the middle of its target and ends it with a burst and a number. set
 * must come before the first update, which otherwise counts as the arrival at once; setEff is
 * optional. The number is only shown: no health changes here.
 */
namespace Vardeen.Fx.Projectiles;

/// <summary>A beam that follows its target, leaves a trail, and shows on arrival what it does to the target.</summary>
public sealed class MagicBeam : IArrow
{
    private const int Speed = 15 << 10, LongestFlight = 60;

    private int x, y, Efftail = -1, Effend = -1, direction;

    /// <summary>Below 0 it hurts, above 0 it heals.</summary>
    private long power;
    private MainObject? target;
    private FrameImage? img;
    private HomingFlight? flight;

    public void set(int type, int x, int y, long power, short effect, MainObject owner, MainObject target)
    {
        (this.x, this.y) = (x, y);
        this.power = power;
        this.target = target;
        img = new FrameImage(effect);
        flight = new HomingFlight(HomingFlight.headingOf(owner.Direction), Speed, 0, LongestFlight);
    }

    /// <summary>Effect pictures of the trail and of the arrival; -1 for none.</summary>
    public void setEff(int tail, int end) => (Efftail, Effend) = (tail, end);

    public override void update()
    {
        // No next point means arrival, whether the flight gives none or there is no target.
        var next = target == null ? null : flight?.next(x, y, target.x, target.y - (target.hOne >> 1));
        if (next is var (xNext, yNext))
        {
            // Worked out before x and y are overwritten. The y difference is reversed because the
            // screen's y grows downwards: a step from (100, 100) to (100, 90) gives (0, 10), an
            // angle of 90 and direction 4.
            direction = Arrow.findDirIndexFromAngle(CRes.angle(xNext - x, y - yNext));
            (x, y) = (xNext, yNext);
        }

        if (Efftail != -1)
        {
            EffectManager.addHiEffect(new EffectEnd(EffectEnd.END_ENY, Efftail, x, y));
        }

        if (next == null)
        {
            onArrowTouchTarget();
        }
    }

    public override void paint(mGraphics g) =>
        img?.drawFrameEffectSkill(0, x, y, Arrow.TRANSFORM[direction], mGraphics.HCENTER | mGraphics.VCENTER, g);

    private void onArrowTouchTarget()
    {
        wantDestroy = true;
        // Without an arrival picture the number is left out as well.
        if (Effend == -1)
        {
            return;
        }

        if (power != 0 && target != null)
        {
            var (text, color) = power < 0 ? (power.ToString(), EffectNum.COLOR_FIRE) : ("+" + power, EffectNum.COLOR_NORMAL);
            GameScreen.addEffectNum(text, target.x, target.y - target.hOne, color, target.ID);
        }

        GameScreen.addEffect2Vector(new EffectEnd(EffectEnd.END_ENY, Effend, x, y));
    }
}
