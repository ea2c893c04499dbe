namespace Vardeen.Actors;

/// <summary>What holds an actor in place or hides it, and until when. A status ends by itself, and with its bearer's death.</summary>
public sealed class Statuses(MainObject actor)
{
    private const int Ice = 51;
    private const int StepsInvisible = 40, BossHoldEndsEarly = 1000;

    public bool isBinded, isSleep, isStun, isno, isnoBoss84, isDongBang, isTanHinh;
    public long timeBind, timeSleep, timeStun, timeno, timenoBoss84, timeDongBang;

    /// <summary>Steps spent invisible.</summary>
    public int timeTanHinh;

    /// <summary>The ice around a frozen actor.</summary>
    public EffectAuto? effAuto;

    /// <summary>Whether the actor can't take a step. One that is bound can still turn.</summary>
    public bool isHeld() => isSleep || isStun || isno || isDongBang;

    public void update()
    {
        if (isTanHinh && ++timeTanHinh > StepsInvisible)
        {
            timeTanHinh = 0;
            isTanHinh = false;
        }

        if (!(isHeld() || isBinded || isnoBoss84))
        {
            return;
        }

        var now = mSystem.currentTimeMillis();
        if (isSleep)
        {
            actor.ownFigure?.eye = 0;
        }

        hold(ref isSleep, ref timeSleep, now);
        hold(ref isStun, ref timeStun, now);
        if (isDongBang)
        {
            effAuto ??= new EffectAuto(Ice, actor.x, actor.y, 0, 0, 0, 0);
            effAuto.update();
        }

        if (hold(ref isDongBang, ref timeDongBang, now))
        {
            breakIce();
        }

        hold(ref isBinded, ref timeBind, now);
        hold(ref isno, ref timeno, now);
        if (isnoBoss84 && (actor.isDie || timenoBoss84 - now < BossHoldEndsEarly))
        {
            isnoBoss84 = false;
            timenoBoss84 = now;
        }
    }

    /// <summary>Begins the status that an effect shows.</summary>
    public void begin(int type)
    {
        switch (type)
        {
            case EffectSkill.EFF_BOSS_Medusa2:
                isDongBang = true;
                break;
            case EffectSkill.EFF_PET_OWL:
                isSleep = true;
                break;
            case EffectSkill.EFF_PET_EAGLE:
                isStun = true;
                break;
            case EffectSkill.EFF_BOSS_84_NO:
                isnoBoss84 = true;
                break;
            case EffectSkill.EFF_BOSS_NO:
                isno = true;
                break;
            case EffectSkill.EFF_BOSS_DE_2:
                isBinded = true;
                break;
        }
    }

    /// <summary>Ends all that holds the actor.</summary>
    public void free() => isBinded = isDongBang = isStun = isSleep = isno = isnoBoss84 = false;

    /// <summary>Ends the ice of somebody who died in it.</summary>
    public void thaw()
    {
        if (effAuto != null)
        {
            isDongBang = false;
            timeDongBang = mSystem.currentTimeMillis();
            breakIce();
        }
    }

    /// <summary>Keeps the actor in place while a status lasts; true at the step that ends it.</summary>
    private bool hold(ref bool status, ref long end, long now)
    {
        if (!status)
        {
            return false;
        }

        actor.resetXY();
        if (!actor.isDie && end >= now)
        {
            return false;
        }

        status = false;
        end = now;
        return true;
    }

    private void breakIce()
    {
        GameScreen.addEffectEndKill(EffectEnd.END_PHAO_BANG, actor.x, actor.y);
        effAuto = null;
    }
}
