/*
 * Checks through the recording TestSound when mSound starts music and effects, and when it keeps
 * silent. Each test gets a newly installed machine, so its lists begin without the sounds of
 * another test.
 */
namespace Vardeen.Game.Tests.Sound;

[Collection("game")]
public class SoundTests
{
    private readonly TestSound sound = TestMachine.install().sound;

    [Fact]
    public void MusicStartsOnceAndIsReplacedByAnother()
    {
        mSound.playMus(0, 1, true);
        Assert.Null(sound.music);

        mSound.init();
        mSound.playMus(0, 1, true);
        mSound.playMus(0, 1, true);
        // Stopping the sounds leaves the music alone, as the next line shows.
        mSound.stopSoundAll();
        Assert.Equal("res/music/0", sound.music);
        mSound.playMus(1, 1, true);
        mSound.playMus(mSound.MUSIC_PHOBANG, 1, true);

        // Three starts for five requests: one came before init and one repeated what was playing.
        // Going back to the first piece starts it anew.
        Assert.Equal(["res/music/0", "res/music/1", "res/music/0"], sound.musicStarted);
    }

    [Fact]
    public void NothingPlaysOverTheLogo()
    {
        AppCanvas.create();
        Assert.Empty(sound.musicStarted);
        GameCanvas.login.Show();
        Assert.Single(sound.musicStarted);
    }

    [Fact]
    public void SwitchesSilenceMusicAndEffects()
    {
        mSound.init();
        mSound.playSound(41, 1);
        mSound.isSound = false;
        mSound.playSound(41, 1);
        mSound.isMusic = false;
        mSound.playMus(1, 1, true);

        Assert.Equal("res/sound/41", sound.effects[41]);
        // Two requests but one entry, because the second came with effects switched off.
        Assert.Equal([(41, 1f)], sound.played);
        Assert.Null(sound.music);
    }
}
