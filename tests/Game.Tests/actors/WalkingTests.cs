/*
 * Checks how actors get about on small maps drawn as strings, where '.' is free ground, '~' water
 * and '#' a wall. Most tests place an actor at the centre of a tile, give it a speed or a target,
 * run one move or a few updates, and compare position, speed and action. Tiles are 24 pixels wide,
 * so the centre of column 1 lies at 36.
 */
namespace Vardeen.Game.Tests.Actors;

public class WalkingTests : ActorTests
{
    /// <summary>
    /// Water slows a walker from 6 to 5 as soon as it lies ahead, but isWater and the sinking by 3
    /// come only when he stands in it. A flying mount ignores both, and a wall stops him.
    /// </summary>
    [Theory]
    [InlineData(6, 0, ".~~", 0, 5, true)]
    [InlineData(6, 0, "..~", 0, 5, false)]
    [InlineData(6, 1, ".~~", 0, 6, false)]
    [InlineData(6, 0, "..#", 0, 0, false)]
    [InlineData(-6, 0, "#..", 0, 0, false)]
    public void ThePlayerMeetsTheTileAhead(int vx, int fly, string row, int mount, int speed, bool isInWater)
    {
        setMap(row, "...");
        MountTemplate.Arr_Fly = [(sbyte)fly];
        MountTemplate.speed = [0];
        var player = playerAt(1, 0);
        player.typeMount = (sbyte)mount;
        // Eight pixels off the centre, the next step of 6 crosses the tile's edge: 36 + 8 + 6 =
        // 50, past 48.
        player.x += Math.Sign(vx) * 8;
        player.vx = vx;

        player.setMove(false);

        Assert.Equal((Math.Sign(vx) * speed, isInWater, isInWater ? 3 : 0), (player.vx, player.isWater, player.dyWater));
    }

    /// <summary>
    /// From y = 22 a step of 6 down would enter the wall. The walker turns left if that side is
    /// free, otherwise right, and stands still facing down if both are walled.
    /// </summary>
    [Theory]
    [InlineData("...", ".#.", 0, 6, -6, 0, MainObject.DIR_LEFT)]
    [InlineData("#..", ".#.", 0, 6, 6, 0, MainObject.DIR_RIGHT)]
    [InlineData("#.#", "###", 0, 6, 0, 0, MainObject.DIR_DOWN)]
    public void AWalkerSlidesAroundAnObstacleBelow(string above, string below, int vx, int vy, int newVx, int newVy, int direction)
    {
        setMap(above, below, "...");
        var walker = playerAt(1, 0);
        (walker.vx, walker.vy, walker.y, walker.Action) = (vx, vy, TILE - 2, MainObject.AC_MOVE);

        walker.setMove(true);

        Assert.Equal((newVx, newVy, direction), (walker.vx, walker.vy, walker.Direction));
        Assert.Equal(newVx == 0 ? MainObject.AC_STAND : MainObject.AC_MOVE, walker.Action);
    }

    [Fact]
    public void WhoStandsInAWallIsPutOnTheNearestFreePoint()
    {
        setMap("......", ".##...", "......");
        var stuck = playerAt(2, 1);
        stuck.setMove(false);
        // 84 is the centre of column 3. The tiles above and below are just as near, so this also
        // fixes which one is taken. The target moves along, or he would walk back.
        Assert.Equal((84, 36), (stuck.x, stuck.y));
        Assert.Equal((84, 36), (stuck.toX, stuck.toY));

        setMap("###", "###", "###");
        stuck = playerAt(1, 1);
        stuck.setMove(false);
        // Without a free point anywhere he stays where he is.
        Assert.Equal((36, 36), (stuck.x, stuck.y));
    }

    [Fact]
    public void ARemoteCharacterTriesTheOtherAxisThenWalksThrough()
    {
        var other = characterAt(1, 1);
        var stops = 0;
        for (var step = 0; step < 24; step++)
        {
            (other.vx, other.vy) = (6, 0);
            other.setMove(1, LoadMap.T_MAP_STAND);
            stops += other.vx == 0 ? 1 : 0;
        }

        Assert.Equal((10, 11, false), (stops, other.remoteWalk.timeFreeMove, other.remoteWalk.isDirMove));
    }

    [Fact]
    public void ARobberJumpsOverWalls()
    {
        setMap("..#...");
        var robber = characterAt(1, 0);
        (robber.iscuop, robber.vx, robber.toX) = (true, 20, 132);

        robber.Move_to_Focus_Person();

        // One call carries him from 36 to his target at 132, over the wall between 48 and 72.
        Assert.Equal((132, 0, MainObject.AC_STAND), (robber.x, robber.vx, robber.Action));
        Assert.Equal([35], endEffects());
    }

    [Fact]
    public void AMonsterStopsWithinAStepOfItsTarget()
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_FLY_012, x: 110);
        (monster.toX, monster.isMove, monster.isServerControl) = (100, true, true);
        for (var step = 0; step < 10; step++)
        {
            monster.update();
        }

        // It halts one pixel short: what is nearer than a step counts as reached.
        Assert.Equal((101, 0, MainObject.DIR_LEFT), (monster.x, monster.vx, monster.Direction));
    }

    /// <summary>
    /// The speed is a quarter of the way, cut toward zero: 60 / 4 = 15 and -30 / 4 = -7, and the
    /// item is gone on the fourth step. Without any distance it still gets a speed of 1 and lasts
    /// one step.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 1, 1)]
    [InlineData(60, -30, 15, -7, 4)]
    public void AnItemFliesToItsPicker(int dx, int dy, int vx, int vy, int steps)
    {
        var item = new Item_Drop(3, MainObject.CAT_POTION, "", 0, 0, 1, 0) { x = 100, y = 100 };
        item.flyTo(new MainObject(4, MainObject.CAT_PLAYER, "", 100 + dx, 100 + dy));
        Assert.Equal((vx, vy), (item.vx, item.vy));
        for (var step = 1; step <= steps; step++)
        {
            item.update();
            Assert.Equal(step == steps, item.isRemove);
        }
    }

    [Fact]
    public void StrollersLookLeftOrRight()
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012);
        // The choice is random, so it is repeated, starting from each of the four directions in
        // turn.
        for (var i = 0; i < 200; i++)
        {
            monster.Direction = i % 4;
            monster.setSpeedInDirection(4);
            Assert.True(monster.Direction is MainObject.DIR_LEFT or MainObject.DIR_RIGHT);
            Assert.True(Math.Abs(monster.vx) <= 4 && Math.Abs(monster.vy) <= 4);
        }
    }

    [Fact]
    public void WhoIsOutOfSightIsPutWhereTheServerHasIt()
    {
        var other = new Other_Players(7, MainObject.CAT_PLAYER, "", 5000, 5000) { toX = 6000, toY = 5000 };
        other.update();
        Assert.Equal((6000, 5000), (other.x, other.y));
    }

    private static Player playerAt(int column, int row) =>
        new(1, MainObject.CAT_PLAYER, "Thạch Sanh", column * TILE + TILE / 2, row * TILE + TILE / 2) { hp = 100, maxHp = 100 };
}
