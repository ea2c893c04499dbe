using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A character that is switched to auto-play, and what it has done after a minute.</summary>
internal static class AutoPlayStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1, Moments = 12;
    private const short Forest = 7, Wolf = 7;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var wolf = tourist.server.world.zones.First(static zone => zone.map.id == Forest).monsters.First(static monster => monster.kind.id == Wolf);
        ground.enter(Account, Knight, new Place(Forest, wolf.walk.x / GameMap.TileSize + 2, wolf.walk.y / GameMap.TileSize));
        tourist.hands.clickThrough(296, 14);
        tourist.see("settings");
        tourist.hands.clickThrough(255, 85);
        tourist.photograph("switched-on");
        tourist.hands.key("Escape");
        var sheet = new ContactSheet(tourist.display);
        for (var i = 0; i < Moments; i++)
        {
            sheet.add(static () => { }, 2.5);
        }

        sheet.save(tourist.nextFile("it-hunts"));
        tourist.see("after-a-minute", 30_000);
    }
}
