using Vardeen.PracticeServer.Monsters;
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
        lessons.read("moving");
        tourist.photograph("mark");
        lessons.walkToMark();

        var ground = new Ground(tourist);
        var self = tourist.server.online[0].character!;
        ground.follow(self);
        lessons.read("fighting");
        kill(tourist, ground);
        lessons.read("loot");
        pickUp(tourist, ground);
        lessons.read("found");
        tourist.photograph("open-bag");
        lessons.openWindow();

        var goods = new GoodsPage(tourist);
        lessons.read("bag");

        // Who closes the window too early is shown the way back, and what to select there.
        goods.close();
        Thread.Sleep(1000);
        tourist.photograph("way-back");
        lessons.openWindow();
        lessons.read("bag-again");
        goods.select(self, ActorKind.Potion, SmallPotion);
        tourist.photograph("potion");
        goods.press(0, 4);
        lessons.read("drunk");
        goods.select(self, ActorKind.Potion, SmallPotion);
        goods.press(1, 4);
        tourist.photograph("which-key");
        new TalkPage(tourist).chooseByKeys(4);
        lessons.read("bound");
        goods.select(self, ActorKind.Equipment, Boots);
        tourist.photograph("put-on");
        goods.press(0, 3);
        lessons.read("worn");
        tourist.photograph("open-equipment");
        lessons.follow(() => goods.turnTo(1));
        lessons.read("equipment");
        tourist.photograph("close");
        lessons.follow(goods.close);
        lessons.read("display");

        rise(lessons, ground);
        lessons.read("level");
        tourist.photograph("open-stats");
        lessons.openWindow();
        lessons.read("stats");
        tourist.photograph("add-points");
        tourist.hands.clickThrough(160, 110);
        tourist.hands.type("1");
        answer(tourist, lessons);
        lessons.read("stronger");
        tourist.photograph("open-skills");
        lessons.follow(() => goods.turnTo(3));
        lessons.read("skills");
        tourist.photograph("add-skill");
        learn(tourist, lessons);
        lessons.read("learned");
        goods.close();

        ground.appear(new Place(self.map, 11, 17));
        takeQuest(tourist, lessons, ground);
        lessons.read("quest");
        lessons.openWindow();
        tourist.photograph("open-quests");
        lessons.follow(() => goods.turnTo(4));
        lessons.read("quests");
        lessons.awaitStep(-1, 0);
    }

    private static void rise(LessonsPage lessons, Ground ground) => Display.waitFor("a level", () =>
    {
        ground.say("nga");
        Thread.Sleep(300);
        return lessons.isAt(6, 0);
    });

    /// <summary>Confirms, as often as the game asks.</summary>
    private static void answer(Tourist tourist, LessonsPage lessons) => Display.waitFor("the praise", () =>
    {
        if (!lessons.isBox)
        {
            tourist.hands.key("Return");
            Thread.Sleep(500);
        }

        return lessons.isBox;
    });

    /// <summary>Adds a point to the first skill.</summary>
    private static void learn(Tourist tourist, LessonsPage lessons)
    {
        tourist.hands.clickThrough(140, 165);
        tourist.see("a-skill", 400);
        new GoodsPage(tourist).press(0, 3);
        tourist.photograph("how-many");
        tourist.hands.type("1");
        answer(tourist, lessons);
    }

    private static void takeQuest(Tourist tourist, LessonsPage lessons, Ground ground)
    {
        ground.tap(new Place(ground.self.map, 10, 15));
        tourist.see("monk", 1500);
        TalkPage.read();
        var talk = new TalkPage(tourist);
        talk.openQuests();
        Thread.Sleep(500);
        talk.choose(0, 1);
        Display.waitFor("a quest", () =>
        {
            tourist.hands.key("Return");
            Thread.Sleep(500);
            return lessons.isAt(9, 0);
        });
    }

    /// <summary>One tap begins a fight, which goes on by itself. Another one would look for somebody else at the same spot.</summary>
    private static void kill(Tourist tourist, Ground ground)
    {
        const short snail = 1;
        const int reach = 90, patience = 8;
        var self = ground.self;
        var zone = tourist.server.world.zoneOf(self);
        var progress = (self.level, self.progress);
        Monster? prey = null;
        var (health, looks) = (0L, 0);
        Display.waitFor("a kill", () =>
        {
            if (progress != (self.level, self.progress))
            {
                return true;
            }

            if (prey is { isDown: false } && (prey.health != health || ++looks < patience))
            {
                looks = prey.health != health ? 0 : looks;
                health = prey.health;
                return false;
            }

            prey = zone.nearestTo(self, monster => monster is { kind.level: < 6, kind.isPrey: true, spawn.isBoss: false } && monster.distanceTo(self) <= reach);
            if (prey != null)
            {
                (health, looks) = (prey.health, 0);
                ground.tap(prey);
            }
            else
            {
                // Taps on the way to one would read on in the lessons if it fell meanwhile.
                tourist.server.inTurn(() => MonsterFeature.come(ground.visitor, snail, isChallenge: false));
                Thread.Sleep(1000);
            }

            return false;
        }, pauseMs: 500, seconds: 90);
    }

    /// <summary>What the monster has left is chosen already. If somebody else is by now, the next one is looked for.</summary>
    private static void pickUp(Tourist tourist, Ground ground)
    {
        var count = owned(ground.self);
        Display.waitFor("something picked up", () =>
        {
            tourist.hands.key("Return");
            Thread.Sleep(1500);
            if (owned(ground.self) != count)
            {
                return true;
            }

            tourist.hands.key("F2");
            return false;
        }, seconds: 60);
    }

    private static int owned(Character self) => self.bag.things.Sum(self.bag.count);
}
