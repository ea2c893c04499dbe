/*
 * Holds the colour ramps that the creature drawings share, each a fixed list of shades from dark
 * to light. Drawing code hands a whole ramp to `body` or picks one shade by index, as in
 * `Coats.black[4]`, so the order of the shades matters and a ramp read that way needs five of
 * them. A changed shade shows in each drawing that names the ramp.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Fur, feathers, shells and skin: the darkest shade only lies in folds and far limbs.</summary>
public static class Coats
{
    public static readonly Ramp grey = new(0x2E2C44, 0x4D5068, 0x777D92, 0xA8AFBA, 0xDCE1E0);
    /// <summary>
    /// The three darkest shades are the three lightest of `grey`, so white fur turns grey in its
    /// folds.
    /// </summary>
    public static readonly Ramp white = new(0x777D92, 0xA8AFBA, 0xDCE1E0, 0xE6F3F4, Palette.WHITE);
    public static readonly Ramp cream = new(0x987552, 0xD7B983, 0xF3E0B4, Palette.CREAM, Palette.WHITE);
    public static readonly Ramp brown = new(0x47282A, 0x683C30, 0x8F5A3A, 0xBA8350, 0xE6CD97);
    public static readonly Ramp mouse = new(0x47282A, 0x6B4E40, 0x987552, 0xC4A06C, 0xE6CD97);
    public static readonly Ramp black = new(0x1E2F5C, 0x2E2C44, 0x3D3E56, 0x585C74, 0x777D92);
    public static readonly Ramp orange = new(0x782A12, 0xA84C38, 0xF2724A, 0xFFA63D, 0xFFE36B);
    public static readonly Ramp fox = new(0x8C2233, 0xC8694A, 0xF2724A, 0xFFA63D, 0xFFE36B);
    /// <summary>
    /// Six shades, not five: index 4 is 0xFFE36B and the cream follows at index 5.
    /// </summary>
    public static readonly Ramp gold = new(0x782A12, 0x8E4F22, 0xCB8A31, 0xF8B848, 0xFFE36B, Palette.CREAM);
    public static readonly Ramp silver = new(0x2E2C44, 0x4B6694, 0x9096A6, 0xB9DCE6, 0xE6F3F4, Palette.WHITE);
    public static readonly Ramp red = new(Palette.RIM_DEEP, 0x8C2233, 0xCB3A35, 0xF2724A, Palette.BUBBLE);
    public static readonly Ramp pink = new(0x5A3488, 0xAE4274, 0xEA809F, 0xFFC6CF, Palette.WHITE);
    public static readonly Ramp violet = new(Palette.PLUM, 0x5A3488, 0x965CC4, 0xD79FEC, Palette.WHITE);
    public static readonly Ramp green = new(0x1C3835, 0x2A5A3C, 0x468741, 0x7BB54A, 0xBFE070);
    public static readonly Ramp jade = new(0x1C3835, 0x1E6266, 0x34998A, 0x79D4AC, 0xD3F7E6);
    public static readonly Ramp blue = new(0x1E2F5C, 0x2A5796, 0x3C86C8, 0x7ADBE5, 0xD3F7E6);
    public static readonly Ramp bone = new(0x6B4E40, 0xC4A06C, 0xE6CD97, Palette.CREAM, Palette.WHITE);
    public static readonly Ramp clay = new(0x47282A, 0x7D3430, 0xA84C38, 0xC8694A, 0xE69468);
}
