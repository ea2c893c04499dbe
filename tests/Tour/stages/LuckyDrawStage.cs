using Vardeen.Net;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The glasses of the fair: one game is won, and one is lost.</summary>
internal static class LuckyDrawStage
{
    private const int Fair = -17, Glasses = 1, Reward = 2;
    private const int StartX = 373, StartY = 257;
    private const short Succeeds = 3, Fails = 4;

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        var goods = new GoodsPage(tourist);
        ground.enter("bahiepsi", 1, Place.BesideTheSmith);
        ground.say("ketqua", Succeeds);
        tourist.server.inTurn(() => ground.talkTo(Fair, Glasses));
        goods.awaitWindow();
        Thread.Sleep(400);
        goods.select(Reward);
        tourist.photograph("rewards");
        goods.press(0, 1);
        tourist.photograph("reward-flies");
        goods.awaitButton(StartX, StartY);
        tourist.hands.click(StartX, StartY);
        tourist.see("shuffle", 4000);
        lift("won");

        ground.say("ketqua", Fails);
        goods.press(1, 2);
        goods.awaitButton(StartX, StartY);
        tourist.hands.click(StartX, StartY);
        lift("lost");
        goods.close();

        void lift(string result)
        {
            // A white hand points at the first glass once they all stand.
            Display.waitFor("the choice", () => tourist.display.colourAt(133, 128) == 0xFFFFFF);
            tourist.photograph("choice-" + result);
            var isHeard = tourist.hears(Cmd_Message.MINI_GAME);
            tourist.hands.key("Right");
            tourist.hands.key("Return");
            Display.waitFor("the choice", isHeard);
            tourist.see(result, 900);
        }
    }
}
