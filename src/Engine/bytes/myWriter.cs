using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Vardeen.Bytes;

/// <summary>Writes big-endian values into a buffer that grows.</summary>
public class myWriter
{
    private sbyte[] buffer = new sbyte[2048];
    private int posWrite;

    public int size => posWrite;

    /// <summary>Writes the low 8 bits.</summary>
    public void writeByte(int value) => reserve(1)[0] = (byte)value;

    public void writeBoolean(bool value) => writeByte(value ? 1 : 0);

    /// <summary>Writes the low 16 bits.</summary>
    public void writeShort(int value) => BinaryPrimitives.WriteInt16BigEndian(reserve(2), (short)value);

    public void writeInt(int value) => BinaryPrimitives.WriteInt32BigEndian(reserve(4), value);

    public void writeLong(long value) => BinaryPrimitives.WriteInt64BigEndian(reserve(8), value);

    /// <summary>The count of UTF-8 bytes in 16 bits, then the bytes. Readers refuse texts above 32767 bytes.</summary>
    public void writeUTF(string text)
    {
        var count = Encoding.UTF8.GetByteCount(text);
        var target = reserve(2 + count);
        BinaryPrimitives.WriteInt16BigEndian(target, (short)count);
        Encoding.UTF8.GetBytes(text, target[2..]);
    }

    public void write(sbyte[] bytes) => MemoryMarshal.Cast<sbyte, byte>(bytes.AsSpan()).CopyTo(reserve(bytes.Length));

    /// <summary>A copy of everything written; null when nothing was.</summary>
    public sbyte[]? getData() => posWrite == 0 ? null : buffer[..posWrite];

    private Span<byte> reserve(int count)
    {
        if (posWrite + count > buffer.Length)
        {
            Array.Resize(ref buffer, buffer.Length + count + 1024);
        }

        var space = MemoryMarshal.Cast<sbyte, byte>(buffer.AsSpan(posWrite, count));
        posWrite += count;
        return space;
    }
}
