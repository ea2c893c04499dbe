/*
 * Plays a recorded login through the message handler and checks that it leads from character
 * selection into the map. Other tests cut, shorten or falsify those messages and then often replay
 * the whole login, which proves that the damage didn't last. The recording's order matters, since
 * later messages build on the catalogues and the character from earlier ones. Replay sends it all
 * and then steps the game, so checks that change a single message usually begin with it.
 */
namespace Vardeen.Game.Tests.Handlers;

public sealed class EnteringTests : EntryTests
{
    /// <summary>
    /// The most that handling one broken message may allocate, in bytes. A count that is believed
    /// before its data is there would go far beyond it.
    /// </summary>
    private const int MostBytes = 4_000_000;

    public EnteringTests()
    {
        machine.files.packaged["res/tile_map_info_0"] = [3, 5];
        SelectCharScreen.isSelectOk = true;
        // The page that all letters share comes with the first of them.
        mFont.tahoma_7_white.getWidth("A");
    }

    private static Player player => GameScreen.player;

    [Fact]
    public void ARecordedLoginLeadsIntoTheMap()
    {
        replay();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        Assert.Equal(("thạch sanh", 7, 200), (player.name, player.ID, player.Lv));
        // The position arrives in tiles and is kept in pixels: tile 6 and 7 become 144 and 168.
        Assert.Equal(("Làng Sen", 6 * 24, 7 * 24), (GameCanvas.loadmap.nameMap, player.x, player.y));
        Assert.Equal([1, 2, 0], Player.mhotkey[0].Take(3).Select(slot => (int)slot.id));
        Assert.Equal(("0", "12.34", 1), (player.mKhangChar[0], player.mKhangChar[1], player.mInfoChar.Length));
        Assert.Equal((4, 777L, 5000L), ((int)player.honours.canhGioiLevel, Player.accountCoin, player.combatPower));
        Assert.Equal([2, 0, 1, 3], skills());
        Assert.Equal([[3, 0, 3]], MsgDialog.Autobuff);
        Assert.Equal(("Đá đỏ", "Áo vải"), (TabRebuildItem.mNameMaterial[0], MainTemplateItem.getItemTem(4).name));
        Assert.Equal((true, 1, 0), (player.figure.isFootSnow, player.typeMount, player.figure.pet));
        Assert.Equal("0 1 2 3", string.Join(' ', Enumerable.Range(0, 4).Select(i => LoadMap.vecPointChange.elementAt(i)!.dis)));
        // Half the hand and its bobbing.
        Assert.True(LoadMap.vecPointChange.elementAt(0)!.x >= 8 + 5);
        Assert.True(LoadMap.vecPointChange.elementAt(2)!.y >= 8 + 5);
        Assert.DoesNotContain(machine.log.lines, static line => line.StartsWith("error", StringComparison.Ordinal));
    }

    [Fact]
    public void MessagesCutAtEveryByteDoNoLastingHarm()
    {
        foreach (var (command, payload) in RecordedLogin.messages)
        {
            // Tries every prefix from nothing up to one byte short of the whole.
            for (var length = 0; length < payload.Length; length++)
            {
                // Counts only this thread's allocations. That is enough because receive calls the
                // handler directly, and it includes the small copy that the slice makes.
                var before = GC.GetAllocatedBytesForCurrentThread();
                receive(command, payload[..length]);
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, MostBytes);
            }

            step();
            // The whole message follows its cut versions, so that the next command finds the state
            // it builds on.
            receive(command, payload);
        }

        replay();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
        Assert.Equal(("thạch sanh", 90), (player.name, player.hp));
    }

    /// <summary>Counts and lengths as large as they get, with next to nothing behind them.</summary>
    [Fact]
    public void HugeCountsAreNotBelieved()
    {
        foreach (var command in RecordedLogin.messages.Select(static message => message.command).Distinct())
        {
            // Repeated, 127 reads as the short 32,639 or the int 2,139,062,143; -1 stays -1 at any
            // width, or the largest value if unsigned; -128 gives large negative numbers such as
            // -32,640.
            foreach (var filler in new sbyte[] { 127, -1, -128 })
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                receive(command, [.. Enumerable.Repeat(filler, 300)]);
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, MostBytes);
            }
        }

        replay();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void AnOlderServerLeavesOutTheLastRanks()
    {
        // The full message comes first to give the player an aura. The shorter one must then clear
        // it and reset the ranks, not leave the earlier values standing.
        receive(Cmd_Message.MAIN_CHAR_INFO, RecordedLogin.character());
        Assert.NotNull(player.effects.premiumAuraEffect);
        receive(Cmd_Message.MAIN_CHAR_INFO, RecordedLogin.character(isOld: true));
        Assert.Equal((0, -1, 0L), ((int)player.honours.vipLevel, (int)player.honours.canhGioiLevel, player.combatPower));
        Assert.Null(player.effects.premiumAuraEffect);
        Assert.Equal([1, 2, 0], Player.mhotkey[0].Take(3).Select(static slot => (int)slot.id));
    }

    /// <summary>Whether the map is a village, and whether one for duels, may be missing; nothing before that may.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void AMapIsEnteredOnceItsKindIsKnown(int missing, bool isEntered)
    {
        replay();
        // The replay has set this flag already, so it's cleared to show whether the shortened
        // message sets it again.
        LoadMapScreen.isNextMap = false;
        var payload = RecordedLogin.messages.First(static message => message.command == Cmd_Message.CHANGE_MAP).payload;
        // Without the last two bytes the map is still entered, as those are the optional flags.
        // The third byte from the end is required.
        receive(Cmd_Message.CHANGE_MAP, payload[..^missing]);
        Assert.Equal(isEntered, LoadMapScreen.isNextMap);
    }

    [Fact]
    public void ACharacterThatWasCutShortStaysAsItWas()
    {
        replay();
        var (hp, inBag) = (player.hp, Player.maxInven);
        // Health 1 differs from the recorded value, so a message applied in part before the cut at
        // 150 bytes would show. The values must be taken over only once all has been read.
        receive(Cmd_Message.MAIN_CHAR_INFO, RecordedLogin.character(hp: 1)[..150]);
        Assert.Equal((hp, inBag), (player.hp, Player.maxInven));
        Assert.Contains(machine.log.lines, static line => line.Contains("cut short"));
    }

    [Fact]
    public void ADeadPlayerIsRevivedAndTellsItsPlaceOnce()
    {
        replay();
        player.Action = MainObject.AC_DIE;
        // Forgets what the login itself sent, so that only the move caused by the revival is
        // counted.
        requests.sent.Clear();
        receive(Cmd_Message.MAIN_CHAR_INFO, RecordedLogin.character(hp: 1));
        Assert.Equal(MainObject.AC_STAND, player.Action);
        Assert.Single(sent(Cmd_Message.OBJECT_MOVE));
    }

    [Fact]
    public void TheGlowOfAWeaponGoesWithIt()
    {
        replay();
        Assert.Equal([0], player.figure.glow.slotGem.Select(static color => (int)color));
        // The new clothes come without a weapon, so the glow that the replay had set must be
        // cleared by this message alone.
        receive(Cmd_Message.CHAR_WEARING, RecordedLogin.clothes(11, isArmed: false));
        Assert.DoesNotContain((sbyte)0, player.figure.glow.slotGem);
    }

    [Fact]
    public void TooFewClothesEndTheSession()
    {
        replay();
        // Eleven pieces are accepted in the test above; ten end with a message dialog.
        receive(Cmd_Message.CHAR_WEARING, RecordedLogin.clothes(10));
        Assert.IsType<MsgDialog>(GameCanvas.currentDialog);
    }

    [Fact]
    public void MonstersThatWaitedForTheCatalogueAreAskedFor()
    {
        MainMonster.pendingSpawns.addElement(new MainMonster.PendingSpawn(31, 5, 5, 3));
        // A catalogue of nothing but zeros doesn't describe the monster, so the spawn has to go on
        // waiting.
        receive(Cmd_Message.CATALORY_MONSTER, [0, 0, .. new sbyte[12]]);
        Assert.Equal(1, MainMonster.pendingSpawns.size());
        Assert.Equal([2, 1, 0, 2, 0, 1], Pet.mTypemove);
        Assert.Equal([1, 7, 6, 2, -1, 4, 8, 10, 0, 0, 0, 0, 0, -2, -2, -2, -2, 0], MainTemplateItem.mItem_Rotate_Tem_Equip);
        // The second recorded message brings the real catalogue. It releases the waiting spawn,
        // and exactly one request for the monster goes out.
        var (command, payload) = RecordedLogin.messages[1];
        receive(command, payload);
        Assert.Equal(0, MainMonster.pendingSpawns.size());
        Assert.Single(sent(Cmd_Message.MONSTER_INFO));
    }

    private void replay()
    {
        foreach (var (command, payload) in RecordedLogin.messages)
        {
            receive(command, payload);
        }

        // The messages only set up the entry; the tests look at the screen after these two steps.
        step(2);
    }

    private static void receive(sbyte command, sbyte[] payload) => GlobalMessageHandler.gI().onMessage(new Message(command, payload));

    private static IEnumerable<int> skills() =>
        Enumerable.Range(0, TabSkillsNew.vecPaintSkill.size()).Select(static i => TabSkillsNew.vecPaintSkill.elementAt(i)!.Id);
}
