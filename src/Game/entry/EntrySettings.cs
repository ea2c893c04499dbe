namespace Vardeen.Entry;

/// <summary>What the operator decides about the way into the game. Environment variables set the rest.</summary>
public static class EntrySettings
{
    public const string WebSite = "https://vardeen.example";
    public const string SupportChat = "https://chat.vardeen.example", SupportChatName = "Chat";

    /// <summary>"en" is the English edition, "id" the Indonesian one, anything else the Vietnamese one.</summary>
    public static string edition => read("VARDEEN_EDITION");

    /// <summary>An account name and password that only restore the web link; off while either is empty.</summary>
    public static string switchUser { get; set; } = read("VARDEEN_SWITCH_USER");

    public static string switchPassword { get; set; } = read("VARDEEN_SWITCH_PASSWORD");

    private static string read(string variable) => Environment.GetEnvironmentVariable(variable) ?? "";
}
