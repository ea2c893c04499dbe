namespace Vardeen.Hud;

public partial class ChatDetail
{
    public const sbyte TYPE_SERVER = 1;
}
