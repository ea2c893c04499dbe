namespace Vardeen.Hud;

public partial class MsgChat : AvMain
{
}
