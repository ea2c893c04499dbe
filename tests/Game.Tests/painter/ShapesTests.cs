/*
 * Tests how Shapes turns, anchors and clips a piece of a texture, and how it cuts a polygon. The
 * small picture has a letter for each pixel. The draw helper lets Shapes.region fill a quad, which
 * QuadSampler samples at pixel centres into rows of letters parted by slashes, with dots where
 * nothing is drawn. A wrong turn, a shift or a neighbouring texel thus shows as a wrong character
 * in the text.
 */
namespace Vardeen.Game.Tests.Painter;

public class ShapesTests
{
    private const int PageSize = 64, Size = 10;

    // A picture of 4 × 3 pixels amid others on its page.
    private static readonly string[] picture = ["abcd", "efgh", "ijkl"];
    /// <summary>
    /// The picture lies at (16, 8), away from the edges of the page, so a lookup that strays past
    /// it meets the '!' of texel.
    /// </summary>
    private static readonly Texture texture = new(0, PageSize, PageSize, 16, 8, 4, 3);

    /// <summary>
    /// Quarter turns give 3 × 4 pixels about the centre of the unturned box. That box runs from (1,
    /// 1) to (5, 4), so the turned one would start at (1.5, 0.5); it lands on row 0 and on column 1
    /// or 2, depending on the turn. The unknown transform 99 draws unturned.
    /// </summary>
    [Theory]
    [InlineData(mGraphics.TRANS_NONE, "....../.abcd./.efgh./.ijkl./......")]
    [InlineData(mGraphics.TRANS_MIRROR_ROT180, "....../.ijkl./.efgh./.abcd./......")]
    [InlineData(mGraphics.TRANS_MIRROR, "....../.dcba./.hgfe./.lkji./......")]
    [InlineData(mGraphics.TRANS_ROT180, "....../.lkji./.hgfe./.dcba./......")]
    [InlineData(mGraphics.TRANS_MIRROR_ROT270, ".aei../.bfj../.cgk../.dhl../......")]
    [InlineData(mGraphics.TRANS_ROT90, ".iea../.jfb../.kgc../.lhd../......")]
    [InlineData(mGraphics.TRANS_ROT270, "..dhl./..cgk./..bfj./..aei./......")]
    [InlineData(mGraphics.TRANS_MIRROR_ROT90, "..lhd./..kgc./..jfb./..iea./......")]
    [InlineData(99, "....../.abcd./.efgh./.ijkl./......")]
    public void TransformsTurnAndMirror(int transform, string expected) =>
        Assert.Equal(expected, draw(new Piece(0, 0, 4, 3), transform, 1, 1, 0, Bounds.everywhere, 6, 5));

    [Fact]
    public void AClipHidesPixelsAndMovesNone()
    {
        int[] anchors = [0, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.RIGHT | mGraphics.BOTTOM, mGraphics.HCENTER | mGraphics.BOTTOM];
        Bounds[] clips = [new(5, 0, Size, Size), new(0, 0, 5, Size), new(0, 5, Size, Size), new(0, 0, Size, 5), new(4, 4, 6, 6), new(0, 0, 1, 1)];
        for (var transform = 0; transform < 4; transform++)
        {
            foreach (var anchor in anchors)
            {
                foreach (var clip in clips)
                {
                    // The two drawings differ in the clip alone. Pixels inside it must keep their
                    // letters, so a picture that is squeezed or moved by clipping fails.
                    var whole = draw(new Piece(0, 0, 4, 3), transform, 5, 5, anchor, Bounds.everywhere);
                    var cut = draw(new Piece(0, 0, 4, 3), transform, 5, 5, anchor, clip);
                    // With its slash a row takes Size + 1 = 11 characters, so index 27 is x = 27 %
                    // 11 = 5 and y = 27 / 11 = 2.
                    var expected = string.Concat(whole.Select((c, i) => c == '/' || inside(clip, i % (Size + 1), i / (Size + 1)) ? c : QuadSampler.Nothing));
                    Assert.True(expected == cut, $"transform {transform}, anchor {anchor}, clip {clip}: {cut} instead of {expected}");
                }
            }
        }

        static bool inside(Bounds clip, int x, int y) => x >= clip.left && x < clip.right && y >= clip.top && y < clip.bottom;
    }

    /// <summary>
    /// The clip acts on the unturned box and leaves columns 1 and 2 of rows 2 and 3, which hold ef
    /// over ij. Turned, they read ie over jf and stand at (1, 0), where the whole turned piece
    /// would start.
    /// </summary>
    [Fact]
    public void AQuarterTurnIsClippedBeforeItTurns() =>
        Assert.Equal(".ie../.jf../...../.....", draw(new Piece(0, 0, 4, 3), mGraphics.TRANS_ROT90, 1, 1, 0, new Bounds(0, 2, 3, 9), 5, 4));

    /// <summary>
    /// Half of 5 is cut to 2, which gives 98. HCENTER and RIGHT add up: 100 - 2 - 5 = 93.
    /// </summary>
    [Theory]
    [InlineData(mGraphics.HCENTER | mGraphics.VCENTER, 98, 98)]
    [InlineData(mGraphics.RIGHT | mGraphics.BOTTOM, 95, 95)]
    [InlineData(mGraphics.HCENTER | mGraphics.RIGHT, 93, 100)]
    [InlineData(mGraphics.LEFT | mGraphics.TOP, 100, 100)]
    public void AnchorsMoveByWholePixels(int anchor, float left, float top)
    {
        Quad quad = default;
        Assert.True(Shapes.region(ref quad, new Texture(0, PageSize, PageSize, 0, 0, 5, 5), new Piece(0, 0, 5, 5), 0, 100, 100, anchor, Bounds.everywhere));
        Assert.Equal((left, top), (quad.a.x, quad.a.y));
    }

    /// <summary>
    /// Columns off the picture stay empty but keep their room. From x = 2, c and d are followed by
    /// two dots, or preceded by them when mirrored; from x = 4 nothing is left to show.
    /// </summary>
    [Theory]
    [InlineData(2, mGraphics.TRANS_NONE, "cd../gh../kl..")]
    [InlineData(2, mGraphics.TRANS_MIRROR, "..dc/..hg/..lk")]
    [InlineData(-2, mGraphics.TRANS_NONE, "..ab/..ef/..ij")]
    [InlineData(-2, mGraphics.TRANS_MIRROR, "ba../fe../ji..")]
    [InlineData(4, mGraphics.TRANS_NONE, "..../..../....")]
    public void ARegionBeyondThePictureShowsNoNeighbour(int x, int transform, string expected) =>
        Assert.Equal(expected, draw(new Piece(x, 0, 4, 3), transform, 0, 0, 0, Bounds.everywhere, 4, 3));

    /// <summary>A bar whose value has dropped below nothing is empty, not drawn the other way.</summary>
    [Theory]
    [InlineData(-2, 3)]
    [InlineData(0, 3)]
    [InlineData(4, -1)]
    public void ARegionInsideOutShowsNothing(int width, int height)
    {
        // region must return false with a clip and without one, and mirroring must not make a
        // negative width visible.
        Quad quad = default;
        Assert.False(Shapes.region(ref quad, texture, new Piece(0, 0, width, height), mGraphics.TRANS_NONE, 5, 5, 0, new Bounds(0, 0, Size, Size)));
        Assert.False(Shapes.region(ref quad, texture, new Piece(0, 0, width, height), mGraphics.TRANS_MIRROR, 5, 5, 0, Bounds.everywhere));
    }

    [Fact]
    public void APolygonIsCutAtEverySide()
    {
        // Cutting a convex polygon at one side adds at most one corner, so four corners and four
        // sides need room for eight.
        Span<(float x, float y)> points = stackalloc (float, float)[8];
        points[0] = (-10, 5);
        points[1] = (5, -10);
        points[2] = (20, 5);
        points[3] = (5, 20);
        // The tips of this diamond lie outside the square while its body covers it, so the
        // square's own corners remain. They overwrite the start of points.
        var corners = Shapes.cutPolygon(points, 4, new Bounds(0, 0, 10, 10));
        Assert.Equal(4, corners);
        foreach (var (x, y) in points[..corners])
        {
            Assert.True(x is 0 or 10 && y is 0 or 10);
        }

        // A square that the polygon does not reach leaves no corners.
        Assert.Equal(0, Shapes.cutPolygon(points, corners, new Bounds(20, 20, 30, 30)));
    }

    private static string draw(Piece piece, int transform, float x, float y, int anchor, Bounds clip, int width = Size, int height = Size)
    {
        Quad quad = default;
        // When region returns false there is no quad to sample. A grid of dots in the same shape
        // is returned instead, so that texts can still be compared.
        var isSeen = Shapes.region(ref quad, texture, piece, transform, x, y, anchor, clip);
        return isSeen
            ? QuadSampler.draw(quad, PageSize, texel, 0, 0, width, height)
            : string.Join('/', Enumerable.Repeat(new string(QuadSampler.Nothing, width), height));
    }

    /// <summary>
    /// A texel outside the picture gives '!', which occurs in none of the expected texts.
    /// </summary>
    private static char texel(int u, int v)
    {
        int x = u - texture.x, y = v - texture.y;
        return x is >= 0 and < 4 && y is >= 0 and < 3 ? picture[y][x] : '!';
    }
}
