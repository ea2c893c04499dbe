namespace Vardeen.PracticeServer.World;

/// <summary>A player who stands on a map and sees what happens there.</summary>
public sealed record Visitor(PlayerSession player, Character character, Zone zone)
{
    public void send(sbyte command, Action<myWriter>? write = null) => player.send(command, write);
}
