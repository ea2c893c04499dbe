/*
 * Serves one sheet per hero, in which rider and mount are painted together cell by cell. The
 * method add registers the sheets, dress builds a rider's parts once, and draw splits a cell into
 * facing and column, from which it derives the mount's step, the rider's frame and the height of
 * the saddle.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Heroes that a character may turn into, each on a mount of legend. Facings stand below one another: down, up, left,
/// right; in each row two cells of standing, three of riding and three of a blow.
/// </summary>
public static class Forms
{
    public const int WIDTH = 84, HEIGHT = 84, COLUMNS = 8, ROWS = 4;

    private const int FIRST = 219, FOOT = 12;

    private sealed record Form(Legend hero, Action<Canvas, Facing, int> mount);

    /// <summary>
    /// The position sets the address, from 219 upwards, so a new form belongs at the end.
    /// </summary>
    private static readonly Form[] all = [new(Legend.fire, FireHorse.draw), new(Legend.fairy, WarHorse.draw), new(Legend.warrior, Dragon.draw)];

    public static void add(Gallery gallery)
    {
        for (var i = 0; i < all.Length; i++)
        {
            var form = all[i];
            // Built when a cell is first drawn and then shared by the cells of this sheet.
            var rider = new Lazy<Lineup.Figure>(() => dress(form.hero));
            // Cells count down a column first: cell 6 is facing 2 in column 1.
            gallery.serve($"/monsters/{FIRST + i}", WIDTH, HEIGHT, COLUMNS, ROWS, (canvas, cell) => draw(canvas, form, rider.Value, cell % ROWS, cell / ROWS));
        }
    }

    private static Lineup.Figure dress(Legend hero) => new(null,
        PartSheet.body((canvas, facing, drawing) => Tailor.body(canvas, facing, drawing, hero.outfit)),
        PartSheet.head((canvas, facing) => Faces.head(canvas, facing, hero.isFairy, hero.skin)), PartSheet.head(hero.hair),
        PartSheet.head((canvas, facing) => Faces.eyes(canvas, facing, hero.iris, hero.isFairy)), PartSheet.head(hero.hat),
        Weapons.draw(hero.weapon, hero.lean), Swings.draw(hero.weapon, hero.light), isGunner: false)
    {
        wings = hero.isFairy ? PartSheet.wings((canvas, facing, drawing) => Legend.wings(canvas, facing, drawing * 9)) : null,
    };

    private static void draw(Canvas canvas, Form form, Lineup.Figure rider, int facing, int column)
    {
        int x = canvas.width / 2, y = canvas.height - FOOT;
        var isRiding = column is > 1 and < 5;
        // Riding columns keep the rider in frame 0 while the mount steps through 2 to 4. The blow
        // is the reverse: frames 4, 5, 5 over a standing mount.
        int step = column < 5 ? column : column == 5 ? 1 : 0, frame = column switch { < 2 => column, < 5 => 0, 5 => 4, _ => 5 };
        // The rider rises with the gallop: towards the viewer the lift is 14 standing, 15 in
        // columns 2 and 4, and 16 in column 3.
        var lift = (facing switch { 0 => 14, 1 => 12, _ => 11 }) + (isRiding ? column == 3 ? 2 : 1 : 0);
        canvas.fill(Shape.ellipse(x, y + 1, facing < 2 ? 26 : 42, 9), Palette.stone[0], 0.3);
        canvas.fill(Shape.ellipse(x, y + 1, facing < 2 ? 21 : 36, 6), Palette.stone[0], 0.25);
        void mount()
        {
            var beast = new Canvas(canvas.width, canvas.height).view(x, y, 1);
            // Mounts know no right: facing 3 is drawn as Left on a canvas of its own, then
            // mirrored about the same centre.
            form.mount(beast, (Facing)Math.Min(facing, 2), step);
            canvas.draw(facing == 3 ? beast.mirrored() : beast, 0, 0);
        }
        // Whoever comes towards the viewer is half hidden by the neck of the mount.
        Lineup.compose(canvas, rider, facing, frame, x, y - lift * Gallery.SCALE, facing == 0 ? null : mount, column == 7);
        if (facing == 0)
        {
            mount();
            // The mount has just been painted over the rider, so the streak of the blow is laid on
            // again for columns 6 and 7.
            if (column > 5)
            {
                Lineup.streak(canvas, rider, facing, column == 7, x, y - lift * Gallery.SCALE);
            }
        }
    }
}
