/*
 * Plays effects and one piece of music at a time from packaged Ogg files. loadEffect decodes on a
 * background task into decoded; the first playEffect takes the clip from there and makes a
 * SoundEffect, which serves later plays. Music is decoded piece by piece: playMusic queues the
 * first buffers, and BufferNeeded asks for more. Both ways of playing go through tryDevice, which
 * silences them for good once no audio device is found.
 */
using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Vardeen.Desktop;

/// <summary>Loudspeakers through MonoGame. Sounds and music are Ogg files.</summary>
public sealed class DesktopSound : ISound
{
    // More than a second ahead, so that nobody hears a slow step.
    private const int Buffers = 3, BuffersASecond = 2;

    /// <summary>
    /// Filled by the background task and emptied by playEffect, hence concurrent.
    /// </summary>
    private readonly ConcurrentDictionary<int, Clip> decoded = new();
    private readonly Dictionary<int, SoundEffect> effects = [];
    private readonly List<SoundEffectInstance> playing = [];
    /// <summary>
    /// The end of the chain of loads. ContinueWith runs even if the load before it threw, so one
    /// bad file doesn't hold up the rest.
    /// </summary>
    private Task decoding = Task.CompletedTask;
    private DynamicSoundEffectInstance? music;
    private OggLoop? loop;
    private byte[] buffer = [];
    private bool isSilent;

    /// <summary>Decodes the sound aside, one after the other, so that the game's start doesn't wait for them.</summary>
    public void loadEffect(int id, string path) => decoding = decoding.ContinueWith(_ =>
    {
        if (open(path) is { } file)
        {
            using (file)
            {
                decoded[id] = decode(file);
            }
        }
    }, TaskScheduler.Default);

    public void playEffect(int id, float volume) => tryDevice(() =>
    {
        if (!effects.TryGetValue(id, out var effect))
        {
            if (!decoded.TryRemove(id, out var clip))
            {
                // Not decoded yet, or not to be had: this play is dropped, and a later one looks
                // again.
                return;
            }

            effect = effects[id] = new SoundEffect(clip.samples, clip.sampleRate, clip.channels);
        }

        // Finished instances are cleared away at the next play. Going backwards keeps the
        // remaining indices right while items are removed.
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].State == SoundState.Stopped)
            {
                playing[i].Dispose();
                playing.RemoveAt(i);
            }
        }

        var instance = effect.CreateInstance();
        instance.Volume = volume;
        playing.Add(instance);
        instance.Play();
    });

    public void stopEffects()
    {
        foreach (var instance in playing)
        {
            // Disposing also stops the sound; the SoundEffect stays in effects and can be played
            // again.
            instance.Dispose();
        }

        playing.Clear();
    }

    public void playMusic(string path, float volume) => tryDevice(() =>
    {
        // Comes before open, so a piece that can't be opened leaves silence and not the previous
        // music.
        stopMusic();
        if (open(path) is not { } file)
        {
            return;
        }

        loop = file;
        // Half a second of 16-bit samples: 44100 hertz in stereo make 22050 * 2 * 2 = 88200 bytes.
        buffer = new byte[file.sampleRate / BuffersASecond * file.channels * sizeof(short)];
        music = new DynamicSoundEffectInstance(file.sampleRate, (AudioChannels)file.channels) { Volume = volume };
        music.BufferNeeded += (_, _) => addMusic();
        for (var i = 0; i < Buffers; i++)
        {
            addMusic();
        }

        music.Play();
    });

    public void stopMusic()
    {
        music?.Dispose();
        loop?.Dispose();
        (music, loop) = (null, null);
    }

    private void addMusic()
    {
        // A request that comes after stopMusic finds null here and must not touch the disposed
        // loop.
        if (music != null)
        {
            loop!.read(MemoryMarshal.Cast<byte, short>(buffer.AsSpan()));
            music.SubmitBuffer(buffer);
        }
    }

    private void tryDevice(Action play)
    {
        if (isSilent)
        {
            return;
        }

        try
        {
            play();
        }
        catch (NoAudioHardwareException)
        {
            // Nothing resets this, so later plays return at once and the warning isn't repeated.
            isSilent = true;
            stopMusic();
            Machine.log.warning("No audio device: the game runs without sound");
        }
        catch (InstancePlayLimitException)
        {
            // The loudspeakers are busy with a few hundred sounds; nobody misses this one.
        }
    }

    private OggLoop? open(string path)
    {
        if (Machine.files.readPackaged(path + ".ogg") is not { } file)
        {
            Machine.log.info("Not in the package: " + path);
            return null;
        }

        try
        {
            return new OggLoop(file);
        }
        catch (Exception e) when (e is ArgumentException or InvalidDataException)
        {
            Machine.log.warning("Can't play " + path + ": " + e.Message);
            return null;
        }
    }

    private static Clip decode(OggLoop file)
    {
        var samples = new byte[file.length * sizeof(short)];
        // Samples are written straight into the byte array through a view of it as 16-bit numbers.
        file.read(MemoryMarshal.Cast<byte, short>(samples.AsSpan()));
        return new Clip(samples, file.sampleRate, (AudioChannels)file.channels);
    }

    private sealed record Clip(byte[] samples, int sampleRate, AudioChannels channels);
}
