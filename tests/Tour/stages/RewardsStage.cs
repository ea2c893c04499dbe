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
        see("milestones");
        hands.click(428, 104);
        see("milestone-claimed", 1000);
        hands.key("Down");
        hands.key("Down");
        see("milestones-below", 1000);
        hands.clickThrough(426, 57);
        see("vip-ranking", 1000);
        tourist.server.inTurn(() =>
        {
            foreach (var (i, other) in tourist.server.everyone.Index())
            {
                other.honours = other.honours with { vip = (sbyte)(i % 13) };
            }
        });
        hands.click(402, 40);
        see("long-vip-ranking", 1500);
        close();

        functions.choose("Giftcode");
        see("gift-codes");
        hands.click(428, 101);
        see("gift-code-claimed", 1000);
        close();

        functions.choose("Hộp Thư");
        see("mailbox");
        hands.key("Right");
        see("chosen-by-keys");
        hands.key("Return");
        see("mailbox-emptied", 1000);
        close();

        functions.choose("Đua Top");
        see("race");
        hands.clickThrough(319, 103);
        see("race-prizes");
        hands.clickThrough(315, 81);
        see("next-race");
        close();

        ground.say("diet", 30);
        functions.choose("Danh Hiệu");
        see("title");
        hands.key("Return");
        see("title-raised", 1000);
        close();
        functions.choose("Hồn Hoàn");
        see("soul-ring");
        hands.key("Return");
        see("soul-ring-raised", 1000);
        close();

        ground.say("nap", 2000);
        functions.choose("Pháp Bảo");
        see("treasure", 1000);
        hands.key("Return");
        see("treasure-raised", 1000);
        close();

        functions.choose("Đổi Class");
        see("class-change", 1000);
        hands.key("Return");
        see("classes", 1000);
        hands.clickThrough(255, 186);
        see("another-class", 1500);

        functions.choose("Hóa Hình");
        see("forms", 2000);
        hands.click(370, 265);
        see("another-form");
        hands.click(138, 265);
        Thread.Sleep(300);
        hands.clickThrough(343, 216);
        see("form-put-together", 1000);
        hands.clickThrough(343, 216);
        see("form-taken", 1000);
        close();
        see("transformed", 1000);

        void close()
        {
            hands.key("Escape");
            Thread.Sleep(500);
        }

        void see(string what, int pause = 500)
        {
            Thread.Sleep(pause);
            tourist.photograph(what);
        }
    }
}
