using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Wounds, and the potions that heal them.</summary>
internal static class HealthFeature
{
    private const int NoPotion = -1;

    public static void register(GameServer server) =>
        server.onWord("thuong", (visitor, numbers) => change(visitor.zone, visitor.character, -numbers.FirstOrDefault(), NoPotion));

    /// <summary>Brings somebody back to full health, wherever they fell.</summary>
    public static void revive(Zone zone, Character character)
    {
        character.spent = 0;
        change(zone, character, character.health, NoPotion);
    }

    public static void drink(Visitor visitor, PotionEntry potion)
    {
        // The client takes the potion out of the bag itself.
        visitor.character.bag.put(Thing.potion(potion.id), -1);
        if (potion.type == PotionEntry.Health)
        {
            change(visitor.zone, visitor.character, potion.value, potion.id);
        }
        else
        {
            var character = visitor.character;
            character.spent = Math.Max(0, character.spent - potion.value);
            tell(visitor.zone, character, potion.id, PotionEntry.Mana, character.mana, character.mana - character.spent, potion.value);
        }
    }

    private static void change(Zone zone, Character character, long health, short potion)
    {
        character.wounds = Math.Clamp(character.wounds - health, 0, character.health);
        tell(zone, character, potion, PotionEntry.Health, character.health, character.health - character.wounds, health);
    }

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
