/*
 * Draws a transformed character from a sheet of cells, in one of two layouts. Premium sheets have
 * a row for each Direction and choose the column by action and tick; monster sheets take a cell
 * from mAction. Both methods write the picture's height into hOne, which other painters use to
 * place things above the actor.
 */
namespace Vardeen.Actors.Figures;

/// <summary>Characters that have taken another shape.</summary>
internal static class TransformedFigure
{
    private const int PremiumColumns = 8, PremiumRows = 4;

    /// <summary>A rider up to the crown; there is air above it in the picture.</summary>
    private const int PremiumHeight = 64;

    private const int SheetColumns = 2, SheetRows = 3;

    /// <summary>Cells of a monster's sheet by action, facing (down, up, sideways) and body frame.</summary>
    private static readonly int[][][] mAction =
    [
        same([0, 0, 0, 0, 0, 0, 0, 0, 0]),
        [[0, 0, 0, 1, 1, 1, 2, 2, 2], [1, 1, 1, 0, 0, 0, 2, 2, 2], [2, 2, 2, 0, 0, 0, 1, 1, 1]],
        same([2, 2, 2, 2, 2, 3, 3, 3, 3]),
        same([4, 4, 4, 4, 4, 4, 4, 4, 4]),
        same([4, 4, 4, 4, 4, 4, 4, 4, 4]),
    ];

    /// <summary>
    /// All three facings share one array, so a change to one would show in the others.
    /// </summary>
    private static int[][] same(int[] cells) => [cells, cells, cells];

    public static void paintPremiumHenshin(mGraphics g, MainObject actor, short shape)
    {
        actor.hOne = PremiumHeight;
        var sheet = ObjectData.getImagePartMonster(shape);
        int width = sheet.w / PremiumColumns, height = sheet.h / PremiumRows;
        // Columns 0 and 1 are for rest, 2 to 4 for moving, 5 to 7 for attacking. At tick 7 a
        // moving actor gets 2 + 7 / 3 % 3 = 4.
        var column = actor.Action switch
        {
            MainObject.AC_MOVE => 2 + GameCanvas.gameTick / 3 % 3,
            MainObject.AC_FIRE => 5 + GameCanvas.gameTick / 3 % 3,
            _ => GameCanvas.gameTick / 9 % 2,
        };
        g.drawRegion(sheet.img, column * width, actor.Direction * height, width, height, mGraphics.TRANS_NONE, actor.x, actor.y + actor.dyWater - actor.dy - actor.yjum, MainObject.Feet, mGraphics.isFalse);
    }

    public static void paintMonsterSheet(mGraphics g, MainObject actor, short shape, bool isHit)
    {
        var sheet = ObjectData.getImagePartMonster(shape);
        if (sheet.img == null)
        {
            return;
        }

        actor.wOne = sheet.w / SheetColumns;
        actor.hOne = sheet.h / SheetRows;
        var action = isHit ? MainObject.AC_HIT : actor.Action;
        // An action beyond the table's five rows is shown as standing.
        var cell = mAction[action < mAction.Length ? action : MainObject.AC_STAND][actor.facingBlock()][actor.frame];
        // Cells are counted down each column: cell 4 lies in column 4 / 3 = 1, row 4 % 3 = 1.
        g.drawRegion(sheet.img, cell / SheetRows * actor.wOne, cell % SheetRows * actor.hOne, actor.wOne, actor.hOne, actor.mirror(), actor.x, actor.y + actor.dyWater - actor.dy, MainObject.Feet, mGraphics.isFalse);
    }
}
