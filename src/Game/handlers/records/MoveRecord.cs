namespace Vardeen.Handlers.Records;

/// <summary>Where an actor is or goes, as the server tells of many at once.</summary>
internal readonly record struct MoveRecord(sbyte kind, short template, short id, short x, short y, sbyte mode)
{
    /// <summary>Ways to move other than walking: steps of a burrowing monster, and a push.</summary>
    public const sbyte Digs = 125, Surfaces = 126, Pushed = MainObject.isThucLui;

    public static MoveRecord read(myReader r) =>
        new(r.readByte(), r.readShort(), r.readShort(), r.readShort(), r.readShort(), r.readByte());
}
