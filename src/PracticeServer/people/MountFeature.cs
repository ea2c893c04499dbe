using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Horses: mounted from the bag like a potion, and left again.</summary>
internal static class MountFeature
{
    public static void register(GameServer server)
    {
        server.onMap(USE_MOUNT, (visitor, r) => ride(visitor, r.readByte()));
        server.onMap(USE_POTION, drink);
        server.onWord("ngua", (visitor, numbers) => ride(visitor, (sbyte)numbers.FirstOrDefault((short)-1)));
        server.arrived += greet;
    }

    private static void greet(Visitor visitor)
    {
        if (visitor.character.mount >= 0)
        {
            show(visitor);
        }
    }

    private static void show(Visitor visitor) => visitor.zone.tell(USE_MOUNT, w =>
    {
        w.writeByte(0);
        w.writeByte(visitor.character.mount);
        w.writeShort(visitor.character.id);
    });

    private static void ride(Visitor visitor, sbyte mount)
    {
        if (mount >= -1 && mount < visitor.player.server.world.creatures.mounts.speeds.Length)
        {
            visitor.character.mount = mount;
            show(visitor);
        }
    }

    private static void drink(Visitor visitor, myReader r)
    {
        var id = r.readShort();
        var (player, character) = (visitor.player, visitor.character);
        if (character.bag.count(Thing.potion(id)) == 0
            || Array.Find(player.server.world.items.potions, potion => potion.id == id) is not { } used)
        {
            return;
        }

        if (used.type == PotionEntry.Mount)
        {
            ride(visitor, (sbyte)used.value);
            return;
        }

        if (used.type == PotionEntry.Box)
        {
            BagFeature.open(visitor, used);
            return;
        }

        HealthFeature.drink(visitor, used);
    }
}
