/*
 * Opens the dialogs of growth and gifts one after another with the same character, and takes
 * pictures before and after a change. claim collects what is given and fills the ranking on the
 * server in between, to show it short and long. grow prepares the character with spoken lines,
 * because the upgrades need something to spend or to show. Its helper raise repeats one pattern
 * for three dialogs. Escape closes most dialogs before the next function is chosen.
 */
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Growth and gifts: each dialog with much and with little in it, before and after a claim or an upgrade.</summary>
internal static class RewardsStage
{
    private const string Account = "bahiepsi";
    private const int Painter = 0;

    /// <summary>What is given.</summary>
    public static void claim(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Painter, Place.BeforeTheHall);
        var functions = new FunctionsPage(tourist);
        functions.choose("VIP");
        tourist.see("milestones", "HỆ THỐNG VIP");
        hands.press("Nhận");
        tourist.see("milestone-claimed", "Đã nhận phần thưởng.");
        hands.keys("Down", "Down");
        tourist.photograph("milestones-below");
        hands.press("BXH VIP");
        tourist.see("vip-ranking", "Hạng của bạn");
        tourist.server.inTurn(() =>
        {
            foreach (var (i, other) in tourist.server.everyone.Index())
            {
                // The remainder keeps the levels between 0 and 12: player 12 gets 12, player 13
                // gets 0 again. The with expression changes this one value and keeps the other
                // honours.
                other.honours = other.honours with { vip = (sbyte)(i % 13) };
            }
        });
        // The open ranking was filled before the change, so it has to be loaded again before "#3"
        // can be looked for.
        hands.press("Làm mới");
        tourist.see("long-vip-ranking", "#3");
        hands.keys("Escape");

        functions.choose("Giftcode");
        tourist.see("gift-codes", "NHẬN");
        hands.press("NHẬN");
        tourist.photograph("gift-code-claimed");
        hands.keys("Escape");

        functions.choose("HỘP THƯ");
        tourist.photograph("mailbox");
        hands.keys("Right");
        tourist.photograph("chosen-by-keys");
        hands.keys("Return");
        tourist.photograph("mailbox-emptied");
        hands.keys("Escape");

        functions.choose("Đua Top");
        tourist.photograph("race");
        // Clicks by position, not by caption, so this and the click below depend on where the
        // dialog lies on the screen.
        hands.click(319, 103);
        tourist.photograph("race-prizes");
        hands.click(315, 81);
        tourist.photograph("next-race");
    }

    /// <summary>What grows.</summary>
    public static void grow(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Painter, Place.BeforeTheHall);
        var functions = new FunctionsPage(tourist);
        // Said before the first dialogs are opened, as the line with 4000 is before the treasure,
        // so that the upgrades in raise find the character prepared.
        ground.say("diet", 30);
        raise("Danh Hiệu", "title");
        raise("Hồn Hoàn", "soul-ring");
        ground.say("nap", 4000);
        raise("Pháp Bảo", "treasure");
        functions.choose("Pháp Bảo");
        // Stays in force for the two presses below and is taken back by the same word without a
        // number. The level is checked only afterwards: it has to be 11, so the second press must
        // not count as another order.
        ground.say("cham", 20);
        hands.press("Nâng cấp");
        hands.press("Nâng cấp");
        ground.say("cham");
        tourist.see("treasure-ordered-once", "Cấp độ: 11 / 16");
        hands.keys("Escape");

        functions.choose("Đổi Class");
        tourist.photograph("class-change");
        hands.press("CHỌN CLASS MUỐN ĐỔI");
        tourist.see("classes", "Pháp Sư");
        hands.press("Pháp Sư");
        tourist.photograph("another-class");

        functions.choose("Hóa Hình");
        tourist.photograph("forms");
        hands.press("TORVIK");
        tourist.photograph("another-form");
        hands.press("BRAKKA");
        // The form has to be put together before "SỬ DỤNG" appears, and after its use the same
        // dialog offers to stop.
        hands.press("GHÉP");
        tourist.see("form-put-together", "SỬ DỤNG");
        hands.press("SỬ DỤNG");
        tourist.see("form-taken", "NGƯNG SỬ DỤNG");
        hands.keys("Escape");
        tourist.photograph("transformed");

        // Opens a function, upgrades once by Return and closes it again. The name serves both
        // pictures: "title" gives "title" and "title-raised".
        void raise(string function, string what)
        {
            functions.choose(function);
            tourist.photograph(what);
            hands.keys("Return");
            tourist.photograph(what + "-raised");
            hands.keys("Escape");
        }
    }
}
