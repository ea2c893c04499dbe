using static Vardeen.Entry.Lesson;
using static Vardeen.Entry.MainHelp;

namespace Vardeen.Entry;

/// <summary>Shows the lessons of the tutorial, each where it belongs. What they are stands in the table.</summary>
internal sealed partial class Lessons(MainHelp help, iCommand cmdNext)
{
    internal const int HintBox = 90;
    private const int Question = -1;
    private const int NarrowBox = 80, WidestBox = 200;
    private const int UnderARow = 22;
    private const int Bag = MainTabNew.INVENTORY, Equipment = MainTabNew.EQUIP, Attributes = MainTabNew.MY_INFO, Skills = MainTabNew.SKILLS, Quests = MainTabNew.QUEST;

    /// <summary>Where the arrows of the phones' pad would be, and their attack button.</summary>
    private const int PadFromBottom = 85, AttackFromBottom = 85;

    private const int LongestWalk = 40, SmallestReach = 40, FirstReach = 80, ReachStep = 10, TriesAtReach = 10, MostTries = 500, Crowded = 56;

    /// <summary>The tile at which the lesson about the small map points.</summary>
    private static readonly (int column, int row) wayOut = (51, 2);

    private static readonly (int column, int row) talkingPlace = (10, 16), trainingPlace = (24, 21);

    /// <summary>The short tutorial has sent the player off.</summary>
    private bool isSentOff;

    private static int left => MainTabNew.gI().xTab;

    private static int top => MainTabNew.gI().yTab + GameCanvas.h / 5;

    private static int cell => MainTabNew.wOneItem;

    private static int margin => MainTabNew.wOne5;

    private static int width => MainTabNew.wblack;

    private static int middle => GameCanvas.hw - HintBox / 2;

    private static int underFirstRow => top + 2 * cell + UnderARow;

    /// <summary>The edge between the character and the numbers of the equipment tab, and their lower half.</summary>
    private static int numbers => left + cell + 3 * margin + 2 * (width / 5);

    private static int underNumbers => top + 4 * (MainTabNew.hblack / 12) + 2 * cell - GameCanvas.hText;

    /// <summary>The server waits for an answer, or has something to say.</summary>
    public static bool isAsked => GameCanvas.currentDialog is MsgDialog { isFromServer: true, isHint: false };

    /// <summary>
    /// Whether there is room for a lesson on the screen. Otherwise it waits until the player is back, and alive. The opening
    /// plays whatever is open; only the question at its end waits for a menu.
    /// </summary>
    public static bool canShow(Lesson lesson) => lesson.next < 0
        ? lesson.next < Question || !GameCanvas.menu2.isShowMenu
        : Layers.hasRoomForHint && GameScreen.player is not { Action: MainObject.AC_DIE }
        && (GameCanvas.currentScreen == GameCanvas.game || (GameCanvas.currentScreen == GameCanvas.AllInfo && lesson.isInWindow));

    public void show(Lesson lesson)
    {
        var isInWindow = lesson.isInWindow && GameCanvas.currentScreen == GameCanvas.AllInfo;
        if (!canShow(lesson))
        {
            help.showLater();
        }
        else if (lesson.isInWindow && !isInWindow)
        {
            leadBack();
        }
        else if (isInWindow && lesson.need is { } need && !need.isThere())
        {
            (help.Step, help.Next) = need.otherwise;
            help.setNext();
        }
        else if (lesson.isWaitingInTab && lesson.tab != GameCanvas.AllInfo.selectTab)
        {
            var (step, next) = lesson.tab == Bag ? (1, 9) : lesson.tab == Attributes ? (6, 2) : (7, 9);
            point(textOf(step, next), atTab(lesson.tab), AnyTab);
        }
        else
        {
            present(lesson);
            lesson.act?.Invoke(this);
        }
    }

    /// <summary>Puts the pointer of a lesson about an item on the place where that item lies now.</summary>
    public static void follow(Point pointer, Item item)
    {
        var (x, y, hand, _) = atPlace(Item.VecInvetoryPlayer.indexOf(item));
        (pointer.x, pointer.y) = (x, footOf(hand, y, pointer.h));
    }

    internal static int find(Func<Item, bool> isMeant)
    {
        for (var i = 0; i < Item.VecInvetoryPlayer.size(); i++)
        {
            if (isMeant(Item.VecInvetoryPlayer.elementAt(i)!))
            {
                return i;
            }
        }

        return -1;
    }

    /// <summary>Some lessons have other words for a mouse or a finger.</summary>
    internal static string textOf(int step, int next)
    {
        return textIn(T.mHelpPoint) is { Length: > 0 } text ? text : textIn(T.mHelp);

        string textIn(string[][] rows) => rows.ElementAtOrDefault(step)?.ElementAtOrDefault(next) ?? "";
    }

    private void present(Lesson lesson)
    {
        if (lesson.next < 0)
        {
            return;
        }

        var (step, next) = isEnglish && lesson.shortWords is { } words ? words : (lesson.step, lesson.next);
        var text = textOf(step, next);
        if (text == "")
        {
            GameCanvas.end_Dialog_Help();
        }
        else if (lesson is { exercise: not Exercise.None, place: { } place })
        {
            point(text, place(), lesson.isWayIn ? NoTab : lesson.isWaitingInTab ? lesson.tab : AnyTab);
        }
        else
        {
            var (x, y, hand, width) = lesson.place?.Invoke() ?? (lesson.isInWindow ? new Spot(middle, underFirstRow, POS_TOP_NULL) : centre());
            GameCanvas.start_Help_Dialog(text, cmdNext, x, y, hand, width);
            help.speak();
        }
    }

    private void point(string text, Spot spot, int tab)
    {
        GameCanvas.end_Dialog_Help();
        help.point(text, spot, tab);
    }

    /// <summary>A lesson of the character window shows the way there.</summary>
    private void leadBack()
    {
        // Who was asked to close the window has done so.
        if (!help.follow(Exercise.CloseWindow))
        {
            point(textOf(6, 2), atWindowButton(), NoTab);
        }
    }

    private static Spot centre()
    {
        var width = Math.Min(GameCanvas.w - 30, WidestBox);
        return new(GameCanvas.hw - width / 2, GameCanvas.h - 2 * GameCanvas.hCommand, POS_NULL, width);
    }

    /// <summary>The finger lies on a point, and the text under it.</summary>
    private static Spot under(int x, int y) => new(x - Finger, y + Reach, POS_TOP_LEFT);

    /// <summary>The finger lies on a point, and the text on its right, where it covers nothing of the same column.</summary>
    private static Spot beside(int x, int y) => new(x + HandHeight, y + HandWidth / 2 - Finger, POS_LEFT_CENTER);

    /// <summary>The button that opens the character's window, or another one under it.</summary>
    private static Spot atSideButton(int index) => under(sideButton(index).x + Finger, sideButton(index).y + 4);

    private static Spot atWindowButton() => atSideButton(0);

    private static Spot atTab(int tab) => beside(left + margin + cell - margin / 2, top + tab * cell + cell / 2);

    private static Spot atItem(Func<Item, bool> isMeant, int otherwise) => atPlace(find(isMeant) is >= 0 and var place ? place : otherwise);

    private static Spot atPotion() => atItem(isHealthPotion, 0);

    private static Spot atBoots() => atItem(isBoots, 2);

    /// <summary>A place in the bag.</summary>
    private static Spot atPlace(int place)
    {
        var columns = Math.Max(1, width / cell);
        place = Math.Max(0, place) % ItemGrid.PageSize;
        return under(left + cell + 3 * margin + place % columns * cell + cell / 3, top + (1 + place / columns) * cell + cell / 2);
    }

    /// <summary>The button that adds a point to the first ability.</summary>
    private static Spot atAbility() => beside(TabInfoChar.firstPlus.x, TabInfoChar.firstPlus.y);

    private static Spot underSmallMap(int hand) => new(GameCanvas.w - 96, GameCanvas.minimap.maxY * MiniMap.wMini + 10, hand);

    private static Spot underAbilities(int below, int hand) => new(left + width / 2, top + cell + 4 * 24 + below, hand);

    /// <summary>The short tutorial has other words here, which point at nothing.</summary>
    private static Spot besideSkills(int x, int hand) => new(left + margin + x, top + MainTabNew.hblack / 2 + cell - GameCanvas.hText, isEnglish ? POS_NULL : hand);

    /// <summary>One of the two lists of quests, by its tab.</summary>
    private static Spot atQuests(int list) => under(left + cell + 3 * margin + (3 * list + 1) * cell, top + cell - margin);

    /// <summary>The short tutorial goes through the last tabs by itself.</summary>
    private static Spot shortTab(int tab) => isEnglish ? atTab(tab) : new(middle, underFirstRow, POS_TOP_NULL);

    private static void turnShort(int tab)
    {
        if (isEnglish)
        {
            GameCanvas.AllInfo?.turnTo(tab);
        }
    }

    private void endShort()
    {
        if (isEnglish)
        {
            end();
        }
    }

    private void end()
    {
        GameCanvas.end_Dialog_Help();
        help.end();
    }

    private void beginWalk()
    {
        help.SaveBegin();
        walk(talkingPlace.column, talkingPlace.row);
    }

    private static void wonder()
    {
        stop();
        GameScreen.player.Direction = MainObject.DIR_LEFT;
        GameScreen.player.strChatPopup = "...";
    }

    private static void walkToField() => walk(trainingPlace.column + CRes.random_Am_0(3), trainingPlace.row + CRes.random_Am_0(3));

    private void letGo()
    {
        Player.isLockKey = false;
        Player.isSendMove = true;
        placeMark();
    }

    /// <summary>Marks a place on the ground to walk to.</summary>
    public void placeMark() => help.mark(findMark());

    private static void markWayOut() => MiniMap.setPoint(wayOut.column, wayOut.row, GameCanvas.loadmap.idMap);

    private void sendOff()
    {
        if (isEnglish && !isSentOff)
        {
            isSentOff = true;
            lookForTheWay();
        }
    }

    private void ask()
    {
        var answers = new mVector<iCommand>("Tutorial");
        answers.addElement(cmdNext);
        answers.addElement(new iCommand(T.cancel, CmdSkip, help));
        GameCanvas.start_Select_Dialog(T.hoihelp, answers);
        help.speak();
    }

    private void lookForTheWay()
    {
        help.p = null;
        GameScreen.player.strChatPopup = T.timduongtoilang;
    }

    private static (int x, int y) sideButton(int index) => (PaintInfoGameScreen.mPosOther[index][0], PaintInfoGameScreen.mPosOther[index][1]);

    private static bool isHealthPotion(Item item) => item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.HP };

    private static bool isManaPotion(Item item) => item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.MP };

    public static bool isBoots(Item item) => item is { ItemCatagory: MainObject.CAT_ITEM, type_Only_Item: Boots };

    private static void stop()
    {
        Player.isLockKey = true;
        GameScreen.player.resetMove();
        GameScreen.player.leaveRoad();
    }

    private static void walk(int column, int row)
    {
        stop();
        var player = GameScreen.player;
        player.countAutoMove = 0;
        player.posTransRoad = roadTo(column, row);
    }

    private static short[]? roadTo(int column, int row)
    {
        const int tile = LoadMap.wTile;
        var player = GameScreen.player;
        var road = GameScreen.gI().updateFindRoad(column, row, player.x / tile, player.y / tile, LongestWalk);
        return road?.Length > LongestWalk ? null : road;
    }

    /// <summary>Somebody who stands there would hide the mark.</summary>
    private static bool isFree(int x, int y)
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor != GameScreen.player && MainObject.getDistance(x, y, actor.x, actor.y) < Crowded)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The middle of a tile near the player, in view and within reach; where the player stands when there is none.</summary>
    private static (int x, int y) findMark()
    {
        const int tile = LoadMap.wTile;
        var player = GameScreen.player;
        for (var i = 0; i < MostTries; i++)
        {
            var reach = FirstReach + i / TriesAtReach * ReachStep;
            int column = (player.x + CRes.random_Am(SmallestReach, reach)) / tile, row = (player.y + CRes.random_Am(SmallestReach, reach)) / tile;
            int x = column * tile + tile / 2, y = row * tile + tile / 2;
            if (GameScreen.setIsInScreen(x, y) && isFree(x, y) && GameCanvas.loadmap.getTile(x, y) is not (LoadMap.T_MAP_NULL or LoadMap.T_MAP_STAND)
                && roadTo(column, row) != null)
            {
                return (x, y);
            }
        }

        return (player.x, player.y);
    }
}
