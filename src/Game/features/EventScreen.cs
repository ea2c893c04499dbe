namespace Vardeen.Features;

public partial class EventScreen : MainScreen
{
    public void setCaptionCmd()
    {
    }
}
