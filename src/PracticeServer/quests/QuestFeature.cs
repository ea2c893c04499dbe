using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Quests;

/// <summary>Quests: taken from villagers, followed, handed in or given up.</summary>
internal static class QuestFeature
{
    private const int Take = 0, HandIn = 1, GiveUp = 2;
    private const int Near = 110;
    private static readonly TimeSpan step = TimeSpan.FromMilliseconds(500);

    public static void register(GameServer server)
    {
        server.arrived += QuestLists.send;
        server.onMap(QUEST, handle);
        server.every(step, () =>
        {
            foreach (var visitor in server.world.zones.SelectMany(zone => zone.visitors))
            {
                deliver(visitor);
            }
        });
    }

    /// <summary>Counts what a player has picked up.</summary>
    public static void found(Visitor visitor, Thing thing)
    {
        var counted = visitor.player.server.world.quests.Count(quest => thing.category == ActorKind.QuestItem && visitor.character.quests.progressOf(quest)?.find(thing.id) == true);
        if (counted > 0)
        {
            QuestLists.send(visitor);
        }
    }

    private static void handle(Visitor visitor, myReader r)
    {
        var (id, action) = (r.readShort(), r.readByte());
        if (Array.Find(visitor.player.server.world.quests, quest => quest.id == id) is not { } quest)
        {
            return;
        }

        var log = visitor.character.quests;
        switch (action)
        {
            case Take when log.isOffered(quest) && quest.kind != QuestKind.talk && (quest.parcel is not { } parcel || BagFeature.hasRoom(visitor, Thing.questItem(parcel))):
                log.take(quest);
                carry(visitor, quest, 1);
                break;
            case HandIn when log.progressOf(quest)?.isReady == true || (quest.kind == QuestKind.talk && log.isOffered(quest)):
                finish(visitor, quest);
                break;
            case GiveUp when log.drop(quest):
                carry(visitor, quest, -1);
                break;
        }

        QuestLists.send(visitor);
    }

    private static void finish(Visitor visitor, Quest quest)
    {
        var (player, character, _) = visitor;
        if (!character.bag.hasRoomForAll(quest.reward.Keys.Select(Thing.potion)))
        {
            player.notice("Hành trang đã đầy.");
            return;
        }

        character.quests.finish(quest);
        carry(visitor, quest, -1);
        foreach (var (item, count) in quest.wants)
        {
            character.bag.put(player, Thing.questItem(item), -count);
        }

        var earned = new List<string>();
        foreach (var (potion, count) in quest.reward)
        {
            character.bag.put(player, Thing.potion(potion), count);
            earned.Add($"{count} {player.server.world.items.nameOf(Thing.potion(potion))}");
        }

        visitor.notify($"Hoàn thành: {quest.name}. Nhận được {string.Join(", ", earned)}.");
    }

    private static void carry(Visitor visitor, Quest quest, int count)
    {
        if (quest.parcel is { } parcel)
        {
            visitor.character.bag.put(visitor.player, Thing.questItem(parcel), count);
        }
    }

    /// <summary>A parcel can be handed over once its bearer stands before the right villager.</summary>
    private static void deliver(Visitor visitor)
    {
        var (player, character, zone) = visitor;
        foreach (var quest in player.server.world.quests)
        {
            if (quest.kind == QuestKind.deliver && character.quests.progressOf(quest) is { hasArrived: false } progress
                && zone.map.villagers.Any(villager => villager.id == quest.to && Math.Abs(villager.x - character.x) < Near && Math.Abs(villager.y - character.y) < Near))
            {
                progress.hasArrived = true;
                QuestLists.send(visitor);
            }
        }
    }
}
