/*
 * Plays party, friendship and trade invitations through, one after another. accept makes the other
 * player invite by a chat word, waits for the pending event, answers it with Return and waits
 * until it is removed; the test then waits for the result. Trade takes over the screen, and
 * keyBack has to lead back to the game.
 */
namespace Vardeen.Game.Tests.Hud;

/// <summary>The whole way of an invitation: from another player of the practice server to what follows its answer.</summary>
[Collection("game")]
public sealed class InvitedTests : PracticeTests
{
    [Fact]
    public void AnAcceptedInvitationLeadsSomewhere()
    {
        enterWorld("bahiepsi");
        accept("/nhom", MainEvent.PARTY);
        play(() => Player.party?.vecPartys.size() == 2);
        accept("/ketban", MainEvent.KET_BAN);
        play(() => List_Server.vecMyFriend.size() == 1);
        accept("/giaodich", MainEvent.BUY_SELL);
        play(() => GameCanvas.buy_sell != null && GameCanvas.currentScreen == GameCanvas.buy_sell);
        GameCanvas.buy_sell!.keyBack();
        play(() => GameCanvas.buy_sell == null && GameCanvas.currentScreen == GameCanvas.game);
    }

    private void accept(string word, int kind)
    {
        GlobalService.gI().chatPopup(word);
        MainEvent? invitation = null;
        play(() =>
        {
            foreach (var pending in EventScreen.vecListEvent)
            {
                // The last pending event of this kind wins; until one arrives invitation stays
                // null and play goes on.
                invitation = pending.IDCmd == kind ? pending : invitation;
            }

            return invitation != null;
        });
        GameCanvas.mevent.doEvent(false, invitation!);
        press(Key.Return);
        play(() => invitation!.isRemove);
    }
}
