/*
 * Holds what one actor carries: buffs, effects over and under the figure, effects built from data
 * arrays, glints of worn items and at most one aura. Adding an effect replaces the one with its id
 * in the same list, whereas a buff is renewed in place and glints pile up. The update methods step
 * the lists, but effects under the figure are stepped by their paint method, and the aura's end is
 * noticed only while painting. Canpaint, checktanghinh and lockMove ask the attached effects what
 * the figure may show or do.
 */
namespace Vardeen.Actors;

/// <summary>Buffs and effects that an actor carries.</summary>
public sealed class ActorEffects(MainObject actor)
{
    /// <summary>Kinds of glint by item type.</summary>
    private static readonly int[] glints =
        [EffectCharWearing.TYPE_ARMOR_WEARING, EffectCharWearing.TYPE_TROUSERS_WEARING, EffectCharWearing.TYPE_HAT_WEARING];

    public readonly mVector<MainBuff> vecBuff = new("MainObject vecBuff");

    /// <summary>Effects over and under the figure.</summary>
    public readonly mVector<EffectAuto> vecEffauto = new("MainObject VecEffauto"), veclowEffauto = new("Low VecEffauto");
    /// <summary>
    /// Nothing here replaces or ends a glint by itself: adding the same type twice keeps both until
    /// that type, or all of them, are removed.
    /// </summary>
    public readonly mVector<EffectCharWearing> vecEffectCharWearing = new("Effect CharWearing");
    public readonly mVector<DataSkillEff> vecDataSkillEff = new("vec dataeff");
    /// <summary>
    /// Null when there is no aura. An expired one stays here until the next paint of a player
    /// notices it.
    /// </summary>
    public PremiumAuraEffect? premiumAuraEffect;

    /// <summary>Adds a buff for some seconds, or renews the one of that type.</summary>
    public void addnewBuff(int type, int time)
    {
        // Only the type is compared, not the sub-type. If buffs of type 3 with sub-types 1 and 2
        // are both present, the first in the list is renewed and the other left alone.
        foreach (var buff in vecBuff)
        {
            if (buff.typeBuff == type)
            {
                buff.settimebuff(time);
                return;
            }
        }

        vecBuff.addElement(new MainBuff(type, time));
    }

    /// <summary>Adds a buff for some milliseconds, or restarts the one of that type and sub-type.</summary>
    public void addBuff(int type, int time, int sub)
    {
        foreach (var buff in vecBuff)
        {
            if (buff.typeBuff == type && buff.typeSub == sub)
            {
                // The new time overwrites the old one and counts from now, so what was left of the
                // earlier run is not added.
                buff.timeOff = time;
                buff.timeBegin = GameCanvas.timeNow;
                return;
            }
        }

        vecBuff.addElement(new MainBuff(type, time, sub));
    }

    public void addEffectCharWearing(int idEffect, long idimage) =>
        vecEffectCharWearing.addElement(new EffectCharWearing(idEffect, mSystem.toInt(idimage)));

    /// <summary>The glint of a worn item. Only armour, trousers and hats have one.</summary>
    public void addGlint(int itemType, long picture)
    {
        // The cast turns a negative type into a huge number (−1 becomes 4294967295), so one
        // comparison rejects both ends. Types 0, 1 and 2 pick armour, trousers and hat; others are
        // ignored.
        if ((uint)itemType < (uint)glints.Length)
        {
            addEffectCharWearing(glints[itemType], picture);
        }
    }

    public void updateEffectCharWearing()
    {
        foreach (var sparkle in vecEffectCharWearing)
        {
            sparkle.update();
        }
    }

    public void paintEffectCharWearing(mGraphics g)
    {
        foreach (var sparkle in vecEffectCharWearing)
        {
            sparkle.paint(g, actor.x, actor.y);
        }
    }

    public void removeEffectCharWearing(int typeEff) => vecEffectCharWearing.removeWhere(effect => effect.type == typeEff);

    public void removeAllEffCharWearing() => vecEffectCharWearing.removeAllElements();

    /// <summary>
    /// The type is narrowed to 16 bits, so it must lie within −32768 to 32767: 40000 would arrive
    /// as −25536.
    /// </summary>
    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy) => replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy));

    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove) =>
        replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy, timelive, typemove));

    /// <summary>Adds an effect that plays once.</summary>
    public void addDataEff2(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove) =>
        replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy, timelive, typemove) { isremovebyTime = false, isremovebyFrame = true });

    public void removeDataSkillEff(int id)
    {
        // Aura ids are looked for in the aura field alone, other ids in the list alone. An aura
        // goes only if its own id is named; without an aura the comparison with null is false and
        // nothing happens.
        if (!PremiumAuraEffect.isAuraEffect(id))
        {
            dropDataEff(id);
        }
        else if (premiumAuraEffect?.effectId == id)
        {
            premiumAuraEffect = null;
        }
    }

    public void setPremiumAuraEffect(long durationMs) => setPremiumAuraEffect(PremiumAuraEffect.EFFECT_ID, durationMs);

    /// <summary>Sets or renews the aura; it stays for good when the duration is 0.</summary>
    public void setPremiumAuraEffect(int effectId, long durationMs)
    {
        // An aura of another id is replaced outright, along with whatever time it had left.
        if (premiumAuraEffect?.effectId == effectId)
        {
            premiumAuraEffect.refresh(durationMs);
        }
        else
        {
            premiumAuraEffect = new PremiumAuraEffect(effectId, durationMs);
        }
    }

    public void paintPremiumAuraEffect(mGraphics g)
    {
        // Actors that aren't players leave before the expiry check, so their aura is neither
        // painted nor cleared here.
        if (actor.typeObject != MainObject.CAT_PLAYER || premiumAuraEffect == null)
        {
            return;
        }

        if (premiumAuraEffect.isExpired())
        {
            premiumAuraEffect = null;
        }
        else
        {
            premiumAuraEffect.paint(g, actor);
        }
    }

    /// <summary>Adds an effect that the server describes, over the figure or, unless <paramref name="lvpaint"/> is 0, under it.</summary>
    public void addEffAutoFromsv(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, sbyte lvpaint, long time,
        sbyte canmove, int dxx, int dyy) =>
        replaceEffAuto(lvpaint == 0 ? vecEffauto : veclowEffauto, new EffectAuto(id, x, y, dx, dy, typeeff, valueeff, datasv, time, canmove, dxx, dyy));

    public void addeffAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff)
    {
        // For these actors the new effect pushes out all others over the figure, whatever their
        // ids. Effects under the figure stay.
        if (actor.isMonstervantieu())
        {
            vecEffauto.removeAllElements();
        }

        replaceEffAuto(vecEffauto, new EffectAuto(id, x, y, dx, dy, typeeff, valueeff));
    }

    /// <summary>
    /// Only the chosen list is searched, so an effect with the same id on the other side of the
    /// figure remains.
    /// </summary>
    public void removeEffAuto(int id, bool isUnder) => (isUnder ? veclowEffauto : vecEffauto).removeWhere(effect => effect.IDItem == id);

    /// <summary>
    /// Steps the effects over the figure only; paintEffauto_Low steps those under it.
    /// </summary>
    public void updateEffauto() => updateEffauto(vecEffauto);

    public void updateDataEffect() => Guard.stepAll(vecDataSkillEff, static effect =>
    {
        // The flag is read after the update, so an effect that ends in this step is reported in
        // the same step.
        effect.update();
        return effect.wantDetroy;
    });

    /// <summary>
    /// Buffs are split by isPaintLast between this call and paintBuffLast; both are needed to show
    /// them all.
    /// </summary>
    public void paintBuffFirst(mGraphics g) => paintBuffs(g, false);

    public void paintBuffLast(mGraphics g) => paintBuffs(g, true);

    /// <summary>Paints the effects under the figure, which live by being painted.</summary>
    public void paintEffauto_Low(mGraphics g, int xp, int yp)
    {
        // Leaving early also skips the update below, so hidden effects under the figure don't
        // advance. Painting them twice a frame would advance them twice.
        if (isEffectHidden() || veclowEffauto.size() == 0)
        {
            return;
        }

        paintEffauto(g, veclowEffauto, xp, yp - actor.yEffAuto);
        updateEffauto(veclowEffauto);
    }

    public void paintEffauto(mGraphics g, int xp, int yp)
    {
        if (!isEffectHidden())
        {
            // These sit 15 higher than the ones under the figure: with yp 100 and yEffAuto 20,
            // they are painted at 65 and the others at 80.
            paintEffauto(g, vecEffauto, xp, yp - actor.yEffAuto - 15);
        }
    }

    public void paintDataEff_Top(mGraphics g, int x, int y)
    {
        // Size and visibility are tested before each pass, so hidden effects end the loop before
        // anything is painted.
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

    /// <summary>False while an attached effect stands in for the figure.</summary>
    public bool Canpaint()
    {
        foreach (var effect in vecEffauto)
        {
            // Despite its name, a true answer here means that the figure is not painted. One such
            // effect is enough. Effects under the figure aren't asked.
            if (effect.CanpaintByeffauto())
            {
                return false;
            }
        }

        return canpaintDataSkillEff();
    }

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

    /// <summary>Whether an effect holds the actor in place.</summary>
    public bool lockMove()
    {
        // Unlike in Canpaint, the effects under the figure count too. The first effect that locks
        // decides; buffs and the aura have no say.
        foreach (var effect in vecEffauto)
        {
            if (effect.lockmoveByeffAuto())
            {
                return true;
            }
        }

        foreach (var effect in veclowEffauto)
        {
            if (effect.lockmoveByeffAuto())
            {
                return true;
            }
        }

        foreach (var effect in vecDataSkillEff)
        {
            if (effect.lockmoveByeffAuto())
            {
                return true;
            }
        }

        return false;
    }

    private static void updateEffauto(mVector<EffectAuto> effects) => Guard.stepAll(effects, static effect =>
    {
        effect.update();
        return effect.wantdestroy;
    });

    private static void replaceEffAuto(mVector<EffectAuto> effects, EffectAuto effect)
    {
        // Removal must come first, or it would take the new effect out as well. Only this list is
        // cleared of the id, so the same id can stand both over and under the figure.
        effects.removeWhere(other => other.IDItem == effect.IDItem);
        effects.addElement(effect);
    }

    public void updateBuffs() => Guard.stepAll(vecBuff, static buff =>
    {
        buff.update();
        return buff.isRemove;
    });

    private void replaceDataEff(DataSkillEff effect)
    {
        // All the addDataEff variants come through here, so a new effect starts afresh in place of
        // the old one with its id.
        dropDataEff(effect.idEff);
        vecDataSkillEff.addElement(effect);
    }

    private void dropDataEff(int id) => vecDataSkillEff.removeWhere(effect => effect.idEff == id);

    private void paintBuffs(mGraphics g, bool isLast)
    {
        // Runs from the end, so the first buff in the list is painted last and lies on top.
        for (var i = vecBuff.size() - 1; i >= 0; i--)
        {
            var buff = vecBuff.elementAt(i)!;
            if (buff.isPaintLast == isLast)
            {
                // A head buff is moved up by the actor's height less 5: with y 200, ysai 0 and
                // hOne 50 it is painted at 155, other buffs at 200.
                buff.paint(g, actor.x + actor.xsai, buff.typeBuff == MainBuff.BUFF_HEAD ? actor.y + actor.ysai - actor.hOne + 5 : actor.y + actor.ysai);
            }
        }
    }

    private static void paintEffauto(mGraphics g, mVector<EffectAuto> effects, int x, int y)
    {
        for (var i = 0; i < effects.size(); i++)
        {
            effects.elementAt(i)!.paint(g, x, y);
        }
    }

    /// <summary>
    /// The setting hides other actors' effects, never the main character's. It governs the attached
    /// effects only; the methods for buffs, glints and the aura don't ask it.
    /// </summary>
    private bool isEffectHidden() => MainObject.hideEff == 1 && !actor.isMainChar();
}
