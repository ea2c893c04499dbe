/*
 * Builds a Markdown listing of the tile numbers in each tile set and a table of the decorations,
 * all in one string that is saved at the end.
 */
using System.Text;

namespace Vardeen.Art.World;

/// <summary>Writes down which number is which tile and which decoration, for people who compose maps.</summary>
public static class Reference
{
    public static void write(string file)
    {
        var text = new StringBuilder("# Numbers for maps\n\nWritten by `art/make`; README.md explains the kinds.\n\n## Tiles\n");
        foreach (var set in TileSets.all)
        {
            text.Append($"\n**Set {set.id}** ({set.count} tiles, blocked from {set.firstBlocked}");
            text.Append(set.firstWater > 0 ? $", moving water {set.firstWater} to {set.lastWater})\n" : ")\n");
            // A run of one tile prints as "kind 7", a longer run as "kind 7–9".
            text.AppendJoin(", ", set.kinds().Select(kind => kind.first == kind.last ? $"{kind.kind} {kind.first}" : $"{kind.kind} {kind.first}–{kind.last}"));
            text.Append('\n');
        }

        text.Append("\n## Decorations\n\n| template | what | size | blocks (column, row) |\n|---|---|---|---|\n");
        // The printed template number is the position in Decorations.all, so reordering that array
        // renumbers the table.
        for (var i = 0; i < Decorations.all.Length; i++)
        {
            var decoration = Decorations.all[i];
            // A decoration that blocks nothing gets an empty last column.
            var blocked = string.Join(" ", decoration.blocked().Select(cell => $"({cell.column}, {cell.row})"));
            text.Append($"| {i} | {decoration.name} | {decoration.width} × {decoration.height} | {blocked} |\n");
        }

        File.WriteAllText(file, text.ToString());
    }
}
