/*
 * Carries out a hit in two stages that EffectSkill calls. applyAtOnce runs when the effect is
 * made, unless a monster is the caster, and lets the reported health count; show runs when the
 * damage is due and adds numbers, flinching and deaths. Both work on the target records of the
 * effect and look the actors up anew, since an actor may have left in between. Deaths go through
 * kill, and AC_DIE, which it sets, keeps the callers from starting one twice.
 */
namespace Vardeen.Fx.Skills;

/// <summary>What an attack does to its targets, as the server has told: their numbers, their pain and their death.</summary>
internal static class SkillHits
{
    // Colours of the numbers.
    private const int Health = EffectNum.COLOR_PLUS_HP, Mana = EffectNum.COLOR_PLUS_MP, Usual = EffectNum.COLOR_FIRE_PERSON, Own = EffectNum.COLOR_EFF_CRI;

    // Further effects of a hit.
    private const int Pierce = 1, DrainHealth = 2, DrainMana = 3, Critical = 4, Reflection = 5;

    private const int DrainMillis = 3000;
    private const int EyeShut = 3, EyePain = 2, EyeWince = 4;

    /// <summary>
    /// Lets an effect without a kind stay quiet when it carries only zeros, which show would
    /// present as misses.
    /// </summary>
    public static bool hasDamage(EffectSkill effect)
    {
        foreach (var target in effect.vecObjBeKill)
        {
            if (target.hpShow != 0)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The health of those whom another character hits is known before the hit is seen.</summary>
    public static void applyAtOnce(EffectSkill effect)
    {
        var targets = effect.vecObjBeKill;
        // Runs backwards so that a removal doesn't shift the records still to be visited. The list
        // is the caller's own, so the removal is seen by whatever shares it, such as the other
        // half of a paired attack.
        for (var i = targets.size() - 1; i >= 0; i--)
        {
            if (targets.elementAt(i) is not { actor: { } actor } record)
            {
                targets.removeElementAt(i);
            }
            else if (actor.Action != MainObject.AC_DIE && record.land() && actor.hp <= 0 && actor != GameScreen.player)
            {
                kill(actor, effect.objKill);
            }
        }
    }

    public static void show(EffectSkill effect)
    {
        var from = effect.objKill;
        // On this map the attacks of others skip everything below, deaths included. An attacker
        // who has left is null and doesn't count as another.
        if (from != null && from != GameScreen.player && GameScreen.infoGame.isMapchienthanh())
        {
            return;
        }

        foreach (var record in effect.vecObjBeKill)
        {
            if (record.actor is not { } to)
            {
                continue;
            }

            if (!effect.isEff)
            {
                showNumber(effect, record, to);
                if (to.typeObject == MainObject.CAT_MONSTER)
                {
                    strike(to, record, from);
                }
            }

            // Also reached by silent effects, whose number is shown elsewhere. The player's own
            // attack makes the target flinch even at 0 damage, unless its kind is a mere sight or
            // a gain.
            if (effect.sight is not { isGain: true } && (record.hpShow > 0 || (from == GameScreen.player && effect.sight?.showsDamage != false)))
            {
                flinch(to, from, record.hpShow);
            }
        }

        // The attacker may have run out of health too, for instance by reflected damage. If
        // showExtras has already killed it, AC_DIE stops a second death here.
        if (!effect.isEff && from is { hp: <= 0 } && from.typeObject != MainObject.CAT_PET && from.Action != MainObject.AC_DIE)
        {
            kill(from);
        }
    }

    public static int showExtras(int[] types, MainObject from, MainObject to, long[] values)
    {
        var color = -1;
        var y = to.y - to.hOne / 2;
        // A type without a value is left out: two types with one value show only the first.
        for (var i = 0; i < Math.Min(types.Length, values.Length); i++)
        {
            var value = values[i];
            switch (types[i])
            {
                case Pierce:
                    GameScreen.addEffectEndKill(EffectEnd.END_XUYEN_GIAP, to.x, y);
                    color = call(T.dcxuyengiap);
                    break;
                case Critical:
                    GameScreen.addEffectKill(EffectSkill.EFF_STAR, to.ID, to.typeObject, to.ID, to.typeObject, value, from.hp);
                    color = call(T.dcchimang);
                    break;
                case DrainHealth or DrainMana:
                    // Gives 0 for health and 1 for mana, the same meaning that showNumber gives to
                    // subType.
                    var variant = (sbyte)(types[i] - DrainHealth);
                    // Victim and attacker change places, so that the drain runs from the one hit
                    // to the one who hit.
                    GameScreen.addEffectKillSubTime(EffectSkill.EFF_XP, to.ID, to.typeObject, from.ID, from.typeObject, value, from.hp, variant, DrainMillis);
                    GameScreen.addEffectNum("-" + value, to.x, y, types[i] == DrainHealth ? Health : Mana);
                    break;
                case Reflection:
                    GameScreen.addEffectKill(EffectSkill.EFF_PHAN_DAMAGE, to.ID, to.typeObject, from.ID, from.typeObject, value, from.hp);
                    GameScreen.addEffectNum(T.phandon, to.x, y, to == GameScreen.player ? Own : Usual);
                    if (from.hp <= 0 && from.Action != MainObject.AC_DIE)
                    {
                        kill(from);
                    }

                    break;
            }
        }

        return color;

        int call(string text)
        {
            // Only the player's own hits change the colour. For others the earlier value is handed
            // back, so it stays -1 and showNumber falls back to Usual.
            var isOwn = from == GameScreen.player;
            GameScreen.addEffectNum(text, to.x, y, isOwn ? Own : Usual);
            return isOwn ? Own : color;
        }
    }

    private static void showNumber(EffectSkill effect, Object_Effect_Skill record, MainObject to)
    {
        string text;
        int color;
        // A miss shows no further effects, even if the record lists some.
        if (record.hpShow == 0)
        {
            text = T.hut;
            color = to == GameScreen.player ? Own : Usual;
        }
        else
        {
            var extra = effect.objKill is { } from ? showExtras(record.mEffTypePlus, from, to, record.mEff_HP_Plus) : -1;
            var isGain = effect.sight is { isGain: true };
            text = (isGain ? "+" : "-") + record.hpShow;
            color = isGain ? (effect.subType == 0 ? Health : Mana) : extra == -1 ? Usual : extra;
        }

        GameScreen.addEffectNum(text, to.x, to.y - to.hOne, color, to.ID);
    }

    private static void strike(MainObject monster, Object_Effect_Skill record, MainObject? from)
    {
        // land must come before hp is read, because it is what brings the reported health in. A
        // monster already dying is left alone, so its death doesn't start again.
        if (monster.Action != MainObject.AC_DIE && !monster.isDie && record.land() && monster.hp <= 0)
        {
            kill(monster, from);
        }
    }

    private static void flinch(MainObject to, MainObject? from, long damage)
    {
        if (to.typeObject == MainObject.CAT_MONSTER)
        {
            // A monster already in its hit action isn't sent back to the first frame by further
            // hits.
            if (to.Action is not (MainObject.AC_HIT or MainObject.AC_DIE))
            {
                if (to is not MainMonster { isServerControl: true })
                {
                    to.resetAction();
                }

                to.Action = MainObject.AC_HIT;
                to.f = 0;
            }
        }
        else if (to.typeObject == MainObject.CAT_PLAYER)
        {
            wince(to, from, damage);
        }
    }

    private static void wince(MainObject to, MainObject? from, long damage)
    {
        if (to.ownFigure is { } face && face.eye != EyeShut)
        {
            // With maxHp 1000, a hit of 50 by a player is slight while hp is above 500; 51 is not.
            // A hit by a monster, or by someone who has left, never is.
            var isSlight = from is { typeObject: MainObject.CAT_PLAYER } && to.hp > to.maxHp / 2 && damage <= to.maxHp / 20;
            (face.eye, face.timeEye) = isSlight ? (EyeWince, -6) : (EyePain, 0);
        }

        if (CRes.random(5) == 0)
        {
            // Negative is upwards on the screen.
            to.dy = -CRes.random(2, 5);
        }

        if (to == GameScreen.player && CRes.random(3) == 0)
        {
            mSound.playSound(mSound.SOUND_EFF_BIDANH, mSound.volumeSound);
        }
    }

    /// <summary>
    /// Doesn't check whether the actor is dying already; the callers do that first. Without a
    /// killer a monster isn't sent flying.
    /// </summary>
    public static void kill(MainObject actor, MainObject? killer = null)
    {
        if (killer != null)
        {
            MainMonster.startDeadFly(actor as MainMonster, killer.ID, CRes.random(3));
        }

        actor.resetAction();
        // Set after resetAction, which could otherwise undo it.
        actor.Action = MainObject.AC_DIE;
        if (actor is MainMonster monster)
        {
            monster.timedie = GameCanvas.timeNow;
        }

        GameScreen.addEffectEndKill(EffectEnd.END_DIE_MONSTER, actor.x, actor.y);
    }
}
