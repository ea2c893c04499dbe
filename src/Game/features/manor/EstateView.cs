/*
 * Joins the estate's three parts, plots, herd and fishing, to the server's messages, the screen
 * and the player's taps. ReadState hands each message to the part it concerns; Paint and
 * UpdatePointer work only on the estate's map and after a whole state has filled lines. A tap
 * sends a request and changes no crop or animal here: what is shown follows from the next message.
 * Calling initStatics drops everything, so the estate stays hidden until the server tells its
 * state again.
 */
namespace Vardeen.Features.Manor;

/// <summary>The player's own estate, drawn over its map: crops, animals and a pond. The server owns all of it.</summary>
public static class EstateView
{
    private const int Map = 99, Tend = 0;
    private const sbyte WholeState = 2, FishingEvent = 3, FarmWork = 4;
    private const int SecondClickMillis = 300;
    private const int TextX = 760, TextY = 315, TextLine = 15;

    private static CropPlots plots = new();
    private static Herd herd = new();
    private static Angling angling = new();

    /// <summary>Level, stores and counters. Nothing is shown before the server has told them.</summary>
    private static string[] lines = [];

    /// <summary>When a tap was used. The second of a double click mustn't undo what the first one did.</summary>
    private static long lastTap;

    /// <summary>
    /// Filled lines double as the sign that a state has come. The player is tested here, so that
    /// taps, painting and the fishing lock can use it without asking again.
    /// </summary>
    private static bool isHere => lines.Length > 0 && GameCanvas.loadmap.idMap == Map && GameScreen.player != null;

    public static void initStatics()
    {
        (plots, herd, angling) = (new(), new(), new());
        lines = [];
        lastTap = 0;
    }

    public static void ReadState(Message message)
    {
        // One time is taken for the whole message, so that all plots and animals count from the
        // same moment.
        var (r, now) = (message.reader(), mSystem.currentTimeMillis());
        switch (r.readByte())
        {
            case WholeState:
                var state = ManorState.read(r);
                // The message is read to its end before it is checked, and only then shown. One
                // that was cut short leaves the old state as it was.
                if (isWhole(r))
                {
                    plots.show(state.sowings, now);
                    herd.show(state.tenants, now);
                    lines =
                    [
                        $"Trang Viên cấp {state.level}  EXP {state.exp}/{state.expNext}",
                        $"Mồi {state.bait} | Thức ăn {state.feed} | Vảy {state.fishScales}",
                        $"Điểm {state.tokens} | Coin chăn nuôi {state.dailyCoins}/5000",
                    ];
                }

                break;
            case FishingEvent:
                var (kind, value, fish) = (r.readByte(), r.readInt(), r.readByte());
                // Starting a line reads the player's position and stops their walk, so without a
                // player the event is dropped.
                if (isWhole(r) && GameScreen.player != null)
                {
                    angling.happen(kind, value, fish, now);
                }

                break;
            case FarmWork:
                var (effect, plot) = (r.readByte(), r.readByte());
                if (isWhole(r))
                {
                    plots.begin(effect, plot, now);
                }

                break;
        }
    }

    public static void Paint(mGraphics g)
    {
        if (!isHere)
        {
            return;
        }

        var now = mSystem.currentTimeMillis();
        // Later parts cover earlier ones. Painting also drives the estate: the herd walks and the
        // fishing stages run out in these calls.
        plots.paint(g, now);
        herd.paint(g, now);
        angling.paint(g, now);
        for (var i = 0; i < lines.Length; i++)
        {
            var font = i == 0 ? mFont.tahoma_7b_yellow : mFont.tahoma_7_white;
            font.drawString(g, lines[i], TextX, TextY + TextLine * i, mFont.CENTER, mGraphics.isFalse);
        }
    }

    /// <summary>Takes taps on the estate; true when it has used one.</summary>
    public static bool UpdatePointer()
    {
        if (!isHere || !GameCanvas.isPointerSelect)
        {
            return false;
        }

        // Taps come in points of the screen; adding the camera's position makes them points of the
        // map, in which plots, pond and player are measured.
        int x = GameCanvas.px + MainScreen.cameraMain.xCam, y = GameCanvas.py + MainScreen.cameraMain.yCam;
        var now = mSystem.currentTimeMillis();
        // As a ulong, a negative difference becomes huge, so a clock that was set back doesn't
        // block taps. A tap within 300 ms of a used one is taken away without any action, and
        // lastTap isn't renewed by it.
        if ((ulong)(now - lastTap) < SecondClickMillis)
        {
            return GameCanvas.takeTap();
        }

        // The first part that uses the tap ends the chain. The line comes first because while it
        // is out every tap belongs to it, even one on a plot.
        if (!angling.tapLine(x, y) && !tendAt(x, y) && !angling.tapPond(x, y))
        {
            return false;
        }

        // Reached by used taps alone; others return above and stay available to the caller's
        // further handling.
        lastTap = now;
        GameCanvas.takeTap();
        return true;
    }

    /// <summary>True while fishing holds the player still.</summary>
    public static bool UpdateFishingLock() => isHere && angling.hold();

    /// <summary>
    /// Sends just the plot's number, whatever grows there; what tending does to it isn't decided
    /// here.
    /// </summary>
    private static bool tendAt(int x, int y)
    {
        var plot = CropPlots.at(x, y, GameScreen.player);
        if (plot >= 0)
        {
            GlobalService.gI().estateAction(Tend, plot);
        }

        return plot >= 0;
    }

    /// <summary>
    /// To be called after the last read of a message, since an error can come up at any of them.
    /// </summary>
    private static bool isWhole(myReader r)
    {
        if (r.hasError)
        {
            Machine.log.error("Estate state error: the message was cut short");
        }

        return !r.hasError;
    }
}
