/*
 * Runs quests from offer to end. A request on QUEST names a quest and an action, and handle checks
 * it against the character's QuestLog before taking, handing in or giving up. Every half second
 * deliver marks the parcel quests whose bearer stands near the receiver. Neither path tells the
 * client about quest lists: QuestLists.renew does that when the server's settled event is raised,
 * by comparing state with what was last sent.
 */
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
        server.settled += () =>
        {
            foreach (var visitor in server.visitors)
            {
                QuestLists.renew(visitor);
            }
        };
        server.onMap(QUEST, handle);
        server.every(step, () =>
        {
            foreach (var visitor in server.world.zones.SelectMany(zone => zone.visitors))
            {
                deliver(visitor);
            }
        });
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
            // A talk quest is never taken, since it can be handed in while still offered. A parcel
            // needs room beforehand because bear puts it in the bag at once.
            case Take when log.isOffered(quest) && quest.kind != QuestKind.talk && (quest.parcel is not { } parcel || BagFeature.hasRoom(visitor, Thing.questItem(parcel))):
                log.take(quest);
                bear(visitor, quest, isTaken: true);
                break;
            case HandIn when log.progressOf(quest)?.isReady == true || (quest.kind == QuestKind.talk && log.isOffered(quest)):
                finish(visitor, quest);
                break;
            // Drop returns false for a quest not under way, so its parcel is then left alone.
            case GiveUp when log.drop(quest):
                bear(visitor, quest, isTaken: false);
                break;
        }
    }

    private static void finish(Visitor visitor, Quest quest)
    {
        var (player, character, _) = visitor;
        // Counts the goods whose whole stock is handed over, as only those leave a free place.
        // With 5 wanted, a bag of 5 frees one and a bag of 7 keeps 2 and frees none.
        var freed = quest.goods.Count(given => character.bag.count(given.thing) == given.count);
        if (!character.bag.hasRoomForAll(quest.reward.Keys.Select(Thing.potion), freed))
        {
            player.notice("Hành trang đã đầy.");
            return;
        }

        character.quests.finish(quest);
        foreach (var (thing, count) in quest.goods)
        {
            character.bag.put(player, thing, -count);
        }

        var earned = new List<string>();
        foreach (var (potion, count) in quest.reward)
        {
            character.bag.put(player, Thing.potion(potion), count);
            earned.Add($"{count} {player.server.world.items.nameOf(Thing.potion(potion))}");
        }

        visitor.notify($"Hoàn thành: {quest.name}. Nhận được {string.Join(", ", earned)}.");
    }

    /// <summary>Gives the player the parcel of a quest, or takes it back from wherever it lies, unless it is lost.</summary>
    private static void bear(Visitor visitor, Quest quest, bool isTaken)
    {
        if (quest.parcel is not { } id)
        {
            return;
        }

        var parcel = Thing.questItem(id);
        // Clearing both stores first leaves exactly one parcel after a quest is taken anew.
        foreach (var store in (Store[])[visitor.character.bag, visitor.character.chest])
        {
            if (store.count(parcel) is > 0 and var count)
            {
                store.put(visitor.player, parcel, -count);
            }
        }

        if (isTaken)
        {
            visitor.character.bag.put(visitor.player, parcel);
        }
    }

    /// <summary>A parcel can be handed over once its bearer stands before the right villager.</summary>
    private static void deliver(Visitor visitor)
    {
        var (player, character, zone) = visitor;
        foreach (var quest in player.server.world.quests)
        {
            // Nearness is tested on each axis alone: 109 away counts, 110 does not. Once set,
            // hasArrived stays set while the quest is under way, so the bearer may walk on.
            if (quest.kind == QuestKind.deliver && character.quests.progressOf(quest) is { hasArrived: false } progress
                && zone.map.villagers.Any(villager => villager.id == quest.to && Math.Abs(villager.x - character.x) < Near && Math.Abs(villager.y - character.y) < Near))
            {
                progress.hasArrived = true;
            }
        }
    }
}
