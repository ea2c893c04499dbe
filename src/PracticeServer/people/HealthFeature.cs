using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Wounds, and the potions that heal them.</summary>
internal static class HealthFeature
{
    private const int Health = 0, Mana = 1, NoPotion = -1;

    public static void register(GameServer server) =>
        server.onWord("thuong", (visitor, numbers) => change(visitor, -numbers.FirstOrDefault(), NoPotion));

    public static void drink(Visitor visitor, PotionEntry potion)
    {
        // The client takes the potion out of the bag itself.
        visitor.character.bag.put(Thing.potion(potion.id), -1);
        if (potion.type == Health)
        {
            change(visitor, potion.value, potion.id);
        }
        else
        {
            tell(visitor, potion.id, Mana, visitor.character.mana, visitor.character.mana, potion.value);
        }
    }

    private static void change(Visitor visitor, long health, short potion)
    {
        var character = visitor.character;
        character.wounds = Math.Clamp(character.wounds - health, 0, character.health);
        tell(visitor, potion, Health, character.health, character.health - character.wounds, health);
    }

    private static void tell(Visitor visitor, short potion, int kind, long most, long left, long change) => visitor.zone.tell(USE_POTION, w =>
    {
        w.writeByte(ActorKind.Person);
        w.writeShort(visitor.character.id);
        w.writeShort(potion);
        w.writeByte(kind);
        w.writeLong(most);
        w.writeLong(left);
        w.writeLong(change);
    });
}
