/*
 * Follows fights by the messages that reach a bare connection. The server's state is arranged
 * inside inTurn, with luck and health set so that the outcome is certain, and then the player
 * strikes and awaits the answers. A filter given to answer picks the message of the right fighter,
 * and the message is then read from its start again, id included.
 */
using Vardeen.PracticeServer.Monsters;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A fight on the practice server, told from what arrives.</summary>
public sealed class FightServerTests : WireTests
{
    [Fact]
    public async Task AnotherPlayerFightsBackAndBothCanFallAndRise()
    {
        server.haste = 50;
        using var player = await WirePlayer.enter(server, "nguoimoi");
        await player.answer(MONSTER_SKILL_INFO);
        var (own, bot) = (0, 0);
        server.inTurn(() =>
        {
            var visitor = server.online[0].visitor!;
            var rival = visitor.zone.bots[0];
            (own, bot) = (visitor.character.id, rival.id);
            (visitor.character.x, visitor.character.y) = (rival.x, rival.y);
            // Leaves one point of health, so the rival's first blow back is deadly.
            visitor.character.life.suffer(visitor.character.life.health - 1);
            rival.luck = 4;
        });
        player.send(PK, w => w.writeByte(0));
        // The pattern matches whatever arrives and only gives the answer a name, so that two reads
        // fit into one comparison; they run from left to right.
        Assert.Equal((own, 0), await player.answer(PK) is var side ? (side.readShort(), side.readByte()) : default);
        player.send(FIRE_PK, w =>
        {
            w.writeByte(0);
            w.writeByte(1);
            w.writeShort(bot);
        });
        await player.answer(FIRE_PK, r => r.readShort() == own);
        await player.answer(FIRE_PK, r => r.readShort() == bot);
        // The fallen comes first, then who felled him.
        Assert.Equal((own, bot), await player.answer(DIE_PLAYER) is var death ? (death.readShort(), death.readShort()) : default);

        player.send(GO_HOME, w => w.writeByte(1));
        await player.answer(USE_POTION);
        var sheet = await player.answer(MAIN_CHAR_INFO, r => r.readShort() == own);
        sheet.readShort();
        sheet.readUTF();
        // After the id and the name come two numbers that are equal only when the character has
        // risen with full health.
        Assert.Equal(sheet.readLong(), sheet.readLong());
    }

    /// <summary>They answer each blow, and would win every duel by their strongest alone.</summary>
    [Fact]
    public void TheStrongAttacksOfOtherPlayersRest()
    {
        var bot = server.world.bots.First(static bot => bot.level > 20);
        // The time stands still at 0, so an attack once used never finishes its rest, and a
        // hundred tries may bring each only once. Skill 0 is left out because it may repeat.
        var used = Enumerable.Range(0, 100).Select(_ => bot.someSkill(server.world, now: 0)).Where(static skill => skill != 0).ToList();
        Assert.NotEmpty(used);
        Assert.Distinct(used);
    }

    [Fact]
    public async Task AMonsterStrikesBackUntilItFallsAndItsKillerLearns()
    {
        using var player = await WirePlayer.enter(server, "nguoimoi");
        await player.answer(MONSTER_SKILL_INFO);
        Monster monster = null!;
        var id = 0;
        server.inTurn(() =>
        {
            var visitor = server.online[0].visitor!;
            (visitor.character.luck, id) = (4, visitor.character.id);
            // The monster is made for this visitor and kept, so the test can compare the messages
            // with the server's own numbers.
            monster = MonsterFeature.come(visitor, 16, isChallenge: false);
        });
        strike();
        var r = await player.answer(FIRE_MONSTER, r => r.readShort() == id);
        // Its skill, and how many it hits.
        Assert.Equal((id, 0, 1), (r.readShort(), r.readByte(), r.readByte()));
        Assert.Equal(monster.id, r.readShort());
        // The wound and the health left add up to the full health, as 40 and 260 would for 300, so
        // this has to be the first blow.
        Assert.Equal(monster.kind.health, r.readLong() + r.readLong());
        Assert.Equal(1, (await player.answer(MONSTER_FIRE)).readByte());

        // Waits for the answer to each blow before looking again, so no blow is sent at a monster
        // that the last one felled.
        while (!monster.isDown)
        {
            strike();
            await player.answer(FIRE_MONSTER, r => r.readShort() == id);
        }

        await player.answer(DIE_MONSTER, r => r.readShort() == id && r.readShort() == monster.id);
        await player.answer(ITEM_DROP);
        await player.answer(SET_EXP);
        await player.answer(LEVEL_UP);

        void strike() => player.send(FIRE_MONSTER, w =>
        {
            w.writeByte(0);
            w.writeByte(1);
            w.writeShort(monster.id);
        });
    }
}
