namespace Vardeen.Text;

public partial class T
{
}
