/*
 * Chooses the element and the two sets of line measures that BuffLines asks for; cast() just adds
 * the lines.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A monster strengthens itself.</summary>
public sealed class MonsterBuff(EffectSkill effect) : BuffLines(effect)
{
    /// <summary>The first monster skill that is a buff.</summary>
    private const int FirstBuff = 28;

    /// <summary>
    /// Subtype 30 becomes 2, 34 becomes 6 and then 1, and 37 becomes 9, which falls to 4 like
    /// negative numbers do.
    /// </summary>
    protected override int element => (effect.subType >= FirstBuff ? effect.subType - FirstBuff : effect.subType) switch
    {
        var kind and >= 0 and < 5 => kind,
        var kind and >= 5 and < 9 => kind - 5,
        _ => 4,
    };

    protected override (int least, int most, int speed) near => (10, 25, 4);

    protected override (int least, int most, int speed) far => (20, 40, 6);

    public override void cast() => add();
}
