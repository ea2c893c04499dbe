namespace Vardeen.Features.Events;

/// <summary>What waits for the player's answer: invitations and messages. Not drawn yet.</summary>
public class EventScreen : MainScreen
{
    public static readonly mVector<MainEvent> vecListEvent = new("EventScreen vecListEvent"), vecEventShow = new("EventScreen vecEventShow");

    public static void initStatics()
    {
        vecListEvent.removeAllElements();
        vecEventShow.removeAllElements();
    }

    public void setCaptionCmd()
    {
    }
}
