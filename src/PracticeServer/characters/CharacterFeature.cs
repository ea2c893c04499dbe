using Vardeen.PracticeServer.Quests;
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
        var stored = (id == KeptRecords.SKILL ? player.character?.quickSlots : kept(player, id)) ?? [];
        player.send(SAVE_RMS, w =>
        {
            w.writeByte(id);
            w.writeShort(stored.Length);
            w.write(stored);
        });
    }

    /// <summary>What the character has stored, or else what its account begins with.</summary>
    public static sbyte[]? kept(PlayerSession player, int id) =>
        player.character?.records.GetValueOrDefault(id) ?? player.account?.records.GetValueOrDefault(id);

    private static void settingsRecord(PlayerSession player, myReader r)
    {
        var type = r.readByte();
        var id = r.readByte();
        var data = r.readBytes(r.readShort());
        if (player.account is not { } account || data == null)
        {
            return;
        }

        if (type == Store && id == KeptRecords.SKILL)
        {
            player.character?.quickSlots = data;
            return;
        }

        if (type == Store)
        {
            (player.character?.records ?? account.records)[id] = data;
            if (id == KeptRecords.HELP && data is [var lesson, ..] && player.visitor is { } visitor)
            {
                visitor.character.quests.lesson = lesson < 0 ? int.MaxValue : lesson;
                QuestLists.send(visitor);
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
