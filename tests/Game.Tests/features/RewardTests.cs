/*
 * Gift, ranking and upgrade dialogs are opened directly or by a server message, worked with
 * clicks, keys or commandPointer, and judged by the requests they send and the dialog left on
 * screen. sent gives the requests recorded for a command, and myReader takes their fields apart in
 * the order they were written. A few tests leave the dialogs aside and check plain calculations:
 * levels, text widths, countdowns and sums. Time comes from a clock the tests move themselves.
 */
namespace Vardeen.Game.Tests.Features;

/// <summary>Dialogs of gifts and growth, as a player's hands find them.</summary>
public sealed class RewardTests : HandlerTests
{
    private const long Minute = 60_000;

    /// <summary>
    /// The level is the highest one reached, while the exact level is -1 unless the total is itself
    /// a threshold: 100,000 gives 1 and 1, but 99,999 gives 0 and -1. A total of 0 counts as the
    /// threshold of level 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(99_999, 0, -1)]
    [InlineData(100_000, 1, 1)]
    [InlineData(9_999_999, 11, -1)]
    [InlineData(90_000_000, 12, -1)]
    public void ASumOfTopUpsGivesALevel(long total, int level, int exact) =>
        Assert.Equal((level, exact), (VipRankProgress.LevelForTotal(total), VipRankProgress.ExactLevelForThreshold(total)));

    [Fact]
    public void AMilestoneIsClaimedOnceUntilTheServerRefuses()
    {
        var milestone = new TopupMilestoneData { id = 7, status = TopupMilestoneData.Claimable };
        var dialog = new TopupMilestoneDialog(0, [milestone]);
        GameCanvas.currentDialog = dialog;
        claim();
        // No answer has come yet, so the second click must not send a second request.
        claim();
        Assert.Single(sent(Cmd_Message.TOPUP_MILESTONE));

        // The second field tells the outcome. A 0 makes the milestone claimable again, so the next
        // click sends request number two; a 1 settles it, and a further click sends nothing.
        receive(Cmd_Message.TOPUP_MILESTONE, (sbyte)1, (sbyte)0, 7L, "Hành trang đã đầy.");
        claim();
        Assert.Equal(2, sent(Cmd_Message.TOPUP_MILESTONE).Count());
        receive(Cmd_Message.TOPUP_MILESTONE, (sbyte)1, (sbyte)1, 7L, "Xong");
        claim();
        Assert.Equal(2, sent(Cmd_Message.TOPUP_MILESTONE).Count());
        // The answers carry a text, yet showing it must not replace the dialog the player is
        // working in.
        Assert.Same(dialog, GameCanvas.currentDialog);

        // Measured from the dialog's right and top edges, so the click follows the dialog wherever
        // it is placed, but a change to the layout of its rows would make it miss the button.
        void claim() => click(dialog.xDia + dialog.wDia - 43, dialog.yDia + 99);
    }

    [Fact]
    public void TheKeysReachEveryButtonAndEscapeCloses()
    {
        GameCanvas.currentDialog = new MailboxRewardDialog([new MailboxEntry { id = 4 }, new MailboxEntry { id = 5 }]);
        // Three steps to the right reach the button of the second entry, with id 5. The second
        // Return finds that entry already asked for and sends nothing.
        Array.ForEach([Key.Right, Key.Right, Key.Right, Key.Return, Key.Return], key);
        var request = new myReader(Assert.Single(sent(Cmd_Message.MAILBOX)).getData());
        Assert.Equal((1, 5L), (request.readByte(), request.readLong()));
        key(Key.Escape);
        Assert.Null(GameCanvas.currentDialog);
    }

    /// <summary>The first buttons open the browser and the ranking: nobody wants them after a claim.</summary>
    [Fact]
    public void AfterAClaimTheKeysGoOnWithTheNext()
    {
        GameCanvas.currentDialog = new TopupMilestoneDialog(0, [.. Enumerable.Range(1, 3).Select(static i => new TopupMilestoneData { id = i, status = TopupMilestoneData.Claimable })]);
        Array.ForEach([Key.Right, Key.Right, Key.Right, Key.Return], key);
        receive(Cmd_Message.TOPUP_MILESTONE, (sbyte)1, (sbyte)1, 1L, "Xong");
        // The selection has stayed where the claimed button was, so a single step reaches
        // milestone 2. Had it gone back to the start, Return would have hit one of the first
        // buttons.
        Array.ForEach([Key.Right, Key.Return], key);
        Assert.Equal([1L, 2L], sent(Cmd_Message.TOPUP_MILESTONE).Select(static message =>
        {
            var r = new myReader(message.getData());
            // The id follows a leading byte, which has to be read first to get to it.
            r.readByte();
            return r.readLong();
        }));
    }

    [Fact]
    public void ATextOfAnyLengthStaysInItsPlace()
    {
        var font = mFont.tahoma_7_white;
        // A text exactly as wide as its place is left whole.
        Assert.Equal("Toàn server", font.fit("Toàn server", font.getWidth("Toàn server")));
        // The cut text may not exceed 100 units, but must not waste more than 20 of them either.
        Assert.InRange(font.getWidth(font.fit(new string('m', 200), 100)), 80, 100);
    }

    [Fact]
    public void AGiftCodeGoesBackAsItCame()
    {
        GiftcodeCatalogEntry[] entries = [new() { code = "tetVui", eligible = true }, new() { code = "khac", condition = "Cần đạt cấp 90" }];
        var dialog = new GiftcodeCatalogDialog(entries);
        GameCanvas.currentDialog = dialog;
        dialog.commandPointer(1, 0);
        // The same entry again, before any answer: still one request.
        dialog.commandPointer(1, 0);
        var request = new myReader(Assert.Single(sent(Cmd_Message.GIFTCODE_CATALOG)).getData());
        Assert.Equal((1, "tetVui"), (request.readByte(), request.readUTF()));
        // The second entry is not eligible, so instead of a request its condition is shown.
        dialog.commandPointer(1, 1);
        Assert.Single(sent(Cmd_Message.GIFTCODE_CATALOG));
        Assert.Equal("Cần đạt cấp 90", dialogText);
        key(Key.Escape);
        Assert.Null(GameCanvas.currentDialog);
    }

    /// <summary>Each answer makes a new dialog, whose standings are as old.</summary>
    [Fact]
    public void ALateServerIsAskedForStandingsTwiceAMinute()
    {
        // Six rounds of ten seconds make a minute. The dialog is replaced in each round and its
        // refresh time is long past, so each one would ask at once; the pause between requests
        // must therefore be kept outside the dialog.
        for (var i = 0; i < 6; i++)
        {
            machine.clock.utcMillis += 10_000;
            step();
            GameCanvas.currentDialog = new RankingEventDialog([new RankingEventView { status = 2, nextRefreshAt = 1 }]);
            step(3);
        }

        Assert.Equal(2, sent(Cmd_Message.CHAT_POPUP).Count());
    }

    /// <summary>
    /// 90,061,000 ms is 86,400,000 + 3,600,000 + 60,000 + 1,000, one of each unit. A time already
    /// past shows zeros rather than negative numbers, and status 3 ignores the time.
    /// </summary>
    [Theory]
    [InlineData(1, 90_061_000, "Bắt đầu sau 1n 1g 1p 1s")]
    [InlineData(2, 90_061_000, "Còn 1n 1g 1p 1s")]
    [InlineData(2, -5000, "Còn 0n 0g 0p 0s")]
    [InlineData(3, 5000, "Kết quả đã được chốt")]
    public void ARaceCountsDown(int status, long left, string text)
    {
        // Start and end are set alike, so the result does not depend on which of them a status
        // counts down to.
        var race = new RankingEventView { status = status, startAt = Minute + left, endAt = Minute + left };
        Assert.Equal(text, race.countdownText(race.secondsLeft(Minute)));
    }

    /// <summary>
    /// The version is judged before the count: version 3 is turned down although it announces an
    /// event.
    /// </summary>
    [Theory]
    [InlineData(3, 1, "Phiên bản game chưa hỗ trợ giao diện Đua Top mới.")]
    [InlineData(2, 0, "Hiện chưa có sự kiện Đua Top nào.")]
    public void RacesThatCantBeShownSaySo(sbyte version, sbyte count, string notice)
    {
        receive(Cmd_Message.RANKING_EVENT, version, count);
        Assert.Equal(notice, dialogText);
    }

    /// <summary>
    /// Levels 1 to 20 add each once, the next twenty twice, and so on. Level 25 with 10 gives 20 ×
    /// 10 + 5 × 20 = 300; level 80 with 1 gives 20 + 40 + 60 + 80 = 200.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0)]
    [InlineData(25, 10, 300)]
    [InlineData(80, 1, 200)]
    [InlineData(100, 1000, 300_000)]
    public void ASoulRingAddsMoreWithEveryTwentyLevels(int level, float each, float sum) =>
        Assert.Equal(sum, HonHoanDialog.getHonHoanCumulativeStat(level, each));

    [Fact]
    public void OnlyAKnownUpgradeOpensItsDialog()
    {
        receive(Cmd_Message.UPGRADE_CONFIG, (sbyte)13);
        Assert.Null(GameCanvas.currentDialog);
        receive(Cmd_Message.UPGRADE_CONFIG, (sbyte)12, 5L, 6, 7, 8);
        Assert.IsType<DanhHieuDialog>(GameCanvas.currentDialog);
        // Return sends one request, and the dialog stays open after it.
        key(Key.Return);
        Assert.Single(sent(117));
        Assert.IsType<DanhHieuDialog>(GameCanvas.currentDialog);
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    public void AFormIsTakenOffPutOnOrPutTogether(int chosen, int entry)
    {
        // The three forms cover the three cases: 219 is the one being worn, 220 is owned, 221 is
        // not. Choosing them sends entry 3, 1 and 2.
        var dialog = new HenshinDialog([219, 220, 221], [true, true, false], [0, 0, 57], 219);
        GameCanvas.currentDialog = dialog;
        // Commands from 10 up choose a form, and command 1 then acts on the chosen one, so the
        // order counts.
        dialog.commandPointer(10 + chosen, -1);
        dialog.commandPointer(1, -1);
        // 0xff and 0x81 do not fit an sbyte as constants; unchecked turns them into -1 and -127.
        Assert.Equal([unchecked((sbyte)0xff), unchecked((sbyte)0x81), 27, (sbyte)entry], Assert.Single(sent(Cmd_Message.DYNAMIC_MENU)).getData()!);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void NoFormsAndNoRowsAreShownToo()
    {
        MainDialog[] dialogs =
        [
            new HenshinDialog([], [], [], -1), new TopupMilestoneDialog(0, []), new MailboxRewardDialog([]), new GiftcodeCatalogDialog([]),
            new VipRankingDialog(0, []), new RankingEventDialog([new RankingEventView()]),
        ];
        foreach (var dialog in dialogs)
        {
            GameCanvas.currentDialog = dialog;
            // Moving the selection and painting must not reach into an empty list. Command 0 then
            // closes the dialog.
            Array.ForEach([Key.Down, Key.Right], key);
            dialog.paint(new mGraphics());
            dialog.commandPointer(0, -1);
            Assert.Null(GameCanvas.currentDialog);
        }
    }
}
