namespace Vardeen.Ui;

/// <summary>A line of text that the player types. Its owner feeds it typed characters and key codes.</summary>
public sealed partial class TField : AvMain
{
    public const int INPUT_TYPE_ANY = 0, INPUT_TYPE_NUMERIC = 1, INPUT_TYPE_PASSWORD = 2, INPUT_ALPHA_NUMBER_ONLY = 3;

    private const int CmdClear = 0;

    /// <summary>Margin at both sides of the chat line.</summary>
    public static int xDu;

    /// <summary>The field that took the focus last.</summary>
    private static TField? currentTField;

    public int x, y, width, height = getHeight();

    /// <summary>Width of a strip at the right end where a tap doesn't count as one on the field.</summary>
    public int widthTouch;

    public bool isFocus;

    /// <summary>The chat line: a tap elsewhere empties and hides it.</summary>
    public bool isChat;

    /// <summary>Shown while the field is empty.</summary>
    public string strnull = "";

    public int maxTextLenght = 500;
    public int inputType;
    public readonly iCommand cmdClear;

    private int caretPos;

    public static void initStatics()
    {
        currentTField = null;
        xDu = changeDau = 0;
    }

    public TField()
    {
        cmdClear = new iCommand(T.del, CmdClear, this);
    }

    public TField(int x, int y, int width, int widthTouch = 0) : this()
    {
        this.x = x;
        this.y = y;
        this.width = width;
        this.widthTouch = widthTouch;
    }

    public string text { get; private set; } = "";

    public static int getHeight() => 28;

    public void setText(string? text)
    {
        if (text != null)
        {
            this.text = text;
            caretPos = text.Length;
        }
    }

    public void setFocus(bool focus)
    {
        if (focus && currentTField != null)
        {
            currentTField.isFocus = false;
        }

        isFocus = focus;
        if (focus)
        {
            currentTField = this;
        }
        else if (currentTField == this)
        {
            currentTField = null;
        }
    }

    public iCommand setCmdClear() => cmdClear;

    /// <summary>The tap that opened the field's owner ends here.</summary>
    public void setPoiter() => GameCanvas.isPointerSelect = false;

    public override void commandPointer(int index, int subIndex)
    {
        if (index == CmdClear && isFocus)
        {
            clear();
        }
    }

    /// <summary>Takes a typed character (32 and above) or the code of another key.</summary>
    public void keyPressed(int keyCode)
    {
        if (!isFocus)
        {
            return;
        }

        switch (keyCode)
        {
            case MyKeyMap.Clear:
                clear();
                break;
            case MyKeyMap.Left:
                caretPos = Math.Max(0, caretPos - 1);
                break;
            case MyKeyMap.Right:
                caretPos = Math.Min(text.Length, caretPos + 1);
                break;
            case >= ' ':
                type((char)keyCode);
                break;
            default:
                if (keyCode == changeDau && inputType == INPUT_TYPE_ANY)
                {
                    setDau();
                }

                break;
        }
    }

    /// <summary>Deletes the character before the caret.</summary>
    public void clear()
    {
        if (caretPos > 0)
        {
            caretPos--;
            text = text.Remove(caretPos, 1);
        }
    }

    public override void update()
    {
        if (GameCanvas.takeTap(x, y, width - widthTouch, height))
        {
            setFocus(true);
        }
        else if (GameCanvas.isPointerSelect)
        {
            leave();
        }
    }

    // The tap goes on to what lies beside the field.
    private void leave()
    {
        if (isChat)
        {
            setText("");
            ChatTextField.isShow = false;
        }
        else
        {
            setFocus(false);
        }
    }

    private void type(char typed)
    {
        // Some keyboards send the tone after its vowel.
        var tone = CombiningTones.IndexOf(typed);
        if (tone >= 0)
        {
            if (caretPos > 0)
            {
                setTone(caretPos - 1, tone + 1);
            }

            return;
        }

        if (accepts(typed) && text.Length < maxTextLenght)
        {
            text = text.Insert(caretPos, typed.ToString());
            caretPos++;
        }
    }

    // The fonts have no characters outside the basic plane.
    private bool accepts(char typed) =>
        inputType == INPUT_ALPHA_NUMBER_ONLY ? char.IsAsciiLetterOrDigit(typed) : !char.IsSurrogate(typed);
}
