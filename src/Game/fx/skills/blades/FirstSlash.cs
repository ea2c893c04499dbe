namespace Vardeen.Fx.Skills.Blades;

/// <summary>The first skill of both sword classes: two slashes that cross over the target, never the same two.</summary>
public sealed class FirstSlash(EffectSkill effect) : SkillKind(effect)
{
    private const int FirstImage = 118, Slashes = 4;

    private FrameImage? slash, other;

    public override void cast()
    {
        life = 6;
        effect.indexSound = caster!.clazz == MainObject.KIEMSI ? mSound.SOUND_KIEM_LV1 : mSound.SOUND_2KIEM_LV1;
        (x, y) = (target!.x, target.y - caster.hOne / 2);
        var first = CRes.random(Slashes);
        slash = new FrameImage(FirstImage + first);
        other = new FrameImage(FirstImage + (first + CRes.random(1, Slashes)) % Slashes);
    }

    public override void paint(mGraphics g)
    {
        draw(g, slash, f / 2, x, y);
        draw(g, other, f / 2, x, y);
    }
}
