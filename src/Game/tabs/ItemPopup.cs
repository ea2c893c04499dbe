namespace Vardeen.Tabs;

/// <summary>
/// What a tab tells of the selected item: in the side panel, or in a box beside the item where the screen has no room
/// for one.
/// </summary>
public sealed class ItemPopup
{
    /// <summary>How far from the upper edge of the screen the box stays.</summary>
    public const int Edge = 6;

    private const int Icon = 15, Glow = 13, IconPitch = 15, Indent = 4;

    public string name = "";
    public int colorName;

    /// <summary>The lines, and those above them; each with the ids of its colours.</summary>
    public string[] mContent = [], mPlusContent = [];
    public int[] mcolor = [], mPlusColor = [];

    /// <summary>Behind each line: how it differs from what the player wears.</summary>
    public string[] mSubContent { get; private set; } = [];
    public int[] mSubColor { get; private set; } = [];
    private int[] xSub = [];

    /// <summary>The item's sockets, as pictures behind the first line.</summary>
    public mVector<InfocontenNew>? moreInfoconten;

    /// <summary>Width and place of the box.</summary>
    public int wContent, xCon, yCon;

    /// <summary>Scrolls what is too high; null when all of it can be seen.</summary>
    public ListNew? listContent;

    private int room;
    private TextWidth firstLine;

    private static bool isBeside => MainTabNew.longwidth > 0;

    private int lines => Math.Max(1, mContent.Length) + mPlusContent.Length;

    /// <summary>Takes what an item says about itself; prices, levels and times only with its header.</summary>
    public void fill(Item item, bool hasHeader)
    {
        clear();
        name = item.itemName ?? "";
        colorName = item.colorNameItem;
        wContent = item.sizeW;
        moreInfoconten = item.moreContenGem;
        if (item is PetItem pet)
        {
            (mContent, mcolor) = PetLines.of(pet);
            return;
        }

        mContent = item.mcontent ?? [];
        mcolor = item.mColor ?? [];
        if (hasHeader)
        {
            mPlusContent = item.mPlusContent ?? [];
            mPlusColor = item.mPlusColor ?? [];
        }
    }

    /// <summary>Writes behind each line how it differs from what the player wears.</summary>
    public void compare((string[] lines, int[] colors) differences)
    {
        (mSubContent, mSubColor) = differences;
        xSub = [.. mContent.Select(static line => mFont.tahoma_7_white.getWidth(line) + 5)];
    }

    public void clear()
    {
        name = "";
        mContent = mPlusContent = mSubContent = [];
        mcolor = mPlusColor = mSubColor = [];
        moreInfoconten = null;
        listContent = null;
    }

    /// <summary>Lays the lines out in the side panel, above buttons of some height.</summary>
    public void placeBeside(int hButtons)
    {
        room = MainTabNew.hMaxContent - hButtons;
        scroll(MainTabNew.xlongwidth, MainTabNew.ylongwidth + MainTabNew.wOneItem, MainTabNew.longwidth, lines * GameCanvas.hText + 4);
    }

    /// <summary>Puts the box under a cell of the screen, or above one in the lower half of its grid.</summary>
    public void placeAt(int x, int yCell, bool isBelow, int highest = Edge)
    {
        var height = (lines + 1) * GameCanvas.hText + 8;
        room = Math.Min(height, Math.Min(MainTabNew.hMaxContent, GameCanvas.h - GameCanvas.hCommand - highest));
        xCon = x + wContent > GameCanvas.w ? GameCanvas.hw - wContent / 2 : x;
        yCon = isBelow ? yCell + MainTabNew.wOneItem + 2 : yCell - room - 7;
        yCon = Math.Clamp(yCon, highest, Math.Max(highest, GameCanvas.h - GameCanvas.hCommand - room));
        scroll(xCon, yCon, wContent, height);
    }

    /// <summary>Moves the lines by the pointer; false when they all can be seen.</summary>
    public bool updatePointer()
    {
        if (listContent is not { } list)
        {
            return false;
        }

        list.moveCamera();
        list.update_Pos_UP_DOWN();
        return list.isPressed;
    }

    /// <summary>Moves the lines by a key; false when there is nothing more that way.</summary>
    public bool scrollBy(int by) => listContent?.scrollBy(by * GameCanvas.hText) == true;

    public void paintPopupContent(mGraphics g, bool isOnlyName)
    {
        GameCanvas.resetTrans(g);
        if (isBeside)
        {
            paintContentNew(g, isOnlyName);
        }
        else
        {
            paintContent(g, isOnlyName);
        }

        GameCanvas.resetTrans(g);
    }

    /// <summary>Paints the box even where there is a side panel.</summary>
    public void paintBox(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintContent(g, isOnlyName: false);
        GameCanvas.resetTrans(g);
    }

    private void scroll(int x, int y, int w, int height) =>
        listContent = height > room ? new ListNew(x, y, w, room, 0, 0, height - room) : null;

    private void paintContentNew(mGraphics g, bool isOnlyName)
    {
        int x = MainTabNew.xlongwidth, y = MainTabNew.ylongwidth, width = MainTabNew.longwidth;
        MainTabNew.paintNameItem(g, x + width / 2, y + MainTabNew.wOneItem / 2 - 5, width, name, colorName);
        if (!isOnlyName)
        {
            y += MainTabNew.wOneItem + 1;
            g.setClip(x + 1, y + 1, width - 2, room);
            paintLines(g, x + Indent, y + 2);
        }
    }

    private void paintContent(mGraphics g, bool isOnlyName)
    {
        AvMain.fill(xCon - 1, yCon - 1, wContent + 2, room + 2, MainTabNew.color[10], g);
        AvMain.fill(xCon, yCon, wContent + 1, room + 1, MainTabNew.color[2], g);
        AvMain.paintRectNice(g, xCon, yCon, wContent, room, 12);
        MainTabNew.paintNameItem(g, xCon + wContent / 2, yCon + 2, wContent, name, colorName);
        if (!isOnlyName)
        {
            g.setClip(xCon + 1, yCon + GameCanvas.hText, wContent - 2, room - GameCanvas.hText - 1);
            paintLines(g, xCon + Indent, yCon + GameCanvas.hText + 2);
        }
    }

    private void paintLines(mGraphics g, int x, int y)
    {
        g.translate(0, -(listContent?.cmx ?? 0));
        paintSockets(g, x + (mPlusContent.Length > 0 ? firstLine.of(mFont.tahoma_7_white, mPlusContent[0]) + 12 : IconPitch), y + GameCanvas.hText / 2);
        for (var i = 0; i < mPlusContent.Length; i++, y += GameCanvas.hText)
        {
            write(g, mPlusContent[i], mPlusColor[i], x, y);
        }

        if (mPlusContent.Length == 0 && moreInfoconten?.size() > 0)
        {
            y += GameCanvas.hText;
        }

        for (var i = 0; i < mContent.Length; i++, y += GameCanvas.hText)
        {
            write(g, mContent[i], mcolor[i], x, y);
            if (i < mSubContent.Length)
            {
                write(g, mSubContent[i], mSubColor[i], x + xSub[i], y);
            }
        }
    }

    private void paintSockets(mGraphics g, int x, int y)
    {
        for (var i = 0; i < moreInfoconten?.size(); i++, x += IconPitch)
        {
            Item.eff_UpLv.paintUpgradeEffect(x, y, Glow, Glow, g, 0);
            var gem = moreInfoconten.elementAt(i)!.idImage;
            if (gem == -1)
            {
                continue;
            }

            if (Item.getMaterial(gem) is { } material)
            {
                material.paintItem_notnum(g, x, y, Icon, 0, 0);
            }
            else
            {
                Item.put_Material(gem);
            }
        }
    }

    /// <summary>Plain red is too thin for a dark panel.</summary>
    internal static mFont fontOf(int color) => color == MainTabNew.COLOR_RED ? mFont.tahoma_7b_red : MainTabNew.setTextColor(color);

    private static void write(mGraphics g, string text, int color, int x, int y) =>
        fontOf(color).drawString(g, text, x, y, mFont.LEFT, mGraphics.isTrue);
}
