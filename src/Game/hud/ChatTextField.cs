namespace Vardeen.Hud;

public partial class ChatTextField : AvMain
{
    public static bool isShow;

    private static ChatTextField? instance;

    public static ChatTextField gI() => instance ??= new ChatTextField();

    public void keyPressed(int keyCode)
    {
    }
}
