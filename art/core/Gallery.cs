namespace Vardeen.Art.Core;

/// <summary>
/// One packaged picture: its place, the frame that it is cut into, in logical units, and how to draw it.
/// A path without a leading slash stands beside the folders of each screen size: one file serves them all.
/// </summary>
public sealed record Picture(string path, int width, int height, int frames, Action<Canvas, int> draw)
{
    public string file => path[0] == '/' ? $"res/x{Gallery.SCALE}{path}.png" : path + ".png";

    public bool startsWith(string prefix) => ("/" + path.TrimStart('/')).StartsWith(prefix, StringComparison.Ordinal);
}

/// <summary>Every packaged picture, and the making of their files.</summary>
public sealed class Gallery(string assets, Cuts cuts)
{
    /// <summary>Pixels drawn for each logical unit.</summary>
    public const int SCALE = 2;

    private readonly Dictionary<string, Picture> pictures = [];
    private readonly Dictionary<string, byte[]> data = [];

    /// <summary>A picture used whole. Sizes are logical units; the canvas has twice as many pixels.</summary>
    public void add(string path, int width, int height, Action<Canvas> draw) =>
        add(path, width, height, 1, (canvas, _) => draw(canvas));

    /// <summary>Frames of one size stacked from top to bottom, each drawn on a canvas of its own.</summary>
    public void add(string path, int width, int height, int frames, Action<Canvas, int> draw)
    {
        if (!pictures.TryAdd(path, new Picture(path, width, height, frames, draw)))
        {
            throw new InvalidOperationException($"{path} is drawn twice");
        }
    }

    /// <summary>Frames of the size and number that the game cuts.</summary>
    public void add(string path, Action<Canvas, int> draw)
    {
        (int width, int height, int frames) = cuts.of(path);
        add(path, width, height, frames, draw);
    }

    public int framesOf(string path) => cuts.of(path).frames;

    /// <summary>A data file that goes with the pictures, the same for every size of screen.</summary>
    public void add(string path, byte[] bytes) => data.Add(path, bytes);

    /// <summary>Draws what starts with the given path, writes it, and returns what is wrong with it.</summary>
    public List<string> make(string prefix, string sheets)
    {
        Picture[] chosen = [.. pictures.Values.Where(picture => picture.startsWith(prefix))
            .OrderBy(picture => picture.path, StringComparer.Ordinal)];
        var faults = new List<string>();
        foreach (Picture picture in chosen)
        {
            cuts.check(picture, faults);
        }
        var drawn = new Canvas[chosen.Length];
        Parallel.For(0, chosen.Length, i =>
        {
            drawn[i] = render(chosen[i]);
            write(Path.Combine(assets, chosen[i].file), Png.encode(drawn[i]));
        });
        foreach ((string path, byte[] bytes) in data.Where(file => file.Key.StartsWith(prefix, StringComparison.Ordinal)))
        {
            write(Path.Combine(assets, "res", path.TrimStart('/')), bytes);
        }
        ContactSheet.write(sheets, [.. chosen.Select((picture, i) => (picture, drawn[i]))]);
        Console.WriteLine($"{chosen.Length} pictures");
        return faults;
    }

    private static Canvas render(Picture picture)
    {
        var frames = new Canvas[picture.frames];
        for (int i = 0; i < frames.Length; i++)
        {
            frames[i] = new Canvas(picture.width * SCALE, picture.height * SCALE);
            picture.draw(frames[i], i);
            frames[i].settle();
        }
        return Canvas.strip(frames);
    }

    /// <summary>Leaves a file alone that already holds the same.</summary>
    public static void write(string file, byte[] bytes)
    {
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes))
        {
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }
}
