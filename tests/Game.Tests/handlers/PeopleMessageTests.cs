/*
 * Follows another player, number 40, from the first move to the exit, and the own player, number
 * 1, when the server corrects his place or tells of his pet. The constructor sets up the map, the
 * game screen and the own player; move and describe send the two messages that most tests are made
 * of, and asked counts what the client requested in return. A move for an unknown number creates a
 * nameless actor and asks for its description, so move comes before describe for anybody but the
 * own player.
 */
namespace Vardeen.Game.Tests.Handlers;

/// <summary>Other players come, are described, walk and go; and the server moves the own one.</summary>
public sealed class PeopleMessageTests : HandlerTests
{
    private const short Id = 40;
    private const sbyte Character = MainObject.CAT_PLAYER, Walks = 0;

    private readonly Player player;

    public PeopleMessageTests()
    {
        // The name is in small letters, the form in which descriptions are stored as well. Number
        // 1 addresses him in the tests below.
        GameScreen.player = player = new Player(1, Character, "thạch sanh", 60, 60) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(player);
        TestMap.setMap(20, 12);
        GameScreen.gI().Show();
        LoadMapScreen.isNextMap = true;
    }

    private static Other_Players? other => (Other_Players?)MainObject.get_Object(Id, Character);

    [Fact]
    public void SomebodyComesIsAskedForOnceAndIsDescribed()
    {
        // The first move puts him at 100; the second only sets the goal to 130, as no step has
        // run. The open request is not repeated until 3000 ms have gone by without an answer.
        move(Id, 100, 80);
        move(Id, 130, 80);
        Assert.Equal((100, 130, ""), (other!.x, other.toX, other.name));
        Assert.Single(asked(Cmd_Message.CHAR_INFO));
        GameCanvas.timeNow += 3000;
        move(Id, 140, 80);
        Assert.Equal(2, asked(Cmd_Message.CHAR_INFO).Count());

        // The party knows him in small letters and the description says "Tấm". The name is lowered
        // before the two are compared, or he would not count as a member.
        Player.party = new MainParty("tấm", 5, 1, 0);
        describe("Tấm");
        Assert.Equal(("tấm", 5, 3, true), (other.name, other.figure.body, other.typeMount, other.isParty));
        Assert.Equal([0, 1, -1], other.figure.glow.slotGem);
        Assert.Equal([1], glows());
        // A move of a party member also updates his row in the party: 150, 90 from this message,
        // and the health 80 from the description before.
        move(Id, 150, 90);
        var member = Player.party.vecPartys.elementAt(0)!;
        Assert.Equal((150, 90, 80L), (member.x, member.y, member.hp));

        static IEnumerable<int> glows()
        {
            foreach (var glow in other!.effects.vecEffectCharWearing)
            {
                yield return glow.type;
            }
        }
    }

    /// <summary>
    /// Only kind and comma together make a robber, and then the comma is cut off. With kind 0 it
    /// stays part of the name.
    /// </summary>
    [Theory]
    [InlineData("cướp,", MainObject.CHARMONSTER, "cướp", true)]
    [InlineData("tấm,", 0, "tấm,", false)]
    public void ARobberIsToldByAComma(string sent, sbyte kind, string name, bool isRobber)
    {
        move(Id, 100, 80);
        describe(sent, kind);
        Assert.Equal((name, isRobber), (other!.name, other.iscuop));
    }

    /// <summary>The server's people may look like players: they have a mark, and talk by a number of their own.</summary>
    [Fact]
    public void AVillagerWhoLooksLikeAPlayerIsTalkedTo()
    {
        const sbyte master = -62;
        move(Id, 100, 80);
        // Described twice, but marked only once on the small map.
        describe("Võ sư", master);
        describe("Võ sư", master);
        Assert.Equal(1, MiniMap.vecNPC_Map.size());
        receive(Cmd_Message.QUEST, (sbyte)0, (sbyte)1, (short)9, (sbyte)0, "Tập võ", master, "1A", MainQuest.Q_TALK, "");
        Assert.Equal(Villager.Offers, other!.villager.typeNPC);

        GameScreen.ObjFocus = other;
        // The request must carry the villager's number -62, which the quest uses too, and not the
        // actor's number 40.
        player.setPointFocus();
        Assert.Equal(master, Assert.Single(asked(Cmd_Message.NPC_INFO)).getData()![0]);
    }

    /// <summary>A picture of somebody else would leave its size behind, and the name far above the head.</summary>
    [Fact]
    public void AVillagerIsBareUntilDescribed()
    {
        // Lies under number 0, the value a villager has before anything is known of him. If the
        // guard took it, his height would be 200 instead of 40.
        GameScreen.HashImageNPC.put((sbyte)0, new MainImage { img = mImage.createImage(ArrayCast.cast(TestPictures.picture(20, 200))) });
        receive(Cmd_Message.OBJECT_MOVE, MainObject.CAT_NPC, (short)0, (short)-61, (short)100, (short)80, Walks);
        var guard = MainObject.get_Object(-61, MainObject.CAT_NPC)!;
        guard.paint(new mGraphics());
        Assert.Equal(40, guard.hOne);
    }

    [Fact]
    public void ADescriptionThatWasCutShortChangesNothing()
    {
        move(Id, 100, 80);
        // Ends after the name and the x. A description is applied only once it has been read to
        // the end, so neither the name nor the goal 9 gets through.
        receive(Cmd_Message.CHAR_INFO, Id, "Tấm", (short)9);
        Assert.Equal(("", 100), (other!.name, other.toX));
    }

    [Fact]
    public void WhoLeavesIsGoneAndWhoIsMovedStays()
    {
        move(Id, 100, 80);
        receive(Cmd_Message.PLAYER_EXIT, Id);
        // The own number: the server cannot take the player out of his own world in this way, as
        // the check of isStop at the end shows.
        receive(Cmd_Message.PLAYER_EXIT, (short)1);
        // Three steps leave him still on the way out, so the move that follows keeps him. The
        // second exit has no such move, and ten steps complete it.
        step(3);
        move(Id, 120, 80);
        step(10);
        Assert.NotNull(other);
        receive(Cmd_Message.PLAYER_EXIT, Id);
        step(10);
        Assert.Null(other);
        Assert.False(player.isStop);
    }

    /// <summary>Who falls and goes home comes back at once where that is the same map.</summary>
    [Fact]
    public void WhoLeftDeadAndComesBackAliveStandsUp()
    {
        move(Id, 100, 80);
        describe("Tấm");
        receive(Cmd_Message.DIE_PLAYER, Id, (short)1, (short)0, Character);
        Assert.Equal(MainObject.AC_DIE, other!.Action);
        receive(Cmd_Message.PLAYER_EXIT, Id);
        // Requests are counted from the start of the test, so only the difference tells that one
        // who has left must be asked for again. The new description, with health 80, then raises
        // him from the dead.
        var known = asked(Cmd_Message.CHAR_INFO).Count();
        move(Id, 120, 80);
        Assert.Equal(known + 1, asked(Cmd_Message.CHAR_INFO).Count());
        describe("Tấm");
        Assert.Equal(MainObject.AC_STAND, other!.Action);
    }

    /// <summary>The own pet is known as such from wherever the server tells of it, or it would stay behind.</summary>
    [Fact]
    public void TheOwnPetComesAlongToTheNextArea()
    {
        // Number 1 with three bytes for a pet, told in an ordinary CHAR_INFO. Without them
        // describe sends -1, which takes the pet away again at the end.
        describe("Thạch Sanh", id: 1, pet: [0, 0, 6]);
        // The new place is given in tiles: 3 and 3 become 72 and 72, at 24 pixels each, and the
        // pet must stand there too.
        receive(Cmd_Message.CHANGE_AREA, (sbyte)2, (short)3, (short)3);
        Assert.NotNull(GameScreen.pet);
        Assert.Same(GameScreen.pet, GameScreen.findOwner(player));
        Assert.Equal((72, 72), (GameScreen.pet.x, GameScreen.pet.y));
        describe("Thạch Sanh", id: 1);
        Assert.Null(GameScreen.pet);
    }

    /// <summary>However the server corrects the player's place, he ends up there, and the keys work again.</summary>
    [Theory]
    [InlineData(80, 60, false)]
    [InlineData(160, 60, true)]
    [InlineData(160, 60, false, "...#.....", "...#.....", "...#.....", "...#.....", "...#.....", "...#.....")]
    public void ACorrectedPlayerIsFreeAgain(int x, int y, bool isWalk, params string[] map)
    {
        if (map.Length > 0)
        {
            TestMap.setMap(map);
        }

        move(1, x, y);
        Assert.Equal((isWalk, !isWalk), (Player.isLockKey, Player.isSendMove));
        Assert.Equal(isWalk, player.x != x);
        // Long enough for the 100 pixels of the longest walk; the other two cases are there
        // already.
        step(60);
        Assert.Equal((x, y), (player.x, player.y));
        // Only a real key press shows that the lock is gone: two steps downwards make 12 pixels.
        GameCanvas.keyPressed(MyKeyMap.map(Key.Down));
        step(2);
        Assert.Equal((false, true, y + 12), (Player.isLockKey, Player.isSendMove, player.y));
    }

    private static void move(int id, int x, int y) =>
        receive(Cmd_Message.OBJECT_MOVE, Character, (short)0, (short)id, (short)x, (short)y, Walks);

    /// <summary>
    /// The fields are read by position, so the pet's part must be complete, if only the single -1,
    /// or what follows would be read shifted. Health is 80 of 100, the first piece of clothing
    /// gives body 5, and the mount is 3.
    /// </summary>
    private static void describe(string name, sbyte kind = 0, short id = Id, sbyte[]? pet = null) => receive(Cmd_Message.CHAR_INFO,
        id, name, (short)140, (short)80, (sbyte)0, kind, (sbyte)1, (sbyte)8, (sbyte)3, (short)12, 80L, 100L, (sbyte)-1, (short)0,
        // Clothes that glow, a sword with two gems and one too many, and a slot that there isn't.
        (sbyte)3, (sbyte)0, (sbyte)5, (sbyte)0, (short)2, (sbyte)8, (sbyte)1, (sbyte)4, (short)24, (short)30, (short)-1, (short)24, (short)-1,
        (sbyte)20, (sbyte)1, (sbyte)1, (short)24, (short)7,
        (short)-1, pet ?? [-1], (sbyte)0, (short)-1, (sbyte)3, (sbyte)0, (sbyte)1, (sbyte)0,
        (short)-1, (sbyte)0, new sbyte[] { -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1 },
        (sbyte)0, 0, (sbyte)0, (sbyte)0);

    /// <summary>
    /// Looks through what was sent since the test began, answered or not.
    /// </summary>
    private IEnumerable<Message> asked(sbyte command) => requests.sent.Where(message => message.command == command);
}
