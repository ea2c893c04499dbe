namespace Vardeen.Actors.Monsters;

/// <summary>A monster, and the catalogue from which spawns are made. None appears yet.</summary>
public class MainMonster : MainObject
{
    public static readonly mHashTable<int, MainImage> HashImageMonster = new();
    public static mVector<CatalogyMonster> VecCatalogyMonSter = new("MainMonster VecCatalogyMonSter");
    public static mVector<PendingSpawn> pendingSpawns = new("MainMonster pendingSpawns");

    /// <summary>Kinds of the newer bosses, which the server may replace.</summary>
    public static readonly short[] usualBosses = [104, 103, 105, 106, 135];
    public static short[] idBossNew = usualBosses;

    public int catalogyMonster;

    /// <summary>A spawn that waits for the catalogue.</summary>
    public sealed class PendingSpawn(int id, int x, int y, int typeMonster)
    {
        public readonly int id = id, x = x, y = y, typeMonster = typeMonster;
    }

    public static void initCatalogue()
    {
        VecCatalogyMonSter.removeAllElements();
        pendingSpawns.removeAllElements();
        idBossNew = usualBosses;
    }

    public static CatalogyMonster? getCatalogyMonster(int id)
    {
        foreach (var entry in VecCatalogyMonSter)
        {
            if (entry.id == id)
            {
                return entry;
            }
        }

        return null;
    }

    public static void createMonster(int ID, int x, int y, int typeMonster)
    {
    }

    public void startDeadFly(int dx, int dy, int time, int vyStyle)
    {
    }
}
