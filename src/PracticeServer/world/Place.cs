/*
 * Builds the OBJECT_MOVE message that tells clients where things are: the static show packs a
 * whole collection into one message for one visitor, the other sends a single place to a zone's
 * visitors, and both use the same write, so their records have one layout.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>Where something of a map is, or goes. Clients ask about those whom they don't know yet.</summary>
internal readonly record struct Place(sbyte kind, int id, short x, short y, short template = 0)
{
    private const int PlainMove = 0;

    public static void show(Visitor visitor, IReadOnlyCollection<Place> places)
    {
        if (places.Count > 0)
        {
            visitor.send(OBJECT_MOVE, w =>
            {
                foreach (var place in places)
                {
                    place.write(w);
                }
            });
        }
    }

    public void show(Zone zone, Character? but = null) => zone.tell(OBJECT_MOVE, write, but);

    private void write(myWriter w)
    {
        w.writeByte(kind);
        w.writeShort(template);
        w.writeShort(id);
        w.writeShort(x);
        w.writeShort(y);
        w.writeByte(PlainMove);
    }
}
