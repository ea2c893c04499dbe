namespace Vardeen.Handlers;

/// <summary>What the hits that the server tells do to those who are hit.</summary>
internal static class Hits
{
    private const int HitSteps = 4, StrongPercent = 20;

    /// <summary>Shows what the player's own blow has done, which was seen already.</summary>
    public static void showOwnHit(Object_Effect_Skill record, MainObject target, PlayerAttackRecord attack)
    {
        const int usual = 2, miss = 6;
        var player = GameScreen.player;
        var color = EffectSkill.setAddEffKillPlus(record.mEffTypePlus, player, target, record.mEff_HP_Plus);
        int x = target.x, y = target.y - target.hOne;
        if (target != player)
        {
            GameScreen.addEffectNum(
                record.hpShow == 0 ? T.hut : "-" + mSystem.formatNumber(record.hpShow), x, y, record.hpShow == 0 ? miss : color == -1 ? usual : color, player.ID);
            if (attack.extraDamage > 0)
            {
                GameScreen.addEffectNum("-" + mSystem.formatNumber(attack.extraDamage), x, y, attack.extraColour, player.ID);
            }
        }

        if (record.land() && target.hp <= 0 && target is MainMonster { isDie: false, Action: not MainObject.AC_DIE } monster)
        {
            MainMonster.startDeadFly(monster, player.ID, CRes.random(3));
            countKill(monster);
        }
    }

    /// <summary>The hit and the death are both told, in either order, and poison or a pet kills without a hit: each death counts once.</summary>
    public static void countKill(MainMonster monster)
    {
        if (!monster.isCounted && monster.timeReveice >= 0)
        {
            monster.isCounted = true;
            MainQuest.updateQuestKillMonster(monster.ID);
        }
    }

    /// <summary>
    /// A monster strikes at once where somebody falls by it: who is dead must not be seen walking. So does one that can't walk up.
    /// </summary>
    public static void strike(MainMonster monster, Object_Effect_Skill[] records)
    {
        monster.attack.fireNow();
        var targets = present(records);
        var fallen = new List<MainObject>();
        foreach (var record in targets)
        {
            var target = record.actor!;
            if (target.hp > 0)
            {
                record.land();
            }

            if (target.hp < 1)
            {
                fallen.Add(target);
            }
        }

        flashIfHit(records, static record => record.hpLast);
        monster.attack.begin(targets);
        if (fallen.Count > 0 || monster.moveType.isStill || monster.typeBoss is MainObject.MON_BOSS or MainObject.MON_CAPCHAR)
        {
            monster.attack.fireNow();
        }

        foreach (var target in fallen.Where(static target => target.Action != MainObject.AC_DIE))
        {
            die(target);
        }
    }

    /// <summary>The edge of the screen flashes when the player is hit.</summary>
    public static void flashIfHit(Object_Effect_Skill[] records, Func<Object_Effect_Skill, long> strength)
    {
        var player = GameScreen.player;
        if (Array.Find(records, record => record.ID == player.ID && record.tem == player.typeObject) is { } own)
        {
            player.setPainthit(HitSteps, player.maxHp > 0 && strength(own) * 100 / player.maxHp > StrongPercent);
        }
    }

    /// <summary>The hits on those who are still here.</summary>
    public static mVector<Object_Effect_Skill> present(Object_Effect_Skill[] records)
    {
        var targets = new mVector<Object_Effect_Skill>("Attack targets");
        foreach (var record in records)
        {
            if (record.actor is { isRemove: false })
            {
                targets.addElement(record);
            }
        }

        return targets;
    }

    public static void die(MainObject actor)
    {
        actor.resetAction();
        actor.Action = MainObject.AC_DIE;
        actor.f = 0;
        if (actor is MainMonster monster)
        {
            monster.timedie = GameCanvas.timeNow;
        }

        GameScreen.addEffectEndKill(EffectEnd.END_DIE_MONSTER, actor.x, actor.y);
    }
}
