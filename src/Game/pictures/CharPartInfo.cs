namespace Vardeen.Pictures;

/// <summary>One variant of a body part: an atlas, and which rectangle of it shows each facing and animation frame.</summary>
public sealed class CharPartInfo(sbyte type, short id)
{
    /// <summary>Distinct drawings of a facing, by part type.</summary>
    public static readonly int[] DRAWINGS = [5, 5, 1, 1, 1, 1, 2];

    private const int Facings = 3, Frames = 6;

    /// <summary>Draws nothing; stands for ids that no picture can have.</summary>
    public static readonly CharPartInfo none = new(-1, -1);

    private static readonly string[] charAvatar = ["leg", "body", "head", "hat", "eye", "hair", "wing"];
    private static readonly int[] walk = [0, 0, 1, 2, 3, 4], still = [0, 0, 0, 0, 0, 0], flap = [0, 1, 0, 1, 0, 1];
    private static readonly int[][] PART_OF_FRAME = [walk, walk, still, still, still, still, flap];

    private readonly (int x, int y, int w, int h)[,] drawings = new (int, int, int, int)[Facings, type < 0 ? 0 : DRAWINGS[type]];
    private readonly (int x, int y)[,] offsets = new (int, int)[Facings + 1, Frames];
    private mImage? image;
    private int atlasScale;
    private bool isPackageTried;

    /// <summary>When it was last painted.</summary>
    public long timeRemove = GameCanvas.timeNow;

    public void paint(mGraphics g, int xp, int yp, int dir, int frame)
    {
        if (type < 0 || !load())
        {
            return;
        }

        var (drawing, d) = (PART_OF_FRAME[type][frame], Math.Min(dir, Facings - 1));
        var x = dir < Facings ? offsets[d, frame].x : -offsets[d, frame].x - drawings[d, drawing].w;
        float y = offsets[d, frame].y;
        if (type == BodyParts.HAT && id == 147 && dir == 0)
        {
            x -= 4;
            y += 1.5f;
        }

        draw(g, d, drawing, xp + x, yp + y, dir);
    }

    /// <summary>Paints the part for a preview, centred on <paramref name="yp"/>, or a turning wheel until it is there.</summary>
    public void paintShow(mGraphics g, int xp, int yp, int dir, int frame)
    {
        if (type < 0)
        {
            return;
        }

        if (!load())
        {
            AvMain.paintLoading(g, xp, yp, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isTrue);
            return;
        }

        var (drawing, d) = (PART_OF_FRAME[type][frame], Math.Min(dir, Facings - 1));
        draw(g, d, drawing, xp + offsets[dir, frame].x, yp - drawings[d, drawing].h / 2, dir);
    }

    /// <summary>Image pixels a logical unit, as the rectangles tell: they reach the edge of the atlas.</summary>
    public static int getAtlasScale(int width, int height, int maxX, int maxY)
    {
        var scale = Math.Min((float)width / maxX, (float)height / maxY);
        return Math.Clamp((int)MathF.Round(scale), 1, 4);
    }

    private void draw(mGraphics g, int d, int drawing, float x, float y, int dir)
    {
        var (x0, y0, w, h) = drawings[d, drawing];
        var transform = dir < Facings ? mGraphics.TRANS_NONE : mGraphics.TRANS_MIRROR;
        g.drawRegionFixedAtlas(image, x0, y0, w, h, transform, x, y, 0, mGraphics.isTrue, atlasScale);
        timeRemove = GameCanvas.timeNow;
    }

    /// <summary>Whether the part can be painted, or never will be; asks for it if it is missing.</summary>
    public bool load()
    {
        if (type < 0 || image != null)
        {
            return true;
        }

        if (!isPackageTried && type == BodyParts.HAT && ClassDefinitions.IsNewClassHatProxyPart(id))
        {
            isPackageTried = true;
            var path = "/c/" + charAvatar[type] + "/b" + id + "_" + charAvatar[type];
            var atlas = mImage.createImageAtZoom(path, 2);
            if (atlas != null && mImage.openFile(path + "_data") is { } file)
            {
                take(atlas, file);
                return true;
            }
        }

        if (MainImageDataPartChar.take(type, id) is { img: { } picture } part)
        {
            take(picture, new DataInputStream(part.isData));
            return true;
        }

        return false;
    }

    private void take(mImage atlas, DataInputStream data)
    {
        var (maxX, maxY) = (0, 0);
        for (var d = 0; d < Facings; d++)
        {
            for (var i = 0; i < DRAWINGS[type]; i++)
            {
                var (x, y) = (data.readUnsignedByte(), data.readUnsignedByte());
                var (w, h) = (data.readUnsignedByte(), data.readUnsignedByte());
                drawings[d, i] = (x, y, w, h);
                maxX = Math.Max(maxX, x + w);
                maxY = Math.Max(maxY, y + h);
            }
        }

        for (var d = 0; d <= Facings; d++)
        {
            for (var frame = 0; frame < Frames; frame++)
            {
                offsets[d, frame] = (data.readByte(), data.readByte());
            }
        }

        image = atlas;
        atlasScale = maxX > 0 && maxY > 0 ? getAtlasScale(atlas.image!.w, atlas.image.h, maxX, maxY) : mGraphics.zoomLevel;
    }
}
