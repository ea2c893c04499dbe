/*
 * Runs the quest of the day: a character takes a hunt for one kind of monster from a menu, may
 * look it up, drop it or travel to it, and hands it in for potions. Progress lives in the
 * character's dailyQuest. choose directs the menu's entries, killed adds to the count, and handIn
 * uses up a turn. receive and teleport both search through hunted, whose result depends on the
 * character's level and zone number.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.DailyQuests;

/// <summary>The quest of the day, taken and handed in through a menu that needs no villager.</summary>
internal static class DailyQuestFeature
{
    private const short Menu = -127;
    /// <summary>
    /// Look to Teleport are positions in entries, so the two have to change together: 3 is HandIn
    /// and picks the fourth text.
    /// </summary>
    private const int DailyMenu = 1, Look = 0, Receive = 1, GiveUp = 2, HandIn = 3, CountTurns = 4, Teleport = 5;
    private const short Reward = 12;
    private const int RewardCount = 3, StrongerBy = 4;
    private const int PackReach = 100, BossReach = 250;

    /// <summary>In the order of the numbers by which clients choose.</summary>
    private static readonly string[] entries = ["Xem tiến độ", "Nhận nhiệm vụ", "Hủy nhiệm vụ", "Trả nhiệm vụ", "Số lượt còn lại", "Đến nơi săn"];

    public static void register(GameServer server)
    {
        server.services["nhiemvu"] = static visitor => visitor.send(DYNAMIC_MENU, static w => MenuTalk.write(w, Menu, DailyMenu, "Nhiệm vụ", entries));
        server.onMenu(Menu, choose);
    }

    private static void choose(Visitor visitor, int menu, int entry)
    {
        if (menu != DailyMenu)
        {
            return;
        }

        var quest = visitor.character.dailyQuest;
        // The pattern is tested as a whole before &&, so these three entries need a running quest.
        // Receive works without one, and handIn makes its own check.
        if (entry is Look or GiveUp or Teleport && quest.prey == null)
        {
            visitor.notify("Bạn chưa nhận nhiệm vụ hàng ngày.");
            return;
        }

        switch (entry)
        {
            case Look:
                tell(visitor);
                break;
            case Receive:
                receive(visitor);
                break;
            case GiveUp:
                // Giving up costs no turn, as only finish lowers them. The old count stays until
                // take sets it back to 0.
                quest.drop();
                visitor.notify("Đã hủy nhiệm vụ hàng ngày.");
                break;
            case CountTurns:
                visitor.notify($"Hôm nay bạn còn {quest.turns} lượt.");
                break;
            case HandIn:
                handIn(visitor);
                break;
            case Teleport:
                teleport(visitor);
                break;
        }
    }

    public static void killed(Visitor visitor, Monster monster)
    {
        var quest = visitor.character.dailyQuest;
        // Once the quest is ready, further kills are passed over without a message: with 3 wanted,
        // a fourth says nothing.
        if (quest.prey == monster.kind && !quest.isReady)
        {
            quest.count();
            tell(visitor);
        }
    }

    private static void receive(Visitor visitor)
    {
        var quest = visitor.character.dailyQuest;
        if (quest.turns == 0)
        {
            visitor.notify("Hôm nay đã hết lượt làm nhiệm vụ hàng ngày.");
            return;
        }

        // A running quest is kept and merely shown again, so asking twice doesn't lose the kills.
        if (quest.prey == null)
        {
            // hunted sorts the best prey to the front. Animals of one kind within 100 of each
            // other, the monster itself included, count up to 3, so a group of five ties with one
            // of three and the higher level decides.
            quest.take(hunted(visitor).First().kind);
        }

        tell(visitor);
    }

    private static void handIn(Visitor visitor)
    {
        var quest = visitor.character.dailyQuest;
        if (!quest.isReady)
        {
            visitor.notify("Chưa hoàn thành nhiệm vụ hàng ngày.");
            return;
        }

        // Room is checked before finish, so a full bag costs neither the turn nor the finished
        // quest, which can be handed in later.
        if (!visitor.character.bag.hasRoomFor(Thing.potion(Reward)))
        {
            // Auto-play may ask by itself: a window each time would cover the game.
            visitor.notify("Hành trang đã đầy.");
            return;
        }

        // Comes before the message, which then shows the turns that are left: 4 after the first of
        // 5.
        quest.finish();
        visitor.character.bag.put(visitor.player, Thing.potion(Reward), RewardCount);
        visitor.notify($"Đã trả nhiệm vụ hàng ngày, còn {quest.turns} lượt.");
    }

    private static void teleport(Visitor visitor)
    {
        // Searches anew with the present level and zone number, so the journey goes to the prey's
        // best pack of this moment. Nothing happens if no monster of that kind qualifies.
        if (visitor.character.dailyQuest.prey is { } prey && hunted(visitor).FirstOrDefault(monster => monster.kind == prey) is { } monster)
        {
            var map = visitor.player.server.world.zones.First(zone => zone.monsters.Contains(monster)).map;
            // Walk positions are finer than tiles; whole-number division gives the tile the
            // monster stands on.
            TravelFeature.carry(visitor, map, monster.walk.x / GameMap.TileSize, monster.walk.y / GameMap.TileSize);
        }
    }

    /// <summary>Animals of the fields that aren't too strong and live away from bosses: packs first, and of those the strongest.</summary>
    private static IEnumerable<Monster> hunted(Visitor visitor) =>
        from zone in visitor.player.server.world.zones
        where !zone.map.isVillage && zone.number == visitor.character.zone
        from monster in zone.monsters
        where monster.isAnimal && monster.kind.level <= visitor.character.level + StrongerBy
            && !zone.monsters.Exists(other => other.spawn.isBoss && isNear(monster, other, BossReach))
        orderby Math.Min(DailyQuest.Wanted, zone.monsters.Count(other => other.kind == monster.kind && isNear(monster, other, PackReach))) descending,
            monster.kind.level descending
        select monster;

    /// <summary>
    /// The larger of the two axis distances counts, so the reach is a square: 100 across and 90
    /// down is near at a reach of 100, 101 across isn't.
    /// </summary>
    private static bool isNear(Monster one, Monster other, int reach) =>
        Math.Max(Math.Abs(one.walk.x - other.walk.x), Math.Abs(one.walk.y - other.walk.y)) <= reach;

    private static void tell(Visitor visitor)
    {
        var quest = visitor.character.dailyQuest;
        visitor.notify($"Nhiệm vụ hàng ngày: tiêu diệt {quest.prey?.name} {quest.killed}/{DailyQuest.Wanted}");
    }
}
