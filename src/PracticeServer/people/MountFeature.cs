using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Horses: mounted, and left again.</summary>
internal static class MountFeature
{
    public static void register(GameServer server)
    {
        server.onMap(USE_MOUNT, (visitor, r) => ride(visitor, r.readByte()));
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

    public static void ride(Visitor visitor, sbyte mount)
    {
        if (!visitor.character.isDead && mount >= -1 && mount < visitor.player.server.world.creatures.mounts.speeds.Length)
        {
            visitor.character.mount = mount;
            show(visitor);
        }
    }
}
