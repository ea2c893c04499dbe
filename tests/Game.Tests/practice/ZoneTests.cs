/*
 * Two wire players enter one server, and the messages they receive show when one appears to the
 * other and when it leaves. The test waits for a fitting reply by giving answer a predicate, and
 * movedIds turns an OBJECT_MOVE payload into ids. Presence is shown first, since the later absence
 * means little without it.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Who sees whom on the practice server, told from what two players receive.</summary>
public sealed class ZoneTests : WireTests
{
    [Fact]
    public async Task PlayersOfOneZoneSeeEachOtherComeAndGo()
    {
        using var first = await WirePlayer.enter(server, "bahiepsi");
        using var second = await WirePlayer.enter(server, "luyentap");
        var (firstId, secondId) = (server.online[0].character!.id, server.online[1].character!.id);
        await second.answer(OBJECT_MOVE, r => movedIds(r).Contains(firstId));
        await first.answer(OBJECT_MOVE, r => movedIds(r).Contains(secondId));

        second.send(CHAR_INFO, w => w.writeShort(firstId));
        var info = await second.answer(CHAR_INFO, r => r.readShort() == firstId);
        // The predicate has already read this id, but the reader handed back starts at the
        // beginning again.
        info.readShort();
        Assert.Equal("ngocdiep", info.readUTF());

        second.send(CHANGE_AREA, w => w.writeByte(1));
        await second.answer(CHANGE_AREA);
        await first.answer(PLAYER_EXIT, r => r.readShort() == secondId);
        second.send(CHANGE_MAP);
        Assert.DoesNotContain(firstId, movedIds(await second.answer(OBJECT_MOVE, r => movedIds(r).Count > 1)));
    }

    private static List<int> movedIds(myReader r)
    {
        var ids = new List<int>();
        while (r.available() > 0)
        {
            // A record takes 10 bytes: 3 skipped, a two-byte id, 5 skipped. A payload of 20 bytes
            // gives two ids.
            r.readBytes(3);
            ids.Add(r.readShort());
            r.readBytes(5);
        }

        return ids;
    }
}
