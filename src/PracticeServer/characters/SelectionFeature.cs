/*
 * Answers the two account messages for characters. A new one is read, checked against the naming
 * and account rules, dressed by class, added to the world and shown by sending the list again. A
 * chosen one must belong to the account and pass its waiting time; then an older session with it
 * gives way and the player enters the map.
 */
using Vardeen.PracticeServer.Login;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>The characters of an account: making one, and choosing who enters the world.</summary>
internal static class SelectionFeature
{
    private const int ShortestName = 6, LongestName = 16;
    private const sbyte Clothes = 0, Trousers = 1;

    public static void register(GameServer server)
    {
        server.on(CREATE_CHAR, create);
        server.on(SELECT_CHAR, choose);
    }

    public static void list(PlayerSession player, Account account) => player.send(LIST_CHAR, w =>
    {
        w.writeByte(account.characters.Count);
        foreach (var character in account.characters)
        {
            write(w, character);
        }
    });

    private static void write(myWriter w, Character character)
    {
        w.writeInt(character.id);
        w.writeUTF(character.name);
        w.writeByte(character.head);
        w.writeByte(character.hair);
        w.writeByte(character.eye);
        w.writeByte(character.worn.Count);
        foreach (var (kind, look) in character.worn)
        {
            w.writeByte(kind);
            w.writeByte(look);
        }

        w.writeShort(character.level);
        w.writeByte(character.clazz);
        w.writeShort(0);
        // An icon of -1 tells the reader that no clan name and rank follow. Unlike
        // SheetFeature.writeClan, this layout has no clan id.
        w.writeShort(character.clan?.icon ?? -1);
        if (character.clan is { } clan)
        {
            w.writeUTF(clan.name);
            w.writeByte(clan.rank);
        }
    }

    private static void create(PlayerSession player, myReader r)
    {
        var clazz = r.readByte();
        var name = r.readUTF().Trim();
        // Initialisers run as written, so the bytes come in as hair, eye, head, while write sends
        // head, hair, eye. Reordering them here would mix up the looks.
        var character = new Character { name = name, clazz = clazz, hair = r.readByte(), eye = r.readByte(), head = r.readByte() };
        // The class indexes ItemTables.weapons further down, so it must lie from 0 to Classes - 1.
        if (player.account is not { } account || clazz is < 0 or >= ItemTables.Classes)
        {
            return;
        }

        // The first broken rule gives the message. Both bounds are allowed, and the length is that
        // of the trimmed name.
        var refusal = name.Length is < ShortestName or > LongestName ? $"Tên nhân vật phải có từ {ShortestName} đến {LongestName} ký tự."
            : player.server.world.isNameTaken(name) ? "Tên nhân vật này đã có người dùng."
            : account.characters.Count >= Account.MostCharacters ? "Tài khoản đã đủ nhân vật."
            : null;
        if (refusal != null)
        {
            player.notice(refusal);
            return;
        }

        character.worn[Clothes] = character.worn[Trousers] = clazz;
        character.worn[ItemTables.weapons[clazz]] = 0;
        player.server.world.add(account, character);
        list(player, account);
    }

    private static void choose(PlayerSession player, myReader r)
    {
        r.readByte();
        var id = r.readInt();
        // The search covers just this account's characters, so an id from elsewhere is ignored
        // without an answer.
        if (player.account is not { } account || account.characters.Find(character => character.id == id) is not { } chosen)
        {
            return;
        }

        if (account.wait > 0)
        {
            var seconds = account.wait;
            // Cleared as it is told, so one wait turns away one choice and the next goes on.
            account.wait = 0;
            player.send(LAST_LOGIN, w => w.writeByte(seconds));
            return;
        }

        // The other session must give up the character before this one starts to play it.
        if (player.server.online.FirstOrDefault(other => other != player && other.character == chosen) is { } first)
        {
            FarewellFeature.replace(first);
        }

        player.play(chosen);
        TravelFeature.enter(player, chosen);
    }
}
