using System.Text.Json;

namespace Vardeen.Art.People;

/// <summary>Where a rider sits on a horse: the numbers that the practice server tells its clients, to try them on the drawings.</summary>
public sealed record Saddle(int[] before, int[] liftStanding, int[] liftMoving, int[] dx, int[] dy)
{
    public static Saddle load(string creatures)
    {
        using var file = JsonDocument.Parse(File.ReadAllText(creatures), new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip });
        return file.RootElement.GetProperty("mounts").Deserialize<Saddle>()!;
    }

    /// <summary>The horse's cell and the rider's lift, by facing and step of the column: two of standing, three of running.</summary>
    public (int cell, int lift, bool isInFront) seat(int facing, int step)
    {
        var cell = (facing switch { 0 => 5, 1 => 10, _ => 0 }) + step;
        var place = facing switch { 0 => 3, 1 => 2, 2 => 0, _ => 1 };
        var lift = step < 2 ? liftStanding[place] : liftMoving[place * 3 + step switch { 3 => 0, 2 => 1, _ => 2 }];
        return (cell, lift, before.Contains(cell));
    }

    public (int x, int y) offset(int facing, int step)
    {
        var place = (facing switch { 0 => 6, 1 => 4, 2 => 0, _ => 2 }) + (step < 2 ? 0 : 1);
        return (dx[place], dy[place]);
    }
}
