namespace Vardeen.Items;

/// <summary>A colour of equipment and texts: what it is called, and the faces that paint it. The number that the server sends is its place here.</summary>
internal sealed record ItemColour(string name, Func<mFont> plain, Func<mFont> bold)
{
    private static readonly ItemColour[] all =
    [
        new("trắng", static () => mFont.tahoma_7_white, static () => mFont.tahoma_7b_white),
        new("xanh dương", static () => mFont.tahoma_7_blue, static () => mFont.tahoma_7b_blue),
        new("vàng", static () => mFont.tahoma_7_yellow, static () => mFont.tahoma_7b_yellow),
        new("tím", static () => mFont.tahoma_7_violet, static () => mFont.tahoma_7b_violet),
        new("cam", static () => mFont.tahoma_7_orange, static () => mFont.tahoma_7b_orange),
        new("xanh lá", static () => mFont.tahoma_7_green, static () => mFont.tahoma_7b_green),
        new("đỏ", static () => mFont.tahoma_7_red, static () => mFont.tahoma_7b_red),
        new("đen", static () => mFont.tahoma_7_black, static () => mFont.tahoma_7b_black),
        new("xám", static () => mFont.tahoma_7_gray, static () => mFont.tahoma_7_gray),
    ];

    /// <summary>The name on a narrow button.</summary>
    public string sign { get; } = name.ToUpperInvariant().Replace("XANH ", "X.", StringComparison.Ordinal);

    /// <summary>A colour by its number, of which the last digit counts from 20 to 49; white when there is none.</summary>
    public static ItemColour of(int id)
    {
        var place = id is >= 20 and <= 49 ? id % 10 : id;
        return (uint)place < (uint)all.Length ? all[place] : all[0];
    }
}
