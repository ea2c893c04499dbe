namespace Vardeen.Entry;

public partial class SelectCharScreen : MainScreen
{
    public static bool isSelectOk;

    public void setCaptionCmd()
    {
    }
}
