/*
 * Answers two requests that arrive with the session rather than with a visitor on a map: one
 * stores or fetches a settings record, the other tells stamina and arena points. Records lie on
 * the character under their id, the two numbers on the account, and a request whose holder is
 * missing gets no answer.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What belongs to the character alone: the settings it keeps on the server, and its stamina.</summary>
internal static class CharacterFeature
{
    private const int Store = 0;

    public static void register(GameServer server)
    {
        server.on(SAVE_RMS, settingsRecord);
        server.on(PLAYER_SUCKHOE, stamina);
    }

    /// <summary>Sends a settings record, an empty one when the client never saved it.</summary>
    public static void record(PlayerSession player, int id)
    {
        var stored = player.character?.records.GetValueOrDefault(id) ?? [];
        player.send(SAVE_RMS, w =>
        {
            w.writeByte(id);
            w.writeShort(stored.Length);
            w.write(stored);
        });
    }

    private static void settingsRecord(PlayerSession player, myReader r)
    {
        var type = r.readByte();
        var id = r.readByte();
        // Length and data are read before the type is looked at, so a request to fetch goes
        // through them as well.
        var data = r.readBytes(r.readShort());
        if (player.character is not { } character || data == null)
        {
            return;
        }

        if (type == Store)
        {
            character.records[id] = data;
            if (id == KeptRecords.HELP && data is [var lesson, ..])
            {
                // A negative first byte puts the lesson past all others, while 3 stays 3. An empty
                // record leaves the lesson unchanged.
                character.quests.lesson = lesson < 0 ? int.MaxValue : lesson;
            }

            return;
        }

        record(player, id);
    }

    private static void stamina(PlayerSession player, myReader r)
    {
        if (player.account is { } account)
        {
            player.send(PLAYER_SUCKHOE, w =>
            {
                w.writeInt(account.stamina);
                w.writeInt(account.arenaPoints);
            });
        }
    }
}
