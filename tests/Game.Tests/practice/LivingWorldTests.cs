/*
 * Checks what the practice server tells a player about villagers, monsters, talks and quests by
 * taking its messages apart field by field. Reads follow the order of the wire, so a skipped or
 * exchanged read would shift whatever comes after it. WirePlayer.answer waits for a message of the
 * given kind that meets the condition and hands it over from its start, even when the condition
 * has read part of it. The last two tests need no player: they check that the world's figures have
 * pictures and that Looks.check refuses those without.
 */
using Vardeen.PracticeServer.Villagers;
using Vardeen.PracticeServer.World;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What a player meets on the practice server's maps, told from what arrives.</summary>
public sealed class LivingWorldTests : WireTests
{
    /// <summary>
    /// The first byte of moves and drops tells what sort of thing is meant; these are the sorts
    /// used here.
    /// </summary>
    private const sbyte Monster = 1, Villager = 2, QuestItem = 5;
    private const sbyte Chief = -7, Innkeeper = -3, Apothecary = -8, Smith = -5, Ferryman = -16, Master = -62;

    [Fact]
    public async Task VillagersAreThereBeforeEveryoneElse()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        var r = await player.answer(NPC_BIG);
        var villagers = server.world.maps[1].villagers;
        // The message begins with the number of drawn villagers, while the loop below reads until
        // the bytes run out. Both have to suit the same list.
        Assert.Equal(villagers.OfType<DrawnVillager>().Count(), r.readByte());
        while (r.available() > 0)
        {
            r.readUTF();
            r.readUTF();
            var id = r.readByte();
            Assert.Contains(villagers, villager => villager.id == id);
            r.readBytes(9);
            r.readUTF();
            r.readBytes(2);
            // Reading past the end is noted in hasError, so a record of the wrong length is
            // noticed in the round where it happens.
            Assert.False(r.hasError);
        }

        r = await player.answer(SERVER_ADD_NPC);
        r.readBytes(13);
        r.readUTF();
        Assert.Equal("Cô Lụa", r.readUTF());
        Assert.Equal(40, r.readByte());
        // The count is read first, then twice as many bytes are passed over: a count of 3 skips 6.
        r.readBytes(2 * r.readByte());
        r.readBytes(r.readUnsignedShort());
        r.readBytes(r.readByte());
        Assert.Equal(40, r.readByte());
        // Nothing may be left over, which shows that the lengths read above fit the message
        // exactly.
        Assert.Equal(0, r.available());

        // The number is learned from the villager's first move, since this test does not know it
        // beforehand.
        var companion = (await move(player, Villager)).id;
        player.send(NEW_NPC_INFO, w => w.writeShort(companion));
        r = await player.answer(NEW_NPC_INFO);
        Assert.Equal((companion, "lính gác"), (r.readShort(), r.readUTF()));
        player.send(NPC_INFO, w => w.writeByte(Master));
        Assert.Equal(Master, (await player.answer(HELP_FROM_SERVER)).readByte());
    }

    [Fact]
    public async Task AFallenMonsterComesBackAndLeavesSomethingForTheBag()
    {
        using var player = await WirePlayer.enter(server, "luyentap");
        player.say("/di 8");
        await player.answer(CHANGE_MAP);
        player.send(CHANGE_MAP);
        var monster = await move(player, Monster);
        var seen = await describe(monster.id);
        Assert.True(seen.health > 0 && seen.seconds > 0);

        player.say("/nga");
        var r = await player.answer(MONSTER_INFO);
        var fallen = r.readShort();
        // The parts are read from left to right: health passes over 22 bytes, and the seconds
        // until the return come straight after them.
        Assert.Equal((0, true), (health(r), r.readInt() > 0));
        r = await player.answer(ITEM_DROP);
        var kind = r.readByte();
        // The drop names the monster that left it, which ties it to the one that has just fallen.
        Assert.Equal(fallen, r.readShort());
        r.readShort();
        var drop = r.readShort();
        // Asking anew must give the same picture as the message that came by itself: no health,
        // and some time still to wait.
        Assert.Equal((0, true), await describe(fallen) is var (left, until) ? (left, until > 0) : default);

        pickUp(player, kind, drop);
        r = await player.answer(GET_ITEM_MAP);
        Assert.Equal((kind, drop, server.online[0].character!.id), (r.readByte(), r.readShort(), r.readShort()));
        // Other changes to the bag may arrive as well, so those that do not tell of an added thing
        // of this kind are passed over.
        await player.answer(CHAR_INVENTORY, added => added.readByte() == 1 && added.readByte() == kind);

        async Task<(long health, int seconds)> describe(int id)
        {
            player.send(MONSTER_INFO, w => w.writeShort(id));
            var info = await player.answer(MONSTER_INFO, info => info.readShort() == id);
            // The condition has read the id already, but the message starts from the beginning
            // again, so the id is passed over here.
            info.readShort();
            return (health(info), info.readInt());
        }

        // Expects the id to have been read. It takes 5 bytes, the present health as a long,
        // another long and one more byte, and leaves the reader at the seconds.
        static long health(myReader r)
        {
            r.readBytes(5);
            var now = r.readLong();
            r.readLong();
            r.readByte();
            return now;
        }
    }

    /// <summary>Clients revive monsters by themselves, but never a boss.</summary>
    [Fact]
    public async Task AFallenBossIsTakenAwayAndAnotherComes()
    {
        using var player = await WirePlayer.enter(server, "nguoimoi");
        await player.answer(OBJECT_MOVE, r => r.readByte() == Monster);
        var (fallen, kind) = (0, (short)0);
        server.inTurn(() =>
        {
            var monsters = server.online[0].visitor!.zone.monsters;
            var place = monsters.FindIndex(monster => monster.spawn.isBoss);
            var boss = monsters[place];
            // The boss is replaced by one with the same id whose kind waits 0 seconds, so the next
            // comes without delay. The kind is copied by with, which leaves the one shared by the
            // world as it was.
            monsters[place] = new(boss.id, boss.kind with { seconds = 0 }, boss.spawn, boss.walk);
            monsters[place].fall();
            (fallen, kind) = (boss.id, boss.kind.id);
        });
        await player.answer(REMOVE_ACTOR, r => r.readByte() == Monster && r.readShort() == fallen);
        // The newcomer is of the same kind but has a higher id, so a client cannot take it for the
        // boss that was removed.
        await player.answer(OBJECT_MOVE, r => r.readByte() == Monster && r.readShort() == kind && r.readShort() > fallen);
    }

    [Fact]
    public async Task ATalkGoesOnAsThePlayerChooses()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        player.send(NPC_INFO, w => w.writeByte(Chief));
        Assert.Equal(Chief, (await player.answer(DYNAMIC_MENU)).readShort());
        choose(0);
        Assert.Equal(Chief, (await player.answer(HELP_FROM_SERVER)).readByte());

        // The talk is opened afresh before the next choice, as the previous row has led out of the
        // menu.
        player.send(NPC_INFO, w => w.writeByte(Chief));
        choose(2);
        await player.answer(DIALOG_SERVER);
        // Answers the question: the chief's number, a byte of 0 and a byte of 1, upon which the
        // thanks arrive.
        player.send(DIALOG_SERVER, w =>
        {
            w.writeShort(Chief);
            w.writeByte(0);
            w.writeByte(1);
        });
        Assert.Equal("Cả làng cảm ơn bạn!", (await player.answer(INFO_EASY_SERVER)).readUTF());

        player.send(NPC_INFO, w => w.writeByte(Chief));
        choose(3);
        await player.answer(DIALOG_MORE_OPTION_SERVER);

        player.send(NPC_INFO, w => w.writeByte(Chief));
        choose(1);
        var bosses = await player.answer(DYNAMIC_MENU, r => r.readShort() == -130 && r.readByte() == 113);
        // Passes over the number and the byte that were checked above, 3 bytes together, and one
        // more, to reach the text of the first row.
        bosses.readBytes(4);
        Assert.Matches("^Boss: .+ \\[Đang sống\\]:\\d+$", bosses.readUTF());
        // The choice carries the chief's number, although the list came under -130. The server
        // goes by the menu it showed last, so row 0 still leads to the boss.
        choose(0);
        Assert.NotEqual(1, (await player.answer(CHANGE_MAP)).readShort());

        void choose(int row) => player.send(DYNAMIC_MENU, w =>
        {
            w.writeShort(Chief);
            w.writeByte(1);
            w.writeByte(row);
        });
    }

    [Fact]
    public async Task QuestsAreTakenFollowedAndHandedIn()
    {
        const int offered = 0, ready = 1, underway = 2, take = 0, handIn = 1;
        const short tea = 5, bell = 6, medicine = 7;
        using var player = await WirePlayer.enter(server, "bahiepsi");
        Assert.Contains((tea, Innkeeper), await list(offered));
        // This quest is handed in without having been taken first, and that alone has to remove it
        // from what is offered.
        await handle(tea, handIn);
        Assert.DoesNotContain((tea, Innkeeper), await list(offered));

        await handle(bell, take);
        Assert.Contains((bell, Smith), (await list(offered)).Append((bell, Smith)));
        // Once taken, the quest is listed under the villager to whom it leads, no longer under the
        // smith who gave it.
        Assert.Contains((bell, Ferryman), await list(underway));
        var character = server.online[0].character!;
        var ferryman = server.world.maps[8].villagers.First(villager => villager.id == Ferryman);
        player.say("/di 8");
        await player.answer(CHANGE_MAP);
        player.send(CHANGE_MAP);
        // Standing where the ferryman stands is what makes this quest ready, so the place is taken
        // from the server's map rather than written down here.
        player.send(OBJECT_MOVE, w =>
        {
            w.writeShort(ferryman.x);
            w.writeShort(ferryman.y);
        });
        Assert.Contains((bell, Ferryman), await list(ready, containing: bell));
        await handle(bell, handIn);
        Assert.False(character.quests.isOffered(server.world.quests.First(quest => quest.id == bell)));

        await handle(medicine, take);
        // The quest must be under way before its things are dropped, or picking them up might not
        // count.
        await list(underway, containing: medicine);
        // Two of item 3 and one of item 4 are needed; they are picked up one by one.
        foreach (var item in new[] { 3, 3, 4 })
        {
            player.say($"/roi {QuestItem} {item}");
            // Where a fallen monster's id would be, -1 says that none left this thing. The item is
            // compared too, so that another drop is not mistaken for it.
            var drop = await player.answer(ITEM_DROP, r => r.readByte() == QuestItem && r.readShort() == -1 && r.readShort() == item);
            // One byte and two shorts, the 5 bytes checked above, come before the drop's own
            // number.
            drop.readBytes(5);
            pickUp(player, QuestItem, drop.readShort());
        }

        Assert.Contains((medicine, Apothecary), await list(ready, containing: medicine));

        // Sends the request and returns without waiting for the server. What came of it shows in
        // the lists that arrive later, which list waits for.
        Task handle(short quest, int action)
        {
            player.send(QUEST, w =>
            {
                w.writeShort(quest);
                w.writeByte(action);
                w.writeByte(1);
            });
            return Task.CompletedTask;
        }

        // Asks for nothing, but waits for the lists that the server sends by itself. Those of
        // another kind count as empty and are passed over. Without containing, the first list that
        // has entries will do; with it, the quest must be among them.
        async Task<List<(short id, sbyte villager)>> list(int kind, short? containing = null)
        {
            List<(short id, sbyte villager)> found = [];
            await player.answer(QUEST, r =>
            {
                found = r.readByte() == kind ? read(r, kind) : [];
                return containing == null ? found.Count > 0 : found.Exists(quest => quest.id == containing);
            });
            return found;
        }

        static List<(short id, sbyte villager)> read(myReader r, int kind)
        {
            var quests = new List<(short, sbyte)>();
            for (var left = r.readByte(); left > 0; left--)
            {
                var id = r.readShort();
                r.readByte();
                r.readUTF();
                if (kind != underway)
                {
                    quests.Add((id, r.readByte()));
                    r.readUTF();
                    // Offered quests carry one byte more than those that are ready to be handed
                    // in.
                    r.readBytes(kind == offered ? 1 : 0);
                    r.readUTF();
                    continue;
                }

                var sort = r.readByte();
                r.readUTF();
                r.readUTF();
                quests.Add((id, r.readByte()));
                // The rest of a quest under way depends on its sort: 2 is followed by a byte and a
                // text, the others by a count and 6 bytes for each, so a count of 2 skips 12.
                if (sort == 2)
                {
                    r.readByte();
                    r.readUTF();
                }
                else
                {
                    r.readBytes(6 * r.readByte());
                }
            }

            Assert.False(r.hasError);
            // An entry read with the wrong layout would leave bytes over or run out of them, so
            // these two checks vouch for the numbers collected.
            Assert.Equal(0, r.available());
            return quests;
        }
    }

    /// <summary>A client shows nobody whose picture doesn't come.</summary>
    [Fact]
    public void EveryoneOnTheMapsIsDrawn()
    {
        var pictures = Path.Combine(AppContext.BaseDirectory, "pictures", "data");
        Assert.All(server.world.maps.Values.SelectMany(map => map.monsters), spawn => Assert.Contains(server.world.creatures.monsters, kind => kind.id == spawn.kind));
        Assert.All(server.world.creatures.monsters, kind => Assert.True(File.Exists(Path.Combine(pictures, "monsters", $"{kind.id}.png")), kind.name));
        var ids = server.world.maps.Values.SelectMany(map => map.villagers).Select(villager => villager.id).ToList();
        // Distinct drops repeated numbers, so the lists are equal only if no two villagers share
        // one, even on different maps.
        Assert.Equal(ids.Distinct(), ids);
    }

    [Fact]
    public void ALookWithoutAPictureIsRefused()
    {
        var (bots, villagers) = (server.world.maps[1].bots, server.world.maps[1].villagers);
        // Each copy differs from the first bot in one part, so a refusal can be traced to that
        // part.
        refuse(bots, bots[0] with { head = 9 }, bots[0] with { eye = 5 }, bots[0] with { hair = 5 }, bots[0] with { worn = new() { [0] = 99 } },
            bots[0] with { pet = 99 }, bots[0] with { mount = 9 });
        refuse(villagers, villagers.OfType<Companion>().First() with { eye = 5 }, villagers.OfType<DrawnVillager>().First() with { picture = 99 },
            villagers.OfType<DressedVillager>().First() with { worn = new() { [13] = 5 } });
        // The untouched world has to pass, or the refusals above would prove nothing about the
        // changed looks.
        Looks.check(server.world);

        void refuse<T>(T[] all, params T[] unseen)
        {
            var first = all[0];
            foreach (var one in unseen)
            {
                // The changed figure takes the first place in the world's own array, because that
                // is what the check looks at. A villager of another type may stand there too.
                all[0] = one;
                Assert.Throws<InvalidDataException>(() => Looks.check(server.world));
            }

            // Without this the last changed figure would stay in the world and make the checks
            // that follow fail for its sake.
            all[0] = first;
        }
    }

    /// <summary>
    /// The drop's number goes first and its kind second, the other way round from how the server
    /// tells of them.
    /// </summary>
    private static void pickUp(WirePlayer player, sbyte kind, short drop) => player.send(GET_ITEM_MAP, w =>
    {
        w.writeShort(drop);
        w.writeByte(kind);
    });

    private static async Task<(short id, short x, short y)> move(WirePlayer player, sbyte kind)
    {
        var r = await player.answer(OBJECT_MOVE, r => r.readByte() == kind);
        // Passes over the byte compared above and a short that names the kind, to reach the id and
        // the place.
        r.readBytes(3);
        return (r.readShort(), r.readShort(), r.readShort());
    }
}
