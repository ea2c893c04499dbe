/*
 * Holds the script of the tutorial as data: each row is a lesson, found by its step and counter
 * through at(). A row tells where the lesson is given, where its text stands, what ends it and
 * what happens besides; the methods it names do the work. Needs, shortcuts and shortWords point to
 * other rows by the same pair of numbers. Nothing checks these pairs when the table is built, so
 * whoever renumbers or removes a row must also change the pairs that lead to it.
 */
using static Vardeen.Entry.Exercise;
using static Vardeen.Entry.Lesson;
using static Vardeen.Entry.MainHelp;

namespace Vardeen.Entry;

internal sealed partial class Lessons
{
    /// <summary>
    /// These needs stand above the table because static fields are set in the order of the text;
    /// below it, the rows would take null for their need. Both look into the bag at the time of
    /// asking. Once no health potion is left, the lessons about it give way to (3, 0), and without
    /// boots theirs give way to (3, 6).
    /// </summary>
    private static readonly Need potion = Need.of(isHealthPotion, (3, 0)), boots = Need.of(isBoots, (3, 6));
    /// <summary>
    /// The points are read at each asking, not when the table is built. With none left to spend,
    /// (7, 6) goes on at (7, 8) and (8, 7) at (8, 9), each passing over the one row between.
    /// </summary>
    private static readonly Need points = new(static () => Player.diemTiemNang > 0, (7, 8)), skillPoints = new(static () => Player.diemKyNang > 0, (8, 9));

    /// <summary>
    /// Places are functions, as they depend on the screen, the window and the bag at the time the
    /// lesson is shown. The tab is where a lesson is given, not where it leads: (9, 1) asks for the
    /// quests while still at Skills. (1, 9) and (6, 2) name a tab too but are given on the map,
    /// since their exercise opens the window. At (2, 11) the short tutorial leaps to (4, 9), past
    /// the whole of step 3.
    /// </summary>
    private static readonly Lesson[] table =
    [
        new(0, -5, OnMap) { exercise = HearStory },
        new(0, -4, OnMap) { exercise = WalkToTalk, act = static lessons => lessons.beginWalk() },
        new(0, -3, OnMap) { exercise = Wonder, act = static _ => wonder() },
        new(0, -2, OnMap) { exercise = WalkToField, act = static _ => walkToField() },
        new(0, -1, OnMap) { act = static lessons => lessons.ask() },
        new(0, 0, OnMap) { isSaved = true },
        new(0, 1, OnMap) { shortcut = (0, 2) },
        new(0, 2, OnMap, static () => new(middle, GameCanvas.h - PadFromBottom, POS_TOP_NULL)),
        new(0, 3, OnMap),
        new(0, 4, OnMap) { act = static lessons => lessons.letGo() },
        new(0, 5, OnMap) { exercise = ReachMark },

        new(1, 0, OnMap, static () => new(GameCanvas.hw - NarrowBox / 2, GameCanvas.h - AttackFromBottom, POS_NULL, NarrowBox)),
        new(1, 1, OnMap) { isSaved = true },
        new(1, 2, OnMap) { exercise = DefeatMonster },
        new(1, 3, OnMap),
        new(1, 4, OnMap),
        new(1, 5, OnMap) { exercise = PickUp },
        new(1, 6, OnMap),
        new(1, 7, OnMap),
        new(1, 8, OnMap, atWindowButton) { shortcut = (1, 9) },
        new(1, 9, Bag, atWindowButton) { exercise = OpenBag, isSaved = true, menuRow = 0 },

        new(2, 0, Bag, static () => atTab(Bag)),
        new(2, 1, Bag, static () => new(left + cell + 3 * margin, underFirstRow, POS_TOP_CENTER)),
        new(2, 2, Bag, atPotion) { need = potion },
        new(2, 3, Bag, atPotion) { need = potion },
        new(2, 4, Bag, atPotion) { exercise = DrinkPotion, isSaved = true, menuRow = 0, need = potion },
        new(2, 5, Bag),
        new(2, 6, Bag) { shortcut = (2, 7) },
        new(2, 7, Bag, atPotion) { need = potion },
        new(2, 8, Bag, atPotion) { need = potion },
        new(2, 9, Bag, atPotion) { exercise = BindPotion, isSaved = true, menuRow = 1, need = potion },
        new(2, 10, Bag, atPotion) { exercise = ChooseKey, menuRow = 4, need = potion },
        new(2, 11, Bag, atPotion) { shortcut = (4, 9) },
        new(2, 12, Bag, static () => atItem(isManaPotion, 1)),

        new(3, 0, Bag, atBoots) { need = boots },
        new(3, 1, Bag, atBoots) { need = boots },
        new(3, 2, Bag, atBoots) { need = boots },
        new(3, 3, Bag, atBoots) { need = boots },
        new(3, 4, Bag, atBoots) { exercise = WearBoots, isSaved = true, menuRow = 0, need = boots },
        new(3, 5, Bag),
        new(3, 6, Bag),
        new(3, 7, Bag, static () => atTab(Equipment)),
        new(3, 8, Bag, static () => atTab(Equipment)) { exercise = TurnToEquipment, isSaved = true },

        new(4, 0, Equipment),
        new(4, 1, Equipment, static () => new(numbers + 16, underNumbers, POS_LEFT_CENTER)),
        new(4, 2, Equipment, static () => new(numbers - 16, underNumbers, POS_RIGHT_CENTER)),
        new(4, 3, Equipment, static () => new(left + width / 2, top + MainTabNew.hblack - margin - cell - 20, POS_CENTER)),
        new(4, 4, Equipment),
        new(4, 5, Equipment),
        new(4, 6, Equipment),
        new(4, 7, Equipment),
        new(4, 8, Equipment),
        new(4, 9, Equipment, static () => new(TabScreenNew.xback, TabScreenNew.yback - iCommand.hButtonCmd, POS_LEFT)) { exercise = CloseWindow },

        new(5, 0, OnMap) { exercise = LookAround, isSaved = true, act = static lessons => lessons.lookForTheWay() },
        new(5, 1, OnMap, static () => underSmallMap(POS_TOP_RIGHT)),
        new(5, 2, OnMap, static () => underSmallMap(POS_TOP_NULL)) { act = static _ => markWayOut() },
        new(5, 3, OnMap, static () => new(3, 60, POS_TOP_CENTER)),
        new(5, 4, OnMap, static () => new(GameCanvas.w - GameCanvas.minimap.maxX * MiniMap.wMini - 96, 45, POS_TOP_RIGHT)),
        new(5, 5, OnMap, static () => new(middle, sideButton(3).y - 10, POS_NULL)),
        new(5, 6, OnMap, static () => new(sideButton(2).x - 71, sideButton(2).y - 10, POS_RIGHT)),
        new(5, 7, OnMap, static () => atSideButton(1)),
        new(5, 8, OnMap) { exercise = GainLevel, isSaved = true, act = static lessons => lessons.sendOff() },

        new(6, 0, OnMap) { isSaved = true },
        new(6, 1, OnMap) { shortcut = (6, 2) },
        new(6, 2, Attributes, atWindowButton) { exercise = OpenAttributes, isSaved = true, menuRow = 0 },

        new(7, 0, Attributes, static () => atTab(Attributes)),
        new(7, 1, Attributes, static () => underAbilities(20, POS_TOP_CENTER)) { shortcut = (8, 0) },
        new(7, 2, Attributes, static () => underAbilities(20, POS_TOP_CENTER)),
        new(7, 3, Attributes, static () => underAbilities(20, POS_TOP_CENTER)),
        new(7, 4, Attributes, static () => underAbilities(0, POS_CENTER)),
        new(7, 5, Attributes),
        new(7, 6, Attributes, atAbility) { exercise = AddAttribute, isSaved = true, need = points },
        new(7, 7, Attributes),
        new(7, 8, Attributes),
        new(7, 9, Attributes, static () => atTab(Skills)) { exercise = TurnToSkills, isSaved = true },

        new(8, 0, Skills, static () => shortTab(Skills)) { act = static _ => turnShort(Skills) },
        new(8, 1, Skills, static () => shortTab(Quests)) { shortWords = (9, 2), act = static _ => turnShort(Quests) },
        new(8, 2, Skills, static () => besideSkills(width / 2 + width / 8, POS_LEFT_CENTER)) { shortWords = (9, 6) },
        new(8, 3, Skills, static () => besideSkills(3 * (width / 4), POS_RIGHT_CENTER)) { shortcut = (8, 4) },
        new(8, 4, Skills) { act = static lessons => lessons.endShort() },
        new(8, 5, Skills),
        new(8, 6, Skills),
        new(8, 7, Skills, static () => new(left + margin + margin / 2 + 3 * (width / 8), top + cell, POS_NULL)) { exercise = AddSkill, isSaved = true, need = skillPoints },
        new(8, 8, Skills),
        new(8, 9, Skills),
        new(8, 10, OnMap) { exercise = TakeQuest, isSaved = true },

        new(9, 0, OnMap) { exercise = ReadQuest },
        new(9, 1, Skills, static () => atTab(Quests)) { exercise = TurnToQuests, isSaved = true },
        new(9, 2, Quests),
        new(9, 3, Quests, static () => atQuests(0)),
        new(9, 4, Quests, static () => atQuests(1)),
        new(9, 5, Quests),
        new(9, 6, Quests),
        new(9, 7, Quests) { isSaved = true, act = static lessons => lessons.end() },
    ];

    /// <summary>
    /// Must stay below the table, which it reads while the static fields are being set. Two rows
    /// with the same step and counter make ToDictionary throw, and the class then can't be used at
    /// all, so each pair has to be unique.
    /// </summary>
    private static readonly Dictionary<(int step, int next), Lesson> byPlace = table.ToDictionary(static lesson => (lesson.step, lesson.next));

    /// <summary>
    /// Gives null for a pair without a row, such as (2, 13), as step 2 ends at 12; callers have to
    /// expect that.
    /// </summary>
    public static Lesson? at(int step, int next) => byPlace.GetValueOrDefault((step, next));
}
