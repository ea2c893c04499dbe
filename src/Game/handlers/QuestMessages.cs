/*
 * Replaces the quest lists with those the server sends, one kind per message. The records are read
 * in full by the reader that fits the kind, and only then does replace swap the contents, after
 * which the quest tab and the small map are refreshed.
 */
namespace Vardeen.Handlers;

/// <summary>The quests that the server keeps for the player.</summary>
internal static class QuestMessages
{
    private const int Offered = 0, Finished = 1, Underway = 2;
    private const int MostRecords = sbyte.MaxValue;

    /// <summary>One of the lists, whole. A list that was cut short changes nothing.</summary>
    public static void onReceiveInfoQuest(Message message)
    {
        var r = message.reader();
        var list = r.readByte();
        // A message that ends after its kind is ignored, whereas a count of 0 empties the list.
        if (r.available() == 0 || list is < Offered or > Underway)
        {
            return;
        }

        // The count is capped at 127: if 200 are announced, the first 127 are read and the rest is
        // left.
        var count = Math.Min(r.readUnsignedByte(), MostRecords);
        var quests = r.readAll<MainQuest?>(count, list switch
        {
            Offered => QuestRecord.readOffered,
            Finished => QuestRecord.readFinished,
            _ => QuestRecord.readUnderway,
        });
        if (r.hasError)
        {
            Machine.log.error($"cmd52 parse FAILED: type={list} count={count} parsed={quests.Length} available={r.available()} hasError={r.hasError}");
            return;
        }

        switch (list)
        {
            case Offered:
                replace(MainQuest.vecQuestList, quests);
                break;
            case Finished:
                replace(MainQuest.vecQuestFinish, quests);
                break;
            case Underway:
                // Quests underway are split over two lists; a null record matches neither
                // condition and drops out.
                replace(MainQuest.vecQuestDoing_Main, quests.Where(static quest => quest?.isMain == true));
                replace(MainQuest.vecQuestDoing_Sub, quests.Where(static quest => quest?.isMain == false));
                break;
        }

        // Offered quests don't rebuild the tab, but the marks below are updated for every kind.
        if (list != Offered)
        {
            TabQuest.me?.init();
        }

        MiniMap.updateQuestMarks();
    }

    private static void replace(mVector<MainQuest> list, IEnumerable<MainQuest?> quests)
    {
        list.removeAllElements();
        foreach (var quest in quests)
        {
            list.addElement(quest);
        }
    }
}
