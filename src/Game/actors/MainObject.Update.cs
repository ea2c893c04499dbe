namespace Vardeen.Actors;

// What every actor does at each step: move, age its bubble, buffs and effects, and get over its statuses.
public partial class MainObject
{
    /// <summary>Blinks the warnings of low health and mana.</summary>
    public static sbyte countmp;

    private const int BubbleRise = 30;
    private const int StepsPickingUp = 40;

    public override void update()
    {
        x += vx;
        y += vy;
        if (jump?.step() == false)
        {
            jump = null;
        }

        if (isMoveOut)
        {
            move_to_point();
        }

        updateDy();
        updateBubble();
        ownEffects?.updateBuffs();
        awaitAnswer();
        if (strChatPopup != null)
        {
            addChat(strChatPopup, true);
            strChatPopup = null;
        }

        if (myClan is { isRemove: true })
        {
            myClan = null;
        }

        statuses.update();
        if (isNPC())
        {
            Direction = DIR_DOWN;
        }

        if (typeMount == -1 && dyMount != 0)
        {
            dyMount = 0;
        }

        ride?.update();
        ownEffects?.updateEffauto();
        ownFigure?.glow.updateEffectWeapon();
    }

    /// <summary>Starts a jump.</summary>
    public void jum() => jump = new Jump();

    /// <summary>Brings a figure that a hit made hop back to the ground.</summary>
    public void updateDy()
    {
        if (dy > 0)
        {
            vDy -= 2;
            dy += vDy;
        }

        if (dy < 0)
        {
            dy = -dy;
            vDy = 0;
        }

        if (dy <= 2)
        {
            dy = 0;
        }
    }

    /// <summary>Follows a push by the server, half of the way at each step.</summary>
    public void move_to_point()
    {
        if (this == GameScreen.player)
        {
            GameCanvas.clearAll();
            posTransRoad = null;
        }

        vx = vy = 0;
        var rest = yMoveOut - y;
        if (rest < 2)
        {
            y = yMoveOut;
            Action = AC_STAND;
            xStand = toX = x;
            yStand = toY = yMoveOut;
            isMoveOut = false;
            return;
        }

        y += rest >> 1;
        if (tileAt(x, y) == LoadMap.T_MAP_SLOW && !isMountFly())
        {
            sink();
        }

        if (GameCanvas.gameTick % 2 == 0)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_ROCK, x, y);
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_CAY_DAT, x, y - 2);
        }
    }

    public void addChat(string str, bool isStop)
    {
        chat ??= new PopupChat();
        chat.setChat(str, isStop);
        chat.updatePos(x, y - hOne - BubbleRise);
    }

    /// <summary>Whether nothing holds the actor in place.</summary>
    public bool Canmove() => !statuses.isHeld() && ownEffects?.lockMove() != true;

    public virtual void updateoverHP_MP()
    {
        countmp = (sbyte)(countmp < 10 ? countmp + 1 : 0);
        overMP = mp < maxMp / 10;
        overHP = hp > 0 && hp < maxHp / 10;
    }

    /// <summary>A request that the server doesn't answer may be made again after a while.</summary>
    protected void awaitAnswer()
    {
        if (isSend && ++timeGet > StepsPickingUp)
        {
            isSend = false;
            timeGet = 0;
        }
    }

    private void updateBubble()
    {
        if (chat == null)
        {
            return;
        }

        chat.updatePos(x, y - hOne - BubbleRise);
        var isTalking = this == GameScreen.player && GameScreen.player.currentQuest != null;
        if (chat.setOff() && !isTalking)
        {
            chat = null;
        }
    }
}
