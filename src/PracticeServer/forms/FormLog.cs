namespace Vardeen.PracticeServer.Forms;

/// <summary>The great forms that a character has put together, and its fragments of the others.</summary>
public sealed class FormLog
{
    public const short First = 219;
    public const int Forms = 3;

    public bool[] owned { get; } = new bool[Forms];
    public short[] fragments { get; } = [100, 57, 0];
}
