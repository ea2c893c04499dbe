using Vardeen.Art.Core;

namespace Vardeen.Art.Interface;

// Where the game puts each map, in logical units, the land around it and what stands there.
public static partial class WorldChart
{
    private enum Land { Meadow, Paddies, Woods, Marsh, Beach, Steppe, Desert, Rocks, Lava, Ashes, Gloom, Snow }

    private readonly record struct Place(int x, int y, Land land, Action<Canvas> landmark);

    private static readonly Place[] places =
    [
        new(108, 247, Land.Meadow, Landmarks.thatched), // small village
        new(111, 233, Land.Meadow, Landmarks.city), // city of the white wolf
        new(131, 220, Land.Rocks, Landmarks.cave), // mine
        new(93, 235, Land.Woods, Landmarks.bamboo), // hill of green bamboo
        new(76, 236, Land.Ashes, Landmarks.fireCave), // fire cave
        new(58, 238, Land.Beach, Landmarks.wharf), // old ferry
        new(39, 237, Land.Marsh, Landmarks.pond), // lotus pond
        new(102, 216, Land.Woods, Landmarks.bamboo), // bamboo forest
        new(83, 212, Land.Paddies, Landmarks.rice), // rice fields
        new(66, 216, Land.Rocks, Landmarks.falls), // stone stream
        new(49, 205, Land.Rocks, Landmarks.peak), // windy pass
        new(121, 210, Land.Woods, pine), // pine forest
        new(135, 204, Land.Rocks, Landmarks.cave), // bat cave
        new(154, 203, Land.Woods, Landmarks.mist), // misty valley
        new(160, 182, Land.Beach, Landmarks.wharf), // floating market
        new(100, 196, Land.Beach, Landmarks.palm), // golden sands
        new(94, 180, Land.Beach, Landmarks.coral), // coral bay
        new(80, 172, Land.Beach, Landmarks.turtle), // turtle island
        new(128, 183, Land.Beach, Landmarks.tower), // old lighthouse
        new(73, 117, Land.Beach, Landmarks.thatched), // fishing village
        new(100, 144, Land.Rocks, Landmarks.peak), // elephant mountain
        new(88, 130, Land.Rocks, Landmarks.cave), // stalactite cave
        new(53, 134, Land.Rocks, Landmarks.bridge), // hanging bridge
        new(83, 146, Land.Rocks, Landmarks.falls), // silver falls
        new(73, 134, Land.Woods, tree), // old forest
        new(127, 162, Land.Woods, Landmarks.temple), // mossy temple
        new(109, 160, Land.Marsh, Landmarks.graves), // ancient tomb
        new(89, 160, Land.Marsh, Landmarks.mist), // swamp
        new(72, 160, Land.Marsh, Landmarks.deadTree), // deserted village
        new(171, 141, Land.Rocks, Landmarks.limestoneCity), // limestone city
        new(172, 125, Land.Steppe, Landmarks.mist), // windy plateau
        new(185, 114, Land.Steppe, Symbols.horse), // meadow of the horses
        new(202, 116, Land.Steppe, Landmarks.tent), // nomads' camp
        new(134, 145, Land.Desert, cactus), // red desert
        new(117, 144, Land.Desert, Landmarks.oasis), // oasis
        new(157, 147, Land.Desert, Landmarks.cave), // dry gorge
        new(135, 128, Land.Desert, Symbols.swords), // arena
        new(99, 118, Land.Desert, Landmarks.sandCity), // sand city
        new(102, 98, Land.Desert, Landmarks.sandCrypt), // sand crypt
        new(122, 96, Land.Lava, Landmarks.volcano), // volcano
        new(139, 88, Land.Lava, Landmarks.lavaLake), // lava lake
        new(156, 75, Land.Lava, Landmarks.fireCave), // dragon's cave
        new(47, 149, Land.Ashes, Landmarks.ashPeak), // ash peak
        new(44, 165, Land.Ashes, Landmarks.deadTree), // burnt forest
        new(28, 165, Land.Ashes, Symbols.anvil), // smiths' village
        new(23, 181, Land.Rocks, Landmarks.crystals), // crystal mine
        new(47, 118, Land.Meadow, Landmarks.skyCity), // cloud city
        new(87, 224, Land.Meadow, Landmarks.cloud), // cloud garden
        new(133, 235, Land.Meadow, Landmarks.palace), // moon palace
        new(159, 59, Land.Ashes, Landmarks.bell), // bell tower
        new(23, 200, Land.Snow, Landmarks.gate), // heaven's gate
        new(207, 201, Land.Steppe, Symbols.swords), // battlefield
        new(207, 187, Land.Marsh, Landmarks.poisonHouse), // poison village
        new(239, 162, Land.Snow, Landmarks.icePeak), // ice road
        new(226, 167, Land.Snow, Landmarks.iceHouse), // ice village
        new(207, 129, Land.Lava, Landmarks.volcano), // fire road
        new(207, 143, Land.Lava, Landmarks.fireHouse), // fire village
        new(168, 171, Land.Ashes, Symbols.anvil), // forge road
        new(182, 171, Land.Ashes, Landmarks.forge), // forge village
        new(217, 166, Land.Steppe, Symbols.swords), // heart of the battlefield
        new(23, 217, Land.Snow, Symbols.snow), // snow field
        new(71, 57, Land.Snow, pine), // frozen forest
        new(24, 62, Land.Snow, Landmarks.iceLake), // frozen lake
        new(88, 60, Land.Snow, Landmarks.iceCave), // ice cave
        new(25, 83, Land.Snow, Landmarks.iceHouse), // snow village
        new(66, 92, Land.Meadow, Landmarks.wharf), // wharf of the fairy spring
        new(99, 72, Land.Snow, Landmarks.iceCastle), // ice castle
        new(40, 92, Land.Woods, tree), // firefly forest
        new(47, 69, Land.Meadow, Symbols.lantern), // lantern village
        new(28, 43, Land.Meadow, Landmarks.bridge), // river fork
        new(64, 42, Land.Meadow, Landmarks.wharf), // moon wharf
        new(47, 35, Land.Marsh, Landmarks.mist), // foggy marsh
        new(47, 18, Land.Gloom, Landmarks.deadTree), // haunted forest
        new(67, 14, Land.Gloom, Landmarks.graves), // graveyard
        new(83, 8, Land.Gloom, Landmarks.darkCastle), // dark castle
        new(98, 14, Land.Gloom, Symbols.skull), // dungeon
        new(111, 28, Land.Gloom, Landmarks.throne), // throne room
        new(128, 27, Land.Gloom, Landmarks.maze), // maze
        new(117, 132, Land.Desert, Symbols.stall), // market
        new(219, 116, Land.Desert, Landmarks.gate), // castle gate
        new(191, 96, Land.Desert, Landmarks.wall), // west wall
        new(219, 71, Land.Desert, Landmarks.wall), // north wall
        new(241, 94, Land.Desert, Landmarks.sandCity), // castle yard
        new(218, 94, Land.Desert, Landmarks.temple), // great hall
    ];
}
