/*
 * Keeps and draws the arrow over the actor in GameScreen.ObjFocus. updatefocus turns that actor's
 * life into a row of the arrow's sheet, and paintFocus draws the row and, for some actors, a life
 * bar. The row is static, so there is one arrow for the whole game.
 */
namespace Vardeen.Actors.Labels;

/// <summary>The arrow over the chosen actor and its name: the emptier, the less life is left.</summary>
public static class FocusArrow
{
    private const int FocusRows = 10, Gap = 7;

    private static int framefocus;

    internal static void reset() => framefocus = 0;

    public static void updatefocus()
    {
        if (GameScreen.ObjFocus is not { } actor)
        {
            return;
        }

        var isLifeTold = actor.maxHp > 0 && actor.typeObject is not (MainObject.CAT_MOUNT or MainObject.CAT_ITEM or MainObject.CAT_POTION)
            && (!PaintInfoGameScreen.isLevelPoint || Main.isPC);
        // Full life gives row 0 and none gives row 9: 35 of 100 is 35 * 10 / 100 = 3, so row 6.
        // The clamp is needed because full life yields 10. isLifeTold has already ruled out a
        // maxHp of 0.
        framefocus = isLifeTold ? FocusRows - 1 - (int)Math.Clamp(actor.hp * 10 / actor.maxHp, 0, FocusRows - 1) : 0;
    }

    public static void paintFocus(mGraphics g)
    {
        if (GameScreen.ObjFocus is not { } actor || actor.focusLift() is not { } lift || (PaintInfoGameScreen.isLevelPoint && !Main.isPC))
        {
            return;
        }

        // The button that talks to a player stands in the same place.
        if (MainObject.newfocus?.image is { } arrow && GameScreen.timePaintCmdGiaotiep <= 0)
        {
            int width = arrow.getWidth(), height = arrow.getHeight() / FocusRows;
            var label = PaintInfoGameScreen.isLevelPoint && actor.typeObject != MainObject.CAT_MONSTER ? actor.label.reach + Gap : 0;
            // The tick makes the arrow climb from 0 to 6 pixels and drop back. The label's reach
            // raises it further, so that it clears the text over the actor.
            var arrowY = lift - label + actor.y + actor.dyWater - actor.hOne - actor.dy - GameCanvas.gameTick % 7 - actor.dyMount - actor.yjum;
            g.drawRegion(MainObject.newfocus, 0, framefocus * height, width, height, mGraphics.TRANS_NONE, actor.x, arrowY, MainObject.Middle, mGraphics.isFalse);
        }

        if ((Player.party != null && actor.isParty) || (actor.isShowHP && !Main.isPC))
        {
            LifeBar.paintLife(g, actor, actor.x, actor.y + (actor.typeObject == MainObject.CAT_NPC ? -actor.hOne - 23 : -64) - actor.dyMount - actor.yjum);
        }
    }
}
