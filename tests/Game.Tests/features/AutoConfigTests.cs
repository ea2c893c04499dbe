/*
 * Checks the dialog of automatic settings, the record in which they are saved and the runner of
 * daily quests, without a practice server. Buttons are pressed through commandPointer, and the
 * outcome is read from captions, from static fields of Player and the runner, and from the
 * recorded requests. The constructor grants the extras for one millisecond, so a test ends the
 * grant by moving the clock by 1 or keeps it by adding to autoExpire. Where a later login is
 * played, the settings are encoded, wiped and loaded from the record.
 */
namespace Vardeen.Game.Tests.Features;

[Collection("game")]
public sealed class AutoConfigTests : EntryTests
{
    /// <summary>
    /// Numbers of the buttons, as commandPointer and captionOf take them.
    /// </summary>
    private const int Range = 6, Loot = 3, Health = 7, Filter = 9, Material = 10, Sell = 11, Return = 13, Speed = 17, Fight = 1, DailyQuest = 18;

    /// <summary>
    /// Text of the open message dialog. It throws if no dialog is open or if it is of another kind,
    /// which fails the test at that place.
    /// </summary>
    private static string shown => string.Join(' ', ((MsgDialog)GameCanvas.currentDialog!).strinfo!);

    public AutoConfigTests() => Player.autoExpire = mSystem.currentTimeMillis() + 1;

    // A button, and what it says after each press.
    [Theory]
    [InlineData(Range, "150 200 250 300 50 100")]
    [InlineData(Health, "50% 60% 70% 80% 90% 10%")]
    [InlineData(Filter, "CAM+ X.LÁ+ TẮT CẢ")]
    [InlineData(Sell, "TRẮNG X.DƯƠNG VÀNG TÍM CAM TẮT")]
    [InlineData(Loot, "BẬT TẮT")]
    [InlineData(Material, "BẬT TẮT")]
    public void AButtonShowsWhatItIsSetTo(int action, string captions)
    {
        var dialog = new AutoConfigDialog();
        Assert.Equal("Bơm Máu: TẮT", dialog.captionOf(Health));
        // The expected captions also set the number of presses: one press for each word, compared
        // with the last word of the caption. Health starts switched off, so its first press gives
        // 50%, and after 90% it goes on to 10%.
        Assert.Equal(captions, string.Join(' ', captions.Split(' ').Select(_ =>
        {
            dialog.commandPointer(action, -1);
            return dialog.captionOf(action).Split(' ')[^1];
        })));
    }

    [Fact]
    public void NothingIsPickedUpWhileThatIsOff()
    {
        var dialog = new AutoConfigDialog();
        // Materials alone must not bring potions along. The loot button then moves money and
        // potions together, both on and both off.
        dialog.commandPointer(Material, -1);
        Assert.Equal(AutoGetItem.POI_KHONG_NHAT, Player.autoItem!.isGetPotion);
        dialog.commandPointer(Loot, -1);
        Assert.Equal((1, AutoGetItem.POI_NHAT_HET), (Player.autoItem.isGetMoney, Player.autoItem.isGetPotion));
        dialog.commandPointer(Loot, -1);
        Assert.Equal((0, AutoGetItem.POI_KHONG_NHAT), (Player.autoItem.isGetMoney, Player.autoItem.isGetPotion));
    }

    /// <summary>A button switches on what it names, and materials. The next login finds the same, until loot is switched off and everything ends.</summary>
    [Theory]
    [InlineData(Loot, "sword potion material")]
    [InlineData(Material, "material")]
    [InlineData(Filter, "material")]
    [InlineData(Sell, "material")]
    public void AButtonSwitchesNothingElseOn(int action, string taken)
    {
        new AutoConfigDialog().commandPointer(action, -1);
        Assert.Equal(taken, pickedUp());
        login();
        Assert.Equal(taken, pickedUp());

        // Who only sells switches it off there, too.
        Player.autoItem!.isGetMaterial = 0;
        GameScreen.gI().cmdAutoItem.perform();
        WorldSteps.update(GameScreen.gI());
        Assert.Null(Player.autoItem);
        login();
        Assert.Null(Player.autoItem);

        static void login()
        {
            // Plays the next login: the record is taken first, the object is dropped, and what
            // comes back can only stem from the record.
            var record = MainRMS.encodeAuto()!;
            Player.autoItem = null;
            MainRMS.setLoadAuto(record);
        }

        // Asks the pick-up rule about one object of each category. The names keep the order of the
        // array, which the expected texts have to follow.
        static string pickedUp() => string.Join(' ', from thing in new[] { (MainObject.CAT_ITEM, "sword"), (MainObject.CAT_POTION, "potion"), (MainObject.CAT_MATERIAL, "material") }
                                                     where Player.setGetItem(new MainObject { typeObject = thing.Item1 })
                                                     select thing.Item2);
    }

    /// <summary>Some of the colours are granted for a time, which may have ended before the player comes back.</summary>
    [Theory]
    [InlineData(1, "CAM+")]
    [InlineData(2, "CẢ")]
    [InlineData(3, "TẮT")]
    public void AGrantedFilterEndsWithTheGrantAndCanBeTakenOff(int presses, string left)
    {
        var dialog = new AutoConfigDialog();
        // Loot is switched on first, and then the filter is pressed. One press gives CAM+, two
        // give X.LÁ+ and three give TẮT.
        dialog.commandPointer(Loot, -1);
        for (var i = 0; i < presses; i++)
        {
            dialog.commandPointer(Filter, -1);
        }

        var record = MainRMS.encodeAuto()!;
        Player.initStatics();
        MainRMS.setLoadAuto(record);
        // One millisecond is the whole length of the grant. After the update X.LÁ+ has fallen back
        // to CẢ, while CAM+ and TẮT remain.
        machine.clock.utcMillis += 1;
        GameScreen.player.update();
        Assert.EndsWith(left, dialog.captionOf(Filter));
        // Without the grant the next press leads to CẢ from each of the three states, so a player
        // is never stuck with a filter.
        dialog.commandPointer(Filter, -1);
        Assert.EndsWith("CẢ", dialog.captionOf(Filter));
    }

    [Theory]
    [InlineData(Filter)]
    [InlineData(Return)]
    [InlineData(Speed)]
    [InlineData(DailyQuest)]
    public void WhatIsGrantedStopsWithTheGrant(int action)
    {
        machine.clock.utcMillis += 1;
        GameCanvas.currentDialog = new AutoConfigDialog();
        GameCanvas.currentDialog.commandPointer(action, -1);
        Assert.StartsWith("Vui lòng kích hoạt", shown);
        // A refused press must leave no trace: nothing is sent, the return stays off, the speed
        // stays at 2 and the quest runner stays stopped.
        Assert.Empty(requests.sent);
        Assert.Equal((false, 2, AutoDailyQuestState.STOPPED), (Player.isAutoReturn, AutoConfigDialog.autoSpeed, AutoDailyQuestManager.currentState));
    }

    [Fact]
    public void TheSpeedIsWithinReachOfTheKeys()
    {
        GameCanvas.currentDialog = new AutoConfigDialog();
        foreach (var key in new[] { GameCanvas.KEY_DOWN, GameCanvas.KEY_UP, GameCanvas.KEY_FIRE })
        {
            // Each key is set as held just before its own update, so the dialog handles one key at
            // a time. The speed must end at 3, and isAutoFire at -1 shows that the fight button
            // was not the one pressed.
            GameCanvas.keyMyHold[key] = true;
            GameCanvas.currentDialog.updatekey();
        }

        Assert.Equal((3, -1), (AutoConfigDialog.autoSpeed, Player.isAutoFire));
    }

    [Fact]
    public void TheSettingsComeBackFromTheServer()
    {
        var dialog = new AutoConfigDialog();
        // Health is pressed twice on purpose: 50% and then 60%, which is the 60 expected below.
        // The other buttons are pressed once.
        foreach (var action in new[] { Range, Health, Health, Loot, Filter, Return, Fight })
        {
            dialog.commandPointer(action, -1);
        }

        // The last message is taken because it holds the result of all the presses, and the four
        // bytes in front of the record are cut off. Both sets of statics are wiped before loading,
        // so the values can only come from the record.
        var record = sent(Cmd_Message.SAVE_RMS).Last().getData()![4..];
        Player.initStatics();
        MsgDialog.initStatics();
        MainRMS.setLoadAuto(record);
        Assert.Equal((150, true, 60, true, 1), (Player.atkRange, Player.isAutoHPMP, MsgDialog.mHPMP[0], Player.isAutoReturn, Player.isAutoFire));
        Assert.Equal((4, 1, AutoGetItem.POI_NHAT_HET), (Player.autoItem!.valueColorItem, Player.autoItem.isGetMoney, Player.autoItem.isGetPotion));
    }

    // A text of the server, and whether the quest is handed in, given up or goes on.
    [Theory]
    [InlineData("NHIỆM VỤ săn sói (hàng ngày): 10/10", AutoDailyQuestState.RETURN_QUEST)]
    [InlineData("Nhiệm vụ hàng ngày 9 / 10", AutoDailyQuestState.FIGHTING)]
    [InlineData("Nhiệm vụ hàng ngày\n10/10", AutoDailyQuestState.FIGHTING)]
    [InlineData("Nhiệm vụ hàng ngày 99999999999/10", AutoDailyQuestState.FIGHTING)]
    [InlineData("Đã hoàn thành tất cả nhiệm vụ hàng ngày 10/10", AutoDailyQuestState.STOPPED)]
    [InlineData("Hôm nay đã hết lượt.", AutoDailyQuestState.STOPPED)]
    public void TheServersWordsDriveTheDailyQuest(string text, AutoDailyQuestState after)
    {
        // Starts from a running fight, so that FIGHTING afterwards means the text changed nothing.
        // A full count hands the quest in only if it stands in the same line, a count too large
        // for a 32-bit integer is passed over, and the words for all quests done stop the runner
        // even beside 10/10.
        AutoDailyQuestManager.currentState = AutoDailyQuestState.FIGHTING;
        AutoDailyQuestManager.HandleServerMessage(text);
        Assert.Equal(after, AutoDailyQuestManager.currentState);
    }

    [Fact]
    public void TheDailyQuestGoesRoundUntilTheGrantEnds()
    {
        // The grant now lasts about 12 seconds. The runs of 9, 0.1 and 4 seconds add up to 13.1,
        // so it ends during the last one.
        Player.autoExpire += 12_000;
        AutoDailyQuestManager.StartAuto();
        run(9_000);
        Assert.Equal([1, 5], entries());
        AutoDailyQuestManager.HandleServerMessage("Nhiệm vụ hàng ngày: 3/3");
        run(100);
        Assert.Equal([1, 5, 3], entries());
        run(4_000);
        Assert.StartsWith("Auto Pro đã hết hạn", shown);

        void run(int millis)
        {
            // Moves the clock in steps of 50 milliseconds with one update after each, so the
            // runner sees time pass gradually and not in one jump.
            for (var i = 0; i < millis; i += 50)
            {
                machine.clock.utcMillis += 50;
                AutoDailyQuestManager.Update();
            }
        }

        // The byte at index 3 of each menu request is the chosen entry: 1 and 5 are sent at the
        // start, and 3 once the count is full.
        IEnumerable<int> entries() => sent(Cmd_Message.DYNAMIC_MENU).Select(message => (int)message.getData()![3]);
    }
}
