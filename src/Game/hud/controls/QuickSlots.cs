/*
 * Handles the row of quick slots: its taps, its painting and the turning of its pages. A turn
 * lives in the shared counter PaintInfoGameScreen.timeChange: turnPage sets it to 1, update counts
 * it up and finally switches Player.levelTab, and paint derives both pages' offsets from it. While
 * the player has a captcha, the row shows and enters digits instead, and no turn can begin.
 */
namespace Vardeen.Hud.Controls;

/// <summary>The row of ten quick slots at the bottom. The next page rises while the last one sinks.</summary>
internal sealed class QuickSlots
{
    private const int Pitch = 32, Count = 10, AttackSlot = 2;
    private const int AttackCode = 5, StepsOfChange = 7, StepOfChange = 8;

    private static readonly string[] numbers = [.. Enumerable.Range(1, Count).Select(static number => number.ToString(System.Globalization.CultureInfo.InvariantCulture))];

    private readonly SlotPainter content = new();

    private static int x => PaintInfoGameScreen.xPaintSkill;

    private static int y => PaintInfoGameScreen.yPaintSkill;

    private static int nextPage => (Player.levelTab + 1) % Player.mhotkey.Length;

    /// <summary>Begins to turn to the next page, unless one turns already or digits are awaited.</summary>
    public static bool turnPage()
    {
        if (PaintInfoGameScreen.timeChange != 0 || GameScreen.player.isCapCha())
        {
            return false;
        }

        PaintInfoGameScreen.timeChange = 1;
        return true;
    }

    public static void update()
    {
        // Zero means no turn is running. From 1, the sixth update reaches 7, which resets the
        // counter and makes the next page current in the same step.
        if (PaintInfoGameScreen.timeChange > 0 && ++PaintInfoGameScreen.timeChange == StepsOfChange)
        {
            PaintInfoGameScreen.timeChange = 0;
            Player.levelTab = nextPage;
        }
    }

    public bool tap()
    {
        if (!PaintInfoGameScreen.isLevelPoint || !GameCanvas.takeTap(x - Pitch / 2 + 11, y - Pitch / 2 + 11, Count * Pitch, Pitch))
        {
            return false;
        }

        var index = (GameCanvas.px - x + 11) / Pitch;
        // The tapped area reaches past the last slot: at x + 310 the index is 321 / 32 = 10. Such
        // a tap is used up without touching the arrays.
        if (index is < 0 or >= Count)
        {
            return true;
        }

        var player = GameScreen.player;
        if (player.isCapCha())
        {
            player.setActionHotKey(index, false);
            return true;
        }

        // The attack slot has its own code and no entry in mKeySkill, so later slots read one
        // place lower: slot 3 uses entry 2.
        PaintInfoGameScreen.press(index == AttackSlot ? AttackCode : PaintInfoGameScreen.mKeySkill[index < AttackSlot ? index : index - 1]);
        var isSkill = Player.mhotkey[Player.levelTab][index].type == HotKey.SKILL;
        // A skill needs a focused target to be used here; any other content is used here only from
        // the attack slot.
        if (isSkill ? GameScreen.ObjFocus != null : index == AttackSlot)
        {
            player.setActionHotKey(index, false);
        }

        return true;
    }

    public void paint(mGraphics g)
    {
        if (PaintInfoGameScreen.timeChange != 0)
        {
            var step = StepOfChange * PaintInfoGameScreen.timeChange;
            paintMoving(g, Player.mhotkey[Player.levelTab], step);
            // With the counter at 1 the old page is 8 pixels down and the new one 56; at 6 they
            // are at 48 and 16.
            paintMoving(g, Player.mhotkey[nextPage], StepOfChange * (StepsOfChange + 1) - step);
        }
        else if (GameScreen.player.isCapCha())
        {
            paintDigits(g);
            return;
        }
        else
        {
            paintPage(g);
        }

        for (var i = 0; i < Count; i++)
        {
            mFont.tahoma_7_black.drawString(g, numbers[i], x + i * Pitch + 12, y - 14, mFont.CENTER, mGraphics.isFalse);
            mFont.tahoma_7_white.drawString(g, numbers[i], x + i * Pitch + 12, y - 15, mFont.CENTER, mGraphics.isFalse);
        }
    }

    private static void paintDigits(mGraphics g)
    {
        for (var i = 0; i < Count; i++)
        {
            g.drawImage(AvMain.imgHotKey, x + i * Pitch, y - 5, 0, mGraphics.isFalse);
            AvMain.Font3dWhite(g, PaintInfoGameScreen.mValueChar[i], x + i * Pitch + 11, y, mFont.CENTER);
        }
    }

    private static void paintMoving(mGraphics g, HotKey[] page, int dy)
    {
        for (var i = 0; i < Count; i++)
        {
            g.drawImage(AvMain.imgHotKey, x + i * Pitch - 1, y + dy - 1, 0, mGraphics.isFalse);
            SlotPainter.paint(g, page[i], x + i * Pitch + 11, y + dy + 11);
        }
    }

    private void paintPage(mGraphics g)
    {
        var page = Player.mhotkey[Player.levelTab];
        for (var i = 0; i < Count; i++)
        {
            var left = x + i * Pitch;
            g.drawImage(AvMain.imgHotKey, left, y - 5, 0, mGraphics.isFalse);
            // Must come before painting, since it can empty or reassign the slot that is drawn
            // next.
            SlotPainter.refill(page[i]);
            SlotPainter.paint(g, page[i], left + 11, y + 6);
            content.paintCoolDown(g, i, page[i], left + 1, y - 4, left + 11, y);
        }
    }
}
