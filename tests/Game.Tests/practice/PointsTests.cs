namespace Vardeen.Game.Tests.Practice;

public sealed class PointsTests : PracticeTests
{
    [Fact]
    public void PointsThatAreSpentMakeTheCharacterStronger()
    {
        enterWorld("bahiepsi");
        var (free, health) = (Player.diemTiemNang, GameScreen.player.maxHp);
        GlobalService.gI().Add_Base_Skill_Point(0, 2, 2);
        play(() => Player.diemTiemNang == free - 2);
        Assert.True(GameScreen.player.maxHp > health);

        var level = Player.mCurentLvSkill[2];
        GlobalService.gI().Add_Base_Skill_Point(1, 2, 1);
        play(() => Player.mCurentLvSkill[2] == level + 1);
        GlobalService.gI().Add_Base_Skill_Point(1, 2, 30);
        play(() => GameCanvas.currentDialog != null);
        Assert.Equal(level + 1, Player.mCurentLvSkill[2]);
    }
}
