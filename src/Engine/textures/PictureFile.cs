using System.Buffers.Binary;

namespace Vardeen.Textures;

/// <summary>
/// Looks at a picture file's outline before a decoder does. Decoders trust the lengths in it: a wrong one costs gigabytes,
/// and a file that ends too early can keep them busy for ever.
/// </summary>
public static class PictureFile
{
    private const int PngSignature = 8, PngChunkFrame = 12;
    private const byte Mark = 0xFF, StartOfScan = 0xDA, EndOfImage = 0xD9;

    /// <summary>Whether the bytes are a PNG or JPEG whose parts all lie inside it.</summary>
    public static bool isWhole(ReadOnlySpan<byte> file) =>
        file.StartsWith((ReadOnlySpan<byte>)[0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A]) ? isWholePng(file)
        : file.StartsWith((ReadOnlySpan<byte>)[Mark, 0xD8, Mark]) && isWholeJpeg(file);

    private static bool isWholePng(ReadOnlySpan<byte> file)
    {
        for (var rest = file[PngSignature..]; rest.Length >= PngChunkFrame;)
        {
            var length = BinaryPrimitives.ReadUInt32BigEndian(rest);
            if (length > rest.Length - PngChunkFrame)
            {
                return false;
            }

            if (rest.Slice(4, 4).SequenceEqual("IEND"u8))
            {
                return true;
            }

            rest = rest[((int)length + PngChunkFrame)..];
        }

        return false;
    }

    private static bool isWholeJpeg(ReadOnlySpan<byte> file)
    {
        for (var rest = file[2..]; rest.Length >= 4 && rest[0] == Mark;)
        {
            // A segment may be preceded by any number of marks.
            if (rest[1] == Mark)
            {
                rest = rest[1..];
                continue;
            }

            var length = BinaryPrimitives.ReadUInt16BigEndian(rest[2..]);
            if (length < 2 || length > rest.Length - 2)
            {
                return false;
            }

            if (rest[1] == StartOfScan)
            {
                return rest[(length + 2)..].IndexOf((ReadOnlySpan<byte>)[Mark, EndOfImage]) >= 0;
            }

            rest = rest[(length + 2)..];
        }

        return false;
    }
}
