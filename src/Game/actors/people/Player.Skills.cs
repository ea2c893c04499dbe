namespace Vardeen.Actors.People;

// Quick slots: potions, answers and greetings. Skills don't go out yet.
public partial class Player
{
    /// <summary>The slot that attacks, or talks to those who aren't attacked, and the last one that answers a challenge.</summary>
    private const int AttackSlot = 2, LastAnswer = 5;

    private const int PotionMillis = 2000, HealthPotion = 0, ManaPotion = 1;

    /// <summary>The server says how long a skill still rests.</summary>
    public static void setServerCoolDown(int skillIndex, int remainingMs)
    {
        if ((uint)skillIndex < (uint)timeDelaySkill.Length)
        {
            timeDelaySkill[skillIndex].start(remainingMs);
            timeDelaySkill[skillIndex].typeSkill = HotKey.SKILL;
        }
    }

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

    /// <summary>Uses a quick slot of the page in use on the chosen actor.</summary>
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

        if (GameScreen.ObjFocus is { typeObject: CAT_MONSTER } creature && isEscort(creature))
        {
            return;
        }

        var slot = (uint)index < (uint)mhotkey[levelTab].Length ? mhotkey[levelTab][index] : null;
        if (slot?.type == HotKey.POTION && Item.getItemInventory(CAT_POTION, slot.id) is { typePotion: HealthPotion or ManaPotion } potion)
        {
            drink(potion);
        }
        else if (slot?.type == HotKey.POTION && (index != AttackSlot || GameScreen.ObjFocus?.isNPC() != true))
        {
            // It is used up.
        }
        else if (GameScreen.ObjFocus is Item_Drop drop)
        {
            pickUp(drop);
        }
        else if (index == AttackSlot && GameScreen.ObjFocus is { } focus)
        {
            greet(focus);
        }
    }

    /// <summary>Whether the chosen creature is one that is escorted, and not to be attacked: the player's own tells of itself.</summary>
    private bool isEscort(MainObject creature)
    {
        if (creature.isMonstervantieu())
        {
            if (creature.getnameOwner() == name)
            {
                GameScreen.gI().cmdInfoVantieu.perform();
                return true;
            }

            var isFairGame = typePk switch
            {
                0 => true,
                TYPE_PK_CUOP => creature.isMonsterVantieuTrang(),
                TYPE_PK_THUONG_GIA or TYPE_PK_HIEP_SY => creature.isMonsterVantieuDen(),
                _ => false,
            };
            if (!isFairGame)
            {
                return true;
            }
        }

        if (creature.isMiNuong())
        {
            GameScreen.gI().cmdinfoMiNuong.perform();
            return true;
        }

        return false;
    }

    private void drink(Item potion)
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
        if (focus.isNPC())
        {
            GameScreen.gI().cmdGiaotiep.perform();
        }
        else if (focus.typeObject == CAT_PLAYER && !setFirePlayer(focus))
        {
            if (focus.isSelling())
            {
                GameScreen.gI().cmdplayerStore.perform();
            }
            else if (isSociable())
            {
                GameScreen.gI().cmdGiaotiep.perform();
            }
        }
    }
}
