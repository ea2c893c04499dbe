namespace Vardeen.Actors;

// Where an actor stands among the others, and who is near or in view.
public partial class MainObject
{
    private const int Near = 30;

    /// <summary>The list in which the actor stands, and the order in which it came there.</summary>
    internal ActorList? scene;
    internal long arrival;

    /// <summary>The actor that came last with this id and kind. People of the server are also found by their own id.</summary>
    public static MainObject? get_Object(int ID, sbyte tem) => GameScreen.Vecplayers.findLast(ID, tem);

    public static MainObject? get_Item_Object(int ID, int typeItem) => GameScreen.Vecplayers.findFirst(ID, typeItem);

    public static MainObject? get_Item_Object(int ID) => GameScreen.Vecplayers.findFirst(ID);

    public static int getDistance(int x, int y, int x2, int y2) => getDistance(x - x2, y - y2);

    public static int getDistance(int x, int y) => CRes.sqrt(x * x + y * y);

    public static bool isInScreen(MainObject obj)
    {
        var camera = MainScreen.cameraMain;
        return obj.x >= camera.xCam - obj.wOne && obj.x <= camera.xCam + GameCanvas.w + obj.wOne
            && obj.y >= camera.yCam - obj.hOne && obj.y <= camera.yCam + GameCanvas.h + 3 * obj.hOne / 2;
    }

    public bool setIsInScreen(int x, int y, int wOne, int hOne)
    {
        var camera = MainScreen.cameraMain;
        return x >= camera.xCam - wOne && x <= camera.xCam + wOne + GameCanvas.w
            && y >= camera.yCam - hOne / 2 && y <= camera.yCam + 3 * hOne / 2 + GameCanvas.h;
    }

    /// <summary>The other characters that stand close by.</summary>
    public mVector<MainObject> vectorObjectNear()
    {
        var near = new mVector<MainObject>("MainObject vec");
        for (var i = 0; i < GameScreen.Vecplayers.size(); i++)
        {
            if (GameScreen.Vecplayers.elementAt(i) is { typeObject: CAT_PLAYER } other && other != this && other != GameScreen.player && !other.isNPC()
                && getDistance(x, y, other.x, other.y - other.hOne / 2) <= Near)
            {
                near.addElement(other);
            }
        }

        return near;
    }

    /// <summary>Changes something by which the actor is found, and tells the list where it stands.</summary>
    protected void rename<T>(ref T part, T value)
    {
        scene?.forget(this);
        part = value;
        scene?.note(this);
    }
}
