/*
 * Builds pictures and sounds below the root folder given first; the second argument, "/" if left
 * out, is the start of the paths to make. The art classes fill one gallery, which then makes its
 * pictures while the sounds are made in a task beside it. Later steps write the files that the
 * gallery does not. Faults gather in one list, printed at the end; the exit code is 2 without
 * arguments, 1 with faults and 0 otherwise.
 */
using Vardeen.Art.Clans;
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;
using Vardeen.Art.Effects;
using Vardeen.Art.Entry;
using Vardeen.Art.Estate;
using Vardeen.Art.Goods;
using Vardeen.Art.Honours;
using Vardeen.Art.Interface;
using Vardeen.Art.People;
using Vardeen.Art.Pets;
using Vardeen.Art.Sound;
using Vardeen.Art.Villagers;
using Vardeen.Art.World;

if (args.Length < 1)
{
    Console.Error.WriteLine("usage: make [start of a path, such as /interface]");
    return 2;
}

var root = args[0];
var prefix = args.Length > 1 ? args[1] : "/";
var sheets = Path.Combine(root, "art", "sheets");
var sounds = Task.Run(() => SoundArt.make(prefix, Path.Combine(root, "art", "sound"), Path.Combine(root, "assets"), sheets));

var gallery = new Gallery(root, new Cuts(Path.Combine(root, "art")));
InterfaceArt.add(gallery);
VipBadges.add(gallery);
TitlePlates.add(gallery);
SoulRings.add(gallery);
Treasures.add(gallery);
Logo.add(gallery);
Backdrop.add(gallery);
EffectArt.add(gallery);
Scenery.add(gallery);
JobSkills.add(gallery);
ServedEffects.add(gallery);
WorldArt.add(gallery);
PeopleArt.add(gallery);
VillagerArt.add(gallery);
CreatureArt.add(gallery);
GoodsArt.add(gallery);
EstateArt.add(gallery);
PetArt.add(gallery);

var faults = gallery.make(prefix, sheets);
// The fixed path must begin with the prefix, not the reverse: "/" and "/Ti" run this step,
// "/people" and "/Tile/1" skip it.
if ("/Tile".StartsWith(prefix, StringComparison.Ordinal))
{
    faults.AddRange(TileSets.faults());
    // AsOrdered keeps the faults in the order of the sets, although these are checked in parallel.
    faults.AddRange(TileSets.all.AsParallel().AsOrdered().SelectMany(Seams.faults));
    Samples.write(sheets);
}

Reference.write(Path.Combine(root, "art", "world", "NUMBERS.md"));
if ("/people".StartsWith(prefix, StringComparison.Ordinal))
{
    PeopleArt.serve(Path.Combine(root, "src", "PracticeServer"), sheets);
}

if ("/villagers".StartsWith(prefix, StringComparison.Ordinal))
{
    VillagerArt.describe(Path.Combine(root, Gallery.SERVED), sheets);
}

if ("/imagemap".StartsWith(prefix, StringComparison.Ordinal))
{
    EstateArt.overview(sheets);
}

if ("/clans".StartsWith(prefix, StringComparison.Ordinal))
{
    ClanCrests.serve(Path.Combine(root, Gallery.SERVED));
    ClanBadges.serve(Path.Combine(root, Gallery.SERVED));
}

// An exception in the sound task surfaces only here, after the pictures are made.
faults.AddRange(await sounds);
faults.ForEach(Console.Error.WriteLine);
return faults.Count == 0 ? 0 : 1;
