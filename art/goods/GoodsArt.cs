using Vardeen.Art.Core;
using Vardeen.Art.People;

namespace Vardeen.Art.Goods;

/// <summary>Icons of everything that one can own or learn.</summary>
public static class GoodsArt
{
    public const int SIDE = 20;

    public static void add(Gallery gallery)
    {
        Equipment.add(gallery);
    }
}
