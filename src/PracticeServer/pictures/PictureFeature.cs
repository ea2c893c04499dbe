/*
 * Answers clients that ask for pictures, at the zoom of their screen. picture serves single images
 * by number, part serves one body part or effect, and update sends the whole part library.
 * offerUpdate compares a client's index with that of the library and, where they differ, sends the
 * new index with the versions to check.
 */
using Vardeen.PracticeServer.Challenges;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Pictures;

/// <summary>Pictures that the client's package lacks: those of the catalogues, and the parts that people are dressed in.</summary>
internal static class PictureFeature
{
    public static void register(GameServer server)
    {
        server.on(LOAD_IMAGE, picture);
        server.on(LOAD_IMAGE_DATA_PART_CHAR, part);
        server.on(UPDATE_DATA, update);
    }

    /// <summary>Has a client whose parts are of another day look for those that have changed. A new one has none to compare.</summary>
    public static void offerUpdate(PlayerSession player, short index)
    {
        var parts = PartLibrary.of(player.zoom);
        if (index == parts.index)
        {
            return;
        }

        // The library's index is never negative, so -1 can't equal it. A new client gets the index
        // with a count of 0.
        var known = index == -1 ? [] : parts.all;
        player.send(CHECK_UPDATE_DATA, w =>
        {
            w.writeShort(parts.index);
            w.writeShort(known.Count);
            foreach (var part in known)
            {
                w.writeByte(part.kind);
                w.writeShort(part.id);
                w.writeInt(part.version);
            }
        });
    }

    private static void picture(PlayerSession player, myReader r)
    {
        var id = r.readShort();
        // A number that neither source knows gets a warning on the server, and no reply.
        if ((id == ChallengeFeature.Picture ? ChallengeFeature.pictureFor(player) : ServedPictures.find(id, player.zoom)) is { } found)
        {
            player.send(LOAD_IMAGE, w =>
            {
                w.writeShort(id);
                w.write(found);
            });
            return;
        }

        player.server.warn($"There is no picture {id}");
    }

    private static void part(PlayerSession player, myReader r)
    {
        var (kind, id) = (r.readByte(), r.readShort());
        // People's parts are tried first, then effects; where neither has it, the client gets no
        // answer.
        if ((PartLibrary.of(player.zoom).find(kind, id) ?? EffectLibrary.find(kind, id, player.zoom)) is { } found)
        {
            send(player, found);
        }
    }

    /// <summary>Everything anew, for a client that asks for it.</summary>
    private static void update(PlayerSession player, myReader r)
    {
        r.readByte();
        var parts = PartLibrary.of(player.zoom);
        player.send(UPDATE_DATA, w =>
        {
            w.writeShort(parts.index);
            w.writeShort(parts.all.Count);
        });
        // The count has gone ahead; each part follows as a message of its own, in the form that a
        // single request gets.
        foreach (var part in parts.all)
        {
            send(player, part);
        }
    }

    private static void send(PlayerSession player, Part part) => player.send(LOAD_IMAGE_DATA_PART_CHAR, w =>
    {
        w.writeByte(part.kind);
        w.writeShort(part.id);
        w.writeInt(part.picture.Length);
        w.write(part.picture);
        // Unlike the picture, this has no length before it, so it has to stay last.
        w.write(part.data);
    });
}
