/*
 * Shows the pet held in the static MsgDialog.pet, which open sets and both paint and openFood
 * read. Each paint first calls write, which rebuilds the cached strings if the pet's data differ
 * from what they were made from, and then draws the lines and bars inside the scrolled clip. The
 * food button leads to a separate screen with the player's bag.
 */
namespace Vardeen.Ui.Panels;

/// <summary>A pet: its level, its hunger and its powers.</summary>
public sealed class PetPanel(MsgDialog dialog) : ScrolledPanel(dialog)
{
    /// <summary>
    /// Attributes with a lower id than FirstSpecialAttribute aren't listed among the powers.
    /// </summary>
    private const int BarHeight = 8, FirstSpecialAttribute = 7;

    /// <summary>
    /// Entry 0 belongs to the growth bar and entry k + 1 to mvaluetiemnang[k], so there is room for
    /// four of those.
    /// </summary>
    private readonly AmountText[] barTexts = new AmountText[5];

    // The pet's lines, written again when the server has sent newer ones.
    private (PetItem? pet, MainInfoItem[]? info, int lv, int experience, int age) written;
    private string level = "", age = "", attack = "";
    private string[] powers = [];

    /// <summary>Without a place (-1) the pet stands where the last one did.</summary>
    public void open(PetItem? pet, sbyte place)
    {
        if (place != -1)
        {
            MsgDialog.isInven_Equip = place;
        }

        MsgDialog.pet = pet;
        title = pet?.itemName ?? "";
        // A pet without content, or no pet at all, counts as no extra lines.
        var full = hPlus + GameCanvas.hText * ((pet?.mcontent?.Length ?? 0) + 7) + 10;
        layOut(Math.Min(GameCanvas.w - 30, 200), full, GameCanvas.h - 2 * GameCanvas.hCommand);
        dialog.addButton(new iCommand(T.choan, openFood));
        dialog.setPosCmdNew(4);
        dialog.addCloseImage();
    }

    public override void paint(mGraphics g)
    {
        if (MsgDialog.pet is not { } pet)
        {
            return;
        }

        // Has to come before the drawing: the loop over powers reads pet.mInfo at the same index,
        // so both must be of the same age.
        write(pet);
        paintForm(g);
        clipContent(g);

        var line = GameCanvas.hText;
        var cell = MainTabNew.wOneItem;
        var yLine = y + 2 * line;
        pet.paintShowPet(g, x + cell / 2 + 10, yLine + cell / 2 + cell / 4, cell, cell / 2, 0, 1);
        paintText(g, mFont.tahoma_7_white, level, 50, yLine);
        paintText(g, mFont.tahoma_7_white, age, 50, yLine + line);
        if (pet.petAttack is { } strike)
        {
            paintText(g, colourOf(strike), attack, 50, yLine + 2 * line);
        }

        yLine += 3 * line + 1;
        paintText(g, mFont.tahoma_7_white, T.choan, 18, yLine - 1);
        paintStatus(g, 0, pet.growpoint, x + 75, yLine, pet.maxgrow);
        for (var k = 0; k < pet.mvaluetiemnang.Length; k++)
        {
            yLine += line;
            paintText(g, mFont.tahoma_7_white, T.mKynangPet[k], 18, yLine - 1);
            paintStatus(g, k + 1, pet.mvaluetiemnang[k], x + 75, yLine, pet.maxtiemnang);
        }

        for (var i = 0; i < powers.Length; i++)
        {
            // powers has an entry for each attribute, even those skipped here, which keeps the
            // indexes equal.
            if (pet.mInfo[i].id >= FirstSpecialAttribute)
            {
                yLine += line;
                paintText(g, colourOf(pet.mInfo[i]), powers[i], 18, yLine - 1);
            }
        }
    }

    private void write(PetItem pet)
    {
        // The array is compared by reference: a new array from the server counts as a change, a
        // value altered inside the old one doesn't.
        var now = (pet, pet.mInfo, (int)pet.LvItem, (int)pet.experience, pet.age);
        if (now != written)
        {
            written = now;
            // Experience is in tenths of a percent: 457 is written as 45,7%.
            level = $"{T.level}{pet.LvItem} + {pet.experience / 10},{pet.experience % 10}%";
            // Age is in hours: 50 is written as 2d 2h.
            age = $"{T.tuoi}{pet.age / 24}d {pet.age % 24}h";
            attack = pet.petAttack is { } strike ? $"{Item.attribute(strike.id).name}: {strike.value}-{strike.maxDam}" : "";
            powers = Array.ConvertAll(pet.mInfo, static info =>
            {
                var (name, _, kind) = Item.attribute(info.id);
                return $"{name}: {Item.getPercent(kind, info.value)}";
            });
        }
    }

    private static mFont colourOf(MainInfoItem info) => MainTabNew.setTextColor(Item.attribute(info.id).color);

    private void paintText(mGraphics g, mFont font, string text, int dx, int yLine) =>
        font.drawString(g, text, x + dx, yLine, mFont.LEFT, mGraphics.isTrue);

    /// <summary>
    /// bar picks the cached text, which shows cur itself and not its percentage.
    /// </summary>
    private void paintStatus(mGraphics g, int bar, int cur, int xBar, int yBar, int max)
    {
        var width = w / 2;
        fillClipped(g, xBar - 1, yBar + 1, width + 2, BarHeight, 0x292D2E);
        fillClipped(g, xBar, yBar, width, BarHeight + 2, 0x292D2E);
        fillClipped(g, xBar, yBar + 1, width, BarHeight, 0x2E3233);
        if (max > 0 && cur > 0)
        {
            // Goes through whole percents: 45 of 60 is 75, which fills 75 of 100 pixels. 1 of 300
            // comes to 0 percent, and the clamp raises it to one pixel so that it can be seen.
            fillClipped(g, xBar, yBar + 1, Math.Clamp(width * (cur * 100 / max) / 100, 1, width), BarHeight, 0x9DC540);
        }

        mFont.tahoma_7b_white.drawString(g, barTexts[bar].of(cur), xBar + width / 2, yBar, mFont.CENTER, mGraphics.isTrue);
    }

    /// <summary>
    /// Drawn with the clip on, so a bar that is scrolled away doesn't cover the title or the
    /// buttons.
    /// </summary>
    private static void fillClipped(mGraphics g, int x, int y, int w, int h, int color)
    {
        g.setColor(color);
        g.fillRect(x, y, w, h, mGraphics.isTrue);
    }

    /// <summary>Shows the bag to choose the pet's food from.</summary>
    public static void openFood()
    {
        // The method is static and has no panel to ask, so the pet comes from MsgDialog.pet.
        var food = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, T.choan, -1, TabShopNew.INVEN_FOOD_PET) { petCur = MsgDialog.pet };
        var tabs = new mVector<MainTabNew>("MsgDialog pet food");
        tabs.addElement(food);
        GameCanvas.foodPet = new TabScreenNew { selectTab = 0 };
        GameCanvas.foodPet.addMoreTab(tabs);
        GameCanvas.foodPet.Show(GameCanvas.currentScreen);
    }
}
