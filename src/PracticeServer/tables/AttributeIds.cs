namespace Vardeen.PracticeServer.Tables;

/// <summary>Places of attributes in the table of items.json. Damage, its increase and resistance have one for each kind of damage: physical, ice, fire, lightning, poison, darkness and light.</summary>
internal static class AttributeIds
{
    public const byte Damage = 0, DamageIncrease = 7, Defence = 14, DefenceIncrease = 15, Resistance = 16;
    public const byte Abilities = 23, Health = 27, Mana = 28, HealthIncrease = 29, ManaIncrease = 30;
    public const byte Critical = 31, Pierce = 32, Dodge = 33, Reflection = 34, HealthDrain = 39, ManaDrain = 40, Accuracy = 41;
    public const int Count = 42, KindsOfDamage = 7;
}
