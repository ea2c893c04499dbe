namespace Vardeen.Actors.AutoPlay;

/// <summary>What the player is looking at or offers to others. Auto-play takes nothing away from there.</summary>
internal static class OpenDeals
{
    /// <summary>A window lies over the world, or somebody may buy what is in the bag.</summary>
    public static bool isAny => isWithOthers || !GameScreen.gI().isOpen();

    private static bool isWithOthers => GameScreen.player.isSelling() || GameCanvas.buy_sell != null;

    /// <summary>Whether the player has laid something out for the own stall, which may not be open yet.</summary>
    public static bool isLaidOut(Item item) => Item.getItemVec(item.ItemCatagory, (short)item.Id, Item.VecItemSell) != null;

    /// <summary>Whether others are being offered something at this moment.</summary>
    public static bool isOffered(Item item) => isWithOthers && (isLaidOut(item) || GameCanvas.buy_sell?.offers(item) == true);
}
