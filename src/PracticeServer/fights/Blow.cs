/*
 * Works out a hit and carries it out at once: the on methods roll damage and one further effect,
 * harm the target, settle what the attacker gains or loses, and return the result. Calling on a
 * second time therefore strikes again, while write only reports a blow and may be repeated.
 * Callers tell the zone of the blow and of any death themselves.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Fights;

/// <summary>One hit on somebody. Its further effect, such as a critical one, has a number that clients know.</summary>
public readonly record struct Blow(int target, long damage, long left, sbyte extra = 0)
{
    public const sbyte Pierce = 1, DrainHealth = 2, DrainMana = 3, Critical = 4, Reflection = 5;

    // Chances in hundredths of a percent, before what the sheets of both add.
    private const int Misses = 600, MostMisses = 6000, Criticals = 1200, Others = 150;

    /// <summary>
    /// Derived again from the damage instead of being stored, so it follows the rule that the on
    /// methods use.
    /// </summary>
    private long extraValue => valueOf(extra, damage);

    /// <summary>
    /// The health left is read only after the monster has suffered, so the order of these steps
    /// matters.
    /// </summary>
    public static Blow on(Monster monster, Character attacker, SkillEntry? skill)
    {
        var (damage, extra) = roll(attacker.sheet, monster.sheet, skill, levelOf(attacker, skill), attacker.luck);
        monster.suffer(damage);
        repay(attacker, extra, valueOf(extra, damage));
        return new Blow(monster.id, damage, monster.health, extra);
    }

    public static Blow on(Character character, Character attacker, SkillEntry? skill)
    {
        var (damage, extra) = roll(attacker.sheet, character.sheet, skill, levelOf(attacker, skill), attacker.luck);
        var value = suffer(character, damage, extra);
        repay(attacker, extra, value);
        return new Blow(character.id, damage, character.life.health, extra);
    }

    /// <summary>
    /// No skill, level or luck is passed, so the defaults hold: level 1, and a miss is possible.
    /// </summary>
    public static Blow on(Character character, Monster attacker)
    {
        var (damage, extra) = roll(attacker.sheet, character.sheet);
        var value = suffer(character, damage, extra);
        if (extra is DrainHealth or Reflection)
        {
            // Neither more than it had at first, nor its end.
            attacker.suffer(extra == Reflection ? Math.Min(value, attacker.health - 1) : -Math.Clamp(attacker.kind.health - attacker.health, 0, value));
        }

        return new Blow(character.id, damage, character.life.health, extra);
    }

    /// <summary>A monster's hits name its skill.</summary>
    public void write(myWriter w, sbyte? skill = null)
    {
        w.writeShort(target);
        w.writeLong(damage);
        w.writeLong(left);
        if (skill is { } id)
        {
            w.writeByte(id);
        }

        // This byte says whether an effect and its value follow, so the three writes must stay in
        // step.
        w.writeByte(extra == 0 ? 0 : 1);
        if (extra != 0)
        {
            w.writeByte(extra);
            w.writeLong(extraValue);
        }
    }

    /// <summary>How hard a hit turns out, and what else it does.</summary>
    private static (long damage, sbyte extra) roll(Sheet attacker, Sheet target, SkillEntry? skill = null, int skillLevel = 1, sbyte luck = 0)
    {
        // With 300 dodge against 100 accuracy this is 800, or 8 percent; no dodge brings it above
        // 60 percent.
        var misses = Math.Clamp(Misses + target[AttributeIds.Dodge] - attacker[AttributeIds.Accuracy], 0, MostMisses);
        if (luck == 0 && happens(misses))
        {
            return (0, 0);
        }

        // Luck forces its effect and rules out a miss. Otherwise the first roll that succeeds ends
        // the chain, so a blow has at most one effect, and moving a line changes the odds of those
        // below it.
        var extra = luck > 0 ? luck
            : happens(Criticals + attacker[AttributeIds.Critical]) ? Critical
            : happens(Others + attacker[AttributeIds.Pierce]) ? Pierce
            : happens(Others + attacker[AttributeIds.HealthDrain]) ? DrainHealth
            : happens(Others + attacker[AttributeIds.ManaDrain]) ? DrainMana
            : happens(Others + target[AttributeIds.Reflection]) ? Reflection
            : (sbyte)0;
        // The upper bound is exclusive, so strength varies from 85 to 115 percent: 200 becomes 170
        // to 230.
        var damage = attacker.strengthOn(target, skill, skillLevel, isPiercing: extra == Pierce) * Random.Shared.Next(85, 116) / 100;
        return (Math.Max(1, extra == Critical ? 2 * damage : damage), extra);
    }

    /// <summary>
    /// The roll runs from 0 to 9999, so 600 means 6 percent, and zero or less can't happen.
    /// </summary>
    private static bool happens(long hundredths) => Random.Shared.Next(10_000) < hundredths;

    private static int levelOf(Character attacker, SkillEntry? skill) => skill == null ? 1 : Math.Max(1, SheetFeature.levelOf(skill, attacker));

    /// <summary>
    /// Drains and reflection are worth a tenth of the damage, but at least 1: 250 gives 25, and 7
    /// gives 1.
    /// </summary>
    private static long valueOf(sbyte extra, long damage) => extra is DrainHealth or DrainMana or Reflection ? Math.Max(1, damage / 10) : damage;

    private static long suffer(Character target, long damage, sbyte extra)
    {
        var value = valueOf(extra, damage);
        target.life.suffer(damage);
        if (extra == DrainMana)
        {
            target.life.spend(value);
        }

        return value;
    }

    /// <summary>What a blow takes from its target or sends back comes to the attacker, whom it doesn't kill.</summary>
    private static void repay(Character attacker, sbyte extra, long value)
    {
        // Critical and piercing blows need nothing here, since their effect is already in the
        // damage.
        switch (extra)
        {
            case DrainHealth:
                attacker.life.heal(value);
                break;
            case DrainMana:
                attacker.life.regain(value);
                break;
            case Reflection:
                attacker.life.suffer(value, isDeadly: false);
                break;
        }
    }
}
