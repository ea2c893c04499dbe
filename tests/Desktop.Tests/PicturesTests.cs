using Vardeen.Support;
using Xunit;

namespace Vardeen.Desktop.Tests;

public class PicturesTests
{
    private readonly DesktopPictures pictures = new();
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
        for (var length = 0; length < file.Length - 12; length++)
        {
            pictures.measure(file.AsSpan(0, length));
            Assert.Null(pictures.decode(file.AsSpan(0, length)));
        }

        for (var i = 0; i < file.Length; i++)
        {
            byte[] damaged = [.. file];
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
}
