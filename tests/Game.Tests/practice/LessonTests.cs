/*
 * Follows the client's guided lessons and checks that they go on when the player has really done
 * what was asked, even after a detour. begin enters the world, goes to map 0 and puts the shared
 * help at a given step, so a test can start in the middle of the course. Tests then act through
 * the bag, the menus or tap, and wait until setStep_Next answers true for the expected step. Steps
 * that depend on the server must stay open until its answer has arrived.
 */
namespace Vardeen.Game.Tests.Practice;

/// <summary>Lessons, and players who do something else meanwhile.</summary>
[Collection("game")]
public sealed class LessonTests : PracticeTests
{
    private const int Ring = 4;

    private static MainHelp help => GameScreen.help;

    [Fact]
    public void ThePointerIsBackAfterAVisitToTheMarket()
    {
        begin(2, 4);
        play(() => help.p != null);
        GlobalService.gI().Send_BlackMarket_Action(0, 0, 0);
        play(() => GameCanvas.currentScreen is BlackMarketScreen);
        var steps = 0;
        // The condition is asked again and again as the game runs, so counting the askings lets it
        // run on for 60 of them with the market open.
        play(() => ++steps == 60);
        press(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
        play(() => help.p != null);
    }

    [Fact]
    public void ATapOnTheMarkLeadsThereWhoeverStandsBesideIt()
    {
        begin(0, 4);
        help.commandPointer(0, -1);
        var mark = help.p!;
        // The other player stands 5 to the right and 5 below the mark, so close that the tap could
        // be meant for either.
        GameScreen.addPlayer(new MainObject(99, MainObject.CAT_PLAYER, "Tấm", mark.x + 5, mark.y + 5));
        tap(mark.x, mark.y);
        play(() => help.setStep_Next(1, 0));
    }

    /// <summary>Who has clicked a little beside the mark stands on the next tile, to which no road leads.</summary>
    [Fact]
    public void ATapOnTheMarkLeadsThereFromTheNextTile()
    {
        begin(0, 4);
        help.commandPointer(0, -1);
        var (mark, player) = (help.p!, GameScreen.player);
        // The player is put left of the mark, unless that tile is T_MAP_STAND: then side is 1 and
        // the place is one tile to the right.
        var side = GameCanvas.loadmap.getTile(mark.x - LoadMap.wTile, mark.y) == LoadMap.T_MAP_STAND ? 1 : -1;
        (player.x, player.y) = (mark.x + side * LoadMap.wTile, mark.y);
        player.resetXY();
        tap(mark.x, mark.y);
        play(() => help.setStep_Next(1, 0));
    }

    [Fact]
    public void BootsArePraisedWhenTheyAreWorn()
    {
        begin(3, 3);
        GameCanvas.AllInfo.Show(GameScreen.gI());
        help.commandPointer(0, -1);
        var bag = (TabShopNew)GameCanvas.AllInfo.VecTabScreen.elementAt(0)!;
        var ring = owned(Ring);
        BagCommands.use.perform(bag, ring);
        GameCanvas.menu2.menuItems.elementAt(0)!.perform();
        play(() => Item.VecEquipPlayer.get(MainTemplateItem.I_NHAN1)?.itemName == ring.itemName);
        // Something has been put on, but a ring is not what the lesson asked for.
        Assert.True(help.waitsFor(Exercise.WearBoots));

        BagCommands.use.perform(bag, owned(MainHelp.Boots));
        // The request has just left, and the lesson must not praise the player before the server
        // has confirmed the boots.
        Assert.True(help.waitsFor(Exercise.WearBoots));
        play(() => help.setStep_Next(3, 5));
    }

    /// <summary>Only the wounded can drink. The others go on without being told that they have.</summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(100, 5)]
    public void APotionIsToldOfWhenItHasBeenDrunk(int wounds, int next)
    {
        begin(2, 3);
        GlobalService.gI().chatPopup($"/thuong {wounds}");
        // With no wounds there is nothing to wait for; otherwise the client must know of the lost
        // health before the potion is used.
        play(() => wounds == 0 || GameScreen.player.hp < GameScreen.player.maxHp);
        GameCanvas.AllInfo.Show(GameScreen.gI());
        help.commandPointer(0, -1);
        var bag = (TabShopNew)GameCanvas.AllInfo.VecTabScreen.elementAt(0)!;
        BagCommands.use.perform(bag, Item.VecInvetoryPlayer.elementAt(Lessons.find(static item => item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.HP }))!);
        // With 100 wounds the lesson waits for the drink to be confirmed and then reaches 5. With
        // 0 it waits for nothing and goes on to 6.
        Assert.Equal(wounds > 0, help.waitsFor(Exercise.DrinkPotion));
        play(() => help.setStep_Next(2, next));
    }

    [Fact]
    public void OnlyWhatTheServerGrantsIsPraised()
    {
        begin(8, 6);
        GameCanvas.AllInfo.Show(GameScreen.gI());
        // The point is given to the client alone. The server knows nothing of it and refuses to
        // spend it, so the lesson has to keep waiting after the refusal.
        Player.diemKyNang = 1;
        help.commandPointer(0, -1);
        Assert.True(help.waitsFor(Exercise.AddSkill));
        GlobalService.gI().Add_Base_Skill_Point(1, 1, 99);
        play(() => GameCanvas.currentDialog is MsgDialog { isFromServer: true });
        Assert.True(help.waitsFor(Exercise.AddSkill));
    }

    private void begin(int step, int next)
    {
        enterWorld("bahiepsi");
        play(() => server.visitors.Any());
        GlobalService.gI().chatPopup("/di 0");
        // The map's number alone is not enough, as the game's screen has to be back before a
        // lesson can point at anything.
        play(() => GameCanvas.loadmap.idMap == 0 && GameCanvas.currentScreen == GameCanvas.game);
        // Nobody can walk where a villager stands, and roads lead round them once they are there.
        play(() => Array.TrueForAll(server.world.maps[0].villagers, static villager => MainObject.get_Object(villager.id, MainObject.CAT_NPC) != null));
        (help.Step, help.Next) = (step, next);
        help.setNext();
    }

    /// <summary>
    /// Takes map coordinates and turns them into real pixels by way of the camera and the zoom. No
    /// frame is run here, so the tap takes effect in the play that follows.
    /// </summary>
    private void tap(int x, int y)
    {
        machine.clock.utcMillis += 400;
        (x, y) = ((x - MainScreen.cameraMain.xCam) * mGraphics.zoomLevel, (y - MainScreen.cameraMain.yCam) * mGraphics.zoomLevel);
        GameCanvas.pointerPressed(x, y);
        GameCanvas.pointerReleased(x, y);
    }

    /// <summary>
    /// Looks up the place of a piece in the client's own bag, so it must be called after the bag
    /// has arrived and for a type that the character owns.
    /// </summary>
    private static Item owned(int type) =>
        Item.VecInvetoryPlayer.elementAt(Lessons.find(item => item.ItemCatagory == MainObject.CAT_ITEM && item.type_Only_Item == type))!;
}
