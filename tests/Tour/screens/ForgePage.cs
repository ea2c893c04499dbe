using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>A smith's window beside the bag, and what is done there with the character's things.</summary>
internal sealed class ForgePage(Tourist tourist, Ground ground)
{
    private const int BagTab = 0, ForgeTab = 1;
    private const int ConfirmX = 373, ConfirmY = 257;
    private const int Smith = -5, Forge = 4;

    // Presses on what has just opened don't count.
    private const int Pause = 350;

    private readonly GoodsPage goods = new(tourist);
    private readonly TalkPage talk = new(tourist);

    /// <summary>Opens one of the smith's works by a shorter way than through his menu.</summary>
    public void open(int work) => open(Smith, Forge, work);

    public void open(int villager, params int[] choices)
    {
        tourist.server.inTurn(() => ground.talkTo(villager, choices));
        goods.awaitWindow();
        Thread.Sleep(Pause);
    }

    public void keys(params string[] names)
    {
        foreach (var name in names)
        {
            tourist.hands.key(name);
            Thread.Sleep(Pause);
        }
    }

    public void closeTalk() => keys("Escape");

    /// <summary>Puts something in from the bag. Some of it is only the client's business, and sends nothing.</summary>
    public void putIn(sbyte category, short id, int buttons, sbyte? request = null)
    {
        goods.turnTo(BagTab);
        var isHeard = request is { } sent ? tourist.hears(sent) : static () => true;
        goods.use(ground.self, category, id, buttons);
        Display.waitFor("what is put in", isHeard);
    }

    /// <summary>Shows the window as it is filled, and presses its button.</summary>
    public void order(string name, sbyte request)
    {
        show(name);
        tourist.hands.clickUntil(ConfirmX, ConfirmY, $"request {request}", tourist.hears(request));
    }

    /// <summary>The same where the smith asks first.</summary>
    public void orderAndConfirm(string name, sbyte request)
    {
        show(name);
        tourist.hands.click(ConfirmX, ConfirmY);
        confirm(name + "-question", request);
    }

    public void confirm(string question, sbyte request)
    {
        talk.hear();
        tourist.photograph(question);
        var isHeard = tourist.hears(request);
        tourist.hands.key("Return");
        Display.waitFor($"request {request}", isHeard);
    }

    /// <summary>Watches the smith at work. Who has seen enough leaves, and is told at once.</summary>
    public void watch(string name, bool isLeft = true)
    {
        Thread.Sleep(1500);
        tourist.photograph(name + "-work");
        Thread.Sleep(2900);
        tourist.photograph(name + "-result");
        if (isLeft)
        {
            goods.close();
        }

        hear(name + "-told");
    }

    public void hear(string name)
    {
        talk.hear();
        tourist.photograph(name);
        closeTalk();
    }

    /// <summary>Shows the window once the smith is ready for an order.</summary>
    public void show(string name)
    {
        goods.turnTo(ForgeTab);
        goods.awaitButton(ConfirmX, ConfirmY);
        tourist.photograph(name);
    }
}
