/*
 * Keeps the buffs, the effects and the single premium aura of an actor. Buffs are renewed in place
 * when the same one comes again, while skill and automatic effects replace the older one with
 * their id. The update methods step a list through GameScreen.stepAll, with a callback that
 * returns true once an entry is finished. The aura has no such step and ends when it is next
 * painted after its time.
 */
namespace Vardeen.Actors;

// Buffs and effects that an actor carries.
public partial class MainObject
{
    public readonly mVector<MainBuff> vecBuff = new("MainObject vecBuff");

    /// <summary>Effects over and under the figure.</summary>
    public readonly mVector<EffectAuto> vecEffauto = new("MainObject VecEffauto"), veclowEffauto = new("Low VecEffauto");
    public readonly mVector<EffectCharWearing> vecEffectCharWearing = new("Effect CharWearing");
    public readonly mVector<DataSkillEff> vecDataSkillEff = new("vec dataeff");
    public PremiumAuraEffect? premiumAuraEffect;

    /// <summary>Blinks the warnings of low health and mana.</summary>
    public static sbyte countmp;

    /// <summary>Adds a buff for some seconds, or renews the one of that type.</summary>
    public void addnewBuff(int type, int time)
    {
        // Only the type is compared here, so a buff of any sub-type is renewed.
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
        // Type and sub-type must both match: type 5 with sub-type 1 and type 5 with sub-type 2 run
        // side by side.
        foreach (var buff in vecBuff)
        {
            if (buff.typeBuff == type && buff.typeSub == sub)
            {
                buff.timeOff = time;
                buff.timeBegin = GameCanvas.timeNow;
                return;
            }
        }

        vecBuff.addElement(new MainBuff(type, time, sub));
    }

    public virtual void updateoverHP_MP()
    {
        // Counts from 0 to 10 and starts over. The field is static, so each actor that calls this
        // moves the same counter on.
        countmp = (sbyte)(countmp < 10 ? countmp + 1 : 0);
        // The division drops the remainder: with maxMp 95 the limit is 9, and the warning starts
        // at 8. Health of 0 gives no warning, since hp must be above 0.
        overMP = mp < maxMp / 10;
        overHP = hp > 0 && hp < maxHp / 10;
    }

    /// <summary>
    /// Nothing is replaced here, so the same effect can be in the list more than once.
    /// </summary>
    public void addEffectCharWearing(int idEffect, long idimage) =>
        vecEffectCharWearing.addElement(new EffectCharWearing(idEffect, mSystem.toInt(idimage)));

    public void updateEffectCharWearing()
    {
        foreach (var sparkle in vecEffectCharWearing)
        {
            sparkle.update();
        }
    }

    /// <summary>
    /// The position is read at each painting, so the sparkles follow the actor.
    /// </summary>
    public void paintEffectCharWearing(mGraphics g)
    {
        foreach (var sparkle in vecEffectCharWearing)
        {
            sparkle.paint(g, x, y);
        }
    }

    public void removeEffectCharWearing(int typeEff) => drop(vecEffectCharWearing, effect => effect.type == typeEff);

    public void removeAllEffCharWearing() => vecEffectCharWearing.removeAllElements();

    /// <summary>
    /// The type is narrowed to short, and an effect with the same idEff makes way for the new one.
    /// </summary>
    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy) => replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy));

    public void addDataEff(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove) =>
        replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy, timelive, typemove));

    /// <summary>Adds an effect that plays once.</summary>
    public void addDataEff2(int type, sbyte[] arr, int dxx, int dyy, long timelive, sbyte typemove) =>
        replaceDataEff(new DataSkillEff(arr, (short)type, dxx, dyy, timelive, typemove) { isremovebyTime = false, isremovebyFrame = true });

    /// <summary>
    /// The id tells where to look: an aura's id never touches the list, and it clears the aura only
    /// if that very one is running.
    /// </summary>
    public void removeDataSkillEff(int id)
    {
        if (!PremiumAuraEffect.isAuraEffect(id))
        {
            dropDataEff(id);
        }
        else if (premiumAuraEffect?.effectId == id)
        {
            premiumAuraEffect = null;
        }
    }

    public void setPremiumAuraEffect(long durationMs) => setPremiumAuraEffect(PremiumAuraEffect.Usual, durationMs);

    /// <summary>Sets or renews the aura; it stays for good when the duration is 0.</summary>
    public void setPremiumAuraEffect(int effectId, long durationMs)
    {
        // With no aura the comparison is false, so a new one is made; another id replaces the
        // running aura.
        if (premiumAuraEffect?.effectId == effectId)
        {
            premiumAuraEffect.refresh(durationMs);
        }
        else
        {
            premiumAuraEffect = new PremiumAuraEffect(effectId, durationMs);
        }
    }

    /// <summary>
    /// Only players show an aura. Its end is noticed here, so an actor that isn't painted keeps an
    /// expired one until it is.
    /// </summary>
    public void paintPremiumAuraEffect(mGraphics g)
    {
        if (typeObject != CAT_PLAYER || premiumAuraEffect == null)
        {
            return;
        }

        if (premiumAuraEffect.isExpired())
        {
            premiumAuraEffect = null;
        }
        else
        {
            premiumAuraEffect.paint(g, this);
        }
    }

    /// <summary>Adds an effect that the server describes, over the figure or, unless <paramref name="lvpaint"/> is 0, under it.</summary>
    public void addEffAutoFromsv(int id, int x, int y, int dx, int dy, int typeeff, int valueeff, sbyte[] datasv, sbyte lvpaint, long time,
        sbyte canmove, int dxx, int dyy) =>
        replaceEffAuto(lvpaint == 0 ? vecEffauto : veclowEffauto, new EffectAuto(id, x, y, dx, dy, typeeff, valueeff, datasv, time, canmove, dxx, dyy));

    public void addeffAuto(int id, int x, int y, int dx, int dy, int typeeff, int valueeff)
    {
        // Such a monster keeps just the newest effect; others lose only the one with the same
        // IDItem.
        if (isMonstervantieu())
        {
            vecEffauto.removeAllElements();
        }

        replaceEffAuto(vecEffauto, new EffectAuto(id, x, y, dx, dy, typeeff, valueeff));
    }

    public void updateEffauto() => updateEffauto(vecEffauto);

    public void updateDataEffect() => GameScreen.stepAll(vecDataSkillEff, static effect =>
    {
        effect.update();
        return effect.wantDetroy;
    });

    private static void updateEffauto(mVector<EffectAuto> effects) => GameScreen.stepAll(effects, static effect =>
    {
        effect.update();
        return effect.wantdestroy;
    });

    private static void replaceEffAuto(mVector<EffectAuto> effects, EffectAuto effect)
    {
        // The old one must go before the new one is added, or the new one would match and be
        // dropped too.
        drop(effects, other => other.IDItem == effect.IDItem);
        effects.addElement(effect);
    }

    private void updateBuffs() => GameScreen.stepAll(vecBuff, static buff =>
    {
        buff.update();
        return buff.isRemove;
    });

    /// <summary>
    /// Each way of adding a skill effect ends here, which keeps one entry for an idEff.
    /// </summary>
    private void replaceDataEff(DataSkillEff effect)
    {
        dropDataEff(effect.idEff);
        vecDataSkillEff.addElement(effect);
    }

    private void dropDataEff(int id) => drop(vecDataSkillEff, effect => effect.idEff == id);

    /// <summary>
    /// Runs from the end, because a removal shifts the entries behind it: after index 2 is removed,
    /// 1 and 0 are still in place.
    /// </summary>
    private static void drop<T>(mVector<T> effects, Predicate<T> isUnwanted) where T : class
    {
        for (var i = effects.size() - 1; i >= 0; i--)
        {
            if (isUnwanted(effects.elementAt(i)!))
            {
                effects.removeElementAt(i);
            }
        }
    }
}
