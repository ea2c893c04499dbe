namespace Vardeen.Host;

/// <summary>Loudspeakers. Without an audio device every call is silent. Paths are those of packaged sounds, without ending.</summary>
public interface ISound
{
    /// <summary>Gets a sound effect ready; one that is missing stays silent.</summary>
    void loadEffect(int id, string path);

    void playEffect(int id, float volume);

    void stopEffects();

    /// <summary>Plays a piece of music in an endless loop, in place of the one before.</summary>
    void playMusic(string path, float volume);

    void stopMusic();
}
