namespace Vardeen.Tabs;

/// <summary>What the server was asked about the player's things. Its answers come in order, and don't say what they answer.</summary>
internal static class ItemQuestions
{
    /// <summary>Steps after which no answer comes any more.</summary>
    private const int Patience = 100;

    private static readonly Queue<Action<MainInfoItem[]>> waiting = new();
    private static int lastWord;

    /// <summary>Whether an answer may still come.</summary>
    public static bool areOpen => waiting.Count > 0 && (uint)(GameCanvas.gameTick - lastWord) < Patience;

    public static void initStatics()
    {
        waiting.Clear();
        lastWord = 0;
    }

    /// <summary>Asks what the player would be with an item in a place of the body.</summary>
    public static void ask(int place, Item item, Action<MainInfoItem[]> then)
    {
        if (!areOpen)
        {
            waiting.Clear();
        }

        waiting.Enqueue(then);
        lastWord = GameCanvas.gameTick;
        GlobalService.gI().Item_More_Info(place, item.Id);
    }

    /// <summary>Has the server look at an item of the bag.</summary>
    public static void mention(Item item) => ask(0, item, static _ => { });

    public static void answer(MainInfoItem[] attributes)
    {
        lastWord = GameCanvas.gameTick;
        if (waiting.TryDequeue(out var then))
        {
            then(attributes);
        }
    }
}
