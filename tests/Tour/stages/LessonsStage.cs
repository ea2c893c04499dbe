/*
 * Leads one fresh character from login to the end of the lessons, through page objects that share
 * a single tourist. begin has to run first, because play then fetches the character from the
 * server's list of online players. After that, lessons.read and lessons.obey alternate with the
 * action that the current lesson wants, so the steps follow the order of the lessons and cannot be
 * swapped freely. Where the number of steps is not known, loops watch the first number of the
 * lesson in sight: 6 after growing, 9 after the monk, -1 at the end. The chief's quests follow
 * only then.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>A new character that is led through all ten lessons by what they show.</summary>
internal static class LessonsStage
{
    /// <summary>
    /// Ids of things: the first two are selected in the bag together with their ActorKind, and Tail
    /// is put into the bag as a quest item.
    /// </summary>
    private const short SmallPotion = 11, Boots = 6, Tail = 5;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var lessons = new LessonsPage(tourist);
        var talk = new TalkPage(tourist);
        var ground = new Ground(tourist);
        begin(tourist, talk);
        lessons.read("moving");
        tourist.photograph("mark");
        // Can only be read after begin, when the character is in the game. Index 0 is this tourist
        // as long as nobody else has come online before.
        var self = tourist.server.online[0].character!;
        ground.follow(self);
        lessons.walkToMark(ground);
        lessons.read("fighting");
        kill(tourist, ground);
        lessons.read("loot");
        ground.tapThing();
        lessons.read("found");
        tourist.photograph("open-bag");

        var goods = new GoodsPage(tourist);
        lessons.obey();
        goods.awaitWindow();
        lessons.read("bag");

        // Who closes the window too early is shown the way back, and what to select there.
        goods.close();
        tourist.photograph("way-back");
        lessons.obey();
        goods.awaitWindow();
        lessons.read("bag-again");
        goods.select(self, ActorKind.Potion, SmallPotion);
        tourist.photograph("potion");
        hands.press("Sử dụng");
        lessons.read("drunk");
        goods.select(self, ActorKind.Potion, SmallPotion);
        hands.press("Gán phím tắt");
        tourist.photograph("which-key");
        // Chosen while the bag's question about the key is still open, so this has to follow the
        // press of "Gán phím tắt" directly.
        talk.chooseByKeys(4);
        lessons.read("bound");
        goods.select(self, ActorKind.Equipment, Boots);
        tourist.photograph("put-on");
        hands.press("Sử dụng");
        lessons.read("worn");
        tourist.photograph("open-equipment");
        lessons.obey();
        tourist.see("your-numbers", "Sát thương vật lý");
        lessons.read("equipment");
        tourist.photograph("close");
        lessons.obey();
        lessons.read("display");

        // Says the word again and again until the lesson in sight starts with 6. An empty lesson
        // does not match the pattern either, so the loop goes on through moments without a lesson.
        // The pass of 10 gives the game time to answer before the next look.
        while (tourist.look().lesson is not [6, ..])
        {
            ground.say("nga");
            tourist.pass(10);
        }

        lessons.read("level");
        tourist.photograph("open-stats");
        lessons.obey();
        tourist.see("all-numbers", "Sát thương vật lý");
        lessons.read("stats");
        tourist.photograph("add-points");
        lessons.obey();
        addPoint(tourist);
        lessons.read("stronger");
        tourist.photograph("open-skills");
        lessons.obey();
        lessons.read("skills");
        tourist.photograph("add-skill");
        hands.click(140, 165);
        tourist.photograph("a-skill");
        hands.press("Cộng điểm");
        tourist.photograph("how-many");
        addPoint(tourist);
        lessons.read("learned");
        goods.close();

        // Puts the character at 11, 17, one column and two rows from the place at 10, 15 that
        // takeQuest taps.
        ground.appear(new Place(self.map, 11, 17));
        takeQuest(tourist, talk, ground);
        lessons.read("quest");
        goods.open();
        tourist.photograph("open-quests");
        lessons.obey();
        lessons.read("quests");
        // A first number of -1 marks the end. Waiting for it keeps the chief's quests from
        // starting while a lesson is still open.
        tourist.await("the end of the lessons", static sight => sight.lesson is [-1, ..]);
        goods.close();
        serveTheChief(tourist, ground, talk);
    }

    /// <summary>Brings the chief the monk's letter, and two tails that a newcomer has found before anybody asks for them.</summary>
    private static void serveTheChief(Tourist tourist, Ground ground, TalkPage talk)
    {
        // One number for each round of the loop below, handed to settleQuest in this order: 3 for
        // the letter, 3 for the new task, 1 for the reward.
        const int linesOfThanks = 3, linesOfTask = 3, linesOfReward = 1;
        // The tails have to be in the bag before the task is taken, so that the third round can
        // hand them in with no hunt between. It is done in the server's turn because it changes
        // the server's own data.
        tourist.server.inTurn(() => ground.self.bag.put(ground.visitor.player, Thing.questItem(Tail), 2));
        ground.appear(Place.BeforeTheHall);
        foreach (var lines in new[] { linesOfThanks, linesOfTask, linesOfReward })
        {
            // Every round starts at the map again, because leaveAll closes what the talk has left
            // open.
            talk.settleQuest(ground, Place.Chief, lines);
            ground.leaveAll();
            tourist.photograph("chief");
        }
    }

    /// <summary>Makes a character, and listens to the first villager.</summary>
    private static void begin(Tourist tourist, TalkPage talk)
    {
        var login = new LoginPage(tourist);
        login.open();
        login.logIn("nguoimoi", "nguoimoi");
        var creation = new CreationPage(tourist);
        creation.type("Thạch Sanh");
        creation.create();
        new SelectionPage(tourist).choose(0);
        new StoryPage(tourist).skip();
        talk.hear();
        // Turns pages for as long as the menu is in view, so the number of pages does not matter.
        // It ends at once if the view is already another one.
        while (tourist.look().view == "Menu2")
        {
            tourist.hands.keys("Return");
        }

        tourist.see("question", "Tiếp");
        tourist.hands.press("Tiếp");
    }

    /// <summary>
    /// Spends one point through the number dialog, for stats and for skills alike. The caller has
    /// to have opened the dialog or be about to, since this waits for it before typing.
    /// </summary>
    private static void addPoint(Tourist tourist)
    {
        tourist.awaitView("InputDialog");
        tourist.hands.type("1");
        tourist.hands.keys("Return", "Return");
    }

    /// <summary>
    /// Walks up to the monk by a tap, opens his quests and takes the first choice. Return is then
    /// pressed until the lesson starts with 9, however many pages he speaks.
    /// </summary>
    private static void takeQuest(Tourist tourist, TalkPage talk, Ground ground)
    {
        ground.tap(new Place(ground.self.map, 10, 15));
        talk.hear();
        tourist.photograph("monk");
        tourist.hands.press("Nhiệm vụ");
        talk.chooseByKeys(0);
        while (tourist.look().lesson is not [9, ..])
        {
            tourist.hands.keys("Return");
        }
    }

    /// <summary>
    /// Brings a snail to the player and strikes it until the lesson changes, which shows that the
    /// client has noticed the kill as well.
    /// </summary>
    private static void kill(Tourist tourist, Ground ground)
    {
        const short snail = 1;
        // Filled in by the action below. slay can use it only because inTurn has run that action
        // by the time it returns.
        Monster prey = null!;
        tourist.server.inTurn(() =>
        {
            // Others would hunt it, too.
            FightStage.sendBotsAway(ground.visitor);
            prey = MonsterFeature.come(ground.visitor, snail, isChallenge: false);
        });
        // Remembered before the first blow, so that the change cannot be missed. The numbers are
        // compared one by one, because a new look may bring a new list with the same content.
        var lesson = tourist.look().lesson;
        ground.slay(prey, () => !tourist.look().lesson.SequenceEqual(lesson));
    }
}
