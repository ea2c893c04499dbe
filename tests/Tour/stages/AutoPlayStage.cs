using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A character that is switched to auto-play, and what it has done after a while.</summary>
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
        tourist.hands.press("[ AUTO ]");
        tourist.awaitView("AutoConfigDialog");
        tourist.photograph("settings");
        tourist.hands.press("Tự Đánh");
        tourist.photograph("switched-on");
        ground.leaveAll();
        var sheet = new ContactSheet(tourist);
        for (var i = 0; i < Moments; i++)
        {
            sheet.add(static () => { }, 2.5);
        }

        sheet.save("it-hunts");
        tourist.watch("it hunts on", 20);
        tourist.photograph("after-a-while");
    }
}
