using Vardeen.PracticeServer;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Tests of the practice server alone, told from what it sends. They need no game, and run side by side.</summary>
public abstract class WireTests : IAsyncLifetime
{
    protected GameServer server = null!;

    public virtual async Task InitializeAsync() => server = await GameServer.start(port: 0);

    public virtual async Task DisposeAsync() => await server.DisposeAsync();
}
