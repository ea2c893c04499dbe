/*
 * Sells levels of three honours, each kept as a number in the character's Honours. Each handler
 * works out the price and a raised copy of the honours, and `raise` either refuses or takes the
 * payment and stores the copy. Soul rings and titles share one price formula and a highest level,
 * while treasures cost only Coin, from a table whose length is their limit. `show` tells a client
 * the next price, on request and again after a ring or title has risen.
 */
using Vardeen.PracticeServer.Characters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Upgrades;

/// <summary>Raises soul rings, titles and treasures, for money and killed monsters.</summary>
internal static class UpgradeFeature
{
    /// <summary>
    /// What the client calls each kind when it asks for a price and when it gets one.
    /// </summary>
    private const sbyte SoulRing = 11, Title = 12;
    private const int Highest = 100;

    /// <summary>What each treasure costs in Coin.</summary>
    private static readonly int[] treasures =
        [100_000, 200_000, 300_000, 400_000, 500_000, 600_000, 600_000, 700_000, 800_000, 900_000, 1_000_000, 1_200_000, 1_400_000, 1_600_000, 1_800_000, 2_000_000];

    /// <summary>
    /// The raised copy is made before anything is checked, but counts for nothing until `raise`
    /// stores it.
    /// </summary>
    public static void register(GameServer server)
    {
        server.onMap(UPGRADE_CONFIG, (visitor, r) => show(visitor, r.readByte()));
        server.onMap(RAISE_SOUL_RING, (visitor, _) =>
        {
            var honours = visitor.character.honours;
            raise(visitor, priceOf(honours.soulRing), honours.soulRing < Highest, honours with { soulRing = (sbyte)(honours.soulRing + 1) }, SoulRing);
        });
        server.onMap(RAISE_TITLE, (visitor, _) =>
        {
            var honours = visitor.character.honours;
            raise(visitor, priceOf(honours.title), honours.title < Highest, honours with { title = (sbyte)(honours.title + 1) }, Title);
        });
        server.onMap(RAISE_TREASURE, (visitor, _) =>
        {
            var honours = visitor.character.honours;
            // Guards the lookup below, as the price is worked out before `raise` can refuse. With
            // all 16 treasures raised, the price is 0 and the refusal follows from `isLower`.
            var isLower = honours.treasure < treasures.Length;
            raise(visitor, new Price(0, 0, 0, isLower ? treasures[honours.treasure] : 0), isLower, honours with { treasure = (sbyte)(honours.treasure + 1) });
        });
        server.onWord("diet", (visitor, numbers) =>
        {
            // Adds to the kills rather than setting them; without a number it adds 0.
            visitor.character.honours = visitor.character.honours with { kills = visitor.character.honours.kills + numbers.FirstOrDefault() };
            SheetFeature.values(visitor.player, visitor.character);
        }, (0, short.MaxValue));
    }

    /// <summary>
    /// The price of going up from `level`, with whole-number division. Level 0 costs 100 gold, 1
    /// gem, 1 kill and 1 Coin; level 10 costs 1100 gold, 3 gems, 2 kills and 6 Coin.
    /// </summary>
    private static Price priceOf(int level) => new(100 * (level + 1), level / 5 + 1, level / 10 + 1, level / 2 + 1);

    private static void show(Visitor visitor, sbyte kind)
    {
        // The kills since the last time are told with the rest of the character.
        SheetFeature.values(visitor.player, visitor.character);
        // Any kind other than the soul ring is treated as the title, here and in the reply.
        var price = priceOf(kind == SoulRing ? visitor.character.honours.soulRing : visitor.character.honours.title);
        visitor.send(UPGRADE_CONFIG, w =>
        {
            w.writeByte(kind == SoulRing ? SoulRing : Title);
            w.writeLong(price.gold);
            w.writeInt(price.gems);
            w.writeInt(price.kills);
            w.writeInt(price.coin);
        });
    }

    /// <summary>
    /// `raised` must be a copy of the present honours with one level changed, as it replaces them
    /// whole.
    /// </summary>
    private static void raise(Visitor visitor, Price price, bool isLower, Honours raised, sbyte? kind = null)
    {
        var character = visitor.character;
        // The first reason that applies is the one told. All are checked before anything is taken,
        // so a refusal costs nothing.
        var refusal = !isLower ? "Đã đạt cấp cao nhất."
            : character.bag.gold < price.gold ? "Không đủ vàng."
            : character.bag.gems < price.gems ? "Không đủ ngọc."
            : character.coins < price.coin ? "Không đủ Coin."
            : character.honours.kills < price.kills ? "Chưa tiêu diệt đủ quái vật."
            : null;
        if (refusal != null)
        {
            visitor.player.notice(refusal);
            return;
        }

        character.bag.gold -= price.gold;
        character.bag.gems -= price.gems;
        character.coins -= price.coin;
        // Kills are spent like money. `raised` still holds the count from before, so the price
        // comes off here.
        character.honours = raised with { kills = raised.kills - price.kills };
        character.bag.showHead(visitor.player);
        // Treasures pass no kind, so no new price is sent for them.
        if (kind is { } next)
        {
            // The next level costs more.
            show(visitor, next);
        }
    }

    private sealed record Price(long gold, int gems, int kills, int coin);
}
