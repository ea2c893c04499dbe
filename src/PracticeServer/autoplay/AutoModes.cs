namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Hunts that a character has ordered from the server.</summary>
public sealed class AutoModes
{
    public bool huntsBosses { get; set; }
    public bool huntsMonsters { get; set; }

    /// <summary>For how long there has been no boss around.</summary>
    public int stepsWithoutBoss { get; set; }

    public bool isAny => huntsBosses || huntsMonsters;
}
