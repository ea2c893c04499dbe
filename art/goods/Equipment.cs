/*
 * Builds the list of wearable things and registers an icon for each. Four generators make clothes,
 * weapons, hats and jewels, joining names to looks by position in parallel tables, and the list is
 * filled once when the class is initialised. Each entry keeps its drawing as a function, which is
 * handed to the gallery with a path made from the icon number.
 */
using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>
/// A thing to wear. `look` is the number under which it is dressed, `clazz` whom it suits (-1 for everyone), `tier` how
/// good it is, from 0.
/// </summary>
public sealed record Gear(int kind, int look, int clazz, int tier, string name, Action<Canvas> draw)
{
    /// <summary>
    /// Has to stay above the highest kind, now 17, or two things could share a number. Look 1 of
    /// kind 17 gives 37, and look 2 of kind 0 gives 40.
    /// </summary>
    private const int KINDS = 20;

    /// <summary>An icon is numbered by look and kind, so that it always shows what is worn.</summary>
    public int icon => look * KINDS + kind;
}

/// <summary>Everything that can be worn, with the icon that shows it.</summary>
public static class Equipment
{
    private const int CLASSES = 6;
    private const int Coat = 0, Trousers = 1, Hat = 2, Gloves = 3, Ring = 4, Necklace = 5, Shoes = 6, Back = 7;

    /// <summary>
    /// Indexed by class, and not in rising order: class 2 has kind 11 and class 3 kind 10.
    /// </summary>
    private static readonly int[] weaponKinds = [8, 9, 11, 10, 12, 17];

    /// <summary>
    /// One row per six looks, in the order of Wardrobe.outfits. Look 13 is class 13 % 6 = 1 and
    /// tier 13 / 6 = 2.
    /// </summary>
    private static readonly string[] outfitNames =
    [
        "kiếm sĩ", "thích khách", "pháp sư", "xạ thủ", "họa sư", "thương sĩ",
        "dũng tướng", "ám ảnh", "đại pháp sư", "đội trưởng", "đại họa sư", "kỵ sĩ rồng",
        "đại tướng", "u linh", "hiền giả", "hải tặc", "mẫu đơn", "thương kỵ",
        "hắc long", "nguyệt ảnh", "chiêm tinh", "đô đốc", "phượng hoàng", "lôi bão",
    ];

    private static readonly string[] weaponNames = ["Kiếm", "Song đao", "Trượng", "Súng", "Bút", "Thương"], weaponRanks = ["thép", "đồng", "ngọc", "lửa"];
    /// <summary>
    /// These eight take drawing numbers 0 to 7. Apparel.hat adds a rosette from 8 on, so the count
    /// has to match.
    /// </summary>
    private static readonly string[] hatNames = ["Mũ sắt", "Mũ trùm", "Mũ phù thuỷ", "Mũ ba góc", "Mũ nồi", "Khăn xếp", "Nón lá", "Vương miện"];
    private static readonly string[] painterHats = ["Mũ nồi", "Mũ cánh chuồn", "Nón lá", "Vòng hoa"], spearmanHats = ["Mũ sắt", "Khăn xếp", "Mũ mào", "Mũ sừng"];
    private static readonly string[] rosettes = ["hoa đỏ", "hoa lam", "hoa lục", "hoa vàng"];
    /// <summary>
    /// 32 looks in two runs, the first 16 for class 4 and the rest for class 5. Entry 21 is look
    /// 169: class 5, tier 5 / 4 = 1, drawn as hat 29.
    /// </summary>
    private static readonly int[] masterHats = [.. Enumerable.Range(148, 25), .. Enumerable.Range(208, 7)];

    /// <summary>What everyone may wear, in four tiers.</summary>
    private static readonly (int kind, string[] names, Action<Canvas, int> draw)[] common =
    [
        (Gloves, ["Găng vải", "Găng da", "Găng ngọc", "Vuốt rồng"], Jewels.gloves),
        (Ring, ["Nhẫn dây đồng", "Nhẫn lam ngọc", "Nhẫn bích ngọc", "Nhẫn long diễm"], Jewels.ring),
        (Necklace, ["Vòng nanh sói", "Vòng giọt nước", "Vòng ngọc bội", "Vòng thái dương"], Jewels.necklace),
        (Shoes, ["Giày cỏ", "Ủng da", "Hài ngọc", "Hài phong hoả"], Jewels.shoes),
        (Back, ["Cánh giấy", "Cánh hạc", "Cánh bướm", "Cánh phượng"], (canvas, tier) => Wings.show(canvas.view(20, 37, 0.45), tier)),
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay below the tables that
    /// the generators read.
    /// </summary>
    public static readonly Gear[] all = [.. clothes(), .. weapons(), .. hats(), .. jewels()];

    public static void add(Gallery gallery)
    {
        foreach (var gear in all)
        {
            gallery.add($"/resLocal/icon/icon_{gear.icon}", GoodsArt.SIDE, GoodsArt.SIDE, gear.draw);
        }
    }

    private static IEnumerable<Gear> clothes() => Wardrobe.outfits.SelectMany((outfit, look) => new Gear[]
    {
        new(Coat, look, look % CLASSES, look / CLASSES, "Áo " + outfitNames[look], canvas => Apparel.coat(canvas, outfit)),
        new(Trousers, look, look % CLASSES, look / CLASSES, "Quần " + outfitNames[look], canvas => Apparel.trousers(canvas, outfit, look / CLASSES)),
    });

    private static IEnumerable<Gear> weapons() =>
        from clazz in Enumerable.Range(0, CLASSES)
        from rank in Enumerable.Range(0, Weapons.RANKS)
        select new Gear(weaponKinds[clazz], rank, clazz, rank, $"{weaponNames[clazz]} {weaponRanks[rank]}", canvas => Apparel.weapon(canvas, clazz, rank));

    /// <summary>Hats for anyone, then sixteen for painters and sixteen for spearmen.</summary>
    private static IEnumerable<Gear> hats() => hatNames.Select((name, i) => new Gear(Hat, i, -1, 0, name, canvas => Apparel.hat(canvas, i)))
        .Concat(masterHats.Select((look, i) => new Gear(Hat, look, i < 16 ? 4 : 5, i % 16 / 4, $"{(i < 16 ? painterHats : spearmanHats)[i % 4]} {rosettes[i % 16 / 4]}",
            canvas => Apparel.hat(canvas, hatNames.Length + i))));

    /// <summary>
    /// Look and tier are the same number here, the position of the name.
    /// </summary>
    private static IEnumerable<Gear> jewels() =>
        from item in common
        from tier in Enumerable.Range(0, item.names.Length)
        select new Gear(item.kind, tier, -1, tier, item.names[tier], canvas => item.draw(canvas, tier));
}
