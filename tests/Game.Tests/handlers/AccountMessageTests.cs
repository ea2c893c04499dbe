/*
 * Feeds hand-built payloads for auto play, mail, gift codes and forms to the global message
 * handler and checks the static flags or the dialog that result. Numbers are either listed byte by
 * byte, high byte first, or written with myWriter in the order in which the handler reads them.
 * The results live in static state, so a test sets what it depends on before it sends a message.
 */
namespace Vardeen.Game.Tests.Handlers;

[Collection("game")]
public sealed class AccountMessageTests
{
    public AccountMessageTests() => TestMachine.install();

    [Fact]
    public void AutoPlayIsGrantedPieceByPiece()
    {
        // These flags start opposite to what the message should leave, so a flag that the handler
        // doesn't touch makes the test fail.
        Player.isAutoTSAdmin = Player.isAutoTSPlayer = Player.isAutoVuotThap = true;
        Player.isAutoBuff = 0;
        receive(-126, 1, 1, 1, 0, 0, 1, 3);
        Assert.True(Player.isAutoTSBossLockAutoFire && Player.isAutoTSQuai && Player.isAutoKeoXe && Player.isCurAutoFire);
        Assert.False(Player.isAutoTSPlayer || Player.isAutoVuotThap || Player.isAutoTSAdmin);
        Assert.Equal((1, 1, 3), (Player.isAutoBuff, Player.isAutoFire, Player.autoKeoXeRole));
        // A lone 0 must not switch off the player's own auto fire: both values stay as the longer
        // message left them.
        receive(-126, 0);
        Assert.Equal((1, true), (Player.isAutoFire, Player.isCurAutoFire));
    }

    [Fact]
    public void AMailboxOpensWithTheMailsThatAreReallyThere()
    {
        // The last four bytes form the int 4. This variant only sets the unread count and opens no
        // dialog.
        receive(-113, 0, 0, 0, 0, 4);
        Assert.Equal(4, MailboxDialog.unreadCount);
        Assert.Null(GameCanvas.currentDialog);

        var w = new myWriter();
        w.writeByte(1);
        w.writeInt(9);
        // The count claims 65535 mails, but only two follow whole. The long 3 behind them is too
        // little for a third, so reading has to stop there and keep the two.
        w.writeShort(65535);
        writeMail(w, "first", quantity: 5);
        writeMail(w, "second", quantity: 6);
        w.writeLong(3);
        receive(-113, w.getData()!);
        var mails = Assert.IsType<MailboxRewardDialog>(GameCanvas.currentDialog).mails;
        Assert.Equal(["first", "second"], mails.Select(mail => mail.title));
        Assert.Equal((6, "Kiếm", 77), (mails[1].quantities[0], mails[1].itemNames[0], mails[1].iconIds[0]));
        Assert.Equal(2, MailboxDialog.unreadCount);
    }

    [Fact]
    public void AGiftcodeHasItsIconsBeforeItsQuantities()
    {
        // The item's fields carry the different numbers 4, 5, 6 and 7, so two fields read in the
        // wrong order would show. Here the icon precedes the quantity, whereas in a mail it comes
        // after the item's name.
        var w = new myWriter();
        w.writeShort(1);
        w.writeUTF("TET");
        w.writeUTF("title");
        w.writeUTF("description");
        w.writeLong(1);
        w.writeInt(2);
        w.writeInt(3);
        w.writeBoolean(false);
        w.writeBoolean(true);
        w.writeUTF("condition");
        w.writeShort(1);
        w.writeByte(4);
        w.writeShort(5);
        w.writeShort(6);
        w.writeInt(7);
        w.writeUTF("Kiếm");
        receive(-117, w.getData()!);
        var entry = Assert.Single(Assert.IsType<GiftcodeCatalogDialog>(GameCanvas.currentDialog).entries);
        Assert.Equal(("TET", 3, false, true, "condition"), (entry.code, entry.requiredLevel, entry.needActive, entry.eligible, entry.condition));
        Assert.Equal((4, 5, 6, 7, "Kiếm"), (entry.categories[0], entry.itemIds[0], entry.iconIds[0], entry.quantities[0], entry.itemNames[0]));
    }

    [Fact]
    public void FormsAreReadBehindTheActiveOne()
    {
        // Read as count 2, active form 8, then five bytes a form: id 7, owned 1, fragments 3, and
        // id 8, owned 0, fragments 4.
        receive(-114, 2, 0, 8, 0, 7, 1, 0, 3, 0, 8, 0, 0, 4);
        var dialog = Assert.IsType<HenshinDialog>(GameCanvas.currentDialog);
        Assert.Equal(8, dialog.activeHenshin);
        Assert.Equal([7, 8], dialog.henshinIds);
        Assert.Equal([true, false], dialog.owned);
        Assert.Equal([3, 4], dialog.fragments);
    }

    private static void writeMail(myWriter w, string title, int quantity)
    {
        w.writeLong(1);
        w.writeUTF(title);
        w.writeUTF("sender");
        w.writeUTF("content");
        w.writeLong(10);
        w.writeInt(20);
        w.writeLong(30);
        w.writeLong(40);
        w.writeLong(50);
        w.writeShort(1);
        w.writeByte(4);
        w.writeShort(5);
        w.writeInt(quantity);
        w.writeBoolean(true);
        w.writeUTF("Kiếm");
        w.writeShort(77);
    }

    private static void receive(sbyte command, params sbyte[] payload) =>
        GlobalMessageHandler.gI().onMessage(new Message(command, payload));
}
