namespace Vardeen.Features.Mailbox;

/// <summary>How many mails wait, which the menu of functions shows too.</summary>
public static class MailboxDialog
{
    public static int unreadCount;

    public static void initStatics() => unreadCount = 0;
}
