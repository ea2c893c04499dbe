/*
 * Lets a player's buffs grow old and checks when they leave vecBuff. Skill buffs are aged through
 * GameCanvas.timeNow and granted ones through machine.clock. age raises gameTick before each
 * updateBuffs, because the tick also decides when a buff is removed.
 */
namespace Vardeen.Game.Tests.Actors;

public sealed class BuffTests : WorldTests
{
    [Theory]
    [InlineData(MainBuff.BUFF_KIEM_1)]
    [InlineData(MainBuff.BUFF_HEAD)]
    [InlineData(MainBuff.BUFF_CRAZY)]
    public void ASkillsBuffEndsAtTheNextTenthStep(int type)
    {
        GameCanvas.gameTick = 10;
        player.effects.addBuff(type, 100, 1);
        GameCanvas.timeNow += 101;
        // The time is already over, but nine steps lead from tick 10 to 19. The tenth reaches 20
        // and removes the buff.
        age(9);
        Assert.Equal(1, player.effects.vecBuff.size());
        age(1);
        Assert.Equal(0, player.effects.vecBuff.size());
    }

    [Fact]
    public void AGrantedBuffIsRenewedAndEndsWithItsSeconds()
    {
        player.effects.addnewBuff(MainBuff.EFF_BUFF_GOLD, 1);
        player.effects.addnewBuff(MainBuff.EFF_BUFF_GOLD, 3);
        // This is past the first grant's second but within the 3 of the renewal.
        machine.clock.utcMillis += 2900;
        age(1);
        Assert.Equal(1, player.effects.vecBuff.size());
        machine.clock.utcMillis += 101;
        age(1);
        Assert.Equal(0, player.effects.vecBuff.size());
    }

    [Fact]
    public void BonusesCountFromTheNextStep()
    {
        player.effects.addBuff(MainBuff.BUFF_PS_1, 100, 0);
        var buff = MainBuff.getBuff(MainBuff.BUFF_PS_1, 0)!;
        buff.minfotam = [new MainInfoItem(1, 5)];
        Assert.Null(buff.minfo);
        age(1);
        // The step moves the bonuses from minfotam to minfo and leaves minfotam null.
        Assert.Equal((1, null), (buff.minfo!.Length, buff.minfotam));
    }

    private void age(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            GameCanvas.gameTick++;
            player.effects.updateBuffs();
        }
    }
}
