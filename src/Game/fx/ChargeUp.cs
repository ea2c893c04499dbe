/*
 * Tells by the kind of a skill which sparkle effect plays, for how many milliseconds and in which
 * variant. The rows of the table are flattened once into a dictionary. Lookups through it then
 * hand out the same shared record for a kind.
 */
namespace Vardeen.Fx;

/// <summary>Sparkles that gather around an attacker while it winds up for a strong skill.</summary>
internal sealed record ChargeUp(int effect, int millis, int variant)
{
    private const int Blade = 0, Gun = 1, TwinBlades = 3, Mage = 4;

    /// <summary>
    /// A kind may stand in one row only, since ToDictionary throws on a repeated key. Kind 41, for
    /// example, gives 300 milliseconds and variant 0.
    /// </summary>
    private static readonly Dictionary<int, ChargeUp> byKind = new (int[] kinds, int millis, int variant)[]
    {
        ([5, 21], 400, Blade), ([23, 41], 300, Blade), ([42, 43, 54, 58, 64, 68], 600, Blade),
        ([18, 19], 300, Gun), ([24, 40, 49, 50, 57, 60, 63, 67], 400, Gun), ([52, 53], 600, Gun),
        ([22, 36, 44], 300, TwinBlades), ([27, 37], 400, TwinBlades), ([14, 34, 55, 59, 65, 69], 600, TwinBlades),
        ([20, 46, 56, 61, 62, 66], 300, Mage), ([39, 51], 400, Mage), ([6, 47, 48], 600, Mage),
    }.SelectMany(static row => row.kinds.Select(kind => (kind, row))).ToDictionary(static pair => pair.kind, static pair => new ChargeUp(
        pair.kind == MainListSkill.KILL_SUNG_RAIN_LIGHTNING ? EffectSkill.EFF_STAR_POINT_IN : EffectSkill.EFF_STAR_LINE_IN, pair.row.millis, pair.row.variant));

    /// <summary>Null for a kind that begins without them.</summary>
    public static ChargeUp? of(int kind) => byKind.GetValueOrDefault(kind);
}
