/*
 * Builds the three quest lists afresh from the character's log and sends only those whose bytes
 * differ from the last ones told. Each list goes through send, which writes the common head of
 * each quest and leaves the rest to the writer given. The last payloads are kept in the visitor's
 * toldQuests, indexed by list number.
 */
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Quests;

/// <summary>The lists of quests that a client keeps: offered, ready to hand in, and under way. Each is told anew when it has changed.</summary>
internal static class QuestLists
{
    private const int Offered = 0, Ready = 1, Underway = 2;

    public static void renew(Visitor visitor)
    {
        var log = visitor.character.quests;
        var quests = visitor.player.server.world.quests;
        send(visitor, Offered, quests.Where(log.isOffered), writeOffer);
        // An untaken quest has no progress, so the comparison with true or false is false for null
        // and keeps it out of both this list and the next.
        send(visitor, Ready, quests.Where(quest => log.progressOf(quest)?.isReady == true), writeReady);
        send(visitor, Underway, quests.Where(quest => log.progressOf(quest)?.isReady == false),
            (w, quest) => writeProgress(w, visitor.player.server.world.items, quest, log.progressOf(quest)!));
    }

    private static void send(Visitor visitor, int list, IEnumerable<Quest> quests, Action<myWriter, Quest> write)
    {
        var w = new myWriter();
        var chosen = quests.ToList();
        w.writeByte(list);
        w.writeByte(chosen.Count);
        foreach (var quest in chosen)
        {
            w.writeShort(quest.id);
            w.writeBoolean(quest.isMain);
            w.writeUTF(quest.name);
            write(w, quest);
        }

        var payload = w.getData()!;
        // A list not yet told is null here, which also differs from true, so even an empty list is
        // sent the first time.
        if (visitor.toldQuests[list]?.SequenceEqual(payload) != true)
        {
            visitor.toldQuests[list] = payload;
            visitor.send(QUEST, w => w.write(payload));
        }
    }

    private static void writeOffer(myWriter w, Quest quest)
    {
        w.writeByte(quest.from);
        w.writeUTF(spoken(quest.offer));
        w.writeByte((sbyte)quest.kind);
        w.writeUTF(quest.task);
    }

    private static void writeReady(myWriter w, Quest quest)
    {
        w.writeByte(quest.to);
        w.writeUTF(spoken(quest.thanks));
        w.writeUTF(quest.task);
    }

    private static void writeProgress(myWriter w, ItemTables tables, Quest quest, QuestProgress progress)
    {
        // Stays null without a parcel or while the goods are all in the bag. Otherwise this text
        // replaces both summary and task.
        var lost = quest.parcel is not { } parcel || progress.hasGoods ? null
            : $"Hành trang không có {tables.questItems[parcel]}. Nếu đã mất, hãy hủy nhiệm vụ này rồi nhận lại.";
        var summary = lost ?? quest.summary;
        w.writeByte((sbyte)quest.kind);
        w.writeUTF(summary);
        w.writeUTF(lost ?? quest.task);
        w.writeByte(quest.to);
        if (quest.kind == QuestKind.deliver)
        {
            w.writeByte(quest.to);
            w.writeUTF(summary);
            return;
        }

        w.writeByte(quest.wants.Count);
        foreach (var (item, count) in quest.wants)
        {
            w.writeShort(item);
            // The number found is capped at the number wanted: 7 in the bag of 5 wanted is written
            // as 5.
            w.writeShort(progress.foundOf(item));
            w.writeShort(count);
        }
    }

    /// <summary>A talk in a client's form: each line begins with its speaker, 0 for the player.</summary>
    private static string spoken(string[] lines) =>
        string.Join('>', lines.Select(line => line.StartsWith('-') ? "0" + line[1..].TrimStart() : "1" + line));
}
