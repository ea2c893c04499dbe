namespace Vardeen.Actors;

public partial class Player
{
    /// <summary>Three pages of ten quick slots, and the page in use.</summary>
    public static readonly HotKey[][] mhotkey = [.. Enumerable.Range(0, 3).Select(_ => Enumerable.Range(0, 10).Select(_ => new HotKey()).ToArray())];
    public static int levelTab;

    /// <summary>Learned level of each skill, 0 for none.</summary>
    public static readonly int[] mCurentLvSkill = new int[23];
}
