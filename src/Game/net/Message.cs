namespace Vardeen.Net;

public partial class Message
{
}
