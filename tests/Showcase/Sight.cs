namespace Vardeen.Showcase;

/// <summary>What the game shows at one repaint, for whoever plays it without eyes. Places are on the screen, in the game's logical units.</summary>
/// <param name="step">Counts the game's steps, and begins anew at <see cref="Steps"/>.</param>
/// <param name="view">What takes the player's input: a dialog, the menu, the line that is typed, or the screen.</param>
/// <param name="isOpen">Presses count: the view has been there for a while.</param>
/// <param name="isSpeaking">Words still appear letter by letter.</param>
/// <param name="texts">Every text that can be seen, from the back to the front.</param>
/// <param name="lesson">Where the tutorial stands, and the place on the ground to which it leads, or what its hand touches.</param>
public sealed record Sight(int step, string screen, string view, bool isOpen, bool isSpeaking, int map, Shown[] texts, Actor[] actors, Spot corner, int[] lesson, Spot? mark)
{
    public const int Steps = 10001;

    /// <summary>The frontmost place of a text. One that begins so will do: captions may have something behind them.</summary>
    public Shown? find(string text) =>
        Array.FindLast(texts, shown => shown.text == text) ?? Array.FindLast(texts, shown => shown.text.StartsWith(text, StringComparison.Ordinal));

    public Actor? finds(int kind, int id) => Array.Find(actors, actor => actor.kind == kind && actor.id == id);

    public int stepsSince(Sight earlier) => (step - earlier.step + Steps) % Steps;

    public override string ToString() => $"{screen}, {view}: {string.Join(" | ", texts.Select(static shown => shown.text).Distinct())}";
}

public sealed record Shown(string text, int x, int y);

/// <summary>Somebody on the map, by kind and id, at the feet.</summary>
public sealed record Actor(int kind, int id, int x, int y);

public sealed record Spot(int x, int y);
