namespace Vardeen.Ui;

// What auto-play drinks and casts.
public sealed partial class MsgDialog
{
    /// <summary>Below these percents of health and mana a potion is drunk.</summary>
    public static readonly int[] mHPMP = [50, 50];

    /// <summary>Number of the character's buff skills.</summary>
    public static sbyte MaxSkillBuff;

    /// <summary>For each buff skill its id, 1 when it is cast automatically, and its place among the painted skills.</summary>
    public static int[][] Autobuff = [];
}
