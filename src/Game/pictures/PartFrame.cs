namespace Vardeen.Pictures;

/// <summary>A rectangle of an effect's picture, placed in one of its frames.</summary>
public sealed class PartFrame(short dx, short dy, sbyte idSmall)
{
    public short dx = dx, dy = dy;
    public sbyte flip, onTop;
    public sbyte idSmallImg = idSmall;
}

/// <summary>A rectangle of an effect's picture.</summary>
public sealed record SmallImage(short id, short x, short y, short w, short h);

/// <summary>A piece of an effect that runs by itself: a rectangle and where it lies.</summary>
public sealed class Part
{
    public short x, y;
    public sbyte idPartImage;
}

/// <summary>A rectangle of the picture of an effect that runs by itself.</summary>
public sealed record MainPartImage(short ID, short x, short y, short w, short h);
