namespace Vardeen.Entry;

/// <summary>
/// One lesson of the tutorial: a step and a counter, the tab of the character window in which it is given, and where its
/// text stands unless that is the usual place.
/// </summary>
internal sealed record Lesson(int step, int next, int tab, Func<Lesson.Spot>? place = null)
{
    public const int OnMap = -1;

    /// <summary>What ends it, in place of a button.</summary>
    public Exercise exercise { get; init; }

    /// <summary>What happens besides.</summary>
    public Action<Lessons>? act { get; init; }

    /// <summary>The player comes back here after a new login.</summary>
    public bool isSaved { get; init; }

    /// <summary>The row of an open menu that it points at.</summary>
    public int menuRow { get; init; } = -1;

    public Need? need { get; init; }

    /// <summary>Where the short tutorial goes on instead.</summary>
    public (int step, int next)? shortcut { get; init; }

    /// <summary>Whose words the short tutorial takes: it stands at another tab here.</summary>
    public (int step, int next)? shortWords { get; init; }

    /// <summary>It leads from the map into the character window, which opens on its tab.</summary>
    public bool isWayIn => exercise is Exercise.OpenBag or Exercise.OpenAttributes;

    public bool isInWindow => tab != OnMap && !isWayIn;

    /// <summary>It waits for something to be done in its tab, while the player may turn to others.</summary>
    public bool isWaitingInTab => need != null && exercise != Exercise.None;

    /// <summary>A point, and on which side of the text a hand shows it: one of the POS_ values.</summary>
    public readonly record struct Spot(int x, int y, int hand, int width = Lessons.HintBox);

    /// <summary>What there must be for a lesson, and where the lessons go on once it is used up, worn or spent.</summary>
    public sealed record Need(Func<bool> isThere, (int step, int next) otherwise)
    {
        /// <summary>Tells the things in the bag that the lesson is about.</summary>
        public Func<Item, bool>? isMeant { get; private init; }

        public static Need of(Func<Item, bool> isMeant, (int step, int next) otherwise) =>
            new(() => Lessons.find(isMeant) >= 0, otherwise) { isMeant = isMeant };
    }
}
