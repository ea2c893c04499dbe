/*
 * Changes the horse a character rides, on two commands: USE_MOUNT names the horse itself,
 * USE_POTION a potion that may stand for one. Both ways end in ride, which checks and stores the
 * number, and then show tells the rider and those who see the character. Other potions are taken
 * from the character's count here and passed on to SheetFeature.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.World;

/// <summary>Horses: mounted from the bag like a potion, and left again.</summary>
internal static class MountFeature
{
    public static void register(GameServer server)
    {
        server.on(USE_MOUNT, (player, r) => ride(player, r.readByte()));
        server.on(USE_POTION, drink);
    }

    /// <summary>Tells the player and everyone near what the character rides.</summary>
    public static void show(PlayerSession player, Character character)
    {
        foreach (var witness in player.server.online.Where(other => other == player || NeighbourFeature.sees(other, character)))
        {
            witness.send(USE_MOUNT, w =>
            {
                w.writeByte(0);
                w.writeByte(character.mount);
                w.writeShort(character.id);
            });
        }
    }

    private static void ride(PlayerSession player, sbyte mount)
    {
        // With five speeds, -1 to 4 pass, where -1 means no horse; any other number changes
        // nothing and gets no answer.
        if (player.character is { } character && mount >= -1 && mount < player.server.world.creatures.mounts.speeds.Length)
        {
            character.mount = mount;
            show(player, character);
        }
    }

    private static void drink(PlayerSession player, myReader r)
    {
        var id = r.readShort();
        if (player.character is not { } character || character.potions.GetValueOrDefault(id) <= 0
            || Array.Find(player.server.world.items.potions, potion => potion.id == id) is not { } used)
        {
            return;
        }

        if (used.type == PotionEntry.Mount)
        {
            ride(player, (sbyte)used.value);
            return;
        }

        // A horse has returned above and keeps its count. Here the count is at least 1, so it
        // can't fall below zero.
        character.potions[id]--;
        SheetFeature.potion(player, character, id);
    }
}
