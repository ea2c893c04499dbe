using Vardeen.Net;
using Vardeen.PracticeServer.World;

namespace Vardeen.Tour.Screens;

/// <summary>What the tutorial shows: boxes to read on, and bubbles that wait for the player.</summary>
internal sealed class LessonsPage(Tourist tourist)
{
    // The box that praises whoever has come to the mark.
    private const int BoxX = 218, BoxY = 214, BoxColour = 0xFFBE6C;

    private readonly Hands hands = tourist.hands;

    /// <summary>Where the lessons stand, as the server keeps it.</summary>
    private sbyte[]? record => tourist.server.online[0].character?.records.GetValueOrDefault(1);

    /// <summary>Talks with the first villager to the end.</summary>
    public void talk() => Display.waitFor("the end of the first talk", () =>
    {
        hands.key("Return");
        Thread.Sleep(400);
        return record != null;
    });

    public void awaitQuestion() => Thread.Sleep(14_000);

    public bool isAt(int step, int next) => record is [var s, var n, ..] && s == step && n == next;

    public void awaitStep(int step, int next) => Display.waitFor($"lesson {step}, {next}", () => isAt(step, next));

    /// <summary>Reads some boxes, one after another, and takes a picture of each.</summary>
    public void read(string what, int boxes)
    {
        for (var i = 1; i <= boxes; i++)
        {
            tourist.photograph($"{what}-{i}");
            hands.key("Return");
            Thread.Sleep(600);
        }
    }

    /// <summary>Opens the character's window by the round button that the lessons point at.</summary>
    public void openWindow()
    {
        hands.clickUntil(21, 56, "the character's window", tourist.hears(Cmd_Message.PLAYER_SUCKHOE));
        Thread.Sleep(800);
    }

    /// <summary>Goes to the yellow mark on the ground.</summary>
    public void walkToMark()
    {
        var hasClicked = false;
        Display.waitFor("the mark", () => markOnGround() != null);
        Display.waitFor("the way to the mark", () =>
        {
            if (tourist.display.colourAt(BoxX, BoxY) == BoxColour)
            {
                return true;
            }

            if (markOnGround() is not var (x, y))
            {
                return false;
            }

            // The first step by a click, the rest by keys: a monster may run into the click.
            if (!hasClicked)
            {
                hands.click(x, y);
                Thread.Sleep(2500);
                hasClicked = true;
            }
            else
            {
                step(x - 256, "Left", "Right");
                step(y - 150, "Up", "Down");
            }

            return false;
        }, seconds: 60);
        Thread.Sleep(600);
    }

    private void step(int distance, string back, string on)
    {
        if (Math.Abs(distance) > 6)
        {
            var key = distance < 0 ? back : on;
            hands.keyDown(key);
            Thread.Sleep(Math.Min(600, Math.Abs(distance) * 6));
            hands.keyUp(key);
            Thread.Sleep(250);
        }
    }

    /// <summary>The middle of everything of its colour, clear of the display's edges.</summary>
    private (int x, int y)? markOnGround()
    {
        const int left = 100, top = 60, right = 430, bottom = 260, fewest = 12;
        var pixels = tourist.display.part(2 * left, 2 * top, 2 * (right - left), 2 * (bottom - top));
        int sumX = 0, sumY = 0, count = 0;
        for (var i = 0; i < pixels.Length / 4; i++)
        {
            if ((pixels[4 * i], pixels[4 * i + 1], pixels[4 * i + 2]) == (0xFF, 0xE3, 0x6B))
            {
                sumX += i % (2 * (right - left));
                sumY += i / (2 * (right - left));
                count++;
            }
        }

        return count < fewest ? null : (left + sumX / count / 2, top + sumY / count / 2);
    }
}
