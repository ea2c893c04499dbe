namespace Vardeen.Entry;

public partial class BackGround
{
    public static mImage? mImgSky, mImgSea, mImgFloating, mImgBoat;

    public static void LoadBackGround()
    {
    }
}
