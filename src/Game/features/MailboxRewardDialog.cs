/*
 * Keeps the mails it is given and, while being built, sets MailboxDialog's shared unread count to
 * their number.
 */
namespace Vardeen.Features;

public sealed partial class MailboxRewardDialog : MainDialog
{
    internal readonly MailboxEntry[] mails;

    public MailboxRewardDialog(MailboxEntry[] mails)
    {
        this.mails = mails;
        MailboxDialog.unreadCount = mails.Length;
    }
}
