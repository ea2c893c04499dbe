/*
 * Shows off the richer effects by saying command words to the server and gathering the results on
 * contact sheets or in single photographs. There are three ways in, transform, keepPets and
 * stormAndBurn, and each begins with its own enter, so none relies on another having run. Within
 * each of them two show methods follow one another on the same ground. Where a blow needs a
 * target, FightStage.prepare supplies a monster, which is removed again before the next blow.
 * Direct changes to the server's world go through server.inTurn.
 */
using Vardeen.PracticeServer.Monsters;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The newer classes, the great forms, auras and glints, the weather, pets, and the houses of the arena.</summary>
internal static class SplendourStage
{
    private const sbyte Spearman = 5;
    /// <summary>
    /// Pets are numbered from 0, so 8 gives the numbers 0 to 7.
    /// </summary>
    private const int Pets = 8;

    /// <summary>Each great form with a skill for each sort of its blows: attack, dash and the greatest, which rests for long.</summary>
    private static readonly (short form, sbyte[] skills)[] forms = [(219, [0, 1, 7]), (220, [0, 1, 19]), (221, [0, 1, 20])];
    private static readonly short[] weathers = [0, 1, 2, 4];
    private static readonly short[] petBlows = [0, 1, 2, 3, 4, 5, 10, 11, 12];

    public static void transform(Tourist tourist)
    {
        var ground = enter(tourist);
        showForms(tourist, ground);
        showGlow(tourist, ground);
    }

    public static void keepPets(Tourist tourist)
    {
        var ground = enter(tourist);
        showPets(tourist, ground);
        showGarden(tourist, ground);
    }

    public static void stormAndBurn(Tourist tourist)
    {
        var ground = enter(tourist);
        showWeather(tourist, ground);
        showHouses(tourist, ground);
    }

    private static Ground enter(Tourist tourist)
    {
        var ground = new Ground(tourist);
        FightStage.enter(tourist, ground, Spearman);
        return ground;
    }

    private static void showForms(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist);
        foreach (var (form, skills) in forms)
        {
            ground.say("bienhinh", form);
            foreach (var skill in skills)
            {
                var monster = FightStage.prepare(tourist, ground, skill);
                // The blow is struck by key 1 inside the action given to the sheet, so that its
                // 1.4 seconds cover the blow from the start.
                sheet.add(() => tourist.hands.keys("1"), 1.4);
                // Without this the monsters of earlier skills would pile up and stand in the later
                // pictures.
                tourist.server.inTurn(() => FightStage.remove(ground.visitor, monster));
            }

            tourist.watch("the form at rest", 1.2);
            // The empty action does nothing to the form; the sheet only takes it as it stands.
            sheet.add(static () => { }, 0.2);
        }

        sheet.save("forms");
        // Said without a number once the sheet is saved, so that the last form, 221, is not
        // carried over into showGlow.
        ground.say("bienhinh");
    }

    private static void showGlow(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist);
        foreach (var aura in new short[] { 163, 164 })
        {
            ground.say("haoquang", aura);
            tourist.watch("the aura grows", 1);
            sheet.add(static () => { }, 1);
            // The key stays down while the sheet is filled, so the aura is seen on a running
            // figure too. Aura 163 runs right and 164 left, which brings the figure back to about
            // where it began.
            tourist.hands.keyDown(aura == 163 ? "Right" : "Left");
            sheet.add(static () => { }, 0.3);
            tourist.hands.keyUp(aura == 163 ? "Right" : "Left");
        }

        // Takes the aura away first, so that the glints are seen alone.
        ground.say("haoquang");
        ground.say("anhsao");
        sheet.add(static () => { }, 3);
        sheet.save("auras-and-glints");
    }

    /// <summary>Each pet behind its owner, then the ways in which a pet strikes.</summary>
    private static void showPets(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist);
        for (short pet = 0; pet < Pets; pet++)
        {
            ground.say("thucung", pet);
            tourist.watch("it comes", 0.7);
            // Even pets go right and odd ones left, so the owner moves to and fro instead of ever
            // further along the map.
            var way = pet % 2 == 0 ? "Right" : "Left";
            tourist.hands.keyDown(way);
            tourist.watch("it follows", 0.9);
            sheet.add(static () => { }, 0.1);
            tourist.hands.keyUp(way);
        }

        sheet.save("pets");
        sheet = new ContactSheet(tourist);
        foreach (var blow in petBlows)
        {
            // Picks a pet for the blow: blows 0 and 1 go with the pet of the same number, 2 to 5
            // with pet 2, 10 with pet 3, and 11 and 12 with pet 6. The case for 10 must stand
            // apart from the one above 10, or it would fall to pet 2.
            ground.say("thucung", blow switch { 0 or 1 => blow, 10 => 3, > 10 => 6, _ => 2 });
            var prey = FightStage.prepare(tourist, ground, 0);
            sheet.add(() => ground.say("thudanh", blow), 2);
            tourist.server.inTurn(() => FightStage.remove(ground.visitor, prey));
        }

        sheet.save("pet-blows");
    }

    private static void showWeather(Tourist tourist, Ground ground)
    {
        foreach (var weather in weathers)
        {
            ground.say("troi", weather, -4);
            // Weather 4 is given 3.5 seconds before its picture, the others 9.
            tourist.watch("it fills the sky", weather == 4 ? 3.5 : 9);
            tourist.photograph($"weather-{weather}");
            // Ends this weather before the next begins, so that two are not mixed in one picture.
            ground.say("troi");
        }
    }

    private static void showHouses(Tourist tourist, Ground ground)
    {
        ground.appear(Place.Houses);
        ground.say("suctran");
        tourist.photograph("houses");
        tourist.server.inTurn(() =>
        {
            // Read only after ground.appear has brought the visitor to the houses, since it is
            // that zone's monsters which are to fall. First would throw if the server had no
            // visitor.
            var zone = tourist.server.visitors.First().zone;
            zone.monsters.ForEach(house => MonsterFeature.fall(zone, house));
        });
        tourist.watch("they fall", 1.5);
        tourist.photograph("ruins");
    }

    /// <summary>Where the pets at their keeper's stroll.</summary>
    private static void showGarden(Tourist tourist, Ground ground)
    {
        // Adds one pet of each sort the world knows, before the garden is entered, so that they
        // are there when it appears.
        tourist.server.inTurn(() => ground.self.pets.AddRange(tourist.server.world.pets.Select(static pet => pet.make())));
        ground.appear(Place.PetGarden);
        tourist.watch("they stroll", 1.5);
        tourist.photograph("pet-garden");
    }
}
