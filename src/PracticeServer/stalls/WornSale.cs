/*
 * Sells a player a piece that a bot is wearing, for gold. First ask checks the slot and puts the
 * price in a question that holds this record; once the player agrees, send checks again and makes
 * the exchange.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Social;
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Stalls;

/// <summary>Somebody sells what they wear: the player has heard the price, and agreed.</summary>
public sealed record WornSale(Bot seller, int slot, Thing piece) : Talk
{
    /// <summary>
    /// A piece of the second tier with colour 1 that isn't a weapon is priced 150 * 2 * 2 * 2 =
    /// 1200, so it costs 3600 here.
    /// </summary>
    private const int Markup = 3;

    /// <summary>Tells the price of what lies in a slot, if it is for sale.</summary>
    public static void ask(Visitor visitor, Bot seller, int slot)
    {
        // The slot has to be both for sale and filled, as a piece sold earlier leaves it empty.
        if (!seller.sells.Contains(slot) || !seller.wardrobe.worn.TryGetValue(slot, out var piece))
        {
            visitor.player.notice("Món này không bán.");
            return;
        }

        var tables = visitor.player.server.world.items;
        new QuestionTalk($"Mua {tables.nameOf(piece)} của {seller.name} với giá {Markup * tables.priceOf(piece)} vàng?", new WornSale(seller, slot, piece)).begin(visitor, 0);
    }

    protected override void send(Visitor visitor, int villager)
    {
        // Whoever answers twice, or late, buys nothing more.
        visitor.talk = null;
        var (player, bag, world) = (visitor.player, visitor.character.bag, visitor.player.server.world);
        var price = Markup * world.items.priceOf(piece);
        // Time passes between question and answer, so the slot must still hold the piece that was
        // asked about.
        if (seller.wardrobe.worn.GetValueOrDefault(slot) != piece)
        {
            player.notice("Món này không còn nữa.");
        }
        else if (bag.gold < price)
        {
            player.notice("Bạn không đủ vàng.");
        }
        else if (BagFeature.hasRoom(visitor, piece))
        {
            seller.wardrobe.takeOff(slot);
            bag.gold -= price;
            bag.put(player, piece);
            // This and the profile come after takeOff, so that they work from what the seller
            // still wears.
            PeopleFeature.changed(world, world.zoneOf(seller), seller);
            ProfileFeature.show(visitor, seller, 0);
            visitor.notify($"Bạn đã mua {world.items.nameOf(piece)}.");
        }
    }
}
