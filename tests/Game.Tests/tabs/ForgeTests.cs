/*
 * Drives the smith's windows and the glass lottery from outside: receive plays the server, key and
 * click the player, and step lets frames pass. The constructor fills static tables and the bag,
 * and since xUnit builds a new instance for each case, it runs before each one. A typical test
 * calls open to show a window, lets answer deliver a result, sits through the effect with watch
 * and closes the smith's words with Escape. What it checks is the shared state of TabRebuildItem
 * and GameCanvas, or the requests that were sent.
 */
namespace Vardeen.Game.Tests.Tabs;

public sealed class ForgeTests : HandlerTests
{
    private const sbyte Equipment = MainObject.CAT_ITEM, Material = MainObject.CAT_MATERIAL;
    /// <summary>
    /// Strange is neither success nor failure: a result with a code of another kind must still end
    /// in the smith's words.
    /// </summary>
    private const sbyte Success = 3, Failure = 4, Strange = 9;
    private const short Sword = 5, Shield = 6, Ore = 3;
    private const string Words = "Xong rồi đó!";

    /// <summary>
    /// The order in the bag matters: the sword lies at place 0, where tests replace it to play a
    /// change made by the server. It starts at tier 3 and the shield at 0, so a shown tier tells
    /// which piece is meant.
    /// </summary>
    public ForgeTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100) { hp = 50, maxHp = 100 };
        GameScreen.addPlayer(GameScreen.player);
        TabRebuildItem.dataRebuild = [.. Enumerable.Range(0, 15).Select(static tier => new DataRebuildItem((sbyte)tier, 100, 2, [1, 0, 2, 0]))];
        TabRebuildItem.idMaterial = [Ore, 4, 7, 8, 9];
        TabRebuildItem.mNameMaterial = new string?[5];
        TabRebuildItem.numMaterialInven = new short[5];
        MainTemplateItem.hashMaterialTem.put(Ore, MainItem.MainItem_Material(Ore, "Quặng", 0, Material, 0, 0, "", 0, 0, 0, 0, 0));
        Item.VecInvetoryPlayer.addElement(piece(Sword, 3));
        Item.VecInvetoryPlayer.addElement(piece(Shield, 0));
        Item.VecInvetoryPlayer.addElement(MainItem.MainItem_Material(Ore, "Quặng", 0, Material, 0, 0, "", 0, 0, 4, 0, 0));
    }

    /// <summary>
    /// Three codes in seven windows make 21 cases, and the transfer adds one. It stands outside the
    /// loop because its message carries no code.
    /// </summary>
    public static TheoryData<sbyte, string, sbyte> results()
    {
        var results = new TheoryData<sbyte, string, sbyte>();
        foreach (var code in new[] { Success, Failure, Strange })
        {
            results.Add(ReadMessenge.REBUILD, "upgrade", code);
            results.Add(ReadMessenge.TAB_HOP_NGUYEN_LIEU, "combine", code);
            results.Add(ReadMessenge.SHOP_KHAM_NGOC, "gem", code);
            results.Add(ReadMessenge.SHOP_GHEP_NGOC, "gem", code);
            results.Add(ReadMessenge.SHOP_DUC_LO, "gem", code);
            results.Add(ReadMessenge.SHOP_ANY_NGUYEN_LIEU, "craft", code);
            results.Add(ReadMessenge.SHOP_NANG_CAP_MEDAL, "medal", code);
        }

        results.Add(ReadMessenge.REPLACE, "transfer", Success);
        return results;
    }

    [Theory]
    [MemberData(nameof(results))]
    public void EveryResultEndsWithTheSmithsWords(sbyte window, string kind, sbyte code)
    {
        open(window);
        TabRebuildItem.itemRe = ForgeMode.copyOf(Item.getItemInventory(Equipment, Sword));
        // Opened by hand, as after a request; without it the check for null below would pass even
        // if the answer closed nothing.
        GameCanvas.start_Wait_Dialog("", null);
        answer(kind, code);
        Assert.Null(GameCanvas.currentDialog);
        Assert.NotEqual(0, TabRebuildItem.isBeginEff);
        watch();
        Assert.True(GameCanvas.menu2.isShowMenu, "The smith says nothing");
        Assert.Equal(Words, TabRebuildItem.contentShow);
        key(Key.Escape);
        step(2);
        Assert.Equal(0, TabRebuildItem.isBeginEff);
    }

    /// <summary>The player has turned to the bag, or has left, before the smith was done.</summary>
    [Fact]
    public void WhoLooksElsewhereHearsTheResultAtOnce()
    {
        open(ReadMessenge.REBUILD);
        // Tab 0 is the bag and tab 1 the forge. With the bag in front no effect runs, and the
        // words come with the message itself.
        GameCanvas.shopNpc!.selectTab = 0;
        answer("upgrade", Success);
        Assert.Equal((0, true), (TabRebuildItem.isBeginEff, GameCanvas.menu2.isShowMenu));

        // open closes the first words, so the menu seen at the end belongs to this second result,
        // whose effect the player leaves midway.
        open(ReadMessenge.REBUILD);
        answer("upgrade", Success);
        step();
        GameCanvas.shopNpc!.cmdBack.perform();
        Assert.Equal((0, true), (TabRebuildItem.isBeginEff, GameCanvas.menu2.isShowMenu));
    }

    /// <summary>The server has taken the player to another place.</summary>
    [Fact]
    public void WhoIsTakenAwayHearsTheResultThere()
    {
        open(ReadMessenge.REBUILD);
        answer("upgrade", Success);
        step();
        // The screen is replaced without the window's back command, so cmdBack cannot be the only
        // thing that cuts an effect short.
        GameScreen.gI().Show();
        Assert.Equal((0, true), (TabRebuildItem.isBeginEff, GameCanvas.menu2.isShowMenu));
    }

    [Fact]
    public void AMedalTellsOfItselfUntilTheNextOneCanBeMade()
    {
        open(ReadMessenge.SHOP_NANG_CAP_MEDAL);
        answer("medal", Success);
        // The next recipe, nine pieces of ore, arrives before the last result has been seen, and
        // must not push the finished medal from the panel.
        receive(Cmd_Message.HOP_RAC, (sbyte)4, (sbyte)1, Ore, (short)9);
        var mode = new MedalMode();
        var panel = new ForgePanel();
        mode.describe(panel);
        Assert.NotNull(panel.item);
        watch();
        key(Key.Escape);
        step(2);
        // The panel is used twice; without this the item of the first description could remain and
        // be taken for part of the second.
        panel.clear();
        mode.describe(panel);
        Assert.Equal((null, "Kiếm"), (panel.item, panel.title[..4]));
    }

    /// <summary>The narrow window has no room beside the cells: what the work needs is shown over them, until it begins.</summary>
    [Fact]
    public void ANarrowWindowUnfoldsItsPanel()
    {
        (GameCanvas.w, GameCanvas.hw) = (300, 150);
        open(ReadMessenge.REBUILD);
        var forge = (TabRebuildItem)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        step(6);
        // The same spot is clicked twice: with an empty forge nothing unfolds, and once the sword
        // is in, the panel does.
        click(258, GameCanvas.h - 17);
        Assert.False(forge.isShow);
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, Sword, Equipment, "40%");
        step(6);
        click(258, GameCanvas.h - 17);
        Assert.True(forge.isShow);
        answer("upgrade", Success);
        step();
        Assert.False(forge.isShow);
    }

    /// <summary>Pieces are put in and out while a result is shown; what is shown afterwards is what the smith would work on.</summary>
    [Theory]
    [InlineData(Shield, false, Shield)]
    [InlineData(Sword, false, Sword)]
    [InlineData(Shield, true, null)]
    public void ThePieceChangesWhenTheResultIsSeenAndGivesWayToTheNext(short last, bool isTakenOut, short? left)
    {
        open(ReadMessenge.REBUILD);
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, Sword, Equipment, "40%");
        // The bag already holds the improved sword, tier 14, before the result is told. The forge
        // has to go on showing the old one, or the outcome would be given away.
        Item.VecInvetoryPlayer.setElementAt(piece(Sword, 14), 0);
        answer("upgrade", Success);
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, Shield, Equipment, "5%");
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, last, Equipment, "5%");
        if (isTakenOut)
        {
            receive(Cmd_Message.REBUILD_ITEM, (sbyte)1, Equipment, "5%");
        }

        step(3);
        var forge = ((TabRebuildItem)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!).mode;
        // During the effect the old state stands still: sword, tier 3, 40%, although the bag and
        // the later messages already say 14 and 5%.
        Assert.Equal((Sword, 3, "40%"), ((short)forge.upgradedAt(forge.centre)!.Id, forge.upgradedAt(forge.centre)!.tier, TabRebuildItem.tilemayman));
        watch();
        // With the words the new tier shows. It is 14 and not the shield's 0, so the next piece
        // has to wait until the words are closed.
        Assert.Equal((14, "5%"), (forge.upgradedAt(forge.centre)!.tier, TabRebuildItem.tilemayman));
        key(Key.Escape);
        step(2);
        Assert.Equal(left, (short?)TabRebuildItem.itemRe?.Id);
    }

    [Fact]
    public void AHurriedHandPaysOnce()
    {
        open(ReadMessenge.REBUILD);
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, Sword, Equipment, "40%");
        for (var i = 0; i < 12; i++)
        {
            // The presses are 400 ms apart, 4.8 seconds in all, so the single payment is not owed
            // to their falling in one moment.
            machine.clock.utcMillis += 400;
            key(Key.Return);
        }

        var payment = new myReader(Assert.Single(sent(Cmd_Message.REBUILD_ITEM)).getData());
        Assert.Equal((2, 0, 0), (payment.readByte(), payment.readShort(), payment.readByte()));
    }

    /// <summary>It was sold by auto-play meanwhile, and another piece has its number.</summary>
    [Fact]
    public void OnlyThePieceThatWasPutInIsWorkedOn()
    {
        open(ReadMessenge.SHOP_KHAM_NGOC);
        TabRebuildItem.itemRe = ForgeMode.copyOf(Item.getItemInventory(Equipment, Sword));
        TabRebuildItem.addGem(Item.getMaterial(Ore)!);
        // It has the number, category and place of the sword that was put in, but another tier and
        // name, so a search by number alone would take it for the same piece.
        var successor = piece(Sword, 0);
        successor.itemNameExcludeLv = successor.itemName = "Khiên";
        Item.VecInvetoryPlayer.setElementAt(successor, 0);
        key(Key.Return);
        Assert.Equal((0, null, true), (sent(Cmd_Message.KHAM_NGOC).Count(), TabRebuildItem.itemRe, GameCanvas.menu2.isShowMenu));
    }

    /// <summary>A refusal may come as a passing notice only, which ends no wait.</summary>
    [Fact]
    public void ARefusedCraftKeepsItsMaterialsAndDoesNotLockTheGame()
    {
        open(ReadMessenge.SHOP_ANY_NGUYEN_LIEU);
        receive(Cmd_Message.HOP_RAC, (sbyte)0, (sbyte)3, Ore);
        key(Key.Return);
        Assert.NotNull(GameCanvas.currentDialog);
        // No answer comes in these frames. Escape must then close the wait dialog, while the three
        // entries stay in vecGem until a success empties it.
        step(100);
        key(Key.Escape);
        Assert.Equal((null, 3), (GameCanvas.currentDialog, TabRebuildItem.vecGem.size()));
        answer("craft", Success);
        Assert.Equal(0, TabRebuildItem.vecGem.size());
    }

    /// <summary>The next charm is put in where the player sees it, and nowhere else.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void WhoeverLeavesKeepsTheirNextCharm(bool leaves, int charms)
    {
        open(ReadMessenge.REBUILD);
        var charm = MainItem.MainItem_Material(9, "Bùa", 0, Material, 0, 0, "", 0, TabRebuildItem.TYPE_BUA_MAY_MAN, 4, 0, 0);
        Item.VecInvetoryPlayer.addElement(charm);
        TabRebuildItem.itemDaMayMan = charm;
        receive(Cmd_Message.REBUILD_ITEM, (sbyte)0, (short)9, Material, "40%");
        answer("upgrade", Failure);
        step();
        if (leaves)
        {
            GameCanvas.shopNpc!.cmdBack.perform();
        }

        watch();
        key(Key.Escape);
        step(2);
        // The client asks for the next charm by itself, once if the player stayed. The first charm
        // was put in by a received message and is not counted here.
        Assert.Equal(charms, sent(Cmd_Message.REBUILD_ITEM).Count());
    }

    [Fact]
    public void ARecipeTakesFivePlacesAndNoneForNothing()
    {
        // After the 2 come pairs of number and needed count. The pair (-1, 1) takes no place; ore
        // with 9 needed reads "4/9", as the bag holds 4, and gets colour 0 for too few.
        open(ReadMessenge.SHOP_HOP_AN, (sbyte)2, (short)-1, (short)1, Ore, (short)9);
        Assert.Equal((1, "4/9", 0), (TabRebuildItem.vecGem.size(), TabRebuildItem.numofGem[0], TabRebuildItem.numColor[0]));
        // Seven pairs of ore with 3 needed, since Ore is itself 3 and fills both halves. Five are
        // kept, and 4 held against 3 needed gives colour 1.
        receive(Cmd_Message.HOP_RAC, [(sbyte)4, (sbyte)7, .. Enumerable.Range(0, 14).Select(static _ => (object)Ore)]);
        Assert.Equal(5, TabRebuildItem.vecGem.size());
        Assert.Equal(1, TabRebuildItem.numColor[4]);
    }

    /// <summary>The cells were emptied for the next transfer, and what was put in since stays.</summary>
    [Fact]
    public void ANewTransferBeginsAfterTheLast()
    {
        open(ReadMessenge.REPLACE);
        receive(Cmd_Message.REPLACE_PLUS_ITEM, (sbyte)0, Sword, (sbyte)1);
        receive(Cmd_Message.REPLACE_PLUS_ITEM, (sbyte)0, Shield, (sbyte)0);
        answer("transfer", Success);
        watch();
        key(Key.Escape);
        step(2);
        // The last byte picks the cell: 1 is itemPlus, 0 itemFree. The init that follows must not
        // empty the cells once more.
        receive(Cmd_Message.REPLACE_PLUS_ITEM, (sbyte)0, Shield, (sbyte)1);
        GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!.init();
        Assert.Equal((Shield, null), ((short?)TabRebuildItem.itemPlus?.Id, TabRebuildItem.itemFree));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    [InlineData(300)]
    public void GlassesEndOnTheirPlaces(int seed)
    {
        CRes.r.setSeed(seed);
        var game = new GlassGame(100, 100);
        var places = game.standing.ToHashSet();
        game.hide(9);
        game.start();
        // The limit turns a shuffle that never ends into a failed phase check instead of a hanging
        // run.
        for (var i = 0; i < 1000 && game.phase == GlassPhase.Shuffle; i++)
        {
            game.update();
        }

        Assert.Equal(GlassPhase.Choice, game.phase);
        // Sets are compared because glasses may trade places; only the places they cover have to
        // agree.
        Assert.Equal(places, game.standing.ToHashSet());
    }

    [Fact]
    public void RewardsAreChosenByTheirPlaces()
    {
        // Potion 999 gets no template in this class, yet it keeps its place: the second Right
        // reaches the ore, and 1 is sent for it, not 0.
        receive(Cmd_Message.MINI_GAME, (sbyte)0, (sbyte)2, MainObject.CAT_POTION, (short)999, (short)1, Material, Ore, (short)2);
        var lottery = (TabLottery)GameCanvas.shopNpc!.VecTabScreen.elementAt(0)!;
        key(Key.Right);
        key(Key.Right);
        key(Key.Return);
        var choice = new myReader(Assert.Single(sent(Cmd_Message.MINI_GAME)).getData());
        Assert.Equal((1, 1), (choice.readByte(), choice.readByte()));
        receive(Cmd_Message.MINI_GAME, (sbyte)1, (sbyte)1, (sbyte)3);
        Assert.Equal((GlassPhase.Flight, null), (lottery.game.phase, GameCanvas.currentDialog));
    }

    [Fact]
    public void TheNextDrawWaitsUntilTheResultIsSeen()
    {
        receive(Cmd_Message.MINI_GAME, (sbyte)0, (sbyte)1, Material, Ore, (short)2);
        var game = ((TabLottery)GameCanvas.shopNpc!.VecTabScreen.elementAt(0)!).game;
        key(Key.Right);
        receive(Cmd_Message.MINI_GAME, (sbyte)1, (sbyte)0, (sbyte)3);
        game.hide(-1);
        game.start();
        while (game.phase != GlassPhase.Choice)
        {
            step();
        }

        key(Key.Return);
        // A repeated press sends no second choice, nor does a press right after the result. Forty
        // frames later Return asks for a new draw, with 1 as first byte instead of 2.
        key(Key.Return);
        receive(Cmd_Message.MINI_GAME, (sbyte)2, (sbyte)1, (sbyte)0, (sbyte)0);
        key(Key.Return);
        Assert.Equal([2], sent(Cmd_Message.MINI_GAME).Select(static request => request.getData()![0]));
        step(40);
        key(Key.Return);
        Assert.Equal([2, 1], sent(Cmd_Message.MINI_GAME).Select(static request => request.getData()![0]));
    }

    [Fact]
    public void AMedalThatNeedsNothingIsUpgradedToo()
    {
        open(ReadMessenge.SHOP_NANG_CAP_MEDAL);
        TabRebuildItem.itemRe = Item.getItemInventory(Equipment, Sword);
        key(Key.Return);
        Assert.Equal([4], sent(Cmd_Message.HOP_RAC).Select(static request => request.getData()![0]));
    }

    /// <summary>The place stands third after a prize, and second after none.</summary>
    [Theory]
    [InlineData(1, 9, 4)]
    [InlineData(0, 4, 9)]
    public void TheRewardIsRevealedWhereItLay(sbyte hasWon, sbyte second, sbyte third)
    {
        receive(Cmd_Message.MINI_GAME, (sbyte)0, (sbyte)1, Material, Ore, (short)2);
        var game = ((TabLottery)GameCanvas.shopNpc!.VecTabScreen.elementAt(0)!).game;
        game.pick(1);
        receive(Cmd_Message.MINI_GAME, (sbyte)2, hasWon, second, third);
        var seen = new List<(float, float)>();
        // paint hands the callback the place of what it draws. In both cases that must be place 4,
        // never 9, so hasWon decides which of the two last bytes is read.
        game.paint(new mGraphics(), (_, x, y) => seen.Add((x, y)));
        Assert.Equal(game.standing[4], Assert.Single(seen));
    }

    /// <summary>
    /// Upgrade, craft and transfer messages begin with 2, combine and medal with 5, and the gem
    /// message with the code itself. A kind not listed here goes out as a transfer, and its code is
    /// dropped.
    /// </summary>
    private static void answer(string kind, sbyte code)
    {
        switch (kind)
        {
            case "upgrade":
                receive(Cmd_Message.REBUILD_ITEM, (sbyte)2, code, Words);
                break;
            case "combine":
                receive(Cmd_Message.REBUILD_ITEM, (sbyte)5, code, Words);
                break;
            case "gem":
                receive(Cmd_Message.KHAM_NGOC, code, Words, (short)-1, Material);
                break;
            case "craft":
                receive(Cmd_Message.HOP_RAC, (sbyte)2, code, Words, Ore, Material);
                break;
            case "medal":
                receive(Cmd_Message.HOP_RAC, (sbyte)5, code, Words, Sword);
                break;
            default:
                receive(Cmd_Message.REPLACE_PLUS_ITEM, (sbyte)2, Words);
                break;
        }
    }

    /// <summary>
    /// rest follows the count of goods, which is 0, and can carry a recipe. The menu is closed so
    /// that one seen later comes from the test's own steps.
    /// </summary>
    private void open(sbyte window, params object[] rest)
    {
        receive(Cmd_Message.NPC_INFO, ["Thợ rèn", window, (short)0, .. rest]);
        GameCanvas.menu2.doCloseMenu();
        machine.clock.utcMillis += 400;
    }

    /// <summary>Watches until the smith speaks, but no longer than anyone would.</summary>
    private void watch()
    {
        // At most 400 frames of 33 ms, or 13.2 seconds. If the smith stays silent the method just
        // returns, and the caller's assertions have to notice.
        for (var i = 0; i < 400 && !GameCanvas.menu2.isShowMenu; i++)
        {
            machine.clock.utcMillis += 33;
            step();
        }
    }

    /// <summary>
    /// The shield is named "Kiếm" too; id and tier tell the pieces apart.
    /// </summary>
    private static MainItem piece(short id, sbyte tier) =>
        MainItem.MainItem_Item(id, "Kiếm", 0, tier, 0, 4, Equipment, [], 0, false, -1, 0, 1, 0, 0, 0, 0, 0);
}
