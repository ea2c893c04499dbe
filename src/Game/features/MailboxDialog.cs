namespace Vardeen.Features;

/// <summary>The mailbox. Not drawn yet.</summary>
public static class MailboxDialog
{
    public static int unreadCount;
}
