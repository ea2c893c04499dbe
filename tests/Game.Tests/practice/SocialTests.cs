/*
 * Lets two WirePlayers meet on one server and checks, message by message, what each is told about
 * chat, parties and duels. InitializeAsync logs both in before a test and DisposeAsync closes them
 * after it. The helpers write, party and duel send one request each; hear, members and told take
 * the next fitting message from a player's queue. A message is handed out once and unread ones
 * stay queued, so the order in which a test reads them is part of what it checks. Where a message
 * alone can't tell, the server's characters are read or set directly.
 */
using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Two players on the practice server, and those that it plays itself.</summary>
public sealed class SocialTests : WireTests
{
    /// <summary>
    /// Names of characters, not of accounts, since messages address players by character. Guest is
    /// the name WirePlayer gives to a character it has to create.
    /// </summary>
    private const string Knight = "ngocdiep", Guest = "thuthach";

    private WirePlayer knight = null!, guest = null!;

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        knight = await WirePlayer.enter(server, "bahiepsi");
        guest = await WirePlayer.enter(server, "nguoimoi");
        // enter returns as soon as it has sent its arrival, before the server has dealt with it.
        // Without this wait a test could look up a visitor that isn't there yet.
        while (server.visitors.Count() < 2)
        {
            await Task.Delay(10);
        }
    }

    public override async Task DisposeAsync()
    {
        knight.Dispose();
        guest.Dispose();
        await base.DisposeAsync();
    }

    [Fact]
    public async Task PlayersTalkWithoutHearingThemselves()
    {
        write(knight, Guest, "Chào!");
        Assert.Equal((Knight, "Chào!"), await hear(guest));
        write(guest, Knight, "Chào lại!");
        // If the server echoed a player's own words, the knight's queue would hold his own "Chào!"
        // first, and this would fail.
        Assert.Equal((Guest, "Chào lại!"), await hear(knight));

        var bot = server.world.bots.First().name;
        write(knight, bot, "Chào!");
        // Only the tab is checked; what the bot answers is left open.
        Assert.Equal(bot, (await hear(knight)).tab);
    }

    [Fact]
    public async Task AnAcceptedPartyStandsUntilItsLeaderEndsIt()
    {
        party(knight, 1, Guest);
        // The condition reads from a reader of its own, so the invitation returned here starts
        // again at its type byte.
        var invitation = await guest.answer(PARTY, static r => r.readByte() == 1);
        Assert.Equal((1, Knight), (invitation.readByte(), invitation.readUTF()));
        party(guest, 2, Knight);
        Assert.Equal([Knight, Guest], await members(guest));
        // Both get the same list, with the leader in front.
        Assert.Equal([Knight, Guest], await members(knight));

        write(guest, "Party", "Go!");
        Assert.Equal(("Party", Guest + ": Go!"), await hear(knight));
        // The guest isn't the leader, so his type 4 must not end the party. That shows when the
        // leader then adds a bot and the guest's list has three names.
        party(guest, 4);
        party(knight, 1, server.world.bots.First().name);
        Assert.Equal(3, (await members(guest)).Length);
        party(knight, 4);
        await guest.answer(PARTY, static r => r.readByte() == 4);
    }

    [Fact]
    public async Task APartyHearsOfLevelsAndPlaces()
    {
        await goTogether();
        var character = server.visitorNamed(Knight)!.character;
        // Taken before the commands run: the first must raise the level by exactly one and leave
        // the map, the second must change the map and keep that level.
        var (level, map) = (character.level + 1, character.map);
        knight.say("/lencap");
        await guest.answer(PARTY, r => tells(r, map));
        knight.say("/di 8");
        await guest.answer(PARTY, r => tells(r, 8));

        // Matches a list whose first entry, the leader's, holds the given values: name, level as a
        // short, map as a byte. Older lists that don't fit are passed over.
        bool tells(myReader r, short map) =>
            r.readByte() == 2 && r.readByte() > 0 && (r.readUTF(), r.readShort(), r.readByte()) == (Knight, level, map);
    }

    [Fact]
    public async Task WhoeverComesBackKnowsWhetherThePartyStillStands()
    {
        await goTogether();
        // Logs in to the guest's account a second time while the first connection is still open;
        // the party must be known to the new one.
        using var again = await WirePlayer.enter(server, "nguoimoi");
        Assert.Equal([Knight, Guest], await members(again));
        party(knight, 3, Guest);
        // The removal has to have arrived before the next login, or that login could still find
        // the party standing.
        await again.answer(PARTY, static r => r.readByte() == 3);
        using var last = await WirePlayer.enter(server, "nguoimoi");
        // Type 2 with 0 members means no party. members can't be used here, as it skips empty
        // lists.
        Assert.Equal((2, 0), await last.answer(PARTY) is var r ? (r.readByte(), r.readByte()) : default);
    }

    [Fact]
    public async Task WhatIsAskedOfNobodyIsAnswered()
    {
        // All four commands carry a type and then a name, so one loop can send them. Each answer
        // is taken before the next request, so a command that stays silent fails by timeout.
        foreach (var (command, type) in new[] { (FRIEND, 0), (PARTY, 1), (THACH_DAU, 0), (BUY_SELL, 0) })
        {
            knight.send(command, w =>
            {
                w.writeByte(type);
                w.writeUTF("khongai");
            });
            Assert.StartsWith("khongai", (await knight.answer(INFO_EASY_SERVER)).readUTF());
        }
    }

    [Fact]
    public async Task ADuelIsForAStakeThatBothHave()
    {
        var (own, rival) = (server.visitorNamed(Knight)!.character, server.visitorNamed(Guest)!.character);
        duel(knight, 0, Guest);
        // A short and a byte stand before the text of the question; they have to be read to get to
        // it.
        Assert.Contains("500 vàng", await knight.answer(DIALOG_SERVER) is var question ? (question.readShort(), question.readByte(), question.readUTF()).Item3 : "");
        knight.agree();
        Assert.Equal((0, Knight, 500), await guest.answer(THACH_DAU) is var r ? (r.readByte(), r.readUTF(), r.readShort()) : default);

        // It is gone before the other accepts; and nobody can challenge without it.
        foreach (var poor in new[] { own, rival })
        {
            // Assigned from left to right: poor is the same object as own or rival, so the last
            // value replaces its 1000. 499 is one short of the stake.
            server.inTurn(() => (own.bag.gold, rival.bag.gold, poor.bag.gold) = (1000, 1000, 499));
            // The one challenge made above serves both rounds and the acceptance after the loop,
            // so a failed acceptance must not use it up.
            duel(guest, 1, Knight);
            Assert.StartsWith(poor.name, await told(guest, INFO_FROM_SERVER));
            await knight.answer(INFO_EASY_SERVER, r => r.readUTF().StartsWith(poor.name, StringComparison.Ordinal));
            duel(knight, 0, Guest);
            Assert.StartsWith(poor.name, await told(knight, INFO_FROM_SERVER));
            Assert.Null(own.duel);
        }

        // A purse that gets empty in the middle of it can't lose more than it holds.
        server.inTurn(() => (own.bag.gold, rival.bag.gold) = (1000, 1000));
        duel(guest, 1, Knight);
        await knight.answer(CHANGE_MAP);
        server.inTurn(() =>
        {
            // The purse is emptied before the death, in the same turn, so that the duel is settled
            // with nothing in it.
            own.bag.gold = 0;
            own.life.die();
        });
        await knight.answer(INFO_EASY_SERVER, static r => r.readUTF().Contains("mất 0 vàng", StringComparison.Ordinal));
        // The winner gets only what the loser could pay: 1000 + 0.
        Assert.Equal((0, 1000), (own.bag.gold, rival.bag.gold));

        static void duel(WirePlayer player, sbyte type, string name) => player.send(THACH_DAU, w =>
        {
            w.writeByte(type);
            w.writeUTF(name);
        });

        static async Task<string> told(WirePlayer player, sbyte command) => (await player.answer(command)).readUTF();
    }

    [Fact]
    public async Task ATicketCannotBeDrunk()
    {
        const short ticket = 67;
        var bag = server.visitorNamed(Knight)!.character.bag;
        var owned = bag.count(Thing.potion(ticket));
        knight.send(USE_POTION, w => w.writeShort(ticket));
        await knight.answer(INFO_FROM_SERVER);
        // owned > 0 is needed, since with no ticket in the bag the counts would be equal, 0 and 0,
        // without proving anything.
        Assert.True(owned > 0 && owned == bag.count(Thing.potion(ticket)));
    }

    private async Task goTogether()
    {
        party(knight, 1, Guest);
        await guest.answer(PARTY, static r => r.readByte() == 1);
        party(guest, 2, Knight);
        // Takes the guest's first list out of the queue, so that later waits of the guest don't
        // meet it again. The knight's copy stays unread.
        await members(guest);
    }

    private static void write(WirePlayer player, string tab, string text) => player.send(CHAT_TAB, w =>
    {
        w.writeUTF(tab);
        w.writeUTF(text);
    });

    private static async Task<(string tab, string text)> hear(WirePlayer player)
    {
        var r = await player.answer(CHAT_TAB);
        return (r.readUTF(), r.readUTF());
    }

    /// <summary>
    /// Without a name only the type is sent, as for type 4.
    /// </summary>
    private static void party(WirePlayer player, sbyte type, string? name = null) => player.send(PARTY, w =>
    {
        w.writeByte(type);
        if (name != null)
        {
            w.writeUTF(name);
        }
    });

    private static async Task<string[]> members(WirePlayer player)
    {
        // Passes over empty lists. The reader returned is a fresh one, so type and count are read
        // once more below.
        var r = await player.answer(PARTY, static r => r.readByte() == 2 && r.readByte() > 0);
        r.readByte();
        var names = r.readAll(r.readByte(), static r =>
        {
            var name = r.readUTF();
            // Skips what follows each name: two bytes of level, one of map and one more. A wrong
            // size here would garble the next name.
            r.readBytes(4);
            return name;
        });
        Assert.False(r.hasError);
        return names;
    }
}
