namespace Vardeen.Net;

/// <summary>Where the game servers are.</summary>
public static class ServerAddress
{
    private const int LocalPort = 19130;

    /// <summary>The default server's names and address as server lists write them.</summary>
    private const string DefaultHost = "vardeen.example";
    private const string DefaultSocketHost = "play.vardeen.example";
    private const string DefaultIp = "192.0.2.1";

    private const string BuiltInEndpoint = "wss://" + DefaultSocketHost;

    /// <summary>The default endpoint; the environment variable VARDEEN_SERVER names another one, as a server list would.</summary>
    public static string defaultEndpoint { get; set; } = chosenEndpoint(Environment.GetEnvironmentVariable("VARDEEN_SERVER"));

    internal static string chosenEndpoint(string? chosen) =>
        string.IsNullOrEmpty(chosen) || isDefault(chosen) ? BuiltInEndpoint : of(chosen);

    /// <summary>Turns what a server list or a player wrote into a WebSocket address.</summary>
    public static string of(string? host)
    {
        if (string.IsNullOrEmpty(host))
        {
            return defaultEndpoint;
        }

        if (host.StartsWith("wss://", StringComparison.Ordinal) || host.StartsWith("ws://", StringComparison.Ordinal))
        {
            return host;
        }

        if (host is ['[', .. var inner, ']'])
        {
            host = inner;
        }

        if (host == "localhost")
        {
            return $"ws://{host}:{LocalPort}";
        }

        if (isDefault(host))
        {
            return defaultEndpoint;
        }

        return Uri.CheckHostName(host) switch
        {
            UriHostNameType.IPv4 => $"ws://{host}:{LocalPort}",
            UriHostNameType.IPv6 => $"ws://[{host}]:{LocalPort}",
            _ => "wss://" + host,
        };
    }

    /// <summary>The same as an address to connect to; null when it is none.</summary>
    public static Uri? parse(string? host) =>
        of(host) is var text && Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Host != ""
        && text.LastIndexOf("://", StringComparison.Ordinal) == address.Scheme.Length
            ? address
            : null;

    private static bool isDefault(string host) =>
        host == DefaultIp
        || host.Equals(DefaultHost, StringComparison.OrdinalIgnoreCase)
        || host.Equals(DefaultSocketHost, StringComparison.OrdinalIgnoreCase);
}
