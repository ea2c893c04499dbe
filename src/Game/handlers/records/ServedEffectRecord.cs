namespace Vardeen.Handlers.Records;

/// <summary>An effect that comes with its frames; without any the client uses those that it has, or asks for them.</summary>
internal sealed record ServedEffectRecord(sbyte[] data, sbyte dx, sbyte dy, int id)
{
    public static ServedEffectRecord read(myReader r) => new(r.readBytes(r.readShort()) ?? [], r.readByte(), r.readByte(), r.readUnsignedByte());
}
