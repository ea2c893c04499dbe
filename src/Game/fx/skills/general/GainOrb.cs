namespace Vardeen.Fx.Skills.General;

/// <summary>Health or mana on its way to the one who gains it, with a tail.</summary>
public sealed class GainOrb(EffectSkill effect) : SkillKind(effect)
{
    private const int HealthImage = 103, ManaImage = 104, TailSteps = 4;

    private readonly List<Point> tail = [];
    private FrameImage? sheet;
    private HomingFlight? flight;

    public override bool isGain => true;

    public override bool? showsDamage => true;

    public override void cast()
    {
        life = 60;
        sheet = new FrameImage(effect.subType == 0 ? HealthImage : ManaImage);
        var heading = effect.Direction switch
        {
            MainObject.DIR_UP => 180,
            MainObject.DIR_LEFT => 90,
            MainObject.DIR_RIGHT => 270,
            _ => 0,
        };
        flight = new HomingFlight(heading, 6144, 3096, life);
    }

    public override void step()
    {
        if (flight != null && hasTarget && flight.next(x, y, target!.x, target.y - target.hOne / 2) is var (xNext, yNext))
        {
            x = xNext;
            y = yNext;
            tail.Add(new Point(x, y));
        }
        else
        {
            flight = null;
        }

        age(tail, TailSteps);
        if (flight == null && tail.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in tail)
        {
            drawLoop(g, sheet, point.f, point.x, point.y);
        }
    }
}
