/*
 * Keeps which horse a character rides, as a number with -1 for none, and shows it to the zone. A
 * horse from the bag goes through mount, which takes it out of there; a typed word and the
 * client's own message go straight to ride. Changes pass through ride, which checks, stores and
 * shows in that order, while greet repeats the state on arrival.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Horses. Each is good for one ride: whoever gets off loses it, as clients say.</summary>
internal static class MountFeature
{
    /// <summary>The only one from which nobody can fight.</summary>
    public const sbyte Brown = 0;

    public static void register(GameServer server)
    {
        // Whatever the message holds, it gets the rider off.
        server.onMap(USE_MOUNT, static (visitor, _) => ride(visitor, -1));
        // Without a number the default is -1, so the bare word gets the rider off too.
        server.onWord("ngua", (visitor, numbers) => ride(visitor, (sbyte)numbers.FirstOrDefault((short)-1)), (-1, server.world.creatures.mounts.speeds.Length - 1));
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

    public static void mount(Visitor visitor, PotionEntry horse)
    {
        var character = visitor.character;
        if (character.mount >= 0)
        {
            visitor.player.notice("Bạn đang cưỡi ngựa. Hãy xuống ngựa trước.");
        }
        else if (!character.isDead)
        {
            character.bag.put(visitor.player, Thing.potion(horse.id), -1);
            ride(visitor, (sbyte)horse.value);
        }
    }

    /// <summary>
    /// The dead keep the mount they had. With three speeds, -1 to 2 pass and 3 is ignored.
    /// </summary>
    private static void ride(Visitor visitor, sbyte mount)
    {
        if (!visitor.character.isDead && mount >= -1 && mount < visitor.player.server.world.creatures.mounts.speeds.Length)
        {
            visitor.character.mount = mount;
            show(visitor);
        }
    }
}
