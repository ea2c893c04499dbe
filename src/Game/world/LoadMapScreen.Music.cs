namespace Vardeen.World;

public partial class LoadMapScreen
{
    /// <summary>The music of each map; later maps have the first one.</summary>
    private static readonly byte[] mMusic =
    [
        2, 0, 3, 2, 3, 2, 6, 2, 2, 2,
        6, 5, 5, 5, 6, 4, 4, 3, 6, 8,
        8, 8, 8, 8, 8, 4, 4, 4, 6, 3,
        3, 3, 6, 1, 1, 1, 5, 5, 5, 5,
        5, 5, 8, 8, 8, 8, 5, 6, 5, 5,
        5, 2, 5,
    ];

    /// <summary>Starts the music of the current map.</summary>
    public static void PlayMusicLang()
    {
        var map = GameCanvas.loadmap.idMap;
        mSound.stopSoundAll();
        mSound.playMus((uint)map < (uint)mMusic.Length ? mMusic[map] : 0, mSound.volumeMusic, true);
    }
}
