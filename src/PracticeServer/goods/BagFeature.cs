/*
 * Answers what clients ask about the things in a character's bag, and holds helpers for boxes and
 * room that other features can call. Each handler reads its numbers in the order in which the
 * client wrote them, looks the thing up in the bag, and silently drops the request when it isn't
 * there. Changes go through Store.put, which also tells the client, so handlers only add what else
 * has changed, such as clothes and values. Equipment is looked up by its serial and everything
 * else by its number.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Clans;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.Tables;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Goods;

/// <summary>What players do with their own things: wear and use them, sell or throw them away, open boxes, leave them in the chest.</summary>
internal static class BagFeature
{
    /// <summary>
    /// Sold is compared with how in remove, the other three with way in store.
    /// </summary>
    private const int Sold = 1, Out = 0, In = 1, ShowAll = -1;
    private const int ThingsInBox = 3;

    public static void register(GameServer server)
    {
        server.onMap(USE_ITEM, wear);
        server.onMap(USE_POTION, use);
        server.onMap(DEL_ITEM, remove);
        server.onMap(ITEM_MORE_INFO, preview);
        server.onMap(UPDATE_CHAR_CHEST, store);
        server.onMap(USE_MATERIAL, static (visitor, _) => visitor.player.notice("Nguyên liệu này dùng để rèn. Hãy mang đến cho thợ rèn."));
        server.onWord("tien", static (visitor, numbers) =>
        {
            // Each unit of the first number is worth 1000 gold, so 25 gives 25,000 and no number
            // gives nothing. The purse isn't sent by itself, hence showHead.
            visitor.character.bag.gold += 1000 * numbers.FirstOrDefault();
            visitor.character.bag.showHead(visitor.player);
        }, (0, short.MaxValue));
    }

    /// <summary>Whether there is a place for something; the player is told when there is none.</summary>
    public static bool hasRoom(Visitor visitor, Thing thing) => hasRoom(visitor, [thing]);

    /// <summary>The same for several things, once some places are free again.</summary>
    public static bool hasRoom(Visitor visitor, IEnumerable<Thing> things, int freed = 0)
    {
        // Stacks that the bag already holds need no new place, so even a full bag can pass. The
        // notice goes out here, and callers only have to stop.
        var hasRoom = visitor.character.bag.hasRoomForAll(things, freed);
        if (!hasRoom)
        {
            visitor.player.notice("Hành trang đã đầy.");
        }

        return hasRoom;
    }

    /// <summary>Opens a box: a few things of those that monsters leave.</summary>
    public static void open(Visitor visitor, PotionEntry box)
    {
        var (player, character) = (visitor.player, visitor.character);
        var world = player.server.world;
        // The draw may pick the same thing twice and Distinct drops repeats, so a box yields one
        // to three kinds. Equipment is left out.
        var found = Random.Shared.GetItems([.. world.creatures.loot.Where(thing => thing.category != ActorKind.Equipment)], ThingsInBox).Distinct().ToList();
        // The box's own place counts as free only if this is the last one: with 42 of 42 places
        // taken, a last box may still yield one new kind, but not two.
        if (!hasRoom(visitor, found, character.bag.freedBy((Thing.potion(box.id), 1))))
        {
            return;
        }

        // The box goes first, so that the place counted as free above really is free when the
        // finds are put in.
        character.bag.put(player, Thing.potion(box.id), -1);
        found.ForEach(thing => character.bag.put(player, thing, 2));
        visitor.send(OPEN_BOX, w =>
        {
            w.writeUTF(box.name);
            w.writeByte(found.Count);
            foreach (var thing in found)
            {
                w.writeUTF(world.items.nameOf(thing));
                w.writeShort(world.items.iconOf(thing));
                w.writeInt(2);
                w.writeByte(thing.category);
                w.writeByte(0);
                w.writeByte(world.items.colourOf(thing));
            }

            w.writeUTF("");
            w.writeByte(0);
            w.writeByte(0);
        });
    }

    private static void wear(Visitor visitor, myReader r)
    {
        var (id, place) = (r.readByte(), r.readByte());
        var (player, character) = (visitor.player, visitor.character);
        var tables = player.server.world.items;
        // The id is the serial from the bag, not the kind of piece. A late request for a piece
        // that has gone finds nothing and ends here.
        if (character.bag.find(ActorKind.Equipment, id) is not { } piece)
        {
            return;
        }

        // Class is checked before level, so a piece that fails both is refused for its class. Null
        // means that it may be worn.
        var refusal = !tables.fits(character.clazz, piece) ? "Trang bị này không dành cho lớp nhân vật của bạn."
            : character.level < tables.pieces.levelOf(piece) ? $"Cần đạt cấp {tables.pieces.levelOf(piece)} để mặc trang bị này."
            : null;
        if (refusal != null)
        {
            player.notice(refusal);
            return;
        }

        // The new piece leaves the bag before the old one returns, so changing clothes works with
        // a full bag too. The old piece gets a fresh serial as it is put back.
        character.bag.put(player, piece, -1);
        if (character.wardrobe.wear(piece, Wardrobe.placeOf(tables, piece, place)) is { } old)
        {
            character.bag.put(player, old);
        }

        // The zone is told of the clothes, while the changed values go to the wearer alone.
        visitor.zone.tell(CHAR_WEARING, w => SheetFeature.writeClothes(w, player.server.world, character));
        SheetFeature.values(player, character);
    }

    /// <summary>Potions are drunk, boxes opened and horses mounted.</summary>
    private static void use(Visitor visitor, myReader r)
    {
        var id = r.readShort();
        // This runs before the count below, so whatever it changes in the bag is already counted
        // there.
        ClanFeature.lend(visitor, id);
        if (visitor.character.bag.count(Thing.potion(id)) == 0
            || Array.Find(visitor.player.server.world.items.potions, potion => potion.id == id) is not { } used)
        {
            return;
        }

        // Nothing is taken from the bag here. Each branch has to do that itself, as open does with
        // its box.
        switch (used.type)
        {
            case PotionEntry.Health or PotionEntry.Mana:
                HealthFeature.drink(visitor, used);
                break;
            case PotionEntry.Mount:
                MountFeature.mount(visitor, used);
                break;
            case PotionEntry.Box:
                open(visitor, used);
                break;
            default:
                visitor.player.notice(used.content);
                break;
        }
    }

    private static void remove(Visitor visitor, myReader r)
    {
        // Only Sold is told apart from the rest. Any other value of how throws the thing away,
        // without payment and with the whole stack.
        var (category, id, how) = (r.readByte(), r.readShort(), r.readByte());
        var bag = visitor.character.bag;
        if (bag.find(category, id) is not { } thing)
        {
            return;
        }

        // This stops only the sale; things that can't be sold can still be thrown away.
        if (how == Sold && !visitor.player.server.world.items.isSaleable(thing))
        {
            visitor.player.notice("Đồ này người ta nhờ bạn giao, không bán được.");
            return;
        }

        // Shops buy potions and materials one by one, as clients ask.
        var count = how == Sold && thing.category is ActorKind.Potion or ActorKind.Material ? 1 : bag.count(thing);
        // The gold is added before put, because put sends the purse along. Selling from a stack of
        // five potions leaves four and pays for one.
        if (how == Sold)
        {
            bag.gold += visitor.player.server.world.items.worthOf(thing, count);
        }

        bag.put(visitor.player, thing, -count);
    }

    /// <summary>Tells what the character would be with a piece from the bag.</summary>
    private static void preview(Visitor visitor, myReader r)
    {
        var wanted = r.readByte();
        var character = visitor.character;
        var world = visitor.player.server.world;
        if (character.bag.find(ActorKind.Equipment, r.readByte()) is not { } piece)
        {
            return;
        }

        // The place matters only for rings, which may go to either hand; any other piece gets the
        // place of its kind, whatever the client wanted.
        var place = Wardrobe.placeOf(world.items, piece, wanted);
        // The piece stands in for the one at its place, as it would when worn, but neither
        // wardrobe nor bag is changed.
        var worn = character.wardrobe.worn.Where(other => other.Key != place).Select(other => other.Value).Append(piece);
        visitor.send(ITEM_MORE_INFO, w => SheetFeature.writeAttributes(w, Sheet.of(character, worn, isBuffed: false)));
    }

    private static void store(Visitor visitor, myReader r)
    {
        var (way, id, category, count) = (r.readByte(), r.readShort(), r.readByte(), r.readShort());
        var (player, character) = (visitor.player, visitor.character);
        // The other numbers are read but have no meaning for this request, so it is answered
        // before they are checked.
        if (way == ShowAll)
        {
            character.chest.show(player);
            return;
        }

        Store from = way == In ? character.bag : character.chest, to = way == In ? character.chest : character.bag;
        // A count below one is dropped here, since a negative one would turn the two puts below
        // round.
        if (way is not (In or Out) || count < 1 || from.find(category, id) is not { } thing)
        {
            return;
        }

        // Moves no more than there is, nor more than the other stack can take. With 32,760 there
        // already and 10 asked for, 7 go. Without this limit, put would cut the sum at 32,767 and
        // the rest would be lost.
        count = (short)Math.Min(Math.Min(count, from.count(thing)), short.MaxValue - to.count(thing));
        if (count == 0 || !to.hasRoomFor(thing))
        {
            player.notice(way == In ? "Rương đã đầy." : "Hành trang đã đầy.");
            return;
        }

        // Both puts tell the client, each with the message of its own store. A piece of equipment
        // gets a new serial in the store it moves to, so the old one no longer finds it.
        from.put(player, thing, -count);
        to.put(player, thing, count);
    }

    /// <summary>Tells a thing's worth.</summary>
    public static void inspect(Visitor visitor, myReader r)
    {
        var (category, id) = (r.readByte(), r.readShort());
        if (visitor.character.bag.find(category, id) is { } thing)
        {
            var items = visitor.player.server.world.items;
            visitor.player.notice($"{items.nameOf(thing)}: cửa hàng mua lại với giá {items.worthOf(thing, visitor.character.bag.count(thing))} vàng.");
        }
    }
}
