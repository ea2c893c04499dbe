namespace Vardeen.Hud;

// Maps with rules of their own.
public partial class PaintInfoGameScreen
{
    public bool isMapArena(int idMap) => idMap is >= 53 and <= 61;

    /// <summary>Arenas where the teams defend a house.</summary>
    public bool ismapHouse(int idMap) => idMap is 54 or 56 or 58 or 60;

    /// <summary>The player stands before a besieged castle.</summary>
    public bool isMapchienthanh() => GameCanvas.loadmap.idMap is >= 83 and <= 87;
}
