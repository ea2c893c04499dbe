/*
 * Checks who gets keys, clicks and letters when a chat line, dialogs, a form or a menu lie over
 * the world. The method open builds a stack of layers from their names, opened reads the game's
 * static state back into names, and texts tells what was typed, so tests compare names before and
 * after an input. Where the world must not react, posTransRoad shows whether the player was sent
 * walking. The constructor sets up a map with a living player and shows the world.
 */
namespace Vardeen.Game.Tests.Shell;

/// <summary>Who gets a press or a key when something lies over something else.</summary>
public sealed class LayersTests : WorldTests
{
    /// <summary>
    /// Buffs and Form both occupy GameCanvas.subDialog and are told apart by the type of the
    /// dialog, so a stack can hold only one of them. Question is the separate currentDialog.
    /// </summary>
    private const string ChatLine = "chat line", Buffs = "second dialog", Form = "form", Menu = "menu", Question = "question";

    /// <summary>
    /// The order matters: opened lists names in this order, so a stack must name its layers in it
    /// too, or the comparison fails.
    /// </summary>
    private static readonly string[] all = [ChatLine, Buffs, Form, Menu, Question];

    private readonly SentRequests requests;

    public LayersTests()
    {
        requests = SentRequests.watch();
        setMap(30, 20);
        LoadMapScreen.isNextMap = true;
        player.health.tell(player.maxHp = 100);
        GameScreen.gI().Show();
    }

    /// <summary>From below: what is open, where a letter goes, and whether a click beside it all closes the topmost.</summary>
    public static TheoryData<string[], string, bool> stacks => new()
    {
        { [ChatLine], ChatLine, true },
        { [Buffs], "", false },
        { [Form], Form, false },
        { [Menu], "", true },
        { [Question], "", false },
        { [ChatLine, Buffs], ChatLine, false },
        { [ChatLine, Form], Form, false },
        { [ChatLine, Menu], ChatLine, true },
        { [ChatLine, Question], ChatLine, false },
        { [Buffs, Menu], "", true },
        { [Form, Menu], Form, true },
        { [Form, Question], Form, false },
        { [Menu, Question], "", false },
        { [ChatLine, Form, Menu, Question], Form, false },
    };

    /// <summary>
    /// With the chat line under a menu, for example, Escape and Return close the menu alone, a
    /// click beside it does the same, and an "x" goes to the chat line underneath.
    /// </summary>
    [Theory]
    [MemberData(nameof(stacks))]
    public void WhatLiesOnTopHasTheInputAndLettersGoToTheTopmostField(string[] stack, string typedInto, bool isClosedByClick)
    {
        // What must remain once the topmost layer is gone; for a stack of one that is nothing.
        var under = stack[..^1];
        open(stack);
        key(Key.Escape);
        Assert.Equal(under, opened());

        open(stack);
        key(Key.Return);
        Assert.Equal(under, opened());

        open(stack);
        click(GameCanvas.w - 5, GameCanvas.h / 2);
        // Ten steps give a close, or a walk that must not happen, the time to show.
        step(10);
        Assert.Equal(isClosedByClick ? under : stack, opened());
        Assert.Null(player.posTransRoad);

        open(stack);
        type("x");
        step();
        Assert.Equal(stack, opened());
        // At most one of the two fields may hold the letter. Where typedInto is empty, both must
        // be.
        Assert.Equal((typedInto == Form ? "x" : "", typedInto == ChatLine ? "x" : ""), texts());
    }

    /// <summary>Its command used to be the chat line's, which said aloud what was half typed.</summary>
    [Fact]
    public void AFormOverTheChatLineIsAnswered()
    {
        open(ChatLine);
        type("này");
        openForm();
        type("Tấm");
        key(Key.Return);
        // Checked before texts is called, because that call sends the chat line.
        Assert.Single(requests.sent, static message => message.command == Cmd_Message.DIALOG_MORE_OPTION_SERVER);
        Assert.Equal("này", texts().chat);
    }

    /// <summary>Nobody has read what has only just come.</summary>
    [Theory]
    [InlineData(Key.Return)]
    [InlineData(Key.Escape)]
    [InlineData(Key.F1)]
    [InlineData(Key.F2)]
    public void AKeyAnswersNothingThatHasJustAppeared(Key answer)
    {
        // The dialog opens in the middle of a word. The "o" still reaches the chat line beneath
        // it, while an answering key does nothing, neither at once nor 299 ms later.
        open(ChatLine);
        type("chà");
        GameCanvas.start_Ok_Dialog("?");
        type("o");
        keyAtOnce(answer);
        machine.clock.utcMillis += 299;
        keyAtOnce(answer);
        Assert.Equal([ChatLine, Question], opened());
        Assert.Equal("chào", texts().chat);
    }

    [Fact]
    public void TheSecondClickOnAMenusRowWalksNowhere()
    {
        open(Menu);
        var menu = GameCanvas.menu2;
        // The first click chooses a row and closes the menu. The press that follows at once meets
        // the bare world, where it would otherwise start a walk.
        click(menu.menuX + menu.w / 2, menu.menuY + 10);
        step(5);
        Assert.Empty(opened());
        pressAtOnce(300, 200);
        release(300, 200);
        step(10);
        Assert.Null(player.posTransRoad);
    }

    [Fact]
    public void WhatWakesTheWorldDoesNothingElse()
    {
        GameScreen.isSleepMode = true;
        click(300, 200);
        step(10);
        Assert.Equal((false, null), (GameScreen.isSleepMode, player.posTransRoad));
        // The input that ends the sleep is used up by it. Right would otherwise change x and other
        // keys could open something, so both are checked. Sleep is set again in each round because
        // the key before has ended it.
        foreach (var waking in new[] { Key.Return, Key.Escape, Key.Tab, Key.C, Key.Right })
        {
            var x = player.x;
            GameScreen.isSleepMode = true;
            key(waking);
            step(3);
            Assert.Equal((false, x), (GameScreen.isSleepMode, player.x));
            Assert.Empty(opened());
        }
    }

    [Fact]
    public void AKeyForTheWorldIsNotKeptWhileAMenuIsOpen()
    {
        open(Menu);
        key(Key.C);
        key(Key.Escape);
        // The steps give a key that was kept from the menu's time a chance to act.
        step(5);
        Assert.Empty(opened());
    }

    [Fact]
    public void WhoeverIsWalkedByTheServerCantBeLedAway()
    {
        // The correction gives the player a road and locks the keys. The click on the ground must
        // leave that same road in place, while the one near the upper edge still opens a dialog:
        // the lock stops walking, not the buttons.
        player.correct(player.x + 100, player.y);
        var road = player.posTransRoad;
        click(300, 200);
        step(5);
        Assert.Equal((true, road), (Player.isLockKey, player.posTransRoad));
        click(GameCanvas.hw - 40, 12);
        Assert.IsType<ChucNangDialog>(GameCanvas.currentDialog);
    }

    [Theory]
    [InlineData("list")]
    [InlineData("trade")]
    [InlineData("market")]
    [InlineData("pet food")]
    public void ADeathIsSeenUnderEveryWindow(string window)
    {
        step();
        // Forgets what was sent so far, so that the check at the end sees only what the window and
        // the death cause.
        requests.sent.Clear();
        switch (window)
        {
            case "list":
                List_Server.gI().show(List_Server.FRIEND, new mVector<MainObject>(), "", List_Server.NotPaged);
                break;
            case "trade":
                GameCanvas.buy_sell = new Buy_Sell_Screen();
                GameCanvas.buy_sell.setinfoBuySell("Cám");
                GameCanvas.buy_sell.Show(GameCanvas.currentScreen);
                break;
            case "market":
                BlackMarketScreen.show(new MarketPage("", 5, [], 0, 1));
                break;
            default:
                GameCanvas.AllInfo.Show(GameCanvas.game);
                new TabScreenNew().Show(GameCanvas.AllInfo);
                break;
        }

        step();
        // Makes sure the window really covers the world; without that, the check after the death
        // would prove nothing.
        Assert.NotSame(GameCanvas.game, GameCanvas.currentScreen);
        player.health.tell(0);
        step(2);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        // A trade has a partner on the server's side, so leaving it sends BUY_SELL. The other
        // windows must not send it.
        Assert.Equal(window == "trade", requests.sent.Exists(static message => message.command == Cmd_Message.BUY_SELL));
    }

    private void open(params string[] stack)
    {
        // Removes what an earlier stack left open, so that a test can call this several times. The
        // menu and the chat line are closed by their own flags.
        GameCanvas.end_Dialog();
        GameCanvas.menu2.isShowMenu = ChatTextField.isShow = false;
        foreach (var view in stack)
        {
            switch (view)
            {
                case ChatLine:
                    ChatTextField.gI().setChat();
                    break;
                case Buffs:
                    GameCanvas.start_Auto_Buff();
                    break;
                case Form:
                    openForm();
                    break;
                case Menu:
                    GameCanvas.menu2.startAt(rows(3, new Target()), 2, "Chọn", false, null);
                    break;
                default:
                    GameCanvas.start_Ok_Dialog("?");
                    break;
            }
        }
    }

    private static void openForm() => GameCanvas.start_More_Input_Dialog(["Tên"], new iCommand("OK", 1), 5, 6, "Hỏi");

    private static string[] opened() => [.. all.Where(static view => view switch
    {
        ChatLine => ChatTextField.isShow,
        Buffs => GameCanvas.subDialog is MsgDialog,
        Form => GameCanvas.subDialog is InputDialog,
        Menu => GameCanvas.menu2.isShowMenu,
        _ => GameCanvas.currentDialog != null,
    })];

    private (string form, string chat) texts()
    {
        // Without a form this gives an empty text.
        var form = (GameCanvas.subDialog as InputDialog)?.getarrayText()[0] ?? "";
        // The chat line is read by sending it: sendChat leaves the text in strChatPopup. That is
        // emptied first so that an older text isn't taken for this one, and null afterwards means
        // nothing was typed. Because of this side effect, call texts after the other checks.
        player.strChatPopup = null;
        ChatTextField.gI().sendChat();
        return (form, player.strChatPopup ?? "");
    }
}
