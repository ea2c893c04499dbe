/*
 * Lets the player switch music and sound effects, held in MsgDialog.mvalueVolume as 0 for on and 1
 * for off. Changing a row alters only that array; confirming hands it to mSound, starts or pauses
 * the music and stores it. Loading fills the array from storage without applying it.
 */
namespace Vardeen.Ui.Panels;

/// <summary>Switches of music and sound effects.</summary>
public sealed class VolumePanel(MsgDialog dialog) : SettingsPanel(dialog, 2)
{
    public void open() => open(T.SetMusic, 180);

    protected override string label(int row) => T.mVolume[row];

    protected override string? value(int row) => MsgDialog.mvalueVolume[row] == 0 ? T.dangbat : T.dangtat;

    /// <summary>
    /// XOR with 1 flips 0 to 1 and 1 to 0, so the direction in by doesn't matter.
    /// </summary>
    protected override void change(int row, int by, bool isTap) => MsgDialog.mvalueVolume[row] ^= 1;

    protected override void confirm()
    {
        apply();
        MainDialog.closeDialog();
    }

    public static void load()
    {
        if (CRes.loadRMS(RecordNames.Sound) is [var music, var sound, ..])
        {
            (MsgDialog.mvalueVolume[0], MsgDialog.mvalueVolume[1]) = (music, sound);
        }
    }

    /// <summary>Applies and saves the switches.</summary>
    public static void apply()
    {
        mSound.isMusic = MsgDialog.mvalueVolume[0] == 0;
        mSound.isSound = MsgDialog.mvalueVolume[1] == 0;
        if (mSound.isMusic && GameCanvas.setShowEvent())
        {
            LoadMapScreen.PlayMusicLang();
        }
        else if (mSound.isMusic)
        {
            mSound.playMus(LoginScreen.MusicRandom, mSound.volumeMusic, true);
        }
        else
        {
            mSound.pauseCurMusic();
        }

        CRes.saveRMS(RecordNames.Sound, MsgDialog.mvalueVolume);
    }
}
