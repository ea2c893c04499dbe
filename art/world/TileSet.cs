using System.Collections.Concurrent;
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// One numbered tile set: its tiles in the order of their values, from 1. Tiles of one kind are told apart
/// by a part: a variant's number, or the sum of the covered corners.
/// </summary>
public sealed class TileSet(int id)
{
    /// <summary>Feet of a cliff, by the corners of high ground of their own tile and of the one above.</summary>
    public static readonly (int own, int above)[] feet = [(0, 3), (0, 2), (0, 1), (5, 7), (10, 11)];

    private static readonly int[] borders = [.. Enumerable.Range(1, Corners.ALL)];

    private readonly List<(string kind, int part, Action<Canvas, int> draw)> tiles = [];
    private readonly ConcurrentDictionary<(int value, int frame), Canvas> drawn = [];

    public int id { get; } = id;
    public int count => tiles.Count;
    public int firstWater { get; private set; }
    public int lastWater { get; private set; }
    public int firstBlocked { get; private set; }

    /// <summary>The tile of a value; `frame` is the step of moving water.</summary>
    public Canvas tile(int value, int frame = 0) => drawn.GetOrAdd((value, frame), key =>
    {
        var canvas = new Canvas(Grounds.SIZE, Grounds.SIZE);
        if (key.value > 0 && key.value <= count)
        {
            tiles[key.value - 1].draw(canvas, key.frame);
        }

        canvas.settle();
        return canvas;
    });

    /// <summary>The value of a tile, 0 when the set has none such.</summary>
    public int value(string kind, int part = 0) => tiles.FindIndex(tile => tile.kind == kind && tile.part == part) + 1;

    public IEnumerable<(string kind, int first, int last)> kinds()
    {
        for (int i = 0, start = 0; i < tiles.Count; i++)
        {
            if (i == tiles.Count - 1 || tiles[i + 1].kind != tiles[start].kind)
            {
                yield return (tiles[start].kind, start + 1, i + 1);
                start = i + 1;
            }
        }
    }

    public TileSet many(string kind, IEnumerable<int> parts, Action<Canvas, int, int> draw)
    {
        foreach (var part in parts)
        {
            tiles.Add((kind, part, (canvas, frame) => draw(canvas, part, frame)));
        }

        return this;
    }

    public TileSet one(string kind, Action<Canvas> draw) => many(kind, [0], (canvas, _, _) => draw(canvas));

    public TileSet waterFrom()
    {
        firstWater = count + 1;
        return this;
    }

    public TileSet waterTo()
    {
        lastWater = count;
        return this;
    }

    public TileSet blockedFrom()
    {
        firstBlocked = count + 1;
        lastWater = firstWater > 0 ? count : 0;
        return this;
    }

    public TileSet ground(Theme theme, int variants) =>
        many("ground", Enumerable.Range(0, variants), (canvas, part, _) => theme.ground(canvas, part));

    public TileSet path(Theme theme) => many("path", borders, (canvas, part, _) => Borders.path(canvas, new Corners(part), theme));

    public TileSet water(Theme theme) => water(theme, borders);

    public TileSet water(Theme theme, IEnumerable<int> parts) =>
        many("water", parts, (canvas, part, frame) => Borders.shore(canvas, new Corners(part), theme, frame));

    public TileSet steps(Theme theme) => many("steps", [0, 1], (canvas, part, _) => Borders.steps(canvas, lower: part == 1, theme));

    public TileSet cliff(Theme theme) => cliff(theme, borders[..^1], [0, 1, 2, 3, 4]);

    public TileSet cliff(Theme theme, IEnumerable<int> parts, IEnumerable<int> feetParts) =>
        many("cliff", parts, (canvas, part, _) => Borders.cliff(canvas, new Corners(part), headOf(part), theme))
            .many("foot", feetParts, (canvas, part, _) =>
                Borders.cliff(canvas, new Corners(feet[part].own), new Corners(feet[part].above), theme));

    /// <summary>The tile above, taken as going straight up from this one's upper corners.</summary>
    private static Corners headOf(int sum) => new((sum & 3) * 5);
}
