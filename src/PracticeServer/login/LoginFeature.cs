using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Login;

/// <summary>Accounts: registering one and logging in.</summary>
internal static class LoginFeature
{
    private const int DontRetry = 1;

    public static void register(GameServer server)
    {
        server.on(LOGIN, login);
        server.on(REGISTER_ACCOUNT, registerAccount);
    }

    private static void login(PlayerSession player, myReader r)
    {
        var name = r.readUTF();
        var password = r.readUTF();
        if (!player.server.world.accounts.TryGetValue(name, out var account) || account.password != password)
        {
            player.send(LOGIN_FAIL, w =>
            {
                w.writeUTF("Tài khoản hoặc mật khẩu không đúng.");
                w.writeByte(DontRetry);
            });
            return;
        }
        player.account = account;
        // The decorations of the maps, then the characters: none of either.
        player.send(LOGIN, w => w.writeShort(0));
        player.send(LIST_CHAR, w => w.writeByte(0));
    }

    private static void registerAccount(PlayerSession player, myReader r)
    {
        var account = new Account { name = r.readUTF(), password = r.readUTF() };
        var isNew = account.name != "" && player.server.world.accounts.TryAdd(account.name, account);
        player.send(REGISTER, w =>
        {
            w.writeBoolean(isNew);
            w.writeUTF(isNew ? "Đăng ký thành công. Hãy đăng nhập để bắt đầu." : "Tên tài khoản này đã có người dùng.");
        });
    }
}
