namespace Vardeen.Actors;

public partial class MainMonster : MainObject
{
    public static readonly mHashTable<int, MainImage> HashImageMonster = new();
}
