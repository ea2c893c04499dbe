namespace Vardeen.Game.Tests;

/// <summary>Tests that touch the game's static state run one after the other.</summary>
[CollectionDefinition("game", DisableParallelization = true)]
public sealed class GameCollection;
