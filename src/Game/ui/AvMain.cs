namespace Vardeen.Ui;

/// <summary>Root of every view: three soft keys and the hooks through which the canvas drives it.</summary>
public partial class AvMain
{
    // Pictures that several views share; filled once at start.
    public static readonly mImage?[] tab = new mImage?[4];
    public static int wimg;
    public static mImage? imgPopup, imgtextfield;
    public static mImage? imgInfo, imghpmp, imgcolorhpmp, imgcolorhpmp_back, imgcolorhpSmall, imgcolorhpSmall_back, imgBackInfo;
    public static mImage? imgSelect, imgSelect_1, imgFocusMap, imgDelaySkill, imgLoadImg, imgEyeDie, imgHotKey, imgHotKey2;
    public static mImage? imgMess, imgColorItem, imgicongt, imgGlass, imgLock, imgRect, img18Plus;
    public static readonly mImage?[] imghitScr = new mImage?[3];
    public static FrameImage? fraPlayerDie, fraObjMiniMap, fraPk, fraStar, fraQuest, fraMonSample, fraDiamond, fraPlayerNo;
    public static FrameImage? imgStun, imgSleep, fraFogetPass;
    public static FrameImage?[]? fraPkArr;

    public iCommand? left;
    public iCommand? right;
    public iCommand? center;

    public virtual void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (Layers.top == this)
        {
            paintCmd(g);
        }
    }

    public virtual void update()
    {
    }

    /// <summary>There is a field that takes what is typed.</summary>
    public virtual bool hasText => false;

    /// <summary>It shows no goods and asks nothing, so that auto-play may go on selling meanwhile.</summary>
    internal virtual bool isIdle => false;

    /// <summary>Takes a typed character, or the code of a key that types nothing.</summary>
    public virtual void keypress(int keyCode)
    {
    }

    /// <summary>One step of the presses and held keys, for whoever lies on top.</summary>
    public virtual void takeInput()
    {
        updatekey();
        updatePointer();
    }

    public virtual void commandPointer(int index, object obj)
    {
    }

    public virtual void commandTab(int index, int subIndex)
    {
    }

    public virtual void commandMenu(int index, int subIndex)
    {
    }

    public virtual void commandPointer(int index, int subIndex)
    {
    }

    public virtual void updatekey()
    {
        if (GameCanvas.keyMyHold[GameCanvas.KEY_FIRE])
        {
            performKey(center, GameCanvas.KEY_FIRE);
        }
        else if (GameCanvas.keyMyHold[GameCanvas.KEY_LEFT_SOFT])
        {
            performKey(left, GameCanvas.KEY_LEFT_SOFT);
        }
        else if (GameCanvas.keyMyHold[GameCanvas.KEY_RIGHT_SOFT])
        {
            performKey(right, GameCanvas.KEY_RIGHT_SOFT);
        }
    }

    public virtual void updatePointer()
    {
        if (left != null && (!left.isNotShowTab || left.isPosCmd()))
        {
            touch(left, 0);
        }

        touch(right, GameCanvas.w - 2 * GameCanvas.wCommand);
        touch(center, GameCanvas.hw - GameCanvas.wCommand);
    }

    public void paintCmd(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        var y = GameCanvas.h - iCommand.hButtonCmd / 2 - 1;
        left?.paint(g, GameCanvas.wCommand, y);
        right?.paint(g, GameCanvas.w - GameCanvas.wCommand, y);
        center?.paint(g, GameCanvas.hw, y);
    }

    /// <summary>Keeps a selection inside 0 to <paramref name="max"/>, wrapping around when <paramref name="isreset"/>.</summary>
    public static int resetSelect(int select, int max, bool isreset)
    {
        if (select < 0)
        {
            return isreset ? max : 0;
        }

        return select > max ? (isreset ? 0 : max) : select;
    }

    private static void performKey(iCommand? command, int slot)
    {
        if (command == null)
        {
            return;
        }

        GameCanvas.clearKeyPressed(slot);
        GameCanvas.clearKeyHold(slot);
        command.perform();
    }

    private static void touch(iCommand? command, int x)
    {
        if (command == null)
        {
            return;
        }

        if (command.isPosCmd())
        {
            command.updatePointer();
        }
        else if (GameCanvas.takeTap(x, GameCanvas.h - GameCanvas.hCommand - 5, 2 * GameCanvas.wCommand, GameCanvas.hCommand + 10))
        {
            command.perform();
        }
    }
}
