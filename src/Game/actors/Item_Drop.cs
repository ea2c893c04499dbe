/*
 * Moves a dropped thing through its toss, its rest on the ground and its flight to a picker. The
 * constructor draws a random toss, update advances it step by step, and flyTo can replace toss or
 * rest by the flight at any time. Landing is when water is looked up and the name is raised clear
 * of its neighbours. Arrival or age sets isRemove. Painting also supplies the height hOne, which
 * is read from the icon once that is there.
 */
namespace Vardeen.Actors;

/// <summary>Something that was dropped: it is tossed, lies on the ground for a while, and flies to whoever picks it up.</summary>
public sealed class Item_Drop : MainObject
{
    private const int Margin = 48, FlightSpeed = 16;
    private const int FirstGlow = 2;
    private const int NameGap = 12, NameWidth = 60, NameHeight = 11, MostRows = 6;

    /// <summary>Seconds that it lies.</summary>
    private const int timeRemove = 60;

    public readonly short imageId;

    private readonly long timeAp = mSystem.currentTimeMillis();

    /// <summary>Steps of the toss that are left.</summary>
    private int time;

    /// <summary>Steps flown to the picker, and how many the flight takes.</summary>
    private int timefly, timeHuyKill;

    /// <summary>How much higher the name stands than usual, over those of other things that lie close by.</summary>
    private int nameRise;

    /// <summary>On its way to the picker.</summary>
    private bool isRunAttack;

    public Item_Drop(int ID, sbyte type, string name, int x, int y, short imageId, sbyte color)
    {
        this.ID = ID;
        typeObject = type;
        this.name = name;
        // The upper bound is applied last, so it wins on a map narrower than two margins.
        this.x = Math.Min(GameCanvas.loadmap.maxWMap - Margin, Math.Max(x, Margin));
        this.y = Math.Min(GameCanvas.loadmap.maxHMap - Margin, Math.Max(y, Margin));
        this.imageId = imageId;
        colorName = color;
        vx = CRes.random_Am(1, 5);
        vy = -CRes.random(3, 10);
        time = CRes.random(3, 9);
    }

    /// <summary>Sends it to its picker, even out of the air.</summary>
    public void flyTo(MainObject picker)
    {
        // Ends the toss, so the landing branch of update is not reached any more.
        time = 0;
        isRunAttack = true;
        // Aims at half the picker's height, as y is at the feet.
        int dx = picker.x - x, dy = picker.y - picker.hOne / 2 - y;
        (dx, dy) = (dx == 0 ? 1 : dx, dy == 0 ? 1 : dy);
        // At least one step, as the speeds are divided by it. A distance of 100 takes 6 steps;
        // with dx 100 that is 16 a step, 96 in all, since the division drops the rest.
        timeHuyKill = Math.Max(getDistance(dx, dy) / FlightSpeed, 1);
        (vx, vy) = (dx / timeHuyKill, dy / timeHuyKill);
    }

    public override void update()
    {
        if (isRunAttack)
        {
            x += vx;
            y += vy;
            isRemove = ++timefly >= timeHuyKill;
        }
        else if (time > 0)
        {
            x += vx;
            y += vy;
            // Gravity, added after the move: from vy -6, five steps shift y by -6, -4, -2, 0 and
            // 2, so it ends 10 higher.
            vy += 2;
            if (--time == 0)
            {
                isWater = GameCanvas.loadmap.isUnderWater(x, y);
                raiseName();
            }
        }

        awaitAnswer();
        // Joined with |= to keep the flight's result. Age counts from construction, toss and
        // flight included.
        isRemove |= (mSystem.currentTimeMillis() - timeAp) / 1000 >= timeRemove;
    }

    public override void paint(mGraphics g)
    {
        if (icon() is { } image)
        {
            g.drawImage(image, x, y, Feet, mGraphics.isTrue);
            if (typeObject == CAT_ITEM && colorName >= FirstGlow)
            {
                // Three frames for each colour, changing every three ticks: a frameOfColour of 2
                // plays frames 3 to 5.
                Item.fraeffitemdrop?.drawFrame(3 * (Item.frameOfColour(colorName) - 1) + GameCanvas.gameTick / 3 % 3, x + 6, y - 14, mGraphics.TRANS_NONE, Middle, g);
            }
        }

        if (isWater)
        {
            g.drawRegion(water, 0, 17 * (GameCanvas.gameTick / 2 % 2), 28, 17, mGraphics.TRANS_NONE, x, y + dyWater - 2, Middle, mGraphics.isTrue);
        }

        if (PaintInfoGameScreen.isLevelPoint)
        {
            paintName(g, typeObject == CAT_ITEM ? colorName : 0);
        }
    }

    public override void paintName(mGraphics g, int id) =>
        Label.drawLabel(g, MainTabNew.setTextColor(id), name, x, y - hOne - NameGap - nameRise, mFont.CENTER);

    /// <summary>
    /// Must mirror the offset in paintName; a null from the base stays null.
    /// </summary>
    public override int? focusLift() => base.focusLift() - NameGap - nameRise;

    public override void paintAvatarFocus(mGraphics g, int x, int y)
    {
        if (icon() is { } image)
        {
            g.drawImage(image, x - 1, y, Middle, mGraphics.isTrue);
        }
    }

    private mImage? icon()
    {
        var image = (typeObject switch
        {
            CAT_ITEM => ObjectData.getImageItem(imageId),
            CAT_POTION => ObjectData.getImagePotion(imageId),
            CAT_QUEST_ITEM => ObjectData.getImageQuestItem(imageId),
            CAT_MATERIAL => ObjectData.getImageMaterial(imageId),
            _ => null,
        })?.img;
        // Asked again at each call while hOne is 0, because the picture may not be there yet.
        if (hOne == 0 && image?.image is { } picture)
        {
            hOne = picture.getHeight();
        }

        return image;
    }

    private void raiseName()
    {
        // Goes up by rows of 11 and gives up at 66, even if the name is still covered.
        while (nameRise < MostRows * NameHeight && isNameHidden())
        {
            nameRise += NameHeight;
        }
    }

    private bool isNameHidden()
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            // Compares heights with both rises applied. Beside a landed neighbour at the same y
            // and rise 0, rise 0 collides, while 11 is no longer below NameHeight and is free.
            if (actor is Item_Drop { time: 0, isRemove: false } other && other != this && Math.Abs(other.x - x) < NameWidth
                && Math.Abs(other.y - other.nameRise - y + nameRise) < NameHeight)
            {
                return true;
            }
        }

        return false;
    }
}
