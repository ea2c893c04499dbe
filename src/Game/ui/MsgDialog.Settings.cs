/*
 * Runs three small panels, for automatic potions, automatic pick-up and sound, with the same rows,
 * keys and taps. openSettings lays out the chosen kind, and from then on type decides the number
 * of rows, their labels and values, and what changeRow does. Changes go straight into the value
 * fields. confirmPotions and confirmLoot then hand them to the player's settings, save them and
 * close the panel.
 */
namespace Vardeen.Ui;

// Small panels of settings: rows whose values the player steps through.
public sealed partial class MsgDialog
{
    private const int LowestThreshold = 10, HighestThreshold = 90;

    /// <summary>Below these percents of health and mana a potion is drunk.</summary>
    public static readonly int[] mHPMP = [50, 50];

    /// <summary>Larger potions are drunk first when this is 1.</summary>
    private static int isUutien;

    /// <summary>
    /// Labels from "0%" to "100%", found by a tenth of the percent. mHPMP has to stay within 0 to
    /// 100 for that; changeRow keeps it between 10 and 90.
    /// </summary>
    private static readonly string[] thresholds = [.. Enumerable.Range(0, 11).Select(tens => tens * 10 + "%")];

    // Kinds of items, potions and gold to pick up.
    private readonly sbyte[] mvalueItem = new sbyte[3];
    /// <summary>
    /// The chosen row, shared with the party panel.
    /// </summary>
    private int idSelect;

    private string[] rowLabels => type switch
    {
        AUTO_HP_MP => T.mAuto,
        AUTO_GET_ITEM => T.mAutoItem,
        _ => T.mVolume,
    };

    /// <summary>
    /// The volume panel has two rows because mvalueVolume has two entries; a third would read past
    /// its end.
    /// </summary>
    private int rowCount => type == SET_VOLUME ? 2 : 3;

    public void setinfoAutoHP_MP() => openSettings(AUTO_HP_MP, T.auto, 220, CmdAutoPotions);

    public void setinfoAutoGetItem() => openSettings(AUTO_GET_ITEM, T.auto, 220, CmdAutoLoot);

    public void setinfoVolume() => openSettings(SET_VOLUME, T.SetMusic, 180, CmdVolume);

    private void openSettings(int kind, string title, int width, int confirm)
    {
        // Comes first because rowCount, used for the height below, depends on the kind of dialog.
        beginDia(kind);
        nameShow = title;
        wDia = Math.Min(GameCanvas.w, width);
        hDia = hPlus + (rowCount + 1) * GameCanvas.hCommand - 5;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        cmdList.addElement(new iCommand("Ok", confirm));
        setPosCmdNew(0);
        addCloseImage();
    }

    /// <summary>
    /// Call it once xDia, yDia and wDia are set, since the button is placed at the panel's upper
    /// right corner. The party and pet panels use it too.
    /// </summary>
    private void addCloseImage()
    {
        cmdClose.setPos(xDia + wDia - 12, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
        cmdList.addElement(cmdClose);
    }

    private void paintSettings(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        var font = mFont.tahoma_7_white;
        for (var row = 0; row < rowCount; row++)
        {
            var x = xDia + 20;
            var y = rowY(row);
            // The third row for potions is a whole sentence that depends on the choice, so it has
            // no label and no arrows.
            if (type == AUTO_HP_MP && row == 2)
            {
                font.drawString(g, T.mUtien[isUutien], x, y, mFont.LEFT, mGraphics.isFalse);
                continue;
            }

            var label = rowLabels[row];
            font.drawString(g, label, x, y, mFont.LEFT, mGraphics.isFalse);
            // x moves along as each piece is drawn. A label that ends in a space brings its own
            // gap; others get 3 pixels.
            x += font.getWidth(label) + (label.EndsWith(' ') ? 0 : 3);
            font.drawString(g, "< ", x, y, mFont.LEFT, mGraphics.isFalse);
            x += font.getWidth("< ");
            var value = rowValue(row);
            mFont.tahoma_7_yellow.drawString(g, value, x, y, mFont.LEFT, mGraphics.isFalse);
            font.drawString(g, " >", x + font.getWidth(value), y, mFont.LEFT, mGraphics.isFalse);
        }

        paintPointer(g, xDia + 18, rowY(idSelect) + 6);
    }

    private int rowY(int row) => yDia + (row + 1) * GameCanvas.hCommand + 11;

    private string rowValue(int row) => type switch
    {
        AUTO_HP_MP => thresholds[mHPMP[row] / 10],
        AUTO_GET_ITEM => T.mValueAutoItem[row][mvalueItem[row]],
        _ => mvalueVolume[row] == 0 ? T.on : T.off,
    };

    private void updateSettingsKeys()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        idSelect = resetSelect(idSelect + by, rowCount - 1, true);
        by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0)
        {
            changeRow(idSelect, by, false);
        }
    }

    private void updateSettingsPointer()
    {
        for (var row = 0; row < rowCount; row++)
        {
            // The area that takes a tap starts 4 pixels above the row's text and is 20 high.
            if (GameCanvas.isPointSelect(xDia, rowY(row) - 4, wDia, 20))
            {
                idSelect = row;
                changeRow(row, 1, true);
                GameCanvas.isPointerSelect = false;
                mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
            }
        }
    }

    // A tap can only step forward, so after the last value it starts again.
    private void changeRow(int row, int by, bool isTap)
    {
        if (type == SET_VOLUME)
        {
            // With two states each step flips the switch, whichever way it goes.
            mvalueVolume[row] ^= 1;
        }
        else if (type == AUTO_GET_ITEM)
        {
            mvalueItem[row] = (sbyte)resetSelect(mvalueItem[row] + by, T.mValueAutoItem[row].Length - 1, true);
        }
        else if (row == 2)
        {
            // A tap flips the choice, while the keys set it: left gives 0 and right gives 1,
            // however often they are pressed.
            isUutien = isTap ? isUutien ^ 1 : Math.Max(by, 0);
        }
        else
        {
            var next = mHPMP[row] + 10 * by;
            // From 90 a tap goes on to 10, but the right key stays at 90; the left key stays at
            // 10.
            mHPMP[row] = isTap && next > HighestThreshold ? LowestThreshold : Math.Clamp(next, LowestThreshold, HighestThreshold);
        }
    }

    private static void confirmPotions()
    {
        Player.isAutoHPMP = true;
        var page = Player.mhotkey[Player.levelTab];
        // Confirming empties hot keys 3 and 4 of the current page before the potions are added, so
        // what they held is dropped.
        page[3].type = page[4].type = HotKey.NULL;
        MainItem.setAddHotKey(1, isUutien != 0);
        MainItem.setAddHotKey(0, isUutien != 0);
        MainRMS.setSaveAuto();
        TabSkillsNew.saveSkill();
        closeDialog();
    }

    private void confirmLoot()
    {
        // The last choice picks up no items at all.
        var color = mvalueItem[0] < T.mValueAutoItem[0].Length - 1 ? mvalueItem[0] : (sbyte)-1;
        // With four choices in the first row, 0 to 2 are passed on as they are and 3 becomes -1.
        // The other two rows are passed unchanged.
        Player.autoItem = new AutoGetItem(color, mvalueItem[1], mvalueItem[2]);
        MainRMS.setSaveAuto();
        closeDialog();
    }
}
