using System.Globalization;

namespace Vardeen.Art.Core;

/// <summary>
/// What the game cuts out of its pictures, from the files cuts.tsv beside the drawings: a line holds a path,
/// the frame's width and height in logical units, and the number of frames. Pictures used whole need no line.
/// </summary>
public sealed class Cuts
{
    private readonly Dictionary<string, (int width, int height, int frames)> table = [];

    public Cuts(string folder)
    {
        foreach (var file in Directory.GetFiles(folder, "cuts.tsv", SearchOption.AllDirectories))
        {
            foreach (var line in File.ReadLines(file).Where(line => line.Length > 0 && line[0] == '/'))
            {
                var cells = line.Split('\t');
                table[cells[0]] = (number(cells[1]), number(cells[2]), number(cells[3]));
            }
        }
    }

    public (int width, int height, int frames) of(string path) => table[path];

    public void check(Picture picture, Canvas drawn, List<string> faults)
    {
        int width = drawn.width / picture.columns / Gallery.SCALE, height = drawn.height / picture.rows / Gallery.SCALE;
        if (table.TryGetValue(picture.path, out var cut) && cut != (width, height, picture.frames))
        {
            faults.Add($"{picture.path} is {width} x {height} in {picture.frames} frames, "
                + $"but the game cuts {cut.width} x {cut.height} in {cut.frames}");
        }
    }

    private static int number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
