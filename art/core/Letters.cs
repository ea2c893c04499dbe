/*
 * Draws short texts straight onto a canvas from patterns of 15 characters, where a '1' is a dot. A
 * letter's place in ORDER is also the place of its pattern in shapes, so both have to grow
 * together and in the same order. Each letter takes four pixels across, three for itself and one
 * for the gap, and width counts by the same step.
 */
namespace Vardeen.Art.Core;

/// <summary>A tiny face of capitals and digits, for marks inside pictures and names on contact sheets.</summary>
public static class Letters
{
    public const int HEIGHT = 5;
    private const string ORDER = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789+-_.%/!?";

    // Three columns a letter, five rows, read from the top left.
    private static readonly string[] shapes =
    [
        "010101111101101", "110101110101110", "011100100100011", "110101101101110", "111100110100111", "111100110100100",
        "011100101101011", "101101111101101", "111010010010111", "001001001101010", "101101110101101", "100100100100111",
        "101111111101101", "110101101101101", "010101101101010", "110101110100100", "010101101111011", "110101110101101",
        "011100010001110", "111010010010010", "101101101101111", "101101101101010", "101101111111101", "101101010101101",
        "101101010010010", "111001010100111", "111101101101111", "010110010010111", "110001010100111", "110001010001110",
        "101101111001001", "111100110001110", "011100111101111", "111001010010010", "111101111101111", "111101111001110",
        "000010111010000", "000000111000000", "000000000000111", "000000000000010", "101001010100101", "001001010100100",
        "010010010000010", "110001010000010",
    ];

    /// <summary>
    /// The last letter has no gap after it: three letters take 11 pixels. An empty text gives -1.
    /// </summary>
    public static int width(string text) => text.Length * 4 - 1;

    public static void draw(Canvas canvas, int x, int y, string text, uint colour)
    {
        foreach (var letter in text)
        {
            // A space, a small letter or any other character outside ORDER gives -1, which skips
            // the dots but still moves on by four.
            var index = ORDER.IndexOf(letter);
            for (var i = 0; index >= 0 && i < 15; i++)
            {
                if (shapes[index][i] == '1')
                {
                    canvas.dot(x + i % 3, y + i / 3, colour);
                }
            }

            x += 4;
        }
    }
}
