namespace Vardeen.Ui;

/// <summary>A soft key, a menu row or a free-standing button, and the way from its tap to the code that acts.</summary>
public partial class iCommand
{
    public static int wButtonCmd = 70, hButtonCmd = 24;

    public string? caption;
    public string clickCaption = "";
    public sbyte indexMenu;
    public int subIndex = -1;
    public AvMain? Pointer;
    public object? obj;
    public IAction? action;
    public ActionChat? actionChat;

    public bool isSelect, isNotShowTab, isButtonDai;
    public FrameImage? fraImageCmd;
    public int frameCmd;
    public int xCmd = -1, yCmd = -1;
    public int wimgCmd, himgCmd;

    public FrameImage? fraImgCaption;
    public FrameImage[]? fraImgCaptionArr;
    public int nframe, beginframe;
    public int wimgCaption, himgCaption;
    public int wstr;
    public int xdich, ydich;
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

    public void setPos(int x, int y, FrameImage? fra, string? caption)
    {
    }

    public void setPos_BoxText(int x, int y, FrameImage? fra, string? caption, int wBox, int hBox)
    {
    }

    public void setPos_ShowName(int x, int y, FrameImage? fra, string clickcaption, int xdich, int ydich)
    {
    }

    public void setPosXY(int x, int y)
    {
        xCmd = x;
        yCmd = y;
    }

    public void setFraCaption(FrameImage fra)
    {
    }

    public void setFraCaption(FrameImage fra, int nframe, int beginframe)
    {
    }

    public void setFraCaption(FrameImage[] fra, int nframe, int beginframe)
    {
    }

    public bool isPosCmd() => xCmd > 0 && yCmd > 0;

    public void perform()
    {
    }

    public void perform(string str) => actionChat?.Invoke(str);

    public void paint(mGraphics g, int x, int y)
    {
    }

    public void paintbutton(mGraphics g, int x, int y)
    {
    }

    public void paintCaptionImage(mGraphics g, int x, int y, int pos)
    {
    }

    public void paintCaptionImageMenu(mGraphics g, int x, int y, int pos)
    {
    }

    public void paintClickCaption(mGraphics g, int x, int y, int pos)
    {
    }

    public void paintImage(mGraphics g, int x, int y, int pos, int typePaint)
    {
    }

    public void updatePointer()
    {
    }

    public void updatePointer(int cmx, int cmy)
    {
    }

    public void updatePointerShow(int cmx, int cmy)
    {
    }
}
