namespace Vardeen.Actors.People;

// What a quick slot does, whether a key, a tap or auto-play uses it.
public partial class Player
{
    /// <summary>The slot that attacks, or talks to those who aren't attacked, and the last one that answers a challenge.</summary>
    private const int AttackSlot = 2, LastAnswer = 5;

    private const int PotionMillis = 2000, HealthPotion = 0, ManaPotion = 1;

    private static readonly HotKey basicSkill = new() { type = HotKey.SKILL };

    /// <summary>Uses a quick slot of the page in use on the chosen actor; -1 is the basic skill.</summary>
    public void setActionHotKey(int index, bool isSetDef)
    {
        GameCanvas.clearAll();
        if (isCapCha() && Action != AC_DIE)
        {
            if (index is >= 0 and <= LastAnswer)
            {
                GlobalService.gI().Mon_Capchar(index);
            }

            return;
        }

        var focus = GameScreen.ObjFocus;
        if (focus is MainMonster monster && meetEscorted(monster))
        {
            return;
        }

        var slot = index == -1 ? basicSkill : (uint)index < (uint)mhotkey[levelTab].Length ? mhotkey[levelTab][index] : null;
        if (slot?.type == HotKey.POTION)
        {
            if (Item.getItemInventory(CAT_POTION, slot.id) is { typePotion: HealthPotion or ManaPotion } potion)
            {
                drink(potion);
            }
            else if (index == AttackSlot && focus?.isNPC() == true)
            {
                GameScreen.gI().cmdGiaotiep.perform();
            }
        }
        else if (focus == null)
        {
            castOnSelf(slot, index);
        }
        else if (focus is Item_Drop drop)
        {
            pickUp(drop);
        }
        else if (index == AttackSlot && focus.isNPC())
        {
            GameScreen.gI().cmdGiaotiep.perform();
        }
        else if (Action != AC_FIRE && (Action == AC_DIE || !castOn(focus, slot, index)) && index == AttackSlot && focus.typeObject == CAT_PLAYER)
        {
            greet(focus);
        }
    }

    /// <summary>Somebody who is escorted is asked about, and attacked only by those who are against the escort. True when that is all.</summary>
    private bool meetEscorted(MainMonster monster)
    {
        if (!FightRules.isSafeFrom(this, monster))
        {
            return false;
        }

        if (monster.isMiNuong())
        {
            GameScreen.gI().cmdinfoMiNuong.perform();
        }
        else if (monster.getnameOwner() == name)
        {
            GameScreen.gI().cmdInfoVantieu.perform();
        }

        return true;
    }

    private void castOnSelf(HotKey? slot, int index)
    {
        if (slot?.type == HotKey.SKILL && Action is not (AC_FIRE or AC_DIE) && setDelaySkill(slot.id, index)
            && MainListSkill.getSkillFormId(slot.id) is { typeSkill: Skill.BUFF, typeBuff: Skill.BUFF_ME or Skill.BUFF_TEAM })
        {
            setAutoBuff(Skill.BUFF_ME, slot.id, this);
        }
    }

    /// <summary>Uses the skill of a slot on somebody; false if none went out.</summary>
    private bool castOn(MainObject focus, HotKey? slot, int index)
    {
        if (currentQuest != null || statuses.isTanHinh)
        {
            return true;
        }

        // Who is only talked to needs no word about fighting.
        var isTalk = GameScreen.isMapLang && index == AttackSlot && focus.typeObject == CAT_PLAYER;
        if (slot?.type != HotKey.SKILL || !setDelaySkill(slot.id, isTalk ? -1 : index) || MainListSkill.getSkillFormId(slot.id) is not { } skill)
        {
            return false;
        }

        if (skill.typeSkill == Skill.BUFF)
        {
            return setAutoBuff(skill.typeBuff, slot.id, focus);
        }

        if (skill.typeSkill != Skill.ACTIVE || focus.isNPC() || FocusChoice.isDeadThing(focus) || focus.Action == AC_DIE)
        {
            return false;
        }

        if (FightRules.isOfOwnClan(this, focus))
        {
            GlobalService.gI().fire_monster(listOf(focus), 0);
            if (isAutoFire == 1)
            {
                setCurAutoFire();
            }

            return true;
        }

        if (!setFirePlayer(focus))
        {
            return false;
        }

        setStartSkill(slot.id);
        return true;
    }

    public void drink(Item potion)
    {
        var timer = timeDelayPotion[potion.typePotion];
        var isFull = potion.typePotion == HealthPotion ? hp >= maxHp : mp >= maxMp;
        if (timer.value < 1 && !isFull)
        {
            GlobalService.gI().Use_Potion(potion.Id);
            timer.start(PotionMillis);
        }
    }

    private void greet(MainObject focus)
    {
        if (setFirePlayer(focus))
        {
            return;
        }

        if (focus.isSelling() && Action != AC_DIE)
        {
            GameScreen.gI().cmdplayerStore.perform();
        }
        else if (isSociable())
        {
            GameScreen.gI().cmdGiaotiep.perform();
        }
    }
}
