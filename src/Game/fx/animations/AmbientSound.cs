namespace Vardeen.Fx.Animations;

/// <summary>What is heard of the fires, waters and animals of a map while they are in view.</summary>
internal static class AmbientSound
{
    private const int HenPause = 200;

    /// <summary>When each sound that lasts was last started; all effects share them.</summary>
    private static readonly Dictionary<int, long> started = [];

    public static void initStatics() => started.Clear();

    /// <summary>The sound of an effect's picture, and how rarely it is heard when the effect starts anew; -1 for none.</summary>
    public static (int sound, int rarity) of(int image) => image switch
    {
        0 or 15 or 17 or 18 or 30 or 32 => (mSound.SOUND_EFF_DUOCLUA, 2),
        6 => (mSound.SOUND_EFF_ECH_TIEP_NUOC, 2),
        7 => (mSound.SOUND_EFF_GA, HenPause),
        9 or 12 => (mSound.SOUND_EFF_CHUOT, 2),
        11 => (mSound.SOUND_EFF_ECH, 2),
        19 or 20 or 31 => (mSound.SOUND_EFF_NUOCCHAY, 2),
        22 => (mSound.SOUND_EFF_GIOTNUOC, 2),
        28 => (mSound.SOUND_EFF_VOIPHUNNUOC, 2),
        29 => (mSound.SOUND_EFF_MEO, 3),
        _ => (-1, 0),
    };

    /// <summary>Plays what belongs to the step that an effect shows.</summary>
    public static void step(MainItemMap effect, int sound, int f)
    {
        var heard = sound switch
        {
            mSound.SOUND_EFF_GA when CRes.random(HenPause) == 0 => sound,
            mSound.SOUND_EFF_ECH when f is 35 or 43 => sound,
            mSound.SOUND_EFF_ECH when f == 125 => mSound.SOUND_EFF_ECH_TIEP_NUOC,
            mSound.SOUND_EFF_ECH_TIEP_NUOC when f == 30 => sound,
            mSound.SOUND_EFF_CHUOT when f == 50 => sound,
            mSound.SOUND_EFF_DUOCLUA when GameCanvas.currentScreen is GameScreen => ifOver(sound, f, 6900),
            mSound.SOUND_EFF_VOIPHUNNUOC or mSound.SOUND_EFF_GIOTNUOC => ifOver(sound, f, 4900),
            mSound.SOUND_EFF_NUOCCHAY => ifOver(sound, f, 2900),
            _ => -1,
        };
        if (heard >= 0 && effect.isInScreen())
        {
            mSound.playSound(heard, mSound.volumeSound);
            started[heard] = GameCanvas.timeNow;
        }
    }

    private static int ifOver(int sound, int f, int length) =>
        f % 5 == 0 && (!started.TryGetValue(sound, out var last) || GameCanvas.timeNow - last >= length) ? sound : -1;
}
