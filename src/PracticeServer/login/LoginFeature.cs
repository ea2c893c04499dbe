/*
 * Checks names and passwords against the accounts in the server's world, and adds new ones there.
 * A login that passes ties the account to the session, then sends the decorations, the tables and
 * finally the list of characters to choose from. Registering only creates the account; the client
 * still has to log in afterwards. FarewellFeature uses the same refusal to turn players away.
 */
using Vardeen.PracticeServer.AutoPlay;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Pictures;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Login;

/// <summary>Accounts: registering one and logging in.</summary>
internal static class LoginFeature
{
    private const int DontRetry = 1;

    // Names that begin so belong to accounts that the server makes by itself.
    private const string ServerMade = "vardenauto";

    private const string Unknown = "Máy chủ luyện tập chưa biết tài khoản này. Mỗi lần mở, nó bắt đầu lại từ đầu. Bạn hãy đăng ký lại nhé!";

    public static void register(GameServer server)
    {
        server.on(LOGIN, login);
        server.on(REGISTER_ACCOUNT, registerAccount);
    }

    public static void refuse(PlayerSession player, string reason) => player.send(LOGIN_FAIL, w =>
    {
        w.writeUTF(reason);
        w.writeByte(DontRetry);
    });

    private static void login(PlayerSession player, myReader r)
    {
        var name = r.readUTF();
        var password = r.readUTF();
        var account = player.server.world.accounts.GetValueOrDefault(name);
        // An unknown name gives null, which equals no password that was read, so one test covers
        // both cases and the reason tells them apart.
        if (account?.password != password)
        {
            refuse(player, account == null ? Unknown : "Mật khẩu không đúng.");
            return;
        }

        // Version and make of the client.
        for (var i = 0; i < 4; i++)
        {
            // The values are dropped, but they have to be read to reach the zoom behind them.
            r.readUTF();
        }

        player.zoom = Math.Clamp((int)r.readByte(), 1, 4);
        // Its device, last character, area and settings.
        r.readBytes(10);
        var partsIndex = r.readShort();

        // Takes the session out of any character it still plays before the account changes.
        player.play(null);
        player.account = account;
        player.send(LOGIN, w =>
        {
            w.writeShort(player.server.world.decorations.Length);
            w.write(player.server.world.decorations);
        });
        AutoPlayFeature.tellGrant(player);
        PictureFeature.offerUpdate(player, partsIndex);
        TablesFeature.send(player);
        SelectionFeature.list(player, account);
    }

    private static void registerAccount(PlayerSession player, myReader r)
    {
        var accounts = player.server.world.accounts;
        var (name, password) = (r.readUTF(), r.readUTF());
        if (name.StartsWith(ServerMade, StringComparison.Ordinal))
        {
            // The number is 1000 plus the accounts so far: with three, the name ends in 1003. Add
            // throws on a name that exists, so this relies on accounts not being removed.
            var made = new Account { name = ServerMade + (1000 + accounts.Count), password = Guid.NewGuid().ToString("N")[..12] };
            accounts.Add(made.name, made);
            answer(player, true, "Máy chủ đã tạo sẵn một tài khoản cho bạn.");
            // The client can't know the name and password made here, so they are sent to it for
            // its login.
            player.send(GO_HOME, w =>
            {
                w.writeUTF(made.name);
                w.writeUTF(made.password);
            });
            return;
        }

        // An empty name is never added, and TryAdd leaves an account that already has the name as
        // it was.
        var isNew = name != "" && accounts.TryAdd(name, new Account { name = name, password = password });
        answer(player, isNew, isNew ? "Đăng ký thành công. Hãy đăng nhập để bắt đầu." : "Tên tài khoản này đã có người dùng.");
    }

    private static void answer(PlayerSession player, bool isDone, string text) => player.send(REGISTER, w =>
    {
        w.writeBoolean(isDone);
        w.writeUTF(text);
    });
}
