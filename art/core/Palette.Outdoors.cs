/*
 * Adds the ramps for ground, water, buildings and sky to the palette, and lists them for its other
 * part. There collect reads the list outdoors and puts every shade into colours, from which
 * nearest picks. A ramp that is declared here but not listed would still hand out its shades, yet
 * those found nowhere else would be missing from colours. Ramps differ in length, so the same
 * index can mean another lightness; Ramp.at allows for that.
 */
namespace Vardeen.Art.Core;

public static partial class Palette
{
    // Ground lies quietly under the actors, so its shades are close to one another.
    public static readonly Ramp meadow = new(0x468741, 0x5C9A45, 0x6DAA48, 0x7BB54A, 0x94C95A);
    public static readonly Ramp thicket = new(0x2A5A3C, 0x38703E, 0x468741, 0x50903F, 0x6DAA48);
    public static readonly Ramp marsh = new(0x3D4A36, 0x5B6E41, 0x6A7D49, 0x86975A, 0xA5AE66);
    public static readonly Ramp ash = new(0x2A171C, 0x47333A, 0x533D43, 0x6B5055, 0x8D7070);
    public static readonly Ramp trail = new(0x987552, 0xB99663, 0xC4A06C, 0xCFAD79, 0xD7B983);
    public static readonly Ramp sand = new(0x987552, 0xC4A06C, 0xD7B983, 0xE6CD97, 0xF3E0B4);
    /// <summary>
    /// The darkest shade stands twice, so lightness below 0.4 stays flat: 0.1 gives index 0 and 0.3
    /// gives index 1, both 0x9096A6.
    /// </summary>
    public static readonly Ramp slab = new(0x9096A6, 0x9096A6, 0xB2B8C1, 0xBBC1C9, 0xCDD3D6);
    public static readonly Ramp snow = new(0xA8AFBA, 0xB9DCE6, 0xCFE6EC, 0xE6F3F4, WHITE);
    public static readonly Ramp cave = new(0x2E2C44, 0x4B4560, 0x635B73, 0x6E667D, 0x938AA0);

    public static readonly Ramp pond = new(0x2A5796, 0x357AB8, 0x3C86C8, SKY_HILLS, 0xB9DCE6, 0xD3F7E6);
    public static readonly Ramp sea = new(0x2A5796, 0x0590B8, 0x059BC2, 0x3FB6D0, SKY_MORNING, 0xD3F7E6);
    public static readonly Ramp murk = new(0x1C3835, 0x1E6266, 0x2A7D7A, 0x34998A, 0x79D4AC, 0xD3F7E6);

    public static readonly Ramp distance = new(SKY_DUSK, 0x7FA3BF, SKY_HILLS, 0x9CCFE2, 0xB9DCE6);
    public static readonly Ramp limestone = new(0x2E2C44, 0x4D5068, 0x777D92, 0x9096A6, 0xA8AFBA, 0xDCE1E0);
    public static readonly Ramp loam = new(0x47282A, 0x6B4E40, 0x987552, 0xC4A06C, 0xE6CD97);
    public static readonly Ramp timber = new(0x2A171C, 0x47282A, 0x683C30, 0x8F5A3A, 0xBA8350);
    public static readonly Ramp deck = new(0x47282A, 0x683C30, 0x8F5A3A, 0xA86F45, 0xBA8350);
    public static readonly Ramp roof = new(0x47282A, 0x7D3430, 0xA84C38, 0xC8694A, 0xE69468);
    public static readonly Ramp bamboo = new(0x47282A, 0x8A5427, 0xC48A34, 0xF0C24F, CREAM);

    /// <summary>
    /// With only three shades, index 2 is already the lightest and higher ones are clamped to it.
    /// </summary>
    public static readonly Ramp carpet = new(0x8C2233, 0xA82B35, 0xCB3A35);
    public static readonly Ramp straw = new(0x47282A, 0x8A5427, 0xB08444, 0xCFAD79, 0xE6CD97);

    /// <summary>The sky behind the entry screens, from the height that the game fills to the horizon.</summary>
    public static readonly Ramp dawn = new(SKY_DUSK, 0x64709F, 0x8480AC, 0xA892B4, 0xCBA4B4, 0xE9B9AE, 0xF8D0AC, 0xFFE4B8, CREAM);

    /// <summary>
    /// Static fields are filled in the order in which they are written, so this list has to stay
    /// below its ramps; above them it would collect nulls.
    /// </summary>
    private static readonly Ramp[] outdoors =
    [
        meadow, thicket, marsh, ash, trail, sand, slab, snow, cave, pond, sea, murk, distance, limestone, loam, timber, deck, roof, bamboo, straw, carpet, dawn,
    ];
}
