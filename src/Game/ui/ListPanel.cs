/*
 * Lays rows one below the other in a scrolling list and links them to the dialog's key choice and
 * pointer handling. A subclass hands rows to show, which gives each its offset and starts a new
 * scroll model. Each update eases the scroll, then the base runs keys and pointer, through the
 * overrides here. Rows and their buttons keep unscrolled positions; painting shifts them by
 * scroll.cmx, and the pointer code takes the same offset into account.
 */
namespace Vardeen.Ui;

/// <summary>A dialog with a list that scrolls: a picture behind it, a head, rows with a button each, and a bar.</summary>
public abstract class ListPanel : FeatureDialog
{
    /// <summary>
    /// Buttons from rowButton carry this action, with their row's index as sub-index.
    /// </summary>
    protected const int CmdRow = 1;

    /// <summary>
    /// How far a button's middle may lie outside the list while the button still follows the
    /// pointer.
    /// </summary>
    private const int Beyond = 20;

    protected readonly int listTop, listHeight;

    private readonly PanelLook look;
    private readonly mImage? background;
    private IReadOnlyList<PanelRow> rows = [];
    private ListNew scroll;

    protected ListPanel(PanelLook look) : base(look.width, look.height, look.margin)
    {
        this.look = look;
        background = look.picture == null ? null : mImage.createImage(look.picture);
        listTop = yDia + look.listTop;
        listHeight = Math.Max(1, hDia - look.aroundList);
        // Needs listTop and listHeight, so it comes after them.
        scroll = newScroll(0);
    }

    /// <summary>
    /// Worked out anew at each read, so a row that is no longer open drops out of the keys' walk.
    /// </summary>
    protected override IEnumerable<iCommand> reachable =>
        buttons.Concat(rows.Where(static row => row is { button: not null, isOpen: true }).Select(static row => row.button!));

    /// <summary>Takes other rows, and begins at the first.</summary>
    protected void show(IReadOnlyList<PanelRow> rows, int space = 0)
    {
        this.rows = rows;
        // With space 4 and two rows of height 30 and gap 2, the offsets are 4 and 36 and the
        // content is 72 high.
        var offset = space;
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].offset = offset;
            offset += rows[i].height + rows[i].gap;
        }

        scroll = newScroll(offset + space);
    }

    /// <summary>Gives a row its button.</summary>
    protected iCommand rowButton(string caption, int row) => box(caption, CmdRow, row, 0, 0, look.buttonWidth, look.buttonHeight);

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (background?.image is { } picture)
        {
            paintPicture(g, background, picture.getWidth(), picture.getHeight());
        }
        else
        {
            paintFormList(g, xDia, yDia, wDia, hDia, look.title);
        }

        paintHead(g);
        g.setClip(xDia + 4, listTop, wDia - 8, listHeight);
        if (rows.Count == 0)
        {
            paintEmpty(g);
        }

        g.translate(0, -scroll.cmx);
        for (var i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            var y = listTop + row.offset;
            // Rows that are partly in view are painted too; the clip cuts them at the list's
            // edges.
            if (y + row.height >= listTop + scroll.cmx && y <= listTop + scroll.cmx + listHeight)
            {
                row.paint(g, xDia, y, wDia);
                if (row.button != null)
                {
                    place(row);
                    paintRowButton(g, row, row.button);
                }
            }
        }

        GameCanvas.resetTrans(g);
        paintBar(g, scroll, listTop, listHeight, look.track, look.thumb);
        paintOver(g);
        paintCmd(g);
    }

    public override void update()
    {
        scroll.moveCamera();
        base.update();
    }

    public override void updatekey()
    {
        if (scroll.cmxLim > 0)
        {
            // ListKeys uses up the press, so in a list that scrolls, up and down move the list and
            // only left and right are left for the default keySteps.
            scroll.scrollBy(ListKeys.up() ? -look.wheelStep : ListKeys.down() ? look.wheelStep : 0);
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (scroll.cmxLim > 0)
        {
            scroll.update_Pos_UP_DOWN();
        }

        var isInside = GameCanvas.isPoint(xDia + 4, listTop, wDia - 8, listHeight);
        // A pressed button may close or replace this dialog, and the rest of the rows must then
        // get no pointer.
        for (var i = 0; i < rows.Count && GameCanvas.currentDialog == this; i++)
        {
            if (rows[i] is not { button: { } button } row)
            {
                continue;
            }

            // Painting places only the buttons of rows in view, so the position is set here before
            // it is tested.
            place(row);
            var y = button.yCmd - scroll.cmx;
            if (isInside && row.isOpen && y >= listTop - Beyond && y <= listTop + listHeight + Beyond)
            {
                button.updatePointer(0, scroll.cmx);
            }
            else
            {
                button.frameCmd = 0;
            }
        }

        base.updatePointer();
    }

    protected override void onChosen(iCommand button)
    {
        // The dialog's own buttons belong to no row and leave the scroll as it is.
        if (rows.FirstOrDefault(row => row.button == button) is { } row)
        {
            scroll.reveal(row.offset, row.height);
        }
    }

    protected abstract void paintHead(mGraphics g);

    protected abstract void paintEmpty(mGraphics g);

    protected virtual void paintRowButton(mGraphics g, PanelRow row, iCommand button)
    {
    }

    /// <summary>What lies over the list.</summary>
    protected virtual void paintOver(mGraphics g)
    {
    }

    private void place(PanelRow row) => row.button!.setPosXY(xDia + wDia - look.buttonRight, listTop + row.offset + look.buttonDown);

    /// <summary>Leaves some of the picture's head out, or shows some twice, so that its edge lies over the list.</summary>
    private void paintPicture(mGraphics g, mImage picture, int width, int height)
    {
        // With head 80 and listTop 60, source rows 0 to 50 stay, 70 to 85 go to 50 to 65, and the
        // rest from 85 is stretched down to hDia. Rows 50 to 70 are left out. The first two bands
        // keep their height.
        const int cut = 50, edge = 5;
        int below = cut + look.head - look.listTop, rest = look.head + edge, list = look.listTop + edge;
        band(0, cut, 0, cut);
        band(below, rest, cut, list);
        band(rest, height, list, hDia);

        void band(int from, int to, int top, int bottom) =>
            g.drawRegionScale(picture, 0, from, width, to - from, xDia, yDia + top, wDia, bottom - top, 0, mGraphics.isTrue);
    }

    /// <summary>
    /// The wheel step stands in as row height, which sets how far a wheel notch goes. Content
    /// shorter than the list gives a negative limit, which ListNew turns into 0, so nothing
    /// scrolls.
    /// </summary>
    private ListNew newScroll(int contentHeight) =>
        new(xDia + 4, listTop, wDia - 8, listHeight, look.wheelStep, 1, contentHeight - listHeight);
}
