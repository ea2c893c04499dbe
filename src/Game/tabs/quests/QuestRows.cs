/*
 * Lays out the quest rows as heights measured from the top of the scrolled content. The write
 * method computes the whole layout, and questAt and paint only read it, so it has to run again
 * whenever the lists change or another finished quest is chosen. The caller adds the scroll offset
 * before questAt and shifts the canvas before paint.
 */
using System.Text;

namespace Vardeen.Tabs.Quests;

/// <summary>The rows of a list of quests under their headings, with the help for the chosen one of those that are finished.</summary>
internal sealed class QuestRows(int width)
{
    public const int Height = GameCanvas.hCommand;

    private const int Top = 4, NameIndent = 22, HelpIndent = 29;

    /// <summary>
    /// A place in this list is the number by which a quest is chosen. Quests under way stand with
    /// the main ones first, then the others.
    /// </summary>
    public readonly List<(MainQuest quest, int y)> quests = [];

    private readonly List<(string text, int y)> headings = [];
    private string[] help = [];

    /// <summary>Where the button to the map stands, and where everything ends.</summary>
    public int yMap, height;

    /// <summary>
    /// The choice matters only for finished quests, where the help opens below the chosen row and
    /// pushes the later ones down. With 3 lines of help, the next row starts 3 * hText + Height
    /// lower.
    /// </summary>
    public void write(bool isFinished, int chosen)
    {
        quests.Clear();
        headings.Clear();
        help = [];
        var y = Top;
        if (isFinished)
        {
            foreach (var quest in MainQuest.vecQuestFinish)
            {
                quests.Add((quest, y));
                if (quests.Count - 1 == chosen)
                {
                    help = mFont.tahoma_7_white.splitFontArray(quest.strDetailHelp, width - HelpIndent - 2);
                    y += help.Length * GameCanvas.hText;
                }

                y += Height;
            }
        }
        else
        {
            y = add(T.mainQuest, MainQuest.vecQuestDoing_Main, y);
            y = add(T.subQuest, MainQuest.vecQuestDoing_Sub, y);
        }

        // An empty list keeps one row free for the notice that paint writes there.
        y += quests.Count == 0 ? Height : 0;
        yMap = y + Height / 2;
        height = yMap + Height;
    }

    /// <summary>The quest at a height, its help included; -1 where there is none.</summary>
    public int questAt(int y)
    {
        // Heights only grow along the list, so the last row that starts at or above y is the one
        // hit. A point within the help thus belongs to the quest over it, and one above the first
        // row gives -1.
        var at = quests.FindLastIndex(quest => quest.y <= y);
        // Without this test, a tap on the second heading would count for the last main quest.
        var isHeading = headings.Exists(heading => heading.y <= y && y < heading.y + Height);
        return isHeading || y >= yMap ? -1 : at;
    }

    /// <summary>What a quest under way asks for, and how much of it is done.</summary>
    public static string describe(MainQuest quest)
    {
        var text = new StringBuilder(quest.strShortDetail);
        if (quest.typeQuest is MainQuest.Q_NHAT_ITEM or MainQuest.Q_KILL_MONSTER)
        {
            text.Append("\n ").Append(T.mucdohoanthanh);
            // The three arrays run side by side: one target, how many are got and how many are
            // wanted, as in "name: 3/10". Without a name only the numbers are written.
            for (var i = 0; i < quest.mIdQuest.Length; i++)
            {
                var name = targetOf(quest, quest.mIdQuest[i]);
                text.Append("\n ").Append(name == "" ? "" : name + ": ").Append(quest.mQuestGot[i]).Append('/').Append(quest.mtotalQuest[i]);
            }
        }

        return text.ToString();
    }

    public void paint(mGraphics g, int chosen)
    {
        if (quests.Count == 0)
        {
            mFont.tahoma_7_white.drawString(g, T.khongconhiemvu, width / 2, Top + MainTabNew.wOne5, mFont.CENTER, mGraphics.isTrue);
        }

        foreach (var (heading, y) in headings)
        {
            AvMain.Font3dWhite(g, heading, 4, y, mFont.LEFT);
        }

        for (var i = 0; i < quests.Count; i++)
        {
            var (quest, y) = quests[i];
            mFont.tahoma_7b_white.drawString(g, quest.name, NameIndent, y, mFont.LEFT, mGraphics.isTrue);
            if (i == chosen)
            {
                // The mark swings through x = 4, 3, 2 as the ticks pass.
                g.drawRegion(AvMain.imgSelect, 0, 0, 12, 16, mGraphics.TRANS_MIRROR_ROT270, 4 - GameCanvas.gameTick % 3, y, 0, mGraphics.isTrue);
            }
        }

        // The choice may be -1, or the number after the last quest for the map button; neither has
        // a row to hang the help on.
        for (var i = 0; i < help.Length && chosen >= 0 && chosen < quests.Count; i++)
        {
            mFont.tahoma_7_white.drawString(g, help[i], HelpIndent, quests[chosen].y + (i + 1) * GameCanvas.hText, mFont.LEFT, mGraphics.isTrue);
        }
    }

    /// <summary>
    /// Adds a heading with its quests and returns where the next part starts. From y = 4, two
    /// quests stand at 4 + Height and 4 + 2 * Height, and the result is 4 + 3 * Height. An empty
    /// list adds no heading and takes no room.
    /// </summary>
    private int add(string heading, mVector<MainQuest> list, int y)
    {
        if (list.size() == 0)
        {
            return y;
        }

        headings.Add((heading, y));
        foreach (var quest in list)
        {
            y += Height;
            quests.Add((quest, y));
        }

        return y + Height;
    }

    /// <summary>
    /// Gives an empty text when the monster is unknown, the item names have not come yet, or the
    /// number lies outside them.
    /// </summary>
    private static string targetOf(MainQuest quest, int id) => quest.typeQuest == MainQuest.Q_KILL_MONSTER
        ? MainMonster.getCatalogyMonster(id)?.name ?? ""
        : TabQuest.nameItemQuest?.ElementAtOrDefault(id) ?? "";
}
