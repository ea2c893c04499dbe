/*
 * Compares health and mana with their thresholds in mHPMP, health at index 0 and mana at 1, and
 * drinks when the percentage is below. The slots are read from the quick slot page in use, so
 * turning the page changes what is drunk. turnOn prepares both thresholds and slots.
 */
namespace Vardeen.Actors.AutoPlay;

/// <summary>Drinks the potion of a quick slot when health or mana is low, or another of its kind when there is none left.</summary>
internal static class AutoPotions
{
    private const int HealthSlot = 4, ManaSlot = 3, Rest = 2000, UsualThreshold = 50;

    private static readonly int[] healthPotions = [11, 12, 13], manaPotions = [14, 15, 16];

    /// <summary>Keeps the thresholds that make sense, and gives it something to drink where the quick slots are free.</summary>
    public static void turnOn()
    {
        Player.isAutoHPMP = true;
        for (var i = 0; i < MsgDialog.mHPMP.Length; i++)
        {
            // Only thresholds of 0 or less become 50; a chosen one is kept.
            MsgDialog.mHPMP[i] = MsgDialog.mHPMP[i] <= 0 ? UsualThreshold : MsgDialog.mHPMP[i];
        }

        SlotSetup.addPotion(Item.MP, isStrongest: false);
        SlotSetup.addPotion(Item.HP, isStrongest: false);
        SlotSetup.save();
    }

    public static void update(Player player)
    {
        if (isBelow(player.hp, player.maxHp, MsgDialog.mHPMP[0]))
        {
            drink(HealthSlot, type: 0, healthPotions);
        }

        if (isBelow(player.mp, player.maxMp, MsgDialog.mHPMP[1]))
        {
            drink(ManaSlot, type: 1, manaPotions);
        }
    }

    /// <summary>
    /// Whole percent, rounded down: 299 of 600 gives 49 and is below 50, while 300 gives 50 and
    /// isn't. A maximum of 0 counts as 0 percent, which also avoids dividing by zero.
    /// </summary>
    private static bool isBelow(long left, long most, int percent) => (most == 0 ? 0 : left * 100 / most) < percent;

    private static void drink(int slot, sbyte type, int[] others)
    {
        var key = Player.mhotkey[Player.levelTab][slot];
        // The slot must hold a potion of the right kind, or not even a substitute is drunk.
        if (key.type != HotKey.POTION || key.typePotion != type)
        {
            return;
        }

        if (Item.getItemInventory(MainObject.CAT_POTION, key.id) is { } potion && !OpenDeals.isOffered(potion))
        {
            if (type == 1 || potion.typePotion is 0 or 1)
            {
                use(potion, type == 1 ? type : potion.typePotion);
            }

            // A potion that is in the bag but still resting ends the search here, so no substitute
            // is used in its place.
            return;
        }

        foreach (var item in Item.VecInvetoryPlayer)
        {
            if (item.ItemCatagory == MainObject.CAT_POTION && Array.IndexOf(others, item.Id) >= 0 && !OpenDeals.isOffered(item))
            {
                GlobalService.gI().Use_Potion(item.Id);
                return;
            }
        }
    }

    private static void use(Item potion, sbyte type)
    {
        var timer = Player.timeDelayPotion[type];
        // The rest is kept per potion type, so health and mana don't wait for each other.
        if (timer.value < 1)
        {
            GlobalService.gI().Use_Potion(potion.Id);
            timer.start(Rest);
        }
    }
}
