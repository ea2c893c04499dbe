namespace Vardeen.Shell;

public static class GameMidlet
{
    /// <summary>The client version that the server is told.</summary>
    public const string version = "3.2.1";
}
