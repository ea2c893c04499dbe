/*
 * Shows one pet in a scrolled panel and opens the tab from which it is fed. setPetInfo stores the
 * pet in a static field and sizes the panel, and each paintPet first lets writePet refresh the
 * cached texts and then draws them with the bars. openFood reads the same static field, so it must
 * still hold the pet when the feed command runs.
 */
namespace Vardeen.Ui;

// A pet: its level, its hunger and its powers.
public sealed partial class MsgDialog
{
    public const sbyte INVEN = 0, EQUIP = 1;

    /// <summary>
    /// Attributes with an id below FirstSpecialAttribute are left out of the list of powers.
    /// </summary>
    private const int StatusHeight = 8, FirstSpecialAttribute = 7;

    /// <summary>The pet that is shown; its food tab reads it too.</summary>
    public static PetItem? pet;

    /// <summary>Whether the pet is in the bag or worn.</summary>
    public static sbyte isInven_Equip;

    /// <summary>
    /// Slot 0 belongs to the growth bar and slots 1 to 4 to mvaluetiemnang, so that array may hold
    /// no more than four values.
    /// </summary>
    private readonly AmountText[] barTexts = new AmountText[5];

    // The pet's lines, written again when the server has sent newer ones.
    private (PetItem? pet, MainInfoItem[]? info, int lv, int experience, int age) petWritten;
    private string petLevel = "", petAge = "", petAttack = "";
    private string[] petPowers = [];

    public void setPetInfo(PetItem? pet, sbyte typeInven_Equip)
    {
        beginDia(PET_INFO);
        // -1 keeps the place that an earlier call stored.
        if (typeInven_Equip != -1)
        {
            isInven_Equip = typeInven_Equip;
        }

        MsgDialog.pet = pet;
        nameShow = pet?.itemName ?? "";
        wDia = Math.Min(GameCanvas.w - 30, 200);
        // The full height has one line for each entry of mcontent and seven more for the rest.
        // What exceeds the screen becomes the scroll limit: a full height of 300 in a box of 220
        // scrolls by 80.
        var full = hPlus + GameCanvas.hText * ((pet?.mcontent?.Length ?? 0) + 7) + 10;
        hDia = Math.Min(full, GameCanvas.h - 2 * GameCanvas.hCommand);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        list = new ListNew(xDia, yDia, wDia, hDia, 0, 0, full - hDia);
        cmdList.addElement(new iCommand(T.choan, CmdFeed, this));
        setPosCmdNew(4);
        addCloseImage();
    }

    private void paintPet(mGraphics g)
    {
        if (pet is not { } shown)
        {
            return;
        }

        // Must run before the drawing below, because petPowers is read with the same indexes as
        // mInfo.
        writePet(shown);
        paintFormList(g, xDia, yDia, wDia, hDia, nameShow);
        // The frame is painted first, since clipText also shifts what is drawn after it by the
        // scroll position.
        clipText(g);

        var line = GameCanvas.hText;
        var cell = MainTabNew.wOneItem;
        var y = yDia + 2 * line;
        shown.paintShowPet(g, xDia + cell / 2 + 10, y + cell / 2 + cell / 4, cell, cell / 2, 0, 1);
        mFont.tahoma_7_white.drawString(g, petLevel, xDia + 50, y, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, petAge, xDia + 50, y + line, mFont.LEFT, mGraphics.isTrue);
        if (shown.petAttack is { } attack)
        {
            colourOf(attack).drawString(g, petAttack, xDia + 50, y + 2 * line, mFont.LEFT, mGraphics.isTrue);
        }

        y += 3 * line + 1;
        mFont.tahoma_7_white.drawString(g, T.choan, xDia + 18, y - 1, mFont.LEFT, mGraphics.isTrue);
        paintStatus(g, 0, shown.growpoint, xDia + 75, y, shown.maxgrow);
        for (var k = 0; k < shown.mvaluetiemnang.Length; k++)
        {
            y += line;
            mFont.tahoma_7_white.drawString(g, T.mKynangPet[k], xDia + 18, y - 1, mFont.LEFT, mGraphics.isTrue);
            paintStatus(g, k + 1, shown.mvaluetiemnang[k], xDia + 75, y, shown.maxtiemnang);
        }

        for (var i = 0; i < petPowers.Length; i++)
        {
            // y moves on only for a power that is drawn, so skipped ones leave no gap.
            if (shown.mInfo[i].id >= FirstSpecialAttribute)
            {
                y += line;
                colourOf(shown.mInfo[i]).drawString(g, petPowers[i], xDia + 18, y - 1, mFont.LEFT, mGraphics.isTrue);
            }
        }
    }

    private void writePet(PetItem shown)
    {
        // mInfo is compared by reference: a new array causes a rewrite, but a value changed inside
        // the old array does not. The texts are otherwise kept from paint to paint.
        var written = (shown, shown.mInfo, (int)shown.LvItem, (int)shown.experience, shown.age);
        if (written != petWritten)
        {
            petWritten = written;
            // Experience is held in tenths of a percent, so 437 is shown as "43,7%".
            petLevel = $"{T.level}{shown.LvItem} + {shown.experience / 10},{shown.experience % 10}%";
            // Age is held in hours: 50 becomes "2d 2h".
            petAge = $"{T.tuoi}{shown.age / 24}d {shown.age % 24}h";
            petAttack = shown.petAttack is { } attack ? $"{Item.nameInfoItem[attack.id]}: {attack.value}-{attack.maxDam}" : "";
            petPowers = Array.ConvertAll(shown.mInfo, info => $"{Item.nameInfoItem[info.id]}: {Item.getPercent(Item.isPercentInfoItem[info.id], info.value)}");
        }
    }

    private static mFont colourOf(MainInfoItem info) => MainTabNew.setTextColor(Item.colorInfoItem[info.id]);

    private void paintStatus(mGraphics g, int bar, int cur, int x, int y, int max)
    {
        var width = wDia / 2;
        fillClipped(g, x - 1, y + 1, width + 2, StatusHeight, 0x292D2E);
        fillClipped(g, x, y, width, StatusHeight + 2, 0x292D2E);
        fillClipped(g, x, y + 1, width, StatusHeight, 0x2E3233);
        if (max > 0 && cur > 0)
        {
            // The share is first cut to a whole percent, then applied to the width: 1 of 3 is 33%,
            // which fills 33 of 100 pixels. Any amount above zero shows at least one pixel, and
            // one above the maximum stops at the full width.
            fillClipped(g, x, y + 1, Math.Clamp(width * (cur * 100 / max) / 100, 1, width), StatusHeight, 0x9DC540);
        }

        mFont.tahoma_7b_white.drawString(g, barTexts[bar].of(cur), x + width / 2, y, mFont.CENTER, mGraphics.isTrue);
    }

    /// <summary>
    /// The bars lie in the scrolled part, so they are drawn with the same clip flag as the text
    /// around them.
    /// </summary>
    private static void fillClipped(mGraphics g, int x, int y, int w, int h, int color)
    {
        g.setColor(color);
        g.fillRect(x, y, w, h, mGraphics.isTrue);
    }

    private static void openFood()
    {
        // The tab is given the pet through petCur, and the new screen gets its tabs before it is
        // shown over the current one.
        var food = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, T.choan, -1, TabShopNew.INVEN_FOOD_PET) { petCur = pet };
        var tabs = new mVector<MainTabNew>("MsgDialog pet food");
        tabs.addElement(food);
        GameCanvas.foodPet = new TabScreenNew { selectTab = 0 };
        GameCanvas.foodPet.addMoreTab(tabs);
        GameCanvas.foodPet.Show(GameCanvas.currentScreen);
    }
}
