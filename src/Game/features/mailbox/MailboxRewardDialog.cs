/*
 * Lists the mails that can be received and sends the server the player's wish for one of them or
 * for all. The constructor builds a row for each mail, and the row's button carries the mail's
 * index, by which commandPointer and paintRowButton find the mail again. Both the row and its
 * button read the mail's processing flag while painting, so setting it is enough to show that the
 * mail waits.
 */
namespace Vardeen.Features.Mailbox;

/// <summary>The mails that still hold something. What is received is answered with a new list.</summary>
public sealed class MailboxRewardDialog : ListPanel
{
    private const int CmdAll = 2, AskOne = 1, AskAll = 2, Icon = 26;

    private static readonly PanelLook look = new("/interface/topup_panel.png", "HỘP THƯ", listTop: 58, aroundList: 66, wheelStep: 45)
    {
        head = 80,
        buttonRight = 45,
        buttonDown = 20,
        buttonWidth = 54,
    };

    internal readonly MailboxEntry[] mails;
    private readonly mImage? icon = mImage.createImage("/interface/mailbox_icon.png");
    private readonly iCommand receiveAll;
    private readonly string count;

    public MailboxRewardDialog(MailboxEntry[] mails) : base(look)
    {
        this.mails = mails;
        // The counter for the menu is set anew by each dialog, from the length of the list it was
        // given.
        MailboxDialog.unreadCount = mails.Length;
        count = "Thư chưa nhận: " + mails.Length;
        receiveAll = box("NHẬN TẤT CẢ", CmdAll, -1, xDia + wDia - 73, yDia + 39, 110, 20);
        buttons.Add(receiveAll);
        // The index i must stay the mail's place in the array, so mails can't be sorted or
        // filtered after this.
        show([.. mails.Select((mail, i) => new MailRow(mail, icon, wDia) { button = rowButton("NHẬN", i) })]);
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdRow && !mails[subIndex].processing)
        {
            // Set before the request goes out: a second press on the row fails the test above and
            // doesn't ask again here.
            mails[subIndex].processing = true;
            GlobalService.gI().mailbox(AskOne, mails[subIndex].id);
        }
        else if (index == CmdAll && mails.Length > 0)
        {
            GlobalService.gI().mailbox(AskAll, 0);
        }
        else
        {
            // Also reached by a row that already waits and by receiving all from an empty list.
            base.commandPointer(index, subIndex);
        }
    }

    internal static void paintIcon(mGraphics g, mImage? icon, int x, int y)
    {
        if (icon?.image is { } picture)
        {
            g.drawRegionScale(icon, 0, 0, picture.getWidth(), picture.getHeight(), x, y, Icon, Icon, 0, mGraphics.isTrue);
        }
    }

    protected override void paintHead(mGraphics g)
    {
        paintIcon(g, icon, xDia + 13, yDia + 5);
        mFont.tahoma_7b_yellow.drawString(g, "HỘP THƯ", xDia + wDia / 2, yDia + 11, mFont.CENTER, mGraphics.isTrue);
        mFont.tahoma_7b_white.drawString(g, count, xDia + 18, yDia + 39, mFont.LEFT, mGraphics.isTrue);
        paintBox(g, receiveAll, 0x6D3907, 0xF2B52B, mFont.tahoma_7b_white);
    }

    protected override void paintEmpty(mGraphics g) =>
        mFont.tahoma_7b_white.drawString(g, "Không có thư chưa nhận", xDia + wDia / 2, listTop + 55, mFont.CENTER, mGraphics.isTrue);

    protected override void paintRowButton(mGraphics g, PanelRow row, iCommand button)
    {
        var isWaiting = mails[button.subIndex].processing;
        paintBox(g, button, isWaiting ? 0x564D42 : 0x75695A, isWaiting ? 0xA98A54 : 0xF2A51A, mFont.tahoma_7b_white, isWaiting ? "ĐỢI..." : null);
    }
}
