namespace Vardeen.Requests;

/// <summary>One web request at a time, beside the game connection. Its text goes to a command; a failure is an empty text.</summary>
public static class HttpRequester
{
    /// <summary>Made with the first request: the game's start has no time for it.</summary>
    private static readonly Lazy<HttpClient> client = new(static () => new HttpClient());

    private static Task<string>? www;
    private static iCommand? h;

    public static void initStatics()
    {
        www = null;
        h = null;
    }

    /// <summary>Starts a request; one still pending is forgotten.</summary>
    public static void connectHTTP(string link, iCommand command)
    {
        www = Task.Run(() => client.Value.GetStringAsync(link));
        h = command;
    }

    /// <summary>Call on every fixed step.</summary>
    public static void update()
    {
        if (www is not { IsCompleted: true } done)
        {
            return;
        }

        www = null;
        h?.perform(done.IsCompletedSuccessfully ? done.Result : "");
    }
}
