/*
 * Marks the chosen actor, GameScreen.ObjFocus, with an arrow that shows its life. updatefocus
 * turns the life into a row of the arrow's sheet and leaves it in framefocus, which paintFocus
 * then reads. Both do nothing while no actor is chosen.
 */
namespace Vardeen.Actors;

// The arrow over the chosen actor: the emptier, the less life is left.
public partial class MainObject
{
    private const int FocusRows = 10;

    /// <summary>
    /// Row of the sheet, from 0 for full life to 9 for the least.
    /// </summary>
    private static int framefocus;

    public static void updatefocus()
    {
        if (GameScreen.ObjFocus is not { } actor)
        {
            return;
        }

        // The test of maxHp also guards the division below.
        var isLifeTold = actor.maxHp > 0 && actor.typeObject is not (CAT_MOUNT or CAT_ITEM or CAT_POTION)
            && (!PaintInfoGameScreen.isLevelPoint || Main.isPC);
        // With 55 of 100 the share is 5 and the row 4. Full life gives 10, which is clamped to 9,
        // and so row 0.
        framefocus = isLifeTold ? FocusRows - 1 - (int)Math.Clamp(actor.hp * 10 / actor.maxHp, 0, FocusRows - 1) : 0;
    }

    public static void paintFocus(mGraphics g)
    {
        if (GameScreen.ObjFocus is not { } actor || actor.typeObject == CAT_MOUNT || (PaintInfoGameScreen.isLevelPoint && !Main.isPC))
        {
            return;
        }

        // Pixels added to the arrow's y, so a lower number puts it higher.
        var lift = -1;
        if (actor.typeObject == CAT_MONSTER)
        {
            if (!actor.canFocusMon)
            {
                return;
            }

            lift = actor.typeMonster is 3 or 5 or 8 or 10 ? -12 : -4;
        }

        if (newfocus?.image is { } arrow)
        {
            int width = arrow.getWidth(), height = arrow.getHeight() / FocusRows;
            // The tick bobs the arrow up by 0 to 6 pixels and lets it drop back.
            var arrowY = lift + actor.y + actor.dyWater - actor.hOne - actor.dy - GameCanvas.gameTick % 7 - actor.dyMount - actor.yjum;
            g.drawRegion(newfocus, 0, framefocus * height, width, height, mGraphics.TRANS_NONE, actor.x, arrowY, Middle, mGraphics.isFalse);
        }

        if ((Player.party != null && actor.isParty) || (actor.isShowHP && !Main.isPC))
        {
            actor.paintLife(g, actor.x, actor.y + (actor.typeObject == CAT_NPC ? -actor.hOne - 23 : -64) - actor.dyMount - actor.yjum);
        }
    }
}
