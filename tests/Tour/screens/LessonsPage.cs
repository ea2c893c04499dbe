using Vardeen.Showcase;

namespace Vardeen.Tour.Screens;

/// <summary>What the tutorial shows: boxes to read on, and bubbles that wait for the player.</summary>
internal sealed class LessonsPage(Tourist tourist)
{
    private const string Next = "Tiếp";

    private readonly Hands hands = tourist.hands;

    /// <summary>Reads one box after another until the player has to do something, and takes a picture of each.</summary>
    public void read(string what)
    {
        var box = tourist.await($"a box about {what}", isBox);
        for (var i = 1; isBox(box); i++)
        {
            tourist.capture($"{what}-{i}");
            hands.keys("Return");
            var read = box.lesson;
            box = tourist.await("the next lesson", sight => !sight.lesson.SequenceEqual(read));
        }
    }

    /// <summary>Clicks what the hand touches.</summary>
    public void obey()
    {
        var (x, y) = tourist.await("a hand", static sight => sight.mark != null).mark!;
        hands.click(x, y);
    }

    /// <summary>Goes to the mark on the ground. A tap on somebody who passes there only chooses them.</summary>
    public void walkToMark(Ground ground) => Display.waitFor("the way to the mark", () =>
    {
        if (tourist.look().mark is { } mark)
        {
            hands.click(mark.x, mark.y);
            ground.rest();
        }

        return isBox(tourist.look());
    });

    private static bool isBox(Sight sight) => sight.view == "MsgDialog" && sight.find(Next) != null;
}
