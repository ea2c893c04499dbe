using Vardeen.Bytes;
using Vardeen.Net;
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.World;
using Vardeen.Records;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Every skill of the four older classes, a critical hit, a level gained, a death and a revival.</summary>
internal static class FightStage
{
    private const short Wolf = 7, Level = 90;
    private const int Slots = 30, Distance = 2;

    private static readonly (string name, sbyte weapon)[] classes = [("kiemsi", 8), ("songkiem", 9), ("phapsu", 11), ("xathu", 10)];

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        for (sbyte clazz = 0; clazz < classes.Length; clazz++)
        {
            showClass(tourist, ground, clazz, classes[clazz].name, classes[clazz].weapon);
        }

        suffer(tourist, ground);
    }

    /// <summary>Plays a master of a class, with each of its skills on a contact sheet.</summary>
    internal static void showClass(Tourist tourist, Ground ground, sbyte clazz, string name, sbyte weapon)
    {
        var world = tourist.server.world;
        var account = world.accounts[name] = new Account { name = name, password = name, records = { [1] = [-1, 0], [2] = [0] } };
        world.add(account, new Character { name = name + "gioi", clazz = clazz, hair = 1, eye = 8, level = Level, worn = new() { [0] = clazz, [1] = clazz, [weapon] = 1 } });
        ground.enter(name, 0, Place.Glade);
        // Others would hunt in the picture.
        tourist.server.inTurn(() => empty(tourist.server.visitors.First()));
        prepare(tourist, ground, 0);
        Thread.Sleep(1000);
        tourist.server.inTurn(() => empty(tourist.server.visitors.First()));
        show(tourist, ground, name);
    }

    private static void show(Tourist tourist, Ground ground, string name)
    {
        var sheet = new ContactSheet(tourist.display);
        foreach (var skill in tourist.server.world.skills.Where(skill => skill.clazz == ground.self.clazz))
        {
            var monster = prepare(tourist, ground, (sbyte)skill.id);
            sheet.add(() => tourist.hands.key("1"), 1.4);
            tourist.server.inTurn(() => remove(ground.self, monster, tourist.server));
        }

        sheet.save(tourist.nextFile(name));
    }

    /// <summary>A fresh character with the skill on every slot, and a sturdy monster before it.</summary>
    internal static Monster prepare(Tourist tourist, Ground ground, sbyte skill, bool isSturdy = true)
    {
        Monster monster = null!;
        tourist.server.inTurn(() =>
        {
            var visitor = tourist.server.visitors.First(visitor => visitor.character == ground.self);
            monster = MonsterFeature.come(visitor, Wolf, isChallenge: false, Distance);
            if (isSturdy)
            {
                monster.suffer(-1_000_000);
            }

            var slots = new myWriter();
            for (var i = 0; i < Slots; i++)
            {
                slots.writeShort(skill);
                slots.writeByte(0);
                slots.writeByte(0);
            }

            (ground.self.quickSlots, ground.self.spent, ground.self.wounds) = (slots.getData()!, 0, 0);
            CharacterFeature.record(visitor.player, KeptRecords.SKILL);
            SheetFeature.values(visitor.player, ground.self);
        });
        Thread.Sleep(600);
        return monster;
    }

    private static void empty(Visitor visitor)
    {
        foreach (var other in visitor.zone.bots)
        {
            visitor.send(Cmd_Message.PLAYER_EXIT, w => w.writeShort(other.id));
        }

        foreach (var monster in visitor.zone.monsters.ToArray())
        {
            remove(visitor.character, monster, visitor.player.server);
        }

        visitor.zone.bots.Clear();
    }

    internal static void remove(Character character, Monster monster, PracticeServer.GameServer server)
    {
        var visitor = server.visitors.First(visitor => visitor.character == character);
        visitor.zone.monsters.Remove(monster);
        visitor.zone.tell(Cmd_Message.REMOVE_ACTOR, w =>
        {
            w.writeByte(ActorKind.Monster);
            w.writeShort(monster.id);
        });
    }

    private static void suffer(Tourist tourist, Ground ground)
    {
        prepare(tourist, ground, 1, isSturdy: false);
        ground.say("may", Blow.Critical);
        var sheet = new ContactSheet(tourist.display);
        sheet.add(() => tourist.hands.key("1"), 1.6);
        sheet.add(() => ground.say("lencap"), 1.6);
        sheet.save(tourist.nextFile("critical-and-level"));

        tourist.server.inTurn(() => ground.self.wounds = ground.self.health - 1);
        Display.waitFor("a blow", () =>
        {
            ground.say("quai", 14);
            return ground.self.isDead;
        }, 1000);
        Thread.Sleep(1500);
        tourist.photograph("death");
        tourist.hands.click(40, 290);
        Display.waitFor("the revival", () => !ground.self.isDead);
        Thread.Sleep(700);
        tourist.photograph("revival");
    }
}
