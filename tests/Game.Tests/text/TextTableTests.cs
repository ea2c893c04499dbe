/*
 * Checks the table of game texts, static fields of T that are filled as a side effect of
 * constructing T or one of its language classes. Tests install a language and then read the
 * fields, either directly or by reflection over the shared list of keys, so a newly added text is
 * covered without naming it here. Since an installed language stays in force for the whole
 * process, Dispose puts the default Vietnamese back, and the "game" collection keeps other tests
 * of that collection from running meanwhile.
 */
using System.Reflection;

namespace Vardeen.Game.Tests.Text;

[Collection("game")]
public sealed class TextTableTests : IDisposable
{
    private static readonly FieldInfo[] keys = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static);

    /// <summary>
    /// Lower-case letters that mark a text as Vietnamese. Letters such as á, ó and ú are absent
    /// because Spanish texts contain them too and would be reported wrongly.
    /// </summary>
    private const string vietnameseLetters = "ăđơưạảấầẩẫậắằẳẵặẹẻẽếềểễệỉịọỏốồổỗộớờởỡợụủứừửữự";

    public void Dispose() => _ = new T();

    [Theory]
    [InlineData("vi", 2, 20, 8, 8)]
    [InlineData("en", 3, 20, 8, 9)]
    [InlineData("id", 8, 20, 8, 9)]
    [InlineData("es", 5, 18, 8, 9)]
    public void EveryLanguageHasEveryTextAndTheListSizesThatReadersRelyOn(string language, int story, int quickChat, int help5, int helpPoint5)
    {
        install(language);

        // Adding or removing a public static field of T changes this count, so it has to be
        // adjusted together with the table.
        Assert.Equal(462, keys.Length);
        Assert.All(keys, key => Assert.NotNull(key.GetValue(null)));
        // Two texts have to be empty in each language. The three excepted ones may be empty or
        // filled. The expected order is ordinal, with capitals before small letters.
        Assert.Equal(["HotLine", "numberHotLine"], emptyTexts().Except(["kieutoc", "oso", "texthelpRegister"]));
        // Picks the flat lists alone, since a string[][] is not a string[], and compares their
        // lengths in the order in which reflection returns the fields. Moving a list within T can
        // therefore fail this check even when its length is right.
        Assert.Equal(
            [4, 6, 4, story, 10, 2, 2, 1, 3, 4, 7, 2, 2, 4, quickChat, 13, 92],
            keys.Select(key => key.GetValue(null)).OfType<string[]>().Select(list => list.Length));
        Assert.Equal([2, 2], sizes(T.mCreateChar_HAIR));
        Assert.Equal([4, 2], sizes(T.mCreateChar_EYE_FACE));
        Assert.Equal([6, 4, 2], sizes(T.mValueAutoItem));
        Assert.Equal([5, 10, 13, 9, 10, help5, 3, 10, 11, 8], sizes(T.mHelp));
        // Matches the sizes of mHelp except for the sixth lesson, where the translations have 9
        // entries against 8.
        Assert.Equal([5, 10, 13, 9, 10, helpPoint5, 3, 10, 11, 8], sizes(T.mHelpPoint));
        Assert.Equal(26, T.mHelpPoint.Sum(lesson => lesson.Count(text => text != "")));
    }

    /// <summary>Fragments are joined with names and numbers: a blank lost in a translation glues words together.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("id")]
    [InlineData("es")]
    public void TranslationsAreWholeAndKeepTheBlanksInFrontOfTheirNeighbours(string language)
    {
        // The Vietnamese texts must be copied out before the next install, which overwrites the
        // same static fields.
        install("vi");
        var vietnamese = keys.Where(key => key.FieldType == typeof(string)).ToDictionary(key => key.Name, key => (string)key.GetValue(null)!);
        install(language);

        // Only people keep their names.
        Assert.DoesNotContain(keys.SelectMany(static key => textsOf(key.GetValue(null)!)), static text => text.Replace("Tằm", "").Any(vietnameseLetters.Contains));
        // Vietnamese is the yardstick: where its text begins with a blank, the translation under
        // the same key must too.
        Assert.All(vietnamese.Where(text => text.Value.StartsWith(' ')), text => Assert.StartsWith(" ", read(text.Key)));
        Assert.All(vietnamese.Where(text => text.Value.EndsWith(": ") || text.Value.EndsWith("muốn ")), text => Assert.EndsWith(" ", read(text.Key)));
    }

    /// <summary>Texts, names and prices come together with one blank between them, and a question ends in its mark.</summary>
    [Theory]
    [InlineData("vi", "Bạn có muốn hủy nhiệm vụ Trà?", "Bạn có muốn chat kênh thế giới (Phí 5 ngọc) với nội dung như sau?", "Bạn muốn công 1 điểm vào Sức Mạnh? Bạn sẽ nhận được:", "Tắt Hiển thị thông tin")]
    [InlineData("en", "Do you want to cancel the quest Trà?", "Do you want to chat on the world channel (Cost 5 gem) with this message?", "Do you want to add 1 point to Strength? You will receive:", "Disable Information display")]
    [InlineData("id", "Apakah kamu mau membatalkan misi Trà?", "Apakah kamu mau chat di kanal dunia (Biaya 5 permata) dengan isi berikut?", "Apakah kamu mau menambah 1 poin ke Kekuatan? Kamu akan mendapat:", "Nonaktifkan Tampilan informasi")]
    [InlineData("es", "¿Quieres cancelar la misión Trà?", "¿Quieres chatear en el canal mundial (Coste 5 gemas) con este mensaje?", "¿Quieres añadir 1 punto a Fuerza? Obtendrás:", "Desactivar Panel de información")]
    public void PartsMakeWholeSentences(string language, string quest, string call, string points, string display)
    {
        install(language);
        // Shows what ask adds: a blank between the parts and the question mark directly after the
        // last one, so "Trà" becomes "Trà?".
        Assert.Equal(quest, T.ask(T.hoihuyQuest, "Trà"));
        // No blank goes after an opening or before a closing bracket: "(", "Phí", "5", "ngọc", ")"
        // give "(Phí 5 ngọc)".
        Assert.Equal(call, T.ask(T.kenhthegioi, "(", T.phi, "5", T.gem, ")", T.noidungnhusau));
        Assert.Equal(points, T.say(T.ask(T.cong1diem, T.mKyNang[0]), T.nhandc));
        // The switch names what a tap will do and not the present state, so a display that is on
        // reads "Tắt", "Disable".
        Assert.Equal(display, T.switchOf(T.showAuto, isOn: true));
    }

    [Fact]
    public void AnInstalledLanguageReplacesAllTextsButLeavesListsHandedOutBefore()
    {
        install("vi");
        var before = T.mapName;
        install("es");

        // Installing assigns new arrays instead of writing into the old ones, so a reader that
        // holds a list keeps the old language until it reads the field again.
        Assert.Equal("Ngôi Làng Nhỏ", before[0]);
        Assert.NotEqual(before[0], T.mapName[0]);
        Assert.Equal("", T.mapName[81]);
        install("en");
        Assert.Equal("Close", T.close);
        install("vi");
        Assert.Equal(("Đóng", " hoặc ", "Rất tốt,tiếp tục nhé."), (T.close, T.hoac, T.mHelpPoint[1][0]));
    }

    /// <summary>
    /// Callers want the constructor's side effect and drop the result. A code without a case of its
    /// own, "vi" among them, gives Vietnamese.
    /// </summary>
    private static T install(string language) => language switch
    {
        "en" => new TE(),
        "id" => new TIndo(),
        "es" => new TSpain(),
        _ => new T(),
    };

    /// <summary>
    /// Flattens the three shapes a field may have. A field of another type fails here with an
    /// invalid cast.
    /// </summary>
    private static IEnumerable<string> textsOf(object value) => value switch
    {
        string text => [text],
        string[] list => list,
        _ => ((string[][])value).SelectMany(static list => list),
    };

    private static string read(string key) => (string)keys.Single(field => field.Name == key).GetValue(null)!;

    private static IEnumerable<string> emptyTexts() =>
        keys.Where(key => key.GetValue(null) is "").Select(key => key.Name).Order(StringComparer.Ordinal);

    private static IEnumerable<int> sizes(string[][] lists) => lists.Select(list => list.Length);
}
