namespace Vardeen.World;

public partial class GameScreen : MainScreen
{
}
