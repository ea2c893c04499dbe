/*
 * Stands on the map as a picture with a name, blocks its ground when created, and hands talking
 * over to its villager part. Each update runs the common step first, then the fiery end of a
 * finished dungeon, then the sounds.
 */
namespace Vardeen.Actors.People;

/// <summary>A person or decoration of the map, shown by a strip of frames.</summary>
public sealed class NPC : MainObject
{
    private const int MostAvatar = 26;

    private readonly FieryEnd fieryEnd = new();

    public NPC(string name, string namegt, sbyte IDItem, sbyte IDImage, short x, short y, sbyte wBlock, sbyte hBlock, sbyte nFrame)
        : base(IDItem, CAT_NPC, name, x, y)
    {
        villager.nameGiaotiep = namegt;
        villager.imageId = IDImage;
        // At least one frame, whatever was sent.
        villager.numFrame = Math.Max(nFrame, (sbyte)1);
        hp = maxHp = 100;
        GameCanvas.loadmap.setBlockNPC(x, y - LoadMap.wTile, wBlock, hBlock);
    }

    public override bool isNPC() => true;

    public override void GiaoTiep() => villager.GiaoTiep(isSpeaking: true);

    public override void update()
    {
        base.update();
        fieryEnd.update(this);
        VillageSounds.update(this);
    }

    public override void paint(mGraphics g)
    {
        StripFigure.paintStrip(g, this);
        // The chosen one goes without this name unless isLevelPoint is on.
        if (this != GameScreen.ObjFocus || PaintInfoGameScreen.isLevelPoint)
        {
            paintName(g, 0);
        }
    }

    /// <summary>The head of the first frame.</summary>
    public override void paintAvatarFocus(mGraphics g, int x, int y)
    {
        if (villager.imageId != -1)
        {
            // Cuts out at most 26 by 26 from the top middle: a frame 40 wide is cut from x 7, a
            // smaller one is taken whole.
            int width = Math.Min(wOne, MostAvatar), height = Math.Min(hOne, MostAvatar);
            g.drawRegion(ObjectData.getImagePartNPC((short)villager.imageId).img, (wOne - width) / 2, 0, width, height, mGraphics.TRANS_NONE, x, y, Middle, mGraphics.isFalse);
        }
    }
}
