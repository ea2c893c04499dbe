/*
 * Describes the look of a tile set as data: painters for ground and path, single colours, colour
 * ramps, and measures for banks and borders. The static themes are ready-made instances;
 * properties they leave out keep the defaults given here, and three themes are copies of another
 * with a few changes. Static fields are set from top to bottom, so a ramp must stand above the
 * themes that use it, and a copied theme above its copy.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>What one tile set is made of.</summary>
public sealed record Theme(Action<Canvas, int> ground, Action<Canvas, int> path)
{
    /// <summary>
    /// These four colours have no default but 0, so a new theme has to set them; the copies made
    /// with "with" inherit them.
    /// </summary>
    public uint groundLight { get; init; }
    public uint groundDark { get; init; }
    public uint groundShade { get; init; }
    public uint pathShade { get; init; }
    public Ramp water { get; init; } = Palette.pond;
    public Ramp rock { get; init; } = Palette.limestone;
    public Ramp bankRamp { get; init; } = Palette.loam;

    /// <summary>Stairs cut into the rock; lighter stone where they would be lost in the dark.</summary>
    public Ramp? stairs { get; init; }

    /// <summary>Pixels of earth seen between the land and water below it.</summary>
    public int bank { get; init; } = 8;

    /// <summary>How far the borders stray from a straight line.</summary>
    public double wobble { get; init; } = 4;

    /// <summary>
    /// Six colours like the other ramps here, from dark to light; white is repeated to fill the
    /// last places.
    /// </summary>
    private static readonly Ramp ice = new(0x3C86C8, 0xB9DCE6, 0xCFE6EC, 0xE6F3F4, Palette.WHITE, Palette.WHITE);
    private static readonly Ramp sandstone = new(0x47282A, Palette.loam[1], 0x8F5A3A, Palette.loam[2], Palette.loam[3], Palette.loam[4]);
    /// <summary>
    /// Repeats its first colour, so the outline and the darkest face of a rock look the same.
    /// </summary>
    private static readonly Ramp darkRock = new(Palette.stone[0], Palette.stone[0], Palette.cave[1], Palette.stone[1], 0x62667D, Palette.stone[2]);

    public static readonly Theme village = new(Grounds.grass, Grounds.earth)
    {
        groundLight = Palette.meadow[4],
        groundDark = Palette.leaf[1],
        groundShade = Palette.meadow[0],
        pathShade = Palette.loam[2],
    };

    /// <summary>
    /// Built ground: wobble 0 keeps the borders straight, and the bank is 12 pixels deep instead of
    /// 8.
    /// </summary>
    public static readonly Theme town = new(Grounds.slabs, Grounds.grass)
    {
        groundLight = Palette.stone[4],
        groundDark = Palette.stone[1],
        groundShade = Palette.stone[2],
        pathShade = Palette.meadow[0],
        bankRamp = Palette.stone,
        wobble = 0,
        bank = 12,
    };

    /// <summary>
    /// Rock and floor are both dark here, which is why the stairs get limestone.
    /// </summary>
    public static readonly Theme mine = new(Grounds.caveFloor, Grounds.gravel)
    {
        groundLight = Palette.stone[2],
        groundDark = Palette.stone[0],
        groundShade = Palette.stone[0],
        pathShade = Palette.stone[1],
        water = Palette.murk,
        rock = darkRock,
        stairs = Palette.limestone,
        bankRamp = Palette.cave,
    };

    public static readonly Theme snow = new(Grounds.snow, Grounds.earth)
    {
        groundLight = Palette.WHITE,
        groundDark = 0x777D92,
        groundShade = 0xA8AFBA,
        pathShade = Palette.loam[1],
        water = ice,
    };

    public static readonly Theme forest = new(Grounds.forestFloor, Grounds.earth)
    {
        groundLight = Palette.meadow[2],
        groundDark = Palette.leaf[0],
        groundShade = Palette.leaf[1],
        pathShade = Palette.loam[1],
        water = Palette.murk,
    };

    public static readonly Theme desert = new(Grounds.sand, Grounds.grass)
    {
        groundLight = Palette.sand[4],
        groundDark = Palette.loam[1],
        groundShade = Palette.loam[2],
        pathShade = Palette.meadow[0],
        rock = sandstone,
    };

    /// <summary>
    /// Reuses the water ramp for fire, so lava takes the place of water without a kind of its own.
    /// The end colours are doubled to reach six.
    /// </summary>
    public static readonly Theme lava = new(Grounds.ash, Grounds.gravel)
    {
        groundLight = Palette.ash[4],
        groundDark = Palette.ash[0],
        groundShade = Palette.ash[0],
        pathShade = Palette.ash[0],
        water = new(Palette.fire[1], Palette.fire[1], Palette.fire[2], Palette.fire[3], Palette.fire[4], Palette.fire[4]),
        rock = new(Palette.ash[0], Palette.ash[0], Palette.ash[1], Palette.ash[3], Palette.ash[3], Palette.ash[4]),
        bankRamp = Palette.ash,
    };

    public static readonly Theme swamp = new(Grounds.marsh, Grounds.earth)
    {
        groundLight = Palette.marsh[4],
        groundDark = Palette.leaf[0],
        groundShade = Palette.marsh[0],
        pathShade = Palette.loam[1],
        water = Palette.murk,
    };

    /// <summary>
    /// With bank 0 no strip of earth shows, and the sand goes straight into the sea.
    /// </summary>
    public static readonly Theme beach = new(Grounds.sand, Grounds.grass)
    {
        groundLight = Palette.sand[4],
        groundDark = Palette.trail[1],
        groundShade = Palette.trail[1],
        pathShade = Palette.meadow[0],
        water = Palette.sea,
        bank = 0,
        rock = sandstone,
    };

    /// <summary>Floors over a drop without a bottom.</summary>
    public static readonly Theme dungeon = mine with
    {
        water = new(PIT, PIT, PIT, PIT, Palette.stone[0], Palette.stone[0]),
        bank = 26,
        bankRamp = Palette.cave,
    };

    /// <summary>
    /// Keeps the straight borders and the 12 pixel bank of town.
    /// </summary>
    public static readonly Theme palace = town with { path = Grounds.bricks, pathShade = Palette.timber[2] };

    /// <summary>
    /// Wobble 2 gives borders half as uneven as in desert.
    /// </summary>
    public static readonly Theme arena = desert with { path = Grounds.earth, wobble = 2 };

    /// <summary>
    /// A constant is fixed when compiling, so dungeon can use it although it stands below.
    /// </summary>
    private const uint PIT = 0x2A171C;
}
