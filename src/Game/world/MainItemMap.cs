namespace Vardeen.World;

/// <summary>A thing of the map: a tree, a house, an effect in its place.</summary>
public class MainItemMap
{
    public const sbyte ITEM_MAP = 0, EFF_MAP = 1, EFF_FROM_SV = 2, EFF_SKILL_FROM_SV = 3, EFF_MAT_NA = 4;

    public sbyte TypeItem;

    /// <summary>Number of the template, and of the picture.</summary>
    public short IDItem, IDImage;

    /// <summary>Where the picture starts, from the position.</summary>
    public int dx, dy;

    /// <summary>The top left corner of its tile; y orders what is painted.</summary>
    public int x, y;

    /// <summary>Size of the picture, 0 until it is known.</summary>
    public int wOne, hOne;

    /// <summary>Tiles that it blocks, as column and row from its own.</summary>
    public int[][] Block = [];
    public short idActor;
    public mImage? img;

    public MainItemMap()
    {
    }

    public MainItemMap(int IDItem, int IDImage, int dx2, int dy, int[][] Block)
    {
        this.IDItem = (short)IDItem;
        this.IDImage = (short)IDImage;
        dx = dx2;
        this.dy = dy;
        this.Block = Block;
    }

    public virtual void setDataEff(sbyte[] datasv)
    {
    }

    public virtual void paint(mGraphics g)
    {
    }

    public virtual void update()
    {
    }

    public bool isInScreen()
    {
        if (wOne == 0 || hOne == 0)
        {
            measure();
        }

        var camera = MainScreen.cameraMain;
        int left = x + dx, top = y + dy;
        return left + wOne >= camera.xCam && camera.xCam + GameCanvas.w >= left - wOne
            && top + hOne >= camera.yCam && camera.yCam + GameCanvas.h >= top - hOne;
    }

    private void measure()
    {
        if (TypeItem == ITEM_MAP && ObjectData.getImagePartItemMap(IDImage) is { img: not null } picture)
        {
            wOne = picture.w;
            hOne = picture.h;
        }
    }
}
