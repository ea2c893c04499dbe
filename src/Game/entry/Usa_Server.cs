namespace Vardeen.Entry;

public static partial class Usa_Server
{
    public static bool isUsa_server;

    public static void setLinkIp()
    {
    }
}
