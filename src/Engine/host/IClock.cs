namespace Vardeen.Host;

public interface IClock
{
    /// <summary>Milliseconds since 1970, UTC, by the machine's clock. The player may set it, and so may the network.</summary>
    long utcMillis { get; }

    /// <summary>The same when the program starts; from then on it only counts up.</summary>
    long steadyMillis { get; }

    /// <summary>Fixed steps run this many times as often as the base rate.</summary>
    float timeScale { get; set; }
}
