namespace Vardeen.Actors.People;

/// <summary>Somebody's mark on the small map.</summary>
public class NPCMini(int ID, int x, int y)
{
    public int ID = ID, x = x, y = y, type;
}
