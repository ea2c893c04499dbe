namespace Vardeen.Art.Core;

/// <summary>
/// One picture: its place, the cells that the game cuts it into, which count down the columns, and how to draw it.
/// A packaged path without a leading slash stands beside the folders of each screen size: one file serves them all.
/// </summary>
public sealed record Picture(string path, int columns, int rows, bool isServed, Func<Sheet> draw)
{
    public int frames => columns * rows;

    /// <summary>Where the picture lies in the project, without its ending.</summary>
    public string file => isServed ? Gallery.SERVED + path : path[0] == '/' ? $"assets/res/x{Gallery.SCALE}{path}" : "assets/" + path;

    /// <summary>Where its cuts lie: served ones beside the picture, packaged ones once for every size of screen.</summary>
    public string dataFile => isServed ? file + ".cuts" : $"assets/res{path}_data";

    public bool startsWith(string prefix) => ("/" + path.TrimStart('/')).StartsWith(prefix, StringComparison.Ordinal);

    public Canvas cell(Canvas drawn, int index)
    {
        int width = drawn.width / columns, height = drawn.height / rows;
        return drawn.crop(index / rows * width, index % rows * height, width, height);
    }
}
