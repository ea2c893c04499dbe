/*
 * Sets two clients on one practice server against each other and photographs the fight from both
 * sides. play brings both fighters in through enter, which registers an account before the client
 * logs in with it, and then empties the zone. The rival is a second Tourist held by Friend, so
 * each step names whose hands act and whose screen is kept. fight repeats one strike for a contact
 * sheet. The rest is death, revival, a broken connection and a return, in that order.
 */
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
        using var friend = new Friend(tourist);
        var (own, other, rival) = (new Ground(tourist), friend.ground, friend.tourist);
        enter(tourist, own, "daosi", Swordsman, weapon: 8, Place.Glade);
        enter(tourist, other, "thuatsi", Mage, weapon: 11, Place.Glade with { column = Place.Glade.column + 2 });
        // Bots and monsters go only after both have entered, because own.visitor is needed to
        // reach the zone.
        tourist.server.inTurn(() => FightStage.empty(own.visitor));
        own.say("phe", AgainstEveryone);
        other.say("phe", AgainstEveryone);

        own.tap(other.self);
        tourist.photograph("chosen");
        fight(tourist, "by-mouse", () => own.tap(other.self));
        fight(rival, "seen-by-the-rival", () => own.tap(other.self));
        fight(rival, "by-keyboard", () => rival.hands.keys("3"));
        fight(tourist, "seen-by-the-player", () => rival.hands.keys("3"));

        // Takes all health but one point: with 500 left, 499 are taken, so the next blow that
        // hurts is the last.
        other.self.life.suffer(other.self.life.health - 1);
        Display.waitFor("the rival's fall", () =>
        {
            // The condition strikes on each poll, so a single blow that does nothing can't stall
            // the wait.
            tourist.hands.keys("3");
            return other.self.isDead;
        });
        tourist.photograph("victory");
        rival.photograph("defeat");
        rival.hands.press("Hồi sinh");
        Display.waitFor("the revival", () => !other.self.isDead);

        // The player sees the rival leave in the middle of a fight, and return.
        rival.hands.keys("3");
        rival.endClient();
        // The server must have dropped the visitor before the rival comes back under the same
        // name.
        Display.waitFor("its end", () => tourist.server.visitorNamed(other.self.name) == null);
        tourist.photograph("alone");
        // Goes through the ground and not through the local enter, which would put a new account
        // in place of the old one.
        other.enter("thuatsi", 0, Place.Glade with { column = Place.Glade.column + 2 });
        tourist.photograph("together-again");
        rival.photograph("together-again");
        rival.endClient();
    }

    private static void enter(Tourist tourist, Ground ground, string name, sbyte clazz, sbyte weapon, Place place)
    {
        // A Mage with weapon 11 wears { 0: 2, 1: 2, 11: 1 }: the weapon number is a key here, not
        // a value.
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
        var sheet = new ContactSheet(witness);
        // The same strike is added four times, so the four sheets of play show sixteen blows.
        for (var i = 0; i < 4; i++)
        {
            sheet.add(strike, 1.4);
        }

        sheet.save(what);
    }
}
