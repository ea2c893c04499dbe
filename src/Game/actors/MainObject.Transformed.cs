/*
 * Paints a changed character from the sheet that idImageHenshin names, in one of two layouts. The
 * premium sheet has 8 columns of frames and a row for each Direction; the monster's sheet has 2
 * columns of 3 cells, chosen through mAction and mirrored for facing. Painting the latter also
 * sets wOne and hOne.
 */
namespace Vardeen.Actors;

// Characters that have taken another shape.
public partial class MainObject
{
    private const int PremiumColumns = 8, PremiumRows = 4;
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
    /// All three facings share one array, so a write to one would change the others.
    /// </summary>
    private static int[][] same(int[] cells) => [cells, cells, cells];

    private void paintPremiumHenshin(mGraphics g)
    {
        var sheet = ObjectData.getImagePartMonster(idImageHenshin);
        int width = sheet.w / PremiumColumns, height = sheet.h / PremiumRows;
        // Columns 0 and 1 are rest, 9 ticks each; 2 to 4 walking and 5 to 7 firing, 3 ticks each.
        var column = Action switch
        {
            AC_MOVE => 2 + GameCanvas.gameTick / 3 % 3,
            AC_FIRE => 5 + GameCanvas.gameTick / 3 % 3,
            _ => GameCanvas.gameTick / 9 % 2,
        };
        g.drawRegion(sheet.img, column * width, Direction * height, width, height, mGraphics.TRANS_NONE, x, y + dyWater - dy - yjum, Feet, mGraphics.isFalse);
    }

    private void paintMonsterSheet(mGraphics g)
    {
        var sheet = ObjectData.getImagePartMonster(idImageHenshin);
        if (sheet.img == null)
        {
            return;
        }

        wOne = sheet.w / SheetColumns;
        hOne = sheet.h / SheetRows;
        var action = eye is 2 or 4 ? AC_HIT : Action;
        // Actions beyond the table fall back to standing.
        var cell = mAction[action < mAction.Length ? action : AC_STAND][facingBlock()][frame];
        // Cells count down the columns: cell 4 is column 1, row 1.
        g.drawRegion(sheet.img, cell / SheetRows * wOne, cell % SheetRows * hOne, wOne, hOne, mirror(), x, y + dyWater - dy, Feet, mGraphics.isFalse);
    }
}
