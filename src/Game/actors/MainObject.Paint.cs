/*
 * Paints a character from back to front and moves its animation counters on as it goes. The two
 * public entries, one for worn clothes and one for plain ones, meet in paintCharacter, which picks
 * a body lying dead, the eyes alone or the full figure, and then lays effects, name plate, name,
 * flag and buffs over it. Attached effects have a say first: they can stand in for the figure or
 * make it see-through. Calls here also write state, such as Fhorse, FrameName, frNo and the freeze
 * flag, so a second call within a frame is not harmless repetition.
 */
namespace Vardeen.Actors;

// The figure of a character, with all that it wears and carries. Painting moves the animations on: once a frame.
public partial class MainObject
{
    protected const int Middle = mGraphics.HCENTER | mGraphics.VCENTER, Feet = mGraphics.HCENTER | mGraphics.BOTTOM;
    /// <summary>
    /// The water sheet needs four rows of this height: two that take turns while standing, then two
    /// for other actions.
    /// </summary>
    private const int RippleWidth = 28, RippleHeight = 17, Ripples = 2;
    private const int NamePlateRise = 23;

    /// <summary>
    /// Holds each of three pictures for three paints, so a full round takes nine.
    /// </summary>
    private static readonly int[] frameNo = [0, 0, 0, 1, 1, 1, 2, 2, 2];

    /// <summary>The mark of an arena item shows over the figure.</summary>
    public bool isPaint_No;
    /// <summary>
    /// Both are kept between paints: frNo is an index into frameNo, not a picture number, and
    /// FrameName is a frame of the name plate.
    /// </summary>
    private int frNo, FrameName;

    /// <summary>Paints the character; <paramref name="paintname"/> is the colour of its name, -1 for no name.</summary>
    public void paintPlayer(mGraphics g, int paintname) => paintCharacter(g, paintname, false);

    /// <summary>Paints the character in the plain clothes of its class.</summary>
    public void painthidePlayer(mGraphics g, int paintname) => paintCharacter(g, paintname, true);

    public static void paintShadow(mGraphics g, int dir, int x, int y) => g.drawImage(shadow1, x, y, Middle, mGraphics.isFalse);

    public void paintBuffFirst(mGraphics g) => paintBuffs(g, false);

    public void paintBuffLast(mGraphics g) => paintBuffs(g, true);

    /// <summary>Paints the effects under the figure, which live by being painted.</summary>
    public void paintEffauto_Low(mGraphics g, int xp, int yp)
    {
        // While hidden, these effects are not moved on here either, so they resume where they
        // stopped.
        if (isEffectHidden() || veclowEffauto.size() == 0)
        {
            return;
        }

        paintEffauto(g, veclowEffauto, xp, yp - yEffAuto);
        updateEffauto(veclowEffauto);
    }

    public void paintEffauto(mGraphics g, int xp, int yp)
    {
        if (!isEffectHidden())
        {
            // Sits 15 pixels higher than the low effects would for the same yp.
            paintEffauto(g, vecEffauto, xp, yp - yEffAuto - 15);
        }
    }

    /// <summary>
    /// Within the figure this runs before the body and so lies behind it, whatever the name
    /// suggests; paintDataEff_Bot runs afterwards and covers it.
    /// </summary>
    public void paintDataEff_Top(mGraphics g, int x, int y)
    {
        for (var i = 0; i < vecDataSkillEff.size() && !isEffectHidden(); i++)
        {
            vecDataSkillEff.elementAt(i)!.paintTop(g, x, y);
        }
    }

    public void paintDataEff_Bot(mGraphics g, int x, int y)
    {
        for (var i = 0; i < vecDataSkillEff.size() && !isEffectHidden(); i++)
        {
            vecDataSkillEff.elementAt(i)!.paintBottom(g, x, y);
        }
    }

    public void paint_no(mGraphics g)
    {
        if (isPaint_No)
        {
            // The index moves before drawing and wraps from 8 to 0, which keeps it inside the
            // table.
            frNo = (frNo + 1) % frameNo.Length;
            AvMain.fraPlayerNo?.drawFrame(frameNo[frNo], x, y + 5, mGraphics.TRANS_NONE, Feet, g);
        }
    }

    public void paintDongBang(mGraphics g)
    {
        // The dead are left out because paintDead deals with the ice itself.
        if (isDongBang && Action != AC_DIE)
        {
            effAuto?.paint(g);
        }
    }

    /// <summary>False while an attached effect stands in for the figure.</summary>
    public bool Canpaint()
    {
        // One effect in either list is enough to hide the figure; the second list is asked only if
        // the first has none.
        foreach (var effect in vecEffauto)
        {
            if (effect.CanpaintByeffauto())
            {
                return false;
            }
        }

        return canpaintDataSkillEff();
    }

    /// <summary>
    /// Kept apart from Canpaint because paintCharacter must know whether a data effect, and not one
    /// of vecEffauto, took the figure's place.
    /// </summary>
    public bool canpaintDataSkillEff()
    {
        foreach (var effect in vecDataSkillEff)
        {
            if (effect.CanpaintByeffauto())
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Whether an attached effect leaves nothing but the eyes to see.</summary>
    public bool checktanghinh()
    {
        foreach (var effect in vecDataSkillEff)
        {
            if (effect.isTanghinhbyEffauto())
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Asks what this character wears, at most once a minute.</summary>
    public void setReInfo()
    {
        if (GameCanvas.timeNow - timeRePlayerInfo >= 61_000)
        {
            GlobalService.gI().char_info(ID);
            // The time is noted on asking, not on an answer, so an unanswered request also waits
            // out the 61 seconds.
            timeRePlayerInfo = GameCanvas.timeNow;
        }
    }

    /// <summary>Paints the ring that turns under a character who has mastered souls.</summary>
    protected void paintSoulRing(mGraphics g) => g.drawRotatedImage(getHonHoanImage(honHoan), x, y - 5, GameCanvas.gameTick * 5 % 360, 0.25f);

    /// <summary>The line on which the body stands.</summary>
    protected int figureY() => y + dyWater - yjum - dy - ysai - dyMount;

    private void paintCharacter(mGraphics g, int paintname, bool isPlain)
    {
        if (isTanHinh)
        {
            return;
        }

        if (Action == AC_FIRE && idHorse != -1)
        {
            // In an attack the mount follows the rider's frame, and this must be set before
            // paintHorse reads Fhorse.
            Fhorse = frame + 1;
        }

        var isSeeThrough = checktanghinh();
        if (Canpaint())
        {
            // Someone who dies while still frozen goes on being painted as a standing figure until
            // the freeze flag is cleared.
            if (Action == AC_DIE && !isDongBang)
            {
                paintDead(g);
            }
            else
            {
                if (isSeeThrough)
                {
                    paintPart(g, BodyParts.EYE, partId(BodyParts.EYE, isPlain));
                }
                else
                {
                    paintFigure(g, isPlain);
                }

                if (!isPlain)
                {
                    // The front layer of the mount comes after the rider so that it covers the
                    // legs; paintFigure has already painted the back layer.
                    paintHorse(g, isOver: true);
                }
            }

            if (!isSeeThrough)
            {
                paintDataEff_Bot(g, x, y);
                paintRipple(g);
            }
        }

        if (!isPlain)
        {
            // A data effect that stands in for the figure made Canpaint false, so the block above
            // was skipped and both its layers have to be painted here.
            if (!canpaintDataSkillEff())
            {
                paintDataEff_Top(g, x, y);
                paintDataEff_Bot(g, x, y);
            }

            if (!isSeeThrough)
            {
                paintNamePlate(g);
            }
        }

        // A see-through character must not be given away, so its name, flag, buffs and remaining
        // effects are left out.
        if (isSeeThrough)
        {
            return;
        }

        // The focused actor gets its name here only while isLevelPoint is on; a colour of -1 rules
        // it out in both cases.
        if (paintname != -1 && (PaintInfoGameScreen.isLevelPoint || this != GameScreen.ObjFocus))
        {
            paintName(g, paintname);
        }

        if (!isPlain)
        {
            paintDragonFlag(g);
        }

        paintBuffLast(g);
        paint_no(g);
        paintEffauto(g, x, y);
        if (hp > 0)
        {
            paintDongBang(g);
        }
    }

    private void paintFigure(mGraphics g, bool isPlain)
    {
        // This shadow belongs to someone on foot in their own shape; a mounted or transformed
        // character gets none here.
        if (idImageHenshin == -1 && idHorse == -1)
        {
            g.drawImage(shadow, x + 1, y - ysai + 2, Middle, mGraphics.isTrue);
        }

        paintBuffFirst(g);
        paintEffauto_Low(g, x, y);
        paintDataEff_Top(g, x, y);
        if (!isPlain)
        {
            paintHorse(g, isOver: false);
        }

        // This test comes first, so a premium shape wins even when idImageHenshin is set as well.
        if (isPremiumHenshin())
        {
            paintPremiumHenshin(g);
        }
        else if (idImageHenshin != -1)
        {
            paintMonsterSheet(g);
        }
        else
        {
            paintBody(g, isPlain);
        }
    }

    private void paintDead(mGraphics g)
    {
        g.drawImage(shadow, x + 1, y + 1, Middle, mGraphics.isTrue);
        paintBuffFirst(g);
        AvMain.fraPlayerDie?.drawFrame(0, x + 1, y - ysai + 5, mGraphics.TRANS_NONE, Feet, g);
        // Painting the dead changes state here: the freeze flag is cleared and the time stamped
        // before breakIce is called.
        if (effAuto != null)
        {
            isDongBang = false;
            timeDongBang = mSystem.currentTimeMillis();
            breakIce();
        }

        if (frameDie == 0)
        {
            g.drawImage(AvMain.imgEyeDie, x + 1, y - ysai - 19, mGraphics.HCENTER | mGraphics.TOP, mGraphics.isTrue);
        }
    }

    private void paintRipple(mGraphics g)
    {
        // Ripples need water at the feet, so a ship or any lift in dy rules them out.
        if (useShip || !isWater || dy != 0)
        {
            return;
        }

        // Each row lasts two ticks. At tick 6, 6 / 2 % 2 gives row 1 for someone standing, cut
        // from y 17; in another action it is row 3, cut from y 51.
        var row = GameCanvas.gameTick / 2 % Ripples + (Action == AC_STAND ? 0 : Ripples);
        var offset = Direction switch
        {
            DIR_LEFT => 3,
            DIR_RIGHT => -1,
            _ => 1,
        };
        g.drawRegion(water, 0, row * RippleHeight, RippleWidth, RippleHeight, mGraphics.TRANS_NONE, x + offset, y + dyWater - ysai - 2, Middle, mGraphics.isTrue);
    }

    private void paintNamePlate(mGraphics g)
    {
        if (getEffMatNa(idName) is not { } plate)
        {
            return;
        }

        if (GameCanvas.gameTick % 5 == 0)
        {
            // Math.Max keeps the divisor at 1 while the plate has no frames yet, since a remainder
            // by zero would throw.
            FrameName = (FrameName + 1) % Math.Max(plate.listFrame.size(), 1);
        }

        paintLayers(g, plate, x, overlayY() - NamePlateRise, FrameName, mGraphics.TRANS_NONE);
    }

    private void paintBuffs(mGraphics g, bool isLast)
    {
        // Buffs nearer the start of the list are painted later and cover those behind them. Each
        // buff belongs to just one of the two passes, by isPaintLast.
        for (var i = vecBuff.size() - 1; i >= 0; i--)
        {
            var buff = vecBuff.elementAt(i)!;
            if (buff.isPaintLast == isLast)
            {
                // A head buff is raised by the actor's height less 5: with hOne 40 it stands 35
                // pixels above the others.
                buff.paint(g, x + xsai, buff.typeBuff == MainBuff.BUFF_HEAD ? y + ysai - hOne + 5 : y + ysai);
            }
        }
    }

    /// <summary>
    /// Doesn't look at isEffectHidden, so callers must do that first.
    /// </summary>
    private static void paintEffauto(mGraphics g, mVector<EffectAuto> effects, int x, int y)
    {
        for (var i = 0; i < effects.size(); i++)
        {
            effects.elementAt(i)!.paint(g, x, y);
        }
    }

    /// <summary>
    /// The setting hides the effects of others only; the player's own character keeps them.
    /// </summary>
    private bool isEffectHidden() => hideEff == 1 && !isMainChar();
}
