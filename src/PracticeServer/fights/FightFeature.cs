using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.DailyQuests;
using Vardeen.PracticeServer.Drops;
using Vardeen.PracticeServer.Forms;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Pets;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Fights;

/// <summary>Attacks of characters on monsters and on each other, and what a killed monster leaves.</summary>
internal static class FightFeature
{
    private const int MostTargets = 12, LastSide = 10;
    private static readonly TimeSpan answer = TimeSpan.FromSeconds(1.3), recovery = TimeSpan.FromSeconds(10);

    public static void register(GameServer server)
    {
        server.onMap(FIRE_MONSTER, (visitor, r) => strikeMonsters(visitor, r.readByte(), readTargets(r)));
        server.onMap(FIRE_PK, (visitor, r) => strikePeople(visitor, r.readByte(), readTargets(r)));
        server.onMap(PK, (visitor, r) => take(visitor, r.readByte()));
        server.onWord("may", (visitor, numbers) => visitor.character.luck = (sbyte)numbers.FirstOrDefault(), (0, Blow.Reflection));
        server.onWord("phe", (visitor, numbers) => take(visitor, (sbyte)numbers.FirstOrDefault()), (-1, LastSide));
        server.onWord("truyna", (visitor, _) => hunt(server, visitor));
        server.onWord("lencap", (visitor, _) => Growth.learn(visitor, visitor.character.level, isEnough: true));
    }

    /// <summary>Lets a character hit monsters, before everyone's eyes. True if the first of them fell.</summary>
    public static bool strike(GameWorld world, Zone zone, Character attacker, sbyte skill, Monster[] targets)
    {
        var known = world.skillOf(attacker.clazz, skill);
        tell(zone, FIRE_MONSTER, attacker, skill, [.. targets.Select(monster => Blow.on(monster, attacker, known))]);
        return targets[0].isDown;
    }

    public static void tellDeath(Zone zone, Character killer, Monster monster)
    {
        zone.tell(DIE_MONSTER, w =>
        {
            w.writeShort(killer.id);
            w.writeShort(monster.id);
        });
        if (monster.kind.isEscorted)
        {
            // Clients know no death of theirs.
            MonsterFeature.remove(zone, monster);
        }
    }

    public static void tellDeath(Zone zone, Character victim, int killer, sbyte kind) => zone.tell(DIE_PLAYER, w =>
    {
        w.writeShort(victim.id);
        w.writeShort(killer);
        w.writeShort(0);
        w.writeByte(kind);
    });

    /// <summary>A monster falls by a player. Clients take some away then, so what it leaves comes first.</summary>
    public static void bringDown(Visitor killer, Monster prey)
    {
        // A pet may strike for somebody who leaves meanwhile.
        if (killer.zone.visitors.Contains(killer))
        {
            reward(killer, prey);
        }

        tellDeath(killer.zone, killer.character, prey);
    }

    /// <summary>What a killed monster is good for: experience, and something to pick up.</summary>
    public static void reward(Visitor killer, Monster prey)
    {
        var world = killer.player.server.world;
        var loot = Random.Shared.GetItems(world.creatures.loot, 1)[0];
        DropFeature.drop(killer, world.items.pieces.counterpartOf(loot, killer.character.clazz), prey);
        if (prey.kind.trophy is { } trophy)
        {
            DropFeature.drop(killer, Thing.questItem(trophy), prey);
        }

        if (prey.spawn.isBoss)
        {
            FormFeature.findFragments(killer);
        }

        Growth.learn(killer, prey.kind.level);
        DailyQuestFeature.killed(killer, prey);
        killer.character.honours = killer.character.honours with { kills = killer.character.honours.kills + 1 };
    }

    private static short[] readTargets(myReader r) => r.readAll(Math.Min(r.readByte(), (sbyte)MostTargets), static r => r.readShort());

    // Whom a player can reach, the client knows: it leads the monsters, and shows others on their way.
    public static void strikeMonsters(Visitor visitor, sbyte skill, short[] ids)
    {
        var (zone, character) = (visitor.zone, visitor.character);
        var targets = zone.monsters.Where(monster => !monster.isDown && ids.Contains((short)monster.id)).ToArray();
        spend(visitor, skill);
        if (character.isDead || targets.Length == 0)
        {
            HealthFeature.tellMana(zone, character);
            return;
        }

        Array.ForEach(targets, monster => monster.turnOn(character));
        strike(visitor.player.server.world, zone, character, skill, targets);
        foreach (var monster in targets.Where(static monster => monster.isDown))
        {
            bringDown(visitor, monster);
        }

        PetHunt.help(visitor, targets[0]);
    }

    private static void strikePeople(Visitor visitor, sbyte skill, short[] ids)
    {
        var (zone, character) = (visitor.zone, visitor.character);
        var targets = zone.people.Where(other => other != character && !other.isDead && ids.Contains((short)other.id)).ToArray();
        spend(visitor, skill);
        if (character.isDead || targets.Length == 0 || zone.map.isVillage)
        {
            HealthFeature.tellMana(zone, character);
            return;
        }

        strike(visitor.player.server, zone, character, skill, targets);
        foreach (var bot in targets.OfType<Bot>().Where(bot => !bot.isDead))
        {
            bot.turnOn(character);
            visitor.player.server.after(answer, () => strikeBack(visitor, bot));
        }
    }

    private static void strike(GameServer server, Zone zone, Character attacker, sbyte skill, Character[] targets)
    {
        var known = server.world.skillOf(attacker.clazz, skill);
        var blows = Array.ConvertAll(targets, target => Blow.on(target, attacker, known));
        tell(zone, FIRE_PK, attacker, skill, blows);
        foreach (var target in targets.Where((_, place) => blows[place].extra == Blow.DrainMana))
        {
            HealthFeature.tellMana(zone, target);
        }

        foreach (var victim in targets.Where(target => target.isDead))
        {
            tellDeath(zone, victim, attacker.id, ActorKind.Person);
            if (victim is Bot)
            {
                server.after(recovery, () => HealthFeature.revive(zone, victim));
            }
        }
    }

    /// <summary>One of the server's own players hits whom they fight, if both still can and are near enough.</summary>
    public static bool strikeBack(Visitor visitor, Bot bot)
    {
        var canStrike = !bot.isDead && !visitor.character.isDead && visitor.zone.visitors.Contains(visitor) && bot.reaches(visitor.character);
        if (canStrike)
        {
            var server = visitor.player.server;
            strike(server, visitor.zone, bot, bot.someSkill(server.world, server.millis), [visitor.character]);
        }

        return canStrike;
    }

    /// <summary>The player fights for a side, or against everyone, from now on.</summary>
    public static void take(Visitor visitor, sbyte side) => take(visitor.zone, visitor.character, side, visitor.player);

    /// <summary>The same for anybody. Their player, if there is one, hears of it on the way to a map too.</summary>
    public static void take(Zone zone, Character character, sbyte side, PlayerSession? player)
    {
        character.side = side;
        zone.tell(PK, write, but: character);
        player?.send(PK, w =>
        {
            write(w);
            w.writeShort(0);
        });

        void write(myWriter w)
        {
            w.writeShort(character.id);
            w.writeByte(side);
        }
    }

    /// <summary>One of the server's players is wanted, and the player may hunt them.</summary>
    private static void hunt(GameServer server, Visitor visitor)
    {
        const sbyte hunter = 10;
        take(visitor, hunter);
        visitor.send(LIST_PLAYER_PK, w =>
        {
            w.writeByte(1);
            w.writeShort(server.someBot(visitor).id);
        });
    }

    private static void tell(Zone zone, sbyte command, Character attacker, sbyte skill, Blow[] blows) => zone.tell(command, w =>
    {
        w.writeShort(attacker.id);
        w.writeByte(skill);
        w.writeByte(blows.Length);
        Array.ForEach(blows, blow => blow.write(w));
        w.writeLong(attacker.life.health);
        w.writeLong(attacker.life.mana);
        // No second number.
        w.writeByte(0);
        w.writeLong(0);
    });

    /// <summary>Takes the mana of a skill, whether anybody is still there to be hit or not.</summary>
    private static void spend(Visitor visitor, sbyte skill)
    {
        var character = visitor.character;
        if (visitor.player.server.world.skillOf(character.clazz, skill) is { } known)
        {
            character.life.spend(known.manaAt(Math.Max(1, SheetFeature.levelOf(known, character))));
        }
    }
}
