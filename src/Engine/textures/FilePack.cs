namespace Vardeen.Textures;

/// <summary>
/// An archive of small files: a count, then for each file its name and length, then the contents one after another.
/// Names and contents are scrambled, which hides them from a casual look and protects nothing.
/// </summary>
public sealed class FilePack
{
    public const string wps = "/wps/", weapon = "/weapon/";

    private static readonly sbyte[] code = [86, 97, 114, 100, 101, 101, 110, 45, 112, 97, 99, 107, 49];

    private readonly (string name, int position, int length)[] files = [];
    private readonly sbyte[] fullData = [];

    /// <summary>Opens an archive. One that is cut off counts as empty.</summary>
    public FilePack(sbyte[] archive)
    {
        var reader = new DataInputStream(archive);
        var entries = new (string, int, int)[reader.readUnsignedByte()];
        var total = 0;
        for (var i = 0; i < entries.Length; i++)
        {
            var name = new sbyte[Math.Max((int)reader.readByte(), 0)];
            reader.read(name);
            encode(name);
            var length = reader.readUnsignedShort();
            entries[i] = (string.Concat(name.Select(c => (char)c)), total, length);
            total += length;
        }

        if (total > reader.available())
        {
            Machine.log.warning("An archive is cut off");
            return;
        }

        files = entries;
        fullData = new sbyte[total];
        reader.read(fullData);
        encode(fullData);
    }

    public mImage? loadImage(string fileName) => loadData(fileName) is { } data ? mImage.createImage(data) : null;

    /// <summary>The bytes of a file; null when the archive lacks it.</summary>
    public sbyte[]? loadData(string name)
    {
        foreach (var file in files)
        {
            if (file.name == name)
            {
                return fullData.AsSpan(file.position, file.length).ToArray();
            }
        }

        return null;
    }

    /// <summary>Scrambles bytes, or puts scrambled ones right.</summary>
    public static void encode(sbyte[] bytes)
    {
        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i] ^= code[i % code.Length];
        }
    }
}
