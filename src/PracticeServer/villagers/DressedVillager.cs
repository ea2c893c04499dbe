/*
 * Describes a seller and their stall to a client in one message: positions, stall frames, texts,
 * clothes, the picture itself and the order in which its frames play. The caller supplies the
 * StallLook that belongs to the picture and the client's zoom, which selects the picture's size.
 */
using Vardeen.PracticeServer.Pictures;

namespace Vardeen.PracticeServer.Villagers;

/// <summary>
/// One who wears what players wear, at a stall. `worn` goes by place: 0 weapon, 1 clothes, 6 hat, 7 trousers, 10 wings,
/// 12 head, 13 eyes, 14 hair.
/// </summary>
public sealed record DressedVillager(sbyte id, int[] at, int stall, string name, string caption, Dictionary<int, short> worn) : Villager(id, at)
{
    private const int Places = 15, StallWidth = 3, TicksOfFrame = 8;

    public void write(myWriter w, StallLook look, int zoom)
    {
        w.writeShort(x);
        w.writeShort(y);
        // The stall's own position, one tile left of and above the seller's.
        w.writeShort(x - GameMap.TileSize);
        w.writeShort(y - GameMap.TileSize);
        w.writeByte(StallWidth);
        w.writeByte(1);
        w.writeByte(look.dx);
        w.writeByte(look.dy);
        w.writeByte(look.frames);
        w.writeUTF(caption);
        w.writeUTF(name);
        w.writeByte(id);
        w.writeByte(Places);
        for (var place = 0; place < Places; place++)
        {
            // All 15 places are written in order, with -1 for those that `worn` lacks.
            w.writeShort(worn.GetValueOrDefault(place, (short)-1));
        }

        // A picture that isn't found is sent as length 0 with no bytes, and the rest of the
        // message keeps its shape.
        var picture = ServedPictures.find("stalls", stall, zoom) ?? [];
        w.writeShort(picture.Length);
        w.write(picture);
        w.writeByte(look.frames * TicksOfFrame);
        // Names the frame for each tick, each frame lasting eight: two frames give 16 entries,
        // eight times 0 and then eight times 1.
        for (var tick = 0; tick < look.frames * TicksOfFrame; tick++)
        {
            w.writeByte(tick / TicksOfFrame);
        }

        w.writeByte(id);
    }
}
