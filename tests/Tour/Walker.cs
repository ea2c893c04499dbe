using Vardeen.PracticeServer;
using Vardeen.PracticeServer.World;

namespace Vardeen.Tour;

/// <summary>Walks a character about by taps on the ground, as the server sees it.</summary>
public sealed class Walker(Display display, GameServer server, Character character)
{
    // Taps may reach this far from the middle of the screen, and stay clear of its buttons.
    private const int ReachX = 190, ReachY = 90;
    private const int HalfWidth = 256, HalfHeight = 150;

    public void walkTo(int column, int row)
    {
        int x = GameMap.middle(column), y = GameMap.middle(row);
        Display.waitFor($"the character at {column}, {row}", () =>
        {
            var map = server.world.maps[character.map];
            display.click(
                onScreen(x, character.x, ReachX, HalfWidth, map.width),
                onScreen(y, character.y, ReachY, HalfHeight, map.height));
            stand();
            return Math.Abs(character.x - x) <= GameMap.TileSize && Math.Abs(character.y - y) <= GameMap.TileSize;
        }, seconds: 60);
    }

    /// <summary>Holds a direction until the way out of the map is found.</summary>
    public void leave(string key)
    {
        var map = character.map;
        display.keyDown(key);
        Display.waitFor("the next map", () => character.map != map);
        display.keyUp(key);
        WayIn.awaitMap(server);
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

    private static int onScreen(int goal, int position, int reach, int half, int tiles) =>
        Math.Clamp(goal, position - reach, position + reach) - Math.Clamp(position - half, 0, tiles * GameMap.TileSize - 2 * half);
}
