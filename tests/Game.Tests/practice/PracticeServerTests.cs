/*
 * Checks the practice server's replies message by message, over a bare session rather than through
 * the game's screens. A test connects, sends requests through its own GlobalService and takes the
 * replies out of the shared list handled, mostly by way of answer. Because answer empties that
 * list, the order of requests and awaited replies is part of each test. The helpers logIn, create
 * and record cover the steps that several tests share.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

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
        // A name that is taken is refused, and the wrong password below shows that the second
        // attempt did not replace the first one's password.
        service.Register("tester", "other");
        Assert.False(answer(REGISTER).readBoolean());

        logIn(service, "tester", "other");
        var refusal = answer(LOGIN_FAIL);
        // The fields of a message have to be read in the order in which they were written, here
        // the text before the byte.
        Assert.NotEqual("", refusal.readUTF());
        Assert.Equal(1, refusal.readByte());
        logIn(service, "tester", "Mật khẩu");
        create(service);

        service.Save_RMS_Server(1, KeptRecords.BEGIN_GAME, null);
        Assert.Equal("020000", record());
        // With 0 the two bytes are stored, with 1 the record is asked for. They come back as the
        // last two bytes, 0100 in hexadecimal.
        service.Save_RMS_Server(0, KeptRecords.TOUCH, [1, 0]);
        service.Save_RMS_Server(1, KeptRecords.TOUCH, null);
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
        create(service);
        service.Save_RMS_Server(1, KeptRecords.BEGIN_GAME, null);
        Assert.Equal("02000100", record());
        service.Save_RMS_Server(1, KeptRecords.HELP, null);
        Assert.Equal("010002FF00", record());
    }

    [Fact]
    public void CharactersAreMadeListedAndChosenAfterTheWait()
    {
        connect();
        var service = new GlobalService(session);
        logIn(service, "doicho", "doicho");
        Assert.Equal(1, answer(LIST_CHAR).readByte());
        service.create_char(2, "Ẩn Sĩ 1", 3, 11, 1);
        var list = answer(LIST_CHAR);
        Assert.Equal(2, list.readByte());
        // The name differs from the first only in its capitals and still counts as taken.
        service.create_char(2, "ẩn sĩ 1", 3, 11, 1);
        Assert.Contains("đã có người dùng", answer(INFO_FROM_SERVER).readUTF());

        // The reader outlives the clearing of handled. After the count that was read above, the
        // next field is the id of the first character listed.
        var id = list.readInt();
        service.select_char(0, id);
        Assert.True(answer(LAST_LOGIN).readByte() > 0);
        // The first choice was answered with a wait, and the same choice made again brings the
        // character into the world.
        service.select_char(0, id);
        waitFor(() => server.online[0].character?.id == id);
    }

    [Fact]
    public void AnAccountMadeByTheServerIsHandedOver()
    {
        connect();
        var service = new GlobalService(session);
        service.Register("vardenauto", "x");
        var account = answer(GO_HOME);
        // Arguments are evaluated from left to right, so the first text is the name and the second
        // the password.
        logIn(service, account.readUTF(), account.readUTF());
        answer(LIST_CHAR);
    }

    /// <summary>Everything that creation offers, and the faces of blinking, striking and being hurt.</summary>
    [Fact]
    public void NobodyStaysWithoutAPartOfTheBody()
    {
        // Pairs of kind and id that have to be served. A set is used because classes may share a
        // look or a hair part.
        var wanted = new HashSet<(int kind, int id)> { (BodyParts.HEAD, 0), (BodyParts.HEAD, 1) };
        for (var clazz = 0; clazz < ClassDefinitions.CLASS_COUNT; clazz++)
        {
            var look = ClassDefinitions.VisualBaseClass(clazz);
            wanted.UnionWith([(BodyParts.BODY, clazz), (BodyParts.LEG, clazz), (MainImageDataPartChar.FIRST_WEAPON_KIND + look, 0)]);
            for (var style = 0; style < ClassDefinitions.HairStyleCount(clazz); style++)
            {
                wanted.Add((BodyParts.HAIR, ClassDefinitions.NativeHairPart(ClassDefinitions.HairStyleAt(clazz, style))));
            }
        }

        wanted.UnionWith(from eye in new[] { 0, 1, 2, 3, 4, 5, 8, 9, 10, 11 } select ((int)BodyParts.EYE, eye));

        connect();
        var service = new GlobalService(session);
        foreach (var (kind, id) in wanted)
        {
            service.load_image_data_part_char(kind, id);
        }

        // The icon is requested last, so its arrival serves as the sign that the parts before it
        // have been answered.
        service.load_image(ObjectData.ICON_CLAN + 3);
        // Waits without answer, which would clear the parts collected so far.
        waitFor(() => handled.Exists(message => message.command == LOAD_IMAGE));
        var served = handled.Where(message => message.command == LOAD_IMAGE_DATA_PART_CHAR).Select(message => message.reader());
        // Sets are compared, so the order does not matter, but a missing part or one that nobody
        // asked for fails the test.
        Assert.Equal(wanted, served.Select(r => ((int)r.readByte(), (int)r.readShort())).ToHashSet());
    }

    private static void logIn(GlobalService service, string name, string password) =>
        service.login(name, password, "1.0", "0", "0", "0", -1, 255);

    /// <summary>
    /// To be called right after logIn. It first takes the list that the login brings, so that the
    /// next LIST_CHAR is the one that follows the creation, and then chooses the first character in
    /// it.
    /// </summary>
    private void create(GlobalService service)
    {
        answer(LIST_CHAR);
        service.create_char(2, "Ẩn Sĩ 1", 3, 11, 1);
        var list = answer(LIST_CHAR);
        list.readByte();
        service.select_char(0, list.readInt());
    }

    /// <summary>
    /// Gives the rest of the SAVE_RMS message as hexadecimal, two digits a byte, so "020000" stands
    /// for three bytes.
    /// </summary>
    private string record()
    {
        var r = answer(SAVE_RMS);
        return Convert.ToHexString(ArrayCast.cast(r.readBytes(r.available())!));
    }

    /// <summary>
    /// Waits for a message with this command, returns its reader and drops everything handled up to
    /// then. Messages of other kinds that came along are lost, so a test has to ask for them in an
    /// order that allows for this.
    /// </summary>
    private myReader answer(sbyte command)
    {
        waitFor(() => handled.Exists(message => message.command == command));
        var reader = handled.First(message => message.command == command).reader();
        handled.Clear();
        return reader;
    }
}
