using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Voyages;

/// <summary>Lets passengers of the ferry pay for a faster crossing, and go ashore at its end.</summary>
internal static class FerryFeature
{
    private const int Faster = 2, Price = 2;

    /// <summary>What a client calls the voyage from each harbour, and where that leads.</summary>
    private static readonly Dictionary<short, (int voyage, short goal)> voyages = new() { [19] = (1, 67), [67] = (3, 19) };

    public static void register(GameServer server) => server.onMap(USE_SHIP, static (visitor, r) =>
    {
        var request = r.readByte();
        if (!visitor.isSailing || !voyages.TryGetValue(visitor.zone.map.id, out var course))
        {
            return;
        }

        if (request == Faster)
        {
            hurry(visitor);
        }
        else if (request == course.voyage)
        {
            // Whatever became of a passenger meanwhile, the ship arrives.
            var shore = visitor.player.server.world.maps[course.goal];
            TravelFeature.go(visitor.player, visitor.character, shore, shore.start[0], shore.start[1], isTeleport: true);
        }
    });

    private static void hurry(Visitor visitor)
    {
        var bag = visitor.character.bag;
        if (!visitor.isHurried)
        {
            if (bag.gems < Price)
            {
                visitor.player.notice("Bạn không đủ ngọc.");
                return;
            }

            visitor.isHurried = true;
            bag.gems -= Price;
            bag.showHead(visitor.player);
        }

        visitor.send(USE_SHIP, w =>
        {
            w.writeByte(Faster);
            w.writeShort(0);
        });
    }
}
