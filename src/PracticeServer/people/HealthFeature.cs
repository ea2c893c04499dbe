using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Tells of wounds outside fights, and of the potions that heal them.</summary>
internal static class HealthFeature
{
    private const int NoPotion = -1;

    public static void register(GameServer server)
    {
        // A skill that went off on the way here has cost the client mana, and nobody heard of it.
        server.arrived += static visitor => tellMana(visitor.zone, visitor.character);
        server.onWord("thuong", (visitor, numbers) =>
        {
            var health = -numbers.FirstOrDefault();
            if (health > 0)
            {
                visitor.character.life.heal(health);
            }
            else
            {
                visitor.character.life.suffer(-health);
            }

            tellHealth(visitor.zone, visitor.character, NoPotion, health);
        });
    }

    /// <summary>Brings somebody back to full health, wherever they fell. Clients forget the buffs of the dead.</summary>
    public static void revive(Zone zone, Character character)
    {
        if (character.isDead)
        {
            character.buffs.Clear();
        }

        character.life.revive();
        tellHealth(zone, character, NoPotion, character.life.most);
    }

    /// <summary>Something else shows that somebody is healed.</summary>
    public static void healQuietly(Zone zone, Character character, long health)
    {
        character.life.heal(health);
        tellHealth(zone, character, NoPotion, 0);
    }

    /// <summary>All health and mana come back to somebody who lives.</summary>
    public static void rest(Visitor visitor)
    {
        var (zone, character, life) = (visitor.zone, visitor.character, visitor.character.life);
        var healed = life.most - life.health;
        life.heal(life.most);
        life.regain(life.mostMana);
        tellHealth(zone, character, NoPotion, healed);
        tellMana(zone, character);
    }

    /// <summary>The dead can't drink.</summary>
    public static void drink(Visitor visitor, PotionEntry potion)
    {
        var (character, life) = (visitor.character, visitor.character.life);
        if (character.isDead)
        {
            return;
        }

        // The client takes the potion out of the bag itself.
        character.bag.put(Thing.potion(potion.id), -1);
        if (potion.type == PotionEntry.Health)
        {
            life.heal(potion.value);
            tellHealth(visitor.zone, character, potion.id, potion.value);
        }
        else
        {
            life.regain(potion.value);
            tell(visitor.zone, character, potion.id, PotionEntry.Mana, life.mostMana, life.mana, potion.value);
        }
    }

    /// <summary>Tells of mana that was spent or taken without a word about it.</summary>
    public static void tellMana(Zone zone, Character character) =>
        tell(zone, character, NoPotion, PotionEntry.Mana, character.life.mostMana, character.life.mana, 0);

    private static void tellHealth(Zone zone, Character character, short potion, long change) =>
        tell(zone, character, potion, PotionEntry.Health, character.life.most, character.life.health, change);

    private static void tell(Zone zone, Character character, short potion, int kind, long most, long left, long change) => zone.tell(USE_POTION, w =>
    {
        w.writeByte(ActorKind.Person);
        w.writeShort(character.id);
        w.writeShort(potion);
        w.writeByte(kind);
        w.writeLong(most);
        w.writeLong(left);
        w.writeLong(change);
    });
}
