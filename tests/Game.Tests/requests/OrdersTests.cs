/*
 * Checks which repeated orders GlobalService holds back. A case sends an order, lets half a second
 * pass, feeds in an answer or none, waits the given time and sends the order again. Whether the
 * count of sent requests grows tells the result. The clock is moved by hand, so the limits are
 * exact to the millisecond.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Requests;

/// <summary>Which presses are one too many, whatever the server answers, and whether it does.</summary>
public sealed class OrdersTests : HandlerTests
{
    /// <summary>
    /// Marks a case in which nothing is fed to hear.
    /// </summary>
    private const sbyte Silence = 0;
    private const int Monsters = 0, Off = 4;

    /// <summary>
    /// The number is 0 for the first press and 1 for the second. The prices alone use it: the two
    /// orders then differ in content, and the second is still held back.
    /// </summary>
    private static readonly Dictionary<string, Action<int>> orders = new()
    {
        ["title"] = static _ => GlobalService.gI().send_cmd_server(RAISE_TITLE),
        ["skill"] = static _ => GlobalService.gI().Add_Base_Skill_Point(2, 5),
        ["piece to wear"] = static _ => GlobalService.gI().Use_Item(200, 3),
        ["wings"] = static _ => GlobalService.gI().buy_item(ReadMessenge.WING, 4, 1),
        ["plot"] = static _ => GlobalService.gI().estateAction(0, 7),
        ["bait"] = static _ => GlobalService.gI().estateAction(1, 0),
        ["prices of two pieces"] = static time => GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_ITEM, time, 1),
        ["potions"] = static _ => GlobalService.gI().buy_item(ReadMessenge.SHOP_POTION, 4, 1),
        ["exchange"] = static _ => GlobalService.gI().buy_item(ReadMessenge.SHOP_ITEM_EVENT, 4, 1),
        ["shout"] = static _ => GlobalService.gI().chatPopup("!!!"),
    };

    /// <summary>What the server says after half a second, and whether a press that many milliseconds later is sent.</summary>
    [Theory]
    [InlineData("title", MAIN_CHAR_INFO, 299, false)]
    [InlineData("title", DIALOG_SERVER, 300, true)]
    [InlineData("title", CHAT_POPUP, 1499, false)]
    [InlineData("title", CHAT_POPUP, 1500, true)]
    [InlineData("skill", MONSTER_FIRE, 300, false)]
    [InlineData("skill", INFO_EASY_SERVER, 300, true)]
    [InlineData("piece to wear", LOAD_IMAGE, 300, false)]
    [InlineData("piece to wear", CHAR_WEARING, 300, true)]
    [InlineData("wings", CHANGE_MAP, 300, true)]
    [InlineData("plot", ESTATE, 300, true)]
    [InlineData("bait", Silence, 300, false)]
    [InlineData("bait", Silence, 1500, true)]
    [InlineData("prices of two pieces", Silence, 300, false)]
    [InlineData("potions", Silence, 0, true)]
    [InlineData("exchange", Silence, 0, true)]
    [InlineData("shout", Silence, 0, true)]
    public void AnOrderGoesOutAgainOnceTheServerHasBeenHeard(string order, sbyte answer, int millis, bool isSent)
    {
        // For a title, DIALOG_SERVER lets the next one out 300 ms after the answer. CHAT_POPUP
        // doesn't count as its answer, so the next one waits until 500 + 1500 = 2000 ms after the
        // first press.
        orders[order](0);
        machine.clock.utcMillis += 500;
        if (answer != Silence)
        {
            GlobalService.gI().hear(new Message(answer, []));
        }

        machine.clock.utcMillis += millis;
        var before = requests.sent.Count;
        orders[order](1);
        Assert.Equal(isSent, requests.sent.Count > before);
    }

    [Fact]
    public void WhatIsSwitchedOnAgainIsOn()
    {
        // Four presses give three requests. The test moves no time between them, so it is the
        // changed mode that lets a press through and the repeated one that is dropped.
        int[] modes = [Monsters, Off, Monsters, Monsters];
        Array.ForEach(modes, static mode => GlobalService.gI().Dynamic_Menu(AutoConfigDialog.ServerHunts, 1, mode));
        // The payload is a two-byte id, a byte and then the mode, which puts the mode at index 3.
        Assert.Equal([Monsters, Off, Monsters], sent(DYNAMIC_MENU).Select(static request => (int)request.getData()![3]));
    }
}
