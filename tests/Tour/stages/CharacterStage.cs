/*
 * Walks through the character window with the mouse and by keys, from the bag over equipment,
 * stats and skills to quests, maps and settings. Before the login, play writes quests and things
 * straight into the server's account, so that the window has something to show. GoodsPage opens
 * the window and turns its tabs, while Ground brings the character into the world and closes what
 * is open. Many steps rely on the row or tab where the one before left the cursor, so their order
 * matters. The second method changes the knight's class again and again to picture each list of
 * skills.
 */
using Vardeen.Net;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The tabs of the character window but the bag, and the maps.</summary>
internal static class CharacterStage
{
    private const string Account = "bahiepsi";
    private const int Knight = 1;
    /// <summary>
    /// Numbers of the tabs as goods.turnTo takes them.
    /// </summary>
    private const int Equipment = 1, Stats = 2, Skills = 3;

    /// <summary>Quests of the practice world, and what ends the first one.</summary>
    private const short Rats = 3, Wolves = 4, Bell = 6, Medicine = 7, Tail = 5, Fang = 2;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        // This is the server's own record of the character, not what the client shows; it is
        // filled before the character enters.
        var log = tourist.server.world.accounts[Account].characters[Knight].quests;
        var quests = tourist.server.world.quests.ToDictionary(quest => quest.id);
        // The quests are taken in this order, directly in the log and without a villager.
        Array.ForEach([Rats, Wolves, Bell, Medicine], id => log.take(quests[id]));
        // The bell is lost, as its quest says.
        tourist.server.world.accounts[Account].characters[Knight].bag.put(Thing.questItem(Tail), 2);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        hands.click(480, 20);
        tourist.awaitView("MiniMapFull_Screen");
        tourist.photograph("large-map");
        hands.click(100, 150);
        tourist.photograph("small-map");

        goods.open();
        tourist.photograph("bag");
        goods.turnTo(Equipment);
        tourist.photograph("equipment");
        hands.click(150, 220);
        tourist.photograph("worn");
        // The same click has a second meaning: the first shows what is worn there, the next one
        // the things that could replace it.
        hands.click(150, 220);
        tourist.photograph("candidates");
        hands.keys("Right");
        tourist.photograph("another-candidate");
        hands.keys("Return");
        tourist.photograph("changed");

        goods.turnTo(Stats);
        tourist.photograph("stats");
        hands.click(160, 110);
        tourist.awaitView("InputDialog");
        tourist.photograph("points");
        hands.type("2");
        // The first Return only leads from the number to a view of the gains; it takes the second
        // one to spend the points.
        hands.keys("Return");
        tourist.photograph("gains");
        hands.keys("Return");
        tourist.photograph("stronger");

        goods.turnTo(Skills);
        tourist.photograph("skills");
        hands.click(137, 170);
        tourist.photograph("skill");

        // By keys alone: out to the column, and into the next tab.
        hands.keys("Left", "Down", "Right");
        tourist.photograph("quests");
        hands.keys("Return");
        tourist.photograph("quest-read");
        foreach (var fangs in (int[])[1, 2])
        {
            // The character is in the world by now, so its bag is changed in the server's turn,
            // and the first visitor online is passed along with the thing.
            tourist.server.inTurn(() => ground.self.bag.put(tourist.server.online[0], Thing.questItem(Fang), fangs));
            tourist.photograph("quest-goes-on");
        }

        hands.keys("Escape");
        hands.keys("Down");
        tourist.photograph("side-quest");
        hands.keys("Right");
        tourist.photograph("finished-quests");
        // Goes back up from the finished quests, and Return on the quest there opens the world
        // map.
        hands.keys("Up", "Return");
        tourist.awaitView("MapScr");
        tourist.photograph("world-map");
        hands.click(200, 120);
        tourist.photograph("named-map");
        ground.leaveAll();
        goods.open();
        // Starts from the bag, where the window opens: the keys go out to the column of tabs,
        // down, and into the settings.
        hands.keys("Left", "Left", "Down", "Right");
        tourist.photograph("settings");
        hands.keys("Down", "Return");
        tourist.photograph("help");
        hands.keys("Return");
        hands.press("Ẩn người chơi");
        tourist.photograph("hide-players");
        hands.keys("Return");
        tourist.photograph("hidden-players");
    }

    /// <summary>The skills of each class from top to bottom, and what one of them says.</summary>
    public static void learn(Tourist tourist)
    {
        // A key into the server's table of menus; calling its entry directly spares the way to a
        // villager.
        const short classes = -9997;
        // Steps of 4 through 8 rows give two rounds, each with four presses of Down and a picture.
        const int rows = 8, rowsOfView = 4;
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter(Account, Knight, Place.BeforeTheHall);
        // The knight is of the first class, to which the last change leads back.
        for (var clazz = 1; clazz <= ItemTables.Classes; clazz++)
        {
            tourist.server.inTurn(() =>
            {
                // Sets the coins anew each time, so that every change starts from the same purse.
                ground.self.coins = 1000;
                // The remainder turns the last round into class 0: with clazz equal to the number
                // of classes, nothing is left over.
                tourist.server.menus[classes](ground.visitor, 0, clazz % ItemTables.Classes);
            });
            goods.open();
            goods.turnTo(Skills);
            tourist.hands.keys("Right");
            tourist.photograph("skills");
            for (var row = 0; row < rows; row += rowsOfView)
            {
                tourist.hands.keys([.. Enumerable.Repeat("Down", rowsOfView)]);
                tourist.photograph("more-skills");
            }

            // Closed before the next change, so that the window is opened afresh with the new
            // class's skills.
            goods.close();
        }
    }
}
