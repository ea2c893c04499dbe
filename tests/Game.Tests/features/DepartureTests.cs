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
        var lost = GameScreen.player;
        server.inTurn(() => server.online[0].leave());
        play(() => GameCanvas.currentScreen == GameCanvas.game && GameScreen.player != lost);
        Assert.Equal(Harbour, GameCanvas.loadmap.idMap);
        Assert.False(GameScreen.infoGame.isShipMove || GameScreen.player.useShip);
        AppCanvas.update();
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
    }

    private void board()
    {
        enterWorld("bahiepsi");
        travel(Harbour);
        var talk = server.world.maps[Harbour].villagers.First(villager => villager.id == Ferryman).talk as PracticeServer.Talks.MenuTalk;
        server.inTurn(() => talk!.choices[0].then.begin(server.visitors.First(), Ferryman));
        play(() => GameScreen.infoGame.isShipMove);
    }

    private void travel(short to)
    {
        play(() => server.visitors.Any());
        var player = server.visitors.First().player;
        server.inTurn(() => server.words["di"](player.visitor!, [to]));
        play(() => player.isOnMap && GameCanvas.loadmap.idMap == to && GameCanvas.currentScreen == GameCanvas.game);
    }
}
