/*
 * Checks that a change of map or area ends what was going on in the old place, and keeps what the
 * server has already told about the next one. The constructor puts a player on a plain map with
 * the loading flags set. Each test then starts something there, goes away through leave or a new
 * login, and looks at the static state of the game. Server messages come in through receive, and
 * step lets the game run on, so the order of these calls is what is being tested.
 */
namespace Vardeen.Game.Tests.World;

/// <summary>What ends when the player leaves a map, and what already belongs to the next one.</summary>
public sealed class LeavingTests : HandlerTests
{
    private const short Me = 1, Companion = 40, House = 41;
    private const sbyte Character = MainObject.CAT_PLAYER, Walks = 0;
    private const int Village = 2, Arena = 54, Siege = 84;

    private readonly Player player;

    public LeavingTests()
    {
        GameScreen.player = player = new Player(Me, Character, "thạch sanh", 60, 60) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(player);
        TestMap.setMap(30, 20);
        GameScreen.gI().Show();
        // With these flags set nothing is left to load, so the loading screen that a change of map
        // brings up gives way to the world within a few steps.
        LoadMapScreen.isNextMap = MainRMS.isLoadBegin = GameCanvas.load.isLoadSkill = SelectCharScreen.isSelectOk = true;
        PaintInfoGameScreen.isLevelPoint = true;
        step();
    }

    /// <summary>
    /// Runs once for another map and once for another area, because the two arrive as different
    /// messages and both have to clean up.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NothingBegunWithThoseLeftBehindGoesOn(bool isOtherMap)
    {
        move(Companion, 200, 60);
        var companion = GameScreen.findChar(Companion)!;
        companion.setNameStore("Trầu cau");
        companion.figure.idImageHenshin = 5;
        player.setNameStore("Thuốc đây!");
        GameScreen.startNewMagicBeam(15, companion, player, 200, 60, 50, 1, 1, 1);
        MainObject.imgCapchar = new mImage();

        leave(isOtherMap);
        // The same number shows up again at another place. Whatever findChar now gives must have
        // been made from this message alone, so the stall and the figure 5 set above may not come
        // back with it.
        move(Companion, 300, 100);
        Assert.Equal((false, 0, null), (player.isSelling(), GameScreen.arrowsUp.size(), MainObject.imgCapchar));
        var same = GameScreen.findChar(Companion)!;
        Assert.Equal((300, 100, false, -1), (same.x, same.y, same.isSelling(), same.figure.idImageHenshin));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATappedRoadEndsWithItsMap(bool isOtherMap)
    {
        click(250, 150);
        // The tap sets a goal at x = 250 without a searched road, so it is xFocus that would keep
        // the player walking.
        Assert.Equal((250, null), (Player.xFocus, player.posTransRoad));
        leave(isOtherMap);
        // Read after leaving, because the change itself may put the player elsewhere. Only steps
        // taken from here on would be a leftover of the tap.
        var (x, y) = (player.x, player.y);
        step(60);
        // The world has to be open again, or standing still would prove nothing.
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        Assert.Equal((x, y), (player.x, player.y));
    }

    /// <summary>The next map's villager may have the same number and stand right there.</summary>
    [Fact]
    public void AnApproachEndsWithItsMap()
    {
        var villager = new NPC("Cụ Phúc", "Cụ Phúc", 5, 0, 140, 130, 1, 1, 1);
        GameScreen.addPlayer(villager);
        player.wayToTalk.begin(villager);
        leave(isOtherMap: true);
        step(5);
        Assert.Empty(sent(Cmd_Message.NPC_INFO));
        Assert.Null(GameScreen.ObjFocus);
    }

    /// <summary>A number may mean somebody else on the next map.</summary>
    [Fact]
    public void ABlowHitsNobodyOnTheNextMap()
    {
        GameScreen.pet = Pet.createPet(player, 0, 6, 0);
        GameScreen.addPlayer(GameScreen.pet);
        // The pet's blow is aimed at number 40 and is still under way when the map changes, as no
        // step runs in between.
        move(Companion, 200, 60);
        receive(Cmd_Message.PET_ATTACK, (sbyte)0, Me, Character, (sbyte)1, Companion, 30L, 1L, 100L, 0L);
        leave(isOtherMap: true);
        move(Companion, 150, 130);
        var same = GameScreen.findChar(Companion)!;
        same.maxHp = 100;
        same.health.tell(100);
        // Long enough for a blow that had survived the change to land and take health from the new
        // number 40.
        step(150);
        Assert.Equal(100, same.hp);
    }

    /// <summary>
    /// An arena keeps its running time and a siege keeps the countdown and the server's text, as
    /// these are told before the change of map. A village keeps none of the three.
    /// </summary>
    [Theory]
    [InlineData(Village, false, false)]
    [InlineData(Arena, true, false)]
    [InlineData(Siege, false, true)]
    public void WhatIsToldJustBeforeAnArenaOrASiegeStays(int map, bool isArenaKept, bool isSiegeKept)
    {
        receive(Cmd_Message.STATUS_ARENA, (sbyte)2, (sbyte)1, (short)1, (sbyte)0, 5000L);
        GameScreen.vecTimecountDown.addElement(new TimecountDown(600, "Công thành", 0, 0));
        GameScreen.textServer = ["Cổng thành"];
        // All three are set beforehand, so each case also shows that the other kind's news is
        // dropped.
        leave(isOtherMap: true, map);
        Assert.Equal((isArenaKept, isSiegeKept, isSiegeKept),
            (GameScreen.timeArena == 5000, GameScreen.vecTimecountDown.size() == 1, GameScreen.textServer != null));
    }

    [Fact]
    public void WhatComesBeforeTheWorldOpensIsKept()
    {
        GameScreen.AddEffWeather(AnimateEffect.SNOW, true, 10, 60);
        leave(isOtherMap: true, Arena);
        // Rain and tower arrive after the change of map but before the first step, while the world
        // is still closed. Opening it must not clear them.
        receive(Cmd_Message.EFF_WEATHER, (sbyte)AnimateEffect.RAIN, (short)10, (short)60);
        EffectMonster.addEffectMonster(TestMonsters.create(MainMonster.MONSTER_HOUSE, EffectMonster.mon_Tower1, id: House));
        step(2);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        Assert.Equal((1, 1), (GameScreen.vecWeather.size(), EffectMonster.listEffectMonster.size()));
        // The count alone would not tell the old snow from the new rain.
        Assert.Equal(AnimateEffect.RAIN, GameScreen.vecWeather.elementAt(0)!.type);
    }

    /// <summary>Some servers answer a login with the character itself, and not with the list.</summary>
    [Fact]
    public void ANewLoginBeginsOnFootAndWithoutAStall()
    {
        player.setNameStore("Thuốc đây!");
        player.typeMount = 1;
        player.figure.idImageHenshin = 5;
        Lifetimes.endLogin();
        receive(Cmd_Message.MAIN_CHAR_INFO, RecordedLogin.character());
        // Read again from GameScreen, since the login brings a character with its own number and
        // the field still holds the player from before.
        var now = GameScreen.player;
        Assert.Equal((RecordedLogin.Id, false, -1, -1), (now.ID, now.isSelling(), now.typeMount, now.figure.idImageHenshin));
        // One entry means that the old player has left the list.
        Assert.Equal(1, GameScreen.Vecplayers.size());
    }

    private static void leave(bool isOtherMap, int map = Village)
    {
        if (isOtherMap)
        {
            // The first two bytes of the recorded map are its number. They are cut off and
            // replaced by the wanted one, so a single recording serves for any map.
            receive(Cmd_Message.CHANGE_MAP, (short)map, RecordedLogin.map()[2..]);
        }
        else
        {
            receive(Cmd_Message.CHANGE_AREA, (sbyte)2, (short)5, (short)5);
        }
    }

    /// <summary>
    /// An unknown number makes a new character and a known one is moved, so tests use this to bring
    /// the companion in as well.
    /// </summary>
    private static void move(short id, short x, short y) => receive(Cmd_Message.OBJECT_MOVE, Character, (short)0, id, x, y, Walks);
}
