/*
 * Gathers the names of the parts that a new character of any class can be drawn with, and checks
 * that the practice server's folder holds a picture for each.
 */
namespace Vardeen.Game.Tests.Actors;

public class WardrobeTests
{
    private static readonly string[] weaponFolders = ["kiem", "songkiem", "phapsu", "sung"];

    [Fact]
    public void ThePracticeServerHasAllThatANewCharacterMayWear()
    {
        var wanted = new SortedSet<string>();
        for (int mood = 0; mood < 6; mood++)
        {
            wanted.Add("eye/" + mood);
        }
        for (int clazz = 0; clazz < ClassDefinitions.CLASS_COUNT; clazz++)
        {
            // Two looks share a pair of eyes: looks 0 and 1 use 8 and 9, looks 2 and 3 use 10 and
            // 11.
            int look = ClassDefinitions.VisualBaseClass(clazz), eyes = 8 + look / 2 * 2;
            wanted.UnionWith([$"leg/{clazz}", $"body/{clazz}", "head/0", "head/1", $"eye/{eyes}", $"eye/{eyes + 1}", $"{weaponFolders[look]}/0"]);
            for (int style = 0; style < ClassDefinitions.HairStyleCount(clazz); style++)
            {
                wanted.Add("hair/" + ClassDefinitions.NativeHairPart(ClassDefinitions.HairStyleAt(clazz, style)));
            }
        }

        Assert.Empty(wanted.Except(served()));
    }

    /// <summary>
    /// Turns files into names such as "hair/3" by cutting the path at its first hyphen. A picture
    /// without its .cuts file beside it doesn't count.
    /// </summary>
    private static IEnumerable<string> served()
    {
        var root = Path.Combine(AppContext.BaseDirectory, "people", "data");
        return Directory.GetFiles(root, "*.png", SearchOption.AllDirectories)
            .Where(file => File.Exists(Path.ChangeExtension(file, ".cuts")))
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/').Split('-')[0]);
    }
}
