/*
 * Turns RGBA pixels into a PNG file in memory: signature, header, one compressed chunk with all
 * rows, and an empty end chunk. encode builds the contents, and writeChunk frames each chunk with
 * its length, kind and checksum. The checksum is worked out byte by byte in crc from a table that
 * crcOfByte fills once.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Vardeen.Textures;

/// <summary>Writes pictures as PNG files.</summary>
public static class Png
{
    private static readonly uint[] crcTable = Enumerable.Range(0, 256).Select(crcOfByte).ToArray();

    public static byte[] encode(Pixels pixels, CompressionLevel level = CompressionLevel.Optimal)
    {
        var file = new MemoryStream();
        file.Write([0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A]);

        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, pixels.width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), pixels.height);
        header[8] = 8; // bits a channel
        header[9] = 6; // red, green, blue and alpha
        writeChunk(file, "IHDR"u8, header);

        var rows = new MemoryStream();
        // The packer must be disposed before the rows are read, as only then is the end of the
        // compressed stream written.
        using (var packer = new ZLibStream(rows, level, leaveOpen: true))
        {
            for (var y = 0; y < pixels.height; y++)
            {
                // Each row starts with its filter type; 0 means that the bytes follow unchanged.
                packer.WriteByte(0);
                packer.Write(pixels.rgba, y * pixels.width * 4, pixels.width * 4);
            }
        }

        writeChunk(file, "IDAT"u8, rows.ToArray());
        writeChunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    private static void writeChunk(MemoryStream file, ReadOnlySpan<byte> kind, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(kind);
        file.Write(data);
        // The checksum covers kind and data but not the length: the kind's result is the start
        // value for the data.
        BinaryPrimitives.WriteUInt32BigEndian(number, ~crc(data, crc(kind, uint.MaxValue)));
        file.Write(number);
    }

    private static uint crc(ReadOnlySpan<byte> bytes, uint value)
    {
        foreach (var b in bytes)
        {
            value = crcTable[(byte)(value ^ b)] ^ value >> 8;
        }

        return value;
    }

    private static uint crcOfByte(int b)
    {
        var value = (uint)b;
        for (var bit = 0; bit < 8; bit++)
        {
            // For 128, seven shifts leave 1, and the eighth step gives 0xEDB88320.
            value = (value & 1) != 0 ? 0xEDB88320 ^ value >> 1 : value >> 1;
        }

        return value;
    }
}
