using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A new character that is led through all ten lessons by what they show.</summary>
internal static class LessonsStage
{
    private const short SmallPotion = 11;

    public static void play(Tourist tourist)
    {
        var lessons = new LessonsPage(tourist);
        var login = new LoginPage(tourist);
        login.open();
        login.logIn("nguoimoi", "nguoimoi");
        login.awaitAccount("nguoimoi");
        var creation = new CreationPage(tourist);
        creation.type("Thạch Sanh");
        creation.create();
        new SelectionPage(tourist).choose(0);
        new StoryPage(tourist).skip();
        lessons.talk();
        lessons.awaitQuestion();
        tourist.photograph("question");
        tourist.hands.key("Return");
        Thread.Sleep(600);
        lessons.read("moving", 5);
        tourist.photograph("mark");
        lessons.walkToMark();

        var ground = new Ground(tourist);
        var self = tourist.server.online[0].character!;
        ground.follow(self);
        lessons.read("fighting", 2);
        kill(tourist, ground);
        lessons.read("loot", 2);
        pickUp(tourist, ground);
        lessons.read("found", 3);
        tourist.photograph("open-bag");
        lessons.openWindow();

        var goods = new GoodsPage(tourist);
        lessons.read("bag", 4);
        goods.select(self, ActorKind.Potion, SmallPotion);
        tourist.photograph("potion");
        goods.press(0, 4);
        Thread.Sleep(1000);
        lessons.read("drunk", 4);
        goods.select(self, ActorKind.Potion, SmallPotion);
        tourist.photograph("key");
    }

    private static void kill(Tourist tourist, Ground ground)
    {
        var self = ground.self;
        var zone = tourist.server.world.zoneOf(self);
        var progress = (self.level, self.progress);
        Display.waitFor("a kill", () =>
        {
            if (zone.monsters.Where(monster => monster is { isDown: false, kind.level: < 6, kind.isPrey: true, spawn.isBoss: false })
                .MinBy(monster => Math.Abs(monster.walk.x - self.x) + Math.Abs(monster.walk.y - self.y)) is { } prey)
            {
                ground.tap(prey);
                Thread.Sleep(3000);
            }

            return progress != (self.level, self.progress);
        }, seconds: 90);
        Thread.Sleep(1500);
    }

    private static void pickUp(Tourist tourist, Ground ground)
    {
        var self = ground.self;
        var zone = tourist.server.world.zoneOf(self);
        var count = owned(self);
        Display.waitFor("something picked up", () =>
        {
            if (zone.drops.MinBy(drop => Math.Abs(drop.x - self.x) + Math.Abs(drop.y - self.y)) is { } found)
            {
                ground.tap(new Place(self.map, found.x / GameMap.TileSize, found.y / GameMap.TileSize));
                Thread.Sleep(2500);
            }

            return owned(self) != count;
        }, seconds: 60);
        Thread.Sleep(1500);
    }

    private static int owned(Character self) => self.bag.things.Sum(self.bag.count);
}
