/*
 * Holds at most one animal for each pen, and moves and paints them. A state from the server goes
 * through show, which keeps, replaces or removes animals; between states paint moves them by the
 * time that has passed since the last paint. So the animals stand still while the estate isn't
 * painted.
 */
namespace Vardeen.Features.Manor;

/// <summary>The animals of the fifteen pens.</summary>
internal sealed class Herd
{
    private const int Pens = 15, LongestStep = 100, Looks = 3, Ready = 2, StepsOfLook = 12, MarkHeight = 48;

    private static readonly string[] species = ["00_cow", "01_sheep", "02_pig", "03_chicken", "04_goat", "05_duck"];
    private static readonly string[] looks = ["01_idle_a", "02_idle_b", "04_product_ready"];

    private readonly ManorPictures pictures = new("livestock", from animal in species from look in looks select $"{animal}__{look}");
    private readonly Animal?[] animals = new Animal?[Pens];
    private long lastStep;

    /// <summary>An animal that was here before goes on from where it is.</summary>
    public void show(Tenant[] tenants, long now)
    {
        for (var pen = 0; pen < Pens; pen++)
        {
            // If two tenants name the same pen, the last one counts; pens outside 0 to 14 are
            // never looked up.
            var tenant = Array.FindLast(tenants, tenant => tenant.pen == pen);
            if (tenant == null || (uint)tenant.species >= (uint)species.Length)
            {
                animals[pen] = null;
                continue;
            }

            // The same species keeps its object, and with it place and direction; another one
            // starts afresh.
            var animal = animals[pen]?.species == tenant.species ? animals[pen]! : new Animal(pen, tenant.species, now);
            animal.readyAt = tenant.secondsLeft < 0 ? -1 : now + tenant.secondsLeft * 1000L;
            animals[pen] = animal;
        }
    }

    public void paint(mGraphics g, long now)
    {
        // The first paint moves nothing. Later ones count 100 ms at most, so that after a pause
        // the animals don't leap ahead, and a clock set back counts as 0.
        var millis = lastStep == 0 ? 0 : (int)Math.Clamp(now - lastStep, 0, LongestStep);
        lastStep = now;
        foreach (var animal in animals)
        {
            if (animal == null)
            {
                continue;
            }

            if (millis > 0)
            {
                animal.walk(millis, now);
            }

            var (x, y) = animal.position;
            var isReady = animal.readyAt >= 0 && now >= animal.readyAt;
            // Three pictures belong to each species: a sheep, 1, that is ready gets 1 * 3 + 2 = 5.
            // Otherwise the two idle ones change every 12 ticks.
            pictures.paint(g, animal.species * Looks + (isReady ? Ready : GameCanvas.gameTick / StepsOfLook % 2), x, y);
            if (isReady)
            {
                mFont.tahoma_7b_yellow.drawString(g, "!", x, y - MarkHeight, mFont.CENTER, mGraphics.isFalse);
            }
        }
    }
}
