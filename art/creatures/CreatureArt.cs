/*
 * Registers the picture of each monster with the gallery under its number, and a JSON list that
 * describes the same monsters. Both come from the one table `creatures`, and both read
 * `Creature.grid`, so the cells that are drawn and the cells that the list promises agree. `add`
 * is the way in: it serves the table first, then what `SacredFire` and `ArenaHouses` add, and the
 * list last.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Every monster that a server hands out, and the list that tells it what they are.</summary>
public static class CreatureArt
{
    /// <summary>
    /// The number becomes part of the route and so must be unique. Number and way of moving
    /// together decide the grid: 95 moves by 17 and gets two columns of three cells, 17 moves by 7
    /// and gets six cells in one column, and 110 gets five cells although its move, 13, gives the
    /// chest just one. Whoever changes either value must check that the drawing method handles the
    /// cells that result.
    /// </summary>
    private static readonly Creature[] creatures =
    [
        new(1, "Ếch xanh", 1, 46, 36, Pond.frog),
        new(2, "Ốc sên", 0, 54, 28, Shelled.snail) { shift = 14 },
        new(3, "Cua đồng", 4, 68, 36, Shelled.crab),
        new(5, "Chuột đồng", 2, 54, 31, Beasts.rat) { shift = 10 },
        new(6, "Ong rừng", 3, 48, 41, Flyers.bee) { shift = 6 },
        new(7, "Sói xám", 2, 70, 44, Beasts.wolf) { shift = 16 },
        new(8, "Lợn rừng", 0, 54, 32, Beasts.boar) { shift = 14 },
        new(9, "Dơi hang", 5, 52, 34, Flyers.bat),
        new(10, "Rắn hổ mang", 0, 52, 36, Serpents.cobra),
        new(11, "Nấm độc", 1, 52, 36, Spirits.toadstool),
        new(12, "Khỉ núi", 2, 58, 37, Walkers.monkey),
        new(13, "Hổ vằn", 0, 64, 35, Beasts.tiger) { shift = 14 },
        new(14, "Trâu rừng", 2, 64, 42, Beasts.buffalo) { shift = 14 },
        new(15, "Diều hâu", 10, 66, 40, Flyers.hawk) { shift = 14 },
        new(16, "Sen chúa", 6, 64, 38, Spirits.lotusQueen),
        new(17, "Hũ yêu", 7, 26, 40, Spirits.jar),
        new(18, "Bọ chúa", 8, 66, 45, Flyers.beetleQueen) { shift = 14 },
        new(19, "Bạch tuộc trắng", 9, 56, 38, Pond.octopus),
        new(20, "Ma trơi", 10, 42, 35, Spirits.wisp),
        new(21, "Đèn lồng ma", 19, 36, 32, Spirits.lantern),
        new(22, "Mộc tinh", 0, 66, 45, Walkers.treeDemon),
        new(23, "Hồ ly chín đuôi", 2, 80, 41, Beasts.nineTails) { shift = 10 },
        new(24, "Giao long", 4, 90, 43, Serpents.riverDragon) { shift = 16 },
        new(25, "Nhện độc", 0, 44, 28, Shelled.spider),
        new(26, "Rùa thần", 4, 60, 26, Shelled.turtle) { shift = 18 },
        new(27, "Lính xương", 0, 70, 43, Walkers.skeleton),
        new(28, "Sơn tặc", 2, 60, 40, Walkers.bandit),
        new(31, "Sư tử đá", 2, 56, 35, Beasts.stoneLion) { shift = 10 },
        new(83, "Dê Vàng", 0, 98, 65, Bosses.goat(Coats.gold, Coats.red)) { shift = 20 },
        new(84, "Dê Bạc", 0, 98, 65, Bosses.goat(Coats.silver, Coats.blue)) { shift = 20 },
        new(86, "Cổng thành", 16, 112, 94, still(Strongholds.gate)),
        new(87, "Rương báu", 13, 52, 28, still(Strongholds.box)),
        new(88, "Lư hương", 18, 46, 28, still(Strongholds.censer)),
        new(89, "Nhà Lửa", 12, 72, 104, still(ArenaHouses.fireTower)),
        new(90, "Nhà Băng", 12, 112, 84, still(ArenaHouses.iceHall)),
        new(91, "Nhà Độc", 12, 94, 78, still(ArenaHouses.poisonKeep)),
        new(92, "Nhà Rèn", 12, 105, 82, still(ArenaHouses.smithy)),
        new(95, "Tháp công thành", 17, 64, 75, Strongholds.siegeTower),
        new(101, "Xà nữ", 0, 96, 79, GreatSerpents.snakeQueen),
        new(103, "Bọ cạp chúa", 0, 120, 77, Bosses.scorpion),
        new(104, "Chằn tinh", 0, 138, 80, Bosses.ogre),
        new(105, "Đại bàng tinh", 3, 136, 79, Bosses.eagle),
        new(106, "Thuồng luồng", 4, 116, 89, GreatSerpents.hydra),
        new(110, "Lửa thiêng", 13, 28, 28, SacredFire.portrait),
        new(127, "Xe lừa trắng", 14, 68, 40, Caravan.donkey(Coats.white)),
        new(128, "Xe lừa đen", 14, 68, 40, Caravan.donkey(Coats.black)),
        new(129, "Xe lạc đà trắng", 14, 74, 40, Caravan.camel(Coats.cream)),
        new(130, "Xe lạc đà đen", 14, 74, 40, Caravan.camel(Coats.black)),
        new(131, "Xe bò trắng", 14, 72, 40, Caravan.ox(Coats.white)),
        new(132, "Xe bò đen", 14, 72, 40, Caravan.ox(Coats.black)),
        new(133, "Mị Nương", 15, 28, 43, Companion.draw),
        new(135, "Hoả kỳ lân", 0, 120, 82, Bosses.fireBeast) { shift = 16 },
        new(176, "Xe voi đen", 14, 80, 40, Caravan.elephant(Coats.black)),
        new(177, "Xe voi trắng", 14, 80, 40, Caravan.elephant(Coats.white)),
    ];

    /// <summary>
    /// Fits a drawing without poses to the signature that `Creature` wants. The cell number is
    /// dropped, which suits the monsters wrapped here, as their moves 12, 13, 16 and 18 give a grid
    /// of a single cell.
    /// </summary>
    private static Action<Canvas, int> still(Action<Canvas> draw) => (canvas, _) => draw(canvas.view(0, 0, 1));

    private static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void add(Gallery gallery)
    {
        foreach (var creature in creatures)
        {
            (var columns, var rows) = creature.grid;
            // The gallery gets `paint`, not `draw`, because `paint` moves the origin to the foot
            // and swaps the cells where needed before it calls `draw`.
            gallery.serve($"/monsters/{creature.id}", creature.width, creature.height, columns, rows, creature.paint);
        }

        // Pictures added by these two calls don't enter the list by themselves, as `list` reads
        // only `creatures`.
        SacredFire.add(gallery);
        ArenaHouses.addRuins(gallery);
        gallery.serve("/monsters/monsters.json", list());
    }

    /// <summary>One monster a line, so that people can read and compare it.</summary>
    private static byte[] list()
    {
        // Sorting by number keeps the output in order wherever an entry stands in the table. The
        // names of the properties become the JSON keys as they are written, so renaming one on
        // `Creature` changes what readers of the list must look for. `cells` is the product of the
        // grid, 2 * 3 = 6 for monster 95; the rows are left out, since they are `cells` divided by
        // `columns`.
        var lines = creatures.OrderBy(creature => creature.id).Select(creature => "  " + JsonSerializer.Serialize(new
        {
            creature.id,
            creature.name,
            creature.move,
            cells = creature.grid.columns * creature.grid.rows,
            creature.grid.columns,
            creature.width,
            creature.height,
        }, readable));
        // Joining puts commas only between the lines, so the last entry has none and the array
        // stays valid JSON.
        return System.Text.Encoding.UTF8.GetBytes("[\n" + string.Join(",\n", lines) + "\n]\n");
    }
}
