namespace Vardeen.Painter;

/// <summary>Frames, sparks and soft dots of the skill and aura effects. Colours are 0xRRGGBB; none of these is clipped.</summary>
public partial class mGraphics
{
    private const int ParticleSize = 64;
    private static Texture? vfxParticleTexture;

    /// <summary>Draws a frame of a horizontal strip as a square about x, y.</summary>
    public void drawVfxFrame(Image? image, int frameIndex, int frameCount, int x, int y, int size, float angle, float alpha, bool mirror) =>
        drawVfxGridFrame(image, frameIndex, frameCount, 1, x, y, size, angle, alpha, mirror);

    /// <summary>Draws a frame of a sheet, counted row by row, as a square about x, y.</summary>
    public void drawVfxGridFrame(Image? image, int frameIndex, int columns, int rows, int x, int y, int size, float angle, float alpha, bool mirror)
    {
        if (image?.texture is not { } texture || alpha <= 0 || size <= 0 || rows <= 0 || columns <= 0)
        {
            return;
        }

        var frame = Math.Clamp(frameIndex, 0, columns * rows - 1);
        float width = (float)texture.width / columns, height = (float)texture.height / rows;

        // Half a texel inside the cell, so that a turned frame shows nothing of its neighbours.
        var cell = new Piece(frame % columns * width + 0.5f, frame / columns * height + 0.5f, width - 1, height - 1);
        turned(texture, cell, x * zoomLevel + translateX, y * zoomLevel + translateY, size * zoomLevel, size * zoomLevel, angle, mirror, pack(0xFFFFFF, alpha));
    }

    /// <summary>A soft dot about x, y.</summary>
    public void drawVfxParticle(float x, float y, float size, int color, float alpha)
    {
        if (size > 0 && alpha > 0)
        {
            soft(x * zoomLevel + translateX, y * zoomLevel + translateY, size * zoomLevel, size * zoomLevel, 0, pack(color, alpha));
        }
    }

    /// <summary>A soft streak about x, y, along an angle in degrees.</summary>
    public void drawVfxSpark(float x, float y, float length, float width, float angle, int color, float alpha)
    {
        if (length <= 0 || width <= 0 || alpha <= 0)
        {
            return;
        }

        (var sine, var cosine) = MathF.SinCos(angle * (MathF.PI / 180));
        float dx = length / 2 * cosine, dy = length / 2 * sine;
        drawVfxBeam(x - dx, y - dy, x + dx, y + dy, width, color, alpha);
    }

    /// <summary>A soft streak between two points.</summary>
    public void drawVfxBeam(float x1, float y1, float x2, float y2, float width, int color, float alpha)
    {
        float dx = (x2 - x1) * zoomLevel, dy = (y2 - y1) * zoomLevel, length = MathF.Sqrt(dx * dx + dy * dy);
        if (width <= 0 || alpha <= 0 || length < 0.1f)
        {
            return;
        }

        float centreX = (x1 + x2) / 2 * zoomLevel + translateX, centreY = (y1 + y2) / 2 * zoomLevel + translateY;
        soft(centreX, centreY, length, width * zoomLevel, MathF.Atan2(dy, dx) * (180 / MathF.PI), pack(color, alpha));
    }

    private void soft(float centreX, float centreY, float width, float height, float angle, uint tint)
    {
        var texture = getVfxParticleTexture();
        turned(texture, whole(texture), centreX, centreY, width, height, angle, false, tint);
    }

    /// <summary>White, fading with the square of the distance from the middle.</summary>
    private static Texture getVfxParticleTexture()
    {
        if (vfxParticleTexture == null)
        {
            const float Middle = (ParticleSize - 1) / 2f;
            var rgba = new byte[ParticleSize * ParticleSize * 4];
            Array.Fill(rgba, byte.MaxValue);
            for (var i = 0; i < ParticleSize * ParticleSize; i++)
            {
                float dx = (i % ParticleSize - Middle) / Middle, dy = (i / ParticleSize - Middle) / Middle;
                var strength = Math.Max(0, 1 - MathF.Sqrt(dx * dx + dy * dy));
                rgba[i * 4 + 3] = (byte)(strength * strength * 255);
            }

            vfxParticleTexture = Texture.create(new Pixels(ParticleSize, ParticleSize, rgba));
        }

        return vfxParticleTexture;
    }
}
