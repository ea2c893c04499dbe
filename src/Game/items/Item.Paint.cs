/*
 * Paints an item in layers around the middle of its cell: colour, icon, upgrade lights and lock,
 * with the count on top. The three public methods share paintCell and differ in the speed of
 * animated icons and in whether a count follows. Painting also has side effects: it fills in a
 * missing name once the template is there, and it counts down the time left. Its result tells
 * paintItem whether a count makes sense.
 */
namespace Vardeen.Items;

// An item in a cell of a grid. Positions are the middle of the cell.
public partial class Item
{
    private const int CellColours = 32, AnimatedFrom = 18;

    /// <summary>Steps for which an animated icon shows each of its frames.</summary>
    private const int Quick = 6, Calm = 10;

    /// <summary>
    /// Up and back down, so that the animation swings instead of jumping from the last frame to the
    /// first.
    /// </summary>
    private static readonly sbyte[] frameicon = [0, 1, 2, 1];

    /// <summary>Icons by id.</summary>
    public static readonly mHashTable<int, MainImage> HashImageItem = new(), HashImagePotion = new(), HashImageQuestItem = new();
    public static readonly mHashTable<int, MainImage> HashImageMaterial = new(), HashImageIconClan = new(), HashImageIconArcheClan = new();
    public static readonly mHashTable<int, MainImage> HashImagePetIcon = new(), HashImageMount = new();

    public static FrameImage? fraeffitemdrop;

    /// <summary>The lights around upgraded equipment.</summary>
    public static readonly Effect_UpLv_Item eff_UpLv = new();

    private AmountText countText;
    private bool isCountReported;

    public void paintItem(mGraphics g, int x, int y, int w, int lech, int numlech)
    {
        if (paintCell(g, x, y, w, lech, Quick))
        {
            // The count is right-aligned near the lower right corner: with w = 20 and numlech = 0
            // it ends at x + 9 and starts at y + 1.
            paintCount(g, x + w / 2 - numlech - 1, y + w / 2 - numlech - 9);
        }
    }

    public virtual void paintItem_notnum(mGraphics g, int x, int y, int w, int lech, int numlech) => paintCell(g, x, y, w, lech, Quick);

    public void paintItemNew(mGraphics g, int x, int y, int w, int lech, int numlech) => paintCell(g, x, y, w, lech, Calm);

    /// <summary>Paints everything but the count; false when there is none to paint.</summary>
    private bool paintCell(mGraphics g, int x, int y, int w, int lech, int breath)
    {
        // Nameless equipment tries its template at each painting, so it appears as soon as that
        // has come.
        if (itemName == null && setNameNull())
        {
            return false;
        }

        if (colorNameItem >= 1)
        {
            // Colours count from 1 and frames from 0: colour 25 is picture 6, thus frame 5, which
            // starts at 5 * 32 = 160 in the sheet.
            paintColour(g, x, y, w, frameOfColour(colorNameItem) - 1);
        }

        if (ItemCatagory == MainObject.CAT_ITEM_TOC)
        {
            // Hair without a price gets the first colour as its ground.
            if (priceItem <= 0)
            {
                paintColour(g, x, y, w, 0);
            }

            CRes.getCharPartInfo(BodyParts.HAIR, imageId).paintShow(g, x, y, MainObject.DIR_DOWN, 0);
            // Hair has neither lock nor time left, and false keeps the count away.
            return false;
        }

        paintIcon(g, x, y, breath);
        if (ItemCatagory == MainObject.CAT_ITEM && tier >= 1)
        {
            // Wings count half their tier, rounded down: tier 9 is lit as 4.
            eff_UpLv.paintUpgradeEffect(x, y, type_Only_Item == TypeWing ? tier / 2 : tier, w - 4, g, lech);
        }

        if (isLock >= 1)
        {
            g.drawImage(AvMain.imgLock, x + 4, y + 3, 0, mGraphics.isTrue);
        }

        if (ItemCatagory == MainObject.CAT_ITEM)
        {
            countDown();
        }

        return true;
    }

    /// <summary>Which picture of a colour is meant, counted from 1 for blue.</summary>
    internal static int frameOfColour(int color) => color switch
    {
        >= 20 and < 30 => 6,
        >= 30 and < 40 => 7,
        >= 40 and < 50 => 8,
        _ => color,
    };

    /// <summary>
    /// The square is one pixel smaller than the cell: for w = 21 it is 20 wide and starts at x -
    /// 10.
    /// </summary>
    private static void paintColour(mGraphics g, int x, int y, int w, int frame) => g.drawRegion(
        AvMain.imgColorItem, 0, frame * CellColours, w - 1, w - 1, mGraphics.TRANS_MIRROR, x - (w - 1) / 2, y - (w - 1) / 2, 0, mGraphics.isTrue);

    private void paintIcon(mGraphics g, int x, int y, int breath)
    {
        const int centred = mGraphics.HCENTER | mGraphics.VCENTER;
        // Covers both a category without icons and a picture that isn't loaded yet.
        if (icon() is not { img.image: { } picture } icons)
        {
            AvMain.paintLoading(g, x, y, centred, mGraphics.isTrue);
            return;
        }

        var width = picture.getWidth();
        // Only a picture at least 18 wide and exactly three times as high counts as animated, such
        // as 20 by 60; others are drawn whole.
        if (width < AnimatedFrom || picture.getHeight() != 3 * width)
        {
            g.drawImage(icons.img, x, y, centred, mGraphics.isTrue);
            return;
        }

        // With a breath of 6, tick 13 gives step 2 and so frame 2; a full swing takes 24 ticks, or
        // 40 with a breath of 10.
        var frame = frameicon[GameCanvas.gameTick / breath % frameicon.Length];
        g.drawRegion(icons.img, 0, width * frame, width, width, mGraphics.TRANS_NONE, x, y, centred, mGraphics.isTrue);
    }

    /// <summary>
    /// Clan icons go by Id, the other kinds by imageId.
    /// </summary>
    private MainImage? icon() => ItemCatagory switch
    {
        MainObject.CAT_ITEM => ObjectData.getImageItem((short)imageId),
        MainObject.CAT_POTION => ObjectData.getImagePotion((short)imageId),
        MainObject.CAT_QUEST_ITEM => ObjectData.getImageQuestItem((short)imageId),
        MainObject.CAT_MATERIAL => ObjectData.getImageMaterial((short)imageId),
        MainObject.CAT_ICON_CLAN => ObjectData.getImageIconClan((short)Id),
        MainObject.CAT_PET => ObjectData.getImageIconPet((short)imageId),
        _ => null,
    };

    private void paintCount(mGraphics g, int x, int y)
    {
        // A single piece shows no number.
        if (numPotion > 1)
        {
            mFont.number_Yellow_Small.drawString(g, countText.plain(numPotion), x, y, mFont.RIGHT, mGraphics.isTrue);
        }
        else if (numPotion <= 0 && ItemCatagory is MainObject.CAT_POTION or MainObject.CAT_MATERIAL && !isCountReported)
        {
            // Set at once, since painting repeats and would otherwise log the same item each time.
            isCountReported = true;
            Machine.log.warning($"Item {Id} has a count of {numPotion}");
        }
    }

    private void countDown()
    {
        if (timeUse > 0)
        {
            // Each call takes off one minute at most, so an item that was out of sight catches up
            // over several paintings. updateTime leaves fashion alone, which keeps timeDem from
            // moving twice.
            updateTime();
        }

        if (timeDefaultItemFashion != -1)
        {
            updateFashion();
        }
    }
}
