using Microsoft.Xna.Framework;
using Vardeen.Desktop;

var home = DesktopFiles.defaultHome();
using var log = new DesktopLog(home);
Machine.log = log;
using Game window = args switch
{
    ["--test-card", var zoom] => new TestCard(Math.Clamp(int.Parse(zoom), 1, 4)),
    ["--test-card"] => new TestCard(2),
    _ => new DesktopWindow(args is ["--gallery", ..]),
};
Machine.clock = new DesktopClock();
Machine.files = new DesktopFiles(Path.Combine(AppContext.BaseDirectory, "assets"), home);
Machine.links = new DesktopLinks(window.Exit);
Machine.screen = new DesktopScreen(window.Services.GetService<IGraphicsDeviceManager>());
Machine.pictures = new DesktopPictures();
Machine.faces = new DesktopFaces();
Machine.sound = new DesktopSound();
window.Run();
