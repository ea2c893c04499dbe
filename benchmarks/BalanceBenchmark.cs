using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.World;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Benchmarks;

/// <summary>
/// What a swordsman's plain blow and a wound are worth on the practice server, and how many each side needs: on the field of a
/// level and against a boss, bare, in the best that there is for the level, and with that upgraded to +12.
/// </summary>
internal static class BalanceBenchmark
{
    private const int Upgraded = 12, Ring = 4, RightRing = 9;

    /// <summary>A level, the monster that it hunts, and a boss.</summary>
    private static readonly (short level, short prey, short boss)[] cases = [(1, 1, 16), (24, 21, 106), (51, 31, 135)];

    private static readonly sbyte[] kinds = [0, 1, 2, 3, 4, 5, 6, 7, 8];

    public static void run(Action<string, double> print)
    {
        var world = GameWorld.load();
        foreach (var (level, prey, boss) in cases)
        {
            foreach (var (name, tier) in (ReadOnlySpan<(string, int)>)[("bare", -1), ("equipped", 0), ("upgraded", Upgraded)])
            {
                var character = new Character { name = name, clazz = 0, level = level };
                character.wardrobe.begin(world.items);
                if (tier >= 0)
                {
                    equip(character, world, (sbyte)tier);
                }

                measure($"{level}.{name}.field", prey);
                measure($"{level}.{name}.boss", boss);

                void measure(string what, short kind)
                {
                    var (monster, sheet) = (Array.Find(world.creatures.monsters, monster => monster.id == kind)!, character.sheet);
                    var foe = Sheet.of(monster);
                    double blow = sheet.strengthOn(foe, world.skillOf(0, 0)), wound = foe.strengthOn(sheet);
                    print(what + ".blow", blow);
                    print(what + ".blows_to_win", Math.Ceiling(monster.health / blow));
                    print(what + ".wound", wound);
                    print(what + ".wounds_to_die", Math.Ceiling(sheet.health / wound));
                }
            }
        }
    }

    private static void equip(Character character, GameWorld world, sbyte tier)
    {
        foreach (var kind in kinds)
        {
            var best = world.items.pieces.offered(character.clazz, [kind], 1 + character.level / 10).Last() with { tier = tier };
            character.wardrobe.wear(best, world.items.equipmentOf(kind).slot);
            if (kind == Ring)
            {
                character.wardrobe.wear(best, RightRing);
            }
        }
    }
}
