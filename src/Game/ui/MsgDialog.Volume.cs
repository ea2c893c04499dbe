namespace Vardeen.Ui;

// Switches of music and sound effects.
public sealed partial class MsgDialog
{
    private const string VolumeRecord = "isVolume";

    /// <summary>Music, then effects; 0 is on and 1 is off. Null until the canvas has read the record.</summary>
    public static sbyte[]? mvalueVolume;

    private int idSelect;

    public void setinfoVolume()
    {
        beginDia(SET_VOLUME);
        nameShow = T.SetMusic;
        wDia = Math.Min(GameCanvas.w, 180);
        hDia = hPlus + 3 * GameCanvas.hCommand - 5;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        cmdList.addElement(new iCommand("Ok", CmdVolume));
        setPosCmdNew(0);
        addCloseImage();
    }

    /// <summary>Applies and saves the switches.</summary>
    public static void setMusic()
    {
        if (mvalueVolume is not { } value)
        {
            return;
        }
        mSound.isMusic = value[0] == 0;
        mSound.isSound = value[1] == 0;
        if (mSound.isMusic)
        {
            mSound.playMus(LoginScreen.MusicRandom, mSound.volumeMusic, true);
        }
        else
        {
            mSound.pauseCurMusic();
        }
        try
        {
            CRes.saveRMS(VolumeRecord, [value[0], value[1]]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Machine.log.warning("The sound settings could not be saved: " + e.Message);
        }
    }

    private void addCloseImage()
    {
        cmdClose.setPos(xDia + wDia - 12, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
        cmdList.addElement(cmdClose);
    }

    private void paintVolume(mGraphics g)
    {
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        for (var i = 0; i < T.mVolume.Length; i++)
        {
            var y = rowY(i);
            var label = T.mVolume[i];
            mFont.tahoma_7b_white.drawString(g, label, xDia + 20, y, mFont.LEFT, mGraphics.isFalse);
            var x = xDia + 23 + mFont.tahoma_7b_white.getWidth(label);
            mFont.tahoma_7_white.drawString(g, "< ", x, y, mFont.LEFT, mGraphics.isFalse);
            x += mFont.tahoma_7_white.getWidth("< ");
            var value = mvalueVolume![i] == 0 ? T.on : T.off;
            mFont.tahoma_7_white.drawString(g, value, x, y, mFont.LEFT, mGraphics.isFalse);
            mFont.tahoma_7_white.drawString(g, " >", x + mFont.tahoma_7_white.getWidth(value), y, mFont.LEFT, mGraphics.isFalse);
        }
        paintPointer(g, xDia + 20, rowY(idSelect) + 6);
    }

    private int rowY(int row) => yDia + (row + 1) * GameCanvas.hCommand + 11;

    private void updateVolumeKeys()
    {
        if (ListKeys.up() || ListKeys.down())
        {
            idSelect ^= 1;
        }
        if (ListKeys.left() || ListKeys.right())
        {
            mvalueVolume![idSelect] ^= 1;
        }
    }

    private void updateVolumePointer()
    {
        for (var row = 0; row < 2; row++)
        {
            if (GameCanvas.isPointSelect(xDia, rowY(row) - 4, wDia, 20))
            {
                idSelect = row;
                mvalueVolume![row] ^= 1;
                GameCanvas.isPointerSelect = false;
                mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
            }
        }
    }
}
