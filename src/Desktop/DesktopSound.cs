namespace Vardeen.Desktop;

public sealed class DesktopSound : ISound
{
    public void loadEffect(int id, string path)
    {
    }

    public void playEffect(int id, float volume)
    {
    }

    public void stopEffects()
    {
    }

    public void playMusic(string path, float volume)
    {
    }

    public void setMusicVolume(float volume)
    {
    }

    public void pauseMusic()
    {
    }

    public void resumeMusic()
    {
    }

    public void stopMusic()
    {
    }
}
