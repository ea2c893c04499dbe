namespace Vardeen.Actors.People;

// Skills: whether one can be used, on whom, and how long it rests.
public partial class Player
{
    private const string SafeArea = "Không thể sử dụng skill trong khu vực an toàn";
    private const int WaveMillis = 2000, UsualMillis = 1000;

    /// <summary>The server says how long a skill still rests.</summary>
    public static void setServerCoolDown(int skillIndex, int remainingMs) => rest(skillIndex, remainingMs);

    public static void setDelaySkillTimer(int column, int delay, bool isAttack)
    {
        if (rest(column, delay) is { } timer)
        {
            timer.isSkillAttack |= isAttack;
        }
    }

    /// <summary>The column of a kind of skill in its class, 0 if it isn't there.</summary>
    public static int getTrueIndex(int clazz, int kind) => Math.Max(0, Array.IndexOf(MainListSkill.mSkillAllClasses[clazz], kind));

    public static bool isSkillBlockedVillageMap() => GameScreen.isMapLang;

    public void updateDelaySkill()
    {
        var now = mSystem.currentTimeMillis();
        foreach (var timer in timeDelaySkill)
        {
            timer.update(now);
        }

        foreach (var timer in timeDelayPotion)
        {
            timer.update(now);
        }
    }

    /// <summary>
    /// Whether a skill can be used now. The quick slot that asks, if one does, is emptied of a skill that isn't learned, and has
    /// the player told why nothing happens.
    /// </summary>
    public bool setDelaySkill(int column, int slot)
    {
        if (isSkillBlockedVillageMap())
        {
            if (slot >= 0)
            {
                GameCanvas.addInfoChar(SafeArea);
            }

            return false;
        }

        if ((uint)column >= (uint)mCurentLvSkill.Length)
        {
            return true;
        }

        if (mCurentLvSkill[column] < 1)
        {
            if (slot >= 0)
            {
                mhotkey[levelTab][slot].setHotKey(0, slot == AttackSlot ? HotKey.SKILL : HotKey.NULL, 0);
            }

            return false;
        }

        if (timeDelaySkill[column].value >= 1 || mp < (levelOf(column)?.mpLost ?? 0))
        {
            return false;
        }

        if (typeMount == NGUA_NAU)
        {
            GameCanvas.addInfoChar(T.TisNguaNau);
            return false;
        }

        return casting.KillFire != column;
    }

    /// <summary>Attacks the chosen actor with a skill. On a monster, auto-fight goes on from here if it was only suspended.</summary>
    public void setStartSkill(int column)
    {
        leaveRoad();
        if (GameScreen.ObjFocus is not { } focus)
        {
            return;
        }

        cast(column, focus);
        if (focus.typeObject == CAT_MONSTER && fight.isPaused)
        {
            fight.attack();
            dropAnchor();
        }
    }

    /// <summary>Casts a buff on whom it is for: the player, somebody on the player's side, or an enemy. False if there is nobody.</summary>
    public bool setAutoBuff(int typeBuff, int column, MainObject? target)
    {
        if (target == null || typeBuff == Skill.BUFF_ME)
        {
            target = this;
        }
        else if (typeBuff == Skill.BUFF_TEAM)
        {
            target = isFriend(target) ? target : this;
        }
        else if (typeBuff != Skill.BUFF_ENEMY || target.Action == AC_DIE || target.isNPC() || !setFirePlayer(target))
        {
            return false;
        }

        leaveRoad();
        cast(column, target);
        if (typeBuff == Skill.BUFF_TEAM)
        {
            IDAttack = ID;
        }

        return true;
    }

    /// <summary>All whom a skill hits that is aimed at somebody.</summary>
    public mVector<Object_Effect_Skill> setSkillLan(int column, MainObject? first) => SkillReach.targets(this, column, first);

    /// <summary>Lets a skill rest that has just been begun.</summary>
    public void setAddDelaySkill(int kind, int column)
    {
        if (kind == MainListSkill.KILL_NULL)
        {
            for (var i = 0; i < FirstJobSkillIndex; i++)
            {
                timeDelaySkill[i].start(WaveMillis);
            }

            return;
        }

        if (isOwnSkill(kind, column))
        {
            var delay = levelOf(column)?.getdelay() ?? UsualMillis;
            setDelaySkillTimer(column, delay > 0 ? delay : UsualMillis, MainListSkill.getSkillFormId(column) is null or { typeSkill: Skill.ACTIVE });
        }
    }

    /// <summary>Takes the mana of a skill that is used on somebody. One that is broken off before, because its target fell, costs none.</summary>
    internal void payForSkill(int kind, int column)
    {
        if (kind != MainListSkill.KILL_NULL && isOwnSkill(kind, column))
        {
            mp = Math.Max(0, mp - (levelOf(column)?.mpLost ?? 0));
        }
    }

    /// <summary>The level at which the player masters a skill, with what equipment adds, up to the highest that there is.</summary>
    internal static LvSkill? levelOf(int column)
    {
        var rows = MainListSkill.getSkillFormId(column)?.mLvSkill ?? [];
        return rows.Length == 0 || mCurentLvSkill[column] < 1 ? null : rows[Math.Clamp(mCurentLvSkill[column] + mPlusLvSkill[column] - 1, 0, rows.Length - 1)];
    }

    private static bool isOwnSkill(int kind, int column) => (uint)column < (uint)mKillPlayer.Length && mKillPlayer[column] == kind;

    private static DelaySkill? rest(int column, int millis)
    {
        if ((uint)column >= (uint)timeDelaySkill.Length)
        {
            return null;
        }

        timeDelaySkill[column].start(millis);
        timeDelaySkill[column].typeSkill = HotKey.SKILL;
        return timeDelaySkill[column];
    }

    private void cast(int column, MainObject target)
    {
        IDAttack = target.ID;
        casting.ListKillNow.setFireSkill(this, listOf(target), column, -1);
    }

    private static mVector<Object_Effect_Skill> listOf(MainObject target)
    {
        var targets = new mVector<Object_Effect_Skill>("Player target");
        targets.addElement(new Object_Effect_Skill((short)target.ID, target.typeObject));
        return targets;
    }

    private bool isFriend(MainObject other) =>
        other.Action != AC_DIE && !other.isNPC() && other.typeObject == CAT_PLAYER && typePk != 0 && other.typePk is not (0 or FightRules.Outlawed)
        && (other.typePk == -1 || typePk == -1 || other.typePk == typePk);
}
