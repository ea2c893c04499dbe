using Vardeen.Tour.Screens;

namespace Vardeen.Tour;

/// <summary>A second player in the same world, for as long as a stage needs them.</summary>
internal sealed class Friend : IDisposable
{
    public readonly Tourist tourist;
    public readonly Ground ground;

    public Friend(Tourist host)
    {
        tourist = host.invite();
        ground = new Ground(tourist);
    }

    public void Dispose() => tourist.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
