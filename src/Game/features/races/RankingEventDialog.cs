/*
 * Shows the races that the server sends, one tab for each, and below them a tab for standings and
 * one for rewards. Open reads the message and puts a new dialog in place; commandPointer turns a
 * tap on a tab into select, which prepares the texts and rows for that race. Painting then uses
 * the prepared texts and renews only the countdown. When a race is outdated, update asks the
 * server for fresh data.
 */
namespace Vardeen.Features.Races;

/// <summary>The races that are on: a tab for each, with its standings and its rewards.</summary>
public sealed class RankingEventDialog : ListPanel
{
    /// <summary>
    /// Tabs are found by subtraction: CmdRewards less CmdRanking is tab 1, and CmdEvent + 2 is race
    /// 2. CmdEvent must stay above the other two, since the numbers from it upwards belong to the
    /// races.
    /// </summary>
    private const int CmdRanking = 1, CmdRewards = 2, CmdEvent = 10;
    private const int LongestFormula = 66, TabWidth = 116, Space = 4;

    /// <summary>A server that is late with its standings would else be asked by each dialog that it answers with.</summary>
    private const long RefreshMillis = 30_000;

    private static readonly PanelLook look = new("/interface/topup_panel.png", "ĐUA TOP", listTop: 113, aroundList: 123, wheelStep: 45)
    {
        head = 80,
        width = 460,
        height = 334,
        margin = 8,
    };

    private static long timeRefresh;

    internal readonly RankingEventView[] events;
    private readonly iCommand[] scopeTabs;
    private readonly iCommand rankingTab, rewardTab;
    internal int selectedEvent, selectedTab;
    /// <summary>
    /// Limits this dialog to one request, while the static timeRefresh also holds back the dialogs
    /// that follow it.
    /// </summary>
    private bool refreshRequested;

    private string eventName = "", formula = "", own = "", state = "";
    private long shownSeconds;

    public RankingEventDialog(RankingEventView[] events) : base(look)
    {
        this.events = events;
        // With wDia 460, two races get 130 each, the most allowed, and five get 430 / 5 = 86.
        var slot = Math.Min(130, (wDia - 30) / Math.Max(1, events.Length));
        // The middle of the first tab, with the whole row centred: two slots of 130 in 460 give
        // 100 + 65 = 165.
        var left = xDia + (wDia - slot * events.Length) / 2 + slot / 2;
        var width = Math.Min(TabWidth, slot - 4);
        scopeTabs = [.. events.Select((race, i) => box(mFont.tahoma_7b_yellow.fit(race.audienceName, width - 6), CmdEvent + i, -1, left + i * slot, yDia + 77, width, 20))];
        rankingTab = box("BẢNG XẾP HẠNG", CmdRanking, -1, xDia + wDia / 2 - 63, yDia + 99, TabWidth, 20);
        rewardTab = box("PHẦN THƯỞNG", CmdRewards, -1, xDia + wDia / 2 + 63, yDia + 99, TabWidth, 20);
        buttons.AddRange([.. scopeTabs, rankingTab, rewardTab]);
        // Reads race 0 at once, so events must hold at least one; Open turns an empty list away
        // before it comes to this.
        select(0, 0);
    }

    private RankingEventView race => events[selectedEvent];

    public static void initStatics() => timeRefresh = 0;

    /// <summary>Shows the races of a message, or why there are none.</summary>
    public static void Open(Message message)
    {
        const int onlyRace = 1, latest = 2;
        var r = message.reader();
        var version = r.readUnsignedByte();
        if (version is not onlyRace and not latest)
        {
            GameCanvas.start_Ok_Dialog("Phiên bản game chưa hỗ trợ giao diện Đua Top mới.");
            return;
        }

        // Version 2 begins with the number of races, while version 1 has no such byte and holds
        // exactly one. The count is read before the first race, as the reader moves on with each
        // read.
        var events = r.readAll(version == latest ? r.readUnsignedByte() : 1, r => RankingEventView.read(r, version == latest));
        if (events.Length == 0)
        {
            GameCanvas.start_Ok_Dialog("Hiện chưa có sự kiện Đua Top nào.");
            return;
        }

        GameCanvas.currentDialog = new RankingEventDialog(events);
    }

    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case CmdRanking or CmdRewards:
                // Keeps the race and changes the tab; the case below keeps the tab and changes the
                // race, so the player can compare rewards from race to race.
                select(selectedEvent, index - CmdRanking);
                break;
            case >= CmdEvent when index < CmdEvent + events.Length:
                select(index - CmdEvent, selectedTab);
                break;
            default:
                base.commandPointer(index, subIndex);
                break;
        }
    }

    public override void update()
    {
        // Two clocks are in use: timeNow measures the pause between requests, and wall time tells
        // whether a race is outdated. One outdated race is enough, even if another is being shown.
        if (!refreshRequested && GameCanvas.timeNow - timeRefresh >= RefreshMillis && Array.Exists(events, static race => race.isOutdated(mSystem.wallMillis())))
        {
            refreshRequested = true;
            timeRefresh = GameCanvas.timeNow;
            GlobalService.gI().chatPopup("duatop");
        }

        base.update();
    }

    protected override void paintHead(mGraphics g)
    {
        var middle = xDia + wDia / 2;
        var seconds = race.secondsLeft(mSystem.wallMillis());
        // This runs at each paint, but the text is made anew only when the number of seconds
        // changes or select has reset shownSeconds.
        if (seconds != shownSeconds)
        {
            shownSeconds = seconds;
            state = $"{race.statusText}  |  {race.countdownText(seconds)}";
        }

        mFont.tahoma_7b_yellow.drawString(g, eventName, middle, yDia + 8, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, state, middle, yDia + 24, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7_blue.drawString(g, formula, middle, yDia + 39, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, own, middle, yDia + 53, mFont.CENTER, mGraphics.isTrue);
        for (var i = 0; i < scopeTabs.Length; i++)
        {
            // scopeTabs is built from events in the same order, so one index serves both.
            paintTab(g, scopeTabs[i], i == selectedEvent);
        }

        paintTab(g, rankingTab, selectedTab == 0);
        paintTab(g, rewardTab, selectedTab == 1);
    }

    protected override void paintEmpty(mGraphics g) => mFont.tahoma_7_white.drawString(g,
        selectedTab == 0 ? "Bảng xếp hạng sẽ xuất hiện khi event bắt đầu." : "Phần thưởng đang được Ban Quản Trị cấu hình.",
        xDia + wDia / 2, listTop + 42, mFont.CENTER, mGraphics.isTrue);

    private void paintTab(mGraphics g, iCommand tab, bool isActive) => paintBox(g, tab, isActive ? 0x865007 : 0x3D2B18, isActive ? 0xFFD55A : 0x9B8059,
        isActive ? mFont.tahoma_7b_yellow : mFont.tahoma_7_white);

    private void select(int race, int tab)
    {
        (selectedEvent, selectedTab) = (race, tab);
        var chosen = events[race];
        // Cut to a width in pixels, unlike the formula below, which is cut by its number of
        // characters.
        eventName = mFont.tahoma_7b_yellow.fit(chosen.eventName, wDia - 60);
        var measure = $"{chosen.metric}: {chosen.formula}";
        // A text of 70 characters keeps its first 63 and gets three dots, which makes 66 again.
        // One of exactly 66 stays whole.
        formula = measure.Length > LongestFormula ? measure[..(LongestFormula - 3)] + "..." : measure;
        // A rank of 0 or less means that the player has none yet.
        own = chosen.ownRank <= 0
            ? "Bạn chưa có điểm xếp hạng"
            : $"Hạng của bạn: #{chosen.ownRank}   Điểm: {MainItem.getDotNumber(chosen.ownScore)}   Hiện tại: {MainItem.getDotNumber(chosen.ownCurrentValue)}";
        // Any other number than the one to come.
        shownSeconds = long.MinValue;
        // Rows are built anew at each selection. Tab 0 gives the standings and any other the
        // rewards, whose rows also need the width of the dialog.
        show(tab == 0
            ? Array.ConvertAll<RankingEventStanding, PanelRow>(chosen.standings, static standing => new StandingRow(standing))
            : Array.ConvertAll<RankingEventReward, PanelRow>(chosen.rewards, reward => new TierRow(reward, wDia)), Space);
    }
}
