/*
 * Plays a client against the practice server, from registration and login to stored settings. Each
 * test connects, sends requests through GlobalService and uses answer to wait for the message with
 * the expected command. Stored settings come back as records, which are compared as hex text.
 */
using Vardeen.Game.Tests.Host;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Net;

[Collection("game")]
public sealed class PracticeServerTests : ServerTests
{
    [Fact]
    public void ANewPlayerRegistersLogsInAndKeepsSettings()
    {
        connect();
        var service = new GlobalService(session);

        service.Register("tester", "Mật khẩu");
        Assert.True(answer(REGISTER).readBoolean());
        service.Register("tester", "other");
        Assert.False(answer(REGISTER).readBoolean());

        // The refused registration must not have replaced the first password, so this login fails.
        logIn(service, "tester", "other");
        var refusal = answer(LOGIN_FAIL);
        Assert.NotEqual("", refusal.readUTF());
        Assert.Equal(1, refusal.readByte());
        logIn(service, "tester", "Mật khẩu");
        answer(LIST_CHAR);

        // A first argument of 1 asks for a record and 0 stores one. The record has one byte for
        // the setting, two for the length and then the data: 02 0000 is empty, 04 0002 0100 holds
        // the bytes 1 and 0.
        service.Save_RMS_Server(1, MainRMS.BEGIN_GAME, null);
        Assert.Equal("020000", record());
        service.Save_RMS_Server(0, MainRMS.TOUCH, [1, 0]);
        service.Save_RMS_Server(1, MainRMS.TOUCH, null);
        Assert.Equal("0400020100", record());

        service.send_cmd_server(PLAYER_SUCKHOE);
        Assert.True(answer(PLAYER_SUCKHOE).readInt() > 0);
    }

    [Fact]
    public void APlayerPastTheTutorialHasItsRecords()
    {
        connect();
        var service = new GlobalService(session);
        logIn(service, "luyentap", "luyentap");
        service.Save_RMS_Server(1, MainRMS.BEGIN_GAME, null);
        Assert.Equal("02000100", record());
        service.Save_RMS_Server(1, MainRMS.HELP, null);
        Assert.Equal("010002FF00", record());
    }

    private static void logIn(GlobalService service, string name, string password) =>
        service.login(name, password, "1.0", "0", "0", "0", -1, 255);

    private string record()
    {
        var r = answer(SAVE_RMS);
        return Convert.ToHexString(ArrayCast.cast(r.readBytes(r.available())!));
    }

    /// <summary>
    /// Clearing drops messages of other commands too, so take one answer before sending the next
    /// request whose answer matters.
    /// </summary>
    private myReader answer(sbyte command)
    {
        waitFor(() => handled.Exists(message => message.command == command));
        var reader = handled.First(message => message.command == command).reader();
        handled.Clear();
        return reader;
    }
}
