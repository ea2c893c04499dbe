/*
 * Carries out the clan messages of clients and tells others what came of them. handle reads the
 * type and first serves what needs no membership, then what only members may ask, with ranks
 * checked in the case or in the method it calls. Two records must agree: the ClanHall in
 * world.society with its members, funds and store, and the clan value on each character with its
 * rank. Changes are made first and told afterwards, because the messages read the new state:
 * tellChange goes to everybody online, tellMembers to the clan's own people. Founding, the store
 * and lending are also open to callers outside this class.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Rankings;
using Vardeen.PracticeServer.Social;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Clans;

/// <summary>What players do with clans: look at them, found, join and leave them, give to them and run them.</summary>
public static class ClanFeature
{
    private const sbyte Announce = 2, Promote = 4, GiveGold = 6, GiveGems = 7, NextEmblems = 8, Invite = 10, Join = 11;
    private const sbyte Members = 13, Member = 14, Card = 15, Slogan = 16, Rules = 17, Remove = 18, Changed = 19, NoName = 20, Store = 21;
    /// <summary>
    /// These follow a Card or a Store byte and are read in its light, which is why NewSlogan and
    /// WholeStore can both be 3.
    /// </summary>
    private const sbyte WholeCard = 0, Funds = 1, NewRules = 2, NewSlogan = 3, WholeStore = 3, StoreCount = 0, StoreGone = 2;
    /// <summary>
    /// Stands in for the id of somebody who isn't in the receiver's zone.
    /// </summary>
    private const short NobodyNear = 32000;
    private const int LongestName = 24;

    public static void register(GameServer server)
    {
        server.world.society.gather(server.world);
        server.onMap(CLAN, (visitor, r) => handle(server, visitor, r));
        server.onWord("bang", (visitor, _) => visitor.invite(CLAN, Invite, server.someBot(visitor).name));
    }

    /// <summary>Founds a clan, whose founder leads it; others hear of it.</summary>
    public static void found(Visitor visitor, short icon, string name, string tag, int gems = 0)
    {
        var server = visitor.player.server;
        var clans = server.world.society.clans;
        // The first broken rule gives the refusal. Names and tags are compared without regard to
        // case, and either one being taken is enough. The text spells out 24, so it has to change
        // along with LongestName.
        var refusal = name.Length is 0 or > LongestName || tag.Length is < 2 or > 5 ? "Tên bang cần 1 đến 24 chữ, tên tắt 2 đến 5 chữ."
            : clans.Exists(clan => clan.tag.Equals(tag, StringComparison.OrdinalIgnoreCase) || clan.name.Equals(name, StringComparison.OrdinalIgnoreCase))
                ? "Đã có bang mang tên này."
            : visitor.character.clan != null ? "Bạn đã ở trong một bang."
            : visitor.character.bag.gems < gems ? "Bạn không đủ ngọc."
            : null;
        if (refusal != null)
        {
            visitor.invite(CLAN, NoName, refusal);
            return;
        }

        // One above the highest id in use: 1, 2 and 7 lead to 8. Max needs at least one clan in
        // the list.
        var hall = new ClanHall { id = clans.Max(clan => clan.id) + 1, icon = icon, tag = tag, name = name, slogan = "Bang mới, lòng không mới." };
        clans.Add(hall);
        // The price was checked above, so the gems can't fall below zero; with the default of 0
        // founding is free.
        visitor.character.bag.gems -= gems;
        visitor.character.bag.showHead(visitor.player);
        // Joining comes before both messages, since tellChange and showCard read the founder's
        // clan.
        hall.join(visitor.character, Clan.Leader);
        tellChange(server, visitor.character);
        showCard(visitor, hall);
    }

    public static void showCard(Visitor visitor, ClanHall clan) => visitor.send(CLAN, w =>
    {
        w.writeByte(Card);
        // 0 marks the receiver's own clan, 1 a stranger's.
        w.writeByte(visitor.character.clan?.id == clan.id ? 0 : 1);
        w.writeByte(WholeCard);
        w.writeInt(clan.id);
        w.writeShort(clan.icon);
        w.writeUTF(clan.tag);
        w.writeUTF(clan.name);
        w.writeShort(clan.level);
        w.writeShort(clan.progress);
        // The place in the list counted from 1, so the order of society.clans is the clans'
        // ranking.
        w.writeShort(visitor.player.server.world.society.clans.IndexOf(clan) + 1);
        w.writeShort(clan.members.Count);
        w.writeShort(ClanHall.MostMembers);
        w.writeUTF(clan.byRank.FirstOrDefault()?.name ?? "");
        w.writeUTF(clan.slogan);
        w.writeUTF(clan.rules);
        w.writeLong(clan.gold);
        w.writeInt(clan.gems);
        // The count goes first and must match the entries that follow.
        w.writeByte(clan.achievements.Length);
        foreach (var achievement in clan.achievements)
        {
            w.writeByte(achievement.id);
            w.writeByte(achievement.count);
            w.writeUTF(achievement.name);
        }
    });

    /// <summary>Puts potions into the clan's store, or takes them out with a negative count.</summary>
    public static void change(GameServer server, ClanHall clan, short potion, int count)
    {
        // The count stops at what a short can hold: 32760 and 10 more give 32767. A potion that
        // the store lacks starts from 0, so 5 put in give 5.
        var rest = (short)Math.Min(short.MaxValue, clan.store.GetValueOrDefault(potion) + count);
        clan.store[potion] = rest;
        // A kind that has run out is removed, so that lend can take the mere presence of a key as
        // stock.
        if (rest <= 0)
        {
            clan.store.Remove(potion);
        }

        tellMembers(server, clan, w =>
        {
            w.writeByte(Store);
            w.writeByte(rest > 0 ? StoreCount : StoreGone);
            w.writeShort(potion);
            // StoreGone ends with the potion; a count follows only after StoreCount.
            if (rest > 0)
            {
                w.writeShort(rest);
            }
        });
    }

    /// <summary>Whoever has no such potion left drinks one of the clan's. Clients don't tell whose they mean.</summary>
    public static void lend(Visitor visitor, short potion)
    {
        var (server, bag) = (visitor.player.server, visitor.character.bag);
        // Room in the bag is asked for before the store is touched, otherwise a potion could leave
        // the store and find no place.
        if (!visitor.character.isDead && bag.count(Thing.potion(potion)) == 0 && server.world.society.clanOf(visitor.character) is { } clan && clan.store.ContainsKey(potion)
            && BagFeature.hasRoom(visitor, Thing.potion(potion)))
        {
            // One potion moves from the store, where members see the new count, into the bag.
            // Nothing is drunk here.
            change(server, clan, potion, -1);
            bag.put(visitor.player, Thing.potion(potion));
        }
    }

    public static void tellFunds(GameServer server, ClanHall clan) => tellMembers(server, clan, w =>
    {
        w.writeByte(Card);
        // The same place in which showCard marks the receiver's own clan; only members get this
        // message.
        w.writeByte(0);
        w.writeByte(Funds);
        w.writeLong(clan.gold);
        w.writeInt(clan.gems);
    });

    private static void handle(GameServer server, Visitor visitor, myReader r)
    {
        var society = server.world.society;
        var self = visitor.character;
        var own = society.clanOf(self);
        var type = r.readByte();
        // Guards read from the message, and run only once the type has matched, so they take
        // nothing from other types. If a guard fails, as for an unknown clan id, control goes on
        // below: a player without a clan gets the notice there, a member gets no answer.
        switch (type)
        {
            case Card when r.readInt() is var id && society.clans.Find(clan => clan.id == id) is { } shown:
                showCard(visitor, shown);
                return;
            case Members when r.readInt() is var id && society.clans.Find(clan => clan.id == id) is { } shown:
                showMembers(server, visitor, shown);
                return;
            case NextEmblems:
                (visitor.talk as EmblemShop)?.turn().begin(visitor, visitor.talksTo);
                return;
            // The client names a person, and the clan to join is whichever that person is in now.
            case Join when server.characterNamed(r.readUTF()) is { } host && society.clanOf(host) is { } joined:
                join(server, visitor, joined);
                return;
        }

        if (own == null)
        {
            visitor.player.notice("Bạn không ở trong bang nào.");
            return;
        }

        // A clan was found for this character above, so its own clan value is taken to be set.
        var rank = self.clan!.rank;
        switch (type)
        {
            // Any rank may invite. Nothing is noted down about it, as Join looks the host up
            // afresh.
            case Invite when server.visitorNamed(r.readUTF()) is { } guest:
                guest.invite(CLAN, Invite, self.name);
                break;
            case Member when find(own, r.readUTF()) is { } member:
                describe(visitor, own, member);
                break;
            case GiveGold or GiveGems:
                give(server, visitor, own, type, r.readInt());
                break;
            // The new rank stands before the name in the message, and the guard has to read them
            // in that order.
            case Promote when r.readByte() is var given && find(own, r.readUTF()) is { } member:
                promote(server, visitor, own, member, given);
                break;
            case Remove when find(own, r.readUTF()) is { } member:
                remove(server, visitor, own, member);
                break;
            case Store when rank >= Clan.Captain:
                showStore(visitor, own);
                break;
            case Announce or Slogan or Rules when rank == Clan.Leader:
                rewrite(server, visitor, own, type, r.readUTF());
                break;
            // Reached only when the rank guards above have failed, so it must stay behind them.
            case Store or Announce or Slogan or Rules:
                visitor.player.notice("Chức vụ của bạn chưa được làm việc này.");
                break;
        }
    }

    /// <summary>
    /// Null for a name that isn't in the clan, which makes the calling case fail without an answer.
    /// </summary>
    private static Character? find(ClanHall clan, string name) => clan.members.Find(member => member.name.Equals(name, StringComparison.OrdinalIgnoreCase));

    private static void showMembers(GameServer server, Visitor visitor, ClanHall clan)
    {
        // A fixed copy, so that the count and the places that the listing asks for belong to the
        // same order.
        var members = clan.byRank.ToList();
        var sort = visitor.character.clan?.id == clan.id ? Listing.OwnMembers : Listing.Members;
        new Listing(sort, clan.name, members.Count, (w, place) => PersonEntry.write(w, server, members[place], "")).show(visitor);
    }

    private static void join(GameServer server, Visitor visitor, ClanHall clan)
    {
        if (visitor.character.clan != null || clan.members.Count >= ClanHall.MostMembers)
        {
            visitor.player.notice(visitor.character.clan != null ? "Bạn đã ở trong một bang." : "Bang này đã đủ người.");
            return;
        }

        clan.join(visitor.character, Clan.Newcomer);
        tellChange(server, visitor.character);
        visitor.notify($"Bạn đã vào bang {clan.name}.");
    }

    private static void describe(Visitor visitor, ClanHall clan, Character member) => visitor.send(CLAN, w =>
    {
        // Somebody who has never given anything has no entry and shows as 0 and 0.
        var (gold, gems) = clan.gifts.GetValueOrDefault(member);
        w.writeByte(Member);
        w.writeUTF(member.name);
        w.writeShort(member.level);
        w.writeByte(member.clan!.rank);
        w.writeLong(gold);
        w.writeInt(gems);
    });

    private static void give(GameServer server, Visitor visitor, ClanHall clan, sbyte type, int amount)
    {
        var bag = visitor.character.bag;
        // Zero and less are refused as well, as a negative gift would draw from the clan's funds.
        // The type decides which purse has to cover it.
        if (amount <= 0 || amount > (type == GiveGold ? bag.gold : bag.gems))
        {
            visitor.player.notice("Bạn không có đủ để góp.");
            return;
        }

        // One of the two is 0, so the same sums serve both kinds: 500 gold become (500, 0) and
        // leave the gems as they are.
        var (gold, gems) = type == GiveGold ? (amount, 0) : (0, amount);
        var before = clan.gifts.GetValueOrDefault(visitor.character);
        clan.gifts[visitor.character] = (before.gold + gold, before.gems + gems);
        (bag.gold, bag.gems) = (bag.gold - gold, bag.gems - gems);
        (clan.gold, clan.gems) = (clan.gold + gold, clan.gems + gems);
        bag.showHead(visitor.player);
        tellFunds(server, clan);
        visitor.player.notice("Bang cảm ơn đóng góp của bạn.");
    }

    private static void promote(GameServer server, Visitor visitor, ClanHall clan, Character member, sbyte rank)
    {
        var own = visitor.character.clan!.rank;
        // One must be Captain or higher and stand above both the member's present rank and the new
        // one. This also keeps players from changing their own rank, and a leader from naming a
        // second one.
        if (own < Clan.Captain || member.clan!.rank >= own || rank >= own || rank < Clan.Newcomer)
        {
            visitor.player.notice("Bạn không thể đổi chức của người này.");
            return;
        }

        // The clan value is replaced by a copy with the new rank, and the rest of it stays.
        member.clan = member.clan with { rank = rank };
        tellChange(server, member);
        visitor.player.notice($"{member.name} đã nhận chức mới trong bang {clan.name}.");
    }

    private static void remove(GameServer server, Visitor visitor, ClanHall clan, Character member)
    {
        var own = visitor.character.clan!.rank;
        // For oneself this means leaving, open to all but the leader. Sending away another takes
        // at least a Deputy who outranks them.
        if (member == visitor.character ? own == Clan.Leader : own < Clan.Deputy || member.clan!.rank >= own)
        {
            visitor.player.notice(member == visitor.character ? "Thủ Lĩnh không thể rời bang của mình." : "Bạn không thể cho người này rời bang.");
            return;
        }

        // Must come before tellChange, which reads from the character whether a clan is left.
        clan.leave(member);
        tellChange(server, member);
        // Null when the member is offline; then nobody is notified.
        server.visitorNamed(member.name)?.notify($"Bạn không còn ở trong bang {clan.name}.");
    }

    private static void showStore(Visitor visitor, ClanHall clan)
    {
        visitor.send(CLAN, w =>
        {
            w.writeByte(Store);
            w.writeByte(WholeStore);
            w.writeShort(clan.store.Count);
            foreach (var (potion, count) in clan.store)
            {
                w.writeShort(potion);
                w.writeShort(count);
            }
        });
        visitor.notify("Thuốc của bang dành cho ai đã hết loại thuốc đó.");
    }

    private static void rewrite(GameServer server, Visitor visitor, ClanHall clan, sbyte what, string text)
    {
        // An announcement is only passed on to members online, while slogan and rules are kept in
        // the clan.
        if (what == Announce)
        {
            foreach (var member in membersOnline(server, clan))
            {
                member.notify($"Bang {clan.name}: {text}");
            }
        }
        else
        {
            (clan.slogan, clan.rules) = what == Slogan ? (text, clan.rules) : (clan.slogan, text);
            tellMembers(server, clan, w =>
            {
                w.writeByte(Card);
                w.writeByte(0);
                w.writeByte(what == Slogan ? NewSlogan : NewRules);
                w.writeUTF(text);
            });
        }

        visitor.player.notice("Đã thay đổi.");
    }

    /// <summary>Tells everybody of somebody's new clan or rank, or that they have none any more.</summary>
    private static void tellChange(GameServer server, Character who)
    {
        // Written anew for each visitor, because the id depends on whether that visitor shares a
        // zone with the person.
        foreach (var visitor in server.visitors)
        {
            visitor.send(CLAN, w =>
            {
                w.writeByte(Changed);
                w.writeShort(visitor.zone.people.Contains(who) ? who.id : NobodyNear);
                w.writeUTF(who.name);
                // -1 means no clan and ends the message.
                w.writeInt(who.clan?.id ?? -1);
                if (who.clan is { } clan)
                {
                    // Two names go out: the hall's own, then the one kept in the character's clan
                    // value.
                    w.writeUTF(server.world.society.clanOf(who)!.name);
                    w.writeUTF(clan.name);
                    w.writeShort(clan.icon);
                    w.writeByte(clan.rank);
                }
            });
        }
    }

    /// <summary>
    /// Goes by the clan id on the character, so a change of clan counts from the next call.
    /// </summary>
    private static IEnumerable<Visitor> membersOnline(GameServer server, ClanHall clan) => server.visitors.Where(visitor => visitor.character.clan?.id == clan.id);

    /// <summary>
    /// The same writer serves all members, so it must not depend on who receives it.
    /// </summary>
    private static void tellMembers(GameServer server, ClanHall clan, Action<myWriter> write)
    {
        foreach (var member in membersOnline(server, clan))
        {
            member.send(CLAN, write);
        }
    }
}
