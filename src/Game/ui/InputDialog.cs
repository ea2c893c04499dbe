using System.Globalization;

namespace Vardeen.Ui;

/// <summary>Asks the player for one text, or for a form that the server describes.</summary>
public sealed partial class InputDialog : MainDialog
{
    private const int CmdClose = -1, CmdTopUp = 0, CmdAnswer = 1;
    private const int LineHeight = 15, Margin = 10, RoomUnderTitle = 15, LabelRoom = 18;
    private const int MostFixedFields = 3;
    private const int ClearStep = 73;

    /// <summary>The field of the single-field form; its owner reads the text when the command runs.</summary>
    public TField tfInput = new();
    public readonly iCommand cmdClose;

    /// <summary>A message of the server's has taken its place for a while.</summary>
    internal bool isLaidAside;

    private TField[] mtfInput = [];
    private bool isMore;
    private int idSelect;
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);
    private short idNPC = -1;
    private string name = "";

    // The amount form shows the price of what has been typed.
    private bool isNew;
    private long price;
    private string info = "", xuluong = "", strtam = "";

    public InputDialog() => cmdClose = new iCommand(T.close, CmdClose);

    private static int buttonRoom => iCommand.hButtonCmd + 5;

    private static int rowHeight => TField.getHeight() + LabelRoom;

    /// <summary>One field under a message.</summary>
    public void setinfo(string info, iCommand cmd, bool isNum, string nameInput)
    {
        wDia = Math.Min(GameCanvas.w - 30, 260);
        name = nameInput;
        isNew = false;
        setMessage(info);
        setField(wDia - 2 * Margin, isNum, cmd);
        tfInput.maxTextLenght = 100;
    }

    /// <summary>A short field with a first value, from 0 on, and the unit behind the message.</summary>
    public void setinfoSmallNew(string info, iCommand cmd, bool isNum, int defValue, long price, string xuluong) =>
        setAmount(info, cmd, isNum, defValue, price, "", xuluong, false);

    /// <summary>The same with a title, and with the total price of the typed amount.</summary>
    public void setinfoSmallNew(string info, iCommand cmd, bool isNum, int defValue, long price, string name, string xuluong) =>
        setAmount(info, cmd, isNum, defValue, price, name, xuluong, true);

    /// <summary>A form of the server's with first texts; the labels stand in the empty fields too when <paramref name="typepaint"/> is 0.</summary>
    public void setinfo(string[] info, iCommand cmd, short type, short idNPC, string name, string[] texmacdinh, sbyte typepaint)
    {
        setinfo(info, cmd, type, idNPC, name);
        for (var i = 0; i < mtfInput.Length; i++)
        {
            mtfInput[i].strnull = typepaint == 0 ? info[i] : "";
            mtfInput[i].setText(texmacdinh.ElementAtOrDefault(i));
        }

        if (GameCanvas.createChar != null && GameCanvas.currentScreen == GameCanvas.createChar)
        {
            right = null;
        }
    }

    public void setinfo(string[] info, iCommand cmd, short type, short idNPC, string name)
    {
        isMore = true;
        isNew = false;
        this.type = type;
        this.idNPC = idNPC;
        this.name = name;
        strinfo = info;
        wDia = Math.Min(GameCanvas.w - 30, 220);
        xDia = GameCanvas.hw - wDia / 2;

        var full = GameCanvas.hCommand + info.Length * rowHeight + buttonRoom + RoomUnderTitle + 6;
        if (info.Length > MostFixedFields)
        {
            hDia = GameCanvas.h < 265 ? 210 : GameCanvas.h >= 355 ? 280 : GameCanvas.h / 5 * 4;
            yDia = GameCanvas.isSmallScreen ? 0 : Math.Max(20, GameCanvas.hh - hDia / 2);
        }
        else
        {
            hDia = full;
            yDia = GameCanvas.h - hDia - 2 * GameCanvas.hCommand + 15;
        }

        list = new ListNew(xDia, yDia + GameCanvas.hCommand, wDia, hDia - GameCanvas.hCommand - buttonRoom - 4, rowHeight, info.Length, full - hDia + (info.Length > MostFixedFields ? 4 : 0));

        mtfInput = new TField[info.Length];
        for (var i = 0; i < info.Length; i++)
        {
            mtfInput[i] = new TField(xDia + Margin, yDia + GameCanvas.hCommand + RoomUnderTitle + 8 + i * rowHeight, wDia - 2 * Margin);
        }

        setCommands(cmd);
    }

    /// <summary>The texts of all fields of the form, in its order.</summary>
    public string[] getarrayText() => Array.ConvertAll(mtfInput, field => field.text);

    public override void commandTab(int index, int subIndex)
    {
        switch (index)
        {
            case CmdAnswer:
                var texts = new List<string>(getarrayText());
                if (idNPC == GameScreen.ID_DLG_BUY_KC)
                {
                    texts.AddRange(["", ""]);
                }

                GlobalService.gI().sendMoreServerInfo(idNPC, type, texts);
                closeDialog();
                break;
            case CmdTopUp:
                GlobalService.gI().nap_tien(type, getarrayText());
                GameCanvas.start_Wait_Dialog(T.pleaseWait, new iCommand(T.close, CmdClose));
                break;
            case CmdClose:
                closeDialog();
                break;
        }
    }

    private void setAmount(string info, iCommand cmd, bool isNum, int defValue, long price, string name, string xuluong, bool isNew)
    {
        wDia = GameCanvas.w < 333 ? 2 * (GameCanvas.w / 3) : 220;
        this.info = info;
        this.price = price;
        this.name = name;
        this.xuluong = xuluong;
        this.isNew = isNew;
        setMessage(isNew ? withPrice(price) : info);
        setField(Math.Max(40, wDia - 100), isNum, cmd);
        if (defValue >= 0)
        {
            tfInput.setText(defValue.ToString(CultureInfo.InvariantCulture));
        }

        strtam = tfInput.text;
    }

    private string withPrice(long total) => info + "\n" + T.price + " " + total.ToString(CultureInfo.InvariantCulture) + " " + xuluong;

    // The dialog stands above the row of soft keys and grows upwards with its message.
    private void setMessage(string message)
    {
        strinfo = mFont.tahoma_7_white.splitFontArray(message, wDia - 2 * Margin);
        hDia = TField.getHeight() + GameCanvas.hCommand + LineHeight * strinfo.Length + buttonRoom + RoomUnderTitle + 10;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.h - 2 * GameCanvas.hCommand - hDia + 15;
    }

    private void setField(int width, bool isNum, iCommand cmd)
    {
        isMore = false;
        tfInput = new TField(GameCanvas.hw - width / 2, 0, width);
        tfInput.inputType = isNum ? TField.INPUT_TYPE_NUMERIC : TField.INPUT_TYPE_ANY;
        mtfInput = [tfInput];
        placeField();
        setCommands(cmd);
    }

    private void placeField() => tfInput.y = yDia + hDia - buttonRoom - TField.getHeight() - 8;

    private void setCommands(iCommand cmd)
    {
        cmd.setPos(xDia + wDia / 2, yDia + hDia - iCommand.hButtonCmd / 2 - 5, null, cmd.caption);
        cmdClose.setPos(xDia + wDia - 13, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
        if (isMore)
        {
            (left, center, right) = (cmd, null, cmdClose);
        }
        else
        {
            (left, center, right) = (cmdClose, cmd, tfInput.cmdClear);
            placeClear();
        }

        focus(0);
    }

    // Beside the answer, so that it shows what it clears.
    private void placeClear() =>
        tfInput.cmdClear.setPos(xDia + wDia / 2 + ClearStep, yDia + hDia - iCommand.hButtonCmd / 2 - 5, PaintInfoGameScreen.fraButton2, tfInput.cmdClear.caption);

    // The screen's own field keeps its focus for when the dialog has closed.
    private void focus(int index)
    {
        idSelect = index;
        for (var i = 0; i < mtfInput.Length; i++)
        {
            mtfInput[i].isFocus = i == index;
        }
    }
}
