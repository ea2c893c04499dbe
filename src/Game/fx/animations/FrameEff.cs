namespace Vardeen.Fx.Animations;

/// <summary>A frame of an effect: pieces over what it decorates, and pieces under it.</summary>
public sealed class FrameEff(PartFrame[] listtop, PartFrame[] listbottom)
{
    public readonly PartFrame[] listPartTop = listtop, listPartBottom = listbottom;
    public sbyte xShadow;
    public int yShadow;
}
