using Vardeen.PracticeServer.World;

namespace Vardeen.Tour.Screens;

/// <summary>A window of items: its column of tabs, its grid, and the buttons beside it.</summary>
internal sealed class GoodsPage(Tourist tourist)
{
    private const int Cell = 26, Columns = 7, Left = 95, Top = 87, Column = 64, FirstTab = 73, Side = 288;
    private const string Screen = "TabScreenNew";

    /// <summary>Potions, materials, quest items and equipment.</summary>
    private static readonly sbyte[] order = [4, 7, 5, 3];

    private readonly Hands hands = tourist.hands;

    /// <summary>Opens the character's window, or the stall of who keeps one.</summary>
    public void open()
    {
        hands.click(40, 20);
        awaitWindow();
    }

    /// <summary>Waits for the window, over which somebody may speak already.</summary>
    public void awaitWindow() => tourist.await("the window", static sight => sight is { screen: Screen, isOpen: true });

    public void close()
    {
        hands.click(266, 73);
        tourist.await("the end of the window", static sight => sight is { screen: not Screen, isOpen: true });
    }

    /// <summary>Turns to another tab and back, which puts the things in order.</summary>
    public void reopen()
    {
        turnTo(1);
        turnTo(0);
    }

    public void turnTo(int tab) => hands.click(Column, FirstTab + Cell * tab);

    /// <summary>Selects a place, and waits for the description beside the grid.</summary>
    public void select(int place)
    {
        hands.click(Left + Cell / 2 + place % Columns * Cell, Top + Cell / 2 + place / Columns * Cell);
        tourist.await("a description", static sight => Array.Exists(sight.texts, static shown => shown is { x: > Side, y: > FirstTab and < 230 }));
    }

    /// <summary>Selects a thing of the character's bag, which lies in order when its tab has just been opened.</summary>
    public void select(Character owner, sbyte category, short id)
    {
        var things = owner.bag.things.OrderBy(thing => Array.IndexOf(order, thing.category)).ToList();
        select(things.FindIndex(thing => thing.category == category && thing.id == id));
    }

    /// <summary>Cleans up the bag by the brush beside its name.</summary>
    public void cleanUp() => hands.click(118, 73);

    /// <summary>Answers by a key what the game asks, and waits for what that sends.</summary>
    public void confirm(sbyte request)
    {
        var isHeard = tourist.hears(request);
        hands.keys("Return");
        Display.waitFor($"request {request}", isHeard);
    }
}
