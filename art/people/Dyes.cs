/*
 * Defines the colour ramps for shading figures, ordered from shadow at index 0 to highlight at the
 * end. Drawing code such as the dragon's also picks single shades by index, up to gold[4], so
 * reordering or shortening a ramp changes or breaks those picks.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Cloth, leather, metal and hair, mixed from the colours of the palette.</summary>
public static class Dyes
{
    public const uint OUTLINE = Palette.PLUM;

    /// <summary>
    /// Skin, steel and gold have six shades and the other ramps five, so index 5 exists in these
    /// three alone. The repeated 0xFFCB9B keeps the highlight at that index.
    /// </summary>
    public static readonly Ramp skin = new(0x8E4F22, 0xE09C6C, 0xFFBE6C, 0xFFCB9B, 0xFFCB9B, Palette.CREAM);
    public static readonly Ramp steel = new(0x2E2C44, 0x4D5068, 0x777D92, 0xA8AFBA, 0xDCE1E0, Palette.WHITE);
    public static readonly Ramp gold = new(0x782A12, 0x8E4F22, 0xCB8A31, 0xF8B848, 0xFFE36B, Palette.CREAM);
    public static readonly Ramp leather = new(0x2A171C, 0x47282A, 0x683C30, 0x8F5A3A, 0xBA8350);
    public static readonly Ramp scarlet = new(Palette.RIM_DEEP, 0x8C2233, 0xCB3A35, 0xF2724A, Palette.BUBBLE);
    public static readonly Ramp night = new(0x1E2F5C, 0x2E2C44, 0x3D3E56, 0x585C74, 0x777D92);
    public static readonly Ramp violet = new(Palette.PLUM, 0x5A3488, 0x965CC4, 0xD79FEC, Palette.WHITE);
    public static readonly Ramp azure = new(0x1E2F5C, 0x2A5796, 0x3C86C8, Palette.SKY_SEA, 0xB9DCE6);
    public static readonly Ramp cream = new(0x987552, 0xD7B983, 0xF3E0B4, Palette.CREAM, Palette.WHITE);
    public static readonly Ramp pink = new(0xAE4274, 0xAE4274, 0xEA809F, 0xFFC6CF, Palette.WHITE);
    public static readonly Ramp jade = new(0x1C3835, 0x1E6266, 0x34998A, 0x79D4AC, 0xD3F7E6);
    public static readonly Ramp moss = new(0x1C3835, 0x2A5A3C, 0x468741, 0x7BB54A, 0xBFE070);
    /// <summary>
    /// Shares its first and last shades with gold at indexes 0 and 4, so the dragon's amber mane
    /// and gold belly agree in shadow and light.
    /// </summary>
    public static readonly Ramp amber = new(0x782A12, 0xA84C38, 0xF2724A, 0xFFA63D, 0xFFE36B);
    /// <summary>
    /// Begins with the shades that steel has at indexes 2 to 4, so a change to one may call for the
    /// other.
    /// </summary>
    public static readonly Ramp snow = new(0x777D92, 0xA8AFBA, 0xDCE1E0, Palette.WHITE, Palette.WHITE);

    // Hair: a shadow, two shades that carry the colour, a sheen.
    public static readonly Ramp straw = new(0x8A5427, 0xC48A34, 0xF0C24F, 0xFFE36B, Palette.CREAM);
    public static readonly Ramp chestnut = new(0x2A171C, 0x47282A, 0x7D3430, 0xA86F45, 0xE69468);
    public static readonly Ramp ink = new(0x2A171C, 0x2E2C44, 0x3D3E56, 0x4B6694, 0x7FA3BF);
    public static readonly Ramp copper = new(0x47282A, 0x7D3430, 0xC8694A, 0xE69468, Palette.BUBBLE);
    public static readonly Ramp silver = new(0x4D5068, 0x9096A6, 0xBBC1C9, 0xE6F3F4, Palette.WHITE);
}
