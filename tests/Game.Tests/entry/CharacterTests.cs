/*
 * Follows a player through the list of characters and the creation of a new one. The helper list
 * fills and shows the choice; keys or clicks choose, and about thirty steps let the chosen one
 * strike before the request goes out, after which SelectCharScreen.IDCHAR and the recorded
 * messages tell the result. The helpers create and read do the same for creation, where read sends
 * the form and decodes the message. Much state is static, so tests set the character of before
 * explicitly.
 */
namespace Vardeen.Game.Tests.Entry;

public sealed class CharacterTests : EntryTests
{
    private const int Select = Cmd_Message.SELECT_CHAR, Settings = Cmd_Message.SAVE_RMS;

    private static SelectCharScreen screen => GameCanvas.selectChar;

    private static void list(params int[] ids)
    {
        var characters = new mVector<Other_Players>();
        foreach (var id in ids)
        {
            characters.addElement(new Other_Players(id, 0, "hero" + id, 0, 0));
        }

        screen.setPosPaint(characters);
        screen.Show();
    }

    [Fact]
    public void AChosenCharacterStrikesAndEntersOnce()
    {
        list(11, 12);
        click(GameCanvas.hw, GameCanvas.h - 100);
        click(GameCanvas.hw - 80, GameCanvas.h - 80);
        // The middle place holds 12. The second click, on the place to its left, comes while 12 is
        // still striking: it must not change the choice, and nothing is sent until the strike is
        // over.
        Assert.Empty(sent(Select));
        step(30);

        var choice = new myReader(Assert.Single(sent(Select)).getData());
        Assert.Equal((0, 12), (choice.readByte(), choice.readInt()));
        // Entering also asks for two kept records, the one of the beginning and the one of the
        // help.
        Assert.Equal([(1, KeptRecords.BEGIN_GAME), (1, KeptRecords.HELP)], sent(Settings).Select(message => ((int)message.getData()![0], message.getData()![1])));
        Assert.Same(GameCanvas.load, GameCanvas.currentScreen);
        Assert.Equal(12, SelectCharScreen.IDCHAR);
    }

    /// <summary>What the server kept for the character before says nothing about this one.</summary>
    [Fact]
    public void ASecondNewCharacterOfARunHearsTheStoryToo()
    {
        // Stands for what an earlier character left behind. If entering didn't clear it, the
        // loading screen would go on without the answer for this one.
        MainRMS.isLoadBegin = true;
        list(11);
        key(Key.Return);
        step(30);
        // With the other conditions met, the record of the beginning is what the loading screen
        // still waits for; the empty answer below makes it go to the story.
        LoadMapScreen.isNextMap = GameCanvas.load.isLoadSkill = true;
        step(3);
        Assert.Same(GameCanvas.load, GameCanvas.currentScreen);

        MainRMS.setLoadRMS(KeptRecords.BEGIN_GAME, null);
        step();
        Assert.IsType<StoryScreen>(GameCanvas.currentScreen);
    }

    /// <summary>
    /// There are three places: 11, 12 and an empty one. Two moves to the left from 11 pass the
    /// empty place and reach 12; three to the right come back to 11.
    /// </summary>
    [Theory]
    [InlineData(1, 12)]
    [InlineData(-2, 12)]
    [InlineData(3, 11)]
    public void KeysChooseACharacterAndGoRound(int moves, int chosen)
    {
        list(11, 12);
        for (var i = 0; i < Math.Abs(moves); i++)
        {
            key(moves < 0 ? Key.Left : Key.Right);
        }

        key(Key.Return);
        step(30);
        Assert.Equal(chosen, SelectCharScreen.IDCHAR);
    }

    /// <summary>After a lost connection the same one goes on as it was; another would walk off to fight where the first one trained.</summary>
    [Theory]
    [InlineData(12, true)]
    [InlineData(11, false)]
    public void AnotherCharacterTakesNothingOver(int before, bool isKept)
    {
        SelectCharScreen.IDCHAR = before;
        Player.fight.turnOn();
        Player.autoTrainMapId = 7;
        Player.party = new MainParty("hero", 1, 0, 0);
        GameScreen.isSleepMode = MainRMS.isLoadBegin = true;
        Item.VecPetContainer.addElement(new Item());
        MainQuest.vecQuestDoing_Main.addElement(new MainQuest(1, true, "", 1));
        list(12);
        key(Key.Return);
        step(30);

        Assert.Equal(isKept, Player.isAutoFire == 1 && Player.autoTrainMapId == 7 && Player.party != null && GameScreen.isSleepMode);
        // One pet and one quest were put in, so 2 means that both were kept and 0 that both are
        // gone.
        Assert.Equal(isKept ? 2 : 0, Item.VecPetContainer.size() + MainQuest.vecQuestDoing_Main.size());
        // The loading screen waits for what the server keeps of this one.
        Assert.False(MainRMS.isLoadBegin);
    }

    /// <summary>One account's third place may be empty in the next.</summary>
    [Theory]
    [InlineData(11, 11)]
    [InlineData(21, 21, 22)]
    [InlineData(13, 21, 13)]
    public void KeysBeginAtACharacter(int chosen, params int[] ids)
    {
        list(11, 12, 13);
        // One move to the left from the first place goes round to the third, so 13 is chosen and
        // remembered.
        key(Key.Left);
        key(Key.Return);
        step(30);
        Assert.Equal(13, SelectCharScreen.IDCHAR);

        // The remembered 13 is found by its id, even in the second place of the last row. Where it
        // is missing, the keys begin at the first character and not at the third place, which is
        // empty now.
        list(ids);
        key(Key.Return);
        step(30);
        Assert.Equal(chosen, SelectCharScreen.IDCHAR);
    }

    [Fact]
    public void AChoiceEndsWithTheConnection()
    {
        list(11, 12);
        key(Key.Return);
        // The connection is lost after the choice but before the strike is over, so the request
        // must not bring up the loading screen.
        GlobalLogicHandler.isDisconnect = true;
        step(30);
        Assert.Same(screen, GameCanvas.currentScreen);
        Assert.True(GameCanvas.currentDialog is MsgDialog { isLoss: true });
        key(Key.Return);
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
    }

    // Else the new one's equipment would be sold by the last one's wishes.
    [Theory]
    [InlineData(11, true)]
    [InlineData(12, false)]
    public void AutoPlaySettingsBelongToOneCharacter(int before, bool isKept)
    {
        SelectCharScreen.IDCHAR = before;
        Player.autoItem = new AutoGetItem(0, 0, 1) { maxSellColor = 3 };
        Player.isAutoReturn = true;
        MainRMS.showAuto = "settings of before";
        list(11);
        key(Key.Return);
        step(30);
        Assert.Equal(11, SelectCharScreen.IDCHAR);
        Assert.Equal((isKept, isKept), (Player.autoItem != null, Player.isAutoReturn));
        // The text of the settings is dropped in both cases, even when the character is the same
        // and its settings stay.
        Assert.Null(MainRMS.showAuto);
    }

    /// <summary>The second click of a double click on whatever led here.</summary>
    [Fact]
    public void AHurriedClickChoosesNobody()
    {
        list(11, 12);
        // At 299 ms after the list appeared a press is still too early to count. The same place
        // works with the later click, so it is the time that made the difference.
        machine.clock.utcMillis += 299;
        pressAtOnce(GameCanvas.hw, GameCanvas.h - 100);
        step();
        release(GameCanvas.hw, GameCanvas.h - 100);
        step(30);
        Assert.Empty(sent(Select));

        click(GameCanvas.hw, GameCanvas.h - 100);
        step(30);
        Assert.Single(sent(Select));
    }

    [Fact]
    public void AnEmptyPlaceLeadsToCreationAndBack()
    {
        list(11, 12);
        // To the right of the middle lies the third place, which two characters leave empty.
        click(GameCanvas.hw + 80, GameCanvas.h - 80);
        Assert.Same(GameCanvas.createChar, GameCanvas.currentScreen);
        key(Key.Escape);
        Assert.Same(screen, GameCanvas.currentScreen);

        key(Key.Escape);
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
        // Going back to the login also gives up the player's name.
        Assert.Equal("unname", GameScreen.player.name);
    }

    // After a lost connection (relogin), or after a wait that the server asked for.
    [Theory]
    [InlineData(true, 12, true)]
    [InlineData(true, 13, false)]
    [InlineData(false, 12, true)]
    [InlineData(false, 13, false)]
    public void TheCharacterOfBeforeIsFoundByItsIdOrTheScreenIsNormal(bool isRelogin, int before, bool isFound)
    {
        SelectCharScreen.IDCHAR = before;
        list(12);
        // Set after the list is shown, so that the steps below act on them. One row pair uses the
        // flag of the relogin, the other the two flags of the wait.
        MsgDialog.isAutologin = isRelogin;
        SelectCharScreen.reSelect = SelectCharScreen.Canselect = !isRelogin;
        step(20);

        Assert.Equal(isFound ? 1 : 0, sent(Select).Count());
        // The flags must go out even when nobody was found; otherwise a later list could choose by
        // itself.
        Assert.False(MsgDialog.isAutologin || SelectCharScreen.reSelect || SelectCharScreen.Canselect);
        Assert.Same(isFound ? GameCanvas.load : screen, GameCanvas.currentScreen);
    }

    /// <summary>A wait that led nowhere must not choose for the player who logs in anew.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void ALoginByHandLeavesTheChoiceToThePlayer(int button)
    {
        SelectCharScreen.IDCHAR = 12;
        SelectCharScreen.reSelect = SelectCharScreen.Canselect = true;
        // Both buttons have to clear the flags. Character 12 is in the list, so with the flags
        // still set it would be chosen without the player, as in the test above.
        GameCanvas.login.commandTab(button, -1);
        list(12);
        step(30);
        Assert.Same(screen, GameCanvas.currentScreen);
        Assert.Empty(sent(Select));
    }

    /// <summary>
    /// The captions and ids are those of three hairs in a row. Classes 0 and 3 come back to the
    /// first after two, while 4 and 5 show three different ones.
    /// </summary>
    [Theory]
    [InlineData(0, "Rơm Bụi Rơm", "0 1 0")]
    [InlineData(3, "Ngắn Dài Ngắn", "3 2 3")]
    [InlineData(4, "Tóc Họa Sư 1 Tóc Họa Sư 2 Tóc Họa Sư 3", "56 57 58")]
    [InlineData(5, "Tóc Thương Sĩ 1 Tóc Thương Sĩ 2 Tóc Thương Sĩ 3", "64 65 66")]
    public void EveryClassHasItsHairs(int clazz, string captions, string ids)
    {
        var creation = create(clazz);
        var shown = new List<string>();
        var hairs = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            hairs.Add(read(creation).hair);
            shown.Add(CreateChar.getHairCaption(clazz, hairs[^1]));
            // Row 1 is the hair. The move comes after the reading, so the first hair is the one
            // the class starts with.
            creation.commandPointer(1, -1);
        }

        Assert.Equal(captions, string.Join(' ', shown));
        Assert.Equal(ids, string.Join(' ', hairs));
    }

    [Fact]
    public void ACharacterIsSentAsItIsShown()
    {
        var creation = create(2);
        for (var row = 1; row <= 3; row++)
        {
            creation.commandPointer(row, -1);
        }

        Assert.Equal((2, "Ẩn Sĩ 1", 3, 11, 1), read(creation));

        // The second move brings the eyes from 11 to 10 and the face from 1 to 0, while the hair,
        // not moved again, stays at 3.
        creation.commandPointer(2, -1);
        creation.commandPointer(3, -1);
        Assert.Equal((2, "Ẩn Sĩ 1", 3, 10, 0), read(creation));
    }

    [Fact]
    public void KeysChangeClassAndLooksAndLeaveTheRestToTheName()
    {
        var creation = create(2);
        // The name has the keys first: this moves the caret before the 1, so the 8 typed below
        // makes 81 and not 18. The class stays as it is.
        press(Key.Left);
        GameCanvas.keyPressed('8');
        GameCanvas.keyReleased('8');
        step();
        type("8");
        // The first Down leaves the name for the class, where Left turns 2 into 1. The next Down
        // and Right change the hair; Up goes back, and two more Left lead over 0 round to 5.
        press(Key.Down, Key.Left, Key.Down, Key.Right, Key.Up, Key.Left, Key.Left);
        var (clazz, name, _, _, _) = read(creation);
        Assert.Equal((5, "Ẩn Sĩ 81"), (clazz, name));

        void press(params Key[] keys) => Array.ForEach(keys, key);
    }

    [Fact]
    public void AShortNameIsNotSent()
    {
        GameCanvas.createChar = new CreateChar();
        GameCanvas.createChar.Show();
        step();
        // Five characters with the space, one fewer than the message asks for.
        type("Ẩn Sĩ");
        GameCanvas.createChar.center!.perform();
        Assert.Equal(T.nameMin6char, string.Join(' ', GameCanvas.currentDialog!.strinfo!));
        Assert.Empty(sent(Cmd_Message.CREATE_CHAR));
    }

    /// <summary>
    /// Opens the creation screen with a valid name and moves the class on until the wanted one is
    /// shown. It would not end for a class that the screen doesn't offer.
    /// </summary>
    private CreateChar create(int clazz)
    {
        var creation = new CreateChar();
        GameCanvas.createChar = creation;
        creation.Show();
        step();
        type("Ẩn Sĩ 1");
        while (read(creation).clazz != clazz)
        {
            creation.commandPointer(0, -1);
        }

        return creation;
    }

    private (int clazz, string name, int hair, int eye, int face) read(CreateChar creation)
    {
        // Sends the form as the button does, so each reading adds a request and the last one is
        // the current state. The name must be long enough, since a short one is refused and
        // nothing new would be there to read.
        creation.commandTab(0, -1);
        GameCanvas.end_Dialog();
        var r = new myReader(sent(Cmd_Message.CREATE_CHAR).Last().getData());
        return (r.readByte(), r.readUTF(), r.readByte(), r.readByte(), r.readByte());
    }
}
