using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.PracticeServer.Tables.AttributeIds;

namespace Vardeen.PracticeServer.Characters;

/// <summary>
/// What somebody is worth: all that a level brings, that is worn, raised, taken or cast on them adds up here. Windows show it,
/// and health, mana, blows and wounds follow it. Percentages are hundredths.
/// </summary>
public sealed class Sheet
{
    private const int Whole = 10_000, FormIncrease = 3000, MostResistance = 7500, MostArmour = 80;

    /// <summary>What a character of level 0 has, and what each level adds.</summary>
    private static readonly (byte id, long first, long each)[] levels =
    [
        (Damage, 0, 4), (Defence, 0, 3), (Resistance, 0, 20), (Resistance + 1, 0, 20), (Resistance + 2, 0, 20), (Resistance + 3, 0, 20),
        (Health, 240, 60), (Mana, 90, 10), (HealthIncrease, 0, 25), (Critical, 0, 20),
    ];

    /// <summary>A great form makes these greater.</summary>
    private static readonly byte[] plain = [.. Enumerable.Range(Damage, KindsOfDamage).Select(static kind => (byte)kind), Defence, Health, Mana];

    private readonly long[] values = new long[Count];
    private readonly int level;

    private Sheet(int level) => this.level = level;

    public long this[int attribute] => values[attribute];

    /// <summary>Those that there is something of.</summary>
    public IEnumerable<(byte id, long value)> attributes => values.Select(static (value, id) => ((byte)id, value)).Where(static attribute => attribute.value != 0);

    public long health => increased(values[Health], values[HealthIncrease]);
    public long mana => increased(values[Mana], values[ManaIncrease]);

    /// <summary>One number for all of it, to compare with others.</summary>
    public long power => 20 * values.Take(KindsOfDamage).Sum() + 10 * values[Defence] + (health + mana) / 2;

    /// <summary>A character as it is, or as it would be in other things. Clients add what buffs do by themselves.</summary>
    public static Sheet of(Character character, IEnumerable<Thing>? worn = null, bool isBuffed = true)
    {
        var sheet = new Sheet(character.level);
        sheet.add(levels.Select(entry => (entry.id, entry.first + entry.each * character.level)));
        sheet.add(character.wardrobe.attributesOf(worn ?? character.wardrobe.worn.Values));
        sheet.add(character.pet?.blessings ?? []);
        sheet.add(character.honours.gains);
        for (var ability = 0; ability < Points.Abilities; ability++)
        {
            sheet.add(AbilityGains.of(ability, character.clazz, character.points.abilities[ability] + sheet[Abilities + ability]));
        }

        if (character.form >= 0)
        {
            Array.ForEach(plain, id => sheet.values[id] = increased(sheet[id], FormIncrease));
        }

        if (isBuffed)
        {
            sheet.add(character.buffs.Values.Select(static buff => (buff.attribute, buff.value)));
        }

        return sheet;
    }

    /// <summary>A monster strikes harder with each level, and its skill says with what kind of damage.</summary>
    public static Sheet of(MonsterEntry monster)
    {
        var sheet = new Sheet(monster.level);
        sheet.values[Damage + monster.element] = 10 + 4 * monster.level + monster.level * monster.level / 20;
        return sheet;
    }

    /// <summary>How hard one strikes another, before chance has its say.</summary>
    public long strengthOn(Sheet target, SkillEntry? skill = null, int skillLevel = 1, bool isPiercing = false)
    {
        var sum = 0L;
        for (var kind = 0; kind < KindsOfDamage; kind++)
        {
            var damage = values[Damage + kind] + (skill?.attribute == Damage + kind ? skill.strengthAt(skillLevel) : 0);
            sum += increased(damage, values[DamageIncrease + kind] - Math.Min(MostResistance, target[Resistance + kind]));
        }

        return Math.Max(1, isPiercing ? sum : (sum * (100 - target.armourAgainst(level)) + 50) / 100);
    }

    /// <summary>How much of a wound the armour takes, in percent: the higher the attacker's level, the less.</summary>
    private long armourAgainst(int attacker)
    {
        var defence = increased(values[Defence], values[DefenceIncrease]);
        return Math.Min(MostArmour, 100 * defence / (defence + 5 + 15 * attacker));
    }

    public bool equals(Sheet? other) => other != null && values.AsSpan().SequenceEqual(other.values);

    private void add(IEnumerable<(byte id, long value)> gains)
    {
        foreach (var (id, value) in gains)
        {
            values[id] += value;
        }
    }

    private static long increased(long value, long hundredths) => value * (Whole + hundredths) / Whole;
}
