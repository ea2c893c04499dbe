namespace Vardeen.Actors;

// What every actor does at each step: move, age its bubble, buffs and effects, and get over its statuses.
public partial class MainObject
{
    private const int Ice = 51, IceBreaks = 15, Splash = 9, Ripple = 46;
    private const int BubbleRise = 30;
    private const int StepsInvisible = 40, StepsPickingUp = 40;
    private const int BossHoldEndsEarly = 1000;

    public override void update()
    {
        x += vx;
        y += vy;
        updateJump();
        if (isMoveOut)
        {
            move_to_point();
        }

        updateDy();
        updateBubble();
        if (isTanHinh && ++timeTanHinh > StepsInvisible)
        {
            timeTanHinh = 0;
            isTanHinh = false;
        }

        updateBuffs();
        if (isSend && ++timeGet > StepsPickingUp)
        {
            isSend = false;
            timeGet = 0;
        }

        if (strChatPopup != null)
        {
            addChat(strChatPopup, true);
            strChatPopup = null;
        }

        if (myClan is { isRemove: true })
        {
            myClan = null;
        }

        updateStatuses();
        if (isNPC())
        {
            Direction = DIR_DOWN;
        }

        if (typeMount == -1 && dyMount != 0)
        {
            resetMount();
        }

        updateMount();
        updateEffauto();
        updatefocus();
        updateEffectWeapon();
    }

    /// <summary>Starts a jump.</summary>
    public void jum()
    {
        isjum = true;
        yjum = 0;
        vjum = 10;
        mjum = 5;
        range = 72;
    }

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
            GameScreen.addEffectEndKill(Splash, x, y);
            GameScreen.addEffectEndKill(Ripple, x, y - 2);
        }
    }

    public void addChat(string str, bool isStop)
    {
        chat ??= new PopupChat();
        chat.setChat(str, isStop);
        chat.updatePos(x, y - hOne - BubbleRise);
    }

    /// <summary>Whether nothing holds the actor in place.</summary>
    public bool Canmove()
    {
        if (isSleep || isStun || isno || isDongBang)
        {
            return false;
        }

        foreach (var effect in vecEffauto)
        {
            if (effect.lockmoveByeffAuto())
            {
                return false;
            }
        }

        foreach (var effect in veclowEffauto)
        {
            if (effect.lockmoveByeffAuto())
            {
                return false;
            }
        }

        foreach (var effect in vecDataSkillEff)
        {
            if (effect.lockmoveByeffAuto())
            {
                return false;
            }
        }

        return true;
    }

    private void updateJump()
    {
        if (!isjum)
        {
            return;
        }

        yjum += vjum;
        vjum += mjum;
        if (yjum > range)
        {
            yjum = range;
            vjum = -5;
            mjum = -2;
        }

        if (yjum <= 0)
        {
            yjum = 0;
            isjum = false;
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

    private void updateStatuses()
    {
        if (!(isSleep || isStun || isDongBang || isBinded || isno || isnoBoss84))
        {
            return;
        }

        var now = mSystem.currentTimeMillis();
        if (isSleep)
        {
            eye = 0;
        }

        hold(ref isSleep, ref timeSleep, now);
        hold(ref isStun, ref timeStun, now);
        if (isDongBang)
        {
            effAuto ??= new EffectAuto(Ice, x, y, 0, 0, 0, 0);
            effAuto.update();
        }

        if (hold(ref isDongBang, ref timeDongBang, now))
        {
            breakIce();
        }

        hold(ref isBinded, ref timeBind, now);
        hold(ref isno, ref timeno, now);
        if (isnoBoss84 && (isDie || timenoBoss84 - now < BossHoldEndsEarly))
        {
            isnoBoss84 = false;
            timenoBoss84 = now;
        }
    }

    /// <summary>Keeps the actor in place while a status lasts; true at the step that ends it.</summary>
    private bool hold(ref bool status, ref long end, long now)
    {
        if (!status)
        {
            return false;
        }

        resetXY();
        if (!isDie && end >= now)
        {
            return false;
        }

        status = false;
        end = now;
        return true;
    }

    private void breakIce()
    {
        GameScreen.addEffectEndKill(IceBreaks, x, y);
        effAuto = null;
    }
}
