namespace Vardeen.Actors;

public partial class Player : MainObject
{
}
