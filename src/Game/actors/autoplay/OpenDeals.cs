namespace Vardeen.Actors.AutoPlay;

/// <summary>What the player is looking at or offers to others. Auto-play takes nothing away from there.</summary>
internal static class OpenDeals
{
    /// <summary>The player may be looking at goods or be asked something, or somebody may buy what is in the bag.</summary>
    public static bool isAny => GameScreen.player.isSelling() || GameCanvas.buy_sell != null || !Layers.isIdle;

    /// <summary>Whether others are being offered something at this moment.</summary>
    public static bool isOffered(Item item) =>
        GameScreen.player.isSelling() && Item.getItemVec(item.ItemCatagory, (short)item.Id, Item.VecItemSell) != null || GameCanvas.buy_sell?.offers(item) == true;
}
