namespace Vardeen.Actors.Monsters;

/// <summary>A kind of monster, as the server's catalogue describes it.</summary>
public sealed class CatalogyMonster(int id, int lv, long maxHp, int typeMove, string name)
{
    public readonly int id = id, lv = lv, typeMove = typeMove;
    public readonly long maxHp = maxHp;
    public readonly string name = name;
}
