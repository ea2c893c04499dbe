using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Goods;

/// <summary>
/// Somewhere to keep things, each kind in a place of its own. Clients know equipment by a serial number, which a piece
/// gets where it comes to lie.
/// </summary>
public abstract class Store
{
    private const int WholeList = 0, AddOrReplace = 1, Remove = 2, Nothing = 3;
    private const int MostPieces = 128;

    private static readonly sbyte[] categories = [ActorKind.Equipment, ActorKind.Potion, ActorKind.Material, ActorKind.QuestItem];

    private readonly List<Thing> order = [];
    private readonly Dictionary<Thing, short> counts = [];
    private int lastSerial = -1;

    public abstract int places { get; }

    public IReadOnlyList<Thing> things => order;

    public short count(Thing thing) => counts.GetValueOrDefault(thing);

    public Thing? find(int category, int id) => order.Find(thing => thing.category == category && thing.ownedId == id);

    /// <summary>Each piece of equipment needs a place of its own, however like another it is.</summary>
    public bool hasRoomFor(Thing thing) => order.Count < places || (thing.category != ActorKind.Equipment && counts.ContainsKey(thing));

    /// <summary>Whether several different things find a place together, once some places are free again.</summary>
    public bool hasRoomForAll(IEnumerable<Thing> things, int freed = 0) =>
        order.Count - freed + things.Count(thing => thing.category == ActorKind.Equipment || !counts.ContainsKey(thing)) <= places;

    /// <summary>How many places are free again once so much is taken out.</summary>
    public int freedBy(params (Thing thing, int count)[] taken) => taken.Count(one => count(one.thing) is > 0 and var kept && kept <= one.count);

    /// <summary>Puts things in, or takes them out with a negative count. Tells under which serial they lie.</summary>
    public Thing put(Thing thing, int count = 1)
    {
        if (thing.category == ActorKind.Equipment && count > 0)
        {
            thing = thing with { serial = freeSerial() };
        }

        var rest = count + this.count(thing);
        if (rest <= 0)
        {
            counts.Remove(thing);
            order.Remove(thing);
            return thing;
        }

        if (!counts.ContainsKey(thing))
        {
            order.Add(thing);
        }

        counts[thing] = (short)Math.Min(rest, short.MaxValue);
        return thing;
    }

    /// <summary>Puts things in and tells the player.</summary>
    public void put(PlayerSession player, Thing thing, int count = 1)
    {
        thing = put(thing, count);
        if (this.count(thing) == 0)
        {
            send(player, Remove, thing.category, w =>
            {
                w.writeByte(thing.category);
                w.writeShort(thing.ownedId);
            });
            return;
        }

        send(player, AddOrReplace, thing.category, w =>
        {
            w.writeByte(thing.category);
            write(w, player.server.world.items, thing);
        });
    }

    /// <summary>Something becomes of a piece that stays where it lies.</summary>
    public Thing change(PlayerSession player, Thing piece, Thing now)
    {
        if (order.IndexOf(piece) is >= 0 and var place)
        {
            order[place] = now;
            counts.Remove(piece);
            counts[now] = 1;
            send(player, AddOrReplace, now.category, w =>
            {
                w.writeByte(now.category);
                write(w, player.server.world.items, now);
            });
        }

        return now;
    }

    public void show(PlayerSession player)
    {
        foreach (var category in categories)
        {
            var things = order.FindAll(thing => thing.category == category);
            send(player, WholeList, category, w =>
            {
                w.writeByte(category);
                w.writeByte(things.Count);
                things.ForEach(thing => write(w, player.server.world.items, thing));
            });
        }
    }

    /// <summary>Tells what stands above every list, such as the money.</summary>
    public void showHead(PlayerSession player) => send(player, Nothing, 0, static _ => { });

    protected abstract void send(PlayerSession player, int action, int category, Action<myWriter> write);

    /// <summary>The number that was free for longest: what a client asks late still means the piece that has gone, and no other.</summary>
    private short freeSerial()
    {
        do
        {
            lastSerial = (lastSerial + 1) % MostPieces;
        }
        while (find(ActorKind.Equipment, lastSerial) != null);

        return (short)lastSerial;
    }

    private void write(myWriter w, ItemTables tables, Thing thing)
    {
        if (thing.category == ActorKind.Equipment)
        {
            writeEquipment(w, tables, thing);
            return;
        }

        w.writeShort(thing.id);
        if (thing.category == ActorKind.QuestItem)
        {
            w.writeUTF(tables.nameOf(thing));
        }

        w.writeShort(count(thing));
        w.writeBoolean(tables.isSaleable(thing));
        w.writeBoolean(thing.isTradeable);
    }

    /// <summary>What every description of a piece of equipment begins with.</summary>
    public static void writePiece(myWriter w, ItemTables tables, Thing thing)
    {
        w.writeUTF(tables.nameOf(thing));
        w.writeByte(tables.wearerOf(thing));
        w.writeShort(thing.serial);
        w.writeByte(thing.id);
        w.writeShort(tables.iconOf(thing));
        w.writeByte(thing.tier);
        w.writeShort(tables.pieces.levelOf(thing));
        w.writeByte(thing.colour);
    }

    public static void writeEquipment(myWriter w, ItemTables tables, Thing thing)
    {
        writePiece(w, tables, thing);
        w.writeByte(1);
        w.writeByte(1);
        writeAttributes(w, tables, thing);
        // No time limit, no lock.
        w.writeInt(0);
        w.writeByte(0);
        w.writeByte(0);
        w.writeByte(0);
    }

    public static void writeAttributes(myWriter w, ItemTables tables, Thing thing, params (byte id, long value)[] further)
    {
        var socket = (byte)Array.FindIndex(tables.attributes, static attribute => attribute.display == AttributeEntry.Socket);
        var sockets = (thing.sockets ?? []).Select(gem => (socket, (long)gem));
        var attributes = tables.pieces.attributesOf(thing).Concat(sockets).Concat(further).ToList();
        w.writeByte(attributes.Count);
        foreach (var (id, value) in attributes)
        {
            w.writeByte(id);
            w.writeLong(value);
        }
    }
}
