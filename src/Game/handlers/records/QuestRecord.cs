/*
 * Turns a row of one of three quest lists into a MainQuest. The rows share a head of id, main flag
 * and name, and then each list goes on with its own layout. Offered and finished quests are told
 * apart by nhantra, while those underway branch on their kind. The initializers read from the
 * message as they run, so the order of their lines is the order of the bytes.
 */
namespace Vardeen.Handlers.Records;

/// <summary>A quest as each of the server's three lists tells it.</summary>
internal static class QuestRecord
{
    public static MainQuest? readOffered(myReader r)
    {
        var (id, isMain, name) = readHead(r);
        // The constructor's arguments are evaluated before the initializer, so the villager's byte
        // is read ahead of the texts.
        return new MainQuest(id, isMain, name, idNPCChat: r.readByte())
        {
            nhantra = MainQuest.NHAN,
            strDetailTalk = r.readUTF(),
            typeQuest = r.readByte(),
            strDetailHelp = r.readUTF(),
        };
    }

    public static MainQuest? readFinished(myReader r)
    {
        var (id, isMain, name) = readHead(r);
        return new MainQuest(id, isMain, name, idNPCChat: r.readByte())
        {
            nhantra = MainQuest.TRA,
            strDetailTalk = r.readUTF(),
            strDetailHelp = r.readUTF(),
        };
    }

    /// <summary>Null for a kind that isn't followed.</summary>
    public static MainQuest? readUnderway(myReader r)
    {
        var (id, isMain, name) = readHead(r);
        var kind = r.readByte();
        string summary = r.readUTF(), help = r.readUTF();
        var villager = r.readByte();
        switch (kind)
        {
            case MainQuest.Q_NHAT_ITEM or MainQuest.Q_KILL_MONSTER:
                // A list without targets may end before their number.
                var count = r.available() > 0 ? Math.Min(r.readUnsignedByte(), sbyte.MaxValue) : 0;
                // Each target takes three shorts. They are split below into three arrays that
                // share an index, so entry 0 of each belongs to the same target. A count byte of
                // 200 is held to 127.
                var targets = r.readAll(count, static r => (id: r.readShort(), got: r.readShort(), total: r.readShort()));
                return new MainQuest(id, isMain, name, villager)
                {
                    typeQuest = kind,
                    strShortDetail = summary,
                    strDetailHelp = help,
                    mIdQuest = Array.ConvertAll(targets, static target => target.id),
                    mQuestGot = Array.ConvertAll(targets, static target => target.got),
                    mtotalQuest = Array.ConvertAll(targets, static target => target.total),
                };
            case MainQuest.Q_CHUYEN_DO:
                // This kind brings a second villager byte and another text, which are used instead
                // of the villager and summary read above.
                return new MainQuest(id, isMain, name, idNPCChat: r.readByte()) { typeQuest = kind, strDetailHelp = help, strShortDetail = r.readUTF() };
            default:
                return null;
        }
    }

    private static (short id, bool isMain, string name) readHead(myReader r) => (r.readShort(), r.readBoolean(), r.readUTF());
}
