/*
 * Turns messages about buffs, statuses, floating words and weather into effects on actors and on
 * the screen. Each public method reads its message in order, finds the actors concerned and hands
 * the work to MainBuff, GameScreen or the actor's own effects. Buff passes a cast without a target
 * to castOnSelf, EffFormServer keeps two auras through setAura, and EffWeather ends weather
 * through stopWeather. The last two search lists shared with the rest of the game, so what they
 * find may have been started elsewhere.
 */
namespace Vardeen.Handlers;

/// <summary>Buffs, statuses and lights on actors, words that float over them, and the weather.</summary>
internal static class EffectMessages
{
    /// <summary>
    /// The first two are values of the class byte in Buff that mean the caster is no player.
    /// </summary>
    private const int MonsterClass = 4, PetClass = 6, MonsterBuffMillis = 850;
    private const int ServerWord = 8;
    private const int NoWeather = -1;

    /// <summary>Somebody has cast a buff, and somebody has it now.</summary>
    public static void Buff(Message message)
    {
        var r = message.reader();
        var isShown = r.readByte() == 0;
        var (buffClass, casterId, skill) = (r.readByte(), r.readShort(), r.readByte());
        var (duration, targetId, targetKind) = (r.readInt(), r.readShort(), r.readByte());
        var buffs = MainListSkill.mBuffAllClasses;
        // The cast to uint refuses negative and too large indexes in one comparison: -1 becomes
        // 4294967295. The class is checked before its row is opened.
        if (r.hasError || (uint)buffClass >= (uint)buffs.Length || (uint)skill >= (uint)buffs[buffClass].Length)
        {
            return;
        }

        var type = buffs[buffClass][skill];
        var target = MainObject.get_Object(targetId, targetKind);
        var caster = MainObject.get_Object(casterId, buffClass switch
        {
            PetClass => MainObject.CAT_PET,
            MonsterClass => MainObject.CAT_MONSTER,
            _ => MainObject.CAT_PLAYER,
        });
        // The cast is shown only for a caster who is neither striking nor dead, and not for the
        // own player. The buff itself is added further down whether or not the cast was shown.
        if (isShown && caster is { isRemove: false, Action: not (MainObject.AC_FIRE or MainObject.AC_DIE) } && caster != GameScreen.player)
        {
            // A target that isn't found counts as a cast on oneself. A monster that targets itself
            // gets a light of 850 ms instead, and any other pair shows no cast.
            if (target == null)
            {
                castOnSelf(caster, skill, buffClass);
            }
            else if (buffClass == MonsterClass && target == caster)
            {
                GameScreen.addEffectKillSubTime(EffectSkill.EFF_MON_BUFF, caster.ID, caster.typeObject, caster.ID, caster.typeObject, 0, caster.hp,
                    (sbyte)type, MonsterBuffMillis);
            }
        }

        if (target is not { isRemove: false })
        {
            return;
        }

        target.effects.addBuff(type, duration, 0);
        // The icon and attributes are read only when the own player is the target. The buff must
        // have been added above, or getBuff could not find the new one.
        if (target == GameScreen.player && MainBuff.getBuff(type, 0) is { } own)
        {
            own.idIcon = r.readByte();
            own.minfotam = AttributeRecord.readAll(r);
        }
    }

    /// <summary>Sparkles over somebody's head for some seconds.</summary>
    public static void eff_plus_time(Message message)
    {
        var r = message.reader();
        var actor = ActorReference.read(r);
        // These are read even if the actor is unknown; the check comes after, when the whole
        // message has been through the reader.
        var (kind, seconds) = (r.readByte(), r.readByte());
        if (actor != null && !r.hasError)
        {
            MainBuff.setEffHead(kind, seconds, actor);
        }
    }

    /// <summary>A word or a number that floats over somebody.</summary>
    public static void Num_Eff(Message message)
    {
        var r = message.reader();
        var actor = ActorReference.read(r);
        var (text, source) = (r.readName(), r.readByte());
        if (actor != null && !r.hasError)
        {
            // Half the actor's height up puts the text near its middle.
            GameScreen.addEffectNum(text, actor.x, actor.y - actor.hOne / 2, ServerWord, source);
        }
    }

    /// <summary>A status, a blessing or a burst on an actor.</summary>
    public static void EffFormServer(Message message)
    {
        var r = message.reader();
        var kind = r.readByte();
        var actor = ActorReference.read(r);
        var (seconds, shake, source) = (r.readShort(), r.readByte(), r.readShort());
        if (actor == null || r.hasError)
        {
            return;
        }

        // Kinds 0 to 2 return at once and never shake the screen; kinds 3 to 13 break, so that the
        // shake below still applies. An unknown kind returns without doing anything.
        switch (kind)
        {
            case 0:
                GameScreen.addEffectEndKill(EffectEnd.END_NHANBAN_REVEICE, actor.x, actor.y - 20);
                return;
            case 1:
                // A repeated message leaves a running aura of this type alone, while the next kind
                // adds another beside it.
                setAura(EffectSkill.EFF_NHANBAN_LV2, actor, seconds, isAddedAgain: false);
                return;
            case 2:
                setAura(EffectSkill.EFF_BUFF_MO_BANGHOI, actor, seconds, isAddedAgain: true);
                return;
            case 3:
                GameScreen.addEffectEndKill(EffectEnd.END_EFF_DETONATE, actor.x, actor.y);
                break;
            case 4:
                hold(EffectSkill.EFF_BOSS_DE_2);
                break;
            case 5:
                hold(EffectSkill.EFF_BOSS_Medusa2);
                break;
            case 6:
                hold(EffectSkill.EFF_PET_OWL);
                break;
            case 7:
                hold(EffectSkill.EFF_PET_EAGLE);
                break;
            case 8:
                hold(EffectSkill.EFF_BOSS_NO);
                break;
            case 9:
                actor.beginFire();
                hold(EffectSkill.EFF_BOSS_84_NO);
                break;
            case 10:
                actor.effects.addnewBuff(MainBuff.EFF_BUFF_AMOR, seconds);
                break;
            case 11:
                actor.effects.addnewBuff(MainBuff.EFF_BUFF_DAME, seconds);
                break;
            case 12:
                actor.effects.addnewBuff(MainBuff.EFF_BUFF_GOLD, seconds);
                break;
            case 13:
                actor.effects.addnewBuff(MainBuff.EFF_BUFF_HUTHP, seconds);
                break;
            default:
                return;
        }

        // Zero leaves a shake that is already under way untouched.
        if (shake > 0)
        {
            LoadMap.timeVibrateScreen = shake;
        }

        // Starts an effect that lasts the given seconds at the actor, naming the source as a
        // monster.
        void hold(int effect) => GameScreen.checkAddEff(
            effect, actor.x, actor.y, seconds, (short)actor.ID, actor.typeObject, source, MainObject.CAT_MONSTER, addLow: false);
    }

    public static void EffWeather(Message message)
    {
        var r = message.reader();
        var type = r.readByte();
        // This value ends the message: no count or duration follows it.
        if (type == NoWeather)
        {
            // Petals and clouds belong to the map.
            stopWeather(static weather => weather.type is AnimateEffect.RAIN or AnimateEffect.FALLING_LEAVES or AnimateEffect.SNOW or AnimateEffect.THIEN_THACH);
            return;
        }

        var (count, seconds) = (r.readShort(), r.readShort());
        if (r.hasError)
        {
            return;
        }

        // A duration of 0 ends one weather of this type. Otherwise the running one is stopped
        // before its successor is added, so that the two don't overlap at full strength; types
        // beyond these four can be stopped here but not started.
        if (seconds == 0)
        {
            stopWeather(weather => weather.type == type, isFirstOnly: true);
        }
        else if (type is AnimateEffect.RAIN or AnimateEffect.FALLING_LEAVES or AnimateEffect.SNOW or AnimateEffect.THIEN_THACH)
        {
            stopWeather(weather => weather.type == type, isFirstOnly: true);
            GameScreen.AddEffWeather(type, true, count, seconds);
        }
    }

    /// <summary>
    /// Builds a target list that holds only the caster and fires the skill at it, with the class
    /// passed along so that it is looked up as a buff. A pet is also put into its attack state.
    /// </summary>
    private static void castOnSelf(MainObject caster, int skill, int buffClass)
    {
        var targets = new mVector<Object_Effect_Skill>("Buff caster");
        targets.addElement(new Object_Effect_Skill((short)caster.ID, caster.typeObject));
        if (caster is Pet pet)
        {
            pet.state = Pet.ATTACK;
        }

        caster.casting.ListKillNow.setFireSkill(caster, targets, skill, buffClass);
    }

    /// <summary>An aura that 0 seconds end. Without one, they begin one that isn't added again, and lasts.</summary>
    private static void setAura(int type, MainObject actor, short seconds, bool isAddedAgain)
    {
        var effects = EffectManager.hiEffects;
        for (var i = 0; i < effects.size(); i++)
        {
            // An aura matches by type and by the actor it sits on; those already marked for
            // removal are passed over.
            if (effects.elementAt(i) is not { isRemove: false } effect || effect.typeEffect != type || effect.objBeKillMain != actor)
            {
                continue;
            }

            if (seconds == 0)
            {
                effect.removeEff();
                return;
            }

            // Time remains and the aura is already there, so nothing is to be done.
            if (!isAddedAgain)
            {
                return;
            }
        }

        // Nothing was found to end, and this sort of aura isn't begun by 0 seconds. The other sort
        // goes on and starts one with a time of 0.
        if (seconds == 0 && isAddedAgain)
        {
            return;
        }

        GameScreen.addEffectKill(type, actor.x, actor.y, seconds, (short)actor.ID, actor.typeObject);
    }

    /// <summary>
    /// Stops each running weather that fits, or just the first one. Those already stopping are
    /// skipped, so a first-only call reaches one that still runs.
    /// </summary>
    private static void stopWeather(Predicate<AnimateEffect> isMeant, bool isFirstOnly = false)
    {
        foreach (var weather in GameScreen.vecWeather)
        {
            if (!weather.isStop && isMeant(weather))
            {
                weather.stop();
                if (isFirstOnly)
                {
                    return;
                }
            }
        }
    }

}
