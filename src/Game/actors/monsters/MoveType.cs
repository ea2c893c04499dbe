namespace Vardeen.Actors.Monsters;

/// <summary>
/// How the catalogue's monsters move, and with that what they are. Each row makes one sort of monster and says where
/// it differs from the others of its class.
/// </summary>
public sealed record MoveType(MoveType.Maker make, sbyte[][][] strips)
{
    private const int FarReach = 80;

    public delegate MainMonster Maker(int ID, CatalogyMonster entry, int x, int y);

    /// <summary>Steps along the facing of one-column pictures.</summary>
    public int cells { get; private init; } = 5;

    /// <summary>How near it comes to what it attacks.</summary>
    public int limitAttack { get; private init; } = 50;

    /// <summary>Speed lost in water.</summary>
    public int MonWater { get; private init; } = 1;

    /// <summary>It never moves by itself.</summary>
    public bool isStill { get; private init; }

    /// <summary>It doesn't fly away when it is destroyed, but collapses.</summary>
    public bool isBuilding { get; private init; }

    /// <summary>Nothing but an effect on it is seen.</summary>
    public bool isUnseen { get; private init; }

    /// <summary>How much higher than its head the focus arrow points.</summary>
    public int focusLift { get; private init; } = -4;

    private static readonly Dictionary<int, MoveType> types = new()
    {
        [MainMonster.MONSTER_MOVE_012] = walker(MonsterStrips.mMon012),
        [MainMonster.MONSTER_MOVE_01] = walker(MonsterStrips.mMon01),
        [MainMonster.MONSTER_MOVE_0102] = walker(MonsterStrips.mMon0102),
        [MainMonster.MONSTER_MOVE_FLY_012] = flyer(MonsterStrips.mMonFly_012),
        [MainMonster.MONSTER_MOVE_WATER] = walker(MonsterStrips.mMon012) with { MonWater = 0 },
        [MainMonster.MONSTER_MOVE_FLY_0102] = flyer(MonsterStrips.mMonFly_0102),
        [MainMonster.MONSTER_SEN_CHUA] = walker(MonsterStrips.mMon012) with { limitAttack = FarReach },
        [MainMonster.MONSTER_QUEST] = new(static (id, entry, x, y) => new MonsterQuest(id, entry, x, y), MonsterStrips.still) { cells = 6 },
        [MainMonster.MONSTER_BO_CHUA] = flyer(MonsterStrips.mMonFly_012) with { limitAttack = FarReach },
        [MainMonster.MONSTER_BACH_TUOC_TRANG] = walker(MonsterStrips.mMon012) with { limitAttack = FarReach, MonWater = 0 },
        [MainMonster.MONSTER_MOVE_FLY_012_SLOW] = flyer(MonsterStrips.mMonFly_012),
        [MainMonster.MONSTER_HOUSE] = building(),
        [MainMonster.MONSTER_BOX] = building() with { make = makeBox },
        [MainMonster.MONSTER_VANTIEU] = new(static (id, entry, x, y) => new Monstervantieu(id, entry, x, y), MonsterStrips.still) { MonWater = 0 },
        [MainMonster.MONSTER_MI_NUONG] = new(static (id, entry, x, y) => new Minuong(id, entry, x, y), MonsterStrips.still) { MonWater = 0 },
        [MainMonster.MONSTER_GATE] = building(),
        [MainMonster.MONSTER_WALK_CAN_NOT_MOVE] = walker(MonsterStrips.mMonschiemthanh) with { isStill = true },
        [MainMonster.MONSTER_PAINT_BY_EFFECT_AUTO] = walker(MonsterStrips.still) with { cells = 1, isStill = true, isUnseen = true },
        [MainMonster.MONSTER_FLY_CAN_NOT_MOVE] = flyer(MonsterStrips.mMonFly_0102) with { isStill = true, focusLift = -4 },
    };

    /// <summary>The type of a number; those that nobody knows walk.</summary>
    public static (int number, MoveType type) of(int number) =>
        types.TryGetValue(number, out var type) ? (number, type) : (MainMonster.MONSTER_MOVE_012, types[MainMonster.MONSTER_MOVE_012]);

    private static MoveType walker(sbyte[][][] strips) => new(static (id, entry, x, y) => new MonsterWalk(id, entry, x, y), strips);

    private static MoveType flyer(sbyte[][][] strips) =>
        new(static (id, entry, x, y) => new MonsterFly(id, entry, x, y), strips) { MonWater = 0, focusLift = -12 };

    private static MoveType building() => walker(MonsterStrips.still) with { cells = 1, isStill = true, isBuilding = true };

    private static MainMonster makeBox(int id, CatalogyMonster entry, int x, int y) =>
        entry.id == Monsterplus.SacredFire ? new Monsterplus(id, entry, x, y) : new MonsterBox(id, entry, x, y);
}
