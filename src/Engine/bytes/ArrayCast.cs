namespace Vardeen.Bytes;

/// <summary>Copies between the signed bytes of streams and records and the machine's unsigned ones.</summary>
public static class ArrayCast
{
    public static sbyte[] cast(ReadOnlySpan<byte> bytes) =>
        System.Runtime.InteropServices.MemoryMarshal.Cast<byte, sbyte>(bytes).ToArray();

    public static byte[] cast(ReadOnlySpan<sbyte> bytes) =>
        System.Runtime.InteropServices.MemoryMarshal.Cast<sbyte, byte>(bytes).ToArray();

    public static sbyte[] cast(byte[] bytes) => cast(bytes.AsSpan());

    public static byte[] cast(sbyte[] bytes) => cast(bytes.AsSpan());
}
