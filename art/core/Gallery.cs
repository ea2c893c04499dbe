namespace Vardeen.Art.Core;

/// <summary>
/// Every picture of the game, and the making of their files. Naming a picture here draws nothing: that waits until
/// it is asked for.
/// </summary>
public sealed class Gallery(string root, Cuts cuts)
{
    /// <summary>Pixels drawn for each logical unit.</summary>
    public const int SCALE = 2;

    /// <summary>Pictures that the game isn't packed with but asks its server for: a folder for each catalogue.</summary>
    public const string SERVED = "src/PracticeServer/pictures/data";

    private readonly Dictionary<string, Picture> pictures = [];
    private readonly Dictionary<string, (string file, byte[] bytes)> data = [];

    /// <summary>A picture used whole. Sizes are logical units; the canvas has twice as many pixels.</summary>
    public void add(string path, int width, int height, Action<Canvas> draw) =>
        add(path, width, height, 1, (canvas, _) => draw(canvas));

    /// <summary>Frames of one size stacked from top to bottom, each drawn on a canvas of its own.</summary>
    public void add(string path, int width, int height, int frames, Action<Canvas, int> draw) =>
        addGrid(path, width, height, 1, frames, draw);

    /// <summary>Frames of the size and number that the game cuts.</summary>
    public void add(string path, Action<Canvas, int> draw)
    {
        (var width, var height, var frames) = cuts.of(path);
        add(path, width, height, frames, draw);
    }

    /// <summary>Cells of one size in columns, counted from top to bottom and then from left to right.</summary>
    public void addGrid(string path, int width, int height, int columns, int rows, Action<Canvas, int> draw) =>
        add(new Picture(path, columns, rows, isServed: false, () => render(width, height, columns, rows, draw)));

    /// <summary>A picture whose size shows only once it is drawn, with the data that cuts it.</summary>
    public void add(string path, Func<Sheet> draw) => add(new Picture(path, 1, 1, isServed: false, draw));

    /// <summary>A grid of cells that a server hands out. The path is catalogue and number: "/monsters/3".</summary>
    public void serve(string path, int width, int height, int columns, int rows, Action<Canvas, int> draw) =>
        add(new Picture(path, columns, rows, isServed: true, () => render(width, height, columns, rows, draw)));

    /// <summary>A picture that a server hands out, with the data that cuts it, or equal frames from top to bottom.</summary>
    public void serve(string path, Func<Sheet> draw, int frames = 1) => add(new Picture(path, 1, frames, isServed: true, draw));

    public int framesOf(string path) => cuts.of(path).frames;

    /// <summary>A data file that goes with the pictures, the same for every size of screen.</summary>
    public void add(string path, byte[] bytes) => data.Add(path, ("assets/res/" + path.TrimStart('/'), bytes));

    /// <summary>A file that tells the server about the pictures that it hands out.</summary>
    public void serve(string path, byte[] bytes) => data.Add(path, (SERVED + path, bytes));

    /// <summary>Draws what starts with the given path, writes it, and returns what is wrong with it.</summary>
    public List<string> make(string prefix, string sheets)
    {
        Picture[] chosen = [.. pictures.Values.Where(picture => picture.startsWith(prefix))
            .OrderBy(picture => picture.path, StringComparer.Ordinal)];
        var drawn = new Canvas[chosen.Length];
        Parallel.For(0, chosen.Length, i =>
        {
            var sheet = chosen[i].draw();
            sheet.picture.settle();
            drawn[i] = sheet.picture;
            write(Path.Combine(root, chosen[i].file + ".png"), Png.encode(sheet.picture));
            if (sheet.data.Length > 0)
            {
                write(Path.Combine(root, chosen[i].dataFile), sheet.data);
            }
        });
        var faults = new List<string>();
        for (var i = 0; i < chosen.Length; i++)
        {
            cuts.check(chosen[i], drawn[i], faults);
        }

        foreach ((var file, var bytes) in data.Where(entry => entry.Key.StartsWith(prefix, StringComparison.Ordinal)).Select(entry => entry.Value))
        {
            write(Path.Combine(root, file), bytes);
        }

        ContactSheet.write(sheets, [.. chosen.Select((picture, i) => (picture, drawn[i]))]);
        Console.WriteLine($"{chosen.Length} pictures");
        return faults;
    }

    private void add(Picture picture)
    {
        if (!pictures.TryAdd(picture.path, picture))
        {
            throw new InvalidOperationException($"{picture.path} is drawn twice");
        }
    }

    private static Sheet render(int width, int height, int columns, int rows, Action<Canvas, int> draw)
    {
        var grid = new Canvas(width * SCALE * columns, height * SCALE * rows);
        for (var i = 0; i < columns * rows; i++)
        {
            var cell = new Canvas(width * SCALE, height * SCALE);
            draw(cell, i);
            grid.draw(cell, i / rows * cell.width, i % rows * cell.height);
        }

        return new Sheet(grid, []);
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
