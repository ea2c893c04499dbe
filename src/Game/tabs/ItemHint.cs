namespace Vardeen.Tabs;

/// <summary>Describes an item in a box over a screen that has no side panel, a moment after it was selected.</summary>
internal sealed class ItemHint
{
    /// <summary>Where the box stands to its x.</summary>
    public const int RightOf = 0, Around = 1, LeftOf = 2;

    private readonly ItemPopup popup = new();
    private Item? item;
    private int steps;
    private bool isAsked;

    public bool isShown => item != null && steps > MainTabNew.timeRequest;

    /// <summary>Hides the box; it comes back when nothing has moved for a moment.</summary>
    public void restart()
    {
        steps = 0;
        isAsked = false;
        popup.clear();
    }

    /// <summary>One step, with the item that is selected now and the cell it lies in. The box keeps under <paramref name="highest"/>.</summary>
    public void update(Item? selected, int x, int side, int yCell, bool isBelow, int highest = ItemPopup.Edge)
    {
        if (selected != item)
        {
            item = selected;
            restart();
        }

        popup.listContent?.moveCamera();
        if (item == null)
        {
            return;
        }

        var isLate = isShown && popup.mContent.Length == 0 && item.mcontent is { Length: > 0 };
        if (!isLate && (steps > MainTabNew.timeRequest || ++steps != MainTabNew.timeRequest))
        {
            return;
        }

        if (item.setNameNull())
        {
            steps = 0;
            return;
        }

        popup.fill(item, hasHeader: true);
        popup.placeAt(Math.Clamp(x - side * popup.wContent / 2, 3, Math.Max(3, GameCanvas.w - 3 - popup.wContent)), yCell, isBelow, highest);
        if (item is { mcontent: null, ItemCatagory: MainObject.CAT_ITEM } && !isAsked)
        {
            isAsked = true;
            ItemQuestions.mention(item);
        }
    }

    /// <summary>Moves long lines by a key; false when there is nothing more that way.</summary>
    public bool scrollBy(int by) => isShown && popup.scrollBy(by);

    /// <summary>Whether the pointer moves the lines, and nothing under them.</summary>
    public bool updatePointer() =>
        isShown && popup.listContent is { } list && GameCanvas.isPoint(list.x, list.y, list.maxW, list.maxH) && popup.updatePointer();

    public void paint(mGraphics g)
    {
        if (isShown && !Layers.isCovered)
        {
            popup.paintBox(g);
        }
    }
}
