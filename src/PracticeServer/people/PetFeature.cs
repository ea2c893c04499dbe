/*
 * Gives a character one pet, kept as an index into the world's pet table with -1 for none, and
 * lets it strike monsters. A typed word sets the index and has the person shown anew; write and
 * writeWorn describe the pet inside other messages. Blows come from help, by chance and after a
 * delay, or at once from a typed word. Both ways end in strike, which tells the zone and puts off
 * death and reward until the blow has flown.
 */
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Monsters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.People;

/// <summary>Pets: they go with their owners, and help them hunt.</summary>
internal static class PetFeature
{
    private const int Slot = 5, Strength = 12, HelpChance = 2;
    private const short Grown = 100;

    /// <summary>How each pet strikes, as clients know it: by owl, bat, teeth, poison, ice, fire, eagle and machines.</summary>
    private static readonly sbyte[] blows = [0, 1, 2, 10, 2, 5, 11, 2];
    private static readonly TimeSpan afterOwner = TimeSpan.FromSeconds(0.8), flight = TimeSpan.FromSeconds(1.5);

    public static void register(GameServer server)
    {
        // Without a number the default -1 takes the pet away.
        server.onWord("thucung", (visitor, numbers) => give(server.world, visitor, numbers.FirstOrDefault((short)-1)));
        server.onWord("thudanh", (visitor, numbers) => strikeNearest(visitor, (sbyte)numbers.FirstOrDefault()));
    }

    /// <summary>Now and then a pet strikes what its owner has struck.</summary>
    public static void help(Visitor owner, Monster prey)
    {
        // Next(2) gives 0 or 1, so a pet helps about every second time.
        if (owner.character.pet >= 0 && Random.Shared.Next(HelpChance) == 0)
        {
            owner.player.server.after(afterOwner, () => strike(owner, prey, blows[owner.character.pet]));
        }
    }

    /// <summary>The pet on the map, as others are told of it.</summary>
    public static void write(myWriter w, GameWorld world, Character owner)
    {
        if (petOf(world, owner) is not { } pet)
        {
            // Without a pet the entry is this single byte; icon, number and frames are written
            // only where there is one.
            w.writeByte(-1);
            return;
        }

        w.writeByte(pet.icon);
        w.writeByte(pet.id);
        w.writeByte(pet.frames);
    }

    /// <summary>The pet among somebody's equipment.</summary>
    public static void writeWorn(myWriter w, GameWorld world, Character owner)
    {
        if (petOf(world, owner) is not { } pet)
        {
            w.writeByte(-1);
            return;
        }

        w.writeByte(Slot);
        w.writeUTF(pet.name);
        w.writeByte(owner.clazz);
        w.writeShort(owner.level);
        w.writeShort(0);
        w.writeByte(pet.icon);
        w.writeByte(pet.id);
        w.writeByte(pet.frames);
        w.writeByte(1);
        // A day old, half grown, with some of each ability, and nothing else to tell.
        w.writeInt(24);
        // Seven shorts go out in this order: 50, 100, 12, 9, 15, 7, 100.
        foreach (var value in (ReadOnlySpan<int>)[Grown / 2, Grown, 12, 9, 15, 7, Grown])
        {
            w.writeShort(value);
        }

        w.writeByte(0);
        w.writeByte(0);
    }

    /// <summary>
    /// An index of -1 or beyond the table gives null, which both writers take as no pet.
    /// </summary>
    private static PetEntry? petOf(GameWorld world, Character owner) => world.pets.ElementAtOrDefault(owner.pet);

    private static void give(GameWorld world, Visitor visitor, short pet)
    {
        visitor.character.pet = (sbyte)(pet >= 0 && pet < world.pets.Length ? pet : -1);
        PeopleFeature.showAnew(visitor);
    }

    private static void strikeNearest(Visitor visitor, sbyte blow)
    {
        var character = visitor.character;
        // Distance is the sum of both axes: 30 across and 40 down count as 70, nearer than 80
        // straight ahead.
        if (character.pet >= 0 && visitor.zone.monsters.Where(monster => !monster.isDown && monster.kind.isPrey)
            .MinBy(monster => Math.Abs(monster.walk.x - character.x) + Math.Abs(monster.walk.y - character.y)) is { } prey)
        {
            strike(visitor, prey, blow);
        }
    }

    private static void strike(Visitor visitor, Monster prey, sbyte kind)
    {
        var (zone, owner) = (visitor.zone, visitor.character);
        // A blow from help comes late: by then the prey can be down or the owner gone from the
        // zone, and nothing happens.
        if (prey.isDown || !zone.visitors.Contains(visitor))
        {
            return;
        }

        // At level 10 the strength passed on is 22.
        var blow = Blow.on(prey, Strength + owner.level, owner.luck);
        zone.tell(PET_ATTACK, w =>
        {
            w.writeByte(kind);
            w.writeShort(owner.id);
            w.writeByte(ActorKind.Monster);
            w.writeByte(1);
            w.writeShort(blow.target);
            w.writeLong(blow.damage);
            w.writeLong(blow.left);
            w.writeLong(owner.health - owner.wounds);
            w.writeLong(owner.mana - owner.spent);
        });
        // Prey that was already down was turned away above, so only the blow that fells it gets
        // here, and rewards its owner once.
        if (prey.isDown)
        {
            visitor.player.server.after(flight, () =>
            {
                FightFeature.tellDeath(zone, owner, prey);
                FightFeature.reward(visitor, prey);
            });
        }
    }
}
