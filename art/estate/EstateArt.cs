using Vardeen.Art.Core;

namespace Vardeen.Art.Estate;

/// <summary>All that is seen of a player's manor.</summary>
public static class EstateArt
{
    public static void add(Gallery gallery)
    {
        Crops.add(gallery);
        Livestock.add(gallery);
        Fish.add(gallery);
        Chores.add(gallery);
    }
}
