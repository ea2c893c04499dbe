namespace Vardeen.Features.Mailbox;

/// <summary>The mailbox. Not drawn yet.</summary>
public static class MailboxDialog
{
    public static int unreadCount;

    public static void initStatics() => unreadCount = 0;
}
