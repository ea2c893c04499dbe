/*
 * Checks that a ferry journey neither outlives its reason nor gets stuck, when the passenger is
 * moved elsewhere, loses the connection or is offered a talk. Each test calls board, which travels
 * to the harbour and starts the departure through the ferryman's first choice, and then disturbs
 * the journey. The flags isShipMove and useShip, the loaded map and the open menu show the
 * outcome.
 */
namespace Vardeen.Game.Tests.Features;

[Collection("game")]
public sealed class DepartureTests : PracticeTests
{
    private const short Harbour = 19, Ferryman = -44;

    [Fact]
    public void WhoeverIsElsewhereBeforeTheFerryLeavesStaysThere()
    {
        board();
        Assert.True(GameScreen.player.useShip);

        travel(Harbour);
        Assert.False(GameScreen.infoGame.isShipMove);
        Assert.False(GameScreen.player.useShip);
    }

    [Fact]
    public void WhoeverIsLostAtSeaWakesUpAshore()
    {
        board();
        ShipScr.gI().Show();
        // Kept for comparison: a different player object shows that the world has been entered
        // anew, and that the old game screen is not just still standing.
        var lost = GameScreen.player;
        server.inTurn(() => server.online[0].leave());
        play(() => GameCanvas.currentScreen == GameCanvas.game && GameScreen.player != lost);
        Assert.Equal(Harbour, GameCanvas.loadmap.idMap);
        Assert.False(GameScreen.infoGame.isShipMove || GameScreen.player.useShip);
        // One more update, because a leftover journey would bring the ship screen back only then.
        AppCanvas.update();
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
    }

    /// <summary>An impatient passenger presses Return again, and the answer comes when the ferry is already on its way.</summary>
    [Fact]
    public void NoTalkKeepsTheFerryFromArriving()
    {
        board();
        server.inTurn(() => talk.begin(server.visitors.First(), Ferryman));
        GameScreen.ObjFocus = MainObject.get_Object(Ferryman, MainObject.CAT_NPC);
        GameScreen.player.setPointFocus();
        Assert.False(GameCanvas.menu2.isShowMenu);

        ShipScr.gI().Show();
        // Ends with either outcome, so that a menu that holds up the ferry fails the assertion
        // below at once instead of running out the wait.
        play(() => GameCanvas.loadmap.idMap != Harbour || GameCanvas.menu2.isShowMenu);
        Assert.False(GameCanvas.menu2.isShowMenu);
    }

    private PracticeServer.Talks.MenuTalk talk =>
        (PracticeServer.Talks.MenuTalk)server.world.maps[Harbour].villagers.First(villager => villager.id == Ferryman).talk!;

    /// <summary>
    /// Returns while the ferry is about to leave, with the ship screen not yet shown by the test.
    /// </summary>
    private void board()
    {
        enterWorld("bahiepsi");
        travel(Harbour);
        server.inTurn(() => talk.choices[0].then.begin(server.visitors.First(), Ferryman));
        play(() => GameScreen.infoGame.isShipMove);
    }

    private void travel(short to)
    {
        play(() => server.visitors.Any());
        // The player is held and not the visitor, so that its presence on the map can be asked for
        // after the move.
        var player = server.visitors.First().player;
        server.inTurn(() => server.words["di"](player.visitor!, [to]));
        play(() => player.isOnMap && GameCanvas.loadmap.idMap == to && GameCanvas.currentScreen == GameCanvas.game);
    }
}
