/*
 * Checks how FilePack finds files in an archive, which the archive helper builds in memory: a file
 * count, then the scrambled name and the length for each file, then the contents of all files
 * scrambled as one block.
 */
namespace Vardeen.Game.Tests.Textures;

[Collection("game")]
public class FilePackTests
{
    public FilePackTests() => TestMachine.install();

    [Fact]
    public void FilesAreFoundByName()
    {
        var pack = new FilePack(archive(("hat.d", 100), ("hat.png", 30)));

        // The contents count upwards through the whole block, so a file's bytes reveal its offset:
        // "hat.png" follows 100 bytes of "hat.d" and starts at 100. From 128 on the values wrap to
        // -128.
        Assert.Equal(Enumerable.Range(100, 30).Select(i => (sbyte)i), pack.loadData("hat.png"));
        Assert.Null(pack.loadData("hat"));
        Assert.Null(pack.loadImage("hat.png"));
    }

    [Fact]
    public void ACutOffArchiveIsEmpty()
    {
        // File "b" comes last, so even a single byte cut from the end must make it unavailable,
        // and a cut inside the header must give null rather than an exception.
        var whole = archive(("a", 10), ("b", 20));
        for (var length = 0; length < whole.Length; length++)
        {
            Assert.Null(new FilePack(whole[..length]).loadData("b"));
        }
    }

    private static sbyte[] archive(params (string name, int length)[] files)
    {
        var writer = new DataOutputStream();
        writer.writeByte(files.Length);
        foreach (var (name, length) in files)
        {
            var scrambled = name.Select(c => (sbyte)c).ToArray();
            // Scrambles the array in place, so it has to run before the name is written.
            FilePack.encode(scrambled);
            writer.writeByte(scrambled.Length);
            writer.write(scrambled);
            writer.writeShort(length);
        }

        var data = Enumerable.Range(0, files.Sum(file => file.length)).Select(i => (sbyte)i).ToArray();
        FilePack.encode(data);
        writer.write(data);
        return writer.toByteArray()!;
    }
}
