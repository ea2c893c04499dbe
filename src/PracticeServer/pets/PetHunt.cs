using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Pets;

/// <summary>Pets: they go with their owners, and help them hunt.</summary>
internal static class PetHunt
{
    private const int Frames = 3, HelpChance = 2, LastBlow = 12;

    /// <summary>How each pet strikes, as clients know it: by owl, bat, teeth, poison, ice, fire, eagle and machines.</summary>
    private static readonly sbyte[] blows = [0, 1, 2, 10, 2, 5, 11, 2];
    private static readonly TimeSpan afterOwner = TimeSpan.FromSeconds(0.8), flight = TimeSpan.FromSeconds(1.5);

    public static void register(GameServer server)
    {
        server.onWord("thucung", (visitor, numbers) => give(server.world, visitor, numbers.FirstOrDefault((short)-1)), (0, server.world.pets.Length - 1));
        server.onWord("thudanh", (visitor, numbers) => strikeNearest(visitor, (sbyte)numbers.FirstOrDefault()), (0, LastBlow));
    }

    /// <summary>Now and then a pet strikes what its owner has struck.</summary>
    public static void help(Visitor owner, Monster prey)
    {
        if (owner.character.pet is { } pet && Random.Shared.Next(HelpChance) == 0)
        {
            owner.player.server.after(afterOwner, () => strike(owner, prey, blows[pet.icon]));
        }
    }

    /// <summary>The pet on the map, as others are told of it.</summary>
    public static void write(myWriter w, Character owner)
    {
        w.writeByte(owner.pet?.icon ?? -1);
        if (owner.pet is { } pet)
        {
            w.writeByte(pet.icon);
            w.writeByte(Frames);
        }
    }

    private static void give(GameWorld world, Visitor visitor, short pet)
    {
        var character = visitor.character;
        var given = world.pets.ElementAtOrDefault(pet)?.make();
        // Whoever has it already keeps the one that has grown.
        PetFeature.lead(visitor, character.pets.Append(character.pet).FirstOrDefault(own => own?.id == given?.id) ?? given);
        PeopleFeature.showAnew(visitor);
    }

    private static void strikeNearest(Visitor visitor, sbyte blow)
    {
        if (visitor.character.pet != null && visitor.zone.nearestTo(visitor.character, static monster => monster.kind.isPrey) is { } prey)
        {
            strike(visitor, prey, blow);
        }
    }

    private static void strike(Visitor visitor, Monster prey, sbyte kind)
    {
        var (zone, owner) = (visitor.zone, visitor.character);
        if (prey.isDown || !zone.visitors.Contains(visitor) || owner.pet is not { } pet)
        {
            return;
        }

        var damage = Random.Shared.Next(pet.bite.least, pet.bite.most + 1);
        prey.suffer(damage);
        zone.tell(PET_ATTACK, w =>
        {
            w.writeByte(kind);
            w.writeShort(owner.id);
            w.writeByte(ActorKind.Monster);
            w.writeByte(1);
            w.writeShort(prey.id);
            w.writeLong(damage);
            w.writeLong(prey.health);
            w.writeLong(owner.life.health);
            w.writeLong(owner.life.mana);
        });
        if (prey.isDown)
        {
            visitor.player.server.after(flight, () => FightFeature.bringDown(visitor, prey));
        }
    }
}
