/*
 * Tries the picture decoder on good, damaged and foreign bytes, then uses it to compare colours in
 * packaged sheets. measure gives a size and decode the pixels, and both answer null to what they
 * refuse. The constructor installs the test machine before each test.
 */
using Vardeen.Support;
using Xunit;

namespace Vardeen.Desktop.Tests;

public class PicturesTests
{
    private readonly DesktopPictures pictures = new();
    /// <summary>
    /// Six pixels with the bytes 0, 10, 20 up to 230. Alpha runs 30, 70, 110 and so on, so a
    /// decoder that multiplied colours by alpha would not give the same bytes back.
    /// </summary>
    private readonly Pixels pixels = new(3, 2, [.. Enumerable.Range(0, 24).Select(i => (byte)(i * 10))]);

    public PicturesTests() => TestMachine.install();

    [Fact]
    public void APngComesBackAsItWas()
    {
        var file = Png.encode(pixels);
        Assert.Equal((3, 2), pictures.measure(file));
        Assert.Equal(pixels.rgba, pictures.decode(file)!.rgba);
    }

    [Fact]
    public void NoDamageRaises()
    {
        var file = Png.encode(pixels);
        // A PNG ends with an empty chunk of 12 bytes. The cuts stay below that, so each one loses
        // some of the data before it.
        for (var length = 0; length < file.Length - 12; length++)
        {
            pictures.measure(file.AsSpan(0, length));
            Assert.Null(pictures.decode(file.AsSpan(0, length)));
        }

        for (var i = 0; i < file.Length; i++)
        {
            byte[] damaged = [.. file];
            // The outcome isn't compared, because a changed byte may still leave a picture;
            // neither call may throw.
            damaged[i] ^= 0x55;
            pictures.measure(damaged);
            pictures.decode(damaged);
        }
    }

    /// <summary>The first would keep the decoder busy for ever, the second take gigabytes.</summary>
    [Theory]
    [InlineData("FFD8FFE000104A46494600")]
    [InlineData("89504E470D0A1A0A7F00000D49484452000000030000000208060000009D74661A")]
    public void APictureThatLiesAboutItsLengthIsRefused(string file)
    {
        Assert.Null(pictures.measure(Convert.FromHexString(file)));
        Assert.Null(pictures.decode(Convert.FromHexString(file)));
    }

    [Fact]
    public void OtherFormatsAreNoPictures()
    {
        byte[] gif = [.. "GIF89a"u8, 1, 0, 1, 0, 0, 0, 0];
        Assert.Null(pictures.measure(gif));
        Assert.Null(pictures.decode(gif));
    }

    /// <summary>Whoever takes one colour for its neighbour sells or fights what he didn't mean: a sheet, and how many colours and steps it has.</summary>
    [Theory]
    [InlineData("coloritem", 6, 1)]
    [InlineData("effitemdrop", 6, 3)]
    [InlineData("iconpk", 11, 3)]
    public void ColoursThatStandForSomethingAreToldApart(string sheet, int colours, int steps)
    {
        const int least = 50, massacre = 0, black = 9;
        var picture = pictures.decode(File.ReadAllBytes(Path.Combine(Package.assetsFolder(), "res", "x2", "interface", sheet + ".png")))!;
        // Frames are squares as wide as the sheet, one below the other. At a width of 20 a frame
        // has 1600 bytes, and with 3 steps colour 2 starts at byte 9600.
        var frame = picture.width * picture.width * 4;
        var looks = Enumerable.Range(0, colours).Select(i => average(picture.rgba.AsSpan(i * steps * frame, frame))).ToArray();
        // The flag of the massacre is a black one, with a red mark.
        var alike =
            from i in Enumerable.Range(0, colours)
            from j in Enumerable.Range(0, i)
            where (i, j) != (black, massacre) && Enumerable.Range(0, 3).Sum(c => Math.Abs(looks[i][c] - looks[j][c])) < least
            select (j, i);
        Assert.Empty(alike);

        static double[] average(ReadOnlySpan<byte> rgba)
        {
            var sums = new double[4];
            for (var i = 0; i < rgba.Length; i++)
            {
                // i | 3 is the alpha byte of the same pixel. Colours are weighted by it, so
                // transparent pixels don't pull the average towards black.
                sums[i % 4] += i % 4 == 3 ? rgba[i] : rgba[i] * rgba[i | 3] / 255.0;
            }

            return [.. sums[..3].Select(sum => 255 * sum / sums[3])];
        }
    }
}
