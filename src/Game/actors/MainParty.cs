namespace Vardeen.Actors;

/// <summary>The party that the player belongs to, the leader first.</summary>
public class MainParty
{
    public string nameMain;
    public mVector<ObjectParty> vecPartys = new("MainParty vecPartys");

    /// <summary>The party breaks up with its next step.</summary>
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
        if (find(name) is { } member)
        {
            (member.x, member.y) = (x, y);
            (member.hp, member.maxhp) = (Math.Min(hp, maxhp), maxhp);
        }
    }

    public void removeObj(string name) => find(name)?.isRemove = true;

    /// <summary>True once the party has broken up.</summary>
    public bool update()
    {
        if (isClear)
        {
            vecPartys.removeAllElements();
            return true;
        }

        vecPartys.removeWhere(static member => member.isRemove);
        return false;
    }

    /// <summary>Marks the members among those on the map; of several who share a name, the first.</summary>
    public void setIsParty()
    {
        foreach (var member in vecPartys)
        {
            member.ischeck = false;
        }

        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor.typeObject == MainObject.CAT_PLAYER && actor != GameScreen.player)
            {
                var member = find(actor.name, isUnchecked: true);
                actor.isParty = member != null;
                member?.ischeck = true;
            }
        }
    }

    /// <summary>Marks somebody who has just come, if it is a member.</summary>
    public void setObjParty(MainObject obj) => obj.isParty |= find(obj.name) != null;

    private ObjectParty? find(string name, bool isUnchecked = false)
    {
        foreach (var member in vecPartys)
        {
            if (member.name == name && !(isUnchecked && member.ischeck))
            {
                return member;
            }
        }

        return null;
    }
}
