namespace Vardeen.Actors.People;

// Quick slots. So far they do what needs neither skills nor potions.
public partial class Player
{
    /// <summary>The slot that attacks, or talks to those who aren't attacked, and the last one that answers a challenge.</summary>
    private const int AttackSlot = 2, LastAnswer = 5;

    public static void setServerCoolDown(int skillIndex, int remainingMs)
    {
    }

    public void updateDelaySkill()
    {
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

        if (GameScreen.ObjFocus is Item_Drop drop)
        {
            pickUp(drop);
        }
        else if (index == AttackSlot && GameScreen.ObjFocus is { } focus)
        {
            greet(focus);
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
