namespace Vardeen.Actors;

/// <summary>A member of the player's party, with what the server last told of it.</summary>
public class ObjectParty(string name, short Lv, int idMap, sbyte idArea)
{
    public short Lv = Lv;
    public string name = name;
    public sbyte idArea = idArea;
    public int x, y, idMap = idMap;
    public long hp, maxhp;

    /// <summary>Left the party; the list drops it at its next step.</summary>
    public bool isRemove;

    /// <summary>Already matched to an actor while the scene is marked.</summary>
    public bool ischeck = true;
}
