/*
 * Checks the real package instead of made-up pictures. Most tests install it on a test machine,
 * run the code that loads pictures and expect Image.missing to stay empty, so the loaded pictures
 * themselves are not looked at. The sizes of effect sheets are read straight from the files, and
 * tile sets are searched for visible seams.
 */
using System.Buffers.Binary;
using Vardeen.Art.World;

namespace Vardeen.Game.Tests.Pictures;

/// <summary>
/// Tests of one xUnit collection do not run in parallel, which matters here because they set static
/// fields of the game.
/// </summary>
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
        for (var set = 0; set < tileSets; set++)
        {
            GameCanvas.loadmap.loadmap([1, 1, (sbyte)set, 1]);
            Assert.Equal(LoadMap.T_MAP_NORMAL, GameCanvas.loadmap.mapType[0]);
        }

        for (sbyte type = 1; type <= 3; type++)
        {
            new MapBackGround().setBackGround(type, 600);
        }

        // Without this check an empty list would skip the loop below and the test would pass
        // without having tried a decoration.
        Assert.True(LoadMap.vecMapItem.size() > unknownTemplate);
        for (var i = 0; i < LoadMap.vecMapItem.size(); i++)
        {
            mImage.createImage($"/resLocal/tree/{LoadMap.vecMapItem.elementAt(i)!.IDImage}.png");
        }

        Assert.Empty(Image.missing);
    }

    [Fact]
    public void EveryHonourHasItsPicture()
    {
        installPackage();
        for (var level = 0; level <= 100; level++)
        {
            Honours.getVipImage(level);
            Honours.getHonHoanImage(level);
            Honours.getDanhHieuImage(level);
            Honours.getDragonFlagImage(level);
        }

        Assert.Empty(Image.missing);
    }

    [Fact]
    public void EffectSheetsHoldAllTheirFrames()
    {
        const int drawnZoom = 2;
        TestMachine.install();
        var faults = new List<string>();
        for (var id = 0; id < EffectSkill.arrInfoEff.Length; id++)
        {
            var file = Path.Combine(Package.assetsFolder(), "res", $"x{drawnZoom}", "eff", $"g{id}.png");
            // Entries without a size and sheets without a file are passed over. A sheet of four
            // frames of 14 × 14 must be exactly 28 pixels wide and at least 112 high, so spare
            // rows are allowed.
            if (EffectSkill.arrInfoEff[id] is [> 0 and var width, > 0 and var height, var frames, ..] && File.Exists(file))
            {
                var size = sizeOfPng(file);
                if (size.width != width * drawnZoom || size.height < height * drawnZoom * frames)
                {
                    faults.Add($"g{id} is {size}, its frames are {width} x {height}, {frames} times");
                }
            }
        }

        Assert.Empty(faults);
    }

    /// <summary>
    /// Seams.faults runs for several tile sets at once, so it must not change state they share.
    /// </summary>
    [Fact]
    public void TilesMeetWithoutALine() => Assert.Empty(TileSets.all.AsParallel().SelectMany(Seams.faults));

    private static (int width, int height) sizeOfPng(string file)
    {
        // A PNG begins with 8 bytes of signature and 8 of chunk length and type. Width and height
        // follow at 16 and 20 as big-endian integers.
        var header = File.ReadAllBytes(file).AsSpan(16, 8);
        return (BinaryPrimitives.ReadInt32BigEndian(header), BinaryPrimitives.ReadInt32BigEndian(header[4..]));
    }

    private static void installPackage() => Package.install(TestMachine.install());
}
