/*
 * Checks, by messages alone and without the game's screens, when the server lets a character go to
 * another map or area. A test enters through WirePlayer, sends commands, chat words or menu
 * choices, and awaits the answers that matter, while the character's place is read straight from
 * the server. After a CHANGE_MAP from the server the tests send one back before they go on with
 * the new map. Refusals are proved by asking first and then waiting for a later answer.
 */
using Vardeen.PracticeServer.World;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Words and menus take only the living elsewhere.</summary>
public sealed class JourneyTests : WireTests
{
    private const short DailyMenu = -127, Hunts = -9999;
    private const sbyte GoToPrey = 5, HuntBosses = 1;

    [Fact]
    public async Task TheDeadStayWhereTheyFell()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        await player.answer(OBJECT_MOVE);
        var character = server.online[0].character!;
        choose(player, DailyMenu, 1);
        server.inTurn(() => character.life.die());
        choose(player, DailyMenu, GoToPrey);
        // The dead may still open the list of bosses; it is the choice from it, sent next under
        // the list's number -130, that must lead nowhere.
        player.say("/boss");
        await player.answer(DYNAMIC_MENU);
        choose(player, -130, 0);
        choose(player, Hunts, HuntBosses);
        player.say("/di 8");
        player.say("/chientruong");
        player.say("/dau");
        player.send(CHANGE_AREA, w => w.writeByte(1));
        // Whatever is asked is answered in turn.
        player.say("/loa");
        await player.answer(INFO_EASY_SERVER, r => r.readUTF().StartsWith("Loa làng", StringComparison.Ordinal));
        // The reply to the last word has come, so the requests before it have been dealt with. The
        // character is still on map 1 in area 0, and the hunt for bosses has not been switched on.
        Assert.Equal((1, 0, false), (character.map, character.zone, character.autoModes.huntsBosses));

        player.send(GO_HOME, w => w.writeByte(1));
        // The same choice that failed for the dead works once the player has gone home, so it was
        // death that held them back.
        choose(player, DailyMenu, GoToPrey);
        Assert.NotEqual(1, (await player.answer(CHANGE_MAP)).readShort());
    }

    /// <summary>Nobody would take them back from another ring.</summary>
    [Fact]
    public async Task WhoeverDuelsStaysInTheArea()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        await player.answer(OBJECT_MOVE);
        player.send(THACH_DAU, w =>
        {
            w.writeByte(1);
            w.writeUTF(server.world.bots.First().name);
        });
        await player.answer(CHANGE_MAP);
        player.send(CHANGE_MAP);
        player.send(CHANGE_AREA, w => w.writeByte(1));
        // Waiting for the refusal makes sure that the request has been handled before the area is
        // looked at.
        await player.answer(INFO_EASY_SERVER, static r => r.readUTF().Contains("đổi khu", StringComparison.Ordinal));
        Assert.Equal(0, server.online[0].character!.zone);
    }

    /// <summary>The switch says what is so: it leads to a boss, and ends where there is none.</summary>
    [Fact]
    public async Task ABossIsHuntedWhereItLives()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        await player.answer(OBJECT_MOVE);
        choose(player, Hunts, HuntBosses);
        await player.answer(CHANGE_MAP);
        player.send(CHANGE_MAP);
        await player.answer(AUTO_PERMISSIONS, static r => r.readBoolean());
        Assert.Contains(server.world.zoneOf(server.online[0].character!).monsters, static monster => monster.spawn.isBoss);
        // Map 1 has no boss, so arriving there has to switch the hunt off, and the client is told
        // so.
        player.say("/di 1");
        await player.answer(CHANGE_MAP);
        player.send(CHANGE_MAP);
        await player.answer(AUTO_PERMISSIONS, static r => !r.readBoolean());
    }

    [Fact]
    public async Task AdministratorsHaveAMenu()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        player.say("admin");
        await player.answer(INFO_EASY_SERVER);
        player.say("/quantri");
        // The same word is said twice: before /quantri it brings a message, after it a menu.
        player.say("admin");
        await player.answer(DYNAMIC_MENU);
    }

    /// <summary>
    /// Answers a menu as a client does: the number it was opened under, a byte of 1, then the row
    /// counted from 0.
    /// </summary>
    private static void choose(WirePlayer player, short villager, sbyte row) => player.send(DYNAMIC_MENU, w =>
    {
        w.writeShort(villager);
        w.writeByte(1);
        w.writeByte(row);
    });
}
