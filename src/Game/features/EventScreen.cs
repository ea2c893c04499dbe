/*
 * Keeps two event lists that are static, so all EventScreen instances share their contents.
 */
namespace Vardeen.Features;

public partial class EventScreen : MainScreen
{
    public static readonly mVector<MainEvent> vecListEvent = new("EventScreen vecListEvent"), vecEventShow = new("EventScreen vecEventShow");

    public void setCaptionCmd()
    {
    }
}
