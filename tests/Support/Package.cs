/*
 * Fills a test machine's packaged files from the assets folder on disk, and swaps picture decoding
 * for a stub that answers one pixel whatever it is given.
 */
namespace Vardeen.Support;

/// <summary>The real package on a test machine: its data can be read, and every picture is one pixel.</summary>
public static class Package
{
    public static void install(TestMachine machine)
    {
        Machine.pictures = new AnyPicture();
        var assets = assetsFolder();
        foreach (var file in Directory.GetFiles(assets, "*", SearchOption.AllDirectories))
        {
            // Keys are relative paths with forward slashes on any system, so res\a.png becomes
            // res/a.png. One byte will do for a picture, since AnyPicture ignores its input.
            machine.files.packaged[Path.GetRelativePath(assets, file).Replace('\\', '/')] = file.EndsWith(".png") ? [1] : File.ReadAllBytes(file);
        }

        mGraphics.zoomLevel = 2;
    }

    public static string assetsFolder()
    {
        var folder = AppContext.BaseDirectory;
        // Climbs from the test binaries until a parent holds assets/res.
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
    }
}
