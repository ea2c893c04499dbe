/*
 * Builds two JSON documents as UTF-8 bytes, goods from the arrays that GoodsArt draws. goods and
 * effects gather named sections of anonymous objects, wares shapes the simpler arrays, and write
 * turns the sections into text. The property names of those objects become the JSON keys, so
 * renaming a member used there changes the output.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Vardeen.Art.Effects;

namespace Vardeen.Art.Goods;

/// <summary>Tells the server what each icon shows, so that a thing and its picture keep to one another.</summary>
public static class GoodsList
{
    /// <summary>
    /// The default encoder would turn letters such as Đ into numeric escapes; this one leaves the
    /// Vietnamese names legible.
    /// </summary>
    private static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>
    /// For skills, icon runs on across the classes while clazz is the place in GoodsArt.skills:
    /// after a first class of ten, the second would start at icon 10 with clazz 1.
    /// </summary>
    public static byte[] goods() => write(new()
    {
        ["equipment"] = Equipment.all.Select(gear => (object)new { gear.icon, gear.kind, gear.look, gear.clazz, gear.tier, gear.name }),
        ["skills"] = GoodsArt.skills.SelectMany((all, clazz) => all.Select(skill => (clazz, skill))).Select((entry, icon) => (object)new { icon, entry.clazz, entry.skill.id, entry.skill.name }),
        ["potions"] = wares(Potions.all, 0),
        ["materials"] = wares(Materials.all, 0).Concat(wares(Materials.fragments, Materials.FRAGMENTS)),
        ["questItems"] = wares(QuestItems.all, 0),
        ["pets"] = wares(PetHeads.all, 0),
    });

    public static byte[] effects() => write(new()
    {
        ["sheets"] = [new { id = ServedEffects.SHEET, width = ServedEffects.SHEET_SIDE, height = ServedEffects.SHEET_SIDE, frames = ServedEffects.SHEET_FRAMES, name = "Hoa sen xoay" }],
        ["onTheMap"] = [new { id = ServedEffects.ON_THE_MAP, name = "Đôi bướm" }],
        ["onPeople"] = [new { id = ServedEffects.ON_PEOPLE, name = "Liên hoa chúc phúc" }],
        ["fashion"] = Overlays.list().Select(entry => (object)new { entry.id, entry.field, entry.name }),
    });

    /// <summary>
    /// Fragment 2 gets the icon FRAGMENTS + 2, the same number as in its path.
    /// </summary>
    private static IEnumerable<object> wares(Ware[] all, int first) => all.Select((ware, i) => (object)new { icon = first + i, ware.kind, ware.name });

    /// <summary>One entry a line, which people can read and compare.</summary>
    private static byte[] write(Dictionary<string, IEnumerable<object>> sections) => Encoding.UTF8.GetBytes("{\n" + string.Join(",\n", sections.Select(section =>
        $"  \"{section.Key}\": [\n" + string.Join(",\n", section.Value.Select(entry => "    " + JsonSerializer.Serialize(entry, plain))) + "\n  ]")) + "\n}\n");
}
