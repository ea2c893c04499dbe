/*
 * Repeats the daily quest by stepping through the states of AutoDailyQuestState. StartAuto sets it
 * going, and Update, called again and again, takes at most one step per two seconds: receive,
 * teleport, fight, hand in, then from the start. Fighting has no end of its own;
 * HandleServerMessage reads the progress out of the server's texts and moves the state to
 * RETURN_QUEST when the count is full. Both share currentState, lastActionTime and isHandedIn, and
 * stop ends the run from either side.
 */
using System.Text.RegularExpressions;

namespace Vardeen.Features.DailyQuests;

/// <summary>Runs the daily quest for the player: takes it, goes where it is done, hands it in, and begins again.</summary>
public static class AutoDailyQuestManager
{
    private const int ServerVillager = -127, ServerMenu = 1, Receive = 1, HandIn = 3, Teleport = 5;
    private const int delayActionMs = 2000, TravelMillis = 1000;

    /// <summary>
    /// Without backtracking, so that no text can hold up the game. Longer numbers are no counts. Made when it is first
    /// needed: the game's start has no time for it.
    /// </summary>
    private static readonly Lazy<Regex> count = new(static () => new Regex(@"nhiệm vụ.*hàng ngày(?:.*?[^\d\n])?(?<current>\d{1,9})\s*/\s*(?<max>\d{1,9})(?:\D|$)",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant | RegexOptions.NonBacktracking));

    public static AutoDailyQuestState currentState = AutoDailyQuestState.STOPPED;
    /// <summary>
    /// Time of the last step in milliseconds. Setting it back makes the next Update act without the
    /// usual pause.
    /// </summary>
    private static long lastActionTime;

    /// <summary>The quest has been handed in. Whoever gets it back done has been refused.</summary>
    private static bool isHandedIn;

    public static void initStatics()
    {
        currentState = AutoDailyQuestState.STOPPED;
        lastActionTime = 0;
        isHandedIn = false;
    }

    public static void StartAuto()
    {
        if (!AutoConfigDialog.isGranted)
        {
            GameCanvas.start_Ok_Dialog(AutoConfigDialog.NotGranted);
            return;
        }

        currentState = AutoDailyQuestState.IDLE;
        isHandedIn = false;
        // Lies exactly one pause in the past, so the first Update may act at once.
        lastActionTime = mSystem.currentTimeMillis() - delayActionMs;
        GameScreen.gI().center = null;
        GameCanvas.start_Ok_Dialog("Bắt đầu Auto Nhiệm Vụ Hàng Ngày!");
    }

    public static void StopAuto() => stop("Đã dừng Auto Nhiệm Vụ Hàng Ngày!");

    public static void Update()
    {
        if (currentState == AutoDailyQuestState.STOPPED)
        {
            return;
        }

        // Checked on every call, ahead of the pause, so a permission that runs out ends the run
        // without delay.
        if (!AutoConfigDialog.isGranted)
        {
            stop("Auto Pro đã hết hạn, tự động tắt Auto NVHN!");
            return;
        }

        var now = mSystem.currentTimeMillis();
        // A dead player takes no step. lastActionTime stays as it is meanwhile, so the run goes on
        // as soon as the player is alive and the pause is over.
        if (now - lastActionTime < delayActionMs || GameScreen.player is { Action: MainObject.AC_DIE })
        {
            return;
        }

        lastActionTime = now;
        switch (currentState)
        {
            case AutoDailyQuestState.IDLE:
                currentState = AutoDailyQuestState.RECEIVE_QUEST;
                break;
            case AutoDailyQuestState.RECEIVE_QUEST:
                ask(Receive, AutoDailyQuestState.TELEPORT);
                break;
            case AutoDailyQuestState.TELEPORT:
                // Puts the last step one second into the future, so the journey gets 3000 ms
                // before the first look for monsters.
                lastActionTime += TravelMillis;
                ask(Teleport, AutoDailyQuestState.FIGHTING);
                break;
            case AutoDailyQuestState.FIGHTING:
                fight();
                break;
            case AutoDailyQuestState.RETURN_QUEST:
                // Cleared before handing in, because the words belong to the finished quest.
                Player.questWords = "";
                isHandedIn = true;
                ask(HandIn, AutoDailyQuestState.IDLE);
                break;
        }
    }

    /// <summary>Learns from what the server says how far the quest is.</summary>
    public static void HandleServerMessage(string text)
    {
        if (currentState == AutoDailyQuestState.STOPPED)
        {
            return;
        }

        // Tested ahead of the count, so a text that says the day's quests are used up ends the run
        // even if it holds numbers too.
        if (says(text, "hôm nay đã hết lượt") || says(text, "hoàn thành tất cả"))
        {
            StopAuto();
        }
        else if (countOf(text) is var (current, max))
        {
            if (current < max)
            {
                // An unfinished count such as 3/10 shows that a new quest is running, so an
                // earlier hand-in no longer matters.
                isHandedIn = false;
            }
            else if (isHandedIn && currentState is (AutoDailyQuestState.TELEPORT or AutoDailyQuestState.FIGHTING))
            {
                // A full count at this point, after a hand-in and a new request, means that the
                // old quest is still there. Without this stop the run would circle between handing
                // in and receiving.
                stop("Chưa trả được nhiệm vụ, đã dừng Auto NVHN! Hãy xem hành trang còn chỗ không.");
                return;
            }

            Player.questWords = text;
            if (current >= max)
            {
                currentState = AutoDailyQuestState.RETURN_QUEST;
                // A full count such as 10/10 is acted on at the next Update, without the pause.
                lastActionTime = 0;
            }
        }
    }

    private static void stop(string reason)
    {
        // Does nothing when already stopped, so the player sees one dialog per run.
        if (currentState != AutoDailyQuestState.STOPPED)
        {
            currentState = AutoDailyQuestState.STOPPED;
            Player.questWords = "";
            Player.fight.takeBack();
            GameCanvas.start_Ok_Dialog(reason);
        }
    }

    /// <summary>Begins to fight where the quest's monsters are, if the player hasn't. From the village, where death may have led, it goes back there.</summary>
    private static void fight()
    {
        if (GameScreen.player is not { } player)
        {
            return;
        }

        // The two flags leave a return that is already under way undisturbed. Otherwise the next
        // step asks for the teleport again.
        if (GameScreen.isMapLang && !Player.isWaitingToReturn && !Player.isOnWayBack)
        {
            currentState = AutoDailyQuestState.TELEPORT;
        }
        else if (Player.isAutoFire != 1 && !Player.isAutoTSQuai && AutoTargets.isQuestPrey(AutoTargets.nearestMonster()))
        {
            player.fightForQuest();
        }
    }

    private static void ask(int entry, AutoDailyQuestState next)
    {
        // Moves on without waiting for an answer. The state is set before the request goes out, so
        // a reply is judged by the new state.
        currentState = next;
        GlobalService.gI().Dynamic_Menu(ServerVillager, ServerMenu, entry);
    }

    private static bool says(string text, string phrase) => text.Contains(phrase, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Nine digits at most stay below the int limit, so parsing can't overflow. "Nhiệm vụ hàng
    /// ngày: 3/10" gives (3, 10); a text without a count gives null, which the caller's pattern
    /// doesn't match.
    /// </summary>
    private static (int current, int max)? countOf(string text) =>
        count.Value.Match(text) is { Success: true } found ? (int.Parse(found.Groups["current"].ValueSpan), int.Parse(found.Groups["max"].ValueSpan)) : null;
}
