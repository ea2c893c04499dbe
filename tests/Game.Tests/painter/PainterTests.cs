/*
 * Checks which quads mGraphics sends to the screen for rectangles, lines, pictures and effects.
 * The tests draw with g and then call drawn, which resets the painter and takes the quads away, so
 * a later call sees new drawing alone. Positions go in as units and come out as pixels, scaled by
 * mGraphics.zoomLevel. In a quad, a and c are opposite corners, and u and v point into a texture
 * page, where last tells the place of the latest picture.
 */
namespace Vardeen.Game.Tests.Painter;

[Collection("game")]
public class PainterTests
{
    private readonly TestMachine machine = TestMachine.install();
    private readonly mGraphics g = new();

    [Theory]
    [InlineData(3, 10, 10, 5, 5, 30, 30, 45, 45)]
    [InlineData(1, -2, 0, 4, 1, -2, 0, 2, 1)]
    public void ARectangleCoversItsUnits(int zoom, int x, int y, int w, int h, float left, float top, float right, float bottom)
    {
        // Both edges are scaled: units 10 to 15 at zoom 3 become pixels 30 to 45.
        mGraphics.zoomLevel = zoom;
        g.fillRect(x, y, w, h, mGraphics.isFalse);
        Assert.Equal((left, top, right, bottom), edges(drawn().Single()));
    }

    [Fact]
    public void EmptyAndInsideOutRectanglesDrawNothing()
    {
        g.fillRect(0, 0, 0, 5, mGraphics.isFalse);
        g.fillRect(5, 5, -3, 5, mGraphics.isFalse);
        Assert.Empty(drawn());
    }

    /// <summary>
    /// The thickness equals the zoom. At zoom 2 a line of 10 units is 21 pixels long, one more than
    /// 10 × 2.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 10, 0, 10, 1)]
    [InlineData(2, 0, 0, 10, 0, 21, 2)]
    [InlineData(2, 0, 10, 0, 0, 2, 21)]
    public void AStraightLineIsAsThickAsAUnit(int zoom, int x1, int y1, int x2, int y2, float right, float bottom)
    {
        mGraphics.zoomLevel = zoom;
        g.drawLine(x1, y1, x2, y2, mGraphics.isFalse);
        Assert.Equal((0, 0, right, bottom), edges(drawn().Single()));
    }

    [Fact]
    public void TheClipKeepsItsTranslationUntilThereIsNone()
    {
        g.translate(100, 0);
        g.setClip(0, 0, 10, 10);
        // The translation is 40 now, yet the clip stays at 100 to 110, where it was set. Once the
        // next step brings the translation to 0, the clip lies at 0 to 10. The last rectangle
        // passes isFalse and ignores the clip.
        g.translate(-60, 0);
        g.fillRect(0, 0, 500, 5, mGraphics.isTrue);
        g.translate(-40, 0);
        g.fillRect(0, 0, 500, 5, mGraphics.isTrue);
        g.fillRect(0, 0, 500, 5, mGraphics.isFalse);
        Assert.Equal([(100, 110), (0, 10), (0, 500)], drawn().Select(quad => (quad.a.x, quad.c.x)));
    }

    [Fact]
    public void AFrameLeavesNeitherClipNorTranslationBehind()
    {
        g.translate(7, 7);
        g.setClip(0, 0, 1, 1);
        g.reset();
        // isTrue applies the clip, so a leftover clip of one unit would cut this rectangle.
        g.fillRect(0, 0, 9, 9, mGraphics.isTrue);
        Assert.Equal((0, 0, 9, 9), edges(drawn().Single()));
    }

    [Fact]
    public void AColouredRectangleIsHalfTransparentWhateverTheAlpha()
    {
        g.fillRect(0, 0, 1, 1, 0x123456, 9, mGraphics.isFalse);
        // The quad's colour has alpha in its top byte, then blue, green and red, so 0x123456
        // becomes 56 34 12. The alpha passed, 9, gives way to 0x80.
        Assert.Equal(0x80563412, drawn().Single().a.color);
    }

    [Fact]
    public void ColoursAndPicturesOfOnePageShareABatch()
    {
        var image = picture(8, 8);
        g.drawImage(image, 0, 0, 0, mGraphics.isFalse);
        g.fillRect(0, 0, 5, 5, mGraphics.isFalse);
        g.fillTriangle(0, 0, 9, 0, 0, 9, mGraphics.isFalse);
        var quads = drawn();
        Assert.Equal(3, quads.Length);
        Assert.Single(quads.Select(quad => quad.page).Distinct());

        // A colour is drawn from a white place of the page.
        var page = machine.screen.pages[quads[1].page]!;
        // u and v are fractions of the page. Scaled and cut to whole numbers they give column and
        // row of a texel, which takes four bytes.
        var white = ((int)(quads[1].a.v * page.height) * page.width + (int)(quads[1].a.u * page.width)) * 4;
        Assert.Equal([255, 255, 255, 255], page.rgba[white..(white + 4)]);
    }

    [Fact]
    public void AnOddPictureLosesWhatMakesNoWholeUnit()
    {
        mGraphics.zoomLevel = 3;
        // 50 pixels hold 16 whole units of 3, which makes 48; the last 2 are left out.
        g.drawImage(picture(50, 50), 0, 0, 0, mGraphics.isFalse);
        Assert.Equal((0, 0, 48, 48), edges(drawn().Single()));
    }

    [Fact]
    public void MissingPicturesDrawNothing()
    {
        // The three stand for no picture, a picture without an image and one made from null. The
        // calls that take a raw image receive null in each case.
        foreach (var image in new[] { null, new mImage(), new mImage(null) })
        {
            g.drawImage(image, 0, 0, 0, mGraphics.isTrue);
            g.drawRegion(image, 0, 0, 5, 5, 0, 0, 0, 0, mGraphics.isTrue);
            g.drawRegionScale(image, 0, 0, 5, 5, 0, 0, 5, 5, 0, mGraphics.isTrue);
            g.drawRegionFixedAtlas(image, 0, 0, 5, 5, 0, 0, 0, 0, mGraphics.isTrue, 2);
            g.drawImageScale(image?.image, 0, 0, 5, 5, 0);
            g.drawRotatedImage(image?.image, 0, 0, 45, 1);
            g.drawVfxFrame(image?.image, 0, 1, 0, 0, 5, 0, 1, false);
        }

        Assert.Empty(drawn());
    }

    [Fact]
    public void AStretchedRegionIsAnchoredInWholeUnits()
    {
        // Half of 7 and of 5 is cut to 3 and 2, so the corner lies at 50 - 3 and 50 - 2.
        g.drawRegionScale(picture(20, 20), 0, 0, 10, 10, 50, 50, 7, 5, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
        Assert.Equal((47, 48, 54, 53), edges(drawn().Single()));
    }

    [Fact]
    public void AnAtlasKeepsItsOwnScaleAndItsMirrorImageUnderAClip()
    {
        mGraphics.zoomLevel = 3;
        g.setClip(5, 0, 100, 100);
        // The atlas has 2 pixels to a unit, so 10 units are 20 pixels of the source but 30 on the
        // screen. The clip starts at 5 × 3 = 15 and leaves the right half.
        g.drawRegionFixedAtlas(picture(20, 20), 0, 0, 10, 10, mGraphics.TRANS_MIRROR, 0, 0, 0, mGraphics.isTrue, 2);
        var quad = drawn().Single();
        Assert.Equal((15, 0, 30, 30), edges(quad));

        // The right half shows the left half of the source, from its middle to its edge.
        var texture = last!;
        Assert.Equal(texture.x + 10, quad.a.u * texture.pageWidth, 0.01);
        Assert.Equal(texture.x, quad.b.u * texture.pageWidth, 0.01);
    }

    [Theory]
    [InlineData(9, 3, 1)]
    [InlineData(-1, 0, 0)]
    [InlineData(5, 1, 1)]
    public void AGridFrameIsClampedToTheSheet(int frame, int column, int row)
    {
        // The sheet of 40 × 20 pixels holds 4 columns and 2 rows of 10 × 10. Frame 9 is held to
        // the last one, 7, and -1 to 0. The quad starts half a texel inside the cell, hence the
        // 0.5.
        g.drawVfxGridFrame(picture(40, 20).image, frame, 4, 2, 50, 50, 10, 0, 1, false);
        var quad = drawn().Single();
        var texture = last!;
        Assert.Equal(texture.x + column * 10 + 0.5, quad.a.u * texture.pageWidth, 0.01);
        Assert.Equal(texture.y + row * 10 + 0.5, quad.a.v * texture.pageHeight, 0.01);
    }

    [Fact]
    public void EffectsWithoutSizeOrOpacityDrawNothing()
    {
        // The beam starts and ends at one point, the spark has length 0 and the particle opacity
        // 0.
        g.drawVfxBeam(5, 5, 5, 5, 3, 0xFFFFFF, 1);
        g.drawVfxSpark(5, 5, 0, 3, 0, 0xFFFFFF, 1);
        g.drawVfxParticle(5, 5, 3, 0xFFFFFF, 0);
        Assert.Empty(drawn());
        g.drawVfxSpark(5, 5, 4, 2, 90, 0xFFFFFF, 1);
        var quad = drawn().Single();
        // Turned by 90 degrees, the length of 4 runs along y. Either corner may be the upper one,
        // so the sign is dropped.
        Assert.Equal(4, Math.Abs(quad.c.y - quad.a.y), 0.01);
    }

    [Fact]
    public void WaitingLinesAreDrawnOnce()
    {
        g.totalLine.addElement(new mLine(0, 0, 5, 5, 0xFF0000));
        // The first call must use up the waiting line, so that the second adds nothing.
        g.drawlineGL();
        g.drawlineGL();
        Assert.Equal(0xFF0000FF, drawn().Single().a.color);
    }

    /// <summary>
    /// Texture of the latest picture, needed to turn u and v back into texels.
    /// </summary>
    private Texture? last;

    private mImage picture(int width, int height)
    {
        var image = new Image(new Pixels(width, height, new byte[width * height * 4]));
        last = image.texture;
        return new mImage(image);
    }

    /// <summary>
    /// reset has to come first, since it sends pending quads to the screen. They are copied before
    /// the shared list is cleared.
    /// </summary>
    private Quad[] drawn()
    {
        g.reset();
        Quad[] quads = [.. machine.screen.quads];
        machine.screen.quads.Clear();
        return quads;
    }

    private static (float left, float top, float right, float bottom) edges(Quad quad) => (quad.a.x, quad.a.y, quad.c.x, quad.c.y);
}
