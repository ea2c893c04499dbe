/*
 * Shows two ways to let a character hunt, by the client's own auto-play and by the server, and
 * then the choice of loot. The hunts begin beside a wolf that is looked up in the server's world,
 * so they don't depend on a fixed place. Settings are made in the auto-play dialog, which has to
 * be left before the hunt can be watched. Contact sheets then gather what happens without any
 * further input.
 */
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A character that is switched to auto-play, and what it has done after a while.</summary>
internal static class AutoPlayStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1, Moments = 12;
    /// <summary>
    /// Two different numbers that happen to be equal: the first is compared with a map's id, the
    /// second with the id of a monster's kind.
    /// </summary>
    private const short Forest = 7, Wolf = 7;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        // Takes the first wolf of the first forest zone; First throws if there is none, which ends
        // the stage before anybody logs in.
        var wolf = tourist.server.world.zones.First(static zone => zone.map.id == Forest).monsters.First(static monster => monster.kind.id == Wolf);
        // Dividing by the tile size turns the wolf's pixels into a tile, and the player enters two
        // columns to its right: for a wolf on column 10, on column 12.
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
            // The action is empty because the character has to act by itself between the moments.
            sheet.add(static () => { }, 2.5);
        }

        sheet.save("it-hunts");
        tourist.watch("it hunts on", 20);
        tourist.photograph("after-a-while");
    }

    /// <summary>What the server hunts for the player, and what it doesn't.</summary>
    public static void orderHunts(Tourist tourist)
    {
        var (ground, hands) = (new Ground(tourist), tourist.hands);
        var wolf = tourist.server.world.zones.First(static zone => zone.map.id == Forest).monsters.First(static monster => monster.kind.id == Wolf);
        ground.enter(Account, Knight, new Place(Forest, wolf.walk.x / GameMap.TileSize + 2, wolf.walk.y / GameMap.TileSize));
        ground.say("treomay");
        open();
        hands.press("TS Quái");
        tourist.see("hunts", "TS Quái: BẬT");
        ground.leaveAll();
        var sheet = new ContactSheet(tourist);
        for (var i = 0; i < Moments; i++)
        {
            // Much shorter steps than in play: twelve of 0.3 cover 3.6, where twelve of 2.5 cover
            // 30.
            sheet.add(static () => { }, 0.3);
        }

        sheet.save("the-server-hunts");
        open();
        hands.press("Vượt Tháp");
        tourist.see("no-tower", "Vượt tháp: hôm nay chưa mở.");
        ground.leaveAll();
        open();
        hands.press("TS Boss");
        // This choice leads to another map, so the picture has to wait until that one is there.
        ground.awaitMap();
        tourist.photograph("before-a-boss");

        void open()
        {
            hands.press("[ AUTO ]");
            tourist.awaitView("AutoConfigDialog");
        }
    }

    /// <summary>Swords of every colour on the ground, which of them are picked up, and what the player is told of that at the next login.</summary>
    public static void chooseLoot(Tourist tourist)
    {
        // The gap is in pixels. Integer division makes 5 / 2 = 2 the middle colour, so colours 0
        // to 5 lie at -90, -45, 0, 45, 90 and 135 from the player.
        const short equipment = 3, sword = 8, look = 2, lastColour = 5, gap = 45;
        var (ground, hands) = (new Ground(tourist), tourist.hands);
        ground.enter(Account, Knight, Place.FarFromFoundThings);
        for (short colour = 0; colour <= lastColour; colour++)
        {
            var (self, aside) = (ground.self, (colour - lastColour / 2) * gap);
            // The shift, the drop and the way back share one turn of the server, so the player
            // ends where they stood and only the sword lies aside.
            tourist.server.inTurn(() =>
            {
                self.x += (short)aside;
                tourist.server.words["roi"](ground.visitor, [equipment, sword, look, colour]);
                self.x -= (short)aside;
            });
        }

        // Whoever comes finds them where the server has them.
        ground.appear(Place.Square);
        ground.appear(Place.FarFromFoundThings);
        ground.photograph("colours");
        ground.findShortcut("Tự động");
        hands.keys("Return");
        hands.press("Bật Tự động nhặt");
        tourist.awaitView("MsgDialog");
        hands.keys("Right");
        tourist.photograph("loot");
        hands.keys("Return");
        tourist.watch("picking up", 3);
        tourist.photograph("picked-up");
        // Enters anew because the account of what was picked up is given at a login.
        ground.enter(Account, Knight, Place.FarFromFoundThings);
        tourist.photograph("summary");
    }
}
