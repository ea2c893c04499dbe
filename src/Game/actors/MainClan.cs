namespace Vardeen.Actors;

/// <summary>A clan, as its members carry it.</summary>
public partial class MainClan
{
    public long coin;
    public int gold;
}
