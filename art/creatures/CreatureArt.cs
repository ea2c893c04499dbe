using System.Text.Encodings.Web;
using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Every monster that a server hands out, and the list that tells it what they are.</summary>
public static class CreatureArt
{
    private static readonly Creature[] creatures =
    [
        new(3, "Cua đồng", 4, 60, 38, Shelled.crab),
        new(5, "Chuột đồng", 2, 56, 32, Beasts.rat) { shift = 10 },
        new(6, "Ong rừng", 3, 48, 38, Flyers.bee) { shift = 6 },
        new(7, "Sói xám", 2, 74, 45, Beasts.wolf) { shift = 12 },
        new(9, "Dơi hang", 5, 48, 34, Flyers.bat),
        new(127, "Xe lừa trắng", 14, 76, 39, Caravan.donkey(Coats.white)),
        new(128, "Xe lừa đen", 14, 76, 39, Caravan.donkey(Coats.black)),
        new(129, "Xe lạc đà trắng", 14, 76, 39, Caravan.camel(Coats.cream)),
        new(130, "Xe lạc đà đen", 14, 76, 39, Caravan.camel(Coats.black)),
        new(131, "Xe bò trắng", 14, 76, 39, Caravan.ox(Coats.white)),
        new(132, "Xe bò đen", 14, 76, 39, Caravan.ox(Coats.black)),
        new(176, "Xe voi đen", 14, 76, 39, Caravan.elephant(Coats.black)),
        new(177, "Xe voi trắng", 14, 76, 39, Caravan.elephant(Coats.white)),
    ];

    private static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void add(Gallery gallery)
    {
        foreach (Creature creature in creatures)
        {
            (int columns, int rows) = creature.grid;
            gallery.serve($"/monsters/{creature.id}", creature.width, creature.height, columns, rows, creature.paint);
        }
        gallery.serve("/monsters/monsters.json", list());
    }

    /// <summary>One monster a line, so that people can read and compare it.</summary>
    private static byte[] list()
    {
        IEnumerable<string> lines = creatures.OrderBy(creature => creature.id).Select(creature => "  " + JsonSerializer.Serialize(new
        {
            creature.id,
            creature.name,
            creature.move,
            cells = creature.grid.columns * creature.grid.rows,
            creature.grid.columns,
            creature.width,
            creature.height,
        }, readable));
        return System.Text.Encoding.UTF8.GetBytes("[\n" + string.Join(",\n", lines) + "\n]\n");
    }
}
