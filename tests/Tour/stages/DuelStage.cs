using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Two players fight each other, one with the mouse and one with the keyboard alone, until one falls and comes back.</summary>
internal static class DuelStage
{
    private const short Level = 60, AgainstEveryone = 0;
    private const sbyte Swordsman = 0, Mage = 2;

    public static void play(Tourist tourist)
    {
        var rival = tourist.invite();
        try
        {
            var (own, other) = (new Ground(tourist), new Ground(rival));
            enter(tourist, own, "daosi", Swordsman, weapon: 8, Place.Glade);
            enter(tourist, other, "thuatsi", Mage, weapon: 11, Place.Glade with { column = Place.Glade.column + 2 });
            tourist.server.inTurn(() => FightStage.empty(FightStage.visitorOf(tourist, own)));
            own.say("phe", AgainstEveryone);
            other.say("phe", AgainstEveryone);
            Thread.Sleep(700);

            own.tap(other.self);
            tourist.see("chosen");
            fight(tourist, "by-mouse", () => own.tap(other.self));
            fight(rival, "seen-by-the-rival", () => own.tap(other.self));
            fight(rival, "by-keyboard", () => rival.hands.key("3"));
            fight(tourist, "seen-by-the-player", () => rival.hands.key("3"));

            other.self.wounds = other.self.health - 1;
            Display.waitFor("the rival's fall", () =>
            {
                tourist.hands.key("3");
                return other.self.isDead;
            }, 1000);
            tourist.see("victory", 1200);
            rival.photograph("defeat");
            rival.hands.click(40, 290);
            Display.waitFor("the revival", () => !other.self.isDead);

            // The player sees the rival leave in the middle of a fight, and return.
            rival.hands.key("3");
            rival.endClient();
            tourist.see("alone", 1500);
            other.enter("thuatsi", 0, Place.Glade with { column = Place.Glade.column + 2 });
            tourist.see("together-again", 700);
            rival.photograph("together-again");
            rival.endClient();
        }
        finally
        {
            rival.DisposeAsync().AsTask().GetAwaiter().GetResult();
        }
    }

    private static void enter(Tourist tourist, Ground ground, string name, sbyte clazz, sbyte weapon, Place place)
    {
        FightStage.add(tourist, name, new Character
        {
            name = name,
            clazz = clazz,
            hair = 1,
            eye = 8,
            level = Level,
            worn = new() { [0] = clazz, [1] = clazz, [weapon] = 1 },
        });
        ground.enter(name, 0, place);
    }

    private static void fight(Tourist witness, string what, Action strike)
    {
        var sheet = new ContactSheet(witness.display);
        for (var i = 0; i < 4; i++)
        {
            sheet.add(strike, 1.4);
        }

        sheet.save(witness.nextFile(what));
    }
}
