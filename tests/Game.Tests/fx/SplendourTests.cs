/*
 * Tests effects whose state follows from the time and not from the number of updates. Skills are
 * cast by family through the local cast, then the clock is moved by whole lives at once and the
 * layer of EffectManager is updated or painted. Weather, the aura and the burning house are set up
 * in their own tests and checked before and after their time is up. Whether something was painted
 * is read from the quads that the machine's screen has gathered, so these are cleared before a
 * painting.
 */
namespace Vardeen.Game.Tests.Fx;

/// <summary>Sights that go by the clock: great skills, weather, auras and what belongs to houses.</summary>
public sealed class SplendourTests : WorldTests
{
    private const int TickMillis = 50;

    private readonly mGraphics g = new();

    public SplendourTests()
    {
        Package.install(machine);
        LoadMapScreen.isNextMap = true;
        setMap(20, 20);
        (GameCanvas.w, GameCanvas.h) = (480, 320);
        (GameCanvas.hw, GameCanvas.hh) = (240, 160);
    }

    /// <summary>
    /// Family, class or form, skill, and life in ticks of 50 ms: 40 ticks are 2000 ms.
    /// </summary>
    public static TheoryData<string, int, int, int> lives => new()
    {
        { "class", ClassDefinitions.HOA_SU, 6, 40 },
        { "class", ClassDefinitions.HOA_SU, 7, 48 },
        { "class", ClassDefinitions.HOA_SU, 25, 48 },
        { "class", ClassDefinitions.THUONG_SI, -3, 26 },
        { "job", 0, 1, 160 },
        { "job", 0, 2, 28 },
        { "job", 5, 2, 40 },
        { "form", MainObject.PREMIUM_HENSHIN_SELVANE, 8, 18 },
        { "form", MainObject.PREMIUM_HENSHIN_TORVIK, 19, 28 },
        { "form", MainObject.PREMIUM_HENSHIN_HOA_KY, 5, 20 },
    };

    [Theory]
    [MemberData(nameof(lives))]
    public void ASkillLivesForItsTicksWhateverTheFrameRate(string family, int which, int skill, int ticks)
    {
        cast(family, which, skill);
        Assert.Equal(1, EffectManager.hiEffects.size());
        // One millisecond before the end, 1999 of 2000 for 40 ticks, the skill must still be
        // there; the next one removes it. A single update covers the whole life, so counting
        // updates would fail here.
        machine.clock.utcMillis += ticks * TickMillis - 1;
        EffectManager.hiEffects.updateAll();
        Assert.Equal(1, EffectManager.hiEffects.size());
        machine.clock.utcMillis += 1;
        EffectManager.hiEffects.updateAll();
        Assert.Equal(0, EffectManager.hiEffects.size());
    }

    [Fact]
    public void EverySkillIsPaintedToItsEndAndAllocatesNothing()
    {
        // The sheets are loaded up front, so that loading doesn't fall into the measured painting.
        SkillSheets.load();
        for (var skill = 0; skill < 23; skill++)
        {
            cast("class", ClassDefinitions.HOA_SU, skill);
            cast("class", ClassDefinitions.THUONG_SI, skill);
            cast("form", MainObject.PREMIUM_HENSHIN_TORVIK, skill);
        }

        for (var clazz = 0; clazz < ClassDefinitions.CLASS_COUNT; clazz++)
        {
            cast("job", clazz, 1);
            cast("job", clazz, 2);
        }

        var count = EffectManager.hiEffects.size();
        // Two paintings, at the start and 600 ms later, let whatever is made on first use be made
        // before the measuring. The measured one repeats the second at the same time.
        paint();
        machine.clock.utcMillis += 12 * TickMillis;
        paint();
        var before = GC.GetAllocatedBytesForCurrentThread();
        paint();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        // 160 ticks are the longest life in the table above. Nothing is updated meanwhile, so
        // effects are also painted past their end, and the single update afterwards must remove
        // them all.
        for (var i = 0; i < 160; i++)
        {
            machine.clock.utcMillis += TickMillis;
            paint();
        }

        EffectManager.hiEffects.updateAll();
        // Guards against a run that passes because hardly any effects were created.
        Assert.True(count > 80);
        Assert.Equal(0, EffectManager.hiEffects.size());
        Assert.DoesNotContain(machine.log.lines, static line => line.StartsWith("error"));
    }

    [Theory]
    [InlineData(AnimateEffect.RAIN, -4, 384)]
    [InlineData(AnimateEffect.FALLING_LEAVES, -1, 32)]
    [InlineData(AnimateEffect.SNOW, 70, 70)]
    [InlineData(AnimateEffect.SNOW, 30_000, 192)]
    [InlineData(AnimateEffect.FALLING_FLOWER, -2, 128)]
    [InlineData(AnimateEffect.RAIN, 0, 10)]
    [InlineData(AnimateEffect.THIEN_THACH, -4, 0)]
    public void WeatherFallsUntilItsTimeIsUpAndThenRunsOut(sbyte type, int density, int particles)
    {
        GameScreen.AddEffWeather(type, true, density, 60);
        var weather = GameScreen.vecWeather.elementAt(0)!;
        // A positive density is the number of particles, but 30,000 is held to 192. Zero gives 10,
        // and for a negative one the number depends on the kind as well, which may have none.
        Assert.Equal(particles, weather.list.size());
        for (var i = 0; i < 400; i++)
        {
            // While the time isn't up, particles that have fallen are replaced, so the number
            // stays the same after 400 updates.
            weather.update();
        }

        Assert.Equal(particles, weather.list.size());
        weather.paint(g);
        // The weather was set for 60 seconds, and this goes one second past them.
        GameCanvas.timeNow += 61_000;
        // An empty list alone isn't the end, since a kind without particles starts with one;
        // isStop must follow too.
        for (var i = 0; i < 4000 && (weather.list.size() > 0 || !weather.isStop); i++)
        {
            weather.update();
        }

        Assert.True(weather.isStop);
        Assert.Equal(0, weather.list.size());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(180, false)]
    [InlineData(310, true)]
    [InlineData(990, true)]
    [InlineData(1000, false)]
    public void AnAuraShowsWhileItsOwnerStands(int millis, bool isSeen)
    {
        player.effects.setPremiumAuraEffect(PremiumAuraEffect.ALTERNATE_EFFECT_ID, 1000);
        // The first painting shows nothing, and the time that the owner has stood counts from
        // here. The aura appears between 180 and 310 ms and is gone again at 1000, when its round
        // of 1000 ms starts over.
        Assert.False(isAuraPainted());
        machine.clock.utcMillis += millis;
        Assert.Equal(isSeen, isAuraPainted());
        // A single step of the owner hides the aura at once, at whatever point of the round it
        // was.
        player.x++;
        Assert.False(isAuraPainted());
    }

    [Fact]
    public void AHouseBurnsDownOnceItsHealthOrTheArenasTimeIsGone()
    {
        var house = TestMonsters.create(MainMonster.MONSTER_HOUSE, EffectMonster.mon_Tower1);
        EffectMonster.addEffectMonster(house);
        EffectMonster.addEffectMonster(house);
        EffectMonster.addEffectMonster(TestMonsters.create(0, id: 40));
        // Adding the house twice gives one overlay, and a monster of another kind gives none.
        Assert.Equal(1, EffectMonster.listEffectMonster.size());
        var overlay = EffectMonster.listEffectMonster.elementAt(0)!;

        // With -1 no arena is running, so the house stands however late it is.
        GameScreen.timeArena = -1;
        overlay.update();
        Assert.Equal((true, false), (overlay.isPaint, overlay.isPaintDie));
        // An arena that began 46 minutes ago is over. The first update lights the fire with the
        // house still painted, and the second takes the house away.
        GameScreen.timeArena = mSystem.currentTimeMillis() - 46 * 60_000;
        overlay.update();
        Assert.Equal((true, true), (overlay.isPaint, overlay.isPaintDie));
        overlay.update();
        Assert.Equal((false, true), (overlay.isPaint, overlay.isPaintDie));

        // Another arena begins, and one house falls in it.
        GameScreen.timeArena = mSystem.currentTimeMillis();
        overlay.update();
        Assert.Equal((true, false), (overlay.isPaint, overlay.isPaintDie));
        house.health.tell(0);
        overlay.update();
        Assert.True(overlay.isPaintDie);
    }

    /// <summary>
    /// The objects are handed on directly, so it doesn't matter that repeated casts use the ids 50
    /// and 51 again. The form is read from the caster's figure and must be set before the call; a
    /// family other than class and job is taken as a form.
    /// </summary>
    private void cast(string family, int which, int skill)
    {
        var caster = add(50, 100, 100);
        var target = add(51, 160, 120, MainObject.CAT_MONSTER);
        (caster.hOne, target.hOne) = (40, 30);
        var targets = new mVector<MainObject>([target, player]);
        switch (family)
        {
            case "class":
                GameScreen.addNewClassSkillEffect(caster, target, targets, which, skill);
                break;
            case "job":
                GameScreen.addJobSkillEffect(caster, target, which, skill);
                break;
            default:
                caster.figure.idImageHenshin = (short)which;
                GameScreen.addHoaKyHenshinSkillEffect(caster, target, targets, skill);
                break;
        }
    }

    private void paint()
    {
        machine.screen.quads.Clear();
        EffectManager.hiEffects.paintAll(g);
        g.reset();
    }

    private bool isAuraPainted()
    {
        g.reset();
        machine.screen.quads.Clear();
        player.effects.paintPremiumAuraEffect(g);
        g.reset();
        // The quads were cleared just before the aura was painted, so any that are there now
        // belong to it.
        return machine.screen.quads.Count > 0;
    }
}
