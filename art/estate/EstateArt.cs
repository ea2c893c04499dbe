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
        ManorGround.add(gallery);
    }

    /// <summary>Writes the whole manor on one page, and enlarged on six, to look at.</summary>
    public static void overview(string sheets)
    {
        var whole = ManorGround.sample();
        File.WriteAllBytes(Path.Combine(sheets, "manor.png"), Png.encode(whole));
        for (var i = 0; i < 6; i++)
        {
            File.WriteAllBytes(Path.Combine(sheets, $"manor-{i}.png"), Png.encode(whole.crop(i % 3 * 1024, i / 3 * 1008, 1024, 1008)));
        }
    }
}
