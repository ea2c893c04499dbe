/*
 * Draws actors whose picture is a vertical strip of equal frames; paintObject calls paintStrip
 * first because the life bar is placed by the wOne and hOne written there.
 */
namespace Vardeen.Actors.Figures;

/// <summary>Actors that have a strip of frames instead of a body.</summary>
public static class StripFigure
{
    private const int StepsOfFrame = 7;

    public static void paintObject(mGraphics g, MainObject actor)
    {
        paintStrip(g, actor);
        if (PaintInfoGameScreen.isLevelPoint || actor != GameScreen.ObjFocus)
        {
            actor.paintName(g, 0);
        }

        if (actor.maxHp > 0)
        {
            LifeBar.paintStripLife(g, actor, actor.x - actor.wOne / 2 + 10, actor.y - actor.hOne - 8);
        }
    }

    /// <summary>Paints the picture alone, and learns its size.</summary>
    public static void paintStrip(mGraphics g, MainObject actor)
    {
        if (actor.villager.imageId == -1)
        {
            return;
        }

        var strip = ObjectData.getImagePartNPC((short)actor.villager.imageId);
        if (strip.img != null)
        {
            // A frame stays for 7 ticks: with 4 frames at tick 16, 16 / 7 % 4 = 2 shows the third.
            // With numFrame at 0 the whole strip is one picture, and nothing is divided by zero.
            int frames = actor.villager.numFrame, shown = frames > 0 ? GameCanvas.gameTick / StepsOfFrame % frames : 0;
            actor.wOne = strip.w;
            actor.hOne = frames > 0 ? strip.h / frames : strip.h;
            g.drawRegion(strip.img, 0, shown * actor.hOne, actor.wOne, actor.hOne, mGraphics.TRANS_NONE, actor.x, actor.y, MainObject.Feet, mGraphics.isFalse);
        }
    }
}
