using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Vardeen.Bytes;

/// <summary>
/// Reads big-endian values. Past the end every read gives 0 or an empty text and sets <see cref="hasError"/>;
/// callers that care test the flag once, behind the last read.
/// </summary>
public class myReader(sbyte[]? data)
{
    private readonly sbyte[]? buffer = data;
    private int posRead;

    public bool hasError { get; set; }

    public int available() => buffer == null ? 0 : buffer.Length - posRead;

    public sbyte readByte() => take(1, out var bytes) ? (sbyte)bytes[0] : (sbyte)0;

    public int readUnsignedByte() => take(1, out var bytes) ? bytes[0] : 0;

    /// <summary>True only above 0, so the bytes 0x80 to 0xFF are false.</summary>
    public bool readBoolean() => readByte() > 0;

    public short readShort() => take(2, out var bytes) ? BinaryPrimitives.ReadInt16BigEndian(bytes) : (short)0;

    public int readUnsignedShort() => take(2, out var bytes) ? BinaryPrimitives.ReadUInt16BigEndian(bytes) : 0;

    public int readInt() => take(4, out var bytes) ? BinaryPrimitives.ReadInt32BigEndian(bytes) : 0;

    public long readLong() => take(8, out var bytes) ? BinaryPrimitives.ReadInt64BigEndian(bytes) : 0;

    public string readUTF()
    {
        var count = (int)readShort();
        return !hasError && take(count, out var bytes) ? Encoding.UTF8.GetString(bytes) : "";
    }

    /// <summary>Exactly <paramref name="count"/> bytes; null, with the error set, when fewer remain.</summary>
    public sbyte[]? readBytes(int count) => take(count, out var bytes) ? ArrayCast.cast(bytes) : null;

    /// <summary>Fills the array and returns its length, or −1 when the data ends before that.</summary>
    public int read(sbyte[] data)
    {
        var isWhole = data.Length <= available();
        read(data, 0, data.Length);
        hasError |= !isWhole;
        return isWhole ? data.Length : -1;
    }

    /// <summary>Copies up to <paramref name="count"/> bytes, as many as there are.</summary>
    public void read(sbyte[]? data, int offset, int count)
    {
        if (data == null || buffer == null || count < 1)
        {
            return;
        }

        count = Math.Min(count, available());
        Array.Copy(buffer, posRead, data, offset, count);
        posRead += count;
    }

    /// <summary>Reads as many records as are really there, whatever the count says.</summary>
    public T[] readAll<T>(int count, Func<myReader, T> readOne)
    {
        var all = new List<T>();
        while (all.Count < count)
        {
            var one = readOne(this);
            if (hasError)
            {
                break;
            }

            all.Add(one);
        }

        return [.. all];
    }

    private bool take(int count, out ReadOnlySpan<byte> bytes)
    {
        if (buffer == null || (uint)count > (uint)(buffer.Length - posRead))
        {
            hasError = true;
            posRead = buffer?.Length ?? 0;
            bytes = default;
            return false;
        }

        bytes = MemoryMarshal.Cast<sbyte, byte>(buffer.AsSpan(posRead, count));
        posRead += count;
        return true;
    }
}
