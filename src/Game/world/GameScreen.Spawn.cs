/*
 * Takes requests to show hits, ground effects and a player, and does nothing with them: each body
 * is empty, so arguments, a null actor included, change no list and raise no error.
 */
namespace Vardeen.World;

public partial class GameScreen
{
    public static void addEffectKill(int type, int idFrom, sbyte temFrom, int idTo, sbyte temTo, long hpshow, long hplast)
    {
    }

    public static void addEffectKill(int type, int x, int y, int time, short id, sbyte tem)
    {
    }

    public static void addEffectEndKill(int type, int x, int y)
    {
    }

    public static void addEffectEndKill_Direction(int type, int x, int y, int direction, sbyte levelPaint)
    {
    }

    public static void addEffInMap(int x, int y, int type, int Dir)
    {
    }

    public static void addPlayer(MainObject? obj)
    {
    }
}
