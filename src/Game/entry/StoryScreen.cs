namespace Vardeen.Entry;

public partial class StoryScreen : MainScreen
{
    public static void setTypeStory()
    {
    }
}
