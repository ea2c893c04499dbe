namespace Vardeen.World;

/// <summary>
/// Everyone on the map, and an index that finds them by kind and id. It follows whoever is renamed after being added;
/// of several who share kind and id, the order in which they came counts, whatever the list's own order is.
/// </summary>
public sealed class ActorList(string name) : mVector<MainObject>(name)
{
    private const sbyte LastKind = MainObject.CAT_MOUNT;

    private readonly Dictionary<(int kind, int id), List<MainObject>> index = [];
    private long arrivals;

    /// <summary>Who came last with this id and kind. People of the server also answer to the number they give for talks.</summary>
    public MainObject? findLast(int id, int kind) => index.TryGetValue((kind, id), out var found) ? found[^1] : null;

    /// <summary>Who came first with this very id and kind.</summary>
    public MainObject? findFirst(int id, int kind)
    {
        if (index.TryGetValue((kind, id), out var found))
        {
            foreach (var actor in found)
            {
                if (actor.ID == id && actor.typeObject == kind)
                {
                    return actor;
                }
            }
        }

        return null;
    }

    /// <summary>Who came first with this id, of any kind.</summary>
    public MainObject? findFirst(int id)
    {
        MainObject? first = null;
        for (var kind = 0; kind <= LastKind; kind++)
        {
            if (findFirst(id, kind) is { } actor && (first == null || actor.arrival < first.arrival))
            {
                first = actor;
            }
        }

        return first;
    }

    public override void addElement(MainObject? actor)
    {
        base.addElement(actor);
        enter(actor);
    }

    public override void insertElementAt(MainObject? actor, int index)
    {
        base.insertElementAt(actor, index);
        enter(actor);
    }

    public override void setElementAt(MainObject? actor, int index)
    {
        var replaced = elementAt(index);
        base.setElementAt(actor, index);
        if (index < size())
        {
            leave(replaced);
            enter(actor);
        }
    }

    public override void removeElementAt(int index)
    {
        var removed = elementAt(index);
        base.removeElementAt(index);
        leave(removed);
    }

    public override void removeAllElements()
    {
        foreach (var actor in this)
        {
            actor.scene = null;
        }

        base.removeAllElements();
        index.Clear();
        arrivals = 0;
    }

    /// <summary>Takes an actor into the index, under what it is called now.</summary>
    internal void note(MainObject actor)
    {
        var own = (actor.typeObject, actor.ID);
        if (actor.isNamedById)
        {
            note(own, actor);
        }

        if (talkKey(actor) is { } talk && talk != own)
        {
            note(talk, actor);
        }
    }

    internal void forget(MainObject actor)
    {
        forget((actor.typeObject, actor.ID), actor);
        if (talkKey(actor) is { } talk)
        {
            forget(talk, actor);
        }
    }

    private static (int kind, int id)? talkKey(MainObject actor) => actor.isNPC() ? (MainObject.CAT_NPC, actor.getIDnpc()) : null;

    private void note((int kind, int id) key, MainObject actor)
    {
        if (!index.TryGetValue(key, out var found))
        {
            index[key] = found = [];
        }

        var place = found.Count;
        while (place > 0 && found[place - 1].arrival > actor.arrival)
        {
            place--;
        }

        found.Insert(place, actor);
    }

    private void forget((int kind, int id) key, MainObject actor)
    {
        if (index.TryGetValue(key, out var found) && found.Remove(actor) && found.Count == 0)
        {
            index.Remove(key);
        }
    }

    private void enter(MainObject? actor)
    {
        if (actor is { scene: null })
        {
            actor.scene = this;
            actor.arrival = ++arrivals;
            note(actor);
        }
    }

    private void leave(MainObject? actor)
    {
        if (actor != null && actor.scene == this && !contains(actor))
        {
            forget(actor);
            actor.scene = null;
        }
    }
}
