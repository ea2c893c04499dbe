/*
 * Spends a character's free points on one ability or one skill. A skill passes through canLearn
 * first, and a refusal is shown to the player instead of new values. An ability request that
 * breaks a limit changes nothing, but the values are sent all the same.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Characters;

/// <summary>Spends points on abilities and skills.</summary>
internal static class PointsFeature
{
    private const int Ability = 0, Skill = 1, Upgrade = 2;

    public static void register(GameServer server) => server.onMap(ADD_BASE_SKILL_POINT, spend);

    private static void spend(Visitor visitor, myReader r)
    {
        var (kind, index) = (r.readByte(), r.readByte());
        // An upgrade brings no count of its own and is worth one level.
        var count = kind == Upgrade ? (short)1 : r.readShort();
        var points = visitor.character.points;
        // A count below 1 is turned away, since a negative one would hand points back.
        if (kind == Ability && index is >= 0 and < Points.Abilities && count > 0 && count <= points.free)
        {
            points.abilities[index] += count;
        }
        else if (kind is Skill or Upgrade && count > 0 && canLearn(visitor, index, count) is { } refusal)
        {
            visitor.player.notice(refusal);
            return;
        }
        else if (kind is Skill or Upgrade && count > 0)
        {
            // Reached only once canLearn has returned null, so the points suffice and the class
            // has the skill.
            points.skills[index] += count;
        }

        SheetFeature.values(visitor.player, visitor.character);
    }

    /// <summary>Why a skill can't rise by some levels; null when it can.</summary>
    private static string? canLearn(Visitor visitor, int id, int count)
    {
        var (player, character, _) = visitor;
        if (Array.Find(player.server.world.skills, skill => skill.clazz == character.clazz && skill.id == id) is not { } skill)
        {
            return "Không có kỹ năng này.";
        }

        var level = SheetFeature.levelOf(skill, character) + count;
        // Going from level 2 by 3 asks for needs(4), and from 0 by 1 for needs(1). This runs
        // before the highest level is checked, so needs has to bear levels beyond it.
        var needed = skill.needs(Math.Max(1, level - 1));
        return character.points.freeForSkills < count ? "Không đủ điểm kỹ năng."
            : level > skill.levels ? $"{skill.name} đã đạt cấp cao nhất."
            : character.level < needed ? $"Cần đạt cấp {needed} để nâng {skill.name} lên cấp {level}."
            : null;
    }
}
