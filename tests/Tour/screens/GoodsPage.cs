using Vardeen.Net;
using Vardeen.PracticeServer.World;

namespace Vardeen.Tour.Screens;

/// <summary>A window of items: its column of tabs, its grid, and the buttons beside it.</summary>
internal sealed class GoodsPage(Tourist tourist)
{
    private const int Cell = 26, Columns = 7, Left = 95, Top = 87, Column = 64, FirstTab = 73;
    private const int SideLeft = 288, SideWidth = 170, LastButtons = 257, ButtonRow = 30;

    /// <summary>Potions, materials, quest items and equipment.</summary>
    private static readonly sbyte[] order = [4, 7, 5, 3];

    private readonly Hands hands = tourist.hands;

    public void openWindow()
    {
        hands.clickUntil(40, 20, "the character's window", tourist.hears(Cmd_Message.PLAYER_SUCKHOE));
        Thread.Sleep(600);
    }

    /// <summary>Whoever keeps a stall finds it in place of the window.</summary>
    public void openStall()
    {
        hands.click(40, 20);
        awaitWindow();
        Thread.Sleep(600);
    }

    public void close() => hands.clickThrough(266, 73);

    /// <summary>Turns to another tab and back.</summary>
    public void reopen()
    {
        turnTo(1);
        turnTo(0);
    }

    public void turnTo(int tab) => hands.clickThrough(Column, FirstTab + Cell * tab);

    public void select(int place)
    {
        hands.click(Left + Cell / 2 + place % Columns * Cell, Top + Cell / 2 + place / Columns * Cell);
        Thread.Sleep(600);
    }

    public void cleanUp() => hands.clickThrough(118, 73);

    /// <summary>Selects a thing of the character's bag, which lies in order when its tab has just been opened.</summary>
    public void select(Character owner, sbyte category, short id) => select(placeOf(owner, category, id));

    /// <summary>Presses one of the buttons under the description.</summary>
    public void press(int button, int buttons)
    {
        var (x, y) = placeOf(button, buttons);
        hands.click(x, y);
        Thread.Sleep(600);
    }

    /// <summary>Selects a thing, and presses its first button as soon as it is there.</summary>
    public void use(Character owner, sbyte category, short id, int buttons)
    {
        var place = placeOf(owner, category, id);
        hands.click(Left + Cell / 2 + place % Columns * Cell, Top + Cell / 2 + place / Columns * Cell);
        var (x, y) = placeOf(0, buttons);
        awaitButton(x, y);
        hands.click(x, y);
    }

    public void awaitButton(int x, int y)
    {
        const int besideCaption = 30, red = 0x782A12;
        Display.waitFor("a button", () => tourist.display.colourAt(x - besideCaption, y) == red);
    }

    /// <summary>Waits for the side panel, which is of wood where the village is not.</summary>
    public void awaitWindow()
    {
        const int edge = SideLeft + SideWidth - 3;
        Display.waitFor("the window", () => TalkPage.isWood(tourist, (edge, 100), (edge, 150), (edge, 200)));
    }

    /// <summary>Answers by keys what the game asks, and waits for what that sends.</summary>
    public void confirm(sbyte request)
    {
        var isHeard = tourist.hears(request);
        hands.key("Return");
        Display.waitFor($"request {request}", isHeard);
        Thread.Sleep(600);
    }

    private static int placeOf(Character owner, sbyte category, short id)
    {
        var things = owner.bag.things.OrderBy(thing => Array.IndexOf(order, thing.category)).ToList();
        return things.FindIndex(thing => thing.category == category && thing.id == id);
    }

    private static (int x, int y) placeOf(int button, int buttons)
    {
        var isAlone = button == buttons - 1 && button % 2 == 0;
        var x = isAlone ? SideWidth / 2 : button % 2 == 0 ? SideWidth / 4 : SideWidth / 4 + SideWidth / 2 + 2;
        return (SideLeft + x, LastButtons + ButtonRow * (button / 2 - (buttons - 1) / 2));
    }
}
