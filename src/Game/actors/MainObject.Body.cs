/*
 * Paints the actor as layers from back to front: weapon, cloak, costume, body parts and mount.
 * paintBody walks mTypePartPaintPlayer, and for each kind it either paints a fashion piece or
 * takes a part number from partId and hands it to paintPart. Direction decides the order, because
 * an actor seen from behind shows its cloak and wing over the body and has no eyes. A part number
 * of -1 means that nothing is worn there.
 */
namespace Vardeen.Actors;

// The body, put together of part pictures and of the fashion that replaces or decorates them.
public partial class MainObject
{
    /// <summary>
    /// Indexes into idPartFashion, where -1 leaves the worn part in place.
    /// </summary>
    private const int FashionBody = 0, FashionLeg = 1, FashionHat = 2, FashionWing = 4, FashionHair = 5, FashionHead = 6;

    /// <summary>The wing comes first, or last for a character seen from behind.</summary>
    private static readonly int[] mTypePartPaintPlayer = [BodyParts.WING, BodyParts.LEG, BodyParts.BODY, BodyParts.HEAD, BodyParts.HAIR, BodyParts.EYE, BodyParts.HAT, BodyParts.WING];
    /// <summary>
    /// Indexes into the paint order above, to be changed together with it. MountPlace is the turn
    /// of the legs.
    /// </summary>
    private const int WingBehind = 0, MountPlace = 1, WingInFront = 7;

    // Steps of the fashion animations.
    private int FrameWP, FramePP, FrameHair, FrameBody, FrameLeg, FrameBienhinh, FrameWing, FrameMatNa;

    /// <summary>Whether the hair is one that never goes under a hat.</summary>
    public bool isHairNotHat() =>
        idPartFashion[FashionHat] == -1 && Player.ID_HAIR_NO_HAT is { } bare && Array.IndexOf(bare, (sbyte)hair) >= 0;

    private void paintBody(mGraphics g, bool isPlain)
    {
        // The weapon goes under the body, except when the actor faces up or is in frame 5 (4 for
        // XATHU); then it is painted last, over everything.
        var isBehind = Direction != DIR_UP && frame != (clazz == XATHU ? 4 : 5);
        var weapon = getOverlay(idWeaPon, ref FrameWP, 5, isPlain);
        if (isBehind)
        {
            paintWeapon(g, weapon);
        }

        var cloak = getOverlay(idPhiPhong, ref FramePP, 10, isPlain);
        var mask = getOverlay(idMatna, ref FrameMatNa, 5, isPlain);
        var costume = getOverlay(idBienhinh, ref FrameBienhinh, 6, isPlain);
        var fashion = getFashion(isPlain);
        var isFromBehind = Direction == DIR_UP;
        // Seen from the front, the cloak has a lower half under the whole body and an upper half
        // that follows after the loop.
        if (!isFromBehind)
        {
            cloak?.paintBottom(g, x, overlayY(), overlayFrame(FramePP), mirror());
        }

        paintOverlay(g, costume, FrameBienhinh);
        for (var i = 0; i < mTypePartPaintPlayer.Length; i++)
        {
            var kind = mTypePartPaintPlayer[i];
            // From behind, the cloak is painted again before each entry and so covers the parts
            // laid down so far; only the wing, which comes last, ends up over it.
            if (isFromBehind)
            {
                paintOverlay(g, cloak, FramePP);
                if (kind == BodyParts.EYE)
                {
                    continue;
                }
            }

            // WING stands in the order twice, and one of the two turns is passed over so that it
            // is painted once.
            if (kind == BodyParts.WING && i != (isFromBehind ? WingInFront : WingBehind))
            {
                continue;
            }

            // From behind the mask goes under the head. From the front it goes under the eyes if
            // paintMatnaTruocNon is set, and otherwise waits for the turn of the hat.
            if (kind == (isFromBehind ? BodyParts.HEAD : BodyParts.EYE) && (isFromBehind || paintMatnaTruocNon))
            {
                paintOverlay(g, mask, FrameMatNa);
            }

            // A costume takes the place of the whole body; just eyes and wing are still painted
            // with it.
            if (costume != null && kind is not (BodyParts.EYE or BodyParts.WING))
            {
                continue;
            }

            if (fashion.instead(kind) is { } piece)
            {
                paintOverlay(g, piece, overlayStep(kind));
                continue;
            }

            var id = partId(kind, isPlain);
            // A rider's legs give way to the lower layer of the mount; the upper layer follows
            // after the loop and covers the rider.
            if (id >= 0 && i == MountPlace && typeMount != -1)
            {
                paintMount(g, isOver: false);
            }
            else
            {
                paintPart(g, kind, id);
            }

            if (id >= 0 && kind == BodyParts.WING && !isFromBehind)
            {
                paintOverlay(g, cloak, FramePP);
            }

            if (kind == BodyParts.HAT && !paintMatnaTruocNon && !isFromBehind)
            {
                paintOverlay(g, mask, FrameMatNa);
            }
        }

        if (!isFromBehind)
        {
            cloak?.paintTop(g, x, overlayY(), overlayFrame(FramePP), mirror());
        }

        paintMount(g, isOver: true);
        if (!isBehind)
        {
            paintWeapon(g, weapon);
        }
    }

    private void paintPart(mGraphics g, int kind, int id)
    {
        if (id >= 0)
        {
            CRes.getCharPartInfo(kind, id).paint(g, x, figureY(), Direction, frame);
        }
        else if (kind is not (BodyParts.HAT or BodyParts.WING))
        {
            // Having no hat or wing is normal, but a missing part of any other kind leads here.
            setReInfo();
        }
    }

    /// <summary>
    /// The plain look comes from the class alone and passes over worn things and fashion.
    /// </summary>
    private int partId(int kind, bool isPlain) => isPlain ? plainPart(kind) : getTypePart(kind);

    /// <summary>The part worn, -1 for none.</summary>
    private int getTypePart(int kind) => kind switch
    {
        BodyParts.LEG => fashionOr(FashionLeg, leg),
        BodyParts.BODY => fashionOr(FashionBody, body),
        BodyParts.HEAD => fashionOr(FashionHead, head),
        BodyParts.HAT => isHairNotHat() ? -1 : fashionOr(FashionHat, hat),
        BodyParts.EYE => eye,
        BodyParts.HAIR => fashionOr(FashionHair, hair),
        BodyParts.WING => fashionOr(FashionWing, wing),
        _ => -1,
    };

    /// <summary>
    /// Hat and wing fall to -1, so the plain look has neither.
    /// </summary>
    private int plainPart(int kind) => kind switch
    {
        BodyParts.LEG or BodyParts.BODY or BodyParts.HAIR => ClassDefinitions.VisualBaseClass(clazz),
        BodyParts.HEAD => 0,
        BodyParts.EYE => ClassDefinitions.DefaultEye(clazz),
        _ => -1,
    };

    /// <summary>
    /// With a worn hat of 14, a slot holding -1 gives 14 and a slot holding 30 gives 30.
    /// </summary>
    private int fashionOr(int slot, int part) => idPartFashion[slot] == -1 ? part : idPartFashion[slot];
}
