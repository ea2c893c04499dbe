namespace Vardeen.Hud.Controls;

/// <summary>What lies on a quick slot, and the shade of its cool-down.</summary>
internal sealed class SlotPainter
{
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;
    private const int Health = 0, Mana = 1;
    private const int Shade = 20, FlashEnd = -149, Flash = 0xEEEECC;

    private static readonly string[] tenths = [.. Enumerable.Range(0, 10).Select(static tenth => "0." + tenth)];

    private readonly AmountText[] seconds = new AmountText[PaintInfoGameScreen.mValueChar.Length];

    /// <summary>Paints the content around its middle.</summary>
    public static void paint(mGraphics g, HotKey slot, int x, int y)
    {
        if (slot.type == HotKey.SKILL)
        {
            MainListSkill.getSkillFormId(slot.id)?.paint(g, x, y, Centred);
        }
        else if (slot.type == HotKey.POTION)
        {
            potionOf(slot)?.paintItem(g, x, y, MainTabNew.wOneItem, 0, 3);
        }
    }

    /// <summary>A potion that is used up leaves its slot to another of its kind. Until the bag has come, nobody knows what is used up.</summary>
    public static void refill(HotKey slot)
    {
        if (slot.type == HotKey.POTION && Item.hasPotionList && potionOf(slot) is not { typePotion: Health or Mana })
        {
            slot.setHotKey(0, HotKey.NULL, 0);
            MainItem.setAddHotKey(Mana, false);
            MainItem.setAddHotKey(Health, false);
        }
    }

    /// <summary>Paints the cool-down over a cell's content, and the seconds left in it.</summary>
    public void paintCoolDown(mGraphics g, int index, HotKey slot, int x, int y, int xText, int yText)
    {
        if (timerOf(slot) is not { limit: >= 1 } timer)
        {
            return;
        }

        if (timer.value >= 1)
        {
            var height = Math.Max(1, (int)((long)timer.value * Shade / timer.limit));
            g.drawRegion(AvMain.imgDelaySkill, 0, 0, Shade, height, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);
            var text = timer.value >= 1000 ? seconds[index].plain(timer.value / 1000) : tenths[timer.value / 100];
            mFont.tahoma_7b_white.drawString(g, text, xText, yText, mFont.CENTER, mGraphics.isFalse);
        }
        else if (timer.value >= FlashEnd)
        {
            g.setColor(Flash);
            g.fillRoundRect(x, y, Shade, Shade, 4, 4, mGraphics.isFalse);
        }
    }

    private static Item? potionOf(HotKey slot) => Item.getItemInventory(MainObject.CAT_POTION, slot.id);

    private static DelaySkill? timerOf(HotKey slot) => slot.type switch
    {
        HotKey.SKILL when (uint)slot.id < (uint)Player.timeDelaySkill.Length => Player.timeDelaySkill[slot.id],
        HotKey.POTION when potionOf(slot) is { typePotion: Health or Mana } potion => Player.timeDelayPotion[potion.typePotion],
        _ => null,
    };
}
