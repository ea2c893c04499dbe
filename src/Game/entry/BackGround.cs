namespace Vardeen.Entry;

public partial class BackGround
{
    public static void LoadBackGround()
    {
    }
}
