using System.Buffers.Binary;
using System.IO.Compression;
using Vardeen.Host;

namespace Vardeen.Art.Core;

public static class Png
{
    /// <summary>Packs as tightly as it goes: a picture is made once and shipped to everyone.</summary>
    public static byte[] encode(Canvas picture)
    {
        var rgba = new byte[picture.width * picture.height * 4];
        for (var i = 0; i < picture.width * picture.height; i++)
        {
            var pixel = picture.get(i % picture.width, i / picture.width);
            BinaryPrimitives.WriteUInt32BigEndian(rgba.AsSpan(4 * i), pixel << 8 | pixel >> 24);
        }

        return Textures.Png.encode(new Pixels(picture.width, picture.height, rgba), CompressionLevel.SmallestSize);
    }
}
