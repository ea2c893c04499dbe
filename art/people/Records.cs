using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Pictures that the game isn't packed with but asks its server for: a folder for each kind, in it a picture and its
/// cuts for each number, with a name behind the number for people.
/// </summary>
public static class Records
{
    public static void write(string folder, string kind, int id, string name, Sheet sheet)
    {
        string file = Path.Combine(folder, kind, $"{id}-{name}");
        Gallery.write(file + ".png", Png.encode(sheet.picture));
        Gallery.write(file + ".cuts", sheet.data);
    }
}
