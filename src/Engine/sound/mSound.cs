namespace Vardeen.Sound;

/// <summary>Sound effects by number, and one piece of music at a time.</summary>
public static partial class mSound
{
    private const int MusicCount = 9, EffectCount = 59;
    private const int None = -1;

    /// <summary>Whether the player wants music and sound effects.</summary>
    public static bool isMusic = true, isSound = true;

    /// <summary>Whether the settings offer sound at all.</summary>
    public static bool isEnableSound = true;

    public static int volumeSound = 1, volumeMusic = 1;

    private static bool isReady;
    private static int current = None;

    /// <summary>Loads the sound effects. Until then nothing plays.</summary>
    public static void init()
    {
        isReady = true;
        for (var id = 0; id < EffectCount; id++)
        {
            Machine.sound.loadEffect(id, mImage.res + "/sound/" + id);
        }
    }

    public static void playSound(int id, int volume)
    {
        if (isSound)
        {
            Machine.sound.playEffect(id, Math.Clamp(volume, 0, 1));
        }
    }

    /// <summary>Plays a piece of music in an endless loop. The village's stands in for numbers without music.</summary>
    public static void playMus(int type, int vl, bool loop)
    {
        type = type is >= 0 and < MusicCount ? type : MUSIC_LANG;
        if (!isMusic || !isReady || type == current)
        {
            return;
        }

        pauseCurMusic();
        current = type;
        Machine.sound.playMusic(mImage.res + "/music/" + type, Math.Clamp(vl, 0, 1));
    }

    public static void pauseCurMusic()
    {
        if (current != None)
        {
            current = None;
            Machine.sound.stopMusic();
        }
    }

    /// <summary>Silences the sound effects; the music plays on.</summary>
    public static void stopSoundAll() => Machine.sound.stopEffects();

    public static void initStatics()
    {
        (isMusic, isSound, isEnableSound) = (true, true, true);
        (volumeSound, volumeMusic) = (1, 1);
        (isReady, current) = (false, None);
    }
}
