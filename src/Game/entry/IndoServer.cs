namespace Vardeen.Entry;

/// <summary>The Indonesian edition.</summary>
public static partial class IndoServer
{
    public static bool isIndoSv;

    public static void setLinkIp()
    {
    }
}
