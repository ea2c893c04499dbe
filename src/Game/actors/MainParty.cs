namespace Vardeen.Actors;

/// <summary>The party that the player belongs to.</summary>
public partial class MainParty
{
    public string nameMain;
    public mVector<ObjectParty> vecPartys = new("MainParty vecPartys");
    public bool isClear;

    public MainParty(string name, short Lv, int idMap, sbyte idarea)
    {
        nameMain = name;
        addObjParty(name, Lv, idMap, idarea);
    }

    public void addObjParty(string name, short Lv, int idMap, sbyte idarea) =>
        vecPartys.addElement(new ObjectParty(name, Lv, idMap, idarea) { hp = 10, maxhp = 10 });

    public void setPos(string name, int x, int y, long hp, long maxhp)
    {
    }

    public void removeObj(string name)
    {
    }

    public bool update() => false;

    public void setIsParty()
    {
    }

    public void setObjParty(MainObject obj)
    {
    }
}
