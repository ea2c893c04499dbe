using Vardeen.PracticeServer.Monsters;
using Vardeen.Tour.Screens;

namespace Vardeen.Tour.Stages;

/// <summary>The newer classes, the great forms, auras and glints, the weather, pets, and the houses of the arena.</summary>
internal static class SplendourStage
{
    private const sbyte Painter = 4, Spearman = 5;
    private const int Pets = 8;

    /// <summary>Each great form with a skill for each sort of its blows: attack, dash and the greatest, which rests for long.</summary>
    private static readonly (short form, sbyte[] skills)[] forms = [(219, [0, 1, 7]), (220, [0, 1, 19]), (221, [0, 1, 20])];
    private static readonly short[] weathers = [0, 1, 2, 4];
    private static readonly short[] petBlows = [0, 1, 2, 3, 4, 5, 10, 11, 12];

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        FightStage.showClasses(tourist, Painter, Spearman + 1);
        FightStage.enter(tourist, ground, Spearman);
        showForms(tourist, ground);
        showGlow(tourist, ground);
        showPets(tourist, ground);
        showWeather(tourist, ground);
        showHouses(tourist, ground);
        showGarden(tourist, ground);
    }

    private static void showForms(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist.display);
        foreach (var (form, skills) in forms)
        {
            ground.say("bienhinh", form);
            foreach (var skill in skills)
            {
                var monster = FightStage.prepare(tourist, ground, skill);
                sheet.add(() => tourist.hands.key("1"), 1.4);
                tourist.server.inTurn(() => FightStage.remove(FightStage.visitorOf(tourist, ground), monster));
            }

            sheet.add(() => Thread.Sleep(1200), 0.2);
        }

        sheet.save(tourist.nextFile("forms"));
        ground.say("bienhinh");
    }

    private static void showGlow(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist.display);
        foreach (var aura in new short[] { 163, 164 })
        {
            ground.say("haoquang", aura);
            sheet.add(() => Thread.Sleep(1000), 1);
            tourist.hands.keyDown(aura == 163 ? "Right" : "Left");
            sheet.add(() => Thread.Sleep(300), 0.1);
            tourist.hands.keyUp(aura == 163 ? "Right" : "Left");
        }

        ground.say("haoquang");
        ground.say("anhsao");
        sheet.add(() => Thread.Sleep(300), 3);
        sheet.save(tourist.nextFile("auras-and-glints"));
    }

    /// <summary>Each pet behind its owner, then the ways in which a pet strikes.</summary>
    private static void showPets(Tourist tourist, Ground ground)
    {
        var sheet = new ContactSheet(tourist.display);
        for (short pet = 0; pet < Pets; pet++)
        {
            ground.say("thucung", pet);
            Thread.Sleep(1000);
            var way = pet % 2 == 0 ? "Right" : "Left";
            tourist.hands.keyDown(way);
            Thread.Sleep(900);
            sheet.add(static () => { }, 0.1);
            tourist.hands.keyUp(way);
        }

        sheet.save(tourist.nextFile("pets"));
        sheet = new ContactSheet(tourist.display);
        foreach (var blow in petBlows)
        {
            ground.say("thucung", blow switch { 0 or 1 => blow, 10 => 3, > 10 => 6, _ => 2 });
            var prey = FightStage.prepare(tourist, ground, 0);
            sheet.add(() => ground.say("thudanh", blow), 2);
            tourist.server.inTurn(() => FightStage.remove(FightStage.visitorOf(tourist, ground), prey));
        }

        sheet.save(tourist.nextFile("pet-blows"));
    }

    private static void showWeather(Tourist tourist, Ground ground)
    {
        foreach (var weather in weathers)
        {
            ground.say("troi", weather, -4);
            Thread.Sleep(weather == 4 ? 3500 : 9000);
            tourist.photograph($"weather-{weather}");
            ground.say("troi");
        }
    }

    private static void showHouses(Tourist tourist, Ground ground)
    {
        ground.appear(Place.Houses);
        ground.say("suctran");
        tourist.see("houses", 1500);
        tourist.server.inTurn(() =>
        {
            var zone = tourist.server.visitors.First().zone;
            zone.monsters.ForEach(house => MonsterFeature.fall(zone, house));
        });
        tourist.see("ruins", 2500);
    }

    /// <summary>Where the pets at their keeper's stroll.</summary>
    private static void showGarden(Tourist tourist, Ground ground)
    {
        tourist.server.inTurn(() => ground.self.pets.AddRange(tourist.server.world.pets.Select(static pet => pet.make())));
        ground.appear(Place.PetGarden);
        tourist.see("pet-garden", 3000);
    }
}
