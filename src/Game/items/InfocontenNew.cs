namespace Vardeen.Items;

/// <summary>A socket: the gem set in it, -1 for none, and the attribute that it is.</summary>
public sealed class InfocontenNew(int idImage, int index)
{
    public readonly int idImage = idImage, index = index;
}
