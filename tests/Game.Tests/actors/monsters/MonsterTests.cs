/*
 * Runs monsters of different kinds through walking, attacking, dying and returning.
 * TestMonsters.create makes one at a known place, a test sets what the server would have told it,
 * and live then moves the clock and the monster together. Most checks read the monster's position
 * and action afterwards; others look at the effects it left or at the quads it was painted with.
 */
namespace Vardeen.Game.Tests.Actors.Monsters;

public class MonsterTests : ActorTests
{
    private const int LongWalk = 300, SecondsDead = 2;

    /// <summary>
    /// The movement type decides the class, and types without a case of their own, such as 11 and
    /// -1, become walkers. The box is the exception where the id counts too: with the id SacredFire
    /// the same type gives a Monsterplus.
    /// </summary>
    [Theory]
    [InlineData(MainMonster.MONSTER_MOVE_012, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_MOVE_01, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_MOVE_0102, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_MOVE_FLY_012, typeof(MonsterFly), true)]
    [InlineData(MainMonster.MONSTER_MOVE_WATER, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_MOVE_FLY_0102, typeof(MonsterFly), true)]
    [InlineData(MainMonster.MONSTER_SEN_CHUA, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_QUEST, typeof(MonsterQuest), false)]
    [InlineData(MainMonster.MONSTER_BO_CHUA, typeof(MonsterFly), true)]
    [InlineData(MainMonster.MONSTER_BACH_TUOC_TRANG, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_MOVE_FLY_012_SLOW, typeof(MonsterFly), true)]
    [InlineData(11, typeof(MonsterWalk), true)]
    [InlineData(MainMonster.MONSTER_HOUSE, typeof(MonsterWalk), false)]
    [InlineData(MainMonster.MONSTER_BOX, typeof(MonsterBox), false)]
    [InlineData(MainMonster.MONSTER_BOX, typeof(Monsterplus), false, Monsterplus.SacredFire)]
    [InlineData(MainMonster.MONSTER_GATE, typeof(MonsterWalk), false)]
    [InlineData(MainMonster.MONSTER_WALK_CAN_NOT_MOVE, typeof(MonsterWalk), false)]
    [InlineData(MainMonster.MONSTER_PAINT_BY_EFFECT_AUTO, typeof(MonsterWalk), false)]
    [InlineData(MainMonster.MONSTER_FLY_CAN_NOT_MOVE, typeof(MonsterFly), false)]
    [InlineData(-1, typeof(MonsterWalk), true)]
    public void EveryKindStrollsOrStandsThenFallsAndComesBack(int typeMove, Type kind, bool isStrolling, int id = 3)
    {
        var monster = TestMonsters.create(typeMove, id);
        Assert.IsType(kind, monster);
        var farthest = 0;
        // Strolling is random, so the greatest distance from the anchor over 300 steps is kept
        // instead of the last one.
        live(monster, LongWalk, () => farthest = Math.Max(farthest, MainObject.getDistance(monster.x, monster.y, monster.xAnchor, monster.yAnchor)));
        Assert.Equal(isStrolling, farthest > 0);
        Assert.InRange(farthest, 0, 90);

        monster.timeReveice = SecondsDead;
        monster.health.tell(0);
        // 20 steps are 660 ms, well within the two seconds it stays dead.
        live(monster, 20);
        Assert.Equal(MainObject.AC_DIE, monster.Action);
        // Another 120 steps are 3960 ms, enough for it to return with full health.
        live(monster, 120);
        Assert.Equal((TestMonsters.Health, false), (monster.hp, monster.isDie));
        Assert.NotEqual(MainObject.AC_DIE, monster.Action);
    }

    /// <summary>
    /// With time 5 the speed is halved on each step by rounding down: 5, 2, 1, 0 covers 8 pixels,
    /// but -5, -3, -2, -1, -1 goes on to -12. With time 20 it fades more slowly: 4, 4, 3, 3, 2. The
    /// hop lifts the body twice, the second time lower, before it lies at 0.
    /// </summary>
    [Theory]
    [InlineData(-5, 0, 5, 0, new[] { -5, -8, -10, -11, -12 }, new[] { 0, 0, 0, 0, 0 })]
    [InlineData(5, 0, 5, 0, new[] { 5, 7, 8, 8, 8 }, new[] { 0, 0, 0, 0, 0 })]
    [InlineData(4, 0, 20, 6, new[] { 4, 8, 11, 14, 16 }, new[] { 3, 4, 1, 2, 0 })]
    public void TheKilledFlyAway(int dx, int dy, int time, int hop, int[] places, int[] heights)
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012);
        monster.startDeadFly(dx, dy, time, hop);
        for (var i = 0; i < places.Length; i++)
        {
            live(monster, 1);
            Assert.Equal((places[i], heights[i]), (monster.x - 100, monster.death.height));
        }
    }

    /// <summary>
    /// The 60 by 150 picture is cut differently by kind. Kind 7 has five rows of 30, and the hurt
    /// cell is the last, at 4 * 30 = 120. Kind 104 has two columns and three rows, and its hurt
    /// cell is the middle one on the right, at (30, 50). A gate uses the whole picture, and the
    /// cart of kind 127 keeps its first cell when hurt.
    /// </summary>
    [Theory]
    [InlineData(7, MainMonster.MONSTER_MOVE_012, 60, 30, 0, 120)]
    [InlineData(104, MainMonster.MONSTER_MOVE_012, 30, 50, 30, 50)]
    [InlineData(104, MainMonster.MONSTER_MOVE_FLY_012, 30, 50, 30, 50)]
    [InlineData(95, MainMonster.MONSTER_GATE, 60, 150, 0, 0)]
    [InlineData(127, MainMonster.MONSTER_VANTIEU, 20, 30, 0, 0)]
    public void TheHurtShowTheirCellOfThePicture(int kind, int typeMove, int width, int height, int left, int top)
    {
        mGraphics.zoomLevel = 1;
        MainMonster.HashImageMonster.put(kind, new MainImage { img = mImage.createImage(ArrayCast.cast(TestPictures.picture(60, 150))) });
        var monster = TestMonsters.create(typeMove, kind);
        monster.paint(g);
        var first = quads()[0].a;
        // The quads pile up from one painting to the next, so without this the first one would
        // still be the unhurt picture.
        machine.screen.quads.Clear();
        Assert.Equal((width, height), (monster.wOne, monster.hOne));

        monster.Action = MainObject.AC_HIT;
        monster.paint(g);
        var hurt = quads()[0].a;
        // Texture coordinates are fractions of the texture. Their difference times 2048 gives
        // pixels, and it no longer depends on where the picture lies in the texture.
        Assert.Equal((left, top), ((int)MathF.Round((hurt.u - first.u) * 2048), (int)MathF.Round((hurt.v - first.v) * 2048)));
    }

    [Fact]
    public void TheDeadAreNotLedOn()
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012);
        (monster.isServerControl, monster.isMove, monster.toX) = (true, true, 200);
        monster.health.tell(0);
        live(monster, 20);
        Assert.Equal((true, MainObject.AC_DIE), (monster.isDie, monster.Action));
        // The server's target is 100 pixels away, yet the dying monster may drift by 3 at most.
        Assert.InRange(monster.x, 100, 103);
    }

    [Fact]
    public void AKilledHouseCollapsesInPlace()
    {
        var house = TestMonsters.create(MainMonster.MONSTER_HOUSE);
        house.health.tell(0);
        house.coutEff = 100;
        // The same call throws other monsters back; the house must keep its place.
        house.startDeadFly(20, 20, 5, 18);
        live(house, 69);
        Assert.Equal((100, 70, false), (house.x, house.y, house.isRemove));
        // The collapse lasts exactly 70 steps: after 69 the house is still there.
        live(house, 1);
        Assert.True(house.isRemove);
        Assert.Contains(36, endEffects());
    }

    /// <summary>
    /// The reach depends on the movement type, and a tolerance of 4 allows for the length of a
    /// step.
    /// </summary>
    [Theory]
    [InlineData(MainMonster.MONSTER_MOVE_012, 50)]
    [InlineData(MainMonster.MONSTER_SEN_CHUA, 80)]
    [InlineData(MainMonster.MONSTER_MOVE_FLY_012, 50)]
    public void AMonsterStopsWithinReachOfItsTarget(int typeMove, int reach)
    {
        var monster = TestMonsters.create(typeMove, x: 30);
        var target = characterAt(8, 2);
        GameScreen.addPlayer(target);
        (monster.IDAttack, monster.isRunAttack) = (target.ID, true);
        // The monster doesn't move at once, so standing at its anchor counts as not yet started.
        // After that, the run ends when it stops walking.
        live(monster, 60, isGoingOn: () => monster.x == monster.xAnchor || monster.Action == MainObject.AC_MOVE);
        Assert.InRange(MainObject.getDistance(monster.x, monster.y, target.x, target.y), reach - 4, reach + 4);
        Assert.Equal(MainObject.DIR_RIGHT, monster.Direction);

        GameScreen.Vecplayers.removeElement(target);
        // With its target gone from the world it has to give up the chase by itself.
        live(monster, 40);
        Assert.False(monster.isRunAttack);
    }

    [Fact]
    public void AnAnnouncedStrikeHitsOnceInReach()
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012, x: 30);
        var target = characterAt(8, 2);
        GameScreen.addPlayer(target);
        monster.attack.begin(new mVector<Object_Effect_Skill>([new Object_Effect_Skill((short)target.ID, MainObject.CAT_PLAYER, new Monster_Skill(0))]));
        var steps = 0;
        // The walk ends on the very step on which the strike begins, so the distance and the
        // effects are those of that moment.
        live(monster, 80, () => steps += monster.Action == MainObject.AC_MOVE ? 1 : 0, () => monster.Action != MainObject.AC_FIRE);
        Assert.Equal(MainObject.AC_FIRE, monster.Action);
        Assert.InRange(MainObject.getDistance(monster.x, monster.y, target.x, target.y), 30, 42);
        // Effects are kept in two lists; their sum shows that the strike was cast once.
        Assert.Equal(1, EffectManager.hiEffects.size() + EffectManager.lowEffects.size());
        live(monster, 7);
        Assert.NotEqual(MainObject.AC_FIRE, monster.Action);
    }

    /// <summary>
    /// A target 60 pixels ahead is followed at the cart's own speed. At 80 it counts as behind and
    /// gets one more, 4 + 1 = 5, until it has caught up.
    /// </summary>
    [Theory]
    [InlineData(127, 4)]
    [InlineData(177, 4)]
    public void AnEscortedCartFollowsTheServerAndHurriesWhenBehind(int kind, int speed)
    {
        var cart = TestMonsters.create(MainMonster.MONSTER_VANTIEU, kind, 30);
        cart.setspeedVantieu(speed);
        (cart.isServerControl, cart.isMove, cart.toX) = (true, true, 90);
        var fastest = 0;
        live(cart, 8, () => fastest = Math.Max(fastest, cart.vMax));
        Assert.Equal(speed, fastest);
        cart.toX = cart.x + 80;
        live(cart, 40, () => fastest = Math.Max(fastest, cart.vMax));
        Assert.Equal(speed + 1, fastest);
        // It may overshoot or fall short by about one step.
        Assert.InRange(cart.toX - cart.x, -speed, speed + 1);
    }

    /// <summary>
    /// Digging leads to Buried by itself, leaving one effect behind. Only surface brings the
    /// monster up, at the place it is given.
    /// </summary>
    [Fact]
    public void ABurrowingMonsterIsGoneUntilItSurfaces()
    {
        var monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012, 103);
        (monster.isServerControl, monster.isMove, monster.toX, monster.StepMovebocap) = (true, true, 130, MainMonster.Digging);
        live(monster, 20);
        Assert.Equal(MainMonster.Buried, monster.StepMovebocap);
        Assert.Equal([54], endEffects());
        monster.surface(60, 60);
        Assert.Equal((60, 60, MainMonster.OnTheGround), (monster.x, monster.y, monster.StepMovebocap));
    }

    /// <summary>
    /// Lets the monster live for some steps of 33 ms. The look is taken after each update;
    /// isGoingOn is asked before each step, and without one all the steps are run.
    /// </summary>
    private void live(MainMonster monster, int steps, Action? look = null, Func<bool>? isGoingOn = null)
    {
        for (var i = 0; i < steps && isGoingOn?.Invoke() != false; i++)
        {
            GameCanvas.gameTick++;
            machine.clock.utcMillis += 33;
            // The game's own time is set before the update, so that what is timed by either clock
            // sees the same moment.
            GameCanvas.timeNow = machine.clock.utcMillis;
            monster.update();
            look?.Invoke();
        }
    }
}
