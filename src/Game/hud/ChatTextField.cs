namespace Vardeen.Hud;

/// <summary>The line in which the player types what to say. It can't be shown yet.</summary>
public class ChatTextField : AvMain
{
    public static bool isShow;

    private static ChatTextField? instance;

    public static void initStatics()
    {
        isShow = false;
        instance = null;
    }

    public static ChatTextField gI() => instance ??= new ChatTextField();

    /// <summary>Shows or hides the field. It can't be shown yet, and would take every key and tap.</summary>
    public static void toggle()
    {
    }

    public void keyPressed(int keyCode)
    {
    }
}
