/*
 * Lists the things that can stand on the map and turns that list into the byte table the game
 * reads. The entries come from the factories in Trees, Buildings, Rocks, Props and Mining, and are
 * made once, when the class is initialised. After that, named finds one by its text, and table
 * walks the list from front to back, asking each entry for its offsets and blocked tiles.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Everything that can stand on a map. A decoration's place in the list is its template and its picture's number.</summary>
public static class Decorations
{
    /// <summary>
    /// This ramp and the next have to stand above the list, because static fields are initialised
    /// in the order in which they are written. Below it, the rock factories would be handed ramps
    /// that aren't set yet.
    /// </summary>
    private static readonly Ramp sandstone = new(0x47282A, 0x6B4E40, 0x8F5A3A, 0x987552, 0xC4A06C, 0xE6CD97);
    private static readonly Ramp caveRock = new(Palette.stone[0], 0x3D3E56, Palette.stone[1], 0x585C74, Palette.stone[2], 0x9096A6);

    /// <summary>
    /// New entries belong at the end. One put in the middle raises the number of all that follow
    /// it, and a map that holds the old numbers would then show other things. The banyan is 0, the
    /// round tree 1.
    /// </summary>
    public static readonly Decoration[] all =
    [
        Trees.banyan(),
        Trees.leafy("round tree", 84, 100, Palette.leaf, 201),
        Trees.leafy("light tree", 76, 92, Trees.fresh, 211),
        Trees.leafy("small tree", 56, 66, Palette.leaf, 221, 7),
        Trees.blossom("flame tree", 92, 100, Palette.leaf, 231, Palette.red[3], Palette.red[2]),
        Trees.leafy("peach blossom", 68, 80, new Ramp(Palette.lotus[0], 0xAE4274, 0xEA809F, 0xFFC6CF, Palette.WHITE), 241, 7),
        Trees.leafy("apricot blossom", 68, 80, Trees.gold, 251, 7),
        Trees.leafy("autumn tree", 78, 94, Trees.autumn, 261),
        Trees.leafy("snowy tree", 78, 94, Trees.frost, 271),
        Trees.pine("pine", 64, 108, Palette.leaf, 281),
        Trees.pine("blue pine", 58, 98, Trees.needle, 291),
        Trees.pine("snowy pine", 64, 108, Trees.frost, 301),
        Trees.bamboo("bamboo grove", 80, 112, 9, 311),
        Trees.bamboo("bamboo", 52, 100, 4, 321),
        Trees.palm("areca palm", 64, 116, 0, nuts: false),
        Trees.palm("coconut palm", 76, 104, 26, nuts: true),
        Trees.banana(),
        Trees.willow(),
        Trees.bare(),
        Trees.bush("bush", 34, 26, Palette.leaf, 331),
        Trees.bush("flowering bush", 38, 28, Palette.leaf, 341, Palette.lotus[3]),
        Trees.bush("snowy bush", 34, 26, Trees.frost, 351),
        Trees.tuft("tall grass", 28, 26, Palette.leaf, 11, 0),
        Trees.tuft("reeds", 32, 40, Palette.leaf, 12, Palette.timber[2]),
        Trees.stump(),
        Trees.log(),
        Buildings.house("house", 144, 128, Palette.roof, shop: false),
        Buildings.house("shop", 152, 132, Palette.roof, shop: true),
        Buildings.house("blue-roofed house", 144, 128, new Ramp(Palette.stone[0], 0x2A5796, 0x357AB8, 0x3C86C8, Palette.SKY_HILLS), shop: false),
        Buildings.hut("thatched hut", 128, 112, stilts: false),
        Buildings.hut("house on stilts", 140, 132, stilts: true),
        Buildings.hall(),
        Buildings.pagoda(4, 104, 196),
        Buildings.pavilion(),
        Buildings.gate(),
        Buildings.shrine(),
        Buildings.tower(),
        Rocks.rocks("pebble", 26, 20, Palette.limestone, 501),
        Rocks.rocks("rock", 40, 34, Palette.limestone, 511),
        Rocks.rocks("mossy rocks", 64, 48, Palette.limestone, 521, Palette.leaf),
        Rocks.rocks("snowy rocks", 60, 44, Palette.limestone, 531, Palette.snow),
        Rocks.rocks("sandstone", 56, 42, sandstone, 541),
        Rocks.rocks("cave rocks", 56, 44, caveRock, 551),
        Rocks.karst("limestone tower", 60, 112, 1, 561, Palette.leaf),
        Rocks.karst("limestone hills", 120, 116, 3, 571, Palette.leaf),
        Rocks.crystals("blue crystals", Palette.jade),
        Rocks.crystals("violet crystals", Palette.purple),
        Rocks.stalagmite(),
        Props.stoneLantern(),
        Props.lanternPost(),
        Props.lanternLine(),
        Props.well(),
        Props.signpost(),
        Props.noticeBoard(),
        Props.stall("fruit stall", Palette.red, Props.fruit),
        Props.stall("pottery stall", Palette.pond, Props.pottery),
        Props.stall("silk stall", Palette.jade, Props.silk),
        Props.jars(),
        Props.lotusJar(),
        Props.lotusPond(),
        Props.crates(),
        Props.cart(),
        Props.haystack(),
        Props.boat(),
        Props.banner("red banner", Palette.red),
        Props.banner("blue banner", Palette.pond),
        Props.drum(),
        Props.incense(),
        Props.stele(),
        Props.lion(),
        Props.scarecrow(),
        Props.brazier(),
        Props.table(),
        Props.flowerPots(),
        Props.bonsai(),
        Props.dock(),
        Props.fence("bamboo fence", Palette.bamboo, 3),
        Props.fence("wooden fence", Palette.deck, 3),
        Props.fence("red railing", Palette.red, 6),
        Props.snowman(),
        Props.bones(),
        Props.mushrooms(),
        Props.firewood(),
        Trees.blossom("mandarin tree", 48, 56, Palette.leaf, 601, Palette.fire[3], Palette.fire[2]),
        Trees.blossom("white plum", 60, 66, Trees.fresh, 611, Palette.WHITE, Palette.lotus[3]),
        Trees.tuft("wild grass", 20, 18, Trees.fresh, 7, 0),
        Trees.bush("low bush", 26, 20, Trees.fresh, 621),
        Trees.leafy("tall tree", 80, 120, Palette.leaf, 631, 13),
        Rocks.karst("snowy hills", 120, 116, 3, 641, Palette.snow),
        Mining.light("firelight", Palette.fire[3]),
        Mining.light("crystal light", Palette.jade[3]),
        Mining.rails(),
        Mining.cart(),
        Mining.ore(),
        Mining.gallery(),
        Props.brook(),
    ];

    /// <summary>
    /// Compares whole names from the front of the list: of two equal names the first wins, and an
    /// unknown one makes First throw an InvalidOperationException instead of giving null.
    /// </summary>
    public static Decoration named(string name) => all.First(decoration => decoration.name == name);

    /// <summary>The table that tells the game each template's picture, offset and blocked tiles.</summary>
    public static byte[] table()
    {
        var bytes = new List<byte>();
        // Writes 16 bits, high byte first. A negative number goes out in two's complement: -30
        // becomes 0xFFE2, the bytes 255 and 226, so the offsets have to be read as signed.
        void number(int value) => bytes.AddRange([(byte)(value >> 8), (byte)value]);
        number(all.Length);
        for (var i = 0; i < all.Length; i++)
        {
            (int column, int row)[] blocked = [.. all[i].blocked()];
            number(i);
            // With this zero an entry takes 2 + 1 + 2 + 2 + 1 = 8 bytes, and two more for each
            // blocked tile. One that blocks three tiles takes 14, so a reader needs the tile count
            // to find the next entry.
            bytes.Add(0);
            number(all[i].offsetX);
            number(all[i].offsetY);
            bytes.Add((byte)blocked.Length);
            foreach ((var column, var row) in blocked)
            {
                // Columns left of the entry's own tile and rows above it are negative, so these
                // bytes are signed too. With wide 5, deep 1 and gap 3 only the places -2 and 2 are
                // blocked, written as 254, 0 and 2, 0.
                bytes.AddRange([(byte)column, (byte)row]);
            }
        }

        return [.. bytes];
    }
}
