/*
 * Shows the first event of a queue in a banner that drops from the top edge. The event stays at
 * the head of the queue while it is shown and is removed only when its time is up, so update can
 * tell by comparing the two whether the queue was changed from elsewhere. update also moves the
 * banner and then takes taps and the key through answer; paint only draws the state it finds.
 */
namespace Vardeen.Hud.Notices;

/// <summary>Drops from the top edge with whatever somebody wants of the player. A tap on it answers.</summary>
internal sealed class InvitationBanner
{
    private const int SmallestWidth = 130, Height = 35;
    private const int NameLeft = 35, TextLeft = 42, Margin = 8;
    private const int Drop = 10, Rise = 20, StepsShown = 100, StepsAfterTap = 40;
    private const int BlinkSteps = 8, KeyEvents = 11;

    private MainEvent? shown;
    private int timeLeft, width, height;

    private int x => GameCanvas.hw - width / 2;

    /// <summary>The chat line leaves it the taps.</summary>
    private static bool isCovered => Layers.top is not (MainScreen or ChatTextField);

    public void update(mVector<MainEvent> queue)
    {
        // An open chat halts the banner: neither its time nor its height changes, and it takes no
        // answer.
        if (PaintInfoGameScreen.isChatOpen)
        {
            return;
        }

        // The queue may have been emptied or have lost this one.
        if (shown != null && queue.elementAt(0) != shown)
        {
            shown = null;
        }

        if (queue.size() == 0)
        {
            // With nothing left, the empty frame slides out, from 35 to 15 to 0.
            height = Math.Max(0, height - Rise);
        }
        else if (shown == null)
        {
            shown = queue.elementAt(0)!;
            timeLeft = StepsShown;
            width = widthFor(shown);
            height = 0;
        }
        else if (--timeLeft <= 0)
        {
            shown = null;
            // The next event is taken up by the following update, which starts again at height 0.
            queue.removeElementAt(0);
        }
        else
        {
            // Grows by 10 a step: 10, 20, 30, then 35.
            height = Math.Min(Height, height + Drop);
        }

        if (!isCovered)
        {
            answer();
        }
    }

    public void paint(mGraphics g)
    {
        if (PaintInfoGameScreen.isChatOpen || (shown == null && height <= 0))
        {
            return;
        }

        GameCanvas.resetTrans(g);
        AvMain.paintDialog(g, x, -5, width, height + 5, GameCanvas.gameTick % (2 * BlinkSteps) < BlinkSteps ? 2 : 12);
        if (shown == null)
        {
            return;
        }

        // A name as long as the screen ends at the frame.
        g.setClip(x + 3, 0, width - 6, Height);
        PaintInfoGameScreen.fraEvent?.drawFrame(2 * shown.IDCmd, x + 20, height - 15, 0, mGraphics.HCENTER | mGraphics.VCENTER, g);
        mFont.tahoma_7b_white.drawString(g, shown.nameEvent, x + NameLeft, height - 30, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, shown.contentEvent, x + TextLeft, height - 17, mFont.LEFT, mGraphics.isTrue);
        GameCanvas.resetTrans(g);
    }

    /// <summary>
    /// Fits the wider of the two lines, each with its own indent: texts of 80 and 100 pixels give
    /// max(115, 142) + 8 = 150. The screen must be at least SmallestWidth wide, because Math.Clamp
    /// throws when its limits cross.
    /// </summary>
    private static int widthFor(MainEvent invitation)
    {
        var texts = Math.Max(NameLeft + mFont.tahoma_7b_white.getWidth(invitation.nameEvent), TextLeft + mFont.tahoma_7_white.getWidth(invitation.contentEvent));
        return Math.Clamp(texts + Margin, SmallestWidth, GameCanvas.w);
    }

    private void answer()
    {
        if (shown != null && GameCanvas.takeTap(x, 0, width, Height))
        {
            // A tap only ever shortens the stay: 100 steps left become 40, while 25 stay 25.
            timeLeft = Math.Min(timeLeft, StepsAfterTap);
            if (EventScreen.setEvent(shown.nameEvent, shown.IDCmd) is { } pending)
            {
                GameCanvas.mevent.doEvent(false, pending);
            }
        }
        else if (GameCanvas.keyMyHold[KeyEvents] && !Layers.isCovered)
        {
            // The key works without a banner too, in which case open receives null.
            GameCanvas.clearKeyHold(KeyEvents);
            if (GameCanvas.currentScreen != GameCanvas.mevent)
            {
                GameCanvas.mevent.open(shown);
            }
        }
    }
}
