/*
 * Lets the player switch automatic buffs on and off from a row of icons, by tap or by keys. Both
 * ways end in the same toggle, which changes the shared table in MsgDialog, works out the overall
 * auto-buff flag again and saves. Painting reads that table directly, so a change shows at the
 * next repaint.
 */
namespace Vardeen.Ui.Panels;

/// <summary>The buffs that auto-play casts.</summary>
public sealed class BuffsPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int BuffWidth = 60, IconReach = 20;

    private int chosen;

    private static int count => MsgDialog.MaxSkillBuff;

    /// <summary>
    /// The check avoids dividing by zero when there are no buffs.
    /// </summary>
    private int column => count > 0 ? w / count : 0;

    private int yBuffs => y + 2 * GameCanvas.hCommand;

    public void open()
    {
        title = T.auto;
        // None, one or two buffs take 120 pixels, three take 180, and four or more share 220.
        centre(count < 4 ? Math.Max(2, count) * BuffWidth : 220, 3 * GameCanvas.hCommand);
        dialog.yDia -= GameCanvas.hCommand;
        dialog.addCloseImage();
    }

    public static void toggle(int index)
    {
        // Slot 0 is the skill's index in the level table, slot 1 is 1 when the buff is on, and
        // slot 2 is the index of its icon.
        var buff = MsgDialog.Autobuff[index];
        if (buff[1] == 1)
        {
            buff[1] = 0;
        }
        else if (Player.mCurentLvSkill[buff[0]] <= 0)
        {
            // Only switching on needs a learned skill. A refusal leaves the buff off but still
            // goes on to the save below.
            GameCanvas.start_Ok_Dialog(T.chuahoc);
        }
        else
        {
            buff[1] = 1;
        }

        Player.isAutoBuff = (sbyte)(Array.Exists(MsgDialog.Autobuff, one => one[1] == 1) ? 1 : 0);
        MainRMS.setSaveAuto();
    }

    public override void paint(mGraphics g)
    {
        const int centred = mGraphics.HCENTER | mGraphics.VCENTER;
        paintForm(g);
        for (var i = 0; i < count; i++)
        {
            if (dialog.isChosenByKeys && i == chosen)
            {
                AvMain.fill(xBuff(i) - 12, yBuffs - 12, 24, 24, 0xEFE708, g);
            }

            var buff = MsgDialog.Autobuff[i];
            TabSkillsNew.vecPaintSkill.elementAt(buff[2])?.paint(g, xBuff(i), yBuffs, centred);
            // A buff that is off has this image laid over its icon.
            if (buff[1] == 0)
            {
                g.drawRegion(AvMain.imgDelaySkill, 0, 0, 20, 20, mGraphics.TRANS_NONE, xBuff(i), yBuffs, centred, mGraphics.isFalse);
            }
        }
    }

    public override void updateKeys()
    {
        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0 && count > 0)
        {
            // Until an arrow is pressed nothing is highlighted and confirming does nothing. The
            // first press also moves the choice: from 0, right goes straight to 1.
            dialog.isChosenByKeys = true;
            chosen = AvMain.resetSelect(chosen + by, count - 1, true);
        }

        if (dialog.isChosenByKeys && chosen < count && ListKeys.confirm())
        {
            toggle(chosen);
        }
    }

    public override void updatePointer()
    {
        for (var i = 0; i < count; i++)
        {
            // Each target is 40 pixels square around its icon. In narrower columns they overlap,
            // and the lower index wins.
            if (GameCanvas.takeTap(xBuff(i) - IconReach, yBuffs - IconReach, 2 * IconReach, 2 * IconReach))
            {
                playTap();
                toggle(i);
                return;
            }
        }
    }

    private int xBuff(int index) => x + column / 2 + index * column;
}
