/*
 * Draws one mail of the mailbox list: frame, icon, title, sender, text and the cells of its
 * reward. Texts and cells are prepared once, in the constructors, while the mail's processing flag
 * is read at every paint. So the row changes its colours as soon as MailboxRewardDialog sets that
 * flag, without being built again.
 */
namespace Vardeen.Features.Mailbox;

/// <summary>A mail with what it holds.</summary>
internal sealed class MailRow : PanelRow
{
    private const int Head = 60, Gap = 6;

    private static readonly CellLook look = new(30, 0, 62, 14, 48, (71, 82, 93), (71, 82, 93), 11);

    private readonly MailboxEntry mail;
    private readonly mImage? icon;
    private readonly RewardCells cells;
    private readonly string title, sender, content;

    /// <summary>
    /// The cells are made here, ahead of the private constructor, because the base class must be
    /// given the row's height, and that is the height of the cells plus Head.
    /// </summary>
    public MailRow(MailboxEntry mail, mImage? icon, int panelWidth) : this(mail, icon, new RewardCells(look, panelWidth, mail.gold, mail.gems, mail.coin,
        RewardItem.from(mail.categories, mail.itemIds, mail.iconIds, mail.quantities, mail.itemNames)))
    {
    }

    private MailRow(MailboxEntry mail, mImage? icon, RewardCells cells) : base(cells.height + Head, Gap)
    {
        this.mail = mail;
        this.icon = icon;
        this.cells = cells;
        title = mFont.cut(mail.title, 30);
        sender = "Từ: " + mail.sender;
        content = mFont.cut(mail.content, 59);
    }

    public override bool isOpen => !mail.processing;

    public override void paint(mGraphics g, int x, int y, int width)
    {
        FeatureDialog.frame(g, x + 10, y, width - 22, height, mail.processing ? 0x211B15 : 0x3D2608, mail.processing ? 0x9D8158 : 0xF2B52B);
        FeatureDialog.outline(g, x + 12, y + 2, width - 26, height - 4, 0x4A3219);
        MailboxRewardDialog.paintIcon(g, icon, x + 16, y + 5);
        mFont.tahoma_7b_yellow.drawString(g, title, x + 47, y + 7, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_blue.drawString(g, sender, x + 47, y + 22, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, content, x + 19, y + 41, mFont.LEFT, mGraphics.isTrue);
        cells.paint(g, x, y);
    }
}
