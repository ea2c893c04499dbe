namespace Vardeen.Fx.Skills.General;

/// <summary>A light that gathers in the caster's weapon before it strikes.</summary>
public abstract class WeaponLight(EffectSkill effect) : SkillKind(effect)
{
    public override bool? showsDamage => false;

    public override bool turnsCaster => false;

    protected void goToWeapon()
    {
        var (dx, dy) = weapon();
        x += dx;
        y += dy - caster!.hOne / 2;
    }

    /// <summary>Where each class holds its weapon, for each facing: down, up, left, right.</summary>
    private (int dx, int dy) weapon()
    {
        (int, int)[] places = effect.subType switch
        {
            0 => [(-8, 20), (8, 40), (15, 20), (-15, 20)],
            1 => [(0, 45), (0, 10), (-16, 30), (18, 30)],
            3 => [(8, 25), (5, 45), (13, 35), (-13, 35)],
            4 => [(-15, 17), (15, 33), (3, 11), (-3, 11)],
            _ => [],
        };
        return (uint)effect.Direction < (uint)places.Length ? places[effect.Direction] : default;
    }
}
