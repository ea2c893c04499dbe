/*
 * Plays the game of the glasses twice for one stay at the fair. The result is ordered by a spoken
 * line before each game, so both endings come about without luck. lift does the common second
 * half: it waits out the shuffle, picks a glass by keys and captures the result. The window stays
 * open between the games and is closed after the second.
 */
using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The glasses of the fair: one game is won, and one is lost.</summary>
internal static class LuckyDrawStage
{
    private const int Fair = -17, Reward = 2;
    private const short Succeeds = 3, Fails = 4;
    private const string Start = "Bắt đầu";

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter("bahiepsi", 1, Place.BesideTheSmith);
        ground.say("ketqua", Succeeds);
        ground.talkTo(Fair, "Mở ly trúng thưởng");
        goods.awaitWindow();
        goods.select(Reward);
        tourist.photograph("rewards");
        hands.press("Chọn");
        tourist.capture("reward-flies");
        hands.press(Start);
        tourist.watch("the glasses change places", 3);
        tourist.capture("shuffle");
        lift("won");

        // Has to be said before the next start, or the second game would still run under the order
        // to succeed.
        ground.say("ketqua", Fails);
        hands.press("Chơi tiếp");
        hands.press(Start);
        lift("lost");
        goods.close();

        // Thirty changes of seven steps make 210, so a pass of 220 outlasts the longest shuffle,
        // with 10 to spare.
        void lift(string result)
        {
            // Thirty times, in seven steps at most.
            tourist.pass(220);
            tourist.photograph("choice-" + result);
            // Starts listening before the keys are pressed, so that a quick answer is not missed.
            var isHeard = tourist.hears(Cmd_Message.MINI_GAME);
            hands.keys("Right", "Return");
            Display.waitFor("the choice", isHeard);
            tourist.watch("the glass being lifted", 0.9);
            tourist.capture(result);
        }
    }
}
