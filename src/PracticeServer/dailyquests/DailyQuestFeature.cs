using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;

namespace Vardeen.PracticeServer.DailyQuests;

/// <summary>The quest of the day, taken and handed in through a menu that needs no villager.</summary>
internal static class DailyQuestFeature
{
    private const short Menu = -127;
    private const int DailyMenu = 1, Receive = 1, HandIn = 3, Teleport = 5;
    private const short Reward = 12;
    private const int RewardCount = 3, StrongerBy = 4;

    public static void register(GameServer server) => server.menus[Menu] = (visitor, menu, entry) =>
    {
        if (menu != DailyMenu)
        {
            return;
        }

        switch (entry)
        {
            case Receive:
                receive(visitor);
                break;
            case HandIn:
                handIn(visitor);
                break;
            case Teleport:
                teleport(visitor);
                break;
        }
    };

    public static void killed(Visitor visitor, Monster monster)
    {
        var quest = visitor.character.dailyQuest;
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

        if (quest.prey == null)
        {
            quest.take(hunted(visitor).OrderByDescending(monster => monster.kind.level).First().kind);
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

        quest.finish();
        visitor.character.bag.put(visitor.player, Thing.potion(Reward), RewardCount);
        visitor.notify($"Đã trả nhiệm vụ hàng ngày, còn {quest.turns} lượt.");
    }

    private static void teleport(Visitor visitor)
    {
        var (player, character, _) = visitor;
        if (character.dailyQuest.prey is { } prey && hunted(visitor).FirstOrDefault(monster => monster.kind == prey) is { } monster)
        {
            var map = player.server.world.zones.First(zone => zone.monsters.Contains(monster)).map;
            TravelFeature.go(player, character, map, monster.walk.x / GameMap.TileSize, monster.walk.y / GameMap.TileSize, isTeleport: true);
        }
    }

    /// <summary>What lives in the fields and isn't too strong.</summary>
    private static IEnumerable<Monster> hunted(Visitor visitor) =>
        from zone in visitor.player.server.world.zones
        where !zone.map.isVillage && zone.number == visitor.character.zone
        from monster in zone.monsters
        where monster.spawn is { isBoss: false, route: null, isChallenge: false } && monster.kind.level <= visitor.character.level + StrongerBy
        select monster;

    private static void tell(Visitor visitor)
    {
        var quest = visitor.character.dailyQuest;
        visitor.notify($"Nhiệm vụ hàng ngày: tiêu diệt {quest.prey?.name} {quest.killed}/{DailyQuest.Wanted}");
    }
}
