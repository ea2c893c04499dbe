namespace Vardeen.Entry;

public partial class StoryScreen : MainScreen
{
    public void setContent()
    {
    }

    public static void setTypeStory()
    {
    }
}
