/*
 * Runs fishing as a small state machine: Idle, Waiting with the line out, Caught while the fish
 * flies to the angler. Taps only send requests or give up; the step to Waiting or Caught is made
 * in happen, when the server's message comes. EstateView passes on taps and messages, calls hold
 * to keep the player still, and calls paint, which also ends a stage whose time has run out. Times
 * are milliseconds of the clock that the caller hands in as now.
 */
namespace Vardeen.Features.Manor;

/// <summary>A line in the pond, from the cast until the catch has been seen.</summary>
internal sealed class Angling
{
    private const int Cast = 1, Reel = 2, Cancel = 3;
    private const int IsCast = 1, IsCaught = 2;
    private const int ReelMillis = 4000, GraceMillis = 500, CatchMillis = 1400, CastMillis = 800;
    private const int FloatReach = 72, StandX = 1040, StandY = 760, StandReach = 240, Stir = 5;
    private const int Left = 880, Right = 1500, Top = 555, Bottom = 970;
    private const int LineColor = 0x6A5945;
    private const string Hint = "Cá cắn câu! Bấm vào phao để kéo";

    private static readonly string[] fish =
    [
        "00_silver_carp", "01_green_tilapia", "02_brown_catfish", "03_snakehead", "04_orange_koi", "05_blue_trout", "06_pufferfish", "07_purple_eel",
        "08_golden_spirit_carp", "09_ancient_dragon_fish",
    ];

    /// <summary>
    /// The fish number that happen receives is an index into these names, so their order matters.
    /// </summary>
    private readonly ManorPictures catches = new("fish", fish.Select(static name => name + "__03_frame_3"));
    private readonly ManorPictures ripple = ManorPictures.frames("fish", "10_bobber_ripple");
    private readonly ManorPictures splash = ManorPictures.frames("fish", "11_catch_splash");
    private readonly ManorPictures casting = ManorPictures.frames("action_effects", "06_cast_line");
    private readonly ManorPictures reeling = ManorPictures.frames("action_effects", "07_reel_catch");

    private enum Stage
    {
        Idle,
        Waiting,
        Caught,
    }

    private Stage stage;
    private long castAt, biteAt, endAt;
    private int caught = -1;
    /// <summary>
    /// The bobber is moved by tapPond alone. A cast that is told without a tap before it is drawn
    /// at this place, or at the last one.
    /// </summary>
    private (int x, int y) angler = (StandX, StandY), bobber = (1110, 745);

    /// <summary>
    /// End of the time in which the float splashes and the hint is shown.
    /// </summary>
    private long reelUntil => biteAt + ReelMillis;

    /// <summary>The server tells that the line is out, that a fish is caught, or that it is over.</summary>
    public void happen(int kind, int value, int fish, long now)
    {
        switch (kind)
        {
            // The value is the wait for a bite in milliseconds, with negative ones taken as 0.
            // With 3000 the fish bites at now + 3000, reelUntil is now + 7000, and paint drops the
            // line from now + 7501 on if nothing else has come.
            case IsCast:
                (stage, castAt, biteAt, caught) = (Stage.Waiting, now, now + Math.Max(0, value), -1);
                // Read again although tapPond has stored it: the player may have moved before the
                // answer came, and hold allows a distance of just Stir from here.
                angler = (GameScreen.player.x, GameScreen.player.y);
                GameScreen.player.leaveRoad();
                stand();
                break;
            case IsCaught:
                (stage, caught, endAt) = (Stage.Caught, fish, now + CatchMillis);
                break;
            default:
                stop();
                break;
        }
    }

    /// <summary>Takes a tap while the line is out: on the float it reels in, anywhere else it gives up.</summary>
    public bool tapLine(int x, int y)
    {
        // With no line out the tap is left for the plots and the pond. While waiting, every tap is
        // used up, also one that gives up.
        if (stage != Stage.Waiting)
        {
            return false;
        }

        if (isInPond(x, y) && isNear((x, y), bobber, FloatReach))
        {
            // The bite isn't checked here, and the stage stays Waiting until the server answers.
            GlobalService.gI().estateAction(Reel, 0);
        }
        else
        {
            cancel();
        }

        return true;
    }

    /// <summary>
    /// Asks for a cast if the tap is in the pond and the player stands near the fishing place. The
    /// stage isn't touched, so no line is seen before happen is told of the cast.
    /// </summary>
    public bool tapPond(int x, int y)
    {
        var place = (GameScreen.player.x, GameScreen.player.y);
        if (!isInPond(x, y) || !isNear(place, (StandX, StandY), StandReach))
        {
            return false;
        }

        (angler, bobber) = (place, (x, y));
        GlobalService.gI().estateAction(Cast, 0);
        return true;
    }

    /// <summary>Holds the angler in place, until they walk off.</summary>
    public bool hold()
    {
        if (stage != Stage.Waiting)
        {
            return false;
        }

        var player = GameScreen.player;
        // A held direction, a road to walk or more than Stir points of distance on either axis
        // counts as walking off, and gives the line up.
        if (Player.heldDirection() != -1 || player.posTransRoad != null || !isNear((player.x, player.y), angler, Stir))
        {
            cancel();
            return false;
        }

        stand();
        return true;
    }

    /// <summary>
    /// The server is told only if a line is out; the stage goes back to Idle at once, without
    /// waiting for an answer.
    /// </summary>
    public void cancel()
    {
        if (stage == Stage.Waiting)
        {
            GlobalService.gI().estateAction(Cancel, 0);
        }

        stop();
    }

    public void paint(mGraphics g, long now)
    {
        // Waiting ends by the bite's time and Caught by endAt, each with its own limit.
        if (stage == Stage.Idle || now >= (stage == Stage.Waiting ? reelUntil + GraceMillis + 1 : endAt))
        {
            stop();
            return;
        }

        var elapsed = now - castAt;
        // The cast plays four frames of 200 ms; afterwards frames 2 and 3 take turns every 15
        // ticks.
        var frame = elapsed < CastMillis ? Math.Clamp((int)elapsed / 200, 0, 3) : 2 + GameCanvas.gameTick / 15 % 2;
        paintLine(g);
        casting.paint(g, frame, angler.x + 23, angler.y - 27, mGraphics.HCENTER | mGraphics.VCENTER);
        if (stage == Stage.Waiting)
        {
            paintFloat(g, now);
        }
        else
        {
            paintCatch(g, CatchMillis - (int)Math.Max(0, endAt - now));
        }
    }

    private void paintLine(mGraphics g)
    {
        var (tipX, tipY) = (angler.x + 53, angler.y - 25);
        // The line is drawn in two halves that meet 7 points below their middle, so that it seems
        // to sag.
        var (sagX, sagY) = ((bobber.x + tipX) / 2, (bobber.y + tipY + 2) / 2 + 7);
        g.setColor(LineColor);
        g.drawLine(tipX, tipY, sagX, sagY, mGraphics.isFalse);
        g.drawLine(sagX, sagY, bobber.x, bobber.y + 2, mGraphics.isFalse);
    }

    private void paintFloat(mGraphics g, long now)
    {
        ripple.paint(g, GameCanvas.gameTick / 6 % 4, bobber.x, bobber.y);
        if (now >= biteAt && now <= reelUntil)
        {
            splash.paint(g, GameCanvas.gameTick / 4 % 4, bobber.x, bobber.y);
            var middle = MainScreen.cameraMain.xCam + GameCanvas.hw;
            var room = GameCanvas.hw - mFont.tahoma_7b_yellow.getWidth(Hint) / 2 - 4;
            // Keeps the centred hint on the screen with 4 points to spare on each side. Math.Clamp
            // throws if its minimum is above its maximum, so the hint must fit the screen's width.
            mFont.tahoma_7b_yellow.drawString(g, Hint, Math.Clamp(bobber.x, middle - room, middle + room), bobber.y - 52, mFont.CENTER, mGraphics.isFalse);
        }
    }

    private void paintCatch(mGraphics g, int elapsed)
    {
        reeling.paint(g, Math.Clamp(elapsed / 350, 0, 3), angler.x, angler.y);
        // As a uint, -1 becomes a huge number, so one comparison turns away both no fish and
        // unknown numbers.
        if ((uint)caught < (uint)fish.Length)
        {
            // The way is in thousandths: after 700 ms it is 500, and a fish from x 1110 to an
            // angler at 1040 is at 1075. It ends 73 points above the angler's y.
            var way = Math.Min(1000, elapsed * 1000 / CatchMillis);
            catches.paint(g, caught, bobber.x + (angler.x - bobber.x) * way / 1000, bobber.y + (angler.y - bobber.y - 65) * way / 1000 - 8);
        }
    }

    private void stop() => (stage, caught) = (Stage.Idle, -1);

    private static void stand()
    {
        GameScreen.player.resetMove();
        GameScreen.player.resetAction();
    }

    private static bool isInPond(int x, int y) => x is >= Left and <= Right && y is >= Top and <= Bottom;

    /// <summary>
    /// Measures each axis by itself, so the reach is a square and not a circle.
    /// </summary>
    private static bool isNear((int x, int y) a, (int x, int y) b, int reach) => Math.Abs(a.x - b.x) <= reach && Math.Abs(a.y - b.y) <= reach;
}
