namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Modes of auto-play that the server switches.</summary>
public sealed class AutoModes
{
    public bool huntsBosses { get; set; }
    public bool huntsMonsters { get; set; }
    public bool climbsTower { get; set; }
    public bool leadsCart { get; set; }
}
