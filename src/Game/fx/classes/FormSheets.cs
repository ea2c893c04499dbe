/*
 * Maps a transformed caster to one of three shared sets of sheet names and ember colours. The
 * names are built once from the form's prefix, but each read of a picture asks SkillSheets again.
 * load requests the nine pictures by the same names, so a new form must be added both there and in
 * of.
 */
namespace Vardeen.Fx.Classes;

/// <summary>The pictures and the colours of a transformed hero's skills.</summary>
internal sealed record FormSheets(string form, int evenEmbers, int oddEmbers)
{
    private const int EmberGold = 0xFFB81F, EmberRed = 0xF21A06, JadeGreen = 0x14EB75, ImperialGold = 0xFFCC2E;

    private static readonly FormSheets hoaKy = new("hoa_ky", EmberGold, EmberRed), selvane = new("selvane", EmberGold, EmberRed),
        torvik = new("torvik", ImperialGold, JadeGreen);

    private readonly string attackName = form + "_attack_anim", dashName = form + "_dash_anim", ultimateName = form + "_ultimate_anim";

    public mImage? attack => SkillSheets.get(attackName);
    public mImage? dash => SkillSheets.get(dashName);
    public mImage? ultimate => SkillSheets.get(ultimateName);

    /// <summary>
    /// A caster without a figure, or with another image id, falls back to hoaKy.
    /// </summary>
    public static FormSheets of(MainObject caster) => caster.ownFigure?.idImageHenshin switch
    {
        MainObject.PREMIUM_HENSHIN_SELVANE => selvane,
        MainObject.PREMIUM_HENSHIN_TORVIK => torvik,
        _ => hoaKy,
    };

    public static void load()
    {
        foreach (var form in new[] { hoaKy, selvane, torvik })
        {
            SkillSheets.get(form.attackName);
            SkillSheets.get(form.dashName);
            SkillSheets.get(form.ultimateName);
        }
    }
}
