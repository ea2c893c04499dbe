using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Login;

/// <summary>The ways in which a server is slow, ends a visit, or lets nobody in: at a word, or as the answer to the next login.</summary>
public static class FarewellFeature
{
    public static void register(GameServer server)
    {
        server.onWord("hen", (visitor, numbers) =>
            say(visitor, numbers.Skip(1), player => postpone(player, numbers.FirstOrDefault())), (0, sbyte.MaxValue));
        server.onWord("duoi", static (visitor, numbers) => say(visitor, numbers, dismiss));
        server.onWord("tuchoi", static (visitor, numbers) => say(visitor, numbers, refuse));
        server.onWord("cham", static (visitor, numbers) => visitor.player.lateness = 100 * numbers.FirstOrDefault(), (0, sbyte.MaxValue));
        server.onWord("im", static (visitor, numbers) => say(visitor, numbers, static player => player.fallSilent()));
    }

    /// <summary>The last visit hasn't ended yet.</summary>
    public static void postpone(PlayerSession player, int seconds) => player.send(LAST_LOGIN, w => w.writeByte(seconds));

    public static void dismiss(PlayerSession player)
    {
        player.notice("Máy chủ bảo trì, hẹn gặp lại bạn sau.");
        player.leave();
    }

    public static void refuse(PlayerSession player)
    {
        LoginFeature.refuse(player, "Tài khoản đang bị khóa.");
        player.leave();
    }

    /// <summary>Somebody else goes on with the player's character. The client is refused, so that it doesn't come back by itself.</summary>
    public static void replace(PlayerSession player)
    {
        player.play(null);
        player.account = null;
        LoginFeature.refuse(player, "Nhân vật của bạn vừa vào trò chơi từ một nơi khác.");
        player.leave();
    }

    private static void say(Visitor visitor, IEnumerable<short> isNextLogin, Action<PlayerSession> farewell)
    {
        if (isNextLogin.FirstOrDefault() == 0)
        {
            farewell(visitor.player);
        }
        else
        {
            visitor.player.server.onNext(LOGIN, farewell);
        }
    }
}
