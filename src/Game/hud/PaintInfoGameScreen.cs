namespace Vardeen.Hud;

public partial class PaintInfoGameScreen
{
}
