/*
 * Answers a request for somebody's profile: register finds the character by name, and show sends
 * everything in one message. Optional parts announce their absence with -1, so the reader knows
 * whether more follows.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pets;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Tells a player all about another one.</summary>
public static class ProfileFeature
{
    /// <summary>
    /// The level from which a bot without a pet is shown with the cub: one at 50 has it, one at 49
    /// doesn't.
    /// </summary>
    private const int Experienced = 50;

    /// <summary>What the server's experienced players keep.</summary>
    private static readonly Pet cub = new(0, "Sói con", 2);

    public static void register(GameServer server) => server.onMap(OTHER_PLAYER_INFO, (visitor, r) =>
    {
        var (name, mode) = (r.readUTF(), r.readByte());
        if (server.characterNamed(name) is { } other)
        {
            show(visitor, other, mode);
        }
        else
        {
            visitor.player.notice($"{name} không có trong trò chơi.");
        }
    });

    public static void show(Visitor visitor, Character other, sbyte mode) =>
        visitor.send(OTHER_PLAYER_INFO, w => write(w, visitor.player.server, other, mode));

    private static void write(myWriter w, GameServer server, Character other, sbyte mode)
    {
        w.writeShort(other.id);
        w.writeUTF(other.name);
        w.writeByte(other.clazz);
        w.writeByte(other.head);
        w.writeByte(other.eye);
        w.writeByte(other.hair);
        w.writeShort(other.level);
        w.writeLong(other.life.health);
        w.writeLong(other.life.most);
        w.writeByte(other.side);
        w.writeShort(0);
        SheetFeature.writeWorn(w, server.world, other);
        w.writeShort(other.clan?.icon ?? -1);
        if (other.clan is { } clan)
        {
            w.writeUTF(clan.name);
            w.writeByte(clan.rank);
            // Falls back to the name just written when society has no clan for the character, so
            // the field is always present.
            w.writeUTF(server.world.society.clanOf(other)?.name ?? clan.name);
        }

        // A character's own pet comes first. The cub is only written out here and isn't assigned
        // to the bot.
        if ((other.pet ?? (other is Bot && other.level >= Experienced ? cub : null)) is { } pet)
        {
            pet.writeWorn(w);
        }
        else
        {
            w.writeByte(-1);
        }

        // The mode goes back just as it was asked for.
        w.writeByte(mode);
    }
}
