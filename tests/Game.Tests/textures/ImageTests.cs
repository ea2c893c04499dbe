/*
 * Checks how pictures are found, rescaled and recognised, against a test machine whose packaged
 * files, clock, log and decoder can be replaced. Each test gets a new machine from the field
 * initialiser, while the static zoom level outlives a test and is set back in Dispose.
 */
using System.Runtime.InteropServices;

namespace Vardeen.Game.Tests.Textures;

[Collection("game")]
public sealed class ImageTests : IDisposable
{
    private readonly TestMachine machine = TestMachine.install();

    public void Dispose() => mGraphics.zoomLevel = 1;

    /// <summary>
    /// The size is multiplied by the zoom and divided by the folder's factor, rounding down: 40
    /// from x2 at zoom 3 becomes 40 * 3 / 2 = 60, and 41 from x2 at zoom 1 becomes 20.
    /// </summary>
    [Theory]
    [InlineData(3, "x2", 40, 30, 60, 45)]
    [InlineData(3, "x1", 20, 15, 60, 45)]
    [InlineData(1, "x2", 41, 41, 20, 20)]
    [InlineData(2, "x1", 7, 5, 14, 10)]
    [InlineData(4, "x4", 9, 9, 9, 9)]
    public void APictureOfAnotherZoomIsRescaled(int zoom, string folder, int width, int height, int expectedWidth, int expectedHeight)
    {
        mGraphics.zoomLevel = zoom;
        machine.files.packaged["res/" + folder + "/interface/lock.png"] = TestPictures.picture(width, height);

        var image = mImage.createImage("/interface/lock.img")!.image!;

        Assert.Equal((expectedWidth, expectedHeight), (image.w, image.h));
        // The field w counts real pixels, getWidth counts game units: 60 pixels at zoom 3 are 20
        // units.
        Assert.Equal(expectedWidth / zoom, image.getWidth());
    }

    [Fact]
    public void RescalingKeepsEveryPixelSharp()
    {
        uint[] source = [1, 2, 3, 4];

        var doubled = Image.ScaleTexture(new Pixels(2, 2, MemoryMarshal.AsBytes(source.AsSpan()).ToArray()), 4, 4);

        // Each source pixel turns into a 2 by 2 block of the same value; blending would produce
        // values outside 1 to 4.
        Assert.Equal<uint>([1, 1, 2, 2, 1, 1, 2, 2, 3, 3, 4, 4, 3, 3, 4, 4], MemoryMarshal.Cast<byte, uint>(doubled.rgba).ToArray());
    }

    [Fact]
    public void AMissingPictureIsListedAndNotLookedUpForAWhile()
    {
        Assert.Null(mImage.createImage("/interface/lock.img"));
        machine.files.packaged["res/x1/interface/lock.png"] = TestPictures.picture(1, 1);

        // The picture exists by now, but the earlier miss is remembered, so the result stays null
        // and the log gets no second line.
        Assert.Null(mImage.createImage("/interface/lock.img"));
        Assert.Equal(["res/x1/interface/lock"], Image.missing);
        Assert.Single(machine.log.lines);

        // A minute later the lookup is repeated, and success takes the name off the missing list.
        machine.clock.utcMillis += 60_000;
        Assert.NotNull(mImage.createImage("/interface/lock.img"));
        Assert.Empty(Image.missing);
    }

    [Theory]
    [InlineData(4097, 1)]
    [InlineData(0, 5)]
    public void APictureOfAnUnreasonableSizeIsNotDecoded(int width, int height) =>
        Assert.Null(mImage.createImage(ArrayCast.cast(TestPictures.picture(width, height))));

    [Fact]
    public void BytesInFrontOfAPictureAreSkipped()
    {
        var seen = new SignatureOnly();
        // Has to come after the machine is installed, so that this recorder is the decoder in use.
        Machine.pictures = seen;

        Image.createImage((ReadOnlySpan<byte>)[1, 2, 3, 0x89, 0x50, 0x4E, 0x47, 9, 9]);
        Image.createImage((ReadOnlySpan<byte>)[1, 0xFF, 0xD8, 0xFF, 9, 9]);
        Image.createImage((ReadOnlySpan<byte>)[]);

        // Reading starts at the signature: three bytes are dropped before the PNG mark (9 - 3 = 6)
        // and one before the JPEG mark (6 - 1 = 5). Empty input is still measured, with length 0.
        Assert.Equal([6, 5, 0], seen.lengths);
    }

    /// <summary>
    /// Notes how many bytes reach the decoder. Its null answer means no picture, so nothing has to
    /// be decoded.
    /// </summary>
    private sealed class SignatureOnly : IPictures
    {
        public readonly List<int> lengths = [];

        public (int width, int height)? measure(ReadOnlySpan<byte> file)
        {
            lengths.Add(file.Length);
            return null;
        }

        public Pixels? decode(ReadOnlySpan<byte> file) => null;
    }
}
