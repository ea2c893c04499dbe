/*
 * Paints one character on the map from back to front, together with its horse, water ripple, name
 * plate and label. paint is the entry: the actor's statuses and effects decide what shows,
 * paintFigure then picks the dead, eyes-only or standing picture, and paintOver adds what must
 * cover it. With isPlain the horse, name plate, dragon flag and extra skill effects are left out.
 * Painting also writes state: the counters frNo and FrameName, the horse step Fhorse and, for a
 * dead transformed actor, its size.
 */
namespace Vardeen.Actors.Figures;

/// <summary>A character on the map, with all that surrounds it. Painting moves the animations on: once a frame.</summary>
internal sealed class FigurePainter(MainObject actor, Figure figure)
{
    private const int RippleWidth = 28, RippleHeight = 17, Ripples = 2;
    private const int NamePlateRise = 23;

    /// <summary>
    /// Each of the three pictures is held for three paints, so the cycle takes nine.
    /// </summary>
    private static readonly int[] frameNo = [0, 0, 0, 1, 1, 1, 2, 2, 2];

    public readonly BodyPainter body = new(actor, figure);
    /// <summary>
    /// frNo is a step in frameNo, not a picture number; FrameName is an index into the frames of
    /// the worn name plate.
    /// </summary>
    private int frNo, FrameName;

    public void paint(mGraphics g, int paintname, bool isPlain)
    {
        // Nothing at all is painted in this state, and the animation counters stand still too.
        if (actor.statuses.isTanHinh)
        {
            return;
        }

        // While a rider attacks, the horse's step follows the body one ahead: body frame 0 gives
        // 1. It is set before any painting because paintHorse reads it in this same call.
        if (actor.Action == MainObject.AC_FIRE && figure.idHorse != -1)
        {
            figure.Fhorse = actor.frame + 1;
        }

        // An actor may have no effects. The null tests are written so that it then counts as not
        // see-through, its figure is painted and the block of skill effects is skipped.
        var effects = actor.ownEffects;
        var isSeeThrough = effects?.checktanghinh() == true;
        if (effects?.Canpaint() != false)
        {
            paintFigure(g, isPlain, isSeeThrough);
        }

        if (!isPlain)
        {
            if (effects?.canpaintDataSkillEff() == false)
            {
                effects?.paintDataEff_Top(g, actor.x, actor.y);
                effects?.paintDataEff_Bot(g, actor.x, actor.y);
            }

            if (!isSeeThrough)
            {
                paintNamePlate(g);
            }
        }

        if (!isSeeThrough)
        {
            paintOver(g, paintname, isPlain);
        }
    }

    private void paintFigure(mGraphics g, bool isPlain, bool isSeeThrough)
    {
        // A dead actor that is frozen does not get the dead picture; it goes on to the standing
        // branch.
        if (actor.Action == MainObject.AC_DIE && !actor.statuses.isDongBang)
        {
            paintDead(g);
        }
        else
        {
            if (isSeeThrough)
            {
                body.paintEyes(g, isPlain);
            }
            else
            {
                paintStanding(g, isPlain);
            }

            if (!isPlain)
            {
                // The upper layer must follow the body to cover the rider; the lower one is
                // painted inside paintStanding, before the body.
                paintHorse(g, isOver: true);
            }
        }

        if (!isSeeThrough)
        {
            actor.ownEffects?.paintDataEff_Bot(g, actor.x, actor.y);
            paintRipple(g);
        }
    }

    /// <summary>Paints the label, and all effects that lie over the figure.</summary>
    private void paintOver(mGraphics g, int paintname, bool isPlain)
    {
        // A paintname of -1 suppresses the name. The chosen actor goes without its name here too,
        // unless isLevelPoint is set.
        if (paintname != -1 && (PaintInfoGameScreen.isLevelPoint || actor != GameScreen.ObjFocus))
        {
            actor.paintName(g, paintname);
        }

        if (!isPlain)
        {
            actor.ownHonours?.paintDragonFlag(g);
        }

        var effects = actor.ownEffects;
        effects?.paintBuffLast(g);
        paint_no(g);
        effects?.paintEffauto(g, actor.x, actor.y);
        if (actor.hp > 0 && actor.statuses.isDongBang && actor.Action != MainObject.AC_DIE)
        {
            actor.statuses.effAuto?.paint(g);
        }
    }

    private void paintStanding(mGraphics g, bool isPlain)
    {
        // The shadow belongs to the character's own body on foot, so another shape or a fashion
        // horse goes without it.
        if (figure.idImageHenshin == -1 && figure.idHorse == -1)
        {
            g.drawImage(MainObject.shadow, actor.x + 1, actor.y - actor.ysai + 2, MainObject.Middle, mGraphics.isTrue);
        }

        var effects = actor.ownEffects;
        effects?.paintBuffFirst(g);
        effects?.paintEffauto_Low(g, actor.x, actor.y);
        effects?.paintDataEff_Top(g, actor.x, actor.y);
        if (!isPlain)
        {
            paintHorse(g, isOver: false);
        }

        // The premium test has to come first: a premium shape is also passed in idImageHenshin, so
        // the comparison with -1 cannot tell the two kinds apart.
        if (figure.isPremiumHenshin())
        {
            TransformedFigure.paintPremiumHenshin(g, actor, figure.idImageHenshin);
        }
        else if (figure.idImageHenshin != -1)
        {
            TransformedFigure.paintMonsterSheet(g, actor, figure.idImageHenshin, isHit: figure.eye is 2 or 4);
        }
        else
        {
            body.paint(g, isPlain);
        }
    }

    private void paintDead(mGraphics g)
    {
        // TransformedFigure writes the size of its picture into the actor, and the focus arrow is
        // placed by hOne, so the character's own size has to be put back.
        if (figure.idImageHenshin != -1)
        {
            // Whatever shape it has taken, it sits there as itself.
            (actor.wOne, actor.hOne) = (Character.Width, Character.Height);
        }

        int x = actor.x, y = actor.y - actor.ysai;
        g.drawImage(MainObject.shadow, x + 1, actor.y + 1, MainObject.Middle, mGraphics.isTrue);
        actor.ownEffects?.paintBuffFirst(g);
        AvMain.fraPlayerDie?.drawFrame(0, x + 1, y + 5, mGraphics.TRANS_NONE, MainObject.Feet, g);
        actor.statuses.thaw();
        if (actor.frameDie == 0)
        {
            g.drawImage(AvMain.imgEyeDie, x + 1, y - 19, mGraphics.HCENTER | mGraphics.TOP, mGraphics.isTrue);
        }
    }

    /// <summary>Paints one layer of the horse that is worn as fashion.</summary>
    private void paintHorse(mGraphics g, bool isOver)
    {
        if (FashionEffects.getEffMatNa(figure.idHorse) is not { } horse)
        {
            return;
        }

        var ride = actor.ride;
        var frame = BodyPainter.horseFrame(actor, ride?.frameThuCuoi ?? 0, figure.Fhorse);
        // The same offsets that lift the rider (ysai, dy and yjum) are subtracted here, so that
        // horse and rider rise together. A missing ride counts as offset 0.
        int left = actor.x + (ride?.xMount ?? 0), top = actor.y + actor.dyWater + (ride?.yMount ?? 0) - actor.ysai - actor.dy - actor.yjum;
        if (isOver)
        {
            horse.paintTop(g, left, top, frame, actor.mirror());
        }
        else
        {
            horse.paintBottom(g, left, top, frame, actor.mirror());
        }
    }

    private void paintRipple(mGraphics g)
    {
        // Ripples show only for an actor in water, without a ship and with dy at 0.
        if (actor.useShip || !actor.isWater || actor.dy != 0)
        {
            return;
        }

        var offset = actor.Direction switch
        {
            MainObject.DIR_LEFT => 3,
            MainObject.DIR_RIGHT => -1,
            _ => 1,
        };
        paintRipple(g, actor, actor.x + offset, actor.y + actor.dyWater - actor.ysai - 2);
    }

    /// <summary>Paints the water around the feet of somebody who stands or wades in it.</summary>
    internal static void paintRipple(mGraphics g, MainObject actor, int x, int y)
    {
        // The two rows alternate every two ticks; standing uses rows 0 and 1, any other action
        // rows 2 and 3. At tick 6 a moving actor gets 6 / 2 % 2 + 2 = 3, cut from y = 51.
        var row = GameCanvas.gameTick / 2 % Ripples + (actor.Action == MainObject.AC_STAND ? 0 : Ripples);
        g.drawRegion(MainObject.water, 0, row * RippleHeight, RippleWidth, RippleHeight, mGraphics.TRANS_NONE, x, y, MainObject.Middle, mGraphics.isTrue);
    }

    private void paintNamePlate(mGraphics g)
    {
        if (FashionEffects.getEffMatNa(figure.idName) is not { } plate)
        {
            return;
        }

        // The plate moves on every fifth tick. Max keeps the remainder from dividing by zero when
        // the plate has no frames.
        if (GameCanvas.gameTick % 5 == 0)
        {
            FrameName = (FrameName + 1) % Math.Max(plate.listFrame.size(), 1);
        }

        BodyPainter.paintLayers(g, plate, actor.x, body.overlayY() - NamePlateRise, FrameName, mGraphics.TRANS_NONE);
    }

    private void paint_no(mGraphics g)
    {
        if (figure.isPaint_No)
        {
            // The step is advanced before it is used, so the first paint shows entry 1 of frameNo.
            // It does not move while isPaint_No is off.
            frNo = (frNo + 1) % frameNo.Length;
            AvMain.fraPlayerNo?.drawFrame(frameNo[frNo], actor.x, actor.y + 5, mGraphics.TRANS_NONE, MainObject.Feet, g);
        }
    }
}
