/*
 * Holds what a quick slot contains; type stays NULL until setHotKey fills it, narrowing id and
 * type by casts.
 */
namespace Vardeen.Actors;

/// <summary>What lies on a quick slot.</summary>
public class HotKey
{
    public const sbyte NULL = -1, SKILL = 0, POTION = 1;

    public short id;
    public sbyte type = NULL, typePotion;

    public void setHotKey(int id, int type, sbyte typePotion)
    {
        this.id = (short)id;
        this.type = (sbyte)type;
        this.typePotion = typePotion;
    }
}
