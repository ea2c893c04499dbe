namespace Vardeen.World;

public partial class GameScreen
{
    /// <summary>
    /// Paints actors and decorations from back to front. Both lists are in order already. A decoration stands on the lower
    /// edge of its tile, and an actor on that very line is painted over it.
    /// </summary>
    private static void paintByDepth(mGraphics g)
    {
        var items = LoadMap.mItemMap;
        var item = 0;
        foreach (var actor in Vecplayers)
        {
            var depth = actor.y + actor.ysai;
            for (; item < items.size() && items.elementAt(item)!.y + LoadMap.wTile <= depth; item++)
            {
                paintItem(g, items.elementAt(item)!);
            }

            if (!actor.isStop && !actor.isRemove)
            {
                paintActor(g, actor);
            }
        }

        for (; item < items.size(); item++)
        {
            paintItem(g, items.elementAt(item)!);
        }
    }

    private static void paintItem(mGraphics g, MainItemMap item) => Guard.run("Decoration paint", item, g, static (item, g) =>
    {
        if (item.isInScreen())
        {
            item.paint(g);
        }
    });

    private static void paintActor(mGraphics g, MainObject actor) => Guard.run("Actor paint", actor, g, static (actor, g) =>
    {
        if (MainObject.isInScreen(actor))
        {
            actor.paint(g);
        }
    });
}
