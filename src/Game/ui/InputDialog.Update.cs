/*
 * Paints the input dialog and runs its steps: keys first, then the pointer, then the price if the
 * typed amount has changed. Keys and taps both end in focus, which sets idSelect, and typed keys
 * go to the field at that index. The list's offset shifts the painted fields, so the hit test has
 * to subtract it too.
 */
using System.Globalization;

namespace Vardeen.Ui;

public sealed partial class InputDialog
{
    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, name);
        if (list.cmxLim > 0)
        {
            g.setClip(list.x, list.y, list.maxW, list.maxH);
            g.translate(0, -list.cmx);
        }

        var pitch = isMore ? rowHeight : LineHeight;
        for (var i = 0; i < strinfo!.Length; i++)
        {
            var y = yDia + GameCanvas.hCommand + RoomUnderTitle - 5 + i * pitch;
            mFont.tahoma_7_white.drawString(g, strinfo[i], GameCanvas.hw, y, mFont.CENTER, mGraphics.isTrue);
        }

        foreach (var field in mtfInput)
        {
            field.paint(g);
        }

        GameCanvas.resetTrans(g);
        paintCmd(g);
    }

    public override bool hasText => mtfInput.Length > 0;

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Tab)
        {
            moveFocus(1);
        }
        else if (keyCode == MyKeyMap.Back)
        {
            cmdClose.perform();
        }
        else if (mtfInput.Length > 0)
        {
            mtfInput[idSelect].keyPressed(keyCode);
        }
    }

    public override void update()
    {
        updatekey();
        updatePointer();
        // strtam holds the text last priced, so the layout is worked out again only after a
        // change.
        if (isNew && tfInput.text != strtam)
        {
            updatePrice();
        }
    }

    public override void updatekey()
    {
        if (ListKeys.up())
        {
            moveFocus(-1);
        }
        else if (ListKeys.down())
        {
            moveFocus(1);
        }
        else if (isMore && ListKeys.confirm())
        {
            // Only the form of several fields takes the confirm key here; the base gets no keys in
            // that step, as the command may have closed the dialog.
            left?.perform();
            return;
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        base.updatePointer();
        list.moveCamera();
        list.update_Pos_UP_DOWN();
        if (!GameCanvas.takeTap(xDia, yDia + GameCanvas.hCommand, wDia, hDia - GameCanvas.hCommand))
        {
            return;
        }

        for (var i = 0; i < mtfInput.Length; i++)
        {
            var field = mtfInput[i];
            // Fields keep their unscrolled y: one at 200 is tapped at 170 when the offset is 30.
            if (GameCanvas.isPoint(field.x, field.y - list.cmx, field.width, field.height))
            {
                focus(i);
            }
        }
    }

    private void moveFocus(int by)
    {
        focus(resetSelect(idSelect + by, mtfInput.Length - 1, true));
        // Aims the lower edge of the chosen row at the middle of the list; scrollTo keeps the
        // target within the limits.
        list.scrollTo(rowHeight * (idSelect + 1) - list.maxH / 2);
    }

    private void updatePrice()
    {
        strtam = tfInput.text;
        // Text that is empty or no number leaves amount at 0, so the total shown is 0.
        _ = long.TryParse(strtam, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount);
        // A longer total may wrap onto another line and change hDia and yDia, so the field and the
        // buttons must be placed after this.
        setMessage(withPrice(totalOf(amount)));
        placeField();
        center!.setPosXY(xDia + wDia / 2, yDia + hDia - iCommand.hButtonCmd / 2 - 5);
        placeClear();
        cmdClose.setPosXY(xDia + wDia - 13, yDia + 10);
    }

    // More than a total can hold stays at its end.
    private long totalOf(long amount) => (long)Int128.Clamp((Int128)amount * price, long.MinValue, long.MaxValue);
}
