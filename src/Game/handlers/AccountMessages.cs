/*
 * Reads server messages about automation, cooldowns, stored settings, class changes, forms, mail
 * and gift codes. A handler takes the fields from the message's reader in wire order, then sets
 * shared static state or replaces GameCanvas.currentDialog. The order of the reads is the format
 * itself: a read that is moved or dropped shifts everything after it. Lists arrive row by row and
 * are turned into parallel arrays, in which one index describes one row.
 */
namespace Vardeen.Handlers;

/// <summary>The small messages about the account and the offers that open a dialog of their own.</summary>
internal static class AccountMessages
{
    private const int CartHealer = 3;

    public static void readAutoPermissions(Message message)
    {
        var r = message.reader();
        Player.isAutoTSBossLockAutoFire = r.readByte() == 1;
        Player.isAutoTSQuai = r.readByte() == 1;
        // This byte is read only to keep the position. The permission set on the next line is off
        // whatever the server sends.
        r.readByte();
        Player.isAutoTSPlayer = false;
        Player.isAutoVuotThap = r.readByte() == 1;
        Player.isAutoTSAdmin = r.readByte() == 1;
        Player.isAutoKeoXe = r.readByte() == 1;
        Player.autoKeoXeRole = r.readByte();
        // Role 3 alone switches buffing on; with another role, or without the permission,
        // isAutoBuff keeps its value.
        if (Player.isAutoKeoXe && Player.autoKeoXeRole == CartHealer)
        {
            Player.isAutoBuff = 1;
        }

        if (Player.isAutoTSBossLockAutoFire)
        {
            Player.fight.turnOn();
        }
    }

    /// <summary>A settings record that the server keeps.</summary>
    public static void Save_RMS_Server(Message message)
    {
        var r = message.reader();
        var id = r.readByte();
        var length = r.readShort();
        // A length of zero or less gives null, which is still handed on below as the content of
        // this record.
        var data = length > 0 ? r.readBytes(length) : null;
        if (r.hasError)
        {
            Machine.log.error($"Settings record {id} was cut short");
            return;
        }

        MainRMS.setLoadRMS(id, data);
    }

    public static void readSkillCooldown(Message message)
    {
        var r = message.reader();
        // Unsigned, so that skill numbers from 128 to 255 do not turn negative.
        var skill = r.readUnsignedByte();
        Player.setServerCoolDown(skill, r.readInt());
    }

    public static void readClassChange(Message message) =>
        GameCanvas.currentDialog = new ClassChangeDialog(message.reader().readLong());

    public static void readHenshin(Message message)
    {
        var r = message.reader();
        var count = r.readUnsignedByte();
        // The active form stands between the count and the rows, so the count has to be kept until
        // the rows are read.
        var active = r.readShort();
        var forms = r.readAll(count, r => (id: r.readShort(), owned: r.readBoolean(), fragments: r.readShort()));
        GameCanvas.currentDialog = new HenshinDialog(
            [.. forms.Select(f => f.id)], [.. forms.Select(f => f.owned)], [.. forms.Select(f => f.fragments)], active);
    }

    public static void readMailbox(Message message)
    {
        var r = message.reader();
        var mode = r.readByte();
        // The unread count is taken in every mode. Mode 0 ends there, and the mails follow only in
        // the other modes.
        MailboxDialog.unreadCount = r.readInt();
        if (mode != 0)
        {
            GameCanvas.currentDialog = new MailboxRewardDialog(r.readAll(r.readUnsignedShort(), readMail));
        }
    }

    private static MailboxEntry readMail(myReader r)
    {
        // Initializers run from top to bottom, so the order of these lines is the order on the
        // wire and must not be tidied.
        var mail = new MailboxEntry
        {
            id = r.readLong(),
            title = r.readName(),
            sender = r.readName(),
            content = r.readUTF(),
            gold = r.readLong(),
            gems = r.readInt(),
            coin = r.readLong(),
            createdAt = r.readLong(),
            expiresAt = r.readLong(),
        };
        // The attachments belong to this mail and must be read to their end here, because the next
        // mail starts right behind them.
        var items = r.readAll(r.readUnsignedShort(), r => (
            category: r.readByte(), id: r.readShort(), quantity: r.readInt(), locked: r.readBoolean(), name: r.readName(), icon: r.readShort()));
        mail.categories = [.. items.Select(i => i.category)];
        mail.itemIds = [.. items.Select(i => i.id)];
        mail.quantities = [.. items.Select(i => i.quantity)];
        mail.locked = [.. items.Select(i => i.locked)];
        mail.itemNames = [.. items.Select(i => i.name)];
        mail.iconIds = [.. items.Select(i => i.icon)];
        return mail;
    }

    public static void readGiftcodeCatalog(Message message)
    {
        var r = message.reader();
        GameCanvas.currentDialog = new GiftcodeCatalogDialog(r.readAll(r.readUnsignedShort(), readGiftcode));
    }

    private static GiftcodeCatalogEntry readGiftcode(myReader r)
    {
        // As with a mail, the assignments consume the reader in the order written; the rewards
        // follow after the condition.
        var entry = new GiftcodeCatalogEntry
        {
            code = r.readUTF(),
            title = r.readUTF(),
            description = r.readUTF(),
            gold = r.readLong(),
            gems = r.readInt(),
            requiredLevel = r.readInt(),
            needActive = r.readBoolean(),
            eligible = r.readBoolean(),
            condition = r.readUTF(),
        };
        // A reward has its icon before its quantity; a mail's attachment has it last.
        var rewards = r.readAll(r.readUnsignedShort(), r => (
            category: r.readByte(), id: r.readShort(), icon: r.readShort(), quantity: r.readInt(), name: r.readName()));
        entry.categories = [.. rewards.Select(i => i.category)];
        entry.itemIds = [.. rewards.Select(i => i.id)];
        entry.iconIds = [.. rewards.Select(i => i.icon)];
        entry.quantities = [.. rewards.Select(i => i.quantity)];
        entry.itemNames = [.. rewards.Select(i => i.name)];
        return entry;
    }
}
