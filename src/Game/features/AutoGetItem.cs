namespace Vardeen.Features;

/// <summary>What auto-play picks up.</summary>
public partial class AutoGetItem
{
}
