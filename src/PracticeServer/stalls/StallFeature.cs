/*
 * Runs street stalls: a player pays a ticket to offer goods from the bag for gems, and others on
 * the map look and buy. The open stall hangs on its keeper's character, while each customer's
 * visitor.stall remembers the one last shown. Buying compares the two, so a customer has to be
 * shown a stall before buying from it. Goods stay in the keeper's bag until sold, which is why a
 * sale counts them again. Selling out, closing and leaving all end in close, which takes the sign
 * down.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Stalls;

/// <summary>Players sell to each other on the street, and the server's own players do too.</summary>
internal static class StallFeature
{
    /// <summary>
    /// What clients ask for. The answers below are numbered separately: 2 is Buy when read, but
    /// SignGone when written.
    /// </summary>
    private const int Open = 0, Visit = 1, Buy = 2, Close = 4, BuyWorn = 5;
    private const int SignShown = 1, SignGone = 2, GoodsLeft = 3;
    /// <summary>
    /// The price travels as attribute 70, past the 42 places that AttributeIds counts, so it can't
    /// be mistaken for one of those.
    /// </summary>
    private const int HighestPrice = 10_000, PriceAttribute = 70;

    /// <summary>The sort of shop that clients show a stall as, and gems as its currency.</summary>
    private const sbyte OthersStall = 17, Gems = 1;

    private const string Closed = "Gian hàng này đã đóng cửa.", Gone = "Món này không còn nữa.";

    public static void register(GameServer server)
    {
        server.onMap(MUA_BAN, handle);
        server.left += static visitor => close(visitor.zone, visitor.character);
    }

    /// <summary>Shows the sign of somebody whom a player sees for the first time.</summary>
    public static void showSign(Visitor visitor, Character keeper)
    {
        if (keeper.stall is { } stall)
        {
            visitor.send(MUA_BAN, w => writeSign(w, keeper, stall));
        }
    }

    private static void handle(Visitor visitor, myReader r)
    {
        switch (r.readByte())
        {
            case Open:
                // Arguments are evaluated from left to right, which is the order of the message:
                // number of offers, the offers, then the sign.
                open(visitor, r.readAll(r.readByte(), r => read(visitor, r)), r.readUTF());
                break;
            case Visit:
                var keeper = r.readShort();
                if (keeperOf(visitor, keeper) is { } visited)
                {
                    show(visitor, visited);
                }
                else
                {
                    visitor.player.notice(Closed);
                }

                break;
            case Buy:
                // The message names the thing before the seller, while buy takes the seller first.
                var (id, seller, category) = (r.readShort(), r.readShort(), r.readByte());
                buy(visitor, seller, id, category);
                break;
            case BuyWorn:
                var (wearer, slot) = (r.readShort(), r.readShort());
                // Only bots are looked through here; worn pieces cost gold and go through a
                // question, not through a stall.
                if (visitor.player.server.world.bots.FirstOrDefault(bot => bot.id == wearer) is { } bot)
                {
                    WornSale.ask(visitor, bot, slot);
                }

                break;
            case Close:
                close(visitor.zone, visitor.character);
                break;
        }
    }

    private static StallOffer? read(Visitor visitor, myReader r)
    {
        // All four values are read before any is judged, so that a bad offer still leaves the
        // reader at the start of the next one.
        var (id, price, count, category) = (r.readShort(), r.readInt(), r.readShort(), r.readByte());
        var bag = visitor.character.bag;
        // A price from 1 to 10,000 and a count from 1 up to what the bag holds pass. Anything else
        // becomes null, for which open refuses the whole stall.
        return bag.find(category, id) is { isTradeable: true } thing && price is > 0 and <= HighestPrice && count > 0 && count <= bag.count(thing)
            ? new StallOffer(thing, price, count)
            : null;
    }

    private static void open(Visitor visitor, StallOffer?[] offers, string sign)
    {
        var (player, character) = (visitor.player, visitor.character);
        var ticket = Array.Find(player.server.world.items.potions, potion => potion.type == PotionEntry.Ticket)!;
        // The first reason that applies is told. Nulls must be ruled out before DistinctBy looks
        // into the offers. A thing may be offered once only, as each offer was checked against the
        // bag alone: with 5 potions, two offers of 5 would both have passed.
        var refusal = character.bag.count(Thing.potion(ticket.id)) == 0 ? $"Bạn cần có {ticket.name}."
            : offers.Length == 0 ? "Gian hàng chưa có gì để bán."
            : offers.Contains(null) || offers.DistinctBy(offer => offer!.thing).Count() < offers.Length ? "Hành trang không có đủ những thứ này."
            : null;
        if (refusal != null || character.stall != null)
        {
            player.notice(refusal ?? "Bạn đang bày bán rồi.");
            return;
        }

        // The ticket is spent only after every check, and closing doesn't give it back.
        character.bag.put(player, Thing.potion(ticket.id), -1);
        character.stall = new Stall(sign, [.. offers.OfType<StallOffer>()]);
        visitor.zone.tell(MUA_BAN, w => writeSign(w, character, character.stall));
    }

    /// <summary>
    /// A keeper is on the same map, has a stall open and is somebody else, so nobody visits or buys
    /// from their own.
    /// </summary>
    private static Character? keeperOf(Visitor visitor, int id) =>
        visitor.zone.people.FirstOrDefault(person => person.id == id && person.stall != null && person != visitor.character);

    private static void show(Visitor visitor, Character keeper)
    {
        // Remembers which stall the customer has seen; buy refuses any other.
        var stall = visitor.stall = keeper.stall!;
        visitor.send(NPC_INFO, w =>
        {
            w.writeUTF(keeper.name);
            w.writeByte(OthersStall);
            w.writeShort(stall.offers.Count);
            stall.offers.ForEach(offer => write(w, visitor.player.server.world.items, offer));
            w.writeShort(keeper.id);
        });
    }

    private static void buy(Visitor visitor, int seller, int id, int category)
    {
        if (keeperOf(visitor, seller) is not { stall: { } stall } keeper)
        {
            visitor.player.notice(Closed);
        }
        else if (visitor.stall != stall)
        {
            // The customer has seen the prices of an earlier one.
            show(visitor, keeper);
            visitor.player.notice("Gian hàng vừa bày hàng mới. Bạn hãy xem lại giá nhé.");
        }
        else if (stall.offers.Find(offer => offer.thing.ownedId == id && offer.thing.category == category) is { } wanted)
        {
            buy(visitor, keeper, stall, wanted);
        }
        else
        {
            show(visitor, keeper);
            visitor.player.notice(Gone);
        }
    }

    private static void buy(Visitor visitor, Character keeper, Stall stall, StallOffer offer)
    {
        var (player, bag) = (visitor.player, visitor.character.bag);
        // Null when no visitor on the map plays the keeper, as with a bot. Then no bag is checked
        // or emptied, and nobody receives the gems.
        var seller = visitor.zone.visitors.Find(other => other.character == keeper);
        if (bag.gems < offer.price)
        {
            player.notice("Bạn không đủ ngọc.");
            return;
        }

        // The keeper may have used or sold the goods elsewhere since opening. The checks all come
        // before the first change, so a refused sale moves neither gems nor goods.
        if (seller != null && keeper.bag.count(offer.thing) < offer.count)
        {
            player.notice(Gone);
            return;
        }

        if (!BagFeature.hasRoom(visitor, offer.thing))
        {
            return;
        }

        bag.gems -= offer.price;
        bag.put(player, offer.thing, offer.count);
        // An offer goes as a whole: 10 potions for 30 gems cost 30 together, and none of them
        // remain on offer.
        stall.offers.Remove(offer);
        if (seller != null)
        {
            keeper.bag.gems += offer.price;
            keeper.bag.put(seller.player, offer.thing, -offer.count);
            seller.notify($"{visitor.character.name} đã mua {player.server.world.items.nameOf(offer.thing)}.");
            tellGoods(seller, stall);
        }

        // Closing clears keeper.stall, by which the show below can tell that everything is sold.
        if (stall.offers.Count == 0)
        {
            close(visitor.zone, keeper);
        }

        show(visitor, keeper, stall);
    }

    private static void show(Visitor visitor, Character keeper, Stall stall)
    {
        // After a sale the customer sees what is left, or hears that the stall is sold out if it
        // has just been closed.
        if (keeper.stall == stall)
        {
            show(visitor, keeper);
        }
        else
        {
            visitor.player.notice("Gian hàng đã bán hết.");
        }
    }

    private static void close(Zone zone, Character keeper)
    {
        // Without a stall nothing happens, so this may be called for whoever leaves.
        if (keeper.stall != null)
        {
            keeper.stall = null;
            zone.tell(MUA_BAN, w =>
            {
                w.writeByte(SignGone);
                w.writeShort(keeper.id);
            });
        }
    }

    private static void tellGoods(Visitor seller, Stall stall) => seller.send(MUA_BAN, w =>
    {
        w.writeByte(GoodsLeft);
        w.writeByte(stall.offers.Count);
        stall.offers.ForEach(offer => write(w, seller.player.server.world.items, offer));
    });

    private static void writeSign(myWriter w, Character keeper, Stall stall)
    {
        w.writeByte(SignShown);
        w.writeShort(keeper.id);
        w.writeUTF(stall.sign);
    }

    private static void write(myWriter w, ItemTables tables, StallOffer offer)
    {
        var thing = offer.thing;
        w.writeByte(thing.category);
        w.writeShort(offer.thing.ownedId);
        // Everything but equipment is told by number, count and price, with two more bytes for
        // materials. Equipment has no count here, but describes the piece in full. The order of
        // writing is what the client reads by.
        if (thing.category != ActorKind.Equipment)
        {
            w.writeShort(offer.count);
            if (thing.category == ActorKind.Material)
            {
                w.writeByte(0);
                w.writeByte(1);
            }

            w.writeInt(offer.price);
            return;
        }

        w.writeUTF(tables.nameOf(thing));
        w.writeByte(tables.wearerOf(thing));
        w.writeByte(thing.id);
        w.writeShort(tables.iconOf(thing));
        w.writeByte(thing.tier);
        w.writeShort(tables.pieces.levelOf(thing));
        w.writeByte(thing.colour);
        // Equipment tells its price among its attributes.
        Store.writeAttributes(w, tables, thing, (PriceAttribute, offer.price));
        w.writeByte(Gems);
    }
}
