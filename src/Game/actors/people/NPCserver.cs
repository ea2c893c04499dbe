/*
 * Shows a villager built from one StallKeeper record, which may come again later to change it.
 * setInfo takes over the record, loads the picture and dresses the body p, and paint draws the
 * picture first and the body over it. The body is an Other_Players of its own with its own
 * position, so captions follow it rather than the stall. A record with the id Nobody has no body,
 * can't be chosen and doesn't talk.
 */
namespace Vardeen.Actors.People;

/// <summary>A person whom the server describes whole: a picture, such as a stall, and a dressed body that stands at it.</summary>
public sealed class NPCserver : MainObject
{
    private const int Head = 12, Eye = 13, Hair = 14, Slots = 15;
    private const int CaptionRise = 70, CaptionColor = 2, MarkRise = 22, PlaceholderSide = 32;

    private Other_Players? p;
    private FrameImage? imgSubFrame;
    private sbyte[] frameArray = [];

    public NPCserver(StallKeeper info) : base(0, CAT_PLAYER, info.name, info.x, info.y)
    {
        setInfo(info);
        // Neither the record nor the store had a usable picture, so a plain square takes its
        // place.
        if (imgSubFrame == null)
        {
            Machine.log.error("Creating DUMMY texture for NPC " + idImage);
            setPicture(placeholder(), 1);
        }

        if (p != null)
        {
            hp = maxHp = 100;
            Lv = 1;
        }
    }

    /// <summary>The number that talks and quests give it.</summary>
    public int idImage { get; private set => rename(ref field, value); }

    /// <summary>Shows the person as it is now; where it stood before stays blocked.</summary>
    public void setInfo(StallKeeper info)
    {
        // Must come before load, which builds the name of the stored picture from this number.
        idImage = info.idNPC;
        name = info.name;
        (x, y) = (toX, toY) = (info.x, info.y);
        villager.nameGiaotiep = info.nameGiaoTiep;
        isStop = isRemove = false;
        timeStop = 0;
        frameArray = info.frameArray;
        GameCanvas.loadmap.setBlockNPC_Server(info.xBlock - LoadMap.wTile / 2, info.yBlock, info.wBlock, info.hBlock);
        // Must come before the height below, which reads the new picture. A picture 50 high and a
        // body 40 high give 80, as they overlap by 10.
        setPicture(load(info.ImageData), info.nFrame);
        p = info.idNPC == StallKeeper.Nobody ? null : dress(info);
        if (p != null)
        {
            hOne = imgSubFrame != null ? imgSubFrame.frameHeight + p.hOne - 10 : p.hOne;
        }
    }

    public override bool isNPC() => idImage != StallKeeper.Nobody;

    public override bool canFocus() => isNPC();

    public override int getIDnpc() => idImage;

    /// <summary>A player may have the same id.</summary>
    public override bool isNamedById => false;

    public override void GiaoTiep()
    {
        if (isNPC())
        {
            villager.GiaoTiep(isSpeaking: true);
        }
    }

    public override void update()
    {
        // With an empty frameArray f stays 0, and paint shows frame 0.
        f = f + 1 < frameArray.Length ? f + 1 : 0;
        base.update();
        VillageSounds.update(this);
    }

    public override void paint(mGraphics g)
    {
        // f may be past the end when setInfo has just brought a shorter frameArray, hence the
        // test.
        imgSubFrame?.drawFrame(f < frameArray.Length ? frameArray[f] : 0, x, y, mGraphics.TRANS_NONE, Feet, g);
        if (p != null)
        {
            p.paint(g);
            paintName(g, CaptionColor);
        }
    }

    public override void paintName(mGraphics g, int id)
    {
        // A body at y 200 gets its caption at 130 and the mark above it at 108.
        var captionY = (p?.y ?? y) - CaptionRise;
        Label.drawLabel(g, MainTabNew.setTextColor(id), villager.nameGiaotiep, p?.x ?? x, captionY, mFont.CENTER);
        label.markY = captionY - MarkRise;
    }

    /// <summary>
    /// Left empty because paint already draws the caption, chosen or not.
    /// </summary>
    public override void paintNameFocus(mGraphics g)
    {
    }

    public override void paintAvatarFocus(mGraphics g, int x, int y) => p?.paintAvatarFocus(g, x, y);

    /// <summary>What was sent, or else what was sent before. Only what can be shown is kept.</summary>
    private mImage? load(sbyte[] data)
    {
        var record = RecordNames.Villager + idImage;
        // Data that can't be read as a picture isn't saved, so the picture stored earlier survives
        // and is used. The result is null if there is none.
        if (data.Length > 0 && mImage.createImage(data) is { } sent)
        {
            CRes.saveRMS(record, data);
            return sent;
        }

        return mImage.loadImageRMS(record);
    }

    private void setPicture(mImage? picture, int frames)
    {
        // The frames lie below one another: a picture 120 high with 4 frames gives 30 each. A
        // count of 0 is taken as 1 to avoid dividing by zero.
        imgSubFrame = picture?.image is { } image ? new FrameImage(picture, image.getWidth(), image.getHeight() / Math.Max(frames, 1)) : null;
        wOne = imgSubFrame?.frameWidth ?? 0;
    }

    private static Other_Players dress(StallKeeper info)
    {
        var worn = new sbyte[Slots];
        // Slots that the record doesn't fill stay -1, and entries beyond the 15th are dropped, so
        // the head, eye and hair can be read below whatever the length sent.
        Array.Fill(worn, (sbyte)-1);
        info.wearing.AsSpan(0, Math.Min(info.wearing.Length, Slots)).CopyTo(worn);
        var body = new Other_Players(info.idNPC, CAT_PLAYER, info.name, info.x + info.dx, info.y + info.dy) { clazz = SONGKIEM };
        body.figure.setInfo(worn[Head], worn[Eye], worn[Hair]);
        body.figure.setWearingEquip(worn);
        return body;
    }

    private static mImage placeholder()
    {
        // Scaled by the zoom level, with four bytes to a pixel.
        var side = PlaceholderSide * mGraphics.zoomLevel;
        var pixels = new byte[side * side * 4];
        for (var i = 0; i < pixels.Length; i++)
        {
            pixels[i] = i % 4 == 1 ? byte.MinValue : byte.MaxValue;
        }

        return new mImage(new Image(new Pixels(side, side, pixels)));
    }
}
