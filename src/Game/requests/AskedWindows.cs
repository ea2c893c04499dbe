using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Requests;

/// <summary>
/// Windows that answers show, both to whoever asks for them and after something was done in them. Who has closed one
/// meanwhile doesn't get it back by the latter.
/// </summary>
internal sealed class AskedWindows
{
    private const int LatestAnswerMillis = 5000;

    private static readonly Window[] all =
    [
        new(UPGRADE_CONFIG, static () => GameCanvas.currentDialog is UpgradeDialog, UPGRADE_CONFIG, RAISE_SOUL_RING, RAISE_TITLE),
        new(MAILBOX, static () => GameCanvas.currentDialog is MailboxRewardDialog, MAILBOX, CHAT_POPUP),
        new(GIFTCODE_CATALOG, static () => GameCanvas.currentDialog is GiftcodeCatalogDialog, GIFTCODE_CATALOG),
        new(RANKING_EVENT, static () => GameCanvas.currentDialog is RankingEventDialog, CHAT_POPUP),
        new(BLACK_MARKET, static () => GameCanvas.currentScreen is BlackMarketScreen, BLACK_MARKET, DIALOG_MORE_OPTION_SERVER),
        new(NPC_INFO, static () => GameCanvas.currentScreen == GameCanvas.shopNpc, MUA_BAN, NPC_INFO, CHAT_NPC, DYNAMIC_MENU),
    ];

    /// <summary>For each window, when something was last done in it; 0 when it was asked for since.</summary>
    private readonly long[] usedAt = new long[all.Length];

    public void ask(Message request)
    {
        for (var i = 0; i < all.Length; i++)
        {
            if (Array.IndexOf(all[i].requests, request.command) >= 0)
            {
                usedAt[i] = all[i].isShown() ? mSystem.currentTimeMillis() : 0;
            }
        }
    }

    /// <summary>The message answers something that was done in a window, and that is closed.</summary>
    public bool isLeft(Message answer)
    {
        var i = Array.FindIndex(all, window => window.answer == answer.command);
        return usedAt[i] > 0 && !all[i].isShown() && mSystem.currentTimeMillis() - usedAt[i] < LatestAnswerMillis;
    }

    public void forget() => Array.Clear(usedAt);

    private sealed record Window(sbyte answer, Func<bool> isShown, params sbyte[] requests);
}
