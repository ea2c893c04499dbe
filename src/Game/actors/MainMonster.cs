/*
 * Keeps the state of one monster and, in static fields shared by all monsters, the catalogue of
 * kinds, the image table and the spawns that wait. A monster refers to its kind by the number
 * catalogyMonster, and getCatalogyMonster finds a catalogue entry by its id.
 */
namespace Vardeen.Actors;

/// <summary>A monster, and the catalogue from which spawns are made.</summary>
public partial class MainMonster : MainObject
{
    public static readonly mHashTable<int, MainImage> HashImageMonster = new();
    public static mVector<CatalogyMonster> VecCatalogyMonSter = new("MainMonster VecCatalogyMonSter");
    public static mVector<PendingSpawn> pendingSpawns = new("MainMonster pendingSpawns");
    public static short[] idBossNew = [104, 103, 105, 106, 135];

    public int timeAutoAction, catalogyMonster, timeRemove, limitMove, limitAttack, timeFreeFire;
    public int xAnchor, yAnchor, xPhoBang, yPhoBang;
    public int MonWater, timeBienmat, nFrame, timeMaxMoveAttack;
    public long timeBeginMoveAttack;
    public mVector<Object_Effect_Skill>? vecObjskill;
    public string nameowner = "";

    /// <summary>A spawn that waits for the catalogue.</summary>
    public sealed class PendingSpawn(int id, int x, int y, int typeMonster)
    {
        public readonly int id = id, x = x, y = y, typeMonster = typeMonster;
    }

    /// <summary>
    /// Searches the list from the start, so the order of idBossNew doesn't matter; a number not in
    /// it gives false.
    /// </summary>
    public bool isBossNew() => Array.IndexOf(idBossNew, (short)catalogyMonster) >= 0;

    /// <summary>
    /// Walks the catalogue from the front: null entries are skipped, the first match wins, and an
    /// unknown id gives null, which callers must handle.
    /// </summary>
    public static CatalogyMonster? getCatalogyMonster(int id)
    {
        for (var i = 0; i < VecCatalogyMonSter.size(); i++)
        {
            if (VecCatalogyMonSter.elementAt(i) is { } entry && entry.id == id)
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

    public void beginSkill()
    {
    }

    public void Reveive()
    {
    }

    public virtual void setLvmonster(int lv)
    {
    }

    public virtual void setTimelive(long time)
    {
    }
}
