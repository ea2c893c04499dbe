/*
 * Follows pictures and effect data from the request to the stored result. Asking for a part that
 * isn't there returns null and sends a request; the answer is checked, kept and queued for saving,
 * or refused. The tests read the recorded requests through asked and move time with later, because
 * both the repeat of a request and the end of an update depend on a wait of 15 seconds.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Handlers;

public sealed class DownloadTests : HandlerTests
{
    private const sbyte Body = BodyParts.BODY, Sword = 50;

    private static readonly sbyte[] picture = ArrayCast.cast(TestPictures.picture(20, 10));

    // The game asks for some effects as it starts.
    public DownloadTests() => requests.asked.Clear();

    /// <summary>
    /// Evaluated anew at each use, so it also shows requests sent since the last look. Other
    /// commands are filtered out.
    /// </summary>
    private IEnumerable<(int kind, int id)> asked =>
        requests.asked.Where(request => request.command == LOAD_IMAGE_DATA_PART_CHAR).Select(request => (request.kind, request.id));

    [Fact]
    public void APartThatIsCutShortIsNotKeptAndAskedForAgain()
    {
        Assert.Null(MainImageDataPartChar.take(Body, 4));
        // Three bad answers: a length one byte beyond the data, a negative length, and three bytes
        // that are no picture. None may reach the save queue.
        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, picture.Length + 1, picture);
        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, -1, picture);
        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, 3, new sbyte[] { 1, 2, 3 });
        Assert.Equal(0, SaveImageRMS.vecSaveCharPart.size());

        // At 14,999 ms the first request still counts as open, so take sends no second one. One
        // millisecond later it does.
        later(14_999);
        Assert.Null(MainImageDataPartChar.take(Body, 4));
        Assert.Single(asked);
        later(1);
        Assert.Null(MainImageDataPartChar.take(Body, 4));
        Assert.Equal([(Body, 4), (Body, 4)], asked);

        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, picture.Length, picture);
        Assert.Equal([0], MainImageDataPartChar.take(Body, 4)!.isData.Select(b => (int)b));
        Assert.Equal(1, SaveImageRMS.vecSaveCharPart.size());
    }

    [Fact]
    public void OnlyChangedPartsAreAskedFor()
    {
        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, picture.Length, picture);
        SaveImageRMS.run();
        // Each entry is a kind, an id and a length. The length equals that of the part received
        // above, so nothing is asked for and no dialog opens.
        receive(CHECK_UPDATE_DATA, (short)9, (short)1, Body, (short)4, picture.Length);
        Assert.Empty(asked);
        Assert.Null(GameCanvas.currentDialog);

        // The body's length now differs by one and the sword was never received, so both are
        // requested and the dialog counts from 0 to 2.
        receive(CHECK_UPDATE_DATA, (short)9, (short)2, Body, (short)4, picture.Length + 1, Sword, (short)0, 7);
        Assert.Equal([(Body, 4), (Sword, 0)], asked);
        Assert.Equal((0, 2), (MsgDialog.curupdate, MsgDialog.maxupdate));
        Assert.Equal(9, GameCanvas.IndexCharPar);
    }

    /// <summary>The dialog has no button, so nothing may keep it open.</summary>
    [Fact]
    public void AnUpdateEndsThoughPicturesAreRefusedOrNeverCome()
    {
        receive(UPDATE_DATA, (short)9, (short)3);
        // A refused picture still counts as one of the three, or the dialog would wait for it in
        // vain.
        receive(LOAD_IMAGE_DATA_PART_CHAR, Body, (short)4, 3, new sbyte[] { 1, 2, 3 });
        Assert.Equal(1, MsgDialog.curupdate);
        var dialog = GameCanvas.currentDialog!;
        dialog.update();
        later(14_999);
        dialog.update();
        Assert.Equal(1, MsgDialog.curupdate);
        // Once 15,000 ms pass without an arrival, the dialog counts the two outstanding pictures
        // as done: 1 becomes 3.
        later(1);
        dialog.update();
        Assert.Equal(3, MsgDialog.curupdate);
    }

    [Fact]
    public void AnEffectTakesItsPictureAndItsTemplate()
    {
        Assert.Null(ImageEffectAuto.setImage(5));
        // The entry has to be in the table before the answer comes, since the template bytes are
        // put into it. They follow the picture without a length of their own: the rest of the
        // payload, here 8 and 9, is the template.
        EffectAuto.ALL_DATA_EFF_AUTO.put(5, new DataEffAuto(5));
        receive(LOAD_IMAGE_DATA_PART_CHAR, ImageEffectAuto.KIND, (short)5, picture.Length, picture, new sbyte[] { 8, 9 });
        Assert.NotNull(ImageEffectAuto.setImage(5));
        Assert.Equal([8, 9], EffectAuto.ALL_DATA_EFF_AUTO.get(5)!.data!.Select(b => (int)b));
        Assert.Equal(2, CRes.loadRMS("data_eff5")!.Length);
    }

    /// <summary>
    /// Moves the machine's clock and the game's own time together, so a wait measured by either one
    /// passes equally.
    /// </summary>
    private void later(int millis)
    {
        machine.clock.utcMillis += millis;
        GameCanvas.timeNow += millis;
    }
}
