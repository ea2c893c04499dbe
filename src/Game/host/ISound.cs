namespace Vardeen.Host;

/// <summary>Loudspeakers. Without an audio device every call is silent.</summary>
public interface ISound
{
    /// <summary>Loads a packaged sound effect; false when it is missing.</summary>
    bool loadEffect(int id, string path);

    void playEffect(int id, float volume);

    void stopEffects();

    /// <summary>Plays a packaged piece of music in an endless loop, in place of the one before.</summary>
    void playMusic(string path, float volume);

    void setMusicVolume(float volume);

    void pauseMusic();

    void resumeMusic();

    void stopMusic();
}
