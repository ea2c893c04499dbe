/*
 * Gathers the actors that one cast of a skill hits, the first target at the head of the list.
 * targets() adds that one, looks up the skill and the player's level in it, then goes through
 * GameScreen.Vecplayers until the count is reached, with isMeant() as the last test. For a buff it
 * also writes the class and the kind of buff to the player's ListKillNow, so the call is more than
 * a query.
 */
namespace Vardeen.Actors.People;

/// <summary>Whom one cast of the player's skill takes: those near the first target, as many as its level allows.</summary>
internal static class SkillReach
{
    private const int UsualCount = 5, UsualRadius = 60;

    public static mVector<Object_Effect_Skill> targets(Player player, int column, MainObject? first)
    {
        var targets = new mVector<Object_Effect_Skill>("Skill targets");
        if (first is null or { isRemove: true } or { Action: MainObject.AC_DIE })
        {
            return targets;
        }

        // Added before the look-ups, so a missing skill or an unlearned level still yields the
        // first target; a null, removed or dead one gives an empty list.
        add(first);
        if (MainListSkill.getSkillFormId(column) is not { } skill)
        {
            Machine.log.warning($"Missing skillFormId in setSkillLan index={column} clazz={player.clazz} targetId={first.ID} targetType={first.typeObject}");
            return targets;
        }

        var isBuff = skill.typeSkill == Skill.BUFF;
        if (isBuff)
        {
            (player.casting.ListKillNow.classbuff, player.casting.ListKillNow.typebuff) = (player.clazz, skill.typeBuff);
        }

        if (Player.levelOf(column) is not { } level)
        {
            return targets;
        }

        int count = level.nTarget, radius = level.range_lan;
        if (isBuff)
        {
            if (first.typeObject != MainObject.CAT_PLAYER && skill.typeBuff != Skill.BUFF_ENEMY)
            {
                return targets;
            }
        }
        else
        {
            // Attacks fill gaps in the level's numbers, buffs don't. With nTarget 1 and range_lan
            // 80, up to five are taken within 80; with 3 and 0, three within 60; with 1 and 0,
            // just the first.
            count = count >= 2 ? count : radius > 0 ? UsualCount : 1;
            radius = radius > 0 ? radius : UsualRadius;
        }

        foreach (var actor in GameScreen.Vecplayers)
        {
            // The first target counts too: a count of 5 leaves room for four more, and a count of
            // 0 or 1 stops here at once.
            if (targets.size() >= count)
            {
                break;
            }

            // Distance runs from the first target, not from the player, who can be in the list
            // only as that first target.
            if (actor != first && actor != player && actor.typeObject == first.typeObject && actor is { isRemove: false, isDie: false, Action: not MainObject.AC_DIE }
                && MainObject.getDistance(first.x, first.y, actor.x, actor.y) <= radius && isMeant(actor))
            {
                add(actor);
            }
        }

        return targets;

        void add(MainObject actor) => targets.addElement(new Object_Effect_Skill((short)actor.ID, actor.typeObject));

        // It tells friend from foe, and leaves the player's own cart alone.
        bool isMeant(MainObject actor) => actor is MainMonster monster ? !FightRules.isSafeFrom(player, monster) : actor.typeObject != MainObject.CAT_PLAYER || (isBuff
            ? skill.typeBuff switch
            {
                Skill.BUFF_ENEMY => player.setFirePlayer(actor),
                Skill.BUFF_TEAM => !player.setFirePlayer(actor),
                _ => true,
            }
            : player.setFirePlayer(actor));
    }
}
