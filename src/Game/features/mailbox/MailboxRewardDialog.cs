namespace Vardeen.Features.Mailbox;

/// <summary>Mails with something to collect. Not drawn yet: it closes with its first step.</summary>
public sealed class MailboxRewardDialog : MainDialog
{
    internal readonly MailboxEntry[] mails;

    public MailboxRewardDialog(MailboxEntry[] mails)
    {
        this.mails = mails;
        MailboxDialog.unreadCount = mails.Length;
    }
}
