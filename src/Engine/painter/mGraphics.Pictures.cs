/*
 * Draws whole pictures or parts of them as quads, each method reducing its own units, anchor and
 * scale to a source piece and a target in device pixels. They end in region, stretch or turned,
 * which let Shapes fill the next free quad and call keep only if it reports something to draw.
 * Otherwise count stays put and the next drawing reuses the slot. A picture without a texture
 * draws nothing.
 */
namespace Vardeen.Painter;

/// <summary>Pictures and parts of them, as stored, turned or stretched.</summary>
public partial class mGraphics
{
    public void drawImage(mImage? image, int x, int y, int anchor, bool useClip)
    {
        if (image?.image?.texture is { } texture)
        {
            region(texture, texture.wholeUnits, TRANS_NONE, x * zoomLevel + translateX, y * zoomLevel + translateY, anchor, useClip);
        }
    }

    public void drawRegion(mImage? image, int x0, int y0, int w0, int h0, int transform, int x, int y, int anchor, bool useClip)
    {
        if (image?.image?.texture is { } texture)
        {
            // The source rectangle is scaled by the zoom too, so the sheet has to hold zoomLevel
            // pixels per logical unit.
            var piece = new Piece(x0 * zoomLevel, y0 * zoomLevel, w0 * zoomLevel, h0 * zoomLevel);
            region(texture, piece, transform, x * zoomLevel + translateX, y * zoomLevel + translateY, anchor, useClip);
        }
    }

    /// <summary>Stretches a part of a picture, given in logical units, over drawW × drawH units.</summary>
    public void drawRegionScale(mImage? image, int x0, int y0, int w0, int h0, int x, int y, int drawW, int drawH, int anchor, bool useClip) =>
        drawRegionScalePixels(image, x0 * zoomLevel, y0 * zoomLevel, w0 * zoomLevel, h0 * zoomLevel, x, y, drawW, drawH, anchor, useClip);

    /// <summary>Stretches a part of a picture, given in its pixels, over drawW × drawH units.</summary>
    public void drawRegionScalePixels(mImage? image, int x0, int y0, int w0, int h0, int x, int y, int drawW, int drawH, int anchor, bool useClip)
    {
        if (image?.image?.texture is not { } texture)
        {
            return;
        }

        // The translation is brought back to logical units because the sum is multiplied by the
        // zoom below. The cast cuts the anchor's offset toward zero to whole units, so -2.5
        // becomes -2.
        x += translateX / zoomLevel + (int)Shapes.anchored(anchor, HCENTER, RIGHT, drawW);
        y += translateY / zoomLevel + (int)Shapes.anchored(anchor, VCENTER, BOTTOM, drawH);
        stretch(texture, new Piece(x0, y0, w0, h0), x * zoomLevel, y * zoomLevel, drawW * zoomLevel, drawH * zoomLevel, false, clipFor(useClip), White);
    }

    /// <summary>A region of a sheet that holds <paramref name="atlasScale"/> pixels per logical unit at every zoom.</summary>
    public void drawRegionFixedAtlas(mImage? source, int x0, int y0, int w0, int h0, int transform, float x, float y, int anchor, bool useClip, int atlasScale)
    {
        if (source?.image?.texture is not { } texture || w0 < 1 || h0 < 1)
        {
            return;
        }

        float width = w0 * zoomLevel, height = h0 * zoomLevel;
        var left = Shapes.snap(x * zoomLevel + translateX + Shapes.anchored(anchor, HCENTER, RIGHT, width));
        var top = Shapes.snap(y * zoomLevel + translateY + Shapes.anchored(anchor, VCENTER, BOTTOM, height));
        // Source and target scale separately: with w0 = 16, atlasScale 4 and zoom 2, 64 sheet
        // pixels are drawn over 32 device pixels. Of the transforms, TRANS_MIRROR alone has an
        // effect here.
        var piece = new Piece(x0 * atlasScale, y0 * atlasScale, w0 * atlasScale, h0 * atlasScale);
        stretch(texture, piece, left, top, width, height, transform == TRANS_MIRROR, clipFor(useClip), White);
    }

    /// <summary>A whole picture stretched over w × h units. Any <paramref name="tranform"/> but 0 mirrors it, leftward from x.</summary>
    public void drawImageScale(Image? image, int x, int y, int w, int h, int tranform)
    {
        if (image?.texture is { } texture)
        {
            // With x = 50 and w = 20, a mirrored picture covers units 30 to 50, a plain one 50 to
            // 70.
            float left = (tranform == 0 ? x : x - w) * zoomLevel + translateX;
            stretch(texture, whole(texture), left, y * zoomLevel + translateY, w * zoomLevel, h * zoomLevel, tranform != 0, Bounds.everywhere, White);
        }
    }

    /// <summary>A whole picture at its pixel size.</summary>
    public void drawImagaByDrawTexture(mImage? image, float x, float y)
    {
        if (image?.image?.texture is { } texture)
        {
            float left = Shapes.snap(x * zoomLevel + translateX), top = Shapes.snap(y * zoomLevel + translateY);
            // The target size is the texture's own, so the zoom moves the picture but does not
            // enlarge it.
            stretch(texture, whole(texture), left, top, texture.width, texture.height, false, Bounds.everywhere, White);
        }
    }

    /// <summary>A whole picture turned clockwise by degrees about its centre, which lies at x, y.</summary>
    public void drawRotatedImage(Image? image, int x, int y, float angle, float scale)
    {
        if (image?.texture is { } texture)
        {
            // Each picture pixel counts as one logical unit here: at zoom 2 and scale 1, a picture
            // 32 pixels wide covers 64 device pixels.
            float width = texture.width * zoomLevel * scale, height = texture.height * zoomLevel * scale;
            turned(texture, whole(texture), x * zoomLevel + translateX, y * zoomLevel + translateY, width, height, angle, false, White);
        }
    }

    private static Piece whole(Texture texture) => new(0, 0, texture.width, texture.height);

    private void region(Texture texture, in Piece piece, int transform, float x, float y, int anchor, bool useClip)
    {
        // The quad is filled before it is counted; keep must follow only on success, or the screen
        // would be handed a slot without a finished picture.
        if (Shapes.region(ref next(), texture, piece, transform, x, y, anchor, clipFor(useClip)))
        {
            keep(texture);
        }
    }

    private void stretch(Texture texture, in Piece piece, float x, float y, float width, float height, bool mirror, in Bounds bounds, uint tint)
    {
        if (Shapes.upright(ref next(), texture, piece, x, y, width, height, mirror, false, bounds, tint))
        {
            keep(texture);
        }
    }

    private void turned(Texture texture, in Piece piece, float centreX, float centreY, float width, float height, float angle, bool mirror, uint tint)
    {
        ref var quad = ref next();
        // The upright quad is written first because the turn works on its corners. It is left
        // uncut, since bounds applied before the turn would take away the wrong parts.
        if (Shapes.upright(ref quad, texture, piece, centreX - width / 2, centreY - height / 2, width, height, mirror, false, Bounds.everywhere, tint))
        {
            (var sine, var cosine) = MathF.SinCos(angle * (MathF.PI / 180));
            Shapes.turn(ref quad, centreX, centreY, cosine, sine);
            keep(texture);
        }
    }

    /// <summary>
    /// Counts the quad just written and makes its page the current one, so that colour fills after
    /// it sample white from the same page. Calling it before the quad is filled, or twice for one
    /// quad, would break the count.
    /// </summary>
    private void keep(Texture texture)
    {
        count++;
        if (texture.page != page)
        {
            usePage(texture);
        }
    }
}
