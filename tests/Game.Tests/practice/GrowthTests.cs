/*
 * Claims gifts, raises a title, gains levels and changes class in the game, and checks that the
 * game and the server's character end up alike. Requests go out by the game's service or a
 * dialog's command, and play waits for the dialog or value that each brings, since the next step
 * needs it.
 */
namespace Vardeen.Game.Tests.Practice;

/// <summary>Gifts and upgrades change the same things in the game and on the server.</summary>
[Collection("game")]
public sealed class GrowthTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const int Claim = 1, ReceiveAll = 2, Title = 12, Milestone = 3;

    /// <summary>
    /// Looked up anew each time; changes made before enterWorld are there when the character
    /// arrives.
    /// </summary>
    private PracticeServer.World.Character character => server.world.accounts[Account].characters[0];

    [Fact]
    public void WhatIsClaimedComesToTheBag()
    {
        enterWorld(Account);
        play(() => MailboxDialog.unreadCount == 3);
        GlobalService.gI().topupMilestone(0, 0);
        play(() => GameCanvas.currentDialog is TopupMilestoneDialog);
        var (coin, account) = (GameScreen.player.coin, Player.accountCoin);
        GlobalService.gI().topupMilestone(Claim, Milestone);
        play(() => GameScreen.player.coin == coin + 8000 && Player.accountCoin == account + 3000);
        // The same milestone is claimed twice but paid once. Of the 31,000 coins 8,000 are the
        // milestone's and 23,000 the mail's; of the 8,000 on the account 3,000 and 5,000.
        GlobalService.gI().topupMilestone(Claim, Milestone);
        GlobalService.gI().mailbox(ReceiveAll, 0);
        play(() => GameCanvas.currentDialog is MailboxRewardDialog { mails.Length: 0 });
        Assert.Equal((coin + 31_000, account + 8000), (GameScreen.player.coin, Player.accountCoin));
    }

    [Fact]
    public void ATitleRisesOnceItsPriceCanBePaid()
    {
        enterWorld(Account);
        var title = GameScreen.player.honours.danhHieu;
        GlobalService.gI().requestUpgradeConfig(Title);
        play(() => GameCanvas.currentDialog is DanhHieuDialog);
        GameCanvas.currentDialog!.commandPointer(1, -1);
        play(() => GameCanvas.currentDialog is MsgDialog);
        // The first try can't be paid for, so it brings a message and leaves the title.
        Assert.Equal(title, GameScreen.player.honours.danhHieu);

        server.inTurn(() => character.honours = character.honours with { kills = 30 });
        machine.clock.utcMillis += 400;
        GlobalService.gI().send_cmd_server(117);
        play(() => GameScreen.player.honours.danhHieu == title + 1);
        // Of the 30 kills given above the rise has taken 5.
        Assert.Equal(25, GameScreen.player.honours.honHoanMobKill);
    }

    [Fact]
    public void NobodyLearnsMoreThanEverything()
    {
        character.level = 200;
        enterWorld(Account);
        play(() => server.visitors.Any());
        // Starting at level 200, three more rises must change nothing but fill the progress to
        // 1000, where it stops.
        for (var i = 0; i < 3; i++)
        {
            server.inTurn(() => server.words["lencap"](server.visitors.Single(), []));
        }

        play(static () => GameScreen.player.phantramLv == 1000);
        Assert.Equal((200, 1000), (character.level, character.progress));
    }

    [Fact]
    public void AnotherClassHasOtherSkills()
    {
        enterWorld(Account);
        play(() => TabSkillsNew.vecPaintSkill.size() > 0);
        // Kept from the old class, to see at the end that the list of skills was really replaced.
        var icon = TabSkillsNew.vecPaintSkill.elementAt(0)!.iconId;
        GlobalService.gI().chatPopup("doiclass");
        play(() => GameCanvas.currentDialog is ClassChangeDialog);
        GameCanvas.currentDialog!.commandPointer(1, -1);
        play(() => GameCanvas.menu2.isShowMenu);
        GlobalService.gI().Dynamic_Menu(-9997, 0, 0);
        play(() => GameScreen.player.clazz == 0 && Item.VecEquipPlayer.get(0)?.itemName != null);
        Assert.Equal((0, 50), ((int)character.clazz, Player.accountCoin));
        // Nothing made for another class may stay worn: each piece has to be marked -1 or 0, the
        // new class.
        Assert.All(character.wardrobe.worn.Values, piece => Assert.True(server.world.items.pieces.find(piece)!.clazz is -1 or 0));
        play(() => TabSkillsNew.vecPaintSkill.elementAt(0)?.iconId != icon);
    }
}
