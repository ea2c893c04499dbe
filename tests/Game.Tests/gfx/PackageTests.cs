namespace Vardeen.Game.Tests.Gfx;

[Collection("game")]
public class PackageTests
{
    [Fact]
    public void TheStartFindsAllItsPictures()
    {
        installPackage();
        CreateImageStatic.LoadImage();

        Assert.Empty(Image.missing);
    }

    [Fact]
    public void MapsFindTheirTilesBackdropsAndDecorations()
    {
        const int tileSets = 19, unknownTemplate = 85;
        installPackage();
        MainScreen.cameraMain = new Camera();
        GameScreen.player = new Player(1, 0, "", 0, 0);
        GameCanvas.loadmap = new LoadMap();
        for (int set = 0; set < tileSets; set++)
        {
            GameCanvas.loadmap.loadmap([1, 1, (sbyte)set, 1]);
            Assert.Equal(LoadMap.T_MAP_NORMAL, GameCanvas.loadmap.mapType[0]);
        }

        for (sbyte type = 1; type <= 3; type++)
        {
            new MapBackGround().setBackGround(type, 600);
        }

        Assert.True(LoadMap.vecMapItem.size() > unknownTemplate);
        for (int i = 0; i < LoadMap.vecMapItem.size(); i++)
        {
            mImage.createImage($"/resLocal/tree/{LoadMap.vecMapItem.elementAt(i)!.IDImage}.png");
        }

        Assert.Empty(Image.missing);
    }

    /// <summary>All files of the package; pictures stay closed, data can be read.</summary>
    private static void installPackage()
    {
        var machine = TestMachine.install();
        Statics.reset();
        Machine.pictures = new AnyPicture();
        var assets = assetsFolder();
        foreach (var file in Directory.GetFiles(assets, "*", SearchOption.AllDirectories))
        {
            machine.files.packaged[Path.GetRelativePath(assets, file).Replace('\\', '/')] = file.EndsWith(".png") ? [1] : File.ReadAllBytes(file);
        }

        mGraphics.zoomLevel = 2;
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
