/*
 * Width, wrapping, alignment and clipping of text are checked against letters of one fixed width.
 * The constructor installs the test machine, sets a zoom of 2 and loads the fonts, in that order.
 * Drawing tests read the recorded quads, whose coordinates are in zoomed pixels, so a letter is 12
 * wide there.
 */
namespace Vardeen.Game.Tests.Fonts;

/// <summary>Every letter of the test face is 6 units wide.</summary>
[Collection("game")]
public class FontTests
{
    private readonly TestMachine machine = TestMachine.install();
    private readonly mFont font = mFont.tahoma_7_white;

    public FontTests()
    {
        mGraphics.zoomLevel = 2;
        mFont.loadmFont();
    }

    /// <summary>
    /// Both \n and \b end a line: "abcd" is the widest piece, 4 × 6 = 24. Null counts as empty.
    /// </summary>
    [Theory]
    [InlineData(null, 0)]
    [InlineData("", 0)]
    [InlineData("ab", 12)]
    [InlineData("ab\nabcd\babc", 24)]
    public void TheWidestLineCounts(string? text, int width) => Assert.Equal(width, font.getWidth(text));

    /// <summary>
    /// At 30 units five letters fit. A longer word is cut, and its rest shares a line with the next
    /// word, as in "hij k". At 3 units not even one letter fits, yet each line still takes one, or
    /// wrapping could not end.
    /// </summary>
    [Theory]
    [InlineData("", 30)]
    [InlineData("aaa bbb", 30, "aaa", "bbb")]
    [InlineData("aaa bbb", 42, "aaa bbb")]
    [InlineData("abcdefgh", 30, "abcde", "fgh")]
    [InlineData("ab cdefghij k", 30, "ab", "cdefg", "hij k")]
    [InlineData("a\n\nb", 30, "a", "", "b")]
    [InlineData("a\b", 30, "a")]
    [InlineData("abc", 3, "a", "b", "c")]
    [InlineData("abc   ", 300, "abc   ")]
    [InlineData("a\n   ", 300, "a")]
    public void TextWrapsAtSpacesAndLosesNoLetter(string text, int width, params string[] lines) =>
        Assert.Equal(lines, font.splitFontArray(text, width));

    [Theory]
    [InlineData("a;;b", "a", "", "b")]
    [InlineData("ab", "ab")]
    public void SplittingKeepsEmptyPieces(string text, params string[] pieces) => Assert.Equal(pieces, mFont.split(text, ";"));

    /// <summary>
    /// Text starts one unit left of its anchor: (100 - 1) × 2 = 198. RIGHT takes off the whole
    /// width of 12, giving 174, and CENTER half of it, giving 186.
    /// </summary>
    [Theory]
    [InlineData(mFont.LEFT, 198)]
    [InlineData(mFont.RIGHT, 174)]
    [InlineData(mFont.CENTER, 186)]
    [InlineData(3, 186)]
    public void TextIsAligned(int align, float left)
    {
        var g = new mGraphics();
        font.drawString(g, "ab", 100, 10, align, mGraphics.isFalse);
        g.reset();
        Assert.Equal([left, left + 12], machine.screen.quads.Select(quad => quad.a.x));
        Assert.All(machine.screen.quads, quad => Assert.Equal(20, quad.a.y));
    }

    [Fact]
    public void ClippedTextIsCutWithinALetter()
    {
        var g = new mGraphics();
        g.setClip(0, 0, 8, 100);
        font.drawString(g, "abc", 1, 0, mFont.LEFT, mGraphics.isTrue);
        g.reset();
        // The clip ends at 8 × 2 = 16 pixels. The letter a spans 0 to 12, b is cut from 24 to 16,
        // and c, starting at 24, is left out.
        Assert.Equal([12, 16], machine.screen.quads.Select(quad => quad.c.x));
    }

    [Fact]
    public void AMissingFaceIsMeasuredAllTheSame()
    {
        FontSys.initStatics();
        Assert.Equal(18, font.getWidth("abc"));
        Assert.Equal(12, font.fontS.getHeight());
    }

    [Theory]
    [InlineData(22, 0x676767)]
    [InlineData(25, 0)]
    [InlineData(32, 0xFCFE3B)]
    [InlineData(33, 0)]
    [InlineData(-1, 0)]
    public void ColoursGoById(int id, int color) => Assert.Equal(color, mFont.setColorFontByID(id));
}
