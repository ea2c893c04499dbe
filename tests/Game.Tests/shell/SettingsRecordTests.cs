/*
 * Checks how auto-play and touch settings are read from byte records, written back and described.
 * An auto-play record here is eight fixed bytes, one flag for each buff and seven bytes of tail.
 * The constructor gives the class three buffs, and the tests vary the record's length against
 * that.
 */
namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class SettingsRecordTests
{
    private static readonly sbyte[] fixedPart = [1, 30, 40, 1, -1, 1, 2, 1];
    /// <summary>
    /// The only -2 stands fifth, and it is the attack range; the tests use it to see whether the
    /// tail was found.
    /// </summary>
    private static readonly sbyte[] tail = [-1, 0, 1, -1, -2, 1, 1];

    public SettingsRecordTests()
    {
        TestMachine.install();
        Player.fight.turnOn();
        Player.atkRange = 9;
        MsgDialog.MaxSkillBuff = 3;
        MsgDialog.Autobuff = [[0, 0, 0], [1, 0, 1], [2, 0, 2]];
    }

    [Fact]
    public void AutoPlayComesBackAsItWasSaved()
    {
        sbyte[] record = [.. fixedPart, 1, 0, 1, .. tail];
        MainRMS.setLoadAuto(record);
        Assert.Equal(record, MainRMS.encodeAuto());
        Assert.Equal(-2, Player.atkRange);
    }

    // Saved by a class with so many buffs, read by one with three; without a number it is an old, short record.
    [Theory]
    [InlineData(5, "1 0 1", -1, -2)]
    [InlineData(3, "1 0 1", -1, -2)]
    [InlineData(null, "1 0 0", 1, 9)]
    public void TheRecordOfAnotherClassKeepsItsTail(int? saved, string flags, int autoFire, int range)
    {
        // With five flags the record has 20 bytes, and 20 - 8 - 7 leaves five. Taking only three
        // would start the tail two bytes early and read 1 as the range instead of -2. The short
        // record has no tail, so the range keeps the 9 from the constructor.
        sbyte[] buffs = [1, 0, 1, 1, 1];
        sbyte[] record = saved is { } count ? [.. fixedPart, .. buffs[..count], .. tail] : [.. fixedPart, 1, 0];
        MainRMS.setLoadAuto(record);
        Assert.Equal(flags, string.Join(' ', MsgDialog.Autobuff.Select(buff => buff[1])));
        Assert.Equal((autoFire, range), (Player.isAutoFire, Player.atkRange));
    }

    [Fact]
    public void ACutRecordChangesNothing()
    {
        var before = MainRMS.encodeAuto();
        // Seven bytes are one too few for the fixed part.
        MainRMS.setLoadAuto(fixedPart[..^1]);
        Assert.Equal(before, MainRMS.encodeAuto());
    }

    [Fact]
    public void TheSummaryNamesEveryChoiceEvenOneOutsideItsList()
    {
        T.autoFire = "Auto";
        T.autoHP = "Potions";
        T.autoItem = "Loot";
        T.autoBuff = "Buffs";
        T.mAuto = ["HP below ", "MP below"];
        T.mAutoItem = ["Items: ", "Potions: ", "Equipment: "];
        T.mValueAutoItem = [["all", "none"], ["all", "HP", "MP", "none"], ["yes", "no"]];
        // The 30 and 40 of the fixed part come back as the two percentages.
        MainRMS.setLoadAuto([.. fixedPart, 0, 0, 0, .. tail]);
        Assert.Equal(
            "Auto\n  Potions\n  +HP below 30%\n  +MP below 40%\nLoot\n  +Items: none\n  +Potions: MP\n  +Equipment: yes\nBuffs",
            MainRMS.describeAuto(hasLoot: true, buffs: 3));
    }

    [Fact]
    public void ATouchRecordOfOneByteLeavesTheOtherSetting()
    {
        PaintInfoGameScreen.isShowInfoAuto = true;
        // The missing second byte must not be taken for a zero, so the setting made above stays
        // true.
        MainRMS.setLoadRMS(KeptRecords.TOUCH, [1]);
        Assert.Equal((true, true), (PaintInfoGameScreen.isLevelPoint, PaintInfoGameScreen.isShowInfoAuto));
        MainRMS.setLoadRMS(KeptRecords.TOUCH, [0, 0]);
        // A desktop keeps its control style.
        Assert.Equal((true, false), (PaintInfoGameScreen.isLevelPoint, PaintInfoGameScreen.isShowInfoAuto));
    }
}
