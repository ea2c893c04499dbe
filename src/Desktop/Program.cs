using Vardeen.Desktop;

const string CardOption = "--test-card";

TestCard? card = args is [CardOption, ..] ? new TestCard(args is [_, var zoom] && int.TryParse(zoom, out int level) ? Math.Clamp(level, 1, 4) : 2) : null;
string home = DesktopFiles.defaultHome();
using var log = new DesktopLog(home);
using var window = new DesktopWindow(card, args is ["--gallery", ..]);
Machine.log = log;
Machine.clock = new DesktopClock();
Machine.files = new DesktopFiles(Path.Combine(AppContext.BaseDirectory, "assets"), home);
Machine.links = new DesktopLinks(window.Exit);
Machine.screen = new DesktopScreen(window.graphics);
Machine.pictures = new DesktopPictures();
Machine.faces = new DesktopFaces();
Machine.sound = new DesktopSound();
window.Run();
