using System.Collections.Concurrent;

namespace Vardeen.Textures;

/// <summary>A texture with its size in device pixels (<see cref="w"/>, <see cref="h"/>). One without texture draws nothing.</summary>
public sealed partial class Image
{
    private static ConcurrentQueue<Texture> abandoned = new();

    private readonly ConcurrentQueue<Texture> toRelease = abandoned;
    public readonly Texture? texture;
    public readonly int w, h;

    public Image()
    {
    }

    public Image(Pixels pixels)
    {
        texture = Texture.create(pixels);
        w = pixels.width;
        h = pixels.height;
    }

    // Nobody knows when the last sheet or actor lets go of a picture; only the collector does.
    ~Image()
    {
        if (texture != null)
        {
            toRelease.Enqueue(texture);
        }
    }

    public int getWidth() => w / mGraphics.zoomLevel;

    public int getHeight() => h / mGraphics.zoomLevel;

    /// <summary>Gives back the places of pictures that nothing refers to any more. Called once a step.</summary>
    public static void update()
    {
        while (abandoned.TryDequeue(out var texture))
        {
            texture.release();
        }
    }

    public static void initStatics()
    {
        missingSince.Clear();
        // Pictures of the screen before may still be collected; they must not free places on this one.
        abandoned = new ConcurrentQueue<Texture>();
    }
}
