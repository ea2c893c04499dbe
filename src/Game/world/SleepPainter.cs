/*
 * Paints a black screen with the time slept, the kills and the coins gained, all read from the
 * static state of GameScreen. The lines are kept between frames and built again only when one of
 * the three values differs from what was last told.
 */
using static Vardeen.World.GameScreen;

namespace Vardeen.World;

/// <summary>The world runs on unseen; the screen tells only what has been won.</summary>
internal sealed class SleepPainter
{
    private const int BlinkMillis = 500;

    /// <summary>What has been won, and the lines that tell it; written anew when it changes.</summary>
    private (long seconds, int kills, long coins) told = (long.MinValue, 0, 0);
    /// <summary>
    /// Empty until the first paint. The impossible seconds in told make that paint fill it before
    /// its lines are indexed.
    /// </summary>
    private string[] tale = [];

    public void paint(mGraphics g)
    {
        long now = mSystem.currentTimeMillis(), seconds = (now - sleepStartTime) / 1000;
        // Written back to the shared field on each paint, and before the comparison below, which
        // needs the current gain.
        sleepCoinGained = Player.accountCoin - sleepStartCoin;
        g.setColor(0);
        g.fillRect(0, 0, GameCanvas.w, GameCanvas.h, mGraphics.isTrue);
        line(g, mFont.tahoma_7b_white, "CHẾ ĐỘ NGỦ ĐÔNG", GameCanvas.hh - 30);
        if (told != (seconds, sleepMonsterKills, sleepCoinGained))
        {
            told = (seconds, sleepMonsterKills, sleepCoinGained);
            tale =
            [
                $"Thời gian treo: {seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}",
                "Quái đã diệt: " + sleepMonsterKills,
                "Coin nhặt được: " + sleepCoinGained,
            ];
        }

        line(g, mFont.tahoma_7_white, tale[0], GameCanvas.hh - 10);
        line(g, mFont.tahoma_7_white, tale[1], GameCanvas.hh + 5);
        line(g, mFont.tahoma_7_white, tale[2], GameCanvas.hh + 20);
        // Shown in even half seconds: 1200 / 500 = 2 shows the line, 1500 / 500 = 3 hides it.
        if (now / BlinkMillis % 2 == 0)
        {
            line(g, mFont.tahoma_7_green, "Chạm vào màn hình để đánh thức", GameCanvas.h - 20);
        }
    }

    private static void line(mGraphics g, mFont font, string text, int y) => font.drawString(g, text, GameCanvas.hw, y, mFont.CENTER, mGraphics.isFalse);
}
