namespace Vardeen.Entry;

/// <summary>What the tutorial shows at each counter of its ten steps, and where.</summary>
internal sealed class Lessons(MainHelp help, iCommand cmdNext)
{
    private const int NarrowBox = 80, HintBox = 90, WidestBox = 200;
    private const int UnderAnItem = 22, UnderATab = 16;
    internal const int Bag = 0, Equipment = 1, Attributes = 2, Skills = 3, Quests = 4;

    /// <summary>Where the arrows of the phones' pad would be, and their attack button.</summary>
    private const int PadFromBottom = 85, AttackFromBottom = 85;

    private const int LongestWalk = 40, SmallestReach = 40, FirstReach = 80, ReachStep = 10, TriesAtReach = 10, MostTries = 500, Crowded = 56;

    /// <summary>The tile at which the lesson about the small map points.</summary>
    private static readonly (int column, int row) wayOut = (51, 2);

    private static readonly (int column, int row) talkingPlace = (10, 16), trainingPlace = (24, 21);

    private readonly Action<Lessons, string>[] steps =
    [
        static (lessons, text) => lessons.Step0(text),
        static (lessons, text) => lessons.Step1(text),
        static (lessons, text) => lessons.Step2(text),
        static (lessons, text) => lessons.Step3(text),
        static (lessons, text) => lessons.Step4(text),
        static (lessons, text) => lessons.Step5(text),
        static (lessons, text) => lessons.Step6(text),
        static (lessons, text) => lessons.Step7(text),
        static (lessons, text) => lessons.Step8(text),
        static (lessons, text) => lessons.Step9(text),
    ];

    /// <summary>The end of the fifth step was shown in the short tutorial.</summary>
    private bool isStepp5;

    private static int left => MainTabNew.gI().xTab;

    private static int top => MainTabNew.gI().yTab + GameCanvas.h / 5;

    private static int cell => MainTabNew.wOneItem;

    private static int margin => MainTabNew.wOne5;

    private static int width => MainTabNew.wblack;

    private static int middle => GameCanvas.hw - HintBox / 2;

    private static int underFirstRow => top + 2 * cell + UnderAnItem;

    /// <summary>Shows the lesson that the tutorial stands at.</summary>
    public void show()
    {
        if ((uint)help.Step >= (uint)steps.Length)
        {
            return;
        }

        var isInWindow = GameCanvas.currentScreen == GameCanvas.AllInfo;
        if (help.Next >= 0 && help.isInWindow != isInWindow)
        {
            leadBack();
        }
        else if (isInWindow && afterMissing() is var (step, next))
        {
            (help.Step, help.Next) = (step, next);
            help.setNext();
        }
        else if (isInWindow && isWaitingInTab && help.wantedTab is { } tab && tab != GameCanvas.AllInfo.selectTab)
        {
            tabPopup(tab == Bag ? textOf(1, 9) : tab == Attributes ? textOf(6, 2) : textOf(7, 9), tab);
        }
        else
        {
            steps[help.Step](this, textOf(help.Step, help.Next));
        }
    }

    /// <summary>Marks a place on the ground to walk to.</summary>
    public void placeMark() => help.mark(findMark());

    /// <summary>Puts the pointer of a lesson about an item under the place where that item lies now.</summary>
    public static void follow(Point pointer, Item item)
    {
        var (x, y) = cellOf(Item.VecInvetoryPlayer.indexOf(item));
        (pointer.x, pointer.y) = (x + margin, y + UnderATab + pointer.h);
    }

    internal static string textOf(int step, int next)
    {
        var rows = isForPointer(step, next) ? T.mHelpPoint : T.mHelp;
        return rows.ElementAtOrDefault(step)?.ElementAtOrDefault(next) ?? "";
    }

    /// <summary>These lessons are worded for a mouse or a finger.</summary>
    private static bool isForPointer(int step, int next) => (step, next) is (0, 2 or 3) or (1, 0 or 8 or 9) or (2, 2 or 3 or 4 or 7 or 9 or 10)
        or (3, 4 or 8) or (4, 9) or (5, 1 or 2 or 4 or 5 or 6 or 7) or (6, 2) or (7, 6 or 9) or (8, 7) or (9, 1 or 5);

    /// <summary>These lessons wait for something to be done in one tab, while the player may turn to others.</summary>
    private bool isWaitingInTab => (help.Step, help.Next) is (2, 4 or 9) or (3, 4) or (7, 6) or (8, 7);

    /// <summary>A lesson of the character window shows the way there. Those of the map wait until the player is back.</summary>
    private void leadBack()
    {
        if (GameCanvas.currentScreen != GameCanvas.game || !help.isInWindow)
        {
            return;
        }

        if (help.setStep_Next(4, 9))
        {
            // It asked to close the window.
            help.NextStep();
            help.setNext();
        }
        else
        {
            PopupLeft(textOf(6, 2));
        }
    }

    /// <summary>Where the lessons go on when what this one is about is used up, worn or spent.</summary>
    private (int step, int next)? afterMissing() => (help.Step, help.Next) switch
    {
        (2, > 1 and < 5 or > 6 and < 11) when find(isHealthPotion) < 0 => (3, 0),
        (3, < 5) when find(isBoots) < 0 => (3, 6),
        (7, 6) when Player.diemTiemNang == 0 => (7, 8),
        (8, 7) when Player.diemKyNang == 0 => (8, 9),
        _ => null,
    };

    private void Step0(string text)
    {
        switch (help.Next)
        {
            case -4:
                help.SaveBegin();
                walk(talkingPlace.column, talkingPlace.row);
                break;
            case -3:
                stop();
                GameScreen.player.Direction = MainObject.DIR_LEFT;
                GameScreen.player.strChatPopup = "...";
                break;
            case -2:
                walk(trainingPlace.column + CRes.random_Am_0(3), trainingPlace.row + CRes.random_Am_0(3));
                break;
            case -1:
                ask();
                break;
            case 2:
                box(text, middle, GameCanvas.h - PadFromBottom, MainHelp.POS_TOP_NULL);
                break;
            case 4:
                Player.isLockKey = false;
                Player.isSendMove = true;
                dialogCenter(text);
                placeMark();
                break;
            case 5:
                GameCanvas.end_Dialog_Help();
                break;
            case >= 0:
                dialogCenter(text);
                break;
        }
    }

    private void Step1(string text)
    {
        switch (help.Next)
        {
            case 0:
                box(text, GameCanvas.hw - NarrowBox / 2, GameCanvas.h - AttackFromBottom, MainHelp.POS_NULL, NarrowBox);
                break;
            case 2 or 5:
                GameCanvas.end_Dialog_Help();
                break;
            case 8:
                box(text, sideButton(0).x, sideButton(0).y + 22, MainHelp.POS_TOP_LEFT);
                break;
            case 9:
                PopupLeft(text);
                break;
            default:
                dialogCenter(text);
                break;
        }
    }

    private void Step2(string text)
    {
        switch (help.Next)
        {
            case 0:
                leftTab(text, Bag);
                break;
            case 1:
                box(text, left + cell + 3 * margin, underFirstRow, MainHelp.POS_TOP_CENTER);
                break;
            case 2 or 3 or 7 or 8 or 11:
                boxAt(text, placeOf(isHealthPotion, 0));
                break;
            case 12:
                boxAt(text, placeOf(isManaPotion, 1));
                break;
            case 4 or 9:
                GameCanvas.end_Dialog_Help();
                popupAt(text, placeOf(isHealthPotion, 0));
                break;
            case 10:
                popupAt(textOf(2, 9), placeOf(isHealthPotion, 0));
                break;
            case 13:
                help.NextStep();
                help.setNext();
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void Step3(string text)
    {
        switch (help.Next)
        {
            case <= 3:
                var (x, y) = cellOf(placeOf(isBoots, 2));
                box(text, x + margin - 40, y + UnderAnItem, MainHelp.POS_TOP_CENTER);
                break;
            case 4:
                GameCanvas.end_Dialog_Help();
                popupAt(text, placeOf(isBoots, 2));
                break;
            case 7:
                leftTab(text, Equipment);
                break;
            case 8:
                tabPopup(text, Equipment);
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void Step4(string text)
    {
        int column = left + cell + 3 * margin + 2 * (width / 5), row = top + 4 * (MainTabNew.hblack / 12) + 2 * cell;
        switch (help.Next)
        {
            case 1:
                box(text, column + 16, row, MainHelp.POS_LEFT_CENTER);
                break;
            case 2:
                box(text, column - 16, row, MainHelp.POS_RIGHT_CENTER);
                break;
            case 3:
                box(text, left + width / 2, top + MainTabNew.hblack - margin - cell - 20, MainHelp.POS_CENTER);
                break;
            case 9:
                GameCanvas.end_Dialog_Help();
                help.point(text, TabScreenNew.xback, TabScreenNew.yback - iCommand.hButtonCmd, MainHelp.POS_LEFT, MainHelp.AnyTab);
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void Step5(string text)
    {
        var map = GameCanvas.minimap;
        int width = map.maxX * MiniMap.wMini, height = map.maxY * MiniMap.wMini;
        switch (help.Next)
        {
            case 0:
                lookForTheWay();
                break;
            case 1:
                box(text, GameCanvas.w - 96, height + 16, MainHelp.POS_TOP_CENTER);
                break;
            case 2:
                MiniMap.setPoint(wayOut.column, wayOut.row, GameCanvas.loadmap.idMap);
                box(text, GameCanvas.w - 96, height + 16, MainHelp.POS_TOP_NULL);
                break;
            case 3:
                box(text, 3, 60, MainHelp.POS_TOP_CENTER);
                break;
            case 4:
                box(text, GameCanvas.w - width - 96, 45, MainHelp.POS_TOP_RIGHT);
                break;
            case 5:
                box(text, middle, sideButton(3).y - 10, MainHelp.POS_NULL);
                break;
            case 6:
                box(text, sideButton(2).x - 71, sideButton(2).y - 10, MainHelp.POS_RIGHT);
                break;
            case 7:
                box(text, sideButton(1).x, sideButton(1).y + 45, MainHelp.POS_TOP_LEFT);
                break;
            case 8 when !MainHelp.isEnglish:
                GameCanvas.end_Dialog_Help();
                break;
            case 8 when !isStepp5:
                isStepp5 = true;
                lookForTheWay();
                break;
        }
    }

    private void Step6(string text)
    {
        if (help.Next == 2)
        {
            PopupLeft(text);
        }
        else
        {
            dialogCenter(text);
        }
    }

    private void Step7(string text)
    {
        var underAbilities = top + cell + 4 * 24;
        switch (help.Next)
        {
            case 0:
                leftTab(text, Attributes);
                break;
            case <= 3:
                box(text, left + width / 2, underAbilities + 20, MainHelp.POS_TOP_CENTER);
                break;
            case 4:
                box(text, left + width / 2, underAbilities, MainHelp.POS_CENTER);
                break;
            case 6:
                GameCanvas.end_Dialog_Help();
                help.point(text, left + width / 4 + 30, top + GameCanvas.hText + 8, MainHelp.POS_CENTER, MainTabNew.MY_INFO);
                break;
            case 9:
                tabPopup(text, Skills);
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void Step8(string text)
    {
        var isShort = MainHelp.isEnglish;
        int column = left + margin + width / 2 + width / 8, row = top + MainTabNew.hblack / 2 + cell;
        switch (help.Next)
        {
            case 0 or 1 when isShort:
                var tab = help.Next == 0 ? Skills : Quests;
                GameCanvas.AllInfo?.turnTo(tab);
                leftTab(text, tab);
                break;
            case 2:
                box(text, column, row, isShort ? MainHelp.POS_CENTER : MainHelp.POS_LEFT_CENTER);
                break;
            case 3:
                box(text, left + margin + 3 * (width / 4), row, isShort ? MainHelp.POS_CENTER : MainHelp.POS_RIGHT_CENTER);
                break;
            case 4 when isShort:
                GameCanvas.end_Dialog_Help();
                help.end();
                break;
            case 7:
                GameCanvas.end_Dialog_Help();
                help.point(text, left + margin + margin / 2 + 3 * (width / 8), top + cell, MainHelp.POS_NULL, MainTabNew.SKILLS);
                break;
            case 10:
                GameCanvas.end_Dialog_Help();
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void Step9(string text)
    {
        var row = top + cell + UnderAnItem;
        switch (help.Next)
        {
            case 0:
                dialogCenter(text);
                break;
            case 1:
                tabPopup(text, Quests);
                break;
            case 3:
                box(text, left + cell + width / 4 - 45, row, MainHelp.POS_TOP_CENTER);
                break;
            case 4:
                box(text, left + cell + 3 * (width / 4) - 45, row, MainHelp.POS_TOP_CENTER);
                break;
            case 7:
                GameCanvas.end_Dialog_Help();
                help.end();
                break;
            default:
                boxInWindow(text);
                break;
        }
    }

    private void dialogCenter(string text)
    {
        var width = Math.Min(GameCanvas.w - 30, WidestBox);
        box(text, GameCanvas.hw - width / 2, GameCanvas.h - 2 * GameCanvas.hCommand, MainHelp.POS_NULL, width);
    }

    private void boxInWindow(string text) => box(text, middle, underFirstRow, MainHelp.POS_TOP_NULL);

    /// <summary>A box that points at one of the window's tabs.</summary>
    private void leftTab(string text, int tab) => box(text, left + margin + margin / 2, underTab(tab), MainHelp.POS_TOP_LEFT);

    private void tabPopup(string text, int tab)
    {
        GameCanvas.end_Dialog_Help();
        help.hang(text, left + margin + margin / 2, underTab(tab), MainHelp.POS_TOP_LEFT, MainHelp.AnyTab);
    }

    /// <summary>Points at the button that opens the character's window.</summary>
    private void PopupLeft(string text)
    {
        GameCanvas.end_Dialog_Help();
        help.hang(text, sideButton(0).x, sideButton(0).y + 22, MainHelp.POS_TOP_LEFT);
    }

    private void boxAt(string text, int place)
    {
        var (x, y) = cellOf(place);
        box(text, x + margin, y + UnderAnItem, MainHelp.POS_TOP_LEFT);
    }

    private void popupAt(string text, int place)
    {
        var (x, y) = cellOf(place);
        help.hang(text, x + margin, y + UnderATab, MainHelp.POS_TOP_LEFT, MainTabNew.INVENTORY);
    }

    private void box(string text, int x, int y, int hand, int width = HintBox)
    {
        if (text == "")
        {
            GameCanvas.end_Dialog_Help();
        }
        else
        {
            GameCanvas.start_Help_Dialog(text, cmdNext, x, y, hand, width);
        }
    }

    private void ask()
    {
        var answers = new mVector<iCommand>("Tutorial");
        answers.addElement(cmdNext);
        answers.addElement(new iCommand(T.cancel, MainHelp.CmdSkip, help));
        GameCanvas.start_Select_Dialog(T.hoihelp, answers);
    }

    private void lookForTheWay()
    {
        GameCanvas.end_Dialog_Help();
        help.p = null;
        GameScreen.player.strChatPopup = T.timduongtoilang;
    }

    private static int underTab(int tab) => top + (tab + 1) * cell + UnderATab;

    private static (int x, int y) sideButton(int index) => (PaintInfoGameScreen.mPosOther[index][0], PaintInfoGameScreen.mPosOther[index][1]);

    /// <summary>The lower left corner of a place in the bag.</summary>
    private static (int x, int y) cellOf(int place)
    {
        var columns = Math.Max(1, width / cell);
        place = Math.Max(0, place) % ItemGrid.PageSize;
        return (left + cell + 3 * margin + place % columns * cell, top + (2 + place / columns) * cell);
    }

    private static bool isHealthPotion(Item item) => item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.HP };

    private static bool isManaPotion(Item item) => item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.MP };

    private static bool isBoots(Item item) => item is { ItemCatagory: MainObject.CAT_ITEM, type_Only_Item: MainHelp.Boots };

    private static int placeOf(Func<Item, bool> isMeant, int otherwise) => find(isMeant) is >= 0 and var place ? place : otherwise;

    private static int find(Func<Item, bool> isMeant)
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

    /// <summary>A tap close to somebody would mean them.</summary>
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
