/*
 * Paints an actor's body, weapon and mount from back to front, and the previews of it. paint
 * fetches the worn animations first, because isAwaited needs them to tell which parts are
 * replaced; while the body has to wait, only the mount is painted. Otherwise the pieces follow
 * mTypePartPaintPlayer through paintPiece, or through paintPieceFromBehind when the actor faces
 * up, and both leave the piece itself to paintPieceItself. The Frame fields hold the step of each
 * animation; fetching one moves its step, so paint and paintPreview advance the same steps.
 */
namespace Vardeen.Actors.Figures;

/// <summary>
/// The body, put together of part pictures and of the fashion that replaces or decorates them. Fashion is drawn by animations
/// in two layers, whose frames come in blocks of 18: six for each of down, up and sideways.
/// </summary>
internal sealed class BodyPainter(MainObject actor, Figure figure)
{
    private const int FramesOfBlock = 18, FramesOfFacing = 6, HorseFramesOfFacing = 7;

    /// <summary>The wing comes first, or last for a character seen from behind.</summary>
    private static readonly int[] mTypePartPaintPlayer = [BodyParts.WING, BodyParts.LEG, BodyParts.BODY, BodyParts.HEAD, BodyParts.HAIR, BodyParts.EYE, BodyParts.HAT, BodyParts.WING];
    /// <summary>
    /// Places in the array above, so they must change along with its order. The wing stands there
    /// twice: paintPiece skips the last place and paintPieceFromBehind the first, so neither view
    /// paints it twice.
    /// </summary>
    private const int WingBehind = 0, MountPlace = 1, WingInFront = 7;

    /// <summary>How long a newcomer stays unseen while parts without which a body looks maimed are on their way.</summary>
    private const long LongestWait = 3000;

    private readonly HeldWeapon weapon = new(actor, figure);
    private long? awaitedSince;
    /// <summary>
    /// Once true it stays true, so later changes of clothes don't hide the body again.
    /// </summary>
    private bool hasBeenSeen;

    // Steps of the fashion animations.
    private int FrameWP, FramePP, FrameHair, FrameBody, FrameLeg, FrameBienhinh, FrameWing, FrameMatNa;

    /// <summary>
    /// A step holds 21 frames, seven for each facing: step 1, facing block 1 and frame 2 give 21 +
    /// 7 + 2 = 30.
    /// </summary>
    public static int horseFrame(MainObject actor, int step, int frame) => 3 * HorseFramesOfFacing * step + frame + actor.facingBlock() * HorseFramesOfFacing;

    public static void paintLayers(mGraphics g, DataSkillEff? effect, int x, int y, int frame, int transform)
    {
        effect?.paintBottom(g, x, y, frame, transform);
        effect?.paintTop(g, x, y, frame, transform);
    }

    public void paint(mGraphics g, bool isPlain)
    {
        var sword = getOverlay(figure.idWeaPon, ref FrameWP, 5, isPlain);
        var outfit = new Outfit(
            getOverlay(figure.idPhiPhong, ref FramePP, 10, isPlain),
            getOverlay(figure.idMatna, ref FrameMatNa, 5, isPlain),
            getOverlay(figure.idBienhinh, ref FrameBienhinh, 6, isPlain),
            getFashion(isPlain));
        if (isAwaited(outfit, isPlain))
        {
            paintMount(g, isOver: false);
            paintMount(g, isOver: true);
            return;
        }

        // True when the weapon lies behind the body and is painted first. Facing up, or in frame 5
        // (4 for XATHU), it is painted last instead, over body and mount.
        var isBehind = actor.Direction != MainObject.DIR_UP && actor.frame != (actor.clazz == MainObject.XATHU ? 4 : 5);
        if (isBehind)
        {
            paintWeapon(g, sword);
        }

        var isFromBehind = actor.Direction == MainObject.DIR_UP;
        if (!isFromBehind)
        {
            outfit.cloak?.paintBottom(g, actor.x, overlayY(), overlayFrame(FramePP), actor.mirror());
        }

        // Goes before the pieces, so the eyes and wings that a costume leaves visible are painted
        // over it.
        paintOverlay(g, outfit.costume, FrameBienhinh);
        for (var place = 0; place < mTypePartPaintPlayer.Length; place++)
        {
            if (isFromBehind)
            {
                paintPieceFromBehind(g, place, outfit, isPlain);
            }
            else
            {
                paintPiece(g, place, outfit, isPlain);
            }
        }

        if (!isFromBehind)
        {
            outfit.cloak?.paintTop(g, actor.x, overlayY(), overlayFrame(FramePP), actor.mirror());
        }

        paintMount(g, isOver: true);
        if (!isBehind)
        {
            paintWeapon(g, sword);
        }
    }

    public void paintEyes(mGraphics g, bool isPlain) => paintPart(g, BodyParts.EYE, partId(BodyParts.EYE, isPlain));

    public void paintPreview(mGraphics g, int x, int y, int dir)
    {
        var pose = previewFrame();
        var cloak = getOverlay(figure.idPhiPhong, ref FramePP, 10);
        var mask = getOverlay(figure.idMatna, ref FrameMatNa, 5);
        var sword = getOverlay(figure.idWeaPon, ref FrameWP, 5);
        var fashion = getFashion(isPlain: false);
        // Without a wing part the cloak goes behind everything; with one it is left to the loop,
        // right after that part.
        if (figure.getTypePart(BodyParts.WING) == -1)
        {
            paintPreview(g, cloak, x, y, FramePP);
        }

        paintPreview(g, sword, x, y, FrameWP);
        g.drawImage(MainObject.shadow, x + 1, y + 2, MainObject.Middle, mGraphics.isTrue);
        weapon.paintAtRest(g, x, y, dir, pose, mGraphics.isTrue);
        actor.ownEffects?.paintDataEff_Top(g, x, y);
        // Stops before the second wing. The mask is painted anew before each piece, so it ends up
        // over all of them but the last, the hat.
        for (var i = 0; i < WingInFront; i++)
        {
            paintPreview(g, mask, x, y + 2, FrameMatNa);
            var kind = mTypePartPaintPlayer[i];
            if (fashion.instead(kind) is { } piece)
            {
                paintPreview(g, piece, x, y + 2, overlayStep(kind));
            }
            else if (figure.getTypePart(kind) is >= 0 and var id)
            {
                CRes.getCharPartInfo(kind, id).paint(g, x, y, dir, pose);
                if (kind == BodyParts.WING)
                {
                    paintPreview(g, cloak, x, y, FramePP);
                }
            }
        }

        actor.ownEffects?.paintDataEff_Bot(g, x, y);
    }

    /// <summary>
    /// No animations are fetched here, but parts from idPartFashion still show, since getTypePart
    /// prefers them. Only the hair is taken from hairshow, and a negative one paints no hair.
    /// </summary>
    public void paintHair(mGraphics g, int x, int y, int hairshow)
    {
        var pose = previewFrame();
        g.drawImage(MainObject.shadow, x + 1, y + 2, MainObject.Middle, mGraphics.isFalse);
        weapon.paintAtRest(g, x, y, actor.Direction, pose, mGraphics.isFalse);
        for (var i = 0; i < WingInFront; i++)
        {
            var kind = mTypePartPaintPlayer[i];
            var id = kind == BodyParts.HAIR ? hairshow : figure.getTypePart(kind);
            if (id >= 0)
            {
                CRes.getCharPartInfo(kind, id).paint(g, x, y, MainObject.DIR_DOWN, pose);
            }
        }
    }

    /// <summary>The line on which fashion stands; hops don't lift it.</summary>
    public int overlayY() => actor.y + actor.dyWater - actor.yjum - actor.dyMount;

    /// <summary>
    /// Swings between 0 and 1 every six ticks. Both lie in the down block of an animation, so
    /// fashion in a preview faces down whatever dir says.
    /// </summary>
    private static int previewFrame() => GameCanvas.gameTick / 6 % 2;

    private static void paintPreview(mGraphics g, DataSkillEff? effect, int x, int y, int step) =>
        paintLayers(g, effect, x, y, previewFrame() + step * FramesOfBlock, mGraphics.TRANS_NONE);

    /// <summary>Fetches a worn animation and moves it on every few ticks.</summary>
    private static DataSkillEff? getOverlay(int id, ref int step, int ticks, bool isPlain = false)
    {
        var effect = isPlain ? null : FashionEffects.getEffMatNa(id);
        // The step moves only when painted, and wraps at the number of whole blocks: 40 frames
        // make two blocks, so steps 0 and 1. With fewer than 18 frames the count is raised to one,
        // which keeps the step at 0 and avoids a division by zero.
        if (effect != null && GameCanvas.gameTick % ticks == 0)
        {
            step = (step + 1) % Math.Max(effect.listFrame.size() / FramesOfBlock, 1);
        }

        return effect;
    }

    /// <summary>Whether the body stays hidden for now. Asks for all that is missing.</summary>
    private bool isAwaited(in Outfit outfit, bool isPlain)
    {
        if (hasBeenSeen)
        {
            return false;
        }

        bool isKnown = false, isComplete = true;
        for (int kind = BodyParts.LEG; kind <= BodyParts.WING; kind++)
        {
            var isReplaced = outfit.replaces(kind);
            var id = partId(kind, isPlain);
            // The order of the tests matters: load is reached only for a part that is worn and not
            // replaced. Hats and wings are asked for too, but don't hold the body back.
            var isThere = isReplaced || id < 0 || CRes.getCharPartInfo(kind, id).load();
            if (kind is not (BodyParts.HAT or BodyParts.WING))
            {
                isKnown |= isReplaced || id >= 0;
                isComplete &= isThere;
            }
        }

        weapon.load();
        // Until the server tells what somebody looks like, there is nothing to wait for.
        if (!isKnown)
        {
            // Painting goes on, so paintPart meets the missing parts and asks the server for them
            // through setReInfo.
            return false;
        }

        awaitedSince ??= GameCanvas.timeNow;
        hasBeenSeen = isComplete || GameCanvas.timeNow - awaitedSince >= LongestWait;
        return !hasBeenSeen;
    }

    private void paintPiece(mGraphics g, int place, in Outfit outfit, bool isPlain)
    {
        var kind = mTypePartPaintPlayer[place];
        if (place == WingInFront)
        {
            return;
        }

        // The mask goes under the eyes here, or over the hat further down, depending on
        // paintMatnaTruocNon.
        if (kind == BodyParts.EYE && figure.paintMatnaTruocNon)
        {
            paintOverlay(g, outfit.mask, FrameMatNa);
        }

        if (!paintPieceItself(g, place, outfit, isPlain))
        {
            return;
        }

        if (kind == BodyParts.WING && partId(kind, isPlain) >= 0)
        {
            paintOverlay(g, outfit.cloak, FramePP);
        }

        if (kind == BodyParts.HAT && !figure.paintMatnaTruocNon)
        {
            paintOverlay(g, outfit.mask, FrameMatNa);
        }
    }

    /// <summary>The cloak covers each piece that was painted before, and no eyes are seen.</summary>
    private void paintPieceFromBehind(mGraphics g, int place, in Outfit outfit, bool isPlain)
    {
        var kind = mTypePartPaintPlayer[place];
        paintOverlay(g, outfit.cloak, FramePP);
        if (kind == BodyParts.EYE || place == WingBehind)
        {
            return;
        }

        // From behind the mask comes before the head, which then covers it.
        if (kind == BodyParts.HEAD)
        {
            paintOverlay(g, outfit.mask, FrameMatNa);
        }

        paintPieceItself(g, place, outfit, isPlain);
    }

    /// <summary>Paints a part of the body; false where fashion takes its place.</summary>
    private bool paintPieceItself(mGraphics g, int place, in Outfit outfit, bool isPlain)
    {
        var kind = mTypePartPaintPlayer[place];
        if (outfit.covers(kind))
        {
            return false;
        }

        if (outfit.fashion.instead(kind) is { } piece)
        {
            paintOverlay(g, piece, overlayStep(kind));
            return false;
        }

        var id = partId(kind, isPlain);
        // On a mount the legs are left out and the mount's turn under the rider comes instead.
        // Legs without an id still go to paintPart, so that they are asked for.
        if (id >= 0 && place == MountPlace && actor.typeMount != -1)
        {
            paintMount(g, isOver: false);
        }
        else
        {
            paintPart(g, kind, id);
        }

        return true;
    }

    /// <summary>
    /// Having no hat or wing is normal; any other missing part means that the look is incomplete,
    /// so the server is asked, at most once in 61 seconds.
    /// </summary>
    private void paintPart(mGraphics g, int kind, int id)
    {
        if (id >= 0)
        {
            CRes.getCharPartInfo(kind, id).paint(g, actor.x, actor.figureY(), actor.Direction, actor.frame);
        }
        else if (kind is not (BodyParts.HAT or BodyParts.WING))
        {
            figure.setReInfo();
        }
    }

    private int partId(int kind, bool isPlain) => isPlain ? figure.plainPart(kind) : figure.getTypePart(kind);

    private void paintWeapon(mGraphics g, DataSkillEff? fashion)
    {
        weapon.paint(g);
        if (actor.Action != MainObject.AC_FIRE)
        {
            paintOverlay(g, fashion, FrameWP);
        }
    }

    /// <summary>
    /// Called once under and once over the rider; isFramePaintMount_Truoc decides which of the two
    /// calls paints. A horse worn as fashion or isDongBang suppresses both.
    /// </summary>
    private void paintMount(mGraphics g, bool isOver)
    {
        if (figure.idHorse == -1 && !actor.statuses.isDongBang && actor.ride is { kind: not -1 } ride && ride.isFramePaintMount_Truoc() == isOver)
        {
            ride.paint(g, actor.dyWater - actor.yjum);
        }
    }

    private void paintOverlay(mGraphics g, DataSkillEff? effect, int step) =>
        paintLayers(g, effect, actor.x, overlayY(), overlayFrame(step), actor.mirror());

    /// <summary>
    /// Frame 2, facing block 1 and step 1 give 2 + 6 + 18 = 26.
    /// </summary>
    private int overlayFrame(int step) => actor.frame + actor.facingBlock() * FramesOfFacing + step * FramesOfBlock;

    private Fashion getFashion(bool isPlain) => new(
        getOverlay(figure.idLeg, ref FrameLeg, 6, isPlain),
        getOverlay(figure.idBody, ref FrameBody, 6, isPlain),
        getOverlay(figure.idHair, ref FrameHair, 6, isPlain),
        getOverlay(figure.idWing, ref FrameWing, 6, isPlain));

    /// <summary>
    /// Asked only after Fashion.instead has found an animation for the kind, so the default can
    /// only mean the wing.
    /// </summary>
    private int overlayStep(int kind) => kind switch
    {
        BodyParts.LEG => FrameLeg,
        BodyParts.BODY => FrameBody,
        BodyParts.HAIR => FrameHair,
        _ => FrameWing,
    };

    /// <summary>All animations that are worn.</summary>
    private readonly record struct Outfit(DataSkillEff? cloak, DataSkillEff? mask, DataSkillEff? costume, Fashion fashion)
    {
        /// <summary>Under a costume only eyes and wings are seen.</summary>
        public bool covers(int kind) => costume != null && kind is not (BodyParts.EYE or BodyParts.WING);

        /// <summary>
        /// An animation counts as soon as it is worn, even before its download, so isAwaited
        /// neither loads the part beneath nor waits for it.
        /// </summary>
        public bool replaces(int kind) => covers(kind) || fashion.instead(kind) != null;
    }

    /// <summary>Animations worn in place of parts.</summary>
    private readonly record struct Fashion(DataSkillEff? legs, DataSkillEff? body, DataSkillEff? hair, DataSkillEff? wings)
    {
        public DataSkillEff? instead(int kind) => kind switch
        {
            BodyParts.LEG => legs,
            BodyParts.BODY => body,
            BodyParts.HAIR => hair,
            BodyParts.WING => wings,
            _ => null,
        };
    }
}
