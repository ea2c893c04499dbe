/*
 * Checks how pictures of body parts, hand weapons and weapon streaks are obtained and drawn. A
 * test paints a part or looks up a weapon, lets its data come from a download, a stored record or
 * a packaged file, and then looks at the quads drawn and the requests made to the server. Quads
 * and requests add up over a test, so a count includes what earlier steps caused. Time moves with
 * pass, in milliseconds.
 */
using Vardeen.Art.Core;

namespace Vardeen.Game.Tests.Pictures;

public class CharacterPictureTests : PictureTests
{
    private const int PART = Cmd_Message.LOAD_IMAGE_DATA_PART_CHAR;
    /// <summary>
    /// The size of the atlas in units. Its picture has two pixels a unit, so it is 120 × 80.
    /// </summary>
    private const int WIDTH = 60, HEIGHT = 40;

    private static readonly sbyte[] atlas = ArrayCast.cast(TestPictures.picture(2 * WIDTH, 2 * HEIGHT));

    /// <summary>
    /// Facing 0 with frame 3 has the offset (3, 3) and so lies at 103, 93. The numbers of facing 3
    /// are those of facing 2 mirrored: the offset 1 - 2 = -1 gives 100 + 1 - 10 = 91, and the left
    /// corner of the quad takes the right edge of the cell, 10 instead of 0.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 20, 0, 103, 93)]
    [InlineData(2, 1, 0, 20, 99, 91)]
    [InlineData(3, 1, 10, 20, 91, 91)]
    public void ABodyIsCutAndPlacedByFacingAndFrame(int dir, int frame, int left, int top, int x, int y)
    {
        mGraphics.zoomLevel = 3;
        paint(CRes.getCharPartInfo(BodyParts.BODY, 4));
        receive(BodyParts.BODY, 4, atlas, bodyData());

        CRes.getCharPartInfo(BodyParts.BODY, 4).paint(g, 100, 90, dir, frame);

        var quad = Assert.Single(quads());
        Assert.Equal((3 * x, 3 * y, 3 * (x + 10), 3 * (y + 20)), (quad.a.x, quad.a.y, quad.c.x, quad.c.y));
        // The atlas holds two pixels a unit, whatever the zoom, and lies below the page's white corner.
        Assert.Equal((2 * left, 2 * top), ((int)MathF.Round(quad.a.u * 2048), (int)MathF.Round(quad.a.v * 2048) - 4));
    }

    [Fact]
    public void APartIsAskedForOnceThenEvery15SecondsAndKeptForTheNextRun()
    {
        var part = CRes.getCharPartInfo(BodyParts.WING, 9);
        paint(part);
        pass(14_999);
        paint(part);
        Assert.Equal([(PART, BodyParts.WING, 9)], requests.asked);
        pass(1);
        paint(part);
        Assert.Equal(2, requests.asked.Count);

        receive(BodyParts.WING, 9, atlas, FrameData.part(WIDTH, HEIGHT, cells(2), new (int, int)[4, 6]));
        paint(part);
        Assert.Single(quads());
        SaveImageRMS.run();

        // Plays a new start: static state is reset while the records of the machine stay. The
        // service is built around the same requests object, so the count goes on from 2 and a
        // further request would show.
        Statics.reset();
        GlobalService.instance = new GlobalService(requests);
        paint(CRes.getCharPartInfo(BodyParts.WING, 9));
        Assert.Equal(2, quads().Count);
        Assert.Equal(2, requests.asked.Count);
    }

    [Fact]
    public void ARenewedPartIsShownAtOnceAlsoBeforeItIsWritten()
    {
        var frames = FrameData.part(WIDTH, HEIGHT, cells(2), new (int, int)[4, 6]);
        paint(CRes.getCharPartInfo(BodyParts.WING, 9));
        receive(BodyParts.WING, 9, atlas, frames);
        SaveImageRMS.run();
        paint(CRes.getCharPartInfo(BodyParts.WING, 9));
        var old = quads()[^1];

        // This picture has one pixel a unit and is not written yet, so the record still holds the
        // old one. Other texture coordinates show that the paint used the new one.
        receive(BodyParts.WING, 9, ArrayCast.cast(TestPictures.picture(WIDTH, HEIGHT)), frames);
        paint(CRes.getCharPartInfo(BodyParts.WING, 9));
        Assert.NotEqual((old.a.u, old.a.v), (quads()[^1].a.u, quads()[^1].a.v));
        Assert.Single(requests.asked);
    }

    [Theory]
    [InlineData("")]
    [InlineData("0005")]
    [InlineData("0005 00000005 0102030405")]
    [InlineData("0005 7FFFFFFF 0102")]
    [InlineData("0005 FFFFFFFF 0102")]
    public void ABrokenRecordIsAskedForAgain(string record)
    {
        // Convert.FromHexString rejects blanks, so those that group the digits are taken out
        // first.
        machine.files.records["img_data_char_1_4"] = Convert.FromHexString(record.Replace(" ", ""));

        paint(CRes.getCharPartInfo(BodyParts.BODY, 4));

        Assert.Equal([(PART, BodyParts.BODY, 4)], requests.asked);
    }

    [Fact]
    public void ADownloadThatCannotBeDecodedIsNotKept()
    {
        paint(CRes.getCharPartInfo(BodyParts.BODY, 4));

        // Bytes that cannot be decoded give null and leave the queue for writing empty. No time
        // passes before the next paint, so the part is not due to be asked for again.
        Assert.Null(MainImageDataPartChar.receive(BodyParts.BODY, 4, [1, 2, 3], []));
        paint(CRes.getCharPartInfo(BodyParts.BODY, 4));

        Assert.Equal(0, SaveImageRMS.vecSaveCharPart.size());
        Assert.Single(requests.asked);
    }

    [Fact]
    public void TheHatsOfTheNewerClassesAreInThePackage()
    {
        machine.files.packaged["res/x2/c/hat/b150_hat.png"] = TestPictures.picture(2 * WIDTH, 2 * HEIGHT);
        machine.files.packaged["res/c/hat/b150_hat_data"] = FrameData.part(WIDTH, HEIGHT, cells(1), new (int, int)[4, 6]);

        paint(CRes.getCharPartInfo(BodyParts.HAT, -18));

        Assert.Single(quads());
        Assert.Empty(requests.asked);
    }

    [Theory]
    [InlineData(BodyParts.HAT, 256)]
    [InlineData(BodyParts.HAT, -1)]
    [InlineData(7, 0)]
    [InlineData(-1, 0)]
    public void AnIdWithoutPictureDrawsAndAsksNothing(int type, int id)
    {
        paint(CRes.getCharPartInfo(type, id));
        CRes.getCharPartInfo(type, id).paintShow(g, 0, 0, 0, 0);
        Assert.Null(CRes.loadImgWeaPone(type, id, 0));

        Assert.Empty(quads());
        Assert.Empty(requests.asked);
    }

    /// <summary>
    /// The results fit the smaller of width / right and height / bottom, rounded down and kept
    /// within 1 to 4: 2.5 and 3.1 give 2, 6 and 7 give 4, 0.4 and 7 give 1.
    /// </summary>
    [Theory]
    [InlineData(200, 120, 100, 60, 2)]
    [InlineData(250, 310, 100, 100, 2)]
    [InlineData(600, 700, 100, 100, 4)]
    [InlineData(40, 700, 100, 100, 1)]
    public void TheScaleOfAnAtlasFollowsFromItsDrawings(int width, int height, int right, int bottom, int scale) =>
        Assert.Equal(scale, CharPartInfo.getAtlasScale(width, height, right, bottom));

    [Fact]
    public void AnAbsentWeaponHoldsUpNoOtherAndAppearsWhenItArrives()
    {
        // Three rounds show that the first weapon, which does not come, neither blocks the second
        // nor is asked for again. The type in a request is 50 plus the first argument of the
        // lookup.
        for (var step = 0; step < 3; step++)
        {
            CRes.loadImgWeaPone(0, 1, 0);
            CRes.loadImgWeaPone(2, 5, 0);
            HandWeapons.load.run();
        }

        Assert.Equal([(PART, 50, 1), (PART, 52, 5)], requests.asked);

        (int, int)[,] hands = { { (1, 2), (3, 4), (5, 6) }, { (0, 0), (0, 0), (0, 0) }, { (0, 0), (0, 0), (0, 0) }, { (0, 0), (0, 0), (-56, -7) } };
        receive(50, 1, atlas, FrameData.weapon([(0, 10), (10, 20), (30, 10), (40, 20)], hands));
        CRes.loadImgWeaPone(0, 1, 0);
        HandWeapons.load.run();

        var weapon = CRes.loadImgWeaPone(0, 1, 0)!;
        Assert.Equal(2 * HEIGHT, weapon.himg);
        Assert.Equal<sbyte>([3, 4], weapon.mPos[0][1]);
        Assert.Equal<sbyte>([-56, -7], weapon.mPos[3][2]);
        Assert.Equal<sbyte>([40, 20], weapon.mRegion[3]);
    }

    [Fact]
    public void TheStreakOfANewerClassIsThatOfItsOlderOne()
    {
        var pieces = new (int, int, int, int, int, int)[4, 8];
        // 200 and 150 are too large for a signed byte and -20 does not fit an unsigned one, so
        // reading all six values in the same one of these ways would fail.
        pieces[1, 7] = (200, 1, -20, 3, 150, 5);
        machine.files.packaged["res/wps/phapsu/0_data"] = FrameData.swing(pieces);

        var streak = CRes.GetWPSplashInfo(ClassDefinitions.HOA_SU, 0, 0);

        Assert.Same(streak, HandWeapons.wpSplashInfos[ClassDefinitions.HOA_SU, 0, 0]);
        Assert.Null(streak.image);
        Assert.Equal((200, 1, -20), (streak.P0_X[1][7], streak.P0_Y[1][7], streak.PF_X[1][7]));
        Assert.Equal((3, 150, 5), (streak.PF_Y[1][7], streak.PF_W[1][7], streak.PF_H[1][7]));
    }

    /// <summary>Five drawings of 10 × 20 for each facing, and offsets that differ by facing and frame.</summary>
    private static byte[] bodyData()
    {
        var offsets = new (int, int)[4, 6];
        for (var dir = 0; dir < 4; dir++)
        {
            for (var frame = 0; frame < 6; frame++)
            {
                offsets[dir, frame] = (frame - dir, frame > 1 ? 3 : 1);
            }
        }

        return FrameData.part(WIDTH, HEIGHT, cells(5), offsets);
    }

    private static (int, int, int, int)[,] cells(int count)
    {
        var cells = new (int, int, int, int)[3, count];
        for (var dir = 0; dir < 3; dir++)
        {
            for (var i = 0; i < count; i++)
            {
                cells[dir, i] = (10 * i, dir == 2 ? 20 : 0, 10, 20);
            }
        }

        // Moves the last drawing of facing 1 to the lower right corner, as 50 + 10 = 60 and 20 +
        // 20 = 40. The scale follows from how far the drawings reach, so it is 120 / 60 = 2 even
        // with a single drawing.
        cells[1, count - 1] = (WIDTH - 10, HEIGHT - 20, 10, 20);
        return cells;
    }

    private static void receive(sbyte type, short id, sbyte[] picture, byte[] data) =>
        Assert.NotNull(MainImageDataPartChar.receive(type, id, picture, ArrayCast.cast(data)));

    /// <summary>
    /// A paint is also what makes a part look for its picture, so tests call this just to start the
    /// loading.
    /// </summary>
    private void paint(CharPartInfo part) => part.paint(g, 0, 0, 0, 0);
}
