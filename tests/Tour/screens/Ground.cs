using Vardeen.Net;
using Vardeen.PracticeServer;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.World;
using Vardeen.Showcase;

namespace Vardeen.Tour.Screens;

/// <summary>The world around a character, who walks it by taps on the ground, as the server sees it.</summary>
internal sealed class Ground(Tourist tourist)
{
    // Where people are tapped, above their feet.
    private const int Waist = 14;

    private Character character = null!;

    /// <summary>Logs in on a new machine and plays one of an account's characters, who begins at the place.</summary>
    public void enter(string account, int index, Place place)
    {
        tourist.forget();
        new LoginPage(tourist).open();
        logIn(account, index, place);
    }

    /// <summary>The same on the login screen of a client that runs already.</summary>
    public void logIn(string account, int index, Place place)
    {
        character = tourist.server.world.accounts[account].characters[index];
        (character.map, character.x, character.y) = (place.map, (short)GameMap.middle(place.column), (short)GameMap.middle(place.row));
        new LoginPage(tourist).logIn(account, account);
        new SelectionPage(tourist).choose(index);
        awaitMap();
    }

    /// <summary>Waits until the chosen character stands on its map, and the map is seen.</summary>
    public void awaitMap()
    {
        tourist.await("the map", sight => sight is { screen: "GameScreen", isOpen: true }
            && tourist.server.online.Any(player => player.isOnMap && player.character == character) && sight.map == character.map);
        rest();
    }

    /// <summary>Takes a picture of the place, without the map's name over it.</summary>
    public void photograph(string what)
    {
        tourist.await("a clear view", static sight => sight.find("- Khu ") == null);
        tourist.photograph(what);
    }

    /// <summary>Lets the server bring the character to a place, whatever lies between.</summary>
    public void appear(Place place)
    {
        tourist.server.inTurn(() => TravelFeature.go(player, character, tourist.server.world.maps[place.map], place.column, place.row));
        awaitMap();
    }

    public Character self => character;

    public Visitor visitor => player.visitor!;

    private PlayerSession player => tourist.server.online.First(player => player.character == character);

    /// <summary>The character that has entered the world by another way.</summary>
    public void follow(Character entered) => character = entered;

    public void walkTo(Place place)
    {
        int x = GameMap.middle(place.column), y = GameMap.middle(place.row);
        Display.waitFor($"the character at {place}", () =>
        {
            // As far as the screen reaches, clear of its buttons.
            var corner = tourist.look().corner;
            tourist.hands.click(Math.Clamp(x - corner.x, 66, 446), Math.Clamp(y - corner.y, 60, 240));
            rest();
            return Math.Abs(character.x - x) <= GameMap.TileSize && Math.Abs(character.y - y) <= GameMap.TileSize;
        }, seconds: 60);
    }

    /// <summary>Makes something happen for the character by one of the server's words.</summary>
    public void say(string word, params short[] numbers) => tourist.server.inTurn(() =>
        tourist.server.words[word](visitor, numbers));

    /// <summary>Types something for everyone near.</summary>
    public void speak(string text)
    {
        var isHeard = tourist.hears(Cmd_Message.CHAT_POPUP);
        tourist.hands.keys("c");
        tourist.awaitView("ChatTextField");
        tourist.hands.type(text);
        tourist.hands.keys("Return");
        Display.waitFor($"'{text}' at the server", isHeard);
    }

    /// <summary>Goes straight to a choice of a villager's menu, from wherever the character is.</summary>
    public void talkTo(int villager, params string[] choices)
    {
        var talk = tourist.server.world.maps[character.map].villagers.First(other => other.id == villager).talk!;
        var end = choices.Aggregate(talk, static (menu, choice) => ((MenuTalk)menu).choices.First(other => other.text == choice).then);
        tourist.server.inTurn(() => end.begin(visitor, villager));
    }

    /// <summary>Taps the ground, and whoever stands there.</summary>
    public void tap(Place place)
    {
        var corner = tourist.look().corner;
        tourist.hands.click(GameMap.middle(place.column) - corner.x, GameMap.middle(place.row) - Waist - corner.y);
    }

    public void tap(Character other) => tap(ActorKind.Person, other.id);

    public void tap(Monster other) => tap(ActorKind.Monster, other.id);

    /// <summary>One tap begins a fight, which goes on by itself. Who strolls away from a slow hand is tapped again.</summary>
    public void slay(Monster prey, Func<bool> isDone) => Display.waitFor("a kill", () =>
    {
        if (prey.health == prey.kind.health)
        {
            tap(prey);
        }

        tourist.pass(30);
        return isDone();
    }, seconds: 120);

    /// <summary>Taps one of the things that lie on the ground.</summary>
    public void tapThing()
    {
        var thing = find(tourist.await("a thing on the ground", static sight => find(sight) != null))!;
        tourist.hands.click(thing.x, thing.y);

        static Actor? find(Sight sight) => Array.Find(sight.actors, static actor => actor.kind is > ActorKind.Villager and <= ActorKind.Material);
    }

    /// <summary>Chooses among everyone near by keys, until the panel at the top tells one of these names.</summary>
    public void chooseByKeys(params string[] names) => Display.waitFor(string.Join(" or ", names), () =>
    {
        tourist.hands.keys("F2");
        return Array.Exists(tourist.look().texts, shown => shown is { x: > 380, y: < 20 } && names.Contains(shown.text));
    });

    /// <summary>Opens the bar of shortcuts along the bottom, and goes to one of them, which tells its name.</summary>
    public void findShortcut(string caption)
    {
        tourist.hands.click(20, 292);
        tourist.awaitView("Menu2");
        Display.waitFor(caption, () =>
        {
            tourist.hands.keys("Right");
            return tourist.look().find(caption) != null;
        });
    }

    /// <summary>Closes whatever lies over the world.</summary>
    public void leaveAll()
    {
        while (tourist.await("a view to leave", static sight => sight.isOpen).view != "GameScreen")
        {
            tourist.hands.keys("Escape");
        }
    }

    /// <summary>Chooses somebody, and presses the button that floats over them for a moment.</summary>
    public void contact(Character other)
    {
        var (x, y) = placeOf(ActorKind.Person, other.id);
        tourist.hands.clickThenPress(x, y, "Giao tiếp");
        tourist.awaitView("Menu2");
    }

    /// <summary>Holds a direction until the way out of the map is found.</summary>
    public void leave(string key)
    {
        var map = character.map;
        tourist.hands.keyDown(key);
        Display.waitFor("the next map", () => character.map != map);
        tourist.hands.keyUp(key);
        awaitMap();
    }

    /// <summary>Waits until the character stands still, and the view has followed.</summary>
    public void rest()
    {
        const int stepsOfRest = 5;
        var before = tourist.look();
        tourist.await("some rest", sight =>
        {
            if (sight.corner != before.corner || find(sight) != find(before))
            {
                before = sight;
            }

            return sight.stepsSince(before) >= stepsOfRest;
        });

        Actor? find(Sight sight) => sight.finds(ActorKind.Person, character.id);
    }

    private void tap(int kind, int id)
    {
        var (x, y) = placeOf(kind, id);
        tourist.hands.click(x, y);
    }

    private (int x, int y) placeOf(int kind, int id)
    {
        var actor = tourist.await("whom to tap", sight => sight.isOpen && sight.finds(kind, id) != null).finds(kind, id)!;
        return (actor.x, actor.y - Waist);
    }
}
