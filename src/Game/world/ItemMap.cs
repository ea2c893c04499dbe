namespace Vardeen.World;

/// <summary>A tree, a house or another picture placed on the map.</summary>
public sealed class ItemMap : MainItemMap
{
    // Where the ruins of the arena's houses stand.
    private static readonly int[] dx_imgDie = [420, 376, 290, 310], dy_imgDie = [188, 447, 426, 105];

    public static FrameImage[] img_HouseArena_Die = [];

    /// <summary>The house of this arena map has fallen.</summary>
    public static bool isPaintDieHouseArena;

    public static void initStatics() => isPaintDieHouseArena = false;

    public ItemMap(int IDItem, int IDImage, int dx2, int dy, int[][] Block) : base(IDItem, IDImage, dx2, dy, Block)
    {
    }

    public void setInfoItem(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public override void paint(mGraphics g) =>
        g.drawImage(ObjectData.getImagePartItemMap(IDImage).img, x + dx, y + dy, 0, mGraphics.isFalse);

    public static void paintDieHouseArena(mGraphics g)
    {
        var house = GameCanvas.loadmap.idMap switch
        {
            58 => 0,
            56 => 1,
            54 => 2,
            60 => 3,
            _ => -1,
        };
        if (isPaintDieHouseArena && house >= 0)
        {
            img_HouseArena_Die[house].drawFrame(0, dx_imgDie[house], dy_imgDie[house], mGraphics.TRANS_NONE, g);
        }
    }
}
