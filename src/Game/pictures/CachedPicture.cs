namespace Vardeen.Pictures;

/// <summary>A picture that is dropped once nobody has used it for a while.</summary>
public abstract class CachedPicture
{
    private const long IdleSeconds = 300;

    public mImage? img;

    /// <summary>When it was last used.</summary>
    public long timeRemove = GameCanvas.timeNow;

    public static bool isIdle(long lastUse) => (GameCanvas.timeNow - lastUse) / 1000 > IdleSeconds;

    /// <summary>Takes a picture that the server sent for an entry still in use.</summary>
    public static void receive<T>(mHashTable<int, T> table, int id, mImage img) where T : CachedPicture
    {
        if (table.get(id) is { } entry)
        {
            entry.img = img;
            entry.timeRemove = GameCanvas.timeNow;
        }
    }

    public static void removeIdle<T>(mHashTable<int, T> table) where T : CachedPicture
    {
        foreach (var (id, entry) in table)
        {
            if (isIdle(entry.timeRemove))
            {
                table.remove(id);
            }
        }
    }
}
