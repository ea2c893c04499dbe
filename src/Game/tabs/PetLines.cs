/*
 * Builds a pet's description as text lines with a colour for each, collected in one list and split
 * at the end into two arrays that match by index. The age is counted in hours and the experience
 * in tenths of a percent, so 375 reads 37,5%.
 */
namespace Vardeen.Tabs;

/// <summary>What a pet's description says: its age, its hunger and its powers.</summary>
internal static class PetLines
{
    private const int LastAttack = 6, Minute = 60_000;

    public static (string[] lines, int[] colours) of(PetItem pet)
    {
        var lines = new List<Atb_info> { white($"{T.level}{pet.LvItem} + {pet.experience / 10},{pet.experience % 10}%") };
        // The limit counts minutes, so the value taken from it is divided by 60,000; -1, or
        // nothing left, gives no line.
        if (pet.timeDefaultItemFashion - pet.getTimeItemFashion() / Minute is > 0 and var left && pet.timeDefaultItemFashion != -1)
        {
            lines.Add(new Atb_info(T.say(T.sudungsau, PaintInfoGameScreen.getStringTime(mSystem.toInt(left))), MainTabNew.COLOR_RED));
        }

        lines.Add(white($"{T.tuoi}{pet.age / 24}d {pet.age % 24}h"));
        if (pet.petAttack is { } strike)
        {
            var (name, color, _) = Item.attribute(strike.id);
            lines.Add(new Atb_info($"{name}: {strike.value}-{strike.maxDam}", color));
        }

        lines.Add(white($"{T.choan}: {pet.growpoint}/{pet.maxgrow}"));
        lines.AddRange(pet.mvaluetiemnang.Select((value, i) => white($"{T.mKynangPet[i]}: {value}/{pet.maxtiemnang}")));
        // Ids up to 6 are left out.
        foreach (var info in pet.mInfo.Where(static info => info.id > LastAttack))
        {
            var (name, color, kind) = Item.attribute(info.id);
            lines.Add(new Atb_info($"{name}: {Item.getPercent(kind, info.value)}", color));
        }

        return ([.. lines.Select(static line => line.info)], [.. lines.Select(static line => line.id_color)]);
    }

    private static Atb_info white(string text) => new(text, MainTabNew.COLOR_WHITE);
}
