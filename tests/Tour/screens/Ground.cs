using Vardeen.Net;
using Vardeen.PracticeServer;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.World;

namespace Vardeen.Tour.Screens;

/// <summary>The world around a character, who walks it by taps on the ground, as the server sees it.</summary>
internal sealed class Ground(Tourist tourist)
{
    // Taps may reach this far from the middle of the screen, and stay clear of its buttons.
    private const int ReachX = 190, ReachY = 90;
    private const int HalfWidth = 256, HalfHeight = 150;

    private Character character = null!;

    /// <summary>Logs in on a new machine and plays one of an account's characters, who begins at the place.</summary>
    public void enter(string account, int index, Place place)
    {
        character = tourist.server.world.accounts[account].characters[index];
        (character.map, character.x, character.y) = (place.map, (short)GameMap.middle(place.column), (short)GameMap.middle(place.row));
        tourist.forget();
        var login = new LoginPage(tourist);
        login.open();
        login.logIn(account, account);
        new SelectionPage(tourist).choose(index);
        awaitMap();
    }

    /// <summary>Waits until the chosen character stands on its map, and the map is seen.</summary>
    public void awaitMap()
    {
        Display.waitFor("the map", () => tourist.server.online.Any(player => player.isOnMap && (character == null || player.character == character)));
        Thread.Sleep(1500);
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
        var map = tourist.server.world.maps[place.map];
        Display.waitFor($"the character at {place}", () =>
        {
            tourist.hands.click(
                onScreen(x, character.x, ReachX, HalfWidth, map.width),
                onScreen(y, character.y, ReachY, HalfHeight, map.height));
            stand();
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
        tourist.hands.key("c");
        Thread.Sleep(150);
        tourist.hands.type(text);
        tourist.hands.key("Return");
        Display.waitFor($"'{text}' at the server", isHeard);
    }

    /// <summary>Goes straight to a choice of a villager's menu, from wherever the character is.</summary>
    public void talkTo(int villager, params int[] choices)
    {
        var talk = tourist.server.world.maps[character.map].villagers.First(other => other.id == villager).talk!;
        choices.Aggregate(talk, static (menu, choice) => ((MenuTalk)menu).choices[choice].then).begin(visitor, villager);
    }

    /// <summary>Taps somebody who stands at a place in view.</summary>
    public void tap(Place place) => tap(GameMap.middle(place.column), GameMap.middle(place.row));

    public void tap(Character other) => tap(other.x, other.y);

    public void tap(Monster other) => tap(other.walk.x, other.walk.y);

    /// <summary>Taps the button that floats over somebody who was chosen.</summary>
    public void tapContact(Character other)
    {
        const int overTheWaist = 58;
        tap(other.x, other.y - overTheWaist);
        Thread.Sleep(500);
    }

    /// <summary>A tap beside a menu closes it.</summary>
    public void closeMenu() => tourist.hands.clickThrough(HalfWidth / 8, HalfHeight);

    /// <summary>Holds a direction until the way out of the map is found.</summary>
    public void leave(string key)
    {
        var map = character.map;
        tourist.hands.keyDown(key);
        Display.waitFor("the next map", () => character.map != map);
        tourist.hands.keyUp(key);
        awaitMap();
    }

    /// <summary>Waits until the server hears of no more steps, and the view has followed.</summary>
    private void stand()
    {
        (short, short) last;
        do
        {
            last = (character.x, character.y);
            Thread.Sleep(900);
        }
        while (last != (character.x, character.y));
    }

    private void tap(int x, int y)
    {
        const int waist = 14;
        var map = tourist.server.world.maps[character.map];
        tourist.hands.click(
            onScreen(x, character.x, HalfWidth, HalfWidth, map.width), onScreen(y - waist, character.y, HalfHeight, HalfHeight, map.height));
    }

    private static int onScreen(int goal, int position, int reach, int half, int tiles) =>
        Math.Clamp(goal, position - reach, position + reach) - Math.Clamp(position - half, 0, tiles * GameMap.TileSize - 2 * half);
}
