namespace Vardeen.Ui;

/// <summary>A line of text that the player types.</summary>
public sealed partial class TField : AvMain
{
    public const int INPUT_TYPE_ANY = 0, INPUT_TYPE_NUMERIC = 1, INPUT_TYPE_PASSWORD = 2, INPUT_ALPHA_NUMBER_ONLY = 3;

    public static bool isQwerty = true;
    public static int xDu;
    public static TField? currentTField;

    public bool isFocus, isnewTF, isChat, isNotUseChangeTextBox;
    public bool isCloseKey, isChangeFocus, justReturnFromTextBox, isOpenTextBox;
    public int x, y, width, height, widthTouch;
    public string text = "";
    public string name = "";
    public string strnull = "";
    public int maxTextLenght = 500;
    public int inputType;
    public bool showSubTextField = true;
    public iCommand? cmdClear;

    public TField()
    {
    }

    public TField(int x, int y, int width, int widthTouch = 0)
    {
    }

    public static int getHeight() => 28;

    public bool keyPressed(int keyCode) => false;

    public void updatepointerByList()
    {
    }

    public void updatePoiter()
    {
    }

    public void setPoiter()
    {
    }

    public iCommand? setCmdClear() => cmdClear;

    public void setFocus(bool focus)
    {
    }

    public void setFocusWithKb(bool focus)
    {
    }

    public void clearKb()
    {
    }

    public void setText(string? text)
    {
    }

    public string getText() => text;

    public void setStringNull(string placeholder) => strnull = placeholder;

    public int getMaxTextLenght() => maxTextLenght;

    public void setMaxTextLenght(int length) => maxTextLenght = length;

    public int getIputType() => inputType;

    public void setIputType(int type) => inputType = type;

    public void clear()
    {
    }

    public void paintByList(mGraphics g)
    {
    }
}
