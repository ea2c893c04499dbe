namespace Vardeen.Game.Tests.World;

/// <summary>A started game with a player in it, and maps made of letters.</summary>
[Collection("game")]
public abstract class WorldTests : Hands
{
    protected const int Side = LoadMap.wTile;

    protected readonly Player player;

    protected WorldTests()
    {
        machine.files.packaged["res/tile_map_info_0"] = [3, 5];
        GameScreen.player = player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        GameScreen.addPlayer(player);
    }

    protected static LoadMap map => GameCanvas.loadmap;

    /// <summary>Tiles by digits, row by row.</summary>
    protected static sbyte[] tiles(int set, params string[] rows) =>
        [(sbyte)rows[0].Length, (sbyte)rows.Length, (sbyte)set, .. rows.SelectMany(row => row).Select(digit => (sbyte)(digit - '0'))];

    protected static MainObject add(int id, int x, int y, sbyte kind = MainObject.CAT_PLAYER)
    {
        var actor = new MainObject(id, kind, "", x, y);
        GameScreen.addPlayer(actor);
        return actor;
    }
}
