/*
 * Gives test classes a player who is both GameScreen's own and in its list of actors; the shared
 * collection keeps them from running at once, as that state is static.
 */
namespace Vardeen.Support;

/// <summary>A started game with a player in it.</summary>
[Collection("game")]
public abstract class WorldTests : Hands
{
    protected const int Side = LoadMap.wTile;

    protected readonly Player player;

    protected WorldTests()
    {
        GameScreen.player = player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        GameScreen.addPlayer(player);
    }

    /// <summary>
    /// Read anew at each use, so a map set later is seen.
    /// </summary>
    protected static LoadMap map => GameCanvas.loadmap;

    protected static MainObject add(int id, int x, int y, sbyte kind = MainObject.CAT_PLAYER)
    {
        var actor = new MainObject(id, kind, "", x, y);
        GameScreen.addPlayer(actor);
        return actor;
    }
}
