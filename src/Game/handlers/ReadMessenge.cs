namespace Vardeen.Handlers;

public partial class ReadMessenge : AvMain
{
}
