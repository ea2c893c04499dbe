/*
 * Keeps what grows on each plot, finds the plot under a tap and paints crops and field work. The
 * server's seconds are turned by show into a time of ripeness on the local clock, from which
 * stageOf works out the picture anew at each paint, so crops grow without further messages. A
 * plot's number gives its column by the remainder of 3 and its row by the division by 3.
 */
namespace Vardeen.Features.Manor;

/// <summary>Twelve plots in four rows, and the work that is being done on one of them.</summary>
internal sealed class CropPlots
{
    public const int Count = 12;

    private const int Columns = 3, Ripe = 4;
    private const int ReachX = 58, ReachY = 43, Arm = 105;
    private const int Harvest = 3, WorkMillis = 900, FrameMillis = 225;

    /// <summary>
    /// Pictures stand on feet, while taps are measured from middles. Plot 7 is in column 1 and row
    /// 2: x 316, feet 732, middle 708.
    /// </summary>
    private static readonly int[] lefts = [191, 316, 443], feet = [549, 641, 732, 823], middles = [525, 618, 708, 798];

    private static readonly string[] crops =
        ["00_wheat", "01_carrot", "02_corn", "03_cabbage", "04_tomato", "05_eggplant", "06_pumpkin", "07_strawberry"];

    private static readonly string[] stages = ["00_seed", "01_sprout", "02_young", "03_mature", "04_harvest"];

    /// <summary>
    /// All stages of one crop stand together, so the index is crop * 5 + stage: corn, 2, at stage 3
    /// is picture 13.
    /// </summary>
    private readonly ManorPictures pictures = new("crops", from crop in crops from stage in stages select $"{crop}__{stage}");
    private readonly ManorPictures sowing = ManorPictures.frames("action_effects", "01_sow_seed");
    private readonly ManorPictures harvest = ManorPictures.frames("action_effects", "03_harvest");

    private readonly (int crop, long growth, long ripeAt)[] plots = new (int, long, long)[Count];
    private (int effect, int plot, long since) work = (0, -1, 0);

    /// <summary>
    /// Crop 0 is wheat, so plots left at zero would show ripe wheat instead of nothing.
    /// </summary>
    public CropPlots() => Array.Fill(plots, (-1, 0, 0));

    public void show(Sowing[] sowings, long now)
    {
        for (var i = 0; i < Count; i++)
        {
            // Plots beyond the end of the list become empty, and sowings beyond the twelfth are
            // ignored.
            plots[i] = i < sowings.Length
                ? (sowings[i].crop, sowings[i].secondsInAll * 1000L, now + sowings[i].secondsLeft * 1000L)
                : (-1, 0, 0);
        }
    }

    public void begin(int effect, int plot, long now) => work = (effect, plot, now);

    /// <summary>From 0 for a seed to 4 for what can be harvested; -1 for an empty plot.</summary>
    public int stageOf(int plot, long now)
    {
        var (crop, growth, ripeAt) = plots[plot];
        if ((uint)crop >= (uint)crops.Length)
        {
            return -1;
        }

        var (all, left) = (Math.Max(1, growth), ripeAt - now);
        // With 60000 ms of growth and 30000 left, (60000 - 30000) * 4 / 60000 gives stage 2. More
        // time left than the whole growth counts as a seed, and Ripe is kept for when no time is
        // left.
        return left <= 0 ? Ripe : (int)Math.Clamp((all - Math.Min(all, left)) * Ripe / all, 0, Ripe - 1);
    }

    /// <summary>The plot at a point of the map that somebody can reach, -1 for none.</summary>
    public static int at(int x, int y, MainObject player)
    {
        for (var i = 0; i < Count; i++)
        {
            var (left, middle) = (lefts[i % Columns], middles[i / Columns]);
            // The tap must be on the plot and the player within Arm of it on both axes. The plots'
            // areas don't overlap, so at most one can match.
            if (isNear(x, y, left, middle, ReachX, ReachY) && isNear(player.x, player.y, left, middle, Arm, Arm))
            {
                return i;
            }
        }

        return -1;
    }

    public void paint(mGraphics g, long now)
    {
        for (var i = 0; i < Count; i++)
        {
            if (stageOf(i, now) is >= 0 and var stage)
            {
                pictures.paint(g, plots[i].crop * stages.Length + stage, lefts[i % Columns], feet[i / Columns]);
            }
        }

        var (effect, plot, since) = work;
        // An age from 0 to 899 gives frames 0 to 3. Plot numbers outside the field are turned
        // away, negative ones too, by the comparison as uint.
        if (effect > 0 && (uint)plot < Count && now - since is >= 0 and < WorkMillis and var age)
        {
            (effect == Harvest ? harvest : sowing).paint(g, (int)age / FrameMillis, lefts[plot % Columns], feet[plot / Columns]);
        }
    }

    private static bool isNear(int x, int y, int x2, int y2, int reachX, int reachY) => Math.Abs(x - x2) <= reachX && Math.Abs(y - y2) <= reachY;
}
