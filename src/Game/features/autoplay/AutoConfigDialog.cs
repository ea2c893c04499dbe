/*
 * Shows the auto-play settings as a grid of buttons built from a static table of options, each
 * with an action number, a function for its caption and the act of a press. A press comes in
 * through commandPointer; perform finds the option, checks the grant, runs the act, renews the
 * captions and saves where the option asks for it. The values live in static state such as Player,
 * not in the dialog, so captions are worked out afresh, also by update on every fifth tick. cells
 * and options run in step by index, while the speed button stands outside both.
 */
namespace Vardeen.Features.AutoPlay;

/// <summary>Everything that auto-play does, as buttons that show what they are set to.</summary>
public sealed class AutoConfigDialog : ButtonSheet
{
    private const int MIN_AUTO_SPEED = 2, MAX_AUTO_SPEED = 3;
    private const int CmdActivate = 15, CmdSpeed = 17;
    private const int NearestRange = 50, FarthestRange = 300, RangeStep = 50;
    private const int LowestShare = 10, HighestShare = 90, ShareStep = 10;
    private const int Orange = MainTabNew.COLOR_ORANGE, Green = MainTabNew.COLOR_GREEN, Nothing = -1;
    private const int ServerCart = -9998, ServerMenu = 1, Monsters = 0, Bosses = 1, Tower = 3, Off = 4;
    private const long DayMillis = 86_400_000;
    private const int OnColour = 0x34CD2B, OffColour = 0xDC2E10, TintInset = 5;
    private const float TintAlpha = 0.5f;

    /// <summary>The server's menu that switches the hunts.</summary>
    internal const int ServerHunts = -9999;

    internal const string NotGranted = "Vui lòng kích hoạt Auto Pro để sử dụng tính năng này!";

    /// <summary>How fast the game runs while auto-play is granted.</summary>
    public static int autoSpeed;

    /// <summary>
    /// Captions read Player.autoItem with ?. so that showing them creates no wishes; the acts use
    /// loot, which does. The colour filter goes 0, Orange, Green, Nothing and back to 0 while
    /// granted. Without a grant it may only be pressed when it is not 0, and then returns to 0. The
    /// sell limit climbs one colour at a time from -1 to Orange, then starts over; isSellColorOpen
    /// holds back selling meanwhile.
    /// </summary>
    private static readonly Option[] options =
    [
        new(CmdActivate, static () => daysLeft > 0 ? "Đã Kích Hoạt" : "Kích Hoạt", activate),
        new(1, static () => "Tự Đánh: " + word(Player.isAutoFire == 1), switchFight) { isSaved = true },
        new(2, static () => "Kéo Xe: " + word(Player.isAutoKeoXe), static () =>
        {
            GameCanvas.end_Top_Dialog();
            // Asks for 0 when the cart is being pulled and 1 when it is not; the flag itself is
            // not changed here.
            GlobalService.gI().Dynamic_Menu(ServerCart, Player.isAutoKeoXe ? 0 : 1, 0);
        }) { isGated = true },
        new(6, static () => "Tầm Đánh: " + Player.atkRange, static () => Player.atkRange = next(Player.atkRange, RangeStep, NearestRange, FarthestRange)),
        new(3, static () => "Nhặt Đồ: " + word(Player.autoItem is { takesEquipment: true }), static () => loot.pickUp(!loot.takesEquipment)),
        new(4, static () => "Tự Hồi Sinh: " + word(Player.isAutoRevive), static () => Player.isAutoRevive = !Player.isAutoRevive) { isGated = true },
        new(5, static () => "Tự Buff: " + word(Player.isAutoBuff == 1), static () => Player.isAutoBuff = opposite(Player.isAutoBuff)),
        new(7, static () => "Bơm Máu: " + threshold(0), static () => raise(0)) { isSaved = true },
        new(8, static () => "Bơm Mana: " + threshold(1), static () => raise(1)) { isSaved = true },
        new(9, static () => "Lọc TB: " + (Player.autoItem?.filter ?? "TẤT CẢ"),
            static () => loot.valueColorItem = loot.valueColorItem switch { 0 => Orange, Orange when isGranted => Green, Green when isGranted => Nothing, _ => 0 })
            { isGated = true, isSaved = true, isTakenBack = static () => Player.autoItem is { valueColorItem: not 0 } },
        new(10, static () => "Nhặt NL: " + word(Player.autoItem?.isGetMaterial == 1), switchMaterials),
        new(11, static () => "Tự Bán: " + sold(Player.autoItem?.maxSellColor ?? Nothing),
            static () => (loot.isSellColorOpen, loot.maxSellColor) = (true, (sbyte)next(loot.maxSellColor, 1, Nothing, Orange))) { isGated = true, isSaved = true },
        new(13, static () => "Chạy Lại Bãi: " + word(Player.isAutoReturn), static () => Player.isAutoReturn = !Player.isAutoReturn) { isGated = true, isSaved = true },
        new(14, static () => "Tự Đăng Nhập: " + word(Player.isAutoReconnect), static () => Player.isAutoReconnect = !Player.isAutoReconnect) { isGated = true, isSaved = true },
        new(16, static () => "Ngủ Đông", sleep) { isGated = true },
        new(18, static () => "Auto NVHN: " + word(AutoDailyQuestManager.currentState != AutoDailyQuestState.STOPPED), switchDailyQuest) { isGated = true },
        new(19, static () => "TS Quái: " + word(Player.isAutoTSQuai), static () => hunt(Monsters)) { isGated = true },
        new(20, static () => "TS Boss: " + word(Player.isAutoTSBossLockAutoFire), static () => hunt(Bosses)) { isGated = true },
        new(22, static () => "Tắt Tàn Sát", static () => hunt(Off)) { isGated = true },
        new(23, static () => "Vượt Tháp: " + word(Player.isAutoVuotThap), static () => hunt(Tower)) { isGated = true },
    ];

    /// <summary>
    /// Kept out of the table because its button has its own place beside the grid. With a range of
    /// 2 to 3, each press swaps the two speeds.
    /// </summary>
    private static readonly Option speed = new(CmdSpeed, static () => "Tốc Độ: x" + autoSpeed, static () => autoSpeed = next(autoSpeed, 1, MIN_AUTO_SPEED, MAX_AUTO_SPEED)) { isGated = true };

    private readonly iCommand speedButton;
    private string term = "";
    /// <summary>
    /// No day count is negative, so -1 makes the first paintHead build the text.
    /// </summary>
    private long termDays = -1;

    public AutoConfigDialog() : base("CÀI ĐẶT AUTO", 300, 350, columns: 3, rowHeight: 35)
    {
        // The static is 0 until something sets it; clamping has to come before the speed caption
        // is read below.
        autoSpeed = Math.Clamp(autoSpeed, MIN_AUTO_SPEED, MAX_AUTO_SPEED);
        foreach (var option in options)
        {
            cells.Add(new iCommand(option.caption(), option.action, this));
        }

        place(60);
        speedButton = new iCommand(speed.caption(), CmdSpeed, this);
        speedButton.setPos(xDia + wDia - 45, yDia + 30, null, speedButton.caption);
        buttons.Add(speedButton);
    }

    /// <summary>
    /// Rounds up to whole days: 1 ms left counts as 1 and 25 hours as 2, while an expired grant
    /// gives 0. It is thus above 0 exactly while isGranted holds.
    /// </summary>
    private static long daysLeft => Math.Max(0, (Player.autoExpire - mSystem.wallMillis() + DayMillis - 1) / DayMillis);

    internal static bool isGranted => mSystem.wallMillis() < Player.autoExpire;

    /// <summary>What is picked up; materials at first.</summary>
    private static AutoGetItem loot => Player.autoItem ??= new AutoGetItem(0, AutoGetItem.POI_KHONG_NHAT, 0);

    public static void initStatics() => autoSpeed = MIN_AUTO_SPEED;

    public override void commandPointer(int index, int subIndex)
    {
        perform(index);
        // Checked after the press, since several options close the sheet as well as CmdClose does.
        // Once it is no longer the current dialog, the chosen sell limit may take effect.
        if (GameCanvas.currentDialog != this && Player.autoItem is { } wishes)
        {
            wishes.isSellColorOpen = false;
        }
    }

    private void perform(int index)
    {
        if (index == CmdClose)
        {
            GameCanvas.end_Top_Dialog();
            return;
        }

        // An index that belongs to no option is ignored.
        if ((index == CmdSpeed ? speed : Array.Find(options, option => option.action == index)) is not { } chosen)
        {
            return;
        }

        // The grant is checked at the press, not when the sheet opens, because it can run out in
        // between.
        if (chosen.isGated && !isGranted && !chosen.isTakenBack())
        {
            GameCanvas.start_Ok_Dialog(NotGranted);
            return;
        }

        // The act comes first so that the captions and the save see the new value.
        chosen.act();
        rename();
        if (chosen.isSaved)
        {
            MainRMS.setSaveAuto();
        }
    }

    public override void update()
    {
        // The server switches some of them, and the grant may end.
        if (GameCanvas.gameTick % 5 == 0)
        {
            rename();
        }

        base.update();
    }

    protected override void paintHead(mGraphics g)
    {
        mFont.tahoma_7b_black.drawString(g, "Gói Auto Pro", GameCanvas.hw, yDia + 25, mFont.CENTER, mGraphics.isFalse);
        // The text is rebuilt only when the number of days changes, not on each paint.
        if (termDays != daysLeft)
        {
            termDays = daysLeft;
            term = "Hạn dùng: " + (termDays == 0 ? "Chưa kích hoạt" : termDays + " ngày");
        }

        mFont.tahoma_7b_black.drawString(g, term, GameCanvas.hw, yDia + 40, mFont.CENTER, mGraphics.isFalse);
    }

    protected override void paintButton(mGraphics g, iCommand button)
    {
        var isActivation = button.indexMenu == CmdActivate;
        // The state is read from the caption, so the word that word(true) gives must stay the same
        // as the one sought here. The activation caption never has it and goes by the days left
        // instead.
        var isOn = isActivation ? daysLeft > 0 : button.caption!.Contains("BẬT", StringComparison.Ordinal);
        if (!isOn && !isActivation)
        {
            base.paintButton(g, button);
            return;
        }

        button.paintbutton(g, button.xCmd, button.yCmd);
        g.setColor(isOn ? OnColour : OffColour, TintAlpha);
        // xCmd and yCmd are the button's centre, hence the half sizes. The tint covers what
        // paintbutton drew, so the caption is painted after it.
        g.fillRect(button.xCmd - iCommand.wButtonCmd / 2 + TintInset, button.yCmd - iCommand.hButtonCmd / 2 + TintInset,
            iCommand.wButtonCmd - 2 * TintInset, iCommand.hButtonCmd - 2 * TintInset, mGraphics.isTrue);
        paintCaption(g, button);
    }

    /// <summary>
    /// The action must be one from the table; CmdSpeed is not among them.
    /// </summary>
    internal string captionOf(int action) => Array.Find(options, option => option.action == action)!.caption();

    private void rename()
    {
        for (var i = 0; i < options.Length; i++)
        {
            // Relies on the constructor adding one cell per option in the same order; another cell
            // in between would shift the captions.
            cells[i].caption = options[i].caption();
        }

        speedButton.caption = speed.caption();
    }

    private static string word(bool isOn) => isOn ? "BẬT" : "TẮT";

    /// <summary>
    /// The colour is an upper limit, so the wording is "up to", except for white, which is named
    /// alone.
    /// </summary>
    private static string sold(int colour) => colour switch
    {
        Nothing => "TẮT",
        MainTabNew.COLOR_WHITE => "ĐỒ " + ItemColour.of(colour).sign,
        _ => "ĐẾN " + ItemColour.of(colour).sign,
    };

    /// <summary>
    /// Anything other than 1 counts as off and becomes 1.
    /// </summary>
    private static sbyte opposite(sbyte value) => value == 1 ? (sbyte)0 : (sbyte)1;

    /// <summary>The next value of a round that ends at the highest.</summary>
    private static int next(int value, int step, int lowest, int highest) => value + step > highest ? lowest : value + step;

    /// <summary>
    /// Grants nothing by itself: it sends the chat command, and Player.autoExpire stays as it is
    /// here.
    /// </summary>
    private static void activate()
    {
        GameCanvas.end_Top_Dialog();
        GlobalService.gI().chatPopup("!muaauto");
    }

    private static void switchFight()
    {
        // While the boss hunt holds this lock, fighting can be switched neither on nor off from
        // here.
        if (Player.isAutoTSBossLockAutoFire)
        {
            GameCanvas.start_Ok_Dialog("Đang bật Tàn sát Boss, Auto Pro bị ép BẬT.");
        }
        else if (Player.isAutoFire == 1)
        {
            Player.fight.turnOff();
        }
        else
        {
            GameScreen.player.dofire_();
        }
    }

    private static void switchMaterials()
    {
        // New wishes take materials from the start, which is what the first press asks for.
        var wanted = opposite(Player.autoItem?.isGetMaterial ?? 0);
        // With no wishes yet, wanted is opposite(0) = 1. Had loot been read first, it would have
        // created them with 1, and the press would have switched materials off.
        loot.isGetMaterial = wanted;
    }

    /// <summary>
    /// One switch, isAutoHPMP, serves both potions, so both buttons show off together; the index
    /// picks the percentage, 0 for health and 1 for mana.
    /// </summary>
    private static string threshold(int potion) => Player.isAutoHPMP ? MsgDialog.mHPMP[potion] + "%" : word(false);

    /// <summary>
    /// The first press only switches potions on and leaves the percentage alone. Later ones add 10,
    /// so 80 becomes 90 and 90 goes back to 10.
    /// </summary>
    private static void raise(int potion)
    {
        if (Player.isAutoHPMP)
        {
            MsgDialog.mHPMP[potion] = next(MsgDialog.mHPMP[potion], ShareStep, LowestShare, HighestShare);
        }
        else
        {
            AutoPotions.turnOn();
        }
    }

    private static void sleep()
    {
        GameScreen.isSleepMode = true;
        GameScreen.sleepStartTime = mSystem.currentTimeMillis();
        GameScreen.sleepMonsterKills = 0;
        GameScreen.sleepCoinGained = 0;
        // Notes the coins held at the start, with the counters above set to zero, so the session
        // has a point to measure from.
        GameScreen.sleepStartCoin = Player.accountCoin;
        GameCanvas.end_Top_Dialog();
    }

    private static void switchDailyQuest()
    {
        GameCanvas.end_Top_Dialog();
        // Any state but STOPPED counts as running and is stopped.
        if (AutoDailyQuestManager.currentState == AutoDailyQuestState.STOPPED)
        {
            AutoDailyQuestManager.StartAuto();
        }
        else
        {
            AutoDailyQuestManager.StopAuto();
        }
    }

    /// <summary>
    /// Only sends the request. The flags shown in the captions are not set here; update picks up
    /// their change later.
    /// </summary>
    private static void hunt(int mode) => GlobalService.gI().Dynamic_Menu(ServerHunts, ServerMenu, mode);

    /// <summary>A button. A gated one works only while auto-play is granted; a saved one tells the server what is set.</summary>
    private sealed record Option(int action, Func<string> caption, Action act)
    {
        public bool isGated { get; init; }
        public bool isSaved { get; init; }

        /// <summary>The press only undoes what it did before, which needs no grant.</summary>
        public Func<bool> isTakenBack { get; init; } = static () => false;
    }
}
