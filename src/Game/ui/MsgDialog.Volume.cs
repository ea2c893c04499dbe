namespace Vardeen.Ui;

// Switches of music and sound effects.
public sealed partial class MsgDialog
{
    private const string VolumeRecord = "isVolume";

    /// <summary>Music, then effects; 0 is on and 1 is off. Null until the canvas has read the record.</summary>
    public static sbyte[]? mvalueVolume;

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
}
