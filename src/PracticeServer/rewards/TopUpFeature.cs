/*
 * Keeps the total that a character has topped up and gives out the rewards tied to it. The word
 * "nap" raises the total and the VIP level, and requests on TOPUP_MILESTONE list the milestones,
 * claim one or rank the characters by VIP level. Totals and claims live in the character's
 * RewardLog, the milestones in the world's reward tables.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rewards;

/// <summary>Milestones of topping up, and who has come furthest.</summary>
internal static class TopUpFeature
{
    private const int List = 0, Claim = 1, Ranking = 2;
    private const int Claimable = 1, Claimed = 2, OutOfReach = 0;
    private const short Thousand = 1000;

    public static void register(GameServer server)
    {
        server.onMap(TOPUP_MILESTONE, (visitor, r) =>
        {
            switch (r.readByte())
            {
                case List:
                    list(visitor);
                    break;
                case Claim:
                    claim(visitor, r.readLong());
                    break;
                case Ranking:
                    rank(visitor);
                    break;
            }
        });
        // The number is in thousands: 50 adds 50000, and no number adds 0.
        server.onWord("nap", (visitor, numbers) => topUp(visitor, Thousand * numbers.FirstOrDefault()), (0, short.MaxValue));
    }

    private static void topUp(Visitor visitor, long amount)
    {
        var character = visitor.character;
        character.rewards.toppedUp += amount;
        character.coins += amount;
        // Must follow the raising of the total, from which the VIP level is worked out anew. At
        // least one milestone has to be reached by then, because vipOf takes a maximum, which
        // throws when there is nothing to choose from.
        character.honours = character.honours with { vip = visitor.player.server.world.rewards.vipOf(character.rewards.toppedUp) };
        SheetFeature.values(visitor.player, character);
        PeopleFeature.changed(visitor);
    }

    private static void list(Visitor visitor)
    {
        var (log, world) = (visitor.character.rewards, visitor.player.server.world);
        visitor.send(TOPUP_MILESTONE, w =>
        {
            w.writeByte(List);
            w.writeLong(log.toppedUp);
            w.writeShort(world.rewards.milestones.Length);
            for (var i = 0; i < world.rewards.milestones.Length; i++)
            {
                var milestone = world.rewards.milestones[i];
                // The index serves as the milestone's id, and claim looks it up by the same index.
                // Reordering the table changes what an id means.
                w.writeLong(i);
                w.writeLong(milestone.required);
                // Claimed is tested first, since a claimed milestone has been reached as well.
                w.writeByte(log.claimed.Contains(milestone) ? Claimed : log.toppedUp >= milestone.required ? Claimable : OutOfReach);
                w.writeLong(milestone.gift.gold);
                w.writeInt(milestone.gift.gems);
                w.writeLong(milestone.gift.coin);
                w.writeShort(milestone.gift.things.Length);
                foreach (var item in milestone.gift.things)
                {
                    w.writeByte(item.category);
                    w.writeShort(item.id);
                    w.writeShort(world.items.iconOf(item.thing));
                    w.writeInt(item.count);
                    w.writeByte(0);
                    w.writeByte(0);
                    w.writeUTF(world.items.nameOf(item.thing));
                }
            }
        });
    }

    private static void claim(Visitor visitor, long id)
    {
        var log = visitor.character.rewards;
        var milestone = visitor.player.server.world.rewards.milestones.ElementAtOrDefault((int)id);
        // The order matters: give hands the gift over as it is tested, so it comes last, after the
        // total and earlier claims were checked. An id outside the table yields null and is
        // refused like a milestone not reached.
        var refusal = milestone == null || log.toppedUp < milestone.required ? "Chưa đạt mốc nạp này."
            : log.claimed.Contains(milestone) ? "Phần thưởng này đã nhận rồi."
            : !milestone.gift.give(visitor) ? "Hành trang đã đầy."
            : null;
        if (refusal == null)
        {
            // A refusal for a full bag skips this, so the milestone stays claimable.
            log.claimed.Add(milestone!);
        }

        visitor.send(TOPUP_MILESTONE, w =>
        {
            w.writeByte(Claim);
            w.writeBoolean(refusal == null);
            w.writeLong(id);
            w.writeUTF(refusal ?? "Đã nhận phần thưởng.");
        });
    }

    private static void rank(Visitor visitor)
    {
        // Characters without a VIP level above 0 are left out. Equal levels keep the order of
        // server.everyone, as the sort is stable.
        var ranked = visitor.player.server.everyone.Where(character => character.honours.vip > 0).OrderByDescending(character => character.honours.vip).ToList();
        visitor.send(TOPUP_MILESTONE, w =>
        {
            w.writeByte(Ranking);
            // A visitor who is not ranked gets 0.
            w.writeInt(ranked.IndexOf(visitor.character) + 1);
            w.writeShort(ranked.Count);
            for (var i = 0; i < ranked.Count; i++)
            {
                w.writeInt(i + 1);
                w.writeUTF(ranked[i].name);
                w.writeByte(ranked[i].clazz);
                w.writeByte(ranked[i].honours.vip);
            }
        });
    }
}
