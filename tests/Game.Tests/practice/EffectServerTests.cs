/*
 * Speaks to the practice server in bare messages, without the game, and reads the answers byte by
 * byte. Each test enters with its own player, sends one kind of request and checks the fields in
 * the order they arrive, since a read moves on through the message.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Buffs, served effects and the way back to the hunting ground, as the practice server gives them.</summary>
public sealed class EffectServerTests : WireTests
{
    private const sbyte Person = 0, SharedBuff = 45;
    private const short Fields = 8;

    [Fact]
    public async Task TwoRequestsForOneNumberGiveBothBuffs()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        var self = (short)server.online[0].character!.id;
        // The second cast is sent after the first is answered. Both send the same bytes, so only
        // the server can make the numbers differ.
        Assert.NotEqual(await cast(), await cast());

        async Task<int> cast()
        {
            player.send(BUFF, w =>
            {
                w.writeByte(SharedBuff);
                w.writeByte(Person);
                w.writeByte(1);
                w.writeShort(self);
            });
            var r = await player.answer(BUFF);
            // Two bytes come before the id, and the number of the buff follows it.
            r.readBytes(2);
            Assert.Equal(self, r.readShort());
            return r.readByte();
        }
    }

    [Theory]
    [InlineData(110, 165, false)]
    [InlineData(111, 60, true)]
    [InlineData(112, 1, true)]
    [InlineData(113, 206, true)]
    public async Task EveryKindOfEffectComesWithWhatCutsIt(sbyte kind, short id, bool isCut)
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        player.send(LOAD_IMAGE_DATA_PART_CHAR, w =>
        {
            w.writeByte(kind);
            w.writeShort(id);
        });
        var r = await player.answer(LOAD_IMAGE_DATA_PART_CHAR);
        Assert.Equal((kind, id), (r.readByte(), r.readShort()));
        Assert.NotEmpty(r.readBytes(r.readInt())!);
        // What is left after the counted bytes is the part that cuts the picture; a kind without
        // one ends there.
        Assert.Equal(isCut, r.available() > 0);
    }

    [Fact]
    public async Task AutoPlayIsTakenBackFromTheVillage()
    {
        using var player = await WirePlayer.enter(server, "bahiepsi");
        player.send(AUTO_RETURN, w =>
        {
            w.writeShort(Fields);
            w.writeByte(1);
            w.writeShort(240);
            w.writeShort(300);
        });
        var r = await player.answer(CHANGE_MAP);
        // The request is in units and the answer in tiles: 240 / 24 = 10, and 300 / 24 = 12.5 is
        // cut to 12.
        Assert.Equal((Fields, 10, 12), (r.readShort(), r.readShort(), r.readShort()));
    }
}
