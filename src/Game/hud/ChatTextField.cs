namespace Vardeen.Hud;

public partial class ChatTextField : AvMain
{
}
