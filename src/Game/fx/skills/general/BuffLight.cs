namespace Vardeen.Fx.Skills.General;

/// <summary>A light around the one whom a buff strengthens.</summary>
public sealed class BuffLight(EffectSkill effect) : SkillKind(effect)
{
    /// <summary>Variants: the one who casts the buff, and those who get it too. The others have no light.</summary>
    private const int Main = 10, Sub = 11;

    private FrameImage? sheet;

    public override bool? showsDamage => false;

    public override void cast()
    {
        life = 6;
        y = caster!.y;
        sheet = effect.subType switch
        {
            Main => new FrameImage(29),
            Sub => new FrameImage(22),
            _ => null,
        };
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, effect.subType == Main ? f / 2 : f, x, y + 5, Standing);
}
