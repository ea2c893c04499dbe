/*
 * Sends buff, status and effect messages to a small map with the own player, a second player and
 * sometimes a monster, then looks at the lists and states they leave. Many results only appear or
 * expire while the game runs, so live advances the clock and updates the game screen in steps of
 * 33 ms. The effect list of EffectManager is shared by all actors, while buffs, statuses and
 * layered effects belong to the actor named in the message.
 */
namespace Vardeen.Game.Tests.Handlers;

/// <summary>What the server says of buffs, statuses and effects.</summary>
public class EffectMessageTests : HandlerTests
{
    private const short Me = 1, Other = 7, Wolf = 31;
    private const sbyte Person = MainObject.CAT_PLAYER, Monster = MainObject.CAT_MONSTER;

    /// <summary>
    /// The first byte of an effect message, which also decides how the time at its end is laid out.
    /// </summary>
    private const sbyte OnActor = 0, InLayers = 2;

    private readonly Player player;
    private readonly Other_Players other = new(Other, Person, "Sơn Tinh", 130, 100) { hp = 100, maxHp = 100 };

    public EffectMessageTests()
    {
        player = GameScreen.player = new Player(Me, Person, "Thạch Sanh", 100, 100) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(player);
        GameScreen.addPlayer(other);
        TestMap.setMap(20, 12);
        LoadMapScreen.isNextMap = true;
    }

    [Fact]
    public void TheOwnBuffTellsWhatItAddsAndThatOfOthersDoesNot()
    {
        const sbyte row = 1, column = 13, icon = 5;
        receive(Cmd_Message.BUFF, (sbyte)1, row, Me, column, 5000, Me, Person, icon, (sbyte)1, (sbyte)14, 250L);
        // For someone else the message ends with the target: no icon and no pairs of attribute and
        // value. The buff is still added, but its minfo stays null.
        receive(Cmd_Message.BUFF, (sbyte)1, row, Me, column, 5000, Other, Person);
        var own = MainBuff.getBuff(MainBuff.BUFF_2KIEM_1, 0)!;
        own.update();
        Assert.Equal((icon, 14, 250L), (own.idIcon, own.minfo![0].id, own.minfo[0].value));
        Assert.Null(Assert.Single(all(other.effects.vecBuff)).minfo);
    }

    /// <summary>
    /// Row 9 and row -1 lie outside the table, and column 60 lies beyond the end of row 1, which
    /// does exist. Such a buff is dropped instead of being looked up.
    /// </summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(-1, 0)]
    [InlineData(1, 60)]
    public void ABuffThatNoTableHasIsLeftOut(sbyte row, sbyte column)
    {
        receive(Cmd_Message.BUFF, (sbyte)0, row, Me, column, 5000, Me, Person, (sbyte)0, (sbyte)0);
        Assert.Equal(0, player.effects.vecBuff.size());
    }

    [Fact]
    public void AMonstersBuffIsALightAndNoBlow()
    {
        var wolf = TestMonsters.create(0, id: Wolf);
        var health = wolf.hp;
        receive(Cmd_Message.BUFF, (sbyte)0, (sbyte)4, Wolf, (sbyte)13, 5000, Wolf, Monster);
        Assert.Equal([EffectSkill.EFF_MON_BUFF], effects());
        // 60 steps are 1,980 ms, time enough for a blow to land if the buff were wrongly treated
        // as an attack.
        live(60);
        Assert.Equal((health, false), (wolf.hp, wolf.isDie));
    }

    [Fact]
    public void OneCloneAuraButAnyNumberOfBlessingsAndNoughtEndsThem()
    {
        // A second message of kind 1 adds no second aura, while each of kind 2 adds another
        // blessing.
        served(1, seconds: 10);
        served(1, seconds: 10);
        served(2, seconds: 10);
        served(2, seconds: 10);
        Assert.Equal([EffectSkill.EFF_NHANBAN_LV2, EffectSkill.EFF_BUFF_MO_BANGHOI, EffectSkill.EFF_BUFF_MO_BANGHOI], effects());
        // Zero seconds ends one effect of that kind. Of the three, one blessing is left after the
        // first pair; the next zero removes it, and the last finds nothing and does no harm.
        served(1, seconds: 0);
        served(2, seconds: 0);
        // The list is read after a step, when the ended effects have been taken out.
        live(1);
        Assert.Equal([EffectSkill.EFF_BUFF_MO_BANGHOI], effects());
        served(2, seconds: 0);
        served(2, seconds: 0);
        live(1);
        Assert.Empty(effects());
    }

    /// <summary>Its frames may never come.</summary>
    [Theory]
    [InlineData(InLayers, 1000, true)]
    [InlineData(InLayers, 0, false)]
    [InlineData(OnActor, 1000, true)]
    public void AnEffectWithoutFramesHoldsForItsTimeOnly(sbyte how, int lifetime, bool isHeld)
    {
        const sbyte holds = 1;
        // In layers, the hold flag comes first and the time is an int in milliseconds. On an
        // actor, the time is a short in seconds, so 1000 becomes 1, and the flag comes last.
        object[] time = how == InLayers ? [holds, lifetime] : [(sbyte)0, (short)(lifetime / 1000), holds];
        receive(Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF, [how, (short)0, (sbyte)0, (sbyte)0, (sbyte)77, Other, Person, .. time]);
        // 20 steps are 660 ms, within the 1000 of the timed cases; 40 steps are 1,320 ms, past it.
        live(20);
        Assert.Equal(isHeld, !other.Canmove());
        live(20);
        Assert.True(other.Canmove());
        // The timed effect must be gone from both lists by now. The one with lifetime 0 never held
        // anybody and is still there.
        Assert.Equal(isHeld, other.effects.vecDataSkillEff.size() + other.effects.vecEffauto.size() == 0);
    }

    /// <summary>A princess who is held on her way goes on, or her escort would wait for good.</summary>
    [Theory]
    [InlineData(MainMonster.MONSTER_MI_NUONG)]
    [InlineData(MainMonster.MONSTER_MOVE_012)]
    public void MonstersAreFreeAgainToo(int kind)
    {
        var held = TestMonsters.create(kind, id: Wolf);
        receive(Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF, InLayers, (short)0, (sbyte)0, (sbyte)0, (sbyte)77, Wolf, Monster, (sbyte)1, 1000);
        live(20);
        Assert.False(held.Canmove());
        live(20);
        Assert.True(held.Canmove());
    }

    /// <summary>
    /// Kinds 4 to 8 stop the target, either through isHeld or through isBinded, so the test accepts
    /// both. The other kinds must set neither.
    /// </summary>
    [Theory]
    [InlineData(4, true)]
    [InlineData(5, true)]
    [InlineData(6, true)]
    [InlineData(7, true)]
    [InlineData(8, true)]
    [InlineData(0, false)]
    [InlineData(10, false)]
    [InlineData(14, false)]
    public void AStatusHoldsForItsTime(sbyte kind, bool isHeld)
    {
        served(kind, seconds: 2);
        live(3);
        Assert.Equal(isHeld, other.statuses.isHeld() || other.statuses.isBinded);
        // The status lasts two seconds, so a jump of three ends it without running every step
        // between.
        machine.clock.utcMillis += 3000;
        live(3);
        Assert.False(other.statuses.isHeld() || other.statuses.isBinded);
    }

    [Fact]
    public void AStatusOfAMonsterIsNotThatOfThePlayerWithItsNumber()
    {
        // The wolf gets number 7, the same as the other player. Only the category in the message
        // tells them apart, so each must get its own status and its own effect.
        var wolf = TestMonsters.create(0, id: Other);
        receive(Cmd_Message.EFF_SERVER, (sbyte)6, Monster, Other, (short)9, (sbyte)0, (short)0);
        served(6, seconds: 2);
        live(1);
        Assert.Equal((true, true), (wolf.statuses.isHeld(), other.statuses.isHeld()));
        Assert.Equal(2, effects().Length);
    }

    /// <summary>
    /// All cases send a shake of 5, but only kinds 3 and 12 pass it on to the screen.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0)]
    [InlineData(3, 5)]
    [InlineData(12, 5)]
    [InlineData(14, 0)]
    public void OnlySomeShakeTheScreen(sbyte kind, int shake)
    {
        served(kind, seconds: 2, shake: 5);
        Assert.Equal(shake, LoadMap.timeVibrateScreen);
    }

    [Fact]
    public void AnEffectOnTheMapOpensTheTilesThatItAloneHadBlocked()
    {
        var map = GameCanvas.loadmap;
        // With 24 pixels to a tile, x 60 lies in column 2 and x 84 in column 3. Column 2 is
        // blocked by an NPC as well as by the effects, column 3 by the effects alone.
        map.setBlockNPC(60, 60, 1, 1);
        put(actor: 500);
        put(actor: 501);
        Assert.Equal(LoadMap.T_MAP_STAND, map.getTile(84, 60));
        // Column 3 stays shut while the second effect still stands on it. It opens with the last
        // one, and column 2 stays blocked for the NPC.
        end(500);
        Assert.Equal(LoadMap.T_MAP_STAND, map.getTile(84, 60));
        end(501);
        Assert.Equal((LoadMap.T_MAP_NORMAL, LoadMap.T_MAP_STAND), (map.getTile(84, 60), map.getTile(60, 60)));
        Assert.Equal(0, LoadMap.mItemMap.size());

        static void put(short actor) => receive(Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF,
            (sbyte)1, (short)0, (sbyte)3, (sbyte)1, (sbyte)60, (short)60, (short)60, (sbyte)1, (sbyte)0, actor, (short)0, Person);
        static void end(short actor) => receive(Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF, (sbyte)101, actor);
    }

    /// <summary>
    /// Each message names the other player. Move 17 sends the effect to the own player instead, and
    /// only with a lifetime above 0; with move 0 it stays on the other, whatever the lifetime. Id
    /// -93 enters neither list but becomes the premium aura.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1000, 1, 0)]
    [InlineData(1, 17, 1000, 0, 1)]
    [InlineData(1, 17, 0, 0, 0)]
    [InlineData(1, 0, 0, 1, 0)]
    [InlineData(1, 0, -1, 1, 0)]
    [InlineData(-93, 0, 1000, 0, 0)]
    public void AnEffectInLayersGoesToWhomItIsFor(sbyte id, sbyte move, int lifetime, int onOther, int onPlayer)
    {
        receive(Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF, (sbyte)2, (short)0, (sbyte)0, (sbyte)0, id, Other, Person, move, lifetime);
        Assert.Equal((onOther, onPlayer), (other.effects.vecDataSkillEff.size(), player.effects.vecDataSkillEff.size()));
        Assert.Equal(id < 0, other.effects.premiumAuraEffect != null);
    }

    /// <summary>
    /// The target is the other player, number 7. A seconds value of 0 ends an effect instead of
    /// starting one.
    /// </summary>
    private static void served(sbyte kind, short seconds, sbyte shake = 0) =>
        receive(Cmd_Message.EFF_SERVER, kind, Person, Other, seconds, shake, (short)0);

    private static int[] effects() =>
        [.. Enumerable.Range(0, EffectManager.hiEffects.size()).Select(static i => EffectManager.hiEffects.elementAt(i)!.typeEffect)];

    private static IEnumerable<T> all<T>(mVector<T> list) where T : class => Enumerable.Range(0, list.size()).Select(i => list.elementAt(i)!);

    /// <summary>
    /// The clock moves before each update, so the update already sees the new time.
    /// </summary>
    private void live(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            machine.clock.utcMillis += 33;
            GameScreen.gI().update();
        }
    }
}
