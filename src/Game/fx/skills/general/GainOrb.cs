namespace Vardeen.Fx.Skills.General;

/// <summary>Health or mana on its way to the one who gains it, with a tail.</summary>
public sealed class GainOrb(EffectSkill effect) : HomingShot(effect, 4)
{
    private const int HealthImage = 103, ManaImage = 104, Speed = 6144;

    private FrameImage? sheet;

    public override bool isGain => true;

    public override bool? showsDamage => true;

    public override void cast()
    {
        sheet = new FrameImage(effect.subType == 0 ? HealthImage : ManaImage);
        fly(effect.Direction switch
        {
            MainObject.DIR_UP => 180,
            MainObject.DIR_LEFT => 90,
            MainObject.DIR_RIGHT => 270,
            _ => 0,
        }, Speed);
    }

    public override void paint(mGraphics g) => paintTrail(g, sheet, 1);
}
