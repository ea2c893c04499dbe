/*
 * Drives the character window by keys, clicks and steps, and checks what it shows and what it
 * sends. The constructor starts watching requests and makes the window; open then puts a single
 * tab into it and shows it. Tests mostly read the outcome from lastRequest, from question or from
 * the texts painted. Player, inventory and quest lists are shared statics, so each test fills in
 * what it needs before acting.
 */
namespace Vardeen.Game.Tests.Tabs;

/// <summary>The tabs of the character window that show the player: what is worn, stats, skills, quests and settings.</summary>
public sealed class CharacterTabTests : WorldTests
{
    private const int Strength = 0, Agility = 1, Spirit = 3, ForEveryone = 4;

    private readonly SentRequests requests;
    private readonly TabScreenNew window;

    public CharacterTabTests()
    {
        requests = SentRequests.watch();
        window = new TabScreenNew();
    }

    /// <summary>
    /// The command comes first and the data bytes follow, as in "21 0 30" for command 21 with 0 and
    /// 30. An empty text means that nothing was sent at all.
    /// </summary>
    private string lastRequest => requests.sent.Count == 0 ? "" : string.Join(' ', requests.sent[^1].getData()!.Prepend(requests.sent[^1].command));

    /// <summary>
    /// A dialog breaks its text into lines, so they are joined again; with no message dialog open
    /// this is empty.
    /// </summary>
    private static string question => string.Join(' ', GameCanvas.currentDialog is MsgDialog { strinfo: { } lines } ? lines : []);

    /// <summary>
    /// The first line of the text is skipped, and each other line is cut from its plus sign on; a
    /// line without one throws. Ten points give ten times as much as one: strength's 0.02% becomes
    /// 0.2%. A gain of zero is still listed, as agility shows.
    /// </summary>
    [Theory]
    [InlineData(Strength, 0, 1, "+0.02% +0.2% +4 +4")]
    [InlineData(Strength, 4, 1, "+0.02%")]
    [InlineData(Strength, 5, 10, "+0.2% +3% +3% +40 +40")]
    [InlineData(Agility, 1, 1, "+0% +0.05% +10")]
    [InlineData(Spirit, 4, 10, "+0.2% +120 +40 +40 +2% +2%")]
    public void PointsTellWhatTheyGive(int ability, int clazz, int points, string gains) => Assert.Equal(
        gains, string.Join(' ', PointGains.of(ability, clazz, points).Split('\n').Skip(1).Select(static line => line[line.IndexOf('+')..])));

    /// <summary>
    /// Amounts of zero, more than the five free points, or nothing typed must send no request. With
    /// one free point there is no amount to choose, so typed is null and the question comes at
    /// once.
    /// </summary>
    [Theory]
    [InlineData(5, "2", "22 0 0 0 2")]
    [InlineData(5, "6", "")]
    [InlineData(5, "99999999", "")]
    [InlineData(5, "0", "")]
    [InlineData(5, "", "")]
    [InlineData(1, null, "22 0 0 0 1")]
    public void PointsAreSpentOnceTheirGainIsAgreedTo(int free, string? typed, string request)
    {
        Player.diemTiemNang = free;
        open(new TabInfoChar(""));
        key(Key.Return);
        if (typed != null)
        {
            type(typed);
            key(Key.Return);
        }

        // This agrees to the gain; if the amount was refused, it must not send anything either.
        key(Key.Return);
        Assert.Equal(request, lastRequest);
    }

    /// <summary>
    /// The skill at place 0 is painted as type 1 and gets no caption for adding points, though
    /// points are free. At place 1 that caption needs a free point and disappears at level 10. A
    /// skill that needs level 90 offers only the upgrade to a player of level 50, and a passive one
    /// can't go on a key.
    /// </summary>
    [Theory]
    [InlineData(0, Skill.ACTIVE, 1, 5, 1, "Gán phím tắt,nâng cấp")]
    [InlineData(1, Skill.ACTIVE, 3, 5, 1, "Cộng điểm,Gán phím tắt,nâng cấp")]
    [InlineData(1, Skill.ACTIVE, 10, 5, 1, "Gán phím tắt,nâng cấp")]
    [InlineData(1, Skill.ACTIVE, 0, 5, 90, "nâng cấp")]
    [InlineData(1, Skill.PASSIVE, 3, 0, 1, "nâng cấp")]
    public void ASkillOffersWhatCanBeDoneWithIt(int place, sbyte kind, int level, int free, int needed, string captions)
    {
        player.Lv = 50;
        Player.diemKyNang = free;
        var skill = learn(2, kind, level, needed)[place];
        Assert.Equal(captions, string.Join(',', TabSkillsNew.doMenu(skill).Select(static command => command.caption)));
    }

    [Fact]
    public void ASkillIsPutOnAQuickSlotByKeysAlone()
    {
        learn(3, Skill.ACTIVE, 4, 1);
        var tab = new TabSkillsNew("");
        // The skills need their positions before the arrows can move between them.
        tab.setXYSkill();
        open(tab);
        key(Key.Down);
        key(Key.Down);
        Assert.Equal(2, tab.idSelect);
        foreach (var pressed in (ReadOnlySpan<Key>)[Key.Return, Key.Down, Key.Return, Key.Down, Key.Return])
        {
            key(pressed);
        }

        Assert.Equal((Cmd_Message.SAVE_RMS, 124), (requests.sent[^1].command, requests.sent[^1].getData()!.Length));
        // The request alone wouldn't show that the player's own bar has changed, so the slot is
        // looked up too.
        Assert.Contains(Player.mhotkey[0], slot => slot is { id: 2, type: HotKey.SKILL });
    }

    [Fact]
    public void AQuestIsGivenUpThoughTheListHasChanged()
    {
        MainQuest.vecQuestDoing_Main.addElement(new MainQuest(4, true, "Sói", 1));
        MainQuest.vecQuestDoing_Sub.addElement(new MainQuest(9, false, "Chuông", 1));
        var tab = new TabQuest("");
        open(tab);
        key(Key.Down);
        // The click lands on the button at the lower end of the tab, in the middle of its width.
        click(MainTabNew.xlongwidth + MainTabNew.longwidth / 2, tab.hSmall + MainTabNew.ylongwidth - 15);
        Assert.Contains("Chuông", question);
        // The list shrinks while the question is open, so the chosen row no longer points at the
        // same quest. The request must still carry 9, the quest that was asked about.
        MainQuest.vecQuestDoing_Main.removeAllElements();
        tab.init();
        key(Key.Return);
        Assert.Equal("52 0 9 2 1", lastRequest);
    }

    [Fact]
    public void AFinishedQuestCanNotBeGivenUp()
    {
        MainQuest.vecQuestDoing_Main.addElement(new MainQuest(4, true, "Sói", 1));
        MainQuest.vecQuestFinish.addElement(new MainQuest(5, true, "Chuột", 1) { strDetailHelp = "Về làng" });
        var tab = new TabQuest("");
        open(tab);
        key(Key.Right);
        // The same spot gives up a quest in the other list; here it must open nothing.
        click(MainTabNew.xlongwidth + MainTabNew.longwidth / 2, tab.hSmall + MainTabNew.ylongwidth - 15);
        key(Key.Return);
        Assert.Null(GameCanvas.currentDialog ?? GameCanvas.subDialog);
    }

    [Fact]
    public void AQuestTellsHowFarItIs()
    {
        TabQuest.nameItemQuest = ["", "Nanh sói"];
        var quest = new MainQuest(4, true, "Sói", 1)
        {
            typeQuest = MainQuest.Q_NHAT_ITEM,
            strShortDetail = "Vào rừng",
            mIdQuest = [1, 70],
            mQuestGot = [1, 0],
            mtotalQuest = [3, 2],
        };
        // Item 1 has a name in the list, while 70 lies beyond its two entries and is shown by its
        // count alone. The replacement accepts the heading with or without a space before the line
        // break.
        Assert.Equal("Vào rừng\n Mức độ hoàn thành \n Nanh sói: 1/3\n 0/2", QuestRows.describe(quest).Replace("thành\n", "thành \n"));
    }

    [Fact]
    public void WhatIsTrueOnlyForAWhileFollowsIt()
    {
        var quest = new MainQuest(4, true, "Sói", 1) { typeQuest = MainQuest.Q_NHAT_ITEM, mIdQuest = [1], mQuestGot = [1], mtotalQuest = [3] };
        MainQuest.vecQuestDoing_Main.addElement(quest);
        open(new TabQuest(""));
        Assert.Contains("1/3", quest.strShowDialog);
        MainQuest.updateQuestGetItem(1, "Nanh sói");
        // The got count rises from 1 to 2 without the tab being opened again, so painting has to
        // renew the text.
        window.paint(new mGraphics());
        Assert.Contains("2/3", quest.strShowDialog);

        player.typeMount = 0;
        var settings = new TabConfig("", new mVector<iCommand>(), MainTabNew.FUNCTION);
        // The settings take the place of the quest tab, so that the window's steps reach them.
        window.VecTabScreen.setElementAt(settings, 0);
        step();
        Assert.Contains(T.textXuongNgua, settings.captions);
        player.typeMount = -1;
        // A mount of -1 means none, and the caption must go with the next step.
        step();
        Assert.DoesNotContain(T.textXuongNgua, settings.captions);
    }

    /// <summary>The lessons speak of the numbers as soon as the tab is open.</summary>
    [Fact]
    public void TheNumbersAreThereUnderADialog()
    {
        player.mInfoChar = [new MainInfoItem(0, 77)];
        foreach (var tab in (MainTabNew[])[new TabMySeftNew(""), new TabInfoChar("")])
        {
            // Opened anew for each tab, so both are painted while a dialog is in front.
            GameCanvas.start_Ok_Dialog("");
            var texts = new List<string>();
            mGraphics.onText = (text, _, _) => texts.Add(text);
            tab.paint(new mGraphics());
            Assert.Contains(texts, static text => text.EndsWith(": 77", StringComparison.Ordinal));
        }
    }

    /// <summary>Of 3600 only 36 could be seen.</summary>
    [Fact]
    public void ALongNumberGoesOnBelow()
    {
        (Item.nameInfoItem, Item.colorInfoItem, Item.isPercentInfoItem) = ([string.Join(' ', Enumerable.Repeat("bóng tối", 5))], [0], [0]);
        player.mInfoChar = [new MainInfoItem(0, 3600)];
        var texts = new List<string>();
        mGraphics.onText = (text, _, _) => texts.Add(text);
        new TabMySeftNew("").paint(new mGraphics());
        // The name alone has 44 characters, so a text under 40 that ends in 3600 proves that the
        // number went onto a line of its own or shares one with only part of the name.
        Assert.Contains(texts, static text => text.EndsWith("3600", StringComparison.Ordinal) && text.Length < 40);
    }

    [Fact]
    public void ACandidateShowsItsNumbersAndIsPutOn()
    {
        player.clazz = 0;
        var tab = new TabMySeftNew("");
        open(tab);
        Item.VecInvetoryPlayer.addElement(sword(30, "Kiếm"));
        key(Key.Right);
        key(Key.Return);
        step(20);
        // Looking at the candidate is what asks the server for its numbers.
        Assert.Equal("21 0 30", lastRequest);
        var asked = requests.sent.Count;
        step(60);
        // An open question isn't repeated at every step; 60 more steps bring no second request.
        Assert.Equal(asked, requests.sent.Count);
        key(Key.Return);
        Assert.Equal("11 30 0", lastRequest);
    }

    /// <summary>The usual table of places names a painter's brush there.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(MainTemplateItem.I_PET, false)]
    public void ABrushGoesIntoTheHandAndNotWhereThePetIs(int place, bool isOffered)
    {
        player.clazz = ClassDefinitions.HOA_SU;
        open(new TabMySeftNew(""));
        var brush = sword(30, "Bút");
        (brush.type_Only_Item, brush.classcharItem) = (ClassDefinitions.WeaponItemType(player.clazz), ForEveryone);
        Item.VecInvetoryPlayer.addElement(brush);
        // Place 0 takes one press, because the first leads from the tab's heading into the places.
        for (var i = 0; i <= place; i++)
        {
            key(Key.Right);
        }

        key(Key.Return);
        // The strip of candidates exists only if something fits the place.
        Assert.Equal(isOffered, ((TabMySeftNew)window.VecTabScreen.elementAt(0)!).strip != null);
        Assert.Null(GameCanvas.currentDialog);
    }

    /// <summary>Answers come in order and name nothing: the first one is about the sword that was looked at before.</summary>
    [Fact]
    public void ACandidateShowsNoOthersNumbers()
    {
        player.clazz = 0;
        open(new TabMySeftNew(""));
        Item.VecInvetoryPlayer.addElement(sword(30, "Kiếm"));
        Item.VecInvetoryPlayer.addElement(sword(31, "Gươm"));
        key(Key.Right);
        key(Key.Return);
        step(10);
        var strip = ((TabMySeftNew)window.VecTabScreen.elementAt(0)!).strip!;
        key(Key.Right);
        step(10);
        Assert.Equal("21 0 31", lastRequest);
        answer(100);
        // This answer belongs to sword 30, which is no longer looked at, so it is used up without
        // being shown.
        Assert.Null(strip.mItemInfo);
        answer(200);
        Assert.Equal(200, strip.mItemInfo![0].value);

        // A question that got no answer doesn't shift the later ones for ever.
        key(Key.Left);
        step(10);
        var asked = requests.sent.Count;
        step(110);
        // After long silence exactly one new question goes out, and the answer to it counts for
        // the sword now shown.
        Assert.Equal(asked + 1, requests.sent.Count);
        answer(300);
        Assert.Equal(300, strip.mItemInfo![0].value);

        static void answer(long value) => ItemQuestions.answer([new MainInfoItem(0, value)]);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("Gươm")]
    public void ACandidateThatHasGoneIsNotPutOn(string? successor)
    {
        player.clazz = 0;
        open(new TabMySeftNew(""));
        Item.VecInvetoryPlayer.addElement(sword(30, "Kiếm"));
        key(Key.Right);
        key(Key.Return);
        Item.VecInvetoryPlayer.removeAllElements();
        if (successor != null)
        {
            // The successor has the same id but another name, so comparing ids alone would put on
            // the wrong sword.
            Item.VecInvetoryPlayer.addElement(sword(30, successor));
        }

        key(Key.Return);
        Assert.Empty(requests.sent);
    }

    [Fact]
    public void HiddenPlayersAreOfferedAgain()
    {
        GameScreen.isHideOderPlayer = true;
        open(new TabConfig("", new mVector<iCommand>(), MainTabNew.FUNCTION));
        // The row is found by counting presses, so moving rows in the settings can break this
        // test.
        for (var i = 0; i < 3; i++)
        {
            key(Key.Up);
        }

        key(Key.Return);
        Assert.Contains("hiện", question);
        key(Key.Return);
        Assert.False(GameScreen.isHideOderPlayer);
    }

    [Fact]
    public void AClickInTheSettingsWorksAfterTheArrowsHaveLeftThem()
    {
        var settings = new TabConfig("", new mVector<iCommand>(), MainTabNew.FUNCTION);
        open(settings);
        key(Key.Left);
        Assert.Equal(MainTabNew.TAB, MainTabNew.Focus);
        // The focus is on the tabs now, and the click has to bring it back as well as choose the
        // row.
        click(settings.xBegin + 50, settings.yBegin + 10);
        step(10);
        Assert.NotNull(GameCanvas.currentDialog);
    }

    [Fact]
    public void WhoeverDiesOverTheirBagSeesItOnceTheyHaveAnswered()
    {
        player.maxHp = 100;
        player.health.tell(100);
        window.addMoreTab(new mVector<MainTabNew>());
        window.Show(GameCanvas.game);
        GameCanvas.start_Ok_Dialog("?");
        player.health.tell(0);
        step(2);
        // The open dialog holds back the switch to the game, though the player is already dead.
        Assert.Same(window, GameCanvas.currentScreen);
        GameCanvas.end_Dialog();
        step();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);

        // The dead may look into it.
        window.Show(GameCanvas.game);
        step(2);
        // The switch happens once for a death, not whenever a dead player has the window open.
        Assert.Same(window, GameCanvas.currentScreen);
    }

    [Fact]
    public void ConfirmingTheSoundSettingsKeepsTheMusicOfTheMap()
    {
        mSound.init();
        GameCanvas.game!.Show();
        // Map 25 goes with music 4, and confirming must leave that piece playing.
        map.idMap = 25;
        GameCanvas.start_Volume_Dialog();
        key(Key.Return);
        Assert.Equal("res/music/4", machine.sound.music);
    }

    private static Skill[] learn(int count, sbyte kind, int level, int needed)
    {
        // Ids equal places, and typePaint alternates 1, 0, 1, which gives tests both sorts of
        // skill.
        var skills = Enumerable.Range(0, count).Select(id => new Skill { Id = id, name = "Chém", typeSkill = kind, lvMin = needed, typePaint = (sbyte)((id + 1) % 2) }).ToArray();
        Array.ForEach(skills, TabSkillsNew.vecPaintSkill.addElement);
        Array.Fill(Player.mCurentLvSkill, level);
        return skills;
    }

    /// <summary>
    /// Two swords differ only in id and name, so a test that tells them apart relies on nothing
    /// else.
    /// </summary>
    private static MainItem sword(int id, string name) =>
        MainItem.MainItem_Item(id, name, 0, 0, 0, 0, MainObject.CAT_ITEM, [], 8, false, 0, 0, 1, 1, 1, 0, 0, 0);

    private void open(MainTabNew tab)
    {
        var tabs = new mVector<MainTabNew>();
        tabs.addElement(tab);
        window.addMoreTab(tabs);
        window.Show(new MainScreen());
        // One step lets the window take in the new tab before keys arrive.
        step();
    }
}
