namespace Vardeen.Actors;

public partial class MainObject : AvMain
{
}
