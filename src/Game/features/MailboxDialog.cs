namespace Vardeen.Features;

public static class MailboxDialog
{
    public static int unreadCount;
}
