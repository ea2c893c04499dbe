/*
 * Drops a potion through the message handler and follows it until it is taken or its time is over.
 * The constructor sets up the player, the map and the screen before the message arrives, then
 * clears requests.sent so that tests count their own requests. drop looks the thing up afresh at
 * each use and is null once it is gone.
 */
namespace Vardeen.Game.Tests.Actors;

/// <summary>A thing falls beside a player, who wants it.</summary>
public sealed class DropTests : HandlerTests
{
    private const sbyte Potion = MainObject.CAT_POTION;
    private const short Id = 70;

    private readonly Player player;

    public DropTests()
    {
        GameScreen.player = player = new Player(1, MainObject.CAT_PLAYER, "thạch sanh", 150, 120) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(player);
        TestMap.setMap(20, 12);
        GameScreen.gI().Show();
        receive(Cmd_Message.ITEM_DROP, Potion, (short)-1, (short)3, Id, "Bình máu", (sbyte)0, (short)1);
        requests.sent.Clear();
    }

    private static MainObject? drop => MainObject.get_Object(Id, Potion);

    [Fact]
    public void ATapAsksForItOnce()
    {
        step(12);
        for (var i = 0; i < 2; i++)
        {
            // A thing's place is on the map and a click is on the screen, so the camera is taken
            // off.
            click(drop!.x - MainScreen.cameraMain.xCam, drop.y - MainScreen.cameraMain.yCam);
        }

        Assert.Single(requests.sent, static message => message.command == Cmd_Message.GET_ITEM_MAP);
        step(41);
        key(Key.Digit3);
        // The count includes the request from the taps: after 41 more steps the key may ask again.
        Assert.Equal(2, requests.sent.Count(static message => message.command == Cmd_Message.GET_ITEM_MAP));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void ItFliesToItsPickerEvenOutOfTheAir(int stepsLater)
    {
        step(stepsLater);
        receive(Cmd_Message.GET_ITEM_MAP, Potion, Id, (short)1);
        step(12);
        Assert.Null(drop);
    }

    [Fact]
    public void NamesOfThingsThatLieTogetherStandOverEachOther()
    {
        receive(Cmd_Message.ITEM_DROP, Potion, (short)-1, (short)3, (short)(Id + 1), "Bình mana", (sbyte)0, (short)1);
        step(12);
        var other = MainObject.get_Object(Id + 1, Potion)!;
        // Both things fell from the same source, so their names would cover each other without a
        // different lift.
        Assert.InRange(Math.Abs(nameY(drop!) - nameY(other)), 11, 60);

        static int nameY(MainObject thing) => thing.y + thing.focusLift()!.Value;
    }

    [Fact]
    public void WhenItsPickerIsOutOfSightItIsGone()
    {
        // Nobody here has the id 99, so there is no one to fly to and one step removes it.
        receive(Cmd_Message.GET_ITEM_MAP, Potion, Id, (short)99);
        step();
        Assert.Null(drop);
    }

    [Fact]
    public void ItLiesForAMinute()
    {
        // After 59.9 seconds it still lies there; another 100 ms complete the minute.
        machine.clock.utcMillis += 59_900;
        step(10);
        Assert.NotNull(drop);
        machine.clock.utcMillis += 100;
        step(2);
        Assert.Null(drop);
    }
}
