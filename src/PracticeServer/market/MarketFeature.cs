/*
 * Lets players list things from their bag and buy what is listed, through one map message whose
 * first byte picks the action. The stock holds the offers, and a view per character remembers the
 * category and page sent last, so that a purchase or a new listing can send that page again.
 * Selling takes two steps: the request opens a form for the price, and its answer is checked
 * against the bag before anything is taken. Purchases, and the word that feigns a buyer, end in
 * sell, which removes the offer and pays its owner less the tax.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Market;

/// <summary>The open market: pages of offers, buying, and selling for a price that the server asks for.</summary>
internal sealed class MarketFeature
{
    private const int Page = 0, Sell = 1, Buy = 2, OwnOffers = 3;
    /// <summary>
    /// Tax is a percentage, also sent with each page; HighestPrice is itself still allowed.
    /// </summary>
    private const int Tax = 5, HighestPrice = 1_000_000;

    private const string Gone = "Hành trang không còn món này.";

    private readonly MarketStock stock;

    /// <summary>What each player looks at.</summary>
    private readonly ConditionalWeakTable<Character, View> views = [];

    private MarketFeature(GameServer server)
    {
        stock = new MarketStock(server.world);
        server.onMap(BLACK_MARKET, handle);
        server.onWord("coin", static (visitor, numbers) => visitor.character.coins += numbers.FirstOrDefault(), (0, short.MaxValue));
        server.onWord("muatranh", (visitor, _) => snatch(visitor));
    }

    public static void register(GameServer server) => _ = new MarketFeature(server);

    private void handle(Visitor visitor, myReader r)
    {
        // Arguments are evaluated from left to right, so each case reads its fields in the order
        // in which they are written here. A byte without a case does nothing.
        switch (r.readByte())
        {
            case Page:
                show(visitor, (int)r.readLong(), r.readInt());
                break;
            case Sell:
                askPrice(visitor, r.readByte(), r.readShort(), r.readInt());
                break;
            case Buy:
                buy(visitor, r.readLong());
                break;
            case OwnOffers:
                show(visitor, MarketStock.Own, 0);
                break;
        }
    }

    /// <summary>Somebody else is faster, and buys the first offer that the player sees.</summary>
    private void snatch(Visitor visitor)
    {
        // Whoever hasn't opened the market yet gets a new view, category 0 and page 0, so the
        // newest offer of all goes. No page is sent afterwards: the player still sees the offer,
        // and trying to buy it leads to the notice that it is gone.
        var view = views.GetOrCreateValue(visitor.character);
        if (stock.pageOf(visitor.character, view.category, view.page).offers.FirstOrDefault() is { } offer)
        {
            sell(visitor.player.server, offer, offer.price);
        }
    }

    private void buy(Visitor visitor, long id)
    {
        var (player, character) = (visitor.player, visitor.character);
        if (stock.find(id) is not { } offer)
        {
            refresh(visitor);
            player.notice("Món này đã có người khác mua rồi.");
            return;
        }

        // Whoever takes back their own pays nothing.
        var price = offer.owner == character ? 0 : offer.price;
        if (character.coins < price)
        {
            player.notice("Bạn không đủ Coin.");
        }
        else if (BagFeature.hasRoom(visitor, offer.thing))
        {
            character.coins -= price;
            character.bag.put(player, offer.thing, offer.count);
            visitor.notify($"Bạn đã nhận {player.server.world.items.nameOf(offer.thing)}{(offer.owner == character ? " về, không mất Coin" : "")}.");
            // The price worked out above is passed on, not the offer's: the 0 of an owner who
            // takes something back keeps sell from paying them.
            sell(player.server, offer, price);
        }

        refresh(visitor);
    }

    /// <summary>An offer is gone, and whoever made it is paid.</summary>
    private void sell(GameServer server, MarketOffer offer, long price)
    {
        // Removed before the early return, so that offers without an owner and those taken back
        // disappear too.
        stock.remove(offer);
        if (offer.owner is not { } owner || price == 0)
        {
            return;
        }

        // Whole numbers round the tax down: a price of 20 costs 1 and earns 19, while 19 costs
        // nothing.
        var earned = price - price * Tax / 100;
        // The coins go to the character itself, whether or not a visitor of that name is found for
        // the notice.
        owner.coins += earned;
        server.visitorNamed(owner.name)?.notify($"{server.world.items.nameOf(offer.thing)} của bạn đã bán được trên Chợ Trời: {earned} Coin.");
    }

    private void askPrice(Visitor visitor, int category, int id, int count)
    {
        if (visitor.character.bag.find(category, id) is not { } thing || count < 1)
        {
            visitor.player.notice(Gone);
            return;
        }

        if (!thing.isTradeable)
        {
            visitor.player.notice("Món này không bán được.");
            return;
        }

        var name = visitor.player.server.world.items.nameOf(thing);
        // The form keeps the thing and count of this request until it is answered. The bag may
        // change meanwhile, and the count hasn't been compared with it yet; offer does both checks
        // then.
        new FormTalk($"Bán {name}", new() { ["Giá (Coin)"] = "20" }) { whenFilled = texts => offer(visitor, thing, count, texts.FirstOrDefault("")) }
            .begin(visitor, 0);
    }

    private void offer(Visitor visitor, Thing thing, int count, string answer)
    {
        var bag = visitor.character.bag;
        // Only plain digits pass: "1000" does, "1.000" and "-5" don't. A number too big for an int
        // fails to parse and gets the same notice.
        if (!int.TryParse(answer, NumberStyles.None, CultureInfo.InvariantCulture, out var price) || price is < 1 or > HighestPrice)
        {
            visitor.player.notice("Giá phải là một số từ 1 đến 1.000.000.");
        }
        else if (bag.count(thing) < count)
        {
            visitor.player.notice(Gone);
        }
        else
        {
            bag.put(visitor.player, thing, -count);
            stock.add(thing with { serial = 0 }, count, price, visitor.character.name, visitor.character);
            visitor.notify($"Đã bày bán với giá {price} Coin.");
            refresh(visitor);
        }
    }

    private void refresh(Visitor visitor)
    {
        var view = views.GetOrCreateValue(visitor.character);
        show(visitor, view.category, view.page);
    }

    private void show(Visitor visitor, int category, int number)
    {
        // The page that comes back may be lower than the one asked for: 9 out of 2 pages becomes
        // 1, counted from 0. That one is remembered and sent.
        var (offers, page, pages) = stock.pageOf(visitor.character, category, number);
        var view = views.GetOrCreateValue(visitor.character);
        (view.category, view.page) = (category, page);
        visitor.send(BLACK_MARKET, w =>
        {
            w.writeByte(0);
            w.writeUTF("");
            w.writeByte(Tax);
            w.writeShort(offers.Count);
            offers.ForEach(offer => write(w, visitor.player.server.world.items, offer));
            w.writeShort(page);
            w.writeShort(pages);
        });
    }

    private static void write(myWriter w, Tables.ItemTables tables, MarketOffer offer)
    {
        var thing = offer.thing;
        var isPiece = thing.category == ActorKind.Equipment;
        w.writeLong(offer.id);
        w.writeByte(thing.category);
        w.writeInt(offer.count);
        w.writeShort(thing.id);
        w.writeUTF(tables.nameOf(thing));
        w.writeByte(thing.tier);
        w.writeByte(isPiece ? tables.wearerOf(thing) : 0);
        // A piece repeats its category here, a material gives its type, and anything else 0.
        w.writeByte(isPiece ? thing.category : thing.category == ActorKind.Material ? tables.materialOf(thing.id).type : 0);
        w.writeByte(isPiece ? thing.id : 0);
        w.writeShort(tables.iconOf(thing));
        if (isPiece)
        {
            Store.writeAttributes(w, tables, thing);
        }
        else
        {
            w.writeByte(0);
        }

        w.writeByte(0);
        w.writeLong(offer.price);
        w.writeUTF(offer.seller);
    }

    /// <summary>
    /// A class with a parameterless constructor, as GetOrCreateValue needs; being shared by
    /// reference, it can be changed in place.
    /// </summary>
    private sealed class View
    {
        public int category { get; set; }
        public int page { get; set; }
    }
}
