/*
 * Checks how a FrameImage cuts a picture into frames and which of them a draw shows. A sheet is
 * made from a picture, a mount or the id of an effect and then drawn, and drawnFrom turns the
 * texture coordinates of the quad back into a pixel position inside the picture. Pictures that are
 * absent or arrive late are covered as well.
 */
namespace Vardeen.Game.Tests.Pictures;

public class FrameImageTests : PictureTests
{
    /// <summary>
    /// 70 rows hold four frames of 16 and leave 6 rows over. Frame 3 begins at 3 × 16 = 48.
    /// </summary>
    [Theory]
    [InlineData(3, 48)]
    [InlineData(4, null)]
    [InlineData(-1, null)]
    public void AStripHasOnlyWholeFrames(int frame, int? top)
    {
        var strip = new FrameImage(picture(20, 70), 20, 16);

        strip.drawFrame(frame, 0, 0, 0, g);

        Assert.Equal(4, strip.nFrame);
        Assert.Equal(top, drawnFrom(strip.imgFrame)?.top);
    }

    [Fact]
    public void AMountIsCutColumnByColumnOnceItsPictureIsThere()
    {
        FrameImage.getFrameImageMount(7, 3, 5, 0).drawFrameNew(7, 0, 0, 0, 0, g);
        Assert.Empty(quads());

        ObjectData.receive(ObjectData.IMAGE_MOUNT + 7, ArrayCast.cast(TestPictures.picture(150, 250)));
        var mount = FrameImage.getFrameImageMount(7, 3, 5, 0);
        mount.drawFrameNew(7, 0, 0, 0, 0, g);

        // The picture has three columns of five frames, 50 × 50 each, so frame 7 is in column 7 /
        // 5 = 1 and row 7 % 5 = 2.
        Assert.Equal((50, 100), drawnFrom(mount.imgFrame));
    }

    [Theory]
    [InlineData(-3)]
    [InlineData(4)]
    public void AnEffectShowsItsLastFrameForAnIndexOutside(int frame)
    {
        machine.files.packaged["res/x1/eff/g100.png"] = TestPictures.picture(14, 56);

        new FrameImage(100).drawFrameEffectSkill(frame, 0, 0, 0, 0, g);

        Assert.Equal((0, 42), drawnFrom(ImageEffect.setImage(100)));
    }

    [Fact]
    public void AnEffectThatIsDownloadedAppearsInSheetsMadeBefore()
    {
        var sheet = new FrameImage(100);
        sheet.drawFrame(0, 0, 0, 0, g);
        CachedPicture.receive(ImageEffect.hashImageEff, 100, mImage.createImage(ArrayCast.cast(TestPictures.picture(14, 56)))!);

        // The first draw after the arrival still shows nothing, the second one does.
        sheet.drawFrame(0, 0, 0, 0, g);
        Assert.Empty(quads());
        sheet.drawFrame(0, 0, 0, 0, g);

        Assert.Single(quads());
    }

    [Fact]
    public void AnEffectWithoutFramesDrawsNothingAndAsksForNothing()
    {
        // An entry gives width, height and number of frames; the ids -1 and 3 lie outside this
        // table. Zero frames, as for id 2, count as one.
        EffectSkill.arrInfoEff = [[], [5], [5, 5, 0]];
        foreach (var id in new[] { -1, 0, 1, 3 })
        {
            var sheet = new FrameImage(id);
            sheet.drawFrame(0, 0, 0, 0, g);
            sheet.drawFrameEffectSkill(0, 0, 0, 0, 0, g);
        }

        new FrameImage(null, 5, 5).drawFrame(0, 0, 0, 0, g);

        Assert.Empty(quads());
        Assert.Empty(requests.asked);
        Assert.Equal(1, new FrameImage(2).nFrame);
    }

    private static mImage picture(int width, int height) => new(new Image(new Pixels(width, height, new byte[width * height * 4])));

    /// <summary>Where in its picture the only quad drawn begins.</summary>
    private (int left, int top)? drawnFrom(mImage? img)
    {
        var texture = img!.image!.texture!;
        // No quad or several give null, which is what the strip test expects for a frame outside.
        return quads() is [var quad]
            ? ((int)MathF.Round(quad.a.u * texture.pageWidth) - texture.x, (int)MathF.Round(quad.a.v * texture.pageHeight) - texture.y)
            : null;
    }
}
