using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>The monsters of every zone: they wander by themselves, fall, and come back after a while.</summary>
internal static class MonsterFeature
{
    private const int Pace = 20, Lifetime = 3600_000;

    public static void register(GameServer server)
    {
        foreach (var zone in server.world.zones)
        {
            zone.monsters.AddRange(
                from spawn in zone.map.monsters
                join kind in server.world.creatures.monsters on spawn.kind equals kind.id
                from tile in spawn.at
                select new Monster(server.world.newId(), kind, spawn, new Walk([tile, .. spawn.route ?? []], Pace)));
        }

        server.onMap(MONSTER_INFO, describe);
        server.arrived += visitor => Place.show(visitor, [.. visitor.zone.monsters.Select(placeOf)]);
        server.every(Walk.step, () => live(server.world));
    }

    /// <summary>Brings a monster down before everyone's eyes.</summary>
    public static void fall(Zone zone, Monster monster)
    {
        monster.fall();
        zone.tell(MONSTER_INFO, w => write(w, monster));
    }

    /// <summary>Lets a monster come for one player, in front of them, or some tiles to the right, where it stays and lets itself be hit.</summary>
    public static Monster come(Visitor visitor, short kind, bool isChallenge, int distance = 0)
    {
        var world = visitor.player.server.world;
        int column = visitor.character.x / GameMap.TileSize, row = visitor.character.y / GameMap.TileSize;
        int[] tile = distance > 0 ? [column + distance, row] : [column + 2, Math.Min(visitor.zone.map.height - 2, row + 3)];
        var monster = new Monster(world.newId(), Array.Find(world.creatures.monsters, entry => entry.id == kind)!,
            new Spawn(kind, [tile], route: distance > 0 ? [] : null, isChallenge: isChallenge, isDummy: distance > 0), new Walk([tile], Pace));
        visitor.zone.monsters.Add(monster);
        Place.show(visitor, [placeOf(monster)]);
        return monster;
    }

    private static void live(GameWorld world)
    {
        foreach (var zone in world.zones)
        {
            foreach (var monster in zone.monsters)
            {
                if (monster.rise(Walk.step) && monster.spawn.isBoss)
                {
                    replace(world, zone, monster);
                }

                if (monster.walk.goOn())
                {
                    placeOf(monster).show(zone);
                }
            }
        }
    }

    /// <summary>Clients bring back everyone but a boss: that is another one to them.</summary>
    private static void replace(GameWorld world, Zone zone, Monster boss)
    {
        zone.tell(REMOVE_ACTOR, w =>
        {
            w.writeByte(ActorKind.Monster);
            w.writeShort(boss.id);
        });
        boss.id = world.newId();
        placeOf(boss).show(zone);
    }

    private static Place placeOf(Monster monster) => new(ActorKind.Monster, monster.id, monster.walk.x, monster.walk.y, monster.kind.id);

    private static void describe(Visitor visitor, myReader r)
    {
        var id = r.readShort();
        if (visitor.zone.monsters.Find(monster => monster.id == id) is { } found)
        {
            visitor.send(MONSTER_INFO, w => write(w, found));
        }
    }

    private static void write(myWriter w, Monster monster)
    {
        var kind = monster.kind;
        w.writeShort(monster.id);
        w.writeByte(kind.level);
        w.writeShort(monster.walk.x);
        w.writeShort(monster.walk.y);
        w.writeLong(monster.health);
        w.writeLong(kind.health);
        w.writeByte(kind.skill);
        w.writeInt(monster.state);
        if (monster.spawn.isChallenge)
        {
            w.writeUTF("");
        }

        // In no clan.
        w.writeShort(-1);
        if (kind.move == MonsterMoves.Quest)
        {
            w.writeUTF(kind.name);
        }

        w.writeBoolean(monster.spawn.route != null);
        w.writeByte(kind.speed);
        w.writeByte(0);
        w.writeUTF(monster.spawn.owner);
        // Somebody's fire burns for a while; the name is of plain colour.
        w.writeLong(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() + Lifetime);
        w.writeByte(0);
    }
}
