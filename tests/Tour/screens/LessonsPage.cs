using System.Runtime.InteropServices;
using Vardeen.Net;
using Vardeen.PracticeServer.World;

namespace Vardeen.Tour.Screens;

/// <summary>What the tutorial shows: boxes to read on, and bubbles that wait for the player.</summary>
internal sealed class LessonsPage(Tourist tourist)
{
    // Points on the buttons of a box and of the first question, beside their captions.
    private const int NextX = 220, NextY = 289, NextFootX = 230, NextFootY = 295, AnswerX = 175, AnswerY = 215, ButtonColour = 0x782A12, FootColour = 0x481810;

    private readonly Hands hands = tourist.hands;

    /// <summary>Where the lessons stand, as the server keeps it.</summary>
    private sbyte[]? record => tourist.server.online[0].character?.records.GetValueOrDefault(1);

    /// <summary>A box is shown, with its button to read on.</summary>
    public bool isBox => tourist.display.colourAt(NextX, NextY) == ButtonColour && tourist.display.colourAt(NextFootX, NextFootY) == FootColour;

    /// <summary>Talks with the first villager to the end.</summary>
    public void talk() => Display.waitFor("the end of the first talk", () =>
    {
        hands.key("Return");
        Thread.Sleep(400);
        return record != null;
    });

    public void awaitQuestion()
    {
        Display.waitFor("the first question", () => tourist.display.colourAt(AnswerX, AnswerY) == ButtonColour, seconds: 60);
        tourist.photograph("question");
        hands.key("Return");
    }

    public bool isAt(int step, int next) => record is [var s, var n, ..] && s == step && n == next;

    public void awaitStep(int step, int next) => Display.waitFor($"lesson {step}, {next}", () => isAt(step, next));

    /// <summary>Reads one box after another until the player has to do something, and takes a picture of each.</summary>
    public void read(string what)
    {
        const int pausesBetweenKeys = 20;
        Display.waitFor($"a box about {what}", () => isBox);
        for (var i = 1; staysOnBox(); i++)
        {
            tourist.photograph($"{what}-{i}");
            var text = textOfBox();
            var pauses = 0;
            Display.waitFor($"what follows box {i} about {what}", () =>
            {
                if (pauses++ % pausesBetweenKeys == 0)
                {
                    hands.key("Return");
                }

                return textOfBox() != text;
            }, pauseMs: 120);
        }
    }

    /// <summary>Its button looks different while it is pressed, and the next box has the same one.</summary>
    private bool staysOnBox()
    {
        for (var look = 0; look < 6; look++)
        {
            if (isBox)
            {
                return true;
            }

            Thread.Sleep(100);
        }

        return false;
    }

    /// <summary>Does what the lesson asks, again if it didn't work, until the next box is shown.</summary>
    public void follow(Action act)
    {
        const int pausesBetweenTries = 80;
        var pauses = 0;
        Display.waitFor("the next lesson", () =>
        {
            if (!isBox && pauses++ % pausesBetweenTries == 0)
            {
                act();
            }

            return isBox;
        });
    }

    /// <summary>Opens the character's window by the round button that the lessons point at.</summary>
    public void openWindow()
    {
        hands.clickUntil(21, 56, "the character's window", tourist.hears(Cmd_Message.PLAYER_SUCKHOE));
        Thread.Sleep(600);
    }

    /// <summary>Goes to the yellow mark on the ground.</summary>
    public void walkToMark()
    {
        const int pausesBetweenTries = 50;
        var pauses = 0;
        Display.waitFor("the mark", () => markOnGround() != null);
        Display.waitFor("the way to the mark", () =>
        {
            if (isBox || pauses++ % pausesBetweenTries > 0)
            {
                return isBox;
            }

            if (markOnGround() is var (x, y))
            {
                hands.click(x, y);
            }
            else
            {
                // It can't be seen behind whoever stands before it.
                hands.keyDown("Up");
                Thread.Sleep(300);
                hands.keyUp("Up");
            }

            return false;
        }, seconds: 60);
    }

    /// <summary>Tells one box from another by its lines, clear of the hand that bobs at its edge.</summary>
    private int textOfBox()
    {
        const int width = 1024, height = 600, longest = 24, edge = 8, fill = 0x6CBEFF;
        var pixels = MemoryMarshal.Cast<byte, int>(tourist.display.part(0, 0, width, height));
        static bool isFill(int pixel) => (pixel & 0xFFFFFF) == fill;
        int left = width, top = height, right = 0, bottom = 0, run = 0;
        for (var i = 0; i < pixels.Length; i++)
        {
            run = i % width != 0 && isFill(pixels[i]) ? run + 1 : 0;
            if (run == longest)
            {
                (left, top) = (Math.Min(left, i % width - longest), Math.Min(top, i / width));
            }

            if (run >= longest)
            {
                (right, bottom) = (Math.Max(right, i % width), i / width);
            }
        }

        var hash = new HashCode();
        for (var y = top + edge; y < bottom - edge; y++)
        {
            for (var x = left + edge; x < right - edge; x++)
            {
                hash.Add(isFill(pixels[y * width + x]));
            }
        }

        return hash.ToHashCode();
    }

    /// <summary>The middle of the ring: no other two lines of its colour are as long, and lie one under the other.</summary>
    private (int x, int y)? markOnGround()
    {
        const int width = 1024, height = 530, shortest = 14, lowest = 5, highest = 20, yellow = 0x6BE3FF;
        var pixels = MemoryMarshal.Cast<byte, int>(tourist.display.part(0, 0, width, height));
        var lines = new List<(int x, int y, int length)>();
        var length = 0;
        for (var i = 0; i < pixels.Length; i++)
        {
            if ((pixels[i] & 0xFFFFFF) == yellow)
            {
                length++;
                continue;
            }

            if (length >= shortest)
            {
                var line = (x: i % width - length, y: i / width, length);
                if (lines.Find(above => above.x == line.x && above.length == length && line.y - above.y is >= lowest and <= highest) is { length: > 0 } found)
                {
                    return ((line.x + length / 2) / 2, (line.y + found.y) / 4);
                }

                lines.Add(line);
            }

            length = 0;
        }

        return null;
    }
}
