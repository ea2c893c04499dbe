namespace Vardeen.Support;

/// <summary>Monsters of any sort, from a catalogue that has just the one.</summary>
public static class TestMonsters
{
    public const int Id = 31, Health = 100;

    /// <summary>Puts a monster on the map, through the catalogue.</summary>
    public static MainMonster create(int typeMove, int kind = 3, int x = 100, int y = 70, int id = Id)
    {
        MainMonster.VecCatalogyMonSter = new mVector<CatalogyMonster>([new CatalogyMonster(kind, 5, Health, typeMove, "Sói xám")]);
        MainMonster.createMonster(id, x, y, kind);
        return (MainMonster)MainObject.get_Object(id, MainObject.CAT_MONSTER)!;
    }
}
