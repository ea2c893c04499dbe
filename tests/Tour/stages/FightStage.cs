/*
 * Shows fights with monsters on the practice server and lends its preparations to other stages.
 * enter registers a strong fighter through add, logs in and clears the zone; prepare then gives
 * him one skill and a monster to use it on. ofClasses makes a stage of every class from this, play
 * shows a critical blow, a level, a death and a newcomer's first kill, and meetBosses goes through
 * the attacks of monsters. Tests change the server's world directly, then wait until the client
 * shows it.
 */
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
    private const short Lantern = 21, Level = 90, Meadow = 0;
    private const int Slots = 30, Distance = 2;

    /// <summary>
    /// The index is the class number, so the order must not change: class 1 is songkiem, whose
    /// weapon is worn under key 9. A class without an entry here can't be passed to enter.
    /// </summary>
    private static readonly (string name, sbyte weapon)[] classes = [("kiemsi", 8), ("songkiem", 9), ("phapsu", 11), ("xathu", 10), ("hoasu", 12), ("thuongsi", 17)];

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        // This leaves the fighter revived on the map, and begin then enters with another account
        // on the same ground.
        suffer(tourist, ground);
        begin(tourist, ground);
    }

    /// <summary>A stage for each class, with all its skills on a contact sheet.</summary>
    public static IEnumerable<(string name, Action<Tourist> play)> ofClasses() =>
        classes.Select(static (fighter, clazz) => (fighter.name, (Action<Tourist>)(tourist => show(tourist, (sbyte)clazz))));

    /// <summary>Each attack that only bosses and towers have, by a boss that knows them all.</summary>
    internal static void meetBosses(Tourist tourist)
    {
        // From 32 to 66 there are 35 skills; less the eight left out, 27 come onto the sheet.
        const short first = 32, last = 66, dragon = 106;

        // Plain strikes, and the shots of a cannon, which stands elsewhere.
        short[] leftOut = [42, 43, 52, 53, 57, 58, 60, 64];
        var ground = new Ground(tourist);
        enter(tourist, ground, 0);
        Monster boss = null!;
        tourist.server.inTurn(() => boss = MonsterFeature.come(ground.visitor, dragon, isChallenge: false, Distance + 1));
        tourist.photograph("boss");
        var sheet = new ContactSheet(tourist);
        for (var skill = first; skill <= last; skill++)
        {
            if (leftOut.Contains(skill))
            {
                continue;
            }

            // A for loop has one variable for all its rounds, and the lambda reads it when it
            // runs. The strike must therefore happen inside add: run after the loop, each one
            // would say 67.
            sheet.add(() =>
            {
                // The attacks before may have hurt or killed the player, so each one starts with a
                // living target at full strength.
                ground.self.life.revive();
                ground.say("quai", skill);
            }, 1.5);
        }

        sheet.save("boss-attacks");
        remove(ground.visitor, boss);
        meetShooters(tourist, ground);
    }

    /// <summary>Whoever can't come to a player shoots.</summary>
    private static void meetShooters(Tourist tourist, Ground ground)
    {
        const short quest = 17, incense = 88, smithy = 92, tower = 95;
        var sheet = new ContactSheet(tourist);
        foreach (var kind in new[] { Lantern, quest, incense, smithy, tower })
        {
            Monster shooter = null!;
            tourist.server.inTurn(() => shooter = MonsterFeature.come(ground.visitor, kind, isChallenge: false, Distance + 2));
            // The server knows the shooter at once, but a shot can only be pictured when the
            // client has it, too.
            tourist.await("the shooter", sight => sight.finds(ActorKind.Monster, shooter.id) != null);
            tourist.pass(30);
            sheet.add(() =>
            {
                ground.self.life.revive();
                ground.say("quai", shooter.kind.skill);
            }, 0.4);
            // It leaves before the next one comes, so each row shows one shooter alone.
            tourist.server.inTurn(() => remove(ground.visitor, shooter));
        }

        sheet.save("shots");
    }

    /// <summary>A newcomer's first fight: a tap on a monster, and the rest goes by itself.</summary>
    private static void begin(Tourist tourist, Ground ground)
    {
        const string name = "tansinh";
        add(tourist, name, new Character { name = name, clazz = 0, hair = 1, eye = 8, worn = new() { [0] = 0, [1] = 0, [8] = 0 } });
        // Takes the first living prey below level 3 in the first zone of the meadow. First throws
        // if there is none, so the stage stops here and not later at an empty spot.
        var prey = tourist.server.world.zones.First(zone => zone.map.id == Meadow).monsters.First(monster => monster is { isDown: false, kind.level: < 3, kind.isPrey: true });
        // Positions divided by the tile size give tiles: prey in column 10 puts the newcomer in
        // column 14 of the same row, near enough to see it and with some way to go.
        ground.enter(name, 0, new Place(Meadow, prey.walk.x / GameMap.TileSize + 4, prey.walk.y / GameMap.TileSize));
        tourist.photograph("newcomer");
        // Either sign will do, because a kill can show as progress or as a new level.
        ground.slay(prey, () => ground.self.progress > 0 || ground.self.level > 1);
        tourist.photograph("first-kill");
    }

    private static void show(Tourist tourist, sbyte clazz)
    {
        var ground = new Ground(tourist);
        enter(tourist, ground, clazz);
        var sheet = new ContactSheet(tourist);
        foreach (var skill in tourist.server.world.skills.Where(skill => skill.clazz == clazz))
        {
            // Every slot holds the skill in turn, so key 1 is right for all of them, and each
            // skill gets a monster that no other has struck.
            var monster = prepare(tourist, ground, skill.id);
            sheet.add(() => tourist.hands.keys("1"), 1.4);
            tourist.server.inTurn(() => remove(ground.visitor, monster));
        }

        sheet.save("skills");
    }

    /// <summary>A strong fighter of a class, alone on the map: others would hunt in the picture.</summary>
    internal static void enter(Tourist tourist, Ground ground, sbyte clazz)
    {
        // The account and the character differ in name: kiemsi logs in and kiemsigioi is seen. The
        // login below must therefore use the short name.
        var (name, weapon) = classes[clazz];
        add(tourist, name, new Character
        {
            name = name + "gioi",
            clazz = clazz,
            hair = 1,
            eye = 8,
            level = Level,
            worn = new() { [0] = clazz, [1] = clazz, [weapon] = 1 },
        });

        ground.enter(name, 0, Place.Glade);
        tourist.server.inTurn(() => empty(ground.visitor));
        // Called for the skill and the health it gives. The monster that comes along isn't wanted,
        // hence the second emptying.
        prepare(tourist, ground, 0);
        tourist.server.inTurn(() => empty(ground.visitor));
    }

    internal static void add(Tourist tourist, string name, Character character) => tourist.server.inTurn(() =>
    {
        // Setting by key replaces an account of the same name instead of throwing, so a stage can
        // be played again on the same server. The password is the name.
        var account = tourist.server.world.accounts[name] = new Account { name = name, password = name, records = { [1] = [-1, 0], [2] = [0] } };
        tourist.server.world.add(account, character);
    });

    /// <summary>A fresh character with the skill on every slot, and a sturdy monster before it that stays where it is.</summary>
    internal static Monster prepare(Tourist tourist, Ground ground, sbyte skill, bool isSturdy = true)
    {
        Monster monster = null!;
        tourist.server.inTurn(() =>
        {
            var visitor = ground.visitor;
            monster = MonsterFeature.come(visitor, Lantern, isChallenge: false, Distance);
            if (isSturdy)
            {
                // Damage below zero adds health: a million more points keep the monster standing
                // through a whole skill.
                monster.suffer(-1_000_000);
            }

            var slots = new myWriter();
            // A slot takes a short and two bytes, four bytes in all, so 30 slots make a record of
            // 120 bytes. The number and order of the fields must stay as they are.
            for (var i = 0; i < Slots; i++)
            {
                slots.writeShort(skill);
                slots.writeByte(0);
                slots.writeByte(0);
            }

            // The skills and the health are changed on the character first, so that the two calls
            // for the player below work with the new state.
            ground.self.records[KeptRecords.SKILL] = slots.getData()!;
            ground.self.life.revive();
            CharacterFeature.record(visitor.player, KeptRecords.SKILL);
            SheetFeature.values(visitor.player, ground.self);
        });
        // Callers strike as soon as they have the monster, so it is handed out only when the
        // client can see it.
        tourist.await("the monster", sight => sight.finds(ActorKind.Monster, monster.id) != null);
        return monster;
    }

    /// <summary>Sends the server's own players away.</summary>
    internal static void sendBotsAway(Visitor visitor)
    {
        foreach (var other in visitor.zone.bots)
        {
            // Each bot's number goes to the client before the list is cleared, as the list is
            // where the numbers come from.
            visitor.send(Cmd_Message.PLAYER_EXIT, w => w.writeShort(other.id));
        }

        visitor.zone.bots.Clear();
    }

    internal static void empty(Visitor visitor)
    {
        sendBotsAway(visitor);
        // Works on a copy, because remove takes monsters out of the list, and changing a list
        // during foreach throws.
        foreach (var monster in visitor.zone.monsters.ToArray())
        {
            remove(visitor, monster);
        }
    }

    internal static void remove(Visitor visitor, Monster monster)
    {
        visitor.zone.monsters.Remove(monster);
        // Taking the monster out of the list changes the server alone; without this message it
        // would still stand on the screens. The kind comes before the number, since that tells
        // what the number belongs to.
        visitor.zone.tell(Cmd_Message.REMOVE_ACTOR, w =>
        {
            w.writeByte(ActorKind.Monster);
            w.writeShort(monster.id);
        });
    }

    private static void suffer(Tourist tourist, Ground ground)
    {
        enter(tourist, ground, 0);
        // An ordinary monster will do here, as one critical blow is all it has to take.
        prepare(tourist, ground, 1, isSturdy: false);
        ground.say("may", Blow.Critical);
        var sheet = new ContactSheet(tourist);
        sheet.add(() => tourist.hands.keys("1"), 1.6);
        sheet.add(() => ground.say("lencap"), 1.6);
        sheet.save("critical-and-level");

        // Leaves one point of health: of 800, 799 go.
        tourist.server.inTurn(() => ground.self.life.suffer(ground.self.life.health - 1));
        Display.waitFor("a blow", () =>
        {
            // Each poll orders another blow, since one alone may not hurt, and waits a little
            // before it looks at the result.
            ground.say("quai", 14);
            tourist.pass(30);
            return ground.self.isDead;
        });
        tourist.see("death", "Hồi sinh");
        tourist.hands.press("Hồi sinh");
        Display.waitFor("the revival", () => !ground.self.isDead);
        tourist.photograph("revival");
    }
}
