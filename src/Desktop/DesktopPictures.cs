using System.Buffers.Binary;
using System.IO.Compression;
using StbImageSharp;

namespace Vardeen.Desktop;

/// <summary>Reads PNG and JPEG, writes PNG.</summary>
public sealed class DesktopPictures : IPictures
{
    private static readonly byte[] pngSignature = [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A];
    private static readonly byte[] jpegSignature = [0xFF, 0xD8, 0xFF];
    private static readonly uint[] crcTable = Enumerable.Range(0, 256).Select(crcOfByte).ToArray();

    public (int width, int height)? measure(ReadOnlySpan<byte> file)
    {
        // The decoder knows more formats than anyone should send us.
        if (!file.StartsWith(pngSignature) && !file.StartsWith(jpegSignature))
        {
            return null;
        }

        try
        {
            return ImageInfo.FromStream(new MemoryStream(file.ToArray())) is { } info ? (info.Width, info.Height) : null;
        }
        catch (Exception)
        {
            return null;
        }
    }

    public Pixels? decode(ReadOnlySpan<byte> file)
    {
        if (measure(file) == null)
        {
            return null;
        }

        try
        {
            var result = ImageResult.FromMemory(file.ToArray(), ColorComponents.RedGreenBlueAlpha);
            return new Pixels(result.Width, result.Height, result.Data);
        }
        catch (Exception failure)
        {
            Machine.log.warning($"A picture of {file.Length} bytes can't be decoded: {failure.Message}");
            return null;
        }
    }

    public byte[] encodePng(Pixels pixels)
    {
        var file = new MemoryStream();
        file.Write(pngSignature);

        byte[] header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, pixels.width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), pixels.height);
        header[8] = 8; // bits a channel
        header[9] = 6; // red, green, blue and alpha
        writeChunk(file, "IHDR"u8, header);

        var rows = new MemoryStream();
        using (var packer = new ZLibStream(rows, CompressionLevel.Optimal, leaveOpen: true))
        {
            for (int y = 0; y < pixels.height; y++)
            {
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
        BinaryPrimitives.WriteUInt32BigEndian(number, ~crc(data, crc(kind, uint.MaxValue)));
        file.Write(number);
    }

    private static uint crc(ReadOnlySpan<byte> bytes, uint value)
    {
        foreach (byte b in bytes)
        {
            value = crcTable[(byte)(value ^ b)] ^ value >> 8;
        }

        return value;
    }

    private static uint crcOfByte(int b)
    {
        uint value = (uint)b;
        for (int bit = 0; bit < 8; bit++)
        {
            value = (value & 1) != 0 ? 0xEDB88320 ^ value >> 1 : value >> 1;
        }

        return value;
    }
}
