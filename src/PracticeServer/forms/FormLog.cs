namespace Vardeen.PracticeServer.Forms;

/// <summary>The great forms that a character has put together, its fragments of the others, and the one it has taken.</summary>
public sealed class FormLog
{
    public const short First = 219;
    public const int Forms = 3;

    public bool[] owned { get; } = new bool[Forms];
    public short[] fragments { get; } = [100, 57, 0];

    /// <summary>-1 for its own shape.</summary>
    public short taken { get; set; } = -1;
}
