/*
 * Keeps the two sound switches that the volume panel flips. loadMusic only reads them from
 * storage; setMusic has to be called for them to take effect.
 */
namespace Vardeen.Ui;

// Switches of music and sound effects.
public sealed partial class MsgDialog
{
    private const string VolumeRecord = "isVolume";

    /// <summary>Music, then effects; 0 is on and 1 is off.</summary>
    private static readonly sbyte[] mvalueVolume = new sbyte[2];

    public static void loadMusic()
    {
        // A missing record, or one shorter than two values, leaves the switches as they are, which
        // at the start means both on.
        if (CRes.loadRMS(VolumeRecord) is [var music, var sound, ..])
        {
            (mvalueVolume[0], mvalueVolume[1]) = (music, sound);
        }
    }

    /// <summary>Applies and saves the switches.</summary>
    public static void setMusic()
    {
        if (mvalueVolume is not { } value)
        {
            return;
        }

        mSound.isMusic = mvalueVolume[0] == 0;
        mSound.isSound = mvalueVolume[1] == 0;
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
            // Saving comes last, so a failed write is only logged and the switches still hold for
            // this run.
            CRes.saveRMS(VolumeRecord, mvalueVolume);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Machine.log.warning("The sound settings could not be saved: " + e.Message);
        }
    }
}
