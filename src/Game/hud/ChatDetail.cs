namespace Vardeen.Hud;

public partial class ChatDetail
{
    public const sbyte TYPE_CHAT = 0, TYPE_SERVER = 1;
}
