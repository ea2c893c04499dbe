/*
 * Checks the server's people and the talks, questions and quests that hang on them. villagers
 * sends those of a map and stall a single keeper, offer puts a quest with the chief and question
 * asks one; answers then returns the bytes of the client's reply. A villager is linked to his
 * quests and to his mark on the small map by his number, so most tests bring him first and then
 * the quest. Talks move on by key presses with steps in between, and leaving the map ends whatever
 * was under way.
 */
namespace Vardeen.Game.Tests.Handlers;

public class VillagerTests : HandlerTests
{
    private const sbyte Chief = -7, HorseKeeper = -52, Silk = 40;

    public VillagerTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100) { hp = 9, maxHp = 9 };
        GameScreen.addPlayer(GameScreen.player);
        TestMap.setMap(20, 12);
        LoadMapScreen.isNextMap = true;
    }

    [Fact]
    public void VillagersToldOfTwiceStandThereOnce()
    {
        // Six actors result: the player, the two villagers and three more that come with them.
        // None of these may double when the list is sent again.
        villagers(("Cụ Phúc", Chief, 60), ("Cậu Tí", HorseKeeper, 120));
        var chief = MainObject.get_Object(Chief, MainObject.CAT_NPC);
        var actors = GameScreen.Vecplayers.size();
        // Only the chief's place differs, 84 instead of 60. He must be the same object afterwards,
        // and his mark must have moved along.
        villagers(("Cụ Phúc", Chief, 84), ("Cậu Tí", HorseKeeper, 120));

        Assert.Same(chief, MainObject.get_Object(Chief, MainObject.CAT_NPC));
        Assert.Equal(84, chief!.x);
        Assert.Equal((1 + 2 + 3, actors, 2), (actors, GameScreen.Vecplayers.size(), MiniMap.vecNPC_Map.size()));
        Assert.Equal(84, MiniMap.vecNPC_Map.elementAt(0)!.x);
    }

    [Fact]
    public void AVillagerOfTheLastMapIsNotTakenForOneHere()
    {
        villagers(("Cụ Phúc", Chief, 60));
        // The same villager at the same place comes on a new map. If he were still taken as known,
        // he would be gone after the step, or the tile above him would not be marked on the new
        // map.
        GameScreen.RemoveLoadMap();
        TestMap.setMap(20, 12);
        villagers(("Cụ Phúc", Chief, 60));

        step();
        Assert.NotNull(MainObject.get_Object(Chief, MainObject.CAT_NPC));
        Assert.Equal(LoadMap.T_MAP_STAND, GameCanvas.loadmap.getTile(60, 60 - LoadMap.wTile));
    }

    [Fact]
    public void ADescribedVillagerChangesInPlaceAndKeepsOnlyPicturesThatCanBeShown()
    {
        // A real picture, which is kept under the keeper's number. The three bytes sent next are
        // no picture: the new name is taken over, but the record must still hold the first one.
        var picture = Array.ConvertAll(TestPictures.picture(8, 8), static b => (sbyte)b);
        stall("Cô Lụa", picture);
        var actors = GameScreen.Vecplayers.size();
        stall("Bà Lụa", [1, 2, 3]);

        Assert.Equal(actors, GameScreen.Vecplayers.size());
        Assert.Equal("Bà Lụa", MainObject.get_Object(Silk, MainObject.CAT_NPC)?.name);
        Assert.Equal(picture, CRes.loadRMS(RecordNames.Villager + Silk));
        Assert.Equal(1, MiniMap.vecNPC_Map.size());
    }

    [Fact]
    public void AStallKeeperNearByIsChosenAndAskedByItsTalksNumber()
    {
        stall("Cô Lụa", []);
        var keeper = MainObject.get_Object(Silk, MainObject.CAT_NPC)!;
        // Makes the actor's number differ from the talk's number, which are otherwise the same, so
        // the request shows which of them is used.
        keeper.ID = 3;
        // Nobody sets the focus here; the player has to find the keeper beside him during his own
        // updates.
        for (var i = 0; i < 30; i++)
        {
            GameScreen.player.update();
        }

        Assert.Same(keeper, GameScreen.ObjFocus);
        GameScreen.player.setPointFocus();
        Assert.Equal([Silk], answers(Cmd_Message.NPC_INFO));
    }

    /// <summary>A keeper has a player's kind, and may have a player's number.</summary>
    [Fact]
    public void AKeeperIsNotTakenForAPlayer()
    {
        stall("Cô Lụa", []);
        var keeper = MainObject.get_Object(Silk, MainObject.CAT_NPC)!;
        (keeper.x, keeper.y) = (160, 130);
        // Has the keeper's number and stands 20 pixels away, so that only the category keeps the
        // two apart in a lookup.
        var namesake = new Other_Players(keeper.ID, MainObject.CAT_PLAYER, "tấm", keeper.x + 20, keeper.y);
        GameScreen.addPlayer(namesake);
        GameScreen.addPlayer(new Other_Players(9, MainObject.CAT_PLAYER, "cám", keeper.x + 40, keeper.y));
        Assert.Equal((namesake, keeper), (MainObject.get_Object(keeper.ID, MainObject.CAT_PLAYER), MainObject.get_Object(Silk, MainObject.CAT_NPC)));
        Assert.DoesNotContain(keeper, all(namesake.vectorObjectNear()));

        const int market = 82;
        GameCanvas.loadmap.idMap = market;
        // With the flag off as well, the keeper comes before the two players beside him on this
        // map.
        Player.isFocusNPC = false;
        GameScreen.player.nextFocus();
        Assert.Same(keeper, GameScreen.ObjFocus);
        GameScreen.ObjFocus = null;
        GameScreen.gI().Show();
        // A click is in screen coordinates, so the camera is taken off; the 5 pixels go up from
        // the feet into the figure.
        click(keeper.x - MainScreen.cameraMain.xCam, keeper.y - 5 - MainScreen.cameraMain.yCam);
        Assert.Same(keeper, GameScreen.ObjFocus);
        // Meant for a player: the namesake leaves and the keeper with the same number stays.
        receive(Cmd_Message.PLAYER_EXIT, (short)keeper.ID);
        Assert.Equal((false, true), (keeper.isStop, namesake.isStop));
    }

    [Fact]
    public void AQuestionIsAnsweredWhateverHasBeenAskedSince()
    {
        question(5, "Một?");
        var first = GameCanvas.currentDialog;
        question(6, "Hai?");
        // Puts the older question back in front. Its answer must carry its own number 5 and not
        // the 6 that came last.
        GameCanvas.currentDialog = first;
        key(Key.Return);

        // The number as two bytes, 0 and 5, then the kind 1 that came with the question, then 1
        // for yes. Escape sends the same with 0 at the end.
        Assert.Equal([0, 5, 1, 1], answers(Cmd_Message.DIALOG_SERVER));
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void EscapeRefusesAndLeavesATalkOpen()
    {
        // A talk lies beneath as subDialog. Refusing the question must close only the question.
        GameCanvas.start_Chat_Dialog();
        question(5, "Một?");
        key(Key.Escape);
        Assert.Equal([0, 5, 1, 0], answers(Cmd_Message.DIALOG_SERVER));
        Assert.Equal((null, GameCanvas.msgchat), (GameCanvas.currentDialog, GameCanvas.subDialog));
    }

    [Theory, InlineData(1), InlineData(2)]
    public void WhatIsHalfTypedComesBackAfterAQuestion(int questions)
    {
        WorldCall.begin();
        var form = GameCanvas.currentDialog;
        type("Chào ");
        for (var i = 0; i < questions; i++)
        {
            question(5, "Một?");
        }

        // Typed while the question stands in front, and yet it lands in the form behind it. One
        // Return then brings the form back, even after two questions.
        type("làng");
        key(Key.Return);
        Assert.Equal((form, "Chào làng"), (GameCanvas.currentDialog, Assert.IsType<InputDialog>(form).tfInput.text));

        // So it does after a window that was asked for before.
        receive(Cmd_Message.UPGRADE_CONFIG, DanhHieuDialog.Config, 0L, 0, 0, 0);
        Assert.IsType<DanhHieuDialog>(GameCanvas.currentDialog);
        // The first Escape closes the window and shows the form again; the second closes the form,
        // and nothing may be left underneath.
        key(Key.Escape);
        Assert.Equal(form, GameCanvas.currentDialog);
        key(Key.Escape);
        Assert.Equal((null, null), (GameCanvas.currentDialog, GameCanvas.subDialog));
    }

    [Fact]
    public void PagesAreReadToTheLast()
    {
        villagers(("Cụ Phúc", Chief, 60));
        // \b divides the pages. The first has two entries, one of them to go on; the last has only
        // the one that closes.
        receive(Cmd_Message.HELP_FROM_SERVER, Chief, "Một\bHai");
        step(10);
        Assert.Equal(2, GameCanvas.menu2.menuItems.size());
        key(Key.Return);
        Assert.Equal(T.close, Assert.Single(captions()));
        step(10);
        key(Key.Return);
        Assert.False(GameCanvas.menu2.isShowMenu);
    }

    [Fact]
    public void AFormMayComeWithoutItsFirstTexts()
    {
        // Two fields, each with a label and a type, and nothing behind them. The missing first
        // texts are read as empty ones, not as a message cut short.
        receive(Cmd_Message.DIALOG_MORE_OPTION_SERVER, (short)3, (sbyte)2, "Thư", (sbyte)2, "Tên", (sbyte)0, "Lời", (sbyte)0);
        Assert.Equal(["", ""], Assert.IsType<InputDialog>(GameCanvas.subDialog).getarrayText());
    }

    [Fact]
    public void ATalkEndsInTheQuestThatItWasAbout()
    {
        villagers(("Cụ Phúc", Chief, 60));
        // The lines of the talk are divided by >, and the one at the end leaves an empty last
        // line. The quest marks both the villager and his dot on the map as having something to
        // offer.
        offer(9, MainQuest.Q_NHAT_ITEM, "1Chào cháu>0Dạ>");
        var chief = MainObject.get_Object(Chief, MainObject.CAT_NPC)!;
        Assert.Equal(Villager.Offers, chief.villager.typeNPC);
        Assert.Equal(Villager.Offers, MiniMap.vecNPC_Map.elementAt(0)!.type);

        chief.GiaoTiep();
        Assert.Equal([T.giaotiep, T.quest, T.close], captions());
        // Gives the menu time before the keys. Right then moves from talking to the quests, and
        // Return opens the list with the only quest.
        step(10);
        key(Key.Right);
        key(Key.Return);
        Assert.Equal(["Quest 9"], captions());
        key(Key.Down);
        key(Key.Return);

        // The first press shows all of the words, the second goes on; the last line is empty and needs no first.
        key(Key.Return);
        key(Key.Return);
        Assert.Same(GameScreen.player.currentQuest, MainQuest.vecQuestList.elementAt(0));
        key(Key.Return);
        key(Key.Return);
        Assert.Null(GameScreen.player.currentQuest);
        // The end of the talk does not accept the quest by itself: a dialog asks, and Return sends
        // quest 9 with NHAN.
        Assert.IsType<MsgDialog>(GameCanvas.subDialog);
        key(Key.Return);
        Assert.Equal([0, 9, MainQuest.NHAN, 1], answers(Cmd_Message.QUEST));
    }

    [Fact]
    public void ATalkQuestIsHandedInAtItsLastWord()
    {
        villagers(("Cụ Phúc", Chief, 60));
        // One single line and the kind Q_TALK: its last word hands the quest in with TRA, and no
        // dialog asks first.
        offer(9, MainQuest.Q_TALK, "1A");
        MainQuest.vecQuestList.elementAt(0)!.beginQuest();
        step(3);
        key(Key.Return);
        Assert.Equal([0, 9, MainQuest.TRA, 1], answers(Cmd_Message.QUEST));
    }

    [Fact]
    public void TheFirstVillagerSpeaksToWhoeverWasThereBefore()
    {
        (GameScreen.help.Step, GameScreen.help.Next) = (0, -5);
        offer(9, MainQuest.Q_TALK, "1A");
        GameScreen.help.beginTalk();
        // The chief is not there yet, so nothing may begin. The talk must stay pending, and start
        // at the first update after he has come.
        GameScreen.help.updateHelp();
        Assert.Null(GameScreen.player.currentQuest);
        villagers(("Cụ Phúc", Chief, 60));
        GameScreen.help.updateHelp();
        Assert.NotNull(GameScreen.player.currentQuest);
    }

    [Fact]
    public void ATalkEndsWhereItsMapDoes()
    {
        villagers(("Cụ Phúc", Chief, 60));
        // Two lines, so the talk is still under way when the map is removed.
        offer(9, MainQuest.Q_TALK, "1A>1B");
        MainQuest.vecQuestList.elementAt(0)!.beginQuest();
        GameScreen.RemoveLoadMap();
        Assert.Null(GameScreen.player.currentQuest);
    }

    [Fact]
    public void AListThatWasCutShortChangesNothing()
    {
        villagers(("Cụ Phúc", Chief, 60));
        offer(9, MainQuest.Q_TALK, "1A");
        // Quest 10 is complete, but the second entry ends after its number 11. The list is taken
        // whole or not at all, so 9 stays; the message without even a count changes nothing
        // either.
        receive(Cmd_Message.QUEST, (sbyte)0, (sbyte)2, (short)10, (sbyte)1, "Khác", Chief, "1B", MainQuest.Q_TALK, "", (short)11);
        receive(Cmd_Message.QUEST, (sbyte)0);

        Assert.Equal(9, MainQuest.vecQuestList.elementAt(0)?.ID);
        // A complete list of none: the quest goes, and the chief's mark with it.
        receive(Cmd_Message.QUEST, (sbyte)0, (sbyte)0);
        Assert.Equal((0, Villager.NoQuest), (MainQuest.vecQuestList.size(), MiniMap.vecNPC_Map.elementAt(0)!.type));
    }

    [Fact]
    public void FindsAreCountedUpToWhatIsNeeded()
    {
        // Item 5 is needed twice and one is there already. One find makes it 2/2.
        receive(Cmd_Message.QUEST, (sbyte)2, (sbyte)1, (short)3, (sbyte)1, "Chuột", MainQuest.Q_NHAT_ITEM, "Nhặt", "Giúp", Chief, (sbyte)1, (short)5, (short)1, (short)2);
        MainQuest.updateQuestGetItem(5, "Đuôi");
        Assert.EndsWith("Đuôi: 2/2", GameScreen.infoGame.strInfoCharCline);
        // Cleared so that the null below proves the second find gave no notice, the quest being
        // full.
        GameScreen.infoGame.clearNotices();
        MainQuest.updateQuestGetItem(5, "Đuôi");
        Assert.Null(GameScreen.infoGame.strInfoCharCline);
    }

    [Fact]
    public void AVillagerTappedFromAfarIsWalkedUpTo()
    {
        // 300 pixels from the player, too far to talk at once.
        villagers(("Cụ Phúc", Chief, 400));
        var player = GameScreen.player;
        player.wayToTalk.begin(MainObject.get_Object(Chief, MainObject.CAT_NPC)!);
        // Ends as soon as the menu opens; the limit of 100 updates keeps a walk that never arrives
        // from hanging the test.
        for (var i = 0; i < 100 && !GameCanvas.menu2.isShowMenu; i++)
        {
            player.update();
        }

        Assert.True(GameCanvas.menu2.isShowMenu);
        Assert.InRange(player.x, 340, 400);
    }

    /// <summary>
    /// "Boss: " in front and everything from the bracket on are cut from the name. The number after
    /// the colon is the kind; without a number it is -1, and then ":x" stays part of the name. An
    /// empty caption gives an empty name and -1.
    /// </summary>
    [Theory]
    [InlineData("Boss: Sen chúa [Đang sống]:57", "Sen chúa", 57)]
    [InlineData("Sen chúa [x]", "Sen chúa", -1)]
    [InlineData("Boss: Sen chúa:x", "Sen chúa:x", -1)]
    [InlineData("", "", -1)]
    public void ABossIsReadFromItsCaption(string caption, string name, int kind) =>
        Assert.Equal((name, kind), (BossRow.getBossName(caption), BossRow.getBossId(caption)));

    private static IEnumerable<MainObject> all(mVector<MainObject> actors) => Enumerable.Range(0, actors.size()).Select(i => actors.elementAt(i)!);

    /// <summary>
    /// An entry without a caption counts as an empty text.
    /// </summary>
    private static string[] captions() => [.. Enumerable.Range(0, GameCanvas.menu2.menuItems.size()).Select(static i => GameCanvas.menu2.menuItems.elementAt(i)!.caption ?? "")];

    /// <summary>
    /// Also checks that the command was sent exactly once; a second message of the kind fails the
    /// test here.
    /// </summary>
    private int[] answers(int command) => [.. Assert.Single(sent(command)).getData()!.Select(static b => (int)b)];

    private static void question(short id, string text) => receive(Cmd_Message.DIALOG_SERVER, id, (sbyte)1, text);

    /// <summary>
    /// A list with one quest, which replaces the quests offered before. The talk belongs to the
    /// chief, whether he is on the map yet or not.
    /// </summary>
    private static void offer(short id, sbyte kind, string talk) =>
        receive(Cmd_Message.QUEST, (sbyte)0, (sbyte)1, id, (sbyte)0, "Quest " + id, Chief, talk, kind, "Giúp già nhé");

    /// <summary>
    /// The count comes first, then 13 fields for each villager. All of them stand at y 60; only
    /// name, number and x differ.
    /// </summary>
    private static void villagers(params (string name, sbyte id, int x)[] all) => receive(Cmd_Message.NPC_BIG,
        [(sbyte)all.Length, .. all.SelectMany(static one => new object[]
        {
            one.name, T.giaotiep, one.id, (sbyte)0, (short)one.x, (short)60, (sbyte)1, (sbyte)1, (sbyte)1, (sbyte)0, "Chào", (sbyte)1, (sbyte)0,
        })]);

    /// <summary>
    /// The picture's length stands before its bytes and must match them, or the fields behind would
    /// be read from the wrong place. An empty picture is sent as length 0.
    /// </summary>
    private static void stall(string name, sbyte[] picture) => receive(Cmd_Message.SERVER_ADD_NPC,
        (short)60, (short)60, (short)60, (short)60, (sbyte)1, (sbyte)1, (sbyte)0, (sbyte)0, (sbyte)1, "Hàng lụa", name, Silk,
        (sbyte)0, (short)picture.Length, picture, (sbyte)0, (sbyte)3);
}
