namespace Vardeen.Actors;

// Finding actors of the scene, and distances between them.
public partial class MainObject
{
    /// <summary>The actor that came last with this id and kind. People of the server are also found by their own id.</summary>
    public static MainObject? get_Object(int ID, sbyte tem)
    {
        for (var i = GameScreen.Vecplayers.size() - 1; i >= 0; i--)
        {
            if (GameScreen.Vecplayers.elementAt(i) is { } actor
                && (tem == CAT_NPC && actor.getIDnpc() == ID || actor.typeObject == tem && actor.ID == ID))
            {
                return actor;
            }
        }

        return null;
    }

    public static MainObject? get_Item_Object(int ID, int typeItem)
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor.typeObject == typeItem && actor.ID == ID)
            {
                return actor;
            }
        }

        return null;
    }

    public static MainObject? get_Item_Object(int ID)
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor.ID == ID)
            {
                return actor;
            }
        }

        return null;
    }

    public static int getDistance(int x, int y, int x2, int y2) => getDistance(x - x2, y - y2);

    public static int getDistance(int x, int y) => CRes.sqrt(x * x + y * y);
}
