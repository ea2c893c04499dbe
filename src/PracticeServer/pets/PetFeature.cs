/*
 * Looks after the pets a character owns: one may go along in character.pet, the others wait in
 * character.pets. lead moves pets between the two and sends the whole list again; handle serves a
 * client that looks at or fetches a waiting pet, and feed turns a healing potion into growth. The
 * list is also sent on arrival in the pet garden, and tell puts the same header before each of
 * these updates.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Pets;

/// <summary>Lets pets go with their owners, and be fed.</summary>
internal static class PetFeature
{
    private const int Fetch = 0, Look = 2, Worn = 1;
    private const int WholeList = 0, AddOrReplace = 1;
    private const sbyte Category = 9;
    /// <summary>
    /// A pet at growth 20 is full after eight meals; at 95, a meal stops at 100.
    /// </summary>
    private const int Meal = 10;

    public static void register(GameServer server)
    {
        server.onMap(UPDATE_PET_CONTAINER, handle);
        server.onMap(PET_EAT, feed);
        server.arrived += static visitor =>
        {
            if (visitor.zone.map.id == GameWorld.PetGarden)
            {
                show(visitor.player, visitor.character);
            }
        };
    }

    public static void show(PlayerSession player, Character character) => tell(player, WholeList, w =>
    {
        w.writeByte(character.pets.Count);
        character.pets.ForEach(pet => pet.write(w));
    });

    /// <summary>Another pet goes along, or none. The one that did waits at the keeper's.</summary>
    public static void lead(Visitor visitor, Pet? pet)
    {
        var character = visitor.character;
        // The new one leaves the list before the old one enters it, so a pet is in one place or
        // the other. Leading the pet that already goes along adds nothing to the list; null sends
        // it back and leaves nobody beside the owner.
        character.pets.RemoveAll(kept => kept == pet);
        if (character.pet is { } old && old != pet)
        {
            character.pets.Add(old);
        }

        character.pet = pet;
        show(visitor.player, character);
    }

    private static void handle(Visitor visitor, myReader r)
    {
        var (kind, id) = (r.readByte(), r.readShort());
        var (player, character) = (visitor.player, visitor.character);
        // Just the waiting pets are searched, so fetching the one that goes along does nothing.
        if (character.pets.Find(pet => pet.id == id) is not { } found)
        {
            return;
        }

        if (kind == Look)
        {
            tell(player, AddOrReplace, found.write);
        }
        else if (kind == Fetch)
        {
            lead(visitor, found);
            // lead has told the owner alone; the zone still has to hear of the new companion.
            visitor.zone.tell(CHAR_WEARING, w => SheetFeature.writeClothes(w, player.server.world, character));
        }
    }

    /// <summary>Whatever heals people feeds pets, at their keeper's and on the way.</summary>
    private static void feed(Visitor visitor, myReader r)
    {
        var (id, food, category) = (r.readShort(), r.readShort(), r.readByte());
        var isWorn = r.readByte() == Worn;
        var (player, character) = (visitor.player, visitor.character);
        // For a worn pet the id is not looked at.
        if ((isWorn ? character.pet : character.pets.Find(pet => pet.id == id)) is not { } hungry)
        {
            return;
        }

        if (category != ActorKind.Potion || character.bag.find(category, food) is not { } meal
            || Array.Find(player.server.world.items.potions, potion => potion.id == food) is not { type: PotionEntry.Health })
        {
            player.notice("Thú nuôi không ăn thứ này.");
            return;
        }

        // Checked before the bag is touched, so that a full pet costs no potion.
        if (hungry.isFull)
        {
            player.notice("Thú nuôi đã no.");
            return;
        }

        character.bag.put(player, meal, -1);
        hungry.eat(Meal);
        if (isWorn)
        {
            SheetFeature.clothes(player, character);
        }
        else
        {
            tell(player, AddOrReplace, hungry.write);
        }
    }

    private static void tell(PlayerSession player, int action, Action<myWriter> write) => player.send(UPDATE_PET_CONTAINER, w =>
    {
        w.writeByte(0);
        w.writeByte(action);
        w.writeByte(Category);
        w.writeByte(Category);
        write(w);
    });
}
