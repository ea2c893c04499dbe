/*
 * Opens a window of 64 by 32, paints through mGraphics and compares the colours that come back.
 * painted clears the back buffer to black, runs the given drawing and copies the pixels out, row
 * after row.
 */
using Microsoft.Xna.Framework;
using Vardeen.Shell;
using Vardeen.Support;
using Xunit;

namespace Vardeen.Desktop.Tests;

/// <summary>Paints in a real window and reads its pixels back.</summary>
public sealed class ScreenTests : IDisposable
{
    private const int Width = 64, Height = 32;

    private readonly Game window = new();
    private readonly GraphicsDeviceManager graphics;

    public ScreenTests()
    {
        graphics = new GraphicsDeviceManager(window) { PreferredBackBufferWidth = Width, PreferredBackBufferHeight = Height };
        // The first frame creates the graphics device, which painting and reading back both need.
        window.RunOneFrame();
        TestMachine.install(Width, Height);
        Machine.screen = new DesktopScreen(graphics);
        Statics.reset();
    }

    [Fact]
    public void PixelsArriveWhereTheyWerePainted()
    {
        var g = new mGraphics();
        byte[] redAndBlue = [255, 0, 0, 255, 0, 0, 255, 255];
        var picture = new mImage(new Image(new Pixels(2, 1, redAndBlue)));
        var pixels = painted(() =>
        {
            g.setColor(0x00FF00);
            g.fillRect(0, 0, 10, 10, mGraphics.isFalse);
            g.drawImage(picture, 20, 5, 0, mGraphics.isFalse);
            g.drawRegion(picture, 0, 0, 2, 1, mGraphics.TRANS_MIRROR, 20, 6, 0, mGraphics.isFalse);
            g.fillRect(30, 0, 10, 10, 0xFFFFFF, 0, mGraphics.isFalse);
            g.reset();
        });

        // The green square covers 0 to 9, so x = 10 is still black. Row 5 holds the picture as it
        // is, row 6 its mirror image.
        Assert.Equal([Color.Lime, Color.Black, Color.Red, Color.Blue, Color.Blue, Color.Red], new[]
        {
            at(9, 9), at(10, 9), at(20, 5), at(21, 5), at(20, 6), at(21, 6),
        });
        // The white comes out at about half strength over black, 127.5, with some room for
        // rounding.
        Assert.InRange(at(30, 0).R, 126, 129);

        Color at(int x, int y) => pixels[y * Width + x];
    }

    public void Dispose() => window.Dispose();

    private Color[] painted(Action paint)
    {
        window.GraphicsDevice.Clear(Color.Black);
        paint();
        var pixels = new Color[Width * Height];
        window.GraphicsDevice.GetBackBufferData(pixels);
        return pixels;
    }
}
