namespace Vardeen.Tour.Screens;

/// <summary>A smith's window beside the bag, and what is done there with the character's things.</summary>
internal sealed class ForgePage(Tourist tourist, Ground ground)
{
    private const int BagTab = 0, ForgeTab = 1;
    private const int Smith = -5;

    private readonly Hands hands = tourist.hands;
    private readonly GoodsPage goods = new(tourist);
    private readonly TalkPage talk = new(tourist);

    /// <summary>Opens one of the smith's works by a shorter way than through his menu.</summary>
    public void open(string work) => open(Smith, "Lò rèn", work);

    public void open(int villager, params string[] choices)
    {
        ground.talkTo(villager, choices);
        goods.awaitWindow();
    }

    /// <summary>Hears the smith out, who invites to put something in.</summary>
    public void closeTalk()
    {
        talk.hear();
        hands.keys("Escape");
    }

    /// <summary>Puts something in from the bag. Some of it is only the client's business, and sends nothing.</summary>
    public void putIn(sbyte category, short id, string button, sbyte? request = null)
    {
        goods.turnTo(BagTab);
        var isHeard = request is { } sent ? tourist.hears(sent) : static () => true;
        goods.select(ground.self, category, id);
        hands.press(button);
        Display.waitFor("what is put in", isHeard);
    }

    /// <summary>Shows the window as it is filled, and presses its button.</summary>
    public void order(string name, string button, sbyte request)
    {
        show(name, button);
        var isHeard = tourist.hears(request);
        hands.press(button);
        Display.waitFor($"request {request}", isHeard);
    }

    /// <summary>The same where the smith asks first.</summary>
    public void orderAndConfirm(string name, string button, sbyte request)
    {
        show(name, button);
        hands.press(button);
        confirm(name + "-question", request);
    }

    public void confirm(string question, sbyte request)
    {
        talk.hear();
        tourist.photograph(question);
        var isHeard = tourist.hears(request);
        hands.keys("Return");
        Display.waitFor($"request {request}", isHeard);
    }

    /// <summary>Watches the smith at work, and hears the result.</summary>
    public void watch(string name)
    {
        tourist.watch("the smith at work", 1.5);
        tourist.capture(name + "-work");
        tourist.watch("the result", 2.4);
        tourist.capture(name + "-result");
        hear(name + "-told");
    }

    /// <summary>Who can't wait for the result leaves, and is told at once.</summary>
    public void leave(string name)
    {
        goods.close();
        hear(name + "-told");
    }

    public void hear(string name)
    {
        talk.hear();
        tourist.photograph(name);
        hands.keys("Escape");
    }

    /// <summary>Shows the window once the smith is ready for an order.</summary>
    public void show(string name, string button)
    {
        goods.turnTo(ForgeTab);
        tourist.see(name, button);
    }
}
