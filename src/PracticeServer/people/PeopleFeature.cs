/*
 * Tells the players of a zone about one another. On arrival the newcomer gets the places of those
 * present, and they get the newcomer's; a client that asks about an id gets the full description
 * from writePerson. The same description goes out unasked through changed when somebody looks
 * different, and showAnew sends the clothes to the zone before it. Leaving is told by id alone.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Stalls;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Who else is on a map: the other players.</summary>
internal static class PeopleFeature
{
    private const sbyte Clothes = 0, Trousers = 1, Looks = 12;

    public static void register(GameServer server)
    {
        server.onMap(CHAR_INFO, describe);
        // A missing number gives look 0; looks run from 0 to 11.
        server.onWord("ao", (visitor, numbers) => dress(server.world, visitor, (sbyte)numbers.FirstOrDefault()), (0, Looks - 1));
        server.arrived += appear;
        server.left += vanish;
    }

    /// <summary>Shows the others where someone of the zone is now.</summary>
    public static void moved(Zone zone, Character character) => placeOf(character).show(zone, but: character);

    /// <summary>Shows the others how somebody looks now.</summary>
    public static void changed(Visitor visitor)
    {
        // Notes the sheet as shown before the others are told. The overload below has no visitor,
        // and leaves that note alone.
        visitor.shownSheet = visitor.character.sheet;
        changed(visitor.player.server.world, visitor.zone, visitor.character);
    }

    public static void changed(GameWorld world, Zone zone, Character character) => zone.tell(CHAR_INFO, w => writePerson(w, world, character), but: character);

    public static Place placeOf(Character character) => new(ActorKind.Person, character.id, character.x, character.y);

    /// <summary>Puts someone into other clothes, before everyone's eyes.</summary>
    private static void dress(GameWorld world, Visitor visitor, sbyte look)
    {
        // Both pieces get the same number, so look 3 means clothes 3 and trousers 3. Nobody is
        // told until both are on.
        foreach (var kind in (short[])[Clothes, Trousers])
        {
            var piece = new Thing(ActorKind.Equipment, kind, look);
            visitor.character.wardrobe.wear(piece, Wardrobe.placeOf(world.items, piece, 0));
        }

        showAnew(visitor);
    }

    /// <summary>Shows everyone what has changed about somebody's clothes and pet.</summary>
    public static void showAnew(Visitor visitor)
    {
        var world = visitor.player.server.world;
        // Two messages are needed, because the description sent by changed leaves out the person
        // it is about.
        visitor.zone.tell(CHAR_WEARING, w => SheetFeature.writeClothes(w, world, visitor.character));
        changed(visitor);
    }

    private static void appear(Visitor visitor)
    {
        // The newcomer is filtered out, so that nobody is shown to themselves as another person.
        Place.show(visitor, [.. visitor.zone.people.Where(other => other != visitor.character).Select(placeOf)]);
        moved(visitor.zone, visitor.character);
    }

    private static void vanish(Visitor visitor) => visitor.zone.tell(PLAYER_EXIT, w => w.writeShort(visitor.character.id));

    private static void describe(Visitor visitor, myReader r)
    {
        var id = r.readShort();
        // Searches the asker's own zone; an id that is no longer there gets no answer.
        if (visitor.zone.people.FirstOrDefault(person => person.id == id) is { } found)
        {
            visitor.send(CHAR_INFO, w => writePerson(w, visitor.player.server.world, found));
            StallFeature.showSign(visitor, found);
        }
    }

    /// <summary>
    /// The order and widths written here are the format of the message. Answers and unasked news
    /// share it, so a change alters both.
    /// </summary>
    private static void writePerson(myWriter w, GameWorld world, Character character)
    {
        w.writeShort(character.id);
        w.writeUTF(character.name);
        w.writeShort(character.x);
        w.writeShort(character.y);
        w.writeByte(character.clazz);
        w.writeByte(character.villager);
        w.writeByte(character.head);
        w.writeByte(character.eye);
        w.writeByte(character.hair);
        w.writeShort(character.level);
        w.writeLong(character.life.health);
        w.writeLong(character.life.most);
        w.writeByte(character.side);
        w.writeShort(0);
        // The count must match the loop: two worn pieces give 2, then twice a kind, a look, a zero
        // and a glint.
        w.writeByte(character.worn.Count);
        foreach (var (kind, look) in character.worn)
        {
            w.writeByte(kind);
            w.writeByte(look);
            w.writeByte(0);
            w.writeShort(SheetFeature.glintOf(character, kind));
        }

        SheetFeature.writeClan(w, character.clan);
        PetHunt.write(w, character);
        // No fashion.
        w.writeByte(0);
        w.writeShort(character.form);
        w.writeByte(character.mount);
        w.writeBoolean(false);
        // Others can be chosen, but not fought.
        w.writeByte(1);
        w.writeByte(0);
        character.fashion.write(w);
        SheetFeature.writeRanks(w, character, character.sheet.power);
    }
}
