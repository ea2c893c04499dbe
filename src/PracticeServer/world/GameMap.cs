using System.Globalization;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Villagers;

namespace Vardeen.PracticeServer.World;

public sealed record Backdrop(sbyte kind, short bottom);

/// <summary>A way to another map, from a tile here to one there.</summary>
public sealed record Exit(int[] at, short to, int[] arrive);

/// <summary>A map as its file describes it. Places are columns and rows of tiles.</summary>
public sealed class GameMap
{
    public const int TileSize = 24;

    public required short id { get; init; }
    public required string name { get; init; }
    public required byte tiles { get; init; }
    public Backdrop? backdrop { get; init; }
    public bool isVillage { get; init; }
    public required int[] start { get; init; }
    public required Exit[] exits { get; init; }
    public BotEntry[] bots { get; init; } = [];
    public Spawn[] monsters { get; init; } = [];
    public Villager[] villagers { get; init; } = [];

    /// <summary>Places of each decoration. A name begins with the decoration's number.</summary>
    public required Dictionary<string, int[][]> decorations { get; init; }

    /// <summary>Numbers of the tiles, a text for each row.</summary>
    public required string[] cells { get; init; }

    public int width => rows[0].Length;
    public int height => rows.Length;

    /// <summary>The tiles, row by row.</summary>
    public IEnumerable<int> cellsInOrder => rows.SelectMany(static row => row);

    /// <summary>Each decoration with its number and place.</summary>
    public IEnumerable<(int template, int column, int row)> placed =>
        from entry in decorations
        let template = int.Parse(entry.Key.Split(' ')[0], CultureInfo.InvariantCulture)
        from place in entry.Value
        select (template, place[0], place[1]);

    private int[][] rows => field ??= Array.ConvertAll(cells, row =>
        Array.ConvertAll(row.Split(' ', StringSplitOptions.RemoveEmptyEntries), cell => int.Parse(cell, CultureInfo.InvariantCulture)));

    /// <summary>The same ground under another name, with nobody on it and no way out.</summary>
    public GameMap emptyAs(short id, string name) => new()
    {
        id = id,
        name = name,
        tiles = tiles,
        backdrop = backdrop,
        start = start,
        exits = [],
        decorations = decorations,
        cells = cells,
    };

    public sbyte[] describeTiles()
    {
        var w = new myWriter();
        w.writeByte(width);
        w.writeByte(height);
        w.writeByte(tiles);
        foreach (var cell in cellsInOrder)
        {
            w.writeByte(cell);
        }

        return w.getData()!;
    }

    public sbyte[] describeDecorations()
    {
        var w = new myWriter();
        w.writeShort(placed.Count());
        foreach (var (template, column, row) in placed)
        {
            w.writeShort(template);
            w.writeShort(column);
            w.writeShort(row);
        }

        return w.getData()!;
    }

    /// <summary>The exit at a point. One reaches wide along its edge of the map, so that nobody has to look for it.</summary>
    public Exit? exitNear(int x, int y) => Array.Find(exits, exit =>
    {
        var isAtSide = exit.at[0] == 0 || exit.at[0] == width - 1;
        var (across, along) = (Math.Abs(middle(exit.at[0]) - x), Math.Abs(middle(exit.at[1]) - y));
        if (!isAtSide)
        {
            (across, along) = (along, across);
        }

        return across < TileSize * 3 / 2 && along < TileSize * 4;
    });

    public static int middle(int tile) => tile * TileSize + TileSize / 2;
}
