/*
 * Checks what becomes of a login when its character is claimed again, and what an account unknown
 * to the server is told. WirePlayer talks to the server without a client while enterWorld plays
 * the real game, so one account can be held from both sides, in either order.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A character is in the world once, whoever logs in with it, and from wherever.</summary>
[Collection("game")]
public sealed class SecondLoginTests : PracticeTests
{
    private const string Account = "bahiepsi";

    /// <summary>
    /// The lines are joined with blanks so that a phrase broken over two of them is still found;
    /// without such a dialog it is empty.
    /// </summary>
    private static string told => string.Join(' ', (GameCanvas.currentDialog as MsgDialog)?.strinfo ?? []);

    [Fact]
    public async Task WhoeverIsReplacedIsToldAndStaysAway()
    {
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        var character = server.online[0].character;
        using var second = await WirePlayer.enter(server, Account);
        play(() => GameCanvas.currentScreen == GameCanvas.login);
        Assert.Contains("nơi khác", told, StringComparison.Ordinal);
        // Were the client to log in again by itself, it would push the second one out in this
        // time.
        pass(90);
        Assert.Equal(GameCanvas.login, GameCanvas.currentScreen);
        Assert.Equal(character, Assert.Single(server.online).character);
    }

    [Fact]
    public async Task ALostConnectionKeepsNobodyOutNorInADuel()
    {
        using var lost = await WirePlayer.enter(server, Account);
        await lost.answer(MONSTER_SKILL_INFO);
        var character = server.online[0].character!;
        // Taken before the duel, which moves the character to another map.
        var home = (character.map, character.x, character.y);
        lost.send(THACH_DAU, static w =>
        {
            w.writeByte(0);
            w.writeUTF("tihon");
        });
        lost.agree();
        await lost.answer(CHANGE_MAP);
        enterWorld(Account);
        // The same character object must be taken over, so its place and its duel show whether the
        // lost visit was undone.
        play(() => server.visitors.Any(visitor => visitor.character == character));
        Assert.Equal((home, null), ((character.map, character.x, character.y), character.duel));
        Assert.Equal(LoadMap.MAP_NORMAL, LoadMap.typeMap);
        await lost.answer(LOGIN_FAIL);
    }

    [Fact]
    public void AnAccountOfAnEarlierServerIsAskedToRegisterAgain()
    {
        start();
        LoginScreen.login("nguoicu", "nguoicu");
        play(() => told.Contains("đăng ký lại", StringComparison.Ordinal));
        Assert.Equal(GameCanvas.login, GameCanvas.currentScreen);
    }
}
