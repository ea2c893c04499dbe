namespace Vardeen.Actors.People;

/// <summary>All that the server tells of a person whom it describes by a picture and what stands before it.</summary>
public sealed record StallKeeper
{
    /// <summary>Marks a decoration.</summary>
    public const sbyte Nobody = 127;

    public short x, y, xBlock, yBlock;
    public sbyte wBlock, hBlock, dx, dy, nFrame, idNPC;
    public string nameGiaoTiep = "", name = "";

    /// <summary>Parts of the body by slot; head, eyes and hair stand in the last three.</summary>
    public sbyte[] wearing = [];
    public sbyte[] ImageData = [];

    /// <summary>The frame of the picture at each step.</summary>
    public sbyte[] frameArray = [];
}
