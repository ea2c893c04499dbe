namespace Vardeen.Fx.Classes;

/// <summary>The strips of the skills that are drawn from one large picture. Each is loaded once and kept for the whole run.</summary>
public static class SkillSheets
{
    private const string Folder = "/jobskill/";

    private static readonly mHashTable<string, mImage> sheets = new();

    public static void initStatics() => sheets.clear();

    /// <summary>The sheet of a name; null when there is none, which the next call tries again.</summary>
    public static mImage? get(string name)
    {
        var sheet = sheets.get(name);
        if (sheet == null && mImage.createImage(Folder + name + ".png") is { } loaded)
        {
            sheets.put(name, sheet = loaded);
        }

        return sheet;
    }

    /// <summary>Loads everything that anyone may cast: a first blow must not wait for its picture.</summary>
    public static void load()
    {
        Array.ForEach(PainterSight.Beasts, static name => get(name));
        Array.ForEach(SpearSight.Spears, static name => get(name));
        JobSights.load();
        FormSheets.load();
    }
}
