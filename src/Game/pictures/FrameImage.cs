namespace Vardeen.Pictures;

/// <summary>A picture cut into equal frames: a strip, the sheet of an effect, or the grid of a mount.</summary>
public sealed class FrameImage
{
    private static readonly mHashTable<int, FrameImage> HashFrameImageMount = new();

    public mImage? imgFrame;
    public int frameWidth, frameHeight, nFrame;
    public readonly int Id = -1;
    private int numHeight;

    /// <summary>A strip of frames, top to bottom.</summary>
    public FrameImage(mImage? img, int width, int height)
    {
        if (img?.image == null || width <= 0 || height <= 0)
        {
            return;
        }

        imgFrame = img;
        frameWidth = width;
        frameHeight = height;
        nFrame = img.image.getHeight() / height;
    }

    /// <summary>The strip of an effect picture, which may have to be downloaded first.</summary>
    public FrameImage(int ID)
    {
        Id = ID;
        var rows = EffectSkill.arrInfoEff;
        if ((uint)ID >= (uint)rows.Length || rows[ID] is not [> 0, > 0, _, ..])
        {
            return;
        }

        imgFrame = ImageEffect.setImage(ID);
        frameWidth = rows[ID][0];
        frameHeight = rows[ID][1];
        nFrame = Math.Max((int)rows[ID][2], 1);
    }

    private FrameImage(short mount)
    {
        Id = mount;
    }

    /// <summary>The sheet of a mount, kept for the whole run; it has no frames until its picture is there.</summary>
    public static FrameImage getFrameImageMount(short id, int numW, int numH, int numNull)
    {
        var sheet = HashFrameImageMount.get(id);
        if (sheet == null)
        {
            sheet = new FrameImage(id);
            HashFrameImageMount.put(id, sheet);
        }

        sheet.imgFrame ??= ObjectData.getImageMount(id).img;
        if (sheet.imgFrame?.image is { } image && numW > 0 && numH > 0)
        {
            sheet.numHeight = numH;
            sheet.frameWidth = image.getWidth() / numW;
            sheet.frameHeight = image.getHeight() / numH;
            sheet.nFrame = numW * numH - numNull;
        }

        return sheet;
    }

    public void drawFrame(int idx, int x, int y, int trans, mGraphics g) => drawFrame(idx, x, y, trans, 0, g);

    public void drawFrame(int idx, int x, int y, int trans, int orthor, mGraphics g)
    {
        if (mImage.isEmpty(imgFrame))
        {
            fetch();
        }
        else if (idx >= 0 && idx < nFrame)
        {
            g.drawRegion(imgFrame, 0, idx * frameHeight, frameWidth, frameHeight, trans, x, y, orthor, mGraphics.isTrue);
        }
    }

    /// <summary>Draws a frame of a grid, whose frames are numbered down each column.</summary>
    public void drawFrameNew(int idx, int x, int y, int trans, int orthor, mGraphics g)
    {
        if (idx >= 0 && idx < nFrame)
        {
            var column = numHeight > 0 ? idx / numHeight : 0;
            var row = idx - column * numHeight;
            g.drawRegion(imgFrame, column * frameWidth, row * frameHeight, frameWidth, frameHeight, trans, x, y, orthor, mGraphics.isTrue);
        }
    }

    public void drawFrameEffectSkill1(int idx, int x, int y, int trans, mGraphics g) => drawFrameEffectSkill(idx, x, y, trans, 0, g);

    /// <summary>Draws a frame of an effect, the last one for an index outside, and keeps its picture in use.</summary>
    public void drawFrameEffectSkill(int idx, int x, int y, int trans, int orthor, mGraphics g)
    {
        if (nFrame > 0)
        {
            var frame = idx >= 0 && idx < nFrame ? idx : nFrame - 1;
            g.drawRegion(ImageEffect.setImage(Id), 0, frame * frameHeight, frameWidth, frameHeight, trans, x, y, orthor, mGraphics.isTrue);
        }
    }

    private void fetch()
    {
        if (Id >= 0 && frameHeight > 0)
        {
            imgFrame = ImageEffect.setImage(Id);
            if (!mImage.isEmpty(imgFrame))
            {
                nFrame = imgFrame.image!.getHeight() / frameHeight;
            }
        }
    }

    public static void initStatics() => HashFrameImageMount.clear();
}
