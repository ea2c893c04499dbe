/*
 * Checks whom the player's focus falls on and whom setFirePlayer lets him fight. The constructor
 * lays out a map, shows the game screen and gives the player stamina; each test then places people
 * or items, calls the player or clicks, and looks at GameScreen.ObjFocus or the returned answer.
 * Focus, stamina and the village flag are static, so a test's outcome depends on what was set
 * there before the call.
 */
namespace Vardeen.Game.Tests.Actors.People;

/// <summary>Whom the player chooses, keeps and may attack.</summary>
public sealed class FocusTests : WorldTests
{
    public FocusTests()
    {
        setMap(30, 12);
        GameScreen.gI().Show();
        // The fighting rules read this: with 0 a standing monster is refused as a target.
        Player.PointSucKhoe = 100;
        Player.timeFocusLast = 20;
    }

    [Fact]
    public void ThingsAreMoreInterestingThanPeopleAndAreKeptWhileNear()
    {
        var near = add(2, 120, 100);
        var thing = new Item_Drop(3, MainObject.CAT_POTION, "Bình máu", 180, 100, 0, 0);
        GameScreen.addPlayer(thing);
        player.setFocus();
        Assert.Equal(thing, GameScreen.ObjFocus);

        (thing.x, thing.y) = (260, 100);
        player.setFocus();
        Assert.Equal(thing, GameScreen.ObjFocus);
        // At x = 260 the item was still kept, and three pixels further it is given up for the
        // person, so the limit of keeping lies between the two.
        thing.x = 263;
        player.setFocus();
        Assert.Equal(near, GameScreen.ObjFocus);
    }

    [Fact]
    public void TheNextOneIsChosenInTurn()
    {
        MainObject first = add(2, 120, 100), second = add(3, 130, 100);
        add(4, 400, 100);
        var chosen = new List<MainObject?>();
        for (var i = 0; i < 3; i++)
        {
            player.nextFocus();
            chosen.Add(GameScreen.ObjFocus);
        }

        Assert.Equal([first, second, first], chosen);
    }

    [Fact]
    public void ATappedPlayerIsOfferedAMenuThatActsOnHim()
    {
        var requests = SentRequests.watch();
        var other = new Other_Players(2, MainObject.CAT_PLAYER, "tấm", 130, 100);
        GameScreen.addPlayer(other);
        click(130 - MainScreen.cameraMain.xCam, 95 - MainScreen.cameraMain.yCam);
        Assert.Equal((other, true), (GameScreen.ObjFocus, GameScreen.timePaintCmdGiaotiep > 0));

        GameScreen.gI().cmdGiaotiep.perform();
        Assert.Equal((true, other), (GameCanvas.menu2.isShowMenu, Menu2.objSelect));
        // The focus is cleared on purpose: the party request must still go out, with the tapped
        // player remembered in Menu2.objSelect.
        GameScreen.ObjFocus = null;
        GameScreen.gI().cmdMoiParty.performRow();
        Assert.Contains(requests.sent, static message => message.command == Cmd_Message.PARTY);
    }

    /// <summary>
    /// Rows are own group, other's group and other's level. For 0 against -1 the level decides: 10
    /// is spared, 11 is an enemy. Equal groups such as 3 and 3 are at peace, 3 and 4 are not.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, 50, false)]
    [InlineData(0, -1, 10, false)]
    [InlineData(0, -1, 11, true)]
    [InlineData(-1, 0, 1, true)]
    [InlineData(3, 3, 50, false)]
    [InlineData(3, 4, 1, true)]
    [InlineData(10, 0, 50, false)]
    [InlineData(11, 13, 50, false)]
    [InlineData(13, 12, 50, true)]
    [InlineData(12, 11, 50, true)]
    [InlineData(12, 12, 50, false)]
    public void GroupsDecideWhoFightsWhom(sbyte own, sbyte theirs, short level, bool isEnemy)
    {
        var other = add(2, 120, 100);
        (player.typePk, other.typePk, other.Lv) = (own, theirs, level);
        Assert.Equal(isEnemy, player.setFirePlayer(other));
        // With this many points every row turns false, even those that were enemies a moment ago.
        player.pointPk = 2000;
        Assert.False(player.setFirePlayer(other));
    }

    /// <summary>The first rule that says anything decides.</summary>
    [Theory]
    [InlineData("a monster", true)]
    [InlineData("a monster, without stamina", false)]
    [InlineData("a dead monster", false)]
    [InlineData("a sleeping one, without stamina", true)]
    [InlineData("a monster, while stunned", false)]
    [InlineData("one whom the server marked, while stunned", true)]
    [InlineData("a clone of the own flag", false)]
    [InlineData("a clone of another flag", true)]
    public void CircumstancesDecideBeforeGroupsDo(string whom, bool isEnemy)
    {
        MainObject other = new Other_Players(9, whom.Contains("clone") || whom.Contains("marked") ? MainObject.CAT_PLAYER : MainObject.CAT_MONSTER, "", 120, 100);
        Player.PointSucKhoe = whom.Contains("without stamina") ? 0 : 5;
        player.statuses.isStun = whom.Contains("while stunned");
        other.Action = whom == "a dead monster" ? MainObject.AC_DIE : MainObject.AC_STAND;
        other.statuses.isSleep = whom.Contains("sleeping");
        other.typefire = whom.Contains("marked") ? MainObject.CAN_FIRE : MainObject.CAN_NOT_FIRE;
        other.typeSpec = whom.Contains("clone") ? MainObject.SPEC_MONSTER : MainObject.SPEC_NORMAL;
        (player.typePk, other.typePk) = (2, (sbyte)(whom == "a clone of the own flag" ? 2 : 3));
        Assert.Equal(isEnemy, player.setFirePlayer(other));
    }

    [Fact]
    public void AVillageIsPeaceful()
    {
        var other = add(2, 120, 100);
        other.typePk = 0;
        // Elsewhere a target of group 0 can be an enemy, as the row (-1, 0, 1, true) above shows.
        GameScreen.isMapLang = true;
        Assert.False(player.setFirePlayer(other));
    }
}
