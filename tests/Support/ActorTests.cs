namespace Vardeen.Support;

/// <summary>A fresh game with a map of ten by six free tiles.</summary>
public abstract class ActorTests : PictureTests
{
    protected const int TILE = LoadMap.wTile;

    protected ActorTests()
    {
        MainScreen.cameraMain = new Camera();
        (GameCanvas.w, GameCanvas.h) = (512, 300);
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thánh Gióng", 0, 0);
        TestMap.setMap(10, 6);
    }

    /// <summary>A character in the middle of a tile, counted from 0.</summary>
    protected static Other_Players characterAt(int column, int row) =>
        new(7, MainObject.CAT_PLAYER, "Sơn Tinh", column * TILE + TILE / 2, row * TILE + TILE / 2) { hp = 100, maxHp = 100 };

    protected static int[] endEffects() =>
        [.. Enumerable.Range(0, EffectManager.hiEffects.size()).Select(static i => EffectManager.hiEffects.elementAt(i)).OfType<EffectEnd>().Select(static e => e.typeEffect)];
}
