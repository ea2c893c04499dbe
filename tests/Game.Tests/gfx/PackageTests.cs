/*
 * Loads the start pictures, then map tiles, backdrops and decorations from an installed package.
 * Whatever can't be found ends up in the shared list Image.missing, so each test installs the
 * package first and checks at the end that the list is empty.
 */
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

        // More than 85 entries means that index 85 exists, so the loop also asks for that picture.
        // An empty list would let the loop pass without loading anything.
        Assert.True(LoadMap.vecMapItem.size() > unknownTemplate);
        for (int i = 0; i < LoadMap.vecMapItem.size(); i++)
        {
            mImage.createImage($"/resLocal/tree/{LoadMap.vecMapItem.elementAt(i)!.IDImage}.png");
        }

        Assert.Empty(Image.missing);
    }

    private static void installPackage() => Package.install(TestMachine.install());
}
