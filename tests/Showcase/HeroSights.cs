/*
 * Turns a short skill name into a call of the matching GameScreen effect method. Callers ask isOne
 * first, then start splits the name into family, numbers and direction.
 */
using System.Globalization;

namespace Vardeen.Showcase;

/// <summary>The skills that are drawn from one large picture, by names such as class4.7. A minus behind it casts to the left.</summary>
internal static class HeroSights
{
    private static readonly string[] families = ["class", "job", "form"];

    public static bool isOne(string kind) => Array.Exists(families, kind.StartsWith);

    public static void start(string kind, MainObject caster, MainObject target)
    {
        // The minus swaps the roles, so the actor passed as target becomes the caster and faces
        // left.
        if (kind.EndsWith('-'))
        {
            (caster, target) = (target, caster);
            caster.Direction = MainObject.DIR_LEFT;
        }

        // Never null for a name that isOne accepts.
        var family = Array.Find(families, kind.StartsWith)!;
        // "class4.7-" loses its family and its minus, and "4.7" becomes 4 and 7. Both numbers are
        // required.
        var numbers = Array.ConvertAll(kind[family.Length..].TrimEnd('-').Split('.'), static number => int.Parse(number, CultureInfo.InvariantCulture));
        var targets = new mVector<MainObject>();
        targets.addElement(target);
        switch (family)
        {
            case "class":
                GameScreen.addNewClassSkillEffect(caster, target, targets, numbers[0], numbers[1]);
                break;
            case "job":
                GameScreen.addJobSkillEffect(caster, target, numbers[0], numbers[1]);
                break;
            default:
                // The form travels in the caster's figure, since the call below takes only the
                // skill's number.
                caster.figure.idImageHenshin = (short)numbers[0];
                GameScreen.addHoaKyHenshinSkillEffect(caster, target, targets, numbers[1]);
                break;
        }
    }
}
