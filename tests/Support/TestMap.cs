namespace Vardeen.Support;

/// <summary>Maps drawn in letters: '.' free, '#' blocked, '~' water. Digits are tiles by their number.</summary>
public static class TestMap
{
    /// <summary>Makes a map the game's own.</summary>
    public static void setMap(params string[] rows)
    {
        GameCanvas.loadmap ??= new LoadMap();
        GameCanvas.loadmap.loadmap(tiles(0, rows));
    }

    /// <summary>An open field, or a map full of one letter.</summary>
    public static void setMap(int width, int height, char letter = '.') => setMap(fullRows(width, height, letter));

    public static string[] fullRows(int width, int height, char letter = '.') => [.. Enumerable.Repeat(new string(letter, width), height)];

    /// <summary>A map as the server describes it, of one set of tiles.</summary>
    public static sbyte[] tiles(int set, params string[] rows) =>
        [(sbyte)rows[0].Length, (sbyte)rows.Length, (sbyte)set, .. rows.SelectMany(static row => row).Select(tile)];

    private static sbyte tile(char letter) => letter switch
    {
        '#' => 0,
        '.' => 1,
        '~' => 3,
        _ => (sbyte)(letter - '0'),
    };
}
