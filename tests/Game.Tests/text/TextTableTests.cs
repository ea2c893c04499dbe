using System.Reflection;

namespace Vardeen.Game.Tests.Text;

[Collection("game")]
public sealed class TextTableTests : IDisposable
{
    private static readonly FieldInfo[] keys = typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static);

    public void Dispose() => _ = new T();

    [Theory]
    [InlineData("vi", 2, 20, 8, 8)]
    [InlineData("en", 3, 20, 8, 9)]
    [InlineData("id", 8, 20, 8, 9)]
    [InlineData("es", 5, 18, 8, 9)]
    public void EveryLanguageHasEveryTextAndTheListSizesThatReadersRelyOn(string language, int story, int quickChat, int help5, int helpPoint5)
    {
        install(language);

        Assert.Equal(461, keys.Length);
        Assert.All(keys, key => Assert.NotNull(key.GetValue(null)));
        Assert.Equal(["HotLine", "numberHotLine"], emptyTexts().Except(["kieutoc", "oso", "texthelpRegister"]));
        Assert.Equal(
            [4, 6, 4, story, 10, 2, 2, 1, 3, 4, 7, 2, 2, 4, quickChat, 13, 92],
            keys.Select(key => key.GetValue(null)).OfType<string[]>().Select(list => list.Length));
        Assert.Equal([2, 2], sizes(T.mCreateChar_HAIR));
        Assert.Equal([4, 2], sizes(T.mCreateChar_EYE_FACE));
        Assert.Equal([6, 4, 2], sizes(T.mValueAutoItem));
        Assert.Equal([5, 10, 13, 9, 10, help5, 3, 10, 11, 8], sizes(T.mHelp));
        Assert.Equal([5, 10, 13, 9, 10, helpPoint5, 3, 10, 11, 8], sizes(T.mHelpPoint));
        Assert.Equal(26, T.mHelpPoint.Sum(lesson => lesson.Count(text => text != "")));
    }

    /// <summary>Fragments are joined with names and numbers: a blank lost in a translation glues words together.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("id")]
    [InlineData("es")]
    public void TranslationsKeepTheBlanksInFrontOfTheirNeighbours(string language)
    {
        install("vi");
        var vietnamese = keys.Where(key => key.FieldType == typeof(string)).ToDictionary(key => key.Name, key => (string)key.GetValue(null)!);
        install(language);

        Assert.All(vietnamese.Where(text => text.Value.StartsWith(' ')), text => Assert.StartsWith(" ", read(text.Key)));
        Assert.All(vietnamese.Where(text => text.Value.EndsWith(": ") || text.Value.EndsWith("muốn ")), text => Assert.EndsWith(" ", read(text.Key)));
    }

    /// <summary>Names are put behind a question; what a player has written stands below it.</summary>
    [Theory]
    [InlineData("¿Quieres comprar Áo vải", "¿Quieres comprar Áo vải?")]
    [InlineData("¿Quieres escribir?\n¿Dónde estáis", "¿Quieres escribir?\n¿Dónde estáis")]
    [InlineData("Do you want to buy Áo vải", "Do you want to buy Áo vải")]
    public void OnlySpanishQuestionsAreClosed(string text, string asked) => Assert.Equal(asked, T.asked(text));

    [Fact]
    public void AnInstalledLanguageReplacesAllTextsButLeavesListsHandedOutBefore()
    {
        install("vi");
        var before = T.mapName;
        install("es");

        Assert.Equal("Ngôi Làng Nhỏ", before[0]);
        Assert.NotEqual(before[0], T.mapName[0]);
        Assert.Equal("", T.mapName[81]);
        install("en");
        Assert.Equal("Close", T.close);
        install("vi");
        Assert.Equal(("Đóng", " hoặc ", "Rất tốt,tiếp tục nhé."), (T.close, T.hoac, T.mHelpPoint[1][0]));
    }

    private static T install(string language) => language switch
    {
        "en" => new TE(),
        "id" => new TIndo(),
        "es" => new TSpain(),
        _ => new T(),
    };

    private static string read(string key) => (string)keys.Single(field => field.Name == key).GetValue(null)!;

    private static IEnumerable<string> emptyTexts() =>
        keys.Where(key => key.GetValue(null) is "").Select(key => key.Name).Order(StringComparer.Ordinal);

    private static IEnumerable<int> sizes(string[][] lists) => lists.Select(list => list.Length);
}
