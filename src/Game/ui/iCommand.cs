namespace Vardeen.Ui;

/// <summary>A soft key, a menu row or a free-standing button, and the way from its tap to the code that acts.</summary>
public partial class iCommand
{
    /// <summary>Nominal size of a text button; layouts count with it.</summary>
    public const int wButtonCmd = 80, hButtonCmd = 30;

    public string? caption;
    /// <summary>Shown beside the button while it is pressed.</summary>
    private string clickCaption = "";
    public sbyte indexMenu;
    public int subIndex = -1;
    public AvMain? Pointer;
    public object? obj;
    public IAction? action;
    public ActionChat? actionChat;
    public int IdGiaotiep;

    public iCommand()
    {
    }

    public iCommand(string? caption, int type, AvMain? pointer = null)
    {
        this.caption = caption;
        indexMenu = unchecked((sbyte)type);
        Pointer = pointer;
    }

    public iCommand(string? caption, int type, int subType, AvMain? pointer) : this(caption, type, pointer) => subIndex = subType;

    public iCommand(string? caption, int type, object obj, AvMain? pointer) : this(caption, type, pointer) => this.obj = obj;

    public iCommand(string? caption, IAction action)
    {
        this.caption = caption;
        this.action = action;
    }

    public iCommand(string? caption, Action action) : this(caption, new Call(action))
    {
    }

    public void perform()
    {
        var menu = GameCanvas.menu2;
        if (Layers.top == menu && (menu.runText == null || menu.runText.checkDlgStep()))
        {
            menu.doCloseMenu();
        }

        if (action != null)
        {
            action.perform();
            clearInput();
            playClick();
            return;
        }

        playClick();
        if (Pointer != null)
        {
            if (obj != null)
            {
                Pointer.commandPointer(indexMenu, obj);
            }
            else
            {
                Pointer.commandPointer(indexMenu, subIndex);
            }

            clearInput();
        }
        else if (GameCanvas.currentDialog is { } dialog)
        {
            dialog.commandTab(indexMenu, subIndex);
            clearInput();
        }
        else
        {
            Layers.top?.commandTab(indexMenu, subIndex);
        }
    }

    /// <summary>Performs the command as a row of a list or menu. The gesture that chose it ends here and taps nothing else.</summary>
    public void performRow()
    {
        if (action != null)
        {
            action.perform();
        }
        else if (Pointer != null)
        {
            Pointer.commandPointer(indexMenu, subIndex);
        }
        else
        {
            GameCanvas.currentScreen?.commandMenu(indexMenu, subIndex);
        }

        clearInput();
        GameCanvas.isPointerEnd = true;
        mSound.playSound(mSound.SOUND_EFF_MENU, mSound.volumeSound);
    }

    public void perform(string str) => actionChat?.Invoke(str);

    private sealed class Call(Action action) : IAction
    {
        public void perform() => action();
    }

    private static void clearInput()
    {
        GameCanvas.isPointerSelect = false;
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
    }

    private static void playClick() => mSound.playSound(mSound.SOUND_EFF_CLICK, mSound.volumeSound);
}
