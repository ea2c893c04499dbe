namespace Vardeen.Actors.Monsters;

/// <summary>A monster's attack: it goes after its target, and strikes when that is in reach.</summary>
public sealed class MonsterAttack(MainMonster monster)
{
    private const int LongestChase = 3000, Pause = 20, CloseEnough = 3, SiegeVolley = 124;

    /// <summary>What a monster strikes with until the server has described it.</summary>
    public const int UsualSkill = 14;

    /// <summary>The strike that the server has announced, with everyone it hits; the first is gone after.</summary>
    private mVector<Object_Effect_Skill>? vecObjskill;
    private long timeBeginMoveAttack;

    /// <summary>Steps for which it leaves its target alone.</summary>
    public int timeFreeFire;

    /// <summary>How often a newer boss still swings.</summary>
    private int loopAtack;

    /// <summary>Goes after the first of those that the server wants hit.</summary>
    public void begin(mVector<Object_Effect_Skill> targets)
    {
        vecObjskill = targets;
        timeBeginMoveAttack = GameCanvas.timeNow;
        monster.isRunAttack = true;
    }

    public void chase()
    {
        if (isPrevented())
        {
            return;
        }

        if (vecObjskill?.elementAt(0) is not { } strike)
        {
            chaseTarget();
        }
        else if (GameCanvas.timeNow - timeBeginMoveAttack > LongestChase)
        {
            strike.skillMonster = monster.skillDefault;
            this.strike(strike.ID);
        }
        else if (find(strike.ID, strike.tem) is { } target)
        {
            if (monster.isSparing(target))
            {
                monster.move_to_XY_Normal();
            }
            else if (distanceTo(target) <= (strike.skillMonster?.range ?? 0))
            {
                this.strike(strike.ID);
            }
            else
            {
                approach(target);
            }
        }
    }

    /// <summary>Stops before the target, if there is one, and now and then leaves it alone for a while.</summary>
    public void face()
    {
        if (!isPrevented() && find(monster.IDAttack, MainObject.CAT_PLAYER) is { } target && !monster.isSparing(target))
        {
            face(target);
        }
    }

    public void beginFire()
    {
        monster.Action = MainObject.AC_FIRE;
        loopAtack = CRes.random(3, 5);
        monster.resetAction();
        monster.f = 0;
    }

    /// <summary>Lets the announced strike hit.</summary>
    public void beginSkill()
    {
        if (vecObjskill is { } targets && targets.elementAt(0)?.skillMonster is { } skill)
        {
            if (skill.typeSkill == SiegeVolley)
            {
                GameScreen.StartEffect_Chiemthanh(skill.typeSkill, monster.ID, MainObject.CAT_MONSTER, targets, skill.typeSub);
            }
            else
            {
                GameScreen.addEffectKill(skill.typeSkill, monster.ID, MainObject.CAT_MONSTER, targets, skill.typeSub);
            }
        }

        vecObjskill = null;
    }

    /// <summary>Does at once what it still has to do. Only the newer bosses use the announced skill then, the others their own.</summary>
    public void fireNow()
    {
        if (vecObjskill?.elementAt(0) is { } first)
        {
            first.skillMonster = monster.isBossNew() ? first.skillMonster : monster.skillDefault;
            strike(first.ID);
        }
    }

    /// <summary>Strikes a last time, in whatever way it can.</summary>
    public void finish()
    {
        vecObjskill?.elementAt(0)?.skillMonster = monster.skillDefault;
        beginSkill();
    }

    /// <summary>Whether it swings once more.</summary>
    internal bool isRepeated() => loopAtack-- >= 2 && monster.isBossNew();

    internal void rest()
    {
        if (timeFreeFire > 0)
        {
            timeFreeFire--;
        }
    }

    private bool isPrevented() =>
        monster.typeBoss == MainObject.CUCDA_BANGHOI || monster.statuses.isBinded || monster.statuses.isDongBang;

    private void chaseTarget()
    {
        if (find(monster.IDAttack, MainObject.CAT_PLAYER) is not { } target || monster.isSparing(target))
        {
            return;
        }

        if (distanceTo(target) <= monster.moveType.limitAttack)
        {
            face(target);
        }
        else
        {
            approach(target);
        }
    }

    private void strike(int id)
    {
        monster.IDAttack = id;
        beginFire();
        beginSkill();
    }

    /// <summary>The target; once it has left, the attack is over.</summary>
    private MainObject? find(int id, sbyte kind)
    {
        var target = MainObject.get_Object(id, kind);
        monster.isRunAttack = target != null;
        return target;
    }

    private int distanceTo(MainObject target) =>
        MainObject.getDistance(monster.x + monster.vx, monster.y + monster.vy, target.x, target.y);

    private void approach(MainObject target)
    {
        (monster.toX, monster.toY) = (target.x, target.y);
        if (Math.Abs(monster.x - target.x) > CloseEnough || Math.Abs(monster.y - target.y) > CloseEnough)
        {
            monster.move_to_XY_Normal();
        }
    }

    private void face(MainObject target)
    {
        monster.stand();
        monster.resetXY();
        if (CRes.random(30) == 0)
        {
            timeFreeFire = Pause;
        }

        monster.lookAt(target);
    }
}
