namespace Vardeen.Actors;

// Characters that have taken another shape.
public partial class MainObject
{
    private const int PREMIUM_COLUMNS = 8, PREMIUM_ROWS = 4;
    private const int SHEET_COLUMNS = 2, SHEET_ROWS = 3;

    /// <summary>Cells of a monster's sheet by action, facing (down, up, sideways) and body frame.</summary>
    private static readonly int[][][] mAction =
    [
        same([0, 0, 0, 0, 0, 0, 0, 0, 0]),
        [[0, 0, 0, 1, 1, 1, 2, 2, 2], [1, 1, 1, 0, 0, 0, 2, 2, 2], [2, 2, 2, 0, 0, 0, 1, 1, 1]],
        same([2, 2, 2, 2, 2, 3, 3, 3, 3]),
        same([4, 4, 4, 4, 4, 4, 4, 4, 4]),
        same([4, 4, 4, 4, 4, 4, 4, 4, 4]),
    ];

    private static int[][] same(int[] cells) => [cells, cells, cells];

    private void paintPremiumHenshin(mGraphics g)
    {
        var sheet = ObjectData.getImagePartMonster(idImageHenshin);
        int width = sheet.w / PREMIUM_COLUMNS, height = sheet.h / PREMIUM_ROWS;
        var column = Action switch
        {
            AC_MOVE => 2 + GameCanvas.gameTick / 3 % 3,
            AC_FIRE => 5 + GameCanvas.gameTick / 3 % 3,
            _ => GameCanvas.gameTick / 9 % 2,
        };
        g.drawRegion(sheet.img, column * width, Direction * height, width, height, mGraphics.TRANS_NONE, x, y + dyWater - dy - yjum, FEET, mGraphics.isFalse);
    }

    private void paintMonsterSheet(mGraphics g)
    {
        var sheet = ObjectData.getImagePartMonster(idImageHenshin);
        if (sheet.img == null)
        {
            return;
        }

        wOne = sheet.w / SHEET_COLUMNS;
        hOne = sheet.h / SHEET_ROWS;
        var action = eye is 2 or 4 ? AC_HIT : Action;
        var cell = mAction[action < mAction.Length ? action : AC_STAND][facingBlock()][frame];
        g.drawRegion(sheet.img, cell / SHEET_ROWS * wOne, cell % SHEET_ROWS * hOne, wOne, hOne, mirror(), x, y + dyWater - dy, FEET, mGraphics.isFalse);
    }
}
