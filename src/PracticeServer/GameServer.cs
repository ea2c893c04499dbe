using System.Net;
using Vardeen.PracticeServer.People;

namespace Vardeen.PracticeServer;

/// <summary>
/// A small game server for this machine only. Every connection is a <see cref="PlayerSession"/>; what a player asks
/// goes to the handler that its feature registered. Handlers run one at a time, so the world needs no locks of its own.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    public const int DefaultPort = 19130;

    private readonly Dictionary<sbyte, Action<PlayerSession, myReader>> handlers = [];
    private readonly Dictionary<sbyte, Action<PlayerSession>> exceptions = [];
    private readonly HashSet<sbyte> unknown = [];
    private readonly Lock turn = new();
    private readonly List<ITimer> timers = [];
    private readonly WebApplication web;
    private readonly TimeProvider time;

    private GameServer(WebApplication web, TimeProvider time)
    {
        (this.web, this.time) = (web, time);
        Array.ForEach(Features.all, register => register(this));
    }

    public GameWorld world { get; } = GameWorld.load();

    /// <summary>Told of every message before its handler runs, for whoever needs to wait for one.</summary>
    public event Action<PlayerSession, sbyte>? received;

    /// <summary>Told once a message is answered or the world has gone on, to tell players what has changed.</summary>
    public event Action? settled;

    /// <summary>Told of everyone who has come to a zone, or is gone from it.</summary>
    public event Action<Visitor>? arrived, left;

    /// <summary>The world's clock.</summary>
    public long millis => time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>Told of every character that nobody plays any more.</summary>
    public event Action<Character>? retired;

    public string address => web.Urls.First().Replace("http://", "ws://");

    /// <summary>Completes when the process is asked to stop.</summary>
    public Task ended => web.WaitForShutdownAsync();

    /// <summary>Starts listening on the loopback address; port 0 takes a free one. The world lives by the time that it is given.</summary>
    public static async Task<GameServer> start(int port = DefaultPort, TimeProvider? time = null)
    {
        var builder = WebApplication.CreateSlimBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port));
        // A failed start is told to whoever asked for it.
        builder.Logging.SetMinimumLevel(LogLevel.Warning)
            .AddFilter("Vardeen", LogLevel.Information)
            .AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        builder.Services.Configure<HostOptions>(options => options.ShutdownTimeout = TimeSpan.FromSeconds(1));
        var web = builder.Build();
        var server = new GameServer(web, time ?? TimeProvider.System);
        web.UseWebSockets();
        web.Run(server.serve);
        await web.StartAsync();
        return server;
    }

    /// <summary>Answers a command; the reader holds its payload.</summary>
    public void on(sbyte command, Action<PlayerSession, myReader> handler) => handlers[command] = handler;

    /// <summary>Answers the next message of a command once in another way.</summary>
    public void onNext(sbyte command, Action<PlayerSession> answer) => exceptions[command] = answer;

    /// <summary>Answers a command of those who stand on a map. Until a client has arrived, what it reports is of the map before.</summary>
    public void onMap(sbyte command, Action<Visitor, myReader> handler) => on(command, (player, payload) =>
    {
        if (player.visitor is { } visitor)
        {
            handler(visitor, payload);
        }
    });

    /// <summary>What players can make happen by saying a word after a slash, and numbers after it.</summary>
    public Dictionary<string, Action<Visitor, short[]>> words { get; } = [];

    /// <summary>Answers a word, for whoever tries the game, if the numbers after it lie within those that are given.</summary>
    public void onWord(string word, Action<Visitor, short[]> action, params (int least, int most)[] ranges) => words[word] = (visitor, numbers) =>
    {
        foreach (var (number, (least, most)) in numbers.Zip(ranges))
        {
            if (number < least || number > most)
            {
                visitor.notify($"/{word}: {number} không nằm trong khoảng từ {least} đến {most}.");
                return;
            }
        }

        action(visitor, numbers);
    };

    /// <summary>What the client's menus ask for by a word of its own, in place of something said.</summary>
    public Dictionary<string, Action<Visitor>> services { get; } = [];

    /// <summary>Menus that no villager shows: what their entries do, by the number that stands for the villager.</summary>
    public Dictionary<short, Action<Visitor, int, int>> menus { get; } = [];

    /// <summary>Answers such a menu. Features that share a number each look for their own menu of it.</summary>
    public void onMenu(short villager, Action<Visitor, int, int> choose) => menus[villager] = menus.GetValueOrDefault(villager) + choose;

    /// <summary>The connected players. Who comes or goes makes a new list, so that anyone may walk this one.</summary>
    public IReadOnlyList<PlayerSession> online { get; private set; } = [];

    /// <summary>The players who stand on a map.</summary>
    public IEnumerable<Visitor> visitors => online.Select(player => player.visitor).OfType<Visitor>();

    public Visitor? visitorNamed(string name) => visitors.FirstOrDefault(visitor => visitor.character.name == name);

    /// <summary>Somebody in the game, whoever plays them.</summary>
    public Character? characterNamed(string name) => visitorNamed(name)?.character ?? world.botNamed(name) ?? world.society.find(name);

    /// <summary>Whether somebody can answer now.</summary>
    public bool isAround(Character character) => character is Bot || visitorNamed(character.name) != null || world.society.isAround(character);

    /// <summary>Somebody else who can answer a player now; the player is told when there is nobody.</summary>
    public Character? partnerFor(Visitor visitor, string name)
    {
        if (characterNamed(name) is { } other && other != visitor.character && isAround(other))
        {
            return other;
        }

        visitor.notify($"{name} không có trong trò chơi.");
        return null;
    }

    /// <summary>All characters, whoever plays them, those of the highest level first. Each copy of a map has the same bots.</summary>
    public IEnumerable<Character> everyone =>
        world.accounts.Values.SelectMany(static account => account.characters).Concat(world.bots).Concat(world.society.all)
            .DistinctBy(static character => character.name).OrderByDescending(static character => character.level);

    /// <summary>One of the server's own players, from the visitor's map if there is one.</summary>
    public Bot someBot(Visitor visitor) => visitor.zone.bots.FirstOrDefault() ?? world.bots.First();

    /// <summary>Runs something between two messages, such as a change of the world that nobody asked for.</summary>
    public void inTurn(Action action)
    {
        lock (turn)
        {
            action();
            settle();
        }
    }

    /// <summary>Runs something again and again between messages, for as long as the server lives.</summary>
    public void every(TimeSpan period, Action action) =>
        timers.Add(time.CreateTimer(_ => inTurn(() => attempt("A step of the world", action)), null, period, period));

    /// <summary>How many times sooner than in a game whatever is put off happens, for tests that wait for it.</summary>
    public int haste { get; set; } = 1;

    /// <summary>Runs something once between messages, a little later: at that very moment of the world's clock, whoever moves it.</summary>
    public void after(TimeSpan delay, Action action) => Task.Delay(delay / haste, time)
        .ContinueWith(_ => inTurn(() => attempt("Something put off", action)), CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);

    /// <summary>Tells whoever runs the server about something that its world lacks.</summary>
    public void warn(string message) => web.Logger.LogWarning("{message}", message);

    public async ValueTask DisposeAsync()
    {
        timers.ForEach(timer => timer.Dispose());
        foreach (var player in online)
        {
            player.leave();
        }

        await web.StopAsync();
        await web.DisposeAsync();
    }

    private async Task serve(HttpContext context)
    {
        if (!context.WebSockets.IsWebSocketRequest)
        {
            context.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var player = new PlayerSession(this, socket);
        inTurn(() => online = [.. online, player]);
        try
        {
            await player.run(handle);
        }
        finally
        {
            inTurn(() =>
            {
                player.play(null);
                online = [.. online.Where(other => other != player)];
            });
        }
    }

    internal void tellArrival(Visitor visitor) => arrived?.Invoke(visitor);

    internal void tellFarewell(Character character) => retired?.Invoke(character);

    internal void tellDeparture(Visitor visitor) => left?.Invoke(visitor);

    private void settle() => attempt("What comes of it", () => settled?.Invoke());

    private void attempt(string what, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            web.Logger.LogError(error, "{what} failed", what);
        }
    }

    private void handle(PlayerSession player, sbyte command, myReader payload)
    {
        received?.Invoke(player, command);
        lock (turn)
        {
            if (exceptions.Remove(command, out var exception))
            {
                attempt($"Message {command}", () => exception(player));
                return;
            }

            if (!handlers.TryGetValue(command, out var handler))
            {
                if (unknown.Add(command))
                {
                    web.Logger.LogInformation("Nobody answers message {command} yet", command);
                }

                return;
            }

            attempt($"Message {command}", () => handler(player, payload));

            settle();
            if (payload.hasError)
            {
                web.Logger.LogError("Message {command} is shorter than its layout", command);
            }
        }
    }
}
