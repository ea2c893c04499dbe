namespace Vardeen.Host;

public interface IClock
{
    /// <summary>Milliseconds since 1970, UTC.</summary>
    long utcMillis { get; }

    /// <summary>Fixed steps run this many times as often as the base rate.</summary>
    float timeScale { get; set; }
}
