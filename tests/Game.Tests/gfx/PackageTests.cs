namespace Vardeen.Game.Tests.Gfx;

[Collection("game")]
public class PackageTests
{
    [Fact]
    public void TheStartFindsAllItsPictures()
    {
        var machine = TestMachine.install();
        Statics.reset();
        Machine.pictures = new AnyPicture();
        var assets = assetsFolder();
        foreach (var file in Directory.GetFiles(assets, "*", SearchOption.AllDirectories))
        {
            machine.files.packaged[Path.GetRelativePath(assets, file).Replace('\\', '/')] = [1];
        }

        mGraphics.zoomLevel = 2;
        CreateImageStatic.LoadImage();

        Assert.Empty(Image.missing);
    }

    private static string assetsFolder()
    {
        var folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "assets", "res")))
        {
            folder = Path.GetDirectoryName(folder)!;
        }
        return Path.Combine(folder, "assets");
    }

    private sealed class AnyPicture : IPictures
    {
        public (int width, int height)? measure(ReadOnlySpan<byte> file) => (1, 1);

        public Pixels? decode(ReadOnlySpan<byte> file) => new(1, 1, new byte[4]);

        public byte[] encodePng(Pixels pixels) => [];
    }
}
