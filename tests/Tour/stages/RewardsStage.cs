using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Growth and gifts: each dialog with much and with little in it, before and after a claim or an upgrade.</summary>
internal static class RewardsStage
{
    private const string Account = "bahiepsi";
    private const int Painter = 0;

    public static void play(Tourist tourist)
    {
        var hands = tourist.hands;
        var ground = new Ground(tourist);
        ground.enter(Account, Painter, Place.BeforeTheHall);
        var functions = new FunctionsPage(tourist);
        functions.choose("VIP");
        tourist.see("milestones");
        hands.click(428, 104);
        tourist.see("milestone-claimed", 1000);
        hands.key("Down");
        hands.key("Down");
        tourist.see("milestones-below", 1000);
        hands.clickThrough(426, 57);
        tourist.see("vip-ranking", 1000);
        tourist.server.inTurn(() =>
        {
            foreach (var (i, other) in tourist.server.everyone.Index())
            {
                other.honours = other.honours with { vip = (sbyte)(i % 13) };
            }
        });
        hands.click(402, 40);
        tourist.see("long-vip-ranking", 1500);
        close();

        functions.choose("Giftcode");
        tourist.see("gift-codes");
        hands.click(428, 101);
        tourist.see("gift-code-claimed", 1000);
        close();

        functions.choose("Hộp Thư");
        tourist.see("mailbox");
        hands.key("Right");
        tourist.see("chosen-by-keys");
        hands.key("Return");
        tourist.see("mailbox-emptied", 1000);
        close();

        functions.choose("Đua Top");
        tourist.see("race");
        hands.clickThrough(319, 103);
        tourist.see("race-prizes");
        hands.clickThrough(315, 81);
        tourist.see("next-race");
        close();

        ground.say("diet", 30);
        functions.choose("Danh Hiệu");
        tourist.see("title");
        hands.key("Return");
        tourist.see("title-raised", 1000);
        close();
        functions.choose("Hồn Hoàn");
        tourist.see("soul-ring");
        hands.key("Return");
        tourist.see("soul-ring-raised", 1000);
        close();

        ground.say("nap", 2000);
        functions.choose("Pháp Bảo");
        tourist.see("treasure", 1000);
        hands.key("Return");
        tourist.see("treasure-raised", 1000);
        close();

        functions.choose("Đổi Class");
        tourist.see("class-change", 1000);
        hands.key("Return");
        tourist.see("classes", 1000);
        hands.clickThrough(255, 186);
        tourist.see("another-class", 1500);

        functions.choose("Hóa Hình");
        tourist.see("forms", 2000);
        hands.click(370, 265);
        tourist.see("another-form");
        hands.click(138, 265);
        Thread.Sleep(300);
        hands.clickThrough(343, 216);
        tourist.see("form-put-together", 1000);
        hands.clickThrough(343, 216);
        tourist.see("form-taken", 1000);
        close();
        tourist.see("transformed", 1000);

        void close()
        {
            hands.key("Escape");
            Thread.Sleep(500);
        }
    }
}
