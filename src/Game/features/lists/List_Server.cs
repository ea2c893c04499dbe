namespace Vardeen.Features.Lists;

/// <summary>Every list of people or clans that the server sends: friends, rankings, members, and who can be challenged.</summary>
public sealed class List_Server : MainScreen
{
    public const int FRIEND = 0, LIST_TOP = 1, LIST_ARCHE = 2, LIST_CLAN = 3, LIST_MEM_CLAN = 4, LIST_MEM_OTHER_CLAN = 5, LIST_THI_DAU = 6;

    public const sbyte NotPaged = 99;

    private const int TextMargin = 40, ClanMargin = 20, TallMargin = 50, TallRow = 70, Run = 2;

    private static List_Server? me;

    /// <summary>The friends, kept between showings, and whether the server has sent them all.</summary>
    public static mVector<MainObject> vecMyFriend = new("List_Server vecMyFriend");
    public static bool isLoadFriend;

    /// <summary>The people, or for a list of clans one stand-in for each clan.</summary>
    public mVector<MainObject> vecListServer = vecMyFriend;
    public int typeList = FRIEND;
    public string nameList = "";

    /// <summary>0 is the first page, -k the last page k.</summary>
    public sbyte page = NotPaged;

    /// <summary>How many rows a whole page has, so that later pages go on counting.</summary>
    private int pageSize;

    private readonly iCommand cmdClose;
    private readonly int x, y, w, h;
    private readonly List<ListRow> rows = [];
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);
    private int idSelect;

    // How far a long line of the selected row has run, and where it begins anew.
    private int xMove, limitMove;

    private List_Server()
    {
        var quarter = GameCanvas.w / 4;
        w = quarter < 54 ? 160 : quarter > 93 ? 280 : quarter * 3;
        h = GameCanvas.h < 265 ? 210 : GameCanvas.h > 354 ? 280 : GameCanvas.h / 5 * 4;
        x = GameCanvas.hw - w / 2;
        y = GameCanvas.hh - h / 2;
        cmdClose = new iCommand("", keyBack);
        cmdClose.setPos(x + w - 12, y + 10, PaintInfoGameScreen.fraCloseMenu, "");
        right = cmdClose;
    }

    private ListKind kind => ListKind.of(typeList);

    private int yRows => y + GameCanvas.hCommand;

    public static void initStatics()
    {
        me = null;
        vecMyFriend = new("List_Server vecMyFriend");
        isLoadFriend = false;
    }

    public static List_Server gI() => me ??= new List_Server();

    /// <summary>Whether a row only stands for those that were left out.</summary>
    public static bool isGap(MainObject who) => who.hang < 0;

    /// <summary>The player's own name is kept in lower case, the others' aren't.</summary>
    public static bool isSelf(MainObject who) => who.name.Equals(GameScreen.player?.name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Ranks the rows of a page. The last one may stand far behind the others, which its rank tells.</summary>
    public void rank(MainObject[] people, sbyte page, int last)
    {
        var hasFarRow = last > people.Length;
        pageSize = page == 0 ? people.Length - (hasFarRow ? 1 : 0) : pageSize;
        var first = page == NotPaged ? 0 : Math.Abs(page) * pageSize;
        for (var i = 0; i < people.Length; i++)
        {
            people[i].hang = hasFarRow && i == people.Length - 1 ? last : first + i;
        }
    }

    /// <summary>Shows a new list over the current screen, or in place of the one that it shows.</summary>
    public void show(int type, mVector<MainObject> people, string title, sbyte page)
    {
        (typeList, vecListServer, nameList, this.page, idSelect) = (type, people, title, page, 0);
        list = new ListNew(x, yRows, w, h - GameCanvas.hCommand, kind.rowHeight, 0, 0);
        updateRows();
        if (GameCanvas.currentScreen == this)
        {
            GameCanvas.end_Dialog();
        }
        else
        {
            Show(GameCanvas.currentScreen);
        }
    }

    /// <summary>Describes the rows anew after one has come, gone or changed.</summary>
    public void updateRows()
    {
        rows.Clear();
        foreach (var who in vecListServer)
        {
            var (first, second) = kind.describe(who);
            rows.Add(new ListRow(who, first, second));
        }

        list.cmxLim = Math.Max(0, rows.Count * list.itemH - list.maxH + 10);
        list.cmtoX = Math.Min(list.cmtoX, list.cmxLim);
        select(Math.Clamp(idSelect, 0, Math.Max(0, rows.Count - 1)));
    }

    /// <summary>A member of the player's clan has another rank.</summary>
    public void setRank(string name, sbyte rank)
    {
        if (typeList != LIST_MEM_CLAN)
        {
            return;
        }

        foreach (var who in vecListServer)
        {
            if (who.name.Equals(name, StringComparison.OrdinalIgnoreCase))
            {
                who.myClan?.chucvu = rank;
            }
        }

        updateRows();
    }

    public override void keyBack() => TabScreenNew.showAgain(lastScreen);

    public override void update()
    {
        lastScreen?.update();
        list.moveCamera();
        xMove = limitMove > 0 && xMove + Run <= limitMove ? xMove + Run : 0;
    }

    public override void updatekey()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0 && rows.Count > 0)
        {
            select(Math.Clamp(idSelect + by, 0, rows.Count - 1));
            list.scrollTo(idSelect * list.itemH + list.itemH / 2 - list.maxH / 2);
        }
        else if (ListKeys.confirm() || ListKeys.leftSoft())
        {
            openMenu();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        list.update_Pos_UP_DOWN();
        cmdClose.updatePointer();
        if (rows.Count == 0 || !GameCanvas.takeTap(x, yRows, w, list.maxH))
        {
            return;
        }

        var row = (GameCanvas.py - yRows + list.cmx) / list.itemH;
        row = row < rows.Count ? row : 0;
        if (row == idSelect)
        {
            openMenu();
        }
        else
        {
            select(row);
        }
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        if (GameCanvas.currentScreen != this)
        {
            return;
        }

        GameCanvas.resetTrans(g);
        paintFormList(g, x, y, w, h, nameList);
        if (rows.Count == 0)
        {
            mFont.tahoma_7_white.drawString(g, typeList == FRIEND ? T.nullFriend : T.listnull, GameCanvas.hw, yRows + 5, mFont.CENTER, mGraphics.isTrue);
        }

        g.setClip(x + 3, yRows + 2, w - 6, list.maxH - 4);
        g.translate(x, yRows - list.cmx);
        var last = Math.Min(rows.Count, (list.cmx + list.maxH) / list.itemH + 1);
        for (var i = Math.Max(0, list.cmx / list.itemH); i < last; i++)
        {
            paintRow(g, i);
        }

        GameCanvas.resetTrans(g);
        if (!Layers.isCovered)
        {
            cmdClose.paint(g, cmdClose.xCmd, cmdClose.yCmd);
        }
    }

    private void paintRow(mGraphics g, int index)
    {
        var top = 5 + index * list.itemH;
        var isSelected = index == idSelect;
        if (isSelected)
        {
            g.setColor(SELECTED_COLOR);
            g.fillRect(3, top + 1, w - 6, list.itemH - 1, mGraphics.isTrue);
        }

        if (index < rows.Count - 1)
        {
            g.setColor(color[4]);
            g.fillRect(4, top + list.itemH, w - 8, 1, mGraphics.isTrue);
        }

        var who = vecListServer.elementAt(index)!;
        if (kind.isOfClans)
        {
            rows[index].paintClan(g, top, who.myClan?.shortName == GameScreen.player?.myClan?.shortName);
        }
        else
        {
            rows[index].paintPerson(g, top, isSelf(who));
        }

        if (isGap(who))
        {
            return;
        }

        // A line that runs passes behind the figure's place, not over it.
        var begin = kind.isOfClans ? ListRow.ClanTextX : ListRow.TextX;
        g.setClip(begin - 5, list.cmx + 2, w - begin, list.maxH - 4);
        rows[index].paintFirst(g, begin - (isSelected ? xMove : 0), top);
        g.setClip(3, list.cmx + 2, w - 6, list.maxH - 4);
    }

    private void select(int row)
    {
        idSelect = row;
        xMove = limitMove = 0;
        if (row < rows.Count)
        {
            var margin = kind.isOfClans ? ClanMargin : list.itemH == TallRow ? TallMargin : TextMargin;
            var beyond = mFont.tahoma_7_white.getWidth(rows[row].text) + margin - w + 5;
            limitMove = beyond > 0 ? beyond + 25 : 0;
        }
    }

    private void openMenu()
    {
        var commands = new mVector<iCommand>("List_Server menu");
        if (vecListServer.elementAt(idSelect) is { } who && !isGap(who))
        {
            foreach (var command in kind.offers(who))
            {
                commands.addElement(command);
            }
        }

        if (kind.isPaged && page != NotPaged)
        {
            addPages(commands);
        }

        GameCanvas.menu2.startAt(commands, 2, kind.title(), false, null);
    }

    private void addPages(mVector<iCommand> commands)
    {
        if (page != 0)
        {
            commands.addElement(turn(T.vetruoc + Math.Abs(page), Math.Abs(page) - 1));
        }

        if (page >= 0)
        {
            commands.addElement(turn(T.toitruoc + (page + 2), page + 1));
        }
    }

    private static iCommand turn(string caption, int page) => new(caption, () =>
    {
        GlobalService.gI().set_Page(page);
        PeopleCommands.wait(T.pleaseWait);
    });
}
