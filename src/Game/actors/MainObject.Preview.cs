/*
 * Paints characters outside the normal scene pass: a full figure for dialogs, a trial of hair, a
 * portrait, and actors drawn from one strip. The dialog figures use a simple two-frame pose from
 * previewFrame and pass their animated clothes through paintPreview, with no mount or lift.
 * Fashion steps are fields of the actor, moved on by getOverlay, so a preview advances the same
 * leg, body, hair and wing counters that getFashion uses elsewhere. The treasure flag is worked
 * out from the game tick alone and keeps no state.
 */
namespace Vardeen.Actors;

// Characters in dialogs, people shown by a strip of frames, and the flag beside the mighty.
public partial class MainObject
{
    private const int LifeBack = 0x7B061E, Life = 0xF72849;
    /// <summary>
    /// Width of a full life bar in pixels, whatever the actor's size.
    /// </summary>
    private const int StripLifeWidth = 50;

    /// <summary>Paints the character standing at a point of the screen.</summary>
    public void paintShowPlayer(mGraphics g, int x, int y, int dir)
    {
        var pose = previewFrame();
        // getOverlay moves the step field before it is read below, so these fetches must come
        // ahead of the painting.
        var cloak = getOverlay(idPhiPhong, ref FramePP, 10);
        var mask = getOverlay(idMatna, ref FrameMatNa, 5);
        var weapon = getOverlay(idWeaPon, ref FrameWP, 5);
        var fashion = getFashion(isPlain: false);
        // Without wings the cloak goes behind everything; with a wing part it waits until that
        // part is painted, to lie over it.
        if (wing == -1 && idPartFashion[FashionWing] == -1)
        {
            paintPreview(g, cloak, x, y, FramePP);
        }

        paintPreview(g, weapon, x, y, FrameWP);
        g.drawImage(shadow, x + 1, y + 2, Middle, mGraphics.isTrue);
        paintWeapon(g, x, y, dir, pose, mGraphics.isTrue);
        paintDataEff_Top(g, x, y);
        // Kinds listed from WingInFront onwards are left out of the preview.
        for (var i = 0; i < WingInFront; i++)
        {
            paintPreview(g, mask, x, y + 2, FrameMatNa);
            var kind = mTypePartPaintPlayer[i];
            // An animated piece replaces the ordinary part of its kind. With neither, a negative
            // id leaves the kind unpainted.
            if (fashion.instead(kind) is { } piece)
            {
                paintPreview(g, piece, x, y + 2, overlayStep(kind));
            }
            else if (getTypePart(kind) is >= 0 and var id)
            {
                CRes.getCharPartInfo(kind, id).paint(g, x, y, dir, pose);
                if (kind == BodyParts.WING)
                {
                    paintPreview(g, cloak, x, y, FramePP);
                }
            }
        }

        paintDataEff_Bot(g, x, y);
    }

    /// <summary>Paints the character trying on a hair, without fashion.</summary>
    public void paintShowHairPlayer(mGraphics g, int x, int y, int hairshow)
    {
        var pose = previewFrame();
        g.drawImage(shadow, x + 1, y + 2, Middle, mGraphics.isFalse);
        paintWeapon(g, x, y, Direction, pose, mGraphics.isFalse);
        for (var i = 0; i < WingInFront; i++)
        {
            var kind = mTypePartPaintPlayer[i];
            // Only the hair is swapped, and the actor's own fields stay untouched; a negative
            // hairshow gives a bald head.
            var id = kind == BodyParts.HAIR ? hairshow : getTypePart(kind);
            if (id >= 0)
            {
                CRes.getCharPartInfo(kind, id).paint(g, x, y, DIR_DOWN, pose);
            }
        }
    }

    /// <summary>Paints the portrait shown when the actor is chosen.</summary>
    public virtual void paintAvatarFocus(mGraphics g, int x, int y)
    {
        // The order matters: eyes lie on the head, hair over both and the hat on top.
        paintPortraitPart(g, BodyParts.HEAD, head, x, y);
        paintPortraitPart(g, BodyParts.EYE, eye, x, y);
        paintPortraitPart(g, BodyParts.HAIR, hair, x, y);
        paintPortraitPart(g, BodyParts.HAT, hat, x, y);
    }

    /// <summary>Paints an actor that has a strip of frames instead of a body.</summary>
    public void paintObject(mGraphics g, int nameIdx)
    {
        var strip = ObjectData.getImagePartNPC((short)imageId);
        if (strip.img != null)
        {
            wOne = strip.w;
            // Frames are stacked downwards. A strip 120 high with 4 frames makes hOne 30, and tick
            // 15 shows frame 15 / 7 = 2, cut from y 60. With numFrame 0 the whole strip is one
            // picture. The size is stored in the actor, where the life bar and the view test read
            // it.
            hOne = numFrame > 0 ? strip.h / numFrame : strip.h;
            var shown = numFrame > 0 ? GameCanvas.gameTick / 7 % numFrame : 0;
            g.drawRegion(strip.img, 0, shown * hOne, wOne, hOne, mGraphics.TRANS_NONE, x, y, Feet, mGraphics.isFalse);
        }

        if (PaintInfoGameScreen.isLevelPoint || this != GameScreen.ObjFocus)
        {
            paintName(g, 0);
        }

        // Actors without a maximum get no bar, which also keeps the division below from a zero
        // divisor.
        if (maxHp > 0)
        {
            int left = x - wOne / 2 + 10, top = y - hOne - 8;
            g.setColor(LifeBack);
            g.fillRect(left, top, StripLifeWidth, 5, mGraphics.isTrue);
            g.setColor(Life);
            // With hp 1 of 1000 the division gives 0, but the clamp leaves one pixel so that the
            // living don't look dead. Life above the maximum stops at 50 pixels.
            g.fillRect(left, top, hp > 0 ? Math.Clamp(hp * StripLifeWidth / maxHp, 1, StripLifeWidth) : 0, 5, mGraphics.isTrue);
        }
    }

    /// <summary>Paints the flag of a treasure's owner: it bobs beside the figure, circled by sparks.</summary>
    public void paintDragonFlag(mGraphics g)
    {
        if (hp <= 0 || getDragonFlagImage(phapBaoLevel) is not { image: { } sheet } flag)
        {
            return;
        }

        int level = phapBaoLevel, tick = GameCanvas.gameTick;
        // Sines are in thousandths, so the flag sways about 3 pixels sideways and 5 up and down,
        // at different speeds.
        var centreX = x + 52 + 3 * CRes.sin(4 * tick % 360) / 1000;
        var centreY = y - dyMount - yjum - 58 + 5 * CRes.sin(7 * tick % 360) / 1000;
        // Level 7 gives size 49; growth ends at 56 from level 20. The sheet holds four frames side
        // by side, each shown for five ticks.
        int size = 46 + Math.Min(10, level / 2), width = sheet.w / 4;
        g.drawRegionScalePixels(flag, tick / 5 % 4 * width, 0, width, sheet.h, centreX, centreY, size, size, Middle, mGraphics.isTrue);

        g.setColor(level switch
        {
            <= 4 => 0xE6A84A,
            <= 8 => 0x8D58DE,
            <= 12 => 0x65CFFF,
            _ => 0xFFE57A,
        });
        // Level 7 gives 7 / 4 + 3 = 4 sparks of one pixel on a radius of 29.
        int sparks = level / 4 + 3, spark = level > 12 ? 2 : 1, radius = level + 22;
        for (var i = 0; i < sparks; i++)
        {
            // At level 7 the sparks stand 90 degrees apart and turn 3 degrees a tick. Halving the
            // radius for the height flattens the circle to an ellipse.
            var angle = (tick * (level / 6 + 2) + 360 * i / sparks) % 360;
            g.fillRect(centreX + radius * CRes.cos(angle) / 1000, centreY + radius / 2 * CRes.sin(angle) / 1000, spark, spark, mGraphics.isTrue);
        }
    }

    /// <summary>
    /// Switches between frames 0 and 1 every six ticks.
    /// </summary>
    private static int previewFrame() => GameCanvas.gameTick / 6 % 2;

    /// <summary>
    /// No facing block is added, so the frame comes from the six for down: step 2 with pose 1 gives
    /// 1 + 36 = 37.
    /// </summary>
    private static void paintPreview(mGraphics g, DataSkillEff? effect, int x, int y, int step) =>
        paintLayers(g, effect, x, y, previewFrame() + step * FramesOfBlock, mGraphics.TRANS_NONE);

    private static void paintPortraitPart(mGraphics g, int kind, int id, int x, int y)
    {
        // An id of -1 means that nothing of this kind is worn.
        if (id != -1)
        {
            CRes.getCharPartInfo(kind, id).paint(g, x - 1, y + 23, DIR_DOWN, 0);
        }
    }
}
