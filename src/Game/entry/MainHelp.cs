namespace Vardeen.Entry;

public partial class MainHelp
{
}
