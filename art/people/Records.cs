using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Pictures that the game isn't packed with but asks its server for: a folder for each kind, in it a picture and its
/// cuts for each number, with a word for people behind the number.
/// </summary>
public static class Records
{
    public static void write(string folder, string kind, string name, Sheet sheet)
    {
        var file = Path.Combine(folder, kind, name);
        Gallery.write(file + ".png", Png.encode(sheet.picture));
        Gallery.write(file + ".cuts", sheet.data);
    }
}
