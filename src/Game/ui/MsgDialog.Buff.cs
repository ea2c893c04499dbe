/*
 * Lets the player choose which buffs auto-play casts, as a row of icons that are switched by tap
 * or by key. setInfoAutoBuff sizes the dialog from MaxSkillBuff, and painting, keys and taps all
 * find an icon through xBuff and yBuffs. Both kinds of input end in setAutoBuff, which changes the
 * flag in Autobuff, refreshes Player.isAutoBuff and saves.
 */
namespace Vardeen.Ui;

// The buffs that auto-play casts.
public sealed partial class MsgDialog
{
    private const int BuffWidth = 60, IconReach = 20;

    /// <summary>Number of the character's buff skills.</summary>
    public static sbyte MaxSkillBuff;

    /// <summary>For each buff skill its id, 1 when it is cast automatically, and its place among the painted skills.</summary>
    public static int[][] Autobuff = [];

    /// <summary>
    /// Width of one icon's column; the test avoids dividing by zero when there are no buffs.
    /// </summary>
    private int wbuff => MaxSkillBuff > 0 ? wDia / MaxSkillBuff : 0;

    private int yBuffs => yDia + 2 * GameCanvas.hCommand;

    public void setInfoAutoBuff()
    {
        beginDia(AUTO_BUFF);
        nameShow = T.auto;
        // Up to three buffs get 60 pixels each, with room for at least two, so a single one is
        // centred in 120. From four on they share 220: five get 44 each.
        wDia = MaxSkillBuff < 4 ? Math.Max(2, (int)MaxSkillBuff) * BuffWidth : 220;
        hDia = 3 * GameCanvas.hCommand;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - GameCanvas.hCommand - hDia / 2;
        addCloseImage();
    }

    /// <summary>Switches the automatic casting of a buff on or off. One that isn't learned stays off.</summary>
    public static void setAutoBuff(int index)
    {
        var buff = Autobuff[index];
        // Switching off comes first and needs no check, so a buff can be stopped whatever its
        // skill level is.
        if (buff[1] == 1)
        {
            buff[1] = 0;
        }
        else if (Player.mCurentLvSkill[buff[0]] <= 0)
        {
            GameCanvas.start_Ok_Dialog(T.chuahoc);
        }
        else
        {
            buff[1] = 1;
        }

        // Worked out again from all buffs, because switching one off must leave the flag at 1
        // while another is still cast.
        Player.isAutoBuff = (sbyte)(Array.Exists(Autobuff, one => one[1] == 1) ? 1 : 0);
        MainRMS.setSaveAuto();
    }

    private int xBuff(int index) => xDia + wbuff / 2 + index * wbuff;

    private void paintAutoBuff(mGraphics g)
    {
        const int centred = mGraphics.HCENTER | mGraphics.VCENTER;
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        for (var i = 0; i < MaxSkillBuff; i++)
        {
            // The highlight appears only after left or right was used, and confirm is ignored
            // until then.
            if (isChosenByKeys && i == idSelect)
            {
                fill(xBuff(i) - 12, yBuffs - 12, 24, 24, 0xEFE708, g);
            }

            TabSkillsNew.vecPaintSkill.elementAt(Autobuff[i][2])?.paint(g, xBuff(i), yBuffs, centred);
            if (Autobuff[i][1] == 0)
            {
                g.drawRegion(imgDelaySkill, 0, 0, 20, 20, mGraphics.TRANS_NONE, xBuff(i), yBuffs, centred, mGraphics.isFalse);
            }
        }
    }

    private void updateBuffKeys()
    {
        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0)
        {
            isChosenByKeys = true;
            idSelect = resetSelect(idSelect + by, MaxSkillBuff - 1, true);
        }

        if (isChosenByKeys && idSelect < MaxSkillBuff && ListKeys.confirm())
        {
            setAutoBuff(idSelect);
        }
    }

    private void updateBuffPointer()
    {
        for (var i = 0; i < MaxSkillBuff; i++)
        {
            if (GameCanvas.isPointSelect(xBuff(i) - IconReach, yBuffs - IconReach, 2 * IconReach, 2 * IconReach))
            {
                mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
                // Uses up the tap, so that it isn't taken again as a choice elsewhere, and the
                // return limits it to one buff.
                GameCanvas.isPointerSelect = false;
                setAutoBuff(i);
                return;
            }
        }
    }
}
