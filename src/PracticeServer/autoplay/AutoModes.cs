namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Hunts that a character has ordered from the server.</summary>
public sealed class AutoModes
{
    public bool huntsBosses { get; set; }
    public bool huntsMonsters { get; set; }

    public bool isAny => huntsBosses || huntsMonsters;
}
