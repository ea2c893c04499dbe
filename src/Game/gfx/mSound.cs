/*
 * Keeps the switches and volumes for music and sound in static fields, which the whole game
 * shares, beside the entry points for playback.
 */
namespace Vardeen.Gfx;

public static partial class mSound
{
    public const int SOUND_EFF_CLICK = 41, SOUND_EFF_MENU = 42;

    public static bool isMusic = true, isSound = true;
    public static int volumeSound = 1, volumeMusic = 1;

    public static void init(int[] musicID, int[] sID)
    {
    }

    public static void playSound(int id, int volume)
    {
    }

    public static void playMus(int type, int vl, bool loop)
    {
    }

    public static void pauseCurMusic()
    {
    }
}
