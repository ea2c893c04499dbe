using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Fights;

/// <summary>Monsters defend themselves against whoever hit them last.</summary>
internal static class StrikeBackFeature
{
    private const int NewAttack = 1, Finish = 0, StrongSkills = 32, AllSkills = 67;
    private const short NearRange = 40, FarRange = 110, BossRange = 160;

    /// <summary>How much further than its skill reaches a monster gets while it strikes.</summary>
    private const int Lunge = 20;

    private static readonly TimeSpan step = TimeSpan.FromSeconds(1.8), aim = TimeSpan.FromSeconds(0.7);

    public static void register(GameServer server)
    {
        server.arrived += visitor => visitor.send(MONSTER_SKILL_INFO, writeRanges);
        server.every(step, () =>
        {
            foreach (var zone in server.world.zones.Where(zone => zone.visitors.Count > 0))
            {
                foreach (var monster in zone.monsters.Where(static monster => monster is { isDown: false, enemy: not null, spawn.isDummy: false } && isInReach(monster)))
                {
                    strike(server, zone, monster, monster.kind.skill);
                }
            }
        });
        server.onWord("quai", (visitor, numbers) => rouse(server, visitor, (sbyte)numbers.FirstOrDefault()), (0, AllSkills - 1));
    }

    /// <summary>Whether a monster can strike its enemy from where it is. At its first blow clients let it run up.</summary>
    private static bool isInReach(Monster monster) =>
        monster.distanceTo(monster.enemy!) <= (monster is { isRoaming: true, isChasing: false } ? Monster.Charge : rangeOf(monster.kind.skill) + Lunge);

    /// <summary>Lets the nearest monster use any skill on the player.</summary>
    private static void rouse(GameServer server, Visitor visitor, sbyte skill)
    {
        if (visitor.zone.nearestTo(visitor.character, static _ => true) is { } monster)
        {
            monster.enemy = visitor.character;
            strike(server, visitor.zone, monster, skill);
        }
    }

    /// <summary>
    /// Tells that a monster's attack is over: it strikes if it still has to, and goes its way. Clients let a fallen one get up
    /// for it, so it must stand.
    /// </summary>
    public static void finish(Zone zone, Monster monster) => zone.tell(MONSTER_FIRE, w =>
    {
        w.writeByte(Finish);
        w.writeShort(monster.id);
    });

    private static void strike(GameServer server, Zone zone, Monster monster, sbyte skill)
    {
        var enemy = monster.enemy!;
        if (monster.hasLostEnemy(zone))
        {
            return;
        }

        monster.isChasing = true;
        var blow = Blow.on(enemy, monster);
        zone.tell(MONSTER_FIRE, w =>
        {
            w.writeByte(NewAttack);
            w.writeShort(monster.id);
            w.writeLong(monster.health);
            w.writeByte(ActorKind.Person);
            w.writeByte(1);
            blow.write(w, skill);
        });
        if (blow.extra == Blow.DrainMana)
        {
            HealthFeature.tellMana(zone, enemy);
        }

        if (enemy.isDead)
        {
            FightFeature.tellDeath(zone, enemy, monster.id, ActorKind.Monster);
        }
        else if (!monster.isRoaming)
        {
            // Clients don't let it walk up by itself. It may have fallen, or let go, while it aims.
            server.after(aim, () =>
            {
                if (monster.enemy == enemy)
                {
                    finish(zone, monster);
                }
            });
        }
    }

    private static short rangeOf(int skill) => skill >= StrongSkills ? BossRange : skill >= MonsterEntry.FirstShot ? FarRange : NearRange;

    private static void writeRanges(myWriter w)
    {
        w.writeByte(AllSkills);
        for (var skill = 0; skill < AllSkills; skill++)
        {
            w.writeByte(skill);
            w.writeByte(0);
            w.writeShort(rangeOf(skill));
        }
    }
}
