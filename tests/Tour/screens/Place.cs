/*
 * Names tiles of the practice world, so that pages and stages can say where a character enters or
 * what it taps without repeating coordinates. Places with equal map, column and row are equal,
 * since this is a record. A stage can also make its own place, as the auto-play stage does beside
 * a wolf.
 */
namespace Vardeen.Tour.Screens;

/// <summary>Somewhere in the practice world, by map, column and row.</summary>
internal sealed record Place(short map, int column, int row)
{
    /// <summary>
    /// Numbers of maps as the server's zones carry them: AutoPlayStage looks for the same 7 in
    /// zone.map.id.
    /// </summary>
    private const short Village = 1, Mine = 2, Forest = 7, Fields = 8, Arena = 53;

    /// <summary>
    /// Columns and rows count tiles, not pixels: Gate is tile 50 across and 19 down on map 1.
    /// </summary>
    public static readonly Place
        Square = new(Village, 25, 19),
        BesideTheSquare = new(Village, 27, 20),
        Lane = new(Village, 28, 19),
        BehindATree = new(Village, 17, 12),
        BeforeATree = new(Village, 22, 30),
        FoundThings = new(Village, 35, 32),
        AmongFoundThings = new(Village, 34, 32),
        BesideFoundThings = new(Village, 33, 32),
        FarFromFoundThings = new(Village, 37, 32),
        Pond = new(Village, 13, 30),
        PondShore = new(Village, 16, 27),
        BeforeTheGate = new(Village, 46, 19),
        Gate = new(Village, 50, 19),
        RiceField = new(Fields, 8, 12),
        Bridge = new(Fields, 30, 18),
        Mountains = new(Fields, 37, 7),
        Glade = new(Forest, 10, 14),
        Waterfalls = new(Forest, 28, 13),
        Rails = new(Mine, 24, 15),
        Treasure = new(Mine, 30, 7),
        Road = new(Village, 18, 19),
        BeforeTheHall = new(Village, 26, 16),
        Chief = new(Village, 25, 14),
        Jeweller = new(Village, 29, 14),
        BesideTheJeweller = new(Village, 29, 16),
        ChestKeeper = new(Village, 47, 17),
        BesideTheChest = new(Village, 46, 19),
        StreetStall = new(Village, 30, 21),
        BesideTheStall = new(Village, 28, 22),
        Market = new(Village, 33, 20),
        Smith = new(Village, 38, 18),
        BesideTheSmith = new(Village, 38, 20),
        Stable = new(Village, 40, 24),
        BesideTheSilk = new(Village, 48, 24),
        Houses = new(Arena, 12, 17),
        Ferry = new(Fields, 33, 22),
        Ferryman = new(Fields, 34, 21);
}
