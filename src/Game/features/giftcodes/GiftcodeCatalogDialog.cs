/*
 * Lists gift codes in rows of their own and asks the server for the one whose button is tapped.
 * Row, button and entry share one index, and the entry's processing flag links the tap to the
 * painting: commandPointer sets it, and both the row and its button look at it when they are
 * painted.
 */
namespace Vardeen.Features.GiftCodes;

/// <summary>The public gift codes that the player hasn't used. A claim is answered with a new list.</summary>
public sealed class GiftcodeCatalogDialog : ListPanel
{
    private const int AskClaim = 1;

    private static readonly PanelLook look = new("/interface/giftcode_panel.png", "GIFTCODE", listTop: 72, aroundList: 81, wheelStep: 45)
    {
        buttonRight = 47,
        buttonDown = 24,
        buttonWidth = 58,
        buttonHeight = 21,
        track = 0x4A210B,
        thumb = 0xFFD35A,
    };

    internal readonly GiftcodeCatalogEntry[] entries;

    public GiftcodeCatalogDialog(GiftcodeCatalogEntry[] entries) : base(look)
    {
        this.entries = entries;
        // The index given to rowButton comes back as subIndex and is used on entries, so the rows
        // must stay in the order of the array.
        show([.. entries.Select((entry, i) => new GiftcodeRow(entry, wDia) { button = rowButton("NHẬN", i) })]);
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index != CmdRow)
        {
            base.commandPointer(index, subIndex);
            return;
        }

        var entry = entries[subIndex];
        // A code that has been asked for ignores further taps, so one entry isn't claimed twice.
        if (entry.processing)
        {
            return;
        }

        if (!entry.eligible)
        {
            GameCanvas.start_Ok_Dialog(entry.condition);
            return;
        }

        // From here on the button says "ĐỢI..." in dull colours. Nothing in this class clears the
        // flag again.
        entry.processing = true;
        GlobalService.gI().giftcodeCatalog(AskClaim, entry.code);
    }

    /// <summary>Its title is part of the picture.</summary>
    protected override void paintHead(mGraphics g)
    {
    }

    protected override void paintEmpty(mGraphics g) =>
        mFont.tahoma_7b_white.drawString(g, "Không có Giftcode công khai chưa nhận", xDia + wDia / 2, listTop + 58, mFont.CENTER, mGraphics.isTrue);

    protected override void paintRowButton(mGraphics g, PanelRow row, iCommand button)
    {
        var entry = entries[button.subIndex];
        var isReady = entry.eligible && !entry.processing;
        paintBox(g, button, isReady ? 0x8E4907 : 0x4B443D, isReady ? 0xFFD35A : 0x8B7B68, mFont.tahoma_7b_white, entry.processing ? "ĐỢI..." : null);
    }
}
