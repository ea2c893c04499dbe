/*
 * Moves an actor on step by step and checks what becomes of its jump, statuses, eyes, effects and
 * mount. The clocks stand still unless a test sets them forward, so limits can be tried to the
 * millisecond. watch updates first and reads afterwards, so the first number in an expected row is
 * the state after one step.
 */
namespace Vardeen.Game.Tests.Actors;

public class ActorStepTests : ActorTests
{
    private readonly MainObject actor = new(7, MainObject.CAT_PLAYER, "", 100, 100) { hp = 100, maxHp = 100 };

    [Fact]
    public void AJumpRisesAndFallsInTwelveSteps()
    {
        actor.jum();
        // The jump is highest in step 5, and step 12 both lands it at 0 and clears isjum.
        Assert.Equal([10, 25, 45, 70, 72, 67, 60, 51, 40, 27, 12, 0], watch(12, () => actor.yjum));
        Assert.False(actor.isjum);
    }

    [Fact]
    public void AHitMakesTheFigureHop()
    {
        actor.dy = -5;
        Assert.Equal([5, 3, 0], watch(3, () => actor.dy));
    }

    [Fact]
    public void StatusesHoldTheActorUntilTheirTimeIsOver()
    {
        // The stun ends exactly now and still holds; it is over one millisecond later. isnoBoss84
        // is dropped although 999 ms are left.
        var now = machine.clock.utcMillis;
        (actor.statuses.isStun, actor.statuses.timeStun, actor.statuses.isnoBoss84, actor.statuses.timenoBoss84) = (true, now, true, now + 999);
        (actor.vx, actor.toX) = (5, 300);

        actor.update();
        // A stun also ends the walk: the speed is 0 and the target is the actor's own place.
        Assert.Equal((true, 0, actor.x, false), (actor.statuses.isStun, actor.vx, actor.toX, actor.statuses.isnoBoss84));
        Assert.False(actor.Canmove());

        machine.clock.utcMillis++;
        actor.update();
        Assert.True(actor.Canmove());
    }

    [Fact]
    public void IceBreaksWhenItsTimeIsOver()
    {
        (actor.statuses.isDongBang, actor.statuses.timeDongBang) = (true, machine.clock.utcMillis + 50);
        actor.update();
        var ice = actor.statuses.effAuto;
        actor.update();
        Assert.Equal(51, ice!.IDItem);
        // The second update has to keep the effect that the first one made, not start another.
        Assert.Same(ice, actor.statuses.effAuto);

        machine.clock.utcMillis += 51;
        actor.update();
        Assert.Null(actor.statuses.effAuto);
        Assert.Equal([15], endEffects());
    }

    [Fact]
    public void EyesBlinkForThreeSteps()
    {
        actor.figure.setInfo(0, 7, 0);
        actor.figure.endEye = 20;
        // Steps 19 to 23 are compared: eye is 0 in steps 20 to 22 and 15 on either side.
        Assert.Equal([15, 0, 0, 0, 15], watch(23, () => actor.figure.eye, actor.figure.updateEye)[18..]);

        actor.health.tell(9);
        actor.hpEffect = 10;
        Assert.Equal([3, 3], watch(2, () => actor.figure.eye, actor.figure.updateEye));
    }

    [Fact]
    public void APushEndsAtItsLine()
    {
        (actor.isMoveOut, actor.yMoveOut) = (true, 121);
        // The steps fit half of what is left, rounded down but at least 1: 21 gives 10, 11 gives
        // 5, 6 gives 3, then 1 three times.
        Assert.Equal([110, 115, 118, 119, 120, 121], watch(6, () => actor.y));
        Assert.False(actor.isMoveOut);
    }

    [Fact]
    public void ABuffIsRenewedNotDoubled()
    {
        actor.effects.addBuff(4, 1000, 2);
        GameCanvas.timeNow += 500;
        actor.effects.addBuff(4, 3000, 2);
        actor.effects.addBuff(4, 1000, 3);

        // The second call matches the first in id and last argument and renews it, with a new
        // length and beginning. The third differs in its last argument and stands beside it.
        Assert.Equal(2, actor.effects.vecBuff.size());
        Assert.Equal((3000, GameCanvas.timeNow), (actor.effects.vecBuff.elementAt(0)!.timeOff, actor.effects.vecBuff.elementAt(0)!.timeBegin));
    }

    [Fact]
    public void AnEffectReplacesOneOfItsIdOnTheSameSide()
    {
        actor.effects.addeffAuto(9, 0, 0, 0, 0, 0, 0);
        actor.effects.addEffAutoFromsv(9, 0, 0, 0, 0, 0, 0, [], 1, 0, 0, 0, 0);
        actor.effects.addEffAutoFromsv(9, 0, 0, 0, 0, 0, 0, [], 1, 0, 0, 0, 0);
        // Three additions of id 9 leave two effects, one in each list: the repeated call replaces
        // its forerunner.
        Assert.Equal((1, 1), (actor.effects.vecEffauto.size(), actor.effects.veclowEffauto.size()));
    }

    [Theory]
    [InlineData(99, true)]
    [InlineData(100, false)]
    [InlineData(0, false)]
    public void LowHealthWarnsTheLiving(long hp, bool isLow)
    {
        // The warning starts below a tenth of maxHp: 99 of 1000 warns, 100 doesn't, and 0 counts
        // as dead.
        actor.health.tell(hp);
        actor.maxHp = 1000;
        actor.updateoverHP_MP();
        Assert.Equal(isLow, actor.overHP);
    }

    [Fact]
    public void AMountCarriesItsRiderByFacingAndStep()
    {
        MountTemplate.speed = [3];
        // The numbers tell their own place in the table: 3 is entry 2 here, and 16 in DY_CHAR_MOVE
        // is entry 6. A wrong look-up shows in the result.
        MountTemplate.DY_CHAR_STAND = [[1, 2, 3, 4]];
        MountTemplate.DY_CHAR_MOVE = [[10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21]];
        MountTemplate.dx = [[0, 1, 2, 3, 4, 5, 6, 7]];
        MountTemplate.FRAME_MOVE_UP = [[12, 13, 14]];
        actor.typeMount = 0;
        (actor.frame, actor.Direction) = (1, MainObject.DIR_UP);
        actor.ride!.update();
        Assert.Equal((11, 4, 0, 3, 3), (actor.ride!.frameMount, actor.ride!.xMount, actor.ride!.yMount, actor.dyMount, actor.getVmount()));

        actor.Action = MainObject.AC_MOVE;
        Assert.Equal([(13, 16), (14, 18), (12, 17), (13, 16)], watch(4, () => (actor.ride!.frameMount, actor.dyMount), actor.ride!.update));

        // A mount that the server didn't describe.
        actor.typeMount = 5;
        // The tables have one row, so type 5 lies outside them and has to give zeros.
        actor.ride!.update();
        Assert.Equal((0, 0, 0), (actor.ride!.xMount, actor.dyMount, actor.getVmount()));
    }

    private T[] watch<T>(int steps, Func<T> value, Action? update = null)
    {
        update ??= actor.update;
        return [.. Enumerable.Range(0, steps).Select(_ =>
        {
            update();
            return value();
        })];
    }
}
