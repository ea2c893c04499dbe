using Microsoft.Xna.Framework;

namespace Vardeen.Desktop;

/// <summary>This computer, as the game asks for it.</summary>
public static class DesktopMachine
{
    /// <summary>Opens a window and stays in it until it closes.</summary>
    public static void run(Func<Game> open)
    {
        var home = DesktopFiles.defaultHome();
        using var log = new DesktopLog(home);
        Machine.log = log;
        using var window = open();
        Machine.clock = new DesktopClock();
        Machine.files = new DesktopFiles(Path.Combine(AppContext.BaseDirectory, "assets"), home);
        Machine.links = new DesktopLinks(window.Exit);
        Machine.screen = new DesktopScreen(window.Services.GetService<IGraphicsDeviceManager>());
        Machine.pictures = new DesktopPictures();
        Machine.faces = new DesktopFaces();
        Machine.sound = new DesktopSound();
        window.Run();
    }
}
