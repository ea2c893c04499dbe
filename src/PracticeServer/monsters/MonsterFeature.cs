using Vardeen.PracticeServer.Fights;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>The monsters of every zone: they wander by themselves, fall, and come back after a while.</summary>
internal static class MonsterFeature
{
    private const int Pace = 20, Lifetime = 3600_000;
    private const int Leaps = 1;

    /// <summary>How long a client takes at most to see by itself that a quest's monster gets up.</summary>
    private static readonly TimeSpan opening = TimeSpan.FromSeconds(1);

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
        server.arrived += show;
        server.every(Walk.step, () => live(server));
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
        Place.show(visitor, [homeOf(monster)]);
        return monster;
    }

    /// <summary>
    /// Shows a newcomer every monster. A client takes the place where it sees one first for its home, so whoever is away from
    /// there leaps to where it is; who is led goes on from where it is.
    /// </summary>
    private static void show(Visitor visitor)
    {
        var monsters = visitor.zone.monsters.FindAll(static monster => !(monster.isDown && monster.kind.isEscorted));
        Place.show(visitor, [.. monsters.SelectMany(static monster =>
            monster.spawn.route == null ? [homeOf(monster)] : new[] { homeOf(monster) with { x = monster.x, y = monster.y }, homeOf(monster) })]);
        foreach (var monster in monsters.Where(static monster => monster is { isDown: false, isRoaming: true } && (monster.x, monster.y) != (monster.walk.x, monster.walk.y)))
        {
            visitor.send(MONSTER_DETONATE, w =>
            {
                w.writeByte(Leaps);
                w.writeByte(ActorKind.Monster);
                w.writeShort(monster.id);
                w.writeShort(monster.x);
                w.writeShort(monster.y);
                // Nothing flashes.
                w.write([-1, 0, -1, 0, 0, 0]);
            });
        }
    }

    private static void live(GameServer server)
    {
        foreach (var zone in server.world.zones)
        {
            foreach (var monster in zone.monsters)
            {
                if (monster.isDown)
                {
                    if (monster.rise(Walk.step))
                    {
                        showRisen(server, zone, monster);
                    }

                    continue;
                }

                var isLetGo = monster.hasLostEnemy(zone);
                if (isLetGo)
                {
                    monster.enemy = null;
                    StrikeBackFeature.finish(zone, monster);
                }

                monster.goOn(zone.terrain);
                if (monster.enemy == null && (monster.walk.goOn() || (isLetGo && monster.spawn.route != null)))
                {
                    homeOf(monster).show(zone);
                }
            }
        }
    }

    /// <summary>Clients let a fallen monster get up when its attack ends. One of a quest opens up more nicely by itself, for those who saw it fall.</summary>
    private static void showRisen(GameServer server, Zone zone, Monster monster)
    {
        if (monster.isReplaced)
        {
            replace(server.world, zone, monster);
        }
        else if (monster.kind.move == MonsterMoves.Quest)
        {
            server.after(opening, () =>
            {
                if (!monster.isDown)
                {
                    StrikeBackFeature.finish(zone, monster);
                }
            });
        }
        else
        {
            StrikeBackFeature.finish(zone, monster);
        }
    }

    /// <summary>What clients have taken away comes as another one.</summary>
    private static void replace(GameWorld world, Zone zone, Monster monster)
    {
        remove(zone, monster);
        monster.id = world.newId();
        homeOf(monster).show(zone);
    }

    public static void remove(Zone zone, Monster monster) => zone.tell(REMOVE_ACTOR, w =>
    {
        w.writeByte(ActorKind.Monster);
        w.writeShort(monster.id);
    });

    private static Place homeOf(Monster monster) => new(ActorKind.Monster, monster.id, monster.walk.x, monster.walk.y, monster.kind.id);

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
