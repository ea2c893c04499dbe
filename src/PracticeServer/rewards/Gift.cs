using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Rewards;

public sealed record GiftItem(sbyte category, short id, int count = 1)
{
    public Thing thing => new(category, id);
}

/// <summary>Something to be had once: money of each sort, and things.</summary>
public sealed record Gift(long gold = 0, int gems = 0, long coin = 0, GiftItem[]? items = null)
{
    public GiftItem[] things => items ?? [];

    /// <summary>Gives it to a player, unless there is no room for it all.</summary>
    public bool give(Visitor visitor)
    {
        var (player, character) = (visitor.player, visitor.character);
        if (!character.bag.hasRoomForAll(things.Select(static item => item.thing)))
        {
            return false;
        }

        character.bag.gold += gold;
        character.bag.gems += gems;
        character.bag.showHead(player);
        foreach (var item in things)
        {
            character.bag.put(player, item.thing, item.count);
        }

        if (coin > 0)
        {
            character.coins += coin;
            SheetFeature.values(player, character);
        }

        return true;
    }
}
