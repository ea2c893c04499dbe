using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Grants auto-play for a while, and switches the modes that belong to it.</summary>
internal static class AutoPlayFeature
{
    private const short Hunts = -9999, Cart = -9998;
    private const short Hour = 60;
    private const int Days = 7, Monsters = 0, Bosses = 1, Tower = 3, Off = 4;

    public static void register(GameServer server)
    {
        server.services["!muaauto"] = static visitor =>
        {
            grant(visitor, TimeSpan.FromDays(Days));
            visitor.notify($"Auto Pro đã được kích hoạt {Days} ngày.");
        };
        server.onMenu(Hunts, (visitor, _, mode) => switchHunt(visitor, mode));
        server.onMenu(Cart, (visitor, isOn, _) =>
        {
            visitor.character.autoModes.leadsCart = isOn == 1;
            tell(visitor);
        });
        server.onWord("treomay", (visitor, numbers) => grant(visitor, TimeSpan.FromMinutes(numbers.FirstOrDefault(Hour))), (0, short.MaxValue));
        server.onWord("sanboss", (visitor, numbers) =>
        {
            visitor.character.autoModes.huntsBosses = numbers is not [0];
            tell(visitor);
        });
    }

    /// <summary>Told with the login: in a world where nothing is granted, the client switches off what belongs to it.</summary>
    public static void tellGrant(PlayerSession player)
    {
        if (player.account is { autoUntil: > 0 } account)
        {
            player.send(AUTO_EXPIRE, w => w.writeLong(account.autoUntil));
        }
    }

    private static void grant(Visitor visitor, TimeSpan time)
    {
        if (visitor.player.account is not { } account)
        {
            return;
        }

        account.autoUntil = DateTimeOffset.UtcNow.Add(time).ToUnixTimeMilliseconds();
        tellGrant(visitor.player);
    }

    private static void switchHunt(Visitor visitor, int mode)
    {
        var modes = visitor.character.autoModes;
        modes.huntsMonsters = mode == Monsters ? !modes.huntsMonsters : mode != Off && modes.huntsMonsters;
        modes.huntsBosses = mode == Bosses ? !modes.huntsBosses : mode != Off && modes.huntsBosses;
        modes.climbsTower = mode == Tower ? !modes.climbsTower : modes.climbsTower;
        tell(visitor);
    }

    private static void tell(Visitor visitor) => visitor.send(AUTO_PERMISSIONS, w =>
    {
        var modes = visitor.character.autoModes;
        w.writeBoolean(modes.huntsBosses);
        w.writeBoolean(modes.huntsMonsters);
        w.writeByte(0);
        w.writeBoolean(modes.climbsTower);
        w.writeByte(0);
        w.writeBoolean(modes.leadsCart);
        w.writeByte(0);
    });
}
