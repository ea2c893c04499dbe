/*
 * Advances a character's pose by one step according to its Action, and its eyes separately through
 * updateEye. The counter f is a position in a frame table, while frame and Fhorse hold the picture
 * numbers read from it. Casting sits on top of this: beginFire starts the swing, updateSwing runs
 * it, and forceResetSkillAction returns the actor to standing.
 */
namespace Vardeen.Actors;

// Body frames and eyes of characters.
public partial class MainObject
{
    private const int EyeClosed = 0, EyeWink = 2, EyePain = 3, LastPassingEye = 5;
    private const int HorseWithTrail = 114, Trail = 58, Footprint = 56, Ghost = 69;
    private const int StepsToCast = 5;
    private const sbyte OnGround = -1;

    /// <summary>
    /// Eight steps for three pictures: 2 and 4 are held for three steps, 3 for two.
    /// </summary>
    private static readonly sbyte[] horseMove = [2, 2, 2, 3, 3, 4, 4, 4];

    /// <summary>Frame of the horse that is worn as fashion.</summary>
    public int Fhorse;

    public void updateActionPerson()
    {
        switch (Action)
        {
            case AC_STAND:
                f = next(f, A_Stand);
                frame = Fhorse = A_Stand[f];
                break;
            case AC_MOVE:
                updateWalk();
                break;
            case AC_FIRE:
                updateSwing();
                break;
            case AC_DIE:
                updateDead();
                break;
        }
    }

    /// <summary>Shows an eye for a moment.</summary>
    public void setEye(int eye)
    {
        this.eye = eye;
        timeEye = 0;
    }

    /// <summary>Lets the character blink, and show pain when it is badly hurt.</summary>
    public void updateEye()
    {
        // Pain returns early, so the blink timer stands still until health is back at hpEffect.
        if (hp < hpEffect)
        {
            eye = EyePain;
            return;
        }

        if (eye == EyePain)
        {
            eye = EyeMain;
        }

        if (eye == -1)
        {
            return;
        }

        timeEye++;
        // Eyes above 5 stay for endEye steps and then close. The others pass: closed lasts 3
        // steps, a wink 8, then EyeMain returns and a new wait is drawn.
        if (eye > LastPassingEye)
        {
            if (timeEye >= endEye)
            {
                setEye(EyeClosed);
            }
        }
        else if (timeEye >= (eye == EyeWink ? 8 : 3))
        {
            setEye(EyeMain);
            endEye = clazz is KIEMSI or SONGKIEM ? CRes.random(30, 80) : CRes.random(10, 60);
        }
    }

    /// <summary>Tries to cast the skill that waited for its place, and after some steps casts it in any case.</summary>
    protected void castPendingSkill()
    {
        posTransRoad = null;
        timeHuyKill++;
        ListKillNow.setFireSkill(this, vecObjFocusSkill, KillFire, -1);
        // Five calls only try; the sixth also calls fireSkillFree and stops the waiting.
        if (timeHuyKill > StepsToCast)
        {
            ListKillNow.fireSkillFree();
            timeHuyKill = 0;
            KillFire = -1;
        }
    }

    /// <summary>Ends a skill that is done or has failed.</summary>
    public void forceResetSkillAction()
    {
        resetXY();
        Action = AC_STAND;
        f = weapon_frame = fplash = 0;
        KillFire = IDAttack = -1;
        vecObjFocusSkill = null;
        posTransRoad = null;
        // These flags are static and belong to the player, so another actor's reset must leave
        // them alone.
        if (this == GameScreen.player)
        {
            Player.isLockKey = false;
            Player.isSendMove = true;
        }
    }

    public virtual void beginFire()
    {
        // Speed is cleared too, so no walking speed carries over into the swing.
        fplash = f = vx = vy = 0;
        Action = AC_FIRE;
    }

    /// <summary>
    /// Also rescues an f left over from a longer table: 7 in a table of four gives 0.
    /// </summary>
    private static int next(int f, sbyte[] frames) => f + 1 < frames.Length ? f + 1 : 0;

    private void updateWalk()
    {
        var frames = idHorse == -1 ? A_Move : horseMove;
        f = next(f, frames);
        // A speed of zero isn't enough to stop: a route that is still set keeps the actor walking.
        if (vx == 0 && vy == 0 && posTransRoad == null)
        {
            Action = AC_STAND;
            f = 0;
        }

        if (idHorse == -1)
        {
            frame = frames[f];
        }
        else
        {
            Fhorse = frames[f];
            // The rider holds one pose while the horse's own frame moves.
            frame = 3;
        }

        if (GameCanvas.gameTick % 5 == 0 && !isWater)
        {
            if (idHorse == HorseWithTrail && isMainChar())
            {
                GameScreen.addEffectEndKill_Direction(Trail, x, Direction is DIR_LEFT or DIR_RIGHT ? y + 10 : y, Direction, OnGround);
            }

            if (isFootSnow)
            {
                GameScreen.addEffectEndKill_Direction(Footprint, x, y, Direction, OnGround);
            }
        }
    }

    private void updateSwing()
    {
        // The actor is passed in because a static lambda can't capture it. When the run reports
        // failure, the swing is dropped, so the actor doesn't stay in AC_FIRE.
        if (!Guard.run("Swing", this, static actor =>
        {
            actor.ListKillNow.updateEffSkill();
            actor.PlashNow.update(actor);
        }))
        {
            forceResetSkillAction();
        }
    }

    private void updateDead()
    {
        typeMount = -1;
        isDongBang = false;
        effAuto = null;
        // The two pictures alternate unevenly: 1 is left with a chance of about one in three a
        // step, 0 with one in twenty.
        if (frameDie == 1)
        {
            frameDie = CRes.random(3) == 0 ? 0 : 1;
        }
        else
        {
            frameDie = CRes.random(20) == 0 ? 1 : 0;
        }

        if (!GameCanvas.lowGraphic && CRes.random(50) == 0)
        {
            addGhost();
            if (CRes.random(10) == 0)
            {
                addGhost();
            }
        }
    }

    private void addGhost() => GameScreen.addEffectKill(Ghost, ID, typeObject, ID, typeObject, 0, 0);
}
