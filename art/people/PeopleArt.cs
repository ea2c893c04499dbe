/*
 * Supplies character pictures in two ways. `add` registers the packaged ones with the gallery,
 * handing over drawing functions together with their paths. `serve` draws the sheets itself, saves
 * them as numbered records in a folder for each kind, and then combines the same sheets into
 * preview line-ups. Both go by the class order of the tables at the top: weapons of classes below
 * SERVED_CLASSES become records, those of the later classes are packaged.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Everything that characters are put together from: packaged pictures, and the records that a server hands out.</summary>
public static class PeopleArt
{
    /// <summary>
    /// The position is the class number. It also picks the weapon folder and the entry in the
    /// per-class tables of `serve`, so a new class needs a value in each of them.
    /// </summary>
    private static readonly string[] classes = ["warrior", "assassin", "mage", "gunner", "painter", "spearman"];
    private static readonly string[] weaponFolders = ["kiem", "songkiem", "phapsu", "sung", "but", "thuong"];
    private static readonly string[] weaponNames = ["steel", "bronze", "jade", "fire"];
    private const int SERVED_CLASSES = 4;

    /// <summary>Numbers of the packaged hats: sixteen for painters, then sixteen for spearmen.</summary>
    private static readonly int[] packagedHats = [.. Enumerable.Range(148, 25), .. Enumerable.Range(208, 7)];

    public static void add(Gallery gallery)
    {
        Forms.add(gallery);
        void addSheets(int count, Func<int, string> path, Func<int, Sheet> draw)
        {
            for (var i = 0; i < count; i++)
            {
                // The loop has a single i for all its rounds, and a function run after the loop
                // would find it equal to count. The copy gives each picture its own number.
                var kind = i;
                gallery.add(path(i), () => draw(kind));
            }
        }

        addSheets(Swings.names.Length, i => $"/wps/{Swings.names[i]}/0", Swings.draw);
        // Position 16 is number 164, the first hat for spearmen; from position 25 the numbers
        // continue at 208.
        addSheets(packagedHats.Length, i => $"/c/hat/b{packagedHats[i]}_hat", i => i < 16 ? Hats.painterHat(i) : Hats.spearmanHat(i - 16));
        for (var clazz = SERVED_CLASSES; clazz < classes.Length; clazz++)
        {
            var owner = clazz;
            addSheets(Weapons.RANKS, i => $"/weapon/{weaponFolders[owner]}/{i}", i => Weapons.draw(owner, i));
        }

        gallery.add("/interface/die_char", Fallen.WIDTH, Fallen.HEIGHT, Fallen.draw);
        gallery.add("/interface/eyedie", Fallen.LIDS_WIDTH, Fallen.LIDS_HEIGHT, Fallen.lids);
        for (var i = 0; i < Mounts.count; i++)
        {
            var kind = i;
            gallery.add($"/resLocal/mount/{i}", Mounts.WIDTH, Mounts.HEIGHT, canvas => Mounts.draw(canvas, kind));
        }
    }

    /// <summary>Writes the records for the server, and whole characters to look at.</summary>
    public static void serve(string server, string sheets)
    {
        var folder = Path.Combine(server, "pictures", "data", "people");
        var outfits = Wardrobe.outfits;
        var legs = each(outfits.Length, i => PartSheet.legs((canvas, facing, drawing) => Tailor.legs(canvas, facing, drawing, outfits[i])));
        var bodies = each(outfits.Length, i => PartSheet.body((canvas, facing, drawing) => Tailor.body(canvas, facing, drawing, outfits[i])));
        var heads = each(2, i => PartSheet.head((canvas, facing) => Faces.head(canvas, facing, isElf: i == 1)));
        var moods = each(Faces.moods.Length, i => PartSheet.head((canvas, facing) => Faces.mood(canvas, facing, Faces.moods[i])));
        var eyes = each(Faces.resting.Length, i => PartSheet.head((canvas, facing) => Faces.eyes(canvas, facing, Faces.resting[i].iris, Faces.resting[i].isGirl)));
        var hats = each(Hats.names.Length, Hats.ordinaryHat);
        var wings = each(Wings.names.Length, Wings.draw);
        // One flat row, class by class: entry i is class i / RANKS at rank i % RANKS. All six
        // classes are drawn because the previews need them, though only the first four are saved
        // below.
        var weapons = each(classes.Length * Weapons.RANKS, i => Weapons.draw(i / Weapons.RANKS, i % Weapons.RANKS));
        var hairs = Hairs.draw().ToArray();

        void save(string kind, Sheet[] sheets, Func<int, string> name)
        {
            for (var i = 0; i < sheets.Length; i++)
            {
                Records.write(folder, kind, name(i), sheets[i]);
            }
        }

        save("leg", legs, i => $"{i}-{outfits[i].name}");
        save("body", bodies, i => $"{i}-{outfits[i].name}");
        save("head", heads, i => i == 0 ? "0-round" : "1-elf");
        save("eye", moods, i => $"{i}-{Faces.moods[i]}");
        // These share the folder of the moods, which are numbered from 0, so an id here has to
        // stay clear of the moods' numbers.
        save("eye", eyes, i => $"{Faces.resting[i].id}-{Faces.resting[i].name}");
        save("hat", hats, i => $"{i}-{Hats.names[i]}");
        save("wing", wings, i => $"{i}-{Wings.names[i]}");
        save("hair", [.. hairs.Select(hair => hair.sheet)], i => $"{hairs[i].id}-{hairs[i].name}");
        for (var clazz = 0; clazz < SERVED_CLASSES; clazz++)
        {
            save(weaponFolders[clazz], weapons[(clazz * Weapons.RANKS)..((clazz + 1) * Weapons.RANKS)], i => $"{i}-{weaponNames[i]}");
        }

        Directory.CreateDirectory(sheets);
        var swings = each(Swings.names.Length, Swings.draw);
        // Painters borrow the swing of mages and spearmen that of warriors, as there are only four
        // swings.
        int[] swingOfClass = [0, 1, 2, 3, 2, 0], hairOfClass = [0, 1, 2, 3, 5, 4], eyesOfClass = [0, 1, 2, 3, 2, 0];
        Lineup.Figure dressed(int outfit, int style, Sheet face, Sheet? hat, int rank)
        {
            // Outfits come in sets of six, one per class, and the head alternates by set: outfit
            // 13 is class 1 of set 2 and gets head 0.
            var clazz = outfit % classes.Length;
            return new(legs[outfit], bodies[outfit], heads[outfit / classes.Length % 2], hairs[style].sheet, face, hat,
                weapons[clazz * Weapons.RANKS + rank], swings[swingOfClass[clazz]], outfits[outfit].grip == Grip.Gun);
        }

        var horses = new Canvas[Mounts.count];
        for (var i = 0; i < horses.Length; i++)
        {
            Mounts.draw(horses[i] = new Canvas(Mounts.WIDTH * Gallery.SCALE, Mounts.HEIGHT * Gallery.SCALE), i);
        }

        Lineup.writeRiders(Path.Combine(sheets, "people-riders.png"), dressed(0, 0, eyes[0], null, 0), horses, Saddle.load(Path.Combine(server, "world", "data", "creatures.json")));
        // A step of 7 moves on one set and one class together: tier 2 wears outfit 14, the third
        // class in the third set. The tier is also the weapon's rank, so it must stay below RANKS.
        Lineup.write(Path.Combine(sheets, "people-wings.png"), [.. wings.Select((wing, tier) => dressed(tier * 7, hairOfClass[tier], eyes[tier], null, tier) with { wings = wing })]);
        for (var i = 0; i < classes.Length; i++)
        {
            var hat = i;
            // Sets 0 to 3 are worn here, so the wardrobe needs at least 24 outfits.
            Lineup.write(Path.Combine(sheets, $"people-{classes[i]}.png"),
            [
                dressed(i, hairOfClass[i], eyes[eyesOfClass[i]], null, 0),
                dressed(i + classes.Length, hairOfClass[i] + 6, moods[i], null, 2),
                dressed(i, (hairOfClass[i] + 12) % hairs.Length, eyes[eyesOfClass[i]], hats[hat], 3),
                dressed(i + 2 * classes.Length, hairOfClass[i], eyes[eyesOfClass[i]], null, 1),
                dressed(i + 3 * classes.Length, (hairOfClass[i] + 6) % hairs.Length, eyes[eyesOfClass[i]], null, 3),
            ]);
        }
    }

    /// <summary>
    /// Drawings run in parallel, so a draw function must not change shared state. AsOrdered keeps
    /// result i at position i, on which names and lookups rely.
    /// </summary>
    private static Sheet[] each(int count, Func<int, Sheet> draw) => [.. Enumerable.Range(0, count).AsParallel().AsOrdered().Select(draw)];
}
