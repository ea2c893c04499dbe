namespace Vardeen.Art.Core;

/// <summary>Shades of one material, from its dark outline to its highlight.</summary>
public sealed class Ramp(params uint[] shades)
{
    public int count => shades.Length;

    /// <summary>Shade by index, clamped at both ends.</summary>
    public uint this[int index] => shades[Math.Clamp(index, 0, shades.Length - 1)];

    /// <summary>Shade for a lightness from 0 (outline) to 1 (highlight).</summary>
    public uint at(double lightness) => this[(int)Math.Floor(lightness * shades.Length)];
}

/// <summary>
/// Every colour that a picture may hold, as 0xRRGGBB. Ramps share their ends, which keeps pictures of
/// different materials in one light. Pictures are brought back to these colours when they are written.
/// </summary>
public static partial class Palette
{
    public const uint PLUM = 0x331C34;
    public const uint WHITE = 0xFFFFFF;
    public const uint CREAM = 0xFDF9D8;
    public const uint BUBBLE = 0xFFBE6C;
    public const uint SKY_MORNING = 0x7ADBE5;
    public const uint SKY_SEA = 0x5AA5FF;
    public const uint SKY_HILLS = 0x6AB1D7;
    public const uint SKY_DUSK = 0x4B6694;

    // Lines that the game itself draws round its panels; corner pieces have to meet them.
    public const uint RIM_DARK = 0x481810;
    public const uint RIM_COPPER = 0x782A12;
    public const uint RIM_DEEP = 0x510600;
    public const uint RIM_GOLD = 0xF8B848;
    public const uint RIM_PALE = 0xF8F8A8;
    public const uint RIM_ASH = 0x989078;
    public const uint PAPER = 0xC09860;

    /// <summary>Panels: pairs of close shades, so that their grain never disturbs the text on them.</summary>
    public static readonly Ramp wood = new(0x2A171C, 0x3E2424, 0x4A2C2A, 0x5E352D, 0x6C4033, 0x7A5A44, 0x866650, 0x9F7A54, 0xAB865E, PAPER);
    public static readonly Ramp brass = new(RIM_DARK, 0x8E4F22, 0xCB8A31, RIM_GOLD, RIM_PALE);
    public static readonly Ramp earth = new(RIM_DARK, 0x6C4033, 0x9F7A54, PAPER, 0xE6CD97);
    public static readonly Ramp skin = new(0x6C4033, 0xB06A4A, 0xE09C6C, 0xFFCB9B, CREAM);
    public static readonly Ramp leaf = new(0x1C3835, 0x2A5A3C, 0x468741, 0x7BB54A, 0xBFE070);
    public static readonly Ramp jade = new(0x1C3835, 0x1E6266, 0x34998A, 0x79D4AC, 0xD3F7E6);
    public static readonly Ramp water = new(0x1E2F5C, 0x2A5796, 0x3C86C8, SKY_SEA, SKY_MORNING, 0xD3F7E6);
    public static readonly Ramp dusk = new(0x1E2F5C, SKY_DUSK, SKY_HILLS, 0xB9DCE6, WHITE);
    /// <summary>Bright air, from the height of the sky to the horizon and the clouds.</summary>
    public static readonly Ramp air = new(SKY_DUSK, 0x5A8BB5, SKY_HILLS, 0x92C8DD, 0xB9DCE6, 0xE4F2F2);
    public static readonly Ramp stone = new(0x2E2C44, 0x4D5068, 0x777D92, 0xA8AFBA, 0xDCE1E0, WHITE);
    public static readonly Ramp red = new(RIM_DEEP, 0x8C2233, 0xCB3A35, 0xF2724A, BUBBLE);
    public static readonly Ramp fire = new(0x8C2233, 0xCB3A35, 0xF2724A, 0xFFA63D, 0xFFE36B, WHITE);
    public static readonly Ramp purple = new(PLUM, 0x5A3488, 0x965CC4, 0xD79FEC, WHITE);
    public static readonly Ramp lotus = new(PLUM, 0xAE4274, 0xEA809F, 0xFFC6CF, WHITE);

    public static readonly uint[] colours;

    // Ramps stand in several files, so they are collected once all of them exist.
    static Palette() => colours = collect();

    public static uint nearest(uint rgb)
    {
        uint best = 0;
        var bestGap = int.MaxValue;
        foreach (var colour in colours)
        {
            var red = (int)(colour >> 16 & 255) - (int)(rgb >> 16 & 255);
            var green = (int)(colour >> 8 & 255) - (int)(rgb >> 8 & 255);
            var blue = (int)(colour & 255) - (int)(rgb & 255);
            var gap = 3 * red * red + 5 * green * green + 2 * blue * blue;
            if (gap < bestGap)
            {
                bestGap = gap;
                best = colour;
            }
        }

        return best;
    }

    private static uint[] collect()
    {
        var found = new SortedSet<uint> { PLUM, WHITE, CREAM, BUBBLE, SKY_MORNING, SKY_SEA, SKY_HILLS, SKY_DUSK, RIM_COPPER, RIM_ASH };
        foreach (var ramp in new[] { wood, brass, earth, skin, leaf, jade, water, dusk, air, stone, red, fire, purple, lotus }.Concat(outdoors))
        {
            for (var i = 0; i < ramp.count; i++)
            {
                found.Add(ramp[i]);
            }
        }

        return [.. found];
    }
}
