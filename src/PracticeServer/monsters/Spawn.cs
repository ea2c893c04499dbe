namespace Vardeen.PracticeServer.Monsters;

/// <summary>
/// Monsters of a kind as a map's file places them: one at each tile. A boss is a spawn of its own. With a route, the
/// server leads it from its tile on; an owner's name stands over what somebody escorts. A challenge waits for its digits. A dummy never strikes back.
/// </summary>
public sealed record Spawn(short kind, int[][] at, bool isBoss = false, int[][]? route = null, string owner = "", bool isChallenge = false, bool isDummy = false);
