/*
 * Carries one exchange from begin to end. put, take and offerMoney change an offer while it is
 * open, lockOffer fixes it, and agree leads to finish once both offers are locked and both sides
 * are willing. finish checks everything again before it moves anything, and each way out goes
 * through end, which frees both characters. A server-played side has no session: messages to it
 * are dropped, and it locks and agrees by itself.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>
/// Two characters who exchange things. What one offers, the other sees; a locked offer stays as it is; and things change
/// hands once both have agreed, all of them or none.
/// </summary>
public sealed class Trade
{
    public const sbyte Begin = 1, Put = 2, Take = 3, Lock = 4, Agree = 5, CallOff = 6, PartnersMoney = 7, OwnMoney = 8, Say = 9;
    public const int MostMoney = 50_000;

    private const int MostThings = 9;
    /// <summary>
    /// Two sets of answers that share their numbers: the first three go with Lock, the last three
    /// with Agree.
    /// </summary>
    private const sbyte PartnerLocked = 0, OwnLocked = 1, BothLocked = 2, Waiting = 0, PartnerAgreed = 1, Done = 2;

    private readonly GameServer server;
    private readonly Side[] sides;

    private Trade(GameServer server, Character one, Character other)
    {
        this.server = server;
        sides = [new Side(one), new Side(other)];
    }

    /// <summary>What one of them offers. Things go by how many there were when they were offered.</summary>
    private sealed class Side(Character who)
    {
        public readonly Character who = who;
        /// <summary>
        /// Holds the count from the moment of offering. The bag itself isn't touched until finish,
        /// so refuse has to compare the two again.
        /// </summary>
        public readonly Dictionary<Thing, short> offer = [];
        public int money;
        public bool isLocked, hasAgreed;

        /// <summary>Why the exchange with another can't be, or null.</summary>
        public string? refuse(Side other) =>
            money > who.coins ? $"{who.name} không còn đủ Coin."
            : offer.Any(offered => who.bag.count(offered.Key) < offered.Value) ? $"{who.name} không còn đủ vật phẩm."
            : !hasRoomFor(other) ? $"Hành trang của {who.name} đã đầy."
            : null;

        /// <summary>Whether there is a place for everything that would come, once its own offer is gone.</summary>
        private bool hasRoomFor(Side other) =>
            who.bag.things.Count(thing => !offer.TryGetValue(thing, out var count) || who.bag.count(thing) > count)
            + other.offer.Keys.Count(thing => thing.category == ActorKind.Equipment || who.bag.count(thing) == 0) <= who.bag.places;
    }

    public static void begin(GameServer server, Character one, Character other)
    {
        var trade = new Trade(server, one, other);
        foreach (var side in trade.sides)
        {
            // Each side is told the other's name, and both windows are open before any gift is put
            // in.
            side.who.trade = trade;
            trade.tell(side, Begin, w => w.writeUTF(trade.partnerOf(side).who.name));
        }

        // Only the second side is looked at; the one who begins is taken to be a player.
        if (trade.playerOf(other) == null)
        {
            trade.offerGift(trade.sides[1]);
        }
    }

    public void put(Character who, sbyte category, short id)
    {
        var side = sideOf(who);
        // Up to nine different things fit, each with the whole count in the bag. TryAdd fails for
        // a thing already offered, so a repeated request changes and sends nothing.
        if (!side.isLocked && side.offer.Count < MostThings && who.bag.find(category, id) is { } thing && thing.isTradeable
            && side.offer.TryAdd(thing, (short)who.bag.count(thing)))
        {
            tell(partnerOf(side), Put, w => write(w, thing, side.offer[thing]));
        }
    }

    public void take(Character who, sbyte category, short id)
    {
        var side = sideOf(who);
        // Sends the count that was offered, which may no longer be the count in the bag.
        if (!side.isLocked && who.bag.find(category, id) is { } thing && side.offer.Remove(thing, out var count))
        {
            tell(partnerOf(side), Take, w => write(w, thing, count));
        }
    }

    public void offerMoney(Character who, int money)
    {
        var side = sideOf(who);
        // With 300 coins, 300 is taken and 301 ignored, leaving the earlier amount in place. Coins
        // may still be spent afterwards, so refuse compares them once more.
        if (!side.isLocked && money is >= 0 and <= MostMoney && money <= who.coins)
        {
            side.money = money;
            tell(side, OwnMoney, w => w.writeInt(money));
            tell(partnerOf(side), PartnersMoney, w => w.writeInt(money));
        }
    }

    public void say(Character who, string text)
    {
        var partner = partnerOf(sideOf(who));
        tell(partner, Say, w => w.writeUTF(text));
        // A server-played partner answers with a fixed line, sent in its name to the speaker.
        if (playerOf(partner.who) == null)
        {
            tell(sideOf(who), Say, w => w.writeUTF("Được đấy, ta đổi nhé!"));
        }
    }

    public void lockOffer(Character who)
    {
        var side = sideOf(who);
        var partner = partnerOf(side);
        // Set before the partner is looked at, which also ends the recursion below: when the
        // partner's turn comes, this side is already locked.
        side.isLocked = true;
        // Between two players, the first to lock sees OwnLocked and the other PartnerLocked; the
        // second lock shows BothLocked to both.
        tell(side, Lock, w => w.writeByte(partner.isLocked ? BothLocked : OwnLocked));
        tell(partner, Lock, w => w.writeByte(partner.isLocked ? BothLocked : PartnerLocked));
        if (!partner.isLocked && playerOf(partner.who) == null)
        {
            // Against a server-played partner, the player gets OwnLocked and right after it
            // BothLocked from this inner call.
            lockOffer(partner.who);
        }
    }

    public void agree(Character who)
    {
        var side = sideOf(who);
        var partner = partnerOf(side);
        // Agreement counts only once both offers are fixed, so nobody agrees to something that can
        // still change.
        if (side.hasAgreed || !side.isLocked || !partner.isLocked)
        {
            return;
        }

        side.hasAgreed = true;
        // A server-played partner is never asked, so the player's word alone finishes the trade.
        if (partner.hasAgreed || playerOf(partner.who) == null)
        {
            finish();
            return;
        }

        tell(side, Agree, w => w.writeByte(Waiting));
        tell(partner, Agree, w => w.writeByte(PartnerAgreed));
    }

    public void callOff() => end(CallOff, static _ => { });

    private void finish()
    {
        // Both sides are checked before the first change, which keeps the exchange whole. Room is
        // counted as if a side's own offer were gone: with 20 places all taken, giving away two
        // whole stacks leaves 18, so two new things fit. Equipment always needs a place, other
        // things only if the bag has none of them yet.
        if (sides.Select(side => side.refuse(partnerOf(side))).FirstOrDefault(static refusal => refusal != null) is { } refusal)
        {
            callOff();
            foreach (var side in sides)
            {
                playerOf(side.who)?.notice($"Giao dịch không thành. {refusal}");
            }

            return;
        }

        // Everything is taken out of both bags before anything goes in. Done side by side, a full
        // bag would have to accept things before its own offer had made room.
        foreach (var side in sides)
        {
            foreach (var (thing, count) in side.offer)
            {
                change(side.who, thing, -count);
            }

            // Each gets the difference: if one offers 300 and the other 100, the first changes by
            // -200 and the second by +200, so the sum stays the same.
            side.who.coins += partnerOf(side).money - side.money;
        }

        foreach (var side in sides)
        {
            foreach (var (thing, count) in partnerOf(side).offer)
            {
                change(side.who, thing, count);
            }

            // Equal amounts cancel out, and then no coins have changed that a client would have to
            // be shown.
            if (sides[0].money != sides[1].money && playerOf(side.who) is { } player)
            {
                SheetFeature.values(player, side.who);
            }
        }

        end(Agree, static w => w.writeByte(Done));
    }

    private void end(sbyte how, Action<myWriter> write)
    {
        foreach (var side in sides)
        {
            // Cleared before the message goes out, so both are free for another trade by the time
            // they hear of the end.
            side.who.trade = null;
            tell(side, how, write);
        }
    }

    /// <summary>
    /// A negative count takes away. Players and server-played characters differ only in whether
    /// their session is passed along.
    /// </summary>
    private void change(Character who, Thing thing, int count)
    {
        if (playerOf(who) is { } player)
        {
            who.bag.put(player, thing, count);
        }
        else
        {
            who.bag.put(thing, count);
        }
    }

    /// <summary>One of the server's own players gives something that it can spare.</summary>
    private void offerGift(Side side)
    {
        var gift = Thing.potion(11);
        // Makes sure that there is something to give: five are added only if the bag has none.
        if (side.who.bag.count(gift) == 0)
        {
            side.who.bag.put(gift, 5);
        }

        // Goes through the usual methods, so the same limits hold and the player sees the gift
        // like any offer. The 20 coins are offered only if the character has them.
        put(side.who, gift.category, gift.id);
        offerMoney(side.who, 20);
    }

    /// <summary>Whoever leaves the map is told of the end too.</summary>
    private PlayerSession? playerOf(Character who) => server.online.FirstOrDefault(player => player.character == who);

    /// <summary>
    /// Whoever isn't the first side is taken for the second, so callers must pass one of the two.
    /// </summary>
    private Side sideOf(Character who) => sides[0].who == who ? sides[0] : sides[1];

    private Side partnerOf(Side side) => side == sides[0] ? sides[1] : sides[0];

    private void tell(Side side, sbyte type, Action<myWriter> write) => playerOf(side.who)?.send(BUY_SELL, w =>
    {
        w.writeByte(type);
        write(w);
    });

    /// <summary>A thing of the partner's offer.</summary>
    private void write(myWriter w, Thing thing, short count)
    {
        const int partner = 1;
        var tables = server.world.items;
        w.writeByte(partner);
        w.writeByte(thing.category);
        w.writeShort(thing.ownedId);
        w.writeShort(tables.iconOf(thing));
        // Stacks end after their count. Equipment has no count and goes on with its name, level,
        // tier and attributes, so the reader must branch on the category in the same way.
        if (thing.category != ActorKind.Equipment)
        {
            w.writeShort(count);
            return;
        }

        w.writeUTF(tables.nameOf(thing));
        w.writeByte(thing.colour);
        w.writeByte(tables.wearerOf(thing));
        w.writeShort(tables.pieces.levelOf(thing));
        w.writeByte(thing.tier);
        Store.writeAttributes(w, tables, thing);
    }
}
