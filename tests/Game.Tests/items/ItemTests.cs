/*
 * Checks how items, skills and monster skills turn raw ids and values into the names, texts,
 * colours and icons that the player sees. The constructor fills static tables of Item before each
 * test, so expected names such as "A1" and the number formats come from there and not from game
 * data. The tests then build an item or a skill, change static game state such as the time, the
 * player's level or the bag, and read the rebuilt content. The machine, its clock and the requests
 * sent come from EntryTests.
 */
namespace Vardeen.Game.Tests.Items;

public sealed class ItemTests : EntryTests
{
    public ItemTests()
    {
        // Attribute id n is called "An" for 0 to 79. Id 99, used in the equipment test, lies
        // outside these tables.
        Item.nameInfoItem = [.. Enumerable.Range(0, 80).Select(static id => "A" + id)];
        Item.colorInfoItem = new sbyte[80];
        Item.isPercentInfoItem = new sbyte[80];
        Item.isPercentInfoItem[1] = Item.PERCENT;
        Item.isPercentInfoItem[2] = Item.SOCKET;
        Item.isPercentInfoItem[3] = Item.HIDDEN;
        Item.ATB_Can_Not_Paint = [Item.HIDDEN];
    }

    /// <summary>
    /// Kind 1 reads hundredths and drops trailing zeros, so 1230 gives 12.3% and -7 gives -0.07%.
    /// Kinds 4, 5 and 7 share the same zero entry in the tables, so their different texts depend on
    /// the id itself.
    /// </summary>
    [Theory]
    [InlineData(1, 1234, "12.34%")]
    [InlineData(1, 1230, "12.3%")]
    [InlineData(1, 1205, "12.05%")]
    [InlineData(1, -1550, "-15.5%")]
    [InlineData(1, -7, "-0.07%")]
    [InlineData(2, 2000, "2,0s")]
    [InlineData(3, 50, "50$")]
    [InlineData(4, 9, " ")]
    [InlineData(5, 9, "9")]
    [InlineData(7, 9, "")]
    public void ValuesReadByTheirKind(int kind, long value, string text) => Assert.Equal(text, Item.getPercent(kind, value));

    [Fact]
    public void EquipmentIsDescribed()
    {
        GameScreen.player.clazz = 1;
        // The attributes come out by id, not as passed: 1, 4, 70, 99. Attribute 2 becomes a gem
        // with image 24, 3 leaves no line, 4 with value 0 shows its name alone, and 99 has no
        // name, which leaves ": 6".
        var item = equipment([new(70, 12_300), new(2, 24), new(4, 0), new(1, 1500), new(3, 5), new(99, 6)], tier: 3);
        Assert.Equal(("Kiếm +3", "Kiếm"), (item.itemName, item.itemNameExcludeLv));
        Assert.Equal(["A1: 15%", "A4", "A70: 12.3K", ": 6"], item.mcontent!);
        Assert.Equal((24, 1), (item.moreContenGem.elementAt(0)!.idImage, item.moreContenGem.elementAt(0)!.index));
        Assert.Equal([$"[{T.mClass[0]}]", T.LVyeucau + 12], item.mPlusContent!);
        // The class line names entry 0 of T.mClass while the player's class is 1, and is expected
        // in red; the level line is white.
        Assert.Equal([MainTabNew.COLOR_RED, MainTabNew.COLOR_WHITE], item.mPlusColor!);
        Assert.Null(equipment([]).mcontent);
    }

    [Fact]
    public void TimeLeftIsCountedInMinutes()
    {
        var item = equipment([], timeUse: 61);
        // A minute is taken off when it has passed in full: after 59,999 ms the text is still
        // 1h1', after 60,000 ms it is 1h0'.
        GameCanvas.timeNow += 59_999;
        item.updateTime();
        Assert.Equal(T.thoigianconlai + "1h1'", item.mPlusContent![0]);
        GameCanvas.timeNow += 1;
        item.updateTime();
        Assert.Equal(T.thoigianconlai + "1h0'", item.mPlusContent[0]);
    }

    [Theory]
    [InlineData(61, "1h1'", "1h0'")]
    [InlineData(0, null, null)]
    public void FashionTellsItsTimeWhileItLasts(int minutes, string? left, string? minuteLater)
    {
        var item = MainItem.MainItem_Item(
            1, "Áo", 1, 0, 0, 0, MainObject.CAT_ITEM, [new(4, 5)], 0, false, -1, 0, 12, 0, 0, 0, 0, 0, minutes, mSystem.wallMillis());
        // With time left, the first line tells it and is set aside here. With 0 minutes there is
        // no such line, so nothing is skipped. The other lines must survive the updates unchanged.
        var others = item.mPlusContent!.Skip(left == null ? 0 : 1).ToArray();
        foreach (var (millis, text) in new[] { (59_999, left), (1, minuteLater) })
        {
            // The item gets its start from the wall clock while the game keeps its own timeNow, so
            // both move by the same amount. The steps add up to 59,999 and then 60,000 ms.
            machine.clock.utcMillis += millis;
            GameCanvas.timeNow += millis;
            item.updateFashion();
            Assert.Equal([.. text == null ? [] : new[] { T.thoigianconlai + text }, .. others], item.mPlusContent!);
        }
    }

    [Fact]
    public void AMissingTemplateIsAskedForAgainAfterAWhile()
    {
        var item = new MainItem { ItemCatagory = MainObject.CAT_ITEM, IdTem = 9 };
        // The loop moves no clock: 200 calls alone must lead to two requests, not to one per call.
        for (var i = 0; i < 200; i++)
        {
            Assert.True(item.setNameNull());
        }

        Assert.Equal(2, sent(Cmd_Message.GET_ITEM_TEM).Count());
        // With the template in the table, the next call returns false and has filled in name,
        // image and content. The joined text has no bar, so there is a single content line.
        MainTemplateItem.hashItemTem.put(9, new MainTemplateItem(9, "Giáp", 0, 0, 0, 33, [0, 15], [0, 1]));
        Assert.False(item.setNameNull());
        Assert.Equal(("Giáp", 33, "A1: 15%"), (item.itemName, item.imageId, string.Join('|', item.mcontent!)));
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 12)]
    public void AFreeQuickSlotTakesAPotionFromTheBag(bool isStrongest, int expected)
    {
        // The ids are unsorted in the bag, so the choice has to compare them: 5 is the lowest, and
        // 12, taken with isStrongest, the highest.
        foreach (var id in new[] { 9, 12, 5 })
        {
            Item.VecInvetoryPlayer.addElement(new MainItem(id, 1, "Bình", "", 3, MainObject.CAT_POTION, 0, Item.HP, 0, 0, 0));
        }

        MainItem.setAddHotKey(Item.HP, isStrongest);
        Assert.Equal((expected, HotKey.POTION), (Player.mhotkey[0][4].id, Player.mhotkey[0][4].type));
        // The slot is filled now, so the opposite choice must leave it as it is.
        MainItem.setAddHotKey(Item.HP, !isStrongest);
        Assert.Equal(expected, Player.mhotkey[0][4].id);
        MainTemplateItem.removeUpdateItemInventory(MainObject.CAT_POTION);
        Assert.Equal(0, Item.VecInvetoryPlayer.size());
    }

    /// <summary>The window may repaint many times in a step.</summary>
    [Fact]
    public void AnAnimatedIconMovesOnInItsStepOnly()
    {
        var g = new mGraphics();
        // At 36 × 108 pixels the sheet has room for three square frames one above another, so the
        // v of the quad's first corner tells which one is shown.
        var picture = mImage.createImage(ArrayCast.cast(TestPictures.picture(36, 108)));
        Item.HashImagePotion.put(3, new MainImage { img = picture });
        var item = new MainItem(9, 1, "Bình", "", 3, MainObject.CAT_POTION, 0, Item.HP, 0, 0, 0) { imageId = 3 };
        GameCanvas.gameTick = 6;
        Assert.Equal(rowPainted(), rowPainted());
        var before = rowPainted();
        GameCanvas.gameTick = 12;
        Assert.NotEqual(before, rowPainted());

        float rowPainted()
        {
            // The first reset flushes what was still to be drawn and Clear throws it away. The
            // second reset sends the icon's quad to the screen, where it can be read.
            g.reset();
            machine.screen.quads.Clear();
            item.paintItem_notnum(g, 50, 50, 20, 0, 0);
            g.reset();
            return Assert.Single(machine.screen.quads).a.v;
        }
    }

    [Fact]
    public void ASkillTellsItsLevel()
    {
        // Rows 1 to 3 require levels 5, 10 and 15 and give attribute 1 the values 7, 14 and 21,
        // shown as 0.07%, 0.14% and 0.21%.
        var skill = new Skill
        {
            Id = 1,
            detail = "Chém",
            lvMin = 5,
            mLvSkill = [.. Enumerable.Range(1, 3).Select(static level => new LvSkill { LvRe = (short)(level * 5), minfo = [new(1, level * 7)] })],
        };
        TabSkillsNew.vecPaintSkill.addElement(skill);
        Assert.Equal([T.yeucau + T.level + 5, "Chém"], skill.getContent());

        GameScreen.player.Lv = 20;
        // Call resetContent after a change to the player and before getContent, so that the text
        // is built from the new numbers.
        Skill.resetContent();
        Assert.Equal((T.chuahoc, "A1: 0.07%"), (skill.getContent()[0], skill.getContent()[^1]));

        // Equipment may raise a skill beyond the rows that the server has sent.
        (Player.mCurentLvSkill[1], Player.mPlusLvSkill[1]) = (2, 9);
        Skill.resetContent();
        // Learned level 2 makes row 3 the next one, which requires 15. The raised level 2 + 9 = 11
        // exceeds the three rows, so the value of the last row is shown.
        Assert.Equal((T.nangcapyeucau + 15, "A1: 0.21%"), (skill.getContent()[0], skill.getContent()[^1]));
    }

    [Theory]
    [InlineData(3, "4.05")]
    [InlineData(2, "2.7")]
    [InlineData(20, "27")]
    public void ASpearStrikesHarder(long value, string text)
    {
        // This class multiplies the shown value by 1.35, so 3 gives 4.05 and 20 gives 27. A buff
        // keeps the plain value.
        GameScreen.player.clazz = ClassDefinitions.THUONG_SI;
        Assert.Equal(text, new Skill().getDisplayedSkillInfo(new MainInfoItem(5, value)));
        Assert.Equal(value.ToString(), new Skill { typeSkill = Skill.BUFF }.getDisplayedSkillInfo(new MainInfoItem(5, value)));
    }

    /// <summary>
    /// Type, element and strikes follow from the id alone, and the range is 40 in all these cases.
    /// Id -1 gives a near attack with element 0 and one strike.
    /// </summary>
    [Theory]
    [InlineData(13, Monster_Skill.S_NEAR, 6, 2)]
    [InlineData(14, Monster_Skill.S_FAR, 0, 1)]
    [InlineData(31, Monster_Skill.S_BUFF, 1, 2)]
    [InlineData(39, 14, 0, 1)]
    [InlineData(42, Monster_Skill.S_NEAR, 0, 1)]
    [InlineData(66, 126, 0, 1)]
    [InlineData(-1, Monster_Skill.S_NEAR, 0, 1)]
    public void MonsterSkillsAreDecoded(int id, int type, int element, int strikes)
    {
        var skill = new Monster_Skill((sbyte)id);
        Assert.Equal((type, element, strikes, 40), (skill.typeSkill, skill.typeSub, skill.nPlash, skill.range));
    }

    /// <summary>
    /// The required level is 12 with attributes and 0 without, so a test that looks for the level
    /// line must pass at least one attribute.
    /// </summary>
    private static MainItem equipment(MainInfoItem[] attributes, sbyte tier = 0, int timeUse = 0) => MainItem.MainItem_Item(
        1, "Kiếm", 1, tier, 0, 0, MainObject.CAT_ITEM, attributes, 0, false, -1, 0, attributes.Length > 0 ? 12 : 0, 0, 0, timeUse, 0, 0);
}
