/*
 * Tells a character how many mails wait on arrival, lists them on request, and hands out their
 * gifts. A request receives one mail or all of them, then gets the remaining list, and last a
 * notice if the bag was full. Mails wait in the character's RewardLog and leave it only once their
 * gift was given.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Rewards;

/// <summary>Mails with something in them. A mail is gone once that was received.</summary>
internal static class MailboxFeature
{
    private const int One = 1, Days = 30;

    public static void register(GameServer server)
    {
        server.services["mailbox"] = list;
        server.onMap(MAILBOX, (visitor, r) =>
        {
            var mails = visitor.character.rewards.mails;
            var isAll = r.readByte() != One;
            var id = isAll ? 0 : r.readLong();
            // Copied into an array because receive removes from the very list that is being
            // filtered.
            var isReceived = receive(visitor, [.. mails.Where(mail => isAll || idOf(visitor, mail) == id)]);
            list(visitor);
            if (!isReceived)
            {
                visitor.player.notice("Hành trang đã đầy.");
            }
        });
        server.arrived += static visitor => visitor.send(MAILBOX, w =>
        {
            w.writeByte(0);
            w.writeInt(visitor.character.rewards.mails.Count);
        });
    }

    /// <summary>
    /// Stops at the first gift that does not fit. If the second of three fails, the first is
    /// received and gone, while the second and third still wait.
    /// </summary>
    private static bool receive(Visitor visitor, Mail[] mails)
    {
        foreach (var mail in mails)
        {
            if (!mail.gift.give(visitor))
            {
                return false;
            }

            visitor.character.rewards.mails.Remove(mail);
        }

        return true;
    }

    /// <summary>
    /// The id is the mail's place in the world's table, not in the character's list, so it stays
    /// the same when other mails are removed.
    /// </summary>
    private static int idOf(Visitor visitor, Mail mail) => Array.IndexOf(visitor.player.server.world.rewards.mails, mail);

    private static void list(Visitor visitor)
    {
        var (mails, items) = (visitor.character.rewards.mails, visitor.player.server.world.items);
        visitor.send(MAILBOX, w =>
        {
            w.writeByte(1);
            w.writeInt(mails.Count);
            w.writeShort(mails.Count);
            foreach (var mail in mails)
            {
                w.writeLong(idOf(visitor, mail));
                w.writeUTF(mail.title);
                w.writeUTF(mail.sender);
                w.writeUTF(mail.content);
                w.writeLong(mail.gift.gold);
                w.writeInt(mail.gift.gems);
                w.writeLong(mail.gift.coin);
                // Both times are taken at the moment of writing, so the second lies 30 days after
                // the listing.
                w.writeLong(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
                w.writeLong(DateTimeOffset.UtcNow.AddDays(Days).ToUnixTimeMilliseconds());
                w.writeShort(mail.gift.things.Length);
                foreach (var item in mail.gift.things)
                {
                    w.writeByte(item.category);
                    w.writeShort(item.id);
                    w.writeInt(item.count);
                    w.writeBoolean(false);
                    w.writeUTF(items.nameOf(item.thing));
                    w.writeShort(items.iconOf(item.thing));
                }
            }
        });
    }
}
