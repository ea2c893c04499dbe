using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Vardeen.Art.Core;

public static class Png
{
    private static readonly uint[] sums = sumTable();

    public static byte[] encode(Canvas picture)
    {
        var rows = new byte[(picture.width * 4 + 1) * picture.height];
        var at = 0;
        for (var y = 0; y < picture.height; y++)
        {
            at++;
            for (var x = 0; x < picture.width; x++, at += 4)
            {
                var pixel = picture.get(x, y);
                BinaryPrimitives.WriteUInt32BigEndian(rows.AsSpan(at), pixel << 8 | pixel >> 24);
            }
        }

        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            zip.Write(rows);
        }

        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.height);
        header[8] = 8;
        header[9] = 6;

        using var file = new MemoryStream();
        file.Write([0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A]);
        chunk(file, "IHDR", header);
        chunk(file, "IDAT", packed.ToArray());
        chunk(file, "IEND", []);
        return file.ToArray();
    }

    private static void chunk(Stream file, string name, byte[] data)
    {
        var whole = new byte[data.Length + 12];
        BinaryPrimitives.WriteInt32BigEndian(whole, data.Length);
        Encoding.ASCII.GetBytes(name, whole.AsSpan(4));
        data.CopyTo(whole, 8);
        BinaryPrimitives.WriteUInt32BigEndian(whole.AsSpan(data.Length + 8), check(whole.AsSpan(4, data.Length + 4)));
        file.Write(whole);
    }

    private static uint check(ReadOnlySpan<byte> data)
    {
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum = sum >> 8 ^ sums[(byte)sum ^ value];
        }

        return ~sum;
    }

    private static uint[] sumTable()
    {
        var table = new uint[256];
        for (uint i = 0; i < 256; i++)
        {
            var sum = i;
            for (var bit = 0; bit < 8; bit++)
            {
                sum = (sum & 1) != 0 ? sum >> 1 ^ 0xEDB88320 : sum >> 1;
            }

            table[i] = sum;
        }

        return table;
    }
}
