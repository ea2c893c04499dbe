namespace Vardeen.Actors;

// Finding actors of the scene, and distances between them.
public partial class MainObject
{
    /// <summary>The list in which the actor stands, and the order in which it came there.</summary>
    internal ActorList? scene;
    internal long arrival;

    /// <summary>The actor that came last with this id and kind. People of the server are also found by their own id.</summary>
    public static MainObject? get_Object(int ID, sbyte tem) => GameScreen.Vecplayers.findLast(ID, tem);

    public static MainObject? get_Item_Object(int ID, int typeItem) => GameScreen.Vecplayers.findFirst(ID, typeItem);

    public static MainObject? get_Item_Object(int ID) => GameScreen.Vecplayers.findFirst(ID);

    public static int getDistance(int x, int y, int x2, int y2) => getDistance(x - x2, y - y2);

    public static int getDistance(int x, int y) => CRes.sqrt(x * x + y * y);

    /// <summary>Changes something by which the actor is found, and tells the list where it stands.</summary>
    protected void rename<T>(ref T part, T value)
    {
        scene?.forget(this);
        part = value;
        scene?.note(this);
    }
}
