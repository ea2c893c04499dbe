/*
 * Keeps two things apart: the time granted for auto-play, which lies on the account, and the hunt
 * modes, which lie on the character. Services, menus and words registered here change them, and
 * each path that switches a mode ends in tell, which sends the whole state anew. Switching a mode
 * doesn't look at the grant; AutoHunt's steps act on its end.
 */
using Vardeen.PracticeServer.Functions;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.AutoPlay;

/// <summary>Grants auto-play for a while, and switches the modes that belong to it.</summary>
internal static class AutoPlayFeature
{
    /// <summary>
    /// Menu numbers, which have to match those that the client sends back.
    /// </summary>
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
        server.onMenu(Cart, (visitor, _, _) =>
        {
            FunctionsFeature.refuse(visitor, "Kéo xe");
            tell(visitor);
        });
        // Without a number the grant lasts 60 minutes. With 0 it ends at once, so the next step of
        // AutoHunt stops the hunts.
        server.onWord("treomay", (visitor, numbers) => grant(visitor, TimeSpan.FromMinutes(numbers.FirstOrDefault(Hour))), (0, short.MaxValue));
        server.onWord("sanboss", (visitor, numbers) =>
        {
            // Just a single 0 switches the hunt off; no number, or another one, switches it on.
            huntBosses(visitor, numbers is not [0]);
            tell(visitor);
        });
        // A client begins without them.
        server.arrived += static visitor =>
        {
            if (visitor.character.autoModes.isAny)
            {
                tell(visitor);
            }
        };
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

        // Counts from now and replaces what was left: seven days granted with three remaining end
        // in seven, not ten.
        account.autoUntil = visitor.player.server.millis + (long)time.TotalMilliseconds;
        tellGrant(visitor.player);
    }

    /// <summary>
    /// The grant stays as it is. Once it has run out, a hunt ordered again is ended by AutoHunt's
    /// next step, until a new grant comes.
    /// </summary>
    public static void endHunts(Visitor visitor)
    {
        var modes = visitor.character.autoModes;
        modes.huntsMonsters = modes.huntsBosses = false;
        tell(visitor);
    }

    /// <summary>
    /// Choosing the same hunt twice brings its mode back to where it was. The tower and unknown
    /// choices change no mode, yet the state is still told.
    /// </summary>
    private static void switchHunt(Visitor visitor, int mode)
    {
        var modes = visitor.character.autoModes;
        switch (mode)
        {
            case Monsters:
                modes.huntsMonsters = !modes.huntsMonsters;
                break;
            case Bosses:
                // Switching on also sets out for the boss, and the mode stays off if travelToPrey
                // returns false. Switching off skips the journey.
                huntBosses(visitor, !modes.huntsBosses);
                break;
            case Tower:
                FunctionsFeature.refuse(visitor, "Vượt tháp");
                break;
            case Off:
                modes.huntsMonsters = modes.huntsBosses = false;
                break;
        }

        tell(visitor);
    }

    /// <summary>The client fights by itself, once it stands before a boss.</summary>
    private static void huntBosses(Visitor visitor, bool isOn) =>
        visitor.character.autoModes.huntsBosses = isOn && BossTalk.travelToPrey(visitor);

    public static void tell(Visitor visitor) => visitor.send(AUTO_PERMISSIONS, w =>
    {
        // The message carries bare values, so their order and sizes have to stay as the client
        // reads them.
        var modes = visitor.character.autoModes;
        w.writeBoolean(modes.huntsBosses);
        w.writeBoolean(modes.huntsMonsters);
        w.writeByte(0);
        // Neither the tower nor a cart.
        w.write([0, 0, 0, 0]);
    });
}
