/*
 * Checks that a request counts once when the player repeats it while the answer is still on its
 * way. The tests bring client and server to a starting state with enterWorld and play, hold
 * answers back through answers.millis, press several times, and compare the outcome with what was
 * noted before. hurry does the repeated pressing and ends by setting the delay to zero, while
 * tests that need another rhythm set the delay themselves. Time is counted on the machine's clock,
 * which wait watches while play runs the game.
 */
using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Manors;
using Vardeen.PracticeServer.Voyages;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>The answer takes more than half a second, and the player presses again and again.</summary>
[Collection("game")]
public sealed class ImpatientTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const short Harbour = 19, Estate = 99;

    private Character character => server.world.accounts[Account].characters[0];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheNextLevelIsNotBoughtUnseen(bool isByMouse)
    {
        enterWorld(Account);
        character.coins = 10_000_000;
        server.inTurn(() => character.honours = character.honours with { kills = 1000 });
        var before = character.honours;

        GameCanvas.currentDialog = new DragonFlagDialog();
        hurry(() => pressCentre(isByMouse));
        // Four presses have raised the level by one: the later ones came before the player could
        // have read the next price.
        Assert.Equal(before.treasure + 1, character.honours.treasure);

        foreach (var config in (int[])[11, 12])
        {
            // The dialog of 11 would otherwise still be open on the second round and end the wait
            // for that of 12 at once.
            GameCanvas.end_Dialog();
            GlobalService.gI().requestUpgradeConfig(config);
            play(() => GameCanvas.currentDialog is UpgradeDialog);
            hurry(() => pressCentre(isByMouse));
        }

        Assert.Equal((before.soulRing + 1, before.title + 1), (character.honours.soulRing, character.honours.title));
        // Who has seen the new price may go on.
        pressCentre(isByMouse);
        // The dialog of 12 is still open, and this press comes after its answer, so a second level
        // is what the player wants.
        play(() => character.honours.title == before.title + 2);
    }

    [Fact]
    public void AFastFerryIsNotPaidForAgain()
    {
        character.map = Harbour;
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        var gems = character.bag.gems;
        server.inTurn(() => new FerryTalk(60).begin(server.online[0].visitor!, 0));
        // The talk was begun on the server, so the client has to hear of the voyage before its
        // ship screen can be shown.
        play(() => GameScreen.player.useShip);
        ShipScr.gI().Show();
        wait(400);
        hurry(() => pressKey(Key.Return));
        Assert.Equal((gems - 2, true), (character.bag.gems, ShipScr.gI().isSpeed));
        // This request goes round the ship screen and its keys, so the server itself has to leave
        // the gems alone once the ship is fast.
        GlobalService.gI().useShip(2);
        wait(1000);
        Assert.Equal(gems - 2, character.bag.gems);
    }

    [Fact]
    public void OneCastTakesOneBait()
    {
        (character.map, character.x, character.y) = (Estate, 1040, 760);
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        var manor = ManorFeature.manorOf(server.online[0].visitor!);
        var bait = manor.bait;
        // The spot is given in map coordinates, 70 to the right of the character and 15 above.
        // Taking off the camera's position turns it into a place on the screen, which click
        // expects.
        hurry(() => click(1110 - MainScreen.cameraMain.xCam, 745 - MainScreen.cameraMain.yCam));
        Assert.Equal(bait - 1, manor.bait);
    }

    [Fact]
    public void APieceIsPutOnAndStaysOn()
    {
        enterWorld(Account);
        play(() => server.online[0].isOnMap && Item.VecInvetoryPlayer.size() > 0);
        // The piece must fit the character's class, or the server would have a reason to refuse
        // even the first request.
        var piece = character.bag.things.First(thing => thing.category == MainObject.CAT_ITEM && server.world.items.fits(character.clazz, thing));
        hurry(() => GlobalService.gI().Use_Item(piece.serial, 0));
        // Four requests name the same serial. If a later one took the piece off or exchanged it,
        // it would be missing here or back in the bag below.
        Assert.Contains(piece, character.wardrobe.worn.Values);

        // A request that has been on its way for long means no other piece.
        Assert.Null(character.bag.find(MainObject.CAT_ITEM, piece.serial));
    }

    [Fact]
    public void APointRaisesASkillByOne()
    {
        enterWorld(Account);
        play(() => TabSkillsNew.vecPaintSkill.size() > 0);
        var skill = TabSkillsNew.vecPaintSkill.elementAt(1)!;
        var level = Player.mCurentLvSkill[skill.Id];
        // The menu is built anew for each press and its last command performed, so the four
        // presses are four separate commands rather than one that might remember having been used.
        hurry(() => TabSkillsNew.doMenu(skill)[^1].perform());
        Assert.Equal(level + 1, Player.mCurentLvSkill[skill.Id]);
    }

    [Fact]
    public void AHuntThatIsSwitchedOnStaysOn()
    {
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        server.inTurn(() => server.words["treomay"](server.online[0].visitor!, []));
        play(() => AutoConfigDialog.isGranted);
        GameCanvas.currentDialog = new AutoConfigDialog();
        // Four presses on a plain switch would end where they began, at off. The hunt stays on
        // only if the repeats are ignored, and both server and client must say so.
        hurry(static () => GameCanvas.currentDialog!.commandPointer(19, -1));
        Assert.True(character.autoModes.huntsMonsters && Player.isAutoTSQuai);
    }

    [Fact]
    public void ThePriceThatIsBeingTypedStays()
    {
        enterWorld(Account);
        GlobalService.gI().Send_BlackMarket_Action(0, 0, 0);
        play(() => GameCanvas.currentScreen is BlackMarketScreen);
        wait(400);
        pressKey(Key.Left);
        pressKey(Key.Right);
        // The delay stays at 600 to the end of the test. Return is pressed at 0, 100 and 400
        // milliseconds, before the first answer can have come.
        answers.millis = 600;
        foreach (var pause in (int[])[100, 300, 0])
        {
            pressKey(Key.Return);
            wait(pause);
        }

        play(() => GameCanvas.subDialog != null);
        var form = Assert.IsType<InputDialog>(GameCanvas.subDialog);
        // Long enough for answers to the later presses to arrive. One that opened a new form would
        // throw away what the player had typed, hence the check for the very same object.
        wait(1500);
        Assert.Same(form, GameCanvas.subDialog);
    }

    [Fact]
    public void TheSmithWorksOnThePieceWhosePriceWasShown()
    {
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        server.inTurn(() =>
        {
            var visitor = server.online[0].visitor!;
            server.words["ren"](visitor, []);
            // The outcome is fixed beforehand, so that a piece whose tier stays at 0 was not
            // worked on, rather than unlucky.
            visitor.anvil.fate = Anvil.Success;
            new ForgeTalk("Cường hóa", ReadMessenge.REBUILD).begin(visitor, 0);
        });
        play(() => GameCanvas.currentScreen == GameCanvas.shopNpc);
        var pieces = character.bag.things.Where(static thing => thing.category == MainObject.CAT_ITEM).Take(2).Select(static thing => thing.serial).ToArray();
        give(pieces[0]);
        play(() => TabRebuildItem.itemRe?.Id == pieces[0]);
        GameCanvas.menu2.doCloseMenu();
        var mode = new UpgradeMode();
        mode.confirm();
        // The command is kept from the first piece's menu, to be performed after the second piece
        // has taken its place.
        var pay = GameCanvas.menu2.menuItems.elementAt(0)!;

        answers.millis = 600;
        give(pieces[1]);
        play(() => TabRebuildItem.itemRe?.Id == pieces[1]);
        // The price that was agreed to was that of the first one.
        pay.perform();
        wait(1000);
        // The payment was agreed to for the first piece while the second lay with the smith, so
        // neither may have been changed.
        Assert.All(character.bag.things, static thing => Assert.Equal(0, thing.tier));
        // The first one is on its way back to the smith when the second one's price is agreed to.
        give(pieces[0]);
        // The answer for the first piece takes 600 milliseconds, so the client still shows the
        // second one and its price. The work must go to that one, which the tiers 0 and 1 below
        // confirm.
        GameCanvas.menu2.menuItems.elementAt(0)!.perform();
        play(() => TabRebuildItem.isBeginEff != 0);
        Assert.Equal((0, 1), (character.bag.find(MainObject.CAT_ITEM, pieces[0])!.tier, character.bag.find(MainObject.CAT_ITEM, pieces[1])!.tier));

        static void give(short piece) =>
            ForgeCommands.upgrade.perform((TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(0)!, Item.getItemInventory(MainObject.CAT_ITEM, piece)!);
    }

    /// <summary>The last press goes on selling what has just been put on offer.</summary>
    [Fact]
    public void OneSaleTooManyDoesNotEndSelling()
    {
        enterWorld(Account);
        GlobalService.gI().Send_BlackMarket_Action(0, 0, 0);
        play(() => GameCanvas.currentScreen is BlackMarketScreen);
        var pieces = character.bag.things.Where(static thing => thing.category == MainObject.CAT_ITEM).ToArray();
        GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_ITEM, pieces[0].serial, 1);
        play(() => GameCanvas.subDialog is InputDialog);
        answers.millis = 600;
        pressKey(Key.Return);
        wait(100);
        // The first sale is already under way, so this one asks for a piece that will be on offer
        // by the time it is dealt with.
        GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_ITEM, pieces[0].serial, 1);
        wait(1000);
        GameCanvas.end_Dialog();
        // Both earlier answers are in after 1000 milliseconds. Another piece must still bring up
        // the form for its price, which shows that selling goes on.
        GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_ITEM, pieces[1].serial, 1);
        wait(1000);
        Assert.IsType<InputDialog>(GameCanvas.subDialog);
    }

    /// <summary>The bag is full, and the refusal takes its time.</summary>
    [Fact]
    public void AClaimWaitsOnlyWhileItIsUnderWay()
    {
        enterWorld(Account);
        play(() => server.online[0].isOnMap);
        server.inTurn(() =>
        {
            // Fills the places that are left, so that the reward finds no room. Each put has to
            // add a thing of its own, or the loop would not end.
            while (character.bag.things.Count < character.bag.places)
            {
                character.bag.put(server.online[0], new Thing(MainObject.CAT_ITEM, 0));
            }

            server.words["nap"](server.online[0].visitor!, [5000]);
        });
        GlobalService.gI().topupMilestone(0, 0);
        play(() => GameCanvas.currentDialog is TopupMilestoneDialog);
        var dialog = (TopupMilestoneDialog)GameCanvas.currentDialog!;
        var milestone = dialog.milestones[1];
        answers.millis = 600;
        dialog.commandPointer(1, 1);
        Assert.Equal(TopupMilestoneData.Claiming, milestone.status);
        // The client marks the claim at once, without waiting for an answer. The refusal must lift
        // that mark again, or the reward could not be claimed once there is room.
        play(() => milestone.status == TopupMilestoneData.Claimable);
    }

    /// <summary>Presses at once, after 100 and 400 milliseconds, and just when the answer comes.</summary>
    private void hurry(Action press)
    {
        answers.millis = 600;
        // The presses fall at about 0, 100, 400 and 700 milliseconds: three before the first
        // answer, due at 600, and one after it. The last pause lets the answer to the fourth
        // press, due at 1300, arrive before the delay is taken away.
        foreach (var pause in (int[])[100, 300, 300, 1500])
        {
            press();
            wait(pause);
        }

        answers.millis = 0;
    }

    private void wait(int millis)
    {
        // The end is reckoned on the game's clock, not the computer's, so a pause keeps its place
        // among the delayed answers however fast the test runs.
        var end = machine.clock.utcMillis + millis;
        play(() => machine.clock.utcMillis >= end);
    }

    private void pressCentre(bool isByMouse)
    {
        if (isByMouse)
        {
            click(GameCanvas.currentDialog!.center!.xCmd, GameCanvas.currentDialog.center.yCmd);
        }
        else
        {
            pressKey(Key.Return);
        }
    }

    private static void click(int x, int y)
    {
        // The game takes pointer places in real pixels, so its own units are multiplied by the
        // zoom.
        GameCanvas.pointerPressed(x * mGraphics.zoomLevel, y * mGraphics.zoomLevel);
        GameCanvas.pointerReleased(x * mGraphics.zoomLevel, y * mGraphics.zoomLevel);
        AppCanvas.gamecanvas.update();
        AppCanvas.gamecanvas.update();
    }

    private static void pressKey(Key key)
    {
        GameCanvas.keyPressed(MyKeyMap.map(key));
        GameCanvas.keyReleased(MyKeyMap.map(key));
        // The frame is run right here, so that the key has been taken in before the caller counts
        // its pause.
        AppCanvas.gamecanvas.update();
    }
}
