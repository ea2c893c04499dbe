using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A new character that is led through all ten lessons by what they show.</summary>
internal static class LessonsStage
{
    private const short SmallPotion = 11, Boots = 6;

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
        goods.press(1, 4);
        tourist.photograph("which-key");
        var talk = new TalkPage(tourist);
        talk.chooseByKeys(4);
        Thread.Sleep(600);
        lessons.read("bound", 2);
        lessons.read("boots", 4);
        goods.select(self, ActorKind.Equipment, Boots);
        tourist.photograph("put-on");
        goods.press(0, 3);
        Thread.Sleep(1000);
        lessons.read("worn", 3);
        tourist.photograph("open-equipment");
        goods.turnTo(1);
        lessons.read("equipment", 9);
        tourist.photograph("close");
        goods.close();
        tourist.photograph("way");
        Thread.Sleep(1500);
        lessons.read("display", 7);

        rise(lessons, ground);
        lessons.read("level", 2);
        tourist.photograph("open-stats");
        lessons.openWindow();
        lessons.read("stats", 6);
        tourist.photograph("add-points");
        tourist.hands.clickThrough(160, 110);
        tourist.hands.type("1");
        answer(tourist, 2);
        lessons.read("stronger", 2);
        tourist.photograph("open-skills");
        goods.turnTo(3);
        lessons.read("skills", 7);
        tourist.photograph("add-skill");
        learn(tourist);
        lessons.read("learned", 2);
        goods.close();

        ground.walkTo(new Place(self.map, 11, 17));
        ground.tap(new Place(self.map, 10, 15));
        tourist.see("monk", 1500);
        TalkPage.read();
        talk.openQuests();
        Thread.Sleep(500);
        talk.choose(0, 1);
        takeQuest(tourist, lessons);
        lessons.read("quest", 1);
        lessons.openWindow();
        tourist.photograph("open-quests");
        goods.turnTo(4);
        lessons.read("quests", 5);
        lessons.awaitStep(-1, 0);
        tourist.photograph("end");
    }

    private static void rise(LessonsPage lessons, Ground ground) => Display.waitFor("a level", () =>
    {
        ground.say("nga");
        Thread.Sleep(800);
        return lessons.isAt(6, 0);
    });

    private static void answer(Tourist tourist, int times)
    {
        for (var i = 0; i < times; i++)
        {
            tourist.hands.key("Return");
            Thread.Sleep(700);
        }
    }

    /// <summary>Adds a point to the first skill.</summary>
    private static void learn(Tourist tourist)
    {
        tourist.hands.clickThrough(140, 165);
        tourist.see("a-skill", 800);
        new GoodsPage(tourist).press(0, 3);
        tourist.photograph("how-many");
        tourist.hands.type("1");
        answer(tourist, 1);
    }

    private static void takeQuest(Tourist tourist, LessonsPage lessons) => Display.waitFor("a quest", () =>
    {
        TalkPage.read();
        tourist.hands.key("Return");
        Thread.Sleep(500);
        return lessons.isAt(9, 0);
    });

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
