namespace Vardeen.Actors;

/// <summary>The skill that a fighter casts: at whom, from where, and how far its swing is.</summary>
public sealed class Casting(MainObject actor)
{
    private const int Tries = 5, LongestWalk = 60;

    /// <summary>The swing's frames, and what the skill does meanwhile.</summary>
    public readonly SplashSkill PlashNow = new();
    public readonly ListSkill ListKillNow = new();

    /// <summary>Step of the swing.</summary>
    public int fplash;

    /// <summary>Where a waiting skill is cast from.</summary>
    public int xFire, yFire;

    public mVector<Object_Effect_Skill>? vecObjFocusSkill;

    /// <summary>How often the waiting skill was tried.</summary>
    private int tries;

    /// <summary>For how many steps a skill has waited.</summary>
    private int steps;

    /// <summary>The skill that waits until its caster stands where it reaches, or -1.</summary>
    public int KillFire
    {
        get;
        set
        {
            field = value;
            if (value == -1)
            {
                tries = 0;
            }
        }
    } = -1;

    public bool isWaiting() => KillFire != -1;

    /// <summary>Whether the caster is at most so far from the place, along each axis.</summary>
    public bool isInPlace(int reach) => Math.Abs(actor.x - xFire) <= reach && Math.Abs(actor.y - yFire) <= reach;

    /// <summary>Tries to cast the waiting skill, and after some steps casts it in any case.</summary>
    public void cast()
    {
        actor.posTransRoad = null;
        tries++;
        ListKillNow.setFireSkill(actor, vecObjFocusSkill, KillFire, ListKillNow.classbuff);
        if (tries > Tries)
        {
            ListKillNow.fireSkillFree();
            KillFire = -1;
        }
    }

    /// <summary>One step of the swing and of its skill.</summary>
    public void update()
    {
        ListKillNow.updateEffSkill();
        PlashNow.update(actor);
    }

    /// <summary>A swing may be broken off, or never come because its caster can't get there: its hits count all the same.</summary>
    public void settle()
    {
        if (!isWaiting())
        {
            steps = 0;
        }
        else if (++steps > LongestWalk || actor.Action == MainObject.AC_DIE)
        {
            KillFire = -1;
        }

        if (!isWaiting() && actor.Action != MainObject.AC_FIRE)
        {
            ListKillNow.settle();
        }
    }

    /// <summary>Drops the skill, waiting or begun.</summary>
    public void clear()
    {
        fplash = 0;
        KillFire = -1;
        vecObjFocusSkill = null;
        ListKillNow.settle();
    }
}
