using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Effects;

/// <summary>Effects whose pictures only the server has: on the map, on people, worn, or flying between them.</summary>
internal static class SightFeature
{
    private const int Butterflies = 60, Blessing = 1, Lotus = 165;
    private const int OnMap = 1, InLayers = 2, EndOnMap = 101;
    private const int Loop = 1, Beam = 2, NoSight = -1;
    private const int Tint = 1, Drawn = 7, Explodes = 0, Leaps = 1;

    /// <summary>Stands for the butterflies, so that they can be taken away.</summary>
    private const short Garden = 900;

    private const short Lantern = 21;
    private static readonly TimeSpan fuse = TimeSpan.FromSeconds(0.8);

    public static void register(GameServer server)
    {
        server.onWord("buom", (visitor, numbers) => plant(visitor, isThere: numbers.FirstOrDefault() == 0));
        server.onWord("chucphuc", (visitor, _) => bless(visitor));
        server.onWord("hoasen", (visitor, _) => shoot(server, visitor));
        server.onWord("thoitrang", (visitor, numbers) => dress(visitor, numbers.FirstOrDefault()));
        server.onWord("manhinh", (visitor, numbers) => tint(visitor, isOn: numbers.FirstOrDefault() == 0));
        server.onWord("no", (visitor, numbers) =>
        {
            if (numbers.FirstOrDefault() == 1)
            {
                leap(visitor);
            }
            else
            {
                explode(server, visitor);
            }
        });
    }

    private static void plant(Visitor visitor, bool isThere)
    {
        visitor.zone.tell(LOAD_IMAGE_DATA_AUTO_EFF, w =>
        {
            w.writeByte(EndOnMap);
            w.writeShort(Garden);
        });
        if (!isThere)
        {
            return;
        }

        visitor.zone.tell(LOAD_IMAGE_DATA_AUTO_EFF, w =>
        {
            w.writeByte(OnMap);
            writeEffect(w, Butterflies, blockedWidth: 1, blockedHeight: 1);
            w.writeShort(visitor.character.x + 2 * GameMap.TileSize);
            w.writeShort(visitor.character.y - GameMap.TileSize);
            w.writeByte(Loop);
            w.writeByte(0);
            w.writeShort(Garden);
            w.writeShort(0);
            w.writeByte(ActorKind.Monster);
        });
    }

    private static void bless(Visitor visitor)
    {
        visitor.zone.tell(LOAD_IMAGE_DATA_AUTO_EFF, w =>
        {
            w.writeByte(InLayers);
            writeEffect(w, Blessing);
            w.writeShort(visitor.character.id);
            w.writeByte(ActorKind.Person);
            w.writeByte(0);
            w.writeInt(10_000);
        });
        visitor.zone.tell(FILL_REC_UPDATE_TIME, w =>
        {
            w.writeByte(Drawn);
            w.writeShort(Blessing);
            w.writeShort(visitor.character.x - 3 * GameMap.TileSize);
            w.writeShort(visitor.character.y);
        });
    }

    /// <summary>Another player sends a turning lotus, which heals.</summary>
    private static void shoot(GameServer server, Visitor visitor)
    {
        const int healed = 120;
        visitor.zone.tell(INFO_MI_NUONG, w =>
        {
            w.writeByte(Beam);
            w.writeShort(server.someBot(visitor).id);
            w.writeShort(Lotus);
            w.writeShort(NoSight);
            w.writeShort(Lotus);
            w.writeByte(1);
            w.writeShort(visitor.character.id);
            w.writeInt(healed);
        });
        HealthFeature.healQuietly(visitor.zone, visitor.character, healed);
    }

    /// <summary>Puts on one of the fashions that effects.json names; any other number takes all of them off.</summary>
    private static void dress(Visitor visitor, short fashion)
    {
        if (fashion == 0)
        {
            visitor.character.fashion.takeOff();
        }
        else if (!visitor.character.fashion.put(fashion))
        {
            visitor.notify("Không có thời trang này.");
            return;
        }

        Characters.SheetFeature.values(visitor.player, visitor.character);
    }

    private static void tint(Visitor visitor, bool isOn) => visitor.send(FILL_REC_UPDATE_TIME, w =>
    {
        const int dusk = 0x40201040;
        w.writeByte(isOn ? Tint : 0);
        w.writeInt(isOn ? dusk : 0);
        if (!isOn)
        {
            w.write(new sbyte[8]);
        }
    });

    /// <summary>The next monster is beside the player at one leap.</summary>
    private static void leap(Visitor visitor)
    {
        var character = visitor.character;
        if (visitor.zone.nearestTo(character, static monster => monster.isRoaming) is { } monster)
        {
            (monster.x, monster.y) = ((short)(character.x + GameMap.TileSize), character.y);
            tellBurst(visitor.zone, Leaps, monster.id, monster.x, monster.y);
        }
    }

    /// <summary>A monster comes, runs up to the player and explodes. Clients let only those run that the server leads.</summary>
    private static void explode(GameServer server, Visitor visitor)
    {
        var (zone, character) = (visitor.zone, visitor.character);
        var monster = MonsterFeature.come(visitor, Lantern, isChallenge: false, distance: 5);
        server.after(fuse, () =>
        {
            // It ends at the clients by itself.
            zone.monsters.Remove(monster);
            var goal = new Place(ActorKind.Monster, monster.id, (short)(character.x + GameMap.TileSize), character.y, monster.kind.id);
            goal.show(zone);
            tellBurst(zone, Explodes, monster.id, goal.x, goal.y);
        });
    }

    /// <summary>With a puff where it was and a light where it is, for some seconds each.</summary>
    private static void tellBurst(Zone zone, sbyte how, int monster, short x, short y) => zone.tell(MONSTER_DETONATE, w =>
    {
        w.writeByte(how);
        w.writeByte(ActorKind.Monster);
        w.writeShort(monster);
        w.writeShort(x);
        w.writeShort(y);
        w.write([0, 0, 1, 5, 0, 0]);
    });

    /// <summary>Without frames: the client asks for them, and for the picture.</summary>
    internal static void writeEffect(myWriter w, int id, int blockedWidth = 0, int blockedHeight = 0)
    {
        w.writeShort(0);
        w.writeByte(blockedWidth);
        w.writeByte(blockedHeight);
        w.writeByte(id);
    }
}
