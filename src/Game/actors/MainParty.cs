namespace Vardeen.Actors;

/// <summary>The party that the player belongs to.</summary>
public class MainParty
{
    public string nameMain;
    public mVector<ObjectParty> vecPartys = new("MainParty vecPartys");

    public MainParty(string name, short Lv, int idMap, sbyte idarea)
    {
        nameMain = name;
        addObjParty(name, Lv, idMap, idarea);
    }

    public void addObjParty(string name, short Lv, int idMap, sbyte idarea) =>
        vecPartys.addElement(new ObjectParty(name, Lv, idMap, idarea) { hp = 10, maxhp = 10 });

    /// <summary>True once the party has broken up.</summary>
    public bool update() => false;
}
