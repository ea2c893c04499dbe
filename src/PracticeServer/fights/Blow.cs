using Vardeen.PracticeServer.Monsters;

namespace Vardeen.PracticeServer.Fights;

/// <summary>One hit on somebody. Its further effect, such as a critical one, has a number that clients know.</summary>
public readonly record struct Blow(int target, long damage, long left, sbyte extra = 0)
{
    public const sbyte Pierce = 1, DrainHealth = 2, DrainMana = 3, Critical = 4, Reflection = 5;

    private const int Misses = 6, Criticals = 12, Others = 6;

    private static readonly sbyte[] others = [Pierce, DrainHealth, DrainMana, Reflection];

    private long extraValue => extra is DrainHealth or DrainMana or Reflection ? Math.Max(1, damage / 10) : damage;

    /// <summary>How hard a hit of some strength turns out, and what else it does.</summary>
    public static (long damage, sbyte extra) roll(long strength, sbyte luck)
    {
        var chance = Random.Shared.Next(100);
        if (luck == 0 && chance < Misses)
        {
            return (0, 0);
        }

        var extra = luck > 0 ? luck
            : chance < Misses + Criticals ? Critical
            : chance < Misses + Criticals + Others ? others[Random.Shared.Next(others.Length)]
            : (sbyte)0;
        var damage = strength * Random.Shared.Next(85, 116) / 100;
        return (Math.Max(1, extra == Critical ? 2 * damage : damage), extra);
    }

    public static Blow on(Monster monster, long strength, sbyte luck = 0)
    {
        var (damage, extra) = roll(strength, luck);
        monster.suffer(damage);
        return new Blow(monster.id, damage, monster.health, extra);
    }

    public static Blow on(Character character, long strength, sbyte luck = 0)
    {
        var (damage, extra) = roll(strength, luck);
        character.wounds = Math.Min(character.health, character.wounds + damage);
        return new Blow(character.id, damage, character.health - character.wounds, extra);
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

        w.writeByte(extra == 0 ? 0 : 1);
        if (extra != 0)
        {
            w.writeByte(extra);
            w.writeLong(extraValue);
        }
    }
}
